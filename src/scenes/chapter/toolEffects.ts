/** What flies, drips and glitters around the care tools, and rises from a pot. */
import type { ParticleEffect } from '../../engine';

/** Soap bubbles that rise from foam. */
export const bubbles: ParticleEffect = {
  pictures: ['bit_bubble'],
  rate: 3,
  life: [1, 2],
  area: [170, 110],
  speed: [10, 50],
  direction: [60, 120],
  gravity: -60,
  size: [0.25, 0.8],
  fadeIn: 0.2,
};

/** Water on its way from the shower: it flies to the lower left. */
export const waterStreaks: ParticleEffect = {
  pictures: ['tool_streak'],
  rate: 60,
  life: [0.19, 0.24],
  area: [70, 70],
  speed: [820, 1000],
  direction: [207, 217],
  size: [0.6, 1.1],
  angle: [210, 214],
  fadeIn: 0.15,
  fadeOut: 0.2,
};

/** What springs off where the water lands. */
export const splashes: ParticleEffect = {
  pictures: ['bit_drop', 'bit_dot'],
  colours: [0xffffff, 0xc9f0ff],
  rate: 46,
  life: [0.3, 0.6],
  area: [190, 60],
  speed: [60, 260],
  direction: [30, 150],
  gravity: 700,
  size: [0.1, 0.42],
};

export const warmAir: ParticleEffect = {
  pictures: ['tool_wind'],
  rate: 7,
  life: [0.5, 0.8],
  area: [10, 50],
  speed: [150, 320],
  direction: [170, 190],
  size: [0.6, 0.9],
  endSize: 1.5,
  fadeIn: 0.3,
  fadeOut: 0.6,
};

export const BROWN = [0x6b4a3a, 0x8a6450];

/** What scissors leave of her hair. */
export const snippets = (...colours: number[]): ParticleEffect => ({
  pictures: ['bit_curl'],
  colours,
  rate: 14,
  life: [0.7, 1.2],
  area: [90, 60],
  speed: [20, 120],
  gravity: 500,
  size: [0.35, 0.8],
  angle: [0, 360],
  spin: [-200, 200],
});

/** The same from a razor. */
export const stubble: ParticleEffect = { ...snippets(...BROWN), area: [20, 10], size: [0.12, 0.25] };

/** Powder and colour that glitter in the air around a brush. */
export const powder = (colour: number): ParticleEffect => ({
  pictures: ['bit_sparkle', 'bit_dot'],
  colours: [colour, 0xffffff],
  rate: 16,
  life: [0.4, 0.9],
  area: [60, 50],
  speed: [10, 60],
  gravity: 60,
  size: [0.1, 0.35],
  fadeIn: 0.2,
});

/** Little lights where a tool has just done some good. */
export const gleam: ParticleEffect = {
  pictures: ['bit_sparkle'],
  colours: [0xffffff, 0xfff0b8],
  burst: 9,
  life: [0.35, 0.75],
  area: [70, 50],
  speed: [30, 130],
  drag: 0.8,
  size: [0.2, 0.6],
  endSize: 0.3,
  spin: [-90, 90],
};

/** Something that hides her hair for a moment, in which it becomes another. */
const veil = (more: Partial<ParticleEffect>): ParticleEffect => ({
  pictures: ['bit_glow'],
  burst: 22,
  life: [0.6, 0.85],
  area: [400, 560],
  speed: [10, 70],
  size: [1.7, 2.4],
  endSize: 2.8,
  fadeIn: 0.35,
  fadeOut: 0.6,
  ...more,
});
export const light = veil({ colours: [0xffffff, 0xfff3dc, 0xffe3ef] });
export const lather = veil({ pictures: ['bit_puff', 'bit_bubble'], burst: 46, spin: [-60, 60], angle: [0, 360] });

/** From soup, tea and grills. */
export const steam: ParticleEffect = {
  pictures: ['bit_puff'],
  rate: 1.6,
  life: [1.4, 2.2],
  area: [40, 8],
  speed: [16, 34],
  direction: [70, 100],
  size: [0.25, 0.4],
  endSize: 1,
  fadeIn: 0.3,
  fadeOut: 0.6,
};
