import { PageMgr } from '../UI/PageMgr';
import { TaskIcons } from '../UI/TaskIcons';
import { HouseData, type HouseTaskTalk } from './HouseData';

/** The icons of the house's tasks. */
export class HouseIconMgr extends TaskIcons {
  protected get tasks() {
    return HouseData.Instance;
  }

  protected override talk(lines: HouseTaskTalk[], _task: number, onEnd: () => void) {
    PageMgr.Instance.ShowHouseTalkPage(lines, onEnd);
  }
}
