import { Component, tween } from '../../engine';

/** Floats up and down at its place, from when it is first shown: most task icons of a chapter never are in one visit. */
export class Bobbing extends Component {
  start() {
    const { node } = this;
    const { y } = node;
    const bob = tween(node)
      .to(0.7, { y: y + 8 }, 'sineInOut')
      .to(0.7, { y }, 'sineInOut');
    tween(node).forever(bob).start();
  }
}
