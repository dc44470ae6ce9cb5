import { draw, fits, fitsSomewhere, getRandomBlockTypes, type Place, type Shape } from './blocks';
import { LINES, type Line, SIZE } from './cells';
import { Field, type Hit, type Item } from './Field';
import { GirdType } from './kinds';

export interface Goal {
  /** The score to reach, or what to collect: counts by item. */
  targetScore?: number;
  targets?: Record<number, number>;
  /** Weights of the items that blocks bring along; 0 stands for none. */
  randomObject?: Record<number, number>;
}

/** One of the three blocks that wait under the board. */
export interface Ready {
  shape: Shape;
  blockColor: number;
  /** The item that one of its cells carries, and which cell that is, counted along the block's rows. */
  mixId?: number;
  mixCoord?: number;
}

/** What full lines, a prop or a tool have done. */
export interface Blast {
  hits: Hit[];
  /** Props that were reached. They have left the board and wait to be fired. */
  props: Item[];
}

export const ToolType = { Hammer: 1, Bow: 2, Signle: 3, RefreshReady: 4 } as const;

const MAX_COMBO = 9;
const blockScore = 2;

/**
 * A level from its first three blocks to its end. Everything counts at once; what is shown of it may come later. A prop
 * that was tapped or reached is fired when its time has come.
 */
export class Round {
  readonly field: Field;
  readonly targetRemainDict: Record<number, number>;
  ready: (Ready | undefined)[] = [];
  currScore = 0;
  mulDeclineCount = 0;
  drops = 0;
  private readonly total: number;

  constructor(
    readonly goal: Goal,
    board: readonly (readonly [cell: number, id: number])[],
    private readonly shapes: Shape[][],
    private readonly random: () => number,
  ) {
    this.targetRemainDict = { ...goal.targets };
    this.total = Object.values(this.targetRemainDict).reduce((sum, count) => sum + count, 0);
    this.field = new Field(random, (id) => {
      if (this.targetRemainDict[id]) this.targetRemainDict[id]--;
    });
    for (const [cell, id] of board) this.field.lay(id, cell);
    this.randomReady();
  }

  get levelPass() {
    return this.goal.targetScore ? this.currScore >= this.goal.targetScore : this.judgeTargetSucc();
  }

  private judgeTargetSucc() {
    return Object.values(this.targetRemainDict).every((count) => count === 0);
  }

  get noFeatBlock() {
    return !this.ready.some((block) => block && this.blockCanPut(block));
  }

  blockCanPut({ shape }: Ready) {
    return fitsSomewhere(this.field.gridMat, shape);
  }

  /** What a ready block would clear there. */
  preview(slot: number, place: Place) {
    return this.field.getCleanItems(this.ready[slot] && place.cells).items;
  }

  /** Lays a ready block. The last of three makes room for new ones. `clear` has to follow. */
  put(slot: number, place: Place): Item[] {
    const block = this.ready[slot];
    if (!block || !fits(this.field.gridMat, place)) throw new Error('The block does not fit there');
    const laid: Item[] = [];
    block.shape.mat.forEach((row, y) => {
      row.forEach((filled, x) => {
        if (!filled) return;
        const id = laid.length === block.mixCoord ? block.mixId! : block.blockColor;
        laid.push(this.field.lay(id, place.corner + y * SIZE + x, block.blockColor));
      });
    });
    this.ready[slot] = undefined;
    this.drops++;
    if (this.ready.every((other) => !other)) this.randomReady();
    return laid;
  }

  /** Clears the full lines. Without one the row of clears has ended. */
  clear(): Blast & { lines: Line[] } {
    const { readyDeclineCount, lines, items } = this.field.getCleanItems();
    return { ...this.blast(this.field.judgeBallon(items), items.length ? readyDeclineCount : 0), lines };
  }

  /** Lays a block and clears what it completes. */
  drop(slot: number, place: Place) {
    this.put(slot, place);
    this.clear();
  }

  /** Picks a prop to fire it; false when that has been done before. */
  pick(prop: Item) {
    return this.field.pickProp(prop);
  }

  /** Fires a prop that was picked. */
  fire(prop: Item): Blast {
    const reached = this.field.reachedBy(prop);
    return this.blast(reached, reached.length ? 1 : 0);
  }

  /** Taps a prop and fires all that it sets off, without waiting. */
  tapProp(prop: Item) {
    const due = this.pick(prop) ? [prop] : [];
    for (const next of due) due.push(...this.fire(next).props);
  }

  /** Blasts the row and the column of a cell. */
  hammer(cell: number): Blast {
    const [row, column] = [LINES[(cell / SIZE) | 0], LINES[SIZE + (cell % SIZE)]];
    const reached = new Set<Item>();
    const counts = { column: 0, row: 0 };
    const reach = (place: number, line: 'column' | 'row') => {
      const item = this.field.gridItems[place];
      if (!item || reached.has(item)) return;
      reached.add(item);
      counts[line]++;
    };
    for (let i = 0; i < SIZE; i++) {
      reach(column[i], 'column');
      reach(row[i], 'row');
    }
    const items = this.field.sortGridArrByCoord(this.field.judgeBallon([...reached]), cell);
    return this.blast(items, Math.min(1, counts.column) + Math.min(1, counts.row));
  }

  /** Blasts nine cells, stones too. At the rim these are the outermost nine. */
  bow(cell: number): Blast {
    const middle = bowMiddle(cell);
    const cells = [-1, 0, 1].flatMap((y) => [-1, 0, 1].map((x) => middle + y * SIZE + x));
    const items = this.field.judgeBallon(this.field.itemsOn(cells));
    return this.blast(items, items.length ? 1 : 0, true);
  }

  /** Lays the tool's single block in an empty cell. `clear` has to follow. */
  single(cell: number): Item {
    if (this.field.gridItems[cell]) throw new Error('The cell is not empty');
    return this.field.lay(0, cell);
  }

  /** Three single blocks wait, whatever was there before. */
  refresh() {
    for (const slot of [0, 1, 2]) this.setReadyBlock(slot, 1);
  }

  setReadyBlock(slot: number, type: number, turn = this.any(4), colour = this.any(5) + 1) {
    this.ready[slot] = { shape: this.shapes[type][turn], blockColor: colour };
  }

  private blast(reached: Item[], lines: number, pierce = false): Blast {
    this.addMulDecline(lines);
    this.getScore(reached.length);
    const props = reached.filter((item) => item.type === GirdType.Prop);
    for (const prop of props) this.pick(prop);
    const items = reached.filter((item) => item.type === GirdType.Normal);
    return { hits: this.field.hitAll(items, pierce), props };
  }

  /** Clears in a row count together. Without one the row has ended. */
  private addMulDecline(lines: number) {
    this.mulDeclineCount = lines && Math.min(MAX_COMBO, this.mulDeclineCount + lines);
  }

  private getScore(items: number) {
    const { targetScore } = this.goal;
    if (!targetScore) return;
    this.currScore = Math.min(targetScore, this.currScore + items * blockScore * this.mulDeclineCount);
  }

  private randomReady() {
    const { targetScore, randomObject = {} } = this.goal;
    const share = targetScore
      ? this.currScore / targetScore
      : Object.values(this.targetRemainDict).reduce((sum, n) => sum + n, 0) / this.total;
    const items = Object.entries(randomObject);
    const weights = items.map(([, weight]) => weight);
    this.ready = getRandomBlockTypes(share, targetScore !== undefined, this.random).map((type): Ready => {
      const item = items.length ? Number(items[draw(weights, this.random)][0]) : 0;
      const colour = item > 5 && item < 11 ? item - 5 : this.any(5) + 1;
      const shape = this.shapes[type][this.any(4)];
      return item && shape.count > 1
        ? { shape, blockColor: colour, mixId: item, mixCoord: this.any(shape.count) }
        : { shape, blockColor: colour };
    });
  }

  private any(count: number) {
    return Math.floor(this.random() * count);
  }
}

/** The middle of the nine cells that the bow blasts. */
export function bowMiddle(cell: number) {
  const inside = (place: number) => Math.min(SIZE - 2, Math.max(1, place));
  return inside((cell / SIZE) | 0) * SIZE + inside(cell % SIZE);
}
