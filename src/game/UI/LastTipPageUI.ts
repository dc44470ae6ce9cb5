import { AudioManager } from '../../common/AudioManager';
import { Component, events } from '../../engine';

/** Tells that the story is finished for now. Nothing covers those who are there. */
export class LastTipPageUI extends Component {
  start() {
    this.showButtons(false);
  }

  CloseBtnClick() {
    AudioManager.Instance.playSound('button');
    this.showButtons(true);
    this.node.destroy();
  }

  private showButtons(areShown: boolean) {
    events.emit('onShowTaskBtn', areShown);
    events.emit('onShowTopUI', areShown);
  }
}
