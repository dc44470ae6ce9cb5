/**
 * Pens, brushes and other tools of the make-up table. Each is drawn around 0,0 and leans to the right like in a hand;
 * `tip` is where its working end lies.
 */
import {
  at,
  box,
  chip,
  clay,
  fill,
  glint,
  heart,
  line,
  num,
  oval,
  pair,
  poly,
  TONES,
  type ToneName,
  WHITE,
} from '../kit';
import { solidPart } from './careTools';

type Tip = readonly [x: number, y: number];

/** Turns an upright tool, whose working end is at 0,0 and which reaches down, so that its end lies at the tip. */
export const leaning = ([x, y]: Tip, tool: string) => at(x, y, tool, 1, num((Math.atan2(x, -y) * 180) / Math.PI));

export const handle = (from: number, length: number, tone: ToneName, width = 18) =>
  solidPart(box(-width / 2, from, width, length, width / 2), TONES[tone], 4) +
  line(`M${-width * 0.2} ${from + 14}v${length * 0.45}`, WHITE, 3.5, 0.7);
export const ferrule = (from: number, length: number, width: number) =>
  solidPart(box(-width / 2, from, width, length, 3), TONES.gold, 3);

export const browPencil = () =>
  leaning(
    [-48, -86],
    solidPart('M0 0Q2 -1 4 4L12 34H-12L-4 4Q-2 -1 0 0Z', '#F0C597', 3) +
      fill('M0 0Q2 -1 4 4L6.5 13H-6.5L-4 4Q-2 -1 0 0Z', '#6B3D33') +
      handle(30, 122, 'coral', 24) +
      ferrule(122, 12, 25),
  );

export const linerPen = () =>
  leaning(
    [-52, -82],
    fill('M0 0Q6 10 5 24H-5Q-6 10 0 0Z', '#43304E') +
      ferrule(21, 14, 17) +
      handle(33, 128, 'lavender', 23) +
      line('M-11 118H11', WHITE, 4, 0.7),
  );

export const bristles = (w: number, h: number) =>
  `M0 0C${w * 0.5} ${h * 0.1} ${w * 0.62} ${h * 0.5} ${w * 0.36} ${h}H${-w * 0.36}C${-w * 0.62} ${h * 0.5} ${-w * 0.5} ${h * 0.1} 0 0Z`;
const hairs = (w: number, h: number, colour: string) =>
  [-0.3, -0.15, 0, 0.15, 0.3]
    .map((k) =>
      line(
        `M${num(w * k)} ${num(h * 0.25)}Q${num(w * k * 1.4)} ${num(h * 0.6)} ${num(w * k * 0.8)} ${num(h * 0.95)}`,
        colour,
        2,
        0.4,
      ),
    )
    .join('');

export const shadowBrush = () =>
  leaning(
    [-55, -48],
    solidPart(bristles(28, 42), '#8A5A6B', 4, hairs(28, 42, '#5A3040') + fill(oval(0, 4, 20, 14), '#E6A0E0', 0.9)) +
      ferrule(40, 28, 19) +
      handle(66, 96, 'mint', 20),
  );

export const blushBrush = () =>
  leaning(
    [-14, -56],
    solidPart(bristles(74, 78), '#F7D9C4', 8, hairs(74, 78, '#D79C86') + fill(oval(0, 4, 50, 25), '#FF8FA6', 0.85)) +
      ferrule(75, 26, 46) +
      handle(98, 84, 'coral', 34),
  );

export function mascara(): string {
  const rows = Array.from({ length: 9 }, (_, i) =>
    line(`M${-8 + Math.abs(i - 4) * 0.7} ${5 + i * 6}L${8 - Math.abs(i - 4) * 0.7} ${2 + i * 6}`, '#3C2C46', 4),
  );
  return leaning(
    [-58, -20],
    line('M0 4V78', '#8F86A6', 5) + rows.join('') + handle(74, 96, 'lavender', 27) + ferrule(74, 13, 28),
  );
}

export const concealer = () =>
  leaning(
    [-17, -48],
    solidPart('M0 0Q9 4 8 20Q7 32 0 32Q-7 32 -8 20Q-9 4 0 0Z', '#F3B78F', 3) +
      line('M0 30V52', '#E3AE9C', 6) +
      ferrule(48, 12, 30) +
      handle(56, 92, 'mint', 32),
  );

export const browRazor = () =>
  leaning(
    [-26, -42],
    solidPart('M-7 -8Q-7 -14 0 -14H6V52H-7Z', '#EDE9F8', 2) +
      line('M-5 -8V46', '#8F86A6', 3) +
      line('M-9 -6v5M-9 5v5M-9 16v5M-9 27v5M-9 38v5', '#8F86A6', 2.5) +
      handle(44, 108, 'coral', 21) +
      fill(heart(0, 92, 7), '#FFF6EC'),
  );

/** `open` is half the angle between the blades, in degrees. */
export function scissors(open = 15): string {
  const blade = (side: number) =>
    at(
      0,
      0,
      `<g transform="scale(${side} 1)">${solidPart('M-7 10L-5 -84Q-3 -96 3 -84L10 6Z', '#EDE9F8', 3)}${line('M-1 -74L2 2', WHITE, 3, 0.9)}</g>`,
      1,
      side * open,
    );
  const grip = (side: -1 | 1) => {
    const reach = 16 + open;
    const ring = oval(side * reach, 58, 24, 30);
    return (
      line(`M0 8L${side * (reach - 13)} 36`, TONES.coral.deep, 18) +
      line(`M0 8L${side * (reach - 13)} 36`, TONES.coral.base, 13) +
      line(ring, TONES.coral.deep, 17) +
      line(ring, TONES.coral.base, 12) +
      at(-2, -2, line(ring, TONES.coral.hi, 3, 0.8))
    );
  };
  return at(0, 0, blade(-1) + blade(1) + pair(grip) + chip(oval(0, 8, 8), TONES.gold.base), 1, -35);
}

/** A case with two coloured lenses. */
export function lenses(): string {
  const cup = (side: -1 | 1) =>
    solidPart(oval(side * 38, 8, 36), side < 0 ? TONES.coral : TONES.mint, 6) +
    fill(oval(side * 38, 8, 26), '#EAFBFF') +
    clay(oval(side * 38, 8, 20), side < 0 ? '#8C68D8' : '#2FA59B', { depth: 4 }) +
    fill(oval(side * 38, 8, 8), '#FFFFFF', 0.8) +
    glint(side * 38 - 8, -2, 0.5);
  return solidPart(box(-20, -8, 40, 30, 8), TONES.cream, 3) + pair(cup);
}

/** A palette of four colours with a mirror. */
export function palette(colours: readonly string[]): string {
  return (
    solidPart(
      poly([
        [-52, -64, 16],
        [52, -64, 16],
        [56, -4, 6],
        [-56, -4, 6],
      ]),
      TONES.lavender,
      5,
    ) +
    solidPart(
      poly([
        [-40, -54, 10],
        [40, -54, 10],
        [43, -12, 5],
        [-43, -12, 5],
      ]),
      '#D8F3FB',
      4,
    ) +
    line('M-24 -22L-2 -46M-8 -22L6 -37', WHITE, 5, 0.8) +
    solidPart(box(-60, -6, 120, 62, 14), TONES.lavender, 6) +
    colours
      .map((colour, i) =>
        clay(box(-50 + (i * 100) / colours.length, 6, 100 / colours.length - 5, 36, 8), colour, { depth: 3 }),
      )
      .join('')
  );
}
