import type { Node, ParticleEffect } from '../../engine';
import type { ChapterHouse } from '../../game/chapter/ChapterHouse';
import { steam } from '../chapter/toolEffects';
import { stream } from '../chapter/tools';
import { letWindIn, type Wind } from '../chapter/wind';

/** What the sea wind moves, by the names in the lay-out. */
const WIND: Record<string, Wind> = {
  oldVine: { stirred: 'hanging', strength: 5 },
  oldPlants: { strength: 5 },
  hedge: { strength: 4, firm: 0 },
  terraceLamp: { strength: 3 },
  waterside: { strength: 5 },
  flowers: { strength: 5, firm: 0.4 },
  swimRing: { stirred: 'floating', strength: 5 },
  cabana: { stirred: 'hanging', strength: 3 },
  parasol: { strength: 4, firm: 0.2 },
  tableFlowers: { strength: 4, firm: 0.45 },
  greenery: { stirred: 'hanging', strength: 8, firm: 0.1 },
  wallLamps: { stirred: 'hanging', strength: 2, firm: 0.4 },
  'deck/edge': { strength: 4, firm: 0 },
  fenceFlowers: { strength: 5, firm: 0.2 },
  bigPot: { strength: 7, firm: 0.35 },
  flowerStand: { strength: 2 },
  pots: { strength: 5, firm: 0.45 },
  teaFlowers: { strength: 3, firm: 0.45 },
  audience: { strength: 4, firm: 0.4 },
  flowerBed: { strength: 4, firm: 0.45 },
};

/** Light that dances on water. */
const glints = (width: number, height: number, rate: number, size: number): ParticleEffect => ({
  pictures: ['bit_sparkle'],
  rate,
  life: [0.7, 1.5],
  area: [width, height],
  speed: [0, 6],
  size: [size * 0.4, size],
  fadeIn: 0.4,
  fadeOut: 0.5,
});

const fallingLeaves: ParticleEffect = {
  pictures: ['bit_petal'],
  colours: [0xffc080, 0xe0a060, 0xffe0a0],
  rate: 2,
  life: [5, 8],
  area: [1500, 500],
  speed: [50, 90],
  direction: [235, 275],
  size: [0.3, 0.5],
  angle: [0, 360],
  spin: [-80, 80],
  fadeIn: 0.1,
  fadeOut: 0.2,
};

/** Fireflies round a lamp. */
const fireflies: ParticleEffect = {
  pictures: ['bit_glow'],
  colours: [0xfff0a0, 0xffe07a],
  rate: 1.2,
  life: [1.8, 3],
  area: [130, 130],
  speed: [8, 28],
  size: [0.14, 0.32],
  fadeIn: 0.4,
  fadeOut: 0.5,
  isGlowing: true,
};

/** Lets wind, water and light into the garden. What a choice brings to life waits for it: see the room's own table. */
export function enliven(house: ChapterHouse) {
  const add = (place: string, ...life: Node[]) => {
    for (const each of life) house.part(place).add(each);
  };
  letWindIn(house, WIND);
  const waiting = { active: false };
  add('view', stream('glints', glints(2000, 90, 9, 0.45), { y: 552 }));
  add('oldGround', stream('leaves', fallingLeaves, { y: 300 }));
  add('pool', stream('life', glints(300, 80, 3, 0.6), { y: -6, ...waiting }));
  add('grill', stream('life', steam, { y: 52, ...waiting }));
  for (const lamp of ['gardenLamp', 'terraceLamp'])
    add(lamp, stream('life', fireflies, { y: lamp === 'gardenLamp' ? 80 : 70, ...waiting }));
  for (const lamp of house.part('wallLamps').children) lamp.add(stream('life', fireflies, waiting));
}
