import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { KXAdvExpManager } from '../../../lib/kxsdk/adv/counters';
import { testSdk } from './sdk';

beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 2, 4, 12) }));
afterEach(() => vi.useRealTimers());

function counters(names: string[] = [], sdk = testSdk()) {
  const exps = new KXAdvExpManager(sdk);
  exps.init();
  exps.updateExpKeys(names);
  const count = (name: string, times: number) => {
    for (let n = 0; n < times; n++) exps.updateExpValue(name);
  };
  return { sdk, exps, count };
}

describe('a condition', () => {
  it.each([
    ['', true],
    [' ', true],
    ['()', true],
    ['0', true],
    ['0==1', false],
    ['1 + 2*3 == 7', true],
    ['(1+2)*3==9', true],
    ['10-4-3==3', true],
    ['8/2/2==2', true],
    ['((1+1)*(2+1))==6', true],
    ['1||0&&0', false],
    ['1||(0&&0)', true],
    ['2>1&&1<=1', true],
    // Texts that are no numbers are equal to nothing.
    ['abc>1', false],
    ['abc!=1', true],
    // A sign belongs to a number only at the start.
    ['-1<0', true],
    ['(-1)<0', true],
    ['2>-1', false],
    // Half an operation holds for nothing, wherever the rest would lead.
    ['1>', false],
    ['0||-5', false],
    ['1)>2', false],
  ])('%j is %s', (exp, holds) => {
    expect(counters().exps.calcExp(exp)).toBe(holds);
  });

  it('that is no text does not hold', () => {
    for (const exp of [5, null, {}, undefined]) expect(counters().exps.calcExp(exp)).toBe(false);
  });

  it('never throws, whatever is served', () => {
    const { exps } = counters(['dtid1.sc']);
    const pieces = ['(', ')', '+', '-', '*', '/', '<', '>', '=', '!', '&', '|', '1', 'x', ' ', 'dtid1.sc'];
    let seed = 7;
    const next = () => {
      seed = (seed * 48271) % 2147483647;
      return seed;
    };
    for (let n = 0; n < 5000; n++) {
      const exp = Array.from({ length: next() % 12 }, () => pieces[next() % pieces.length]).join('');
      expect(typeof exps.calcExp(exp)).toBe('boolean');
    }
    expect(exps.calcExp('('.repeat(1e4) + ')'.repeat(1e4))).toBeTypeOf('boolean');
  });
});

describe('counts', () => {
  it('hold for their own day, week, month and year', () => {
    const names = ['dtid1.sc', 'wtid1.sc', 'mtid1.sc', 'ytid1.sc'];
    const { exps, count } = counters(names);
    for (const name of names) count(name, 3);
    const read = (date: Date) => {
      vi.setSystemTime(date);
      return names.map((name) => exps.getStoreValue(name));
    };
    expect(read(new Date(2026, 2, 4, 23))).toEqual([3, 3, 3, 3]);
    // A week runs from Monday to Sunday.
    expect(read(new Date(2026, 2, 8, 23))).toEqual([0, 3, 3, 3]);
    expect(read(new Date(2026, 2, 9))).toEqual([0, 0, 3, 3]);
    expect(read(new Date(2026, 3, 1))).toEqual([0, 0, 0, 3]);
    count('dtid1.sc', 1);
    expect(exps.getStoreValue('dtid1.sc')).toBe(1);
  });

  it('are only those of the show list', () => {
    const { exps, count } = counters(['dtid1.sc']);
    count('dtid99.sc', 2);
    expect(exps.calcExp('dtid99.sc>0')).toBe(false);
    expect(exps.calcExp('dtid1.sc')).toBe(false);
  });

  it('are saved at every tenth and at a pause, and come back', () => {
    const { sdk, count } = counters(['dtid1.sc']);
    const saved = () => sdk.storage.loadRecord('KXAdvExpManager')['dtid1.sc'];
    count('dtid1.sc', 12);
    expect(saved()).toMatchObject({ exp_value: 10 });
    sdk.bus.dispatch('/sdk/onGamePause', {});
    expect(saved()).toMatchObject({ exp_value: 12 });
    expect(counters(['dtid1.sc'], sdk).exps.getStoreValue('dtid1.sc')).toBe(12);
  });

  it('begin anew where the saved ones are damaged', () => {
    const sdk = testSdk();
    const exp_time = '20260304';
    sdk.storage.saveRecord('KXAdvExpManager', {
      'dtid1.sc': { exp_time, exp_value: '5' },
      'dtid2.sc': null,
      'dtid3.sc': { exp_time, exp_value: 4 },
    });
    const { exps, count } = counters(['dtid1.sc', 'dtid2.sc', 'dtid3.sc'], sdk);
    for (const id of [1, 2, 3]) count(`dtid${id}.sc`, 1);
    expect([1, 2, 3].map((id) => exps.getStoreValue(`dtid${id}.sc`))).toEqual([1, 1, 5]);
  });
});
