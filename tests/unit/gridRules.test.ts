import { describe, expect, test } from 'vitest';
import { fitsSomewhere, shapesOf } from '../../src/game/gridGame/rules/blocks';
import { LINES, setOf } from '../../src/game/gridGame/rules/cells';
import { Field } from '../../src/game/gridGame/rules/Field';
import { combineType } from '../../tables/config/combineType';
import { seededRandom } from '../play/seededRandom';

const rows = (str: string) => str.split(';').map((row) => row.split(',').map(Number));
const shapes = shapesOf(Object.fromEntries(Object.entries(combineType).map(([type, { str }]) => [type, rows(str)])));
const [row, column, middle] = [LINES[4], LINES[9 + 4], LINES[18 + 4]];

function newField() {
  const collected: number[] = [];
  return { collected, field: new Field(seededRandom(1), (id) => collected.push(id)) };
}
/** Hits what the full lines clear. */
const clear = (field: Field) => {
  const { readyDeclineCount: lines, items } = field.getCleanItems();
  return { lines, items: field.hitAll(field.judgeBallon(items)).map(({ item }) => item) };
};
const fill = (field: Field, cells: readonly number[], id = 1) => {
  for (const cell of cells) if (!field.gridItems[cell]) field.lay(id, cell);
};

describe('the rules of the block puzzle', () => {
  test('clear a row, a column and a box at once, their common cells once', () => {
    const { field } = newField();
    fill(field, [...row, ...column, ...middle]);
    expect(clear(field)).toMatchObject({ lines: 3, items: { length: 21 } });
    expect(field.gridMat).toEqual([0, 0, 0]);
  });

  test('leave a stone in its row', () => {
    const { field } = newField();
    const stone = field.lay(17, row[3]);
    fill(field, row);
    expect(clear(field).items).toHaveLength(8);
    expect(field.gridItems[row[3]]).toBe(stone);
    field.hitAll([stone], true);
    expect(field.gridItems[row[3]]).toBeUndefined();
  });

  test('hit a large item once, and never complete a line with a prop', () => {
    const { field, collected } = newField();
    const rack = field.lay(19, row[0]);
    fill(field, [...row, ...LINES[5]]);
    expect(clear(field).lines).toBe(2);
    expect([rack.blood, collected]).toEqual([3, [19]]);
    field.layProp(1, row[8]);
    fill(field, row);
    expect(clear(field).lines).toBe(0);
  });

  test('take three hits for old wallpaper, and every joined balloon at once', () => {
    const { field } = newField();
    const paper = field.lay(12, 0, 3);
    field.hitAll([paper]);
    field.hitAll([paper]);
    expect([paper.id, paper.blood]).toEqual([3, 1]);
    for (const cell of [40, 49, 58, 59, 69]) field.lay(13, cell);
    fill(field, row);
    expect(clear(field).items).toHaveLength(12);
    expect(field.gridItems[69]?.id).toBe(13);
  });

  test.each([
    { item: 'an egg', id: 25, hits: 2, gives: 1 },
    { item: 'a rack', id: 19, hits: 4, gives: 4 },
    { item: 'a soda bottle', id: 22, hits: 3, gives: 3 },
    { item: 'a cake', id: 20, hits: 4, gives: 1 },
    { item: 'a rose bush', id: 23, hits: Number.POSITIVE_INFINITY, gives: 6 },
    { item: 'a shell', id: 24, hits: Number.POSITIVE_INFINITY, gives: 12 },
    { item: 'a chrysalis', id: 28, hits: Number.POSITIVE_INFINITY, gives: 4 },
  ])('let $item give $gives in 12 hits at most', ({ id, hits, gives }) => {
    const { field, collected } = newField();
    const item = field.lay(id, 40);
    const covered = [...field.gridMat];
    let count = 0;
    while (field.gridItems[40] === item && count < 12) {
      expect(field.gridMat).toEqual(covered);
      field.hitAll([item]);
      count++;
    }
    expect(count).toBe(Math.min(hits, 12));
    expect(collected).toEqual(Array(gives).fill(id));
  });

  test('leave a prop in one of the cells of a broken chest, and the others free', () => {
    const { field } = newField();
    const chest = field.lay(18, 40);
    const hits = [1, 2, 3, 4].map(() => field.hitAll([chest])[0]);
    expect(hits.map(({ found }) => found !== undefined)).toEqual([false, false, false, true]);
    expect([40, 41, 49, 50]).toContain(hits[3].found?.coord);
    expect(field.all).toEqual([hits[3].found]);
  });

  test('count an apple once, whatever takes it', () => {
    const { field } = newField();
    fill(field, row, 16);
    clear(field);
    field.hitAll([field.lay(16, 0)], true);
    expect(field.appleCount).toBe(10);
  });

  test('find no place for large blocks on the full board of the first guide', () => {
    const full = ['0123458', '1245678', '23458', '01234678', '134567', '01235678', '1357', '134567', '013457'];
    const covered = setOf(full.flatMap((cells, y) => [...cells].map((x) => y * 9 + Number(x))));
    for (const type of [13, 14, 15])
      for (const shape of shapes[type]) expect(fitsSomewhere(covered, shape)).toBe(false);
  });
});
