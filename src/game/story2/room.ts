import { PLAN } from '../../../art/story2/roomLayout';
import type { RoomDef } from '../chapter/ChapterHouse';

/** The editor's loft. */
export const room: RoomDef = {
  chapter: 2,
  plan: PLAN,
  walls: 19,
  laterEffect: 26,
  swept: {
    task: 7,
    smokeAt: 'swept',
    way: {
      heaps: [
        ['room3_trash13_1', 250, 10],
        ['room3_trash13', 30, 20],
        ['room3_trash13_3', 70, -50],
        ['room3_trash13_2', -190, 20],
      ],
      pan: { x: 410, y: -10 },
      panInJunk: { x: 246, y: -70 },
    },
  },
  special: {
    18: { isFixed: true, covers: ['oldFloor'], effectAt: '3' },
    19: { isFixed: true, covers: ['oldStudioWall', 'oldLivingWall'] },
    56: {
      also: (house) => {
        house.part('nextCover').opacity = 255;
      },
    },
  },
};
