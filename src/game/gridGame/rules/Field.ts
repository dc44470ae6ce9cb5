import { add, type Cells, fullLines, has, LINES, none, remove, SIZE } from './cells';
import { APPLE, BALLOON, isCovered, kindOf, PROP_BOX, STONE } from './kinds';

export interface Item {
  id: number;
  cell: number;
  hits: number;
  /** 1 to 5; blocks that a level lays have none, so the colour bomb passes them by. */
  colour?: number;
  /** 1 row blast, 2 column blast, 3 colour bomb. */
  prop?: number;
}

export interface Cleared {
  lines: number;
  items: Item[];
}

/** The items on the board and what happens to them, without pictures and time. */
export class Field {
  readonly items: (Item | undefined)[] = Array(SIZE * SIZE);
  readonly covered: Cells = none();
  /** Props cover their cell for blocks, but count as empty in a line. */
  readonly props: Cells = none();
  apples = 0;

  constructor(
    private readonly random: () => number,
    /** Hears of every target that an item gives. */
    private readonly collect: (id: number) => void,
  ) {}

  lay(id: number, cell: number, colour?: number): Item {
    const { width, height, hits } = kindOf(id);
    const own = id > 5 && id < 11 ? id - 5 : (colour ?? (isCovered(id) ? this.any(5) + 1 : undefined));
    const item = { id, cell, hits, colour: own };
    for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) this.set(cell + y * SIZE + x, item);
    return item;
  }

  layProp(prop: number, cell: number) {
    this.set(cell, { id: prop, cell, hits: 1, prop });
    add(this.props, cell);
  }

  /** Clears the full lines. Undefined when there are none. */
  clearLines(): Cleared | undefined {
    const [a, b, c] = this.covered.map((cells, band) => cells & ~this.props[band]);
    const cells = none();
    const lines = fullLines(a, b, c, cells);
    if (lines === 0) return undefined;
    const listed = new Set<Item>();
    for (const line of LINES) {
      if (!line.every((cell) => has([a, b, c], cell))) continue;
      for (const cell of line) if (this.items[cell]?.id !== STONE) listed.add(this.items[cell]!);
    }
    const items = this.withBalloons(listed);
    for (const item of items) this.hit(item);
    return { lines, items };
  }

  /** One hit. Only the bow's hits pierce stones. */
  hit(item: Item, pierce = false) {
    if (item.id === STONE && !pierce) return;
    const kind = kindOf(item.id);
    const { id } = item;
    item.hits--;
    if (kind.gives === 'each' || (kind.gives && item.hits === 0)) this.collect(id);
    if (isCovered(id) && item.hits === 1) item.id = item.colour!;
    if (item.hits > 0) return;
    if (kind.endless) item.hits = kind.hits;
    else this.take(item);
  }

  /** Fires a prop that the player has tapped or that a blast has reached. */
  fire(prop: Item): Item[] {
    this.free(prop);
    const reached = new Set<Item>();
    if (prop.prop === 3) {
      const coloured = [...new Set(this.items)].filter((item) => item?.colour && !item.prop) as Item[];
      const colour = coloured[this.any(coloured.length)]?.colour;
      for (const item of coloured) if (item.colour === colour) reached.add(item);
    } else {
      const row = (prop.cell / SIZE) | 0;
      const line = prop.prop === 1 ? LINES[row] : LINES[SIZE + (prop.cell % SIZE)];
      for (const cell of line) if (this.items[cell]) reached.add(this.items[cell]!);
    }
    const items = prop.prop === 3 ? [...reached] : this.withBalloons(reached);
    for (const item of items) {
      if (!item.prop) this.hit(item);
      else if (this.items[item.cell] === item) this.fire(item);
    }
    return items;
  }

  /** A balloon takes all balloons with it that hang together side by side. */
  private withBalloons(listed: Set<Item>): Item[] {
    for (const item of listed) {
      if (item.id !== BALLOON || item.prop) continue;
      const x = item.cell % SIZE;
      const beside = [x > 0 ? -1 : 0, x < SIZE - 1 ? 1 : 0, -SIZE, SIZE].map((step) => this.items[item.cell + step]);
      for (const other of beside) if (other?.id === BALLOON && !other.prop) listed.add(other);
    }
    return [...listed];
  }

  private take(item: Item) {
    const cells = this.free(item);
    if (item.id === APPLE) this.apples++;
    if (item.id === PROP_BOX && cells.length) this.layProp(this.any(3) + 1, cells[this.any(cells.length)]);
  }

  private free(item: Item) {
    const { width, height } = item.prop ? { width: 1, height: 1 } : kindOf(item.id);
    const cells: number[] = [];
    for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) cells.push(item.cell + y * SIZE + x);
    const own = cells.filter((cell) => this.items[cell] === item);
    for (const cell of own) {
      this.items[cell] = undefined;
      remove(this.covered, cell);
      remove(this.props, cell);
    }
    return own;
  }

  private set(cell: number, item: Item) {
    this.items[cell] = item;
    add(this.covered, cell);
  }

  private any(count: number) {
    return Math.floor(this.random() * count);
  }
}
