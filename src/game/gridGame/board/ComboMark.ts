import { Component, clamp, component, node, type Point, Sprite, tween } from '../../../engine';

const FIRST = 2;
const HALF_SCREEN = 375;

/** Tells how many lines have gone in a row. */
export class ComboMark extends Component {
  /** Places are those of the board. */
  show(combo: number, { x, y }: Point) {
    if (combo < FIRST) return;
    const mark = this.node.add(node('combo', { y, scale: 0.3 }, component(Sprite, { picture: `lx_${combo - 1}` })));
    const reach = Math.max(0, HALF_SCREEN - mark.width / 2);
    mark.x = clamp(x, -reach, reach);
    tween(mark)
      .together(tween(mark).to(0.25, { scale: 1 }, 'backOut'), tween(mark).to(0.5, { y: y + 80 }, 'quadOut'))
      .wait(0.5)
      .to(0.5, { opacity: 0 })
      .call(() => mark.destroy())
      .start();
  }
}
