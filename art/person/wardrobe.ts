/** Tops of the people whom the chapters make over, for arms that act. */
import { brush, C, clay, curve, dots, knob, mix, oval, pair, patch, ramp, soft, sym } from '../kit';
import type { Clothes } from './actor';
import { longSleeve } from './clothes';
import { onSide } from './figure';
import { points } from './points';
import { creases, oldJumper, ribs } from './tops';

type Worn = Pick<Clothes, 'body' | 'sleeve'>;

interface Coat {
  shirt?: string;
  /** How far it reaches down. */
  hem?: number;
  /** Creases and a hanging thread instead of a crisp press. */
  worn?: boolean;
  extras?: string;
}
/** A coat or blazer, open over a shirt. */
export function coat(colour: string, { shirt = C.white, hem = 520, worn = false, extras = '' }: Coat = {}): Worn {
  const under = sym(points('0,302 18,296 34,274 52,284 58,320 54,360 46,420 50,470 0,474'));
  const half = (side: -1 | 1) => {
    const front = curve(
      onSide(
        `34,268 54,277 65,300 62,345 60,392 64,440 72,500 76,${hem}! 22,${hem + 4}! 17,470 15,420 20,366 28,316`,
        side,
      ),
    );
    const lapel = curve(onSide('34,266! 50,270 58,292! 50,300! 55,308 38,340 19,392! 24,340 28,300', side));
    return (
      clay(front, colour, {
        depth: 9,
        inside: creases(
          worn
            ? `${side * 66},330 ${side * 50},344 ${side * 36},340/${side * 62},388 ${side * 44},400 ${side * 28},396/${side * 70},450 ${side * 50},464 ${side * 24},458/${side * 30},420 ${side * 44},428 ${side * 60},420`
            : `${side * 64},384 ${side * 50},398 ${side * 36},398`,
          colour,
          5,
        ),
      }) +
      clay(lapel, mix(colour, ramp(colour).light, 0.55), { depth: 4 }) +
      clay(curve(onSide('34,446! 60,443! 62,452! 35,456!', side)), ramp(colour).dark, { depth: 2 })
    );
  };
  return {
    body:
      clay(under, shirt, { depth: 7, dark: 0.4 }) +
      pair((side) => clay(curve(onSide('3,300! 22,292 34,270! 42,280 30,314! 10,314', side)), shirt, { depth: 3 })) +
      extras +
      pair(half) +
      knob(-16, 424, 4.4, worn ? ramp(colour).deep : C.gold),
    sleeve: longSleeve(colour, { loose: worn ? 7 : 5 }),
  };
}

/** A hooded jumper, large enough to hide in. */
export function hoodie(colour: string, sign = ''): Worn {
  const shape = sym(points('0,292 24,284 40,272 58,280 70,304 72,356 72,420 80,480 80,528 72,540 0,544'));
  const pocket = curve(points('-34,452! 34,452! 54,512! -54,512!'));
  const hood = curve(points('-50,268 -34,256 -28,282 0,304 28,282 34,256 50,268 58,290 34,322 0,334 -34,322 -58,290'));
  const string = (side: -1 | 1) => brush(onSide('15,316 17,340 14,368', side), 3.4, C.white, 1, { w0: 1, w1: 1 });
  return {
    body:
      clay(shape, colour, {
        depth: 10,
        inside:
          ribs(-84, 518, 168, 30, colour, 6.5) + creases('-70,350 -46,366 -18,360/70,390 46,406 20,400', colour, 6),
      }) +
      clay(pocket, colour, { depth: 5 }) +
      clay(hood, mix(colour, ramp(colour).dark, 0.5), { depth: 7 }) +
      pair(string) +
      sign,
    sleeve: longSleeve(colour, { loose: 9, cuff: mix(colour, ramp(colour).dark, 0.5) }),
  };
}

/** A bathrobe of soft towelling. */
export function robe(colour: string): Worn {
  const shape = sym(points('0,330 24,292 36,270 56,278 67,302 66,356 62,396 60,424 70,480 84,560 90,650 0,656'));
  const band = (side: -1 | 1) =>
    clay(
      curve(onSide('32,262! 50,270 47,304 26,352 -6,410! -22,398! 6,352 22,304', side)),
      mix(colour, '#FFFFFF', 0.5),
      { depth: 5 },
    );
  const belt = curve(points('-61,420 0,426 61,420 63,438 0,445 -63,438'));
  return {
    body:
      clay(shape, colour, { depth: 10, inside: dots(shape, mix(colour, '#FFFFFF', 0.45), 13, 1.7, 0.6) }) +
      band(1) +
      band(-1) +
      clay(belt, ramp(colour).dark, { depth: 4 }) +
      clay(curve(points('-4,438 -14,470 -20,512 -6,514 2,474 6,440')), ramp(colour).dark, { depth: 4 }) +
      clay(curve(points('4,438 16,464 24,496 34,490 24,456 12,436')), ramp(colour).dark, { depth: 4 }) +
      clay(oval(2, 433, 10, 10), ramp(colour).dark, { depth: 4 }),
    sleeve: longSleeve(colour, { loose: 9, cuff: mix(colour, '#FFFFFF', 0.5) }),
  };
}

const OLIVE = '#A9B59B';
/** The jumper of chapter 1 on arms that move. */
export const wornJumper = (): Worn => ({
  body: oldJumper.body(OLIVE) + oldJumper.collar(OLIVE),
  sleeve: longSleeve(OLIVE, { loose: 9, cuff: ramp(OLIVE).dark }),
});

/** A stethoscope round the neck. */
export const stethoscope = () => {
  const tube = (path: string) =>
    brush(points(path), 6.5, '#41617E', 1, { w0: 1, w1: 1, count: 24 }) +
    brush(
      points(path).map(([x, y]) => [x - 1, y - 1]),
      1.8,
      '#A8C6DE',
      0.9,
      { w0: 1, w1: 1, count: 24 },
    );
  return (
    tube('-34,272 -38,310 -26,348 -6,372 0,398') +
    tube('34,272 38,310 27,348 6,372 0,398') +
    clay(oval(0, 408, 12), '#D9E2EC', { depth: 4 }) +
    clay(oval(0, 408, 7), '#8FA9C2', { depth: 2.5 })
  );
};

/** Earth and grass stains of a day in the garden. */
export const earth = () =>
  soft(oval(-24, 420, 12, 7), '#6B4A2E', 0.5, 2.4) +
  soft(oval(22, 372, 9, 6), '#6B4A2E', 0.45, 2) +
  soft(oval(14, 428, 8, 4), '#6E9A4E', 0.5, 2) +
  patch(-20, 366, 22, '#C59A82', -10);
