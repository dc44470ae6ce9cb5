import { AudioManager } from '../../common/AudioManager';
import { BIManager, PointType } from '../../common/BIManager';
import { ResourceManager } from '../../common/ResourceManager';
import { Button, events, type Label, type Node, system, tween } from '../../engine';
import { Tools } from '../../tools/Tools';
import { CombieGameData } from '../combieGame/CombieGameData';
import { ConfigManager } from '../DataMgr/ConfigManager';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { payLeftGifts } from '../DataMgr/gifts';
import { TaskData } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import { GridGameData } from '../gridGame/GridGameData';
import { CatBtnMgr } from '../UI/CatBtnMgr';
import { PageMgr } from '../UI/PageMgr';
import { TopInfoType } from '../UI/TopInfoType';
import type { ChapterGame } from './ChapterGame';
import { ChoosePanel } from './ChoosePanel';
import { beginsSection, hasThreeSlots, isChoice, viewOf } from './chapterTasks';
import { RemouldType } from './RemouldType';

export const LEVEL_FOR_TURNTABLE = 3;
export const LEVEL_FOR_MISSIONS = 6;
/** For so many seconds after a dialogue the player may go on tapping where the buttons come back. */
const TAPPED_ON = 0.5;
/** Seconds after which the intro plays, also on a slow phone. */
const INTRO_BEGINS = 2;
/** Sent when the intro's last page is left. */
const INTRO_ROW = ['102', '1', '0', '1', '0', '0', '0', '0', '0'];

/** The buttons over a chapter's scene. */
export abstract class ChapterUI extends ChoosePanel {
  gameCon!: ChapterGame;
  taskBtn!: Node;
  gameBtn!: Node;
  /** Bounces over the task button when there is something to do. */
  taskTip!: Node;
  /** Let the player change room and person anew; `returnBtn` leads back to the tasks. */
  houseBtn!: Node;
  modelBtn!: Node;
  returnBtn!: Node;
  /** The buttons at the screen's top. */
  topUI!: Node;
  /** The grid puzzle, with the player's level and a bubble. */
  clearBtn!: Node;
  clearLabel!: Label;
  clearTip!: Node;
  taskLabel!: Label;
  /** Takes every touch during the opening, and while something moves. */
  lockNode!: Node;
  catBtn!: Node;
  /** The person is being changed, not the room. */
  isModelChange = false;

  onLoad() {
    this.listen('onTaskTalkEnd', this.OnTaskTalkEnd);
    this.listen('onShowTaskBtn', this.showTaskBtn);
    this.listen('onShowTaskTip', this.showTaskTip);
    this.listen('onShowTopUI', this.ShowTopUI);
    this.listen('openShowEnd', this.BeginGame);
    this.listen('combie_upgrade', this.UpGrade);
    this.listen('onSetTaskBtn', this.SetTask);
    this.listen('refresh_topInfo', (type) => {
      if (type === TopInfoType.Star) this.showStars();
    });
  }

  start() {
    const profile = GamePersonData.Instance;
    const copConfig = GameData.Instance.GetCopConfig();
    const about = payLeftGifts();
    // When the scene can be seen.
    if (about) this.scheduleOnce(() => Tools.showMessage(about), 1);
    if (system.store.getItem('data_showOpen') === '1') {
      this.gameCon.InitGame();
      BIManager.Instance.BILeveldata(PointType.levelStart, '102', false);
      BIManager.Instance.BILeveldata(PointType.levelComplete, '102', false);
    } else this.scheduleOnce(() => this.gameCon.prepareOpening(), INTRO_BEGINS);
    this.UpGrade();
    this.showTaskBtn(!TaskData.Instance.isOpening && !TaskData.Instance.isInterrupted);
    this.PlayTaskBtnTween();
    this.clearLabel.text = `${profile.GetGameLevel()}`;
    this.showTaskTip(false);
    this.clearTip.active = copConfig.isShowGridTip;
  }

  onDestroy() {
    PageMgr.Instance.DestroyAllObj();
  }

  /** The intro is over. */
  BeginGame() {
    for (const kind of ['levelStart', 'levelComplete']) BIManager.Instance.postMegadata([kind, ...INTRO_ROW]);
    this.gameCon.InitGame();
  }

  // What is to be seen

  showTaskBtn(isShown: boolean) {
    const last = TaskData.Instance.GetFinishTaskArray(this.def.chapter).at(-1) ?? 0;
    if (isShown && !this.taskBtn.active) PageMgr.Instance.ShowLockNode(TAPPED_ON);
    this.taskBtn.active = isShown;
    // The payment box brings the task button alone; the hint would cover its video button.
    this.taskTip.active = isShown;
    this.gameBtn.active = isShown;
    this.catBtn.active = isShown && CatBtnMgr.isOpen;
    this.clearBtn.active =
      isShown && GridGameData.Instance.isGridGameUnlock() && ResourceManager.Instance.hasScene('gridGame');
    this.houseBtn.active = isShown && last >= this.def.houseButtonFrom;
    this.modelBtn.active = isShown && last >= this.def.modelButtonFrom;
    this.showStars();
  }

  SetTask(isShown: boolean, isEnabled: boolean) {
    this.taskBtn.active = isShown;
    this.taskBtn.getComponent(Button)!.interactable = isEnabled;
    this.showStars();
  }

  /** Also without being asked for, the hint shows when the player can pay for a task. */
  showTaskTip(isShown = false) {
    this.taskTip.opacity = isShown || TaskData.Instance.CheckHaveFullStar() ? 255 : 0;
  }

  ShowTopUI(isShown: boolean) {
    this.topUI.active = isShown;
  }

  private showStars() {
    this.taskLabel.text = `${CombieGameData.Instance.getStarCount()}`;
  }

  private PlayTaskBtnTween() {
    const { taskTip } = this;
    const bounce = tween(taskTip).to(0.25, { scaleY: 1.3, y: 105 }).to(0.25, { scaleY: 1, y: 45 }).wait(2);
    tween(taskTip).forever(bounce).start();
  }

  // Buttons

  TaskBtnClick() {
    AudioManager.Instance.playSound('button');
    events.emit('onTaskBtnCLick');
    BIManager.Instance.BICommonEvent('43009');
    PageMgr.Instance.ShowTaskPage(true, () => this.onTaskPageShown());
    this.showTaskTip(false);
    const next = TaskData.Instance.GetTaskID();
    if (next && beginsSection(this.def.chapter, next)) {
      events.emit('onRefreshIcon');
      events.emit('onChangeNode', viewOf(this.def.chapter, next));
    }
    GamePersonData.Instance.isInTask = true;
  }

  protected onTaskPageShown() {}

  GameBtnClick() {
    AudioManager.Instance.playSound('button');
    BIManager.Instance.BICommonEvent('43010');
    ResourceManager.Instance.loadScene('combieGame');
  }

  ClearBtnClick() {
    AudioManager.Instance.playSound('button');
    BIManager.Instance.BICommonEvent('43011');
    if (GamePersonData.Instance.GetGameLevel() > ConfigManager.Instance.getMaxLevel()) PageMgr.Instance.ShowTipBox(1);
    else ResourceManager.Instance.loadScene('gridGame');
  }

  HouseBtnClick() {
    if (!this.beginChange('43007', this.houseBtn, false)) return;
    this.gameCon.changeNode(RemouldType.House);
    this.gameCon.ShowHouseItem(true);
  }

  ModelBtnClick() {
    if (!this.beginChange('43008', this.modelBtn, true)) return;
    this.gameCon.changeNode(this.gameCon.isAtOutfit ? RemouldType.DressUP : RemouldType.MakeUP);
    this.gameCon.ShowModelItem(true);
  }

  /** False if another finger has opened a page, such as the task list, in the same moment. */
  private beginChange(event: string, button: Node, isModelChange: boolean) {
    if (PageMgr.Instance.isCovered(button)) return false;
    AudioManager.Instance.playSound('button');
    BIManager.Instance.BICommonEvent(event);
    const tip = button.find('tip');
    if (tip) tip.active = false;
    events.emit('onShowTaskBtn', false);
    events.emit('onHideIcon', false);
    this.returnBtn.active = true;
    this.isModelChange = isModelChange;
    return true;
  }

  /** Back to the tasks. */
  ReturnBtnClick() {
    AudioManager.Instance.playSound('button');
    this.returnBtn.active = false;
    events.emit('onShowTaskBtn', true);
    this.gameCon.showNextView();
    if (this.isModelChange) this.gameCon.ShowModelItem(false);
    else this.gameCon.ShowHouseItem(false);
    events.emit('onRefreshIcon');
    events.emit('onHideIcon', true);
  }

  // The option panel

  /** A choice begins: the player cannot leave it without an option. */
  OnTaskTalkEnd(task: number) {
    const { chapter } = this.def;
    if (isChoice(chapter, task)) this.ShowChangeItem(task, hasThreeSlots(chapter, task), false);
  }

  override ShowChoose(task: number, isShort: boolean) {
    super.ShowChoose(task, isShort);
    for (const button of [this.taskBtn, this.gameBtn, this.clearBtn, this.catBtn]) button.active = false;
  }

  protected confirm() {
    events.emit(GamePersonData.Instance.isInTask ? 'OnTaskBtnCLick' : 'onSavePerson');
  }

  // The merge game's level

  /** Some levels open something new, once. A player may have passed them in one visit to the merge game. */
  UpGrade() {
    const profile = GamePersonData.Instance;
    const level = CombieGameData.Instance.getLevel();
    const hasTurntable = GameData.Instance.GetCopConfig().isshowRotbtn;
    if (level >= LEVEL_FOR_TURNTABLE && !profile.isShowRotBtn && hasTurntable) {
      // What else is new waits until it has closed.
      PageMgr.Instance.ShowActivity2(() => this.UpGrade());
      profile.SetShowRotBtn();
      events.emit('onRefreshRotBtn');
      return;
    }
    if (level >= LEVEL_FOR_MISSIONS && !profile.isShowDiamondTip && PageMgr.Instance.hasPage('dailyMissionBox')) {
      PageMgr.Instance.ShowDailyMission(true, (box) => {
        PageMgr.Instance.ShowDiamondTipPage(box);
        profile.SetDiamondTip();
      });
    }
  }
}
