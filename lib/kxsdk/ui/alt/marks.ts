import type { StageNode } from '../drawing';
import { markCells } from '../layout';
import type { Marks, ReferenceBox } from '../renderer';
import { type AltStage, fromMiddle, SHADE } from './stage';

/** Marks on the second engine. */
export class AltMarks implements Marks {
  /** The reference boxes; one that waits for the stage has no node yet. */
  private readonly boxes = new Map<string, { node?: StageNode }>();
  private translucentView?: StageNode;

  constructor(private readonly stage: AltStage) {}

  showReferenceRect(key: string, x: number, y: number, width: number, height: number, anchorX = 0.5, anchorY = 0.5) {
    const { stage } = this;
    this.hideReferenceRect(key);
    const box: { node?: StageNode } = {};
    this.boxes.set(key, box);
    stage.withRoot((root) => {
      if (this.boxes.get(key) !== box) return;
      const place = { x: (x - 0.5) * stage.size.width, y: (0.5 - y) * stage.size.height };
      const size = { width, height };
      box.node = stage.addFilled(root, '#00000080', { ...place, ...size, anchorX, anchorY: 1 - anchorY });
      stage.addLabel(box.node, key, { size: 30, fit: 'shrink' }, size);
    });
  }

  showReferenceRectFromViewPoint(...[key, pixelX, pixelY, ...rest]: ReferenceBox) {
    const { size, viewScale } = this.stage;
    const x = pixelX / (size.width * viewScale);
    const y = 1 - pixelY / (size.height * viewScale);
    this.showReferenceRect(key, x, y, ...rest);
  }

  showReferenceRectFromScale(...[key, x, y, width, height, ...anchor]: ReferenceBox) {
    const { size, viewScale } = this.stage;
    const [w, h] = [size.width * viewScale * width, size.height * viewScale * height];
    this.showReferenceRect(key, x, y, w, h, ...anchor);
  }

  hideReferenceRect(key: string) {
    this.boxes.get(key)?.node?.destroy();
    this.boxes.delete(key);
  }

  hideAllReferenceRects() {
    for (const key of [...this.boxes.keys()]) this.hideReferenceRect(key);
  }

  showCompanyMark(text: string) {
    const { stage } = this;
    const root = stage.getRootNode();
    if (!root) return;
    const layer = stage.addLayer(root, SHADE, 1000);
    stage.onClick(layer, () => layer.destroy());
    const width = 0.86 * Math.min(layer.width, layer.height);
    const panel = stage.addFilled(layer, '#FFFFFFFF', fromMiddle(layer, { width, height: (width * 9) / 16 }));
    stage.onClick(panel);
    for (const { colour, x, y } of markCells(text))
      stage.addFilled(panel, colour, fromMiddle(panel, { x: x + 1, y: y - 1.5, width: 2, height: 3 }));
  }

  showTranslucentView() {
    const root = this.stage.getRootNode();
    if (this.translucentView || !root) return;
    this.translucentView = this.stage.addLayer(root, SHADE, 1000);
    this.stage.onClick(this.translucentView);
  }

  closeTranslucentView() {
    this.translucentView?.destroy();
    this.translucentView = undefined;
  }
}
