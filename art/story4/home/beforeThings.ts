/** The attic before: somebody who lives at the office comes here to lie down for four hours. */
import {
  at,
  blur,
  box,
  chip,
  curve,
  deep,
  emoji,
  fill,
  glow,
  knob,
  lin,
  line,
  mix,
  onWall,
  oval,
  pair,
  pale,
  poly,
  random,
  soft,
  stain,
  stand,
  text,
} from '../../kit';
import { form, type Piece } from '../../room/form';
import { crate, paperBall, rubbishBag } from '../../room/rubbish';

const dusty = { dusty: 0.3 };

const NOTE = ['#F2DC86', '#EDB7A8', '#B9D3C0', '#BFC6E2'];

/** A sticky note; without a word it has a scribble. */
export const note = (x: number, y: number, i: number, turn = 0, word = '') =>
  at(
    x,
    y,
    blur(fill('M-18 -16H20L24 24H-16Z', '#5B4A5E'), 3, 0.28) +
      fill('M-19 -19H19V14Q18 20 11 19H-19Z', lin([pale(NOTE[i % 4], 0.3), NOTE[i % 4]])) +
      fill('M11 19Q18 19 19 12Q13 13 11 19Z', deep(NOTE[i % 4], 0.9)) +
      (word
        ? text(0, 1, word, { size: word.length > 2 ? 12 : 17, weight: 900, colour: '#6A4A58' })
        : line('M-12 -8H11M-12 0H8M-12 8H4', '#7C6470', 2.4, 0.6)),
    1,
    turn,
  );

/** Notes on notes. The one in the middle says what all others forget. */
export function stickyNotes(): string {
  const next = random(31);
  const all = Array.from({ length: 26 }, (_, i) => {
    const [column, row] = [i % 6, Math.floor(i / 6)];
    return note(
      -92 + column * 36 + next() * 14,
      -66 + row * 33 + next() * 14,
      Math.floor(next() * 4),
      next() * 26 - 13,
    );
  });
  return (
    all.join('') +
    note(-44, 2, 1, -7, '急') +
    note(14, -24, 0, 6, '很急') +
    note(52, 30, 3, -4, '睡觉') +
    line('M34 32H70', '#C2504E', 3.4)
  );
}

/** Five calendars, five times the same good intention. */
export function wishes(): string {
  const cat = (colour: string) =>
    line('M-11 6V-5L-12 -15L-4 -9H4L12 -15L11 -5V6Q0 14 -11 6Z', colour, 2.8) +
    pair((side) => fill(oval(side * 5, -2, 1.7), colour)) +
    line('M0 2v2', colour, 2.4);
  return [0, 1, 2, 3, 4]
    .map((i) => {
      const [x, y, fresh] = [-76 + i * 38, 34 - i * 21 + (i % 2) * 6, i / 4];
      const sheet = mix('#D9C29C', '#FBF3E2', fresh);
      return at(
        x,
        y,
        onWall(box(-23, -32, 46, 64, 3), 3, 4, 0.3) +
          form(box(-23, -32, 46, 64, 3), sheet, 3, fill('M-30 -40H30V-18H-30Z', mix('#B98478', '#D9645E', fresh))) +
          text(0, -25, '元旦', { size: 12, weight: 900, colour: '#FFF6E6' }) +
          at(0, 0, cat('#6A4A58'), 0.95) +
          text(0, 22, '养猫!', { size: 12, weight: 900, colour: '#B5524C' }),
        1,
        [-5, 3, -2, 5, -3][i],
      );
    })
    .join('');
}

/** A cup of instant noodles, its foot at x, y. */
function noodleCup(x: number, y: number, scale: number, colour: string, turn = 0, open = false): string {
  return at(
    x,
    y,
    form(
      poly(
        [
          [-24, -46],
          [24, -46],
          [17, 0],
          [-17, 0],
        ],
        4,
      ),
      '#F3E9D8',
      5,
      fill('M-30 -34H30V-14H-30Z', colour) + line('M-12 -24q4 -5 8 0t8 0t8 0', '#FFF3D6', 3),
    ) +
      form(oval(0, -46, 25, 6), open ? '#E2B66A' : '#FFFDF6', 2.4) +
      (open ? line('M-4 -48L16 -74M4 -47L24 -70', '#B5714A', 3.4) + line('M-14 -47q6 -5 12 0t12 0', '#F7DB9C', 3) : ''),
    scale,
    turn,
  );
}

/** A folding table with the tower of all nights since spring. Somebody has measured it. */
export const noodleTable: Piece = (_, { wood }, eye) => {
  const colours = ['#C9655A', '#D99A4E', '#7FA08C', '#8A94B8'];
  const cups = Array.from({ length: 9 }, (_, i) => {
    const lean = Math.sin(i * 0.75) * 5 + i * 1.9;
    return noodleCup(-36 + lean, -92 - i * 23.5, 0.84, colours[(i * 3) % 4], i * 0.8 - 2, i === 8);
  });
  const leg = (x: number, to: number, colour: string) => line(`M${x} -84L${to} -2`, colour, 8);
  const top = poly(
    [
      [-104, -122],
      [104, -122],
      [118, -82],
      [-118, -82],
    ],
    10,
  );
  const laptop =
    form(
      poly(
        [
          [22, -98],
          [88, -98],
          [96, -88],
          [16, -88],
        ],
        4,
      ),
      '#8E93A2',
      3,
    ) +
    form(
      poly(
        [
          [26, -146],
          [82, -148],
          [88, -99],
          [22, -98],
        ],
        5,
      ),
      '#6E7384',
      4,
    ) +
    fill(
      poly(
        [
          [32, -140],
          [77, -142],
          [82, -105],
          [28, -104],
        ],
        3,
      ),
      '#AFC4DE',
    ) +
    text(55, -120, '99+', { size: 17, weight: 900, colour: '#C2504E' }) +
    glow(55, -122, 44, '#CFE2FF', 0.4);
  return (
    eye.ground(220, 60) +
    leg(-76, 60, deep(wood, 0.5)) +
    leg(76, -60, deep(wood, 0.5)) +
    leg(-92, 74, wood) +
    leg(92, -74, wood) +
    at(0, 9, form(top, deep(wood, 0.5), 4)) +
    form(top, wood, 6, stain(50, -96, 22)) +
    laptop +
    cups.join('') +
    form(
      box(-92, -308, 12, 218, 2),
      '#E9CE82',
      2,
      Array.from({ length: 20 }, (_, i) => line(`M-92 ${-300 + i * 11}h${i % 5 ? 5 : 9}`, '#7C5A3E', 1.6)).join(''),
    ) +
    stand('beverage-box', 96, -88, 34, 84, dusty) +
    note(100, -66, 0, 6, '吃饭')
  );
};

/** A camp bed with a briefcase as its pillow. The blazer that covers it has slept more than she. */
export const campBed: Piece = (_, { linen }, eye) => {
  const [left, right] = [eye.back([-146, -66], 74), eye.back([146, -66], 74)];
  const cloth = poly(
    [
      [...left, 10],
      [...right, 10],
      [150, -58, 8],
      [-150, -58, 8],
    ],
    8,
  );
  const cross = (x: number) =>
    line(`M${x - 24} -56L${x + 24} -2M${x + 24} -56L${x - 24} -2`, '#7B7480', 7) + knob(x, -29, 5, '#B5AEB4');
  const [grey, lighter] = ['#7D7B94', '#9391AA'];
  const blazer = curve([
    [-34, -110],
    [10, -124],
    [70, -126],
    [124, -112],
    [142, -70],
    [136, -26, true],
    [70, -20],
    [4, -28, true],
    [-22, -60],
  ]);
  const lapel = (m: -1 | 1) =>
    poly(
      [
        [44, -122],
        [44 + m * 30, -124],
        [44 + m * 34, -92],
        [44 + m * 20, -90],
        [44 + m * 2, -52],
      ],
      4,
    );
  const sleeve = curve([
    [112, -112],
    [140, -94],
    [150, -48],
    [148, -4, true],
    [124, -4, true],
    [120, -46],
    [104, -80],
  ]);
  return (
    eye.ground(300, 70) +
    [-108, 0, 108].map(cross).join('') +
    form(cloth, '#97A08A', 7) +
    form(box(-154, -66, 308, 13, 6), '#8A8490', 4) +
    form(box(-138, -112, 88, 50, 10), '#8A5E4A', 6, line('M-138 -90H-50', '#6B4438', 3)) +
    line('M-108 -112q14 -16 28 0', '#6B4438', 6) +
    chip(box(-101, -94, 14, 9, 2), '#D9B86A') +
    form(blazer, grey, 10, line('M46 -60V-18', '#5F5C78', 3, 0.7)) +
    form(
      poly(
        [
          [30, -124],
          [58, -124],
          [46, -62],
        ],
        3,
      ),
      linen,
      3,
    ) +
    pair((m) => form(lapel(m), lighter, 4)) +
    form(box(-2, -62, 30, 8, 3), lighter, 2) +
    form(sleeve, grey, 7) +
    [-14, 0].map((y) => knob(54, y - 34, 4, '#D9B86A')).join('') +
    form(oval(-30, -128, 13), linen, 4) +
    fill(oval(-30, -128, 9), '#F7F1E4') +
    line('M-30 -128V-134M-30 -128L-25 -126', '#6A4A58', 2.2) +
    pair((side) => knob(-30 + side * 9, -140, 4, '#C2504E')) +
    text(84, -146, 'z z', { size: 20, weight: 900, colour: '#8E94C0' })
  );
};

/** Bags and cups, and the one parcel she never opened, because there is no cat yet. */
export function nightlyHeap(): string {
  const bed =
    crate(76, 0, 1.12, 0, '') +
    at(
      76,
      0,
      text(0, -30, '猫窝', { size: 21, weight: 900, colour: '#8A5E4A' }) +
        form('M-6 -78Q-30 -104 -34 -84Q-32 -74 -6 -76Q20 -74 24 -84Q22 -104 -6 -78Z', '#CE6F6C', 4),
    );
  return (
    rubbishBag(-104, -26, 1.12, '#7F8798') +
    rubbishBag(-36, -30, 0.86, '#9A8FA8') +
    bed +
    noodleCup(-64, 8, 0.8, '#C9655A', -84) +
    noodleCup(2, 4, 0.86, '#D99A4E', 8, true) +
    stand('newspaper', -128, 8, 56, -10, dusty) +
    paperBall(28, 14, 0.72) +
    paperBall(-26, 16, 0.6) +
    stand('socks', 138, 12, 44, 14)
  );
}

/** What she brought home from work, to be read on a free evening. */
export const homework = () =>
  crate(
    -40,
    -34,
    1.3,
    0,
    stand('rolled-up-newspaper', -14, -56, 54, -14, dusty) + stand('umbrella', 20, -52, 62, 18, dusty),
  ) +
  at(-40, -34, text(0, -38, '周末看', { size: 24, weight: 900, colour: '#8A5E4A' })) +
  crate(66, 0, 1.05, 0, '') +
  at(66, 0, text(0, -30, '下周末', { size: 20, weight: 900, colour: '#8A5E4A' })) +
  stand('takeout-box', 66, -62, 62, -6) +
  stand('takeout-box', -122, 4, 54, 9, dusty) +
  stand('hot-beverage', 140, 8, 46) +
  paperBall(-70, 20, 0.7) +
  paperBall(8, 22, 0.6);

/** A place on the floor that has been kept free for five years: taped off, with a bowl. Drawn flat round its middle. */
export const reserved = () => {
  const tape = (path: string) =>
    line(path, '#5B3A4E', 13, 0.18) +
    line(path, '#F2D36A', 11) +
    line(path, '#FFF3BE', 3, 0.6, 'stroke-dasharray="22 14"');
  const paw = (x: number, y: number) =>
    fill(
      oval(x, y, 12, 6) + [-13, -5, 5, 13].map((dx) => oval(x + dx, y - 9 + Math.abs(dx) * 0.2, 4, 2.6)).join(''),
      '#F2D36A',
      0.75,
    );
  return (
    tape('M-150 -34L-118 -58L-94 -36H94L118 -58L150 -34') +
    tape('M-150 -34L-176 56H176L150 -34') +
    paw(-128, 30) +
    paw(-104, -4) +
    `<g transform="translate(10 12) scale(1 .6)">${text(0, 0, '留给猫', { size: 62, colour: '#FFF3DC' })}</g>` +
    at(
      136,
      34,
      soft(oval(5, 8, 38, 11), '#3A2238', 0.5, 4) +
        form('M-34 -12H34L26 12H-26Z', '#7FA8EA', 6) +
        fill(oval(0, -12, 34, 9), '#FFFDF6') +
        fill(oval(0, -11, 26, 6), '#C9D3EA') +
        fill(oval(-2, 2, 9, 4.4), '#FFFDF6') +
        fill('M5 2l9 -5v10Z', '#FFFDF6'),
    )
  );
};

/** 凯文 has measured, sawn and gone to fetch the next window. */
export const toolbox = () =>
  soft(oval(6, 3, 72, 11), '#3A2238', 0.5, 5) +
  at(0, -36, emoji('toolbox', 92, { dusty: 0.55 })) +
  line('M58 -3H124', '#F4C04A', 9) +
  line('M62 -6v4M74 -6v3M86 -6v4M98 -6v3M110 -6v4', '#7A4A3A', 2);
