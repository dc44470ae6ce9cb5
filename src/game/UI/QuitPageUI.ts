import { KXInterface } from '../../common/KXInterface';
import { PageMgr } from './PageMgr';
import { PopUpPage } from './PopUpPage';

/** Asks whether the player wants to leave the game. */
export class QuitPageUI extends PopUpPage {
  /** The page stays until the host ends the game. */
  YesBtnCLick() {
    KXInterface.ExitGame();
  }

  CloseBtnClick() {
    PageMgr.Instance.ExitNode = undefined;
    this.node.destroy();
  }
}
