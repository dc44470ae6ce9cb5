import { component, type Node, node, type ParticleEffect, Particles } from '../../engine';

const hearts = {
  pictures: ['bit_heart'],
  speed: [90, 190],
  direction: [75, 105],
  size: [0.4, 1],
  angle: [-25, 25],
  spin: [-30, 30],
  fadeIn: 0.15,
} satisfies Partial<ParticleEffect>;

/** Hearts that rise from the foot of a page, as long as it is open. */
export const risingHearts = (stream: Pick<ParticleEffect, 'colours' | 'rate' | 'life' | 'area'>, y = 0): Node =>
  node('hearts', { y }, component(Particles, { effect: { ...hearts, ...stream } }));
