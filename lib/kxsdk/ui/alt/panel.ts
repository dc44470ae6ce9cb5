import type { StageNode } from '../drawing';
import { MCItem, type PanelItem } from '../items';
import { BUTTON_HEIGHT, BUTTON_WIDTH, FONT_SIZE, flow, NEW_LINE_HEIGHT, PENDING } from '../layout';
import type { Panel } from '../renderer';
import type { AltStage } from './stage';

const BUTTON = { width: BUTTON_WIDTH, height: BUTTON_HEIGHT };
const GROUND = '#c8c8c8ff';
const BLACK = '#000000';
const left = { size: FONT_SIZE, align: 'left' } as const;

/** The developer panel on the second engine. */
export class AltPanel implements Panel {
  private layer?: StageNode;
  private container?: StageNode;
  private items: MCItem<StageNode>[] = [];

  constructor(private readonly stage: AltStage) {}

  show(records: readonly PanelItem[]) {
    const root = this.stage.getRootNode();
    if (!root) return;
    const layer = this.stage.addLayer(root, '#000000BF');
    const container = layer.add(this.stage.size);
    this.dragDownTo(0, layer, container);
    this.layer = layer;
    this.container = container;
    this.items = records.map((record) => this.createItem(record, container));
    this.doLayout();
  }

  close() {
    this.layer?.destroy();
    this.layer = undefined;
    this.items = [];
  }

  getItemText(name: string) {
    const item = this.find(name);
    return (item?.type === 'inputBox' && item.renderNode?.text) || item?.text || '';
  }

  setItemText(name: string, text: string) {
    const item = this.find(name);
    if (!item) return;
    item.setText(text);
    const { renderNode, type } = item;
    if (!renderNode?.isValid || type === 'button') return;
    renderNode.text = text;
    if (type === 'inputBox') return;
    item.width = renderNode.width;
    item.height = renderNode.height;
    this.doLayout();
  }

  private find(name: string) {
    return this.items.find((item) => item.name === name);
  }

  /** The content follows the finger up without limit, and down as far as its beginning. */
  private dragDownTo(top: number, layer: StageNode, container: StageNode) {
    let from = { content: 0, finger: 0 };
    this.stage.registerTouchHander(layer, (phase, { y }) => {
      if (phase === 'began') from = { content: container.y, finger: y };
      else if (phase === 'moved') container.y = Math.min(top, from.content + y - from.finger);
    });
  }

  private createItem(record: PanelItem, container: StageNode) {
    const item = new MCItem<StageNode>().initByData(record);
    const width = container.width - 2 * PENDING;
    if (item.type === 'newLine') return Object.assign(item, { width, height: NEW_LINE_HEIGHT });
    if (item.type === 'label') item.renderNode = this.stage.addLabel(container, item.text, left, {});
    else if (item.type === 'labelArea')
      item.renderNode = this.stage.addLabel(container, item.text, { ...left, fit: 'wrap' }, { width });
    else if (item.type === 'button') item.renderNode = this.createButton(item, container);
    else if (item.type === 'inputBox') item.renderNode = this.createInput(item, container);
    if (item.renderNode) Object.assign(item, { width: item.renderNode.width, height: item.renderNode.height });
    return item;
  }

  private createButton(item: MCItem<StageNode>, container: StageNode) {
    const node = this.stage.addFilled(container, GROUND, BUTTON);
    const label = this.stage.addLabel(node, item.text, { size: FONT_SIZE, colour: BLACK, fit: 'shrink' }, BUTTON);
    this.stage.registerTouchHander(node, (phase) => {
      if (phase === 'began') label.textColour = '#00ff00';
      else if (phase === 'ended' || phase === 'cancelled') label.textColour = BLACK;
      else if (phase === 'click') item.triggerOnClick();
    });
    return node;
  }

  private createInput(item: MCItem<StageNode>, container: StageNode) {
    const size = { width: item.width || BUTTON_WIDTH, height: item.height || BUTTON_HEIGHT };
    const node = container.add(size);
    this.stage.addFilled(node, GROUND, BUTTON);
    node.add({ x: 2, width: size.width - 4, height: size.height }).addInput({
      size: FONT_SIZE,
      colour: BLACK,
      placeholder: '',
      placeholderColour: BLACK,
      maxLength: 1024,
      onChange: (text) => item.setText(text),
    });
    return node;
  }

  private doLayout() {
    if (!this.layer || !this.container) return;
    const { centres, height } = flow(this.items, this.layer.width);
    this.items.forEach(({ renderNode, width, height }, i) => {
      if (renderNode) Object.assign(renderNode, { x: centres[i].x - width / 2, y: centres[i].y - height / 2 });
    });
    this.container.height = Math.max(this.layer.height, height);
  }
}
