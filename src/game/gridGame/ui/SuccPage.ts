import { AdsManager } from '../../../common/AdsManager';
import { AudioManager } from '../../../common/AudioManager';
import { BIManager, PointType } from '../../../common/BIManager';
import { assign, Component, type Label, type Node, Particles, stopTweens, tween } from '../../../engine';
import { Tools } from '../../../tools/Tools';
import { Hurry } from '../../common/Hurry';
import { pressed } from '../../common/pressed';
import { showWin } from '../../common/roundEnd';
import type { Reward } from '../../DataMgr/rewards';
import { GameData } from '../../GameData';
import { flyReward } from '../../UI/giveReward';
import { hasApples } from '../appleMissions';
import type { GridGame } from '../GridGame';
import { awardOf, noteWin, takeAward, takeLeftAward } from '../levelAward';
import type { ApplePage } from './ApplePage';

const VIDEO = '50010';
const INTERSTITIAL = 4;
const BANNER = 13;
/** How far the pointer swings to each side, and the seconds for the way across. */
const SWING = 75;
const SWING_SECONDS = 0.5;
const TICKS = 9;
/** What flies needs so long before the next level begins. */
const REST = 3;
/** Places in the panel: until the award is taken, and in the room that is free then. The wheel's middle is its hub. */
const CAT = { y: 15, scale: 0.85 };
const WHEEL = { y: -95, scaleX: 1, scaleY: 0 };
const CAT_ALONE = { y: -50, scale: 1.55 };
const WHEEL_ALONE = { y: -176, scale: 1.1 };

/** The end of a won level: banner, award, and a wheel that multiplies it for a video. */
export class SuccPage extends Component {
  gridGame!: GridGame;
  applePage!: ApplePage;
  /** The currency bar. */
  info!: Node;
  /** "start" is the banner, "end" the award's panel. */
  succPage!: Node;
  awardPointer!: Node;
  goldAwardTxt!: Label;
  diamondAwardTxt!: Label;
  abandonBtn!: Node;
  /** The factors on the wheel, from the left. */
  factors: Node[] = [];
  /** Ends a screen recording and offers it, if it is long enough. */
  endRecording!: () => void;
  onNextLevel!: (level: number) => void;
  /** The level is won. A new start and a revival clear it. */
  isSucc = false;

  readonly percentArr = [1.5, 2, 3, 1.5];
  private _pointerAngle = 0;
  /** The wheel is heard when it begins; later it would be a nuisance. */
  private ticks = 0;
  private level = 0;
  /** An award that was left lying has been paid. */
  private hasNews = false;

  /** Counter-clockwise from the top. */
  get PointerAngle() {
    return this._pointerAngle;
  }
  set PointerAngle(angle: number) {
    const before = this.fieldUnderPointer();
    this._pointerAngle = angle;
    this.awardPointer.angle = angle;
    const index = this.fieldUnderPointer();
    if (index !== before && this.ticks-- > 0) AudioManager.Instance.playSound('blocktap', false, 0.4);
    this.factors.forEach((factor, i) => {
      factor.scale = i === index ? 1.3 : 1;
    });
  }

  onLoad() {
    this.hasNews = takeLeftAward();
    this.scheduleOnce(this.tellOfLeftAward);
  }

  /** Also in the next scene, where the last level's award leads at once. */
  tellOfLeftAward = () => {
    if (this.hasNews) Tools.showMessage('上次的奖励送到啦！');
    this.hasNews = false;
  };

  /** The board reports a win. */
  showSuccPage(level: number) {
    if (this.isSucc) return;
    this.isSucc = true;
    this.level = level;
    noteWin(level);
    GameData.Instance.ShowInterstitialAD(INTERSTITIAL);
    GameData.Instance.ShowBanner(BANNER);
    BIManager.Instance.BILeveldata(PointType.levelComplete, String(4000 + level), false);
    AudioManager.Instance.playSound('levelup');
    this.gridGame.cancelTool();
    if (hasApples(level)) this.applePage.showActivityPage(() => this.showSuccBox());
    else this.showSuccBox();
  }

  showSuccBox() {
    BIManager.Instance.BIVideoEvent(VIDEO);
    const { gold, diamond } = awardOf();
    this.goldAwardTxt.text = String(gold);
    this.diamondAwardTxt.text = String(diamond);
    for (const name of ['gold', 'diamond']) this.part(name).scale = 0;
    assign(this.part('cat'), CAT);
    assign(this.part('rewardratio'), WHEEL);
    this.part('hint').active = false;
    this.part('videoAwardBtn').scale = 1;
    this.part('awardBtn').active = false;
    this.abandonBtn.active = GameData.Instance.GetCopConfig().ShowByteDance;
    this.PointerAngle = SWING;
    this.endRecording();
    showWin(this.succPage, {
      onPrizes: () => tween(this.info).to(0.3, { opacity: 255 }).start(),
      onShown: () => this.showAward(),
    });
  }

  onClick_videoAwardBtn() {
    pressed();
    AdsManager.Instance?.playAd(VIDEO, () => this.collect('42014', this.getAwardPercent()));
  }

  onClick_awardBtn() {
    pressed();
    this.collect('42015');
  }

  /** The factor under the pointer. */
  getAwardPercent() {
    return this.percentArr[this.fieldUnderPointer()];
  }

  private fieldUnderPointer() {
    return [45, 0, -45].filter((edge) => this._pointerAngle <= edge).length;
  }

  private showAward() {
    tween<SuccPage>(this)
      .wait(0.3)
      .call(() => pop(this.part('gold')))
      .wait(0.3)
      .call(() => pop(this.part('diamond')))
      .wait(0.7)
      .call(() => {
        this.hurry.end();
        this.part('awardBtn').active = true;
        this.ticks = TICKS;
        tween(this.part('rewardratio')).to(0.2, { scaleY: 1.2 }).to(0.1, { scaleY: 1 }).start();
      })
      .forever(
        tween<SuccPage>(this).to(SWING_SECONDS, { PointerAngle: -SWING }).to(SWING_SECONDS, { PointerAngle: SWING }),
      )
      .start();
  }

  /** Pays first; what flies afterwards only shows it. A video may answer when the award has been taken already. */
  private collect(event: string, factor?: number) {
    const rewards = takeAward(factor);
    if (!rewards) return;
    BIManager.Instance.BICommonEvent(event);
    if (!factor) GameData.Instance.HideBanner();
    if (this.isValid) this.showPayment(rewards, factor);
  }

  private showPayment(rewards: Reward[], factor?: number) {
    stopTweens(this);
    this.hurry.begin();
    this.part('videoAwardBtn').scale = 0;
    this.part('awardBtn').active = this.abandonBtn.active = false;
    this.part('hint').active = true;
    if (factor) this.celebrate();
    else {
      this.part('rewardratio').scaleY = 0;
      this.fillPanel('cat', CAT_ALONE);
    }
    const labels = [this.goldAwardTxt, this.diamondAwardTxt];
    rewards.forEach((reward, i) => {
      const source = this.part(reward.kind);
      source.scale = 1;
      countUp(labels[i], reward.amount);
      flyReward(reward, { from: source.toWorld(), count: 5 });
    });
    AudioManager.Instance.playSound('jem');
    AudioManager.Instance.playSound('coin');
    this.scheduleOnce(() => {
      this.succPage.active = false;
      this.onNextLevel(this.level + 1);
    }, REST);
  }

  private celebrate() {
    for (const node of this.succPage.walk()) node.getComponent(Particles)?.restart();
    this.fillPanel('rewardratio', WHEEL_ALONE);
    const factor = this.factors[this.fieldUnderPointer()];
    tween(factor).to(0.15, { scale: 1.9 }, 'quadOut').to(0.25, { scale: 1.5 }, 'quadInOut').start();
  }

  /** What the player no longer needs has gone from the panel: what stays takes its room. */
  private fillPanel(name: string, place: typeof CAT_ALONE) {
    tween(this.part(name)).to(0.35, place, 'backOut').start();
  }

  private get hurry() {
    return this.succPage.getComponent(Hurry)!;
  }

  private part(name: string) {
    return this.succPage.find(`end/${name}`)!;
  }
}

const pop = (node: Node) => tween(node).to(0.3, { scale: 1.2 }).to(0.1, { scale: 1 }).start();

function countUp(label: Label, amount: number) {
  const from = Number(label.text);
  tween(label)
    .drive(0.5, (share) => {
      label.text = String(Math.round(from + (amount - from) * share));
    })
    .start();
}
