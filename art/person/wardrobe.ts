/** Tops of the people whom the chapters make over, for arms that act. */
import { clay, curve, dots, mix, oval, ramp, sym } from '../kit';
import type { Clothes } from './actor';
import { longSleeve } from './clothes';
import { onSide } from './figure';
import { points } from './points';
import { oldJumper } from './tops';

type Worn = Pick<Clothes, 'body' | 'sleeve'>;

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
