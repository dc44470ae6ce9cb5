/** The level on whose start board each item of the grid puzzle first lies. */
export const introductions: Record<number, number> = {
  1: 1,
  2: 1,
  3: 4,
  4: 6,
  5: 6,
  6: 2,
  7: 5,
  8: 3,
  9: 4,
  10: 5,
  11: 30,
  12: 86,
  13: 11,
  14: 8,
  16: 6,
  17: 49,
  18: 14,
  19: 18,
  20: 55,
  21: 72,
  22: 24,
  23: 41,
  24: 93,
  25: 101,
  26: 80,
  27: 35,
  28: 63,
};

/** The levels that explain a tool, and with it unlock it. None of them may bring a new item. */
export const toolLevels: Record<number, number> = { 3: 1, 10: 2, 12: 3, 16: 4 };

/** The levels whose start box explains a prop. */
export const propLevels: Record<number, number> = { 4: 1, 5: 2, 7: 3 };

/** Apples lie only on these levels, in five runs of five. */
export const hasApples = (level: number) => level < 72 && level % 15 > 5 && level % 15 < 11;
