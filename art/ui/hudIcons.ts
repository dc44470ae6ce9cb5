/** Signs of the scenes' buttons, 100 x 100 units around 0,0. */
import {
  at,
  bow,
  box,
  chip,
  clay,
  clip,
  fill,
  glint,
  lin,
  line,
  oval,
  pair,
  poly,
  rad,
  star,
  TONES,
  type ToneName,
  WHITE,
} from '../kit';
import { glyph } from './glyphs';
import { currency, HEART, solid } from './icons';

const PAPER = { hi: '#FFFFFF', light: '#FFFDF8', base: '#FFF3E6', dark: '#FBE4D5', deep: '#E3AE9C', ink: '#B9776A' };
const page = (d: string) => clay(d, PAPER, { depth: 3 });
const smallHeart = (x: number, y: number, scale: number, tone: ToneName = 'coral') =>
  at(x, y, fill(HEART, lin([TONES[tone].light, TONES[tone].deep])), scale);

function settings(): string {
  const teeth = Array.from({ length: 8 }, (_, i) => at(0, 0, solid(box(-9, -47, 18, 24, 7), 'lavender', 4), 1, i * 45));
  return (
    teeth.join('') +
    solid(oval(0, 0, 33), 'lavender', 6) +
    chip(oval(0, 0, 15), '#FFF4EA') +
    line(oval(0, 0, 15), TONES.lavender.deep, 4)
  );
}

function calendar(): string {
  const cells = [-18, 0, 18].flatMap((x) => [4, 21].map((y) => box(x - 6, y - 6, 12, 12, 4)));
  return (
    solid(box(-38, -34, 76, 76, 15), 'coral', 5) +
    page(box(-31, -13, 62, 48, 8)) +
    fill(cells.join(''), '#F3CFC3') +
    smallHeart(18, 21, 0.2) +
    line('M-20 1l4 5l8 -9M-20 18l4 5l8 -9', TONES.mint.base, 5) +
    pair((s) => line(`M${s * 18} -43V-28`, '#8766CB', 9) + line(`M${s * 18} -43V-28`, '#CDB7FB', 5))
  );
}

/** An open album with a little portrait. */
function handbook(): string {
  const leaf = (s: -1 | 1) => page(`M0 -24Q${s * 18} -36 ${s * 40} -28V24Q${s * 18} 18 0 30Z`);
  return (
    solid(box(-46, -28, 92, 64, 12), 'mint', 5) +
    pair(leaf) +
    line('M0 -23V29', '#E3AE9C', 3) +
    chip(box(-32, -18, 22, 26, 5), '#FFB3C4') +
    smallHeart(-21, -5, 0.17) +
    line('M-31 16H-13', '#E9C3B4', 4.5) +
    line('M12 -15H31M12 -3H31M12 9H25', '#E9C3B4', 4.5) +
    fill('M17 -32H31V-2L24 -9L17 -2Z', lin([TONES.gold.light, TONES.gold.deep]))
  );
}

const envelope = (tone: ToneName) =>
  solid(box(-43, -29, 86, 62, 12), tone, 5) +
  line('M-36 25L-10 4M36 25L10 4', TONES[tone].deep, 4, 0.5) +
  clip(box(-43, -29, 86, 62, 12), clay('M-46 -34H46L6 9Q0 15 -6 9Z', TONES[tone], { depth: 4 }));

const letters = () => envelope('lavender') + at(0, 6, solid(HEART, 'coral', 6), 0.42);
const friends = () =>
  at(0, 4, envelope('coral')) +
  at(-15, -22, solid(HEART, 'gold', 6), 0.46, -12) +
  at(19, -24, solid(HEART, 'cream', 6), 0.4, 12);

function photo(): string {
  return (
    solid(box(-17, -38, 34, 24, 8), 'coral', 3) +
    solid(box(-44, -28, 88, 64, 16), 'coral', 6) +
    fill('M-43 -4H43V14H-43Z', '#FFF4EA') +
    fill(oval(0, 5, 25), WHITE) +
    fill(oval(0, 5, 20), lin(['#7B5BB8', '#4A3277'])) +
    fill(oval(0, 5, 12), rad(['#7FD4FF', '#3D6FC4'], 0.35, 0.3, 0.8)) +
    fill(oval(-7, -3, 5, 4), WHITE, 0.95) +
    fill(oval(30, -15, 5), '#FFE27A')
  );
}

function record(): string {
  return (
    at(
      34,
      2,
      solid(
        poly(
          [
            [-10, -6],
            [14, -20],
            [14, 20],
            [-10, 6],
          ],
          5,
        ),
        'gold',
        4,
      ),
    ) +
    solid(box(-44, -27, 66, 56, 16), 'lavender', 6) +
    fill(oval(-11, 1, 17), WHITE) +
    fill(oval(-11, 1, 11.5), rad(['#FF8C8C', '#EF3350'], 0.35, 0.3, 0.8))
  );
}

function share(): string {
  const arrow =
    'M-40 26C-38 -6 -16 -20 8 -20V-36Q9 -43 15 -38L42 -12Q46 -8 42 -4L15 22Q9 27 8 20V4C-10 4 -24 10 -33 28Q-39 33 -40 26Z';
  return solid(arrow, 'mint', 6) + line('M-30 8Q-18 -11 8 -12', WHITE, 5, 0.7);
}

const SHIELD = 'M0 -46Q18 -33 38 -33Q42 22 0 46Q-42 22 -38 -33Q-18 -33 0 -46Z';
const privacy = () =>
  solid(SHIELD, 'mint', 6) + at(0, 1, glyph.check(TONES.mint.ink), 1.35) + at(0, -2, glyph.check(WHITE), 1.35);

function desktop(): string {
  const apps = [
    [-12, -20, 'coral'],
    [12, -20, 'gold'],
    [-12, 4, 'mint'],
  ] as const;
  return (
    solid(box(-28, -46, 56, 90, 14), 'lavender', 5) +
    page(box(-22, -36, 44, 66, 7)) +
    apps.map(([x, y, tone]) => chip(box(x - 8, y - 8, 16, 16, 5), TONES[tone].base)).join('') +
    fill(oval(0, 37, 4), WHITE) +
    at(22, 22, solid(oval(0, 0, 20), 'mint', 4) + glyph.plus(WHITE))
  );
}

const DARK_FUR = '#4A2B3A';

/** The face of the cat: as ever, after a win and after a loss. */
const catFaces = {
  calm: () =>
    pair((s) => fill(oval(s * 18, 4, 6.5, 8.5), DARK_FUR) + fill(oval(s * 18 - 2, 1, 2.6), WHITE)) +
    line('M0 18Q-1 25 -8 23M0 18Q1 25 8 23', '#8A4A3A', 3),
  won: () =>
    pair((s) => line(`M${s * 18 - 8} 7Q${s * 18} -8 ${s * 18 + 8} 7`, DARK_FUR, 5)) +
    fill('M-10 20Q0 23 10 20Q10 34 0 34Q-10 34 -10 20Z', '#8A3A4A') +
    fill(oval(0, 30.5, 5.5, 3), '#FF8FA0'),
  lost: () =>
    pair(
      (s) =>
        fill(oval(s * 18, 5, 8, 9.5), DARK_FUR) +
        fill(oval(s * 18 - 2, 1, 3.4), WHITE) +
        fill(oval(s * 18 + 2.5, 8.5, 2), WHITE) +
        line(`M${s * 11} -13Q${s * 17} -12 ${s * 26} -6`, '#B8642A', 3.5) +
        fill(`M${s * 24} 13Q${s * 32} 24 ${s * 24} 27Q${s * 16} 24 ${s * 24} 13Z`, '#6FC8F5') +
        fill(oval(s * 24 - 2, 21, 1.8, 2.6), WHITE, 0.9),
    ) + line('M-7 28Q0 20 7 28', '#8A4A3A', 3.5),
};

/** The cat of the tile challenge. */
export function cat(mood: keyof typeof catFaces = 'calm'): string {
  const head =
    'M-40 -40Q-36 -46 -30 -42L-13 -28Q0 -32 13 -28L30 -42Q36 -46 40 -40Q46 -16 43 4C41 30 20 40 0 40C-20 40 -41 30 -43 4Q-46 -16 -40 -40Z';
  const fur = { hi: '#FFF1D8', light: '#FFD79A', base: '#FFBC66', dark: '#F7A44C', deep: '#DA7B2C', ink: '#9A4E0C' };
  return (
    line(head, fur.deep, 7) +
    clay(head, fur, {
      depth: 6,
      inside:
        fill('M-7 -34H7L4 -12Q0 -8 -4 -12ZM-50 -2L-30 2L-50 10ZM50 -2L30 2L50 10Z', '#E98E3C') +
        fill(oval(0, 26, 25, 20), '#FFF6E9'),
    }) +
    pair(
      (s) =>
        fill(`M${s * 35} -32L${s * 33} -14L${s * 20} -24Z`, '#FF9FA8') + fill(oval(s * 29, 17, 6, 4), '#FF8C8C', 0.55),
    ) +
    fill('M-5 12H5Q6 13 5 14L1 18Q0 19 -1 18L-5 14Q-6 13 -5 12Z', '#E5607A') +
    catFaces[mood]()
  );
}

const awning = [-3, -2, -1, 0, 1, 2, 3];
function shop(): string {
  return (
    solid(box(-37, -14, 74, 56, 9), 'cream', 5) +
    chip(box(-27, 4, 24, 38, 6), '#8766CB') +
    chip(box(4, 4, 25, 22, 6), '#7FD4FF') +
    clip(
      'M-46 -14L-37 -44H37L46 -14V-4H-46Z',
      awning
        .map((i) =>
          clay(
            `M${i * 13 - 6.5} -50H${i * 13 + 6.5}V-14Q${i * 13 + 6.5} -4 ${i * 13} -4Q${i * 13 - 6.5} -4 ${i * 13 - 6.5} -14Z`,
            i % 2 ? TONES.coral : TONES.cream,
            { depth: 2 },
          ),
        )
        .join(''),
    ) +
    line('M-37 -44H37L46 -14', TONES.coral.deep, 4) +
    line('M-37 -44L-46 -14', TONES.coral.deep, 4)
  );
}

/** On the scenes' large buttons only, as `merge`. */
export function task(): string {
  const ticks = [-12, 6].map((y) => line(`M-19 ${y}l5 5l9 -10`, TONES.mint.base, 5.5)).join('');
  return (
    solid(box(-36, -40, 72, 86, 14), 'gold', 5) +
    page(box(-27, -29, 54, 66, 8)) +
    clay(box(-18, -49, 36, 20, 9), TONES.lavender, { depth: 4 }) +
    ticks +
    line(oval(-13, 24, 5), '#E3AE9C', 3.5) +
    line('M4 -12H18M4 6H18M4 24H18', '#D9A9B8', 6)
  );
}

const missions = () => task() + at(26, 28, currency.star(), 0.5);

const sparkleShape = (r: number) => star(0, 0, r, 4, 0.34, 0.16);
export function merge(): string {
  const block = (s: -1 | 1, tone: ToneName, turn: number) =>
    at(s * 21, s * 7 + 6, solid(box(-26, -26, 52, 52, 15), tone, 6), 1, turn);
  return (
    block(-1, 'coral', -12) +
    block(1, 'gold', 10) +
    at(2, -30, line(sparkleShape(25), TONES.mint.deep, 6) + fill(sparkleShape(25), WHITE))
  );
}

function grid(): string {
  const cells: [number, number, ToneName][] = [
    [-1, -1, 'coral'],
    [0, -1, 'coral'],
    [0, 0, 'coral'],
    [-1, 1, 'mint'],
    [0, 1, 'mint'],
    [1, 1, 'mint'],
    [1, -1, 'gold'],
  ];
  return cells.map(([x, y, tone]) => at(x * 30, y * 30, solid(box(-13.5, -13.5, 27, 27, 8), tone, 4))).join('');
}

/** The game's own house: back to the story. */
function house(): string {
  return (
    solid(box(24, -40, 13, 24, 4), 'coral', 2) +
    solid('M-33 -6H33V36Q33 42 27 42H-27Q-33 42 -33 36Z', 'cream', 5) +
    solid('M-4 -45Q0 -48 4 -45L45 -10Q50 -4 43 -2H-43Q-50 -4 -45 -10Z', 'coral', 6) +
    chip('M-9 42V20Q-9 10 0 10Q9 10 9 20V42Z', '#C98A58') +
    pair((s) => chip(box(s * 21 - 6, 10, 12, 13, 4), '#7FD4FF')) +
    smallHeart(0, -18, 0.22, 'gold')
  );
}

const gift = () =>
  solid(box(-34, -12, 68, 54, 9), 'coral', 6) +
  chip(box(-8, -12, 16, 54, 2), TONES.gold.base) +
  solid(box(-41, -22, 82, 21, 8), 'coral', 4) +
  chip(box(-9, -22, 18, 21, 2), TONES.gold.base) +
  bow(0, -28, 1.15, TONES.gold.base);

const hammer = () =>
  at(
    0,
    0,
    solid(box(-7, -22, 14, 68, 7), 'gold', 3) +
      solid(box(-34, -42, 68, 34, 13), 'coral', 6) +
      pair((s) => solid(box(s * 31 - 8, -46, 16, 42, 7), 'cream', 3)),
    1,
    35,
  );

function bomb(): string {
  const dark = { hi: '#D9C6F5', light: '#8D6FC0', base: '#6B4A9E', dark: '#5B3B8B', deep: '#432A6C', ink: '#2F1B50' };
  return (
    line('M18 -26Q26 -46 40 -40', '#C98A58', 7) +
    line(oval(-5, 10, 34), dark.deep, 6) +
    clay(oval(-5, 10, 34), dark, { depth: 7 }) +
    at(16, -24, clay(box(-12, -8, 24, 14, 5), TONES.gold, { depth: 3 }), 1, 35) +
    at(41, -39, fill(sparkleShape(17), '#FF8A4C') + fill(sparkleShape(10), '#FFE27A')) +
    glint(-20, -5, 1.1)
  );
}

function notice(): string {
  const horn = 'M-6 -17L28 -38Q35 -41 35 -33V33Q35 41 28 38L-6 17Z';
  const body =
    solid(box(-24, 8, 17, 36, 7), 'gold', 3) +
    solid(horn, 'coral', 6) +
    solid(box(-38, -19, 36, 38, 12), 'cream', 5) +
    solid(box(31, -43, 13, 86, 6.5), 'gold', 3);
  return at(-2, 0, body, 1, -14);
}
const giftCode = () =>
  solid('M-46 -24H46V-9A10 10 0 0 0 46 11V26H-46V11A10 10 0 0 0 -46 -9Z', 'gold', 5) +
  line('M14 -17V20', TONES.gold.ink, 4, 0.45, 'stroke-dasharray="5 8"') +
  at(-14, 1, solid(HEART, 'coral', 5), 0.42) +
  smallHeart(31, 1, 0.15, 'cream');

function people(): string {
  const bust = (tone: ToneName, hair: string) =>
    solid('M-25 42Q-24 12 0 12Q24 12 25 42Z', tone, 5) +
    chip(oval(0, -11, 21, 20), hair) +
    chip(oval(0, -5, 15.5, 16), '#FFD6BE', 1) +
    chip('M-17 -6Q-18 -27 0 -28Q18 -27 17 -6Q4 -9 1 -18Q-5 -9 -17 -6Z', hair, 0.5) +
    fill(oval(-6, -2, 1.9, 2.4) + oval(6, -2, 1.9, 2.4), '#4A2B3A') +
    line('M-3 5Q0 7.5 3 5', '#C0505E', 2);
  return at(20, -3, bust('mint', '#5A3A44')) + at(-19, 3, bust('coral', '#A94F31'));
}
const backpack = () =>
  solid('M-20 -30Q-20 -47 0 -47Q20 -47 20 -30', 'gold', 3) +
  solid('M-36 -4Q-36 -36 0 -36Q36 -36 36 -4V30Q36 43 24 43H-24Q-36 43 -36 30Z', 'gold', 6) +
  solid(box(-25, 4, 50, 30, 10), 'coral', 4) +
  line('M-18 12H18', WHITE, 3.5, 0.8, 'stroke-dasharray="6 7"') +
  smallHeart(0, 23, 0.17, 'cream');

export const hud = {
  settings,
  calendar,
  handbook,
  letters,
  friends,
  photo,
  record,
  share,
  privacy,
  desktop,
  cat,
  shop,
  missions,
  grid,
  house,
  gift,
  hammer,
  bomb,
  notice,
  gift_code: giftCode,
  people,
  backpack,
};
