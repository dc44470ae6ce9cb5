/** All that she is and wears, part by part, under the names that the game asks for. */
import { catEyes } from '../chapter/worlds/byNight';
import { at, type Box, DENSITY, type Picture, pair } from '../kit';
import * as body from '../person/body';
import * as canvas from '../person/canvas';
import { cheeringLips, lipColour, onHead, pursedLips, sides, softly } from '../person/canvas';
import * as eyes from '../person/eyes';
import type { Hairstyle } from '../person/hair';
import { lipstick } from '../person/lipstick';
import type { Side } from '../person/measures';
import { mouth } from '../person/mouth';
import * as clothes from './clothes';
import * as face from './face';
import { MAKE_UP, wear, who } from './face';
import * as hair from './hair';

const bare = { who };
const onBody = canvas.onBody(who);

/** A hairstyle's layers: on the head, between body and head, behind the body. */
const hairstyle = (name: string, { front, middle, back }: Hairstyle, density: number = DENSITY.hair) => [
  onHead(`${name}_f`, () => front(), density),
  ...(middle ? [onBody(`${name}_z`, () => middle(), DENSITY.hairBehind)] : []),
  ...(back ? [onBody(`${name}_b`, () => back(), DENSITY.hairBehind)] : []),
];

const figure = [
  onHead('s4_head', face.head, DENSITY.head),
  ...sides('s4_closed_', onHead, (side) => eyes.closedLid(side, bare)),
  ...canvas.laughingLids('s4', who),
  onBody('s4_chest', () => body.chest(bare), DENSITY.hairBehind),
  // above the waist her tops turn with the chest, and the trunk would look out
  onBody('s4_ground', () => body.underFoot(bare), DENSITY.softPatch / 2),
  onBody('s4_trunk', () => body.pelvis(bare), DENSITY.softPatch),
  ...sides('s4_thigh_', onBody, (side) => body.thigh(side, bare)),
  ...sides('s4_shin_', onBody, (side) => body.shin(side, bare)),
  ...sides('s4_hand_', onBody, (side) => body.upperArm(side, bare), '1'),
  onBody('s4_hand_l2', () => body.handless(-1, bare)),
  onBody('s4_hand_r2', () => body.forearm(1, bare)),
  onBody('s4_handl3_1', () => body.hand(-1, bare)),
  onBody('s4_handl3_2', clothes.phoneHand),
  ...([true, false] as const).flatMap((isRested, i) => [
    onBody(`s4_legl2_${i + 1}`, () => clothes.shinMark(-1, isRested)),
    onBody(`s4_legr4_${i + 1}`, () => clothes.shinMark(1, isRested)),
    softly(`s4_eyemaskr_${i + 1}`, () => face.eyeSkin(-1, isRested)),
    softly(`s4_eyemaskrl_${i + 1}`, () => face.eyeSkin(1, isRested)),
  ]),
];

const { officeSuit } = clothes;
const before = [
  { name: 's4_cateyes', view: [-20, -12, 40, 24] as Box, density: DENSITY.head, draw: catEyes },
  onBody('s4_xl', () => clothes.suitcase()),
  onBody('s4_suitq_z1', officeSuit.body),
  onBody('s4_suitq_z2', officeSuit.badge),
  onBody('s4_suitq_l1', () => officeSuit.sleeve(-1)),
  onBody('s4_suitq_r1', () => officeSuit.sleeve(1)),
  onBody('s4_skirtq_z1', clothes.officeSkirt),
  onBody('s4_socksl_1', () => clothes.oddSock(-1)),
  onBody('s4_socksl_2', () => clothes.sockFoot(-1)),
  onBody('s4_socksr_1', () => clothes.oddSock(1)),
  onBody('s4_socksr_2', () => clothes.sockFoot(1)),
  ...sides('s4_shoesq_', onBody, clothes.officeShoe),
  onBody('s4_suitm_z1', clothes.nightTop),
  onBody('s4_skirtm_z1', clothes.nightShorts),
  ...sides('s4_shoesm_', onBody, (side) => body.foot(side, bare)),

  ...hairstyle('s4_hairq', hair.jagged, DENSITY.oldHair),
  ...hairstyle('s4_hairx', hair.wetHair, DENSITY.oldHair),
  ...hairstyle('s4_hairj', hair.extended, DENSITY.oldHair),
  onHead('s4_waterhair', hair.wetHair.drops, DENSITY.hairBehind),
  onHead('s4_hat', () => hair.damp() + hair.catTowel(), DENSITY.head),

  onHead('s4_huzi', face.lipHair),
  softly('s4_red', face.redNose),
  softly('s4_queban', face.keyboardPrint, DENSITY.head),
  onHead('s4_heit', face.pores),
  onHead('s4_face_z', face.highlighter),
  softly('s4_beyel', () => face.eyeRing(-1)),
  softly('s4_beyer', () => face.eyeRing(1)),
  onHead('s4_beyeb', () => eyes.puffyLid(-1, who)),
  onHead('s4_beyebl', () => eyes.puffyLid(1, who)),
  onHead('s4_eyebrowrq', () => pair((side) => face.brow(side, ...face.OLD_BROW))),
  onHead('s4_eyebrowrq_1', () => pair((side) => face.brow(side, ...face.NEAT_BROW))),
  ...sides('s4_eyeq_', onHead, (side) => eyes.eye(side, { iris: face.HAZEL, bright: 0.35, who })),
  ...sides('s4_eyexq_', onHead, (side) => eyes.liner(side, {}, 'calm', who)),
  ...sides('s4_eyelashlq_', onHead, (side) => eyes.lowerLashes(side, 2, who), '_b'),
  ...sides('s4_eyelidq_', onHead, (side) => eyes.lid(side, { who })),
  onHead('s4_mouthq', () => mouth({ mood: 'calm', colour: face.BARE_LIPS, gloss: 0.4, full: 0.85 })),
  ...cheeringLips('s4_mouthq', { colour: face.BARE_LIPS, gloss: 0.4, full: 0.85 }, mouth, 'smile'),
];

const chosen = [1, 2, 3].flatMap((k) => {
  const look = MAKE_UP[k - 1];
  const { top, bottom, shoe, bag, charm } = clothes.OUTFITS[k - 1];
  const { shadow, glitter } = look;
  return [
    onHead(`s4_eyebrowr${k}`, () => pair((side) => wear.brow(side, look))),
    ...sides(`s4_eye${k}_`, onHead, (side) => wear.iris(side, look)),
    ...sides(`s4_eyecolou${k}_`, softly, (side) => wear.shadow(side, look)),
    ...sides(`s4_eyelid${k}_`, onHead, (side) => wear.lid(side, look)),
    ...sides(`s4_closed${k}_`, onHead, (side) => eyes.closedLid(side, { who, shadow, glitter })),
    ...sides(`s4_eyex${k}_`, onHead, (side) => wear.liner(side, look)),
    ...sides(`s4_eyelash${k}_`, onHead, (side) => wear.lashes(side, look)),
    ...sides(`s4_eyelashl${k}_`, onHead, (side) => wear.lowerLashes(side, look), '_b'),
    ...sides(`s4_blusher${k}_`, softly, (side) => wear.blush(side, look)),
    onHead(`s4_mouth${k}`, () => wear.lips(look)),
    ...cheeringLips(`s4_mouth${k}`, { mood: look.smile, colour: look.lips }),
    // beside its place, so that its tip goes from one corner of her mouth to the other
    {
      ...lipColour(`s4_lip_${k}`, look.lips),
      view: [-60, -40, 60, 130] as Box,
      draw: () => at(-38, 26, lipstick(look.lips)),
    },
    ...hairstyle(`s4_hair${k}`, { ...hair.HAIRSTYLES[k - 1], back: hair.HAIRSTYLES[k - 1].under }),
    onBody(`s4_hair${k}_b1`, () => hair.HAIRSTYLES[k - 1].over(), DENSITY.hairBehind),
    onBody(`s4_suit${k}_z1`, top.body),
    ...sides(`s4_suit${k}_`, onBody, top.sleeve, '1'),
    ...sides(`s4_suit${k}_`, onBody, top.cuff, '2'),
    onBody(`s4_skirt${k}_z1`, bottom.front),
    onBody(`s4_skirt${k}_z2`, bottom.hem),
    ...sides(`s4_skirt${k}_`, onBody, bottom.leg, '1'),
    ...sides(`s4_shoes${k}_`, onBody, shoe),
    onBody(`s4_bag${k}`, bag),
    onBody(`s4_bag${k}_1`, charm),
  ];
});

const lips = pursedLips('s4_lips', face.BARE_LIPS, ...MAKE_UP.map((look) => look.lips));

/** In the room she looks at the moon, and it is in her eyes, too. */
const upwards = (side: Side, option: number) => {
  const { iris, pattern } = MAKE_UP[option - 1];
  return eyes.eye(side, { iris, pattern, who, gaze: [5.5, -5.5] });
};

const moonEyes: Picture[] = [1, 2, 3].flatMap((option) =>
  ([-1, 1] as const).map((side) => ({
    name: `s4_eyemoon${option}_${side < 0 ? 'l' : 'r'}`,
    density: DENSITY.body,
    view: [-150, -80, 300, 400],
    draw: () => upwards(side, option),
  })),
);

export const personPictures: Picture[] = [...figure, ...before, ...chosen, ...lips, ...moonEyes];
