import type { Table } from '../Table';
import type { GameConfig } from '../types';
import { activityMission } from './activityMission';
import { blockGameLevel, checkBlockGameLevel } from './blockGameLevel';
import { combieExtend } from './combieExtend';
import { checkCombieInitData, combieInitData } from './combieInitData';
import { checkCombieLevelInfo, combieLevelInfo } from './combieLevelInfo';

const content: Partial<GameConfig> = {
  activityMission,
  blockGameLevel,
  combieExtend,
  combieInitData,
  combieLevelInfo,
};

export const gameConfig: Table = {
  path: 'config/GameJsonCfg',
  content,
  check(report) {
    const about = (name: keyof GameConfig) => (problem: string) => report(`${name}: ${problem}`);
    checkBlockGameLevel(about('blockGameLevel'));
    checkCombieInitData(about('combieInitData'));
    checkCombieLevelInfo(about('combieLevelInfo'));
  },
};
