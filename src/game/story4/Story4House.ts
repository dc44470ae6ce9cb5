import { assign, type Point, stopTweens, tween } from '../../engine';
import { wear } from '../chapter/ChapterDress';
import { ChapterHouse } from '../chapter/ChapterHouse';
import { pair } from '../chapter/looks';
import { TaskData } from '../DataMgr/TaskData';
import { room } from './room';

const WINDOW = 13;
const LIP_CREAM = 18;
const LENSES = 37;

/** Where the cat sits on the last photo. */
const BESIDE_HER = { x: 330, y: -365, scale: 1.45 };
const HOPS = 4;
/** Where it sits upstairs: on the left one of the cushions, as soon as they are there. */
const UPSTAIRS = { x: 48, y: 236 };

/** The attic. */
export class Story4House extends ChapterHouse {
  get def() {
    return room;
  }

  /** Where the cat lives, while it is upstairs. */
  private catHome?: Point;

  /** At the window the cat keeps her company. */
  override stepAside(...[task, place]: Parameters<ChapterHouse['stepAside']>) {
    super.stepAside(task, place);
    if (task !== WINDOW || this.catHome) return;
    const { x, y } = this.part('cat');
    this.catHome = { x, y };
    this.moveCat(UPSTAIRS);
  }

  override stepBack() {
    super.stepBack();
    if (this.catHome) this.moveCat(this.catHome);
    this.catHome = undefined;
  }

  /** Nobody sees a cat on the stairs. */
  private moveCat(place: Point) {
    const cat = this.part('cat');
    stopTweens(cat);
    // The next talk may be about it already, and looks for it where it will be.
    assign(cat, { ...place, opacity: 0 });
    tween(cat).wait(0.15).to(0.15, { opacity: 255 }).start();
  }

  /** It wants to be on her photo, too. */
  callCat() {
    const cat = this.part('cat');
    const { x, y, scale } = cat;
    const hop = (way: number) =>
      assign(cat, {
        x: x + (BESIDE_HER.x - x) * way,
        y: y + (BESIDE_HER.y - y) * way + Math.abs(Math.sin(HOPS * Math.PI * way)) * 36,
        scale: scale + (BESIDE_HER.scale - scale) * way,
      });
    tween(cat).drive(1.4, hop).start();
  }

  /** She is not at home before she has had her sleep; then she looks at the moon. */
  override RefreshPerson() {
    super.RefreshPerson();
    const { node, headSK, dressData } = this.modelNode;
    node.opacity = TaskData.Instance.GetFinishTaskArray(this.cStoryID).includes(LIP_CREAM) ? 255 : 0;
    if (dressData[LENSES]) wear(headSK, pair('eye%', 's4_eyemoon#_%'), dressData[LENSES]);
  }
}
