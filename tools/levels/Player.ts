import { fits, fitsSomewhere, type Place } from '../../src/game/gridGame/rules/blocks';
import { type Cells, count, fullLines, LINES, setOf } from '../../src/game/gridGame/rules/cells';
import type { Item } from '../../src/game/gridGame/rules/Field';
import { cycleIds, GirdType, ignoreDeclineIds } from '../../src/game/gridGame/rules/kinds';
import type { Round } from '../../src/game/gridGame/rules/Round';

/** What a person keeps in mind while looking at the board. */
interface Sight {
  covered: Cells;
  props: Cells;
  /** Cells that one clear frees. */
  loose: Cells;
  /** Cells whose items the level asks for. */
  wanted: Cells;
  /** Lines with wanted items, as sets. */
  wantedLines: Cells[];
}

interface Move {
  slot: number;
  place: Place;
  value: number;
}

/** How many first moves are thought through with the other two blocks. */
const WIDTH = 4;
const lineSets = LINES.map(setOf);
const cleared: Cells = [0, 0, 0];
/** The cells of a band that have a neighbour on one side, and those at the board's sides. */
const RIGHT = 0x3fdfeff;
const SIDES = 0x4060301;

/**
 * Plays as people do: sees the board and the three blocks, keeps it tidy, goes for the targets, thinks one or two blocks
 * ahead, and doesn't always find the best place. Knows nothing of the blocks to come.
 */
export class Player {
  /** Blocks that were laid when something wanted was first hit. */
  firstHit = 0;

  constructor(
    private readonly random: () => number,
    /** 0 plays as well as it can; 1 like somebody who watches television. */
    private readonly careless = 0.5,
  ) {}

  /** Plays on until the level is won, lost, or takes too long. */
  play(round: Round, patience = 160) {
    while (!round.levelPass && round.drops < patience) {
      const prop = round.field.gridItems.find((item) => item?.type === GirdType.Prop);
      if (prop) {
        round.tapProp(prop);
        continue;
      }
      const move = this.choose(round);
      if (!move) break;
      round.put(move.slot, move.place);
      if (round.clear().hits.some(({ id }) => round.goal.targets?.[id])) this.firstHit ||= round.drops;
    }
    this.firstHit ||= round.drops;
    return round.levelPass;
  }

  choose(round: Round): Move | undefined {
    const sight = look(round);
    const slots = [0, 1, 2].filter((slot) => round.ready[slot]);
    const moves = this.best(round, sight, slots, WIDTH);
    if (slots.length === 1 || moves.length < 2) return moves[0];
    let chosen: Move | undefined;
    for (const move of moves) {
      const next = after(sight, move.place);
      const others = slots.filter((slot) => slot !== move.slot);
      const [reply] = this.best(round, next, others, 1);
      const open = others.filter((slot) => fitsSomewhere(next.covered, round.ready[slot]!.shape)).length;
      const value = move.value * 0.5 + (reply ? reply.value : -40) - (others.length - open) * 25;
      if (!chosen || value > chosen.value) chosen = { ...move, value };
    }
    return chosen;
  }

  private best(round: Round, sight: Sight, slots: number[], width: number): Move[] {
    const moves: Move[] = [];
    for (const slot of slots) {
      for (const place of round.ready[slot]!.shape.places) {
        if (!fits(sight.covered, place)) continue;
        const value = this.value(sight, place, round.mulDeclineCount) + (this.random() - 0.5) * 14 * this.careless;
        if (moves.length === width && value <= moves[width - 1].value) continue;
        if (moves.length === width) moves.pop();
        let at = moves.length;
        while (at > 0 && moves[at - 1].value < value) at--;
        moves.splice(at, 0, { slot, place, value });
      }
    }
    return moves;
  }

  private value({ covered, props, loose, wanted, wantedLines }: Sight, { cells }: Place, combo: number) {
    let a = covered[0] | cells[0];
    let b = covered[1] | cells[1];
    let c = covered[2] | cells[2];
    const lines = fullLines(a & ~props[0], b & ~props[1], c & ~props[2], cleared);
    let gain = 0;
    if (lines) {
      const [x, y, z] = cleared;
      gain = lines * 3 + combo + 9 * (count(x & wanted[0]) + count(y & wanted[1]) + count(z & wanted[2]));
      a &= ~(x & (loose[0] | cells[0]));
      b &= ~(y & (loose[1] | cells[1]));
      c &= ~(z & (loose[2] | cells[2]));
    }
    for (const line of wantedLines) {
      const filled = count(a & line[0]) + count(b & line[1]) + count(c & line[2]);
      gain += filled * filled * 0.02;
    }
    return gain - roughness(a, b, c);
  }
}

/** How ragged a board is: covered cells, and edges between covered and free ones. The rim counts as covered. */
function roughness(a: number, b: number, c: number) {
  const across = count((a ^ (a >> 1)) & RIGHT) + count((b ^ (b >> 1)) & RIGHT) + count((c ^ (c >> 1)) & RIGHT);
  const down =
    count((a ^ (a >> 9)) & 0x3ffff) +
    count((b ^ (b >> 9)) & 0x3ffff) +
    count((c ^ (c >> 9)) & 0x3ffff) +
    count(((a >> 18) ^ b) & 0x1ff) +
    count(((b >> 18) ^ c) & 0x1ff);
  const rim = count(a & 0x1ff) + count(c >> 18) + count(a & SIDES) + count(b & SIDES) + count(c & SIDES);
  return (across + down) * 0.9 - rim * 0.35 + (count(a) + count(b) + count(c)) * 0.7;
}

function look({ field, targetRemainDict: left }: Round): Sight {
  const { gridItems: items, gridMat: covered, props } = field;
  const cellsOf = (holds: (item: Item) => boolean) =>
    [...items.keys()].filter((cell) => items[cell] && items[cell].type === GirdType.Normal && holds(items[cell]));
  const wanted = cellsOf(({ id }) => left[id] > 0);
  return {
    covered: [...covered],
    props: [...props],
    loose: setOf(
      cellsOf(({ id, blood: hits }) => hits === 1 && !ignoreDeclineIds.includes(id) && !cycleIds.includes(id)),
    ),
    wanted: setOf(wanted),
    wantedLines: lineSets.filter((_, line) => LINES[line].some((cell) => wanted.includes(cell))),
  };
}

/** The board as it will look. */
function after(sight: Sight, { cells }: Place): Sight {
  const covered = sight.covered.map((band, i) => band | cells[i]) as Cells;
  const [a, b, c] = covered.map((band, i) => band & ~sight.props[i]);
  if (fullLines(a, b, c, cleared)) {
    for (let i = 0; i < 3; i++) covered[i] &= ~(cleared[i] & (sight.loose[i] | cells[i]));
  }
  return { ...sight, covered, loose: sight.loose.map((band, i) => band | cells[i]) as Cells };
}
