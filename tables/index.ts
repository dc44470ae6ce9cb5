import { chapterTables } from './chapters';
import { gameConfig } from './config';
import { letters } from './letters';
import { levelBoards } from './levels';
import { saveKeys } from './saveKeys';
import type { Table } from './Table';
import { tileLayouts } from './tiles';
import { checkTileLayouts } from './tiles/check';

const letterTable: Table = { path: 'Json/Letters', content: letters };

const levels: Table[] = [
  { path: 'level/level', content: levelBoards },
  { path: 'blockGame/level', content: tileLayouts, check: checkTileLayouts },
];

/** Every table that the game loads. */
export const tables: Table[] = [saveKeys, ...chapterTables, letterTable, gameConfig, ...levels];
