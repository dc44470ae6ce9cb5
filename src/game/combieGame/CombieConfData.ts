import type { GameConfig } from '../../../tables/types';
import type { ShareItemInfo } from './ShareItemInfo';

/** What an item does when the player taps it. */
export enum CombieProduceType {
  /** Gives items for energy and refills. */
  Produce = 1,
  NonProduce = 2,
  /** Gives items until it is empty; the last one takes its place. */
  OnceProduce = 3,
  /** Becomes another item after a while. */
  TurnProduce = 4,
  /** Is collected. */
  AwardProduce = 5,
  /** A chest: opened first, then like `OnceProduce`. */
  OpenProduce = 6,
}

/** An item as the tables describe it. */
export interface CombieConfInfo {
  id: string;
  type: CombieProduceType;
  name: string;
  /** Gold for selling it; 0 where it cannot be sold. */
  price: number;
  /** Stars that an order pays for it. */
  missionDiamond: number;
  /** Diamonds for reaching it the first time. */
  unlockGold: number;
  /** Minutes of its clock. */
  cd?: number;
  /** What a new one holds, and what each refill adds. */
  produceCount?: number;
  maxCount?: number;
  /** Diamonds for each minute skipped. */
  accDiamond?: number;
  turnId?: string;
  produceArr?: string[];
  /** Weights of `produceArr`. */
  propArr?: number[];
}

export interface CombieMission {
  /** One or two item ids. */
  target: string[];
}

/** What merging in a chain brings besides the merged item. */
export interface CombieExtendInfo {
  exMinLevel: number;
  bubbleLevels: number[];
  bubbleLevels_low: number[];
  /** Seconds that a bubble lasts. */
  cd: number;
  bubbleAward: string[];
  props: number[];
}

export interface CombieLevelInfo {
  /** The experience that leads to this level. */
  ex: number;
  award: string[];
}

/** An offer of the shop; one of the two prices is 0. */
export interface CombieStoreItem {
  id: string;
  prop: number;
  gold: number;
  diamond: number;
}

const given = <T>(cell: T | '-') => (cell === '-' ? undefined : cell);
const texts = (cell: string) => cell.split(',');
const numbers = (cell: string | number) => texts(String(cell)).map(Number);

/** Beyond its last row a table goes on with its rows from `first` on, over and over. */
function wrap(number: number, table: object, first: number) {
  const rows = Object.keys(table).length;
  return first + ((number - rows) % (rows - first));
}

/** The merge game's configuration. It is parsed once at start and never changes. */
export class CombieConfData {
  private static instance?: CombieConfData;

  private confDict: Record<string, CombieConfInfo> = {};
  private maxLevelDict: Record<string, number> = {};
  private producerArrDict: Record<string, string[]> = {};
  private missionDict: Record<number, CombieMission> = {};
  private combieExtendDict: Record<number, CombieExtendInfo> = {};
  private combieLevelDict: Record<number, CombieLevelInfo> = {};
  private varietyNameDict: Record<string, string> = {};
  private combieStoreItemArr: CombieStoreItem[] = [];
  private storagePriceDict: Record<number, number> = {};
  private dailyMissionArr: string[] = [];
  private combieInitData: (string | undefined)[] = [];
  private combieShareItem: ShareItemInfo[] = [];

  static get Instance() {
    this.instance ??= new CombieConfData();
    return this.instance;
  }

  // Items

  getCombieConfInfo(id: string): CombieConfInfo | undefined {
    return this.confDict[id];
  }

  /** The chain of an item. */
  getCombieVariety(id: string) {
    return id.split('_')[0];
  }

  getCombieLevel(id: string) {
    return Number(id.split('_lv')[1]);
  }

  /** The top level of a chain. */
  getMaxLevel(chain: string): number | undefined {
    return this.maxLevelDict[chain];
  }

  /** Every item that gives some level of this item's chain. */
  getProducerArr(id: string): string[] | undefined {
    return this.producerArrDict[this.getCombieVariety(id)];
  }

  getCombieExtend(id: string): CombieExtendInfo | undefined {
    return this.combieExtendDict[this.getMaxLevel(this.getCombieVariety(id)) ?? 0];
  }

  getVarietyName(chain: string): string | undefined {
    return this.varietyNameDict[chain];
  }

  /** The chain's place among all chains, counted from 1; 0 if there is no such chain. */
  getVarietyIdx(chain: string) {
    return Object.keys(this.varietyNameDict).indexOf(chain) + 1;
  }

  /** The item in a cell of a new board. */
  getCombieInitData(cell: number): string | undefined {
    return this.combieInitData[cell];
  }

  // Orders and levels, which never end

  getCombieMission(order: number): CombieMission | undefined {
    return this.missionDict[order] ?? this.missionDict[wrap(order, this.missionDict, 200)];
  }

  getCombieLevelInfo(level: number): CombieLevelInfo | undefined {
    return this.combieLevelDict[level] ?? this.combieLevelDict[wrap(level, this.combieLevelDict, 20)];
  }

  // Offers

  getCombieStoreItems() {
    return this.combieStoreItemArr;
  }

  getStoreItem(index: number): CombieStoreItem | undefined {
    return this.combieStoreItemArr[index];
  }

  /** Gold for the storage slot of this number. */
  getStoragePrice(slot: number): number | undefined {
    return this.storagePriceDict[slot];
  }

  /** What daily missions may ask for; the caller may change the list. */
  getDailyMissionArr() {
    return [...this.dailyMissionArr];
  }

  getShareItems() {
    return [...this.combieShareItem];
  }

  // Parsing

  parseCombieData(table: GameConfig['combieItem']) {
    this.confDict = {};
    this.maxLevelDict = {};
    this.producerArrDict = {};
    for (const [id, row] of Object.entries(table)) {
      const turnId = given(row.turnId);
      const drops = row.produceArr === '-' ? undefined : texts(row.produceArr);
      const produceArr = row.type === CombieProduceType.TurnProduce && turnId ? [turnId] : drops;
      this.confDict[id] = {
        id,
        type: row.type,
        name: row.name,
        price: row.price,
        missionDiamond: row.missionDiamond,
        unlockGold: row.unlockGold,
        cd: given(row.cd),
        produceCount: given(row.produceCount),
        maxCount: given(row.maxCount),
        accDiamond: given(row.accDiamond),
        turnId,
        produceArr,
        propArr: row.propArr === '-' ? undefined : numbers(row.propArr),
      };
      const chain = this.getCombieVariety(id);
      this.maxLevelDict[chain] = Math.max(this.maxLevelDict[chain] ?? 0, this.getCombieLevel(id));
      for (const product of produceArr ?? (turnId ? [turnId] : [])) this.addProducer(id, product);
    }
  }

  parseCombieMission(table: GameConfig['combieMission']) {
    this.missionDict = mapRows(table, ({ target }) => ({ target: texts(target) }));
  }

  parseCombieExtend(table: GameConfig['combieExtend']) {
    this.combieExtendDict = mapRows(table, (row) => ({
      exMinLevel: row.exMinLevel,
      bubbleLevels: numbers(row.bubbleLevels),
      bubbleLevels_low: numbers(row.bubbleLevels_low),
      cd: row.cd,
      bubbleAward: texts(row.bubbleAward),
      props: numbers(row.props),
    }));
  }

  parseCombieLevelConf(table: GameConfig['combieLevelInfo']) {
    this.combieLevelDict = mapRows(table, ({ ex, award }) => ({ ex, award: texts(award) }));
  }

  parseVarietyName(table: GameConfig['varietyName']) {
    this.varietyNameDict = mapRows(table, ({ name }) => name);
  }

  parseCombieStoreItem(table: GameConfig['combieStore']) {
    this.combieStoreItemArr = Object.entries(table).map(([id, { prop, gold, diamond }]) => ({
      id,
      prop,
      gold,
      diamond,
    }));
  }

  parseStoragePrice(table: GameConfig['storagePrice']) {
    this.storagePriceDict = mapRows(table, ({ price }) => price);
  }

  parseDailyMission(table: GameConfig['dailyMission']) {
    this.dailyMissionArr = Object.values(table).map(({ name }) => name);
  }

  parseCombieInitData(table: GameConfig['combieInitData']) {
    this.combieInitData = [1, 2, 3, 4, 5, 6, 7, 8, 9].flatMap((row) =>
      ([1, 2, 3, 4, 5, 6, 7] as const).map((column) => given(table[row]?.[`vol${column}`] ?? '-')),
    );
  }

  parseCombieShareItem(table: GameConfig['combieShareItem']) {
    this.combieShareItem = Object.values(table).map(({ count, id, type }) => ({ count, id, type }));
  }

  private addProducer(id: string, product: string) {
    const chain = this.getCombieVariety(product);
    this.producerArrDict[chain] ??= [];
    if (!this.producerArrDict[chain].includes(id)) this.producerArrDict[chain].push(id);
  }
}

const mapRows = <Row, Value>(table: Record<string, Row>, map: (row: Row) => Value) =>
  Object.fromEntries(Object.entries(table).map(([key, row]) => [key, map(row)])) as Record<string, Value>;
