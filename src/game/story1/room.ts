import { Sprite } from '../../engine';
import type { ChapterHouse, RoomDef } from '../chapter/ChapterHouse';

const furniture = (...pieces: [task: number, piece: string][]) =>
  Object.fromEntries(pieces.map(([task, piece]) => [task, { piece }]));

/** The heroine's room: what the tasks remove and let the player choose. */
export const room: RoomDef = {
  chapter: 1,
  key: 'Story1HouseData',
  tasks: [14, 15, 16, 17, 27, 28, 29, 30, 31, 40, 41, 42, 43, 44, 45, 46],
  walls: 16,
  laterEffect: 40,
  junk: {
    6: { piece: 'junk', smokeAt: 'swept' },
    7: { piece: 'boxes', sound: 'remove' },
    8: { piece: 'oldBed', sound: 'remove' },
    9: { piece: 'oldTable', sound: 'remove' },
  },
  choices: {
    14: { piece: 'window', isFixed: true },
    15: { piece: 'floor', isFixed: true, covers: 'oldFloor', sound: 'floor', effectAt: '13' },
    16: { piece: 'wall', isFixed: true, covers: 'oldWall', sound: 'brush' },
    27: { piece: 'bed', tail: 'bedTail', carries: ['pillow', 'duvet'], also: showFootboard },
    ...furniture([17, 'curtain'], [28, 'duvet'], [29, 'pillow'], [30, 'carpet'], [31, 'armchair']),
    ...furniture([40, 'painting'], [41, 'cabinet'], [42, 'desk'], [43, 'chair'], [44, 'computer'], [45, 'lamp']),
    ...furniture([46, 'ornament']),
  },
};

/** One bed's foot stands in front of the duvet. */
function showFootboard(house: ChapterHouse, option: number) {
  house.part('bedTail').getComponent(Sprite)!.picture = option === 3 ? 'room1_fur5_3_2' : '';
}
