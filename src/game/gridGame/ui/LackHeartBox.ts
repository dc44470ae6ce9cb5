import { AdsManager } from '../../../common/AdsManager';
import { BIManager } from '../../../common/BIManager';
import { type Button, Component } from '../../../engine';
import type { BoxModel } from '../../../tools/BoxModel';
import { pressed } from '../../common/pressed';
import { GameData } from '../../GameData';
import { TopInfo, TopInfoType } from '../../UI/TopInfo';
import { GridGameData } from '../GridGameData';
import type { GridUI } from '../GridUI';

const VIDEO = '50009';

/** A start costs a heart: tells where to get one. */
export class LackHeartBox extends Component {
  gridUI!: GridUI;
  box!: BoxModel;

  show() {
    if (this.box.isOpen) return;
    BIManager.Instance.BIVideoEvent(VIDEO);
    this.box.popBox();
  }

  onClick_videoHeart(button: Button) {
    if (!this.box.isOpen) return;
    pressed();
    GameData.Instance.HideBanner();
    AdsManager.Instance?.playAd(VIDEO, () => {
      GridGameData.Instance.setHeartCount(1);
      if (!this.isValid) return;
      TopInfo.Instance?.getAward(TopInfoType.Heart, button.node.toWorld(), 0.5);
      this.close();
    });
  }

  onClick_closeLackHeart() {
    pressed();
    this.close();
  }

  /** The merge game gives hearts. */
  onClick_turnCombie() {
    if (!this.box.isOpen) return;
    pressed();
    this.gridUI.stopRecord();
    this.gridUI.leave(false, 'combieGame');
    this.gridUI.reportLoss();
  }

  private close() {
    if (!this.box.isOpen) return;
    this.box.shrikBox();
    GameData.Instance.HideBanner();
  }
}
