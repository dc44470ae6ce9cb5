import type { GameConfig } from '../../../tables/types';
import { ResourceManager } from '../../common/ResourceManager';
import { system } from '../../engine';
import type { BlockGameLevelConf, TilePlace } from '../blockGame/BlockGameLevelConf';
import { CombieConfData } from '../combieGame/CombieConfData';
import type { GridLevelInfo } from '../gridGame/GridLevelInfo';
import type { LotteryConf } from '../lottery/LotteryConf';

/** A start board of the grid puzzle: kinds of items by "row_column". */
type Board = Record<string, number>;

const numbers = (text: string | number) => String(text).split(',').map(Number);
const matrix = (text: string) => text.split(';').map(numbers);

/** The game's configuration, loaded and parsed once at start. Levels count from 1. */
export class ConfigManager {
  private static instance?: ConfigManager;

  private jsonData: Partial<GameConfig> = {};
  private levelJson: Board[] = [];
  private blockGameLevelData: TilePlace[][][] = [];
  private combieType: Record<number, number[][]> = {};
  private levelConfig: GridLevelInfo[] = [];
  private lotteryConfs: LotteryConf[] = [];
  private blockGameLevelConfs: BlockGameLevelConf[] = [];

  static get Instance() {
    this.instance ??= new ConfigManager();
    return this.instance;
  }

  async initConfigs() {
    console.debug('[ConfigMgr]=================>开始加载配置');
    const begin = system.now();
    const resources = ResourceManager.Instance;
    await resources.loadTables();
    resources.loadJson<GameConfig>('config/GameJsonCfg', (tables) => {
      this.jsonData = tables;
    });
    resources.loadJson<Board[]>('level/level', (boards) => {
      this.levelJson = boards;
    });
    resources.loadJson<TilePlace[][][]>('blockGame/level', (levels) => {
      this.blockGameLevelData = levels;
    });
    this.parse();
    console.debug(`[ConfigMgr]=================>配置加载完成[in ${(system.now() - begin) / 1000}s]`);
  }

  /** The start board of a grid level. */
  getLevelCof(level: number) {
    return this.levelJson[level - 1];
  }

  getGridLevelInfo(level: number): GridLevelInfo | undefined {
    return this.levelConfig[level - 1];
  }

  /** The last level of the grid puzzle. */
  getMaxLevel() {
    return this.levelConfig.length;
  }

  /** A block's shape; the caller may change it. */
  getCombineType(shape: number) {
    return structuredClone(this.combieType[shape]);
  }

  /** A mission of the apple activity; missions count from 0. */
  getActivityMission(index: number) {
    return this.table('activityMission')[index + 1];
  }

  getGridIntro(guide: string): string | undefined {
    return this.table('gridIntro')[guide]?.intro;
  }

  getLotteryConfs() {
    return this.lotteryConfs;
  }

  /** The layers of a tile level, bottom first. */
  getBlockGameLevelData(level: number) {
    return this.blockGameLevelData[level - 1];
  }

  getBlockLevelConf(level: number) {
    return this.blockGameLevelConfs[level - 1];
  }

  /** Words by language. There are none yet: the language manager starts without a table. */
  getI18nConf(): undefined {
    return undefined;
  }

  private table<Name extends keyof GameConfig>(name: Name) {
    return (this.jsonData[name] ?? {}) as GameConfig[Name];
  }

  private parse() {
    this.combieType = Object.fromEntries(
      Object.entries(this.table('combineType')).map(([shape, { str }]) => [shape, matrix(str)]),
    );
    this.levelConfig = Object.values(this.table('levelInfo')).map((row) => ({
      activity: row.activity,
      type: row.type,
      target: numbers(row.target),
      count: row.count === '-' ? undefined : numbers(row.count),
      random: row.random === '-' ? {} : Object.fromEntries(matrix(row.random)),
      guide: row.guide === '-' ? [] : row.guide.split(','),
    }));
    const combie = CombieConfData.Instance;
    combie.parseCombieData(this.table('combieItem'));
    combie.parseCombieMission(this.table('combieMission'));
    combie.parseCombieExtend(this.table('combieExtend'));
    combie.parseCombieLevelConf(this.table('combieLevelInfo'));
    combie.parseVarietyName(this.table('varietyName'));
    combie.parseCombieStoreItem(this.table('combieStore'));
    combie.parseStoragePrice(this.table('storagePrice'));
    combie.parseDailyMission(this.table('dailyMission'));
    combie.parseCombieInitData(this.table('combieInitData'));
    combie.parseCombieShareItem(this.table('combieShareItem'));
    this.lotteryConfs = Object.entries(this.table('lottery')).map(([id, { type, count, property, items }]) => ({
      id: Number(id),
      type,
      count,
      property,
      items: items === '-' ? undefined : items.split(','),
    }));
    this.blockGameLevelConfs = Object.values(this.table('blockGameLevel')).map(({ ids, count }) => ({
      idArr: numbers(ids),
      countArr: numbers(count),
    }));
  }
}
