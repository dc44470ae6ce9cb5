import type { Node } from '../../engine';
import { changePage } from './changePage';
import { choosefriend } from './choosefriend';
import { dailyAwardBox } from './dailyAwardBox';
import { dailyMissionBox } from './dailyMissionBox';
import { dailyPage } from './dailyPage';
import { firstletter } from './firstletter';
import { letterPage } from './letterPage';
import { lottery } from './lottery';
import { signBox } from './signBox';
import { turntable } from './turntable';

/** The pages that bring players back tomorrow, by the names under which the game opens them. */
export const dailyPages: Record<string, () => Node> = {
  changePage,
  choosefriend,
  dailyAwardBox,
  dailyMissionBox,
  dailyPage,
  firstletter,
  letterPage,
  Lottery: lottery,
  signBox,
  turntable,
};
