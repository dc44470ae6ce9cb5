/** People as dialogues and albums show them. */
import { at, DENSITY, type Picture } from '../kit';
import { type Acting, actor, type Look } from './actor';
import { figurePicture } from './dialogueFigure';
import { unionsOf } from './unions';

/** How somebody looks at a moment of the story, and how they act. */
export type Scene = readonly [Look, Acting];

/**
 * Whom only one chapter's dialogues show: its person, on the right and looking to our team on the left, and the team side
 * by side.
 */
export const storyPortraits = (chapter: number, scenes: Readonly<Record<string, Scene>>, legs?: string): Picture[] => [
  ...Object.entries(scenes).map(([mood, [look, acting]]) =>
    figurePicture(`story${chapter}_${mood}`, () => actor(look, acting, legs)),
  ),
  ...unionsOf(chapter),
];

/** Somebody whom a chapter makes over: at first and in the end. */
export interface Subject {
  before: Look;
  after: Look;
}

/**
 * A chapter's person for albums and lists, wherever the player stands: `person<chapter>_before` is the old look from the
 * hips up, `person<chapter>` a small portrait of the new one, about 230 wide and high, cut straight at the chest.
 */
export const albumPictures = ({ before, after }: Subject, chapter: number): Picture[] => {
  const tilt = chapter % 2 ? -4 : 4;
  return [
    {
      ...figurePicture(`person${chapter}_before`, () =>
        actor(before, { eyes: 'tired', brows: 'sad', mouth: 'tired', sink: 4, tilt }),
      ),
      density: DENSITY.portrait,
    },
    {
      name: `person${chapter}`,
      view: [-115, -125, 230, 230],
      density: DENSITY.portrait,
      draw: () => at(0, 0, at(0, -150, actor(after, { eyes: 'happy', mouth: 'laugh', tilt: -tilt })), 0.58),
    },
  ];
};
