import { Component } from '../../engine';

/** Marks the button to which merge items fly when they are awarded. */
export class CombieGameBtn extends Component {
  static Instance?: CombieGameBtn;

  onLoad() {
    CombieGameBtn.Instance = this;
  }

  onDestroy() {
    if (CombieGameBtn.Instance === this) CombieGameBtn.Instance = undefined;
  }
}
