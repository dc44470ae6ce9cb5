import { PLAN } from '../../../art/story5/roomLayout';
import { alive, type RoomDef } from '../chapter/ChapterHouse';

/** The flat with the kitchen under the gallery. */
export const room: RoomDef = {
  chapter: 5,
  plan: PLAN,
  walls: 19,
  laterEffect: Number.POSITIVE_INFINITY,
  special: {
    17: {
      covers: ['gloom'],
      also(house) {
        house.part('light').active = true;
      },
    },
    18: {
      isFixed: true,
      covers: ['oldFloor'],
      effectAt: '3',
      also(house) {
        house.part('toys').active = true;
      },
    },
    19: { isFixed: true, covers: ['oldWall', 'washing', 'oldRailing'], effectAt: '7' },
    20: { isFixed: true, effectAt: '7' },
    // Unpacked at last
    46: { covers: ['cartons'] },
    26: alive('table'),
  },
};
