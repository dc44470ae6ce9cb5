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
  const { lines, items } = field.cleared();
  return { lines, items: field.hitAll(field.withBalloons(items)).map(({ item }) => item) };
};
const fill = (field: Field, cells: number[], id = 1) => {
  for (const cell of cells) if (!field.items[cell]) field.lay(id, cell);
};

describe('the rules of the block puzzle', () => {
  test('clear a row, a column and a box at once, their common cells once', () => {
    const { field } = newField();
    fill(field, [...row, ...column, ...middle]);
    expect(clear(field)).toMatchObject({ lines: 3, items: { length: 21 } });
    expect(field.covered).toEqual([0, 0, 0]);
  });

  test('leave a stone in its row', () => {
    const { field } = newField();
    const stone = field.lay(17, row[3]);
    fill(field, row);
    expect(clear(field).items).toHaveLength(8);
    expect(field.items[row[3]]).toBe(stone);
    field.hitAll([stone], true);
    expect(field.items[row[3]]).toBeUndefined();
  });

  test('hit a large item once, and never complete a line with a prop', () => {
    const { field, collected } = newField();
    const rack = field.lay(19, row[0]);
    fill(field, [...row, ...LINES[5]]);
    expect(clear(field).lines).toBe(2);
    expect([rack.hits, collected]).toEqual([3, [19]]);
    field.layProp(1, row[8]);
    fill(field, row);
    expect(clear(field).lines).toBe(0);
  });

  test('take three hits for old wallpaper, and every joined balloon at once', () => {
    const { field } = newField();
    const paper = field.lay(12, 0, 3);
    field.hitAll([paper]);
    field.hitAll([paper]);
    expect([paper.id, paper.hits]).toEqual([3, 1]);
    for (const cell of [40, 49, 58, 59, 69]) field.lay(13, cell);
    fill(field, row);
    expect(clear(field).items).toHaveLength(12);
    expect(field.items[69]?.id).toBe(13);
  });

  test('find no place for large blocks on the full board of the first guide', () => {
    const full = ['0123458', '1245678', '23458', '01234678', '134567', '01235678', '1357', '134567', '013457'];
    const covered = setOf(full.flatMap((cells, y) => [...cells].map((x) => y * 9 + Number(x))));
    for (const type of [13, 14, 15])
      for (const shape of shapes[type]) expect(fitsSomewhere(covered, shape)).toBe(false);
  });
});
