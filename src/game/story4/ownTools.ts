/** Chapter 4's own tools. */
import { Sprite, tween } from '../../engine';
import { hide, move, now, prop, put, show, sound, wait } from '../chapter/acts';
import { wear } from '../chapter/ChapterDress';
import type { ChapterMake } from '../chapter/ChapterMake';
import {
  closeEyes,
  finish,
  giveWay,
  gleam,
  moveTo,
  type Place,
  press,
  putAway,
  seen,
  veil,
  type Work,
} from '../chapter/care/gestures';

/** Where the clips take hold, at both temples. */
const TEMPLES: readonly [Place, Place] = [
  [-98, 90],
  [130, 90],
];

const clipOn = (name: string, place: Place): Work => [
  moveTo(name, 0.5, place),
  press(name),
  sound('pin'),
  giveWay(place[0]),
  gleam([place[0], place[1] + 215]),
];

/** A hairpiece for each side; then she has the length that she once cut off. She keeps it until a towel covers it. */
export const hairExtension: Work = [
  ...clipOn('hairj', TEMPLES[0]),
  put('hairj2', { x: 420, y: 60, opacity: 255, active: true }),
  ...clipOn('hairj2', TEMPLES[1]),
  closeEyes,
  wait(0.3),
  ...veil('light'),
  hide('hairj'),
  hide('hairj2'),
  now((make) => {
    const { headSK, bodySK } = make.personNode;
    wear(headSK, { hair1: 's4_hairj_f' });
    wear(bodySK, { hairb: 's4_hairj_b', hairz: '' });
    make.RefreshHair();
  }),
  wait(0.9),
  ...seen('success1'),
];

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
