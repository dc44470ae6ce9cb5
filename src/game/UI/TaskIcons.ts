import { CloudManager } from '../../cloud/CloudManager';
import { SaveMgr } from '../../cloud/SaveMgr';
import { AdsManager } from '../../common/AdsManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { pastTime } from '../../common/gameClock';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { ResourceManager } from '../../common/ResourceManager';
import {
  assign,
  bundles,
  Component,
  distance,
  events,
  type Label,
  type Node,
  type Point,
  SCREEN_RESIZED,
  screen,
  stopTweens,
  tween,
} from '../../engine';
import { CommonFun } from '../../tools/CommonFun';
import { Tools } from '../../tools/Tools';
import { CombieGameData } from '../combieGame/CombieGameData';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { type Balance, payReward } from '../DataMgr/rewards';
import { experienceOf, priceOf, type TalkInfo, TaskData, type TaskInfo, type TaskList } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import { BottomBtnInfo } from './BottomBtnInfo';
import { type CentredBox, freeSpot } from './freeSpot';
import { flyReward } from './giveReward';
import { PageMgr } from './PageMgr';
import { TopInfo, TopInfoType } from './TopInfo';

const VIDEO = '50083';
/** Which of the served percentages offers the video. */
const VIDEO_GATE = 42;
/** Empty cards say nothing, so they wait for their pictures; but pictures that never come keep nobody from playing. */
const LONGEST_WAIT = 10;
/** Seconds in which the icons come into sight. */
const COMING = 0.15;
/** Why gold and diamonds came, for the statistics. */
const REASON = 25;
/** By their names in the task table. */
const SECOND_REWARDS: Record<string, Balance | undefined> = {
  gold: 'gold',
  diamand: 'diamond',
  power: 'energy',
  heart: 'heart',
};

/**
 * The icons of the tasks on offer and the box that takes a task's price. What a payment changes is saved before anything
 * moves: a task counts as finished once it is paid.
 */
export abstract class TaskIcons extends Component {
  protected abstract readonly tasks: TaskList;

  /** One icon for each task, named by its number, each with a mark "tip" for a task that the player can pay. */
  iconNode!: Node;

  // The payment box
  diamondBox!: Node;
  starLabel!: Label;
  reward1Label!: Label;
  reward2Label!: Label;
  /** Icons named like the kinds of second rewards. */
  reward2Node!: Node;
  /** Covers the begin button once the task is paid. */
  finishNode!: Node;
  tickNode!: Node;
  quitNode!: Node;
  beginBtn!: Node;
  ADBtn!: Node;

  /** The task in the box. */
  clickTaskInfo?: TaskInfo;
  /** From the payment until the box has closed. */
  private isPaying = false;
  private waited = 0;
  /** Where the icons were when the box began to open; nothing once it stands there. */
  private viewAtOpening?: Point;
  /** Off while a task is played or a choice is made anew. */
  protected canBegin = true;

  onLoad() {
    this.listen('onRefreshIcon', this.RefreshIcon);
    this.listen('onTaskPageBeginTask', this.clickIcon);
    this.listen('onTaskBtnCLick', this.QuitBtnClick);
    this.listen('onHideIcon', this.HideIcon);
    this.listen('onFinishIcon', this.CloseIcon);
    this.listen('onPlayTask', this.play);
    this.listen('onShowTaskTip', this.refreshPrices);
    // On a screen that has been turned or unfolded the box would stand partly outside.
    this.listen(SCREEN_RESIZED, () => this.diamondBox.active && !this.isPaying && this.openBox());
  }

  /** A task that was begun in another scene opens here; the first one has an opening of its own. */
  start() {
    const profile = GamePersonData.Instance;
    if (profile.OtherSceneTask <= 1) return;
    PageMgr.Instance.ShowLockNode(0.1, () => {
      this.clickIcon(profile.OtherSceneTask);
      profile.OtherSceneTask = 0;
    });
  }

  update(seconds: number) {
    this.waited += seconds;
    const { iconNode } = this;
    const areReady = this.isViewStill && (bundles.isLoaded('taskThings') || this.waited > LONGEST_WAIT);
    iconNode.opacity = areReady ? Math.min(iconNode.opacity + (255 * seconds) / COMING, 255) : 0;
    this.awaitView();
  }

  // Icons

  /** Shows the icons of the tasks on offer. */
  RefreshIcon() {
    const { tasks } = this;
    const first = tasks.GetTaskID();
    for (const task of tasks.GetTaskShowNum(first)) {
      const icon = this.iconOf(task);
      if (!icon || tasks.CheckTaskFinish(task)) continue;
      icon.active = true;
      const picture = icon.find('picture');
      if (picture) CommonFun.Instance.SetSprite(picture, tasks.GetTaskInfo(task).picName);
    }
    this.refreshPrices();
    this.placeIcons(first);
    this.iconNode.active = true;
  }

  /** Marks what the player can pay. In the open box the price may have changed. */
  private refreshPrices() {
    const stars = CombieGameData.Instance.getStarCount();
    for (const icon of this.iconNode.children) {
      const tip = icon.find('tip');
      if (tip) tip.active = stars >= priceOf(this.tasks.GetTaskInfo(Number(icon.name)));
    }
    if (!this.diamondBox.active || this.isPaying) return;
    this.showPrice();
    this.RefreshADBtn();
  }

  HideIcon(isShown: boolean) {
    this.iconNode.active = isShown;
  }

  CloseIcon(task: number) {
    const icon = this.iconOf(task);
    if (icon) icon.active = false;
    this.iconNode.active = false;
  }

  clickIcon(task: number) {
    this.IconBtnClick(String(task));
  }

  // The payment box

  /** One task at a time: nothing is paid or played, and no choice is made anew. */
  private get isFree() {
    return !this.isPaying && (this.canBegin || this.diamondBox.active);
  }

  /** Opens the box for a task. */
  IconBtnClick(number: string) {
    const { tasks } = this;
    const info = tasks.GetTaskInfo(Number(number));
    if (!this.isFree || !info.orderID || tasks.CheckTaskFinish(info.orderID)) return;
    BIManager.Instance.BICommonEvent('43012');
    AudioManager.Instance.playSound('button');
    this.showBox(info);
    AudioManager.Instance.playSound('pop');
    this.guideToPayment();
    this.RefreshADBtn();
  }

  /** Closes the box without paying. */
  QuitBtnClick() {
    if (this.isPaying || !this.diamondBox.active) return;
    AudioManager.Instance.playSound('button');
    this.diamondBox.active = false;
    this.quitNode.active = false;
    this.showOthers(true);
    events.emit('onShowTaskBtn', true);
    AudioManager.Instance.playSound('pop');
  }

  /** Pays with stars or a video seen earlier; a player who has too few stars is taken to the merge game. */
  DiamondBtnClick() {
    const info = this.clickTaskInfo;
    if (this.isPaying || !info) return;
    AudioManager.Instance.playSound('button');
    BIManager.Instance.BICommonEvent('43013');
    const record = CombieGameData.Instance;
    if (record.getFreeTasks()) {
      record.addFreeTasks(-1);
      return this.pay(info, false);
    }
    if (record.getStarCount() >= info.price) return this.pay(info, true);
    ResourceManager.Instance.loadScene('combieGame', () => Tools.showMessage('星星不够，来合成赚星星吧！'));
  }

  /** Pays with a video. One that ends when its task cannot begin any more makes the next task free. */
  ADBtnClick() {
    const info = this.clickTaskInfo;
    if (this.isPaying || !info) return;
    const { tasks } = this;
    const story = TaskData.Instance;
    const chapter = story.cStoryID;
    AdsManager.Instance?.playAd(VIDEO, () => {
      const isOpen = story.cStoryID === chapter && !tasks.CheckTaskFinish(info.orderID);
      if (!this.isValid || !this.isFree || !isOpen || PageMgr.Instance.topPage) {
        // The story's last task was paid meanwhile: there is no next one.
        if (story.cStoryID > story.MaxLevel) return;
        CombieGameData.Instance.addFreeTasks(1);
        events.emit('onShowTaskTip');
        return Tools.showMessage('视频看完啦，下一个任务免费！');
      }
      if (this.clickTaskInfo !== info || !this.diamondBox.active) this.showBox(info);
      this.pay(info, false);
    });
  }

  RefreshADBtn() {
    const share = GameData.Instance.GetCopConfig().RewardPoint[VIDEO_GATE - 1] ?? 0;
    this.ADBtn.active =
      this.canOfferVideo() && !CombieGameData.Instance.getFreeTasks() && CommonFun.Instance.GetRandNum(1, 99) < share;
  }

  private showBox(info: TaskInfo) {
    this.clickTaskInfo = info;
    this.showPrice();
    this.reward1Label.text = String(experienceOf(info));
    this.reward2Label.text = String(secondAmountOf(info));
    for (const icon of this.reward2Node.children) icon.opacity = icon.name === info.rewardType2 ? 255 : 0;
    this.quitNode.active = true;
    this.diamondBox.active = true;
    this.showOthers(false);
    this.openBox();
    PageMgr.Instance.awaitDoubleTap();
    events.emit('onShowTaskBtn', false);
    events.emit('onSetTaskBtn', true, true);
    GamePersonData.Instance.isInTask = true;
  }

  private showPrice() {
    const price = priceOf(this.clickTaskInfo!);
    const canPay = CombieGameData.Instance.getStarCount() >= price;
    this.starLabel.text = String(price);
    this.starLabel.node.colour = canPay ? 0xffffff : 0xb80c0c;
    this.starLabel.outlineColour = canPay ? 0x1c600c : 0xffffff;
  }

  /** The box stands still from now on, whatever she does beside it. */
  private openBox() {
    const icon = this.clickTaskInfo && this.iconOf(this.clickTaskInfo.orderID);
    if (!icon) return;
    const { diamondBox } = this;
    const { width, height } = diamondBox;
    const place = icon.toWorld();
    const scale = icon.toWorld({ x: 1, y: 0 }).x - place.x;
    const spot = freeSpot(screen.size, { width, height }, { ...place, scale }, this.shownFace);
    assign(diamondBox, { ...diamondBox.parent!.toLocal(spot), scaleX: 0.01, scaleY: 1 });
    this.viewAtOpening = this.viewNow;
    stopTweens(diamondBox);
    tween(diamondBox)
      .to(0.3, { scaleX: 1 }, 'backOut')
      .call(() => {
        this.viewAtOpening = undefined;
      })
      .start();
  }

  /** While the view still moves to what the task is about, the box begins anew. */
  private awaitView() {
    const { viewAtOpening: before, isPaying } = this;
    if (before && !isPaying && distance(before, this.viewNow) > 1) this.openBox();
  }

  /** A point far off the middle tells also of a view that only gets larger. */
  private get viewNow() {
    return this.iconNode.toWorld({ x: 1000, y: 1000 });
  }

  /** The box would cover the other icons. */
  private showOthers(areShown: boolean) {
    const task = `${this.clickTaskInfo?.orderID}`;
    for (const icon of this.iconNode.children) icon.opacity = areShown || icon.name === task ? 255 : 0;
  }

  // Payment

  private pay(info: TaskInfo, withStars: boolean) {
    const { tasks } = this;
    this.isPaying = true;
    // A second finger may already be on the task button.
    events.emit('onSetTaskBtn', true, false);
    PageMgr.Instance.ShowLockNode(2);
    this.ADBtn.active = false;
    AudioManager.Instance.playSound('jempay');
    this.guideAfterPayment();
    tasks.SetTaskFinish(info.orderID);
    if (withStars) CombieGameData.Instance.setStarCount(-info.price);
    CombieGameData.Instance.setEx(experienceOf(info));
    this.onPaid(info.orderID);
    events.emit('onShowTaskTip');
    this.quitNode.active = false;
    this.finishNode.active = true;
    AudioManager.Instance.playSound('fly');
    this.paySecondReward(info);
    SaveMgr.Instance.SaveData();
    this.flyAwards(() => this.begin(info, withStars));
  }

  private paySecondReward(info: TaskInfo) {
    const kind = SECOND_REWARDS[info.rewardType2];
    if (!kind) return;
    const reward = { kind, amount: secondAmountOf(info) };
    const icon = this.reward2Node.find(info.rewardType2);
    payReward(reward, REASON);
    if (kind !== 'heart') flyReward(reward, { from: icon?.toWorld(), count: 3 });
    else if (icon) BottomBtnInfo.Instance?.PlayExStar(icon, false);
  }

  /** The stars come to the button, it gets its tick, and the experience goes to the level badge. */
  private flyAwards(onArrived: () => void) {
    const bar = TopInfo.Instance;
    if (!bar) return onArrived();
    bar.getAward(TopInfoType.Star, this.beginBtn.toWorld(), 1, 2, false, () => {
      this.beginBtn.active = false;
      tween(this.tickNode)
        .to(0.5, { opacity: 255 })
        .call(() => bar.getAward(TopInfoType.Ex, this.reward1Label.node.toWorld(), 1, 3, true, onArrived))
        .start();
    });
  }

  // The task begins

  private begin(info: TaskInfo, withStars: boolean) {
    this.closeBox();
    this.CloseIcon(info.orderID);
    if (withStars && info.talkTime !== '1') this.perhapsShowReward(info);
    this.play(info.orderID);
  }

  /** Plays a task that is paid. People may talk about it first. */
  private play(task: number) {
    const { tasks } = this;
    tasks.cTaskID = task;
    events.emit('onBeginTask', task);
    // The chapter shows the bar again when the step is done.
    if (TopInfo.Instance) TopInfo.Instance.node.opacity = 0;
    const onTalked = () => events.emit('onTaskTalkEnd', task);
    const lines = tasks.GetTaskInfo(task).talkTime === '1' ? tasks.GetTalkArray(task) : undefined;
    if (!lines) return onTalked();
    events.emit('onScaleNode');
    PageMgr.Instance.ShowLockNode(0.3, () => this.talk(lines, task, onTalked));
  }

  private closeBox() {
    // The final show cuts to another picture at once.
    if (this.isChapterOver) this.diamondBox.opacity = 0;
    tween(this.diamondBox)
      .to(0.1, { scaleX: 1.1 })
      .to(0.1, { scaleX: 0.01 })
      .call(() => {
        this.isPaying = false;
        events.emit('onSetTaskBtn', false, true);
        this.diamondBox.active = false;
        this.showOthers(true);
        this.tickNode.opacity = 0;
        this.finishNode.active = false;
        this.beginBtn.active = true;
      })
      .start();
  }

  /** Now and then a box shows what the task has paid. */
  private perhapsShowReward(info: TaskInfo) {
    const { gxhdInterval, isshowTaskReward } = GameData.Instance.GetCopConfig();
    const store = LocalStorgeManager.Instance;
    const now = CloudManager.Instance.getDate().getTime();
    const last = pastTime(store.GetInt('LastGetTaskReward') ?? 0, (time) => store.SaveInt('LastGetTaskReward', time));
    const waited = Math.floor((now - last) / 1000);
    const isDue = gxhdInterval === 0 || waited > gxhdInterval;
    const { tasks } = this;
    // After the last task nothing may stand before the final show.
    if (!isshowTaskReward || !isDue || this.isChapterOver || tasks.GetTaskID() <= 3) return;
    store.SaveInt('LastGetTaskReward', now);
    PageMgr.Instance.ShowTaskReward(info.rewardType2, this.reward1Label.text, this.reward2Label.text);
  }

  private get isChapterOver() {
    return !this.tasks.GetTaskShowNum(this.tasks.GetTaskID()).length;
  }

  // What a campaign of tasks does in its own way

  protected abstract talk(lines: TalkInfo[], task: number, onEnd: () => void): void;

  /** The icons have come, the first unfinished task's among them. */
  protected placeIcons(_first: number) {}

  /** The icons have come to where they will hang. */
  protected get isViewStill() {
    return true;
  }

  /** What the payment box had better not hide. */
  protected get shownFace(): CentredBox | undefined {
    return undefined;
  }

  protected guideToPayment() {}

  protected guideAfterPayment() {}

  protected canOfferVideo() {
    return true;
  }

  /** The task counts as finished and has paid its experience. */
  protected onPaid(_task: number) {}

  private iconOf(task: number) {
    return this.iconNode.find(String(task));
  }
}

const secondAmountOf = (info: TaskInfo) => info.price * (TaskData.Instance.GetRewardTimes(info.rewardType2) ?? 0);
