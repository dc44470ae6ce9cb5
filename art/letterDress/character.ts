/**
 * The letter friends' drawing system. A friend is a `Character` (face, build, pose) who wears four things: hair, clothes,
 * shoes and an accessory. Each thing is a picture on the people's common canvas, so any of them fit together.
 *
 * The face's features belong to the hair: the first new hairstyle brings the new smile with it.
 */
import {
  at,
  brush,
  clay,
  clip,
  curve,
  fill,
  glow,
  limb,
  mix,
  oval,
  pair,
  radAt,
  rgb,
  type Skin,
  soft,
  sym,
} from '../kit';
import type { Sleeve } from '../person/actor';
import * as body from '../person/body';
import * as eyes from '../person/eyes';
import { onSide, torso } from '../person/figure';
import {
  bareForearm,
  bareUpperArm,
  type GestureName,
  handShade,
  type PosedArm,
  poseArm,
  posedHand,
} from '../person/gestures';
import { ankle, EYE, GROUND, heroine, type Side } from '../person/measures';
import { type MouthMood, mouth } from '../person/mouth';
import { points } from '../person/points';
import { legsOf, type StanceName, toesOf } from './legs';

export type Nose = 'button' | 'long' | 'broad';

export interface Character {
  skin: Skin;
  iris: string;
  lips: string;
  /** Half-widths at cheek, lower cheek, jaw and chin, then the chin's height on the canvas. */
  face: readonly [cheek: number, lower: number, jaw: number, chin: number, foot: number];
  /** Size and opening against a young woman's eyes; `slant` lifts (above 0) the outer corner. */
  eyes: readonly [size: number, open: number, slant: number];
  nose: Nose;
  brows: eyes.BrowStyle;
  browColour: string;
  /** Fullness of the lips. */
  full?: number;
  /** What never changes: freckles, a mole, laugh lines. */
  marks?: string;
  height: number;
  build: number;
  /** How much broader the neck is than a woman's. */
  neck?: number;
  stance: StanceName;
  /** Trousers go into the boots instead of over the shoes. */
  tucksTrousers?: boolean;
  tilt: number;
  arms: readonly [left: GestureName | undefined, right: GestureName | undefined];
  /** Hands that hang down closed, round a handle. */
  closed?: readonly [boolean, boolean];
  nails?: string;
}

/** A whole skin from its base colour. Light on deep skin is golden, not chalky. */
export const skinOf = (base: string): Skin => ({
  hi: mix(base, '#FFF3DF', 0.25 + 0.47 * brightness(base)),
  light: mix(base, mix('#F7A860', '#FFF3E2', brightness(base)), 0.34 + 0.12 * brightness(base)),
  base,
  dark: mix(base, '#D8694F', 0.3),
  deep: mix(base, '#A33E45', 0.52),
  ink: mix(base, '#5E1F2E', 0.68),
  blush: mix(base, '#FF5468', 0.6),
});

/** 0 for the deepest skins, 1 for the palest. */
function brightness(colour: string): number {
  const [r, g, b] = rgb(colour);
  return Math.max(0, Math.min(1, (r * 0.3 + g * 0.59 + b * 0.11 - 105) / 100));
}

// ---- the head ----

const outline = ([cheek, lower, jaw, chin, foot]: Character['face']) =>
  sym([
    ...points('0,28 42,34 74,66 86,116'),
    [cheek, 158],
    [lower, 193],
    [jaw, 222 + (foot - 241) * 0.5],
    [chin, foot - 3],
    [0, foot],
  ]);

const NOSES: Record<Nose, [width: number, foot: number]> = { button: [1, 186], long: [1.02, 191], broad: [1.34, 188] };

function nose({ nose: kind, skin }: Character): string {
  const [w, y] = NOSES[kind];
  const bridge = kind === 'long' ? soft(curve(points('6,150 9,168 8,184 3,184 3,160')), skin.deep, 0.22, 2.6) : '';
  return (
    at(
      0,
      y,
      soft(curve(points('2,-5 13,-3 11,4 0,7 -10,4 -7,1').map(([x, dy]) => [x * w, dy])), skin.deep, 0.46, 2) +
        glow(0, -6, 13 * w, skin.blush, 0.26, 11) +
        glow(-1, -9, 9 * w, skin.light, 0.9) +
        pair((side) => brush(onSide(`${8 * w},0 ${5 * w},2.4 ${1.8 * w},1.6`, side), 2.2, skin.ink, 0.62)) +
        soft(oval(-2.6, -10.5, 2.6, 2), '#FFFFFF', 0.8, 0.6),
    ) + bridge
  );
}

const ear = (side: Side, skin: Skin) =>
  clay(curve(onSide('76,146 89,139 98,148 96,166 89,180 80,182', side)), skin, {
    depth: 5,
    dark: 0.45,
    light: 0.5,
    flat: true,
    inside:
      soft(curve(onSide('82,152 90,149 92,158 87,170 82,170', side)), skin.deep, 0.5, 1.6) +
      brush(onSide('83,149 91,146 94,156 90,168', side), 2.4, skin.light, 0.8, { w0: 0.3 }),
  });

/** The bare head: no eyes, no mouth. */
function head(who: Character): string {
  const { skin, face } = who;
  const shape = outline(face);
  const foot = face[4];
  const shade =
    glow(-53, 187, 31, skin.blush, 0.28, 23) +
    glow(53, 187, 31, skin.blush, 0.32, 23) +
    soft(
      curve(points(`90,90 79,150 66,197 38,${foot - 13} 8,${foot - 1} 0,${foot + 21} 100,${foot + 21}`)),
      skin.deep,
      0.4,
      7,
    ) +
    pair((side) => soft(oval(side * EYE.x, EYE.y - 5, 27, 21), skin.dark, 0.4, 6));
  const skull = radAt([skin.light, [skin.base, 1, 0.55], [skin.dark, 1, 1]], -14, 120, 146, -30, 95);
  return (
    pair((side) => ear(side, skin)) +
    fill(shape, skull) +
    clip(shape, shade + (who.marks ?? '')) +
    nose(who) +
    soft(oval(0, foot - 18, 11, 2.4), skin.deep, 0.3, 2) +
    glow(-2, foot - 10, 12, skin.light, 0.6, 7)
  );
}

export interface Expression {
  eyes?: eyes.EyeMood;
  brows?: eyes.EyeMood;
  mouth?: MouthMood;
  gaze?: readonly [x: number, y: number];
  lashes?: eyes.LashStyle;
  /** Colour on the lids. */
  lid?: string;
  glitter?: number;
  liner?: eyes.Liner;
  lips?: string;
  blush?: string;
  /** Left by a hard day: rings, ink, mud. */
  marks?: string;
}

/** Eyes, brows, mouth and make-up. */
function features(who: Character, look: Expression): string {
  const { eyes: mood = 'happy', brows = mood, mouth: lips = 'laugh', gaze, lashes, lid, glitter } = look;
  const [size, open, slant] = who.eyes;
  const one = (side: Side) => {
    const [x, y] = [side * EYE.x, EYE.y];
    const drawing =
      eyes.eye(side, { iris: who.iris, mood, gaze, skin: who.skin }) +
      eyes.lid(side, { skin: who.skin, colour: lid, glitter }) +
      eyes.liner(side, look.liner, mood) +
      (lashes ? eyes.lashes(side, lashes, mood) : '');
    return (
      (look.blush ? eyes.blusher(side, look.blush) : '') +
      `<g transform="translate(${x} ${y}) rotate(${-side * slant * 2}) scale(${size} ${size * open}) translate(${-x} ${-y})">${drawing}</g>` +
      eyes.brow(side, who.brows, who.browColour, brows)
    );
  };
  const drop = (who.face[4] - 241) * 0.45;
  return (
    (look.marks ?? '') +
    pair(one) +
    at(
      0,
      drop,
      mouth({ mood: lips, colour: look.lips ?? who.lips, full: who.full ?? 1, gloss: look.lips ? 0.9 : 0.55 }),
    )
  );
}

// ---- what they wear ----

export interface Hair {
  front: string;
  behind?: string;
  face?: Expression;
}
export interface Outfit {
  /** Skirt or trousers. */
  bottom?: string;
  body: string;
  sleeve?(arm: PosedArm): Sleeve;
  /** Over the sleeves: collars, straps. */
  over?: string;
  /** Behind the whole person: a cape. */
  behind?: string;
}
export interface Accessory {
  /** Gloves on both hands. */
  gloves?: Skin;
  /** In the hand, drawn round the grip. */
  held?: string;
  /** On the head, moving with it. */
  head?: string;
  /** On the body. */
  body?: string;
}
export interface Look {
  hair: Hair;
  clothes: Outfit;
  shoes: (side: Side) => string;
  /** Worn over the trousers. */
  skates?: (side: Side) => string;
  accessory?: Accessory;
}

const scaled = (who: Character, markup: string) =>
  markup && at(0, GROUND, `<g transform="scale(${who.height})">${at(0, -GROUND, markup)}</g>`);
const wide = (who: Character, markup: string) =>
  who.build === 1 ? markup : `<g transform="scale(${who.build} 1)">${markup}</g>`;
const turned = (who: Character, markup: string, share = 1) =>
  markup && at(0, 236, at(0, -236, markup), 1, who.tilt * share);

const posed = (who: Character) =>
  ([-1, 1] as const).map((side, i) => poseArm(side, who.arms[i], who.closed?.[i] ?? false));
const bare = (who: Character): body.Bare => ({
  who: {
    ...heroine,
    neck: { ...heroine.neck, width: who.neck ?? 1 },
    frame: { ...heroine.frame, legs: legsOf(who.stance) },
  },
  skin: who.skin,
  nails: who.nails ?? mix(who.skin.base, '#FF8A94', 0.5),
});

/** Plain cotton that stays inside every outfit, below the deepest neckline. */
const underwear = () =>
  clip(
    torso,
    clay('M-90 396H90V420H-90Z', '#FFF3EA', { depth: 6 }) +
      clay(curve(points('-90,484! 0,494 90,484! 90,600! -90,600!')), '#FFF3EA', { depth: 6 }),
  );

function barefoot(who: Character, side: Side): string {
  const skin = bare(who);
  const [x, y] = ankle(side, skin.who);
  return at(x, y, at(-x, -y, body.foot(side, skin)), 1, toesOf(side, who.stance) - (side < 0 ? 5 : -9));
}

/** The body without its head. */
function nude(who: Character): string {
  const skin = bare(who);
  const arms = posed(who)
    .map((arm) => bareUpperArm(arm, skin) + (arm.gesture.layer ? '' : bareForearm(arm, skin) + posedHand(arm, skin)))
    .join('');
  const legs = pair((side) => barefoot(who, side) + body.thigh(side, skin) + body.shin(side, skin));
  return legs + body.trunk(skin) + arms + body.chest(skin) + underwear();
}

/** Body and bare head. */
export const model = (who: Character) => scaled(who, wide(who, nude(who)) + turned(who, head(who)));

/** `whole` takes the hair behind the head into the same picture. */
export const hairFront = (who: Character, { front, behind, face = {} }: Hair, whole = false) =>
  scaled(who, turned(who, (whole && behind ? behindHead(who, behind) : '') + features(who, face) + front));
export const hairBehind = (who: Character, { behind = '' }: Hair) => scaled(who, turned(who, behind, 0.6));

/** Below every chin and above every shoe. */
const NECK_TO_ANKLES = 'M-400 268H400V900H-400Z';

/** Clothes with the arms that lie before them. `whole` takes a cape into the same picture, with the body before it. */
export function clothes(who: Character, outfit: Outfit, whole = false): string {
  const cape = whole && outfit.behind ? outfit.behind + clip(NECK_TO_ANKLES, nude(who)) : '';
  const arms = posed(who).map((arm) => ({ arm, ...outfit.sleeve?.(arm) }));
  const under = arms.map(({ arm, lower = '', upper = '' }) => (arm.gesture.layer ? '' : lower) + upper);
  const over = arms.map(({ arm, lower = '' }) =>
    arm.gesture.layer ? handShade(arm) + bareForearm(arm, bare(who)) + posedHand(arm, bare(who)) + lower : '',
  );
  return scaled(
    who,
    wide(who, cape + (outfit.bottom ?? '') + under.join('') + outfit.body + (outfit.over ?? '') + over.join('')),
  );
}
export const clothesBehind = (who: Character, { behind = '' }: Outfit) => scaled(who, wide(who, behind));
export const shoes = (who: Character, draw: Look['shoes']) => scaled(who, wide(who, pair(draw)));

/** The hand that holds things is drawn again, so that its fingers close round them. */
export function accessory(
  who: Character,
  { held = '', head: worn = '', body: onBody = '', gloves }: Accessory,
): string {
  const skin = gloves ? { skin: gloves, nails: gloves.base } : bare(who);
  const hands = posed(who).map((arm) => {
    const holds = held && arm.gesture.hand === 'closed';
    const [[ex, ey], , [x, y]] = arm.joints.slice(3);
    const gauntlet = gloves
      ? clay(
          limb(
            [
              [x + (ex - x) * 0.4, y + (ey - y) * 0.4, 17],
              [x, y, 12],
            ],
            0,
            0.4,
            0.2,
          ),
          gloves,
          { depth: 4 },
        )
      : '';
    return holds || gloves ? posedHand(arm, skin, holds ? held : '') + gauntlet : '';
  });
  return scaled(who, wide(who, onBody + hands.join('')) + turned(who, worn));
}

/** Somebody dressed, from head to toe. */
export const dressed = (who: Character, look: Look) =>
  hairBehind(who, look.hair) +
  clothesBehind(who, look.clothes) +
  model(who) +
  (who.tucksTrousers
    ? clothes(who, look.clothes) + shoes(who, look.shoes)
    : shoes(who, look.shoes) + clothes(who, look.clothes)) +
  (look.skates ? shoes(who, look.skates) : '') +
  hairFront(who, look.hair) +
  (look.accessory ? accessory(who, look.accessory) : '');

// ---- each thing alone, for its card ----

/** Clothes on arms that hang, without the person. */
export function clothesAlone(outfit: Outfit): string {
  const sleeves = ([-1, 1] as const).map((side) => outfit.sleeve?.(poseArm(side)) ?? {});
  return (
    (outfit.behind ?? '') +
    (outfit.bottom ?? '') +
    sleeves.map(({ lower = '', upper = '' }) => lower + upper).join('') +
    outfit.body +
    (outfit.over ?? '')
  );
}
/** Hair is shown on its head: without a face it looks like a helmet. */
export const hairAlone = (who: Character, { front, behind = '', face = {} }: Hair) =>
  behind + head(who) + features(who, face) + front;
/** Shoes stand side by side, however their wearer does. */
/** With the feet in them, which hold straps together, and a shadow that lifts pale ones off a pale card. */
export const shoesAlone = (who: Character, { shoes: draw, skates }: Look) =>
  pair((side) => {
    const [x, y] = ankle(side, bare(who).who);
    return at(
      side * 40,
      y,
      at(0, 0, soft(oval(0, 58, 27, 8), '#7A4A6A', 0.45, 3), 1, toesOf(side, who.stance)) +
        at(-x, -y, barefoot(who, side) + draw(side) + (skates?.(side) ?? '')),
      1,
      (-side * 8 - toesOf(side, who.stance)) / 2,
    );
  });
export const accessoryAlone = ({ held = '', head: worn = '', body: onBody = '' }: Accessory) => held + worn + onBody;

/** Back hair that lies in the same picture as the front: it leaves out the head and the neck. */
function behindHead(who: Character, markup: string): string {
  // The frame runs against the clock and the hole with it, so the hole stays empty.
  const around = 'M-400 -300V700H400V-300Z';
  return clip(around + outline(who.face), clip(`${around}M-24 190H24L34 280H-34Z`, markup));
}
