import type { ParticleEffect } from '../../../../engine';

/** Pieces of something that has burst, in its colours. */
export const shards = (colours: number[], burst = 10): ParticleEffect => ({
  pictures: ['tx2'],
  colours,
  burst,
  life: [0.5, 0.9],
  area: [50, 50],
  speed: [140, 380],
  gravity: 1100,
  size: [0.45, 0.9],
  endSize: 0.5,
  angle: [0, 360],
  spin: [-600, 600],
  fadeOut: 0.25,
});

/** Small things that are thrown up and fall. */
export const thrown = (pictures: string[], burst: number, colours?: number[]): ParticleEffect => ({
  pictures,
  colours,
  burst,
  life: [0.6, 1],
  area: [30, 20],
  speed: [200, 400],
  direction: [40, 140],
  gravity: 900,
  size: [0.3, 0.55],
  angle: [0, 360],
  spin: [-300, 300],
  fadeOut: 0.3,
});

export const dust: ParticleEffect = {
  pictures: ['bit_puff'],
  burst: 5,
  life: [0.35, 0.6],
  area: [50, 30],
  speed: [40, 120],
  drag: 0.8,
  size: [0.4, 0.7],
  endSize: 1.6,
  fadeOut: 0.8,
};

/** A ring that opens quickly. */
export const ring = (colour: number, size = 1): ParticleEffect => ({
  pictures: ['bit_ring'],
  colours: [colour],
  burst: 1,
  life: 0.35,
  size: size * 0.5,
  endSize: 3.5,
  fadeOut: 0.8,
});

export const sparkles = (burst = 8, reach = 70): ParticleEffect => ({
  pictures: ['bit_sparkle'],
  colours: [0xffffff, 0xfff3a8, 0xffd34d],
  burst,
  life: [0.4, 0.8],
  area: [reach, reach],
  speed: [30, 110],
  size: [0.3, 0.7],
  endSize: 0.2,
  spin: [-90, 90],
  fadeIn: 0.2,
});

/** Bubbles that rise. */
export const bubbles = (colours: number[], burst = 9): ParticleEffect => ({
  pictures: ['bit_dot'],
  colours,
  burst,
  life: [0.5, 1],
  area: [70, 60],
  speed: [20, 90],
  gravity: -220,
  size: [0.2, 0.5],
  endSize: 1.3,
  fadeOut: 0.4,
});
