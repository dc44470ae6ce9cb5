import { hide, hum, meanwhile, move, now, put, repeat, show, silence, sound, wait } from '../chapter/acts';
import { type ChapterMake, changed, paint, stepDone, type Work } from '../chapter/ChapterMake';
import { showStates } from './person';

type Place = readonly [x: number, y: number];

const moveTo = (name: string, seconds: number, [x, y]: Place) => move(name, seconds, { x, y }, 'quadInOut');

/** Foam swells up where the tool has just rubbed. */
const swell = (name: string, seconds: number) =>
  meanwhile(
    put(name, { active: true, opacity: 0, scale: 0.3 }),
    move(name, seconds, { opacity: 255, scale: 1.15 }, 'backOut'),
  );

/** Water runs until the foam is gone. */
const rinse = (foam: string, count: number): Work => [
  put('shower', { x: 536, y: 175 }),
  show('shower'),
  show('shower/part'),
  hum('wash'),
  ...Array.from({ length: count }, (_, i) =>
    meanwhile(move(`${foam}/${i + 1}`, 1.5, { opacity: 0, y: -90 }, 'quadIn')),
  ),
  wait(2.5),
  ...Array.from({ length: count }, (_, i) => hide(`${foam}/${i + 1}`)),
  silence('wash'),
];

/** One drop from the bottle. */
const drop = (...landed: Work): Work => [
  put('hairlotion/hairlotion1', { x: -10, y: 90, opacity: 255 }),
  move('hairlotion/hairlotion1', 0.5, { x: -90, y: 133 }, 'quadIn'),
  ...landed,
];

export const hairLotion: Work = [
  moveTo('hairlotion', 1, [90, 426]),
  move('hairlotion', 0.5, { angle: 120 }, 'backOut'),
  ...drop(sound('pour'), paint({ hairf1: 's1_hairq_f2' })),
  ...drop(paint({ hairf1: 's1_hairq_f3' })),
  ...drop(),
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
  moveTo('hairshampoo', 1, [156, -57]),
  sound('bubble'),
  swell('hairbubble/1', 0.3),
  ...SHAMPOO_PATH.flatMap((place, i) => [
    moveTo('hairshampoo', 0.5, place),
    sound('bubble'),
    swell(`hairbubble/${i + 2}`, 0.3),
  ]),
  hide('hairshampoo'),
  wait(1.5),
  ...rinse('hairbubble', 5),
  hide('shower'),
  changed,
  now((make) => make.setHair('s1_hairx_b', '')),
  stepDone,
];

export const dryer: Work = [
  moveTo('dryer', 1, [273, 298]),
  show('dryer/part'),
  hum('dry'),
  ...repeat(2, move('dryer', 0.5, { y: -108 }, 'sineInOut'), move('dryer', 0.5, { y: 298 }, 'sineInOut')),
  hide('dryer'),
  silence('dry'),
  now(({ personNode }) => {
    personNode.waterhair.opacity = 0;
  }),
  wait(0.5),
  // The towel comes after the talk about it: for now she enjoys her dry hair.
  stepDone,
];

export const eyePatches: Work = [
  moveTo('blinder', 0.5, [5, 165]),
  wait(2),
  hide('blinder'),
  changed,
  stepDone,
  sound('change'),
];

export const cleanser: Work = [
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
  wait(0.5),
  ...rinse('facial1', 3),
  changed,
  hide('shower'),
  stepDone,
  sound('change'),
];

export const noseStrip: Work = [
  moveTo('cleanhelt', 0.5, [5, 140]),
  put('cleanhelt/black1', { opacity: 255 }),
  wait(2),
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
    blemish(spot, 'step2', 'macne'),
  ]),
  hide('needle'),
  show('swab'),
  ...BLEMISHES.flatMap(([spot, , place]) => [moveTo('swab', 0.5, place), blemish(spot, 'step3')]),
  hide('swab'),
  changed,
  stepDone,
  sound('change'),
];

export const faceMask: Work = [
  moveTo('facialb', 0.5, [7, 111]),
  hide('facialb'),
  put('facialperson', { active: true, opacity: 0 }),
  move('facialperson', 0.5, { opacity: 255 }),
  wait(2),
  move('facialperson', 1, { opacity: 0 }),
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
  ]),
  hide('foundation'),
  show('sponge'),
  moveTo('sponge', 0.5, [-66, 101]),
  ...DABS.map((_, i) => meanwhile(move(`foundationface/${i + 1}`, 1, { opacity: 0 }))),
  ...repeat(2, moveTo('sponge', 0.5, [76, 82]), moveTo('sponge', 0.5, [-66, 101])),
  hide('sponge'),
  changed,
  stepDone,
];

/** Works the tip in under one eye. */
const conceal = (x: number): Work => [
  moveTo('concealer', 0.5, [x, 82]),
  sound('concealer'),
  ...repeat(3, move('concealer', 0.25, { x: x + (x < 0 ? 46 : 50) }), move('concealer', 0.25, { x })),
];

export const concealer: Work = [
  ...conceal(-68),
  paint({ beyel: '' }),
  ...conceal(61),
  hide('concealer'),
  changed,
  stepDone,
];

export const browRazor: Work = [
  moveTo('eyebrowk', 1, [-58, 185]),
  show('eyebrowk/part'),
  hum('shave'),
  ...repeat(2, move('eyebrowk', 1, { x: 120 }), move('eyebrowk', 1, { x: -58 })),
  changed,
  hide('eyebrowk'),
  silence('shave'),
  sound('change'),
  stepDone,
];
