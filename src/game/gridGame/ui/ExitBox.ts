import { Component } from '../../../engine';
import type { BoxModel } from '../../../tools/BoxModel';
import { pressed } from '../../common/pressed';
import { GameData } from '../../GameData';
import { GridGameData } from '../GridGameData';
import type { GridUI } from '../GridUI';
import type { GoalPanel } from './GoalPanel';

const INTERSTITIAL = 3;
const BANNER = 14;

/** Asks whether the player wants to give a level up, and shows what is still missing. */
export class ExitBox extends Component {
  gridUI!: GridUI;
  box!: BoxModel;
  goal!: GoalPanel;

  onClick_exit() {
    const { gridGame } = this.gridUI;
    // A level that is won ends by itself in a moment, and the block in another finger may win it.
    if (this.box.isOpen || !gridGame.canAct) return;
    pressed('42010');
    this.goal.setGoal(
      { targetScore: gridGame.getTotalScore(), targets: gridGame.getRemainDict() },
      gridGame.getCurrScore(),
    );
    this.box.popBox();
    this.gridUI.stopRecord();
    GameData.Instance.ShowInterstitialAD(INTERSTITIAL);
    GameData.Instance.ShowBanner(BANNER);
  }

  onClick_continue() {
    if (!this.box.isOpen) return;
    pressed('42012');
    this.box.shrikBox();
    GameData.Instance.HideBanner();
  }

  onClick_confirmExit() {
    if (!this.box.isOpen) return;
    pressed('42011');
    GridGameData.Instance.endStart();
    this.gridUI.leave(false);
    this.gridUI.reportLoss();
  }
}
