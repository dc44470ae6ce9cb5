import { RecordManager } from '../../src/common/RecordManager';
import { CombieGameData } from '../../src/game/combieGame/CombieGameData';
import { ActivityData } from '../../src/game/DataMgr/ActivityData';
import { DataManager } from '../../src/game/DataMgr/DataManager';
import { GamePersonData } from '../../src/game/DataMgr/GamePersonData';
import { GoldData } from '../../src/game/DataMgr/GoldData';
import { LockData } from '../../src/game/DataMgr/LockData';
import { TaskData } from '../../src/game/DataMgr/TaskData';
import { DailyMissionData } from '../../src/game/daily/DailyMissionData';
import { TurnTableData } from '../../src/game/daily/TurnTableData';
import { GridGameData } from '../../src/game/gridGame/GridGameData';
import { GridGameInfo } from '../../src/game/gridGame/GridGameInfo';
import { LotteryData } from '../../src/game/lottery/LotteryData';
import { PageMgr } from '../../src/game/UI/PageMgr';

/** Whatever lives as long as the game runs, and reads the stored progress when it is first asked for. */
const STATE = [
  ActivityData,
  CombieGameData,
  DailyMissionData,
  DataManager,
  GamePersonData,
  GoldData,
  GridGameData,
  GridGameInfo,
  LockData,
  LotteryData,
  PageMgr,
  RecordManager,
  TaskData,
  TurnTableData,
];

/** Forgets everything that is not stored, as a reload of the page does. */
export function newGame() {
  for (const state of STATE as unknown as { instance?: unknown }[]) state.instance = undefined;
  DataManager.Instance.init();
}
