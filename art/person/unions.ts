/** The two team-mates side by side, for the lines in which they speak or listen as a team. */
import { at, type Picture } from '../kit';
import { type Acting, actor, type Look } from './actor';
import { figurePicture } from './dialogueFigure';
import { team } from './team';

type Part = readonly [Look, Acting];
/** The first one stands in front and speaks. Kevin, on the right, keeps his hands to himself: the listener's face is near. */
const together = ([one, front]: Part, [other, behind]: Part) => {
  const miaFirst = one === team.mia;
  return at(miaFirst ? 122 : -42, -4, actor(other, behind), 0.96) + at(miaFirst ? -26 : 98, 0, actor(one, front));
};

const resolute: Acting = { eyes: 'angry', mouth: 'confident', gaze: [3, 0] };
const kind: Acting = { eyes: 'happy', mouth: 'laugh', gaze: [2, 0] };

const miaSpeaksUp = () =>
  together(
    [team.mia, { ...resolute, mouth: 'laugh', arms: ['hip', 'cheer'], lean: 2 }],
    [team.kevin, { ...resolute, arms: ['tucked', 'folded'], tilt: 3 }],
  );
const miaStandsFirm = () =>
  together(
    [team.mia, { ...resolute, mouth: 'shout', arms: ['hip', 'heart'], tilt: 4 }],
    [team.kevin, { ...resolute, arms: ['tucked', 'folded'], tilt: 4 }],
  );
const kevinSpeaksUp = () =>
  together(
    [team.kevin, { ...resolute, mouth: 'laugh', arms: ['hip', 'heart'], lean: 2 }],
    [team.mia, { ...resolute, arms: ['hip', undefined], tilt: 4 }],
  );
const kevinStandsFirm = () =>
  together(
    [team.kevin, { ...resolute, arms: ['tucked', 'folded'], tilt: 3 }],
    [team.mia, { ...resolute, mouth: 'pout', arms: ['hip', undefined], tilt: 5 }],
  );
const bothWelcome = () =>
  together(
    [team.mia, { ...kind, arms: ['hip', 'heart'], tilt: 5 }],
    [team.kevin, { ...kind, arms: ['clasp', 'clasp'], tilt: 3 }],
  );
const bothListen = () =>
  together(
    [team.mia, { ...kind, mouth: 'calm', arms: ['clasp', 'clasp'], tilt: 6 }],
    [team.kevin, { ...kind, mouth: 'calm', arms: [undefined, undefined], tilt: 5 }],
  );

/** Chapter by chapter: against the rival, and with the person whom they help. */
const UNIONS: Record<string, () => string> = {
  union0: miaSpeaksUp,
  union1: bothWelcome,
  union2: kevinSpeaksUp,
  union2_0: bothListen,
  union2_1: miaStandsFirm,
  union2_2: kevinStandsFirm,
  union3_0_1: miaSpeaksUp,
  union3_0_2: kevinSpeaksUp,
  union3_1: bothWelcome,
  union4_0_1: miaStandsFirm,
  union4_0_2: kevinStandsFirm,
  union4_1: bothListen,
  union5_0_1: kevinSpeaksUp,
  union5_0_2: miaStandsFirm,
  union5_1: bothWelcome,
  union6_0_1: kevinStandsFirm,
  union6_0_2: miaSpeaksUp,
  union6_1: bothListen,
  union7_0_1: kevinSpeaksUp,
  union7_0_2: miaSpeaksUp,
  union7_1: bothWelcome,
};

/** Chapter 1's are `union0` to `union2`, those of the others begin with their chapter: `union3_0_1`. */
export const unionsOf = (chapter: number): Picture[] =>
  Object.entries(UNIONS)
    .filter(([name]) => (name.includes('_') ? name.startsWith(`union${chapter}_`) : chapter === 1))
    .map(([name, draw]) => figurePicture(name, draw));
