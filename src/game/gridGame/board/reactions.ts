import { component, node, type ParticleEffect, Particles, tween } from '../../../engine';
import type { GridGame } from '../GridGame';
import type { Hit } from '../rules/Field';
import type { GridItem } from './GridItem';

/** Colours of the splinters of blocks 1 to 5, and of the tool's block. */
const SPLINTERS = [0xffffff, 0xf9577c, 0xffc53d, 0x2fbfa5, 0x3f9ff0, 0x8a5be0];

const splinters = (colour: number): ParticleEffect => ({
  pictures: ['tx2'],
  colours: [SPLINTERS[colour] ?? 0xffffff],
  burst: 5,
  life: [0.7, 1],
  area: [60, 60],
  speed: [60, 220],
  gravity: 900,
  size: [0.4, 0.6],
  endSize: 0.3,
  spin: [-700, -300],
  fadeOut: 0.25,
});

/** Shows what a hit does to an item, after so many seconds. The view of an item that goes is no longer the board's. */
export function react(game: GridGame, view: GridItem, hit: Hit, delay: number, colour?: number) {
  if (!hit.isGone) return;
  const { node: block } = view;
  tween(block)
    .wait(delay)
    .call(() => burst(game, view, hit, colour))
    .to(0.5, { scale: 0, angle: -180 }, 'quadIn')
    .call(() => block.destroy())
    .start();
}

function burst(game: GridGame, view: GridItem, { id }: Hit, colour = id) {
  const { x, y } = view.node;
  game.effects.add(view.node);
  view.preview(colour);
  view.flash(0.5, 1, 0.1);
  const effect = component(Particles, { effect: splinters(colour), removesNode: true });
  game.effects.add(node('splinters', { x, y }, effect));
}
