/** What lies on the board. */
export const GirdType = { Normal: 0, Prop: 1 } as const;
export type GirdType = (typeof GirdType)[keyof typeof GirdType];

/** Which cells an item covers. */
export const GridSizeType = { Single: 1, VerticalTwo: 2, HorizonTwo: 3, QuardTwo: 4 } as const;
export type GridSizeType = (typeof GridSizeType)[keyof typeof GridSizeType];

const { Single, VerticalTwo, HorizonTwo, QuardTwo } = GridSizeType;
const extents = {
  [Single]: { width: 1, height: 1 },
  [VerticalTwo]: { width: 1, height: 2 },
  [HorizonTwo]: { width: 2, height: 1 },
  [QuardTwo]: { width: 2, height: 2 },
};

export function getGridSizeType(id: number): GridSizeType {
  if (id >= 18 && id <= 21) return QuardTwo;
  return id === 22 || id === 23 ? VerticalTwo : Single;
}

interface Reaction {
  /** Hits until it goes, or until an endless one starts again. */
  hits: number;
  /** When it gives a target: at every hit, or at the last one. */
  gives?: 'each' | 'last';
}

/** What decides a level about each kind of item. */
export interface Kind extends Reaction {
  /** Cells that the item covers. */
  width: number;
  height: number;
}

const special: Record<number, Reaction> = {
  12: { hits: 3 },
  14: { hits: 2 },
  18: { hits: 4 },
  19: { hits: 4, gives: 'each' },
  20: { hits: 4, gives: 'last' },
  21: { hits: 3, gives: 'last' },
  22: { hits: 3, gives: 'each' },
  23: { hits: 2, gives: 'last' },
  24: { hits: 1, gives: 'last' },
  25: { hits: 2, gives: 'last' },
  26: { hits: 1, gives: 'last' },
  27: { hits: 1, gives: 'last' },
  28: { hits: 3, gives: 'last' },
};
for (const id of [6, 7, 8, 9, 10]) special[id] = { hits: 1, gives: 'last' };

const LAST_KIND = 28;
const kinds: Kind[] = Array.from({ length: LAST_KIND + 1 }, (_, id) => ({
  ...extents[getGridSizeType(id)],
  ...(special[id] ?? { hits: 1 }),
}));
export const kindOf = (id: number) => kinds[id];

export const BALLOON = 13;
export const APPLE = 16;
export const PROP_BOX = 18;
/** Under these lies a coloured block that stays when the cover has gone. */
export const baseColorId: readonly number[] = [12, 14];
/** Stones: ordinary hits do nothing to them. */
export const ignoreDeclineIds: readonly number[] = [17];
/** These never go. */
export const cycleIds: readonly number[] = [23, 24, 26, 27, 28];
