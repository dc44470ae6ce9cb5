import { range } from '../../../art/room/layout';
import type { ChapterDef, Sight } from '../chapter/ChapterDef';

/** The same sight for several tasks. */
const at = (sight: Sight, ...tasks: number[]) => Object.fromEntries(tasks.map((task) => [task, sight]));

export const story1: ChapterDef = {
  chapter: 1,
  house: [...range(6, 9), ...range(14, 17), ...range(27, 31), ...range(40, 46)],
  make: [...range(10, 13), ...range(18, 26), ...range(32, 39)],
  dress: [...range(1, 5), ...range(47, 55)],
  houseChoices: [...range(14, 17), ...range(27, 31), ...range(40, 46)],
  makeChoices: range(32, 39),
  // The hairstyle goes with the outfit too.
  dressChoices: [39, ...range(47, 54)],
  outfit: 47,
  houseButtonFrom: 14,
  modelButtonFrom: 32,
  spots: {
    ...at({ x: 0, y: 0 }, 6, 8),
    ...at({ x: 240, y: 0 }, 7),
    ...at({ x: -290, y: 0 }, 9),
    ...at({ x: -160, y: 0, scale: 1 }, 14, 17),
    ...at({ x: 0, y: 190, scale: 1 }, 15),
    ...at({ x: 0, y: -30, scale: 1 }, 16),
    ...at({ x: -50, y: 0, scale: 1 }, 27, 28, 29),
    ...at({ x: 0, y: 140, scale: 1 }, 30),
    ...at({ x: -330, y: 60, scale: 1 }, 31),
    ...at({ x: 170, y: 60, scale: 1 }, 40),
    ...at({ x: 300, y: 60, scale: 1 }, 41),
    ...at({ x: 320, y: 60, scale: 1 }, ...range(42, 46)),
  },
  closeUps: {
    ...at({ y: -170, scale: 1.4 }, 47),
    ...at({ y: 350, scale: 1.4 }, 49),
    ...at({ y: -120, scale: 1.4 }, 50),
    ...at({ y: -350, scale: 1.4 }, 51, 52, 53, 54),
  },
  anchors: { 39: 'head', 47: 'up', 48: 'down', 49: 'shoe', 50: 'up', 51: 'head', 52: 'head', 53: 'head', 54: 'head' },
  panel: { earrings: 52, necklaces: 53, jewelleryCount: 15, firstVideo: 50071, videoGate: 14 },
};
