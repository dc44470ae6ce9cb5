import { wear } from '../chapter/ChapterDress';
import { ChapterHouse } from '../chapter/ChapterHouse';
import { pair } from '../chapter/looks';
import { TaskData } from '../DataMgr/TaskData';
import { room } from './room';

const LIP_CREAM = 18;
const LENSES = 37;

/** The attic. */
export class Story4House extends ChapterHouse {
  get def() {
    return room;
  }

  /** She is not at home before she has had her sleep; then she looks at the moon. */
  override RefreshPerson() {
    super.RefreshPerson();
    const { node, headSK, dressData } = this.modelNode;
    node.opacity = TaskData.Instance.GetFinishTaskArray(this.cStoryID).includes(LIP_CREAM) ? 255 : 0;
    if (dressData[LENSES]) wear(headSK, pair('eye%', 's4_eyemoon#_%'), dressData[LENSES]);
  }
}
