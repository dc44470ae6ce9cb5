/** Currencies and rewards: 100 x 100 units around 0,0, made to read at 40 units and to please at 160. */
import {
  at,
  box,
  type Clay,
  clay,
  clip,
  fill,
  glint,
  heart as heartShape,
  lin,
  line,
  oval,
  poly,
  shadow,
  star as starShape,
  TONES,
  type ToneName,
  WHITE,
} from '../kit';

/** A shape with a rim in its deepest tone, which keeps small icons readable on any ground. */
export const solid = (d: string, tone: ToneName, depth = 7, look: Clay = {}) =>
  shadow(d, 4, 3, 0.28) +
  line(d, TONES[tone].deep, 7) +
  clay(d, TONES[tone], { depth, dark: 0.75, light: 0.9, ...look });

export const HEART = heartShape(0, 0, 41);
const BOLT = poly(
  [
    [12, -50, 5],
    [-36, 8, 6],
    [-8, 8, 4],
    [-16, 50, 5],
    [35, -14, 6],
    [8, -14, 4],
  ],
  6,
);

function energy(): string {
  return solid(BOLT, 'sky', 7) + line('M4 -31L-15 -7', WHITE, 6, 0.85);
}

function gold(): string {
  const small = heartShape(0, 1, 17);
  return (
    solid(oval(0, 0, 41), 'gold', 6) +
    fill(oval(0, 1, 29), lin(['#F2A01F', '#FFC93F'])) +
    line(oval(0, 1, 29), '#E28A12', 2.5) +
    at(0, 2.5, fill(small, '#D97C0E')) +
    fill(small, lin(['#FFF3B4', '#FFD04A'])) +
    glint(-24, -24)
  );
}

function diamond(): string {
  const d = poly(
    [
      [-26, -36],
      [26, -36],
      [46, -8],
      [0, 43],
      [-46, -8],
    ],
    6,
  );
  const facets: [string, string][] = [
    ['M-50 -9L50 -9L50 -50L-50 -50Z', '#E4D5FF'],
    ['M-18 -9L0 -38L18 -9Z', '#FFFFFF'],
    ['M-50 -9L-18 -9L0 46Z', '#C3A6FA'],
    ['M-18 -9L18 -9L0 46Z', '#A783F0'],
    ['M18 -9L50 -9L0 46Z', '#8560D2'],
    ['M18 -9L28 -38L50 -9Z', '#C6ABFA'],
  ];
  return (
    solid(d, 'lavender', 4) +
    clip(d, facets.map(([facet, colour]) => fill(facet, colour)).join('')) +
    glint(-27, -22, 0.7)
  );
}

const star = () => solid(starShape(0, 3, 50), 'gold') + glint(-13, -17, 0.9);
const heart = () => solid(HEART, 'coral') + glint(-23, -20);

/** The blue star of experience. */
const exp = () => solid(starShape(0, 3, 50), 'sky') + glint(-13, -17, 0.9);

/** The lying eight of an unlimited time, on a small seal. */
export function unlimited(): string {
  const eight =
    'M0 0C-7 -11 -13 -13 -19 -13A13 13 0 0 0 -19 13C-13 13 -7 11 0 0C7 -11 13 -13 19 -13A13 13 0 0 1 19 13C13 13 7 11 0 0Z';
  return (
    solid(box(-45, -29, 90, 58, 29), 'mint', 5) + at(0, 3, line(eight, TONES.mint.ink, 10, 0.4)) + line(eight, WHITE, 9)
  );
}

export const currency = {
  energy,
  gold,
  diamond,
  star,
  heart,
  exp,
};
