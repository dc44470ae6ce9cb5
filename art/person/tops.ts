import {
  at,
  blur,
  bow,
  brush,
  C,
  clay,
  crease,
  curve,
  dots,
  fill,
  glow,
  heart,
  type Joint,
  limb,
  mix,
  oval,
  type Point,
  pair,
  part,
  patch,
  ramp,
  sample,
  soft,
  star,
  sym,
} from '../kit';
import { hand } from './body';
import { cut, onSide } from './figure';
import { arm, elbow, type Side } from './measures';
import { points } from './points';

/** Short strokes across a hem: knitted ribs. */
export function ribs(x: number, y: number, width: number, height: number, colour: string, step = 5): string {
  const strokes = Array.from({ length: Math.floor(width / step) + 1 }, (_, i) => `M${x + i * step} ${y}v${height}`);
  return `<path d="${strokes.join('')}" stroke="${ramp(colour).deep}" stroke-width="1.6" opacity=".38"/>`;
}

/** Creases given as "x,y x,y x,y/x,y …". */
export const creases = (paths: string, colour: string, width = 4.5, opacity = 0.42) =>
  paths
    .split('/')
    .map((path) => crease(points(path), colour, width, opacity))
    .join('');

export interface Top {
  body(colour?: string): string;
  /** The sleeve as far as the elbow; clothes that can be worn on any arm end there. */
  sleeve(side: Side, colour?: string): string;
  /** Skin that a low neckline leaves bare; no sleeve comes over it, however the arm turns. */
  neckline?: string;
}

const OLIVE = '#A9B59B';
/** The old jumper: sleeves that swallow the arms, a cracked heart, last night's coffee. */
export const oldJumper = {
  body(colour = OLIVE): string {
    const shape = sym(points('0,290 22,282 34,270 56,280 67,302 70,350 74,410 83,470 81,520 77,532 40,538 0,536'));
    const coffee =
      blur(fill(curve(points('-54,430 -38,424 -26,434 -32,450 -50,452 -60,442')), '#8C6A45'), 1.4, 0.6) +
      fill(oval(-22, 456, 3.2), '#8C6A45', 0.55) +
      fill(oval(-60, 460, 2.2), '#8C6A45', 0.55);
    const broken = at(
      4,
      386,
      clay(heart(0, 0, 23), '#D98E93', { depth: 6 }) + brush(points('-1,-12 5,-4 -4,3 3,12 0,22'), 3.4, '#8D5A62', 0.9),
    );
    const inside =
      ribs(-84, 512, 168, 30, colour, 6.5) +
      fill('M-90 508L90 512L90 515L-90 511Z', ramp(colour).deep, 0.4) +
      creases(
        '-70,338 -44,356 -12,350/74,376 44,398 18,394/-80,482 -50,496 -16,490/80,462 54,482 26,478',
        colour,
        7,
        0.36,
      ) +
      coffee +
      broken;
    const thread =
      brush(points('60,533 64,546 57,558 62,566'), 1.8, colour, 1, { w0: 1 }) +
      brush(points('-40,536 -44,549 -39,554'), 1.8, colour, 1, { w0: 1 });
    return clay(shape, colour, { depth: 11, inside }) + patch(48, 448, 30, '#C59A82', -9) + thread;
  },
  collar: (colour = OLIVE) =>
    clay(
      curve(points('-40,266 -24,284 0,293 24,284 40,266 47,274 32,298 0,312 -32,298 -47,274')),
      mix(colour, ramp(colour).dark, 0.7),
      {
        depth: 5,
        inside: ribs(-46, 262, 92, 50, colour, 5),
      },
    ),
  sleeve(side: Side, colour = OLIVE): string {
    const middle = part(arm(side), 0, 1, 7);
    const [x, y] = middle[6];
    const folds = [0.3, 0.5, 0.66, 0.8, 0.9]
      .map((t) => {
        const [cx, cy] = sample(arm(side), 2, t, 1)[0];
        return crease(
          [
            [cx - 20 * side, cy - 8],
            [cx - 4 * side, cy + 5],
            [cx + 15 * side, cy + 1],
          ],
          colour,
          5,
          0.4,
        );
      })
      .join('');
    const cuff = soft(oval(x, y + 7, 26, 7), ramp(colour).ink, 0.45, 2);
    const elbowPatch = side < 0 ? patch(elbow(side)[0] - 1, elbow(side)[1] - 2, 24, '#C9A08C', 14) : '';
    return (
      clay(
        limb(middle, (t) => 7 + t * 10, 0.5),
        colour,
        { depth: 9, inside: folds + cuff },
      ) + elbowPatch
    );
  },
  /** The whole arm, with the hand that just shows. */
  wholeSleeve: (side: Side, colour?: string): string => hand(side) + oldJumper.sleeve(side, colour),
  upperSleeve: (side: Side, colour?: string): string =>
    cut(oldJumper.wholeSleeve(side, colour), elbow(side), arm(side)[1], 25),
  lowerSleeve: (side: Side, colour?: string): string =>
    cut(oldJumper.wholeSleeve(side, colour), elbow(side), arm(side)[4], 25),
};

/** What she wears under everything. */
export const camisole = (colour = '#FFF0EA') => {
  const shape = curve(
    points(
      '-37,300! -26,316 0,324 26,316 37,300! 56,322 58,350 51,386 43,428 54,466 57,484 0,490 -57,484 -54,466 -43,428 -51,386 -58,350 -56,322',
    ),
  );
  const straps = pair((side) => brush(onSide('35,276 36,290 38,312', side), 5, C.rose, 1, { w0: 1, w1: 1 }));
  const lace = curve(
    points('-38,298 -28,312 0,320 28,312 38,298 45,308 34,322 22,326 11,332 0,330 -11,332 -22,326 -34,322 -45,308'),
  );
  return (
    straps +
    clay(shape, colour, {
      depth: 8,
      dark: 0.42,
      inside:
        dots(shape, '#FFC3CF', 17, 1.5, 0.6) + brush(points('-57,477 0,483 57,477'), 2, C.rose, 0.8, { w0: 1, w1: 1 }),
    }) +
    clay(lace, C.rose, { depth: 2.6 }) +
    bow(0, 331, 0.34, C.coral)
  );
};

/** Gathers along a sleeve, each between two shares of it. */
const gathers = (joints: readonly Joint[], colour: string, folds: readonly (readonly [number, number])[]) =>
  [-0.75, 0, 0.75]
    .flatMap((aside) =>
      folds.map(([from, to]) => {
        const ends = part(joints, from, to, 2).map(([x, y, r]): Point => [x + aside * r, y]);
        return crease(ends, colour, 4.2);
      }),
    )
    .join('');

/**
 * A short sleeve, puffed alike on both sides of the arm and most above its cuff: what is full on the outside or at the
 * shoulder would stand beside her neck when she raises the arm. `from` and `to` are shares of the whole arm.
 */
export function puffed(
  side: Side,
  colour: string,
  [from, to]: readonly [number, number],
  full: number,
  folds: readonly (readonly [number, number])[] = [
    [0.02, 0.42],
    [0.62, 0.98],
  ],
): string {
  const upper = part(arm(side), from, to, 9);
  const outline = limb(upper, (along) => 2.5 + full * Math.sin(Math.PI * along ** 1.3 * 0.86), 0.3, 0.9);
  return clay(outline, colour, { depth: 10, inside: gathers(upper, colour, folds) });
}

/** The cuff on which such a sleeve ends. */
export const cuffAt = (side: Side, share: number, colour: string) =>
  clay(limb(part(arm(side), share - 0.03, share + 0.05, 3), 5.5, 0.35, 0.35), colour, { depth: 3 });

/** A blouse with puffed sleeves, a scalloped collar and a bow. */
export const blouse: Top = {
  neckline: 'M-43 276L-30 262H30L43 276L41 300L37 320H-37L-41 300Z',
  sleeve(side, colour = C.coral) {
    return cuffAt(side, 0.33, C.cream) + puffed(side, colour, [0, 0.33], 12);
  },
  body(colour = C.coral) {
    const shape = curve(
      points(
        '-40,300 -44,276! -56,282 -62,310 -57,350 -50,390 -43,424 -52,452 0,458 52,452 43,424 50,390 57,350 62,310 56,282 44,276! 40,300 36,318! 16,316 0,322 -16,316 -36,318!',
      ),
    );
    const peplum = sym(points('0,426 42,422 62,450 67,462 53,469 40,463 27,471 13,465 0,472'));
    const collar = curve(
      points(
        '-45,276 -41,300 -37,314 -16,311 0,317 16,311 37,314 41,300 45,276 52,278 49,304 45,324 33,329 22,323 11,331 0,328 -11,331 -22,323 -33,329 -45,324 -49,304 -52,278',
      ),
    );
    const bust =
      soft(oval(-26, 368, 19, 7), ramp(colour).deep, 0.3, 5) +
      soft(oval(28, 368, 19, 7), ramp(colour).deep, 0.4, 5) +
      glow(-26, 342, 20, '#FFD0D8', 0.6, 18) +
      glow(24, 342, 18, '#FFC0CC', 0.4, 17);
    const dots = points('-44,352 -32,386 -38,410 -22,360 24,388 36,362 44,396 28,412 46,336 -24,406')
      .map(([x, y]) => fill(oval(x, y, 2), C.cream, 0.75))
      .join('');
    return (
      clay(shape, colour, {
        depth: 9,
        inside: bust + dots + creases('-48,398 -34,408 -20,420/50,394 36,408 22,420', colour),
      }) +
      clay(peplum, colour, {
        depth: 6,
        inside: creases(
          '-40,428 -48,446 -54,468/-26,430 -31,450 -33,470/-11,430 -13,450 -14,470/6,430 6,450 7,470/21,430 25,450 27,470/37,428 43,446 47,468',
          colour,
        ),
      }) +
      clay(sym(points('0,419 43,416 44,428 0,432')), C.cream, { depth: 3 }) +
      clay(collar, C.cream, { depth: 3 }) +
      bow(0, 340, 0.74, C.cream) +
      [368, 386, 404].map((y) => clay(oval(0, y, 3.4), C.gold, { depth: 1.5 })).join('')
    );
  },
};

/** A short jacket with pushed-up sleeves over a star shirt. */
export const jacket = {
  /** `along` are the joints of a raised arm. */
  sleeve(side: Side, colour = C.mint, along = arm(side)) {
    const upper = part(along, 0, 0.56, 5);
    const [x, y] = upper[4];
    const stripe = brush(
      upper.map(([px, py]): Point => [px + side * 11, py]),
      4.6,
      C.cream,
      1,
      { w0: 1, w1: 1 },
    );
    const folds = [0.3, 0.4, 0.48].map((t) => {
      const [cx, cy] = sample(along, 2, t, 1)[0];
      return crease(
        [
          [cx - 18 * side, cy + 1],
          [cx - 4 * side, cy + 7],
          [cx + 11 * side, cy],
        ],
        colour,
        4.5,
        0.42,
      );
    });
    const cuff = limb(part(along, 0.5, 0.62, 3), 8.5, 0.35, 0.35);
    return (
      clay(
        limb(upper, (t) => 6 + t * 2.5, 0.3),
        colour,
        { depth: 9, inside: folds.join('') + stripe },
      ) +
      soft(oval(x, y + 9, 17, 5), '#B4513F', 0.25, 2.5) +
      clay(cuff, C.cream, {
        depth: 4,
        inside: creases(`${x - 20},${y - 1} ${x},${y + 4} ${x + 20},${y - 2}`, '#F2D9D2', 3, 0.6),
      })
    );
  },
  body(colour = C.mint) {
    const shirt = sym(points('0,292 18,288 34,274 52,284 58,320 54,360 47,420 48,440 0,444'));
    const neck = curve(points('-34,274 -18,291 0,297 18,291 34,274 38,277 21,297 0,304 -21,297 -38,277'));
    const cloud = soft(oval(-4, 372, 34, 6), '#D9A9B4', 0.35, 5);
    const half = (side: Side) => {
      const front = curve(onSide('34,270 52,279 60,300 59,345 60,396 62,424 40,430 24,428 26,400 30,350 36,310', side));
      const hem = curve(onSide('63,418 42,424 23,421 22,436 42,440 64,434', side));
      const lapel = curve(onSide('33,267 46,271 57,290 51,314 35,338 28,318 32,296', side));
      const pocket = curve(onSide('41,386 57,384 58,390 41,392', side));
      return (
        clay(front, colour, {
          depth: 9,
          inside: [
            crease(onSide('66,368 50,382 34,382', side), colour),
            crease(onSide('62,326 55,348 53,368', side), colour),
          ].join(''),
        }) +
        clay(hem, C.cream, { depth: 3, inside: ribs(side > 0 ? 20 : -66, 410, 46, 35, '#F2D9D2') }) +
        clay(lapel, ramp(colour).light, { depth: 5 }) +
        clay(pocket, ramp(colour).dark, { depth: 2 }) +
        [344, 372, 400].map((y) => clay(oval(side * 31, y, 3.2), C.gold, { depth: 1.4 })).join('')
      );
    };
    const badge = at(-45, 352, clay(oval(0, 0, 6), C.gold, { depth: 2 }) + fill(heart(0, 0.3, 3.2), C.coral));
    return (
      clay(shirt, C.cream, { depth: 7, dark: 0.4, inside: cloud + creases('-30,420 -10,428 6,426', '#F2D9D2') }) +
      clay(neck, C.coral, { depth: 2.4 }) +
      clay(star(0, 356, 18), C.gold, { depth: 5 }) +
      pair(half) +
      badge
    );
  },
} satisfies Top;

/** A satin evening top that leaves the shoulders free. */
export const satin: Top = {
  sleeve(side, colour = C.lavender) {
    return puffed(side, colour, [0.07, 0.31], 7, [[0.04, 0.96]]);
  },
  body(colour = C.lavender) {
    const shape = sym(points('0,330 30,318 60,318 58,350 51,385 43,428 50,450 0,455'));
    const band = curve(
      points(
        '-76,318 -50,320 -24,328 0,338 24,328 50,320 76,318 82,334 72,350 44,358 14,364 0,358 -14,364 -44,358 -72,350 -82,334',
      ),
    );
    const drape = pair(
      (side) =>
        [0, 1, 2]
          .map((i) => crease(onSide(`2,${346 + i * 4} 30,${334 + i * 9} 74,${324 + i * 10}`, side), colour, 4, 0.5))
          .join('') + brush(onSide('10,340 34,331 64,325', side), 3.4, '#FFFFFF', 0.65),
    );
    const boning =
      creases(
        '-34,360 -29,395 -24,430/-18,360 -15,398 -12,436/0,360 0,400 0,440/18,360 15,398 12,436/34,360 29,395 24,430',
        colour,
        5,
        0.5,
      ) +
      brush(points('-42,364 -34,400 -30,430'), 5, '#FFFFFF', 0.4) +
      brush(points('-9,364 -7,400 -6,430'), 4, '#FFFFFF', 0.35);
    return (
      clay(shape, colour, { depth: 9, inside: boning }) +
      clay(band, mix(colour, '#FFFFFF', 0.12), { depth: 7, inside: drape }) +
      clay(oval(0, 349, 8.5, 10), C.gold, { depth: 4 }) +
      clay(oval(0, 349, 5, 6.2), C.coral, { depth: 2.5 }) +
      fill(oval(-1.8, 346.5, 1.6, 2), '#FFFFFF', 0.9) +
      clay(sym(points('0,437 45,433 53,455 0,461')), C.gold, {
        depth: 4,
        inside: brush(points('-44,441 0,445 44,441'), 2, '#FFFFFF', 0.7),
      })
    );
  },
};
