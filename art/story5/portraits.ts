/** The doctor in the dialogues: he stands on the right and looks to our team on the left. */

import type { Picture } from '../kit';
import type { Acting, Look } from '../person/actor';
import { storyPortraits } from '../person/portraits';
import { seaWaves, softCrop, sweptBack } from './hair';
import { mug, shorn, subject, washed } from './looks';

const sleepy: Acting = {
  eyes: 'tired',
  brows: 'sad',
  mouth: 'tired',
  gaze: [-2, 2],
  arms: ['neck', 'hold'],
  held: ['', mug(8)],
  tilt: 7,
  sink: 7,
};
const touched: Acting = {
  eyes: 'calm',
  brows: 'worried',
  mouth: 'smile',
  gaze: [-2, 0],
  arms: ['heart', undefined],
  tilt: -5,
};
const awake: Acting = { eyes: 'happy', mouth: 'laugh', gaze: [-2, 0], arms: ['thumbUp', 'hip'], tilt: -4, sink: -3 };

export { subject };

const SCENES: Record<string, readonly [Look, Acting]> = {
  emo1: [subject.before, sleepy],
  emo2: [washed, touched],
  emo3: [shorn(sweptBack), awake],
  // one for each haircut
  emo3_1: [shorn(sweptBack), awake],
  emo3_2: [shorn(seaWaves), awake],
  emo3_3: [shorn(softCrop), awake],
};

export const portraits: Picture[] = storyPortraits(5, SCENES);
