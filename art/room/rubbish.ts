import {
  at,
  blur,
  box,
  clay,
  crack,
  curve,
  deep,
  dust,
  fill,
  grain,
  knob,
  line,
  oval,
  patch,
  poly,
  stain,
  stand,
  type Theme,
  web,
} from '../kit';
import { form, type Piece } from './form';

const dusty = { dusty: 0.25 };
const shadow = (x: number, y: number, w: number) => blur(fill(oval(x, y, w, w * 0.18), '#4A2334'), 6, 0.4);

/** A tied bag, about 110 wide. */
export const rubbishBag = (x: number, y: number, scale: number, colour: string) =>
  at(
    x,
    y,
    shadow(8, -2, 60) +
      form(
        curve([
          [-50, -4],
          [-56, -46],
          [-30, -78],
          [-10, -88],
          [-18, -108],
          [0, -102],
          [18, -110],
          [12, -88],
          [34, -76],
          [56, -44],
          [48, -2],
          [0, 4],
        ]),
        colour,
        11,
      ) +
      line('M-14 -88Q0 -82 14 -88', '#F2D9A0', 6) +
      line('M-26 -70Q-32 -44 -24 -24M8 -74Q20 -50 12 -30M30 -60Q38 -40 34 -24', deep(colour, 1), 4, 0.35) +
      line('M-40 -44Q-38 -58 -28 -66', '#FFFFFF', 6, 0.6),
    scale,
  );

/** An open cardboard box, about 100 wide. */
export function crate(x: number, y: number, scale: number, turn = 0, inside = ''): string {
  const card = '#D2A875';
  return at(
    x,
    y,
    shadow(10, -2, 62) +
      form(
        poly(
          [
            [-50, -74, 2],
            [36, -82, 2],
            [58, -66, 2],
            [-34, -58, 2],
          ],
          2,
        ),
        '#8A6B50',
        3,
      ) +
      inside +
      form(
        box(-48, -64, 92, 64, 4),
        card,
        6,
        fill('M-10 -70h18V0h-18Z', '#EBD5AC') + line('M-40 -14h16M-40 -8h10', '#A67C4E', 3, 0.7),
      ) +
      form(
        poly(
          [
            [-48, -64],
            [-6, -64],
            [-20, -44],
            [-66, -46],
          ],
          3,
        ),
        '#DDB888',
        4,
      ) +
      form(
        poly(
          [
            [44, -64],
            [4, -64],
            [20, -42],
            [64, -48],
          ],
          3,
        ),
        '#DDB888',
        4,
      ),
    scale,
    turn,
  );
}

export function paperBall(x: number, y: number, scale: number, colour = '#F3EAD8'): string {
  const creases: [number, number, number, number, number, number, number][] = [
    [-28, -14, -6, -20, -20, -34, 0],
    [4, -42, 6, -20, 27, -20, 0.25],
    [-6, -20, 6, -20, 4, 4, 0.4],
    [6, -20, 28, -18, 8, 4, 0.6],
    [-28, -12, -6, -20, -18, 2, 0.35],
  ];
  const art = creases.map(([a, b, c, d, e, f, k]) =>
    fill(`M${a} ${b}L${c} ${d}L${e} ${f}Z`, k ? deep(colour, k) : '#FFFFFF'),
  );
  return at(
    x,
    y,
    shadow(3, 0, 26) +
      form(
        poly(
          [
            [-20, 0],
            [-28, -14],
            [-20, -30],
            [-6, -32],
            [4, -42],
            [18, -32],
            [27, -20],
            [22, -4],
            [6, 3],
          ],
          3,
        ),
        colour,
        4,
        art.join('') + line('M-16 -12h12M-2 -26h14', '#8F94B8', 2, 0.5),
      ),
    scale,
  );
}

/** Bags, papers and leftovers on the floor, in four heaps. */
export const HEAPS = [
  () =>
    rubbishBag(-30, -14, 1.1, '#7F8798') +
    rubbishBag(44, -2, 0.88, '#9A8FA8') +
    stand('canned-food', 92, 6, 42, -78, dusty) +
    stand('banana', -70, 8, 46, 20),
  () =>
    stand('newspaper', -46, 4, 74, -12, dusty) +
    stand('newspaper', -4, -4, 74, 8, dusty) +
    paperBall(56, 2, 0.9) +
    paperBall(16, 14, 0.7) +
    stand('cup-with-straw', -72, 12, 46, -76),
  () =>
    stand('takeout-box', -26, 0, 62, -8) +
    stand('beverage-box', 30, 4, 50, 82) +
    stand('pizza', 4, 16, 46, 30) +
    paperBall(-68, 8, 0.75),
  () => stand('socks', -20, 4, 58, 18) + stand('bone', 30, 8, 40, 12) + paperBall(62, 6, 0.8) + dust(6, 8, 150, 20),
];

/** A pile of boxes that were never unpacked. */
export const boxes: Piece = (_, theme, eye) =>
  eye.ground(200, 70, 0.3) +
  crate(
    -48,
    -34,
    1.35,
    0,
    stand('rolled-up-newspaper', -10, -60, 56, 12, dusty) + stand('teddy-bear', 18, -58, 50, 8, dusty),
  ) +
  crate(62, -22, 1.12, 3, stand('books', 0, -58, 50, -8, dusty)) +
  crate(6, 6, 1.05, -4) +
  web(-112, -122, 54) +
  dust(10, -60, 180, 20) +
  patch(70, -54, 24, theme.pop2, 8);

/** A coffee table with one broken leg. */
export const wornTable: Piece = (_, { wood, pop }, eye) => {
  const leg = (x: number, y: number, colour: string) =>
    form(
      poly(
        [
          [x - 8, -80 + y],
          [x + 8, -80 + y],
          [x * 1.06 + 5, y],
          [x * 1.06 - 5, y],
        ],
        2,
      ),
      colour,
      4,
    );
  const top = poly(
    [
      [-106, -142],
      [106, -142],
      [122, -74],
      [-122, -74],
    ],
    22,
  );
  const things =
    stand('takeout-box', -44, -92, 58, -8) +
    stand('beverage-box', 58, -98, 44, 84) +
    stand('cup-with-straw', 12, -104, 46);
  return (
    eye.ground(230, 60, 0.34) +
    leg(-74, -44, deep(wood, 0.45)) +
    leg(74, -44, deep(wood, 0.45)) +
    leg(-90, -4, wood) +
    at(104, -8, form(box(-7, -50, 15, 50, 3), wood, 4), 1, 34) +
    stand('books', 84, 0, 60, 0, { dusty: 0.4 }) +
    at(
      0,
      0,
      at(0, 12, form(top, deep(wood, 0.4), 4)) +
        form(top, wood, 7, grain(-120, -142, 240, 70, wood, 5) + stain(40, -112, 26)) +
        crack(-70, -136, 0.8, -30) +
        things +
        dust(30, -124, 150, 16),
      1,
      2,
    ) +
    web(-104, -64, 50) +
    patch(-60, -100, 20, pop, 10)
  );
};

// ---- the things that clear it away ----

/** A broom, held at 0,0; its bristles are 180 below. */
export const broom = ({ wood, pop, pop2 }: Theme) =>
  line('M0 -26V128', deep(wood, 0.7), 13) +
  line('M-1.5 -26V128', wood, 9) +
  line('M-3.5 -22V120', '#FFFFFF', 2.4, 0.6) +
  knob(0, -28, 8, pop2) +
  form(
    'M-16 118H16L46 178Q24 190 0 187T-46 178Z',
    pop,
    7,
    [-30, -18, -6, 6, 18, 30].map((x) => line(`M${x * 0.35} 120L${x * 1.35} 186`, deep(pop, 0.9), 3, 0.5)).join(''),
  ) +
  form(box(-21, 108, 42, 19, 8), pop2, 4);

/** A dustpan, about 120 wide; rubbish lands around 0,-8. */
export const dustpan = ({ cloth }: Theme) =>
  shadow(4, 18, 66) +
  form(box(44, -10, 62, 17, 8), deep(cloth, 0.2), 4) +
  form(
    poly(
      [
        [-58, 16],
        [-42, -28],
        [46, -28],
        [54, 16],
      ],
      12,
    ),
    cloth,
    7,
  ) +
  form(
    poly(
      [
        [-58, 16],
        [-36, -16],
        [38, -16],
        [48, 16],
      ],
      6,
    ),
    deep(cloth, 0.6),
    4,
  );

export const dirt = (kind: 1 | 2) =>
  blur(fill(oval(0, 4, 30, 10), '#8E7A6A'), 3, 0.7) +
  (kind === 1
    ? paperBall(-8, 4, 0.5) + stand('banana', 14, 6, 28, 20)
    : paperBall(12, 4, 0.45) + stand('socks', -10, 6, 30));

/** A hammer, held at 0,0. It lies to the left, so that a quarter turn clockwise sets it upright. */
export const hammer = ({ wood, metal, pop }: Theme) =>
  line('M4 0H-104', deep(wood, 0.8), 17) +
  line('M4 -2H-104', wood, 12) +
  line('M4 0H-26', pop, 15) +
  form(
    curve([
      [-96, -40],
      [-124, -40],
      [-126, 18],
      [-134, 42],
      [-114, 44],
      [-96, 18],
    ]),
    '#AEB9CC',
    6,
  ) +
  form(box(-130, -50, 38, 18, 6), '#8E9AB2', 4) +
  knob(-16, 0, 4, metal);

/** A puff of dust, 220 wide. */
export function smoke(): string {
  const puffs: [number, number, number][] = [
    [-62, 20, 40],
    [62, 18, 42],
    [-34, -26, 44],
    [36, -30, 46],
    [0, 26, 46],
  ];
  const ball = ([x, y, r]: [number, number, number]) => clay(oval(x, y, r), '#FFF7EC', { depth: 9, dark: 0.35 });
  return blur(fill(oval(0, 8, 96, 62), '#E9D2C8'), 12, 0.7) + puffs.map(ball).join('');
}
