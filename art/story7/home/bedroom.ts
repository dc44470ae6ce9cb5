/** Her bedroom as a greenhouse (style 1), around a bed in bloom. All pieces stand on 0,0; what hangs has its lower end there. */

import { ball, body, rod, slab, stud, tub } from '../../items/parts';
import { at, box, clay, clip, curve, fill, glow, lin, line, mix, oval, type Point, pair, puff } from '../../kit';
import { blade, bunch, flower, SPECIES } from '../../room/flowers';
import type { Style } from '../../room/form';
import { bush, garland, ground, iron, potted, trailing, vessel } from '../../room/pottedPlants';
import { HOME_THEMES } from './themes';

const { wood, wood2, trim, pop, metal } = HOME_THEMES[1];

/** What every window of the house looks out on: the tram street and the plum tree. */
export function streetView(w: number, h: number): string {
  const house = (x: number, width: number, high: number, colour: string) =>
    fill(box(x, -high, width, high, 3), colour) +
    fill(`M${x - 3} ${-high}L${x + width / 2} ${-high - 16}L${x + width + 3} ${-high}Z`, mix(colour, '#C77B7B', 0.4)) +
    [0.24, 0.62].map((k) => fill(box(x + width * k, -high + 9, width * 0.17, 11, 2), '#FFF3C4', 0.9)).join('');
  const twig: Point[] = [
    [w * 0.5, -h * 0.98],
    [w * 0.2, -h * 0.84],
    [-w * 0.06, -h * 0.86],
    [-w * 0.3, -h * 0.74],
  ];
  return (
    fill(box(-w / 2, -h, w, h, 0), lin(['#8FD3F5', '#CDEFFB', '#FFF6DC'])) +
    [
      [-0.2, 0.7, 15],
      [0.22, 0.56, 12],
    ]
      .map(
        ([x, y, r]) =>
          fill(oval(w * x, -h * y, r * 1.5, r * 0.6), '#FFFFFF', 0.85) +
          fill(oval(w * x + r * 0.3, -h * y - r * 0.4, r * 0.8, r * 0.6), '#FFFFFF', 0.85),
      )
      .join('') +
    house(-w * 0.52, w * 0.34, h * 0.34, '#FFD9C2') +
    house(-w * 0.16, w * 0.32, h * 0.28, '#D5EBD0') +
    house(w * 0.18, w * 0.36, h * 0.37, '#FFE9B8') +
    fill(box(-w / 2, -h * 0.1, w, h * 0.1, 0), '#B9C3D6') +
    line(`M${-w / 2} ${-h * 0.42}Q0 ${-h * 0.37} ${w / 2} ${-h * 0.44}`, '#6E7796', 1, 0.7) +
    at(
      -w * 0.08,
      -h * 0.05,
      body(box(-19, -22, 38, 19, 5), '#E8574F', { inside: fill(box(-20, -10, 40, 3, 0), '#FFF3D8') }) +
        [-11, 0, 11].map((x) => fill(box(x - 4, -18.5, 8, 7, 1.5), '#DDF5FB')).join('') +
        line('M0 -22L5 -30', '#6E7796', 1.3),
    ) +
    line(
      `M${twig.map(([x, y]) => `${x} ${y}`).join('L')}M${w * 0.2} ${-h * 0.84}L${w * 0.1} ${-h * 0.7}`,
      '#7A4A44',
      3.4,
    ) +
    [
      [0.36, 0.93],
      [0.2, 0.82],
      [0.1, 0.71],
      [0.04, 0.88],
      [-0.1, 0.84],
      [-0.22, 0.8],
      [-0.31, 0.73],
      [0.28, 0.9],
    ]
      .map(([x, y], i) => flower('camellia', w * x, -h * y, 5.5, i % 3 ? '#FFB3C8' : '#FFFFFF'))
      .join('')
  );
}

export function leafWindow(): string {
  const glass = 'M-62 -12V-112Q-60 -172 0 -184Q60 -172 62 -112V-12Z';
  return (
    at(5, 6, fill(glass, '#7A3F5E', 0.16)) +
    clip(glass, at(0, -12, streetView(124, 172)) + fill('M-40 -190L-14 -190L-54 -8L-80 -8Z', '#FFFFFF', 0.3)) +
    iron(`${glass}M0 -12V-184M-62 -98H62M-62 -98Q-34 -150 0 -184M62 -98Q34 -150 0 -184`, 6) +
    blade(-22, -102, 26, -30, '#A9DE9C', 0.6) +
    blade(22, -102, 26, 30, '#8FD694', 0.6) +
    slab(0, 0, 148, 13, wood2, 4)
  );
}

export const flowerVine = () =>
  pair((side) => ball(side * 130, -146, 5, metal)) +
  garland(
    [
      [-130, -146],
      [-96, -92],
      [-40, -62],
      [0, -58],
      [40, -62],
      [96, -92],
      [130, -146],
    ],
    {
      leaf: 20,
      count: 36,
      flowers: ['pansy', 'camellia', 'cosmos'],
      r: 11,
      each: 2,
      colours: ['#B395EE', '#FFFBF2', '#FF9DBB'],
    },
  ) +
  [-88, -44, 0, 44, 88]
    .map((x) => {
      const y = -60 - (Math.abs(x) / 130) ** 2 * 76;
      return at(
        x,
        y,
        line('M0 0V20', '#7FA84E', 1.8) +
          `<g transform="translate(0 12) scale(1 -1)">${SPECIES.lavender.head(8, x % 88 ? '#A98BE4' : '#C9B2F4')}</g>`,
      );
    })
    .join('') +
  pair((side) =>
    garland(
      [
        [side * 130, -146],
        [side * 137, -104],
        [side * 130, -60],
      ],
      { leaf: 17, count: 9, flowers: ['camellia'], r: 8, each: 3 },
    ),
  );

export const pothos = () =>
  line('M0 -155L-20 -112M0 -155L20 -112', '#C99B62', 2.2) +
  at(
    0,
    -110,
    at(0, 2, bush([[0, -4, 27, 12]], '#8ACD6A', 3)) +
      at(0, 4, trailing(56, 104, 9, ['#6CC26A', '#8ACD6A', '#B9DF78'])) +
      body('M-22 0H22Q20 26 8 28H-8Q-20 26 -22 0Z', trim, { inside: fill(box(-24, 8, 48, 5, 0), pop) }),
  );

export const hanger = () =>
  ground(50) +
  iron(
    'M0 -4V-196M0 -8L-22 0M0 -8L22 0M0 -186Q-26 -188 -28 -206M0 -186Q26 -188 28 -206M0 -150Q-22 -152 -25 -166M0 -150Q22 -152 25 -166',
    5,
  ) +
  ball(0, -204, 7, metal) +
  // her good apron, and the hat for Sundays
  body('M12 -160Q24 -168 35 -160L42 -84Q24 -76 8 -84Z', '#FFB3C4', {
    inside: [0, 1, 2, 3, 4, 5]
      .map((i) => flower('daisy', 16 + (i % 2) * 15, -146 + Math.floor(i / 2) * 26 + (i % 2) * 9, 5))
      .join(''),
  }) +
  at(
    -24,
    -168,
    body(oval(0, 0, 25, 8), '#F2CD88') +
      body('M-13 -1Q-15 -20 -8 -23Q0 -27 8 -23Q15 -20 13 -1Q0 4 -13 -1Z', '#F2CD88', {
        inside: fill('M-16 -10Q0 -5 16 -10V1Q0 6 -16 1Z', '#E8476A'),
      }),
    1,
    -7,
  ) +
  blade(0, -120, 22, -64, pop) +
  blade(0, -104, 22, 62, '#7CCB7E');

export const braidedRug = () =>
  glow(4, -22, 158, '#4A2334', 0.28, 30) +
  [
    [148, 26, pop],
    [130, 22, '#FFFDF4'],
    [110, 18, '#A9DE9C'],
    [88, 14, '#FFFDF4'],
    [64, 10, '#FFD3DF'],
  ]
    .map(([rx, ry, colour]) =>
      clay(oval(0, -27, rx as number, ry as number), colour as string, { depth: 2.4, inside: '' }),
    )
    .join('') +
  line(oval(0, -27, 139, 24), '#FFFFFF', 1.6, 0.7, 'stroke-dasharray="5 5"');

// Bed, pillows and quilt are three choices that lie on each other: 0,0 is the bed's foot for the frame and the quilt.
/** A bed of white iron whose head is a peacock's tail of leaves. */
export function bedFrame(): string {
  const fan = [-72, -48, -24, 0, 24, 48, 72];
  return (
    ground(214, 0.42) +
    pair((side) => iron(`M${side * 100} 0V-146`, 8) + ball(side * 100, -152, 8, metal)) +
    fill('M-100 -60V-128Q-98 -184 0 -188Q98 -184 100 -128V-60Z', '#F3FAE9', 0.9) +
    fan
      .map((turn, i) => at(0, -84, blade(0, 0, 94 - Math.abs(turn) * 0.14, turn, ['#7CCB7E', '#A9DE9C'][i % 2], 0.42)))
      .join('') +
    iron('M-100 -128Q-98 -184 0 -188Q98 -184 100 -128', 7.5) +
    clay(box(-102, -88, 204, 66, 14), '#FFFDF8', { depth: 7 }) +
    slab(0, -12, 208, 18, trim, 6) +
    pair((side) => tub(side * 92, -14, 0, 12, 9, wood))
  );
}

/** For the head of the bed; 0,0 is the pillows' lower edge. */
export const leafPillows = () =>
  pair((side) =>
    at(
      side * 46,
      -24,
      clay(puff(-42, -24, 84, 46, 4), '#FFFFFF', { depth: 7 }) +
        line(puff(-36, -18, 72, 34, 3), '#A9DE9C', 2, 0.9, 'stroke-dasharray="4 4"'),
      1,
      side * 3,
    ),
  ) +
  at(
    0,
    -14,
    clay(
      curve([
        [-44, 4, true],
        [-16, -17],
        [20, -14],
        [44, 4, true],
        [16, 18],
        [-20, 17],
      ]),
      pop,
      { depth: 6, inside: line('M-40 4H40M-18 4L-8 -11M2 4L12 -12M-14 4L-4 16M6 4L16 15', '#CDEFC0', 2.2, 0.85) },
    ),
  );

export function meadowQuilt(): string {
  const cloth = `M-106 -88Q0 -96 106 -88Q114 -44 112 -10${'q-9.3 10 -18.7 0'.repeat(12)}Q-114 -44 -106 -88Z`;
  const sown = Array.from({ length: 17 }, (_, i) => {
    const [x, y] = [-92 + ((i * 71) % 188), -62 + ((i * 29) % 50)];
    return (
      flower((['daisy', 'cosmos', 'poppy'] as const)[i % 3], x, y, 7.5, ['#FFFDF7', '#FF9DBB', '#FFC64A'][i % 3]) +
      blade(x + 8, y + 7, 9, 110, pop, 0.6)
    );
  }).join('');
  return (
    clay(cloth, '#D3EEC6', {
      depth: 8,
      inside: line('M-60 -94L-70 0M-20 -94L-23 0M20 -94L23 0M60 -94L70 0', '#A9D6A0', 3, 0.5) + sown,
    }) +
    clay('M-108 -92Q0 -100 108 -92L110 -72Q0 -80 -110 -72Z', '#FFFDF8', { depth: 4 }) +
    line('M-104 -77Q0 -85 104 -77', '#FF9FB6', 2, 0.9, 'stroke-dasharray="1 6"')
  );
}

/** The same beside the new bed. */
export const gardenStool = () =>
  ground(56) +
  pair((side) => rod(`M${side * 14} -52L${side * 21} 0`, '#C98F60', 6)) +
  rod('M-18 -20H18', '#C98F60', 4.5) +
  slab(0, -54, 60, 12, '#F3D3A6', 6);

export const bedsideStool = () =>
  ground(58) +
  tub(0, -52, 0, 46, 38, trim, 5, {
    inside: [-12, 0, 12].map((x) => blade(x, -6, 34, x * 0.5, '#A9DE9C', 0.36)).join(''),
  }) +
  stud(0, -28, 3, metal) +
  slab(0, -50, 62, 11, wood, 5);

/** Books, a glass of water and one white blossom: what a good night needs. */
export const bedsideFlower = (style: Style = 1) =>
  slab(14, -1, 30, 6, '#FF9FB6', 1) +
  slab(15, -7, 26, 6, '#7FA8DC', 1) +
  at(
    -9,
    0,
    potted(
      'camellia',
      { in: 'vase', pot: [22, 30], w: 44, h: 46, r: 11, count: 5, leaves: 7, look: { colour: '#8FB8EE' } },
      style,
    ),
  );

export const daisyBox = () =>
  at(0, 0, at(0, -18, bunch('daisy', { w: 106, h: 36, r: 8.5, count: 12, leaves: 15 })) + vessel.trough(92, 20));

export const eustoma = (style: Style = 1) =>
  potted(
    'eustoma',
    {
      in: 'vase',
      pot: [36, 56],
      w: 66,
      h: 78,
      r: 12,
      count: 8,
      leaves: 8,
      look: { colour: '#FFFDF6', band: '#B395EE' },
    },
    style,
  );

export const hyacinths = (style: Style = 1) =>
  potted(
    'hyacinth',
    { in: 'bucket', pot: [38, 26], w: 54, h: 54, r: 8, count: 5, leaves: 8, look: { band: '#7E9BE8' } },
    style,
  );
