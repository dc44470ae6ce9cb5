/** Letters: papers that suit their writers, stamps with their faces, and the desk on which they lie. */
import {
  at,
  box,
  clay,
  clip,
  curve,
  fill,
  grain,
  heart,
  inner,
  lin,
  line,
  oval,
  type Point,
  shadow,
  soft,
  WHITE,
} from '../kit';
import { points } from '../person/points';

/** A stamp with a perforated edge; `face` is drawn inside 92 x 104. */
export function stamp(face: string, colour: string, { chosen = false, locked = false } = {}): string {
  const [w, h] = [104, 118];
  const edge: Point[] = [];
  const run = (x: number, y: number, dx: number, dy: number, count: number) => {
    for (let i = 0; i < count; i++) {
      edge.push(
        [x + (dx * i) / count, y + (dy * i) / count, true],
        [
          x + (dx * (i + 0.5)) / count - dy * 0.0001 + (dy ? Math.sign(dy) * -5 : 0),
          y + (dy * (i + 0.5)) / count + (dx ? Math.sign(dx) * 5 : 0),
        ],
      );
    }
  };
  run(-w / 2, -h / 2, w, 0, 8);
  run(w / 2, -h / 2, 0, h, 9);
  run(w / 2, h / 2, -w, 0, 8);
  run(-w / 2, h / 2, 0, -h, 9);
  const paper = curve(edge);
  const field = box(-w / 2 + 9, -h / 2 + 9, w - 18, h - 18, 6);
  return (
    (chosen ? soft(box(-w / 2 - 8, -h / 2 - 8, w + 16, h + 16, 12), '#FFE36B', 0.95, 8) : '') +
    shadow(paper, 5, 4, 0.3) +
    fill(paper, locked ? '#EBDDE6' : '#FFFDF6') +
    fill(field, lin([WHITE, colour])) +
    clip(field, face + inner(field, 0, 2, 3, '#A85A7C', 0.35))
  );
}

/** The wavy lines and ring of a postmark. */
export const postmark = (colour = '#8A5FA0') =>
  line(oval(0, 0, 34) + oval(0, 0, 25), colour, 3.4, 0.6) +
  [-14, -5, 4, 13].map((y) => line(`M30 ${y}q12 -7 24 0t24 0t24 0`, colour, 3.4, 0.55)).join('');

/** The desk by the window. */
export const desk = (w: number, h: number) =>
  fill(box(0, 0, w, h, 0), lin(['#F2C594', '#E3A973', '#CC8855'])) +
  [0, 1, 2, 3, 4, 5, 6, 7]
    .map(
      (i) =>
        line(`M0 ${i * 176 + 60}H${w}`, '#B9744A', 4, 0.45) +
        line(`M0 ${i * 176 + 64}H${w}`, '#FFE0B4', 3, 0.5) +
        grain(20, i * 176 + 66, w - 40, 168, '#D0935F', 5),
    )
    .join('') +
  soft(curve(points('-60,-40 420,-40 60,980 -60,1140')), '#FFF3C8', 0.5, 50) +
  soft(curve(points('520,-40 700,-40 300,1334 60,1334')), '#FFF3C8', 0.35, 40);

/** Qinghe's paper: a page torn out of her sketchbook. */
export function sketchPage(w: number, h: number): string {
  const [x, y] = [-w / 2, -h / 2];
  const count = 17;
  const torn = Array.from(
    { length: count * 2 + 1 },
    (_, i): Point => [x + (w * i) / (count * 2), y + (i % 2 ? 9 : 0) + ((i * 7) % 5), true],
  );
  const page = curve([...torn, [x + w, y + h - 8, true], [x + w * 0.5, y + h, false], [x, y + h - 6, true]]);
  const holes = Array.from(
    { length: count },
    (_, i) =>
      fill(oval(x + (w * (i + 0.5)) / count, y + 28, 8.5), '#C98E62') +
      fill(oval(x + (w * (i + 0.5)) / count, y + 30, 7), '#B97A50'),
  ).join('');
  return (
    shadow(page, 12, 10, 0.34) +
    fill(page, lin(['#FFFDF4', '#FFF7E6'])) +
    clip(page, inner(page, -6, -10, 16, '#E0A878', 0.4)) +
    holes
  );
}

/** Coloured pencil, pressed a little. */
export const crayon = (d: string, colour: string, width = 4) =>
  line(d, colour, width, 0.85) + at(1.4, 1, line(d, colour, width * 0.5, 0.35));

/** Her doodle: four friends under one umbrella of light. */
export const teamDoodle = () => {
  const head = (x: number, y: number, colour: string, hair: string) =>
    crayon(oval(x, y, 17, 18), colour, 3.4) +
    crayon(hair, colour, 4) +
    fill(oval(x - 6, y, 2) + oval(x + 6, y, 2), colour) +
    line(`M${x - 6} ${y + 7}q6 6 12 0`, colour, 3);
  const body = (x: number, y: number, colour: string) =>
    crayon(
      `M${x} ${y + 19}l-15 40h30zM${x - 7} ${y + 60}v17M${x + 7} ${y + 60}v17M${x - 9} ${y + 32}l-15 -12M${x + 9} ${y + 32}l15 -12`,
      colour,
      3.6,
    );
  return (
    head(-78, 0, '#F0637A', 'M-96 -4q0 -22 18 -22t18 22l7 26M-96 -4l-6 26') +
    body(-78, 0, '#F0637A') +
    head(-26, -6, '#2E9C92', 'M-43 -12q4 -18 20 -14t15 8') +
    body(-26, -6, '#2E9C92') +
    head(26, 0, '#E2952A', 'M9 -6q2 -18 17 -19t17 19M8 0l-8 24M44 0l8 24') +
    body(26, 0, '#E2952A') +
    head(78, -4, '#8766CB', 'M61 -8q2 -18 17 -18t17 18M78 -26l-5 -10 5 3 5 -3z') +
    body(78, -4, '#8766CB') +
    [
      [-52, -36],
      [0, -40],
      [52, -36],
    ]
      .map(([x, y]) => at(x, y, crayon(heart(0, 0, 9), '#F0637A', 3)))
      .join('') +
    crayon('M-110 82q110 14 222 -2', '#7CC98A', 4)
  );
};

/** A photo with a white border; `content` is drawn around 0,0 inside w x h. */
export const polaroid = (w: number, h: number, content: string, ground = '#FFE3D6') => {
  const frame = box(-w / 2 - 12, -h / 2 - 12, w + 24, h + 52, 5);
  const photo = box(-w / 2, -h / 2, w, h, 3);
  return (
    shadow(frame, 7, 6, 0.3) +
    fill(frame, lin([WHITE, '#FFF6EC'])) +
    fill(photo, lin([WHITE, ground])) +
    clip(photo, content + inner(photo, 0, 2, 3, '#9A5A7C', 0.4))
  );
};

/** An envelope that lies open behind a letter. */
export const envelope = (w: number, h: number, colour: string) =>
  shadow(box(-w / 2, -h / 2, w, h, 16), 10, 9, 0.3) +
  clay(box(-w / 2, -h / 2, w, h, 16), colour, { depth: 10 }) +
  line(`M${-w / 2 + 14} ${h / 2 - 12}L0 ${-h * 0.05}L${w / 2 - 14} ${h / 2 - 12}`, '#FFFFFF', 5, 0.55);

/** A coloured pencil whose tip is at 0,0. */
export const pencil = () =>
  at(
    0,
    0,
    fill('M0 0L-9 -26H9z', '#F7DDB8') +
      fill('M0 0L-3.4 -10H3.4z', '#E0527A') +
      clay(box(-9, -160, 18, 135, 2), '#F0637A', { depth: 4 }) +
      fill(box(-9, -172, 18, 16, 3), '#FFD36B'),
    1,
    16,
  );
