/*
 * Answers requests for adverts and payments with outcomes that `_confirm` decides. One advert can
 * bring the game two answers in a row: its result, and then native data or a click. A payment
 * first looks for its point in `channelInfo.payInfo`, then tells the statistics of the request and
 * its outcome before the game hears the result.
 */
import { KXConst } from '../const';
import { wholeNumberOf } from '../tools/numbers';
import { isJsonObject, type JsonObject } from '../tools/records';
import { textOf } from '../tools/text';
import type { Answers, Demo } from './demo';
import { CHOICE, outcome } from './demoAnswers';

/** Simulated adverts and payments. */
export function advertAnswers({ sdk, samples, _confirm }: Demo): Answers {
  return { [KXConst.CMD_OPEN_ADV]: openAdv, [KXConst.CMD_OPEN_PAY]: openPay };

  function openAdv({ advId, userData = '', tag }: JsonObject) {
    sdk.log.log('KXModuleKxsdkDemo.onCmdOpenAdv advId:', advId);
    // `more` is spread last, so it can add fields or replace the common ones.
    const answer = (isDone: boolean, cmd: string = KXConst.CMD_OPEN_ADV_RESULT, more = {}) =>
      sdk.response(cmd, { ...outcome(isDone), advId, userData, ...more });

    // This tag asks nothing and succeeds. With an id other than "1" or "2" nothing is drawn, but
    // the answer is the same.
    if (tag === 'sdkApply') {
      drawNativeAdvert(textOf(advId));
      answer(true);
    } else if (_confirm('模拟广告 确定（原生） 取消（普通）')) {
      const isDone = _confirm(`模拟广告${CHOICE}`);
      answer(isDone);
      if (!isDone || sdk.config.number('i_sdk_sdkdemo_native_return') === 1)
        answer(isDone, KXConst.CMD_OPEN_NATIVE_ADV_RESULT, { tag, nativeData: samples.nativeAdvert });
    } else {
      const isDone = _confirm(`模拟广告${CHOICE}`);
      answer(isDone);
      // A click is asked about only after a success, so a failed advert of this kind gets a single
      // answer.
      if (isDone && _confirm('是否点击？ 确定（点击） 取消（不点）')) answer(true, KXConst.CMD_CLICK_ADV_RESULT);
    }
  }

  function drawNativeAdvert(advId: string) {
    const view = { nationData: samples.nativeAdvert };
    const style = { x: 0.5, y: 0.5, width: 0.2, height: 0.075 };
    if (advId === '1') sdk.moduleCheckerManager.showNationInter(view);
    if (advId === '2') sdk.moduleCheckerManager.showNationEmbedded(view, style);
  }

  function openPay({ payId, userData = '' }: JsonObject) {
    const { channelInfo, statisManager } = sdk;
    const answer = (code: number | string, msg: string) =>
      sdk.response(KXConst.CMD_PAY_RESULT, { code, msg, payId, userData });
    const id = textOf(payId);
    // Looks at own keys alone, so an id such as "toString" doesn't find something inherited.
    const point = Object.hasOwn(channelInfo.payInfo, id) ? channelInfo.payInfo[id] : undefined;
    // Leaves before `reportPayRequest`, so an unknown id doesn't show up in the statistics.
    if (!isJsonObject(point)) {
      answer('0', '计费点未找到');
      return;
    }
    const price = wholeNumberOf(point.price);
    // Reported before the question, so every request counted here is followed by a success or a
    // failure with the same price.
    statisManager.reportPayRequest();
    // Games expect a failure of this answer alone as a text.
    if (_confirm(`模拟支付${CHOICE}`)) {
      statisManager.reportPaySuccess('模拟', price);
      answer(1, '模拟成功');
    } else {
      statisManager.reportPayFail('模拟', price);
      answer('0', '模拟失败');
    }
  }
}
