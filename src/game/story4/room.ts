import { PLAN } from '../../../art/story4/roomLayout';
import type { RoomDef } from '../chapter/ChapterHouse';

/** The attic. */
export const room: RoomDef = {
  chapter: 4,
  plan: PLAN,
  walls: 15,
  laterEffect: 18,
  special: {
    13: { isFixed: true },
    14: { isFixed: true, covers: ['oldFloor'], effectAt: '13' },
    15: { isFixed: true, covers: ['oldWall', 'oldFront', 'oldRoof', 'notes', 'wishes'], effectAt: '5' },
    25: { covers: ['moving'] },
  },
};
