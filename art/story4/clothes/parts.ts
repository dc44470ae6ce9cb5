/** What several of her clothes share. Waistlines meet at 432. */
import { brush, clay, crease, knit, limb, oval, part, ramp, sample } from '../../kit';
import { hand } from '../../person/body';
import { cut } from '../../person/figure';
import { ankle, arm, elbow, leg, type Side } from '../../person/measures';
import { who } from '../face';

export const bare = { who };

export interface Top {
  body(): string;
  /** Down to the elbow. */
  sleeve(side: Side): string;
  /** Below it: the rest of a long sleeve, or what a bare wrist wears. */
  cuff(side: Side): string;
}
export interface Bottom {
  front(): string;
  /** What swings later, under the front. */
  hem(): string;
  /** What turns with a thigh. */
  leg(side: Side): string;
}

interface Sleeve {
  loose: number;
  flare?: number;
  cuff?: string;
  ribs?: boolean;
  to?: number;
}
export function longSleeve(
  side: Side,
  colour: string,
  { loose, flare = 0, cuff, ribs = false, to = 0.97 }: Sleeve,
): string {
  const middle = part(arm(side), 0, to, 8);
  const shape = limb(middle, (t) => loose + t * t * flare, 0.25);
  const folds = [0.34, 0.52, 0.6, 0.82].map((t, i) => {
    const [x, y] = sample(arm(side), 2, t, 1)[0];
    const m = i % 2 ? 1 : -1;
    return crease(
      [
        [x - 20 * m, y - 5],
        [x - 4 * m, y + 4],
        [x + 14 * m, y],
      ],
      colour,
      4.6,
      0.4,
    );
  });
  const end = limb(part(arm(side), to - 0.1, to, 3), loose + flare * 0.9 + 1.5, 0.25, 0.25);
  return (
    clay(shape, colour, { depth: 8, inside: (ribs ? knit(shape, colour) : '') + folds.join('') }) +
    (cuff ? clay(end, cuff, { depth: 4 }) : '')
  );
}
/** A long sleeve in two parts. The arm under it is taken off, so the right one brings its hand; the left hand is there. */
export const sleeves = (colour: string, look: Sleeve): Pick<Top, 'sleeve' | 'cuff'> => {
  // as thick as the sleeve there: a larger round would stand out where the arm bends
  const round = arm(1)[3][2] + look.loose + (look.flare ?? 0) * 0.36 + 0.6;
  return {
    sleeve: (side) => cut(longSleeve(side, colour, look), elbow(side), arm(side)[1], round),
    cuff: (side) =>
      (side > 0 ? hand(1, bare) : '') + cut(longSleeve(side, colour, look), elbow(side), arm(side)[4], round),
  };
};

/** Shoes round 0,0 at the ankle, toe down. */
export const shod = (side: Side, drawing: string) => {
  const [x, y] = ankle(side);
  return `<g transform="translate(${x} ${y - 4}) rotate(${side < 0 ? 6 : -9}) scale(${side * 1.22} 1.12)">${drawing}</g>`;
};

export const handle = (colour: string, half: number, drop = 40) =>
  brush(
    [
      [-half, drop],
      [-half * 0.8, 8],
      [0, -4],
      [half * 0.8, 8],
      [half, drop],
    ],
    6,
    ramp(colour).deep,
    1,
    { w0: 1, w1: 1, count: 20 },
  ) +
  brush(
    [
      [-half - 1, drop],
      [-half * 0.8 - 1, 7],
      [0, -5],
      [half * 0.8 - 1, 7],
    ],
    2.2,
    ramp(colour).light,
    0.9,
    { w0: 1, w1: 1, count: 20 },
  );

/** Short knickers that are only seen when she dances. */
export const knickers = (colour: string, trim: string) => (side: Side) => {
  const j = part(leg(side), 0, 0.15, 4);
  const [x, y, r] = j[3];
  const frill = Array.from({ length: 7 }, (_, i) => oval(x - r + (i * r) / 3, y + 3, 7.4, 6)).join('');
  return clay(frill, trim, { depth: 2.4 }) + clay(limb(j, 2, 0.2, 0.4), colour, { depth: 6, flat: true });
};
