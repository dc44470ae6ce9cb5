/** Three hundred issues later: the loft that the makeover finds. Paper has won. */
import {
  at,
  box,
  clip,
  crack,
  curve,
  deep,
  dust,
  fill,
  fluff,
  grain,
  knob,
  line,
  num,
  onWall,
  oval,
  pale,
  patch,
  poly,
  random,
  rect,
  soft,
  stain,
  type Theme,
  web,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { newsprint, pile, proof, title } from '../print';
import { city } from './loft';
import { type Piece, rod } from './studio';

const RED = '#D8573F';
const DULL = ['#C9795F', '#D9CDB8', '#6F9A98', '#C9A050', '#8A7C9A', '#D9CDB8'];

/** A cup of coffee, and what became of it. */
const coffee = (x: number, y: number, turn = 0) =>
  at(
    x,
    y,
    form('M-9 -22H9L7 0H-7Z', '#EFE4D4', 3) +
      fill(rect(-8.6, -16, 17, 7), '#A9744E') +
      form(box(-11, -26, 22, 5, 2), '#8A5A44', 2),
    1,
    turn,
  );
const crumpled = (x: number, y: number, r: number) =>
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

/** It hangs where a lamp should be. */
export const bulb = () =>
  line('M0 -190V-20', '#6F6470', 3.5) +
  fill(oval(0, 8, 46), '#F3E3B4', 0.2) +
  form(box(-8, -24, 16, 18, 3), '#6F6470', 3) +
  form(curve(points('-8,-8! -10,2 -18,14 -12,30 0,35 12,30 18,14 10,2 8,-8!')), '#EFDFA8', 4) +
  line('M-5 12l3 -8l3 8l3 -8l3 8', '#A9744E', 1.6);

/** Three legs and four dictionaries. */
export const oldTable: Piece = ({ wood, cloth2 }, eye, width) => {
  const half = width / 2 - 6;
  const leg = (x: number) =>
    form(
      poly(
        [
          [x - 7, -96],
          [x + 7, -96],
          [x + 5, 0],
          [x - 5, 0],
        ],
        2,
      ),
      wood,
      3,
    );
  const dictionaries = ['甲', '乙', '丙', '丁'].map((word, i) => {
    const [y, w] = [-i * 23, 56 - (i % 2) * 5];
    return at(
      -half + 32 + [0, 4, -3, 3][i],
      y,
      form(box(-w / 2, -23, w, 22, 3), DULL[i === 1 ? 2 : i], 3, fill(rect(w / 2 - 9, -20, 9, 16), '#E9DDC8')) +
        title(-4, -11.5, `辞典 ${word}`, 11, '#F6EBDA'),
    );
  });
  return (
    eye.ground(width - 20, 54, 0.38) +
    eye.far(40, leg(half - 22) + leg(-half + 30)) +
    leg(half - 16) +
    dictionaries.join('') +
    at(
      0,
      0,
      form(
        poly(
          [
            [-half, -106],
            [half, -98],
            [half - 14, -136],
            [-half + 14, -143],
          ],
          5,
        ),
        pale(wood, 0.12),
        5,
        grain(-half, -140, half * 2, 40, wood, 4) + stain(20, -118, 26),
      ) +
        form(
          poly(
            [
              [-half, -108],
              [half, -100],
              [half, -86],
              [-half, -94],
            ],
            4,
          ),
          wood,
          4,
        ) +
        crack(30, -106, 0.4, 60),
    ) +
    pile(-half + 44, -126, 54, 50, 7) +
    at(
      16,
      -116,
      form('M-30 0L-24 -22H24L30 0Z', '#7D8578', 4) +
        form(box(-21, -34, 42, 14, 4), '#8E968A', 3) +
        fill(rect(-13, -52, 27, 22), '#F6EBDB') +
        line('M-8 -46h16M-8 -41h11', '#9A8CA0', 2) +
        [-16, -6, 4, 14].map((x) => knob(x, -14, 3, '#E9DDC8') + knob(x + 3, -7, 3, '#E9DDC8')).join(''),
    ) +
    coffee(62, -112) +
    coffee(80, -108, -8) +
    at(98, -112, soft(oval(0, 0, 10, 4), '#6B4A2E', 0.5, 2)) +
    web(half - 34, -88, 40) +
    proof(half - 44, -84, 34, 12, 4, cloth2)
  );
};

/** Boxes for next year, hats for another life. */
export const sundries: Piece = (_, eye, width) => {
  const carton = (x: number, w: number, h: number, words: string, turn = 0) =>
    at(
      x,
      0,
      form(box(-w / 2, -h, w, h, 4), '#C9A67E', 6, fill(rect(-7, -h, 14, 20), '#E3CDA6', 0.9)) +
        form(
          poly(
            [
              [-w / 2, -h],
              [-w / 2 - 14, -h - 13],
              [-6, -h - 9],
              [-2, -h],
            ],
            2,
          ),
          '#D6B68E',
          3,
        ) +
        form(
          poly(
            [
              [w / 2, -h],
              [w / 2 + 12, -h - 15],
              [8, -h - 8],
              [2, -h],
            ],
            2,
          ),
          '#B9946C',
          3,
        ) +
        title(0, -h * 0.46, words, 15, '#7A5038'),
      1,
      turn,
    );
  const hatBox = (x: number, y: number, w: number, h: number, colour: string) =>
    at(
      x,
      y,
      form(
        `M${-w / 2} ${-h}V-4Q0 7 ${w / 2} -4V${-h}Z`,
        colour,
        5,
        [0.2, 0.5, 0.8].map((k) => fill(rect(-w / 2 + w * k - 4, -h, 8, h + 8), '#E9DDC8', 0.6)).join(''),
      ) + form(oval(0, -h, w / 2 + 3, 8), pale(colour, 0.25), 3),
    );
  const rack =
    rod('M-4 0V-150M-44 -150H46M-26 0H20', '#8A7A78', 5) +
    at(
      -20,
      -148,
      form(
        curve(points('-4,0 4,0 22,14 20,84 -20,88 -22,14')),
        '#8FA09A',
        6,
        line('M-4 8V84M8 10V82', deep('#8FA09A', 1), 3, 0.5),
      ),
    ) +
    at(
      22,
      -148,
      form(
        curve(points('-4,0 4,0 20,12 26,64 -22,68 -18,12')),
        '#B98A86',
        6,
        line('M-4 8V64M8 10V62', deep('#B98A86', 1), 3, 0.5),
      ),
    );
  return (
    eye.ground(width - 30, 44, 0.36) +
    at(-104, 0, rack, 1, -4) +
    carton(-46, 92, 62, '明年再理') +
    carton(48, 106, 74, '重要？', 2) +
    at(48, -76, pile(4, 0, 62, 26, 9)) +
    hatBox(-44, -70, 66, 32, '#9C8FB0') +
    hatBox(-42, -112, 52, 26, '#C98F6E') +
    hatBox(126, 0, 66, 40, '#7FA3A0') +
    at(
      124,
      -46,
      form(
        'M-34 0Q-30 -8 -18 -8Q-18 -26 0 -26Q18 -26 18 -8Q30 -8 34 0Q0 8 -34 0Z',
        '#A8A07E',
        4,
        fill('M-20 -13H20V-7H-20Z', '#7A6A5A'),
      ),
      1,
      -8,
    ) +
    at(
      92,
      -88,
      line('M0 0L34 -56', '#8A6A52', 4) + form(curve(points('34,-56! 14,-40 6,-12 16,-8 28,-26')), '#8E97A5', 4),
    ) +
    crumpled(-140, 3, 12) +
    proof(4, -4, 34, 78, 6, '#EFE2CE')
  );
};

/** One spring has resigned and took a proof with it. */
export const oldSofa: Piece = ({ wood }, eye, width, height) => {
  const half = width / 2 - 4;
  const colour = '#A89A7E';
  const coil = Array.from({ length: 7 }, (_, i) => `M-10 ${-i * 8}q10 7 20 0q-10 -7 -20 -8`).join('');
  const back = poly(
    [
      [-half + 14, -30],
      [-half + 20, -height + 40],
      [half - 26, -height + 54],
      [half - 14, -30],
    ],
    26,
  );
  return (
    eye.ground(width - 20, 50, 0.38) +
    [-half + 22, half - 22]
      .map((x, i) => (i ? pile(x, 0, 34, 15, 3) : form(box(x - 6, -18, 12, 18, 2), wood, 3)))
      .join('') +
    form(
      back,
      colour,
      12,
      dust(0, -height + 56, 180, 22) + line(`M-20 ${-height + 50}Q-16 -90 -20 -50`, deep(colour, 1), 4, 0.5),
    ) +
    form(
      poly(
        [
          [-half + 30, -68],
          [half - 30, -62],
          [half - 24, -28],
          [-half + 26, -34],
        ],
        12,
      ),
      pale(colour, 0.15),
      9,
      stain(-46, -48, 30),
    ) +
    form(box(-half + 12, -34, half * 2 - 24, 22, 7), deep(colour, 0.35), 5) +
    [-1, 1]
      .map((side) => form(box(side * (half - 22) - 22, side < 0 ? -98 : -92, 44, 82, [20, 20, 8, 8]), colour, 10))
      .join('') +
    patch(-half + 24, -58, 32, '#B98A86', -8) +
    patch(-58, -118, 40, '#7FA09C', 12) +
    fluff(44, -62, 1.15) +
    at(44, -68, line(coil, '#6F6470', 5) + line(coil, '#C9C0CC', 2.4), 1, 7) +
    proof(54, -138, 40, 14, 3, '#F3E8D6') +
    pile(-100, -66, 58, 34, 12) +
    proof(half - 24, -96, 36, -14, 8, '#EFE2CE') +
    web(-half + 18, -height + 46, 46)
  );
};

/** Worn through by pacing up and down before deadlines. */
export const oldCarpet: Piece = ({ pop, pop2 }, _, width, height) => {
  const half = width / 2;
  const shape = poly(
    [
      [-half + 24, -height + 8],
      [half - 36, -height + 4],
      [half - 6, -12],
      [-half + 6, -4],
    ],
    12,
  );
  const path = curve(
    points(`${-half + 70},-58 -70,-76 20,-54 ${half - 80},-72 ${half - 74},-50 30,-34 -60,-54 ${-half + 80},-38`),
  );
  const ring = (x: number, y: number) => line(oval(x, y, 15, 8), '#6B4A2E', 3, 0.4);
  const prints = [0, 1, 2, 3, 4, 5]
    .map((i) =>
      at(
        -half + 96 + i * 40,
        -58 + (i % 2 ? 9 : -6),
        fill(oval(0, 0, 10, 4.6), '#7A6250', 0.35) + fill(oval(-13, 0, 4, 3.2), '#7A6250', 0.35),
      ),
    )
    .join('');
  const fringe = Array.from(
    { length: 12 },
    (_, i) => `M${num(-half + 8 + i * 1.6)} ${-8 - i * 10}l-11 ${i % 3 ? 2 : 6}`,
  ).join('');
  return (
    soft(shape, '#4A2334', 0.3, 5) +
    line(fringe, '#D9CDB8', 3, 0.9) +
    form(
      shape,
      '#B08B78',
      5,
      line(
        poly(
          [
            [-half + 44, -height + 22],
            [half - 56, -height + 20],
            [half - 32, -24],
            [-half + 32, -18],
          ],
          10,
        ),
        pop,
        6,
        0.7,
      ) +
        soft(path, '#D9CBB2', 0.9, 5) +
        prints +
        ring(70, -98) +
        ring(92, -90) +
        stain(-90, -100, 26, pop2),
    ) +
    form(
      poly(
        [
          [half - 62, -16],
          [half - 8, -48],
          [half - 4, -14],
          [half - 24, -10],
        ],
        7,
      ),
      '#D3C2A8',
      5,
    )
  );
};

/** It leans on a red pencil. Don't touch the pencil. */
export const oldShelf: Piece = ({ wood, metal }, eye, width, height) => {
  const half = width / 2 - 16;
  const board = (y: number, turn: number, things: string) =>
    at(0, y, things + form(box(-half, 0, half * 2, 9, 2), wood, 3), 1, turn);
  const row = (from: number, count: number, seed: number) =>
    Array.from({ length: count }, (_, i) =>
      at(
        from + i * 11,
        0,
        form(box(0, -34 + ((i * 7 + seed) % 9), 10, 34 - ((i * 7 + seed) % 9), 2), DULL[(i + seed) % 6], 2),
        1,
        i === count - 1 ? 14 : 0,
      ),
    ).join('');
  const frame =
    form(box(-half - 6, -height + 30, 10, height - 30, 3), deep(wood, 0.2), 3) +
    form(box(half - 4, -height + 30, 10, height - 30, 3), deep(wood, 0.2), 3) +
    board(-46, 0, pile(-20, 0, 54, 34, 5) + coffee(34, 0)) +
    board(-112, 5, row(-half + 12, 5, 2) + pile(30, 0, 40, 20, 6)) +
    board(-178, -7, pile(-16, 0, 56, 38, 8)) +
    board(-244, 0, row(-half + 10, 7, 4)) +
    form(box(-half - 8, -height + 28, half * 2 + 16, 11, 3), wood, 3) +
    at(
      -8,
      -height + 28,
      pile(0, 0, 74, 28, 10) +
        at(
          26,
          -28,
          form('M-11 -20H11L8 0H-8Z', '#A9744E', 3) + line('M0 -20Q-12 -34 -20 -26M0 -20Q6 -38 16 -28', '#96945E', 4),
        ),
    );
  return (
    eye.ground(width - 30, 32, 0.36) +
    at(0, 0, frame, 1, 5) +
    line(`M${half + 12} -2L${half - 4} -126`, RED, 8) +
    line(`M${half + 10} -2L${half - 6} -126`, '#FFFFFF', 1.8, 0.4) +
    line(`M${half - 5} -128l-1 -9`, '#E9C79E', 6) +
    web(-half + 6, -height + 44, 44) +
    fill(oval(-half, -8, 3), metal)
  );
};

/** Curtains cost money; newspapers come by themselves. */
export function oldFrenchWindow({ metal }: Theme, width: number, height: number): string {
  const [x, y, w, h] = [-width / 2 + 20, -height + 16, width - 40, height - 22];
  const frame = box(x - 7, y - 7, w + 14, h + 13, 5);
  const glass = rect(x, y, w, h);
  const sheet = (sx: number, sy: number, sw: number, sh: number, turn: number, tone = '#E6D8BF') => {
    const d = rect(-sw / 2, -sh / 2, sw, sh);
    const tape = [-1, 1]
      .map((s) => at((s * sw) / 2, -sh / 2, fill(rect(-11, -4, 22, 8), '#C9A67E', 0.9), 1, s * 40))
      .join('');
    return at(
      sx,
      sy,
      fill(d, tone) + newsprint(d, 24, 0, '#8A7C92', 0.6) + line(d, deep(tone, 1), 1.6, 0.6) + tape,
      1,
      turn,
    );
  };
  const bars = `M0 ${y}v${h}M${x} ${num(y + h / 4)}h${w}M${x} ${num(y + h / 2)}h${w}M${x} ${num(y + h * 0.75)}h${w}`;
  return (
    onWall(frame, 6, 8, 0.24) +
    form(frame, metal, 5) +
    clip(
      glass,
      city(x, y, w, h, { clear: false }) +
        line(bars, metal, 6) +
        dust(0, -20, w, 60) +
        sheet(x + w * 0.26, y + h * 0.22, 118, 92, -4) +
        sheet(x + w * 0.74, y + h * 0.16, 112, 76, 5, '#DCCDB2') +
        sheet(x + w * 0.2, y + h * 0.6, 96, 100, 6, '#DCCDB2') +
        sheet(x + w * 0.6, y + h * 0.5, 120, 90, -7) +
        sheet(x + w * 0.84, y + h * 0.82, 90, 84, 8),
    ) +
    crack(x + w * 0.4, y + h * 0.74, 0.7, 10, '#FFFFFF') +
    web(x - 4, y - 4, 66)
  );
}

export function oldWindow({ metal, wood }: Theme, width: number, height: number): string {
  const [x, y, w, h] = [-width / 2 + 10, -height + 6, width - 20, height - 34];
  const frame = box(x - 7, y - 7, w + 14, h + 14, 5);
  const cover = rect(-46, -62, 92, 124);
  return (
    onWall(frame, 6, 9, 0.22) +
    form(frame, metal, 5) +
    clip(rect(x, y, w, h), city(x, y, w, h, { clear: false }) + dust(0, -40, w, 40)) +
    line(`M0 ${y}v${h}M${x} ${num(y + h / 2)}h${w}`, metal, 6) +
    at(
      -10,
      y + h / 2,
      fill(cover, '#C9A050') +
        fill(oval(0, 6, 26), '#E3D0A2') +
        title(0, -48, '春季号', 17, '#F6EBDA') +
        line('M-30 46h60M-30 54h38', '#F6EBDA', 3, 0.8) +
        line(cover, '#8A6A3A', 2, 0.5),
      1,
      -7,
    ) +
    form(box(-width / 2, -28, width, 18, 5), wood, 4) +
    at(
      44,
      -28,
      form('M-13 -20H13L9 0H-9Z', '#A9744E', 3) +
        line('M0 -20Q-4 -40 -18 -38M0 -20Q6 -42 18 -30M0 -20V-34', '#96945E', 4),
    ) +
    web(x, y, 44)
  );
}

/** The way up: a ladder whose missing rungs have been replaced from the desk. */
export const oldStairs: Piece = ({ wood }, eye, _, height) => {
  const [foot, top] = [58, 44];
  const x = (y: number) => foot + ((top - foot) * -y) / height;
  const rungs = Array.from({ length: 10 }, (_, i) => {
    const y = -36 - i * 48;
    const w = x(y);
    if (i === 3)
      return at(
        0,
        y,
        form(
          box(-w - 8, -7, w * 2 + 16, 12, 1),
          '#E3BE62',
          2,
          line(Array.from({ length: 15 }, (__, t) => `M${-w + t * 7} -7v${t % 5 ? 4 : 8}`).join(''), '#6B5A55', 1.6),
        ),
        1,
        -3,
      );
    if (i === 6)
      return at(
        0,
        y,
        form(box(-w - 6, -4, w * 2 + 12, 8, 3), RED, 2) + form(`M${w + 6} -4l12 4l-12 4Z`, '#E9C79E', 1),
        1,
        4,
      );
    if (i === 7)
      return form(
        poly(
          [
            [-w, y - 5],
            [-w * 0.3, y - 3],
            [-w * 0.36, y + 1],
            [-w * 0.26, y + 5],
            [-w, y + 5],
          ],
          1,
        ),
        wood,
        2,
      );
    return form(box(-w, y - 5, w * 2, 10, 4), wood, 3);
  });
  return (
    eye.ground(120, 30, 0.3) +
    soft(`M${-foot + 14} 0L${-top + 20} ${-height}H${top + 22}L${foot + 24} 0Z`, '#6A3350', 0.14, 8) +
    rungs.join('') +
    [-1, 1]
      .map((side) =>
        form(
          poly(
            [
              [side * foot - 6, 0],
              [side * foot + 6, 0],
              [side * top + 5, -height],
              [side * top - 5, -height],
            ],
            3,
          ),
          deep(wood, 0.1),
          4,
        ),
      )
      .join('') +
    at(
      0,
      -84,
      line('M-34 -10L0 -22L34 -10', '#8A7A78', 2) +
        form(box(-36, -12, 72, 26, 3), '#E6D8BF', 3) +
        title(0, 1, '小心！', 15, RED),
      1,
      -4,
    )
  );
};

/** A washing line keeps her from falling, more or less. */
export const oldRailing: Piece = ({ wood }, _, width, height) => {
  const half = width / 2;
  const peg = (x: number, y: number) => form(box(x - 2.5, y - 5, 5, 12, 1.5), '#C9A050', 1.5);
  return (
    form(box(-half, -height + 4, 8, height - 4, 2), wood, 3) +
    line(`M${-half + 4} ${-height + 12}Q0 ${-height + 32} ${half + 4} ${-height + 12}`, '#B9A07E', 4) +
    proof(-26, -30, 30, 3, 2, '#EFE2CE') +
    peg(-26, -50) +
    at(30, -48, form('M-8 0H8V22Q8 32 18 32V40H-2Q-8 38 -8 30Z', '#8FA09A', 3, fill(rect(-9, 3, 20, 5), '#D9CDB8'))) +
    peg(30, -49)
  );
};
