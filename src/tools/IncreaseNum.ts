import { Component, Label } from '../engine';

/** Shows a number that something else counts up. */
export class IncreaseNum extends Component {
  num = 0;

  update() {
    const label = this.getComponent(Label);
    if (label) label.text = String(Math.floor(this.num));
  }
}
