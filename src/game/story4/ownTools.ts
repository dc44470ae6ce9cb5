/** Chapter 4's own tools. */
import { Sprite, tween } from '../../engine';
import { hide, move, now, prop, put, show, sound, wait } from '../chapter/acts';
import { wear } from '../chapter/ChapterDress';
import type { ChapterMake } from '../chapter/ChapterMake';
import { finish, gleam, moveTo, putAway, type Work } from '../chapter/care/gestures';

/** Wipes the cream in or out, while a tool follows its edge. */
const spread = (seconds: number, fillRange: number) =>
  now<ChapterMake>((make) => {
    tween(prop(make, 'razornperson').getComponent(Sprite)!).to(seconds, { fillRange }).start();
  });

/** Cream over the little hairs, which it takes along when it is wiped off. */
export const lipCream: Work = [
  moveTo('razorn', 0.5, [-30, 51]),
  sound('concealer'),
  put('razornperson', { active: true }),
  spread(1.5, 1),
  move('razorn', 1.5, { x: 62 }, 'sineInOut'),
  putAway('razorn'),
  wait(0.5),
  gleam([-10, 60]),
  wait(0.5),
  gleam([40, 60]),
  wait(0.6),
  now(({ personNode }) => wear(personNode.headSK, { huzi: '' })),
  show('swab'),
  moveTo('swab', 0.5, [88, 22]),
  spread(1.1, 0),
  move('swab', 1.1, { x: -12 }, 'sineInOut'),
  hide('razornperson'),
  putAway('swab'),
  gleam([16, 55]),
  ...finish('success1'),
];
