import { AudioManager } from '../../common/AudioManager';
import { BIManager, PointType } from '../../common/BIManager';
import { ResourceManager } from '../../common/ResourceManager';
import { assign, type Button, events, Label, type Node, type Sprite, tween } from '../../engine';
import { Tools } from '../../tools/Tools';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { TaskData } from '../DataMgr/TaskData';
import { GameData } from '../GameData';
import { PageMgr } from '../UI/PageMgr';
import { PopUpPage } from '../UI/PopUpPage';
import { TopInfo, TopInfoType } from '../UI/TopInfo';
import { itemNode } from './board/flight';
import { CombieConfData } from './CombieConfData';
import { CombieGameData } from './CombieGameData';

const PAGE = '2011';
const BANNER = 10;
/** There are no tasks any more that pay experience. */
const AFTER_STORY = '改造全部完成啦！合成泡泡里偶尔藏着经验';

/** The next merge level, with what it pays. */
export class CombieExBox extends PopUpPage {
  level!: Label;
  progress!: { share: number };
  progressTxt!: Label;
  upgradeBtn!: Node;
  /** Shown until the level can be had: where experience comes from. */
  tip!: Node;
  tipLabel!: Label;
  awards: { icon: Sprite; name: Label }[] = [];
  private isUsed = false;

  /** `showExAward` opens the window. */
  override start() {}

  onDestroy() {
    GameData.Instance.HideBanner();
    BIManager.Instance.BILeveldata(PointType.levelComplete, PAGE, false);
  }

  showExAward(onShown?: () => void) {
    this.fill();
    Tools.popBox(this.node, this.box, undefined, onShown);
    GameData.Instance.ShowBanner(BANNER);
    BIManager.Instance.BILeveldata(PointType.levelStart, PAGE, false);
    GamePersonData.Instance.isInitEnd = true;
  }

  onClick_upgrade() {
    if (this.isUsed) return;
    this.isUsed = true;
    const record = CombieGameData.Instance;
    const won = record.upgrade();
    events.emit('combie_upgrade');
    this.celebrate();
    BIManager.Instance.BICommonEvent(10000 + record.getLevel());
    let flying = won.length;
    won.forEach((id, i) => {
      const place = this.awards[i].icon.node.toWorld();
      TopInfo.Instance?.getCombieAward(itemNode(id, place), place, undefined, () => {
        if (--flying === 0) events.emit('refresh_levelAward');
      });
    });
    TopInfo.Instance?.refreshTopInfo(TopInfoType.Ex);
    this.close();
    BIManager.Instance.BICommonEvent('42019');
  }

  onClick_exAwardInfo({ data }: Button) {
    AudioManager.Instance.playSound('button');
    const id = this.next?.award[Number(data) - 1];
    if (id) PageMgr.Instance.ShowCombieInfoBox(id, true, false);
    BIManager.Instance.BICommonEvent('42018');
  }

  onClick_closeExAward() {
    this.isUsed = true;
    GameData.Instance.HideBanner();
    this.close();
    BIManager.Instance.BICommonEvent('42020');
  }

  private get next() {
    return CombieConfData.Instance.getCombieLevelInfo(CombieGameData.Instance.getLevel() + 1);
  }

  private fill() {
    const { next } = this;
    if (!next) return;
    const record = CombieGameData.Instance;
    this.level.text = record.getLevel() + 1;
    this.progress.share = record.getEx() / next.ex;
    this.progressTxt.text = `${record.getEx()}/${next.ex}`;
    this.upgradeBtn.active = record.getEx() >= next.ex;
    this.tip.active = !this.upgradeBtn.active;
    const { cStoryID, MaxLevel } = TaskData.Instance;
    if (cStoryID > MaxLevel) this.tipLabel.text = AFTER_STORY;
    this.awards.forEach(({ icon, name }, i) => {
      icon.picture = next.award[i];
      name.text = CombieConfData.Instance.getCombieConfInfo(next.award[i])?.name ?? '';
    });
  }

  /** Goes on over the scene while the box shrinks away. */
  private celebrate() {
    AudioManager.Instance.playSound('levelup');
    const layer = this.node.parent;
    const burst = ResourceManager.Instance.getPrefab('levelup')?.();
    if (!layer || !burst) return;
    assign(layer.add(burst), Tools.convertNodeToNode(this.level.node, layer));
    const level = burst.find('level')!;
    level.getComponent(Label)!.text = `${CombieGameData.Instance.getLevel()}级`;
    level.scale = 0.2;
    tween(level).to(0.4, { scale: 1 }, 'backOut').wait(1).to(0.4, { y: 60, opacity: 0 }, 'quadIn').start();
  }

  private close() {
    this.shrink(() => {
      TopInfo.Instance?.setCanTipEx(true);
      this.node.destroy();
    });
  }
}
