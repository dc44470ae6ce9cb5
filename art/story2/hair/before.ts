/** What her hair is before the cut: flat under a hat, wet, and wrapped in the front page. */
import { at, blur, brush, clay, curve, fill, mix, oval, ramp, soft } from '../../kit';
import type { Hairstyle } from '../../person/hair';
import { points } from '../../person/points';
import { ringlets } from '../../person/ringlets';
import { newsprint } from '../print';
import { bothSides, cast, curls, type Fall, scalp } from './parts';

export const DULL = '#76584A';
/** What lies behind the face, with a gap for the neck. */
const sides = (colour: string, list: readonly Fall[]) => {
  const shade = mix(colour, ramp(colour).deep, 0.4);
  return fill(oval(0, 148, 90, 72), ramp(colour).deep) + ringlets(bothSides(list), ramp(shade), 0.15);
};

/** Three days without a wash, under a hat. */
export const flat: Hairstyle = {
  middle: (colour = DULL) =>
    sides(colour, [
      ['70,120 104,180 116,226 104,268', 32],
      ['64,150 84,210 88,244 78,280', 30],
      ['50,150 68,206 71,242 56,282', 48],
    ]),
  front(colour = DULL) {
    return (
      cast(curve(points('-84,104 -60,74 -20,62 24,62 62,76 86,106 84,122 56,92 20,80 -20,80 -58,92 -84,122'))) +
      scalp(colour, '-92,136 -96,96 -72,54 -40,34 0,28 40,34 72,54 96,96 92,136! 82,102 54,74 0,58 -54,74 -82,102') +
      ringlets(
        bothSides([
          ['4,46 58,54 90,92 106,134 100,182 112,226', 31],
          ['4,42 50,52 80,84 94,126 90,164 96,198', 28],
          ['4,32 32,48 56,72 74,102 80,136', 22],
        ]),
        ramp(colour),
        0.25,
      ) +
      ringlets(curls([['-2,30 -14,52 -30,70 -26,96', 19]]), ramp(colour), 0.25)
    );
  },
};

/** The same without the hat, which has left its ring; it is also how she sits under the shower. */
export const pressed: Hairstyle = {
  back(colour = DULL) {
    const shade = mix(colour, ramp(colour).deep, 0.45);
    return (
      fill(oval(0, 176, 104, 104), ramp(colour).deep) +
      ringlets(
        bothSides([
          ['50,120 96,210 112,286 98,350', 37],
          ['26,160 58,250 72,310 58,364', 36],
          ['4,170 20,260 28,320 18,366', 36],
        ]),
        ramp(shade),
        0.25,
      )
    );
  },
  front(colour = DULL) {
    const tone = ramp(colour);
    const ring = points('-93,88 -66,56 -30,38 0,34 30,38 66,56 93,88');
    const crown = curve(points('-92,92 -84,44 -52,14 0,4 52,14 84,44 92,92 62,66 0,52 -62,66'));
    const lines = ['-8,8 -50,24 -78,64', '-4,8 -24,22 -44,50', '4,8 30,24 48,52', '8,8 54,26 80,66'];
    return (
      cast(curve(points('-84,110 -60,80 -20,68 24,68 62,82 86,112 84,128 56,98 20,86 -20,86 -58,98 -84,128'))) +
      scalp(colour, '-92,140 -99,92 -84,40 -50,12 0,3 50,12 84,40 99,92 92,140! 84,108 56,78 0,62 -56,78 -84,108') +
      ringlets(
        bothSides([
          ['40,52 88,70 112,116 118,170 108,214 122,262', 35],
          ['30,56 74,78 98,122 100,172 92,214 102,250', 31],
          ['6,48 44,64 74,92 88,128 86,162', 26],
        ]),
        ramp(colour),
        0.45,
      ) +
      clay(crown, colour, {
        depth: 9,
        light: 0.3,
        inside: lines.map((path, i) => brush(points(path), 5, i % 2 ? tone.light : tone.deep, 0.5)).join(''),
      }) +
      blur(brush(ring, 8, tone.ink, 0.8, { w0: 0.4, w1: 0.4, count: 20 }), 1.6) +
      ringlets(curls([['-4,44 -20,62 -34,84 -26,108', 19]]), ramp(colour), 0.4)
    );
  },
};

/** Water on it: darker curls, drops, and a shine on the crown. */
export function wetness(): string {
  const drops = '-84,70 -52,34 -16,22 24,26 60,40 86,78 -100,120 102,126 -104,172 106,180 -98,214 100,222 44,62 -40,60';
  const hanging = '-112,262 -101,250 104,252 121,264';
  return (
    soft(
      curve(
        points(
          '-88,92 -78,44 -46,20 0,12 46,20 78,44 88,92 104,130 108,190 114,250 100,250 94,180 84,120 54,80 0,62 -54,80 -84,120 -94,180 -100,250 -114,250 -108,190 -104,130',
        ),
      ),
      '#2A1626',
      0.42,
      2.6,
    ) +
    soft(curve(points('-70,44 -40,20 0,13 0,19 -38,28 -64,50')), '#FFFFFF', 0.75, 1.6) +
    soft(curve(points('74,70 92,104 98,134 92,134 84,104 70,78')), '#FFFFFF', 0.5, 1.6) +
    points(drops)
      .map(([x, y], i) => {
        const r = 2.8 + (i % 4) * 0.9;
        return (
          fill(oval(x, y, r, r * 1.3), '#BFEAFF', 0.85) + fill(oval(x - r * 0.3, y - r * 0.45, r * 0.36), '#FFFFFF')
        );
      })
      .join('') +
    points(hanging)
      .map(([x, y]) =>
        clay(curve(points(`${x},${y - 8}! ${x + 4},${y + 1} ${x},${y + 5.4} ${x - 4},${y + 1}`)), '#A9DFFF', {
          depth: 1.8,
        }),
      )
      .join('')
  );
}

export const redPencil = () =>
  clay('M-4.6 -62H4.6V50H-4.6Z', '#EF5A45', { depth: 2.4 }) +
  fill('M-4.6 -62H4.6L0 -76Z', '#F3D6AE') +
  fill('M-1.8 -70.5H1.8L0 -76Z', '#B9303A') +
  clay('M-4.6 50H4.6V61H-4.6Z', '#F5B3B0', { depth: 2 });

/** From the wash to the haircut she wears the front page, with the red pencil through it. */
export function turban(): string {
  const paper = '#FFFAEF';
  const wrap = (path: string, turn: number, folds: string[]) => {
    const d = curve(points(path));
    const inside = folds.map((fold) => brush(points(fold), 4.5, '#B98A80', 0.42, { w0: 0.1, peak: 0.4 })).join('');
    return clay(d, paper, { depth: 8, dark: 0.7, inside: newsprint(d, 27, turn, '#8A7C92', 0.5) + inside });
  };
  const pencil = at(4, 34, redPencil(), 1, 62);
  const temples = ringlets(bothSides([['80,80 94,106 90,130 97,154', 17]]), ramp(DULL), 0.6);
  return (
    soft(curve(points('-86,88 -50,72 0,66 50,72 86,88 82,100 48,84 0,78 -48,84 -82,100')), '#7A3526', 0.4, 4) +
    temples +
    wrap('-92,80 -102,36 -80,-8 -40,-32 6,-38 48,-28 84,-4 102,38 92,80 0,62', -8, [
      '-60,30 -40,-10 6,-30',
      '60,26 48,-6 16,-30',
    ]) +
    wrap('-96,92! -108,62 -92,30 -40,22 20,0 70,-20 88,0! 74,26 36,46 -6,60 -58,72', -17, [
      '-98,74 -40,50 30,22 80,-4',
      '-92,52 -30,36 40,10',
    ]) +
    wrap('96,92! 108,62 92,32 48,26 6,18 -16,30! -12,52 20,62 58,72', 15, ['98,74 56,54 0,42', '94,52 50,40 6,30']) +
    pencil +
    wrap('-20,34 -14,18 6,12 24,20 28,38 18,54 -2,58 -16,50', 30, ['-12,44 0,28 14,20', '-2,52 10,36 22,30'])
  );
}
