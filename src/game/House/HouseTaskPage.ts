import { TaskListPage } from '../UI/TaskPageUI';
import { HouseData } from './HouseData';

/** The list of the house's tasks. */
export class HouseTaskPage extends TaskListPage {
  protected readonly sceneName = 'house';

  protected get tasks() {
    return HouseData.Instance;
  }

  protected override isOver() {
    return this.tasks.CheckIsEnd();
  }
}
