import { ChapterUI } from '../chapter/ChapterUI';
import { TaskData } from '../DataMgr/TaskData';

/** The buttons over chapter 7. */
export class Story7UI extends ChapterUI {
  /** After the story's end the handbook leads to everything that can be chosen anew. */
  override showTaskBtn(isShown: boolean) {
    super.showTaskBtn(isShown);
    if (TaskData.Instance.GetTaskID()) return;
    this.houseBtn.active = false;
    this.modelBtn.active = false;
  }
}
