/** People who act: one look, many moods. They are drawn from the hips up for the dialogues, or whole. */
import { at, HAIR, mix, pair } from '../kit';
import * as body from './body';
import * as eyes from './eyes';
import * as face from './face';
import { broad, lifted } from './figure';
import { bareForearm, bareUpperArm, type GestureName, handShade, type PosedArm, poseArm, posedHand } from './gestures';
import type { Hairstyle } from './hair';
import { heroine, type Measures, type Side } from './measures';
import { type MouthMood, mouth } from './mouth';

/** What somebody wears on one arm, above and below the elbow. */
export interface Sleeve {
  upper?: string;
  lower?: string;
}

export interface Clothes {
  body: string;
  sleeve?(arm: PosedArm): Sleeve;
  bottom: string;
  /** What lies over the sleeves: a collar, a stole, a measuring tape. */
  over?: string;
}

/** All that stays the same while somebody's mood changes. */
export interface Look {
  who?: Measures;
  hair: Hairstyle;
  hairColour?: string;
  iris: string;
  lips: string;
  brows?: eyes.BrowStyle;
  browColour?: string;
  shadow?: eyes.Shadow;
  liner?: eyes.Liner;
  lashes?: eyes.LashStyle;
  blush?: string;
  /** Nails; a man's are bare. */
  nails?: string;
  /** On the skin, under eyes and mouth: freckles, rings under the eyes, stubble. */
  marks?: string;
  /** Over face and hair: glasses, ornaments, earrings. */
  extras?: string;
  clothes: Clothes;
}

/** A mood for both eyes, or one for each: the viewer's left first. */
type Mood = eyes.EyeMood | readonly [eyes.EyeMood, eyes.EyeMood];

export interface Acting {
  eyes?: Mood;
  brows?: Mood;
  gaze?: readonly [x: number, y: number];
  mouth?: MouthMood;
  /** Turns the head, in degrees clockwise. */
  tilt?: number;
  /** Lowers the head between the shoulders; below 0 it is held high. */
  sink?: number;
  /** Leans the whole body, in degrees clockwise. */
  lean?: number;
  arms?: readonly [left: GestureName | undefined, right: GestureName | undefined];
  /** What the hands hold, drawn round the grip. */
  held?: readonly [left: string, right: string];
  /** Tears, drops and sparks, on the head. */
  signs?: string;
}

const of = (mood: Mood, side: Side): eyes.EyeMood => (typeof mood === 'string' ? mood : mood[side < 0 ? 0 : 1]);

function head(look: Look, acting: Acting): string {
  const { who = heroine, hair, hairColour, iris, lips, brows = 'soft', shadow, liner, lashes, blush } = look;
  const { eyes: mood = 'calm', brows: browMood = mood, gaze, mouth: mouthMood = 'calm', signs = '' } = acting;
  const browColour = look.browColour ?? mix(hairColour ?? HAIR.chestnut, '#4A2430', 0.45);
  const features = pair((side) => {
    const eyeMood = of(mood, side);
    return (
      (blush ? eyes.blusher(side, blush) : '') +
      (shadow ? eyes.eyeShadow(side, ...shadow, eyeMood, who) : '') +
      eyes.eye(side, { iris, mood: eyeMood, gaze, who }) +
      eyes.lid(side, { who }) +
      eyes.liner(side, liner, eyeMood, who) +
      (lashes ? eyes.lashes(side, lashes, eyeMood, who) : '') +
      eyes.brow(side, brows, browColour, of(browMood, side))
    );
  });
  return (
    face.head(who) +
    (look.marks ?? '') +
    features +
    mouth({ mood: mouthMood, colour: lips, full: who.lips, gloss: who.lips < 0.8 ? 0.4 : 0.9 }) +
    hair.front(hairColour) +
    (look.extras ?? '') +
    signs
  );
}

/** Turns a drawing round a point. */
const turn = (markup: string, degrees: number, x: number, y: number, dy = 0) =>
  degrees || dy ? at(x, y + dy, at(-x, -y, markup), 1, degrees) : markup;

/** The figure without legs, on the canvas that all people share. */
export function actor(look: Look, acting: Acting = {}, legs = ''): string {
  const { who = heroine, hair, hairColour, clothes, nails } = look;
  const { tilt = 0, sink = 0, lean = 0, arms = [], held = [] } = acting;
  const bare = { who, nails };
  const posed = ([-1, 1] as const).map((side, i) => {
    const arm = poseArm(side, arms[i], Boolean(held[i]), who);
    const { upper = '', lower = '' } = clothes.sleeve?.(arm) ?? {};
    const forearm = bareForearm(arm, bare) + posedHand(arm, bare, held[i]) + lower;
    return { layer: arm.gesture.layer, arm, forearm, upperArm: bareUpperArm(arm, bare), sleeve: upper };
  });
  const forearms = (layer?: 'front' | 'back') =>
    posed
      .filter((one) => one.layer === layer)
      .map(({ arm, forearm }) => (layer === 'front' ? handShade(arm) : '') + forearm)
      .join('');
  // Hair hangs down: it follows the head only by half.
  const hanging = (markup = '') => lifted(who, turn(markup, tilt / 2, 0, 200, sink));
  const dressed =
    forearms('back') +
    legs +
    body.trunk({ who }) +
    clothes.bottom +
    posed.map(({ upperArm }) => upperArm).join('') +
    forearms() +
    body.chest({ who }) +
    posed.map(({ sleeve }) => sleeve).join('') +
    clothes.body +
    (clothes.over ?? '');
  const figure =
    hanging(hair.back?.(hairColour)) +
    broad(who, dressed) +
    hanging(hair.middle?.(hairColour)) +
    lifted(who, turn(head(look, acting), tilt, 0, 236, sink)) +
    broad(who, forearms('front'));
  return turn(figure, lean, 0, 560);
}
