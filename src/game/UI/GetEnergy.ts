import { AdsManager } from '../../common/AdsManager';
import { BIManager } from '../../common/BIManager';
import { Component, type Node } from '../../engine';
import { CombieGameData } from '../combieGame/CombieGameData';
import { TopInfo, TopInfoType } from './TopInfo';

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
    CombieGameData.Instance.setEnergy(ENERGY * times);
    if (!this.isValid) return TopInfo.Instance?.refreshTopInfo(TopInfoType.Energy);
    this.lockNode.active = true;
    const close = () => this.node.destroy();
    if (TopInfo.Instance) TopInfo.Instance.getAward(TopInfoType.Energy, this.box.toWorld(), 1, 3 * times, true, close);
    else close();
  }
}
