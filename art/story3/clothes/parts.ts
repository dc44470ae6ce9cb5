/** What several of her clothes share, on the canvas that all people share. */
import { at, blur, brush, clay, curve, oval, type Point } from '../../kit';
import { type Side, wrist } from '../../person/measures';
import { points } from '../../person/points';

export const SEA = '#4DA6C9';
export const LEMON = '#FFD84A';
export const JADE = '#4DB08A';
export const GREY = '#A9A3B5';

/** One outfit in the layers of the wardrobe. */
export interface Dress {
  /** Behind the legs. */
  lining(): string;
  skirt(): string;
  body(): string;
  /** Each piece turns with its own half of the arm. */
  upperSleeve(side: Side): string;
  lowerSleeve(side: Side): string;
  /** Over the upper sleeve. */
  shoulder(side: Side): string;
}

/** Long soft folds: shade, and a little light beside it. */
export const hemFolds = (list: string, colour: string, width = 8, opacity = 0.34) => {
  const paths = list.split('/').map(points);
  const strokes = (dx: number, own: string) =>
    paths
      .map((path) =>
        brush(
          path.map(([x, y]): Point => [x + dx, y]),
          width,
          own,
          1,
          { w0: 0.1, w1: 0.9, peak: 0.85 },
        ),
      )
      .join('');
  return blur(strokes(0, colour), 2.6, opacity) + blur(strokes(-width * 0.9, '#FFFFFF'), 2.4, opacity * 0.7);
};

/** Something round the wrist, with one jewel. */
export function bangle(side: Side, colour: string, jewel: string, width = 8): string {
  const [x, y] = wrist(side);
  return at(
    x - side * 0.5,
    y - 20,
    clay(curve(points(`-13,${-width / 2} 0,1 13,${-width / 2} 14,${width / 2} 0,${width} -14,${width / 2}`)), colour, {
      depth: 2.6,
    }) + clay(oval(side * -4, 3, 5.4, 5), jewel, { depth: 2 }),
    1,
    side * 2,
  );
}
