/**
 * Where each chapter's person comes from: one place, hour and light for everybody. It is seen through the arch of the
 * dressing room, and returns wherever she has a stage of her own.
 */
import { CHAPTERS, type ChapterNumber, type PerChapter } from '../../../tables/chapterNumbers';
import { clip, DENSITY, inner, line, type Picture, soft } from '../../kit';
import { city, coast, park, street } from './byDay';
import { river, roofs, skyline } from './byNight';

export { WORLD } from './scenery';

/** Each chapter's world. A painter fills `WORLD`. */
export const worlds: PerChapter<() => string> = [park, city, coast, roofs, river, skyline, street];

/** The opening of the dressing room's arch. */
const OPENING = 'M-216 287V-299A216 216 0 0 1 216 -299V287Z';
/** The colour of the light that each world throws on the floor before it. */
const LIGHTS: PerChapter<string> = ['#E4FFDC', '#FFFFFF', '#FFE08A', '#A9B8FF', '#FFC08A', '#F59AE0', '#E4F8FF'];

/** Her world as it is seen through the arch. */
export const worldPicture = (chapter: ChapterNumber): Picture => ({
  name: `s${chapter}_world`,
  view: [-340, -520, 680, 960],
  density: DENSITY.building,
  alone: true,
  draw: () =>
    clip(OPENING, worlds[CHAPTERS.indexOf(chapter)]() + inner(OPENING, 12, 14, 12, '#5A2A5E', 0.5)) +
    line('M-216 287V-299A216 216 0 0 1 216 -299V287', '#FFF6DC', 5, 0.9) +
    soft('M-200 300H200L300 420H-300Z', LIGHTS[CHAPTERS.indexOf(chapter)], 0.5, 12),
});
