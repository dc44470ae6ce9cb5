/** All that she is and wears, under the names by which the chapter dresses her. */

import { at, clay, curve, DENSITY, fill, line, oval, type Picture, pair, soft } from '../kit';
import * as body from '../person/body';
import { trouserParts } from '../person/bottoms';
import * as canvas from '../person/canvas';
import { cheeringLips, lipColour, onHead, onNeck, pursedLips, sides, softly } from '../person/canvas';
import * as head from '../person/face';
import { underTowel, wet, wetness } from '../person/hair';
import { GRIP, knee } from '../person/measures';
import { mouth } from '../person/mouth';
import { points } from '../person/points';
import * as clothes from './clothes';
import * as face from './face';
import { who } from './face';
import * as hair from './hair';
import { WET } from './hair';
import { OUTFITS } from './outfits';
import { picturebook, seal } from './seal';

const each = (make: (i: number, option: number) => Picture[]) => [0, 1, 2].flatMap((i) => make(i, i + 1));

const onBody = canvas.onBody(who);
export const bare = { who, nails: '#FFB0A6' };
const { hoodie } = clothes;

/** Sofas have corners, and she doesn't put on the light. */
const plaster = (x: number, y: number) =>
  at(
    x,
    y,
    clay(curve(points('-15,-5 0,-6 15,-5 17,0 15,5 0,6 -15,5 -17,0')), '#F3B48C', { depth: 2.4 }) +
      fill('M-5 -5H5V5H-5Z', '#FFE3CC') +
      fill(oval(-11, -1, 1) + oval(-11, 2, 1) + oval(11, -1, 1) + oval(11, 2, 1), '#B97856', 0.8),
    1,
    -28,
  );
/** Light along a shin after a summer in the garden. */
const sheen = (x: number, y: number) =>
  soft(curve(points(`${x - 5},${y - 40} ${x - 2},${y} ${x - 4},${y + 44} ${x - 7},${y}`)), '#FFFFFF', 0.65, 1.8) +
  line(`M${x - 5} ${y - 18}v16`, '#FFFFFF', 1.6, 0.5);

const figure = [
  onHead('s3_head', () => head.head(who), DENSITY.head),
  ...sides('s3_closed_', onHead, (side) => face.closedLid(side)),
  ...canvas.laughingLids('s3', face.who),
  onBody('s3_chest', () => body.chest(bare), DENSITY.hairBehind),
  onBody('s3_ground', () => body.underFoot(bare), DENSITY.softPatch / 2),
  onBody('s3_trunk', () => body.pelvis(bare), DENSITY.softPatch),
  ...sides('s3_thigh_', onBody, (side) => body.thigh(side, bare)),
  ...sides('s3_hand_', onBody, (side) => body.upperArm(side, bare), '1'),
  onBody('s3_hand_l2', () => body.forearm(-1, bare)),
  onBody('s3_hand_r2', () => body.handless(1, bare)),
  onBody('s3_handl3_1', () => body.hand(1, bare, 'relaxed')),
  onBody('s3_handl3_9', () => body.hand(1, bare)),
  // shins: in new shoes, and as they come out of the pyjamas
  onBody('s3_legl2_1', () => body.shin(-1, bare) + sheen(knee(-1)[0], 880)),
  onBody('s3_legr4_1', () => body.shin(1, bare) + sheen(knee(1)[0] + 10, 880)),
  onBody('s3_legl2_2', () => body.shin(-1, bare) + plaster(-28, 812)),
  onBody('s3_legr4_2', () => body.shin(1, bare)),
];

/** It looks round corners by itself. */
const sealPicture: Picture = {
  name: 's3_seal',
  view: [-86, -80, 172, 176],
  density: DENSITY.body,
  draw: () => seal({ worn: true }),
};

// ---- before, and on the way ----

const pyjamas = trouserParts(clothes.pyjamas());
const before = [
  onBody('s3_suitq_z1', () => hoodie.body()),
  onBody('s3_suitq_z2', () => hoodie.hood()),
  ...sides('s3_suitq_', onBody, hoodie.upperSleeve, '1'),
  ...sides('s3_suitq_', onBody, hoodie.lowerSleeve, '2'),
  onBody('s3_blower', () => hoodie.seal()),
  sealPicture,
  onBody('s3_book', () => at(GRIP[0] + 14, GRIP[1] - 18, picturebook())),
  onBody('s3_skirtq_z1', () => pyjamas.hips),
  ...sides('s3_skirtq_', onBody, pyjamas.thigh, '1'),
  ...sides('s3_skirtq_', onBody, pyjamas.shin, '2'),
  ...sides('s3_shoesq_', onBody, clothes.socks),
  onBody('s3_suitm_z1', clothes.nightTop),
  onBody('s3_skirtm_z1', clothes.nightShorts),
  ...sides('s3_shoesm_', onBody, (side) => body.foot(side, bare)),

  onHead('s3_fail', face.smeared, DENSITY.head),
  onHead('s3_face_z', face.glitter),
  softly('s3_facez', face.tiredSkin),
  softly('s3_facez_1', face.unevenTone),
  onHead('s3_eyebrowq', () => face.bare.brows('worried')),
  onHead('s3_eyebrowq_1', () => face.bare.brows('plain')),
  ...sides('s3_eyeq_', onHead, face.bare.eye),
  ...sides('s3_eyelidq_', onHead, face.bare.lid),
  ...sides('s3_eyexq_', onHead, face.bare.liner),
  ...sides('s3_eyexq_1_', onHead, face.bare.badLiner),
  ...sides('s3_eyelashq_', onHead, face.bare.badLashes),
  ...sides('s3_eyelashq_', onHead, face.bare.badLowerLashes, '_b1'),
  ...sides('s3_eyelashlq_', onHead, face.bare.lowerLashes, '_b'),
  onHead('s3_mouthq', () => mouth(face.bare.lips(true))),
  onHead('s3_mouthq_1', () => mouth(face.bare.lips(false))),
  ...cheeringLips('s3_mouthq', face.bare.lips(true), mouth, 'smile'),
  ...cheeringLips('s3_mouthq_1', face.bare.lips(false), mouth, 'smile'),
  onNeck('s3_hairq_b', () => hair.curtainHair.back()),
  onHead('s3_hairq_f1', () => hair.curtainHair.front(true) + hair.paperClip(), DENSITY.oldHair),
  onHead('s3_hairq_f2', () => hair.curtainHair.front(false), DENSITY.oldHair),
  onNeck('s3_hairx_b', () => wet.back(WET)),
  onHead('s3_hairx_f1', () => wet.front(WET), DENSITY.oldHair),
  onHead('s3_hairx_f2', () => wet.strands(WET), DENSITY.hairBehind),
  onHead('s3_waterhair', wetness, DENSITY.hairBehind),
  onHead('s3_hat', () => underTowel(WET) + face.sealCap(), DENSITY.hairBehind),
];

// ---- after: the options ----

const makeUp = each((i, k) => [
  onHead(`s3_eyebrow${k}`, () => pair((side) => face.brow(side, face.BROWS[i]))),
  ...sides(`s3_eye${k}_`, onHead, (side) => face.lens(side, i)),
  ...sides(`s3_eyecolou${k}_`, softly, (side) => face.clouds(side, i)),
  ...sides(`s3_eyelid${k}_`, onHead, (side) => face.lidPaint(side, i)),
  ...sides(`s3_closed${k}_`, onHead, (side) => face.closedLid(side, i)),
  ...sides(`s3_eyex${k}_`, onHead, (side) => face.liner(side, i)),
  ...sides(`s3_eyelash${k}_`, onHead, (side) => face.lashes(side, i)),
  ...sides(`s3_eyelash${k}_`, onHead, (side) => face.lowerLashes(side, i), '_b'),
  ...sides(`s3_blusher${k}_`, onHead, face.BLUSHERS[i]),
  onHead(`s3_mouth${k}`, () => mouth(face.MOUTHS[i])),
  ...cheeringLips(`s3_mouth${k}`, face.MOUTHS[i]),
  lipColour(`s3_lip_${k}`, face.MOUTHS[i].colour),
]);

const lips = pursedLips('s3_lips', face.BARE_LIPS, ...face.MOUTHS.map(({ colour }) => colour));

const hairstyles = each((i, k) => {
  const { cut: style, ornament } = OUTFITS[i];
  return [
    onHead(`s3_hair${k}_f`, () => hair.dyeable(style.front), DENSITY.hair),
    onHead(`s3_hair${k}_f1`, style.gleam, DENSITY.oldHair),
    softly(`s3_hair${k}_fy`, style.shade),
    onNeck(`s3_hair${k}_z`, () => hair.dyeable(style.middle.under)),
    onNeck(`s3_hair${k}_z2`, () => hair.dyeable(style.middle.over)),
    onNeck(`s3_hair${k}_z1`, style.woven),
    onNeck(`s3_hair${k}_b`, () => hair.dyeable(style.back.under)),
    onNeck(`s3_hair${k}_b2`, () => hair.dyeable(style.back.over)),
    onNeck(`s3_hair${k}_b1`, style.wovenBack),
    onHead(`s3_hairacc${k}`, ornament, DENSITY.hair),
  ];
});

const outfits = each((i, k) => {
  const { dress, shoe, bag } = OUTFITS[i];
  return [
    onBody(`s3_suit${k}_z1`, dress.body),
    ...sides(`s3_suit${k}_`, onBody, dress.upperSleeve, '1'),
    ...sides(`s3_suit${k}_`, onBody, dress.lowerSleeve, '2'),
    ...sides(`s3_suit${k}_`, onBody, dress.shoulder, 'p1'),
    onBody(`s3_skirt${k}_z1`, dress.skirt),
    onBody(`s3_skirt${k}_z2`, dress.lining),
    ...sides(`s3_shoes${k}_`, onBody, shoe),
    onBody(`s3_bag${k}`, bag),
  ];
});

export const personPictures: Picture[] = [...figure, ...before, ...makeUp, ...lips, ...hairstyles, ...outfits];
