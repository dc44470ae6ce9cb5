/** The editor in the dialogues, at the stage that her story has reached, and in the album. */

import { type Picture, pair } from '../kit';
import type { Acting, Clothes, Look } from '../person/actor';
import * as body from '../person/body';
import { longSleeve } from '../person/clothes';
import { dyesOf, lightsOf } from '../person/dyes';
import * as head from '../person/face';
import { earrings } from '../person/jewellery';
import { type Subject, storyPortraits } from '../person/portraits';
import { signs } from '../person/signs';
import * as clothes from './clothes';
import * as face from './face';
import * as hair from './hair';

const { who } = face;
const [frontPage] = face.MAKE_UP;
const rings = () => pair((side) => head.eyeRing(side, who.skin));
const own = { who, iris: face.OWN_IRIS, browColour: face.BROW, nails: '#EF5A45' };

const underCoat: Look = {
  ...own,
  hair: { ...hair.flat, front: (colour) => hair.flat.front(colour) + clothes.feltHat() },
  lips: '#B0644C',
  brows: 'bushy',
  marks: face.unevenSkin() + face.blotches() + face.inkCheek() + rings() + face.mole(),
  clothes: {
    body: clothes.sack.body(),
    bottom: clothes.sack.skirt(),
  },
};
const underHat: Look = {
  ...underCoat,
  clothes: {
    ...underCoat.clothes,
    body: clothes.sack.body() + clothes.khakiCoat.body(),
    sleeve: longSleeve(clothes.KHAKI, { loose: 8 }),
  },
};
const cotton: Clothes = { body: clothes.vest(), bottom: clothes.boxers() };
const hatOff: Look = { ...underHat, hair: hair.pressed, clothes: cotton };
const capped: Look = { ...hatOff, hair: { front: () => hair.turban() } };
const bumped: Look = { ...capped, marks: `${capped.marks}${face.bump()}` };
const clear: Look = { ...capped, brows: 'arch', lips: '#C9705A', blush: '#F0705A', marks: face.mole() };

/** In her first headline, as the album shows her. */
const after: Look = {
  ...own,
  iris: frontPage.lens.iris,
  hair: {
    ...hair.cloud,
    front: (colour) => hair.cloud.front(colour) + hair.cloud.gleam(lightsOf(2)[0]) + hair.cloud.ornament(),
  },
  hairColour: hair.inDye(dyesOf(2)[0]),
  lips: frontPage.mouth.colour,
  brows: 'soft',
  shadow: frontPage.shadow,
  liner: frontPage.liner,
  lashes: 'soft',
  blush: frontPage.blush[0],
  marks: face.mole(),
  extras: earrings(2),
  clothes: {
    body: clothes.frontPage.body(),
    over: clothes.frontPage.over(),
    bottom: clothes.inkSkirt.hem() + clothes.inkSkirt.upper(),
  },
};

export const subject: Subject = { before: underHat, after };

// She stands on the right and looks to our team on the left.
const SCENES: Record<string, readonly [Look, Acting]> = {
  /** The hat stays on. */
  emo1: [
    underHat,
    { eyes: 'tired', brows: 'worried', mouth: 'doubtful', gaze: [-3, 1], arms: ['heart', 'shrug'], tilt: -5, sink: 4 },
  ],
  /** Without her coat, and without nineteen red pencils. */
  emo1_1: [
    underCoat,
    { eyes: 'tired', brows: 'sad', mouth: 'grin', gaze: [-3, 1], arms: ['heart', 'shrug'], tilt: -4 },
  ],
  /** This week's scoop: three days without a wash. */
  emo2: [
    hatOff,
    {
      eyes: 'worried',
      brows: 'sad',
      mouth: 'grin',
      gaze: [-3, 3],
      arms: ['cheek', undefined],
      tilt: -7,
      sink: 6,
      signs: signs.sweat(),
    },
  ],
  /** She reaches for the red pencil and finds nothing to correct. */
  emo3: [
    clear,
    {
      eyes: 'happy',
      brows: 'surprised',
      mouth: 'laugh',
      gaze: [-2, 0],
      arms: ['cheek', 'heart'],
      tilt: 5,
      signs: signs.sparks(),
    },
  ],
  /** The glass door won. */
  emo4: [
    bumped,
    { eyes: 'sad', brows: 'worried', mouth: 'wobbly', gaze: [-3, 0], arms: ['neck', 'offer'], tilt: -6, sink: 3 },
  ],
};

/** Under the cut of the box. */
const legs = pair((side) => body.thigh(side, { who }));

export const portraits: Picture[] = storyPortraits(2, SCENES, legs);
