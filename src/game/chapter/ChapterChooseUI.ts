import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { ResourceManager } from '../../common/ResourceManager';
import { events, type Node } from '../../engine';
import { TaskData } from '../DataMgr/TaskData';
import { PageMgr } from '../UI/PageMgr';
import type { ChapterChoose } from './ChapterChoose';
import { ChoosePanel } from './ChoosePanel';
import { RemouldType } from './RemouldType';

/** The buttons of the scene for choosing anew: to the room, to the person, and back to the story. */
export abstract class ChapterChooseUI extends ChoosePanel {
  gameCon!: ChapterChoose;
  houseBtn!: Node;
  modelBtn!: Node;
  returnBtn!: Node;
  /** Settings, challenge and camera. */
  topUI!: Node;

  HouseBtnClick() {
    this.turnTo(RemouldType.House, '43007', this.houseBtn);
    this.gameCon.ShowHouseItem(true);
  }

  ModelBtnClick() {
    this.turnTo(RemouldType.DressUP, '43008', this.modelBtn);
    this.gameCon.ShowModelItem(true);
  }

  ReturnBtnClick() {
    AudioManager.Instance.playSound('button');
    const tasks = TaskData.Instance;
    // After the story's end the last chapter stays on show.
    tasks.ResetTaskJson(Math.min(tasks.cStoryID, tasks.MaxLevel));
    ResourceManager.Instance.loadScene(tasks.GetSceneName());
  }

  showButtons() {
    const isHouse = this.gameCon.cmouldType === RemouldType.House;
    this.houseBtn.active = !isHouse;
    this.modelBtn.active = isHouse;
    this.returnBtn.active = true;
    this.topUI.active = true;
  }

  hideButtons() {
    for (const button of [this.houseBtn, this.modelBtn, this.returnBtn, this.topUI]) button.active = false;
  }

  protected confirm() {
    events.emit('onSavePerson');
  }

  private turnTo(view: RemouldType, event: string, button: Node) {
    AudioManager.Instance.playSound('button');
    BIManager.Instance.BICommonEvent(event);
    const tip = button.find('tip');
    if (tip) tip.active = false;
    this.gameCon.changeNode(view);
    PageMgr.Instance.awaitDoubleTap();
    this.showButtons();
  }
}
