import type { KXAdvManager } from '../adv/manager';
import type { Sdk } from '../sdk';
import type { KXModuleBase } from './modules';

/** The larger parts of the SDK, as the hub makes them. A test can put its own in their place. */
export interface Parts {
  /** The modules, in the order in which they start. */
  modules(sdk: Sdk): KXModuleBase[];
  advManager(sdk: Sdk): KXAdvManager;
  statisManager(sdk: Sdk): StatisManager;
  moduleCheckerManager(sdk: Sdk): ModuleCheckerManager;
}

/** What statistics tell of an advert. */
export interface AdvertReport {
  advId: string;
  advGroupId: string;
  advType: string;
  showAdvType: string;
  tag: unknown;
  statisChannelName: string;
  statisSdkAdvId: string;
  statisNativeAdTitle: string;
}

export interface StatisManager {
  init(): void;
  reportCopSuccess(reply: string): void;
  reportCopFail(error: string): void;
  reportUserEvent(values: readonly unknown[]): void;
  reportUserActionEvent(values: readonly unknown[], typeid: string): void;
  reportPointEvent(event: unknown, parameter: unknown): void;
  getPostMegadataMode(): 0 | 1;
  reportOpenCdk(code: unknown): void;
  reportPayRequest(): void;
  reportPaySuccess(payType: string, fen: number): void;
  reportPayFail(payType: string, fen: number): void;

  reportAdvTotalRequest(item: AdvertReport): void;
  reportAdvBranchRequest(item: AdvertReport, channel: string, sdkAdvId: string): void;
  reportAdvSuccess(item: AdvertReport, nativeTitle: string): void;
  reportAdvClicked(item: AdvertReport): void;
  reportAdvPlayStart(item: AdvertReport): void;
  reportAdvPlayCompletion(item: AdvertReport): void;
  reportAdvLoadAdvRequest(item: AdvertReport): void;
  reportAdvLoadAdvSuccess(item: AdvertReport): void;
  reportAdvLoadAdvFailed(item: AdvertReport, error: string): void;
  reportAdvFail(item: AdvertReport, error: string): void;
  reportAdvClose(item: AdvertReport, extra: string): void;
}

export interface PickerRow<Value> {
  text: string;
  value: Value;
}

export type ReferenceBox = [
  key: string,
  x: number,
  y: number,
  width: number,
  height: number,
  anchorX?: number,
  anchorY?: number,
];

/** An advert that comes as texts and pictures and is drawn by the SDK itself. */
export interface NativeAdvertView {
  nationData: { title?: string; desc?: string; icon?: string; url?: string; targetTitle?: string };
  onShow?(): void;
  onError?(message: string): void;
  onClick?(): void;
  onClose?(isByUser: boolean): void;
}

/** Everything that the SDK draws goes through here. */
export interface ModuleCheckerManager {
  init(): void;
  getItemText(name: string): string | undefined;
  setItemText(name: string, text: string): void;
  /** Shows a line over the game until it is removed. */
  addDebugInfo(key: string, text: string): void;
  removeDebugInfo(key: string): void;
  showMsgTip(text: string): void;
  /** A callback that returns true keeps the dialog open. */
  alertPrompt(title: string, content: string, button: string, onPress?: () => unknown): void;
  showPickerDialog<Value>(
    title: string,
    rows: readonly PickerRow<Value>[],
    onPick: (value: Value) => void,
    staysOpen?: boolean,
  ): void;
  showBigTextWithPickerDialog(title: string, text: string, pieceLength: number): void;
  alertPrivacy(
    title: string,
    documents: readonly { name?: string; url?: string }[],
    buttons: readonly string[],
    onPress: readonly (() => unknown)[],
  ): void;

  /** Marks the place of something that a platform would draw there. `x` and `y` are parts of the screen, y upwards. */
  showReferenceRect(...box: ReferenceBox): void;
  /** The same, with the place in pixels of the screen, from its top left. */
  showReferenceRectFromViewPoint(...box: ReferenceBox): void;
  /** The same, with the size too in parts of the screen. */
  showReferenceRectFromScale(...box: ReferenceBox): void;
  hideReferenceRect(key: string): void;

  showNationInter(view: NativeAdvertView): void;
  showNationEmbedded(view: NativeAdvertView, style: { x: number; y: number; width: number; height: number }): void;
}
