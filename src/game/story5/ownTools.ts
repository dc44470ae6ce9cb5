/** Chapter 5's own tools. */
import { hide, hum, move, now, put, show, silence, wait } from '../chapter/acts';
import {
  finish,
  giveWay,
  gleam,
  lose,
  type Place,
  putAway,
  snip,
  veil,
  type Work,
  wipeOff,
} from '../chapter/care/gestures';
import { person } from './person';

/** Where the scissors stand and how they are turned; there their points are in his hair, from where the locks fall. */
const CUTS: readonly [hand: Place, angle: number, points: Place][] = [
  [[200, 260], -80, [110, 210]],
  [[55, 400], 0, [60, 300]],
  [[-160, 300], 62, [-96, 215]],
];

/** How long a cut takes, with the way to the next. */
const CUT = 1.32;
/** How far the old hair is gone after each cut: one side, what lies on his forehead, the other side. */
const GONE = [0, 0.39, 0.52, 1, 1];
/** It goes at once with every cut, and waits for the next. */
const inThree = (share: number) => {
  const cuts = Math.floor(share * 3);
  return GONE[cuts] + (GONE[cuts + 1] - GONE[cuts]) * Math.min(1, (share * 3 - cuts) * 8);
};
const shorten: Work = [
  wipeOff(3 * CUT, person.changes[14].head ?? {}, 'head', inThree),
  wipeOff(3 * CUT, person.changes[14].body ?? {}, 'body', inThree),
  now((make) => make.RefreshHair()),
];

/** Six years of hair, in three cuts. */
export const haircut: Work = [
  ...CUTS.flatMap(
    ([[x, y], angle, points], i): Work => [
      move('cuthair', i ? 0.6 : 1, { x, y, angle }, 'quadInOut'),
      put('cuthair/part', { active: true }),
      giveWay(points[0]),
      ...snip('cuthair'),
      ...(i ? [] : shorten),
      lose([`locks/${i * 4 + 1}`, `locks/${i * 4 + 2}`], points, { x: 1.2, y: 1.5 }),
      ...snip('cuthair'),
      lose([`locks/${i * 4 + 3}`, `locks/${i * 4 + 4}`], [points[0] * 1.15, points[1] - 40], { x: 1, y: 1.2 }),
    ],
  ),
  put('cuthair/part', { active: false }),
  putAway('cuthair'),
  ...veil('light'),
  ...finish(),
];

/** The trimmer goes along his jaw, and the beard with it. */
export const shaver: Work = [
  hum('shaving'),
  move('shaver', 0.5, { x: 102, y: 68, angle: 0 }, 'quadInOut'),
  show('shaver/part'),
  // A little ahead of the trimmer: where that stops, nothing is to hang beside his cheek.
  wipeOff(1.8, person.changes[30].head ?? {}),
  giveWay(102),
  move('shaver', 1, { x: 12, y: 18 }, 'sineInOut'),
  giveWay(-20),
  move('shaver', 1, { x: -73, y: 80 }, 'sineInOut'),
  silence('shaving'),
  hide('shaver/part'),
  putAway('shaver'),
  gleam([0, 80]),
  wait(0.2),
  ...finish(),
];
