import type { Label } from '../../engine';
import { PopUpPage } from './PopUpPage';

/** Tells whether the game has got its place on the home screen. A toast does that today, so this has no template. */
export class DeskTipBox extends PopUpPage {
  txtlabel!: Label;

  ShowPage(isAdded: boolean) {
    this.txtlabel.text = isAdded ? '添加成功' : '添加失败';
  }

  CloseBtnClick() {
    this.node.destroy();
  }
}
