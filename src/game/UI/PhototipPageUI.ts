import { PopUpPage } from './PopUpPage';

/** Tells where photos can be allowed. */
export class PhototipPageUI extends PopUpPage {
  CloseBtnClick() {
    this.node.destroy();
  }
}
