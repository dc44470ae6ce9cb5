import { AdsManager } from '../../../common/AdsManager';
import { AudioManager, type SoundName } from '../../../common/AudioManager';
import { BIManager } from '../../../common/BIManager';
import { Component, type Node, tween } from '../../../engine';
import type { BoxModel } from '../../../tools/BoxModel';
import { Hurry } from '../../common/Hurry';
import { pressed } from '../../common/pressed';
import { showLoss, showWin } from '../../common/roundEnd';
import { GamePersonData } from '../../DataMgr/GamePersonData';
import { payReward } from '../../DataMgr/rewards';
import { GameData } from '../../GameData';
import type { BlockGame } from '../BlockGame';
import { levelRewards } from '../levelRewards';

const REVIVE_VIDEO = '50085';
const BANNER = 20;
const LOSS_SECONDS = 1.5;

const sound = (name: SoundName) => AudioManager.Instance.playSound(name);

/** How a level ends: it is paid, or may be revived. */
export class LevelEnd extends Component {
  game!: BlockGame;
  failBlock!: Node;
  failBox!: BoxModel;
  succPage!: Node;
  /** What each level pays, by its number. */
  panels!: Node[];
  /** After the last level the page leads back, after the others on to the next. */
  succBlock!: Node;
  returnBtn!: Node;
  private isReviving = false;

  // A win

  /** The level is won, although its last tiles may still be on their way: the player may go meanwhile. */
  payWin() {
    GamePersonData.Instance.SetBlockLevel();
    for (const reward of levelRewards[this.game.levelNum - 1]) payReward(reward);
  }

  /** Shows what has been paid. */
  showSucc() {
    this.scheduleOnce(() => this.showSuccPage(this.game.levelNum));
  }

  private showSuccPage(level: number) {
    const { succPage, panels, succBlock, returnBtn } = this;
    sound('levelup');
    for (const panel of panels) panel.active = panel.name === String(level);
    succBlock.active = false;
    returnBtn.scale = 0;
    const isLast = level === panels.length;
    showWin(succPage, {
      onShown: () => {
        succPage.getComponent(Hurry)!.end();
        if (isLast) tween(returnBtn).to(0.2, { scale: 1.2 }).to(0.1, { scale: 1 }).start();
        else succBlock.active = true;
      },
    });
  }

  onClick_succBlock() {
    pressed();
    this.game.leaveFor('blockGame');
  }

  onClick_succReturn() {
    pressed();
    this.succPage.active = false;
    this.game.openChallenge();
  }

  // A loss

  showFailBox() {
    this.scheduleOnce(() => {
      sound('fail');
      showLoss(this.failBlock, LOSS_SECONDS, () => this.offerRevive());
    });
  }

  private offerRevive() {
    if (!this.game.round.offerRevive()) return this.game.openChallenge();
    this.isReviving = true;
    this.failBox.popBox();
    GameData.Instance.ShowBanner(BANNER);
    BIManager.Instance.BIVideoEvent(REVIVE_VIDEO);
  }

  /** The level goes on once the video was seen. */
  onClick_restart() {
    pressed();
    if (!this.isReviving) return;
    AdsManager.Instance?.playAd(REVIVE_VIDEO, () => {
      if (!this.isValid || !this.isReviving) return;
      this.closeFailBox();
      this.game.revive();
    });
  }

  onClick_closeFail() {
    pressed();
    if (!this.isReviving) return;
    this.closeFailBox();
    this.game.openChallenge();
  }

  private closeFailBox() {
    this.isReviving = false;
    this.failBox.shrikBox();
    GameData.Instance.HideBanner();
  }
}
