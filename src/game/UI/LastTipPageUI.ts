import { AudioManager } from '../../common/AudioManager';
import { Component } from '../../engine';

/** Tells that the story is finished for now. */
export class LastTipPageUI extends Component {
  CloseBtnClick() {
    AudioManager.Instance.playSound('button');
    this.node.destroy();
  }
}
