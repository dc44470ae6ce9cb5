import type { Report } from '../Table';
import type { GameConfig } from '../types';

/**
 * The blocks of the grid puzzle, from small to large. They are turned but never mirrored. The game draws by classes of
 * size: 1, 2-3, 4-6, 7-11 and 12-15.
 */
export const combineType: GameConfig['combineType'] = {
  1: { str: '1' },
  2: { str: '1,1' },
  3: { str: '1,0;1,1' },
  4: { str: '1,1;1,1' },
  5: { str: '1,1,1,1' },
  6: { str: '1;1;1' },
  7: { str: '1,1,0;0,1,1' },
  8: { str: '0,1,1;1,1,0' },
  9: { str: '1,1,1;0,1,0' },
  10: { str: '0,1;0,1;1,1' },
  11: { str: '1,0;1,0;1,1' },
  12: { str: '1,1,1,1,1' },
  13: { str: '1,0,0;1,0,0;1,1,1' },
  14: { str: '1,1,1;0,1,0;0,1,0' },
  15: { str: '1,0,1;1,1,1' },
};

export function checkCombineType(report: Report) {
  const given: Record<number, string> = { 1: '1', 6: '1;1;1', 7: '1,1,0;0,1,1', 11: '1,0;1,0;1,1' };
  for (const [type, str] of Object.entries(given))
    if (combineType[type].str !== str) report(`the first guide counts on block ${type} being ${str}`);
  for (const type of [13, 14, 15])
    if ((combineType[type].str.match(/1/g) ?? []).length < 4) report(`block ${type} fits on the guide's full board`);
}
