/** The roof before it was a terrace: a dry pond, and a duck that waits. */
import {
  at,
  box,
  brush,
  clay,
  clip,
  crack,
  curve,
  fill,
  lin,
  line,
  mix,
  num,
  oval,
  type Point,
  random,
  rect,
  soft,
} from '../../kit';
import { afternoon, blade, bush, group, pot, tuft } from '../../room/gardenPlants';
import { EXTENT, TERRACE, TERRACE_END } from '../roomLayout';
import { litter, MOSS } from './beforeGarden';
import { diamonds } from './shell';
import { WIDTH } from './view';

/** It stays when the pond goes. */
export const duck = () =>
  soft(oval(6, 12, 34, 8), '#4E3A3A', 0.4, 4) +
  clay(
    curve([
      [-30, -6],
      [-12, 0],
      [6, -10],
      [32, -8],
      [30, 8],
      [8, 16],
      [-20, 12],
    ]),
    '#FFD24A',
    { depth: 6 },
  ) +
  clay(oval(16, -24, 17), '#FFD24A', { depth: 5 }) +
  fill('M30 -26q16 2 15 7q-8 5 -17 1Z', '#F58A3C') +
  fill(oval(20, -28, 3.2, 3.8), '#3A2E3C') +
  fill(oval(19, -29.6, 1.2), '#FFFFFF') +
  at(14, -42, clay('M-12 4L0 -13L12 4Z', '#F5F0E4', { depth: 2, inside: line('M-8 -1h20', '#8FA6C4', 1.4) }));

/** The pond has dried up. The duck is waiting. */
export const oldPond = () => {
  const rim = curve([
    [-196, -64],
    [-160, -112],
    [-70, -130],
    [30, -126],
    [140, -118],
    [198, -70],
    [150, -22],
    [40, -4],
    [-80, -8],
    [-168, -28],
  ]);
  const bed = curve([
    [-168, -64],
    [-138, -98],
    [-60, -112],
    [30, -108],
    [122, -102],
    [168, -68],
    [126, -34],
    [34, -20],
    [-70, -24],
    [-146, -40],
  ]);
  const next = random(61);
  const cracks = Array.from({ length: 13 }, () => {
    const [x, y] = [(next() - 0.5) * 270, -94 + next() * 60];
    return `M${num(x)} ${num(y)}l${num(14 + next() * 12)} ${num((next() - 0.5) * 12)}l${num(8 + next() * 10)} ${num(8 - next() * 5)}m-14 -6l${num(-6 + next() * 8)} 12`;
  }).join('');
  const stones = Array.from({ length: 24 }, (_, i) => {
    const a = (i / 24) * Math.PI * 2;
    return at(
      Math.cos(a) * 182,
      -66 + Math.sin(a) * 56,
      clay(oval(0, 0, 25, 14), ['#B9AFA4', '#A79F98', '#C6B8A6'][i % 3], { depth: 5, line: 0.35 }),
    );
  });
  return (
    soft(rim, '#5A4A4A', 0.35, 7) +
    fill(rim, '#9C9082') +
    fill(bed, lin(['#7F6A56', '#B39A78'])) +
    clip(
      bed,
      line(cracks, '#5F4C40', 3, 0.7) +
        soft(oval(90, -46, 44, 11), '#7C8A62', 0.8, 5) +
        litter(-150, -100, 300, 80, 26, 31, 13),
    ) +
    stones.join('') +
    at(-16, -62, duck()) +
    at(112, -24, tuft(9, 44, MOSS, { spread: 46, width: 0.1 })) +
    at(60, -72, clay(oval(0, 0, 10, 6), '#A9B7BC', { depth: 2 }) + clay(oval(0, -3, 8, 3), '#7E8C92', { depth: 1 }))
  );
};

export const oldPots = () =>
  afternoon(160, 10) +
  group(
    [
      -48,
      -4,
      at(
        0,
        -48,
        line('M0 0Q4 -30 -8 -62M-2 -30L18 -52', '#94805A', 5) +
          fill(blade(-8, -60, 26, 210) + blade(18, -52, 24, 140) + blade(2, -28, 22, 250), '#A9935A'),
      ) +
        pot(62, 54, '#B58468') +
        crack(-18, -46, 0.5),
    ],
    [24, 2, at(0, -36, tuft(9, 44, '#A9935A', { spread: 96 })) + pot(54, 42, '#A79C8C')],
    [66, 4, at(0, -18, pot(44, 38, '#B9785C'), 1, 88)],
  ) +
  litter(-80, -8, 160, 20, 18, 41);

/** A vine on a leaning frame, and the sock that the wind once hung there. */
export const oldVine = () => {
  const wood = '#96806A';
  const post = (x: number, turn: number) =>
    at(x, 0, clay(box(-6, -250, 12, 250, 4), wood, { depth: 3, line: 0.4 }), 1, turn);
  const vine = (d: Point[], w: number) =>
    brush(d, w, '#7E6448', 1, { w0: 1, w1: 0.4 }) +
    brush(
      d.map(([x, y]): Point => [x - 1.6, y - 1]),
      w * 0.3,
      '#B9986C',
      0.8,
    );
  return (
    afternoon(220, 10) +
    post(-104, 3) +
    post(100, -4) +
    at(0, -240, clay(box(-122, -6, 244, 12, 4), wood, { depth: 3, line: 0.4 }), 1, 3) +
    at(0, -150, clay(box(-112, -5, 224, 10, 4), wood, { depth: 3, line: 0.4 }), 1, -2) +
    vine(
      [
        [-90, 0],
        [-108, -90],
        [-70, -170],
        [-20, -230],
        [60, -246],
        [112, -210],
      ],
      10,
    ) +
    vine(
      [
        [90, 0],
        [70, -70],
        [96, -140],
        [40, -190],
        [-30, -160],
        [-70, -190],
      ],
      8,
    ) +
    vine(
      [
        [-70, -170],
        [-20, -120],
        [10, -170],
        [50, -110],
      ],
      5,
    ) +
    fill(
      [
        [-60, -176, 200],
        [-30, -226, 160],
        [20, -240, 190],
        [60, -246, 170],
        [100, -212, 150],
        [40, -190, 200],
        [-20, -122, 170],
        [50, -112, 160],
        [86, -70, 120],
        [-104, -96, 230],
      ]
        .map(([x, y, t]) => blade(x, y, 34, t, 0.44))
        .join(''),
      '#B08A4E',
    ) +
    fill(
      [
        [-44, -200, 140],
        [0, -236, 220],
        [80, -234, 200],
        [10, -166, 180],
        [92, -130, 140],
      ]
        .map(([x, y, t]) => blade(x, y, 28, t, 0.44))
        .join(''),
      '#8E7A4A',
    ) +
    at(
      16,
      -150,
      line('M-4 -6h12', '#C9A06C', 5) +
        clay('M-6 0H10V26Q12 34 24 36Q28 46 14 47Q-4 46 -6 30Z', '#D98F93', {
          depth: 3,
          inside: fill('M-10 6H14V12H-10ZM-10 18H14V24H-10Z', '#F6E6D8'),
        }),
    )
  );
};

/** The roof before it was a terrace, with the hedge through which she does her shopping. */
export function oldTerrace(): string {
  const [back, front] = [-TERRACE_END, -TERRACE];
  const next = random(29);
  const jungle = Array.from({ length: 13 }, (_, i) =>
    at(
      EXTENT.left + 60 + i * 180,
      back + 16,
      bush(250, 96 + (i % 4) * 24, i % 2 ? '#7F8F55' : '#939A5A', { leaf: 21, seed: 70 + i }),
    ),
  ).join('');
  const hole = at(
    -130,
    back - 6,
    fill(oval(0, -24, 44, 34), '#4A5A42') +
      fill(oval(3, -22, 35, 27), lin(['#A9CBD6', '#7FA9B8'])) +
      clay(
        curve([
          [-26, -22],
          [26, -22],
          [20, 6],
          [-20, 6],
        ]),
        '#C79A66',
        { depth: 5, line: 0.4, inside: line('M-30 -14H30M-30 -5H30', '#8F6A42', 2.4, 0.7) },
      ) +
      clay(oval(-8, -27, 8), '#D9694F', { depth: 2 }) +
      clay(box(2, -44, 11, 23, 3), '#FFF6E4', { depth: 2 }) +
      line('M-24 -22Q0 -62 24 -22', '#8F6A42', 4) +
      line('M0 -42Q60 -66 120 20', '#C9B088', 2.4),
  );
  return (
    fill(rect(EXTENT.left, back, WIDTH, front - back), '#8F8468') +
    clip(
      rect(EXTENT.left, back, WIDTH, front - back),
      diamonds(EXTENT.left, back, 80, 40, 28, 7, () =>
        next() > 0.1 ? mix('#C4B49A', ['#E0D2BC', '#A89C84', '#CBAE8E'][Math.floor(next() * 3)], 0.5) : undefined,
      ),
    ) +
    fill(
      rect(EXTENT.left, back, WIDTH, 40),
      lin([
        ['#4F4A4A', 0.4],
        ['#4F4A4A', 0],
      ]),
    ) +
    jungle +
    hole +
    Array.from({ length: 18 }, (_, i) =>
      at(
        EXTENT.left + 40 + i * 122,
        front - 14 - ((i * 67) % 150),
        tuft(7, 26 + ((i * 13) % 22), i % 2 ? MOSS : '#A5A45F', { spread: 54, width: 0.12, seed: i + 1 }),
      ),
    ).join('') +
    litter(EXTENT.left, back + 30, WIDTH, front - back - 40, 130, 77, 14)
  );
}
