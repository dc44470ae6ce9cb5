import type { Node } from '../../engine';
import { choosefriend } from './choosefriend';
import { firstletter } from './firstletter';
import { letterPage } from './letterPage';

/** The pages that bring players back tomorrow, by the names under which the game opens them. */
export const dailyPages: Record<string, () => Node> = { choosefriend, firstletter, letterPage };
