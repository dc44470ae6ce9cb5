import { Component, SCREEN_RESIZED, screen } from '../../engine';

/** Shows its node in the middle between what lies at the screen's top and foot, smaller where there is little room. */
export class Fit extends Component {
  top = 0;
  bottom = 0;
  /** The node grows on large screens up to this scale. */
  largest = 1;
  /** The share of the room to spare that stays below it. */
  below = 0.5;

  onLoad() {
    this.listen(SCREEN_RESIZED, this.apply);
    this.apply();
  }

  private apply() {
    const { node, top, bottom, largest, below } = this;
    const { width, height } = screen.size;
    node.scale = Math.min(largest, width / node.width, (height - top - bottom) / node.height);
    const spare = height - top - bottom - node.height * node.scale;
    node.y = (bottom - top) / 2 + (below - 0.5) * spare;
  }
}
