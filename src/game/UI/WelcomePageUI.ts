import { Component, type Label } from '../../engine';

/** A greeting with a number on it. */
export class WelcomePageUI extends Component {
  timelabel!: Label;

  ShowPage(value: number | string) {
    this.timelabel.text = value;
  }

  GetBtnClick() {
    this.node.destroy();
  }
}
