import type { Node } from '../../engine';
import { dailyMissionBox } from './dailyMissionBox';
import { dailyPage } from './dailyPage';
import { signBox } from './signBox';
import { turntable } from './turntable';

/** The pages that bring players back tomorrow, by the names under which the game opens them. */
export const dailyPages: Record<string, () => Node> = { dailyMissionBox, dailyPage, signBox, turntable };
