import { isRecord, readStored } from '../../common/StoredRecord';
import {
  assign,
  capture,
  director,
  drawnTop,
  type Frame,
  instantiate,
  loadPicture,
  node,
  PICTURE,
  system,
} from '../../engine';
import { canvasOf } from '../../tools/canvasOf';
import type { ChapterDress } from '../chapter/ChapterDress';
import { storedChoices } from '../chapter/choices';

/*
 * Portraits of those whose makeover is over, as the player has dressed them. The album shows all of them, while only one
 * chapter's clothes are loaded: that's why they are kept as pictures.
 */

/** How large a portrait is in the album. */
export const PORTRAIT = { width: 138, height: 138 };
/** From her chest, the portrait's middle lies so high, and she is so large on it. High hair and hats lift it. */
const FACE = { y: 75, scale: 0.348 };
const AIR = 4;

interface Portrait {
  /** The choices that it shows. */
  choices: string;
  picture: string;
}
const isPortrait = (value: unknown): value is Portrait =>
  isRecord(value) && typeof value.choices === 'string' && typeof value.picture === 'string';

const keyOf = (chapter: number) => `${PICTURE}Person${chapter}`;
const choicesOf = (chapter: number) => JSON.stringify(storedChoices(chapter, 'Dress'));

/** The stored portrait, if it shows the choices of now. */
function storedPortrait(chapter: number) {
  const { choices, picture } = readStored(keyOf(chapter), isPortrait) ?? {};
  return choices === choicesOf(chapter) ? picture : undefined;
}

/** Takes a portrait of somebody with the choices that are stored, if there is none. She goes on with what she does. */
export function takePortrait(person: ChapterDress) {
  if (storedPortrait(person.cStory)) return;
  const her = assign(instantiate(person.node), { x: 0, y: 0, scale: FACE.scale, opacity: 255, active: true });
  const studio = director.scene!.add(node('studio', {}, her));
  her.getComponent(person.constructor as new () => ChapterDress)!.poseForPortrait();
  const y = Math.max(FACE.y, drawnTop(her) * FACE.scale + AIR - PORTRAIT.height / 2);
  const photo = canvasOf(capture({ x: 0, y, ...PORTRAIT }, studio));
  studio.destroy();
  if (!photo) return;
  const portrait: Portrait = { choices: choicesOf(person.cStory), picture: photo.toDataURL('image/webp', 0.9) };
  system.store.setItem(keyOf(person.cStory), JSON.stringify(portrait));
}

/** The portrait of a chapter's person; none if she has been dressed on another device. */
export function findPortrait(chapter: number): Promise<Frame> | undefined {
  const picture = storedPortrait(chapter);
  return picture ? loadPicture(picture) : undefined;
}
