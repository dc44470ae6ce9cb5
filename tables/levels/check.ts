import { gridIntro } from '../config/gridIntro';
import type { Report } from '../Table';
import { gridLevels, levelInfo } from '.';
import { introductions, toolLevels } from './introductions';
import { levels } from './levels';

const COUNT = 310;
const MOST_ITEMS = 24;
/** What the whole apple activity asks for. */
const APPLES = 23;
/** Targets that one item on the board can give; the others never run dry. */
const SUPPLY: Record<number, number> = { 19: 4, 20: 1, 21: 1, 22: 3, 25: 1 };
const ENDLESS = [23, 24, 26, 27, 28];
/** What blocks can carry: items of one cell. */
const isSmall = (id: number) => id < 18 || (id > 23 && id < 29);
/** Boards on which a small item lies on the corner of a large one. */
const OVERLAPPING = [211, 230];
/** The least share of games that an ordinary player wins without any tool. */
const LEAST_WINS = 40;

/** Boards that the game's first steps count on. */
const GIVEN: Record<number, string> = { 1: '///4a/3a1a////4b', 2: '//2A//4A//6A', 7: '' };

const cellsOf = ([cell, id]: readonly [number, number]) => {
  const [width, height] = [id > 17 && id < 22 ? 2 : 1, id > 17 && id < 24 ? 2 : 1];
  return Array.from({ length: width * height }, (_, i) => ({
    x: (cell % 9) + (i % width),
    y: ((cell / 9) | 0) + ((i / width) | 0),
  }));
};

export function checkLevels(report: Report) {
  if (levels.length !== COUNT) report(`there are ${levels.length} levels instead of ${COUNT}`);
  const first: Record<number, number> = {};
  let apples = 0;
  gridLevels.forEach(({ targetScore, targets = {}, board }, i) => {
    const level = i + 1;
    const about = (problem: string) => report(`level ${level} ${problem}`);
    if (GIVEN[level] !== undefined && levels[i][1] !== GIVEN[level])
      about('has another board than the first steps count on');
    if (board.length > MOST_ITEMS) about(`has ${board.length} items`);
    const cells = board.flatMap(cellsOf);
    if (cells.some(({ x, y }) => x > 8 || y > 8)) about('has an item that reaches beyond the board');
    const overlaps = new Set(cells.map(({ x, y }) => y * 9 + x)).size < cells.length;
    if (overlaps !== OVERLAPPING.includes(level))
      about(overlaps ? 'has overlapping items' : 'has no overlapping items');
    for (const [, id] of board) first[id] ??= level;
    apples += board.filter(([, id]) => id === 16).length;

    const carried =
      levelInfo[level].random === '-'
        ? []
        : levelInfo[level].random.split(';').map((pair) => Number(pair.split(',')[0]));
    if (carried.length && !carried.includes(0)) about('gives every block an item');
    for (const id of carried)
      if (!isSmall(id) || introductions[id] > level) about(`can't have blocks that carry item ${id}`);
    if (!targetScore && Object.keys(targets).length === 0) about('asks for nothing');
    for (const [id, count] of Object.entries(targets).map((pair) => pair.map(Number))) {
      const lying = board.filter(([, other]) => other === id).length;
      if (id < 6 || (id > 10 && id < 19) || id > 28) about(`asks for item ${id}, which can't be collected`);
      else if (ENDLESS.includes(id) ? lying === 0 : !carried.includes(id) && lying * (SUPPLY[id] ?? 1) < count)
        about(`asks for ${count} items ${id}, more than there are`);
    }
    if (levels[i][2] < LEAST_WINS) about(`is won in only ${levels[i][2]} % of all games`);
    for (const guide of levelInfo[level].guide.split(',')) {
      if (guide !== '-' && !gridIntro[guide]) about(`has a guide "${guide}" without a text`);
      if (guide.startsWith('block') && !board.some(([, id]) => id === Number(guide.slice(5))))
        about(`explains "${guide}", which isn't there`);
    }
  });
  for (const [id, level] of Object.entries(introductions))
    if (first[Number(id)] !== level) report(`item ${id} first lies on level ${first[Number(id)]} instead of ${level}`);
  for (const level of Object.keys(toolLevels).map(Number))
    if (Object.entries(introductions).some(([id, at]) => at === level && (Number(id) === 6 || Number(id) > 10)))
      report(`level ${level} explains a tool and a new item`);
  for (const tool of [1, 2, 3, 4]) if (!Object.values(toolLevels).includes(tool)) report(`tool ${tool} stays locked`);
  if (apples < APPLES * 1.3) report(`${apples} apples are too few for the activity`);
}
