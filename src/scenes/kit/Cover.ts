import { Component, SCREEN_RESIZED, screen } from '../../engine';

/** Enlarges its node, where need be, until it covers the whole screen. For grounds in the middle of a scene. */
export class Cover extends Component {
  /** Where the scene may become smaller: the smallest scale at which the screen is still to be covered. */
  smallest = 1;

  onLoad() {
    this.listen(SCREEN_RESIZED, this.apply);
    this.apply();
  }

  private apply() {
    const { width, height } = screen.size;
    this.node.scale = Math.max(1, width / this.node.width / this.smallest, height / this.node.height / this.smallest);
  }
}
