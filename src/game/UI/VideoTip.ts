import { PopUpPage } from './PopUpPage';

/** Tells that a recording was too short. */
export class VideoTip extends PopUpPage {
  CloseBtnClick() {
    this.node.destroy();
  }
}
