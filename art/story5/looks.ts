/** The emergency doctor, as he acts in dialogues and looks out of albums. */

import { at, clay, curve, line, pair } from '../kit';
import type { Look } from '../person/actor';
import type { Hairstyle } from '../person/hair';
import { points } from '../person/points';
import type { Subject } from '../person/portraits';
import { underwear } from '../person/underwear';
import * as clothes from './clothes';
import * as face from './face';
import { who } from './face';
import { manGlasses } from './glasses';
import * as hair from './hair';

export const EYES = '#7B4526';
export const BROWS = '#3B2625';
export const MOUTH = '#C4785F';

/** A towel round the neck: he has just been looked after, which is new to him. */
const towel = (colour = '#A9C37F') => {
  const end = (side: -1 | 1) => {
    const place = (text: string) => points(text).map(([x, y]) => [x * side, y] as const);
    return clay(curve(place('20,276 44,268 70,284 74,330 70,390 68,446 34,450 33,390 34,330')), colour, {
      depth: 8,
      inside: line(`M${side * 30} 424H${side * 74}M${side * 30} 434H${side * 74}`, '#FFFDF4', 4),
    });
  };
  return (
    clay(curve(points('-58,276 -34,258 0,252 34,258 58,276 40,292 0,284 -40,292')), colour, { depth: 6 }) + pair(end)
  );
};

const always = { who, iris: EYES, lips: MOUTH, browColour: BROWS, nails: '#F0BE9C' };
const marks = (...layers: string[]) => layers.join('');

/** After the night shift. */
const scrubs = clothes.scrubs();
const coat = clothes.doctorsCoat();
const before: Look = {
  ...always,
  hair: hair.overgrown,
  brows: 'unkempt',
  marks: marks(
    face.manly(),
    face.maskMarks(),
    pair((side) => face.eyeRing(side) + face.eyeBag(side)),
    hair.beard(),
  ),
  extras: manGlasses('cracked'),
  clothes: { body: scrubs.body() + coat.body(), sleeve: coat.sleeve, bottom: clothes.oldJeans() },
};

/** Washed and dried; the beard comes off later. */
export const washed: Look = {
  ...before,
  hair: hair.roughCut('clean'),
  extras: '',
  clothes: { body: clothes.vest(), bottom: underwear(who).bottom(), over: towel() },
};

/** The morning after his first whole night. */
const fresh = {
  ...always,
  brows: 'strong' as const,
  marks: marks(
    face.manly(),
    pair((side) => face.laughLines(side)),
  ),
};
export const shorn = (cut: Hairstyle): Look => ({ ...fresh, hair: cut, clothes: washed.clothes });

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

/** It has been full since four in the morning; then it was empty. */
export const mug = (turn = 0) =>
  at(
    0,
    0,
    line('M4 -20Q-18 -24 -17 -4Q-16 14 4 10', '#B9503F', 9) +
      line('M4 -20Q-18 -24 -17 -4Q-16 14 4 10', '#E2705A', 5) +
      clay(curve(points('0,-32! 46,-32! 44,14 38,24 8,24 2,14')), '#E2705A', {
        depth: 7,
        inside: line('M-4 -12H50', '#FFF3E0', 5),
      }) +
      clay(curve(points('0,-32 10,-37 36,-37 46,-32 36,-27 10,-27')), '#FFF3E0', { depth: 2 }) +
      clay(curve(points('6,-32 14,-34.6 32,-34.6 40,-32 32,-29.6 14,-29.6')), '#6E4030', { depth: 1.5 }) +
      clay(curve(points('18,4 26,-1 34,4 33,12 26,15 19,12')), '#FFF3E0', { depth: 1.4 }),
    1,
    turn,
  );
