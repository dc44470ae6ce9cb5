import { AdsManager } from '../../common/AdsManager';
import { BIManager } from '../../common/BIManager';
import { Component, type Node } from '../../engine';
import { giveReward } from './giveReward';

const VIDEO = '50082';
const ENERGY = 10;

/** The handbook's gift of energy, doubled for a video. */
export class GetEnergy extends Component {
  /** Takes the touches while the energy flies. */
  lockNode!: Node;
  /** Where it flies from. */
  box!: Node;
  private isTaken = false;

  start() {
    BIManager.Instance.BIVideoEvent(VIDEO);
  }

  GetBtnCLick() {
    this.give(1);
  }

  ADBtnClick() {
    AdsManager.Instance?.playAd(VIDEO, () => this.give(2));
  }

  CloseBtnCLick() {
    this.node.destroy();
  }

  /** A video that was seen counts even if the box has gone meanwhile. */
  private give(times: 1 | 2) {
    if (this.isTaken) return;
    this.isTaken = true;
    const reward = { kind: 'energy', amount: ENERGY * times } as const;
    if (!this.isValid) return giveReward(reward);
    this.lockNode.active = true;
    giveReward(reward, { from: this.box.toWorld(), count: 3 * times, onArrived: () => this.node.destroy() });
  }
}
