import type { Node } from '../../engine';
import { changePage } from './changePage';
import { dailyMissionBox } from './dailyMissionBox';
import { dailyPage } from './dailyPage';
import { signBox } from './signBox';
import { turntable } from './turntable';

/** The pages that bring players back tomorrow, by the names under which the game opens them. */
export const dailyPages: Record<string, () => Node> = { changePage, dailyMissionBox, dailyPage, signBox, turntable };
