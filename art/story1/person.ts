import { clip, DENSITY, IRIS, LIPS, type Picture, pair } from '../kit';
import { type Bag, basket, heartBag, oldTote, pouch } from '../person/bags';
import * as body from '../person/body';
import { pleated, shorts, tornJeans, trouserParts, tulle, wideJeans } from '../person/bottoms';
import * as canvas from '../person/canvas';
import { cheeringLips, each, lipColour, onHead, pursedLips, sides, softly } from '../person/canvas';
import * as eyes from '../person/eyes';
import * as face from '../person/face';
import { glasses, lenses, temples } from '../person/glasses';
import { bob, type Hairstyle, messy, plaits, towel, underTowel, waves, wet, wetness } from '../person/hair';
import { hairPiece } from '../person/jewellery';
import { heroine } from '../person/measures';
import { mouth } from '../person/mouth';
import { sandal, slipper, sneaker, strapShoe } from '../person/shoes';
import { blouse, camisole, jacket, oldJumper, satin, type Top } from '../person/tops';

const onBody = canvas.onBody(heroine);

// ---- options of the choice tasks, 1 to 3 ----

export const BROWS = [
  ['soft', '#A87048'],
  ['straight', '#5A342E'],
  ['arch', '#8A3358'],
] as const;
export const LENSES = [
  { iris: IRIS.hazel, pattern: 'rays' },
  { iris: IRIS.teal, pattern: 'flower' },
  { iris: IRIS.violet, pattern: 'stars' },
] as const;
/** Cloud, outer corner, light and glitter. */
export const SHADOWS = [
  ['#FF9C7E', '#E9705F', '#FFE0B0', 0],
  ['#FF7FA6', '#D0558A', '#FFD36B', 16],
  ['#A37BEB', '#7C55C4', '#F3E4FF', 22],
] as const;
export const LINERS: eyes.Liner[] = [
  { width: 3.2, wing: [1.5, 0.5], colour: '#8A4A3A' },
  { width: 7, wing: [10.5, 11] },
  { width: 4.4, wing: [6.5, 6], accent: '#35D0BD' },
];
export const LASHES = [
  ['soft', 2],
  ['wing', 3],
  ['doll', 6],
] as const;
export const BLUSHERS = [
  ['#FF7F8C', 'round'],
  ['#FF8A5E', 'sunny'],
  ['#F0609A', 'lifted'],
] as const;
export const MOUTHS = [
  { colour: LIPS[1], mood: 'smile' },
  { colour: LIPS[2], mood: 'laugh' },
  { colour: LIPS[3], mood: 'smile' },
] as const;
export const HAIRSTYLES: Hairstyle[] = [waves, plaits, bob];
export const TOPS: Top[] = [blouse, jacket, satin];
export const SHOES = [strapShoe, sneaker, sandal];
export const BAGS: Bag[] = [heartBag, basket, pouch];
export const HAIR_PIECES = [hairPiece.bow, hairPiece.stars, hairPiece.pearls];
export const GLASSES = ['round', 'cat', 'hearts'] as const;

// ---- what never changes ----

const figure = [
  onHead('s1_head', () => face.head(), DENSITY.head),
  ...sides('s1_closed_', onHead, (side) => eyes.closedLid(side)),
  ...canvas.laughingLids('s1'),
  onBody('s1_chest', () => body.chest(), DENSITY.hairBehind),
  // always under clothes
  onBody('s1_ground', () => body.underFoot(), DENSITY.softPatch / 2),
  onBody('s1_trunk', () => body.pelvis(), DENSITY.softPatch),
  ...sides('s1_thigh_', onBody, (side) => body.thigh(side)),
  ...sides('s1_shin_', onBody, (side) => body.shin(side)),
  ...sides('s1_hand_', onBody, (side) => body.upperArm(side), '1'),
  ...sides('s1_hand_', onBody, (side) => body.forearm(side), '2'),
];

// ---- before the makeover, and on the way ----

const BARE_LIPS = LIPS[0];
const jeans = trouserParts(tornJeans());
const before = [
  onBody('s1_bagq', () => oldTote()),
  onBody('s1_suitq_z1', () => oldJumper.body()),
  onBody('s1_suitq_z2', () => oldJumper.collar()),
  ...sides('s1_suitq_', onBody, (side) => oldJumper.upperSleeve(side), '1'),
  ...sides('s1_suitq_', onBody, (side) => oldJumper.lowerSleeve(side), '2'),
  onBody('s1_skirtq_z1', () => jeans.hips),
  ...sides('s1_skirtq_', onBody, jeans.thigh, '1'),
  ...sides('s1_skirtq_', onBody, jeans.shin, '2'),
  ...sides('s1_shoesq_', onBody, (side) => slipper(side)),
  onBody('s1_suitm_z1', () => camisole()),
  onBody('s1_skirtm_z1', () => shorts()),
  ...sides('s1_shoesm_', onBody, (side) => body.foot(side)),

  onHead('s1_queban', () => face.freckles(), DENSITY.softPatch),
  onHead('s1_face_z', () => face.smudges()),
  onHead('s1_heit', () => face.blackheads()),
  onHead('s1_beyel', () => face.eyeRing(-1), DENSITY.softPatch),
  onHead('s1_beyer', () => face.eyeRing(1), DENSITY.softPatch),
  ...sides('s1_beyeb_', onHead, (side) => eyes.puffyLid(side)),
  ...sides('s1_eyeq_', onHead, (side) => eyes.eye(side, { iris: IRIS.cocoa, bright: 0.35 })),
  ...sides('s1_eyelidq_', onHead, (side) => eyes.lid(side)),
  ...sides('s1_eyexq_', onHead, (side) => eyes.liner(side)),
  ...sides('s1_eyelashlq_', onHead, (side) => eyes.lowerLashes(side, 2), '_b'),
  onHead('s1_eyebrowq', () => pair((side) => eyes.brow(side, 'bushy', '#76543F'))),
  onHead('s1_eyebrowq_1', () => pair((side) => eyes.brow(side, 'plain', '#7D5A46'))),
  onHead('s1_mouth_q', () => mouth({ mood: 'tired', colour: BARE_LIPS, gloss: 0.4 })),
  ...cheeringLips('s1_mouth_q', { colour: BARE_LIPS, gloss: 0.4 }, mouth, 'smile'),
  onHead('s1_glassesq', () => glasses('taped'), DENSITY.head),
  onHead('s1_hairaccq', () => hairPiece.pencilAndPeg(), DENSITY.hair),
  ...([0, 1, 2, 3] as const).map(
    (
      grown, // the two stages between are seen for half a second each
    ) => onHead(`s1_hairq_f${grown + 1}`, () => messy(grown).front(), grown % 3 ? DENSITY.softPatch : DENSITY.oldHair),
  ),
  onBody('s1_hairq_b', () => messy(0).back?.() ?? '', DENSITY.hairBehind),
  onHead('s1_hairx_f1', () => wet.front(), DENSITY.oldHair),
  onHead('s1_hairx_f2', () => wet.strands(), DENSITY.hairBehind),
  onBody('s1_hairx_b', () => wet.back(), DENSITY.hairBehind),
  onHead('s1_waterhair', () => wetness(), DENSITY.hairBehind),
  onHead('s1_hat', () => underTowel() + towel(), DENSITY.hairBehind),
];

// ---- after: the options ----

const makeUp = [
  ...each(BROWS, ([style, colour], k) => [
    onHead(`s1_eyebrow${k}`, () => pair((side) => eyes.brow(side, style, colour))),
  ]),
  ...each(LENSES, (lens, k) => sides(`s1_eye${k}_`, onHead, (side) => eyes.eye(side, lens))),
  ...each(SHADOWS, ([cloud, outer, light, glitter], k) => [
    ...sides(`s1_eyecolou${k}_`, softly, (side) => eyes.eyeShadow(side, cloud, outer, light)),
    ...sides(`s1_eyelid${k}_`, onHead, (side) => eyes.lid(side, { colour: outer, glitter })),
    ...sides(`s1_closed${k}_`, onHead, (side) => eyes.closedLid(side, { shadow: [cloud, outer, light], glitter })),
  ]),
  ...each(LINERS, (liner, k) => sides(`s1_eyex${k}_`, onHead, (side) => eyes.liner(side, liner))),
  ...each(LASHES, ([style, lower], k) => [
    ...sides(`s1_eyelash${k}_`, onHead, (side) => eyes.lashes(side, style)),
    ...sides(`s1_eyelashl${k}_`, onHead, (side) => eyes.lowerLashes(side, lower), '_b'),
  ]),
  ...each(BLUSHERS, ([colour, shape], k) =>
    sides(`s1_blusher${k}_`, softly, (side) => eyes.blusher(side, colour, shape)),
  ),
  ...each(MOUTHS, (look, k) => [
    onHead(`s1_mouth${k}`, () => mouth(look)),
    ...cheeringLips(`s1_mouth${k}`, look),
    lipColour(`s1_lip_${k}`, look.colour),
  ]),
  ...pursedLips('s1_lips', BARE_LIPS, ...MOUTHS.map(({ colour }) => colour)),
  ...each(HAIRSTYLES, ({ front, middle, back }, k) => [
    onHead(`s1_hair${k}_f`, () => front(), DENSITY.hair),
    ...(middle ? [onBody(`s1_hair${k}_z`, () => middle(), DENSITY.hairBehind)] : []),
    ...(back ? [onBody(`s1_hair${k}_b`, () => back(), DENSITY.hairBehind)] : []),
  ]),
];

const denim = trouserParts(wideJeans());
const outfit = [
  ...each(TOPS, (top, k) => [
    onBody(`s1_suit${k}_z1`, () => (top.neckline ? clip(top.neckline, body.chest()) : '') + top.body()),
    ...sides(`s1_suit${k}_`, onBody, (side) => top.sleeve(side), '1'),
  ]),
  onBody('s1_skirt1_z1', () => pleated.skirt()),
  onBody('s1_skirt1_z2', () => pleated.lace()),
  onBody('s1_skirt2_z1', () => denim.hips),
  ...sides('s1_skirt2_', onBody, denim.thigh, '1'),
  ...sides('s1_skirt2_', onBody, denim.shin, '2'),
  onBody('s1_skirt3_z1', () => tulle.upper()),
  onBody('s1_skirt3_z2', () => tulle.lower()),
  ...each(SHOES, (shoe, k) => sides(`s1_shoes${k}_`, onBody, (side) => shoe(side))),
  ...each(BAGS, (bag, k) => [onBody(`s1_bag${k}`, () => bag.bag()), onBody(`s1_bag${k}_1`, () => bag.charm())]),
  ...each(HAIR_PIECES, (piece, k) => [onHead(`s1_hairacc${k}`, () => piece(), DENSITY.hair)]),
  ...each(GLASSES, (name, k) => [
    onHead(`s1_glasses${k}`, () => lenses(name), DENSITY.head),
    onHead(`s1_temples${k}`, () => temples(name), DENSITY.hair),
  ]),
];

/** All that the heroine of chapter 1 is and wears. */
export const personPictures: Picture[] = [...figure, ...before, ...makeUp, ...outfit];
