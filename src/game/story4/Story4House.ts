import { assign, tween } from '../../engine';
import { wear } from '../chapter/ChapterDress';
import { ChapterHouse } from '../chapter/ChapterHouse';
import { pair } from '../chapter/looks';
import { TaskData } from '../DataMgr/TaskData';
import { room } from './room';

const LIP_CREAM = 18;
const LENSES = 37;

/** Where the cat sits on the last photo. */
const BESIDE_HER = { x: 330, y: -365, scale: 1.45 };
const HOPS = 4;

/** The attic. */
export class Story4House extends ChapterHouse {
  get def() {
    return room;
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
