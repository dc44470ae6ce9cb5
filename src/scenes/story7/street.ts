import type { ParticleEffect } from '../../engine';
import type { ChapterHouse } from '../../game/chapter/ChapterHouse';
import { stream } from '../chapter/tools';
import { letWindIn, type Wind } from '../chapter/wind';

const hanging = (strength: number, firm = 0.2): Wind => ({ stirred: 'hanging', strength, firm });
const standing = (strength: number, firm = 0.45): Wind => ({ strength, firm });

/** The house is open to the street: what the wind after the rain moves in it, by the names in the lay-out. */
const WIND: Record<string, Wind> = {
  // shop and pavement
  lilies: standing(4),
  doorPlants: standing(4),
  pot: standing(3),
  tableFlower: standing(2),
  roses: standing(2),
  railFlowers: standing(2),
  // terrace
  fur42Parent: standing(4),
  fur42Other: standing(4),
  // workshop
  baskets: hanging(4),
  driedFlowers: hanging(4),
  chandelier: hanging(2, 0.3),
  sunflowers: standing(4),
  tulips: standing(3),
  orchid: standing(3),
  bigPot: standing(4),
  hydrangeas: standing(2),
  lavender: standing(4),
  gypsophila: standing(2),
  // bedroom
  vine: hanging(2),
  pothos: hanging(4, 0.3),
  eustoma: standing(3),
};

/** The plum tree at the stop sheds petals all day. */
const drifting: ParticleEffect = {
  pictures: ['bit_petal'],
  colours: [0xffc4d4, 0xffe3ea, 0xffa9c0],
  rate: 1.6,
  life: [6, 9],
  area: [1700, 500],
  speed: [50, 90],
  direction: [235, 265],
  size: [0.3, 0.5],
  angle: [0, 360],
  spin: [-80, 80],
  fadeIn: 0.1,
  fadeOut: 0.2,
};
/** Sixty kinds of flowers throw confetti. */
const confetti: ParticleEffect = {
  ...drifting,
  colours: [0xff8fb0, 0xffd0dc, 0xffe08a, 0xffffff, 0xa9d8ff],
  rate: 9,
  area: [1500, 200],
  speed: [90, 170],
  size: [0.3, 0.65],
};

export function enliven(house: ChapterHouse) {
  letWindIn(house, WIND);
  house.part('kerbside').add(stream('petals', drifting, { y: 300 }));
  // Behind her: none may fall before her laugh.
  house.node.add(stream('petals', confetti, { y: 700, active: false }), house.modelNode.node.siblingIndex);
}
