/** She speaks: her dialogue figures at the stages that the story has reached, and the two looks for albums. */

import { at, clay, limb, mix, type Picture, pair, ramp } from '../kit';
import type { Acting, Clothes, Look, Sleeve } from '../person/actor';
import { shortSleeve } from '../person/clothes';
import { pimples } from '../person/face';
import { prolonged } from '../person/figure';
import { lowerOf, type PosedArm, upperOf } from '../person/gestures';
import { underTowel } from '../person/hair';
import { type Subject, storyPortraits } from '../person/portraits';
import { signs } from '../person/signs';
import * as clothes from './clothes';
import * as face from './face';
import { who } from './face';
import * as hair from './hair';
import { seal } from './seal';
import { BLEMISHES } from './skeletons';

/** A sleeve that has swallowed the hand. */
function swallowing(arm: PosedArm): Sleeve {
  const colour = clothes.GREY;
  const cloth = (d: string, edge: string) => clay(d, colour, { depth: 9, flat: true, edge });
  const [upper, lower] = [upperOf(arm), prolonged(lowerOf(arm), 0, 46)];
  const end = prolonged(lowerOf(arm), 0, 58).slice(2);
  return {
    upper: cloth(limb(upper, 9, 0.8, 0.8), limb(prolonged(upper, 20, 30), 9)),
    lower:
      cloth(
        limb(lower, (t) => 11 + t * 6, 0.7, 0.8),
        limb(prolonged(lower, 30, 0), 14),
      ) + clay(limb(end, 16, 0.5, 0.1), mix(colour, ramp(colour).dark, 0.55), { depth: 4 }),
  };
}

const curtain = {
  front: () => hair.curtainHair.front(true) + hair.paperClip(),
  back: () => hair.curtainHair.back(),
};
const cap = { front: () => underTowel('#6E5C68') + face.sealCap() };

const hiding: Clothes = {
  body: clothes.hoodie.body(),
  bottom: '',
  sleeve: swallowing,
  over: clothes.hoodie.hood() + at(0, 452, seal({ worn: true }), 0.9, -4) + clothes.hoodie.pocket(),
};
const before: Look = {
  who,
  hair: curtain,
  iris: '#8A6FA8',
  lips: '#E2547C',
  liner: { width: 5.4, wing: [9, 1], colour: '#4A3A6A' },
  lashes: 'doll',
  brows: 'plain',
  browColour: '#8A7480',
  marks: pair(face.bare.badLowerLashes) + face.smeared() + face.glitter(),
  clothes: hiding,
};
const bathed: Look = {
  ...before,
  hair: cap,
  clothes: { body: clothes.nightTop(), bottom: clothes.nightShorts() },
};
const washed: Look = { ...bathed, lips: face.BARE_LIPS, liner: undefined, lashes: undefined };

const foam = clothes.sailor;
const after: Look = {
  who,
  hair: hair.worn(hair.waves),
  hairColour: '#8DB3AB',
  iris: face.LENSES[0].iris,
  lips: '#FF86A6',
  brows: 'soft',
  browColour: '#6E7A80',
  shadow: face.SHADOWS[0].shadow,
  liner: face.LINERS[0],
  lashes: 'doll',
  blush: '#FF86AE',
  nails: '#FFB0A6',
  extras: hair.shellClip(),
  clothes: {
    body: foam.body(),
    sleeve: shortSleeve({ body: foam.body, sleeve: (side) => foam.upperSleeve(side) + foam.shoulder(side) }),
    bottom: foam.skirt(),
  },
};

export const subject: Subject = { before, after };

const SCENES: Record<string, readonly [Look, Acting]> = {
  /** The first words in three years. The seal listens. */
  emo1: [before, { eyes: 'worried', mouth: 'doubtful', gaze: [-4, 2], arms: ['cheek', 'cheek'], tilt: -5, sink: 12 }],
  /** Washed and capped; the video's make-up has stayed. */
  emo2: [bathed, { eyes: 'worried', mouth: 'wobbly', gaze: [-3, 0], arms: ['heart', undefined], tilt: -5 }],
  /** She has touched her cheeks, and they are hers. */
  emo3: [
    { ...washed, marks: '', blush: '#FF9DB0' },
    { eyes: 'surprised', mouth: 'laugh', arms: ['cheek', 'cheek'], sink: 3, signs: signs.sparks() },
  ],
  /** Somebody has seen her pimples. Only the glitter has stayed. */
  emo4: [
    { ...washed, marks: face.tiredSkin() + pimples(BLEMISHES) + face.glitter() },
    {
      eyes: 'surprised',
      brows: 'worried',
      mouth: 'wobbly',
      gaze: [-3, 0],
      arms: ['startled', 'cheek'],
      tilt: 4,
      sink: 9,
      signs: signs.startled(),
    },
  ],
};

export const portraits: Picture[] = storyPortraits(3, SCENES);
