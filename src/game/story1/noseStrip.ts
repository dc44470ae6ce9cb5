import { move, put, wait } from '../chapter/acts';
import { closeEyes, finish, gleam, moveTo, openEyes, paint, press, putAway, type Work } from '../chapter/care/gestures';

/** Chapter 1's own tool: it is pulled off with all the blackheads, and shows them. */
export const noseStrip: Work = [
  moveTo('cleanhelt', 0.5, [5, 140]),
  press('cleanhelt'),
  wait(0.5),
  // She knows what comes now.
  closeEyes,
  move('cleanhelt', 0.2, { y: 134, scaleY: 1.12 }, 'sineInOut'),
  move('cleanhelt', 0.2, { y: 140, scaleY: 1 }, 'sineInOut'),
  paint({ heit: '' }),
  put('cleanhelt/black1', { opacity: 255 }),
  move('cleanhelt', 0.12, { scaleY: 0.7 }, 'quadIn'),
  move('cleanhelt', 0.3, { y: 40, scale: 1.7, angle: -9 }, 'backOut'),
  gleam([7, 118]),
  openEyes,
  wait(0.68),
  putAway('cleanhelt'),
  ...finish('change'),
];
