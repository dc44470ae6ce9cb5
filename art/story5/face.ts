/** What a grown man's face has besides the bones that all heads share, and what night shifts leave on it. */
import { brush, clip, curve, glow, line, num, type Point, pair, random, soft } from '../kit';
import { headShape } from '../person/face';
import { onSide } from '../person/figure';
import type { Side } from '../person/measures';
import { people } from '../person/people';
import { points } from '../person/points';

export const who = people.jingming;
export const EYES = '#7B4526';
export const BROWS = '#3B2625';
export const MOUTH = '#C4785F';
const { skin } = who;
const { foot } = who.face;

/** Where a beard grows: down from the ears, round the mouth, under the chin. */
const BEARD = curve(
  points(
    `-92,160 -80,172 -68,198 -46,208 -32,202 -18,196 0,199 18,196 32,202 46,208 68,198 80,172 92,160 84,226 40,${foot + 8} 0,${foot + 10} -40,${foot + 8} -84,226`,
  ),
);

/** Short hairs, close together. */
function stubble(opacity: number): string {
  const next = random(23);
  const hairs = Array.from({ length: 1500 }, () => {
    const [x, y] = [(next() - 0.5) * 180, 176 + next() * (foot - 172)];
    return `M${num(x)} ${num(y)}l${num(x * 0.008)} 1.1`;
  });
  return line(hairs.join(''), '#4B3038', 0.7, opacity);
}

/** The planes of cheek and jaw with the shade of a shaven beard. */
export function manly(shade = 0.12): string {
  const lip = '-24,215 -12,212 0,214 12,212 24,215 12,222 0,224 -12,222';
  return (
    clip(
      headShape(who),
      // the hollow under the cheekbone
      pair((side) =>
        soft(curve(onSide('88,170 66,186 47,203 50,214 72,208 90,190', side)), skin.deep, side > 0 ? 0.3 : 0.2, 6),
      ) +
        glow(-56, 176, 20, skin.hi, 0.42, 9) +
        glow(52, 176, 18, skin.hi, 0.26, 8) +
        soft(BEARD, '#5E4350', shade, 5) +
        clip(BEARD, stubble(shade * 0.9)) +
        glow(-5, foot - 13, 16, skin.light, 0.5, 8),
    ) +
    soft(curve(points(lip)), skin.base, 0.5, 3) +
    soft(curve(points('-10,225 0,227.5 10,225 7,229.5 -7,229.5')), skin.deep, 0.5, 1.8)
  );
}

/** What the trimmer leaves: a blue shadow of stubble where the beard was, and cut hairs that lie on it. */
export function clippings(): string {
  const next = random(31);
  const hairs = Array.from({ length: 46 }, () => {
    const [x, y, turn] = [(next() - 0.5) * 150, 190 + next() * (foot - 198), next() * Math.PI];
    return `M${num(x)} ${num(y)}q${num(Math.cos(turn) * 4)} ${num(Math.sin(turn) * 4 - 2)} ${num(Math.cos(turn) * 7)} ${num(Math.sin(turn) * 5)}`;
  });
  return clip(
    headShape(who),
    soft(BEARD, '#4A3A48', 0.34, 5) + clip(BEARD, stubble(0.75)) + line(hairs.join(''), '#3B2625', 1.5, 0.85),
  );
}

/** Red patches and the line that a mask has pressed over nose and cheeks. */
export function maskMarks(): string {
  const path = '0,167 20,170 42,181 64,190 86,188';
  const lower = (side: Side) => onSide(path, side).map(([x, y]): Point => [x, y + 3.6]);
  return clip(
    headShape(who),
    glow(-54, 192, 24, '#D9503F', 0.34, 15) +
      glow(56, 192, 23, '#D9503F', 0.3, 14) +
      glow(0, 181, 14, '#E0503F', 0.36, 10) +
      pair(
        (side) =>
          brush(onSide(path, side), 4.2, '#C4503F', 0.5, { w0: 0.9, w1: 0.4 }) +
          brush(lower(side), 2, skin.hi, 0.6, { w0: 0.9, w1: 0.2 }),
      ),
  );
}

/** What is left of the mask when the skin has healed: a pale patch where it never saw the sun, redder at the edges. */
export function unevenSkin(): string {
  const under = curve(points('0,166 34,176 62,190 70,206 58,232 30,252 0,256 -30,252 -58,232 -70,206 -62,190 -34,176'));
  return clip(
    headShape(who),
    soft(under, '#F6D2AE', 0.3, 5) +
      glow(-60, 188, 20, '#D9503F', 0.3, 12) +
      glow(62, 188, 19, '#D9503F', 0.26, 12) +
      glow(0, 178, 12, '#E0503F', 0.3, 8) +
      glow(-30, 100, 20, '#D9503F', 0.16, 12) +
      glow(38, 232, 15, '#C4503F', 0.2, 9),
  );
}

/** Short creases beside an eye that smiles often. */
export const laughLines = (side: Side) =>
  ['66.5,150 70.5,148.6 73.5,146', '67,155.6 71,156 74.6,154.8']
    .map((path) => brush(onSide(path, side), 1.3, skin.ink, 0.3))
    .join('');

/** The dark ring under an eye that works at night. */
export const eyeRing = (side: Side) =>
  soft(curve(onSide('17,166 36,172 60,163 56,181 38,187 22,180', side)), '#6E3C6A', 0.52, 3) +
  brush(onSide('18,171 35,182 58,171', side), 2.4, skin.ink, 0.4);

/** The small bag above it. */
export const eyeBag = (side: Side) =>
  brush(onSide('21,171 37,177.6 55,169.6', side), 2.1, skin.ink, 0.5) +
  brush(onSide('24,168.8 37,173.4 51,167.8', side), 3, skin.light, 0.6);
