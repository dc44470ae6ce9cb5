import type { Node } from '../../engine';
import { dailyPage } from './dailyPage';
import { signBox } from './signBox';

/** The pages that bring players back tomorrow, by the names under which the game opens them. */
export const dailyPages: Record<string, () => Node> = { dailyPage, signBox };
