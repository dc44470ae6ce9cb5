import type { Point } from '../../engine';

/** Where the tasks' things lie: in the room, on the face in the close-up, and on the person as a whole. */
type Places = Record<number, Point>;

const at = (x: number, y: number): Point => ({ x, y });

export const IN_ROOM: Places = {
  6: at(-60, -400),
  7: at(-350, -130),
  8: at(190, -150),
  9: at(478, -240),
  14: at(168, 300),
  15: at(-60, -480),
  16: at(-135, 260),
  17: at(330, 420),
  27: at(150, -60),
  28: at(190, -260),
  29: at(70, -90),
  30: at(-110, -440),
  31: at(488, -190),
  40: at(-135, 250),
  41: at(-350, 260),
  42: at(-250, -60),
  43: at(-318, -170),
  44: at(-325, 80),
  45: at(-440, 90),
  46: at(-562, 20),
};

export const ON_FACE: Places = {
  10: at(-40, 380),
  11: at(0, 300),
  12: at(0, 300),
  13: at(0, 300),
  18: at(0, 140),
  19: at(-80, 150),
  20: at(0, 90),
  21: at(0, 60),
  22: at(-110, 20),
  23: at(0, 110),
  24: at(90, 30),
  25: at(-80, 100),
  26: at(70, 210),
  32: at(-170, 220),
  33: at(-60, 150),
  34: at(60, 190),
  35: at(170, 120),
  36: at(-110, 160),
  37: at(120, 40),
  38: at(0, -40),
  39: at(0, 330),
};

export const ON_PERSON: Places = {
  1: at(0, 200),
  2: at(110, -60),
  3: at(0, 120),
  4: at(0, -160),
  5: at(0, -390),
  47: at(-110, 150),
  48: at(110, -60),
  49: at(0, -390),
  50: at(130, 90),
  51: at(-110, 400),
  52: at(120, 300),
  53: at(-60, 230),
  54: at(50, 340),
  55: at(0, 200),
};
