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
