/** Gift boxes: one shape, each with its own colours and a piece of its content on the lid. */
import { at, bow, dots, fill, heart, line, pair, stripes } from '../kit';
import { currency } from '../ui/icons';
import { ball, body, type Drawing, P, rod, slab, thing, tub } from './parts';
import { reel } from './sewing';

/** The box; `topic` is drawn around 0,0, about 40 high, and stands on the lid. */
const gift =
  (colour: string, ribbon: string, topic: string, pattern = ''): Drawing =>
  () =>
    slab(0, 42, 78, 42, colour, 6, { inside: pattern }) +
    slab(0, 42, 15, 42, ribbon, 1) +
    slab(0, 10, 88, 19, colour, 6, { inside: pattern }) +
    slab(0, 10, 17, 19, ribbon, 1) +
    pair((s) => at(s * 25, -9, bow(0, 0, 0.5, ribbon), 1, s * 6)) +
    at(0, -27, topic);

/**
 * A finished string, built once when the module loads. Its foot at y 19 matters: gift moves the
 * topic up by 27, which puts it at -8, just on the lid's top edge at -9.
 */
const seedBag =
  tub(0, -18, 19, 30, 34, P.oak, 4) +
  slab(0, -12, 34, 8, P.wood, 3) +
  ball(0, 4, 9, P.white) +
  fill(heart(0, 4, 5), P.green);
/**
 * The ball is flattened to 17 so that it too ends at y 19 and rests on the lid. The red band must
 * follow it to show.
 */
const puff = ball(0, 2, 20, P.rose, 17) + body('M-19 -2Q0 8 19 -2V7Q0 17 -19 7Z', P.red) + ball(0, -14, 4, P.gold);
/**
 * The outer at moves nothing; it is there for the turn of 18, and the scale of 1 is written out
 * only to reach that argument.
 */
const feather = at(
  0,
  0,
  body('M-3 22Q-18 0 2 -22Q18 -4 5 14Z', P.white) + line('M-4 24Q0 2 3 -14M0 6L-7 2M0 6L8 0M1 -4L-5 -8', P.steel, 2),
  1,
  18,
);
/**
 * Only the start point uses s. The drop itself is symmetrical, so it needs moving but no
 * mirroring, and it ends at y 18.5.
 */
const earrings = pair(
  (s) =>
    rod(`M${s * 11} -10V-17`, P.gold, 3) +
    ball(s * 11, -6, 4, P.gold) +
    body(`M${s * 11} -2q9 12 6 17q-6 7 -12 0q-3 -5 6 -17Z`, P.sky),
);

export const boxdrop1: Drawing[] = [gift(P.green, P.yellow, seedBag)];
/**
 * The trailing () matters here and in the boxes below: gift wants markup for its topic, while
 * thing returns a function.
 */
export const boxdrop2: Drawing[] = [gift(P.white, P.sky, at(0, 4, thing('soap', { size: 44 })()))];
export const boxdrop3: Drawing[] = [gift(P.cream, P.red, reel(0, 20, P.blue, 2))];
export const boxdrop4: Drawing[] = [gift('#F08AAE', P.dark, puff)];
/**
 * The one box with a pattern. gift puts it inside both the body and the lid but not the ribbons,
 * and its area of 120 by 120 is larger than either slab.
 */
export const boxdrop5: Drawing[] = [
  gift(P.yellow, P.orange, thing('candy', { size: 46 })(), stripes('M-60 -60H60V60H-60Z', P.red, 6, 0, 0.75)),
];
export const boxdrop6: Drawing[] = [gift(P.walnut, P.leaf, feather)];
export const boxdrop7: Drawing[] = [gift(P.violet, P.gold, thing('hair-pick', { size: 46, tone: '#E8723A' })())];
export const boxdrop8: Drawing[] = [gift('#7FE0CB', P.white, thing('soft-ice-cream', { size: 48 })())];
export const boxdrop9: Drawing[] = [gift(P.orange, P.walnut, thing('egg', { size: 44 })())];
export const boxdrop11: Drawing[] = [gift(P.red, P.green, thing('cherries', { size: 46 })())];
export const boxdrop12: Drawing[] = [gift('#4B3B63', P.white, earrings)];

/** The bag for all missions of a day. */
export const boxdrop10: Drawing[] = [
  // large royal-blue gift bag
  () =>
    [
      [-20, -20, 0.36, -12],
      [20, -20, 0.36, 12],
      [0, -26, 0.46, 0],
    ]
      .map(([x, y, scale, turn]) => at(x, y, currency.diamond(), scale, turn))
      .join('') +
    tub(0, -12, 43, 76, 84, '#3B62D8', 5, { inside: dots('M-60 -20H60V60H-60Z', '#7FA2FF', 18, 2.6, 0.8) }) +
    slab(0, -5, 80, 10, P.gold, 4) +
    rod('M-18 -8Q-16 16 0 16Q16 16 18 -8', P.gold, 5) +
    at(0, 18, bow(0, 0, 0.8, P.gold)),
];
