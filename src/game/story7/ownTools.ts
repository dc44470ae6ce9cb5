/** Chapter 7's own tools: for breath and teeth, and for what twenty years in a shop have written on a face. */
import { assign, Sprite, tween } from '../../engine';
import { hide, hum, meanwhile, move, now, prop, put, repeat, show, silence, sound, wait } from '../chapter/acts';
import type { Look } from '../chapter/ChapterDress';
import type { ChapterMake } from '../chapter/ChapterMake';
import {
  closeEyes,
  finish,
  giveWay,
  gleam,
  melt,
  moveTo,
  type Place,
  places,
  press,
  putAway,
  type Work,
} from '../chapter/care/gestures';
import { none } from '../chapter/looks';

/** What shows as soon as a task's tool is laid out. */
export const SIGNS: Record<number, string> = { 21: 'kqanim', 23: 'mbbg', 24: 'gybg' };

export function comeUp(make: ChapterMake, name: string) {
  const sign = prop(make, name);
  assign(sign, { active: true, opacity: 0, scale: 0.6 });
  tween(sign).to(0.4, { opacity: 255, scale: 1 }, 'backOut').start();
}

const switchOn = (name: string) =>
  now<ChapterMake>((make) => {
    prop(make, name).getComponent(Sprite)!.picture += 'On';
  });

const MOUTH: Place = [22, 50];

/** Mint against the breath of twenty lonely lunches: the cloud shrinks with each puff. */
export const breathSpray: Work = [
  moveTo('qxj', 0.5, [62, -5]),
  switchOn('qxj'),
  ...[0.75, 0.45, 0].flatMap(
    (scale): Work => [
      press('qxj', 0.2),
      sound('spray'),
      put('qxj/part', { active: true, opacity: 255, scale: 0.5 }),
      meanwhile(move('kqanim', 0.4, { scale, x: MOUTH[0] - 90 + scale * 90, opacity: scale ? 255 : 0 }, 'quadOut')),
      move('qxj/part', 0.25, { scale: 1.1 }, 'quadOut'),
      move('qxj/part', 0.25, { opacity: 0 }),
      wait(0.15),
    ],
  ),
  hide('kqanim'),
  putAway('qxj'),
  gleam(MOUTH),
  ...finish('success1'),
];

/** The chipped tooth is whole again, and polished. */
export const filling: Work = [
  moveTo('by', 0.5, [66, -18]),
  press('by', 0.2),
  wait(0.3),
  show('by/part'),
  hum('wash'),
  melt(1.6, { s7_mouth: 's7_mouthq_1' }),
  ...repeat(4, move('by', 0.22, { x: 60, angle: -3 }, 'sineInOut'), move('by', 0.22, { x: 70, angle: 3 }, 'sineInOut')),
  silence('wash'),
  hide('by/part'),
  putAway('by'),
  gleam(MOUTH),
  ...finish('success1'),
];

/** Cold light, from tooth to tooth, until twenty years of tea are forgotten. */
export const whitening: Work = [
  moveTo('mb', 0.5, [87, 0]),
  switchOn('mb'),
  put('gybg', { active: true, opacity: 0, scale: 1 }),
  meanwhile(move('gybg', 2.4, { opacity: 255 })),
  put('mbpart', { active: true, opacity: 0 }),
  meanwhile(move('mbpart', 0.3, { opacity: 255 })),
  hum('shaving'),
  ...repeat(
    3,
    // Between two flashes the teeth show how far they are.
    meanwhile(move('mbpart', 0.4, { opacity: 70 }, 'sineInOut'), move('mbpart', 0.4, { opacity: 255 }, 'sineInOut')),
    move('mb', 0.4, { x: 108 }, 'sineInOut'),
    move('mb', 0.4, { x: 76 }, 'sineInOut'),
  ),
  silence('shaving'),
  move('mbpart', 0.2, { opacity: 0 }),
  hide('mbpart'),
  putAway('mb'),
  gleam(MOUTH),
  wait(0.4),
  hide('mbbg'),
  hide('gybg'),
  ...finish('success1'),
];

/** The wire is put on, and the teeth fall in line as in time-lapse. */
export const braces: Work = [
  moveTo('gy', 0.5, [20, 58]),
  switchOn('gy'),
  press('gy'),
  sound('pin'),
  ...places('-18,60 4,60 26,60 48,60').flatMap((place): Work => [wait(0.35), gleam(place)]),
  wait(0.6),
  hide('gy'),
  move('gybg', 0.25, { scale: 0.7, opacity: 0 }, 'quadIn'),
  hide('gybg'),
  gleam(MOUTH),
  ...finish('success1'),
];

/** Rolls up and down at a place, while what is there fades. */
const roll = (from: Place, look: Look, seconds: number): Work => [
  moveTo('mry', 0.5, from),
  giveWay(from[0]),
  melt(seconds, look),
  ...repeat(
    2,
    move('mry', seconds / 4, { y: from[1] - 26 }, 'sineInOut'),
    move('mry', seconds / 4, { y: from[1] }, 'sineInOut'),
  ),
  gleam([from[0], from[1] + 90]),
];

/** Rose quartz smooths the sighing lines. The laughing ones stay: nobody wants to miss them. */
export const roller: Work = [
  closeEyes,
  switchOn('mry'),
  hum('shaving'),
  ...roll([-28, -30], {}, 0.8),
  ...roll([60, -30], none('s7_zw1'), 1.2),
  ...roll([-96, 48], none('s7_zw2'), 1.2),
  ...roll([104, 57], none('s7_zw3'), 1.2),
  silence('shaving'),
  putAway('mry'),
  ...finish('success1'),
];

/** From the pen's middle to its tip. */
const TIP = [-22, 97] as const;

export const molePen: Work = [
  ...places('113,-22 27,-1 107,93').flatMap(([x, y], i): Work => {
    const onMole: Place = [x + TIP[0], y + TIP[1]];
    return [
      moveTo('dz', 0.5, [x, y]),
      press('dz', 0.2),
      sound('pin'),
      melt(0.5, none(`s7_z${i + 1}`)),
      ...repeat(2, move('dz', 0.12, { y: y + 6 }, 'sineInOut'), move('dz', 0.12, { y }, 'sineInOut')),
      gleam(onMole),
    ];
  }),
  putAway('dz'),
  ...finish('success1'),
];

/** Draws the brows hair by hair: first on the viewer's left, then on the right. */
export const browNeedle: Work = [
  ...['-20,108 36,108', '120,108 153,108'].flatMap((side, i): Work => {
    const [[x, y], [there]] = places(side);
    return [
      moveTo('wm', 0.5, [x, y]),
      ...(i ? [] : [melt(3.4, { s7_eyebrow: 's7_eyebrowwm' })]),
      sound('concealer'),
      ...repeat(3, move('wm', 0.25, { x: there }, 'sineInOut'), move('wm', 0.25, { x }, 'sineInOut')),
    ];
  }),
  putAway('wm'),
  ...finish('change'),
];
