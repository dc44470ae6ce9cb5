/** The attic before: somebody who lives at the office comes here to lie down for four hours. */
import {
  at,
  blur,
  box,
  chip,
  clip,
  curve,
  deep,
  dust,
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
  rect,
  soft,
  stain,
  stand,
  type Theme,
  text,
  web,
} from '../../kit';
import { form, type Piece } from '../../room/form';
import { crate, paperBall, rubbishBag } from '../../room/rubbish';
import { EXTENT } from '../roomLayout';
import { RAIL_START, RISE, stepShape } from './attic';

const dusty = { dusty: 0.3 };

const NOTE = ['#F2DC86', '#EDB7A8', '#B9D3C0', '#BFC6E2'];
/** A sticky note; without a word it has a scribble. */
const note = (x: number, y: number, i: number, turn = 0, word = '') =>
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

/** The only lamp, and it hangs from its own wire. */
export const bareBulb = (x: number, y: number, wire: number) =>
  glow(x, y, 420, '#FFE9B8', 0.42) +
  glow(x, y, 150, '#FFE9B0', 0.55) +
  line(`M${x} ${y - 26}V${y - wire}`, '#5E4A52', 4) +
  form(box(x - 9, y - 36, 18, 20, 4), '#7A6A70', 3) +
  fill(oval(x, y, 17, 19), '#FFF6D2') +
  line(`M${x - 6} ${y + 2}l4 -7l4 7l4 -7`, '#E8A23C', 2.4);

// ---- the building, worn ----

export function oldGable({ wall }: Theme, width: number, height: number): string {
  const [left, top] = [-width / 2 - 1, -height / 2];
  const boards = Array.from({ length: 5 }, (_, i) => {
    const x = -width / 2 + (i * width) / 5;
    return (
      fill(
        rect(x, top, width / 5, height),
        mix(wall, ['#CDB59C', '#B39A88', '#C6AE92', '#BCA394', '#D2BCA2'][i], 0.75),
      ) +
      line(`M${x} ${top}v${height}`, '#7A5A54', 3.4, 0.55) +
      line(`M${x + 4} ${top}v${height}`, '#EBD9C2', 1.8, 0.5) +
      line(`M${x + 18} ${top + 60 + i * 80}q12 60 2 130`, '#8A6A5C', 2, 0.35) +
      fill(oval(x + 26, height / 2 - 60 - i * 90, 6, 9), '#8A6A5C', 0.4)
    );
  });
  return (
    fill(rect(left, top, width + 2, height), wall) +
    boards.join('') +
    fill(rect(left, height / 2 - 20, width + 2, 20), lin(['#A98F7C', '#8A6E68']))
  );
}

export function oldFront(theme: Theme, width: number, height: number): string {
  const [left, top] = [-width / 2 - 1, -height / 2];
  return (
    fill(rect(left, top, width + 2, height), lin(['#9A7F74', '#B79C88', '#A08478'])) +
    [0, 1, 2, 3]
      .map(
        (i) =>
          line(`M${left} ${top + 60 + i * 36}h${width + 2}`, '#7A5A54', 3, 0.5) +
          line(`M${left} ${top + 64 + i * 36}h${width + 2}`, '#E6D2BC', 1.6, 0.5),
      )
      .join('') +
    fill(rect(left, top, width + 2, 32), lin([pale(theme.wood, 0.3), theme.wood, deep(theme.wood, 0.6)]))
  );
}

/** Six steps, of which one is a stack of files. */
export const oldStairs = ({ wood }: Theme) =>
  soft(rect(-70, -14, 148, 22), '#3F2F45', 0.4, 8) +
  Array.from({ length: 6 }, (_, i) => 5 - i)
    .map((i) => {
      const { half, y } = stepShape(i);
      if (i === 2)
        return ['#7F97BE', '#C2716A', '#A9B08A', '#B9A27C']
          .map((colour, k) =>
            form(
              box(-half + 6 + (k % 2) * 9, y - 12 - k * 12, half * 2 - 18, 12, 3),
              colour,
              2.4,
              fill(rect(30, y - 12 - k * 12, 20, 12), '#F3EADB'),
            ),
          )
          .join('');
      const colour = mix(wood, '#9A8C8E', 0.2 + (i % 3) * 0.15);
      const { riser, tread } = stepShape(i);
      return (
        fill(riser, lin([deep(colour, 1), '#5F4C55'])) +
        form(tread, pale(colour, 0.12), 3, line(`M-40 ${y - 40}q30 -5 70 1`, deep(colour, 1), 2, 0.5)) +
        (i === 4 ? line(`M${half - 30} ${y - 50}l-8 20l10 16`, '#4F3D45', 3, 0.7) : '')
      );
    })
    .join('') +
  pair((m) => form(`M${m * 84 - 6} 2V-30L${m * 56 - 4} ${-RISE - 4}H${m * 56 + 4}L${m * 84 + 6} -30V2Z`, wood, 4));

/** Barrier tape between broom and umbrella has to do for a rail. */
export function oldRail(gap: readonly [from: number, to: number]): string {
  const stripe = (from: number, to: number, y: number, sag: number) => {
    const d = `M${from} ${y}Q${(from + to) / 2} ${y + sag} ${to} ${y}`;
    return line(d, '#E9DFD2', 12) + line(d, '#C2645E', 12, 1, 'stroke-dasharray="16 18" style="stroke-linecap:butt"');
  };
  const post = (x: number, colour: string) =>
    line(`M${x} 0V-70`, deep(colour, 0.7), 11) + line(`M${x - 2} 0V-70`, colour, 7);
  const spots = [RAIL_START, -510, -400, gap[0] - 6, gap[1] + 6, 90, 330, 560, 760, EXTENT.x];
  return (
    spots
      .slice(1)
      .map((x, i) => (i === 3 ? '' : stripe(spots[i], x, -52, 26 + (i % 3) * 9)))
      .join('') + spots.map((x, i) => post(x, ['#A88A62', '#8E94A6', '#9A7C66'][i % 3])).join('')
  );
}

/** A small window, stuffed with a folder; the blind hangs by one cord. */
export function oldWindow(): string {
  const pane = box(-98, -88, 196, 190, 4);
  return (
    onWall(box(-116, -106, 232, 226, 8), 6, 10) +
    form(box(-116, -106, 232, 226, 8), '#9C8C84', 7) +
    fill(pane, lin(['#59608E', '#8C86A8', '#B9A2A8'])) +
    clip(
      pane,
      fill('M-98 102V40L-60 18L-20 44V30L30 4L74 36L98 26V102Z', '#4C4A6E') +
        glow(40, -44, 40, '#E9E2C4', 0.6) +
        fill(oval(40, -44, 15), '#E4DCC0', 0.8) +
        dust(-30, 70, 180, 60) +
        line('M60 -88L34 -30L56 4L30 40M34 -30L-6 -44M56 4L98 14', '#E6EAF2', 3, 0.9),
    ) +
    line('M0 -90V104M-98 8H98', '#84757A', 11) +
    line('M-2 -90V104M-98 5H98', '#B3A49C', 5) +
    at(
      -6,
      -92,
      Array.from({ length: 7 }, (_, i) => form(box(-112, i * 13, 224, 10, 4), '#C4B9A8', 2.4)).join(''),
      1,
      9,
    ) +
    form(box(-128, 112, 256, 18, 6), '#A39286', 4) +
    web(-98, 8, 60) +
    note(58, 62, 0, 8, '明天看')
  );
}
