import { Component, clamp, component, node, type Point, Sprite, tween } from '../../../engine';
import { BOARD } from './places';

const FIRST = 2;
const HALF_SCREEN = 375;
const RISE = 80;

/** Tells how many lines have gone in a row. */
export class ComboMark extends Component {
  /** Places are those of the board. */
  show(combo: number, { x, y }: Point) {
    if (combo < FIRST) return;
    const mark = this.node.add(node('combo', { scale: 0.3 }, component(Sprite, { picture: `lx_${combo - 1}` })));
    const reach = Math.max(0, HALF_SCREEN - mark.width / 2);
    mark.x = clamp(x, -reach, reach);
    // It rises up to the board's edge: above that stand the targets.
    mark.y = Math.min(y, (BOARD - mark.height) / 2 - RISE);
    tween(mark)
      .together(tween(mark).to(0.25, { scale: 1 }, 'backOut'), tween(mark).to(0.5, { y: mark.y + RISE }, 'quadOut'))
      .wait(0.5)
      .to(0.5, { opacity: 0 })
      .call(() => mark.destroy())
      .start();
  }
}
