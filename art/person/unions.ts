/** The two team-mates side by side, for the lines in which they speak or listen as a team. */
import { at, type Picture } from '../kit';
import { type Acting, actor, type Look } from './actor';
import { figurePicture } from './dialogueFigure';
import { team } from './team';

type Part = readonly [Look, Acting];
/** Where the two stand, so that neither head hides any of the other face and both have room beside somebody large. */
const BOTH = 0.9;
const MIA = -14;
const KEVIN = 156;
const RAISED = -46;
const HIPS = 560;
/** The first one stands in front and speaks. Kevin, on the right, keeps his hands to himself: the listener's face is near. */
const together = ([one, front]: Part, [other, behind]: Part) => {
  const [x, otherX] = one === team.mia ? [MIA, KEVIN] : [KEVIN, MIA];
  return at(0, HIPS * (1 - BOTH), at(otherX, RAISED, actor(other, behind), 0.98) + at(x, 0, actor(one, front)), BOTH);
};

/** Friendly, and not to be talked out of it. */
const resolute: Acting = { eyes: 'confident', brows: 'calm', mouth: 'smile', gaze: [3, 0] };
const cross: Acting = { eyes: 'angry', mouth: 'pout', gaze: [3, 0] };
const kind: Acting = { eyes: 'happy', mouth: 'laugh', gaze: [2, 0] };
const caught: Acting = { brows: 'worried', mouth: 'grin' };

const miaSpeaksUp = () =>
  together(
    [team.mia, { ...kind, arms: ['hip', 'cheer'], lean: 2 }],
    [team.kevin, { ...resolute, arms: ['tucked', 'folded'], tilt: 3 }],
  );
const miaStandsFirm = () =>
  together(
    [team.mia, { ...cross, mouth: 'shout', arms: ['hip', 'heart'], tilt: -2 }],
    [team.kevin, { ...cross, arms: ['tucked', 'folded'], tilt: 5 }],
  );
const kevinSpeaksUp = () =>
  together(
    [team.kevin, { ...kind, arms: ['hip', 'heart'], lean: 2 }],
    [team.mia, { ...resolute, arms: ['hip', undefined], tilt: -3 }],
  );
const kevinStandsFirm = () =>
  together(
    [team.kevin, { ...resolute, arms: ['tucked', 'folded'], tilt: 5 }],
    [team.mia, { ...cross, arms: ['hip', undefined], tilt: -3 }],
  );
const bothWelcome = () =>
  together(
    [team.mia, { ...kind, arms: ['hip', 'heart'], tilt: 1 }],
    [team.kevin, { ...kind, arms: ['clasp', 'clasp'], tilt: 3 }],
  );
const bothListen = () =>
  together(
    [team.mia, { ...kind, mouth: 'smile', arms: ['clasp', 'clasp'], tilt: 1 }],
    [team.kevin, { ...kind, mouth: 'smile', arms: [undefined, undefined], tilt: 5 }],
  );

/** She protests; he has eaten some of the sweets, too. */
const miaProtests = () =>
  together(
    [team.mia, { ...cross, mouth: 'shout', arms: ['hip', 'pointUp'], tilt: -4, lean: 3 }],
    [team.kevin, { ...caught, gaze: [5, -3], arms: ['clasp', 'clasp'], tilt: 7, sink: 3 }],
  );
/** Page seven of his notes is a sore point, and she can't help laughing. */
const kevinIsTeased = () =>
  together(
    [team.kevin, { ...caught, gaze: [-4, 3], arms: ['neck', 'heart'], tilt: -6, sink: 3 }],
    [team.mia, { ...kind, eyes: 'closed', arms: ['titter', undefined], tilt: -8 }],
  );
/** She counts whom they have; he has waited for his name. */
const miaCounts = () =>
  together(
    [team.mia, { ...kind, eyes: ['happy', 'closed'], arms: ['hip', 'pointUp'], tilt: -3 }],
    [team.kevin, { eyes: 'confident', brows: ['calm', 'surprised'], mouth: 'doubtful', gaze: [-6, 1], tilt: 5 }],
  );
const kevinIsHurt = () =>
  together(
    [team.kevin, { eyes: 'sad', mouth: 'pout', gaze: [-5, 1], arms: ['tucked', 'folded'], tilt: 5, sink: 3 }],
    [team.mia, { ...caught, gaze: [5, 1], arms: ['hip', undefined], tilt: -4 }],
  );
/** Praise, and from the rival! */
const bothAmazed = () =>
  together(
    [team.mia, { eyes: 'surprised', mouth: 'surprised', arms: ['cheek', 'cheek'], sink: 3 }],
    [team.kevin, { eyes: 'surprised', mouth: 'laugh', arms: ['clasp', 'clasp'], tilt: 5 }],
  );
const bothReady = () =>
  together(
    [team.kevin, { ...resolute, arms: ['hip', 'cheer'], lean: 2 }],
    [team.mia, { ...resolute, mouth: 'laugh', arms: ['cheer', undefined], tilt: -4 }],
  );
/** An old friend has come back, and nobody knows what to say. */
const bothMoved = () =>
  together(
    [team.mia, { eyes: 'worried', mouth: 'smile', gaze: [2, 0], arms: ['clasp', 'clasp'], tilt: -3, sink: 3 }],
    [team.kevin, { ...kind, mouth: 'smile', arms: [undefined, 'heart'], tilt: 4 }],
  );
const bothDelighted = () =>
  together(
    [team.mia, { ...kind, eyes: 'closed', arms: ['clasp', 'clasp'], tilt: -5 }],
    [team.kevin, { ...kind, arms: [undefined, 'heart'], tilt: 6 }],
  );

/** Chapter by chapter: against the rival, and with the person whom they help. */
const UNIONS: Record<string, () => string> = {
  union0: miaStandsFirm,
  union1: bothWelcome,
  union2: kevinStandsFirm,
  union2_0: bothListen,
  union2_1: miaStandsFirm,
  union2_2: kevinStandsFirm,
  union3_0_1: miaSpeaksUp,
  union3_0_2: kevinSpeaksUp,
  union3_1: bothWelcome,
  union4_0_1: miaStandsFirm,
  union4_0_2: kevinStandsFirm,
  union4_1: bothListen,
  union5_0_1: kevinIsTeased,
  union5_0_2: miaProtests,
  union5_1: bothWelcome,
  union6_0_1: kevinIsHurt,
  union6_0_2: miaCounts,
  union6_1: bothMoved,
  union7_0_1: bothReady,
  union7_0_2: bothAmazed,
  union7_1: bothDelighted,
};

/** Chapter 1's are `union0` to `union2`, those of the others begin with their chapter: `union3_0_1`. */
export const unionsOf = (chapter: number): Picture[] =>
  Object.entries(UNIONS)
    .filter(([name]) => (name.includes('_') ? name.startsWith(`union${chapter}_`) : chapter === 1))
    .map(([name, draw]) => figurePicture(name, draw));
