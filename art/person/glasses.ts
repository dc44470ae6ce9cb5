import { blur, brush, C, clay, clip, curve, fill, linAt, line, oval, pair, ramp, soft } from '../kit';
import { onSide } from './figure';
import type { Side } from './measures';
import { points } from './points';

interface Frame {
  colour: string;
  width: number;
  lens(side: Side): string;
  /** Tint of the glass from top to bottom with its opacities. */
  tint: [top: string, topOpacity: number, bottom: string, bottomOpacity: number];
  extra?: string;
}

const tape =
  clay(curve(points('-10,140 0,136 10,140 11,152 0,149 -11,152')), '#F3EADB', { depth: 3 }) +
  brush(points('-4,139 -5,145 -5,150'), 1.2, '#C9B8A4', 0.8, { w0: 1, w1: 1 }) +
  brush(points('4,139 5,145 5,150'), 1.2, '#C9B8A4', 0.8, { w0: 1, w1: 1 });

const FRAMES = {
  /** Heavy, smeared and mended with tape. */
  taped: {
    colour: '#6A5048',
    width: 8.5,
    lens: (side) => curve(onSide('9,140 14,130 40,127 68,130 74,140 73,166 64,180 38,183 16,178 9,164', side)),
    tint: ['#FFFFFF', 0.26, '#FFFFFF', 0.03],
    extra: tape + pair((side) => soft(oval(side * 39 + 12, 170, 12, 6), '#D8C9B4', 0.45, 3)),
  },
  round: {
    colour: '#E5A52A',
    width: 3,
    lens: (side) => oval(side * 39, 155, 30, 28),
    tint: ['#FFFFFF', 0.14, '#FFFFFF', 0.02],
    extra: pair((side) => clay(oval(side * 69, 147, 2.6), '#FFF6F0', { depth: 1 })),
  },
  cat: {
    colour: C.coral,
    width: 5.2,
    lens: (side) => curve(onSide('10,146 16,133 44,131 75,124 73,150 60,174 36,178 16,168', side)),
    tint: ['#FFD6DF', 0.2, '#FFFFFF', 0.04],
    extra: pair((side) =>
      [0, 1, 2].map((i) => fill(oval(side * (70 - i * 6), 130 + i * 1.8, 1.5), '#FFF3D0')).join(''),
    ),
  },
  hearts: {
    colour: '#A98BE8',
    width: 4.6,
    lens: (side) => curve(onSide('39,138! 52,129 66,138 62,160 39,181! 17,160 12,138 26,129', side)),
    tint: ['#B58CF2', 0.4, '#FFB6CE', 0.14],
  },
} satisfies Record<string, Frame>;

/** What reaches back to the ears: hair lies over it. */
export function temples(name: keyof typeof FRAMES): string {
  const { colour, width }: Frame = FRAMES[name];
  return pair((side) => brush(onSide('71,146 82,143 92,147', side), width, ramp(colour).dark, 1, { w0: 1, w1: 0.8 }));
}

/** Rims, bridge and glass. */
export function lenses(name: keyof typeof FRAMES): string {
  const { colour, width, lens, tint, extra = '' }: Frame = FRAMES[name];
  const tone = ramp(colour);
  const side = (s: Side) => {
    const d = lens(s);
    const glass = linAt(
      [
        [tint[0], tint[1]],
        [tint[2], tint[3]],
      ],
      0,
      128,
      0,
      182,
    );
    const gleam = clip(
      d,
      fill(`M${s * 39 - 16} 185L${s * 39 + 2} 120L${s * 39 + 13} 120L${s * 39 - 5} 185Z`, '#FFFFFF', 0.18),
    );
    const rim =
      line(d, tone.dark, width) +
      `<g transform="translate(-.4 -.7)">${line(d, tone.base, width * 0.62)}</g><g transform="translate(-.6 -${(width * 0.22).toFixed(1)})">${line(d, tone.light, width * 0.18, 0.9)}</g>`;
    return `<g transform="translate(2 5)">${blur(line(d, '#A5483F', width), 2, 0.4)}</g>${fill(d, glass)}${gleam}${rim}`;
  };
  return pair(side) + brush(points('-11,148 0,143 11,148'), width, tone.base, 1, { w0: 1, w1: 1 }) + extra;
}

export const glasses = (name: keyof typeof FRAMES) => temples(name) + lenses(name);
