import { Sprite } from '../../engine';
import { hide, hum, move, now, prop, put, repeat, show, silence, sound } from '../chapter/acts';
import { wear } from '../chapter/ChapterDress';
import { comeOut, paint, type Work } from '../chapter/ChapterMake';

const PLAIN_LIDS = {
  eyelid: 's1_eyelidq_l',
  eyelidl: 's1_eyelidq_r',
  closedL: 's1_closed_l',
  closedR: 's1_closed_r',
};

const arrive = (name: string, x: number, y: number) => [show(name), move(name, 1, { x, y }, 'quadInOut')];
/** To one side and back. */
const stroke = (name: string, seconds: number, there: object, back: object) => [
  move(name, seconds, there, 'sineInOut'),
  move(name, seconds, back, 'sineInOut'),
];

const browPencil: Work = [
  paint({ eyebrow: 's1_eyebrowq_1' }),
  ...arrive('task32', -50, 140),
  comeOut(32, 4.5),
  hum('mascara'),
  ...repeat(2, ...stroke('task32', 0.5, { x: 22 }, { x: -50 })),
  move('task32', 0.5, { x: 90 }),
  ...repeat(2, ...stroke('task32', 0.5, { x: 150 }, { x: 90 })),
  hide('task32'),
  silence('mascara'),
];

const shadowBrush: Work = [
  paint({ eyecoloul: '', eyecolour: '', ...PLAIN_LIDS }),
  ...arrive('task34', -45, 135),
  comeOut(34, 2.5),
  ...[
    [-3, 153],
    [34, 129],
    [85, 130],
    [130, 153],
    [160, 135],
  ].flatMap(([x, y]) => [sound('eyeshadow'), move('task34', 0.5, { x, y })]),
  hide('task34'),
];

const linerPen: Work = [
  paint({ eyexl: 's1_eyexq_l', eyexr: 's1_eyexq_r' }),
  ...arrive('task35', -45, 92),
  comeOut(35, 2.5),
  hum('mascara'),
  ...[
    [-15, 110],
    [25, 80],
    [80, 80],
    [120, 100],
    [155, 85],
  ].map(([x, y]) => move('task35', 0.5, { x, y })),
  hide('task35'),
  silence('mascara'),
];

const mascara: Work = [
  paint({ eyelashl: '', eyelashr: '', eyelashlb: 's1_eyelashlq_l_b', eyelashrb: 's1_eyelashlq_r_b' }),
  ...arrive('task36', -4, 140),
  comeOut(36, 2.5),
  hum('mascara'),
  ...repeat(2, ...stroke('task36', 0.25, { y: 177 }, { y: 140 })),
  move('task36', 0.5, { x: 135 }),
  ...repeat(2, ...stroke('task36', 0.25, { y: 177 }, { y: 140 })),
  hide('task36'),
  silence('mascara'),
];

const blushBrush: Work = [
  paint({ blusherl: '', blusherr: '' }),
  ...arrive('task37', -82, 48),
  comeOut(37, 4.3),
  hum('mascara'),
  ...repeat(2, ...stroke('task37', 0.5, { x: -115, y: 88 }, { x: -82, y: 48 })),
  move('task37', 0.3, { scale: 0.8, x: 92, y: 37 }),
  ...repeat(2, ...stroke('task37', 0.5, { x: 137, y: 84 }, { x: 92, y: 37 })),
  hide('task37'),
  silence('mascara'),
];

const lipstick: Work = [
  paint({ mouth: 's1_mouth_q' }),
  now((make) => {
    prop(make, 'task38').getComponent(Sprite)!.picture = `s1_lip_${make.personNode.GetChooseDict(38)}`;
  }),
  ...arrive('task38', -7, 51),
  comeOut(38, 1),
  hum('lipstick'),
  move('task38', 1, { x: 64 }, 'sineInOut'),
  hide('task38'),
  silence('lipstick'),
];

const scissors: Work = [
  paint({ hairf1: 's1_hairx_f1', hairf2_1: 's1_hairx_f2' }),
  now((make) => {
    wear(make.personNode.bodySK, { hairb: 's1_hairq_b', hairz: '' });
    make.setHair('s1_hairx_b', '');
  }),
  sound('cut'),
  ...arrive('task39', 184, 319),
  put('task39/part', { active: true }),
  move('task39', 1, { x: 195, y: -25 }),
  sound('cut'),
  move('task39', 1, { x: 184, y: 319 }),
  move('task39', 1, { x: -72, y: 378 }),
  sound('cut'),
  move('task39', 1, { x: -93, y: -30 }),
  hide('task39'),
];

/** By the tasks whose choice they put on. Lenses need no tool. */
export const makeUpTools: Record<number, Work> = {
  32: browPencil,
  34: shadowBrush,
  35: linerPen,
  36: mascara,
  37: blushBrush,
  38: lipstick,
  39: scissors,
};
