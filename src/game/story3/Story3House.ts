import { ChapterHouse } from '../chapter/ChapterHouse';
import { TaskData } from '../DataMgr/TaskData';
import { room } from './room';

const SHOW = 76;

/** The voice actress's garden. */
export class Story3House extends ChapterHouse {
  get def() {
    return room;
  }

  override InitHouse() {
    super.InitHouse();
    if (TaskData.Instance.GetFinishTaskArray(this.cStoryID).includes(SHOW)) this.welcomeAudience();
  }

  /** The neighbours' children come when she is dressed for them, and stay. */
  welcomeAudience() {
    this.part('audience').opacity = 255;
  }
}
