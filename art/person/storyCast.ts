/** The dialogue figures of each chapter's own person. A chapter's bundle takes them with `storyPictures(chapter)`. */
import { mirror, type Picture } from '../kit';
import { type Acting, actor, type Look } from './actor';
import { figurePicture } from './figurePicture';
import { quiff, shaggy } from './shortHair';
import { signs } from './signs';
import { bathed, subjects } from './subjects';
import { unionNames, unionPictures } from './unions';

// They stand on the right and look to our team on the left.
const shy: Acting = { eyes: 'worried', mouth: 'doubtful', gaze: [-3, 4], arms: ['clasp', 'clasp'], tilt: -6, sink: 6 };
const weary: Acting = {
  eyes: 'tired',
  brows: 'sad',
  mouth: 'tired',
  gaze: [-3, 1],
  arms: ['neck', undefined],
  tilt: 7,
  sink: 5,
};
const proud: Acting = {
  eyes: 'haughty',
  brows: 'sad',
  mouth: 'sad',
  gaze: [-3, 0],
  arms: ['tucked', 'folded'],
  tilt: -4,
};
const touched: Acting = {
  eyes: 'worried',
  mouth: 'calm',
  gaze: [-2, 0],
  arms: ['heart', undefined],
  tilt: -5,
  signs: signs.tears(),
};
const overjoyed: Acting = {
  eyes: 'surprised',
  mouth: 'laugh',
  arms: ['cheek', 'cheek'],
  sink: 3,
  signs: signs.sparks(),
};
const radiant: Acting = { eyes: 'happy', mouth: 'laugh', gaze: [-2, 0], arms: ['wave', 'hip'], tilt: -4 };
const alarmed: Acting = {
  eyes: 'surprised',
  brows: 'worried',
  mouth: 'sad',
  gaze: [-3, 0],
  arms: ['cheek', undefined],
  tilt: -4,
  signs: signs.sweat(),
};

type Scene = readonly [Look, Acting];

const moods = (chapter: number, first: Acting, last: Acting): Scene[] => {
  const subject = subjects[chapter - 1];
  return [
    [subject.before, first],
    [bathed(subject), touched],
    [bathed(subject), overjoyed],
    [chapter === 1 ? subject.after : bathed(subject), last],
  ];
};
const named = (scenes: Scene[]): Record<string, Scene> =>
  Object.fromEntries(scenes.map((scene, i) => [`emo${i + 1}`, scene]));

const doctor = subjects[4];
const STORIES: Record<string, Scene>[] = [
  named(moods(1, shy, radiant)),
  named(moods(2, weary, alarmed)),
  named(moods(3, shy, alarmed)),
  named(moods(4, weary, alarmed)),
  {
    emo1: [doctor.before, weary],
    emo2: [bathed(doctor), touched],
    emo3: [doctor.after, radiant],
    // one for each haircut that he can get
    emo3_1: [doctor.after, radiant],
    emo3_2: [{ ...doctor.after, hair: shaggy }, radiant],
    emo3_3: [{ ...doctor.after, hair: { front: (colour) => mirror(quiff.front(colour)) } }, radiant],
  },
  named(moods(6, proud, radiant).slice(0, 3)),
  named(moods(7, shy, radiant).slice(0, 3)),
];

export const storyPictures = (chapter: number): Picture[] => [
  ...Object.entries(STORIES[chapter - 1]).map(([mood, [look, acting]]) =>
    figurePicture(`story${chapter}_${mood}`, () => actor(look, acting)),
  ),
  ...unionPictures(unionNames(chapter)),
];
