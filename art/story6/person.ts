/** The fallen supermodel: long neck, narrow chin, cool eyes, platinum hair. */
import { blur, clay, clip, curve, DENSITY, fill, glow, line, oval, type Picture, pair, text } from '../kit';
import * as body from '../person/body';
import * as canvas from '../person/canvas';
import { cheeringLips, each, onHead, onNeck, pursedLips, sides, softly } from '../person/canvas';
import * as eyes from '../person/eyes';
import { head, headShape } from '../person/face';
import { type Hairstyle, wetness } from '../person/hair';
import { knee, type Side } from '../person/measures';
import { mouth } from '../person/mouth';
import { points } from '../person/points';
import { NAILS, OUTFITS, type Outfit, robe, silk } from './clothes';
import { clottedLashes, criedMakeUp, eyeRing, popcornSalt, redPatches, who } from './face';
import { clawClip, hollywood, nape, piled, pixie, sleek, slicked, turban } from './hair';
import { LIPS } from './tools';

const onBody = canvas.onBody(who);
export const bare = { who, nails: NAILS };
/** Her face is so narrow that a red cheek would glow beside it. */
const withinFace = (markup: string) => clip(headShape(who), markup);

// ---- options: champagne, emerald, midnight ----

export const BROWS = [
  ['soft', '#C79A5E'],
  ['film', '#8A4F34'],
  ['straight', '#5E4C50'],
] as const;
export const LENSES = [
  { iris: '#B3B4D4', pattern: 'rays' },
  { iris: '#1FA468', pattern: 'flower' },
  { iris: '#4FB7F2', pattern: 'stars' },
] as const;
/** Cloud, outer corner, light and glitter. */
export const SHADOWS = [
  ['#F6B35C', '#C9783C', '#FFF3C4', 26],
  ['#35B98C', '#147A62', '#D9FFE9', 12],
  ['#7C8FF2', '#454FB4', '#E6F0FF', 20],
] as const;
export const LINERS: eyes.Liner[] = [
  { width: 4, wing: [4, 3], colour: '#5E3428' },
  { width: 5.2, wing: [11, 11], accent: '#27D79C' },
  { width: 6.4, wing: [7, 4], colour: '#262A66', accent: '#BFE0FF' },
];
export const LASHES = [
  ['soft', 3],
  ['wing', 4],
  ['doll', 7],
] as const;
export const BLUSHERS = [
  ['#FF8A4E', 'sunny'],
  ['#E8466C', 'lifted'],
  ['#FF72B6', 'round'],
] as const;
export const MOUTHS = [
  { colour: LIPS[0], mood: 'smile' },
  { colour: LIPS[1], mood: 'confident' },
  { colour: LIPS[2], mood: 'laugh' },
] as const;
export const HAIRSTYLES: Required<Pick<Hairstyle, 'front' | 'back'>>[] & Hairstyle[] = [
  { ...sleek, back: sleek.back! },
  { ...hollywood, back: hollywood.back! },
  { ...pixie, back: nape },
];

// ---- what never changes ----

export const ownIris = { iris: '#6F9FB4', who };
const plaster = (side: Side) => {
  const [x, y] = knee(side, who);
  return side < 0
    ? `<g transform="translate(${x + 2} ${y + 38}) rotate(-24) scale(1.25 1.4)">${fill('M-15 -6H15Q20 0 15 6H-15Q-20 0 -15 -6Z', '#F59AA8')}${fill('M-6 -6H6V6H-6Z', '#FFDDE2')}${line('M-12 -2V2M12 -2V2', '#FFFFFF', 1.8)}</g>`
    : glow(x - 3, y + 8, 13, '#9A6CA0', 0.4, 10) + glow(x + 4, y + 58, 8, '#9A6CA0', 0.34, 7);
};
/** Cared for, and with light down the long bone. */
const gleam = (side: Side) => {
  const [x, y] = knee(side, who);
  return blur(fill(oval(x - 5, y + 74, 3.4, 52), '#FFFDF6'), 2.4, 0.5);
};
export const WAIST = who.frame.waist[1];
const BARE_LIPS = '#EBA898';

const figure = [
  onHead('s6_face', () => head(who), DENSITY.head),
  ...sides('s6_closed_', onHead, (side) => eyes.closedLid(side, { who })),
  ...canvas.laughingLids('s6', who),
  onHead('s6_eyemaskrl', () => eyes.lid(-1, { who })),
  onHead('s6_eyemaskr', () => eyes.lid(1, { who })),
  onBody('s6_chest', () => body.chest(bare), DENSITY.hairBehind),
  onBody('s6_ground', () => body.underFoot(bare), DENSITY.softPatch / 2),
  onBody('s6_trunk', () => body.pelvis(bare), DENSITY.softPatch),
  ...sides('s6_thigh_', onBody, (side) => body.thigh(side, bare)),
  onBody('s6_legl2_1', () => body.shin(-1, bare) + gleam(-1)),
  onBody('s6_legr4_1', () => body.shin(1, bare) + gleam(1)),
  onBody('s6_legl2_2', () => body.shin(-1, bare) + plaster(-1)),
  onBody('s6_legr4_2', () => body.shin(1, bare) + plaster(1)),
  ...sides('s6_hand_', onBody, (side) => body.upperArm(side, bare), '1'),
  onBody('s6_hand_l2', () => body.handless(-1, bare)),
  onBody('s6_hand_r2', () => body.forearm(1, bare)),
  onBody('s6_handl3_1', () => body.hand(-1, bare)),
];

// ---- before the makeover, and on the way ----

const worn = (name: string, { top, over, upperSleeve, lowerSleeve, strapless }: Outfit) => [
  onBody(`${name}_z1`, () => (strapless ? body.chest(bare) : '') + top()),
  ...(over ? [onBody(`${name}_z2`, over)] : []),
  ...sides(`${name}_`, onBody, upperSleeve, '1'),
  ...sides(`${name}_`, onBody, lowerSleeve, '2'),
];
const lower = (name: string, { skirt, hem, back }: Outfit) => [
  onBody(`${name}_z1`, skirt),
  onBody(`${name}_z2`, hem),
  ...(back ? [onBody(`${name}_b`, back, DENSITY.hairBehind)] : []),
];

const before = [
  ...worn('s6_suitq', robe),
  ...lower('s6_skirtq', robe),
  ...sides('s6_shoesq_', onBody, (side) => robe.shoe(side)),
  onBody('s6_suitm_z1', () => silk.top()),
  onBody('s6_skirtm_z1', () => silk.shorts()),
  ...sides('s6_shoesm_', onBody, (side) => body.foot(side, bare)),

  softly('s6_queban', () => withinFace(redPatches())),
  softly('s6_beyel', () => eyeRing(-1)),
  softly('s6_beyer', () => eyeRing(1)),
  onHead('s6_zhuang', criedMakeUp, DENSITY.hair),
  onHead('s6_face_z', popcornSalt),
  ...sides('s6_eyeq_', onHead, (side) => eyes.eye(side, { ...ownIris, bright: 0.4 })),
  ...sides('s6_eyexq_', onHead, (side) => eyes.liner(side, {}, 'calm', who)),
  ...sides('s6_eyelashq_1_', onHead, clottedLashes),
  ...sides('s6_eyelashq_1_', onHead, (side) => eyes.lowerLashes(side, 6, who), '_b'),
  ...sides('s6_eyelashlq_', onHead, (side) => eyes.lowerLashes(side, 2, who), '_b'),
  onHead('s6_eyebrowq', () => pair((side) => eyes.brow(side, 'plain', '#B4905F'))),
  onHead('s6_mouthq', () => mouth({ mood: 'tired', colour: '#B8485E', gloss: 0.3 })),
  onHead('s6_mouthq_1', () => mouth({ mood: 'calm', colour: BARE_LIPS, gloss: 0.4 })),
  ...cheeringLips('s6_mouthq', { colour: '#B8485E', gloss: 0.3 }, mouth, 'smile'),
  ...cheeringLips('s6_mouthq_1', { colour: BARE_LIPS, gloss: 0.4 }, mouth, 'smile'),
  onHead('s6_hairacc_1', () => clawClip(), DENSITY.hair),
  onHead('s6_hairq_f', () => piled.front(), DENSITY.oldHair),
  onHead('s6_hairx_f1', () => slicked.front(), DENSITY.oldHair),
  onNeck('s6_hairx_b', () => slicked.back()),
  onHead('s6_waterhair', () => wetness(), DENSITY.hairBehind),
  onHead('s6_hat', () => turban(), DENSITY.hair),
];

// ---- after: the options ----

const makeUp = [
  ...each(BROWS, ([style, colour], k) => [
    onHead(`s6_eyebrow${k}`, () => pair((side) => eyes.brow(side, style, colour))),
  ]),
  ...each(LENSES, (lens, k) => sides(`s6_eye${k}_`, onHead, (side) => eyes.eye(side, { ...lens, who }))),
  ...each(SHADOWS, ([cloud, outer, light, glitter], k) => [
    ...sides(
      `s6_eyecolou${k}_`,
      onHead,
      (side) =>
        eyes.eyeShadow(side, cloud, outer, light, 'calm', who) + eyes.lid(side, { who, colour: outer, glitter }),
    ),
    ...sides(`s6_closed${k}_`, onHead, (side) => eyes.closedLid(side, { who, shadow: [cloud, outer, light], glitter })),
  ]),
  ...each(LINERS, (liner, k) => sides(`s6_eyex${k}_`, onHead, (side) => eyes.liner(side, liner, 'calm', who))),
  ...each(LASHES, ([style, lowerCount], k) => [
    ...sides(`s6_eyelash${k}_`, onHead, (side) => eyes.lashes(side, style, 'calm', who)),
    ...sides(`s6_eyelashl${k}_`, onHead, (side) => eyes.lowerLashes(side, lowerCount, who), '_b'),
  ]),
  ...each(BLUSHERS, ([colour, shape], k) =>
    sides(`s6_blusher${k}_`, softly, (side) => withinFace(eyes.blusher(side, colour, shape))),
  ),
  ...each(MOUTHS, (look, k) => [onHead(`s6_mouth${k}`, () => mouth(look)), ...cheeringLips(`s6_mouth${k}`, look)]),
  ...pursedLips('s6_lips', BARE_LIPS, ...LIPS),
  ...each(HAIRSTYLES, ({ front, middle, back }, k) => [
    onHead(`s6_hair${k}_f`, () => front(), DENSITY.hair),
    onNeck(`s6_hair${k}_b`, () => back!()),
    ...(middle ? [onNeck(`s6_hair${k}_z`, () => middle())] : []),
  ]),
];

const outfit = each(OUTFITS, (clothes, k) => [
  ...worn(`s6_suit${k}`, clothes),
  ...lower(`s6_skirt${k}`, clothes),
  ...sides(`s6_shoes${k}_`, onBody, (side) => clothes.shoe(side)),
]);

/** What her slipper says when she has walked off. */
const squeak: Picture = {
  name: 's6_squeak',
  density: DENSITY.body,
  view: [-150, -110, 300, 220],
  draw() {
    const bubble = curve(points('-118,0 -96,-58 -20,-78 70,-70 118,-24 112,36 50,72 -40,72 -100,44'));
    return (
      line(bubble, '#FFFBF2', 16) +
      clay(bubble, '#F58FA0', { depth: 8 }) +
      text(-74, 2, '吱', { size: 74, weight: 900, colour: '#FFFBF2' }) +
      fill('M-29 6H111V17H-29Z', '#FFFBF2')
    );
  },
};

/** All that the heroine of chapter 6 is and wears. */
export const personPictures: Picture[] = [...figure, ...before, ...makeUp, ...outfit, squeak];
