/** Her in dialogues and albums: each picture shows her as she looks when its lines are spoken. */

import { at, clay, curve, line, type Picture, pair } from '../kit';
import type { Acting, Look } from '../person/actor';
import { longSleeve, shortSleeve } from '../person/clothes';
import { pimples } from '../person/face';
import { earrings } from '../person/jewellery';
import { points } from '../person/points';
import { type Subject, storyPortraits } from '../person/portraits';
import { signs } from '../person/signs';
import { creases } from '../person/tops';
import { buttonedSkirt, catCollar, nightShorts, nightTop, officeSkirt, officeSuit, phone } from './clothes';
import { eyeRing, eyeSkin, HAZEL, highlighter, keyboardPrint, lipHair, MAKE_UP, OLD_BROW, redNose, who } from './face';
import { catTowel, damp, extended, HONEY, jagged, swingingTail } from './hair';
import { BLEMISHES } from './skeletons';

const office = {
  body: officeSuit.body(),
  over: officeSuit.badge(),
  sleeve: longSleeve(officeSuit.colour, { loose: 6, cuff: officeSuit.shirt }),
  bottom: officeSkirt(),
};
const nightwear = { body: nightTop(), bottom: nightShorts() };

const spots = keyboardPrint() + pimples(BLEMISHES) + redNose() + pair(eyeRing);
const tired = pair((side) => eyeSkin(side, false)) + spots + highlighter() + lipHair();

const before: Look = {
  who,
  hair: jagged,
  iris: HAZEL,
  lips: '#D08E7A',
  brows: 'straight',
  browColour: OLD_BROW[0],
  marks: tired,
  clothes: office,
};
/** Long hair, and under it the same face as before. */
const longHaired: Look = { ...before, hair: extended, clothes: nightwear };
const capped = { front: () => damp() + catTowel() };
const spotted: Look = { ...before, hair: capped, clothes: nightwear };
const clear: Look = { ...spotted, marks: '', lips: '#E8857C', lashes: 'soft', browColour: '#8A6049', blush: '#FF9DA6' };

const [look] = MAKE_UP;
const after: Look = {
  who,
  hair: swingingTail,
  hairColour: HONEY,
  iris: look.iris,
  lips: look.lips,
  browColour: look.brows[0],
  shadow: look.shadow,
  liner: look.liner,
  lashes: look.lashes,
  blush: look.blush[0],
  extras: earrings(4),
  clothes: { body: catCollar.body(), sleeve: shortSleeve(catCollar), bottom: buttonedSkirt.front() },
};

export const subject: Subject = { before, after };

const heldPhone = at(0, -18, phone(), 1.3, -8);
/** It has a cold to hide, and a lip. */
const tissue = at(
  47,
  -34,
  clay(
    curve(points('-44,16 -34,-4 -38,-20! -14,-15 6,-25! 22,-14 42,-16! 36,6 40,22! 16,17 -2,27! -20,20')),
    '#FFFFFF',
    {
      depth: 6,
      inside: creases('-36,4 -10,0 10,8/-4,-18 2,0 0,20/34,-8 18,0 20,14', '#C9D6F6', 3.4, 0.5),
    },
  ),
);
const dozing = at(
  112,
  66,
  line('M-7 -7H7L-7 7H7', '#7F97D8', 4.4) + at(22, -24, line('M-5 -5H5L-5 5H5', '#7F97D8', 3.6)),
);

/** She stands on the right and looks to the team on the left. */
const scenes: Record<string, readonly [Look, Acting]> = {
  // "Received!" is what she answers to everything
  emo1: [
    before,
    {
      eyes: 'tired',
      brows: 'worried',
      mouth: 'tired',
      gaze: [-3, 1],
      arms: ['hold', undefined],
      held: [heldPhone, ''],
      tilt: 7,
      sink: 6,
      signs: dozing,
    },
  ],
  emo2: [
    longHaired,
    { eyes: 'surprised', mouth: 'grin', gaze: [-3, 0], arms: ['cheek', 'heart'], tilt: -5, signs: signs.sparks() },
  ],
  // she has answered her boss with one word
  emo3: [
    clear,
    {
      eyes: 'happy',
      brows: 'confident',
      mouth: 'laugh',
      gaze: [-2, 0],
      arms: ['hold', 'hip'],
      held: [heldPhone, ''],
      tilt: -5,
    },
  ],
  // until somebody mentions the lip
  emo4: [
    spotted,
    {
      eyes: 'worried',
      mouth: 'doubtful',
      gaze: [-3, 3],
      arms: ['titter', undefined],
      held: [tissue, ''],
      tilt: 4,
      sink: 6,
    },
  ],
};

export const portraits: Picture[] = storyPortraits(4, scenes);
