/** The florist in pieces: all that the game puts on her, named as it asks for them. On the body `l` is her own left, where
 *  she holds things; on the head it is the viewer's. */
import { at, clay, clip, DENSITY, define, fill, linAt, line, oval, type Picture, pair, soft } from '../kit';
import * as body from '../person/body';
import * as canvas from '../person/canvas';
import { each, lipColour, onHead, ownSides, pursedLips, sides, softly } from '../person/canvas';
import * as eyes from '../person/eyes';
import { heroine, type Side, wrist } from '../person/measures';
import { mouth } from '../person/mouth';
import * as clothes from './clothes';
import * as face from './face';
import { who } from './face';
import * as hair from './hair';
import { plasticPlant, realFlower } from './home/before';
import * as old from './oldClothes';

const onBody = canvas.onBody(who);
/** What the hand holds keeps its own width. */
const beside = canvas.onBody(heroine);

const count = (to: number) => Array.from({ length: to }, (_, i) => i + 1);

// ---- her body ----

const NAILS = '#F4A79A';

/** Thorns and table edges leave their marks on her shins. */
const scratched = (side: Side) => {
  const x = side < 0 ? -27 : 49;
  const plaster = at(
    44,
    786,
    clay('M-10 -6H10Q15 0 10 6H-10Q-15 0 -10 -6Z', '#F4C79A', { depth: 2 }) + fill('M-5 -5H5V5H-5Z', '#FFF0DC'),
    1,
    -24,
  );
  return (
    body.shin(side, { who }) +
    line(`M${x - 9} 812L${x + 4} 818M${x - 7} 820L${x + 8} 827M${x - 2} 846L${x + 7} 842`, '#C2503F', 2, 0.75) +
    (side > 0 ? plaster : '')
  );
};
const smoothShin = (side: Side) =>
  body.shin(side, { who }) + soft(oval(side < 0 ? -32 : 42, 826, 3.4, 34), '#FFF3E4', 0.5, 2.4);

/** Before the flowers that hang from a raised hand. It melts into that hand, which lies behind it. */
function forearmInFront(side: Side) {
  const end = wrist(side, who)[1];
  const fading = linAt(['#FFFFFF', '#000000'], 0, end + 3, 0, end + 9);
  const mask = define(
    `<mask id="@" maskUnits="userSpaceOnUse" x="-200" y="380" width="400" height="220">${fill('M-200 380H200V600H-200Z', fading)}</mask>`,
  );
  return `<g mask="url(#${mask})">${body.handless(side, { who })}</g>`;
}

const figure: Picture[] = [
  { name: 's7_plant', view: [-130, -280, 260, 300], density: DENSITY.building, draw: plasticPlant },
  { name: 's7_flower', view: [-74, -310, 148, 314], density: DENSITY.building, draw: realFlower },
  ...ownSides('s7_thigh_', onBody, (side) => body.thigh(side, { who })),
  ...ownSides('s7_leg', onBody, scratched, '2_1'),
  ...ownSides('s7_leg', onBody, smoothShin, '2_2'),
  onBody('s7_ground', () => body.underFoot({ who }), DENSITY.softPatch / 2),
  onBody('s7_trunk', () => body.pelvis({ who }), DENSITY.softPatch),
  onBody('s7_chest', () => body.chest({ who }), DENSITY.hairBehind),
  ...ownSides('s7_arm_', onBody, (side) => body.upperArm(side, { who })),
  ...ownSides('s7_forearm_', onBody, (side) => body.handless(side, { who })),
  // The arms lie under chest and hands. In a sleeve's place a bare arm needs no more than a piece that covers neither.
  ...ownSides('s7_hand', onBody, (side) => clip('M-200 356H200V600H-200Z', body.upperArm(side, { who })), '1'),
  ...ownSides('s7_hand', onBody, forearmInFront, '2'),
  onBody('s7_handl3_1', () => body.hand(1, { who, nails: NAILS }, 'relaxed')),
  onBody('s7_handl3_9', () => body.hand(1, { who, nails: NAILS }, 'closed')),
  onBody('s7_handr3_1', () => body.hand(-1, { who, nails: NAILS }, 'relaxed')),
];

// ---- before the makeover, and on the way ----

/** Worn for the first few tasks only. */
const OLD = 1.1;
const before = [
  beside('s7_hu', () => old.oldCan.behind() + old.oldCan.before()),
  onBody('s7_wqq_1', () => old.apron.skirt(), OLD),
  onBody('s7_wqq_2', () => old.apron.bib(), OLD),
  onBody('s7_suitq_z1', () => old.oldTop.body(), OLD),
  ...ownSides('s7_suitq_', onBody, (side) => clothes.upperSleeve(old.oldTop, side), '1'),
  ...ownSides('s7_suitq_', onBody, (side) => clothes.lowerSleeve(old.oldTop, side), '2'),
  onBody('s7_skirtq_z1', () => old.dullSkirt.upper(), OLD),
  onBody('s7_skirtq_z2', () => old.dullSkirt.lower(), OLD),
  ...ownSides('s7_shoesq_', onBody, (side) => old.gumBoot(side)),
  onBody('s7_suitm_z1', old.nightTop),
  onBody('s7_skirtm_z1', old.nightShorts),
  ...ownSides('s7_shoesm_', onBody, (side) => body.foot(side, { who, nails: NAILS })),

  onHead('s7_face1', () => face.tiredHead(), DENSITY.head),
  onHead('s7_face2', () => face.freshHead(), DENSITY.head),
  onHead('face_z', () => face.soil()),
  onHead('s7_zw1', () => face.mouthFolds()),
  onHead('s7_zw2', () => face.crowsFeet(-1)),
  onHead('s7_zw3', () => face.crowsFeet(1)),
  ...count(3).map((n) => onHead(`s7_z${n}`, () => face.mole(n))),
  ...sides('s7_beye', softly, (side) => face.eyeRing(side)),
  ...sides('s7_pouches', onHead, (side) => face.eyeBag(side)),
  ...sides('s7_eyeq_', onHead, (side) => face.sleepyEye(side)),
  ...sides('s7_eyem_', onHead, (side) => face.openEye(side, { iris: '#7A5A34', bright: 0.8 })),
  ...sides('s7_eyexq_', onHead, (side) => eyes.liner(side, { width: 2.2 }, 'tired', who)),
  ...sides('s7_eyexm_', onHead, (side) => eyes.liner(side, {}, 'calm', who)),
  ...sides('s7_eyelashlq_', onHead, (side) => eyes.lowerLashes(side, 2, who), '_b'),
  ...sides('s7_eyemask', onHead, (side) => eyes.closedLid(side, { who })),
  ...canvas.laughingLids('s7', who),
  onHead('s7_mouthq_0', () => face.mouthInCare('chipped')),
  onHead('s7_mouthq_1', () => face.mouthInCare('stained')),
  onHead('s7_mouthq_2', () => face.mouthInCare('crooked')),
  onHead('s7_mouthm', () => mouth(face.firstLaugh)),
  onHead('s7_eyebrowq', () => pair((side) => face.brow(side, face.BROWS.wild))),
  onHead('s7_eyebrowwm', () => pair((side) => face.brow(side, face.BROWS.tattooed))),

  ...([0, 1, 2, 3] as const).map((grown) =>
    onHead(
      `s7_hairq_f1_${grown + 1}`,
      () => hair.thinHair.front(grown),
      grown % 3 ? DENSITY.softPatch : DENSITY.oldHair,
    ),
  ),
  beside('s7_hairq_b', () => hair.thinHair.back(), DENSITY.hairBehind),
  beside('s7_hairq_z1', () => hair.thinHair.tail(), DENSITY.hairBehind),
  onHead('s7_hairaccq', () => hair.deadSprig(), DENSITY.hair),
  onHead('s7_hairx_f1', () => hair.wetHair.front(), DENSITY.oldHair),
  beside('s7_hairx_b', () => hair.wetHair.back(), DENSITY.hairBehind),
  onHead('s7_waterhair', () => hair.wetHair.drops(), DENSITY.hairBehind),
  onHead('s7_hairj_1', () => hair.longHair.front(), DENSITY.oldHair),
  beside('s7_hairj_2', () => hair.longHair.locks(), DENSITY.softPatch),
  beside('s7_hairj_b', () => hair.longHair.back(), DENSITY.softPatch),
  onHead('s7_hat', () => hair.underCap() + hair.petalCap(), DENSITY.oldHair),
];

// ---- after: the options ----

export const HAIRSTYLES = [hair.shoulderWaves, hair.lowKnot, hair.shortCurls];
export const TOPS = [clothes.peonyTop, clothes.plumBlouse, clothes.apricotKnit];
export const SKIRTS = [clothes.petalSkirt, clothes.wrapSkirt, clothes.buttonSkirt];
export const SHOES = [clothes.satinFlat, clothes.stitchedShoe, clothes.rainBoot];
export const HAIR_PIECES = [clothes.peonyComb, clothes.plumTwig, clothes.headscarf];
export const HELD = [clothes.tulipBasket, clothes.porcelainPail, clothes.newspaperSunflowers];

const makeUp = each(face.MAKE_UP, (made, k) => [
  onHead(`s7_eyebrow${k}`, () => pair((side) => face.brow(side, made.brow))),
  ...sides(`s7_eye${k}_`, onHead, (side) => face.openEye(side, made.lens)),
  ...sides(`s7_eyecolou${k}_`, onHead, (side) => face.colouredLid(side, made)),
  // what a blink shows of the shadow
  ...sides(`s7_eyemask${k}_`, onHead, (side) =>
    eyes.closedLid(side, { who, shadow: made.shadow, glitter: made.glitter }),
  ),
  ...sides(`s7_eyex${k}_`, onHead, (side) => eyes.liner(side, made.liner, 'calm', who)),
  ...sides(`s7_eyelash${k}_`, onHead, (side) => eyes.lashes(side, made.lashes, 'calm', who)),
  ...sides(`s7_eyelashl${k}_`, onHead, (side) => eyes.lowerLashes(side, made.lower, who), '_b'),
  ...sides(`s7_blusher${k}_`, softly, (side) => eyes.blusher(side, ...made.blush)),
  onHead(`s7_mouth${k}`, () => mouth(made.lips)),
  lipColour(`s7_lip_${k}`, made.lips.colour),
]);
const hairstyles = each(HAIRSTYLES, (style, k) => [
  onHead(`s7_hair${k}_f`, () => style.front(), DENSITY.hair),
  onHead(`s7_hair${k}_fy`, () => style.undyed(), DENSITY.hairBehind),
  beside(`s7_hair${k}_b`, () => style.back(), DENSITY.hairBehind),
  beside(`s7_hair${k}_z1`, () => style.first(), DENSITY.hairBehind),
  beside(`s7_hair${k}_z2`, () => style.second(), DENSITY.hairBehind),
]);

/** Her foot as a shoe holds it: round the ankle. */
const instep = (side: Side) => body.foot(side, { who }).replace(/^<g transform="[^"]*">/, '<g>');

const outfit = [
  ...each(TOPS, (top, k) => [
    onBody(`s7_suit${k}_z1`, () => top.body()),
    ...(k > 1 ? ownSides(`s7_suit${k}_`, onBody, (side) => clothes.upperSleeve(top, side), '1') : []),
    ...(k === 2 ? ownSides(`s7_suit${k}_`, onBody, (side) => clothes.lowerSleeve(top, side), '2') : []),
  ]),
  ...each(SKIRTS, (skirt, k) => [
    onBody(`s7_skirt${k}_z1`, () => skirt.upper()),
    onBody(`s7_skirt${k}_z2`, () => skirt.lower()),
  ]),
  ...each(SHOES, (shoe, k) => ownSides(`s7_shoes${k}_`, onBody, (side) => shoe(side, instep(side)))),
  ...each(HAIR_PIECES, (piece, k) => [onHead(`s7_hairacc${k}`, () => piece(), DENSITY.hair)]),
  ...each(HELD, (thing, k) => [
    beside(`s7_handh${k}_1`, () => thing.behind()),
    beside(`s7_handh${k}_2`, () => thing.before()),
  ]),
];

/** At home she is seen from afar. */
const FAR = 0.5;
const atHome = [
  onBody('s7_robe_z1', () => old.bathrobe.body(), FAR),
  ...ownSides('s7_robe_', onBody, (side) => clothes.upperSleeve(old.bathrobe, side), '1', FAR),
  ...ownSides('s7_robe_', onBody, (side) => clothes.lowerSleeve(old.bathrobe, side), '2', FAR),
];

const lips = pursedLips('s7_lips', face.firstLaugh.colour, ...face.MAKE_UP.map((made) => made.lips.colour));

export const personPictures: Picture[] = [
  ...figure,
  ...before,
  ...makeUp,
  ...lips,
  ...atHome,
  ...hairstyles,
  ...outfit,
];
