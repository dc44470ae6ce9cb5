/** The heroine of chapter 1 in dialogues and albums: an illustrator who forgot the mirror. */

import { HAIR, IRIS, LIPS, type Picture, pair } from '../kit';
import type { Acting, Look } from '../person/actor';
import { pleated, shorts, tornJeans } from '../person/bottoms';
import { shortSleeve, wornJumper } from '../person/clothes';
import * as eyes from '../person/eyes';
import * as face from '../person/face';
import { glasses } from '../person/glasses';
import { messy, towel, underTowel, waves } from '../person/hair';
import { earrings, hairPiece, necklace } from '../person/jewellery';
import { type Subject, storyPortraits } from '../person/portraits';
import { signs } from '../person/signs';
import { blouse, camisole } from '../person/tops';
import { BLEMISHES } from './skeletons';

/** All that the care tasks will take away. */
const neglect = [
  face.freckles(),
  face.smudges(),
  pair((side) => face.eyeRing(side)),
  face.blackheads(),
  face.pimples(BLEMISHES),
].join('');

const before: Look = {
  hair: messy(0),
  iris: IRIS.cocoa,
  lips: LIPS[0],
  brows: 'bushy',
  browColour: '#76543F',
  marks: neglect,
  extras: hairPiece.pencilAndPeg() + glasses('taped'),
  clothes: { ...wornJumper(), bottom: tornJeans() },
};
/** What most players choose for her: the first option everywhere. */
const after: Look = {
  hair: waves,
  hairColour: HAIR.caramel,
  iris: IRIS.hazel,
  lips: LIPS[1],
  brows: 'soft',
  browColour: '#A87048',
  shadow: ['#FF9C7E', '#E9705F', '#FFE0B0'],
  lashes: 'soft',
  blush: '#FF7F8C',
  extras: earrings(1) + hairPiece.bow() + glasses('round'),
  clothes: { body: blouse.body(), sleeve: shortSleeve(blouse), bottom: pleated.skirt(), over: necklace(1) },
};
export const subject: Subject = { before, after };

/** Washed, with her hair under a towel; the care of her skin is still to come. */
const washed: Look = {
  ...before,
  hair: { front: () => underTowel() + towel() },
  extras: '',
  clothes: { body: camisole(), bottom: shorts() },
};
const fresh: Look = { ...washed, brows: after.brows, lashes: 'soft', blush: '#FF9DA6', marks: '' };

const shy: Acting = { eyes: 'worried', mouth: 'doubtful', gaze: [-3, 4], arms: ['clasp', 'clasp'], tilt: -6, sink: 6 };
const touched: Acting = {
  eyes: 'worried',
  mouth: 'calm',
  gaze: [-2, 0],
  arms: ['heart', undefined],
  tilt: -5,
  signs: signs.tears(),
};
const overjoyed: Acting = {
  eyes: 'surprised',
  mouth: 'laugh',
  arms: ['cheek', 'cheek'],
  sink: 3,
  signs: signs.sparks(),
};
const radiant: Acting = { eyes: 'happy', mouth: 'laugh', gaze: [-2, 0], arms: ['wave', 'hip'], tilt: -4 };

export const portraits: Picture[] = storyPortraits(1, {
  emo1: [before, shy],
  emo2: [{ ...washed, extras: glasses('taped') }, touched],
  // without the glasses everybody sees how tired her eyes are
  emo2_1: [
    { ...washed, extras: pair((side) => eyes.puffyLid(side)) },
    { ...touched, eyes: 'tired', brows: 'worried' },
  ],
  emo3: [fresh, overjoyed],
  emo4: [after, radiant],
});
