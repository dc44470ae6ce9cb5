import type { MCCanvas } from './canvas';
import type { UiNode } from './drawing';
import { MCItem, type PanelItem } from './items';
import { BUTTON_HEIGHT, BUTTON_WIDTH, FONT_SIZE, flow, NEW_LINE_HEIGHT, PENDING } from './layout';

const GROUND = '#c8c8c8ff';
const BLACK = '#000000';

/** The developer panel. */
export class MCPanel {
  private nodePanel?: UiNode;
  private nodeContainer?: UiNode;
  private items: MCItem<UiNode>[] = [];

  constructor(private readonly canvas: MCCanvas) {}

  show(records: readonly PanelItem[]) {
    const nodeCanvas = this.canvas.getNodeCanvas();
    if (!nodeCanvas) return;
    const { width, height } = nodeCanvas;
    const panel = nodeCanvas.add({ width, height });
    this.canvas.addFilled(panel, '#000000bf', { width, height });
    this.canvas.takeTouches(panel);
    const container = panel.add({ x: -width / 2, y: height / 2, width, height, anchorX: 0, anchorY: 1 });
    panel.scroll(container);
    this.nodePanel = panel;
    this.nodeContainer = container;
    this.items = records.map((record) => this.createItemByData(record, container));
    this.doLayout();
  }

  close() {
    this.nodePanel?.destroy();
    this.nodePanel = undefined;
    this.items = [];
  }

  getItemByName(name: string) {
    return this.items.find((item) => item.name === name);
  }

  getItemText(name: string) {
    return this.getItemByName(name)?.text ?? '';
  }

  setItemText(name: string, text: string) {
    const item = this.getItemByName(name);
    if (!item) return;
    item.setText(text);
    if (item.renderNode?.isValid) item.renderNode.text = text;
  }

  private createItemByData(record: PanelItem, container: UiNode) {
    const item = new MCItem<UiNode>().initByData(record);
    if (item.type === 'newLine') {
      item.width = container.width - 2 * PENDING;
      item.height = NEW_LINE_HEIGHT;
      return item;
    }
    const node = this.createNode(item, container);
    if (!node) return item;
    const takeSize = () => {
      item.width = node.width;
      item.height = node.height;
    };
    takeSize();
    item.renderNode = node;
    node.onResize(() => {
      takeSize();
      this.doLayout();
    });
    return item;
  }

  private createNode(item: MCItem<UiNode>, container: UiNode) {
    const { canvas } = this;
    const look = { size: FONT_SIZE, align: 'left' } as const;
    if (item.type === 'label') return canvas.addLabel(container, item.text, look, {});
    if (item.type === 'labelArea') {
      const place = { width: container.width - 2 * PENDING, height: 20 };
      return canvas.addLabel(container, item.text, { ...look, fit: 'wrap' }, place);
    }
    const size = { width: item.width || BUTTON_WIDTH, height: item.height || BUTTON_HEIGHT };
    if (item.type === 'button') return this.createButton(item, canvas.addFilled(container, GROUND, size));
    if (item.type === 'inputBox') return this.createInput(item, canvas.addFilled(container, GROUND, size));
    return undefined;
  }

  private createButton(item: MCItem<UiNode>, node: UiNode) {
    const { width, height } = node;
    const look = { size: FONT_SIZE, colour: BLACK, fit: 'shrink' } as const;
    const label = this.canvas.addLabel(node, item.text, look, { width, height });
    this.canvas.registerTouchHandler(node, (touch) => {
      if (touch.phase !== 'moved') label.textColour = touch.phase === 'began' ? '#00ff00' : BLACK;
      if (this.canvas.isTouchEventClick(touch)) item.triggerOnClick();
    });
    return node;
  }

  private createInput(item: MCItem<UiNode>, node: UiNode) {
    node.addInput({
      size: FONT_SIZE,
      colour: BLACK,
      placeholder: '<<输入框>>',
      placeholderColour: '#808080',
      maxLength: 1024,
      onChange: (text) => item.setText(text),
    });
    return node;
  }

  private doLayout() {
    const { nodePanel, nodeContainer, items } = this;
    if (!nodePanel?.isValid || !nodeContainer) return;
    const { centres, height } = flow(items, nodePanel.width);
    items.forEach(({ renderNode }, i) => {
      if (renderNode) Object.assign(renderNode, { x: centres[i].x, y: -centres[i].y });
    });
    nodeContainer.height = Math.max(nodePanel.height, height);
  }
}
