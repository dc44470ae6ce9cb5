import type { Sdk } from '../sdk';
import type { PanelItem } from './items';
import type { NativeAdverts } from './native';

/** A callback of a dialog's button. True keeps the dialog open. */
export type Press = () => unknown;

/** Whether a dialog stays open after its button has been pressed. A press that fails closes it. */
export function staysOpen(sdk: Sdk, press: Press | undefined) {
  try {
    return Boolean(press?.());
  } catch (error) {
    sdk.log.error(error);
    return false;
  }
}

export interface PolicyDocument {
  name: string;
  /** Where its text is. */
  url: string;
}

export interface PickerRow<Value> {
  text: string;
  value: Value;
}

export interface Panel {
  show(records: readonly PanelItem[]): void;
  close(): void;
  getItemText(name: string): string;
  setItemText(name: string, text: string): void;
}

export interface Dialogs {
  showMsgTip(text: string): void;
  showPickerDialog<Value>(
    title: string,
    rows: readonly PickerRow<Value>[],
    onPick: (value: Value) => void,
    staysOpen?: boolean,
  ): void;
  showPromptDialog(
    title: string,
    content: string,
    buttons: readonly string[],
    presses: readonly (Press | undefined)[],
  ): void;
  showWebView(title: string, address: string): void;
  closeWebView(): void;
  showPrivacyDialog(
    title: string,
    documents: readonly PolicyDocument[],
    buttons: readonly string[],
    presses: readonly (Press | undefined)[],
  ): void;
}

/** Places count from the left and from the bottom. */
export type ReferenceBox = [
  key: string,
  x: number,
  y: number,
  width: number,
  height: number,
  anchorX?: number,
  anchorY?: number,
];

export interface Marks {
  /** Shows a box where a platform would put something of its own. Its place is given in shares of the device's frame. */
  showReferenceRect(...box: ReferenceBox): void;
  /** The place is given in pixels from the frame's top left corner. */
  showReferenceRectFromViewPoint(...box: ReferenceBox): void;
  /** The size is given in shares of the canvas. */
  showReferenceRectFromScale(...box: ReferenceBox): void;
  hideReferenceRect(key: string): void;
  hideAllReferenceRects(): void;
  /** Draws a text as a picture, a cell for each of its letters. */
  showCompanyMark(text: string): void;
  /** Keeps every touch from the game until it is closed. */
  showTranslucentView(): void;
  closeTranslucentView(): void;
}

/** Whatever the SDK draws, on one engine. */
export interface Renderer {
  readonly panel: Panel;
  readonly dialogs: Dialogs;
  readonly marks: Marks;
  readonly adverts: Pick<NativeAdverts, keyof NativeAdverts>;
}
