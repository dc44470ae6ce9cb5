import type { Size } from './drawing';
import type { PanelItem } from './items';

/** One item of a panel that is shown, with the node that draws it. */
export class MCItem<Node = unknown> implements Size {
  type: PanelItem['type'] = 'newLine';
  name = '';
  text = '';
  width = 0;
  height = 0;
  fOnClick?: () => void;
  fOnTextChanged?: (text: string) => void;
  renderNode?: Node;

  initByData({ type = 'newLine', name = '', text = '', width = 0, height = 0, onClick, onTextChanged }: PanelItem) {
    Object.assign(this, { type, name, text, width, height, fOnClick: onClick, fOnTextChanged: onTextChanged });
    return this;
  }

  setText(text: string) {
    this.text = text;
    this.fOnTextChanged?.(text);
  }

  triggerOnClick() {
    this.fOnClick?.();
  }
}
