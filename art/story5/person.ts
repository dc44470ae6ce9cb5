/** All that the doctor is and wears, with the option pictures. */
import { DENSITY, type Picture, pair } from '../kit';
import type { Sleeve } from '../person/actor';
import * as body from '../person/body';
import { trouserParts } from '../person/bottoms';
import * as canvas from '../person/canvas';
import { cheeringLips, onHead, sides, softly } from '../person/canvas';
import * as eyes from '../person/eyes';
import * as head from '../person/face';
import { bareForearm, bareUpperArm, type PosedArm, poseArm, posedHand } from '../person/gestures';
import type { Side } from '../person/measures';
import { mouth } from '../person/mouth';
import { underwear } from '../person/underwear';
import * as clothes from './clothes';
import * as face from './face';
import { BROWS, EYES, MOUTH, who } from './face';
import { type ManGlasses, manGlasses } from './glasses';
import * as hair from './hair';
import * as old from './oldClothes';

const onBody = canvas.onBody(who);
const BARE = { who, nails: '#F0BE9C' };

/** His arms hang down with open hands. */
const arm = (side: Side) => poseArm(side, undefined, false, who);
export const upper = (sleeve: (arm: PosedArm) => Sleeve, side: Side) => sleeve(arm(side)).upper ?? '';
export const lower = (sleeve: (arm: PosedArm) => Sleeve, side: Side) => sleeve(arm(side)).lower ?? '';

/** Trousers in five parts; the drawing is made once. */
function legs(name: string, draw: () => string): Picture[] {
  let parts: ReturnType<typeof trouserParts> | undefined;
  const made = () => {
    parts ??= trouserParts(draw(), who);
    return parts;
  };
  return [
    onBody(`${name}_z1`, () => made().hips),
    ...sides(`${name}_`, onBody, (side) => made().thigh(side), '1'),
    ...sides(`${name}_`, onBody, (side) => made().shin(side), '2'),
  ];
}

// ---- what never changes ----

const never = [
  onHead('s5_head', () => head.head(who), DENSITY.head),
  ...sides('s5_closed_', onHead, (side) => eyes.closedLid(side, { who })),
  ...canvas.laughingLids('s5', who),
  onBody('s5_chest', () => body.chest(BARE), DENSITY.head),
  // always under clothes
  onBody('s5_ground', () => body.underFoot(BARE), DENSITY.softPatch / 2),
  onBody('s5_trunk', () => body.pelvis(BARE), DENSITY.softPatch),
  ...sides('s5_thigh_', onBody, (side) => body.thigh(side, BARE)),
  ...sides('s5_shin_', onBody, (side) => body.shin(side, BARE)),
  ...sides('s5_hand_', onBody, (side) => bareUpperArm(arm(side), BARE), '1'),
  ...sides('s5_hand_', onBody, (side) => bareForearm(arm(side), BARE) + posedHand(arm(side), BARE), '2'),
];

// ---- before the makeover, and on the way ----

/** The hand that has forgotten the mug. */
const handWithMug = () => posedHand(poseArm(1, undefined, true, who), BARE, clothes.mug(10));

/** The legs of his shorts move with the thighs. */
const shortLeg = (side: Side) => clothes.shortLeg(side, under.bottom());

const scrubs = old.scrubs();
const coat = old.doctorsCoat();
const under = underwear(who);
const before = [
  onHead('s5_face', () => face.manly() + face.maskMarks(), DENSITY.hairBehind),
  onHead('s5_face_1', () => face.manly(), DENSITY.hairBehind),
  softly('s5_queban', face.unevenSkin),
  ...sides('s5_beye', softly, (side) => face.eyeRing(side)),
  onHead('s5_beyeb', () => eyes.puffyLid(-1, who)),
  onHead('s5_beyebl', () => eyes.puffyLid(1, who)),
  onHead('s5_eyemaskrl', () => face.eyeBag(-1)),
  onHead('s5_eyemaskr', () => face.eyeBag(1)),
  onHead('s5_eyemaskrl_1', () => face.laughLines(-1)),
  onHead('s5_eyemaskr_1', () => face.laughLines(1)),
  ...sides('s5_eye', onHead, (side) => eyes.eye(side, { iris: EYES, who })),
  ...sides('s5_eyex', onHead, (side) => eyes.liner(side, {}, 'calm', who)),
  onHead('s5_eyelid', () => eyes.lid(-1, { who })),
  onHead('s5_eyelidl', () => eyes.lid(1, { who })),
  onHead('s5_eyebrowq', () => pair((side) => eyes.brow(side, 'unkempt', BROWS))),
  onHead('s5_eyebrowq_1', () => pair((side) => eyes.brow(side, 'strong', BROWS))),
  onHead('s5_mouth0', () => mouth({ mood: 'tired', colour: '#C98A70', full: who.lips, gloss: 0.1 })),
  ...cheeringLips('s5_mouth0', { colour: '#C98A70', full: who.lips, gloss: 0.1 }, mouth, 'smile'),
  onHead('s5_mouth1', () => mouth({ mood: 'smile', colour: MOUTH, full: who.lips, gloss: 0.4 })),
  onHead('s5_mouth2', () => mouth({ mood: 'laugh', colour: MOUTH, full: who.lips, gloss: 0.4 })),
  onHead('s5_clippings', () => face.clippings(), DENSITY.head),
  onHead('s5_huzi', () => hair.beard(), DENSITY.hair),
  onHead('s5_hairq_f', () => hair.overgrown.front(), DENSITY.oldHair),
  onBody('s5_hairq_b', () => hair.overgrown.back?.() ?? '', DENSITY.hairBehind),
  onHead('s5_hairj_f', () => hair.roughCut('dull').front(), DENSITY.oldHair),
  onHead('s5_hairx_f', () => hair.roughCut('clean').front(), DENSITY.oldHair),
  onHead('s5_waterhair', () => hair.roughCut('wet').front() + hair.drops(), DENSITY.hairBehind),
  onHead('s5_hat', () => hair.bearBand(), DENSITY.hairBehind),
  onHead('s5_glassesq', () => manGlasses('cracked'), DENSITY.head),
  onBody('s5_suitq_z1', () => scrubs.body()),
  ...sides('s5_suitq_', onBody, (side) => upper(coat.sleeve, side), '1'),
  onBody('s5_coat', () => coat.body()),
  onBody('s5_coatl', () => lower(coat.sleeve, -1)),
  onBody('s5_coatr', () => handWithMug() + lower(coat.sleeve, 1)),
  ...legs('s5_skirtq', () => old.oldJeans()),
  ...sides('s5_shoesq_', onBody, (side) => clothes.clog(side)),
  onBody('s5_suitm_z1', () => clothes.vest()),
  onBody('s5_skirtm_z1', () => under.bottom()),
  ...sides('s5_skirtm_', onBody, shortLeg, '1'),
  ...sides('s5_shoesm_', onBody, (side) => body.foot(side, BARE)),
];

// ---- after: the options ----

export const TOPS = [clothes.rollNeck(), clothes.seaJumper(), clothes.cordJacket()];
export const TROUSERS = [clothes.pleated, clothes.chinos, clothes.darkJeans];
export const SHOES = [clothes.loafer, clothes.deckShoe, clothes.ankleBoot];
export const GLASSES: ManGlasses[] = ['gold', 'clear', 'tortoise'];
export const HAIRSTYLES = [hair.sweptBack, hair.seaWaves, hair.softCrop];

const options = [0, 1, 2].flatMap((i) => {
  const [k, top] = [i + 1, TOPS[i]];
  return [
    onHead(`s5_hair${k}_f`, () => HAIRSTYLES[i].front(), DENSITY.hair),
    onBody(`s5_suit${k}_z1`, () => top.body()),
    onBody(`s5_suit${k}_z2`, () => top.collar()),
    onBody(`s5_suit${k}_b`, () => top.behind()),
    onBody(`s5_suit${k}_l1`, () => upper(top.sleeve, -1)),
    onBody(`s5_suit${k}_r1`, () => upper(top.sleeve, 1)),
    onBody(`s5_suit${k}_r2`, () => lower(top.sleeve, 1)),
    ...legs(`s5_skirt${k}`, TROUSERS[i]),
    ...sides(`s5_shoes${k}_`, onBody, (side) => SHOES[i](side)),
    onHead(`s5_glasses${k}`, () => manGlasses(GLASSES[i]), DENSITY.head),
  ];
});

export const personPictures: Picture[] = [...never, ...before, ...options];
