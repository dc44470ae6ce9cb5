import {
  assign,
  clamp,
  component,
  distance,
  type Node,
  node,
  type ParticleEffect,
  Particles,
  type Point,
  screen,
  tween,
} from '../../engine';

/** It swells for a moment, as if somebody gripped it; then it flies. */
const GRIP = 0.1;
export const FLIGHT = 0.6;
/** How far and how high it flies on the screen, and at what size it is gone. */
const WAY = 230;
const HEIGHT = 290;
const SMALL = 0.3;

const puff: ParticleEffect = {
  pictures: ['bit_puff', 'bit_puff', 'bit_star'],
  burst: 7,
  life: [0.3, 0.6],
  area: [30, 30],
  speed: [50, 170],
  drag: 0.7,
  size: [0.35, 0.7],
  endSize: 1.4,
  spin: [-90, 90],
  fadeOut: 0.8,
};

/** Throws a thing aside in an arc, to the side where it stands. It turns, shrinks and ends in a puff. */
export function throwAway(thing: Node, onGone?: () => void) {
  const { x, y, scaleX, scaleY, angle } = thing;
  const place = thing.parent!;
  const side = x < 0 ? -1 : 1;
  // In the mirror everything is nearer, but the screen is no wider.
  const near = distance(place.toWorld({ x: 1, y: 0 }), place.toWorld()) || 1;
  // It stays below the screen's upper edge.
  const height = clamp(screen.size.height / 2 - thing.toWorld().y - 160, 60, HEIGHT) / near;
  const fly = (t: number) => {
    const size = 1.1 + (SMALL - 1.1) * t * t;
    assign(thing, {
      x: x + (side * WAY * t) / near,
      y: y + height * 4 * t * (0.85 - t),
      scaleX: scaleX * size,
      scaleY: scaleY * size,
      angle: angle - side * 200 * t,
    });
  };
  tween(thing)
    .to(GRIP, { scaleX: scaleX * 1.1, scaleY: scaleY * 1.1, angle: angle + side * 7 }, 'quadOut')
    .drive(FLIGHT, fly)
    .call(() => {
      puffAt(place, thing);
      assign(thing, { x, y, scaleX, scaleY, angle, opacity: 0 });
      onGone?.();
    })
    .start();
}

const puffAt = (place: Node, { x, y }: Point) =>
  place.add(node('puff', { x, y }, component(Particles, { effect: puff, removesNode: true })));
