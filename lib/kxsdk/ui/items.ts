import type { Size } from './drawing';

/** One item of the developer panel. A "newLine" starts a row. */
export interface PanelItem {
  type: 'newLine' | 'label' | 'labelArea' | 'button' | 'inputBox';
  /** By which `getItemText` and `setItemText` find the item. */
  name?: string;
  text?: string;
  width?: number;
  height?: number;
  onClick?(): void;
  onTextChanged?(text: string): void;
}

export const newLine: PanelItem = { type: 'newLine' };
export const label = (text: string, name?: string): PanelItem => ({ type: 'label', text, name });
export const labelArea = (text: string, name?: string): PanelItem => ({ type: 'labelArea', text, name });
export const button = (text: string, onClick: () => void, name?: string): PanelItem => ({
  type: 'button',
  text,
  name,
  onClick,
});
export const inputBox = (name: string, text = ''): PanelItem => ({ type: 'inputBox', name, text });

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
