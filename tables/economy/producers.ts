/** How a chain's items give other items. Pairs are the values at the first and at the top producing level. */
export interface Producer {
  /** The first level that gives something. */
  from: number;
  /** Minutes until the stock refills, a chest opens or an item has turned. */
  cd?: [number, number];
  /** What a new one holds, and what each refill adds. */
  stock: [number, number];
  /** What it holds at most. */
  max?: [number, number];
  /** Diamonds for each minute skipped. */
  skip?: number;
  drops: string[];
  /** The drops' weights at the first and the top producing level; the levels between lie between. */
  weights: [number[], number[]];
}

const firstOf = (...chains: string[]) => chains.map((chain) => `${chain}_lv1`);
const levelsOf = (chain: string, ...levels: number[]) => levels.map((level) => `${chain}_lv${level}`);

/** A machine that makes the first item of one chain. */
const machine = (from: number, top: number, product: string): Producer => ({
  from,
  cd: [60, 60 - 8 * (top - from)],
  stock: [5, 5 + 2 * (top - from)],
  max: [8, 8 + 3 * (top - from)],
  skip: 0.8,
  drops: firstOf(product),
  weights: [[1], [1]],
});

/** A gift box: three levels of a chain and a little gold. */
const gift = (...drops: string[]): Producer => ({
  from: 1,
  stock: [5, 5],
  drops: [...drops, ...levelsOf('drop9', 3, 4)],
  weights: [
    [0.58, 0.18, 0.09, 0.1, 0.05],
    [0.58, 0.18, 0.09, 0.1, 0.05],
  ],
});

export const producers: Record<string, Producer> = {
  // The first pieces of the other chains
  box1: {
    from: 4,
    cd: [960, 360],
    stock: [5, 8],
    max: [5, 8],
    skip: 1,
    drops: firstOf('drop1', 'drop2', 'drop3', 'drop11'),
    weights: [
      [0.61, 0.1, 0.2, 0.09],
      [0.4, 0.2, 0.2, 0.2],
    ],
  },
  box2: {
    from: 1,
    cd: [10, 6],
    // Merged chests hold less together than each for itself, but still enough to find what the next orders need.
    stock: [7, 14],
    max: [7, 14],
    skip: 1,
    drops: [...firstOf('drop4', 'drop5', 'drop6', 'drop7', 'box1', 'drop8'), 'drop8_lv2', 'drop10_lv1'],
    weights: [
      [0.41, 0, 0, 0.16, 0.13, 0.23, 0.05, 0.02],
      [0.36, 0.2, 0.24, 0.11, 0.06, 0.01, 0.01, 0.01],
    ],
  },

  // What energy is spent on
  drop1: {
    from: 4,
    cd: [24, 4],
    stock: [14, 50],
    max: [18, 72],
    skip: 0.6,
    drops: [...levelsOf('sdrop1', 1, 2, 3), ...firstOf('sdrop2', 'sdrop3')],
    weights: [
      [0.94, 0, 0, 0.06, 0],
      [0.64, 0.09, 0.03, 0.13, 0.11],
    ],
  },
  drop3: {
    from: 5,
    cd: [24, 6],
    stock: [20, 48],
    max: [26, 68],
    skip: 0.6,
    drops: [...levelsOf('sdrop5', 1, 2), ...levelsOf('sdrop6', 1, 2)],
    weights: [
      [0.6, 0.05, 0.33, 0.02],
      [0.35, 0.2, 0.28, 0.17],
    ],
  },
  drop4: {
    from: 4,
    cd: [28, 10],
    stock: [16, 40],
    max: [22, 56],
    skip: 0.7,
    drops: [...levelsOf('sdrop7', 1, 2), ...levelsOf('sdrop8', 1, 2), 'sdrop9_lv1'],
    weights: [
      [0.28, 0.02, 0.28, 0.02, 0.4],
      [0.22, 0.12, 0.22, 0.12, 0.32],
    ],
  },
  drop5: {
    from: 4,
    cd: [28, 8],
    stock: [16, 44],
    max: [22, 62],
    skip: 0.7,
    drops: [...levelsOf('sdrop10', 1, 2), ...levelsOf('sdrop11', 1, 2), 'sdrop17_lv1'],
    weights: [
      [0.4, 0.03, 0.34, 0.03, 0.2],
      [0.28, 0.16, 0.24, 0.14, 0.18],
    ],
  },
  drop6: {
    from: 5,
    cd: [28, 8],
    stock: [18, 46],
    max: [24, 64],
    skip: 0.7,
    drops: [...levelsOf('sdrop12', 1, 2), ...levelsOf('sdrop13', 1, 2), 'sdrop15_lv1'],
    weights: [
      [0.28, 0.04, 0.42, 0.04, 0.22],
      [0.2, 0.14, 0.28, 0.18, 0.2],
    ],
  },
  drop2: {
    from: 4,
    cd: [40, 12],
    stock: [12, 32],
    max: [16, 44],
    skip: 0.8,
    drops: levelsOf('sdrop4', 1, 2),
    weights: [
      [0.95, 0.05],
      [0.6, 0.4],
    ],
  },
  drop7: {
    from: 5,
    cd: [40, 28],
    stock: [12, 18],
    max: [16, 26],
    skip: 0.8,
    drops: levelsOf('sdrop14', 1, 2),
    weights: [
      [0.92, 0.08],
      [0.75, 0.25],
    ],
  },
  drop11: {
    from: 4,
    cd: [40, 12],
    stock: [12, 32],
    max: [16, 44],
    skip: 0.8,
    drops: levelsOf('sdrop16', 1, 2),
    weights: [
      [0.95, 0.05],
      [0.6, 0.4],
    ],
  },

  // What their products become
  sdrop4: {
    from: 4,
    cd: [70, 60],
    stock: [3, 7],
    max: [3, 7],
    skip: 1.2,
    drops: firstOf('tdrop1'),
    weights: [[1], [1]],
  },
  tdrop1: machine(5, 6, 'fdrop1'),
  sdrop7: machine(5, 10, 'tdrop2'),
  sdrop8: machine(5, 10, 'tdrop3'),
  // Each level has a product of its own; see `dropsOf`.
  sdrop16: machine(5, 7, 'tdrop6'),
  sdrop14: machine(4, 6, 'tdrop5'),

  // Chests, lucky cats and gift boxes
  box3: {
    from: 1,
    cd: [1, 3],
    stock: [5, 9],
    max: [5, 9],
    skip: 1,
    drops: levelsOf('drop8', 1, 2, 3),
    weights: [
      [0.72, 0.26, 0.02],
      [0.4, 0.4, 0.2],
    ],
  },
  box4: {
    from: 1,
    stock: [5, 9],
    max: [5, 9],
    drops: [...levelsOf('drop9', 1, 2, 3), ...levelsOf('drop10', 1, 2, 3)],
    weights: [
      [0.74, 0.14, 0.08, 0.04, 0, 0],
      [0.34, 0.3, 0.16, 0.1, 0.08, 0.02],
    ],
  },
  boxdrop1: gift(...levelsOf('sdrop4', 1, 2, 3)),
  boxdrop2: gift(...levelsOf('sdrop6', 1, 2, 3)),
  boxdrop3: gift(...levelsOf('sdrop16', 1, 2, 3)),
  boxdrop4: gift(...levelsOf('sdrop10', 1, 2, 3)),
  boxdrop5: gift(...levelsOf('sdrop13', 1, 2, 3)),
  boxdrop6: gift(...levelsOf('sdrop14', 1, 2, 3)),
  boxdrop7: gift(...levelsOf('sdrop11', 2, 3, 4)),
  boxdrop8: gift(...levelsOf('sdrop12', 1, 2, 3)),
  boxdrop9: gift(...levelsOf('sdrop8', 1, 2, 3)),
  boxdrop10: {
    from: 1,
    stock: [5, 5],
    drops: levelsOf('drop10', 1, 2, 3, 4),
    weights: [
      [0.5, 0.3, 0.15, 0.05],
      [0.5, 0.3, 0.15, 0.05],
    ],
  },
  boxdrop11: {
    from: 1,
    stock: [5, 5],
    drops: [...levelsOf('sdrop9', 1, 2), ...levelsOf('drop9', 2, 3, 4)],
    weights: [
      [0.5, 0.25, 0.12, 0.09, 0.04],
      [0.5, 0.25, 0.12, 0.09, 0.04],
    ],
  },
  boxdrop12: gift(...levelsOf('sdrop17', 1, 2, 3)),
};

/** Items that become another one after some minutes. */
export const turning: Record<string, { to: string; cd: number }> = {
  sdrop12_lv1: { to: 'tdrop4_lv1', cd: 120 },
  tdrop5_lv1: { to: 'fdrop2_lv1', cd: 60 },
};

/** What an item of a producing chain gives. */
export function dropsOf(chain: string, level: number) {
  const { from, drops } = producers[chain];
  return chain === 'sdrop16' ? [`tdrop6_lv${level - from + 1}`] : drops;
}

/** Where a producing level stands between the first (0) and the top one (1). */
export const progress = (level: number, from: number, top: number) =>
  top === from ? 0 : (level - from) / (top - from);

export const between = ([first, last]: [number, number], share: number) => first + (last - first) * share;

/** The weights of an item's drops. */
export function weightsOf(chain: string, level: number, top: number) {
  const { from, weights } = producers[chain];
  const share = progress(level, from, top);
  return weights[0].map((first, index) => Number(between([first, weights[1][index]], share).toFixed(3)));
}
