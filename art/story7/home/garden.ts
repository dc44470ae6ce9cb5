/** The garden on the workshop's floor, from the sunny corner to the fence. All pieces stand on 0,0. */

import { ball, body, rod, slab, stud, tub } from '../../items/parts';
import { at, box, clay, curve, fill, glow, lin, line, num, oval, type Point, pair, ramp, random } from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import type { Style } from '../../room/form';
import { bush, garland, ground, iron, potted, vessel } from '../../room/pottedPlants';
import { HOME_THEMES } from './themes';

const { wood, metal } = HOME_THEMES[1];

/** A bird bath where the sun looks in first. */
export const birdBath = () =>
  ground(100) +
  at(27, 0, potted('cosmos', { in: 'clayPot', pot: [38, 30], w: 72, h: 106, r: 12, count: 9, leaves: 13 })) +
  tub(-14, -62, -6, 16, 26, '#E9E3D6') +
  slab(-14, 2, 46, 10, '#E9E3D6', 4) +
  body('M-60 -84H32Q26 -60 -14 -58Q-54 -60 -60 -84Z', '#F4EFE4') +
  fill(oval(-14, -84, 46, 8.5), ramp('#E9E3D6').deep) +
  fill(oval(-14, -83, 42, 6.8), lin(['#8FDCF2', '#CDF3FA'])) +
  line('M-34 -83q9 -4 18 0M0 -82q7 -3 13 0', '#FFFFFF', 1.8, 0.9) +
  at(-34, -88, bird('#7FB6F0')) +
  at(8, -90, `<g transform="scale(-1 1)">${bird('#FF9F8A')}</g>`);

const bird = (colour: string) =>
  body('M-12 2C-14 -11 -3 -15 5 -13C13 -11 12 -1 7 2Z', colour) +
  ball(6, -15, 7, colour) +
  fill('M12 -16L18 -13L12 -12Z', '#F2A63C') +
  fill(oval(8, -16.5, 1.4), '#4A2E3C') +
  fill('M-10 -3L-22 -9L-11 2Z', ramp(colour).deep) +
  fill(oval(3, -3, 6, 4), '#FFFFFF', 0.75);

/** A tree of large glossy leaves. */
export function fiddleTree(): string {
  const next = random(23);
  const crown = (x: number, y: number, count: number, long: number) =>
    Array.from({ length: count }, (_, i) => {
      // those that point up lie behind
      const turn = [0, 38, -38, 74, -74, 112, -112, 146, -146][i];
      return blade(
        x,
        y,
        long * (0.86 + next() * 0.24),
        turn + next() * 12 - 6,
        ['#3F9A63', '#57B36A', '#7CCB7E', '#4AA866'][(i * 3) % 4],
        0.72,
      );
    }).join('');
  return (
    ground(60) +
    rod('M0 -36Q-4 -80 2 -146M-1 -82Q-16 -98 -19 -112M0 -94Q16 -106 21 -122', '#A9734A', 4.5) +
    crown(2, -146, 7, 38) +
    crown(-20, -112, 9, 33) +
    crown(22, -120, 9, 33) +
    crown(2, -92, 5, 28) +
    vessel.basket(50, 42)
  );
}

/** A rug like an opened blossom, seen from above the shoulder. */
export const petalRug = () => {
  const petals = (r: number, colour: string, turn: number) =>
    Array.from({ length: 12 }, (_, i) =>
      at(
        0,
        0,
        clay(oval(0, -r * 0.72, r * 0.235, r * 0.3), colour, { depth: 3, light: 0.4, dark: 0.35 }),
        1,
        i * 30 + turn,
      ),
    ).join('');
  return at(
    0,
    -46,
    `<g transform="scale(1 .37)">${glow(6, 12, 132, '#4A2334', 0.3)}${petals(118, '#8FD694', 0)}${fill(oval(0, 0, 92), '#FFFDF4')}${petals(88, '#CDEBC2', 15)}${fill(oval(0, 0, 60), '#FFFDF4')}${petals(56, '#FFD3DF', 0)}${clay(oval(0, 0, 25), '#FFD36B', { depth: 4 })}</g>`,
  );
};

export const gardenChair = () =>
  ground(66) +
  iron('M-22 -42V0M22 -42V0M-17 -50V-16M17 -50V-16', 4) +
  iron('M-25 -48V-92Q-25 -106 0 -106Q25 -106 25 -92V-48', 5) +
  line('M0 -104V-50M0 -60Q-18 -66 -14 -84M0 -60Q18 -66 14 -84', '#FFFDF4', 3.4) +
  blade(0, -66, 30, 0, '#7CCB7E', 0.5) +
  clay(box(-29, -53, 58, 15, 8), '#FF9FB6', { depth: 5 }) +
  [-16, 0, 16].map((x) => flower('daisy', x, -46, 4)).join('');

/** A hare of box tree: it wears daisies and lends its ears to everybody. */
export const topiaryHare = () =>
  ground(76) +
  at(-11, -98, bush([[0, -14, 7.5, 21]], '#6FC46C', 3), 1, -12) +
  at(11, -98, bush([[0, -14, 7.5, 21]], '#5DB765', 4), 1, 14) +
  bush(
    [
      [0, -48, 33, 30],
      [0, -86, 23, 21],
      [26, -34, 10, 10],
    ],
    '#5DB765',
    7,
  ) +
  pair(
    (side) =>
      fill(oval(side * 8.5, -89, 3.4, 4), '#4A2E3C') +
      fill(oval(side * 8.5 - 1, -90.6, 1.2), '#FFFFFF') +
      fill(oval(side * 15, -81, 4, 2.6), '#FF9FB6', 0.8),
  ) +
  fill(oval(0, -82, 3.4, 2.4), '#FF7597') +
  [-20, -10, 0, 10, 20].map((x) => flower('daisy', x, -64 + (20 - Math.abs(x)) * 0.22, 6.5)).join('') +
  vessel.clayPot(62, 28);

export const sunflowers = (style: Style = 1) =>
  potted(
    'sunflower',
    { in: 'bucket', pot: [46, 40], w: 84, h: 96, r: 19, count: 6, leaves: 9, look: { band: metal } },
    style,
  );

/** Stones, moss and a little bridge: a whole valley in a bowl. */
export const stoneGarden = () =>
  ground(112) +
  at(
    26,
    -20,
    rod('M0 0Q-4 -16 4 -26', '#A9734A', 5) +
      bush(
        [
          [-8, -32, 15, 8],
          [12, -40, 14, 8],
          [4, -50, 9, 6],
        ],
        '#4FAE62',
        4,
      ),
  ) +
  clay(
    curve([
      [-40, -16],
      [-36, -42],
      [-22, -54],
      [-8, -40],
      [-2, -16],
    ]),
    '#C3C7D2',
    { depth: 6 },
  ) +
  clay(
    curve([
      [-12, -16],
      [-8, -32],
      [4, -36],
      [14, -26],
      [16, -16],
    ]),
    '#DADCE4',
    { depth: 5 },
  ) +
  fill('M-24 -52Q-18 -40 -22 -28Q-14 -22 -18 -14L-10 -14Q-10 -26 -14 -32Q-14 -44 -20 -53Z', '#CDEFFF', 0.95) +
  bush(
    [
      [-38, -16, 14, 7],
      [38, -16, 15, 7],
      [4, -14, 14, 5],
    ],
    '#8ACD6A',
    5,
  ) +
  flower('camellia', -40, -23, 5) +
  flower('cosmos', 38, -24, 5) +
  body('M-54 -16H54Q52 0 36 0H-36Q-52 0 -54 -16Z', '#7FA8DC', {
    inside: fill(box(-60, -11, 120, 3, 0), '#FFFFFF', 0.8),
  });

export const meadow = () =>
  ground(104) +
  at(-24, -14, bunch('poppy', { w: 56, h: 40, r: 9, count: 6, leaves: 12 })) +
  at(26, -14, bunch('cosmos', { w: 56, h: 36, r: 8, count: 6, leaves: 12, seed: 4 })) +
  slab(0, 0, 102, 20, wood, 3, { inside: line('M-52 -10H52', ramp(wood).deep, 1.6, 0.6) }) +
  [-46, 46].map((x) => stud(x, -10, 1.8, '#9A6A40')).join('');

export const tulips = (style: Style = 1) =>
  potted(
    'tulip',
    { in: 'bucket', pot: [44, 34], w: 72, h: 64, r: 12, count: 10, leaves: 11, look: { band: '#FF8FA9' } },
    style,
  );

/** A moth orchid in a glass bell: the shop's most patient customer. */
export function orchid(): string {
  const spray = (side: number, tall: number, colour: string) => {
    const path: Point[] = [
      [0, -30],
      [side * 6, -tall * 0.7],
      [side * 18, -tall],
      [side * 36, -tall + 18],
    ];
    const spots = [0, 1, 2, 3].map((i) => [side * (10 + i * 8.6), -tall * 0.92 - [0, 7, 3, -9][i]] as const);
    return (
      rod(`M${path[0]}Q${path[1]} ${path[2]}T${path[3]}`, '#7FA84E', 2.8) +
      spots.map(([x, y], i) => flower('orchid', x, y, 11.5 - i * 1.2, colour, side * (8 + i * 9))).join('')
    );
  };
  return (
    ground(46) +
    spray(-1, 104, '#FFF1F7') +
    spray(1, 86, '#F48FC0') +
    [-82, -56, 58, 84].map((turn, i) => blade(0, -28, 36, turn, i % 2 ? '#4FAE62' : '#3F9A63', 0.44)).join('') +
    vessel.bucket(38, 32, { band: '#F48FC0' })
  );
}

export function picketFence(w: number): string {
  const count = Math.round(w / 20);
  const step = w / count;
  const boards = Array.from({ length: count }, (_, i) => {
    const x = -w / 2 + (i + 0.5) * step;
    return body(
      `M${num(x - 6)} 0V-34Q${num(x - 6)} -38 ${num(x)} -44Q${num(x + 6)} -38 ${num(x + 6)} -34V0Z`,
      '#CDEBD2',
    );
  });
  const vines = [-0.36, -0.05, 0.27]
    .map((share, i) =>
      garland(
        [
          [w * share - 44, -8],
          [w * share - 14, -28],
          [w * share + 16, -18],
          [w * share + 46, -30],
        ],
        { leaf: 12, count: 12, flowers: [(['cosmos', 'daisy', 'rose'] as const)[i]], r: 7, each: 3 },
      ),
    )
    .join('');
  return ground(w, 0.2) + slab(0, -9, w, 6, '#9FD0AC', 2) + slab(0, -24, w, 6, '#9FD0AC', 2) + boards.join('') + vines;
}
