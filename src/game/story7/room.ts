import { PARTY, PLAN } from '../../../art/story7/roomLayout';
import type { RoomChoice, RoomDef } from '../chapter/ChapterHouse';

const building = (effectAt: string, ...covers: string[]): RoomChoice => ({ isFixed: true, covers, effectAt });

/** In the middle of her flowers. */
export const IN_THE_ARCH = { x: 24, y: -165, scale: 0.34 };
/** Where she stands once everything is done: in the middle of her friends, and a little nearer to us. */
export const AMONG_FRIENDS = { x: PARTY, y: -750, scale: 0.38 };

/** What flowers stand on until their furniture comes. */
const standIn = (name: string, task: number): RoomChoice => ({
  also(house) {
    house.part(name).opacity = house.houseData[task] ? 0 : 255;
  },
});
const [BEDSIDE, COUNTER] = [91, 41];

const HEAP = 7;
const WALLS = 20;

/** The flower shop, with her bedroom on top. */
export const room: RoomDef = {
  chapter: 7,
  plan: PLAN,
  walls: WALLS,
  laterEffect: Number.POSITIVE_INFINITY,
  swept: {
    task: HEAP,
    smokeAt: 'swept',
    way: {
      heaps: [
        ['room7_heap3', 120, -20],
        ['room7_heap2', 30, 0],
        ['room7_heap4', 20, -50],
        ['room7_heap1', -110, -20],
      ],
      pan: { x: 190, y: -40 },
      panInJunk: { x: 190, y: -40 },
    },
  },
  special: {
    39: standIn('crates', COUNTER),
    40: standIn('crates', COUNTER),
    [COUNTER]: { covers: ['crates'] },
    90: standIn('stool', BEDSIDE),
    [BEDSIDE]: { covers: ['stool'] },
    18: building('1', 'oldPlanks'),
    19: building('3', 'oldFloor', 'floortrash', 'room7_trash5'),
    [WALLS]: building('3', 'oldWalls', 'walltrash', 'room7_trash1'),
    32: building('2'),
    78: building('1', 'oldTerrace'),
    85: building('2', 'oldUpperFloor'),
  },
};
