import type { Node } from '../../engine';
import { dailyAwardBox } from './dailyAwardBox';
import { dailyMissionBox } from './dailyMissionBox';
import { dailyPage } from './dailyPage';
import { lottery } from './lottery';
import { signBox } from './signBox';
import { turntable } from './turntable';

/** The pages that bring players back tomorrow, by the names under which the game opens them. */
export const dailyPages: Record<string, () => Node> = {
  dailyAwardBox,
  dailyMissionBox,
  dailyPage,
  Lottery: lottery,
  signBox,
  turntable,
};
