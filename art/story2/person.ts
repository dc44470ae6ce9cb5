import { DENSITY, type Picture, pair } from '../kit';
import * as body from '../person/body';
import * as canvas from '../person/canvas';
import { cheeringLips, lipColour, onHead, onNeck, ownSides, pursedLips, sides, softly } from '../person/canvas';
import * as eyes from '../person/eyes';
import * as head from '../person/face';
import { cut } from '../person/figure';
import { arm, elbow, type Side } from '../person/measures';
import * as clothes from './clothes';
import * as face from './face';
import * as hair from './hair';
import { proof, thud } from './print';

const { who } = face;

const onBody = canvas.onBody(who);

// ---- what never changes ----

const NAILS = '#EF5A45';
const bare = { who, nails: NAILS };

const figure = [
  onHead('s2_head', () => head.head(who) + face.mole(), DENSITY.head),
  ...sides('s2_closed_', onHead, (side) => eyes.closedLid(side, { who })),
  ...canvas.laughingLids('s2', who),
  ...sides('s2_eyelid_', onHead, (side) => eyes.lid(side, { who })),
  onBody('s2_chest', () => body.chest({ who })),
  onBody('s2_ground', () => body.underFoot({ who }), DENSITY.softPatch / 2),
  onBody('s2_trunk', () => body.pelvis({ who }), DENSITY.softPatch),
  // thigh and shin on both sides, named without her number
  onBody('legl1', () => body.thigh(1, { who })),
  onBody('legl2', () => body.shin(1, { who })),
  onBody('legr3', () => body.thigh(-1, { who })),
  onBody('legr4', () => body.shin(-1, { who })),
  // the foot in a shoe, and bare
  onBody('s2_legl2_1', () => body.foot(1, bare)),
  onBody('s2_legr4_1', () => body.foot(-1, bare)),
  onBody('s2_legl2_2', () => body.foot(1, { who, nails: '#E9A98C' })),
  onBody('s2_legr4_2', () => body.foot(-1, { who, nails: '#E9A98C' })),
  onBody('s2_handl1', () => body.upperArm(1, bare)),
  onBody('s2_handl2', () => body.handless(1, bare)),
  onBody('s2_handr1', () => body.upperArm(-1, bare)),
  onBody('s2_handr2', () => body.forearm(-1, bare)),
  onBody('s2_handl3_1', () => body.hand(1, bare, 'relaxed')),
  onBody('s2_handl3_9', () => body.hand(1, bare, 'closed')),
];

// ---- before the makeover, and on the way ----

const before = [
  onBody('s2_zw', clothes.burstingBag),
  onBody('s2_proof_1', clothes.wavedProof),
  onBody('s2_proof_2', clothes.readProof),
  onBody('s2_coat', clothes.khakiCoat.body),
  ...ownSides('s2_coat', onBody, clothes.khakiCoat.sleeve),
  onBody('s2_suitq_z', clothes.sack.body),
  onBody('s2_skirtq_z1', clothes.sack.skirt),
  ...ownSides('s2_shoesq_', onBody, clothes.loafer),
  onBody('s2_suitm_z', clothes.vest),
  onBody('s2_skirtm_z1', clothes.boxers),
  ...ownSides('s2_shoesm_', onBody, clothes.paperSlipper),

  onHead('hat', clothes.feltHat, DENSITY.hair),
  onHead('s2_hairq_f', () => hair.flat.front(), DENSITY.oldHair),
  onNeck('s2_hairq_z', () => hair.flat.middle?.() ?? ''),
  onHead('s2_hairx_f1', () => hair.pressed.front(), DENSITY.oldHair),
  onNeck('s2_hairx_b', () => hair.pressed.back?.() ?? ''),
  onHead('s2_waterhair', hair.wetness, DENSITY.hairBehind),
  onHead('s2_hat', hair.turban, DENSITY.hair),

  onHead('s2_faceb', face.bump, DENSITY.softPatch * 1.5),
  softly('s2_facez', face.blotches),
  onHead('s2_face_z', face.inkCheek),
  onHead('s2_queban', face.unevenSkin, DENSITY.oldHair),
  softly('s2_beyel', () => head.eyeRing(-1, who.skin)),
  softly('s2_beyer', () => head.eyeRing(1, who.skin)),
  onHead('s2_beyeb', () => eyes.puffyLid(-1, who)),
  onHead('s2_beyebl', () => eyes.puffyLid(1, who)),
  ...sides('s2_eyeq_', onHead, (side) => eyes.eye(side, { iris: face.OWN_IRIS, who, bright: 0.35 })),
  ...sides('s2_eyexq_', onHead, (side) => eyes.liner(side, {}, 'calm', who)),
  ...sides('s2_eyelashlq_', onHead, (side) => eyes.lowerLashes(side, 2, who), '_b'),
  onHead('s2_eyebrowq', () => pair((side) => eyes.brow(side, 'bushy', face.BROW))),
  onHead('s2_mouthq', () => face.lips({ mood: 'calm', colour: '#B0644C', gloss: 0.35 })),
  ...cheeringLips('s2_mouthq', { colour: '#B0644C', gloss: 0.35 }, face.lips, 'smile'),
];

// ---- the options ----

const makeUp = face.MAKE_UP.flatMap((look, i) => {
  const k = i + 1;
  const { shadow, lid, lashes } = look;
  return [
    onHead(`s2_eyebrow${k}`, () => pair((side) => eyes.brow(side, ...look.brows))),
    ...sides(`s2_eye${k}_`, onHead, (side) => eyes.eye(side, { ...look.lens, who })),
    ...sides(
      `s2_eyecolou${k}_`,
      (name, draw) => onHead(name, draw, DENSITY.oldHair),
      (side) => eyes.eyeShadow(side, ...shadow, 'calm', who) + eyes.lid(side, { who, ...lid }),
    ),
    ...sides(`s2_closed${k}_`, onHead, (side) => eyes.closedLid(side, { who, shadow, glitter: lid.glitter })),
    ...sides(`s2_eyex${k}_`, onHead, (side) => eyes.liner(side, look.liner, 'calm', who)),
    ...sides(`s2_eyelash${k}_`, onHead, (side) => eyes.lashes(side, lashes[0], 'calm', who)),
    ...sides(`s2_eyelashl${k}_`, onHead, (side) => eyes.lowerLashes(side, lashes[1], who), '_b'),
    ...sides(`s2_blusher${k}_`, softly, (side) => eyes.blusher(side, ...look.blush)),
    onHead(`s2_mouth${k}`, () => face.lips(look.mouth)),
    ...cheeringLips(`s2_mouth${k}`, look.mouth, face.lips),
    lipColour(`s2_lip_${k}`, look.mouth.colour),
  ];
});

const lips = pursedLips('s2_lips', '#B0644C', ...face.MAKE_UP.map(({ mouth }) => mouth.colour));

/** Pale, for the dye; f1 and fy keep their own colours. */
const hairstyles = hair.HAIRSTYLES.flatMap(({ front, middle, back, gleam, ornament }, i) => [
  onHead(`s2_hair${i + 1}_f`, () => front(), DENSITY.hair),
  onNeck(`s2_hair${i + 1}_z`, () => middle()),
  onNeck(`s2_hair${i + 1}_b`, () => back()),
  onHead(`s2_hair${i + 1}_f1`, ornament, DENSITY.hair),
  onHead(`s2_hair${i + 1}fy`, gleam, DENSITY.softPatch),
]);

/** A sleeve that turns at the elbow; `width` is half its own there. `held` comes along with its lower part. */
const halves = (name: string, draw: (side: Side) => string, width: number, held = (_: Side) => '') => [
  ...ownSides(name, onBody, (side) => cut(draw(side), elbow(side), arm(side)[1], width), '1'),
  ...ownSides(name, onBody, (side) => held(side) + cut(draw(side), elbow(side), arm(side)[4], width), '2'),
];
/** Under the trench coat her free arm is hidden, so the sleeve brings the hand. */
const freeHand = (side: Side) => (side < 0 ? body.hand(side, bare) : '');

const outfit = [
  onBody('s2_suit1_z', () => clothes.frontPage.body() + clothes.frontPage.over()),
  ...ownSides('s2_suit1_', onBody, clothes.armlet, '1'),
  ...ownSides('s2_suit1_', onBody, clothes.bangles, '2'),
  onBody('s2_suit2_z', clothes.trench.body),
  ...halves('s2_suit2_', clothes.trench.sleeve, 21, freeHand),
  onBody('s2_suit3_z', () => clothes.balloonBlouse.body() + clothes.balloonBlouse.over()),
  ...halves('s2_suit3_', clothes.balloonBlouse.sleeve, 34),
  ...clothes.SKIRTS.flatMap(({ upper, hem, back }, i) => [
    onBody(`s2_skirt${i + 1}_z1`, upper),
    onBody(`s2_skirt${i + 1}_z2`, hem),
    onBody(`s2_skirt${i + 1}_b`, back, DENSITY.softPatch),
  ]),
  ...clothes.SHOES.flatMap((shoe, i) => ownSides(`s2_shoes${i + 1}_`, onBody, shoe)),
  ...clothes.BAGS.map((bag, i) => onBody(`s2_bag${i + 1}`, bag)),
];

/** She has met the glass door, and her proofs come back without her. */
const thudPicture: Picture = {
  name: 's2_thud',
  density: DENSITY.body,
  view: [-230, -210, 400, 460],
  draw: () =>
    proof(-138, -112, 74, -34, 2) +
    proof(-168, 48, 78, 22, 5) +
    proof(-74, 168, 70, -12, 3) +
    proof(30, -146, 66, 18, 4) +
    thud(112),
};

/** All that the editor is and wears; jewellery is everybody's. */
export const personPictures: Picture[] = [
  ...figure,
  ...before,
  ...makeUp,
  ...lips,
  ...hairstyles,
  ...outfit,
  thudPicture,
];
