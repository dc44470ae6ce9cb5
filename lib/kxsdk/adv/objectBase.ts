import type { KXEvent } from '../bus';
import { KXConst } from '../const';
import { KXModuleBase } from '../hub/modules';
import type { Sdk } from '../sdk';
import { isRecent } from '../tools/numbers';
import type { JsonObject } from '../tools/records';
import { KXTimer } from '../tools/timer';
import type { AdvError } from './errorRules';

/**
 * One advert unit of an advert platform. For each `showAdv` it tells the advert engine exactly one outcome: a show and
 * later its close, a skip, or a failure. Its position refuses further adverts until the close or the failure. After 30
 * seconds without an outcome and without `isOpened` the position goes on to its next template, and ignores what comes
 * later. An advert that covers the game and never tells its close ends with a request 5 minutes after its `showAdv`.
 */
export abstract class KXAdvObjectBase extends KXModuleBase {
  /** How ready it is to show an advert: one of `ADV_PRELOAD_STATE_…`. */
  preLoadState: number = KXConst.ADV_PRELOAD_STATE_NOAD;
  /** Set from the show to the close. */
  isOpened = false;
  /** The game's request for the advert that is on screen. */
  showData?: JsonObject;
  onLoadFailErr: AdvError = { code: '', msg: '' };
  /** The advertiser's name in the statistics. */
  statisticsAdvertiser = '';
  /** The type in the statistics, if it is another than `advType`. */
  statisticsType = '';
  /** Whether a load has been reported whose end has not. */
  isReportLoading = false;
  isDispose = false;
  private loadType?: number;
  private lastRequestTime?: number;

  constructor(
    sdk: Sdk,
    /** The platform's id of the advert unit. */
    readonly arg: string,
    readonly advType: string,
    /** The class name, "_" and `arg`. */
    readonly advKey: string,
  ) {
    super(sdk);
    sdk.advManager.updateAdvKeyObjMap(advKey, this);
  }

  abstract loadAdv(): void;
  abstract showAdv(data: JsonObject): void;
  abstract closeAdv(data: JsonObject): void;
  abstract getMainClassName(): string;
  /** Takes the state of the platform's main object, if that is older than this one. */
  abstract receiveInitState(state: unknown): void;

  /** 1 to load before the advert is asked for, 0 not to. */
  getLoadType() {
    return this.loadType;
  }

  setLoadType(loadType: number | undefined) {
    this.loadType = loadType ?? this.loadType;
  }

  override onDisposeModule() {
    super.onDisposeModule();
    this.isDispose = true;
    this.sdk.log.log('KXAdvObjectBase-onDisposeModule arg:', this.arg);
  }

  getMainClassNameString() {
    return this.getMainClassName();
  }

  receiveMainClassInitState(state: unknown) {
    this.receiveInitState(state);
  }

  /** Loads an advert, or tries again later if the last load was too short a time ago. */
  preLoadAdv() {
    const { advManager, log, world } = this.sdk;
    this.onLoadFailErr = { code: '', msg: '' };
    this.preLoadState = KXConst.ADV_PRELOAD_STATE_LOADING;
    advManager.onAdvObjectLifeCycleRequest(this.advKey);

    const now = world.now();
    const rcd = advManager.getRcdByAdvKey(this.advKey) ?? 0;
    if (this.lastRequestTime !== undefined && isRecent(this.lastRequestTime, now, rcd)) {
      log.warn(`${this.className}-preLoadAdv:${this.advKey} in rcd`);
      this.preLoadState = KXConst.ADV_PRELOAD_STATE_NOAD;
      this.reLoadAdv();
      return;
    }
    this.lastRequestTime = now;
    this.loadAdv();
  }

  reLoadAdv() {
    KXTimer.callLater(this.sdk, this.sdk.advManager.getAdvReloadTime() / 1000, () => {
      if (!this.isDispose) this.preLoadAdv();
    });
  }

  /** Tells that this object can't show an advert now, so that the position tries its next template. */
  advSkip(data: JsonObject, err: AdvError) {
    this.sdk.advManager.onAdvObjectLifeCycleSkip(this.advKey, err, data);
  }
}

/**
 * An advert that the game or the SDK draws. It hears the clicks and the closing of all of them, and has to tell by
 * `advId` and `nativeType` which are its own; also after its disposal, since its advert may still be on screen.
 */
export abstract class KXAdvNativeObjectBase extends KXAdvObjectBase {
  nativeShowState: unknown;
  nativeData?: JsonObject;

  constructor(sdk: Sdk, arg: string, advType: string, advKey: string) {
    super(sdk, arg, advType, advKey);
    sdk.bus.addListener(KXConst.CMD_SDK_CLICK_NATIVE_ADV, KXConst.PRIORITY_NONE, (event) => this.clickNativeAdv(event));
    sdk.bus.addListener(KXConst.CMD_SDK_CLOSE_NATIVE_ADV, KXConst.PRIORITY_NONE, (event) => this.closeNativeAdv(event));
  }

  abstract clickNativeAdv(event: KXEvent): void;
  abstract closeNativeAdv(event: KXEvent): void;
}
