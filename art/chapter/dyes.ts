/** The hair dyes on the option panel: a lock in each colour. */
import { bow, brush, card, clay, lerp, type Picture, type Point, ramp, tinted } from '../kit';
import { DYES, LIGHTS } from '../person/dyes';
import { points } from '../person/points';
import { lock } from '../person/strands';

const GUIDES = ['-12,-44 -36,-20 -30,10 0,20 16,30 2,46', '26,-44 6,-20 8,-4 34,8 44,36 2,46'] as const;
const strand = (share: number) => lerp(points(GUIDES[0]), points(GUIDES[1]), share) as Point[];
const gleam = (share: number) => brush(strand(share), 3, '#FFFFFF', 0.6, { t0: 0.24, t1: 0.5 });
const lockWithRibbon = (colour: string, light: string) =>
  tinted(lock(GUIDES, '#EFE6E4', { count: 9, shine: [0.28, 0.5], gloss: 1, depth: 8 }), colour) +
  [0.2, 0.42, 0.64, 0.84].map((share) => brush(strand(share), 7, light, 0.45, { t0: 0.1, t1: 0.85 })).join('') +
  [0.3, 0.52, 0.74].map(gleam).join('') +
  clay('M-20 -50Q6 -42 34 -50L32 -36Q6 -29 -20 -36Z', '#F78BAA', { depth: 3 }) +
  bow(6, -40, 0.8, '#F78BAA');

export const dyePictures: Picture[] = DYES.map((colour, i) =>
  card(`color_${i + 1}`, [-42, -58, 92, 106], () => lockWithRibbon(colour, LIGHTS[i]), {
    colour: ramp('#F4E4EC').base,
  }),
);
