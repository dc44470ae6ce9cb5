import { assign, type Node, Sprite, tween } from '../../engine';
import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

/** The movements in which she laughs aloud, and where her laughter flies then, as seen from her chest. */
const LAUGHTER: Record<string, { size: number; places: { x: number; y: number; angle: number }[] }> = {
  // on the stage, around her head
  '8end': {
    size: 1.1,
    places: [
      { x: -262, y: 293, angle: 16 },
      { x: 235, y: 319, angle: -8 },
      { x: 305, y: 200, angle: -22 },
    ],
  },
  // in the street, over her friends' heads
  '5happy': {
    size: 1.8,
    places: [
      { x: -300, y: 810, angle: 14 },
      { x: 20, y: 880, angle: -4 },
      { x: 330, y: 820, angle: -16 },
    ],
  },
};

/** The florist of chapter 7. */
export class Story7Dress extends ChapterDress {
  /** What can be seen of her laugh. Nobody sees it before the last evening. */
  laughter?: Node;

  get def() {
    return person;
  }

  override PlayAnimByNameOnce(name: string) {
    super.PlayAnimByNameOnce(name);
    if (this.laughter?.active && name in LAUGHTER) this.laugh(this.laughter, name);
  }

  private laugh({ children }: Node, movement: string) {
    const { size, places } = LAUGHTER[movement];
    children.forEach((each, i) => {
      each.getComponent(Sprite)!.picture = 'room7_guest_laughter';
      assign(each, { ...places[i], scale: 0, opacity: 255 });
      tween(each)
        .wait(0.4 + 0.18 * i)
        .to(0.25, { scale: size }, 'backOut')
        .wait(1.5)
        .to(0.4, { opacity: 0 })
        .start();
    });
  }
}
