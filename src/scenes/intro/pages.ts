import type { ClipTracks, Key, ParticleEffect } from '../../engine';
import { picture } from '../kit';
import { effect, page, part, person } from './stage';

const PARTY = [0xff6f91, 0xffc93c, 0x3fd0bf, 0xa88bf0, 0x6cc4ff];

const confetti: ParticleEffect = {
  pictures: ['bit_strip', 'bit_curl', 'bit_dot'],
  colours: PARTY,
  burst: 24,
  rate: 14,
  life: [2.6, 4],
  area: [760, 80],
  speed: [20, 120],
  direction: [240, 300],
  gravity: 70,
  size: [0.5, 1],
  angle: [0, 360],
  spin: [-200, 200],
  fadeIn: 0.05,
  fadeOut: 0.2,
};

const sparkles: ParticleEffect = {
  pictures: ['bit_sparkle'],
  colours: [0xffffff, 0xfff0b0, 0xffd6ec],
  rate: 12,
  life: [0.7, 1.5],
  area: [620, 900],
  size: [0.3, 1],
  endSize: 0.4,
  spin: [-60, 60],
  fadeIn: 0.4,
  isGlowing: true,
};

/** Rises around somebody who is about to change. */
const magic: ParticleEffect = {
  pictures: ['bit_sparkle', 'bit_star'],
  colours: [0xffffff, 0xffe08a, 0xff9dc0],
  rate: 26,
  life: [0.9, 1.6],
  area: [460, 620],
  speed: [120, 300],
  direction: [80, 100],
  size: [0.4, 1.1],
  endSize: 0.2,
  spin: [-120, 120],
  fadeIn: 0.2,
};

const dust: ParticleEffect = {
  pictures: ['bit_dot'],
  colours: [0xd9cdbd, 0xb9ab9d],
  rate: 9,
  life: [3, 5],
  area: [720, 900],
  speed: [5, 22],
  direction: [40, 140],
  size: [0.15, 0.45],
  fadeIn: 0.4,
  fadeOut: 0.6,
};

const rays: ParticleEffect = {
  pictures: ['bit_sparkle', 'bit_star'],
  burst: 26,
  life: [0.8, 1.5],
  speed: [260, 620],
  drag: 0.7,
  size: [0.5, 1.2],
  endSize: 0.2,
  spin: [-180, 180],
};

const hearts: ParticleEffect = {
  pictures: ['bit_heart'],
  rate: 7,
  life: [1.8, 2.8],
  area: [680, 60],
  speed: [150, 260],
  direction: [75, 105],
  size: [0.5, 1.1],
  spin: [-40, 40],
  fadeIn: 0.15,
};

/** Comes in from the side or from above, a little too far, and settles. */
const from = (axis: 'x' | 'y', distance: number, at: number, rest = 0, time = 0.55): ClipTracks => ({
  [axis]: [
    [0, rest + distance],
    [at, rest + distance],
    [at + time, rest, 'backOut'],
  ],
});

const grow = (at: number, time = 0.5, first = 0): ClipTracks => ({
  scale: [
    [0, first],
    [at, first],
    [at + time, 1, 'backOut'],
  ],
});

/** A leap for joy. */
const leap = (at: number, floor: number, height = 34): ClipTracks['y'] => [
  [0, floor],
  [at, floor],
  [at + 0.16, floor + height, 'quadOut'],
  [at + 0.32, floor, 'quadIn'],
];

const appear = (at: number, time = 0.2): ClipTracks['opacity'] => [
  [0, 0],
  [at, 0],
  [at + time, 255],
];

/** Falls into its place from above the page. */
const drop = (at: number, y: number): ClipTracks => ({
  y: [
    [0, y + 1300],
    [at, y + 1300],
    [at + 0.34, y, 'quadIn'],
    [at + 0.44, y + 30, 'quadOut'],
    [at + 0.54, y, 'quadIn'],
  ],
  scaleY: [
    [at + 0.34, 1],
    [at + 0.39, 0.9],
    [at + 0.5, 1],
  ],
});

/** Goes softly from value to value, one each `step` seconds. */
const beats = (start: number, step: number, ...values: number[]): Key[] =>
  values.map((value, i) => [start + i * step, value, 'sineInOut']);

const FLOOR = -400;
/** Seconds until the light of the show falls on the next candidate. */
const FOUND = 2.4;

/** Smaller and higher than drawn, so that the start button has room below their feet. */
const aboveStart: ClipTracks = { scale: [[0, 0.91]], y: [[0, -296]] };

/** The story that leads into the show, page by page. */
export const introPages = () => [
  // The hosts greet.
  page(
    1,
    4,
    {
      '1_mia': { ...from('x', -480, 0.15), y: leap(1, FLOOR) },
      '1_kevin': { ...from('x', 480, 0.35), y: leap(2, FLOOR) },
    },
    effect('sparkles', sparkles),
    person('1_kevin'),
    person('1_mia'),
    effect('confetti', confetti, 0, 760),
  ),
  // Somebody who has forgotten herself, in a room that looks like it. She sighs, and then the light of the show finds her.
  page(
    2,
    5,
    {
      '': {
        scale: [
          [FOUND + 0.4, 1],
          [5, 1.12, 'sineInOut'],
        ],
      },
      '2_before': {
        x: [
          [0, -330],
          [1.2, 0, 'sineOut'],
        ],
        y: leap(FOUND + 0.1, FLOOR, 46),
        opacity: appear(0, 0.5),
        angle: [...beats(0, 0.3, 0, 1.5, -1.5, 1.2, 0), ...beats(FOUND + 0.5, 0.45, 0, -3, 3, -2, 0)],
        scaleY: beats(1.3, 0.35, 1, 1.015, 0.965, 1),
      },
      beams: {
        opacity: appear(FOUND, 0.15),
        scale: [
          [FOUND, 0.4],
          [FOUND + 0.4, 1.3, 'backOut'],
        ],
        angle: [
          [0, 0],
          [5, 60],
        ],
      },
      magic: { opacity: appear(FOUND + 0.4, 0.5) },
    },
    picture('beams', 'beams', { y: 60, colour: 0xffe08a }),
    person('2_before'),
    effect('dust', dust),
    effect('magic', magic, 0, -60),
  ),
  // The same person, made over.
  page(
    3,
    3,
    {
      '3_after': { ...grow(0.1, 0.6, 0.75), opacity: appear(0.05, 0.15), y: leap(1.3, FLOOR) },
    },
    effect('sparkles', sparkles),
    person('3_after'),
    effect('rays', rays, 0, 60),
  ),
  // Furniture flies in.
  page(
    4,
    3.5,
    {
      '4_bed': drop(0.1, -440),
      '4_cabinet': {
        ...grow(0.75),
        angle: [
          [0.75, -14],
          [1.25, 0, 'backOut'],
        ],
      },
      '4_armchair': drop(1, -505),
      // Nearer to the middle than drawn: there the caption would hide it.
      '4_plant': { ...drop(1.55, -590), x: [[0, -255]] },
    },
    part('4_cabinet', -247, 50),
    part('4_bed', 174, -440),
    part('4_armchair', -214, -505),
    part('4_plant', -150, -735),
    effect('sparkles', sparkles),
  ),
  // The audience votes.
  page(
    5,
    3.4,
    {
      '5_star': { ...grow(0, 0.5, 0.85), y: leap(1, -330) },
      // Larger than drawn, so that the caption leaves enough of it.
      '5_crowd1': { scale: [[0, 1.2]], y: beats(0, 0.4, -1100, -834, -818, -834, -818, -834, -818, -834, -818) },
      '5_crowd2': { scale: [[0, 1.2]], y: beats(0.2, 0.45, -1250, -834, -812, -834, -812, -834, -812, -834) },
    },
    person('5_star', -330),
    part('5_crowd1', 0, -834),
    effect('hearts', hearts, 0, -380),
    part('5_crowd2', 0, -834),
  ),
  // The first prize.
  page(
    6,
    3.5,
    {
      '6_villa': { ...grow(0.1, 0.6, 0.3), opacity: appear(0, 0.15) },
      '6_prize': {
        ...from('y', 700, 0.9, 348),
        angle: beats(0.9, 0.5, 14, -9, 6, -3, 0),
      },
    },
    part('6_villa', 0, -350),
    part('6_prize', 0, 348),
    effect('confetti', confetti, 0, 760),
  ),
  // Our team is behind, and somebody has to lead it.
  page(
    7,
    2,
    {
      '7_team': { ...from('x', -460, 0), ...aboveStart },
      '7_rival': { ...from('x', 460, 0.2), ...aboveStart },
      '7_score': from('y', 420, 0.55, 552),
    },
    person('7_rival'),
    person('7_team'),
    part('7_score', 0, 552),
    effect('sparkles', sparkles),
  ),
];

const MAKEOVER = '帮普通人完成华丽大变身吧！';

export const captions = [
  ['你终于来了！', '我是超模米雅，他是室内设计师凯文，\n我们是你的节目搭档！'],
  [MAKEOVER],
  [MAKEOVER],
  ['挑选最合适的家具！'],
  ['赢得观众们的投票！'],
  ['获得一等奖 - 超豪华别墅！'],
  ['目前我们暂时落后，相信你一定能带领团队赢得本次比赛的最终胜利！'],
];
