/** Her bedroom under the roof. Every piece stands on 0,0; what hangs has 0,0 below its lower end. */

import { ball, body, rod, slab, stud, tub } from '../../items/parts';
import { at, box, clay, clip, curve, fill, glow, lin, line, mix, oval, type Point, pair, puff, ramp } from '../../kit';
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
  body('M-44 -176Q-24 -168 -4 -176Q-3 -168 -24 -164Q-45 -168 -44 -176Z', '#F2CD88') +
  body('M-36 -176Q-36 -198 -24 -198Q-12 -198 -12 -176Q-24 -171 -36 -176Z', '#F7DCA2', {
    inside: fill(box(-40, -184, 32, 6, 0), '#E8476A'),
  }) +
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

// ---- terrace ----

/** A basin of old bricks with a brass swan for a tap. */
export const brickBasin = () =>
  ground(108) +
  body('M-50 -88V-130Q-48 -162 0 -166Q48 -162 50 -130V-88Z', trim, {
    inside: [-60, -36, -12, 12, 36, 60]
      .map((turn, i) => at(0, -84, blade(0, 0, 66, turn, ['#8FD694', '#CDEBC2'][i % 2], 0.44)))
      .join(''),
  }) +
  iron('M-50 -88V-130Q-48 -162 0 -166Q48 -162 50 -130V-88', 5) +
  rod('M0 -88V-116Q0 -132 14 -132Q24 -131 22 -118', metal, 6) +
  pair((side) => ball(side * 17, -96, 5, metal)) +
  line('M22 -112V-92', '#BFEFFF', 4, 0.95) +
  tub(0, -70, 0, 84, 76, '#E8A07E', 4, {
    inside: line(
      'M-44 -56H44M-44 -42H44M-44 -28H44M-44 -14H44M-22 -70V-56M12 -70V-56M-6 -56V-42M28 -56V-42M-30 -42V-28M8 -42V-28M-10 -28V-14M26 -28V-14M-26 -14V0M8 -14V0',
      '#FFF1E2',
      1.8,
      0.8,
    ),
  }) +
  body('M-56 -92H56Q54 -70 34 -66H-34Q-54 -70 -56 -92Z', trim) +
  fill(oval(0, -91, 50, 6), '#A9DDE8') +
  at(-36, -92, body(box(-9, -9, 18, 9, 4), '#FFB3C4')) +
  at(40, -92, at(0, -12, bunch('daisy', { w: 26, h: 22, r: 5.5, count: 4, leaves: 4 })) + vessel.clayPot(16, 14));

/** A washstand in a watering can for giants: turn the rose, and it rains. */
export function giantCan(): string {
  const { pop: berry, pop2: moss, metal: brass } = HOME_THEMES[3];
  const can = 'M-34 -104H44L50 -8Q50 0 42 0H-32Q-40 0 -40 -8Z';
  const window = 'M-20 -12V-56Q-20 -76 4 -76Q28 -76 28 -56V-12Z';
  return (
    ground(120, 0.4) +
    line('M44 -88Q82 -84 70 -44Q64 -22 48 -20', ramp(berry).deep, 12) +
    line('M44 -89Q80 -85 69 -45Q63 -24 48 -21', berry, 8) +
    line('M-22 -104Q-18 -138 8 -138Q34 -138 34 -104', ramp(berry).deep, 9) +
    line('M-22 -105Q-18 -137 8 -137Q34 -137 34 -105', berry, 6) +
    rod('M-34 -30L-60 -118', berry, 15) +
    // the rose, and a rain of drops into the basin
    at(
      -66,
      -134,
      body('M-8 12L-25 -8H25L8 12Z', brass) +
        fill(oval(0, -8, 25, 6), ramp(brass).light) +
        [-14, -5, 5, 14].map((x) => fill(oval(x, -8, 1.7), ramp(brass).deep)).join(''),
      1,
      -28,
    ) +
    clay(can, berry, {
      depth: 8,
      inside: [
        [-26, -90],
        [36, -92],
        [42, -46],
        [-28, -46],
        [38, -14],
        [-29, -10],
        [2, -94],
      ]
        .map(([x, y]) => fill(oval(x, y, 6.5), '#FFF6EA', 0.95))
        .join(''),
    }) +
    slab(5, -98, 88, 11, '#FFF1E2', 5) +
    fill(window, '#6B2F3E') +
    clip(
      window,
      fill(window, lin(['#FFD79A', '#F2A870'])) +
        fill(oval(4, -66, 13, 15), '#CDEFFF') +
        line(oval(4, -66, 13, 15), brass, 4) +
        fill('M-2 -74L6 -78L-4 -58L-8 -62Z', '#FFFFFF', 0.8),
    ) +
    line(window, '#FFF1E2', 4.5) +
    rod('M4 -36V-45Q4 -50 11 -49', brass, 4) +
    line('M12 -46V-34', '#CDEFFF', 3) +
    body('M-26 -34H34Q32 -14 18 -13H-10Q-24 -14 -26 -34Z', '#FFFBF2') +
    fill(oval(4, -34, 27, 4.5), '#A9DDE8') +
    at(52, 1, toadstool(11, berry)) +
    at(-46, 1, toadstool(8, '#F2A03C')) +
    bush(
      [
        [-36, -2, 15, 7],
        [30, -1, 18, 6],
      ],
      moss,
      5,
    )
  );
}
export const toadstool = (r: number, colour: string) =>
  tub(0, -r * 1.2, 0, r * 0.7, r * 0.95, '#FFF3E2') +
  body(
    `M${-r} ${-r * 1.05}Q${-r} ${-r * 2.1} 0 ${-r * 2.1}Q${r} ${-r * 2.1} ${r} ${-r * 1.05}Q0 ${-r * 0.7} ${-r} ${-r * 1.05}Z`,
    colour,
  ) +
  [
    [-0.45, -1.4, 0.17],
    [0.1, -1.75, 0.2],
    [0.5, -1.3, 0.15],
  ]
    .map(([x, y, s]) => fill(oval(x * r, y * r, s * r), '#FFFFFF', 0.95))
    .join('');

export const terraceRug = () =>
  glow(3, -18, 72, '#4A2334', 0.26, 20) +
  clay('M-52 -36H52L65 -2H-65Z', '#FFFDF4', {
    depth: 3,
    inside: [0, 1, 2, 3, 4, 5, 6]
      .map((i) => fill(`M${-52 + i * 15} -38h7.5L${-56 + i * 18.4} 0h-9.2Z`, i % 2 ? '#FF9FB6' : '#8FD694'))
      .join(''),
  }) +
  line(
    'M-66 0v5M-55 0v5M-44 0v5M-33 0v5M-22 0v5M-11 0v5M0 0v5M11 0v5M22 0v5M33 0v5M44 0v5M55 0v5M66 0v5',
    '#EBD9B8',
    2,
  );

export const flowerSteps = () =>
  ground(90) +
  [0, 1, 2]
    .map(
      (i) =>
        slab(-i * 12, -i * 17, 90 - i * 24, 18, trim, 3, {
          inside: fill(box(-50, -i * 17 - 8, 100, 3, 0), '#8FD694'),
        }) + slab(-i * 12, -i * 17 - 14, 94 - i * 24, 6, wood2, 2),
    )
    .join('') +
  at(34, -19, potted('poppy', { in: 'clayPot', pot: [20, 15], w: 28, h: 24, r: 6.5, count: 4, leaves: 5 })) +
  at(14, -37, potted('pansy', { in: 'clayPot', pot: [18, 14], w: 26, h: 20, r: 6, count: 4, leaves: 4 }));
