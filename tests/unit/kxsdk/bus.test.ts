/*
 * Checks the event dispatcher mostly by the order in which listeners write their names into a
 * `heard` list. Each `setUp` gives a fresh bus and list, so no listener passes from one test to
 * another. The tests cover who runs and in what order, what `dispatch` returns, and which answer
 * `dispatchWithReturn` gives.
 */
import { describe, expect, it } from 'vitest';
import { KXEventDispatcher } from '../../../lib/kxsdk/bus';
import { KXConst } from '../../../lib/kxsdk/const';
import { KXLog } from '../../../lib/kxsdk/log';
import { testWorld } from './sdk';

function setUp() {
  const bus = new KXEventDispatcher(new KXLog(testWorld()));
  const heard: string[] = [];
  return { bus, heard, hear: (name: string) => () => void heard.push(name) };
}

describe('listeners', () => {
  it('run by priority, and in the order in which they came', () => {
    const { bus, heard, hear } = setUp();
    // Higher priorities run first, and b and d, both with 2, keep the order in which they were
    // added.
    for (const [priority, name] of [
      [1, 'a'],
      [2, 'b'],
      [-1, 'c'],
      [2, 'd'],
    ] as const)
      expect(bus.addListener('x', priority, hear(name))).toBe(true);
    expect(bus.addListener('x', KXConst.PRIORITY_DISABLE, hear('never'))).toBe(false);
    expect(bus.dispatch('x', {})).toBe(true);
    expect(heard).toEqual(['b', 'd', 'a', 'c']);
  });

  it('are taken once for each event, and a disabling registration takes them off again', () => {
    const { bus, heard, hear } = setUp();
    const listener = hear('a');
    expect(bus.addListener('x', 1, listener)).toBe(true);
    // The same function is refused for an event that it already hears, even with another priority.
    expect(bus.addListener('x', 5, listener)).toBe(false);
    expect(bus.addListener('y', 1, listener)).toBe(true);
    bus.addListener('x', KXConst.PRIORITY_DISABLE, listener);
    expect(bus.dispatch('x', {})).toBe(false);
    expect(bus.dispatch('y', {})).toBe(true);
    expect(heard).toEqual(['a']);
  });

  it('that run once do so also when they send their own event again, and the others all hear both', () => {
    const { bus, heard, hear } = setUp();
    // The listener must be out of the way before its own code runs, or the inner event would call
    // it without end. The inner event gives a and b, then the outer one goes on with its own a and
    // b.
    bus.once('x', 3, () => {
      heard.push('once');
      bus.dispatch('x', {});
    });
    bus.addListener('x', 2, hear('a'));
    bus.addListener('x', 1, hear('b'));
    bus.dispatch('x', {});
    expect(heard).toEqual(['once', 'a', 'b', 'a', 'b']);
  });

  it('that are removed while an event runs hear no more of it', () => {
    const { bus, heard, hear } = setUp();
    const last = hear('last');
    // `last` was registered when this event began, yet must not run once it is removed.
    bus.addListener('x', 2, () => bus.removeListenerByCallback('x', last));
    bus.addListener('x', 1, last);
    bus.dispatch('x', {});
    bus.removeListenersByType('x');
    expect(bus.dispatch('x', {})).toBe(false);
    expect(heard).toEqual([]);
  });

  it('that fail count as not run and keep nobody else from running', () => {
    const { bus, heard, hear } = setUp();
    bus.addListener('x', 2, () => {
      throw new Error('fault');
    });
    // The result is true only if at least one listener ran to its end.
    expect(bus.dispatch('x', {})).toBe(false);
    bus.addListener('x', 1, hear('sound'));
    expect(bus.dispatch('x', {})).toBe(true);
    expect(heard).toEqual(['sound']);
  });
});

describe('an answer', () => {
  it.each([
    { answers: [null, 'first', 'second'], keeps: false, given: 'first' },
    { answers: ['first', undefined, 'last'], keeps: true, given: 'last' },
    { answers: [null], keeps: false, given: null },
    { answers: [0, 1], keeps: false, given: 0 },
  ])('of $answers is $given', ({ answers, keeps, given }) => {
    const { bus } = setUp();
    // Without `keeps` the first answer that is not null stands, and 0 counts as an answer. With
    // it, a later answer replaces an earlier one, though undefined does not.
    for (const answer of answers) bus.addListener('x', 1, (event) => event.setReturnValue(answer, keeps));
    expect(bus.dispatchWithReturn('x', {})).toBe(given);
  });
});
