import { BIManager, PointType } from '../../common/BIManager';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { ChapterUI } from '../chapter/ChapterUI';
import type { IconMgr } from '../chapter/IconMgr';
import { CombieGameData } from '../combieGame/CombieGameData';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { TaskData } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import { PageMgr } from '../UI/PageMgr';
import { TaskPageUI } from '../UI/TaskPageUI';
import type { Tip, TipOverlay } from '../UI/TipOverlay';

const report = (type: PointType, page: string) => BIManager.Instance.BILeveldata(type, page, true);

/** The buttons over chapter 1, and the tips that lead a new player through its first two tasks. */
export class Story1UI extends ChapterUI {
  tipNode!: TipOverlay;
  icons!: IconMgr;

  override onLoad() {
    super.onLoad();
    this.listen('onShowTip', this.showTip);
  }

  override start() {
    super.start();
    const tasks = TaskData.Instance;
    if (tasks.GetTaskID() === 1 && !tasks.isOpening && !GamePersonData.Instance.isInit) return this.showTip(1);
    // A player who comes back from the merge game goes on with the second task.
    if (GamePersonData.Instance.OtherSceneTask || tasks.isInterrupted || tasks.GetTaskID() !== 2 || !this.isLong)
      return;
    this.scheduleOnce(() => {
      if (CombieGameData.Instance.getStarCount() < 1) return this.showTip(5);
      const icon = this.icons.iconNode.find('2');
      this.tipNode.show({ text: '用金色星星帮助青禾改造吧！', frame: icon, finger: icon });
    });
  }

  /** While a tip leads the player, the arrow over the task button does not. */
  update() {
    this.taskTip.active = this.gameBtn.active && !this.tipNode.node.active;
  }

  /** The tips go on after the first task, by way of the merge game. */
  private get isLong() {
    return GameData.Instance.GetCopConfig().isWXTip;
  }

  showTip(step: number) {
    const tip = this.tipOf(step);
    if (tip) this.tipNode.show(tip);
    else if (step === 4 || step === 9) this.CloseTip();
  }

  CloseTip() {
    this.tipNode.hide();
  }

  private tipOf(step: number): Tip | undefined {
    const { taskBtn, gameBtn, icons, isLong } = this;
    const payment = { frame: icons.beginBtn, finger: icons.beginBtn };
    const task = { frame: taskBtn, finger: taskBtn };
    const merge = { frame: gameBtn, finger: gameBtn };
    if (step === 1) return { text: '点击这里查看任务！里面会告诉我们具体的改造事项！', ...task };
    if (step === 2) return this.firstTask();
    if (step === 3) return { text: '使用星星完成改造任务！', ...payment };
    if (step === 5 && !isLong) {
      report(PointType.levelStart, '1301');
      return task;
    }
    if (!isLong) return undefined;
    if (step === 5) return { text: '改造素人需要星星！完成订单获得更多星星！', ...merge };
    if (step === 7) return { text: '使用金色星星改造素人，收获经验星星奖励和其他奖励！', ...payment };
    if (step === 8) return { text: '先帮素人把包包去掉吧~', after: icons.diamondBox };
    if (step === 10) return { text: '好想看到青禾改造后的样子。去合成游戏里获得更多的金色星星吧。', ...merge };
    return undefined;
  }

  private firstTask(): Tip | undefined {
    const list = PageMgr.Instance.taskPageNode?.getComponent(TaskPageUI);
    if (!list) return undefined;
    const text = '让我们赶到比赛现场去认识等待改造的素人吧。';
    return { text, frame: list.slots[0].node, margin: { width: 40, height: 20 }, finger: list.firstBeginBtn };
  }

  protected override onTaskPageShown() {
    if (!GamePersonData.Instance.isInit) {
      this.showTip(2);
      report(PointType.levelComplete, '1005');
      report(PointType.levelStart, '1006');
      return;
    }
    // Whatever a tip was pointing at now lies under the list.
    this.CloseTip();
    if (!this.isLong && TaskData.Instance.GetTaskID() === 2) report(PointType.levelComplete, '1301');
  }

  override GameBtnClick() {
    const { isInit, Story1isInit } = GamePersonData.Instance;
    const store = LocalStorgeManager.Instance;
    if (isInit && !Story1isInit) report(PointType.levelComplete, '1009');
    else if (Story1isInit && !store.GetInt('isFirst1017')) {
      report(PointType.levelComplete, '1017');
      store.SaveInt('isFirst1017', 1);
    }
    super.GameBtnClick();
  }
}
