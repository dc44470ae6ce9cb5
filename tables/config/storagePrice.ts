import type { GameConfig } from '../types';

const FIRST_BOUGHT = 6;
const LAST = 30;

/** Gold for each storage slot beyond the five that a player has; every slot costs more than the one before. */
export const storagePrice: GameConfig['storagePrice'] = Object.fromEntries(
  Array.from({ length: LAST - FIRST_BOUGHT + 1 }, (_, index) => [
    FIRST_BOUGHT + index,
    { price: 50 + 50 * index + 5 * index ** 2 },
  ]),
);
