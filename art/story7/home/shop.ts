/** The flower shop and its tables on the pavement. All pieces stand on 0,0. */

import { ball, body, rod, slab, stud } from '../../items/parts';
import {
  at,
  bow,
  box,
  clay,
  clip,
  curve,
  deep,
  fill,
  glow,
  heart,
  lin,
  line,
  mix,
  oval,
  pair,
  ramp,
  type Theme,
  text,
} from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import type { Style } from '../../room/form';
import { bush, garland, ground, iron, potted, vessel } from '../../room/pottedPlants';
import { bricks } from './motifs';
import { HOME_THEMES } from './themes';

const { wood, trim, pop, metal } = HOME_THEMES[1];

/** The shop window of the greenhouse: a birdcage as tall as a person, and peonies have moved in. */
export function birdcage(): string {
  const [r, top, foot] = [58, -212, -46];
  const shape = `M${-r} ${foot}V-150C${-r} ${top + 10} -26 ${top - 14} 0 ${top - 16}C26 ${top - 14} ${r} ${top + 10} ${r} -150V${foot}Z`;
  const bars = (xs: readonly number[], width: number, colour: string) =>
    xs
      .map((x) => iron(`M${x} ${foot}V-150C${x} ${top + 14} ${x * 0.45} ${top - 10} 0 ${top - 15}`, width, colour))
      .join('');
  const swing =
    line('M-17 -196V-136M17 -196V-136', '#E5B95A', 2) + slab(0, -131, 44, 6, wood, 3) + at(0, -136, canary());
  return (
    at(5, 5, ground(136, 0.5)) +
    fill(shape, lin(['#F4FBE9', '#E3F4D8']), 0.72) +
    bars([-40, -20, 20, 40], 2.6, '#E8EFDC') +
    swing +
    clip(
      shape,
      at(
        0,
        foot - 6,
        bunch('delphinium', { w: 104, h: 92, r: 7, count: 5, leaves: 5 }) +
          bunch('peony', { w: 116, h: 62, r: 15, count: 9, leaves: 11 }),
      ),
    ) +
    bars([-r, -29, 0, 29, r], 3.8, '#FFFDF4') +
    iron(`M${-r - 2} -150H${r + 2}`, 5) +
    iron(`M${-r - 2} ${foot - 22}H${r + 2}`, 4) +
    garland(
      [
        [-58, -58],
        [-30, -50],
        [0, -55],
        [30, -50],
        [58, -58],
      ],
      { leaf: 11, count: 17, flowers: ['rose', 'camellia'], r: 7, each: 4 },
    ) +
    iron('M0 -232V-246', 5) +
    line(oval(0, -256, 11), ramp(metal).deep, 5) +
    line(oval(0, -256.4, 11), metal, 3) +
    body('M-64 -48H64L58 0Q0 9 -58 0Z', '#E8A07E', { inside: bricks(-64, -48, 128, 56) }) +
    slab(0, -44, 140, 11, trim, 5) +
    slab(0, 5, 128, 9, trim, 4) +
    at(
      0,
      -26,
      fill(oval(0, 0, 30, 13), trim) +
        flower('rose', 0, 0, 9) +
        blade(-9, 1, 15, -80, '#57B36A') +
        blade(9, 1, 15, 80, '#57B36A'),
    )
  );
}

const canary = () =>
  body('M-11 0C-16 -12 -8 -22 3 -21C14 -20 14 -6 8 0Z', '#FFD24D') +
  ball(6, -24, 8, '#FFDC6B') +
  fill('M13 -25L20 -22L13 -20Z', '#F28A3C') +
  fill(oval(8, -25.5, 1.5), '#4A2E3C') +
  fill('M-12 -3L-24 4L-10 2Z', '#F2B62E') +
  body('M-8 -5C-8 -14 0 -15 6 -11C4 -4 -2 -1 -8 -5Z', '#F7BE37');

/** A long counter of white boards with a leaf over every panel. */
export function greenCounter(): string {
  const panel = (x: number) =>
    fill(box(x - 28, -72, 56, 56, 12), mix(pop, '#FFFFFF', 0.72)) +
    line(box(x - 28, -72, 56, 56, 12), pop, 2.6, 0.8) +
    blade(x, -24, 40, 0, pop, 0.5) +
    blade(x, -26, 27, -52, '#7CCB7E', 0.5) +
    blade(x, -26, 27, 52, '#7CCB7E', 0.5);
  return (
    ground(216) +
    body(box(-100, -84, 200, 84, 8), trim, { inside: [-66, 0, 66].map(panel).join('') }) +
    slab(0, 2, 204, 13, '#E6A383', 4, { inside: bricks(-104, -12, 210, 16, 7) }) +
    slab(0, -80, 214, 14, wood, 6) +
    fill(box(-98, -92, 150, 3, 1.5), '#FFFFFF', 0.5)
  );
}

export const till = () =>
  ground(58, 0.25) +
  slab(0, 0, 56, 14, trim, 4) +
  [-18, -9, 0, 9, 18].map((x) => stud(x, -7, 2.6, pop)).join('') +
  body('M-24 -14H24L20 -28H-20Z', pop) +
  body(box(-25, -58, 50, 33, 9), trim) +
  fill(box(-20, -53.5, 40, 24, 5), lin(['#3F8B78', '#6FC79C'])) +
  flower('daisy', -8, -42, 7) +
  line('M3 -46H14M3 -40H11', '#FFFFFF', 2.4, 0.9) +
  blade(18, -56, 15, 25, pop, 0.6) +
  blade(17, -56, 12, -35, '#7CCB7E', 0.6);

/** A bouquet in paper with a card: for once, somebody sends flowers to her. */
export const bouquet = () =>
  ground(46, 0.25) +
  at(
    0,
    -34,
    bunch('eustoma', { w: 66, h: 58, r: 11, count: 8, leaves: 7, colours: ['#FFC3D4', '#FF8FA9', '#FFF3E2'] }),
  ) +
  body('M-30 -44Q-15 -37 0 -43Q15 -37 30 -44L13 -6L15 0H-15L-13 -6Z', '#F9E6C4', {
    inside: line('M-22 -42L-6 -4M22 -42L6 -4M0 -42V-4', '#E5C48E', 1.5, 0.8),
  }) +
  bow(0, -15, 0.5, '#FF7597') +
  at(
    26,
    -18,
    slab(0, 14, 31, 28, '#FFFDF8', 3) +
      text(0, -7, '致', { size: 9.5, colour: '#8A5A4A' }) +
      text(0, 4, '南枝', { size: 11, colour: '#C23D63', weight: 900 }),
    1,
    8,
  );

export const roseVase = (style: Style = 1) =>
  potted(
    'rose',
    { in: 'vase', pot: [34, 38], w: 66, h: 50, r: 11.5, count: 8, look: { colour: '#FFFDF6', band: pop } },
    style,
  );

export const lilies = (style: Style = 1) =>
  potted(
    'lily',
    { in: 'vase', pot: [38, 66], w: 76, h: 84, r: 17, count: 7, leaves: 9, look: { colour: '#8ED3A0' } },
    style,
  );

/** An armchair like an opened leaf bud. */
export function leafChair(): string {
  const back = curve([
    [0, -118],
    [34, -108],
    [50, -74],
    [44, -34],
    [0, -26],
    [-44, -34],
    [-50, -74],
    [-34, -108],
  ]);
  const channels = [-30, -15, 0, 15, 30]
    .map((x) => line(`M${x * 0.35} -34Q${x * 1.15} -72 ${x * 0.85} -112`, ramp(pop).deep, 2.6, 0.42))
    .join('');
  return (
    ground(112) +
    pair((side) => rod(`M${side * 34} -16L${side * 40} 0`, metal, 6)) +
    clay(back, pop, { depth: 9, inside: channels + glow(-16, -88, 30, '#C9F2BE', 0.5) }) +
    clay(box(-40, -50, 80, 24, 12), mix(pop, '#FFFFFF', 0.2), { depth: 6 }) +
    clay(box(-44, -32, 88, 20, 9), pop, { depth: 6 }) +
    pair((side) =>
      clay(
        curve([
          [side * 38, -60],
          [side * 54, -58],
          [side * 57, -30],
          [side * 48, -12],
          [side * 37, -16],
        ]),
        mix(pop, ramp(pop).dark, side > 0 ? 0.8 : 0.1),
        { depth: 6 },
      ),
    ) +
    at(-8, -54, clay(heart(0, -6, 17), '#FFD3DF', { depth: 4 }) + line('M-8 -8h16', '#FFFFFF', 2, 0.7), 1, -10)
  );
}

export const bistroTable = () =>
  ground(76) +
  iron('M0 -58V-22M0 -24Q-6 -8 -26 0M0 -24Q6 -8 26 0', 5) +
  line('M-9 -30a9 9 0 1 0 18 0a9 9 0 1 0 -18 0', '#FFFDF4', 3) +
  fill(oval(0, -56, 45, 9), ramp(trim).deep) +
  body(oval(0, -60, 45, 9.5), trim) +
  line(oval(0, -60.6, 37, 6.6), pop, 2, 0.7, 'stroke-dasharray="7 5"');

export const teaFlower = () =>
  ground(30, 0.22) +
  at(0, -20, bunch('ranunculus', { w: 56, h: 42, r: 10.5, count: 6, leaves: 7 })) +
  line('M15 -16q12 -2 9 8q-4 6 -11 5', trim, 4) +
  body('M-17 -22H17Q17 0 6 0H-6Q-17 0 -17 -22Z', trim, { inside: fill(box(-20, -15, 40, 4, 0), pop) });

/** Two clipped trees that greet at the door. */
export const doorTrees = () =>
  at(
    -19,
    0,
    ground(42) +
      rod('M0 -28V-60', '#B98052', 5) +
      bush([[0, -80, 23]], '#5DB765', 3) +
      bush([[0, -46, 13, 11]], '#6FC46C', 4) +
      vessel.clayPot(36, 32),
  ) +
  at(
    25,
    6,
    ground(36) +
      bush([[0, -48, 19, 21]], '#78C86A', 8) +
      [
        [-9, -56],
        [7, -50],
        [-3, -38],
        [10, -62],
        [0, -66],
      ]
        .map(([x, y]) => flower('camellia', x, y, 6))
        .join('') +
      vessel.bucket(32, 28),
  );

/** A kumquat tree: little suns that bring luck. */
export const kumquat = () =>
  ground(52) +
  rod('M0 -32V-52', '#A9734A', 6) +
  bush([[0, -68, 36, 30]], '#4FAE62', 6) +
  [
    [-24, -66],
    [-13, -84],
    [-9, -58],
    [4, -74],
    [10, -52],
    [17, -86],
    [25, -66],
    [-20, -50],
    [-1, -92],
  ]
    .map(([x, y]) => fill(oval(x + 0.8, y + 1.4, 6), '#C9661E', 0.6) + ball(x, y, 5.8, '#FFA52E'))
    .join('') +
  vessel.clayPot(48, 36) +
  bow(0, -22, 0.42, '#E8476A');

export const railBoxes = () =>
  [-100, 0, 100]
    .map((x, i) =>
      at(
        x,
        0,
        at(
          0,
          -22,
          bunch('geranium', {
            w: 106,
            h: 32,
            r: 10.5,
            count: 8,
            leaves: 9,
            seed: i + 2,
            colours: [
              ['#F0486A', '#FF7E9B'],
              ['#FFFFFF', '#FFB8C8'],
              ['#FF7E9B', '#F0486A'],
            ][i],
          }),
        ) + vessel.trough(90, 24),
      ),
    )
    .join('');

/** The awning's edge under the terrace. A worn one has lost a few teeth. */
export const valance = (w: number, style: Style, { pop, trim }: Theme) => {
  const count = Math.round(w / 25);
  const step = w / count;
  const teeth = Array.from({ length: count }, (_, i) =>
    style || i % 7 !== 4
      ? `q${-step / 2} ${step * 0.75} ${-step} 0`
      : `l${-step * 0.3} -14l${-step * 0.3} 8l${-step * 0.4} 6`,
  ).join('');
  const d = `M${-w / 2} -14H${w / 2}V16${teeth}Z`;
  const bands = Array.from({ length: Math.ceil(count / 2) }, (_, i) =>
    fill(box(-w / 2 + i * 2 * step, -16, step, 50, 0), mix(pop, '#FFFFFF', 0.1)),
  ).join('');
  return (
    at(0, 7, fill(d, '#5A3A3E', 0.2)) +
    clip(d, fill(d, trim) + bands + fill(box(-w / 2, -16, w, 9, 0), '#5A3A3E', 0.16))
  );
};

export const shopSign = (style: Style, { pop, trim }: Theme) => {
  const board =
    at(0, 5, fill(box(-84, -24, 168, 48, 24), '#4A2334', 0.22)) +
    body(box(-84, -24, 168, 48, 24), trim) +
    line(box(-78, -18, 156, 36, 18), pop, 2.4) +
    text(0, 0, '南枝花店', { size: 27, weight: 900, colour: deep(pop, 0.9) });
  return style
    ? board + pair((side) => flower('camellia', side * 74, 14, 11) + blade(side * 74, 14, 18, side * 120, pop))
    : at(-84, -18, at(84, 18, board), 1, 7);
};

/** What flowers stand on until there is a counter: the crates in which they came, and a plank. */
export const flowerCrates = () => {
  const crate = (x: number, mark: string) =>
    at(
      x,
      0,
      body(box(-37, -80, 74, 80, 5), '#E9BE8C', {
        inside:
          [-60, -39, -18].map((y) => fill(box(-29, y, 58, 6, 0), '#8A5540', 0.75)).join('') +
          fill(box(-37, -80, 8, 80, 0), '#C98F60', 0.5) +
          fill(box(29, -80, 8, 80, 0), '#C98F60', 0.5),
      }) + flower('daisy', 0, -43, 11, mark),
    );
  return ground(200) + crate(-56, '#FFFFFF') + crate(56, '#FFC3D4') + slab(0, -79, 206, 12, '#F3D3A6', 4);
};
