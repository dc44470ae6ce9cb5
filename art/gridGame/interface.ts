/** What lies around the board: the curtain of paint before a level, and the grounds of its targets. Drawn around 0,0. */
import { at, box, clip, fill, lin, line, oval, poly, random, shadow, TONES, type ToneName, WHITE } from '../kit';

const STROKE = { width: 840, height: 230 };

/** A stroke of a broad brush, thick with paint: full where it begins, parted into hairs where it ends. */
export function brushStroke(tone: ToneName, seed: number): string {
  const t = TONES[tone];
  const next = random(seed);
  const { width, height } = STROKE;
  const hairs = 32;
  const hair = height / hairs;
  const body = Array.from({ length: hairs }, (_, i) => {
    const y = -height / 2 + i * hair;
    const middle = 1 - Math.abs(i / (hairs - 1) - 0.5) * 2;
    const begin = -width / 2 + 10 + next() * 16 + (1 - middle) ** 2 * 40;
    const end = width / 2 - 10 - next() ** 2 * 130 - (1 - middle) ** 2 * 60;
    return box(begin, y - 1.5, end - begin, hair + 3, hair / 2);
  }).join('');
  const streaks = Array.from({ length: 26 }, () => {
    const [x, y] = [-width / 2 + 70 + next() * 420, -height / 2 + 14 + next() * (height - 28)];
    const length = 90 + next() * 260;
    const bow = next() * 6 - 3;
    return {
      d: `M${x} ${y}Q${x + length / 2} ${y + bow} ${x + length} ${y}`,
      light: next() < 0.55,
      size: 2 + next() * 4,
    };
  });
  return (
    shadow(body, 7, 6, 0.3, t.ink) +
    fill(body, lin([t.light, t.base, t.dark, t.deep], [0, 0, 0, 1])) +
    clip(
      body,
      streaks.map(({ d, light, size }) => line(d, light ? t.hi : t.deep, size, light ? 0.6 : 0.4)).join('') +
        line(`M${-width / 2 + 60} ${-height / 2 + 20}H${width / 2 - 160}`, WHITE, 7, 0.5),
    )
  );
}

/** The brush that paints it; its hairs end at 0,0 and it leans away to the upper right. */
export function paintBrush(tone: ToneName): string {
  const t = TONES[tone];
  const hairs = 'M0 -46Q34 -52 62 -30L62 30Q34 52 0 46Q-16 30 -12 8Q-20 -20 0 -46Z';
  const sleeve = box(60, -33, 54, 66, 8);
  const stick = poly(
    [
      [112, -24],
      [270, -13],
      [288, 0],
      [270, 13],
      [112, 24],
    ],
    9,
  );
  return at(
    0,
    0,
    shadow(stick + sleeve, 8, 6, 0.3) +
      fill(hairs, lin(['#FFE9D2', '#F2BE93', '#D98F68'], [0, 0, 0, 1])) +
      clip(
        hairs,
        fill('M-30 -60H26Q14 -20 24 0Q12 26 26 60H-30Z', lin([t.light, t.base, t.deep], [0, 0, 0, 1])) +
          line('M4 -30H60M-4 -12H60M-4 8H60M2 28H60', '#A4624A', 2.5, 0.4),
      ) +
      fill(stick, lin(['#FFB3C8', '#F26F97', '#B93468'], [0, 0, 0, 1])) +
      line('M122 -13L262 -6', WHITE, 5, 0.7) +
      fill(sleeve, lin(['#FFF3BD', '#FFC94A', '#D98517'], [0, 0, 0, 1])) +
      line('M72 -32V32M102 -32V32', '#B96A12', 3, 0.55) +
      line('M64 -20H110', WHITE, 5, 0.7),
    1,
    -38,
  );
}

/** A satin band on which a window hangs; it stretches upwards. */
export const hanger = () =>
  fill('M-9 -40H9V40H-9Z', lin(['#F7A3BE', '#FFD0DD', '#EE7FA4', '#C94F80'], [0, 0, 1, 0])) +
  line('M-5 -40V40M5 -40V40', WHITE, 1.5, 0.6, 'stroke-dasharray="5 5"') +
  fill(oval(0, 0, 0.1), WHITE);
