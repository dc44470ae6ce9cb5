/** The studio's other side in the colour lab: books, pictures, paints and the stairs. */
import {
  at,
  box,
  clip,
  curve,
  deep,
  fill,
  knob,
  lin,
  line,
  num,
  onWall,
  oval,
  pale,
  poly,
  rect,
  soft,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { title } from '../print';
import { flight, tread } from './flight';
import { CORAL, GREEN, MARIGOLD, NIGHT, SNOW, SWATCHES, TEAL, VIOLET } from './lab';
import type { Piece } from './motifs';

/** A face in five colours: she recognised herself at once. */
export const picture: Piece = ({ linen, cloth }, _, width, height) => {
  const [x, y] = [-width / 2, -height];
  const sheet = rect(x + 8, y + 8, width - 16, height - 16);
  const face =
    fill(sheet, '#E9F6F2') +
    fill(rect(x, y, width / 2, height), MARIGOLD) +
    fill(oval(0, -72, 33), NIGHT) +
    fill('M0 -106A33 34 0 0 1 0 -38Z', VIOLET) +
    fill(oval(0, -60, 18, 23), CORAL) +
    fill('M0 -83A18 23 0 0 1 0 -37Z', '#F7B39C') +
    fill('M-27 0Q-22 -26 0 -26V0Z', TEAL) +
    fill('M27 0Q22 -26 0 -26V0Z', GREEN) +
    fill(rect(-6, -41, 6, 18), CORAL) +
    fill(rect(0, -41, 6, 18), '#F7B39C') +
    line('M-11 -64h6M6 -64h6', NIGHT, 3) +
    fill(curve(points('-7,-49 0,-52 7,-49 0,-43')), '#D9304A');
  return (
    onWall(box(x, y, width, height, 12), 6, 8, 0.28) +
    form(box(x, y, width, height, 12), linen, 5) +
    clip(sheet, face + fill(`M${x} ${y}h50L${x} ${y + 90}Z`, '#FFFFFF', 0.18)) +
    line(box(x + 3, y + 3, width - 6, height - 6, 10), cloth, 2.4, 0.8)
  );
};

/** The lab's easel paints by itself when nobody looks. */
export const artCorner: Piece = ({ linen, cloth, metal, wood }) => {
  const canvas = box(-54, -196, 96, 104, 10);
  const tin = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      form('M-14 -22V-2Q0 4 14 -2V-22Z', linen, 4, fill(rect(-16, -14, 32, 9), colour)) +
        form(oval(0, -22, 14, 4.6), colour, 2) +
        fill('M6 -20V-9a3.4 3.4 0 0 0 6.8 0V-20Z', colour) +
        line('M-14 -20Q0 -48 14 -20', metal, 1.8),
    );
  const rings = [38, 29, 20, 11].map((r, i) => fill(oval(-6, -146, r), [TEAL, MARIGOLD, CORAL, SNOW][i])).join('');
  return (
    soft(oval(0, -6, 60, 13), '#2F4A5E', 0.34, 6) +
    at(
      -6,
      0,
      line('M0 -210L-38 -4M0 -210L34 -4M0 -210L4 -10', deep(wood, 0.8), 10) +
        line('M0 -210L-38 -4M0 -210L34 -4', wood, 7.4) +
        line('M-2 -206L-39 -6', '#FFFFFF', 1.8, 0.5),
    ) +
    onWall(canvas, 4, 5, 0.2) +
    form(canvas, SNOW, 4, rings + line('M-6 -108V-96M10 -116V-102M-24 -114V-104', TEAL, 6)) +
    form(box(-60, -92, 108, 10, 5), cloth, 4) +
    form(oval(-6, -206, 10), CORAL, 4) +
    at(42, 0, tin(0, -44, VIOLET) + tin(-12, 0, CORAL) + tin(16, -2, MARIGOLD))
  );
};

const TINTS = [
  [CORAL, '不脸红'],
  ['#F58A4C', '日出六点'],
  [MARIGOLD, '头条黄'],
  ['#D6C24E', '柠檬脾气'],
  [GREEN, '春季号'],
  ['#5DB98A', '薄荷假期'],
  [TEAL, '截稿夜'],
  ['#4A93B8', '周一蓝'],
  ['#5E86CE', '牛仔'],
  [VIOLET, '晚霞尾'],
  ['#A07CC6', '旧口红'],
  ['#C979B0', '初恋'],
  ['#E8688A', '心跳'],
] as const;

/** Thirteen swatches with names that no customer understands. */
export const stairs: Piece = ({ cloth, linen }, eye, width, height) => {
  const { full, half, steps, shade } = flight(width, height);
  const swatches = TINTS.map(([colour, words], i) => {
    const { foot, front, half: w } = steps[i];
    const label = rect(-w - 4, foot - front * 0.56, w * 2 + 8, front);
    return (
      fill(tread(steps[i], 6), lin([deep(linen, 1), SNOW])) +
      form(box(-w, foot - front, w * 2, front, 8), colour, 4, fill(label, SNOW)) +
      title(-w + 8 + words.length * front * 0.24, foot - front * 0.31, words, front * 0.46, NIGHT) +
      fill(box(w - 24, foot - front * 0.33, 15, front * 0.14, 2), colour)
    );
  });
  const rail = (side: number) => {
    const [x1, x2, top] = [side * (half(0) + 9), side * (half(-full) + 9), -full];
    const path = `M${num(x1)} -2V-52Q${num(x1)} -62 ${num(x1 + (x2 - x1) * 0.06)} -76L${num(x2)} ${num(top - 44)}`;
    return (
      line(path, deep(cloth, 0.9), 11) +
      line(path, cloth, 8.5) +
      at(-1.6, 0, line(path, '#FFFFFF', 2, 0.6)) +
      [0.25, 0.5, 0.75]
        .map(
          (k, i) =>
            line(`M${num(x1 + (x2 - x1) * k)} ${num(top * k)}v-46`, linen, 5) +
            knob(x1 + (x2 - x1) * k, top * k - 24, 6, SWATCHES[i]),
        )
        .join('')
    );
  };
  return (
    eye.ground(width - 16, 60, 0.34) +
    soft(shade, '#35587A', 0.26, 7) +
    swatches.reverse().join('') +
    rail(-1) +
    rail(1)
  );
};

/** The lab's bookcase: a paint-maker's swatch fan. The books have to match. */
export const bookcase: Piece = ({ linen, metal, pop }, eye, width, height) => {
  const long = height - 30;
  const blade = (colour: string, i: number) => {
    const turn = (i - 2) * 6.1;
    const d = `M-13 -6L-20 ${-long + 20}Q-20 ${-long} 0 ${-long}Q20 ${-long} 20 ${-long + 20}L13 -6Z`;
    const niches = [0, 1, 2, 3].map((row) => {
      const foot = -68 - row * 49;
      const half = 10.5 + row * 1.4;
      const hole = box(-half, foot - 37, half * 2, 37, 3);
      const tints = [deep(colour, 0.25), pale(colour, 0.2), pale(colour, 0.55), colour];
      const books = [0, 1, 2].map((b) => {
        const [w, h] = [(half * 2) / 3 - 0.6, 25 + ((b * 5 + row * 3 + i * 4) % 9)];
        return form(
          box(-half + b * (w + 0.6), foot - h, w, h, 1.5),
          tints[(b + row) % 4],
          1.6,
          fill(rect(-half + b * (w + 0.6), foot - h + 5, w, 2.5), '#FFFFFF', 0.7),
        );
      });
      return (
        fill(hole, lin([deep(colour, 1), deep(colour, 0.7)])) +
        clip(hole, books.join('') + fill(rect(-half, foot - 37, half * 2, 6), '#3A2A4E', 0.25)) +
        line(`M${num(-half - 2)} ${foot + 1}h${num(half * 2 + 4)}`, '#FFFFFF', 2.4, 0.85)
      );
    });
    const label = form(box(-12, -long + 10, 24, 13, 4), '#FFFDF8', 2) + line(`M-7 ${-long + 16.5}h14`, colour, 2.4);
    return at(0, -24, soft(d, '#3E5A66', 0.28, 5) + form(d, colour, 5, niches.join('')) + label, 1, turn);
  };
  return (
    eye.ground(width - 40, 36, 0.34) +
    [0, 4, 1, 3, 2].map((i) => blade(SWATCHES[i], i)).join('') +
    form(
      poly(
        [
          [-46, -30],
          [46, -30],
          [54, 0],
          [-54, 0],
        ],
        10,
      ),
      linen,
      6,
    ) +
    line('M-40 -9H40', pop, 4) +
    form(oval(0, -34, 13), metal, 4) +
    knob(0, -34, 6, pop)
  );
};
