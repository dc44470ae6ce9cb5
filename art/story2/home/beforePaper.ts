/** Three hundred issues later: the loft that the makeover finds. Paper has won. */
import { at, box, curve, fill, knob, line, onWall, oval, poly, random, rect, soft, stain, web } from '../../kit';
import { form } from '../../room/form';
import { newsprint, proof, title } from '../print';

export const RED = '#D8573F';
export const DULL = ['#C9795F', '#D9CDB8', '#6F9A98', '#C9A050', '#8A7C9A', '#D9CDB8'];

/** A cup of coffee, and what became of it. */
export const coffee = (x: number, y: number, turn = 0) =>
  at(
    x,
    y,
    form('M-9 -22H9L7 0H-7Z', '#EFE4D4', 3) +
      fill(rect(-8.6, -16, 17, 7), '#A9744E') +
      form(box(-11, -26, 22, 5, 2), '#8A5A44', 2),
    1,
    turn,
  );

export const crumpled = (x: number, y: number, r: number) =>
  at(
    x,
    y,
    form(
      poly(
        [
          [-r, -r * 0.3],
          [-r * 0.4, -r * 0.95],
          [r * 0.5, -r * 0.85],
          [r, -r * 0.1],
          [r * 0.6, r * 0.7],
          [-r * 0.5, r * 0.8],
        ],
        4,
      ),
      '#F1E6D6',
      4,
      line(
        `M${-r * 0.5} ${-r * 0.4}L0 ${-r * 0.1}L${r * 0.5} ${-r * 0.5}M0 ${-r * 0.1}L${-r * 0.1} ${r * 0.6}M${r * 0.2} ${r * 0.1}L${r * 0.7} ${r * 0.2}`,
        '#B9A692',
        1.8,
        0.8,
      ),
    ),
  );

/** A drift of proofs around its middle; what lies on its top comes last. */
function drift(width: number, tall: number, seed: number, top = ''): string {
  const [half, foot] = [width / 2, tall / 2];
  const height = (x: number) => (tall - 14) * Math.exp(-((x / (width * 0.27)) ** 2)) + 14;
  const crest = Array.from({ length: 9 }, (_, i): [number, number] => {
    const x = -half + 10 + (i * (width - 20)) / 8;
    return [x, foot - height(x) * 0.9];
  });
  const hill = `${curve([[-half, foot + 4, true], ...crest, [half, foot + 4, true]], false)}Q0 ${foot + 24} ${-half} ${foot + 4}Z`;
  const next = random(seed);
  const sheets = [0.94, 0.7, 0.42, 0.12].flatMap((level, row) => {
    const count = Math.round((width * (0.35 + row * 0.22)) / 46);
    return Array.from({ length: count }, (_, i) => {
      const x = ((i + 0.25 + next() * 0.5) / count - 0.5) * width * (0.34 + row * 0.2);
      const [size, turn] = [42 + next() * 16, (next() - 0.5) * 130];
      const paper = ['#F8EEDF', '#EFE2CE', '#F3E7D6'][Math.floor(next() * 3)];
      return proof(x, foot - height(x) * level, size, turn, Math.floor(next() * 8), paper);
    });
  });
  return (
    soft(oval(0, foot + 10, half * 1.04, 20), '#4A2F33', 0.34, 9) +
    form(hill, '#E3D5C2', 8, newsprint(hill, 26, -12, '#8A7C92', 0.5)) +
    sheets.join('') +
    top
  );
}

const flag = (words: string) =>
  line('M0 8V-58', '#8A6A52', 4.5) + form('M0 -62H66L55 -46L66 -30H0Z', '#F8EEDF', 3) + title(28, -45, words, 20, RED);

const redPencil = line('M0 18L22 -32', RED, 9) + line('M22 -32l3 -7', '#E9C79E', 7) + fill(oval(-1, 21, 5), '#D9A0A0');

/** Somebody is still in there. */
const snorkel =
  line('M0 30V-34q0 -16 -15 -16', '#4E9C9A', 11) +
  line('M-3 24V-32', '#8CCBC4', 2.6, 0.8) +
  line('M0 -6V-20', '#E08A4A', 11) +
  form(box(-62, -2, 54, 32, 13), '#E0B04C', 4) +
  form(box(-56, 4, 42, 20, 9), '#BFDDE2', 3) +
  line('M-48 19l11 -11', '#FFFFFF', 3.4, 0.8);

const paperBoat =
  form('M-17 -4L0 -36L17 -4Z', '#F3D9A0', 3) +
  form('M-40 -4H40L25 20H-25Z', '#E9B24C', 4) +
  line('M-27 4H25M-23 10H18', '#8A5A44', 2, 0.7);

/** Proofs as deep as her knees. Somewhere below lies the floor. */
export const PROOFS = [
  () => drift(330, 200, 23, at(-26, -84, flag('救命'), 1, -6) + coffee(72, -14, 14)),
  () => drift(230, 130, 41, at(16, -50, snorkel, 1, 7)),
  () => drift(220, 140, 57, at(-10, -66, redPencil) + coffee(48, 10, -12) + crumpled(-84, 62, 15)),
  () => drift(250, 84, 75, at(6, -40, paperBoat, 1.2, -7) + crumpled(96, 30, 15) + crumpled(-104, 34, 13)),
];

/** What the wind has carried further. */
export const sheets = () =>
  [
    [-250, 30, 46, 24],
    [-96, 92, 52, -38],
    [120, 150, 54, 62],
    [330, 70, 50, -14],
    [-330, 160, 54, -70],
    [410, 190, 56, 30],
  ]
    .map(
      ([x, y, w, turn], i) =>
        `<g transform="translate(${x} ${y}) scale(1 .7)">${proof(0, 0, w, turn, i + 1, '#EFE2CE')}</g>`,
    )
    .join('') +
  crumpled(10, 40, 14) +
  crumpled(-190, 150, 16) +
  stain(220, 20, 60);

/** The search for next week's cover. All threads lead to the same question. */
export function board(): string {
  const cork = box(-130, -84, 260, 168, 5);
  const notes = [
    [-86, -40, 40, -8],
    [86, -44, 38, 10],
    [-84, 38, 38, 7],
    [88, 36, 42, -9],
  ] as const;
  return (
    onWall(cork, 6, 8, 0.28) +
    form(cork, '#B98F66', 6, stain(40, -40, 40)) +
    line(cork, '#8A6A52', 8) +
    notes.map(([x, y, w, turn], i) => proof(x, y, w, turn, i + 3, '#EFE2CE')).join('') +
    at(
      0,
      0,
      form(box(-33, -31, 66, 60, 2), '#F3E3B4', 3) +
        title(0, -17, '下期封面', 13, '#6B4A5E') +
        title(0, 9, '？', 34, RED),
      1,
      -3,
    ) +
    notes
      .map(
        ([x, y]) =>
          line(`M${x} ${y - 24}Q${x / 2} ${y / 2 + 4} ${Math.sign(x) * 8} -28`, RED, 2, 0.85) + knob(x, y - 24, 4, RED),
      )
      .join('') +
    knob(0, -28, 5, RED) +
    web(-128, -82, 44)
  );
}
