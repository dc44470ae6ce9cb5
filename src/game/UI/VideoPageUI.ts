import { KXInterface } from '../../common/KXInterface';
import { events, type Frame, type Node, Sprite } from '../../engine';
import { PopUpPage } from './PopUpPage';

/** Offers to share what has been recorded. */
export class VideoPageUI extends PopUpPage {
  mainNode!: Node;
  /** As wide as the page shows pictures. */
  width = 0;

  /** The picture stands for the recording; without one the page keeps its own. */
  ShowPage(picture?: Frame) {
    if (!picture) return;
    this.mainNode.getComponent(Sprite)!.frame = picture;
    this.mainNode.scale = this.width / picture.width;
  }

  ShareBtnClick() {
    KXInterface.ShareRecord();
    this.QuitBtnClick();
  }

  QuitBtnClick() {
    events.emit('onShareClose');
    this.node.destroy();
  }
}
