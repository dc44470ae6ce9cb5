import type { Report } from '../Table';
import type { GameConfig } from '../types';

/** The four levels of the tile challenge: the kinds of tiles, and how many triples of each are dealt. */
export const blockGameLevel: GameConfig['blockGameLevel'] = {
  1: { ids: '10,11,13', count: '2,2,2' },
  2: { ids: '1,2,3,4,6,7,8,9,10,12,13,14,15', count: '6,6,7,6,6,6,5,5,3,3,3,3,2' },
  3: { ids: '1,2,3,4,6,7,8,10,11,12,13,15', count: '6,6,7,7,7,6,6,6,6,4,4,4' },
  4: { ids: '1,2,3,4,6,7,8,9,10,11,12,13,14,15', count: '7,7,6,6,6,6,6,5,5,4,4,4,4,4' },
};

/** How many tiles the layout of each level holds. */
const tiles = [18, 183, 207, 222];

export function checkBlockGameLevel(report: Report) {
  Object.values(blockGameLevel).forEach(({ ids, count }, index) => {
    const triples = count.split(',').map(Number);
    if (ids.split(',').length !== triples.length) report(`level ${index + 1} has not one count for each kind`);
    const dealt = 3 * triples.reduce((sum, n) => sum + n, 0);
    if (dealt !== tiles[index]) report(`level ${index + 1} deals ${dealt} tiles instead of ${tiles[index]}`);
  });
}
