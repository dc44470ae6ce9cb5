import { node, type ParticleEffect } from '../../engine';
import type { ChapterHouse } from '../../game/chapter/ChapterHouse';
import { stream } from '../chapter/tools';

/** Water from the leaking pipe. */
const spray: ParticleEffect = {
  pictures: ['bit_drop', 'bit_dot'],
  colours: [0x8fd8f6, 0xffffff],
  rate: 34,
  life: [0.5, 0.8],
  area: [14, 8],
  speed: [120, 260],
  direction: [50, 130],
  gravity: 640,
  size: [0.1, 0.36],
};

/** Premiere light on the stars over the house. */
const twinkle: ParticleEffect = {
  pictures: ['bit_sparkle', 'bit_star'],
  colours: [0xfff3c4, 0xffffff],
  rate: 2.4,
  life: [0.8, 1.6],
  area: [1100, 90],
  speed: [0, 6],
  size: [0.2, 0.55],
  spin: [-40, 40],
  fadeIn: 0.4,
  fadeOut: 0.5,
  isGlowing: true,
};

/** Dust that dances in the projector's light, on its way to the screen. */
const dust: ParticleEffect = {
  pictures: ['bit_glow'],
  colours: [0xfff0c8, 0xffffff],
  rate: 5,
  life: [1.8, 3],
  area: [200, 50],
  speed: [10, 34],
  direction: [150, 210],
  size: [0.06, 0.16],
  fadeIn: 0.4,
  fadeOut: 0.5,
  isGlowing: true,
};

/** Phones and cameras along her runway. */
const flashes: ParticleEffect = {
  pictures: ['bit_sparkle', 'bit_glow'],
  rate: 7,
  life: [0.16, 0.3],
  area: [300, 560],
  size: [0.7, 1.6],
  angle: [0, 90],
  fadeIn: 0.3,
  fadeOut: 0.6,
  isGlowing: true,
};

/** Brings water and light into the home. What a choice lights waits for it: see the room's own table. */
export function enliven(house: ChapterHouse) {
  house.part('pipe/part').add(stream('spray', spray));
  house.part('shell').add(stream('twinkle', twinkle, { y: 880 }));
  const sides = [-360, 530].map((x) => stream('side', flashes, { x, y: -760 }));
  house.part('runway').add(node('flashes', { active: false }, ...sides));
  house.part('projector').add(stream('life', dust, { x: -120, y: -20, active: false }));
}
