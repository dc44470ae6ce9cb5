/** Small bits for particles and lights. White ones take any tint. Drawn around 0,0. */
import { at, chip, fill, glow, heart, leaf, lin, line, oval, rad, soft, star, TONES, WHITE } from '../kit';

const sparkle = (r: number) => star(0, 0, r, 4, 0.26, 0.1);

export const bits = {
  sparkle: () => glow(0, 0, 30, WHITE, 0.55) + fill(sparkle(30), WHITE),
  dot: () => fill(oval(0, 0, 12), WHITE),
  glow: () => glow(0, 0, 32, WHITE, 1),
  ring: () => line(oval(0, 0, 25), WHITE, 4),
  strip: () => fill('M-14 -6Q-14 -9 -11 -9H11Q14 -9 14 -6V6Q14 9 11 9H-11Q-14 9 -14 6Z', WHITE),
  curl: () => line('M-24 7C-16 -16 -8 16 0 0C8 -16 16 16 24 -7', WHITE, 6),
  puff: () =>
    soft(oval(0, 4, 26, 24), '#C9A9B6', 0.5, 2) +
    fill(oval(-11, 5, 17) + oval(12, 6, 16) + oval(1, -8, 19), rad([WHITE, WHITE, '#F3DFE2'], 0.4, 0.35, 0.75)),
  heart: () =>
    fill(heart(0, 0, 26), lin([TONES.coral.light, TONES.coral.base])) + fill(oval(-12, -11, 5, 4), WHITE, 0.8),
  star: () => fill(star(0, 2, 29), lin([TONES.gold.hi, TONES.gold.light, TONES.gold.base])),
  petal: () =>
    chip('M0 -25C20 -12 17 14 0 25C-17 14 -20 -12 0 -25Z', '#FFB3C4', 1) + line('M0 -10V12', WHITE, 2.5, 0.6),
  leaf: () => leaf(0, 26, 52, 0, '#6CC79A', 0.42),
  bubble: () =>
    fill(
      oval(0, 0, 26),
      rad(
        [
          [WHITE, 0.05],
          ['#DDF4FF', 0.25, 0.7],
          ['#B9E4FF', 0.85],
        ],
        0.55,
        0.6,
        0.6,
      ),
    ) +
    line(oval(0, 0, 25), WHITE, 2.5, 0.8) +
    fill(oval(-10, -10, 7, 5), WHITE, 0.95),
  drop: () =>
    chip('M0 -26C9 -10 17 -2 17 9A17 17 0 0 1 -17 9C-17 -2 -9 -10 0 -26Z', '#7FD4FF', 1) +
    fill(oval(-6, 9, 4, 6), WHITE, 0.85),
};

/** A finger that taps. Its tip is at 0,0; `pressing` bends it a little and adds the ripple. */
export function finger(pressing: boolean): string {
  const skin = { hi: '#FFFDF8', light: '#FFF1E2', base: '#FFDFC8', dark: '#F9C4A8', deep: '#D98A72', ink: '#A9544E' };
  const parts = [
    'M-13 12Q-13 0 0 0Q13 0 13 12V64H-13Z',
    'M-42 66Q-48 54 -37 50Q-28 47 -22 57L-12 74V100L-28 92Z',
    'M-20 62H52Q60 66 58 84Q55 112 44 122H-8Q-24 112 -25 92Z',
  ];
  const knuckles = 'M13 45Q13 38 22 38Q31 39 31 46V66M31 48Q32 42 40 43Q48 45 48 52V68M48 55Q50 50 56 53Q61 57 59 70';
  const fist = 'M13 64V46Q13 37 22 38Q30 38 31 46Q33 41 40 43Q47 45 48 53Q51 50 56 53Q61 57 59 74L52 90H13Z';
  const all = parts.join('') + fist;
  const cuff = 'M-14 116H48Q53 116 53 122V138Q53 144 47 144H-13Q-19 144 -19 138V122Q-19 116 -14 116Z';
  const hand =
    soft(all + cuff, '#5A2358', 0.35, 5) +
    line(all + cuff, WHITE, 13) +
    line(all, skin.deep, 5) +
    fill(all, lin([skin.light, skin.base, skin.dark], [0, 0, 1, 1])) +
    line('M13 48V66', skin.deep, 3.5, 0.8) +
    line(knuckles, skin.deep, 3.5, 0.8) +
    line('M-5 12V50', WHITE, 6, 0.8) +
    chip(cuff, TONES.mint.base) +
    line('M-12 130H46', WHITE, 3, 0.8, 'stroke-dasharray="7 7"');
  const ripple = line(oval(0, 4, 24, 20), WHITE, 6, 0.95) + line(oval(0, 4, 38, 32), WHITE, 4, 0.55);
  return (pressing ? ripple : '') + at(0, 0, hand, pressing ? 0.92 : 1, -24);
}
