/** Long hair: tied, knotted, straight and curled. */
import { bow, clay, curve, fill, oval, pair, ramp, soft } from '../kit';
import { bob, type Hairstyle } from './hair';
import { points } from './points';
import { CURLS, CURLY, ringlet, ringlets } from './ringlets';
import { fall, flow, flyaway, lock, locks, mass } from './strands';

const CROWN = '-90,152! -101,142 -106,110 -98,70 -76,33 -40,9 0,3 40,9 76,33 98,70 106,110 101,142 90,152!';

/** Hair combed back from the forehead to one point of the crown. */
function combedBack(colour: string, [x, y]: readonly [number, number], gloss = 0.9): string {
  const outline = curve(points(`${CROWN} 84,124 72,88 40,60 0,52! -40,60 -72,88 -84,124`));
  const inside = [
    ['0,52 2,40 4,24', '72,88 64,62 40,30'],
    ['72,88 66,60 42,28', '90,152 106,100 70,24'],
    ['0,52 -4,38 -2,22', '-72,88 -62,58 -30,26'],
    ['-72,88 -64,56 -30,24', '-90,152 -108,96 -60,20'],
  ].map(([a, b], i) =>
    flow([`${a} ${x},${y}`, `${b} ${x},${y}`], colour, { count: 6, shine: [0.36, 0.6], gloss, seed: i + 3 }),
  );
  return mass(outline, colour, inside.join(''));
}

/** Strands that escape before the ears. */
const wisps = (colour: string, gloss: number) =>
  pair((side) =>
    lock(['82,116 90,144 86,176 92,204', '88,112 98,146 96,178 92,204'], colour, {
      side,
      count: 2,
      gloss,
      depth: 3,
      seed: 4,
    }),
  );

/** A high tail that falls to the viewer's right. */
export const ponytail = (ribbon: string): Hairstyle => ({
  back: (colour = '#A94F31') =>
    lock(['40,20 92,6 124,70 116,150 132,226 108,318', '30,0 100,-46 164,40 162,150 170,236 108,318'], colour, {
      count: 10,
      shine: [0.2, 0.4],
      gloss: 0.95,
      depth: 10,
      seed: 5,
    }),
  front: (colour = '#A94F31') => wisps(colour, 0.7) + combedBack(colour, [50, 6]) + bow(54, 2, 0.8, ribbon),
});

/** A knot on the crown. `loose` is the one of a day that went wrong. */
export const knot = (loose = false): Hairstyle => ({
  front(colour = '#653A2C') {
    const gloss = loose ? 0.35 : 0.9;
    const turns = [
      ['-38,10 -46,-20 -24,-46 8,-48', '-16,16 -20,-10 -8,-26 8,-48'],
      ['40,12 50,-16 34,-44 0,-50', '16,16 24,-8 18,-28 0,-50'],
      ['-30,14 -16,-14 14,-22 40,-6', '-34,20 -10,14 18,10 40,-6'],
    ] as const;
    const ball = clay(oval(2, -14, 44, 36), ramp(colour).dark, { depth: 8 });
    const stray = loose
      ? flyaway(
          '-84,40 -104,34 -112,18/-30,-36 -44,-52 -58,-54/30,-40 44,-58 58,-58/90,52 108,46 118,50/46,-20 66,-24 78,-16',
          colour,
        ) +
        lock(['40,60 62,84 70,120 60,150', '50,56 76,84 84,122 60,150'], colour, {
          count: 3,
          gloss,
          depth: 4,
          seed: 3,
        }) +
        lock(['-84,110 -92,150 -84,196 -96,236', '-94,104 -108,150 -102,196 -96,236'], colour, {
          count: 3,
          gloss,
          depth: 4,
          seed: 7,
        })
      : '';
    return (
      ball +
      turns
        .map((guides, i) => lock(guides, colour, { count: 5, shine: [0.3, 0.6], gloss, depth: 5, seed: i + 2 }))
        .join('') +
      wisps(colour, gloss) +
      combedBack(colour, [0, 8], gloss) +
      stray
    );
  },
});

/** Long and straight with a full fringe. */
export const longStraight: Hairstyle = {
  back: (colour = '#4A3C58') => fall(ramp(colour).dark, 114, 396),
  middle: (colour = '#4A3C58') =>
    pair((side) =>
      locks(
        colour,
        [
          ['84,116 102,196 98,266 84,336', 30],
          ['82,110 90,196 78,266 58,326 50,380', 36],
        ],
        { side, count: 7, shine: [0.3, 0.5], gloss: 1 },
      ),
    ),
  front: (colour = '#4A3C58') => bob.front(colour),
};

/** A cloud of curls. `tamed` ones shine and keep their shape. */
export const curls = (tamed: boolean): Hairstyle => ({
  back: (colour = '#653A2C') =>
    fill(oval(0, 150, 108, 92), ramp(colour).deep) +
    ringlets(
      [-1, 1].flatMap((side) => [
        ringlet('90,70 130,120 136,180 124,240', 32, side),
        ringlet('70,120 112,180 110,250', 32, side),
        ringlet('40,130 78,200 74,264', 32, side),
      ]),
      ramp(ramp(colour).dark),
      0.6,
    ),
  front: (colour = '#653A2C') =>
    (tamed
      ? ''
      : flyaway(
          '-110,40 -130,24 -142,30/-50,-6 -62,-30 -58,-44/40,-8 56,-32 70,-28/116,46 136,34 148,42/0,-4 6,-30 0,-42',
          colour,
        )) +
    soft(curve(points('-84,70 0,40 84,70 84,112 40,88 0,84 -40,88 -84,112')), '#8A3B2E', 0.3, 5) +
    mass(CURLY, ramp(colour).deep, '') +
    ringlets(CURLS, ramp(colour), tamed ? 1 : 0.5),
});
