import { KXConst } from '../const';
import type { KXLog } from '../log';
import { dictionary, isJsonObject, type JsonObject } from '../tools/records';
import { textOf } from '../tools/text';

/** The longest time that a timer of a browser can wait. */
const LONGEST_MS = 2 ** 31 - 1;

/** The settings: the built-in ones, and over them the last remote configuration. */
export class KXConfig {
  private currConfig: JsonObject;

  /** `cConfig` are the built-in settings with the deployment's own. */
  constructor(
    private readonly log: KXLog,
    private readonly cConfig: JsonObject,
  ) {
    this.currConfig = dictionary(structuredClone(cConfig));
  }

  /** The current settings. Ask at each use: a new remote configuration replaces the object. */
  getConfig() {
    return this.currConfig;
  }

  get(key: string): unknown {
    return this.currConfig[key] ?? null;
  }

  /** A number, or 0 if there is none. A remote configuration can set anything under any name. */
  number(key: string) {
    const value = Number.parseFloat(textOf(this.get(key)));
    return Number.isNaN(value) ? 0 : value;
  }

  /** A text, or an empty one if there is none. */
  text(key: string) {
    const value = this.get(key);
    return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  }

  /** A table with names, or an empty one if there is none. */
  table(key: string): JsonObject {
    const value = this.get(key);
    return isJsonObject(value) ? value : {};
  }

  /**
   * A duration, which is set in milliseconds, in seconds. Where no usable one is set the built-in one holds, or `usual`
   * if there is none.
   */
  seconds(key: string, usual = 1) {
    const isUsable = (value: unknown) => typeof value === 'number' && value > 0 && value <= LONGEST_MS;
    return Number([this.get(key), this.cConfig[key]].find(isUsable) ?? usual * 1000) / 1000;
  }

  /** Lays a remote configuration over the built-in settings; what an earlier one had set is gone. */
  updateValueByCop(cop: JsonObject) {
    const config = dictionary(structuredClone(this.cConfig));
    for (const [key, value] of Object.entries(cop)) config[key] = value === 'nil' ? '' : value;
    this.currConfig = config;
    this.followDebugMode();
  }

  /** Sets the debug mode for this run, unless a remote configuration sets another. */
  setDebugMode(mode: number) {
    this.cConfig.i_sdk_debug_mode = mode;
    this.currConfig.i_sdk_debug_mode = mode;
    this.followDebugMode();
  }

  private followDebugMode() {
    this.log.B_INNER_DEBUG = this.number('i_sdk_debug_mode') >= KXConst.CONSOLE_OUTPUT_LEVEL_INNER_DEBUG;
  }
}
