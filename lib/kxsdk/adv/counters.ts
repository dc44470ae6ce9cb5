import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { dictionary, isJsonObject } from '../tools/records';
import { formatDate } from '../tools/text';
import { type ExpValue, evaluateExp, parseExp } from './exp';

const CLASS_NAME = 'KXAdvExpManager';
/** Counts between two saves. */
const SAVE_EVERY = 10;

/** What has been counted under one name within one day, week, month or year. */
interface Count {
  exp_name: string;
  /** Which day, week, month or year that is. */
  exp_time: string;
  exp_value: number;
}

/**
 * Counts the events of adverts and tells whether a condition over the counts holds. "datypevideo.sc>=3" says that three
 * videos have been shown today: the period ("d", "w", "m", "y"), then whose events, then which.
 */
export class KXAdvExpManager {
  private availableExpKeys: ReadonlySet<string> = new Set();
  private updateValue = SAVE_EVERY;
  private record?: Record<string, Count>;

  constructor(private readonly sdk: Pick<Sdk, 'world' | 'log' | 'bus' | 'storage'>) {}

  init() {
    this.sdk.bus.addListener(KXConst.CMD_SDK_ON_GAME_PAUSE, KXConst.PRIORITY_NONE, () => this.saveStoreValue());
  }

  /** Only these names count, and only they stand for a count in a condition. */
  updateExpKeys(names: readonly string[]) {
    this.availableExpKeys = new Set(names);
  }

  calcExp(exp: unknown): boolean {
    const { log } = this.sdk;
    log.log('KXAdvExpManager calcExp:', exp);
    try {
      if (typeof exp !== 'string') throw new TypeError('not a text');
      return Boolean(this.calcExpResults(exp));
    } catch (error) {
      log.warn('KXAdvExpManager exp规则错误：', exp, error);
      return false;
    }
  }

  private calcExpResults(exp: string): ExpValue {
    const { log } = this.sdk;
    const tokens = parseExp(exp);
    if (tokens.length === 0) return true;
    log.log('KXAdvExpManager calcExpResults numArray:', tokens);
    const result = evaluateExp(tokens, (token) => {
      const value = this.availableExpKeys.has(token) ? this.getStoreValue(token) : token;
      log.log(`KXAdvExpManager calcExpResults getCalcExpValue ${token}:${value}`);
      return value;
    });
    log.log('KXAdvExpManager calcExpResults result:', result);
    return result;
  }

  getStoreValue(name: string) {
    const count = this.load()[name];
    return count?.exp_time === this.getKeyTimeString(name) ? count.exp_value : 0;
  }

  /** Counts one event. */
  updateExpValue(name: string) {
    if (!this.availableExpKeys.has(name)) return;
    const exp_value = this.getStoreValue(name) + 1;
    this.load()[name] = { exp_name: name, exp_time: this.getKeyTimeString(name), exp_value };
    this.updateValue -= 1;
    if (this.updateValue > 0) return;
    this.updateValue = SAVE_EVERY;
    this.saveStoreValue();
  }

  saveStoreValue() {
    this.sdk.storage.saveRecord(CLASS_NAME, this.load());
  }

  /** Names the period of this moment that a counter's first letter asks for. */
  getKeyTimeString(name: string) {
    const date = new Date(this.sdk.world.now());
    if (name.startsWith('y')) return formatDate(date, 'yyyy');
    if (name.startsWith('m')) return formatDate(date, 'yyyyMM');
    // A week is named by its Monday.
    if (name.startsWith('w')) date.setDate(date.getDate() - ((date.getDay() + 6) % 7));
    return formatDate(date, 'yyyyMMdd');
  }

  private load() {
    if (this.record) return this.record;
    this.record = dictionary<Count>();
    for (const [name, count] of Object.entries(this.sdk.storage.loadRecord(CLASS_NAME))) {
      if (!isJsonObject(count) || typeof count.exp_value !== 'number') continue;
      const exp_time = this.getKeyTimeString(name);
      if (count.exp_time === exp_time) this.record[name] = { exp_name: name, exp_time, exp_value: count.exp_value };
    }
    return this.record;
  }
}
