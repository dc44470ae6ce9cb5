/** The doctor in the dialogues: he stands on the right and looks to our team on the left. */

import { type Picture, pair } from '../kit';
import type { Acting, Look } from '../person/actor';
import type { Hairstyle } from '../person/hair';
import { type Subject, storyPortraits } from '../person/portraits';
import { underwear } from '../person/underwear';
import * as clothes from './clothes';
import * as face from './face';
import { BROWS, EYES, MOUTH, who } from './face';
import { manGlasses } from './glasses';
import * as hair from './hair';
import * as old from './oldClothes';

const always = { who, iris: EYES, lips: MOUTH, browColour: BROWS, nails: '#F0BE9C' };

/** After the night shift. */
const scrubs = old.scrubs();
const coat = old.doctorsCoat();
const before: Look = {
  ...always,
  hair: hair.overgrown,
  brows: 'unkempt',
  marks: face.manly() + face.maskMarks() + pair((side) => face.eyeRing(side) + face.eyeBag(side)) + hair.beard(),
  extras: manGlasses('cracked'),
  clothes: { body: scrubs.body() + coat.body(), sleeve: coat.sleeve, bottom: old.oldJeans() },
};

/** Washed and dried; the beard comes off later. */
const washed: Look = {
  ...before,
  hair: hair.roughCut('clean'),
  extras: '',
  clothes: { body: clothes.vest(), bottom: underwear(who).bottom() },
};

/** The morning after his first whole night. */
const fresh = {
  ...always,
  brows: 'strong' as const,
  marks: face.manly() + pair((side) => face.laughLines(side)),
};
const shorn = (cut: Hairstyle): Look => ({ ...fresh, hair: cut, clothes: washed.clothes });

const rollNeck = clothes.rollNeck();
export const subject: Subject = {
  before,
  after: {
    ...fresh,
    hair: hair.sweptBack,
    extras: manGlasses('gold'),
    clothes: {
      body: rollNeck.body(),
      sleeve: rollNeck.sleeve,
      bottom: clothes.pleated() + rollNeck.behind(),
      over: rollNeck.collar(),
    },
  },
};

const sleepy: Acting = {
  eyes: 'tired',
  brows: 'sad',
  mouth: 'tired',
  gaze: [-2, 2],
  arms: ['neck', 'hold'],
  held: ['', clothes.mug(8)],
  tilt: 7,
  sink: 7,
};
const touched: Acting = {
  eyes: 'calm',
  brows: 'worried',
  mouth: 'smile',
  gaze: [-2, 0],
  arms: ['heart', undefined],
  tilt: -5,
};
const awake: Acting = { eyes: 'happy', mouth: 'laugh', gaze: [-2, 0], arms: ['thumbUp', 'hip'], tilt: -4, sink: -3 };

const SCENES: Record<string, readonly [Look, Acting]> = {
  emo1: [subject.before, sleepy],
  emo2: [washed, touched],
  emo3: [shorn(hair.sweptBack), awake],
  // one for each haircut
  emo3_1: [shorn(hair.sweptBack), awake],
  emo3_2: [shorn(hair.seaWaves), awake],
  emo3_3: [shorn(hair.softCrop), awake],
};

export const portraits: Picture[] = storyPortraits(5, SCENES);
