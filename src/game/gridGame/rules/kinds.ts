/** What decides a level about each kind of item. */
export interface Kind {
  /** Cells that the item covers. */
  width: number;
  height: number;
  /** Hits until it goes, or until an endless one starts again. */
  hits: number;
  /** When it gives a target: at every hit, or at the last one. */
  gives?: 'each' | 'last';
  /** It never goes. */
  endless?: boolean;
}

const single = (hits = 1, more: Partial<Kind> = {}): Kind => ({ width: 1, height: 1, hits, ...more });
const square = (hits: number, more: Partial<Kind> = {}): Kind => ({ width: 2, height: 2, hits, ...more });
const tall = (hits: number, more: Partial<Kind> = {}): Kind => ({ width: 1, height: 2, hits, ...more });
const spring = { gives: 'last', endless: true } as const;

const special: Record<number, Kind> = {
  12: single(3),
  14: single(2),
  18: square(4),
  19: square(4, { gives: 'each' }),
  20: square(4, { gives: 'last' }),
  21: square(3, { gives: 'last' }),
  22: tall(3, { gives: 'each' }),
  23: tall(2, spring),
  24: single(1, spring),
  25: single(2, { gives: 'last' }),
  26: single(1, spring),
  27: single(1, spring),
  28: single(3, spring),
};
for (const id of [6, 7, 8, 9, 10]) special[id] = single(1, { gives: 'last' });

const plain = single();
export const kindOf = (id: number) => special[id] ?? plain;

export const BALLOON = 13;
export const APPLE = 16;
export const STONE = 17;
export const PROP_BOX = 18;
/** Under these lies a coloured block that stays when the cover has gone. */
export const isCovered = (id: number) => id === 12 || id === 14;
export const isTarget = (id: number) => kindOf(id).gives !== undefined;
