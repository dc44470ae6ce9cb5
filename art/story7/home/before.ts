/** What twenty years without one bouquet of her own have left behind. Junk stands on 0,0. */

import { ball, body, rod, slab, tub } from '../../items/parts';
import {
  at,
  bow,
  box,
  brush,
  clay,
  crack,
  curve,
  dust,
  fill,
  line,
  oval,
  type Point,
  pair,
  patch,
  random,
  soft,
  stain,
  text,
  web,
} from '../../kit';
import { blade, flower } from '../../room/flowers';
import { bush, ground, vessel } from '../../room/pottedPlants';
import { smoke } from '../../room/rubbish';
import { LEVELS, type TiredPart } from '../roomLayout';
import { BEDS, type Part } from './house';

const DRY = ['#9A8A52', '#B39A5E', '#86784A', '#A98F58'];
const PALE = { colour: '#CFC6B2', band: '#8E9A8A' };

/** Flowers that nobody came for: every head has given up. */
function withered(w: number, h: number, count: number, colours: readonly string[], seed = 3): string {
  const next = random(seed * 57);
  return Array.from({ length: count }, (_, i) => {
    const along = count > 1 ? (i / (count - 1)) * 2 - 1 : 0;
    const [x, top, drop] = [along * w * 0.5, -h * (0.72 + next() * 0.28), h * (0.16 + next() * 0.2)];
    const side = along < 0 ? -1 : 1;
    const path: Point[] = [
      [along * w * 0.1, 2],
      [x * 0.6, top * 0.7],
      [x * 0.85, top],
      [x + side * 9, top + drop * 0.4],
      [x + side * 11, top + drop],
    ];
    return (
      brush(path, 3, DRY[i % 4], 1, { w0: 1, w1: 0.7, count: 14 }) +
      blade(x * 0.6, top * 0.6, 22, side * (120 + next() * 30), DRY[(i + 1) % 4], 0.4) +
      at(
        x + side * 11,
        top + drop,
        flower((['rose', 'daisy', 'ranunculus'] as const)[(i + seed) % 3], 0, 4, 9, colours[i % colours.length]),
        1,
        side * 150,
      )
    );
  }).join('');
}
const BROWN = ['#B98A72', '#C9A98A', '#A98682', '#BFA06A'];

/** A tag on a string. By the end of the chapter they will read like blessings. */
const tag = (x: number, y: number, words: string, turn = -7, size = 12) => {
  const w = words.length * size + 12;
  return at(
    x,
    y,
    at(1, 3, fill(box(-w / 2, -size * 0.85, w, size * 1.7, 3), '#4A2334', 0.22)) +
      body(box(-w / 2, -size * 0.85, w, size * 1.7, 3), '#F3E6C8') +
      text(0, 0, words, { size, colour: '#7A5A4A', weight: 900 }),
    1,
    turn,
  );
};

/** Leaves, paper and ribbons that want a broom: one of four heaps, round its own middle. */
export function heap(n: number): string {
  const next = random(29 + n);
  const leaves = Array.from({ length: 22 }, (_, i) => {
    const [angle, reach] = [i * 2.4, Math.sqrt(i / 22)];
    return { x: Math.cos(angle) * reach * 54, y: Math.sin(angle) * reach * 17 - (1 - reach) * 22, i };
  }).sort((a, b) => a.y - b.y);
  const scrap = (x: number, y: number, colour: string) =>
    clay(
      curve([
        [x - 15, y + 6],
        [x - 13, y - 9],
        [x - 1, y - 14],
        [x + 13, y - 8],
        [x + 15, y + 6],
        [x, y + 11],
      ]),
      colour,
      { depth: 3, inside: line(`M${x - 9} ${y - 4}l8 5l9 -7M${x - 4} ${y + 6}l7 -4`, '#B9A68E', 1.8, 0.7) },
    );
  const found = [
    () => scrap(6, -14, '#F2E6D0') + line('M-46 2Q-20 -22 2 4T40 6', '#C98A92', 5, 0.9),
    () => at(-16, -22, flower('rose', 0, 0, 12, '#B98A72')) + scrap(24, -6, '#DDE3E6'),
    () => at(4, -14, emptyCan()),
    () => scrap(-20, -8, '#DDE3E6') + scrap(18, -12, '#F2E6D0'),
  ];
  return (
    at(0, 12, ground(112, 0.4)) +
    leaves
      .map(({ x, y, i }) => blade(x, y, 24 + next() * 12, next() * 360, [...DRY, '#C98A5A', '#B9785A'][i % 6], 0.6))
      .join('') +
    found[n]()
  );
}
const emptyCan = () =>
  at(
    0,
    0,
    body(box(-13, -9, 26, 18, 5), '#9FAEB2') +
      fill(oval(13, 0, 4, 8), '#6E7A80') +
      line('M-6 -9V9M0 -9V9', '#C9D3D3', 2),
    1,
    18,
  );

/** The table on which nineteen shop birthdays were not celebrated. */
export const oldTable = () =>
  ground(196, 0.4) +
  pair((side) => tub(side * 80, -74, side < 0 ? 0 : -9, 15, 10, '#8A674E')) +
  slab(80, 0, 30, 9, '#C9B28A', 1) +
  slab(82, -4, 26, 5, '#9AA6B5', 1) +
  slab(0, -68, 200, 15, '#A3805F', 4, { inside: stain(-30, -76, 30) }) +
  at(-66, -82, at(0, -24, withered(48, 48, 5, BROWN, 4)) + vessel.vase(28, 30, PALE)) +
  // one candle, no guest
  at(
    6,
    -82,
    slab(0, 0, 46, 5, '#D9D0C2', 2) +
      slab(0, -4, 32, 17, '#E8CFC0', 5) +
      slab(0, -19, 4, 12, '#B97A82', 1) +
      line('M0 -32q4 -6 -1 -11q5 -4 1 -9', '#B9AFA8', 1.8, 0.8),
  ) +
  tag(8, -76, '店庆', 3, 10) +
  at(
    62,
    -84,
    ball(0, -15, 14, '#9AA27E') +
      [-8, 0, 8].map((x) => line(`M${x} -25l-2 -5M${x} -14l3 -4M${x * 0.6} -6l-4 -2`, '#F2EDD8', 1.5)).join('') +
      vessel.clayPot(26, 14, { colour: '#B58A72' }),
  ) +
  tag(64, -60, '亲戚', -8, 12) +
  web(-92, -68, 40);

/** Buckets of brown stems, and the one plant that looks well. */
export const oldPlants = () =>
  at(-40, -2, ground(54) + at(0, -40, withered(70, 104, 7, BROWN, 2)) + vessel.bucket(50, 44, PALE)) +
  at(
    38,
    -4,
    ground(50) +
      at(
        0,
        -34,
        [-62, -34, -10, 14, 38, 64]
          .map((turn, i) => blade(0, 0, 74 - Math.abs(turn) * 0.25, turn, ['#2FC46B', '#47D67F'][i % 2], 0.3))
          .join(''),
      ) +
      vessel.bucket(44, 38, { colour: '#E9E3D2', band: '#C9A94E' }),
  ) +
  tag(40, -18, '塑料的', -6, 13) +
  at(-4, 2, ground(40) + at(0, -28, withered(44, 52, 4, BROWN, 5)) + vessel.clayPot(38, 30, { colour: '#B58A72' })) +
  blade(-66, 2, 20, 96, DRY[1]) +
  blade(70, 3, 18, -80, DRY[0]);

/** The studio's own plant has never been thirsty. Nobody has told her. */
export const plasticPlant = () =>
  ground(90) +
  at(
    0,
    -70,
    [-70, -44, -22, 0, 20, 46, 72]
      .map((turn, i) => blade(0, 0, 168 - Math.abs(turn) * 0.7, turn, ['#2FC46B', '#47D67F', '#25B060'][i % 3], 0.3))
      .join('') +
      [-34, 10, 44]
        .map((turn, i) =>
          at(0, 0, flower('tulip', 0, -150 + i * 12, 22, ['#FF5C8A', '#FFC933', '#FF8A4C'][i]), 1, turn),
        )
        .join(''),
  ) +
  vessel.bucket(84, 84, { colour: '#FFFFFF', band: '#B79BE8' }) +
  tag(30, -30, '塑料', -8, 17);

/** What it puts forth once somebody has watered it; it grows from 0,0. */
export const realFlower = () =>
  line('M0 0Q-12 -120 0 -232', '#5FA84E', 8) +
  blade(-3, -70, 66, -48, '#74BF5A') +
  blade(-3, -104, 60, 46, '#74BF5A') +
  flower('peony', 0, -246, 58);

/** Wreaths that were ordered for openings and never fetched. */
export function oldBoxes(): string {
  const crate = (x: number, y: number, w: number, h: number) =>
    slab(x, y, w, h, '#A8825E', 3, {
      inside: line(`M${x - w / 2} ${y - h * 0.33}h${w}M${x - w / 2} ${y - h * 0.66}h${w}`, '#6E4E3A', 2.4, 0.7),
    }) + pair((side) => slab(x + side * (w / 2 - 7), y, 10, h, '#BC9670', 2));
  const wreath = (x: number, y: number, r: number, words: string, colour: string) =>
    at(
      x,
      y,
      line(oval(0, 0, r), '#6E5E3A', r * 0.36) +
        Array.from({ length: 20 }, (_, i) =>
          at(0, 0, blade(0, -r * 0.82, r * 0.5, i % 2 ? 60 : -52, DRY[i % 4], 0.5), 1, i * 18),
        ).join('') +
        Array.from({ length: 7 }, (_, i) => at(0, 0, flower('rose', 0, -r, r * 0.2, BROWN[i % 4]), 1, i * 51)).join(
          '',
        ) +
        bow(0, r * 0.9, r / 46, colour) +
        at(0, r * 0.05, tag(0, 0, words, -4, r * 0.32)),
    );
  return (
    ground(214, 0.42) +
    crate(-50, 0, 96, 66) +
    crate(54, 0, 88, 54) +
    crate(-34, -66, 78, 50) +
    wreath(58, -104, 44, '第二件半价', '#A87A82') +
    wreath(-42, -146, 34, '没人取', '#8E97A5') +
    at(96, -4, vessel.clayPot(26, 22, { colour: '#B58A72' }), 1, 74) +
    web(-98, -66, 46)
  );
}

/** A staircase that wheezes: each step has its own complaint, and some have a plaster. */
export function oldStairs(high: number): string {
  const count = 13;
  const steps = Array.from({ length: count }, (_, i) => {
    const y = -14 - i * ((high - 30) / count);
    const x = -46 + i * 7;
    const lean = [0, 3, -4, 8, -2, 5, -7, 2, 12, -3, 4, -5, 2][i];
    return i === 6
      ? at(x, y, body('M-36 0L-6 -4L-2 6L-34 9Z', '#96735A') + body('M8 -2L38 -6L38 4L14 8Z', '#96735A'), 1, 5)
      : at(x, y, slab(0, 9, 78, 12, ['#A07C5E', '#8E6C52', '#AD8A6A'][i % 3], 3), 1, lean);
  });
  const beam = (dx: number) => body(`M${-88 + dx} 0L${-72 + dx} 0L${24 + dx} ${-high}L${8 + dx} ${-high}Z`, '#7E5F4A');
  const plaster = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      slab(0, 6, 34, 12, '#F2CFA8', 6) +
        fill(box(-6, -6, 12, 12, 1), '#FFF0DA') +
        [-13, -10, 10, 13].map((dx) => fill(oval(dx, 0, 1.1), '#B98A62')).join(''),
      1,
      turn,
    );
  const puffs = [
    [70, -128, 1],
    [82, -146, 0.7],
    [91, -160, 0.45],
  ]
    .map(([x, y, s]) =>
      at(x, y, fill(oval(0, 0, 15, 11), '#F6EEE2', 0.9) + fill(oval(8, -6, 10, 8), '#FFFFFF', 0.9), s),
    )
    .join('');
  return (
    ground(150, 0.4) +
    beam(0) +
    beam(72) +
    steps.join('') +
    plaster(-28, -78, -18) +
    plaster(22, -262, 24) +
    crack(6, -330, 0.6) +
    rod(`M64 0L48 -118`, '#B59A72', 7) +
    puffs +
    tag(34, -150, '呼……哧……', -10, 13) +
    web(-34, -high + 20, 62)
  );
}

/** What of it looks out of the bedroom's floor. */
export const ladderEnd = () =>
  [-30, 30].map((x) => body(`M${x - 13} 40L${x + 3} 40L${x + 19} -46L${x + 3} -46Z`, '#7E5F4A')).join('') +
  slab(3, 6, 78, 12, '#A07C5E', 3);

export const upstairsHeap = () =>
  ground(190, 0.4) +
  at(
    -58,
    0,
    clay(
      curve([
        [-36, 0],
        [-40, -44],
        [-26, -66],
        [22, -68],
        [38, -42],
        [35, 0],
      ]),
      '#B9A27E',
      { depth: 7, inside: stain(6, -20, 26) },
    ) +
      tag(0, -32, '营养土', 2, 13) +
      fill(oval(0, -66, 24, 7), '#6B4A38'),
  ) +
  at(24, 0, bucketWithHole()) +
  at(
    76,
    0,
    [0, 1, 2, 3].map((i) => at((i % 2) * 4 - 2, -i * 14, vessel.clayPot(36, 26, { colour: '#B58A72' }))).join(''),
  ) +
  [
    [-14, -4, 80],
    [52, 2, -70],
    [-96, 0, 100],
  ]
    .map(([x, y, turn], i) => blade(x, y, 22, turn, DRY[i]))
    .join('');
const bucketWithHole = () =>
  vessel.bucket(44, 42, PALE) +
  crack(-6, -30, 0.26) +
  line('M12 -14q10 4 10 14', '#A9D3E0', 4, 0.9) +
  soft(oval(24, 2, 20, 5), '#7FA9BA', 0.5, 2);

/** Crates with a mattress. The seed sacks keep warmer than the blanket. */
export const oldBed = () =>
  ground(236, 0.42) +
  [-78, 0, 78]
    .map((x) =>
      slab(x, 0, 72, 38, '#A8825E', 3, { inside: line(`M${x - 36} -13h72M${x - 36} -26h72`, '#6E4E3A', 2.4, 0.7) }),
    )
    .join('') +
  pair((side) => rod(`M${side * 112} -4V${side < 0 ? -136 : -112}`, '#857462', 7)) +
  line('M-112 -128L112 -106M-112 -96L112 -82M-60 -124V-60M0 -116V-60M60 -110V-60', '#857462', 5) +
  clay(
    curve([
      [-112, -38],
      [-116, -60],
      [-60, -72],
      [0, -62],
      [70, -70],
      [116, -58],
      [112, -38],
    ]),
    '#D5C8AE',
    { depth: 6, inside: line('M-80 -74V-30M-40 -74V-30M0 -74V-30M40 -74V-30M80 -74V-30', '#A99C88', 3, 0.5) },
  ) +
  clay(
    curve([
      [-96, -64],
      [-92, -88],
      [-50, -92],
      [-40, -70],
      [-60, -60],
    ]),
    '#C3BBA8',
    { depth: 5 },
  ) +
  clay(
    curve([
      [-30, -74],
      [30, -82],
      [108, -74],
      [118, -30],
      [112, -10],
      [70, -18],
      [20, -8],
      [-24, -20],
    ]),
    '#9AA58A',
    { depth: 7, inside: stain(50, -50, 30) },
  ) +
  patch(74, -42, 26, '#C59A82', 12) +
  patch(10, -36, 22, '#A7848A', -9) +
  tag(44, -64, '种子·勿压', -4, 12);

/** Over the workshop's wall: a notice in her own voice, and a bucket's worth of rain that came in. */
export const notice = () =>
  at(
    0,
    0,
    at(4, 6, fill(box(-62, -44, 124, 88, 4), '#4A2334', 0.2)) +
      body(box(-62, -44, 124, 88, 4), '#E9DCC0') +
      text(0, -17, '花会谢的', { size: 22, colour: '#6E5548', weight: 900 }) +
      text(0, 15, '人也会', { size: 22, colour: '#6E5548', weight: 900 }) +
      pair((side) => fill(oval(side * 52, -35, 3.4), '#8A6A5A')) +
      fill('M62 44L40 44L62 26Z', '#CBBB9C'),
    1,
    -5,
  );

export const leak = () =>
  soft(oval(0, 6, 66, 15), '#7F98A0', 0.5, 4) +
  at(0, 4, vessel.bucket(50, 40, PALE)) +
  line('M-2 -78v12M2 -56v10M-1 -40v5', '#9FC6D6', 4, 0.9) +
  at(52, 10, blade(0, 0, 24, 70, DRY[2]));

export const fallenLeaves = () => {
  const next = random(43);
  return (
    Array.from({ length: 30 }, (_, i) =>
      blade(-250 + next() * 500, -70 + next() * 140, 16 + next() * 10, next() * 360, DRY[i % 4], 0.6),
    ).join('') +
    crack(-120, -20, 0.9, 60) +
    crack(150, 10, 0.8, 100) +
    dust(-40, 40, 220) +
    dust(160, -20, 160)
  );
};

// ---- what leaves with the old colour of the walls: drawn around the scene's middle, y down ----

const hole = (x: number, y: number, r: number) =>
  fill(
    curve([
      [x - r, y],
      [x - r * 0.4, y - r * 0.7],
      [x + r * 0.5, y - r * 0.6],
      [x + r, y + r * 0.1],
      [x + r * 0.3, y + r * 0.7],
      [x - r * 0.5, y + r * 0.6],
    ]),
    '#5E5566',
    0.9,
  ) + line(`M${x - r} ${y + 4}H${x + r}`, '#9A7A5E', 6);
const sheet = (x: number, y: number) =>
  at(
    x,
    y,
    clay(
      curve([
        [-56, -34],
        [50, -42],
        [62, 30],
        [-48, 40],
      ]),
      '#7FA0B8',
      { depth: 5, inside: line('M-50 -4L58 -10M0 -40L6 38', '#5E7E96', 2.4, 0.6) },
    ) + pair((side) => slab(side * 46, -20 - side * 4, 16, 12, '#D98A6A', 3)),
    1,
    6,
  );

/** Missing tiles and a tarpaulin; nothing blooms under the round window. */
function tiredRoof(): string {
  const { bedroom } = LEVELS;
  const eaves = -bedroom.ceiling;
  return (
    fill(
      `M${bedroom.left - 46} ${eaves}Q${bedroom.left + 24} ${eaves - 40} ${bedroom.left + 82} ${eaves - 196}H${bedroom.right - 82}Q${bedroom.right - 24} ${eaves - 40} ${bedroom.right + 46} ${eaves}Z`,
      '#8A7A66',
      0.42,
    ) +
    at(
      -20,
      -614,
      bush(
        [
          [-26, -5, 24, 16],
          [26, -5, 24, 16],
          [0, -10, 26, 18],
        ],
        '#94885A',
        4,
      ),
    ) +
    hole(-190, eaves - 96, 30) +
    hole(104, eaves - 58, 22) +
    sheet(150, eaves - 118)
  );
}

/** The ivy died first. It covers the roses that grow here later. */
function tiredIvy(): string {
  const { workshop } = LEVELS;
  const [x, y] = [workshop.left - 14, -workshop.ceiling - 8];
  return (
    line(`M${x + 2} ${y - 10}L${x + 212} ${y - 94}`, '#7E7048', 38) +
    Array.from({ length: 92 }, (_, i) =>
      blade(x - 6 + i * 2.5, y - i * 1.03 + ((i * 7) % 5) * 8 - 18, 27, i * 67, DRY[i % 4], 0.6),
    ).join('')
  );
}

/** Each bed is a little larger than the one that will bloom in its place. */
const tiredBeds = () =>
  BEDS.map(([x, w], i) =>
    at(
      x,
      535,
      bush(
        [
          [-w * 0.55, -20, w * 0.62, 25],
          [w * 0.55, -20, w * 0.62, 25],
          [0, -26, w * 0.6, 23],
        ],
        ['#A39560', '#94885A'][i % 2],
        i + 3,
      ) + at(0, -26, withered(w, 34, 4, BROWN, i + 2)),
    ),
  ).join('') + fill(box(LEVELS.workshop.left - 26, 462, 970, 58, 0), '#8A7A66', 0.28);

const tiredBedroom = () =>
  crack(-300, -470, 1.2) +
  crack(200, -500, 0.9, 20) +
  stain(-40, -460, 70) +
  stain(150, -330, 44) +
  web(-326, -556, 92) +
  at(
    60,
    -395,
    at(4, 6, fill(box(-42, -50, 84, 100, 4), '#4A2334', 0.2)) +
      body(box(-42, -50, 84, 100, 4), '#EFE4CC', { inside: fill(box(-50, -60, 100, 32, 0), '#B97A82') }) +
      text(0, -38, '开业', { size: 16, colour: '#F6EBDA', weight: 900 }) +
      text(0, -6, '19年', { size: 24, colour: '#6E5548', weight: 900 }) +
      text(0, 24, '364天', { size: 22, colour: '#6E5548', weight: 900 }),
    1,
    4,
  );

const tiredWorkshop = () => crack(-520, -10, 1) + web(-648, -80, 80) + stain(-420, 200, 60);

/** The shop is shut, and has been for a while. */
function shutter(): string {
  const { left, right, ceiling, back } = LEVELS.shop;
  return (
    body(box(left + 8, -ceiling + 52, right - left - 16, ceiling - back - 70, 4), '#A9ACA0', {
      inside: Array.from({ length: 10 }, (_, i) =>
        line(`M${left} ${-ceiling + 66 + i * 16}H${right}`, '#7E8278', 3, 0.6),
      ).join(''),
    }) +
    at(400, 322, at(0, 0, tag(0, 0, '暂停营业', -5, 25)) + tag(18, 34, '（叹气请进后院）', 3, 12)) +
    at(590, 340, line('M-34 -30Q-10 -56 4 -26T36 -34M-20 10q18 16 40 -2', '#C98A92', 6, 0.6)) +
    stain(520, 380, 44)
  );
}

export const TIRED: Record<TiredPart, Part> = {
  roof: { view: [-380, -780, 720, 230], draw: tiredRoof },
  ivy: { view: [-710, -240, 290, 180], draw: tiredIvy },
  beds: { view: [-760, 440, 1070, 110], draw: tiredBeds },
  bedroom: { view: [-332, -562, 630, 300], draw: tiredBedroom },
  workshop: { view: [-662, -86, 400, 350], draw: tiredWorkshop },
  shutter: { view: [286, 240, 410, 190], draw: shutter },
};

// ---- the broom that starts it all ----

/** A besom of last year's lavender, held at 0,0; its twigs end 180 below. */
export const besom = () =>
  rod('M0 -30V118', '#C08A56', 10) +
  body('M-13 104H13L44 176Q22 190 0 187Q-22 190 -44 176Z', '#D9B46A', {
    inside: [-34, -24, -14, -5, 5, 14, 24, 34]
      .map((x) => line(`M${x * 0.3} 106L${x * 1.2} 188`, '#A67F3E', 3, 0.7))
      .join(''),
  }) +
  [-34, -20, -6, 8, 22, 36]
    .map((x, i) => at(x, 172 - Math.abs(x) * 0.16, fill(oval(0, 0, 4, 9), ['#A58BC8', '#C3A8E8'][i % 2])))
    .join('') +
  slab(0, 126, 36, 9, '#F0486A', 4) +
  slab(0, 112, 30, 8, '#57B36A', 4) +
  bow(0, 118, 0.62, '#F0486A');

/** A garden shovel for a dustpan, about 120 wide; rubbish lands around 0,-8. */
export const dustpan = () =>
  ground(128) +
  rod('M46 -8H96', '#C08A56', 11) +
  body('M-58 14Q-50 -30 -34 -32H40Q56 -30 54 14Q0 24 -58 14Z', '#57B36A') +
  body('M-56 14Q-44 -18 -30 -20H34Q48 -18 50 14Q0 22 -56 14Z', '#3F8F5A') +
  flower('daisy', 44, -18, 8);

/** What the broom finds: leaves and a bill, a rose and a can. */
export const sweepings = (kind: 1 | 2) =>
  Array.from({ length: 9 }, (_, i) =>
    blade(-20 + i * 5, 8 - (i % 3) * 6, 21, i * 83, kind === 1 ? DRY[i % 4] : ['#C98A92', '#B9785A'][i % 2], 0.6),
  ).join('') +
  (kind === 1 ? tag(2, -4, '账单', -9, 12) : flower('rose', -8, -4, 11, '#B98A72') + at(12, 0, emptyCan(), 0.8));

/** Dust with a few last leaves in it. */
export const puffOfLeaves = () =>
  smoke() +
  [
    [-70, -34, 30],
    [66, -48, -60],
    [20, 50, 110],
    [-28, -62, 200],
  ]
    .map(([x, y, turn], i) => blade(x, y, 26, turn, DRY[i], 0.6))
    .join('');

/** The pavement before the shop: a chair that gave up, and today's prices. */
export const oldDeck = () =>
  at(
    -186,
    20,
    at(
      0,
      0,
      ground(70) + rod('M-22 0L20 -46M20 0L-22 -46M-22 -46H22', '#857462', 5) + slab(0, -44, 58, 9, '#A3805F', 3),
      1,
      -8,
    ),
  ) +
  at(
    -60,
    56,
    ground(96) +
      body('M-40 0L-30 -92H30L40 0Z', '#5E6A5E', { inside: line('M-36 -4L-27 -88H27L36 -4Z', '#A3805F', 6) }) +
      text(0, -64, '今日花价', { size: 14, colour: '#EFE9D8', weight: 900 }) +
      text(0, -38, '随缘', { size: 25, colour: '#F3D9A0', weight: 900 }) +
      line('M-18 -16h36', '#EFE9D8', 2, 0.7),
  ) +
  at(
    84,
    40,
    ground(130) +
      [-40, 0, 40]
        .map((x, i) => at(x, (i % 2) * 8, at(0, -30, withered(40, 66, 4, BROWN, i + 6)) + vessel.bucket(34, 34, PALE)))
        .join(''),
  ) +
  at(214, 62, oldBike()) +
  stain(-240, 66, 44) +
  stain(10, 76, 50) +
  dust(150, 70, 150);
/** It delivered ten thousand bouquets on two wheels. One is left. */
const oldBike = () =>
  line(oval(-30, -24, 23), '#6E6670', 5) +
  line('M-30 -47V-1M-53 -24H-7M-46 -40L-14 -8M-14 -40L-46 -8', '#A9A2A6', 1.4) +
  rod('M-30 -24L-14 -62L22 -58L2 -22ZM-14 -62L2 -22M22 -58L34 -10M24 -76L22 -58M16 -80Q26 -78 34 -72', '#9A7A72', 4.5) +
  slab(-15, -62, 24, 6, '#5E5058', 3) +
  slab(34, 0, 30, 9, '#A3805F', 2) +
  at(30, -62, vessel.basket(30, 20, { colour: '#B59A72' }));
