import { secondsSince } from '../../common/gameClock';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { Component, type Node, system, tween } from '../../engine';
import { CommonFun } from '../../tools/CommonFun';
import { Tools } from '../../tools/Tools';
import { GameData } from '../GameData';

const BANNER = 12;
const INTERSTITIAL = 1;

const stored = (key: string) => LocalStorgeManager.Instance.GetInt(key) ?? 0;

/**
 * A box that tells of a reward. Its node covers the screen. Where the host wishes it, the box stands low at first and
 * now and then rises a moment later, with a banner.
 */
export abstract class RewardBox extends Component {
  boxNode!: Node;
  /** What is in it: these jump out one after the other. */
  rewards: Node[] = [];
  /** Fly up behind the box when it has its size. */
  sparks!: Node;

  start() {
    GameData.Instance.ShowInterstitialAD(INTERSTITIAL);
  }

  protected open() {
    Tools.popBox(this.node, this.boxNode);
    tween(this.sparks)
      .wait(0.2)
      .call(() => {
        this.sparks.active = true;
      })
      .start();
    this.rewards.forEach((reward, i) => {
      reward.scale = 0;
      tween(reward)
        .wait(0.2 + 0.13 * i)
        .to(0.4, { scale: 1 }, 'backOut')
        .start();
    });
    const { GetPageBottom, GetPageTime } = GameData.Instance.GetCopConfig();
    const draw = CommonFun.Instance.GetRandNum(1, 99);
    if (!GetPageBottom) return this.rise();
    this.boxNode.setPosition(0, 200 - this.node.height / 2);
    if (!this.mayRise(draw)) return;
    LocalStorgeManager.Instance.SaveInt('PlayBannerTime', system.now());
    // Ends with the box.
    this.scheduleOnce(this.rise, GetPageTime);
  }

  protected close() {
    GameData.Instance.HideBanner();
    this.node.destroy();
  }

  private rise() {
    this.boxNode.setPosition(0, 0);
    GameData.Instance.ShowBanner(BANNER);
  }

  private mayRise(draw: number) {
    const { GetPagePr, GetPageStartTime, GetPageCDTime } = GameData.Instance.GetCopConfig();
    const last = stored('PlayBannerTime');
    const isTime = last
      ? secondsSince(last) > GetPageCDTime
      : secondsSince(stored('GetPageStartTime')) > GetPageStartTime;
    return isTime && draw < GetPagePr;
  }
}
