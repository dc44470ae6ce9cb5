/** What flashes over the board for a moment. Drawn around 0,0. */
import { at, fill, glow, heart, line, oval, poly, star, TONES, type ToneName, text, WHITE } from '../kit';

const MOODS: ToneName[] = ['mint', 'mint', 'sky', 'sky', 'lavender', 'lavender', 'coral', 'coral'];

/** The mark for several lines in a row, from 2 to 9. It grows warmer, larger and livelier. */
export function combo(lines: number): string {
  const step = lines - 2;
  const tone = TONES[MOODS[step]];
  const size = 62 + step * 2.6;
  const spark = (i: number) => {
    const [angle, r] = [(i / (4 + step)) * 2 * Math.PI + 0.4, i % 2 ? 1 : 0.92];
    const [x, y] = [Math.cos(angle) * 148 * r, Math.sin(angle) * 62 * r];
    return i % 2
      ? fill(star(x, y, 15, 4, 0.3, 0.15), '#FFD34D')
      : fill(heart(x, y, 9), TONES.coral.light) + fill(oval(x - 3, y - 3, 2), WHITE);
  };
  const words = (dy: number, colour: string, outline: string, width: number) =>
    text(-size * 0.7, dy, '连消', { size: size * 0.72, weight: 900, colour, outline, outlineWidth: width }) +
    text(size * 0.78, dy - 4, `x${lines}`, { size: size * 1.12, weight: 900, colour, outline, outlineWidth: width });
  return (
    glow(0, 0, 165, tone.hi, 0.95, 74) +
    Array.from({ length: 4 + step }, (_, i) => spark(i)).join('') +
    at(0, 0, words(5, tone.ink, tone.ink, 22) + words(0, WHITE, WHITE, 15) + words(0, tone.base, tone.ink, 7), 1, -4)
  );
}

/** A splinter of sugar; white, so that it takes the colour of its block. */
export const splinter = () => {
  const d = poly(
    [
      [-15, -9],
      [5, -16],
      [16, 3],
      [-3, 15],
    ],
    5,
  );
  return fill(d, WHITE) + line('M-9 -6L3 -10', '#E9DDF6', 3, 0.8);
};
