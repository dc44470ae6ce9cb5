import { chapterTables } from './chapters';
import { gameConfig } from './config';
import { levelBoards } from './levels';
import { saveKeys } from './saveKeys';
import type { Table } from './Table';

const levels: Table[] = [
  { path: 'level/level', content: levelBoards },
  // The tile challenge's layouts come with that game.
  { path: 'blockGame/level', content: [] },
];

/** Every table that the game loads. */
export const tables: Table[] = [saveKeys, ...chapterTables, gameConfig, ...levels];
