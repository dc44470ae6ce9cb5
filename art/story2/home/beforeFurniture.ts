/** The editor's old furniture. Most of it is held up by paper. */
import {
  at,
  box,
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
  oval,
  pale,
  patch,
  poly,
  rect,
  soft,
  stain,
  web,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { pile, proof, title } from '../print';
import { coffee, crumpled, DULL, RED } from './beforePaper';
import { type Piece, rod } from './motifs';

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
