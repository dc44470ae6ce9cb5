/** What people wear between two outfits. */
import { clay, curve, fill, sym, tile } from '../kit';
import { shorts } from './bottoms';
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
