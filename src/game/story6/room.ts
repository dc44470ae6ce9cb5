import { PLAN } from '../../../art/story6/roomLayout';
import type { ChapterHouse, RoomChoice, RoomDef } from '../chapter/ChapterHouse';

const building = (effectAt: string, ...covers: string[]): RoomChoice => ({ isFixed: true, covers, effectAt });

/** What comes with one option only. */
const onlyWith = (house: ChapterHouse, name: string, isShown: boolean) => {
  house.part(name).active = isShown;
};

/** The wardrobe below, and the cinema that was a bathroom. */
export const room: RoomDef = {
  chapter: 6,
  plan: PLAN,
  walls: 12,
  laterEffect: Number.POSITIVE_INFINITY,
  special: {
    10: { isFixed: true },
    11: building('1', 'oldFloor'),
    12: building('4', 'hideWall'),
    51: building('1', 'hideFloor2'),
    52: {
      ...building('4', 'hidewall2', 'pipe'),
      also(house, option) {
        onlyWith(house, 'room6_fur211', option === 1);
        onlyWith(house, 'room6_fur212', option === 2);
      },
    },
    60: { also: (house) => onlyWith(house, 'projector/life', true) },
    63: { also: (house, option) => onlyWith(house, 'bench/things', option === 1) },
  },
};
