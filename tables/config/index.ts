import { levelInfo } from '../levels';
import { checkLevels } from '../levels/check';
import type { Table } from '../Table';
import type { GameConfig } from '../types';
import { activityMission } from './activityMission';
import { blockGameLevel, checkBlockGameLevel } from './blockGameLevel';
import { combieExtend } from './combieExtend';
import { checkCombieInitData, combieInitData } from './combieInitData';
import { checkCombieItem, combieItem } from './combieItem';
import { checkCombieLevelInfo, combieLevelInfo } from './combieLevelInfo';
import { checkCombieMission, combieMission } from './combieMission';
import { combieShareItem } from './combieShareItem';
import { checkCombieStore, combieStore } from './combieStore';
import { checkCombineType, combineType } from './combineType';
import { checkDailyMission, dailyMission } from './dailyMission';
import { gridIntro } from './gridIntro';
import { checkLottery, lottery } from './lottery';
import { checkMergeChains } from './mergeChains';
import { storagePrice } from './storagePrice';
import { varietyName } from './varietyName';

const content: Partial<GameConfig> = {
  activityMission,
  blockGameLevel,
  combieExtend,
  combieInitData,
  combieItem,
  combieLevelInfo,
  combieMission,
  combieShareItem,
  combieStore,
  combineType,
  dailyMission,
  gridIntro,
  levelInfo,
  lottery,
  storagePrice,
  varietyName,
};

export const gameConfig: Table = {
  path: 'config/GameJsonCfg',
  content,
  check(report) {
    const about = (name: keyof GameConfig) => (problem: string) => report(`${name}: ${problem}`);
    checkBlockGameLevel(about('blockGameLevel'));
    checkCombieInitData(about('combieInitData'));
    checkMergeChains(about('combieItem'));
    checkCombieItem(about('combieItem'));
    checkCombieLevelInfo(about('combieLevelInfo'));
    checkCombieMission(about('combieMission'));
    checkCombieStore(about('combieStore'));
    checkCombineType(about('combineType'));
    checkDailyMission(about('dailyMission'));
    checkLevels(about('levelInfo'));
    checkLottery(about('lottery'));
  },
};
