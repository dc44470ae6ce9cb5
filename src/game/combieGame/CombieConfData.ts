import type { GameConfig } from '../../../tables/types';

/** The merge game's configuration. */
export abstract class CombieConfData {
  static Instance?: CombieConfData;

  abstract parseCombieData(table: GameConfig['combieItem']): void;
  abstract parseCombieMission(table: GameConfig['combieMission']): void;
  abstract parseCombieExtend(table: GameConfig['combieExtend']): void;
  abstract parseCombieLevelConf(table: GameConfig['combieLevelInfo']): void;
  abstract parseVarietyName(table: GameConfig['varietyName']): void;
  abstract parseCombieStoreItem(table: GameConfig['combieStore']): void;
  abstract parseStoragePrice(table: GameConfig['storagePrice']): void;
  abstract parseDailyMission(table: GameConfig['dailyMission']): void;
  abstract parseCombieInitData(table: GameConfig['combieInitData']): void;
  abstract parseCombieShareItem(table: GameConfig['combieShareItem']): void;
}
