import type { Places } from '../chapter/taskPlaces';

const at = (x: number, y: number) => ({ x, y });

/** Where the tasks' things are in the room. */
export const inRoom: Places = {
  6: at(-60, -400),
  7: at(-250, -130),
  8: at(190, -150),
  9: at(440, -240),
  14: at(95, 250),
  15: at(40, -340),
  16: at(-30, 230),
  17: at(215, 320),
  27: at(280, -40),
  28: at(190, -260),
  29: at(70, -70),
  30: at(-110, -380),
  31: at(488, -190),
  40: at(-135, 250),
  41: at(-350, 260),
  42: at(-250, -60),
  43: at(-318, -170),
  44: at(-290, 70),
  45: at(-430, 110),
  46: at(-520, 20),
};
