import { describe, expect, it } from 'vitest';
import { KXErrorRuleItem } from '../../../lib/kxsdk/adv/errorRule';
import { KXAdvTrimErrorManager } from '../../../lib/kxsdk/adv/errorRules';
import type { JsonObject } from '../../../lib/kxsdk/tools/records';
import { testSdk } from './sdk';

const TIP = '暂时无法播放广告，请稍后再试';

function messages(channelName: string, config: JsonObject = {}) {
  const sdk = testSdk({ config: { i_sdk_trim_adv_err_switch: 1, ...config } });
  sdk.channelInfo.channelName = channelName;
  return new KXAdvTrimErrorManager(sdk);
}

describe('a rule', () => {
  const matches = (rule: string, key: unknown, data: unknown = {}) =>
    new KXErrorRuleItem(rule, testSdk().log).complianceTheRules(key, data);

  it.each([
    ['*', 'anything', true],
    ['1004', 1004, true],
    ['1004', '1004', true],
    ['1004', 1005, false],
    ['/^30/', 30007, true],
    ['/^30/', 13007, false],
    ['a|b', 'ab', true],
    ['a || b', 'b', true],
    ['code&&msg||suCode', 'suCode', false],
    ['(code&&msg)||suCode', 'suCode', true],
    ['suCode||(code&&msg)', 'suCode', true],
    ['((a||b))', 'a', true],
    ['a||', 'a', true],
    ['a&&', 'a', false],
    ['', '', false],
  ])('%j for %j: %s', (rule, key, isMatch) => {
    expect(matches(rule, key)).toBe(isMatch);
  });

  it.each([
    ['this.code==1001', true],
    ["this.code=='1001'", true],
    ['this.code!=1001', false],
    ['this.code>=1001', true],
    ['this.code<1001', false],
    // Numbers compare as numbers, also where one is a text.
    ['this.text>9', true],
    ["this.name>'abc'", true],
    ['this.flag==true', true],
    ['this.flag==1', false],
    ['this.none==null', true],
    ['this.none!=5', true],
    ['this.none<5', false],
    ['this.code==alert(1)', false],
    ['code=1001', false],
  ])('compares the error: %s is %s', (rule, isMatch) => {
    expect(matches(rule, 'key', { code: 1001, text: '10', name: 'abd', flag: true })).toBe(isMatch);
  });
});

describe('the message of a missing advert', () => {
  it.each([
    ['vivo', { code: 30010 }, '广告播放失败了，可能是是由于您经常关闭广告造成的，稍等一会儿再试吧。 30010'],
    ['vivo', { code: 0, errCode: 30007 }, '暂时无法播放广告，请稍等一会儿再试吧！ 30007'],
    ['weixin', { code: 1004 }, '暂时没有适合您观看的广告，请稍等一会儿再试吧！ 1004'],
    ['vivo', { code: 12345 }, '广告播放失败了，重新试试看吧！ 12345'],
    ['oppoqg', { code: 1001, suCode: 11002 }, '这个广告只能在OPPO手机上播放，请确认您的机型。 1001'],
    ['oppoqg', { code: 2000, suCode: 11002 }, '广告播放失败了，重新试试看吧！ 2000'],
  ])('fits the channel %s and %j', (channel, err, message) => {
    expect(messages(channel).trimErrMessage('', { msg: '', ...err })).toBe(message);
  });

  it('is a tip with the code unless the rules are switched on', () => {
    const off = messages('vivo', { i_sdk_trim_adv_err_switch: 0 });
    expect(off.trimErrMessage('x', { code: 1004, msg: 'x' })).toBe(`${TIP} 1004`);
    expect(off.trimErrMessage('in cd')).toBe('in cd');
    expect(off.trimErrMessage('')).toBe(TIP);
  });

  it('asks a wildcard last, wherever it stands', () => {
    const tree = { '*': 'any', a: 'own' };
    expect(messages('a', { t_sdk_trim_adv_err_object: tree }).trimErrMessage('', { code: 5, msg: '' })).toBe('own 5');
  });

  it.each([[{ other: 'x' }], [{ '*': null }], [{ '*': { '/(/': 'x' } }], [{ '*': 7 }], ['']])(
    "stays the platform's own with a tree like %j",
    (tree) => {
      const own = messages('a', { t_sdk_trim_adv_err_object: tree });
      expect(own.trimErrMessage('own', { code: 5, msg: 'own' })).toBe('own');
      expect(own.trimErrMessage('', { code: 5, msg: '' })).toBe(TIP);
    },
  );
});
