import type { KXEvent } from '../bus';
import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { isRecent } from '../tools/numbers';
import { dictionary, type JsonObject } from '../tools/records';
import { textOf } from '../tools/text';
import { addPanelSection } from '../ui/section';
import { AdvAnswers, type AdvResultCode } from './answers';
import { KXAdvExpManager } from './counters';
import type { AdvError } from './errorRules';
import { KXAdvNativeObjectBase, type KXAdvObjectBase } from './objectBase';
import { AdvObjects } from './objects';
import { AdvReports } from './reports';
import { advertItems } from './section';
import { type AdvShowList, AdvShowListReader, type AdvTemplate, advKeyOf } from './showList';
import { KXAdvSlot, type OpeningInfo } from './slot';
import { AdvTypes } from './types';

const { ADV_RESULT_CODE_SUCCESS, ADV_RESULT_CODE_FAILED } = KXConst;
const ADV_RELOAD_DEFAULT_TIME = 15000;

/** Which counters there are: for each advert type and each template, each of these kinds in each period. */
const typeExp = ['all', 'splash', 'inter', 'video', 'custom', 'interVideo', 'banner', 'embed', 'url', 'paster'];
const kinds = ['rc', 'sc', 'cc', 'fc', 'mcc', 'rcd', 'scd', 'ecd'];
const periods = ['d', 'w', 'm', 'y'];

const typeCounter = (type: string, kind: string) =>
  KXConst.EXP_ADV_TYPE_CONST + type + KXConst.EXP_ADV_POINT_CONST + kind;
const templateCounter = (tid: string, kind: string) =>
  KXConst.EXP_ADV_TEMPLATE_CONST + tid + KXConst.EXP_ADV_POINT_CONST + kind;

/**
 * The advert engine. The show list of the remote configuration says which adverts each position can show; the objects
 * of the advert platforms' modules show them and tell what becomes of them.
 */
export class KXAdvManager {
  readonly types: AdvTypes;
  readonly exps: KXAdvExpManager;
  readonly answers: AdvAnswers;
  /** When each template last had a request, in milliseconds. */
  readonly tid_lastRequestTime = new Map<string, number>();
  /** What has become of each of the game's requests, also of those that have ended. */
  readonly requests = new WeakMap<JsonObject, OpeningInfo>();
  /** Seconds of the SDK's clock. */
  sdkInitTime = 0;

  private readonly objects: AdvObjects;
  private readonly reports: AdvReports;
  private advId_2_advSlot = new Map<string, KXAdvSlot>();
  private templateId_2_advTemplate = new Map<string, AdvTemplate>();
  private readonly advId_2_lastRequestTime = new Map<string, number>();
  private advRequestSerialNum = 0;
  private isFirstPlayVideo = true;

  constructor(private readonly sdk: Sdk) {
    this.types = new AdvTypes(sdk);
    this.exps = new KXAdvExpManager(sdk);
    this.answers = new AdvAnswers(sdk, this.types);
    this.objects = new AdvObjects(sdk);
    this.reports = new AdvReports(sdk);
  }

  init() {
    const { bus } = this.sdk;
    this.types.loadRecord();
    this.exps.init();

    const serve = (cmd: string, run: (data: JsonObject) => void) =>
      bus.addListener(cmd, KXConst.PRIORITY_NONE, (event: KXEvent) => {
        event.stopImmediatePropagation();
        run(event.data);
      });
    addPanelSection(bus, KXConst.PRIORITY_NONE, () => advertItems(this.types));
    serve(KXConst.CMD_OPEN_ADV, (data) => this.onCmdOpenAdv(data));
    serve(KXConst.CMD_CLOSE_ADV, (data) => this.onCmdCloseAdv(data));
    serve(KXConst.CMD_CLOSE_NATIVE_ADV, (data) => this.onCmdCloseNativeAdv(data));
    serve(KXConst.CMD_CLICK_NATIVE_ADV, (data) => this.onCmdClickNativeAdv(data));
    bus.addListener(KXConst.CMD_SDK_ON_GAME_RESUME, KXConst.PRIORITY_NONE, () => this.onCmdSdkOnGameResume());
    bus.addListener(KXConst.CMD_SDK_ON_GAME_PAUSE, KXConst.PRIORITY_NONE, () => this.onCmdSdkOnGamePause());
    serve(KXConst.CMD_GET_ADV_STATE, (data) => this.onCmdGetAdvState(data));
    bus.addListener(KXConst.CMD_SDK_ON_COP_CHANGED, 1, () => this.onCopChanged());

    this.sdkInitTime = this.sdk.time();
  }

  private onCopChanged() {
    try {
      this.initAdv();
    } catch (error) {
      this.sdk.log.error('KXAdvManager.onCopChanged err:', error);
    }
  }

  /** Follows a new show list. One that can't be read leaves the last one in force. */
  private initAdv() {
    const { sdk } = this;
    const showList = new AdvShowListReader(sdk.log).read(sdk.config.get('o_sdk_adv_show_list'));
    if (!showList) return;
    this.exps.updateExpKeys(counterNames(showList));
    this.templateId_2_advTemplate = new Map(showList.templates.map((template) => [template.templateId, template]));

    const before = this.advId_2_advSlot;
    this.advId_2_advSlot = new Map();
    for (const settings of showList.slots) {
      const slot = new KXAdvSlot(sdk, this, settings);
      const old = before.get(settings.advId);
      if (old) slot.takeOver(old);
      this.advId_2_advSlot.set(settings.advId, slot);
    }

    this.objects.rebuild(showList);
    sdk.log.log('KXAdvManager-initAdv-templateArray:', [...this.templateId_2_advTemplate.keys()]);
    sdk.log.log('KXAdvManager-initAdv-advId_2_advSlot:', showList.slots);
  }

  // What positions and advert objects look up.

  getTemplateObjByTid(tid: string) {
    return this.templateId_2_advTemplate.get(tid);
  }

  getAdvObjsByTid(tid: string) {
    return this.objects.ofTemplate(tid);
  }

  getAdvTypeByTemplateId(tid: string): string | null {
    return this.getAdvObjsByTid(tid)[0]?.advType ?? null;
  }

  getAdvSlotByAdvId(advId: unknown) {
    return this.advId_2_advSlot.get(textOf(advId));
  }

  getAdvObjectByAdvKey(advKey = '') {
    return this.objects.get(advKey);
  }

  getAdvObjectsByName(mainName: string) {
    return this.objects.ofMainName(mainName);
  }

  updateAdvKeyObjMap(advKey: string, object: KXAdvObjectBase) {
    this.objects.set(advKey, object);
  }

  /** Milliseconds between two loads of an advert object: the shortest that one of its templates sets. */
  getRcdByAdvKey(advKey: string) {
    const pauses = this.templatesOf(advKey).map(({ rcd }) => rcd);
    return pauses.length > 0 ? Math.min(...pauses) : undefined;
  }

  /** Milliseconds until an advert object tries again to load. */
  getAdvReloadTime() {
    return this.sdk.config.seconds('i_sdk_adv_reload_time', ADV_RELOAD_DEFAULT_TIME / 1000) * 1000;
  }

  /** Whether an advert of the type is on screen that no second one may join. */
  isAdvTypeOpened(type: string) {
    const exempt = this.sdk.config.get('t_sdk_exempt_advType_limit_arrays');
    if (Array.isArray(exempt) && exempt.includes(type)) return false;
    return this.objects.openedOf(type) !== undefined;
  }

  private templatesOf(advKey: string) {
    return [...this.templateId_2_advTemplate.values()].filter(({ moduleName, args }) =>
      args.some((arg) => advKeyOf(moduleName, arg) === advKey),
    );
  }

  // The game's commands.

  private onCmdOpenAdv(data: JsonObject) {
    const { sdk, answers } = this;
    const refuse = (msg: string, warning = msg) => {
      sdk.log.warn(`KXAdvManager-onCmdOpenAdv:${warning}`);
      answers.refuseAdv(data, msg);
    };
    this.advRequestSerialNum += 1;
    this.reports.totalRequest(data);
    if (isRecent(this.sdkInitTime, sdk.time(), sdk.config.number('i_sdk_adv_all_launch_cd') / 1000))
      return refuse('in all adv launch cd', '广告处于启动请求cd中');

    this.closeForgotten();
    const advId = textOf(data.advId);
    const slot = this.getAdvSlotByAdvId(advId);
    if (!slot) return refuse(`广告位${advId}对应的advSlot不存在`, `广告位[${advId}]对应的advSlot不存在`);
    if (slot.openingInfo)
      return refuse(`广告位${advId}已有广告请求中或正在展示`, `广告位[${advId}]已有广告请求中或正在展示`);
    sdk.log.log('KXAdvManager-onCmdOpenAdv-rcd:', slot.rcd);
    const now = sdk.world.now();
    const last = this.advId_2_lastRequestTime.get(advId);
    if (last !== undefined && isRecent(last, now, slot.rcd)) return refuse(`广告位[${advId}]in cd`);
    this.advId_2_lastRequestTime.set(advId, now);
    slot.openAdv(this.advRequestSerialNum, data);
  }

  /** Otherwise their positions, and all others of their type, would stay busy for ever. */
  private closeForgotten() {
    for (const { isForgotten, openingInfo } of this.advId_2_advSlot.values()) {
      if (!isForgotten) continue;
      const { advTemplateItemName: advKey = '', data } = openingInfo!;
      this.sdk.log.warn(`KXAdvManager-closeForgotten:${advKey}`);
      const object = this.getAdvObjectByAdvKey(advKey);
      if (object) object.isOpened = false;
      this.onAdvObjectLifeCycleClose(advKey, data);
    }
  }

  private onCmdCloseAdv(data: JsonObject) {
    const slot = this.getAdvSlotByAdvId(data.advId);
    const object = this.getAdvObjectByAdvKey(slot?.openingInfo?.advTemplateItemName);
    const answer = (code: AdvResultCode, msg: string) => this.answers.responseCloseAdvResult(data, code, msg);
    if (!slot) return answer(ADV_RESULT_CODE_FAILED, 'advSlot未找到!');
    if (!slot.openingInfo) return answer(ADV_RESULT_CODE_FAILED, 'advSlot没有广告执行!');
    if (!object) return answer(ADV_RESULT_CODE_FAILED, 'no ad open!');
    slot.closeAdv(data);
    // Any other advert answers when it has closed.
    if (object instanceof KXAdvNativeObjectBase) answer(ADV_RESULT_CODE_SUCCESS, 'close adv success');
  }

  private onCmdCloseNativeAdv(data: JsonObject) {
    if (!this.getAdvSlotByAdvId(data.advId)) {
      this.answers.responseCloseNativeAdvResult(data, ADV_RESULT_CODE_FAILED, 'no advSlot');
      return;
    }
    this.sdk.bus.dispatch(KXConst.CMD_SDK_CLOSE_NATIVE_ADV, data);
    this.answers.responseCloseNativeAdvResult(data, ADV_RESULT_CODE_SUCCESS, '关闭成功');
  }

  private onCmdClickNativeAdv(data: JsonObject) {
    const click = [KXConst.STATIS_USER_ACTION_EVENT_COMMON_EVENT, '109', data.advId ?? '', ''];
    this.sdk.bus.dispatch(KXConst.CMD_POST_MEGADATA, click);
    if (!this.getAdvSlotByAdvId(data.advId)) {
      this.answers.responseClickNativeAdvResult(data, ADV_RESULT_CODE_FAILED, 'no advSlot');
      return;
    }
    this.sdk.bus.dispatch(KXConst.CMD_SDK_CLICK_NATIVE_ADV, data);
    this.answers.responseClickNativeAdvResult(data, ADV_RESULT_CODE_SUCCESS, '点击成功');
  }

  private onCmdGetAdvState({ advIds, userData = '' }: JsonObject) {
    const states = dictionary<number>();
    for (const advId of Array.isArray(advIds) ? advIds.map(textOf) : [])
      states[advId] = this.getAdvSlotByAdvId(advId)?.preLoadState ?? KXConst.ADV_PRELOAD_STATE_NOAD;
    this.answers.getAdvStateResult(states, userData);
  }

  private onCmdSdkOnGameResume() {
    this.sdk.log.log('KXAdvManager-onCmdSdkOnGameResume');
    if (this.objects.openedOf('banner')) this.reports.startBannerTime();
  }

  private onCmdSdkOnGamePause() {
    const banner = this.objects.openedOf('banner');
    if (!banner) return;
    const nativeData = banner instanceof KXAdvNativeObjectBase ? banner.nativeData : undefined;
    this.reports.reportBannerShowTime(banner, banner.showData ?? {}, nativeData);
  }

  /** Tells a channel's own statistics of the player's wish for a video. */
  reportVideoRequest(tag: string) {
    const { bus, config } = this.sdk;
    const post = (key: string, ...values: string[]) =>
      bus.dispatch(KXConst.CMD_SDK_CHANNEL_MEGADATA_POST, [config.text(key), ...values]);
    if (this.isFirstPlayVideo) {
      this.isFirstPlayVideo = false;
      const seconds = Math.floor(this.sdk.time() - this.sdkInitTime);
      if (seconds < config.number('t_sdk_miniplay_game_adv_point_first_click_event_report_time_limit'))
        post('s_sdk_miniplay_game_adv_point_first_click_event_id', tag, String(seconds));
    }
    post('s_sdk_miniplay_game_click_video_event_id', tag);
  }

  // What advert objects tell of their adverts. `data` is the game's request.

  onAdvObjectLifeCycleShowRequest(advKey: string, data: JsonObject) {
    this.addAdvCountLog(advKey, 'rc');
    this.report(advKey, (object) => this.reports.branchRequest(object, data));
  }

  onAdvObjectLifeCycleShow(advKey: string, msg: string, data: JsonObject, nativeData?: JsonObject) {
    const slot = this.slotFor(advKey, data);
    if (!slot || slot.openingInfo?.isAnswered) return;
    slot.onAdvObjectLifeCycleShow(msg, data);
    this.addAdvCountLog(advKey, 'sc');
    this.report(advKey, (object) => this.reports.show(object, data, nativeData));
  }

  onAdvObjectLifeCycleClick(advKey: string, msg: string, data: JsonObject, nativeData?: JsonObject) {
    // Many adverts close when they are pressed: this may come after the close.
    const slot = this.getAdvSlotByAdvId(data.advId);
    const request = this.requests.get(data) ?? slot?.lastRequest;
    if (!slot || request?.advTemplateItemName !== advKey) return;
    slot.onAdvObjectLifeCycleClick(msg, data, request);
    this.addAdvCountLog(advKey, 'cc');
    this.report(advKey, (object) => this.reports.click(object, data, nativeData));
  }

  onAdvObjectLifeCycleClose(advKey: string, data: JsonObject, nativeData?: JsonObject) {
    const slot = this.slotFor(advKey, data);
    if (!slot) return;
    const { isAnswered, data: request } = slot.openingInfo!;
    this.report(advKey, (object) => this.reports.close(object, data, nativeData));
    slot.onAdvObjectLifeCycleClose();
    // The game still waits for an outcome.
    if (!isAnswered) this.answers.refuseAdv(request, '');
    this.answers.responseCloseAdvResult(data, ADV_RESULT_CODE_SUCCESS, 'success');
  }

  /** The advert can't be shown now: the position tries its next template. */
  onAdvObjectLifeCycleSkip(advKey: string, err: AdvError, data: JsonObject) {
    const slot = this.slotFor(advKey, data);
    // The next one would open over an advert that is shown.
    if (!slot || slot.openingInfo?.isAnswered) return;
    slot.onAdvObjectLifeCycleSkip(data, err);
    this.countFailure(advKey, err, data);
  }

  /** An advert object has told nothing for too long. */
  onAdvTimeout(advKey: string, data: JsonObject) {
    this.sdk.log.warn(`KXAdvManager-onAdvTimeout:${advKey}`);
    this.onAdvObjectLifeCycleSkip(advKey, { code: KXConst.ADV_ERR_CODE_UNKNOWN, msg: 'timeout' }, data);
  }

  /** The advert has failed: the game is told, and nothing else is tried. After its show that is the close. */
  onAdvObjectLifeCycleFail(advKey: string, err: AdvError, data: JsonObject) {
    const slot = this.slotFor(advKey, data);
    if (slot?.openingInfo?.isAnswered) {
      this.onAdvObjectLifeCycleClose(advKey, data);
      return;
    }
    slot?.onAdvObjectLifeCycleFail(err, data);
    if (slot) this.countFailure(advKey, err, data);
  }

  /** The object already shows an advert, which goes on. */
  onAdvObjectLifeCycleReuse(advKey: string, err: AdvError, data: JsonObject) {
    const slot = this.slotFor(advKey, data);
    if (!slot || slot.openingInfo?.isAnswered) return;
    slot.onAdvObjectLifeCycleReuse(err, data);
    this.countFailure(advKey, err, data);
  }

  onAdvObjectLifeCycleRequest(advKey: string) {
    this.report(advKey, (object) => this.reports.loadRequest(object));
  }

  onAdvObjectLifeCycleRequestSuccess(advKey: string) {
    this.report(advKey, (object) => this.reports.loadEnd(object));
  }

  onAdvObjectLifeCycleRequestFailed(advKey: string, err: AdvError) {
    this.report(advKey, (object) => this.reports.loadEnd(object, err));
  }

  addAdvFailCount(advKey: string) {
    this.addAdvCountLog(advKey, 'fc');
  }

  /**
   * The position that is busy with this request and this advert. There is none for what a platform tells again or too
   * late: by then the position may have the next request, or be trying another advert.
   */
  private slotFor(advKey: string, data: JsonObject) {
    const slot = this.getAdvSlotByAdvId(data.advId);
    const opening = slot?.openingInfo;
    // The data of another command, such as that to close the advert, means the request under way.
    const request = this.requests.get(data) ?? opening;
    return opening?.advTemplateItemName === advKey && request === opening ? slot : undefined;
  }

  private countFailure(advKey: string, err: AdvError, data: JsonObject) {
    this.addAdvFailCount(advKey);
    this.report(advKey, (object) => this.reports.fail(object, data, err));
  }

  private report(advKey: string, run: (object: KXAdvObjectBase) => void) {
    const object = this.getAdvObjectByAdvKey(advKey);
    if (object) run(object);
  }

  private addAdvCountLog(advKey: string, kind: string) {
    const names = this.templatesOf(advKey).map(({ templateId }) => templateCounter(templateId, kind));
    const object = this.getAdvObjectByAdvKey(advKey);
    if (object) names.push(typeCounter(object.advType, kind));
    for (const name of names) for (const period of periods) this.exps.updateExpValue(period + name);
  }
}

function counterNames({ templateIds }: AdvShowList) {
  const names = kinds.flatMap((kind) => [
    ...typeExp.map((type) => typeCounter(type, kind)),
    ...templateIds.map((tid) => templateCounter(tid, kind)),
  ]);
  return names.flatMap((name) => [name, ...periods.map((period) => period + name)]);
}
