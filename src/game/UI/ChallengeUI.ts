import { AdsManager } from '../../common/AdsManager';
import { BIManager } from '../../common/BIManager';
import { ResourceManager } from '../../common/ResourceManager';
import { events, type Label, type Node, system } from '../../engine';
import { DateFormat, Tools } from '../../tools/Tools';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { GameData } from '../GameData';
import { PopUpPage } from './PopUpPage';

const VIDEO = '50084';
const BANNER = 21;
const LEVELS = 4;
const TRIES_A_DAY = 3;
/** One of them is for the level that the video starts. */
const TRIES_FOR_VIDEO = 3;
const SECONDS_BETWEEN_LOOKS = 20;

/** Opens the levels of the daily challenge, one after the other. */
export class ChallengeUI extends PopUpPage {
  /** The marks of the cleared levels, "1" to "4". */
  tickNode!: Node;
  /** With the sign "AD" of a video beside its "label". */
  beginBtn!: Node;
  /** Takes its place when the day's levels are done. */
  finishBtn!: Node;
  /** Counts down to midnight. */
  timeLabel!: Label;
  /** Tries that are left today, with a text that goes with it. */
  numLabel!: Label;
  giveUpBtn!: Node;
  private totalTime = 0;
  private isLeaving = false;

  override start() {
    super.start();
    const profile = GamePersonData.Instance;
    this.renewDay();
    this.totalTime = profile.GetBlockTimes();
    this.numLabel.text = this.totalTime;
    for (const mark of this.tickNode.children) mark.active = Number(mark.name) <= profile.GetBlockLevel();
    this.beginBtn.active = !this.isDone;
    this.finishBtn.active = this.isDone;
    this.numLabel.node.parent!.active = !this.isDone;
    this.refreshTime();
    this.schedule(this.refreshTime, SECONDS_BETWEEN_LOOKS);
    this.prepareBegin(this.totalTime > 0);
    GameData.Instance.ShowBanner(BANNER);
  }

  /** Pays with a try or a video, and goes to the level. */
  BeginBtnClick() {
    if (this.isDone || this.isLeaving) return;
    if (this.totalTime > 0) return this.enter();
    // A video counts even if the page has gone meanwhile.
    AdsManager.Instance?.playAd(VIDEO, () => {
      GamePersonData.Instance.AddBlockTimes(TRIES_FOR_VIDEO, true);
      if (this.isValid) this.enter();
    });
  }

  CloseBtnClick() {
    events.emit('onChallengeClose');
    this.node.destroy();
  }

  onDestroy() {
    GameData.Instance.HideBanner();
  }

  private get isDone() {
    return GamePersonData.Instance.GetBlockLevel() >= LEVELS;
  }

  private renewDay() {
    const profile = GamePersonData.Instance;
    const now = new Date(system.now());
    const last = profile.GetBlockDay();
    const lastDate = new Date(Math.floor(last / 10000), (Math.floor(last / 100) % 100) - 1, last % 100);
    if (Tools.isDayUsed(lastDate, now, 0)) return;
    console.debug('=========>NewDate');
    profile.AddBlockTimes(TRIES_A_DAY, true);
    profile.SetBlockDay(now.getFullYear() * 10000 + (now.getMonth() + 1) * 100 + now.getDate());
    profile.SetBlockLevel(true);
  }

  private prepareBegin(hasTries: boolean) {
    this.beginBtn.find('AD')!.active = !hasTries;
    this.beginBtn.find('label')!.x = hasTries ? 0 : 45;
    this.giveUpBtn.active = !hasTries && GameData.Instance.GetCopConfig().ShowByteDance;
    if (!hasTries) BIManager.Instance.BIVideoEvent(VIDEO);
  }

  private refreshTime() {
    const now = system.now();
    const rest = (new Date(now).setHours(24, 0, 0, 0) - now) / 1000;
    this.timeLabel.text = Tools.toDateFormat(rest, DateFormat.HM);
  }

  /** The try is taken when the level is there: without a network it may never come. */
  private enter() {
    this.isLeaving = true;
    ResourceManager.Instance.loadScene('blockGame', () => GamePersonData.Instance.AddBlockTimes(-1, false));
  }
}
