import { AdsManager } from '../../../common/AdsManager';
import { AudioManager } from '../../../common/AudioManager';
import { BIManager, PointType } from '../../../common/BIManager';
import {
  assign,
  type Button,
  Component,
  type Label,
  type Node,
  type Point,
  stopTweens,
  type Toggle,
  tween,
} from '../../../engine';
import { pressed } from '../../common/pressed';
import { ConfigManager } from '../../DataMgr/ConfigManager';
import { DataManager } from '../../DataMgr/DataManager';
import { GameData } from '../../GameData';
import { TopInfo, TopInfoType } from '../../UI/TopInfo';
import { GridGameData } from '../GridGameData';
import { GridGameInfo } from '../GridGameInfo';
import type { GridUI } from '../GridUI';
import { goalOf } from '../rules/levels';
import type { GoalPanel } from './GoalPanel';

const VIDEO = '50080';
const BANNER = 3;
/** From this level on a video can start a level with all props. */
const VIDEO_LEVEL = 4;
/** Seconds in which a video has come and lies over the box. */
const PATIENCE = 3;

const row = (type: PointType, page: string) => BIManager.Instance.BILeveldata(type, page, true);

/** Shows what the next level asks for, lets the player choose props, and takes the heart that a start costs. */
export class StartBox extends Component {
  gridUI!: GridUI;
  /** Hangs from its upper end. */
  box!: Node;
  level!: Label;
  goal!: GoalPanel;
  /** Row blast, column blast, colour bomb. */
  props!: { toggle: Toggle; count: Label }[];
  startBtn!: Node;
  /** The two ways to start from level 4 on. */
  btns!: Node;
  /** Takes all touches, also those on the currency bar, while the box comes and while a heart flies. */
  block!: Node;
  /** A start is under way, from the press of a button until the level begins. */
  isShowStartBox = false;

  show(level: number) {
    AudioManager.Instance.playSound('pop');
    if (this.gridUI.isFirstVisit) {
      row(PointType.levelComplete, '3002');
      row(PointType.levelStart, '3003');
    }
    GameData.Instance.ShowBanner(BANNER);
    const hasVideo = level >= VIDEO_LEVEL;
    this.node.active = true;
    this.btns.active = hasVideo;
    this.startBtn.active = !hasVideo;
    if (hasVideo) BIManager.Instance.BIVideoEvent(VIDEO);
    this.level.text = `第${level}关`;
    this.props.forEach(({ toggle }, i) => {
      toggle.isOn = false;
      this.refreshPropCount(i + 1);
    });
    this.goal.setGoal(goalOf(level));
    this.goal.appear(0.5);
    this.swingIn();
    this.block.active = true;
    this.scheduleOnce(this.onShown, 1);
  }

  /** Shows how many of a prop there are. */
  refreshPropCount(prop: number) {
    this.props[prop - 1].count.text = GridGameData.Instance.getPropCount(prop);
  }

  private swingIn() {
    const { box } = this;
    const { height } = this.node;
    stopTweens(box);
    assign(box, { y: height, angle: -5 });
    tween(box).to(0.5, { y: 0 }, 'backOut').start();
    const swing = tween(box).to(0.4, { angle: 2.5 }, 'sineInOut').to(0.3, { angle: -1.2 }, 'sineInOut');
    swing.to(0.25, { angle: 0 }, 'sineInOut').start();
  }

  private onShown() {
    this.block.active = false;
    this.gridUI.whenUncovered(this.node, this.showGuide);
  }

  /** Introduces a prop before the first level that needs it. */
  private showGuide = () => {
    // A video may have started the level meanwhile.
    if (!this.node.active) return;
    const { guide = [] } = ConfigManager.Instance.getGridLevelInfo(this.gridUI.currLevel) ?? {};
    const prop = [1, 2, 3].find((each) => guide.includes(`qtool${each}`));
    const name = `qtool${prop}`;
    if (!prop || DataManager.Instance.isGuide(name)) return;
    DataManager.Instance.setGuide(name);
    const intro = ConfigManager.Instance.getGridIntro(name);
    this.gridUI.guideNode(this.props[prop - 1].toggle.node, true, intro, { scale: 1.2, finger: true });
  };

  // Buttons

  /** Nothing is spent before the level starts. */
  onClick_propToggle(toggle: Toggle) {
    const prop = Number(toggle.node.name);
    pressed();
    if (GridGameData.Instance.getPropCount(prop) <= 0) {
      this.gridUI.showLackProp(true, prop);
      toggle.isOn = false;
    }
    BIManager.Instance.BICommonEvent(42000 + prop);
  }

  onClick_startLevel(button: Button) {
    pressed();
    if (!this.canStart()) return;
    if (this.gridUI.isFirstVisit) row(PointType.levelComplete, '3003');
    this.isShowStartBox = true;
    this.takeHeart(button.node.toWorld(), () =>
      this.begin(this.props.map(({ toggle }, i) => toggle.isOn && GridGameData.Instance.setPropCount(i + 1, -1) >= 0)),
    );
  }

  /** A video starts the level with all props; they come out of nobody's stock. */
  onClick_propStartLevel(button: Button) {
    pressed();
    if (!this.canStart()) return;
    this.isShowStartBox = true;
    // Some videos never come and never say so. One that is seen later than this still pays.
    this.scheduleOnce(this.endStart, PATIENCE);
    const start = () => {
      // The level has begun without it, or the player has left: the props are for another one.
      if (!this.isValid || !this.node.active || this.block.active)
        return [1, 2, 3].forEach((prop) => void GridGameData.Instance.setPropCount(prop, 1));
      this.isShowStartBox = true;
      // They are the player's even if the game is closed while the heart flies.
      GridGameData.Instance.noteStartProps([true, true, true]);
      this.takeHeart(button.node.toWorld(), () => this.begin([true, true, true]));
    };
    AdsManager.Instance?.playAd(VIDEO, start, this.endStart, this.endStart);
  }

  onClick_quit() {
    pressed('42005');
    this.gridUI.stopRecord();
    this.gridUI.leave(true);
  }

  // A start

  private endStart = () => {
    this.unschedule(this.endStart);
    this.isShowStartBox = false;
  };

  private canStart() {
    if (this.isShowStartBox) return false;
    if (GridGameData.Instance.getHeartCount() > 0 || TopInfo.Instance?.getGridInfinity()) return true;
    this.gridUI.lackHeartBox.show();
    return false;
  }

  /** While hearts are unlimited, or if that time has run out during the video, the start costs nothing. */
  private takeHeart(to: Point, onTaken: () => void) {
    const bar = TopInfo.Instance;
    if (!bar || bar.getGridInfinity() || !GridGameData.Instance.takeStartHeart()) return onTaken();
    this.block.active = true;
    bar.getAward(TopInfoType.Heart, to, 1, 1, false, onTaken);
  }

  private begin(props: boolean[]) {
    GridGameData.Instance.noteStartProps(props);
    for (const [i, isTaken] of props.entries()) GridGameInfo.Instance.setProp(i + 1, isTaken);
    this.endStart();
    this.block.active = false;
    this.node.active = false;
    this.gridUI.startLevel();
  }
}
