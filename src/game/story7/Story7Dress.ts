import { assign, type Node, Sprite, tween } from '../../engine';
import { ChapterDress } from '../chapter/ChapterDress';
import { person } from './person';

/** Movements in which she laughs aloud. */
const LAUGHS = ['8end', '5happy'];
/** So large she stands on the stage; farther away her laughter must be larger to be seen. */
const ON_STAGE = 0.72;
/** Where it flies there, around her head. */
const PLACES = [
  { x: -255, y: 285, angle: 16 },
  { x: 228, y: 310, angle: -8 },
  { x: 296, y: 195, angle: -22 },
];

/** The florist of chapter 7. */
export class Story7Dress extends ChapterDress {
  /** What can be seen of her laugh. Nobody sees it before the last evening. */
  laughter?: Node;

  get def() {
    return person;
  }

  override PlayAnimByNameOnce(name: string) {
    super.PlayAnimByNameOnce(name);
    if (this.laughter?.active && LAUGHS.includes(name)) this.laugh(this.laughter);
  }

  private laugh({ children }: Node) {
    const scale = ON_STAGE / this.node.scale;
    const spread = (2 + scale) / 3;
    children.forEach((each, i) => {
      const { x, y, angle } = PLACES[i];
      each.getComponent(Sprite)!.picture = 'room7_guest_laughter';
      assign(each, { x: x * spread, y: y * spread, angle, scale: 0, opacity: 255 });
      tween(each)
        .wait(0.4 + 0.18 * i)
        .to(0.25, { scale }, 'backOut')
        .wait(1.5)
        .to(0.4, { opacity: 0 })
        .start();
    });
  }
}
