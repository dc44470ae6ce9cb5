type Prize =
  | { kind: 'gold' | 'diamond'; amount: number }
  /** A tool of the grid puzzle. */
  | { kind: 'tool'; id: number; amount: number };

const HAMMER = 1;
const BOMB = 2;

/** What the wheel of fortune pays, and the colour of the powder in each pan: clockwise from the top. */
export const sectors: readonly { prize: Prize; powder: number }[] = [
  { prize: { kind: 'tool', id: HAMMER, amount: 1 }, powder: 0xff86a6 },
  { prize: { kind: 'diamond', amount: 10 }, powder: 0xc7a8f5 },
  { prize: { kind: 'gold', amount: 20 }, powder: 0xffc56b },
  { prize: { kind: 'tool', id: BOMB, amount: 2 }, powder: 0x8fdccf },
  { prize: { kind: 'diamond', amount: 5 }, powder: 0xff9f86 },
  { prize: { kind: 'gold', amount: 30 }, powder: 0xf7b5d3 },
  { prize: { kind: 'diamond', amount: 15 }, powder: 0xa9c8f8 },
  { prize: { kind: 'gold', amount: 15 }, powder: 0xffdf95 },
];
