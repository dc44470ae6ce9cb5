import { PopUpPage } from './PopUpPage';

/** Diamonds for a video. There is no such offer yet, so its template is missing and its buttons do nothing. */
export class ADDiamondPageUI extends PopUpPage {
  ADBtnClick() {}

  StartBtnClick() {}

  CloseBtnClick() {
    this.node.destroy();
  }
}
