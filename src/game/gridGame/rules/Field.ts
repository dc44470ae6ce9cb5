import { add, type Cells, fullLines, has, LINES, type Line, none, remove, SIZE } from './cells';
import { APPLE, BALLOON, baseColorId, cycleIds, GirdType, ignoreDeclineIds, kindOf, PROP_BOX } from './kinds';

export interface Item {
  type: GirdType;
  /** Of a prop: 1 row blast, 2 column blast, 3 colour bomb. */
  id: number;
  /** The upper left one of its cells. */
  coord: number;
  blood: number;
  /** 1 to 5; blocks that a level lays have none, so the colour bomb passes them by. */
  baseColor?: number;
}

/** What one hit has done to an item. */
export interface Hit {
  item: Item;
  /** What it was; under a cover there is a block that stays. */
  id: number;
  /** Hits that it had left. An endless item starts again after its last one. */
  left: number;
  isGone: boolean;
  /** It gives what a level may ask for. */
  isGiving: boolean;
  /** The prop that was in it. */
  found?: Item;
}

/** The items on the board and what happens to them, without pictures and time. */
export class Field {
  readonly gridItems: (Item | undefined)[] = Array(SIZE * SIZE);
  readonly gridMat: Cells = none();
  /** Props cover their cell for blocks, but count as empty in a line. */
  readonly props: Cells = none();
  appleCount = 0;

  constructor(
    private readonly random: () => number,
    /** Hears of every target that an item gives. */
    private readonly collect: (id: number) => void = () => {},
  ) {}

  /** All items, each once, from the top left. */
  get all(): Item[] {
    return [...new Set(this.gridItems)].filter((item) => item !== undefined);
  }

  lay(id: number, cell: number, colour?: number): Item {
    const { width, height, hits } = kindOf(id);
    const own = id > 5 && id < 11 ? id - 5 : (colour ?? (baseColorId.includes(id) ? this.any(5) + 1 : undefined));
    const item = { type: GirdType.Normal, id, coord: cell, blood: hits, baseColor: own };
    for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) this.set(cell + y * SIZE + x, item);
    return item;
  }

  /** Lays a prop, in any empty cell if none is given. On a full board there is no room for it. */
  layProp(prop: number, cell = this.anyEmpty()): Item | undefined {
    if (cell === undefined) return undefined;
    const item = { type: GirdType.Prop, id: prop, coord: cell, blood: 1 };
    this.set(cell, item);
    add(this.props, cell);
    return item;
  }

  /**
   * The lines that are full and how many these are, and the items that go with them; stones stay. `more` are cells that count as filled, as if a block lay there.
   */
  getCleanItems(more: Cells = none()): { readyDeclineCount: number; lines: Line[]; items: Item[] } {
    const [a, b, c] = this.gridMat.map((cells, band) => (cells & ~this.props[band]) | more[band]);
    const readyDeclineCount = fullLines(a, b, c, none());
    if (readyDeclineCount === 0) return { readyDeclineCount, lines: [], items: [] };
    const listed = new Set<Item>();
    const lines = LINES.filter((line) => line.every((cell) => has([a, b, c], cell)));
    for (const line of lines) {
      for (const cell of line) {
        const item = this.gridItems[cell];
        if (item && !ignoreDeclineIds.includes(item.id)) listed.add(item);
      }
    }
    return { readyDeclineCount, lines, items: [...listed] };
  }

  /** One hit for each of these items. Only the bow's hits pierce stones. */
  hitAll(items: Item[], pierce = false): Hit[] {
    return items.map((item) => this.gridItemAttacked(item, pierce));
  }

  private gridItemAttacked(item: Item, pierce: boolean): Hit {
    const { id } = item;
    if (ignoreDeclineIds.includes(id) && !pierce) return { item, id, left: item.blood, isGone: false, isGiving: false };
    const { hits, gives } = kindOf(id);
    const isEndless = cycleIds.includes(id);
    const left = --item.blood;
    const isGiving = gives === 'each' || (gives !== undefined && left === 0);
    if (isGiving) this.collect(id);
    if (baseColorId.includes(id) && left === 1) item.id = item.baseColor!;
    const isGone = left <= 0 && !isEndless;
    if (left <= 0 && isEndless) item.blood = hits;
    return { item, id, left, isGone, isGiving, found: isGone ? this.gridItemDie(item) : undefined };
  }

  /** Takes a prop off the board to fire it. False when it has gone already. */
  pickProp(prop: Item) {
    return this.removeGridRelation(prop).length > 0;
  }

  /** What a prop reaches that was picked, the nearest first. */
  reachedBy({ id, coord: cell }: Item): Item[] {
    if (id === 3) {
      const coloured = this.all.filter((item) => item.baseColor);
      const colour = coloured[this.any(coloured.length)]?.baseColor;
      return coloured.filter((item) => item.baseColor === colour);
    }
    const line = id === 1 ? LINES[(cell / SIZE) | 0] : LINES[SIZE + (cell % SIZE)];
    return this.sortGridArrByCoord(this.judgeBallon(this.itemsOn(line)), cell);
  }

  /** The items on these cells, each once. */
  itemsOn(cells: Iterable<number>): Item[] {
    const found = new Set<Item>();
    for (const cell of cells) if (this.gridItems[cell]) found.add(this.gridItems[cell]!);
    return [...found];
  }

  /** A balloon takes all balloons with it that hang together side by side. */
  judgeBallon(items: Item[]): Item[] {
    const listed = new Set(items);
    for (const item of listed) {
      if (item.id !== BALLOON) continue;
      const x = item.coord % SIZE;
      const beside = [x > 0 ? -1 : 0, x < SIZE - 1 ? 1 : 0, -SIZE, SIZE].map(
        (step) => this.gridItems[item.coord + step],
      );
      for (const other of beside) if (other?.id === BALLOON) listed.add(other);
    }
    return [...listed];
  }

  sortGridArrByCoord(items: Item[], cell: number): Item[] {
    const way = (item: Item) =>
      ((item.coord % SIZE) - (cell % SIZE)) ** 2 + (((item.coord / SIZE) | 0) - ((cell / SIZE) | 0)) ** 2;
    return items.sort((a, b) => way(a) - way(b));
  }

  private gridItemDie(item: Item) {
    const cells = this.removeGridRelation(item);
    if (item.id === APPLE) this.appleCount++;
    return item.id === PROP_BOX && cells.length
      ? this.layProp(this.any(3) + 1, cells[this.any(cells.length)])
      : undefined;
  }

  private removeGridRelation(item: Item) {
    const { width, height } = kindOf(item.id);
    const cells: number[] = [];
    for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) cells.push(item.coord + y * SIZE + x);
    const own = cells.filter((cell) => this.gridItems[cell] === item);
    for (const cell of own) {
      this.gridItems[cell] = undefined;
      remove(this.gridMat, cell);
      remove(this.props, cell);
    }
    return own;
  }

  private set(cell: number, item: Item) {
    this.gridItems[cell] = item;
    add(this.gridMat, cell);
  }

  /** The cells on which nothing lies, from the top left. */
  getEmptyGrids(): number[] {
    return [...this.gridItems.keys()].filter((cell) => !this.gridItems[cell]);
  }

  private anyEmpty(): number | undefined {
    const empty = this.getEmptyGrids();
    return empty[this.any(empty.length)];
  }

  private any(count: number) {
    return Math.floor(this.random() * count);
  }
}
