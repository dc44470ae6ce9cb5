import { BIManager, PointType } from '../../common/BIManager';
import { KXInterface } from '../../common/KXInterface';
import { PlatformTool } from '../../common/PlatformTool';
import { ResourceManager } from '../../common/ResourceManager';
import { Component, type Node, SCREEN_RESIZED } from '../../engine';
import type { BoxModel } from '../../tools/BoxModel';
import type { GuideTool } from '../../tools/GuideTool';
import { pressed } from '../common/pressed';
import type { SlidingTip } from '../common/SlidingTip';
import { ConfigManager } from '../DataMgr/ConfigManager';
import { DataManager } from '../DataMgr/DataManager';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { TaskData } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import { PageMgr } from '../UI/PageMgr';
import type { GridGame } from './GridGame';
import { GridGameData } from './GridGameData';
import { GridGameInfo } from './GridGameInfo';
import { goalOf } from './rules/levels';
import type { ActivityBox } from './ui/ActivityBox';
import type { BuyBox } from './ui/BuyBox';
import type { ExitBox } from './ui/ExitBox';
import type { FailBox } from './ui/FailBox';
import type { LackHeartBox } from './ui/LackHeartBox';
import type { OpenPage } from './ui/OpenPage';
import type { StartBox } from './ui/StartBox';
import type { SuccPage } from './ui/SuccPage';
import type { TargetBar } from './ui/TargetBar';

const BANNER = 16;
/** A recording must be this long to be shared. */
const SHORTEST_RECORDING = 15;

/**
 * Leads through the levels of the block puzzle: everything around the board. Its parts are components of their own; here
 * they meet.
 */
export class GridUI extends Component {
  gridGame!: GridGame;
  targetBar!: TargetBar;
  /** What lies under the board. */
  bottom!: Node;
  startBox!: StartBox;
  openPage!: OpenPage;
  exitBox!: ExitBox;
  failBox!: FailBox;
  lackHeartBox!: LackHeartBox;
  buyBox!: BuyBox;
  succPage!: SuccPage;
  activityBox!: ActivityBox;
  introBox!: BoxModel;
  /** The currency bar, which is not to be seen while a level is played. */
  info!: Node;
  tip!: SlidingTip;
  guideTool!: GuideTool;
  firstGuideSkipBtn!: Node;
  /** For tests: they skip levels. */
  skipBtns!: Node;
  /** Gives the parts their places in the height that there is. */
  placeParts!: (height: number) => void;

  currLevel = 1;
  private recordTime = 0;

  onLoad() {
    this.listen('show_heartBox', () => this.lackHeartBox.show());
    this.listen(SCREEN_RESIZED, this.adaptScreen);
  }

  onDestroy() {
    GridGameData.Instance.returnStart();
  }

  start() {
    this.adaptScreen();
    GameData.Instance.ShowBanner(BANNER);
    this.skipBtns.active = GameData.Instance.GetCopConfig().isshowGridTest;
    if (this.isFirstVisit) {
      const bi = BIManager.Instance;
      bi.BILeveldata(PointType.levelStart, '3001', true);
      bi.BILeveldata(PointType.levelComplete, '3001', true);
      bi.BILeveldata(PointType.levelStart, '3002', true);
    }
    const level = GamePersonData.Instance.GetGameLevel();
    GridGameInfo.Instance.setLevel(level);
    this.levelUIBegin(level);
  }

  update(seconds: number) {
    this.recordTime += seconds;
  }

  private adaptScreen() {
    this.placeParts(PlatformTool.WinSize.height);
  }

  /** The first lessons are still to come. */
  get isFirstVisit() {
    return !DataManager.Instance.isGuide('first_grid');
  }

  // From level to level

  /** Offers a level; after the last one there is nothing more to do here. */
  levelUIBegin(level: number) {
    if (level > ConfigManager.Instance.getMaxLevel()) {
      this.stopRecord();
      return this.leaveFor(TaskData.Instance.GetSceneName(), this.succPage.tellOfLeftAward);
    }
    this.currLevel = level;
    if (!this.activityBox.showActivityBox(level)) this.showStartBox(level);
  }

  showStartBox(level: number) {
    this.currLevel = level;
    this.succPage.isSucc = false;
    this.showInfo(true);
    this.targetBar.hide();
    this.startBox.show(level);
  }

  /** The start is paid. */
  startLevel() {
    const { currLevel, gridGame } = this;
    this.showInfo(false);
    GameData.Instance.HideBanner();
    if (this.isFirstVisit) {
      this.setTopBottom(false);
      return gridGame.firstGuideFunc(1);
    }
    this.openLevel(currLevel);
    BIManager.Instance.BICommonEvent('42004');
  }

  /** Lays a level. It begins when its curtain has gone. */
  openLevel(level: number) {
    const { gridGame } = this;
    gridGame.initLevel(level);
    this.showOpen(true, () => {
      gridGame.initProps();
      this.whenUncovered(gridGame.node, () => gridGame.guideFunc());
    });
  }

  /** Out of the scene, to the chapter or the merge game. */
  leave(isPassed: boolean, scene = TaskData.Instance.GetSceneName()) {
    this.leaveFor(scene);
    BIManager.Instance.BILeveldata(PointType.levelComplete, '2010', false, !isPassed);
  }

  private leaveFor(scene: string, onArrived?: () => void) {
    GameData.Instance.HideBanner();
    ResourceManager.Instance.loadScene(scene, onArrived);
  }

  reportLoss() {
    BIManager.Instance.BILeveldata(PointType.levelComplete, String(4000 + this.currLevel), false, true);
  }

  showInfo(isShown: boolean) {
    this.info.opacity = isShown ? 255 : 0;
  }

  // The recording, which the board begins

  stopRecord() {
    if (GameData.Instance.GetSupportShare()) KXInterface.StopRecord();
  }

  /** Ends the recording and offers to share it. */
  offerRecord() {
    if (!GameData.Instance.GetSupportShare()) return;
    this.stopRecord();
    if (this.recordTime >= SHORTEST_RECORDING) PageMgr.Instance.ShowVideoPage(GamePersonData.Instance.tempHeartSprite);
  }

  // Called by the board

  /** Shows what a new level asks for: a score, or counts by item. */
  initLevel(level: number, target: number | Record<number, number>) {
    this.targetBar.setGoal(level, typeof target === 'number' ? { targetScore: target } : { targets: target });
  }

  setProgress(share: number, score: number) {
    this.targetBar.goal.setProgress(share, score);
  }

  setTargetCount(id: number, count: number) {
    this.targetBar.goal.setCount(id, count);
  }

  /** Flies what an item has given to the targets. The node is gone afterwards. */
  getTarget(node: Node, id: number, onArrived: () => void) {
    this.targetBar.fly(node, id, onArrived);
  }

  /** Calls once no page lies over this part of the scene: a guide that came before would lock the player out of both. */
  whenUncovered(part: Node, show: () => void) {
    if (PageMgr.Instance.isCovered(part)) this.scheduleOnce(() => this.whenUncovered(part, show));
    else show();
  }

  /** Slides a line of help in above the board, or away. */
  setTipBox(isShown: boolean, text = '') {
    this.tip.setTipBox(isShown, text);
  }

  /** Leaves only a node lit, with a line of help. It ends by a touch on the node or on the close button. */
  guideNode(node: Node, touchOnTarget: boolean, text = '', { scale = 1, finger = false } = {}) {
    this.setTipBox(true, text);
    const onDone = () => {
      this.guideTool.endGuide();
      this.setTipBox(false);
    };
    this.guideTool.guideNode(node, touchOnTarget, onDone, undefined, [scale, 1]);
    if (finger) this.guideTool.fingerGuideClick(node, true);
  }

  /** The button that skips the first lessons. */
  setGuideBtn(isShown: boolean) {
    this.firstGuideSkipBtn.active = isShown;
  }

  /** The bars above and below the board. */
  setTopBottom(isShown: boolean) {
    this.targetBar.node.active = isShown;
    this.bottom.active = isShown;
  }

  /** Shows what the level asks for, or what is still missing, before play begins. */
  showOpen(isFresh: boolean, onDone?: () => void) {
    const { gridGame: game } = this;
    const goal = isFresh
      ? goalOf(this.currLevel)
      : { targetScore: game.getTotalScore(), targets: game.getRemainDict() };
    this.openPage.show(goal, isFresh ? 0 : game.getCurrScore(), () => this.targetBar.slideIn(), onDone);
  }

  /** No block fits any more. */
  showFailBox() {
    this.failBox.show();
  }

  /** The level is won. */
  showSuccPage() {
    this.succPage.showSuccPage(this.currLevel);
  }

  /** Sells three more of a start prop or a tool. */
  showLackProp(isProp: boolean, id: number) {
    this.buyBox.showLackProp(isProp, id);
  }

  // Buttons

  onClick_skip() {
    pressed();
    this.gridGame.skipFirstGuide();
  }

  onClick_closeIntro() {
    pressed();
    this.introBox.shrikBox();
  }

  onClick_skipLevel() {
    this.skipLevels(1);
  }

  onClick_skipLevel10() {
    this.skipLevels(10);
  }

  private skipLevels(count: number) {
    this.skipBtns.active = false;
    GamePersonData.Instance.SetGameLevel(this.currLevel + count);
    ResourceManager.Instance.loadScene('gridGame');
  }
}
