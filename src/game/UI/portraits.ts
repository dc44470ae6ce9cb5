import { isRecord, readStored } from '../../common/StoredRecord';
import {
  assign,
  Component,
  capture,
  director,
  drawnTop,
  type Frame,
  instantiate,
  loadPicture,
  node,
  PICTURE,
  releaseCapture,
  Sprite,
  system,
} from '../../engine';
import { canvasOf } from '../../tools/canvasOf';
import type { ChapterDress } from '../chapter/ChapterDress';
import { storedChoices } from '../chapter/choices';
import { TaskData } from '../DataMgr/TaskData';

/*
 * Portraits of the chapters' people, as the player has dressed them. The album shows all of them, and the merge game's task
 * list one, while only a chapter's own scene has its clothes: that's why they are kept as pictures.
 */

/** How large a portrait is in the album. */
export const PORTRAIT = { width: 138, height: 138 };
/** From her chest, the portrait's middle lies so high, and she is so large on it. High hair and hats lift it. */
const FACE = { y: 75, scale: 0.348 };
const AIR = 4;

interface Portrait {
  /** What it shows: the choices, and how far a makeover is that isn't over. */
  choices: string;
  picture: string;
}
const isPortrait = (value: unknown): value is Portrait =>
  isRecord(value) && typeof value.choices === 'string' && typeof value.picture === 'string';

const keyOf = (chapter: number) => `${PICTURE}Person${chapter}`;
const isOver = (chapter: number) => finishedTasks(chapter) >= TaskData.Instance.TotalTask[chapter];
const finishedTasks = (chapter: number) => TaskData.Instance.GetFinishTaskArray(chapter).length;
function choicesOf(chapter: number) {
  const choices = storedChoices(chapter, 'Dress');
  return JSON.stringify(isOver(chapter) ? choices : { ...choices, finished: finishedTasks(chapter) });
}

/** The stored portrait, if it shows the choices of now. */
function storedPortrait(chapter: number) {
  const { choices, picture } = readStored(keyOf(chapter), isPortrait) ?? {};
  return choices === choicesOf(chapter) ? picture : undefined;
}

/** Takes a portrait of somebody as they are now, if there is none. She goes on with what she does. */
export function takePortrait(person: ChapterDress) {
  if (storedPortrait(person.cStory)) return;
  const her = assign(instantiate(person.node), { x: 0, y: 0, scale: FACE.scale, opacity: 255, active: true });
  const studio = director.scene!.add(node('studio', {}, her));
  her.getComponent(person.constructor as new () => ChapterDress)!.poseForPortrait(isOver(person.cStory));
  const y = Math.max(FACE.y, drawnTop(her) * FACE.scale + AIR - PORTRAIT.height / 2);
  const photo = canvasOf(capture({ x: 0, y, ...PORTRAIT }, studio));
  studio.destroy();
  if (!photo) return;
  const portrait: Portrait = { choices: choicesOf(person.cStory), picture: photo.toDataURL('image/webp', 0.9) };
  system.store.setItem(keyOf(person.cStory), JSON.stringify(portrait));
}

/** Shows the portrait of a chapter's person in the place of a usual picture, which stays if she was dressed elsewhere. */
export class PortraitSprite extends Component {
  /** Where it hangs, and how wide it is. */
  place = { y: 0, width: PORTRAIT.width };
  private portrait?: Frame;

  onDestroy() {
    this.release();
  }

  async show(chapter: number) {
    const picture = storedPortrait(chapter);
    if (!picture) return;
    const { node } = this;
    // Her usual picture would only flash up.
    if (!this.portrait) node.opacity = 0;
    try {
      const frame = await loadPicture(picture);
      if (!this.isValid) return;
      this.release();
      this.portrait = node.getComponent(Sprite)!.frame = frame;
      assign(node, { y: this.place.y, scale: this.place.width / frame.width });
    } catch (error) {
      console.warn('A portrait cannot be shown', error);
    }
    node.opacity = 255;
  }

  private release() {
    if (this.portrait) releaseCapture(this.portrait);
  }
}
