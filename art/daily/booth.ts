/** The photo booth in which the friends are dressed. Behind them hangs the place of their date. */
import {
  at,
  blur,
  box,
  clay,
  clip,
  curve,
  fill,
  glow,
  inner,
  lin,
  line,
  oval,
  poly,
  random,
  shadow,
  soft,
  star,
  WHITE,
} from '../kit';
import { points } from '../person/points';

/** A festival on a roof at sunset, 750 wide. */
export function rooftop(h: number): string {
  const next = random(12);
  const houses = Array.from({ length: 9 }, (_, i) => {
    const [x, w, top] = [i * 92 - 40, 84 + next() * 34, h * 0.52 + next() * 110];
    const lights = Array.from({ length: 14 }, () =>
      fill(box(x + 10 + next() * (w - 28), top + 16 + next() * 200, 9, 12, 2), '#FFE9A0', next() > 0.4 ? 0.9 : 0.25),
    ).join('');
    return fill(box(x, top, w, 460, 6), lin([i % 2 ? '#C77FB0' : '#B071AC', '#F2A0A0'])) + lights;
  }).join('');
  const string = (y: number, drop: number, seed: number) => {
    const bulbs = Array.from({ length: 10 }, (_, i) => {
      const t = (i + 0.5) / 10;
      const [x, by] = [t * 750, y + 4 * drop * t * (1 - t)];
      const colour = ['#FFE36B', '#FF9DB6', '#8FE9DC', '#FFC08F'][(i + seed) % 4];
      return (
        glow(x, by + 13, 36, colour, 0.75) +
        clay(oval(x, by + 13, 9, 12), colour, { depth: 2.4 }) +
        fill(box(x - 4, by - 2, 8, 7, 2), '#7A4A6E')
      );
    }).join('');
    return line(`M-10 ${y}Q375 ${y + drop * 2} 760 ${y}`, '#8A4F7A', 4) + bulbs;
  };
  return (
    fill(box(0, 0, 750, h, 0), lin(['#8E7BE0', '#F49AC1', '#FFC08F', '#FFE3B0'])) +
    glow(520, h * 0.5, 250, '#FFF3B8', 0.95) +
    fill(oval(520, h * 0.5, 66), '#FFF6D0') +
    [
      [120, 260, 1],
      [610, 330, 0.8],
      [300, 420, 0.7],
    ]
      .map(([x, y, s]) =>
        at(x, y, blur(fill(oval(-40, 6, 40, 17) + oval(10, -4, 46, 25) + oval(56, 8, 36, 15), WHITE), 3, 0.6), s),
      )
      .join('') +
    blur(houses, 2.2) +
    string(120, 70, 0) +
    string(206, 46, 2) +
    // the deck
    fill(
      poly(
        [
          [-20, h - 250],
          [770, h - 250],
          [770, h + 10],
          [-20, h + 10],
        ],
        0,
      ),
      lin(['#D98E74', '#E9AE84']),
    ) +
    [0, 1, 2, 3, 4, 5].map((i) => line(`M-10 ${h - 238 + i * i * 9 + i * 12}H760`, '#B76A5C', 3, 0.5)).join('') +
    line(`M-10 ${h - 252}H760`, '#FFE9C8', 10) +
    line(`M-10 ${h - 340}H760`, '#FFF3E0', 9) +
    [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => line(`M${i * 94} ${h - 340}V${h - 252}`, '#FFF3E0', 7)).join('')
  );
}

/** One frame of the film: it fills with each choice. */
export function filmStrip(contents: readonly string[], size = 96): string {
  const h = contents.length * (size + 12) + 20;
  const strip = box(-size / 2 - 22, 0, size + 44, h, 10);
  return (
    shadow(strip, 8, 6, 0.35) +
    fill(strip, lin(['#5F4474', '#43305A'])) +
    Array.from({ length: Math.floor(h / 24) }, (_, i) =>
      fill(box(-size / 2 - 16, 10 + i * 24, 9, 13, 3) + box(size / 2 + 7, 10 + i * 24, 9, 13, 3), '#F3E3F5', 0.9),
    ).join('') +
    contents
      .map((content, i) => {
        const frame = box(-size / 2, 14 + i * (size + 12), size, size, 8);
        return content
          ? fill(frame, lin([WHITE, '#FFE0D0'])) +
              clip(frame, at(0, 14 + i * (size + 12) + size / 2, content) + inner(frame, 0, 2, 3, '#7A3F6A', 0.4))
          : fill(frame, '#7E6396') + at(0, 14 + i * (size + 12) + size / 2, fill(star(0, 0, 18), '#9C82B4'));
      })
      .join('')
  );
}

/** Paper backdrop on a roll, the two lamps of the booth, and the shade of whoever stands there. */
export const boothFrame = (h: number) =>
  clay(box(-10, -30, 770, 58, 12), '#F58AA8', { depth: 9 }) +
  [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]
    .map((i) => glow(i * 72 + 15, 14, 26, '#FFF3B0', 0.9) + fill(oval(i * 72 + 15, 14, 9), '#FFFDF0'))
    .join('') +
  soft(oval(375, h - 118, 170, 28), '#7A3F5E', 0.35, 12);

/** Where to stand for the photo. */
export const boothMark = () =>
  line(
    curve(points('-150,0 -75,-28 0,-34 75,-28 150,0 75,28 0,34 -75,28')),
    '#FFFFFF',
    5,
    0.75,
    'stroke-dasharray="18 14"',
  );
