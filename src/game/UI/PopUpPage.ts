import { AudioManager } from '../../common/AudioManager';
import { Component, type Node } from '../../engine';
import { Tools } from '../../tools/Tools';

/** A window that pops up when its page opens. The page's own node covers the screen. */
export abstract class PopUpPage extends Component {
  /** The window. */
  box!: Node;
  private isClosing = false;

  start() {
    // A page that its scene keeps may be asked for again while it closes.
    this.isClosing = false;
    Tools.popBox(this.node, this.box);
  }

  /** Lets the window shrink away, once. */
  protected shrink(onGone: () => void = () => this.node.destroy()) {
    if (this.isClosing) return;
    this.isClosing = true;
    AudioManager.Instance.playSound('button');
    Tools.shrikBox(this.node, this.box, undefined, () => {
      this.isClosing = false;
      onGone();
    });
  }
}
