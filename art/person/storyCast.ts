/** The dialogue figures of each chapter's own person. A chapter's bundle takes them with `storyPictures(chapter)`. */
import { at, mirror, type Picture, pair } from '../kit';
import { BLEMISHES } from '../story1/careLayout';
import { type Acting, actor, type Look } from './actor';
import { shorts } from './bottoms';
import * as eyes from './eyes';
import * as face from './face';
import { figurePicture } from './figurePicture';
import { glasses } from './glasses';
import { quiff, shaggy } from './shortHair';
import { signs } from './signs';
import { bathed, subjects } from './subjects';
import { camisole } from './tops';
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

/** The illustrator between the washed hair and the cared-for face: each marks what has not been done yet. */
const illustrator = subjects[0];
const washed: Look = {
  ...bathed(illustrator),
  brows: 'bushy',
  lashes: undefined,
  blush: undefined,
  marks: `${illustrator.before.marks}${face.smudges()}${face.blackheads()}${BLEMISHES.map(([x, y]) => at(x, y, face.pimple('ripe'))).join('')}`,
  clothes: { body: camisole(), bottom: shorts() },
};
const fresh: Look = { ...bathed(illustrator), clothes: washed.clothes };
const swollen = pair((side) => eyes.puffyLid(side));

const moods = (chapter: number, first: Acting, last: Acting): Scene[] => {
  const subject = subjects[chapter - 1];
  return [
    [subject.before, first],
    [bathed(subject), touched],
    [bathed(subject), overjoyed],
    [bathed(subject), last],
  ];
};
const named = (scenes: Scene[]): Record<string, Scene> =>
  Object.fromEntries(scenes.map((scene, i) => [`emo${i + 1}`, scene]));

const doctor = subjects[4];
const STORIES: Record<string, Scene>[] = [
  {
    emo1: [illustrator.before, shy],
    emo2: [{ ...washed, extras: glasses('taped') }, touched],
    // without the glasses everybody sees how tired her eyes are
    emo2_1: [
      { ...washed, extras: swollen },
      { ...touched, eyes: 'tired', brows: 'worried' },
    ],
    emo3: [fresh, overjoyed],
    emo4: [illustrator.after, radiant],
  },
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
