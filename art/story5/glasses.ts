/** Glasses for calmer eyes: flatter lenses that sit close under the brows. */
import { blur, brush, clay, clip, curve, fill, linAt, line, mix, oval, pair } from '../kit';
import { onSide } from '../person/figure';
import type { Side } from '../person/measures';
import { points } from '../person/points';

const PANTO = '10,143! 16,134 40,131 66,133 72,143 70,163 58,178 38,181 19,176 11,161';
const SQUARE = '9,139 14,134 40,132 68,133 74,138 73,164 66,176 38,178 17,175 10,164';
const WIDE = '9,142 13,134 38,130 66,131 76,139 74,160 62,177 38,180 19,177 10,163';

interface Frame {
  shape: string;
  width: number;
  rim: string;
  light: string;
  dark: string;
  opacity?: number;
  extra?(lens: string, side: Side): string;
}
const FRAMES = {
  /** Mended twice, cracked once more. */
  cracked: {
    shape: SQUARE,
    width: 7.5,
    rim: '#6B5A60',
    light: '#A8959A',
    dark: '#43343E',
    extra: (lens, side) =>
      side > 0
        ? clip(
            lens,
            line(
              'M52 128L46 146L58 152L44 166L50 182M46 146L30 142L18 150M58 152L74 148M44 166L28 172',
              '#FFFFFF',
              1.9,
              0.95,
            ) + fill('M52 128L46 146L58 152L74 148V128Z', '#FFFFFF', 0.2),
          )
        : '',
  },
  gold: { shape: PANTO, width: 3.8, rim: '#DFA33A', light: '#FFE9A6', dark: '#A56A22' },
  clear: { shape: WIDE, width: 7.4, rim: '#DCEBF2', light: '#FFFFFF', dark: '#8FB0C4', opacity: 0.78 },
  tortoise: { shape: SQUARE, width: 7.6, rim: '#A4592B', light: '#E9A35A', dark: '#5C2E1E' },
} satisfies Record<string, Frame>;
export type ManGlasses = keyof typeof FRAMES;

export function manGlasses(name: ManGlasses): string {
  const { shape, width, rim, light, dark, opacity = 1, extra }: Frame = FRAMES[name];
  const glass = linAt(
    [
      ['#FFFFFF', 0.12],
      ['#FFFFFF', 0],
    ],
    0,
    130,
    0,
    180,
  );
  const one = (side: Side) => {
    const lens = curve(onSide(shape, side));
    const gleam = clip(
      lens,
      fill(
        `M${side * 39 - 18} 185L${side * 39} 122H${side * 39 + 10}L${side * 39 - 8} 185ZM${side * 39 - 4} 185L${side * 39 + 14} 122H${side * 39 + 17}L${side * 39 - 1} 185Z`,
        '#FFFFFF',
        0.11,
      ),
    );
    const temple = brush(onSide('71,145 82,142 95,146', side), width * 0.95, dark, opacity, { w0: 1, w1: 0.8 });
    const spotted = name === 'tortoise' ? tortoise(lens, width, side) : '';
    return (
      `<g transform="translate(2 5)">${blur(line(lens, '#8A4434', width), 2, 0.38)}</g>` +
      fill(lens, glass) +
      gleam +
      temple +
      line(lens, dark, width, opacity) +
      `<g transform="translate(-.4 -.7)">${line(lens, rim, width * 0.66, opacity)}</g>` +
      spotted +
      `<g transform="translate(-.7 -${(width * 0.24).toFixed(1)})">${line(lens, light, width * 0.2, 0.95)}</g>` +
      (extra?.(lens, side) ?? '')
    );
  };
  const bridge =
    brush(points('-11,146 0,141 11,146'), width * 1.05, dark, opacity, { w0: 1, w1: 1 }) +
    brush(points('-11,145.2 0,140.2 11,145.2'), width * 0.6, rim, opacity, { w0: 1, w1: 1 });
  const tape =
    name === 'cracked'
      ? clay(curve(points('-10,138 0,134 10,138 11,152 0,149 -11,152')), '#FFC9A6', { depth: 2.5 }) +
        fill(oval(-4, 143, 1) + oval(0, 142, 1) + oval(4, 143, 1), mix('#FFC9A6', '#A0503F', 0.6))
      : '';
  return pair(one) + bridge + tape;
}

/** Dark and amber flecks, drawn as dashes along the rim. */
const tortoise = (lens: string, width: number, side: Side) =>
  line(lens, '#512818', width * 0.62, 0.8, `stroke-dasharray="7 13 11 9 4 15" stroke-dashoffset="${side * 5}"`) +
  line(lens, '#F0AC58', width * 0.42, 0.75, `stroke-dasharray="4 17 6 21" stroke-dashoffset="${side * 9}"`);
