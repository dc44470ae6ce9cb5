/*
 * Draws labelled boxes by key, a picture made of text cells, and a single plain layer over the
 * game's canvas. The ways to show a box all end in showReferenceRect, which takes its place as
 * shares of the canvas. The map's entry for a key also serves as a token: late steps go on only if
 * the very same entry is still there.
 */
import { KXTimer } from '../tools/timer';
import type { MCCanvas } from './canvas';
import type { UiNode } from './drawing';
import { markCells } from './layout';
import type { Marks, ReferenceBox } from './renderer';

export class MCMarks implements Marks {
  /** The reference boxes; one whose picture is still loading has no node yet. */
  private readonly nodeReferenceRects = new Map<string, { node?: UiNode }>();
  private translucentView?: UiNode;

  constructor(private readonly canvas: MCCanvas) {}

  /**
   * The place is a share from the lower left corner, but width and height are canvas units: x 0.25
   * on a width of 960 gives -240 from the middle.
   */
  showReferenceRect(key: string, x: number, y: number, width: number, height: number, anchorX = 0.5, anchorY = 0.5) {
    const { canvas } = this;
    if (!canvas.getNodeCanvas()) return;
    this.hideReferenceRect(key);
    const box: { node?: UiNode } = {};
    this.nodeReferenceRects.set(key, box);
    const build = () => {
      const nodeCanvas = canvas.getNodeCanvas();
      // It may have been hidden, or shown anew, while the picture was loading.
      if (this.nodeReferenceRects.get(key) !== box || !nodeCanvas) return;
      const origin = canvas.getCanvasOriginSize();
      const place = { x: (x - 0.5) * origin.width, y: (y - 0.5) * origin.height };
      const node = canvas.addFilled(nodeCanvas, '#0000007f', { ...place, width, height, anchorX, anchorY });
      const middle = { x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height };
      canvas.addLabel(node, key, { size: 18 }, middle);
      node.onDestroy(() => {
        // A hidden or replaced box has lost its entry and stays away; one that ended otherwise is
        // drawn anew, if its entry also outlasts the wait.
        if (this.nodeReferenceRects.get(key) !== box) return;
        KXTimer.callLater(canvas.sdk, 0.1, () => {
          if (this.nodeReferenceRects.get(key) === box)
            this.showReferenceRect(key, x, y, width, height, anchorX, anchorY);
        });
      });
      box.node = node;
    };
    // A failed load builds the box too.
    canvas.drawing.loadSprite('_kxsdk_ui/white_dot').then(build, build);
  }

  showReferenceRectFromViewPoint(...[key, pixelX, pixelY, ...rest]: ReferenceBox) {
    const { frame } = this.canvas.drawing;
    // Pixels count from the top, shares from the bottom: 250 of 1000 gives 0.75.
    this.showReferenceRect(key, pixelX / frame.width, 1 - pixelY / frame.height, ...rest);
  }

  showReferenceRectFromScale(...[key, x, y, width, height, ...anchor]: ReferenceBox) {
    const size = this.canvas.getCanvasSize();
    this.showReferenceRect(key, x, y, size.width * width, size.height * height, ...anchor);
  }

  hideReferenceRect(key: string) {
    const box = this.nodeReferenceRects.get(key);
    // Must come before the destroy, or the node's handler would still find the entry and draw the
    // box again. For a box still loading this alone stops it.
    this.nodeReferenceRects.delete(key);
    box?.node?.destroy();
  }

  hideAllReferenceRects() {
    for (const key of [...this.nodeReferenceRects.keys()]) this.hideReferenceRect(key);
  }

  showCompanyMark(text: string) {
    const { canvas } = this;
    const nodeCanvas = canvas.getNodeCanvas();
    if (!nodeCanvas) {
      canvas.sdk.log.warn('MCPanelCreator.showCompanyMark nodeCanvas not found!');
      return;
    }
    const { width, height } = nodeCanvas;
    const root = canvas.addLayer(nodeCanvas, { width, height, order: -10 }, () => root.destroy());
    const side = 0.86 * Math.min(width, height);
    const panelHeight = (side * 9) / 16;
    // The panel's upper edge is that of a centred square of this side: at 960 by 640 the side is
    // 550.4 and the edge lies at 275.2.
    const panel = canvas.addFilled(root, '#ffffffff', {
      y: (side - panelHeight) / 2,
      width: side,
      height: panelHeight,
    });
    canvas.takeTouches(panel);
    // Makes a node for each character, so a large text costs many; 2 by 3 matches the steps in
    // markCells.
    for (const { colour, x, y } of markCells(text)) canvas.addFilled(panel, colour, { x, y, width: 2, height: 3 });
  }

  showTranslucentView() {
    if (this.translucentView) return;
    const nodeCanvas = this.canvas.getNodeCanvas();
    if (nodeCanvas) this.translucentView = this.canvas.addLayer(nodeCanvas, { width: 2048, height: 2048 });
  }

  closeTranslucentView() {
    this.translucentView?.destroy();
    this.translucentView = undefined;
  }
}
