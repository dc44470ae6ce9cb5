/**
 * Whom every chapter shows, in dialogues and albums.
 *
 * npc1_emo1 to 8 (Mia), npc2_emo1 to 9 (Kevin), npc3_emo1 to 5 (Susan): the dialogues' figures, from the hips up; 0,0 is
 * the middle of the hips. Our team is drawn to stand on the left, Susan on the right.
 * person1 to 7, person1_before to person7_before: those who are made over.
 */

import { subjects } from '../common/subjects';
import type { PictureBundle } from '../kit';
import { type Acting, actor, type Look } from '../person/actor';
import { figurePicture } from '../person/dialogueFigure';
import { albumPictures } from '../person/portraits';
import { signs } from '../person/signs';
import { susansFan, team } from '../person/team';

const mia: Acting[] = [
  // welcomes
  { mouth: 'laugh', eyes: 'happy', arms: ['hip', 'offer'], gaze: [2, 0], tilt: 3 },
  // is delighted
  { eyes: 'closed', mouth: 'laugh', arms: ['clasp', 'clasp'], tilt: -5, signs: signs.sparks() },
  // wonders
  {
    brows: ['calm', 'surprised'],
    mouth: 'doubtful',
    gaze: [4, -4],
    arms: ['hip', 'chin'],
    tilt: 6,
    signs: signs.wonder(),
  },
  // cheers on
  { eyes: ['happy', 'closed'], mouth: 'laugh', arms: ['hip', 'cheer'], tilt: 5, lean: 2 },
  // is amazed
  { eyes: 'surprised', mouth: 'surprised', arms: ['cheek', 'cheek'], sink: 4 },
  // feels for somebody
  { eyes: 'worried', mouth: 'sad', gaze: [2, 1], arms: [undefined, 'heart'], tilt: 6, sink: 3 },
  // is cross
  { eyes: 'angry', mouth: 'shout', gaze: [3, 0], arms: ['hip', 'accuse'], tilt: 3, lean: 3, signs: signs.steam() },
  // finds it awkward
  { brows: 'worried', mouth: 'grin', gaze: [-5, 2], arms: ['neck', undefined], tilt: -5, signs: signs.sweat() },
];

const kevin: Acting[] = [
  // greets
  { eyes: 'happy', mouth: 'laugh', arms: ['hip', 'wave'], gaze: [2, 0], tilt: 3 },
  // praises
  { eyes: 'closed', mouth: 'laugh', arms: ['hip', 'thumbUp'], tilt: -4, signs: signs.sparks() },
  // wonders
  {
    brows: ['sad', 'surprised'],
    mouth: 'doubtful',
    gaze: [4, -5],
    arms: ['tucked', 'chin'],
    tilt: 6,
    signs: signs.wonder(),
  },
  // has an idea
  { eyes: 'happy', mouth: 'laugh', arms: ['hip', 'pointUp'], gaze: [2, -2], tilt: -3, lean: 2 },
  // is amazed
  { eyes: 'surprised', mouth: 'surprised', arms: ['startled', 'cheek'], sink: -3, signs: signs.startled() },
  // is at a loss
  { brows: 'worried', mouth: 'grin', arms: ['shrug', 'shrug'], tilt: 7, sink: 7, signs: signs.sweat() },
  // is cross
  { eyes: 'angry', mouth: 'pout', gaze: [3, 0], arms: ['tucked', 'folded'], tilt: 2, sink: 2, signs: signs.steam() },
  // is moved
  { eyes: 'worried', mouth: 'wobbly', arms: [undefined, 'heart'], tilt: -5, signs: signs.tears() },
  // cannot wait; his hands stay with him where somebody stands close by
  { eyes: 'happy', mouth: 'laugh', arms: ['clasp', 'clasp'], gaze: [2, 0], tilt: 3, lean: 2 },
];

const susan: Acting[] = [
  // pities, behind her fan
  {
    eyes: 'haughty',
    brows: ['haughty', 'calm'],
    mouth: 'sneer',
    gaze: [-5, 1],
    arms: ['hold', 'hip'],
    held: [susansFan(), ''],
    tilt: -5,
  },
  // laughs down at everybody
  { eyes: 'closed', brows: 'haughty', mouth: 'laugh', arms: ['hip', 'titter'], tilt: 7, sink: -4, lean: 2 },
  // will hear no more
  { eyes: 'closed', brows: 'angry', mouth: 'pout', arms: ['tucked', 'folded'], tilt: 9, sink: -4 },
  // is sure of herself
  {
    eyes: 'confident',
    brows: ['calm', 'surprised'],
    mouth: 'sneer',
    gaze: [-3, 0],
    arms: ['accuse', 'hip'],
    tilt: -4,
    lean: -2,
  },
  // is caught off guard
  {
    eyes: 'surprised',
    brows: 'worried',
    mouth: 'wobbly',
    gaze: [4, 2],
    arms: ['cheek', 'startled'],
    tilt: 4,
    signs: signs.sweat(),
  },
];

const each = (name: string, look: Look, moods: Acting[]) =>
  moods.map((acting, i) => figurePicture(`${name}_emo${i + 1}`, () => actor(look, acting)));

export const bundle: PictureBundle = {
  name: 'cast',
  pictures: [
    ...each('npc1', team.mia, mia),
    ...each('npc2', team.kevin, kevin),
    ...each('npc3', team.susan, susan),
    ...subjects.flatMap((subject, i) => albumPictures(subject, i + 1)),
  ],
};
