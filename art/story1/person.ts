import { type Box, type Card, card, DENSITY, IRIS, LIPS, type Picture, pair } from '../kit';
import { type Bag, basket, heartBag, oldTote, pouch } from '../person/bags';
import * as body from '../person/body';
import { pleated, shorts, tornJeans, trouserParts, tulle, wideJeans } from '../person/bottoms';
import * as canvas from '../person/canvas';
import { each, lipColour, onHead, sides, softly } from '../person/canvas';
import * as eyes from '../person/eyes';
import * as face from '../person/face';
import { glasses } from '../person/glasses';
import { bob, type Hairstyle, messy, plaits, towel, underTowel, waves, wet, wetness } from '../person/hair';
import { hairPiece } from '../person/jewellery';
import { heroine } from '../person/measures';
import { mouth } from '../person/mouth';
import { sandal, slipper, sneaker, strapShoe } from '../person/shoes';
import { blouse, camisole, jacket, oldJumper, satin, type Top } from '../person/tops';

const onBody = canvas.onBody(heroine);

// ---- options of the choice tasks, 1 to 3 ----

const BROWS = [
  ['soft', '#A87048'],
  ['straight', '#5A342E'],
  ['arch', '#8A3358'],
] as const;
const LENSES = [
  { iris: IRIS.hazel, pattern: 'rays' },
  { iris: IRIS.teal, pattern: 'flower' },
  { iris: IRIS.violet, pattern: 'stars' },
] as const;
/** Cloud, outer corner, light and glitter. */
const SHADOWS = [
  ['#FF9C7E', '#E9705F', '#FFE0B0', 0],
  ['#FF7FA6', '#D0558A', '#FFD36B', 16],
  ['#A37BEB', '#7C55C4', '#F3E4FF', 22],
] as const;
const LINERS: eyes.Liner[] = [
  { width: 3.2, wing: [1.5, 0.5], colour: '#8A4A3A' },
  { width: 7, wing: [10.5, 11] },
  { width: 4.4, wing: [6.5, 6], accent: '#35D0BD' },
];
const LASHES = [
  ['soft', 2],
  ['wing', 3],
  ['doll', 6],
] as const;
const BLUSHERS = [
  ['#FF7F8C', 'round'],
  ['#FF8A5E', 'sunny'],
  ['#F0609A', 'lifted'],
] as const;
const MOUTHS = [
  { colour: LIPS[1], mood: 'calm' },
  { colour: LIPS[2], mood: 'laugh' },
  { colour: LIPS[3], mood: 'calm' },
] as const;
const HAIRSTYLES: Hairstyle[] = [waves, plaits, bob];
const TOPS: Top[] = [blouse, jacket, satin];
const SHOES = [strapShoe, sneaker, sandal];
const BAGS: Bag[] = [heartBag, basket, pouch];
const HAIR_PIECES = [hairPiece.bow, hairPiece.stars, hairPiece.pearls];
const GLASSES = ['round', 'cat', 'hearts'] as const;

// ---- what never changes ----

const figure = [
  onHead('s1_head', () => face.head(), DENSITY.head),
  ...sides('s1_closed_', onHead, (side) => eyes.closedLid(side)),
  onBody('s1_chest', () => body.chest(), DENSITY.hairBehind),
  // always under clothes
  onBody('s1_trunk', () => body.trunk(), DENSITY.softPatch),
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
  ...each(MOUTHS, (look, k) => [onHead(`s1_mouth${k}`, () => mouth(look)), lipColour(`s1_lip_${k}`, look.colour)]),
  ...each(HAIRSTYLES, ({ front, middle, back }, k) => [
    onHead(`s1_hair${k}_f`, () => front(), DENSITY.hair),
    ...(middle ? [onBody(`s1_hair${k}_z`, () => middle(), DENSITY.hairBehind)] : []),
    ...(back ? [onBody(`s1_hair${k}_b`, () => back(), DENSITY.hairBehind)] : []),
  ]),
];

const denim = trouserParts(wideJeans(), 27);
const outfit = [
  ...each(TOPS, (top, k) => [
    onBody(`s1_suit${k}_z1`, () => top.body()),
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
  ...each(GLASSES, (name, k) => [onHead(`s1_glasses${k}`, () => glasses(name), DENSITY.head)]),
];

// ---- the pictures on the option panel ----

const ROSE = '#FFD3DF';
const MINT = '#C3F0E5';
const LILAC = '#E2D3FA';
const GROUNDS = [ROSE, MINT, LILAC];

/** The viewer's right eye or the whole face, with one option on it. */
const EYE_PART: Box = [4, 108, 76, 76];
const plainEye = () => eyes.eye(1, { iris: IRIS.cocoa }) + eyes.liner(1);
const onFace = (name: string, part: Box, draw: () => string) =>
  card(name, part, () => face.head() + draw(), { full: true });
const options = (prefix: string, part: Box | readonly Box[], draw: (index: number) => string, look?: Card) =>
  [0, 1, 2].map((i) =>
    card(`${prefix}${i + 1}`, Array.isArray(part[0]) ? (part as readonly Box[])[i] : (part as Box), () => draw(i), {
      colour: GROUNDS[i],
      ...look,
    }),
  );

const cards = [
  ...BROWS.map(([style, colour], i) =>
    onFace(`s1_ui_eyebrowr_${i + 1}`, [4, 92, 76, 76], () => plainEye() + eyes.lid(1) + eyes.brow(1, style, colour)),
  ),
  ...LENSES.map((lens, i) =>
    onFace(`s1_ui_eyer_${i + 1}`, [10, 124, 60, 60], () => eyes.eye(1, lens) + eyes.lid(1) + eyes.liner(1)),
  ),
  ...SHADOWS.map(([cloud, outer, light, glitter], i) =>
    onFace(
      `s1_ui_eyecolour_${i + 1}`,
      EYE_PART,
      () => eyes.eyeShadow(1, cloud, outer, light) + plainEye() + eyes.lid(1, { colour: outer, glitter }),
    ),
  ),
  ...LINERS.map((liner, i) =>
    onFace(`s1_ui_eyexr_${i + 1}`, EYE_PART, () => plainEye() + eyes.lid(1) + eyes.liner(1, liner)),
  ),
  ...LASHES.map(([style, lower], i) =>
    onFace(
      `s1_ui_eyelashr_${i + 1}`,
      EYE_PART,
      () => plainEye() + eyes.lid(1) + eyes.lowerLashes(1, lower) + eyes.lashes(1, style),
    ),
  ),
  ...BLUSHERS.map(([colour, shape], i) =>
    onFace(
      `s1_ui_blusher_${i + 1}`,
      [-2, 130, 92, 92],
      () => eyes.blusher(1, colour, shape) + plainEye() + eyes.lid(1),
    ),
  ),
  ...MOUTHS.map((look, i) => onFace(`s1_ui_lip_${i + 1}`, [-32, 176, 64, 64], () => mouth(look))),
  ...options(
    's1_ui_hair',
    [
      [-135, -5, 270, 300],
      [-125, -5, 250, 300],
      [-130, -5, 260, 290],
    ],
    (i) => {
      const { front, middle, back } = HAIRSTYLES[i];
      const look =
        pair(
          (side) =>
            eyes.eye(side, LENSES[i]) +
            eyes.lid(side) +
            eyes.liner(side, LINERS[0]) +
            eyes.brow(side, BROWS[i][0], BROWS[i][1]),
        ) + mouth(MOUTHS[0]);
      return (back?.() ?? '') + body.chest() + (middle?.() ?? '') + face.head() + look + front();
    },
  ),
  ...options('ui_s1_suit', [-108, 268, 216, 208], (i) => pair((side) => TOPS[i].sleeve(side)) + TOPS[i].body()),
  ...options(
    'ui_s1_skirt',
    [
      [-122, 420, 244, 240],
      [-110, 426, 220, 570],
      [-135, 426, 270, 470],
    ],
    (i) => [() => pleated.lace() + pleated.skirt(), wideJeans, () => tulle.lower() + tulle.upper()][i](),
  ),
  ...options('ui_s1_shoes', [-60, 950, 152, 100], (i) => pair((side) => SHOES[i](side))),
  ...options('ui_bag_', [56, 554, 96, 108], (i) => BAGS[i].bag() + BAGS[i].charm()),
  ...options(
    'ui_s1_hairacc',
    [
      [-112, 6, 80, 80],
      [-106, 36, 62, 72],
      [-104, -18, 208, 100],
    ],
    (i) => HAIR_PIECES[i](),
  ),
  ...options('ui_s1_glasses', [-94, 112, 188, 84], (i) => glasses(GLASSES[i])),
];

/** All that the heroine of chapter 1 is and wears, with the option pictures. */
export const personPictures: Picture[] = [...figure, ...before, ...makeUp, ...outfit, ...cards];
