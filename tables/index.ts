import { chapterTables } from './chapters';
import { gameConfig } from './config';
import { saveKeys } from './saveKeys';
import type { Table } from './Table';

/** Every table that the game loads. */
export const tables: Table[] = [saveKeys, ...chapterTables, gameConfig];
