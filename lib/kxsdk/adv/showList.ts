import { KXConst } from '../const';
import type { KXLog } from '../log';
import { isJsonObject, type JsonObject } from '../tools/records';

/** Which advert class with which arguments (advert units) a position can show. */
export interface AdvTemplate {
  templateId: string;
  moduleName: string;
  /** "show" or "click": the event that pays the reward. */
  rewardType: string;
  args: string[];
  argWeights: number[];
  loadTypes: (number | undefined)[];
  /** The condition under which it may be shown. */
  exp: unknown;
  /** Milliseconds between two requests. */
  rcd: number;
}

/** One way to serve an advert position. */
export interface AdvScheme {
  tids: unknown[];
  tidWeights: number[];
  exp: unknown;
  weight: number;
}

export interface AdvSlotSettings {
  advId: string;
  schemes: AdvScheme[];
  subAids: string[];
  /** Milliseconds between two requests. */
  rcd: number;
}

export interface AdvShowList {
  /** All ids, also those of templates that are of no use. */
  templateIds: string[];
  templates: AdvTemplate[];
  /** The templates that schemes name, as they name them: a number there is no use of a template. */
  usedTids: ReadonlySet<unknown>;
  slots: AdvSlotSettings[];
}

/** The name of the object that serves one argument of a template. */
export const advKeyOf = (moduleName: string, arg: string) => `${moduleName}_${arg}`;

const isFilledText = (value: unknown): value is string => typeof value === 'string' && value !== '';
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Reads the show list of the remote configuration. What is of no use is left out, with a warning. */
export class AdvShowListReader {
  constructor(private readonly log: Pick<KXLog, 'warn'>) {}

  /** Nothing if the list as a whole is of no use. */
  read(text: unknown): AdvShowList | undefined {
    if (!isFilledText(text)) return this.warn('adv show list error');
    const { templates, advSlots } = JSON.parse(text) ?? {};
    if (!isJsonObject(templates)) return this.warn('templates error');
    if (!isJsonObject(advSlots)) return this.warn('advSlots error');
    const itsTemplates = Object.entries(templates).flatMap(([tid, template]) => this.readTemplate(tid, template) ?? []);
    const slots = Object.entries(advSlots).flatMap(([advId, slot]) => this.readSlot(advId, slot) ?? []);
    return {
      templateIds: Object.keys(templates),
      templates: itsTemplates,
      usedTids: new Set(slots.flatMap(({ schemes }) => schemes.flatMap(({ tids }) => tids))),
      slots: withSubAids(slots),
    };
  }

  private warn(reason: string): undefined {
    this.log.warn(`KXAdvManager-initAdv:${reason}`);
  }

  private readTemplate(templateId: string, template: unknown): AdvTemplate | undefined {
    const name = `模板【 ${templateId} 】`;
    if (!isJsonObject(template)) return this.warn(`${name}格式配置非法`);
    const { moduleName, rewardType, args, exp } = template;
    if (!isFilledText(moduleName)) return this.warn(`${name}缺少必配字段moduleName`);
    if (!isFilledText(rewardType)) return this.warn(`${name}缺少必配字段rewardType`);
    if (!Array.isArray(args)) return this.warn(`${name}缺少必配字段args，或格式非法`);
    if (args.length === 0) return this.warn(`${name}必配字段args长度不能为0`);

    const argWeights = listOf(template.argWeights).map(Number);
    const loadTypes = listOf(template.loadTypes);
    return {
      templateId,
      moduleName,
      rewardType,
      exp: exp || '',
      rcd: this.readRcd(name, template),
      args: args.map((arg) => {
        if (typeof arg !== 'string') this.warn(`${name}字段args中的参数${arg}，为非字符串类型`);
        return String(arg);
      }),
      argWeights: argWeights.length > 0 ? argWeights : args.map(() => KXConst.ADV_RANDOM_DEFAULT_WEIGHT),
      loadTypes: args.map((_, index) => readLoadType(loadTypes[index])),
    };
  }

  private readSlot(advId: string, slot: unknown): AdvSlotSettings | undefined {
    const name = `广告位【 ${advId} 】`;
    if (!isJsonObject(slot)) return this.warn(`${name}格式配置非法`);
    if (!Array.isArray(slot.schemes)) return this.warn(`${name}缺少必配字段schemes,或该字段格式非法`);
    return {
      advId,
      subAids: listOf(slot.subAids).map(String),
      rcd: this.readRcd(name, slot),
      schemes: slot.schemes.flatMap(
        (scheme, index) => this.readScheme(`${name}第【 ${index + 1} 】条策略`, scheme) ?? [],
      ),
    };
  }

  private readScheme(name: string, scheme: unknown): AdvScheme | undefined {
    const { tids, tidWeights, exp, weight }: JsonObject = isJsonObject(scheme) ? scheme : {};
    if (!Array.isArray(tids)) return this.warn(`${name}缺少必配字段tids,或该字段格式非法`);
    if (tids.length === 0) return this.warn(`${name}必配字段tids长度不能为0`);
    const weights = listOf(tidWeights);
    return {
      tids,
      tidWeights: tids.map((_, index) => {
        const fault = weights.length > 0 ? '格式异常' : '未配置';
        const warning = `${name}第【 ${index + 1} 】个模板权重${fault}，写入默认值`;
        return this.readNumber(weights[index], KXConst.ADV_MUST_DEFAULT_WEIGHT, warning);
      }),
      exp: exp || '',
      weight: this.readNumber(weight, KXConst.ADV_RANDOM_DEFAULT_WEIGHT, `${name}字段weight格式异常，写入默认值`),
    };
  }

  private readRcd(name: string, { rcd }: JsonObject) {
    return this.readNumber(rcd, 0, `${name}字段rcd未配置或格式错误，写入默认值`);
  }

  /** The warning ends with the value that is taken instead. */
  private readNumber(value: unknown, byDefault: number, warning: string) {
    if (typeof value === 'number') return value;
    this.warn(warning + byDefault);
    return byDefault;
  }
}

/** An advert class takes a missing load type as its own choice. */
function readLoadType(value: unknown) {
  return value === undefined || value === null || value === '' ? undefined : Number(value);
}

/** Gives every further id of a position a position of its own with the same schemes. The first with an id holds it. */
function withSubAids(slots: AdvSlotSettings[]) {
  const byId = new Map<string, AdvSlotSettings>();
  const add = (slot: AdvSlotSettings) => {
    if (!byId.has(slot.advId)) byId.set(slot.advId, slot);
  };
  for (const slot of slots) {
    add(slot);
    for (const advId of slot.subAids)
      add({ ...slot, advId, subAids: [...slot.subAids.filter((other) => other !== advId), slot.advId] });
  }
  return [...byId.values()];
}
