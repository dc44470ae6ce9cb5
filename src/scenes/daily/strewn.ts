import { type Node, node } from '../../engine';
import { picture } from '../kit';

/** Things that have rolled below a page's buttons, where only tall phones have room. */
export const strewn = (things: readonly string[]): Node =>
  node(
    'strewn',
    { y: -742 },
    ...things.map((thing, i) =>
      picture(thing, thing, {
        x: (i - (things.length - 1) / 2) * 118 + (i % 2) * 12,
        y: (i % 3) * -16,
        angle: ((i * 67) % 150) - 70,
        scale: 0.9,
      }),
    ),
  );
