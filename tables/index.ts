import { chapterTables } from './chapters';
import { gameConfig } from './config';
import { saveKeys } from './saveKeys';
import type { Table } from './Table';

/** The boards of the grid puzzle and the layouts of the tile challenge come with these games. */
const levels: Table[] = ['level/level', 'blockGame/level'].map((path) => ({ path, content: [] }));

/** Every table that the game loads. */
export const tables: Table[] = [saveKeys, ...chapterTables, gameConfig, ...levels];
