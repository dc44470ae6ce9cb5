import { shapesOf } from '../../src/game/gridGame/rules/blocks';
import { cycleIds, kindOf } from '../../src/game/gridGame/rules/kinds';
import { type Goal, Round } from '../../src/game/gridGame/rules/Round';
import { combineType } from '../../tables/config/combineType';
import { carriedItems, gridLevels } from '../../tables/levels';
import { type Board, writeBoard } from '../../tables/levels/board';
import { seededRandom } from '../../tests/play/seededRandom';
import { headStarts, isOpen, MOST_ITEMS, ornament, paint } from './compose';
import { Player } from './Player';
import type { Plan } from './plan';

const matrix = (text: string) => text.split(';').map((row) => row.split(',').map(Number));
const shapes = shapesOf(Object.fromEntries(Object.entries(combineType).map(([type, { str }]) => [type, matrix(str)])));

/** How carelessly an ordinary player plays. */
const ORDINARY = 0.9;
/** After so many painted boards an ornament may do better. */
const PAINTED = 9;
/** Games to judge a board, and to prove the best ones. */
const QUICK = 24;
const FINALISTS = 5;
const FINAL = 100;
/** Games that tell how a level is won, to some three in a hundred. */
const MEASURED = 200;
/** Blocks that a level should take at least. */
const SHORTEST = 9;
/** After so many blocks something wanted should have been hit. */
export const FIRST_HIT = 5;
/** Head starts to try on each board. */
const HEAD_STARTS = 3;
/** The first level follows the lessons, and only shows what a level is. */
const FIRST_SCORE = 70;
/** Points alone bore a new player soon: until this level fewer are asked for. */
const NEW_UNTIL = 60;

export interface TunedLevel {
  level: number;
  goal: Goal;
  board: string;
  /** Shares of games won by an ordinary and by a careful player, and blocks laid in a won game. */
  ordinary: number;
  careful: number;
  drops: number;
  /** Blocks laid until something wanted is hit. */
  firstHit: number;
}

const FIXED: Record<number, Board> = {
  1: [
    [31, 1],
    [39, 1],
    [41, 1],
    [76, 2],
  ],
  2: [
    [20, 6],
    [40, 6],
    [60, 6],
  ],
  7: [],
};
/** Two boards on which a small item lies on the corner of a large one, which then owns one cell less. */
const OVERLAPPING = [211, 230];

function boardOf(plan: Plan, seed: number): Board {
  const { level, parts, choice } = plan;
  if (FIXED[level]) return FIXED[level];
  const random = seededRandom(level * 1009 + seed);
  const known = level < 4 ? [1, 2] : level < 6 ? [3, 1, 2] : [4, 5, 1, 2, 3];
  // A level that brings new colours shows them.
  const colours = level === 4 || level === 6 ? known : known.sort(() => random() - 0.5);
  if (choice && seed < PAINTED) {
    const [special = colours[2] ?? colours[0], other = colours[1]] = parts.map(([id]) => id);
    return paint(choice[seed % choice.length], { '#': colours[0], '+': other, '*': special });
  }
  const size = 8 + Math.floor(random() * 9) + Math.min(4, Math.floor(level / 60));
  const board = ornament(parts, colours.slice(0, 2), size, random);
  if (!OVERLAPPING.includes(level)) return board;
  const large = board.filter(([, id]) => kindOf(id).width > 1);
  const corners = large.map(([cell, id]): Board[number] => [cell + (cell % 9 < 4 ? 10 : 9), id === 18 ? 13 : 11]);
  return [...board, ...corners].sort(([a], [b]) => a - b);
}

/** So many boards for a level, each also with lines that are nearly full already. */
function boardsOf(plan: Plan, count: number): Board[] {
  const { level, targets } = plan;
  const carried = targets.find((id) => id < 11);
  return Array.from({ length: count }, (_, seed) => boardOf(plan, seed)).flatMap((board) => {
    if (!isOpen(board) || board.length > MOST_ITEMS) return [];
    if (FIXED[level]) return [board];
    const colour = board.find(([, id]) => id < 6)?.[1] ?? 1;
    return [board, ...headStarts(board, (id) => targets.includes(id), colour, carried).slice(0, HEAD_STARTS)];
  });
}

/** The goal for a board; `size` from 0 to 1 asks for little or much. */
function goalOf({ level, targets }: Plan, board: Board, size: number): Goal {
  const between = (from: number, to: number) => Math.round(from + (to - from) * size);
  const countOf = (id: number) => {
    const lying = board.filter(([, other]) => other === id).length;
    const { hits, gives } = kindOf(id);
    if (id < 11) return level === 2 ? lying : between(Math.max(3, lying), 18 / targets.length + 4);
    if (cycleIds.includes(id)) {
      const most = Math.min(24 / Math.sqrt(targets.length), lying * 9) / hits;
      return between(Math.min(2, most / 2), most);
    }
    const supply = lying * (gives === 'each' ? hits : 1);
    return between(Math.ceil(supply / 2), supply);
  };
  const goal = targets.length
    ? { targets: Object.fromEntries(targets.map((id) => [id, countOf(id)])) }
    : { targetScore: level === 1 ? FIRST_SCORE : 100 + 25 * between(0, level < NEW_UNTIL ? 10 : 20) };
  return { ...goal, randomObject: carriedItems(level, { ...goal, board }) };
}

function judge(goal: Goal, board: Board, careless: number, games: number, seed: number) {
  let [wins, drops, firstHit] = [0, 0, 0];
  for (let game = 0; game < games; game++) {
    const round = new Round(goal, board, shapes, seededRandom(seed + game * 2));
    const player = new Player(seededRandom(seed + game * 2 + 1), careless);
    const isWon = player.play(round);
    if (goal.targets) firstHit += player.firstHit;
    if (!isWon) continue;
    wins++;
    drops += round.drops;
  }
  return { wins: wins / games, drops: drops / (wins || 1), firstHit: firstHit / games };
}

/** Plays a level as it stands in the table. */
export function measure(level: number): TunedLevel {
  const { board, ...asked } = gridLevels[level - 1];
  const goal = { ...asked, randomObject: carriedItems(level, gridLevels[level - 1]) };
  const { wins: ordinary, ...course } = judge(goal, board, ORDINARY, MEASURED, 1_100_000);
  const careful = judge(goal, board, 0, FINAL / 2, 1_300_000).wins;
  return { level, goal, board: writeBoard(board), ordinary, careful, ...course };
}

/** Composes so many boards for a level, tries several goals on each, and keeps what is won as often as planned. */
export function tune(plan: Plan, boards: number): TunedLevel {
  const { longest } = plan;
  const costOf = ({ wins, drops, firstHit }: ReturnType<typeof judge>) =>
    Math.abs(wins - plan.wins) +
    Math.max(0, SHORTEST - drops) * 0.03 +
    Math.max(0, drops - longest) * 0.02 +
    Math.max(0, firstHit - FIRST_HIT) * 0.05;

  const choices: { goal: Goal; board: Board; cost: number }[] = [];
  for (const [seed, board] of boardsOf(plan, boards).entries()) {
    let [low, high] = [0, 1];
    for (let step = 0; step < 4; step++) {
      const size = (low + high) / 2;
      const goal = goalOf(plan, board, size);
      const result = judge(goal, board, ORDINARY, QUICK, seed * 5000);
      choices.push({ goal, board, cost: costOf(result) });
      if (result.wins > plan.wins && result.drops < longest) low = size;
      else high = size;
    }
  }
  if (choices.length === 0) throw new Error(`Level ${plan.level} has no board`);
  // A few games flatter some boards: the best ones play again, as often as it takes to tell.
  const finals = choices.sort((a, b) => a.cost - b.cost).slice(0, FINALISTS);
  const played = finals.map(({ goal, board }) => ({
    goal,
    board,
    result: judge(goal, board, ORDINARY, FINAL, 700_000),
  }));
  const { goal, board, result: course } = played.sort((a, b) => costOf(a.result) - costOf(b.result))[0];
  const careful = judge(goal, board, 0, FINAL / 2, 900_000).wins;
  const { wins: ordinary, ...rest } = course;
  return { level: plan.level, goal, board: writeBoard(board), ordinary, careful, ...rest };
}
