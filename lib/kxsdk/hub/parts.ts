/*
 * Describes what the hub needs from outside, so that it depends on factories and not on concrete
 * classes. The hub calls the three manager factories in its constructor, but `modules` later, when
 * the loader starts. The loader holds `modules` as a bare function, so it must not rely on `this`
 * being the `Parts` object.
 */
import type { KXAdvManager } from '../adv/manager';
import type { Sdk } from '../sdk';
import type { KXModuleCheckerManager } from '../ui/checker';
import type { KXModuleBase } from './modules';

/** The larger parts of the SDK, as the hub makes them. A test can put its own in their place. */
export interface Parts {
  /** The modules, in the order in which they start. */
  modules(sdk: Sdk): KXModuleBase[];
  /**
   * Runs first of the three, on a hub that is still being built: `sdk.statisManager` and
   * `sdk.moduleCheckerManager` are not set yet, so read them later.
   */
  advManager(sdk: Sdk): KXAdvManager;
  statisManager(sdk: Sdk): StatisManager;
  moduleCheckerManager(sdk: Sdk): KXModuleCheckerManager;
}

/** What statistics tell of an advert. */
export interface AdvertReport {
  advId: string;
  advGroupId: string;
  advType: string;
  showAdvType: string;
  /**
   * Unknown in type, so narrow it before use.
   */
  tag: unknown;
  statisChannelName: string;
  statisSdkAdvId: string;
  statisNativeAdTitle: string;
}

export interface StatisManager {
  /**
   * The hub calls this after the modules and the advert manager have started.
   */
  init(): void;
  reportCopSuccess(reply: string): void;
  reportCopFail(error: string): void;
  /**
   * The hub passes the event's name first, then its values joined into one text.
   */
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
