import { AdsManager } from '../../../common/AdsManager';
import { AudioManager } from '../../../common/AudioManager';
import { BIManager } from '../../../common/BIManager';
import { Component, type Node } from '../../../engine';
import type { BoxModel } from '../../../tools/BoxModel';
import { pressed } from '../../common/pressed';
import { showLoss } from '../../common/roundEnd';
import { GridGameData } from '../GridGameData';
import type { GridUI } from '../GridUI';

const VIDEO = '50081';
/** How long the player sees that the level is lost. */
const LOSS_SECONDS = 2.2;

/** No block fits any more: the player revives the level by a video, or begins it anew. */
export class FailBox extends Component {
  gridUI!: GridUI;
  box!: BoxModel;
  /** Lies over the lost level before the box opens. */
  failBlock!: Node;
  isShowFail = false;

  show() {
    if (this.isShowFail) return;
    const { gridUI } = this;
    this.isShowFail = true;
    GridGameData.Instance.endStart();
    BIManager.Instance.BIVideoEvent(VIDEO);
    gridUI.reportLoss();
    AudioManager.Instance.playSound('fail');
    gridUI.gridGame.cancelTool();
    showLoss(this.failBlock, LOSS_SECONDS, () => {
      this.isShowFail = false;
      gridUI.showInfo(true);
      this.box.popBox();
      gridUI.offerRecord();
    });
  }

  onClick_failRestart() {
    if (!this.box.isOpen) return;
    pressed();
    AdsManager.Instance?.playAd(VIDEO, () => {
      // The level has gone meanwhile: a heart begins another one.
      if (!this.isValid || !this.box.isOpen) return void GridGameData.Instance.setHeartCount(1);
      this.gridUI.gridGame.onRestart();
      this.gridUI.showInfo(false);
      this.gridUI.succPage.isSucc = false;
      this.box.shrikBox(() => this.gridUI.showOpen(false));
    });
  }

  /** Gives up: the same level begins anew, for another heart. */
  onClick_closeFail() {
    if (!this.box.isOpen) return;
    pressed();
    this.gridUI.showInfo(false);
    this.box.shrikBox(() => this.gridUI.levelUIBegin(this.gridUI.currLevel));
  }
}
