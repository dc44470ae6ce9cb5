/** What several of her clothes share, on the canvas that all people share. */
import { at, blur, brush, clay, curve, define, fill, linAt, oval, type Point } from '../../kit';
import * as body from '../../person/body';
import { ankle, type Side, wrist } from '../../person/measures';
import { points } from '../../person/points';
import { who } from '../face';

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

/** A bare foot that fades into the leg above it, so that no edge shows round the ankle. */
export function bareFoot(side: Side, look: body.Bare = { who }): string {
  const [x, y] = ankle(side);
  const paint = linAt(['#000000', '#FFFFFF'], 0, y - 14, 0, y + 5);
  const mask = define(
    `<mask id="@" maskUnits="userSpaceOnUse" x="${x - 60}" y="${y - 40}" width="120" height="140">${fill(`M${x - 60} ${y - 40}h120v140h-120Z`, paint)}</mask>`,
  );
  return `<g mask="url(#${mask})">${body.foot(side, look)}</g>`;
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
