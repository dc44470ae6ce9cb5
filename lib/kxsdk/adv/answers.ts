import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import type { JsonObject } from '../tools/records';
import { textOf } from '../tools/text';
import { type AdvError, KXAdvTrimErrorManager } from './errorRules';
import type { AdvTypes } from './types';

const SUCCESS = KXConst.ADV_RESULT_CODE_SUCCESS;
const FAILED = KXConst.ADV_RESULT_CODE_FAILED;
export type AdvResultCode = typeof SUCCESS | typeof FAILED;

/** What an answer repeats of the request. */
const echo = ({ advId = '', userData = '', tag = '' }: JsonObject) => ({ advId, userData, tag });

/** Everything that the game is told of its adverts. */
export class AdvAnswers {
  private readonly errors: KXAdvTrimErrorManager;
  /** Requests that have paid. Players press an advert more than once. */
  private readonly rewarded = new WeakSet<JsonObject>();

  constructor(
    private readonly sdk: Sdk,
    private readonly types: AdvTypes,
  ) {
    this.errors = new KXAdvTrimErrorManager(sdk);
  }

  /** An advert that is shown counts for its type. */
  responseOpenAdvResult(data: JsonObject, code: AdvResultCode, err: AdvError) {
    const msg = this.errors.trimErrMessage(textOf(err.msg), err.code ? err : undefined);
    const shown = code === SUCCESS && { type: data.type ?? '', rewardType: data.rewardType ?? '' };
    if (shown) this.types.countOpen(String(shown.type));
    this.sdk.response(KXConst.CMD_OPEN_ADV_RESULT, { code, msg, ...echo(data), ...shown });
  }

  /** Tells the game why the SDK itself doesn't show an advert. */
  refuseAdv(data: JsonObject, msg: string) {
    this.responseOpenAdvResult(data, FAILED, { code: '', msg });
  }

  responseRewardAdvResult(data: JsonObject, code: AdvResultCode, msg: string) {
    if (this.rewarded.has(data)) return;
    this.rewarded.add(data);
    this.sdk.response(KXConst.CMD_REWARD_ADV_RESULT, { code, msg, ...echo(data) });
  }

  responseClickAdvResult(data: JsonObject, code: AdvResultCode, msg: string) {
    this.sdk.response(KXConst.CMD_CLICK_ADV_RESULT, { code, msg, ...echo(data) });
  }

  responseCloseAdvResult(data: JsonObject, code: AdvResultCode, msg: string) {
    this.sdk.response(KXConst.CMD_CLOSE_ADV_RESULT, { code, msg, ...echo(data) });
  }

  responseOpenNativeAdvResult(
    data: JsonObject,
    nativeType: string,
    code: AdvResultCode,
    msg: string,
    nativeData: JsonObject = {},
  ) {
    const { type = '', rewardType = '' } = data;
    const shown = code === SUCCESS && { type, rewardType };
    this.sdk.response(KXConst.CMD_OPEN_NATIVE_ADV_RESULT, {
      code,
      msg,
      ...echo(data),
      nativeType,
      nativeData,
      ...shown,
    });
  }

  responseClickNativeAdvResult(data: JsonObject, code: AdvResultCode, msg: string) {
    const { nativeType = '' } = data;
    this.sdk.response(KXConst.CMD_CLICK_NATIVE_ADV_RESULT, { code, msg, nativeType, ...echo(data) });
  }

  responseCloseNativeAdvResult(data: JsonObject, code: AdvResultCode, msg: string) {
    const { nativeType = '' } = data;
    this.sdk.response(KXConst.CMD_CLOSE_NATIVE_ADV_RESULT, { code, msg, nativeType, ...echo(data) });
  }

  /** How ready each of these adverts is. */
  getAdvStateResult(states: Record<string, number>, userData: unknown) {
    this.sdk.response(KXConst.CMD_GET_ADV_STATE_RESULT, { states, userData });
  }

  pauseSound() {
    this.sdk.response(KXConst.CMD_PAUSE_SOUND_RESULT, {});
  }

  resumeSound() {
    this.sdk.response(KXConst.CMD_RESUME_SOUND_RESULT, {});
  }
}
