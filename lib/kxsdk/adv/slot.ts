import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { isRecent } from '../tools/numbers';
import type { JsonObject } from '../tools/records';
import { format, textOf } from '../tools/text';
import { KXTimer } from '../tools/timer';
import type { AdvError } from './errorRules';
import type { KXAdvManager } from './manager';
import type { KXAdvObjectBase } from './objectBase';
import { type AdvScheme, type AdvSlotSettings, type AdvTemplate, advKeyOf } from './showList';

/** Seconds that an advert object may take to tell what becomes of a request. */
const LONGEST_SILENCE = 30;
/** Adverts that cover the game: nobody can ask for another one before they have gone. */
const COVERING = ['splash', 'inter', 'interVideo', 'video'];
/** Seconds from the request after which none of them is still on screen. */
const LONGEST_SHOW = 300;

interface Candidate {
  template: AdvTemplate;
  weight: number;
}

/** The request that a position is busy with. */
export interface OpeningInfo {
  data: JsonObject;
  requestSerialNum: number;
  scheme?: AdvScheme;
  /** The templates that are still to try. */
  validTemplates: Candidate[];
  /** The template that is being tried. */
  tid?: string;
  /** The advert object that has the request. */
  advTemplateItemName?: string;
  /** Which event of its advert pays the reward. */
  rewardType?: string;
  /** The game has been told what became of it. */
  isAnswered?: boolean;
  /** When the advert object got the request, in seconds of the SDK's clock. */
  askedAt?: number;
  /** The advert objects that told nothing for too long. */
  silentAdvKeys: string[];
}

/** One advert position. It chooses by conditions, pauses and weights which advert to show. */
export class KXAdvSlot {
  /** Set from a request to the close of its advert, or to its failure. Meanwhile the position takes no other. */
  openingInfo?: OpeningInfo;
  /** The last request that an advert object got, also after its end. */
  lastRequest?: OpeningInfo;

  constructor(
    private readonly sdk: Sdk,
    private readonly engine: KXAdvManager,
    private readonly settings: AdvSlotSettings,
  ) {}

  get advId() {
    return this.settings.advId;
  }

  get rcd() {
    return this.settings.rcd;
  }

  /** As ready as the readiest advert that it could show now. */
  get preLoadState() {
    const templates = this.getValidSchemes().flatMap((scheme) => this.getValidTemplates(scheme));
    const objects = templates.flatMap(({ template }) => this.engine.getAdvObjsByTid(template.templateId));
    return Math.min(KXConst.ADV_PRELOAD_STATE_NOAD, ...objects.map(({ preLoadState }) => preLoadState));
  }

  /** Its advert must have gone, although the platform has never told so. */
  get isForgotten() {
    const { askedAt, data } = this.openingInfo ?? {};
    const type = this.engine.types.getNewAdvTypeByOld(textOf(data?.type));
    if (askedAt === undefined || !COVERING.includes(type)) return false;
    return !isRecent(askedAt, this.sdk.time(), LONGEST_SHOW);
  }

  /** Goes on with what the position of the same id was doing when a new show list came. */
  takeOver({ openingInfo, lastRequest }: KXAdvSlot) {
    this.openingInfo = openingInfo;
    this.lastRequest = lastRequest;
  }

  openAdv(requestSerialNum: number, data: JsonObject) {
    const opening: OpeningInfo = { data, requestSerialNum, validTemplates: [], silentAdvKeys: [] };
    this.openingInfo = opening;
    this.engine.requests.set(data, opening);
    opening.scheme = this.getShowScheme();
    if (!opening.scheme) {
      this.refuse('未获取到有效策略', 'openAdv');
      return;
    }
    this.sdk.log.log(`KXAdvSlot-openAdv:${this.name}当前展示策略：`, opening.scheme);
    opening.validTemplates = this.getValidTemplates(opening.scheme);
    this.showNextAdv(data);
  }

  closeAdv(data: JsonObject) {
    const object = this.engine.getAdvObjectByAdvKey(this.openingInfo?.advTemplateItemName);
    if (object?.isOpened) object.closeAdv(data);
    else
      this.engine.answers.responseCloseAdvResult(
        data,
        KXConst.ADV_RESULT_CODE_FAILED,
        object ? '广告未展示' : 'advobject未找到',
      );
  }

  onAdvObjectLifeCycleSkip(data: JsonObject, err: AdvError) {
    if (!this.openingInfo) return;
    this.openingInfo.advTemplateItemName = undefined;
    this.showNextAdv(data, err);
  }

  onAdvObjectLifeCycleShow(msg: string, data: JsonObject) {
    const opening = this.openingInfo!;
    opening.isAnswered = true;
    this.engine.answers.responseOpenAdvResult(data, KXConst.ADV_RESULT_CODE_SUCCESS, { code: '', msg });
    this.reward('show', msg, opening);
  }

  /** The position stays as it is. */
  onAdvObjectLifeCycleReuse(err: AdvError, data: JsonObject) {
    if (this.openingInfo) this.openingInfo.isAnswered = true;
    this.engine.answers.responseOpenAdvResult(data, KXConst.ADV_RESULT_CODE_FAILED, err);
  }

  onAdvObjectLifeCycleClick(msg: string, data: JsonObject, request: OpeningInfo) {
    this.engine.answers.responseClickAdvResult(data, KXConst.ADV_RESULT_CODE_SUCCESS, msg);
    this.reward('click', msg, request);
  }

  onAdvObjectLifeCycleClose() {
    this.openingInfo = undefined;
  }

  onAdvObjectLifeCycleFail(err: AdvError, data: JsonObject) {
    // Free before the answer: the game may ask again at once.
    this.openingInfo = undefined;
    this.engine.answers.responseOpenAdvResult(data, KXConst.ADV_RESULT_CODE_FAILED, err);
  }

  private get name() {
    return `广告位[${this.advId}]`;
  }

  private reward(event: string, msg: string, { rewardType, data }: OpeningInfo) {
    if (rewardType !== event) return;
    this.engine.answers.responseRewardAdvResult(data, KXConst.ADV_RESULT_CODE_SUCCESS, msg);
  }

  /** Ends the request. `err` is the platform's reason, if it has given one. */
  private refuse(reason: string, operation: string, err?: AdvError) {
    const data = this.openingInfo?.data ?? {};
    const msg = this.name + reason;
    this.sdk.log.warn(`KXAdvSlot-${operation}:${msg}`);
    this.onAdvObjectLifeCycleFail(err ?? { code: '', msg }, data);
  }

  private getValidSchemes() {
    const schemes: AdvScheme[] = [];
    for (const scheme of this.settings.schemes) {
      if (!this.engine.exps.calcExp(scheme.exp) || scheme.weight <= 0) continue;
      // A draw never gets past a full weight, so the last of them goes before all others.
      if (scheme.weight === KXConst.ADV_MUST_DEFAULT_WEIGHT) schemes.unshift(scheme);
      else schemes.push(scheme);
    }
    return schemes;
  }

  private getValidTemplates({ tids, tidWeights }: AdvScheme): Candidate[] {
    const found = new Map<string, Candidate>();
    tids.map(String).forEach((tid, index) => {
      const template = this.engine.getTemplateObjByTid(tid);
      const weight = tidWeights[index]!;
      if (!template) {
        const place = `广告位【${this.advId}】对应的模板【${tid}】`;
        this.sdk.log.warn(`KXAdvSlot-getValidTemplates:${place}不存在模板对象，需检查模板列表中是否配置该模板id`);
      } else if (!found.has(tid) && weight > 0 && this.engine.exps.calcExp(template.exp))
        found.set(tid, { template, weight });
    });
    return [...found.values()];
  }

  private getShowScheme() {
    const schemes = this.getValidSchemes().filter((scheme) => this.getValidTemplates(scheme).length > 0);
    return this.draw(schemes, ({ weight }) => weight);
  }

  private draw<Entry>(entries: readonly Entry[], weightOf: (entry: Entry) => number): Entry | undefined {
    const weights = entries.map(weightOf);
    const index = this.sdk.random.calcWheelTargetByArray(weights, KXConst.ADV_MUST_DEFAULT_WEIGHT);
    return index === null ? undefined : entries[index];
  }

  /** Hands the request to the first template that may be shown and has an advert. */
  private showNextAdv(data: JsonObject, err?: AdvError) {
    const opening = this.openingInfo!;
    let reason = err;
    for (;;) {
      const next = this.draw(opening.validTemplates, ({ weight }) => weight);
      if (!next) {
        this.refuse('无有效模板展示', 'showNextAdv', reason);
        return;
      }
      const { template } = next;
      opening.validTemplates = opening.validTemplates.filter((one) => one !== next);
      opening.tid = template.templateId;
      const object = this.isInPause(template) ? undefined : this.calcValidObject(template);
      if (object) {
        this.show(object, template, data);
        return;
      }
      reason = undefined;
    }
  }

  /** Whether a cool-down, a limit or another advert keeps the template away now. The log tells which. */
  private isInPause({ templateId, rcd }: AdvTemplate) {
    const { sdk, engine } = this;
    const { log, world } = sdk;
    const type = engine.getAdvTypeByTemplateId(templateId) ?? '';

    if (isRecent(engine.sdkInitTime, sdk.time(), engine.types.getLaunchCdByType(type) / 1000)) {
      log.log(`KXAdvSlot-showNextAdv:广告${type}处于启动请求cd中`);
      return true;
    }

    const cd = engine.types.getAdvTypeCd(type) / 1000;
    if (cd > 0) {
      const elapsed = sdk.time() - (engine.types.lastTriggerTime(type) ?? 0);
      log.log(format('KXAdvSlot-showNextAdv:检查广告类型cd。上次播放间隔%d秒，cd%d秒', elapsed, cd));
      // Less than none: the clock was set back since.
      if (elapsed >= 0 && elapsed <= cd) {
        log.log(format('KXAdvSlot-showNextAdv:广告类型[%s]cd中，请%d后再试', type, cd - elapsed));
        return true;
      }
    }

    const limit = engine.types.getAdvTypeDailyLimit(type);
    if (limit > 0) {
      const count = engine.types.openedToday(type);
      log.log(format('检查广告日限。今日已播放%d次，日限制%d次', count, limit));
      if (count >= limit) {
        log.log(format('广告类型[%s]今日已播放%d次，限制%d次。无法播放。', type, count, limit));
        return true;
      }
    }

    if (engine.isAdvTypeOpened(type)) {
      log.warn('KXAdvSlot-showNextAdv:一个广告类型，同一时间只允许启动一个广告');
      return true;
    }

    const now = world.now();
    if (isRecent(engine.tid_lastRequestTime.get(templateId) ?? 0, now, rcd)) {
      log.warn(`KXAdvSlot-showNextAdv:${this.name}当前展示模板【${templateId}】in rcd`);
      return true;
    }
    engine.tid_lastRequestTime.set(templateId, now);
    return false;
  }

  /** Takes a ready advert if there is one. */
  private calcValidObject({ templateId, moduleName, args, argWeights }: AdvTemplate) {
    const { silentAdvKeys } = this.openingInfo!;
    const objects = this.engine.getAdvObjsByTid(templateId).filter(({ advKey }) => !silentAdvKeys.includes(advKey));
    const ready = objects.filter(({ preLoadState }) => preLoadState === KXConst.ADV_PRELOAD_STATE_READY);
    const advKeys = args.map((arg) => advKeyOf(moduleName, arg));
    const weightOf = ({ advKey }: KXAdvObjectBase) => argWeights[advKeys.lastIndexOf(advKey)] ?? Number.NaN;
    const object = this.draw(ready.length > 0 ? ready : objects, weightOf);
    if (!object)
      this.sdk.log.warn(`KXAdvSlot-showNextAdv:${this.name}当前展示模板【${templateId}】未获取到可用广告对象`);
    return object;
  }

  private show(object: KXAdvObjectBase, { templateId, rewardType }: AdvTemplate, data: JsonObject) {
    const { engine } = this;
    const opening = this.openingInfo!;
    const type = engine.getAdvTypeByTemplateId(templateId) ?? '';
    if (type === 'video') engine.reportVideoRequest(textOf(data.tag));
    opening.advTemplateItemName = object.advKey;
    opening.askedAt = this.sdk.time();
    opening.rewardType = rewardType;
    this.lastRequest = opening;
    this.sdk.log.log(`KXAdvSlot-showNextAdv:${this.name}当前展示模板：`, opening);
    engine.onAdvObjectLifeCycleShowRequest(object.advKey, data);
    Object.assign(data, { type, rewardType });
    // Asks the engine for the position: a new show list may have replaced this one.
    const isWaiting = () =>
      engine.getAdvSlotByAdvId(this.advId)?.openingInfo === opening &&
      opening.tid === templateId &&
      !opening.isAnswered;
    try {
      object.showAdv(data);
    } catch (error) {
      this.sdk.log.error(`KXAdvSlot-showNextAdv:${object.advKey} failed:`, error);
      // Unless it had told its outcome before it failed, the position would stay busy for ever.
      if (isWaiting()) object.advSkip(data, { code: KXConst.ADV_ERR_CODE_UNKNOWN, msg: String(error) });
    }
    if (!isWaiting()) return;
    KXTimer.callLoop(this.sdk, LONGEST_SILENCE, (timer) => {
      // Some platforms tell of a video only when it has been watched to its end.
      if (isWaiting() && object.isOpened) return;
      timer.stop();
      if (!isWaiting()) return;
      opening.silentAdvKeys.push(object.advKey);
      engine.onAdvTimeout(object.advKey, data);
    });
  }
}
