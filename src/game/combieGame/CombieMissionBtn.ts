import { Component } from '../../engine';

/** Marks the button to which stars fly. */
export class CombieMissionBtn extends Component {
  static Instance?: CombieMissionBtn;

  onLoad() {
    CombieMissionBtn.Instance = this;
  }

  onDestroy() {
    if (CombieMissionBtn.Instance === this) CombieMissionBtn.Instance = undefined;
  }
}
