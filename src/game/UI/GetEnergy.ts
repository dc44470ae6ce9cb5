import { AdsManager } from '../../common/AdsManager';
import { BIManager } from '../../common/BIManager';
import { Component, type Node } from '../../engine';
import { contentOf, earnGift, Gift, payGift } from '../DataMgr/gifts';
import { flyReward } from './giveReward';

const VIDEO = '50082';

/** The handbook's gift of energy, doubled for a video. */
export class GetEnergy extends Component {
  /** Takes the touches while the energy flies. */
  lockNode!: Node;
  /** Where it flies from. */
  box!: Node;
  private isTaken = false;
  private awaitsVideo = false;

  /** What is not taken here comes with the next visit to the chapter. */
  onLoad() {
    earnGift(Gift.Handbook);
  }

  start() {
    BIManager.Instance.BIVideoEvent(VIDEO);
  }

  GetBtnCLick() {
    this.give(1);
  }

  ADBtnClick() {
    // With two fingers the energy may have been taken just now.
    if (this.isTaken) return;
    const giveUp = () => {
      this.awaitsVideo = false;
      if (!this.isValid) this.give(1);
    };
    this.awaitsVideo = true;
    AdsManager.Instance?.playAd(VIDEO, () => this.give(2), giveUp, giveUp);
  }

  /** The energy was earned before the box opened. */
  CloseBtnCLick() {
    if (this.awaitsVideo) this.node.destroy();
    else this.give(1);
  }

  /** A video that was seen counts even if the box has gone meanwhile. */
  private give(times: 1 | 2) {
    if (this.isTaken) return;
    this.isTaken = true;
    payGift(Gift.Handbook, times);
    const [reward] = contentOf(Gift.Handbook, times);
    if (!this.isValid) return flyReward(reward);
    this.lockNode.active = true;
    flyReward(reward, { from: this.box.toWorld(), count: 3 * times, onArrived: () => this.node.destroy() });
  }
}
