import { PLAN } from '../../../art/story1/roomLayout';
import { Sprite } from '../../engine';
import type { ChapterHouse, RoomDef } from '../chapter/ChapterHouse';

/** The heroine's room. */
export const room: RoomDef = {
  chapter: 1,
  plan: PLAN,
  walls: 16,
  laterEffect: 40,
  swept: {
    task: 6,
    smokeAt: 'swept',
    way: {
      heaps: [
        ['room1_trash6', 230, -40],
        ['room1_trash7', 20, -40],
        ['room1_trash8', 70, 60],
        ['room1_trash5', -120, 20],
      ],
      pan: { x: 375, y: -30 },
      panInJunk: { x: 212, y: -36 },
    },
  },
  special: {
    14: { isFixed: true, also: letSunIn },
    15: { isFixed: true, covers: ['oldFloor'], sound: 'floor', effectAt: '13' },
    16: { isFixed: true, covers: ['oldWall'], sound: 'brush' },
    27: { tail: 'bedTail', carries: ['pillow', 'duvet'], also: showFootboard },
  },
};

/** One bed's foot stands in front of the duvet. */
function showFootboard(house: ChapterHouse, option: number) {
  house.part('bedTail').getComponent(Sprite)!.picture = option === 3 ? 'room1_fur5_3_2' : '';
}

/** What no dusty pane let through. */
function letSunIn(house: ChapterHouse) {
  house.part('sunbeams').getComponent(Sprite)!.picture = 'room1_sunbeams';
}
