import { AdsManager } from '../../../common/AdsManager';
import { BIManager } from '../../../common/BIManager';
import { Component, type Label, type Sprite } from '../../../engine';
import type { BoxModel } from '../../../tools/BoxModel';
import { pressed } from '../../common/pressed';
import { GameData } from '../../GameData';

const VIDEO = '50014';
const BANNER = 2;

type Collect = (times: 1 | 2) => void;

/** Asks whether an award is taken as it is, or doubled by a video. */
export class DoubleAwardBox extends Component {
  box!: BoxModel;
  count!: Label;
  icon!: Sprite;
  /** Waits for the answer; it is given once. */
  private doubleAwardCb?: Collect;

  showDoubleAwardBox(id: string, amount: number, onChosen: Collect) {
    BIManager.Instance.BIVideoEvent(VIDEO);
    this.doubleAwardCb = onChosen;
    this.count.text = `×${amount}`;
    this.icon.picture = id;
    GameData.Instance.ShowBanner(BANNER);
    this.box.popBox();
  }

  onClick_singleAward() {
    pressed('42044');
    this.close(1);
  }

  onClick_doubleAward() {
    pressed('42045');
    if (this.doubleAwardCb) AdsManager.Instance?.playAd(VIDEO, () => this.close(2));
  }

  /** The award stays on the board. */
  onClick_closeDoubleAward() {
    pressed('42046');
    this.close();
  }

  private close(times?: 1 | 2) {
    const collect = this.doubleAwardCb;
    if (!collect) return;
    this.doubleAwardCb = undefined;
    GameData.Instance.HideBanner();
    this.box.shrikBox();
    if (times) collect(times);
  }
}
