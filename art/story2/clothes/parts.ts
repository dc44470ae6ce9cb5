/** What several of the editor's outfits share. */
import { clay, crease, type Joint, ramp, sample, sym } from '../../kit';
import type { Side } from '../../person/measures';
import { points } from '../../person/points';

export const MARIGOLD = '#FFB52E';
export const TOMATO = '#EF5A45';
export const IVORY = '#FFF8EC';
export const PAPER = '#FFFBF2';
export const GOLD = '#FFC53D';

export interface Suit {
  body(): string;
  /** The whole sleeve without its hand; none for bare arms. */
  sleeve?(side: Side): string;
  /** What lies over everything: a scarf, a bow. */
  over?(): string;
}

/** Folds that gather at an elbow or a cuff. */
export const gathers = (joints: readonly Joint[], shares: number[], colour: string, reach: number) =>
  shares
    .map((share, i) => {
      const [x, y] = sample(joints, 2, share, 1)[0];
      const turn = i % 2 ? 1 : -1;
      return crease(
        [
          [x - reach * turn, y - 5],
          [x - 3 * turn, y + 4],
          [x + reach * 0.7 * turn, y + 1],
        ],
        colour,
        4.4,
        0.42,
      );
    })
    .join('');

export interface Skirt {
  upper(): string;
  /** Swings after the rest. */
  hem(): string;
  /** The inside, behind the legs. */
  back(): string;
}

export const inside = (half: string, colour: string) =>
  clay(sym(points(half)), ramp(colour).ink, { depth: 9, dark: 0.4, light: 0.1 });
