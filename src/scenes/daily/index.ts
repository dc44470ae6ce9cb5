import type { Node } from '../../engine';
import { changePage } from './changePage';

/** The pages that bring players back tomorrow, by the names under which the game opens them. */
export const dailyPages: Record<string, () => Node> = { changePage };
