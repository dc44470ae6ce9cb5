import { Particles, stopTweens, tween } from '../../engine';
import { hide, hum, meanwhile, move, now, prop, put, repeat, show, silence, sound, wait } from '../chapter/acts';
import {
  type ChapterMake,
  changed,
  closeEyes,
  melt,
  openEyes,
  paint,
  stepDone,
  type Work,
} from '../chapter/ChapterMake';
import { showStates, soak, wetColour } from './person';

type Place = readonly [x: number, y: number];

const moveTo = (name: string, seconds: number, [x, y]: Place) => move(name, seconds, { x, y }, 'quadInOut');

/** Little lights where something has just become better. */
const gleam = ([x, y]: Place) =>
  now<ChapterMake>((make) => {
    const lights = prop(make, 'gleam');
    lights.setPosition(x, y);
    lights.getComponent(Particles)!.restart();
  });

/** A soft push, as of a finger. */
const press = (name: string, seconds = 0.3) =>
  meanwhile(move(name, seconds * 0.4, { scale: 0.9 }, 'quadOut'), move(name, seconds * 0.6, { scale: 1 }, 'backOut'));

/** Foam swells up where the tool has just rubbed. */
const swell = (name: string, seconds: number) =>
  meanwhile(
    put(name, { active: true, opacity: 0, scale: 0.3 }),
    move(name, seconds, { opacity: 255, scale: 1.08 }, 'backOut'),
    move(name, 0.25, { scale: 1 }, 'sineInOut'),
  );

/** Hands that nobody sees rub the foam in. */
const rub = (foam: string, count: number, times: number) =>
  Array.from({ length: count }, (_, i) => {
    const [wide, high] = i % 2 ? [1.06, 0.95] : [0.95, 1.06];
    return meanwhile(
      ...repeat(
        times,
        move(`${foam}/${i + 1}`, 0.2, { scaleX: wide, scaleY: high }, 'sineInOut'),
        move(`${foam}/${i + 1}`, 0.2, { scaleX: 1, scaleY: 1 }, 'sineInOut'),
      ),
    );
  });

/** The shower comes in and runs for 2.5 seconds; the water takes the foam down with it, in the given order. */
const rinse = (foam: string, order: readonly number[], [x, y]: Place): Work => [
  put('shower', { x: x + 230, y: y + 60 }),
  show('shower'),
  put('shower/part', { active: false }),
  move('shower', 0.25, { x, y }, 'quadOut'),
  show('shower/part'),
  hum('wash'),
  ...order.map((n, i) =>
    meanwhile(
      wait(0.2 + i * (1.1 / order.length)),
      now<ChapterMake>((make) => {
        const cloud = prop(make, `${foam}/${n}`);
        tween(cloud)
          .to(0.9, { y: cloud.y - 130, scaleX: 0.8, scaleY: 1.1, opacity: 0 }, 'quadIn')
          .start();
      }),
    ),
  ),
  wait(2.05),
  put('shower/part', { active: false }),
  silence('wash'),
  move('shower', 0.2, { x: x + 230, y: y + 60 }, 'quadIn'),
  ...order.map((n) => hide(`${foam}/${n}`)),
  hide('shower'),
];

/** One drop grows at the bottle's open end, falls, and her hair grows where it lands. */
const drop = (...landed: Work): Work => [
  put('hairlotion/hairlotion1', { x: 0, y: 118, opacity: 255, scale: 0.2 }),
  meanwhile(move('hairlotion', 0.1, { scaleX: 0.9 }), move('hairlotion', 0.2, { scaleX: 1 }, 'backOut')),
  move('hairlotion/hairlotion1', 0.2, { scale: 0.85 }, 'quadOut'),
  move('hairlotion/hairlotion1', 0.3, { x: -86, y: 168 }, 'quadIn'),
  put('hairlotion/hairlotion1', { opacity: 0 }),
  gleam([-12, 262]),
  ...landed,
];
const grow = (picture: string) => melt(0.4, { hairf1: picture });

export const hairLotion: Work = [
  // The drop hangs straight down from the tilted bottle.
  put('hairlotion/hairlotion1', { angle: -120 }),
  moveTo('hairlotion', 1, [90, 426]),
  move('hairlotion', 0.5, { angle: 120 }, 'backOut'),
  ...drop(sound('pour'), grow('s1_hairq_f2')),
  ...drop(grow('s1_hairq_f3')),
  ...drop(grow('s1_hairq_f4')),
  hide('hairlotion'),
  changed,
  stepDone,
];

const SHAMPOO_PATH: Place[] = [
  [166, 153],
  [6, 286],
  [-127, 197],
  [-131, -38],
];

export const shampoo: Work = [
  closeEyes,
  moveTo('hairshampoo', 1, [156, -57]),
  sound('bubble'),
  swell('hairbubble/1', 0.3),
  ...SHAMPOO_PATH.flatMap((place, i) => [
    moveTo('hairshampoo', 0.5, place),
    sound('bubble'),
    press('hairshampoo'),
    swell(`hairbubble/${i + 2}`, 0.3),
  ]),
  hide('hairshampoo'),
  wait(0.4),
  ...rub('hairbubble', 5, 2),
  wait(0.3),
  // Under the foam the bun comes undone.
  changed,
  now((make) => {
    make.setHair('s1_hairx_b', '');
    make.backHair.colour = wetColour(1);
  }),
  wait(0.8),
  ...rinse('hairbubble', [3, 2, 4, 1, 5], [482, 424]),
  stepDone,
];

const STRANDS = ['1', '2', '3', '4', '5', '6'];

/** Strands fly to the left as long as the wind blows, each in a time of its own. */
const fly = now<ChapterMake>((make) => {
  STRANDS.forEach((name, i) => {
    const strand = prop(make, `strands/${name}`);
    // On the left they fly freely, on the right they are pressed to the neck.
    const [far, near] = i < 3 ? [-52 + i * 8, -20 + i * 4] : [-16, 3];
    stopTweens(strand);
    const flap = tween(strand)
      .to(0.19 + i * 0.017, { angle: far }, 'sineInOut')
      .to(0.16 + i * 0.013, { angle: near }, 'sineInOut');
    tween(strand).forever(flap).start();
  });
  const wave = tween(make.backHair).to(0.24, { angle: -4 }, 'sineInOut').to(0.22, { angle: -1 }, 'sineInOut');
  tween(make.backHair).forever(wave).start();
});
const settle = now<ChapterMake>((make) => {
  for (const hair of [make.backHair, ...STRANDS.map((name) => prop(make, `strands/${name}`))]) {
    stopTweens(hair);
    tween(hair).to(0.4, { angle: 0 }, 'backOut').start();
  }
});

/** The hair becomes lighter while it dries. */
const dry = (seconds: number) =>
  now<ChapterMake>((make) => {
    const strands = STRANDS.map((name) => prop(make, `strands/${name}`));
    tween(make.node)
      .drive(seconds, (share) => {
        soak(make.personNode, 1 - share);
        for (const hair of [make.backHair, ...strands]) hair.colour = wetColour(1 - share);
      })
      .start();
  });

export const dryer: Work = [
  closeEyes,
  moveTo('dryer', 1, [273, 298]),
  show('dryer/part'),
  hum('dry'),
  paint({ hairf2_1: '' }),
  put('strands', { active: true }),
  fly,
  dry(2),
  ...repeat(
    2,
    move('dryer', 0.5, { y: -108, angle: -14 }, 'sineInOut'),
    move('dryer', 0.5, { y: 298, angle: 12 }, 'sineInOut'),
  ),
  hide('dryer'),
  silence('dry'),
  settle,
  wait(0.5),
  // The towel comes after the talk about it: for now she enjoys her dry hair.
  paint({ hairf2_1: 's1_hairx_f2' }),
  put('strands', { active: false }),
  stepDone,
];

export const eyePatches: Work = [
  closeEyes,
  moveTo('blinder', 0.5, [5, 165]),
  press('blinder'),
  gleam([-60, 150]),
  wait(0.4),
  gleam([74, 150]),
  melt(1.1, { beyeb: '', beyebl: '' }),
  wait(1.2),
  move('blinder', 0.4, { y: 110, opacity: 0 }, 'quadIn'),
  hide('blinder'),
  changed,
  openEyes,
  stepDone,
  sound('change'),
];

export const cleanser: Work = [
  closeEyes,
  moveTo('facial', 0.5, [15, 145]),
  sound('bubble'),
  swell('facial1/1', 0.5),
  moveTo('facial', 0.5, [-52, 198]),
  sound('bubble'),
  swell('facial1/2', 0.5),
  moveTo('facial', 0.5, [67, 200]),
  hide('facial'),
  sound('bubble'),
  swell('facial1/3', 0.5),
  ...rub('facial1', 3, 1),
  wait(0.5),
  // The dirt goes with the water, not at once.
  melt(2.4, { face_z: '' }),
  ...rinse('facial1', [2, 3, 1], [548, 110]),
  changed,
  stepDone,
  sound('change'),
];

export const noseStrip: Work = [
  moveTo('cleanhelt', 0.5, [5, 140]),
  press('cleanhelt'),
  wait(0.9),
  // It takes everything with it and shows it.
  paint({ heit: '' }),
  put('cleanhelt/black1', { opacity: 255 }),
  move('cleanhelt', 0.12, { scaleY: 0.7 }, 'quadIn'),
  move('cleanhelt', 0.3, { y: 40, scale: 1.7, angle: -9 }, 'backOut'),
  gleam([7, 118]),
  wait(0.68),
  hide('cleanhelt'),
  changed,
  stepDone,
  sound('change'),
];

/** Where needle and swab stand over each blemish, in the order in which they visit them. */
const BLEMISHES: [spot: number, needle: Place, swab: Place][] = [
  [4, [-50, 8], [-63, 50]],
  [3, [-29, -4], [-37, 41]],
  [1, [56, -22], [44, 20]],
  [2, [90, 20], [81, 57]],
  [6, [41, 176], [31, 218]],
  [5, [5, 163], [0, 205]],
];

const blemish = (spot: number, ...states: string[]) =>
  now<ChapterMake>(({ personNode }) => showStates(personNode.cleanNode.find(`${spot}`)!, ...states));

export const needle: Work = [
  ...BLEMISHES.flatMap(([spot, place]) => [
    moveTo('needle', 0.5, place),
    sound('pin'),
    press('needle', 0.2),
    blemish(spot, 'step2', 'macne'),
  ]),
  hide('needle'),
  show('swab'),
  ...BLEMISHES.flatMap(([spot, , place]) => [
    moveTo('swab', 0.5, place),
    blemish(spot, 'step3'),
    gleam([place[0] - 25, place[1] + 30]),
  ]),
  hide('swab'),
  changed,
  stepDone,
  sound('change'),
];

export const faceMask: Work = [
  closeEyes,
  moveTo('facialb', 0.5, [7, 111]),
  hide('facialb'),
  put('facialperson', { active: true, opacity: 0, scale: 1.12 }),
  move('facialperson', 0.5, { opacity: 255, scale: 1 }, 'backOut'),
  // What healed under the mask is gone when it comes off.
  now(({ personNode }) => {
    personNode.cleanNode.active = false;
  }),
  wait(0.5),
  gleam([-70, 200]),
  wait(0.6),
  gleam([80, 90]),
  wait(0.9),
  move('facialperson', 1, { opacity: 0, y: 30 }, 'quadIn'),
  hide('facialperson'),
  changed,
  stepDone,
  sound('success1'),
];

const DABS: Place[] = [
  [-38, 45],
  [-21, -5],
  [60, -13],
  [72, 40],
];

export const foundation: Work = [
  ...DABS.flatMap((place, i) => [
    moveTo('foundation', 0.5, place),
    move('foundation/cover', 0.2, { y: 70 }),
    move('foundation/cover', 0.2, { y: 79 }),
    sound('concealer'),
    show(`foundationface/${i + 1}`),
    press(`foundationface/${i + 1}`),
  ]),
  hide('foundation'),
  show('sponge'),
  moveTo('sponge', 0.5, [-66, 101]),
  ...DABS.map((_, i) => meanwhile(move(`foundationface/${i + 1}`, 1, { opacity: 0, scaleX: 2.2, scaleY: 1.6 }))),
  melt(2, { queban: '' }),
  ...repeat(2, moveTo('sponge', 0.5, [76, 82]), moveTo('sponge', 0.5, [-66, 101])),
  hide('sponge'),
  changed,
  stepDone,
];

/** Works the tip in under one eye, until the ring there has gone. */
const conceal = (x: number, ring: string): Work => [
  moveTo('concealer', 0.5, [x, 82]),
  sound('concealer'),
  melt(1.5, { [ring]: '' }),
  ...repeat(3, move('concealer', 0.25, { x: x + (x < 0 ? 46 : 50) }), move('concealer', 0.25, { x })),
];

export const concealer: Work = [
  ...conceal(-68, 'beyel'),
  ...conceal(61, 'beyer'),
  hide('concealer'),
  changed,
  stepDone,
];

export const browRazor: Work = [
  moveTo('eyebrowk', 1, [-58, 185]),
  show('eyebrowk/part'),
  hum('shave'),
  melt(3.8, { eyebrow: 's1_eyebrowq_1', eyebrow_za: '' }),
  ...repeat(2, move('eyebrowk', 1, { x: 120 }), move('eyebrowk', 1, { x: -58 })),
  changed,
  hide('eyebrowk'),
  silence('shave'),
  sound('change'),
  stepDone,
];
