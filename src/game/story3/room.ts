import { PLAN } from '../../../art/story3/roomLayout';
import { alive, type RoomChoice, type RoomDef } from '../chapter/ChapterHouse';

/** A floor sparkles at the tile in its middle. */
const floor = (...covers: string[]): RoomChoice => ({ isFixed: true, covers, effectAt: 'room5_fur1_0' });

/** The garden with the house whose roof is a terrace. */
export const room: RoomDef = {
  chapter: 3,
  plan: PLAN,
  walls: 15,
  laterEffect: 23,
  special: {
    14: floor('oldGround'),
    15: {
      isFixed: true,
      covers: ['hidewall'],
      also(house, option) {
        house.part('wall2').active = option === 2;
        house.part('wallcorner').active = option === 3;
      },
    },
    16: floor(),
    21: alive('wallLamps'),
    30: alive('gardenLamp'),
    31: floor(),
    54: floor('hidesecondFloor'),
    56: alive('pool'),
    61: alive('terraceLamp'),
    68: alive('grill'),
  },
};
