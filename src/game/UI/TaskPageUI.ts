import { AudioManager } from '../../common/AudioManager';
import { BIManager, PointType } from '../../common/BIManager';
import { KXInterface } from '../../common/KXInterface';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { ResourceManager } from '../../common/ResourceManager';
import { Component, events, type Label, type Node, type Sprite, stopTweens, tween } from '../../engine';
import { CombieGameData } from '../combieGame/CombieGameData';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { experienceOf, priceOf, TaskData, type TaskInfo, type TaskList } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import { PageMgr } from './PageMgr';
import { PortraitSprite } from './portraits';
import { TopInfo, TopInfoType } from './TopInfo';

const BANNER = 5;
export const TEST_STARS = 1000;

/** A task on offer. */
export interface TaskSlot {
  node: Node;
  head: Sprite;
  infolabel: Label;
  /** In stars. */
  price: Label;
  /** Merge experience. */
  ex: Label;
  /** The player has the stars. */
  tip: Node;
}

/** The list of the tasks that can be begun, four at most. Its scene keeps it and shows it again. */
export abstract class TaskListPage extends Component {
  slots: TaskSlot[] = [];
  /** Takes every touch while the panel moves. */
  clickLock!: Node;
  fillSprite!: { share: number };
  fillLabel!: Label;
  boxNode!: Node;
  /** The first slot's; guides point at it. */
  firstBeginBtn!: Node;
  /** Makes the panel as high as so many tasks need. */
  fitPanel!: (tasks: number) => void;
  /** Gives stars to a tester. */
  addStar!: Node;

  /** The tasks on show, in the order of their slots. */
  OrderArray: number[] = [];
  OrderInfo: TaskInfo[] = [];
  /** Opened in the tasks' own scene, not in the merge game. */
  ismakeScene = true;

  protected abstract readonly tasks: TaskList;
  /** The tasks' own scene. */
  protected abstract readonly sceneName: string;
  protected abstract isOver(): boolean;

  onLoad() {
    // A video that was asked for in the payment box may end here.
    this.listen('onShowTaskTip', () => this.node.active && this.GenerateItem());
  }

  /** The first time in a scene: the panel slides in. */
  ShowPage(isInChapter = true, onShown?: () => void) {
    this.ismakeScene = isInChapter;
    this.addStar.active = GameData.Instance.GetCopConfig().isShowTestStar;
    if (this.sayFarewell()) return;
    BIManager.Instance.BILeveldata(PointType.levelStart, '2006', false);
    this.open();
    this.clickLock.active = true;
    this.boxNode.x = -860;
    tween(this.boxNode)
      .to(0.5, { x: 0 }, 'backInOut')
      .call(() => {
        this.clickLock.active = false;
        onShown?.();
      })
      .start();
  }

  /** Every further time: the panel is there at once. */
  RefreshPage(onShown?: () => void) {
    if (this.sayFarewell()) return;
    this.open();
    stopTweens(this.boxNode);
    this.boxNode.x = 0;
    this.clickLock.active = false;
    onShown?.();
  }

  GenerateItem() {
    const { tasks } = this;
    const stars = CombieGameData.Instance.getStarCount();
    this.OrderArray = tasks.GetTaskShowNum(tasks.GetTaskID()).filter((task) => !tasks.CheckTaskFinish(task));
    this.OrderInfo = this.OrderArray.map((task) => tasks.GetTaskInfo(task));
    this.fitPanel(this.OrderInfo.length);
    this.slots.forEach((slot, i) => {
      const info = this.OrderInfo[i];
      slot.node.active = !!info;
      if (!info) return;
      slot.head.picture = info.picName;
      slot.infolabel.text = info.infoStr;
      slot.price.text = String(priceOf(info));
      slot.ex.text = String(experienceOf(info));
      slot.tip.active = stars >= priceOf(info);
    });
  }

  RefreshFillSprite() {
    const percent = this.tasks.GetStoryFinishValue();
    this.fillLabel.text = `${percent}%`;
    this.fillSprite.share = percent / 100;
  }

  BeginBtnClick(slot: string) {
    const info = this.OrderInfo[Number(slot) - 1];
    if (!info) return;
    BIManager.Instance.BICommonEvent('43014');
    GameData.Instance.HideBanner();
    if (this.ismakeScene) {
      this.node.active = false;
      events.emit('onTaskPageBeginTask', info.orderID);
      events.emit('onMoveHouse', info.orderID);
      return;
    }
    AudioManager.Instance.playSound('button');
    if (GameData.Instance.GetSupportShare()) KXInterface.StopRecord();
    GamePersonData.Instance.OtherSceneTask = info.orderID;
    ResourceManager.Instance.loadScene(this.sceneName);
  }

  CloseBtnClick() {
    if (this.clickLock.active) return;
    AudioManager.Instance.playSound('button');
    GameData.Instance.HideBanner();
    BIManager.Instance.BICommonEvent('43015');
    this.clickLock.active = true;
    tween(this.boxNode)
      .to(0.2, { x: 1100 })
      .call(() => {
        this.node.active = false;
        events.emit('onCanHouseDrag', true);
      })
      .start();
    BIManager.Instance.BILeveldata(PointType.levelComplete, '2006', false);
  }

  AddStarTest() {
    CombieGameData.Instance.setStarCount(TEST_STARS);
    TopInfo.Instance?.refreshTopInfo(TopInfoType.Star);
  }

  /** After the last task there is a farewell in the list's place. */
  private sayFarewell() {
    if (!this.isOver()) return false;
    this.node.active = false;
    PageMgr.Instance.ShowLastTipPage();
    GameData.Instance.HideBanner();
    return true;
  }

  private open() {
    GameData.Instance.ShowBanner(BANNER);
    this.GenerateItem();
    this.RefreshFillSprite();
    AudioManager.Instance.playSound('pop');
    this.node.active = true;
  }
}

/** The chapters' list. */
export class TaskPageUI extends TaskListPage {
  /** One picture for each chapter, named by its number. */
  headPic!: Node;
  // Gifts at the progress bar, before and after it has reached them
  halfgift1!: Node;
  halfgift2!: Node;
  endgift1!: Node;
  endgift2!: Node;

  protected get tasks() {
    return TaskData.Instance;
  }

  protected get sceneName() {
    return this.tasks.GetSceneName();
  }

  protected override isOver() {
    return this.tasks.cStoryID > this.tasks.MaxLevel;
  }

  override RefreshFillSprite() {
    super.RefreshFillSprite();
    for (const picture of this.headPic.children) picture.active = picture.name === String(this.tasks.cStoryID);
    this.headPic.find(String(this.tasks.cStoryID))?.findComponent(PortraitSprite)?.show(this.tasks.cStoryID);
    const percent = this.tasks.GetStoryFinishValue();
    this.showMark('StoryHalfGift', percent >= 50, this.halfgift1, this.halfgift2, '获得50%奖励');
    this.showMark('StoryEndGift', percent === 100, this.endgift1, this.endgift2, '获得100%奖励');
  }

  /** A gift reached now still stands closed; it is open from the next time on. Nothing is paid for it. */
  private showMark(key: string, isReached: boolean, closed: Node, opened: Node, message: string) {
    const store = LocalStorgeManager.Instance;
    const storeKey = key + this.tasks.cStoryID;
    const isOpened = !!store.GetInt(storeKey);
    closed.active = !isOpened;
    opened.active = isOpened;
    if (isOpened || !isReached) return;
    store.SaveInt(storeKey, 1);
    console.debug(message);
  }
}
