import { Component, type Label, tween } from '../../engine';

/** Most waits are over before anybody notices them. */
const PATIENCE = 0.4;
/** After so many seconds the player is told why. */
const LONG = 8;

/** Stands in for a page whose pictures are on their way. The player may close it; then the page does not open. */
export class WaitingPage extends Component {
  label!: Label;
  private isReady = () => false;
  private open = () => {};

  ShowPage(isReady: () => boolean, open: () => void) {
    this.isReady = isReady;
    this.open = open;
    this.node.opacity = 0;
    tween(this.node).wait(PATIENCE).to(0.2, { opacity: 255 }).start();
    this.scheduleOnce(() => {
      this.label.text = '网络不太好，还在加载...';
    }, LONG);
  }

  update() {
    if (!this.isReady()) return;
    this.node.destroy();
    this.open();
  }

  CloseBtnClick() {
    this.node.destroy();
  }
}
