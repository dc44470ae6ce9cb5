import { draw, drawTypes, fits, fitsSomewhere, type Place, type Shape } from './blocks';
import { SIZE } from './cells';
import { Field, type Item } from './Field';

export interface Goal {
  /** The score to reach, or what to collect: counts by item. */
  score?: number;
  targets?: Record<number, number>;
  /** Weights of the items that blocks bring along; 0 stands for none. */
  random?: Record<number, number>;
}

/** One of the three blocks that wait under the board. */
export interface Ready {
  shape: Shape;
  colour: number;
  /** The item that one of its cells carries, and which cell that is, counted along the block's rows. */
  item?: number;
  itemCell?: number;
}

const MAX_COMBO = 9;
const POINTS = 2;

/** A level from its first three blocks to its end. */
export class Round {
  readonly field: Field;
  readonly left: Record<number, number>;
  ready: (Ready | undefined)[] = [];
  score = 0;
  combo = 0;
  drops = 0;
  private readonly total: number;

  constructor(
    private readonly goal: Goal,
    board: readonly (readonly [cell: number, id: number])[],
    private readonly shapes: Shape[][],
    private readonly random: () => number,
  ) {
    this.left = { ...goal.targets };
    this.total = Object.values(this.left).reduce((sum, count) => sum + count, 0);
    this.field = new Field(random, (id) => {
      if (this.left[id]) this.left[id]--;
    });
    for (const [cell, id] of board) this.field.lay(id, cell);
    this.draw();
  }

  get won() {
    return this.goal.score ? this.score >= this.goal.score : Object.values(this.left).every((count) => count === 0);
  }

  get stuck() {
    return !this.ready.some((block) => block && fitsSomewhere(this.field.covered, block.shape));
  }

  /** Lays a ready block and clears what it completes. */
  drop(slot: number, place: Place) {
    const block = this.ready[slot];
    if (!block || !fits(this.field.covered, place)) throw new Error('The block does not fit there');
    let cell = 0;
    block.shape.rows.forEach((row, y) => {
      row.forEach((filled, x) => {
        if (!filled) return;
        const id = cell++ === block.itemCell ? block.item! : block.colour;
        this.field.lay(id, place.corner + y * SIZE + x, block.colour);
      });
    });
    this.ready[slot] = undefined;
    this.drops++;
    if (this.ready.every((other) => !other)) this.draw();
    const cleared = this.field.clearLines();
    if (cleared) this.count(cleared.lines, cleared.items.length);
    else this.combo = 0;
  }

  tapProp(prop: Item) {
    const { length } = this.field.fire(prop);
    if (length) this.count(1, length);
    else this.combo = 0;
  }

  private count(lines: number, items: number) {
    this.combo = Math.min(MAX_COMBO, this.combo + lines);
    if (this.goal.score) this.score = Math.min(this.goal.score, this.score + items * POINTS * this.combo);
  }

  private draw() {
    const { score } = this.goal;
    const share = score ? this.score / score : Object.values(this.left).reduce((sum, n) => sum + n, 0) / this.total;
    const items = Object.entries(this.goal.random ?? {});
    this.ready = drawTypes(share, score !== undefined, this.random).map((type): Ready => {
      const item = items.length
        ? Number(
            items[
              draw(
                items.map(([, w]) => w),
                this.random,
              )
            ][0],
          )
        : 0;
      const colour = item > 5 && item < 11 ? item - 5 : this.any(5) + 1;
      const shape = this.shapes[type][this.any(4)];
      return item && shape.count > 1 ? { shape, colour, item, itemCell: this.any(shape.count) } : { shape, colour };
    });
  }

  private any(count: number) {
    return Math.floor(this.random() * count);
  }
}
