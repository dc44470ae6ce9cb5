import { at, bow, brush, C, clay, curve, deep, fill, oval, type Point, pair, ramp, sample, star } from '../kit';
import { charm } from './charms';
import { flowerEarrings, flowerNecklaces } from './flowerJewellery';
import { lobe, type Side } from './measures';
import { points } from './points';

const studded = (drawing: string, colour = C.gold) => at(0, 2, drawing) + clay(oval(0, 0, 2.6), colour, { depth: 1 });

/** Earrings 1 to 18, drawn from 0,0 downwards. */
const EARRINGS: (() => string)[] = [
  () => studded(charm.heart()),
  () => charm.hoop(11),
  () => studded(charm.pearl(6.4)),
  () => studded(charm.star()),
  () => studded(charm.gem()),
  () => studded(charm.cherry()),
  () => studded(charm.moon()),
  () => charm.bow(C.coral) + at(0, 11, charm.pearl(4)),
  () => charm.flower() + at(0, 17, charm.pearl(3)),
  () => studded(charm.gem('#5FDCCB'), '#FFFDF8'),
  () => studded(charm.lemon()),
  () => studded(charm.butterfly()),
  () => studded(charm.shell()) + at(0, 18, charm.pearl(3)),
  () => charm.tassel(C.mint),
  () => charm.chandelier(),
  ...flowerEarrings,
];
export const earringCount = EARRINGS.length;

export function earring(side: Side, option: number): string {
  const [x, y] = lobe(side);
  return at(x, y, EARRINGS[option - 1](), 1.12);
}
export const earrings = (option: number) => pair((side) => earring(side, option));

const CHAIN = '-30,270 -20,293 0,304 20,293 30,270';
const SHORT = '-27,266 -17,281 0,287 17,281 27,266';

const chain = (path = CHAIN, colour = '#E2A21C', width = 2) =>
  brush(points(path), width, colour, 1, { w0: 1, w1: 1, count: 20 }) +
  brush(
    points(path).map(([x, y]): Point => [x - 0.3, y - 0.5]),
    width * 0.4,
    '#FFE9A8',
    1,
    { w0: 1, w1: 1, count: 20 },
  );
/** The shadow shows white pearls on a white blouse. */
const string = (path: string, count: number, bead: (i: number) => string) =>
  brush(
    points(path).map(([x, y]): Point => [x * 0.98, y + 3.6]),
    6.5,
    '#6A3A4C',
    0.5,
    { w0: 0.4, w1: 0.4, count: 20 },
  ) +
  Array.from({ length: count }, (_, i) => {
    const [x, y] = sample(points(path), 2, i / (count - 0.999), 1)[0];
    return at(x, y, bead(i));
  }).join('');
/** Its rim lets it stand out from clothes of its own colour. */
const ball = (colour: string, r = 3.2) =>
  fill(oval(0, 0, r + 0.5), deep(colour, 0.9), 0.75) +
  clay(oval(0, 0, r), colour, { depth: r * 0.45 }) +
  fill(oval(-r * 0.3, -r * 0.35, r * 0.28), '#FFFFFF', 0.85);
const pendant = (drawing: string, y = 303) => at(0, y, drawing);
const ribbon = (colour: string) =>
  clay(curve(points('-23,256 0,268 23,256 24,263 0,276 -24,263')), colour, { depth: 2.4 });

/** Necklaces 1 to 18. */
const NECKLACES: (() => string)[] = [
  () => chain() + pendant(charm.heart()),
  () => string(SHORT, 15, () => ball('#FFF3EC', 3.5)),
  () => chain() + pendant(charm.star()),
  () => ribbon(C.coral) + at(0, 272, bow(0, 0, 0.42, C.coral)),
  () => chain() + pendant(charm.moon()),
  () => chain(CHAIN, '#C9B6E8') + pendant(charm.gem()),
  () => string(CHAIN, 13, (i) => (i % 2 ? at(0, -4.6, charm.flower(), 0.52) : ball('#8FD694', 1.8))),
  () => chain() + pendant(charm.cherry()),
  () =>
    chain(SHORT) +
    chain('-31,270 -22,300 0,314 22,300 31,270') +
    at(0, 286, charm.coin(), 0.7) +
    pendant(charm.coin(), 313),
  () => chain(CHAIN, '#D9C8D8') + pendant(charm.gem('#5FDCCB')),
  () => string(CHAIN, 17, () => ball('#FFF3EC', 2.1)) + pendant(charm.shell()),
  () => ribbon(C.lavender) + at(0, 270, charm.butterfly()),
  () => string(SHORT, 17, (i) => ball([C.coral, C.gold, C.mint, C.lavender, '#FFFDF8'][i % 5], 3)),
  () => chain() + pendant(charm.key()),
  () =>
    string(CHAIN, 15, (i) => clay(star(0, 0, 3.6 + (7 - Math.abs(i - 7)) * 0.3, 4, 0.6), '#CDEFFF', { depth: 1.4 })) +
    pendant(charm.diamond(), 307),
  ...flowerNecklaces,
];
export const necklaceCount = NECKLACES.length;
export const necklace = (option: number) => NECKLACES[option - 1]();

/** A hair ornament sits at the viewer's upper left, where every hairstyle is smooth. */
export const hairPiece = {
  /** The pencil she lost three days ago, and a clothes peg. */
  pencilAndPeg: () =>
    `<g transform="rotate(-24 4 -6)">${clay('M-52 -10L42 -10L42 -2L-52 -2Z', C.gold, { depth: 3, inside: fill('M-60 -7.4H50V-4.8H-60Z', ramp(C.gold).deep, 0.4) })}${clay('M42 -10L57 -6L42 -2Z', '#F6DDB8', { depth: 1.6 })}${fill('M52 -7.4L57 -6L52 -4.6Z', '#4B3540')}${clay('M-60 -10L-52 -10L-52 -2L-60 -2Z', '#FF8FA6', { depth: 2 })}${clay('M-53 -10.6H-47V-1.4H-53Z', '#D9D3DC', { depth: 1.4 })}</g>` +
    `<g transform="translate(-70 66) rotate(38)">${clay('M-6 -19L0 -17L0 20L-5 20L-7 2Z', '#E2B27A', { depth: 2.4 })}${clay('M6 -19L0 -17L0 20L5 20L7 2Z', '#D29C62', { depth: 2.4 })}${fill('M-8 -2H8V2H-8Z', '#B9B3C2')}${fill('M-8 -2H8V-0.8H-8Z', '#F2EFF6')}</g>`,
  bow: () => at(-72, 46, bow(0, 0, 1.05, C.coral) + at(0, -7, charm.heart(C.gold), 0.75), 1, -24),
  stars: () =>
    clay(star(-79, 70, 13), C.gold, { depth: 3.4 }) +
    clay(star(-92, 94, 8.5), C.coral, { depth: 2.4 }) +
    clay(star(-60, 50, 8), C.mint, { depth: 2.4 }) +
    fill(oval(-83, 65, 2), '#FFFFFF', 0.9),
  pearls: () => {
    const path = points('-94,74 -62,34 0,17 62,34 94,74');
    const band =
      brush(path, 5.4, '#E9B23A', 1, { w0: 1, w1: 1, count: 24 }) +
      brush(
        path.map(([x, y]): Point => [x, y - 1]),
        1.8,
        '#FFF0B8',
        1,
        { w0: 1, w1: 1, count: 24 },
      );
    const gems = Array.from({ length: 11 }, (_, i) => {
      const [x, y] = sample(path, 2, 0.06 + i * 0.088, 1)[0];
      const middle = 5 - Math.abs(i - 5);
      return at(
        x,
        y - 3 - middle * 0.8,
        i % 2 ? ball(C.lavender, 4 + middle * 0.3) : ball('#FFF6F0', 5 + middle * 0.4),
      );
    });
    return (
      band +
      gems.join('') +
      at(0, 1, clay(star(0, 0, 9.5), C.gold, { depth: 2.6 }) + fill(oval(-2, -3, 1.6), '#FFFFFF', 0.9))
    );
  },
};
