/** What people wear between two outfits. */
import { brush, clay, curve, fill, pair, sym, tile } from '../kit';
import { shorts } from './bottoms';
import { onSide } from './figure';
import { MAN, type Measures } from './measures';
import { points } from './points';
import { camisole, creases, ribs } from './tops';

const vest = (colour = '#FFF6EA') =>
  clay(
    curve(
      points(
        '-46,284! -36,322 0,342 36,322 46,284! 64,290! 66,330 84,364 78,408 73,452 73,500 74,540! 0,547 -74,540! -73,500 -73,452 -78,408 -84,364 -66,330 -64,290!',
      ),
    ),
    colour,
    {
      depth: 9,
      dark: 0.4,
      inside: ribs(-90, 280, 180, 280, colour, 8) + creases('-76,420 -50,434 -26,430/76,436 52,450 28,446', colour, 6),
    },
  );

const boxers = (colour = '#A9C3DA') => {
  const shape = curve(
    points('-66,500! 0,505 66,500! 72,540 76,590 79,652! 42,661 5,654! 1,628 -5,654! -42,661 -79,652! -76,590 -72,540'),
  );
  const stripes = tile('M-90 490H90V680H-90Z', 15, 40, fill('M0 0H4V40H0Z', '#FFFFFF'), 0.7);
  return (
    clay(shape, colour, {
      depth: 9,
      inside: stripes + creases('-6,600 -28,590 -50,594/8,602 30,594 54,598', colour, 6),
    }) +
    clay(sym(points('0,494 67,490 68,508 0,513')), '#FFF6EA', { depth: 3, inside: ribs(-70, 486, 140, 28, '#FFF6EA') })
  );
};

/** Drawn for a person's frame, before it is made broader. */
export const underwear = ({ frame }: Measures) =>
  frame === MAN ? { top: vest, bottom: boxers } : { top: camisole, bottom: shorts };

/** What somebody sleeps in and may be seen in: a loose top with something on it. */
export const sleepTop = (colour: string, trim: string, print: string) => {
  const shape = curve(
    points(
      '-43,296! -30,320 0,330 30,320 43,296! 50,322 63,336! 62,372 64,420 70,462! 30,470 0,467 -30,470 -70,462! -64,420 -62,372 -63,336! -50,322',
    ),
  );
  return (
    pair((side) => brush(onSide('37,276 41,288 42,304', side), 8, trim, 1, { w0: 1, w1: 1 })) +
    clay(shape, colour, {
      depth: 9,
      dark: 0.45,
      inside: print + creases('-64,420 -46,432 -30,430/64,416 48,430 34,430/-10,436 0,446 16,444', colour, 5),
    }) +
    brush(points('-43,298 -30,320 0,330 30,320 43,298'), 5, trim, 1, { w0: 1, w1: 1, count: 20 })
  );
};

export const sleepShorts = (colour: string, print: string) =>
  clay(
    curve(
      points(
        '-50,446! 0,450 50,446! 66,490 74,530 80,580! 70,588 58,582 46,591 34,584 20,592 7,586! 3,566 0,556 -3,566 -7,586! -20,592 -34,584 -46,591 -58,582 -70,588 -80,580! -74,530 -66,490',
      ),
    ),
    colour,
    { depth: 9, dark: 0.5, inside: print + creases('-4,520 -24,512 -44,516/4,520 24,512 46,518', colour, 5) },
  );
