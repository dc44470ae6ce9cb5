import { move, put, repeat, wait } from '../chapter/acts';
import { closeEyes, finish, giveWay, gleam, melt, moveTo, press, putAway, type Work } from '../chapter/care/gestures';

/** Chapter 2's own tool: a ball of ice rolls over the bump on her forehead until it has gone down. */
export const ice: Work = [
  moveTo('ice', 1, [30, 215]),
  // It is cold.
  closeEyes,
  press('ice'),
  put('ice/cold', { active: true }),
  melt(1.9, { faceb: '' }),
  ...repeat(
    2,
    move('ice', 0.25, { x: 58, y: 222, angle: -10 }, 'sineInOut'),
    giveWay(58),
    move('ice', 0.25, { x: 30, y: 215, angle: 6 }, 'sineInOut'),
  ),
  wait(0.6),
  gleam([-30, 223]),
  wait(0.4),
  put('ice/cold', { active: false }),
  putAway('ice'),
  ...finish('success1'),
];
