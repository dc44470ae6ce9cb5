/** The workshop under glass: what stands and hangs at its wall, and the table where she binds. All pieces stand on 0,0. */

import { ball, body, rod, slab, stud, tub } from '../../items/parts';
import { at, bow, box, curve, fill, glow, lin, line, oval, type Point, pair, text } from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import type { Style } from '../../room/form';
import { bush, garland, ground, iron, potted, trailing, vessel } from '../../room/pottedPlants';
import { windingStairs } from '../../room/windingStairs';
import { rosette, wateringCan } from './motifs';
import { HOME_THEMES } from './themes';

const { wood, wood2, trim, pop, metal } = HOME_THEMES[1];

/** An arch of roses for photos: who stands before it is the guest of honour. */
export function roseArch(): string {
  const r = 98;
  const lattice = Array.from({ length: 9 }, (_, i) => `M${-80 + i * 20} 0V-206M-88 ${-12 - i * 22}H88`).join('');
  const way: Point[] = [
    [-r, -4],
    [-r - 2, -70],
    [-r + 2, -138],
    [-66, -196],
    [0, -222],
    [66, -196],
    [r - 2, -138],
    [r + 2, -70],
    [r, -4],
  ];
  const inside = curve([
    [-r, 0, true],
    [-r, -130],
    [-64, -194],
    [0, -218],
    [64, -194],
    [r, -130],
    [r, 0, true],
  ]);
  const bulbs = [
    [-74, -146],
    [-52, -172],
    [52, -172],
    [74, -146],
    [-80, -116],
    [80, -116],
  ]
    .map(([x, y]) => glow(x, y, 17, '#FFE48C', 0.9) + fill(oval(x, y, 3.6), '#FFFBE0'))
    .join('');
  return (
    ground(214, 0.3) +
    fill(inside, lin(['#FFE3E6', '#FFF3E4', '#E9F6DC'])) +
    line(lattice, '#FFFFFF', 3, 0.9) +
    glow(0, -120, 90, '#FFFDEE', 0.8, 110) +
    iron(`M${-r} 0V-130Q${-r} -216 0 -218Q${r} -216 ${r} -130V0`, 7) +
    garland(way, {
      leaf: 23,
      count: 40,
      flowers: ['rose', 'peony', 'rose', 'camellia'],
      r: 13,
      each: 2,
      colours: ['#FF8FA9', '#FFC3D4', '#F2557E', '#FFFBF2'],
    }) +
    bulbs +
    at(
      0,
      -217,
      ball(0, 0, 20, metal) +
        fill(oval(0, 0, 15.5), '#FFFDF4') +
        text(0, 0, '20', { size: 19, colour: '#C9476A', weight: 900 }),
    ) +
    pair((side) =>
      at(
        side * r,
        -2,
        bush([[0, -12, 21, 15]], '#6FC46C', side + 4) + flower('peony', -6, -16, 10) + flower('rose', 9, -9, 8),
      ),
    )
  );
}

/** A spiral staircase of white wood and leaf green; roses climb it too. `high` is what it climbs. */
export function spiralStairs(high: number): string {
  const { spot, bars, rail, around } = windingStairs(
    { count: 17, start: -68, turn: 31, rise: (high - 4) / 17, reach: 64, flat: 0.36 },
    { riser: '#E6F4D6', edge: '#4FA864', tread: lin(['#C9EDB9', '#86CC86'], [0, 0, 1, 0.7]) },
  );
  const banister = (isNear: boolean) => {
    const white = isNear ? '#FFFDF4' : '#E9EBDC';
    return iron(bars(42, isNear), 3, white) + iron(rail(42, isNear), isNear ? 6 : 4.5, white);
  };
  const roses = (from: number, to: number) =>
    garland(
      Array.from({ length: 8 }, (_, i) => spot(from + ((to - from) * i) / 7, 1, 42)),
      {
        leaf: 13,
        count: 18,
        flowers: ['rose', 'rose', 'peony'],
        r: 7.5,
        each: 3,
        colours: ['#FF8FA9', '#FFC3D4', '#FFFBF2'],
      },
    );
  return (
    ground(140, 0.4) +
    at(
      0,
      -16,
      around(iron(`M0 14V${-high - 16}`, 11) + ball(0, -high - 20, 8, metal), banister) +
        roses(0, 4.6) +
        roses(11.6, 15.8),
    )
  );
}

/** A board with a view of the street's noses; its cords hang on the post between two windows. */
export const windowScene = () =>
  line('M-38 -11L0 -104L38 -11', '#C99B62', 2.6) +
  garland(
    [
      [-37, -14],
      [-19, -58],
      [0, -103],
      [19, -58],
      [37, -14],
    ],
    { leaf: 9, count: 22, flowers: ['daisy'], r: 5, each: 4 },
  ) +
  stud(0, -105, 4, metal) +
  at(
    0,
    -14,
    at(-20, 0, potted('pansy', { in: 'clayPot', pot: [26, 20], w: 40, h: 28, r: 7.5, count: 5, leaves: 6 })) +
      at(17, 0, sparrow()),
  ) +
  slab(0, -8, 88, 8, wood2, 3);

/** A sparrow that comes for the crumbs. */
const sparrow = () =>
  body('M-15 0C-18 -17 -6 -24 5 -22C16 -20 17 -6 11 0Z', '#C78E62') +
  fill(oval(3, -5, 10, 6), '#FFF0DC') +
  ball(9, -25, 9, '#B9764A') +
  fill(oval(12, -21, 5, 4), '#FFF0DC') +
  fill('M17 -25L25 -22L17 -20Z', '#F2A63C') +
  fill(oval(12, -26.5, 1.7), '#4A2E3C') +
  fill('M-12 -6L-29 -12L-14 0Z', '#A5683F') +
  body('M-11 -7C-11 -17 0 -17 6 -12C4 -4 -5 -2 -11 -7Z', '#A5683F');

/** Shelves of white iron. The lower ones are full already; the top waits. */
export function ironRack(): string {
  const board = (y: number) => slab(0, y, 100, 6, trim, 2) + line(`M-46 ${y - 8}H46`, '#CFE7C0', 1.6);
  return (
    ground(100) +
    iron('M-46 0V-186M46 0V-186M-46 -186Q-56 -200 -46 -204M46 -186Q56 -200 46 -204', 4.5) +
    at(-26, -16, potted('pansy', { in: 'clayPot', pot: [26, 20], w: 36, h: 26, r: 7, count: 5, leaves: 5 })) +
    at(8, -16, potted('marigold', { in: 'clayPot', pot: [26, 20], w: 36, h: 26, r: 7, count: 5, leaves: 5 })) +
    at(34, -16, vessel.bucket(18, 22)) +
    board(-10) +
    at(-28, -72, potted('cosmos', { in: 'bucket', pot: [26, 22], w: 38, h: 30, r: 7, count: 5, leaves: 5 })) +
    at(6, -72, at(0, -20, trailing(24, 30, 4)) + vessel.clayPot(24, 18)) +
    at(34, -72, potted('daisy', { in: 'clayPot', pot: [22, 18], w: 32, h: 26, r: 6, count: 4, leaves: 4 })) +
    board(-66) +
    at(-20, -130, wateringCan(pop)) +
    at(24, -130, potted('geranium', { in: 'bucket', pot: [30, 22], w: 46, h: 30, r: 8, count: 6, leaves: 6 })) +
    board(-124) +
    board(-182)
  );
}

export const gypsophila = (style: Style = 1) =>
  potted(
    'gypsophila',
    { in: 'bucket', pot: [36, 30], w: 88, h: 58, r: 13, count: 9, leaves: 9, colours: ['#FFFFFF', '#FFE9F0'] },
    style,
  );

export const cornerFlowers = (style: Style = 1) =>
  potted(
    'delphinium',
    { in: 'bucket', pot: [44, 44], w: 70, h: 92, r: 8.5, count: 6, leaves: 9, look: { band: '#7E9BE8' } },
    style,
  ) + at(27, 4, potted('daisy', { in: 'clayPot', pot: [24, 18], w: 34, h: 24, r: 6.5, count: 5, leaves: 5 }, style));

/** A ladder of oak with room for the succulents in its middle. */
export const woodRack = () =>
  ground(100) +
  rod('M-30 -178L-44 0M30 -178L44 0', wood, 7) +
  at(-20, -14, vessel.basket(38, 26) + at(0, -24, bush([[0, -2, 16, 9]], '#8ACD6A', 3))) +
  at(22, -14, potted('hyacinth', { in: 'clayPot', pot: [30, 22], w: 38, h: 36, r: 6, count: 3, leaves: 6 })) +
  slab(0, -8, 104, 8, wood2, 3) +
  slab(0, -84, 92, 8, wood2, 3) +
  at(-18, -152, seedlings()) +
  at(
    18,
    -152,
    vessel.clayPot(22, 16) +
      blade(0, -38, 20, -24, pop) +
      blade(0, -14, 26, 22, '#7CCB7E') +
      blade(0, -14, 24, -30, pop),
  ) +
  slab(0, -146, 76, 8, wood2, 3);

const seedlings = () =>
  [-9, 0, 9].map((x) => blade(x, -10, 11, -30, '#7CCB7E', 0.7) + blade(x, -10, 11, 32, pop, 0.7)).join('') +
  slab(0, 0, 32, 11, '#C98A5C', 2);

export const succulents = () =>
  [
    [-30, '#8FD0B2'],
    [0, '#F2A3B4'],
    [30, '#A9CF72'],
  ]
    .map(([x, colour], i) =>
      at(
        x as number,
        0,
        ground(26, 0.2) +
          rosette(0, -25 - (i % 2) * 2, 14, colour as string) +
          vessel.bucket(24, 19, { band: [pop, '#FF8FA9', metal][i] }),
      ),
    )
    .join('');

export const hangingBaskets = () => {
  const one = (x: number, top: number, foot: number, colours: readonly string[], seed: number) =>
    line(`M${x} ${-top}L${x - 21} ${-foot}M${x} ${-top}L${x + 21} ${-foot}M${x} ${-top}V${-foot}`, '#C99B62', 2) +
    at(
      x,
      -foot,
      at(0, 2, bunch('geranium', { w: 66, h: 32, r: 10, count: 7, leaves: 8, seed, colours })) +
        at(0, 8, trailing(46, 34, 6)) +
        body('M-24 0H24Q20 24 0 25Q-20 24 -24 0Z', '#EDBE82', {
          inside: line('M-26 7H26M-26 14H26M-16 0V24M0 0V26M16 0V24', '#C98F52', 1.8, 0.6),
        }),
    );
  return one(-26, 145, 78, ['#FF8FA9', '#FFD3DF'], 2) + one(29, 145, 48, ['#B395EE', '#EFE6FF'], 5);
};

/** Bunches that dry head down: nothing is thrown away here. */
export const driedFlowers = () => {
  const one = (x: number, drop: number, turn: number, draw: string) =>
    at(
      x,
      -112,
      line(`M0 0V${drop}`, '#D9A86A', 2) +
        at(0, drop, at(0, 0, `<g transform="scale(1 -1)">${draw}</g>`) + bow(0, 6, 0.36, '#E8A04A'), 1, turn),
    );
  const dry = ['#B9B46A', '#A9A45C', '#C9BE7E'];
  return (
    line('M-40 -123V-112M40 -123V-112', '#D9A86A', 2) +
    rod('M-52 -112H52', wood, 6) +
    one(
      -34,
      6,
      6,
      bunch('lavender', { w: 38, h: 72, r: 5.5, count: 6, leaves: 0, greens: dry, colours: ['#B59CD6', '#A58BC8'] }),
    ) +
    one(
      1,
      14,
      -2,
      bunch('rose', { w: 42, h: 72, r: 9, count: 6, leaves: 0, greens: dry, colours: ['#D98A86', '#E8B09A'] }),
    ) +
    one(
      35,
      6,
      -7,
      bunch('daisy', { w: 40, h: 70, r: 8, count: 6, leaves: 0, greens: dry, colours: ['#F3D27A', '#FFE6A8'] }),
    )
  );
};

export function chandelier(): string {
  const arm = (side: number) =>
    rod(`M0 -46Q${side * 20} -20 ${side * 42} -36M0 -46Q${side * 34} -2 ${side * 68} -32`, metal, 4);
  const bell = (x: number, y: number, size: number) =>
    glow(x, y + 13, size * 1.9, '#FFE89A', 0.75) +
    body(
      `M${x} ${y}C${x + size} ${y + 1} ${x + size * 0.8} ${y + size * 0.9} ${x + size * 1.1} ${y + size * 1.4}q${-size * 0.37} ${size * 0.35} ${-size * 0.73} 0t${-size * 0.74} 0t${-size * 0.73} 0C${x - size * 0.8} ${y + size * 0.9} ${x - size} ${y + 1} ${x} ${y}Z`,
      '#FFE7A0',
    ) +
    fill(oval(x, y + size * 1.45, size * 0.3), '#FFD15C');
  return at(
    0,
    -2,
    rod('M0 -83V-44', metal, 4) +
      arm(-1) +
      arm(1) +
      [
        [-68, -32],
        [-40, -36],
        [40, -36],
        [68, -32],
      ]
        .map(([x, y]) => bell(x, y, 11.5))
        .join('') +
      [-80, -40, 40, 80].map((turn) => blade(0, -50, 26, turn, pop, 0.5)).join('') +
      bell(0, -42, 16),
  );
}

/** The table where bouquets are tied: ribbons, scissors, paper, and a drawer for secrets. */
export function flowerTable(): string {
  const spool = (x: number, colour: string) =>
    at(x, -84, slab(0, 0, 13, 12, colour, 3) + slab(0, 1, 16, 3, wood2, 1) + slab(0, -10, 16, 3, wood2, 1));
  return (
    ground(164) +
    pair((side) => tub(side * 68, -70, 0, 13, 8, trim)) +
    at(-34, -12, vessel.basket(44, 26)) +
    at(
      -34,
      -34,
      [-10, 2, 12]
        .map((x, i) => at(x, 0, body(box(-4, -22, 8, 26, 4), ['#FFD3DF', '#CFEBC4', '#FFE2A6'][i]), 1, (i - 1) * 13))
        .join(''),
    ) +
    at(32, -12, potted('tulip', { in: 'bucket', pot: [34, 28], w: 48, h: 34, r: 8, count: 5, leaves: 5 })) +
    slab(0, -6, 136, 7, wood2, 3) +
    body(box(-76, -76, 152, 22, 5), trim, {
      inside: [-50, 0, 50].map((x) => line(box(x - 22, -71, 44, 13, 4), '#A9D6A0', 2)).join(''),
    }) +
    [-50, 0, 50].map((x) => stud(x, -64, 3, metal)).join('') +
    slab(0, -74, 170, 10, wood, 4) +
    spool(-4, '#FF8FA9') +
    spool(11, pop)
  );
}

export const hydrangeaBowl = (style: Style = 1) =>
  potted(
    'hydrangea',
    { in: 'bucket', pot: [46, 30], w: 84, h: 62, r: 17, count: 6, leaves: 9, look: { band: '#7E9BE8' } },
    style,
  );

export const lavenderBasket = (style: Style = 1) =>
  potted('lavender', { in: 'basket', pot: [44, 28], w: 70, h: 72, r: 6.4, count: 11, leaves: 13 }, style);
