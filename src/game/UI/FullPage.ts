import { tween } from '../../engine';
import { PopUpPage } from './PopUpPage';

/** A page that covers the screen: it fades in, and only the thing that it is about, its box, springs up. */
export abstract class FullPage extends PopUpPage {
  override start() {
    super.start();
    this.node.opacity = 0;
    tween(this.node).to(0.25, { opacity: 255 }).start();
  }

  protected override shrink(onGone?: () => void) {
    super.shrink(onGone);
    tween(this.node).to(0.28, { opacity: 0 }).start();
  }
}
