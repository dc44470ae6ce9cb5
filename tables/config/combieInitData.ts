import type { Report } from '../Table';
import type { GameConfig } from '../types';

/** The merge board that a new player finds, from top to bottom; "-" is an empty cell. */
const board = `
  drop5_lv1 drop1_lv3 sdrop6_lv1 drop1_lv2 drop1_lv3 drop2_lv3 drop6_lv4
  sdrop14_lv1 drop1_lv2 drop3_lv3 sdrop2_lv1 sdrop3_lv1 drop3_lv1 drop4_lv2
  drop5_lv2 drop3_lv1 box1_lv4 - sdrop1_lv1 drop3_lv4 sdrop8_lv1
  drop2_lv2 drop1_lv3 drop1_lv4 drop1_lv4 - drop3_lv5 drop4_lv3
  drop5_lv3 sdrop2_lv1 drop3_lv1 - - sdrop2_lv2 drop4_lv1
  drop2_lv1 drop1_lv1 drop3_lv2 drop3_lv5 drop1_lv3 drop7_lv1 sdrop9_lv1
  drop5_lv4 drop4_lv1 drop4_lv3 sdrop3_lv1 drop2_lv1 drop3_lv2 drop4_lv2
  drop6_lv1 tdrop1_lv1 drop7_lv2 sdrop14_lv2 drop7_lv3 drop2_lv1 drop7_lv4
  drop11_lv1 drop11_lv3 drop11_lv2 drop6_lv2 sdrop13_lv1 drop6_lv3 drop11_lv2`;

export const combieInitData = Object.fromEntries(
  board
    .trim()
    .split('\n')
    .map((line, row) => [
      row + 1,
      Object.fromEntries(
        line
          .trim()
          .split(/ +/)
          .map((item, column) => [`vol${column + 1}`, item]),
      ),
    ]),
) as GameConfig['combieInitData'];

export function checkCombieInitData(report: Report) {
  const rows = Object.values(combieInitData);
  if (rows.length !== 9 || rows.some((row) => Object.keys(row).length !== 7)) report('the board is not 7 cells by 9');
}
