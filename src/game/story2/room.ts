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
    smokeAt: 'room3_trash13',
    way: { heaps: [['room3_trash13', -300, -40]], pan: { x: 330, y: -60 }, panInJunk: { x: 330, y: -60 } },
  },
  special: {
    18: { isFixed: true, covers: ['oldFloor'], effectAt: '3' },
    19: { isFixed: true, covers: ['oldStudioWall', 'oldLivingWall'] },
  },
};
