/** The tram street after the rain. y grows downwards, 0,0 is the scene's middle. */
import { ball, body, rod, slab, stud } from '../../items/parts';
import {
  at,
  type Box,
  box,
  brush,
  fill,
  glow,
  heart,
  lin,
  line,
  mix,
  oval,
  type Point,
  pair,
  random,
  soft,
  text,
} from '../../kit';
import { blade, bunch, flower } from '../../room/flowers';
import { bush, ground, trailing, vessel } from '../../room/pottedPlants';
import { EXTENT, STREET_TILE, type StreetPart } from '../roomLayout';
import type { Part } from './house';

const neighbour = (x: number, w: number, h: number, colour: string, roof: string, seed: number) => {
  const next = random(seed * 31);
  const rows = Math.floor((h - 150) / 130);
  const windows = Array.from({ length: rows * 3 }, (_, i) => {
    const [wx, wy] = [x + w * (0.2 + (i % 3) * 0.3), 500 - h + 70 + Math.floor(i / 3) * 130];
    return (
      fill(box(wx - 25, wy - 4, 50, 78, 25), '#FFFFFF', 0.85) +
      fill(box(wx - 19, wy + 2, 38, 68, 19), next() > 0.5 ? '#FFF0BE' : '#BFE6F2') +
      fill(box(wx - 30, wy + 72, 60, 9, 4), '#FFFFFF', 0.9) +
      (next() > 0.45
        ? [-16, 0, 16]
            .map((dx) => fill(oval(wx + dx, wy + 68, 10, 8), '#8FCF8C') + fill(oval(wx + dx, wy + 64, 5), '#FF9FB6'))
            .join('')
        : '')
    );
  }).join('');
  return (
    fill(box(x, 500 - h, w, h + 30, 8), lin([mix(colour, '#FFFFFF', 0.35), colour])) +
    fill(
      `M${x - 16} ${504 - h}L${x + w * 0.14} ${410 - h}H${x + w * 0.86}L${x + w + 16} ${504 - h}Z`,
      lin([mix(roof, '#FFFFFF', 0.3), roof]),
    ) +
    windows +
    fill(box(x + w * 0.36, 380, w * 0.28, 130, 40), '#FFFFFF', 0.7) +
    fill(box(x + w * 0.4, 388, w * 0.2, 122, 32), mix(roof, '#B0707A', 0.4))
  );
};

const cloud = (x: number, y: number, s: number) =>
  at(
    x,
    y,
    fill(oval(0, 0, 110, 34), '#FFFFFF', 0.9) +
      fill(oval(-34, -24, 52, 40), '#FFFFFF', 0.95) +
      fill(oval(34, -30, 62, 50), '#FFFFFF') +
      fill(oval(4, 8, 90, 20), '#DCEBFA', 0.8),
    s,
  );

/** The plum tree that gave her its name. */
const plumTree = () => {
  const next = random(19);
  const crown = [
    [770, 70, 84],
    [985, 50, 96],
    [830, -60, 104],
    [950, -110, 108],
    [880, 40, 110],
    [1040, -20, 80],
  ] as const;
  const blossoms = crown
    .flatMap(([x, y, r], ball) =>
      Array.from({ length: 26 }, (_, i) => {
        const [angle, reach] = [i * 2.4 + ball, Math.sqrt((i + 0.5) / 26) * r];
        return flower(
          'camellia',
          x + Math.cos(angle) * reach,
          y + Math.sin(angle) * reach * 0.9,
          11 + next() * 8,
          ['#FFE3EA', '#FFC3D4', '#FFFFFF', '#F98CAE'][i % 4],
          next() * 70,
        );
      }),
    )
    .join('');
  const trunk = (path: readonly Point[], width: number) =>
    brush(path, width, lin(['#B57A6A', '#8A5560'], [0, 0, 1, 0]), 1, { w0: 1, w1: 0.3, peak: 0.1, count: 16 });
  return (
    soft(oval(890, 520, 110, 15), '#5A3040', 0.3, 8) +
    trunk(
      [
        [870, 524],
        [862, 400],
        [890, 270],
        [868, 90],
      ],
      52,
    ) +
    trunk(
      [
        [880, 330],
        [930, 220],
        [985, 60],
      ],
      30,
    ) +
    trunk(
      [
        [872, 360],
        [820, 240],
        [775, 90],
      ],
      26,
    ) +
    crown
      .map(([x, y, r]) => fill(oval(x, y, r, r * 0.92), lin(['#FFD3DF', '#F9A9C1', '#EE86A8'], [0.1, 0, 0.8, 1])))
      .join('') +
    blossoms
  );
};

/** The tram that stops for whoever carries flowers. */
const tram = () => {
  const windows = [-168, -104, -40, 24, 88].map(
    (x) =>
      fill(box(x, -176, 54, 58, 8), lin(['#CDEFFB', '#F3FBFD'])) +
      fill(`M${x + 8} -118L${x + 30} -176H${x + 42}L${x + 20} -118Z`, '#FFFFFF', 0.7),
  );
  return (
    soft(box(-216, -16, 440, 26, 12), '#4A3560', 0.4, 8) +
    [-130, 130].map((x) => ball(x, -10, 20, '#6E6690') + ball(x, -10, 9, '#E6E9F8')).join('') +
    line('M0 -214L44 -262M10 -262H78', '#6E6690', 6) +
    body(box(-200, -214, 400, 32, 16), '#FFFDF4') +
    body(box(-212, -196, 424, 178, 30), '#E8606A', {
      inside: fill(box(-220, -186, 440, 78, 0), '#FFF3DE') + fill(box(-220, -62, 440, 9, 0), '#FFD36B'),
    }) +
    windows.join('') +
    fill(box(152, -176, 42, 132, 8), lin(['#CDEFFB', '#F3FBFD'])) +
    line('M173 -176V-44', '#FFFDF4', 4) +
    [-150, -90, -30, 30, 90]
      .map((x, i) => flower((['rose', 'daisy', 'tulip', 'cosmos', 'poppy'] as const)[i], x, -84, 14))
      .join('')
  );
};

/** Sky, sun and rainbow: no edges, so few pixels do. */
const sky = () => {
  const { x, above } = EXTENT;
  const rainbow = ['#FF8FA6', '#FFC07A', '#FFF08F', '#9FE6A9', '#8FCBFF', '#C9A9FA']
    .map((colour, i) => line(oval(260, 480, 960 - i * 19, 900 - i * 19), colour, 20, 0.5))
    .join('');
  return (
    fill(box(-x, -above, x * 2, above + 530, 0), lin(['#79C6F2', '#A9DDF7', '#DDF3FA', '#FFF3DA'])) +
    glow(-420, -700, 560, '#FFFBE2', 0.85) +
    rainbow
  );
};

// ---- the ground: tiles that repeat without a seam ----

const { width: W } = STREET_TILE;
/** Pavement and kerb. The slabs are wider the nearer they lie. */
const pavement = () => {
  const rows = [500, 530, 566, 610, 662, 712];
  return (
    fill(box(0, 500, W, 212, 0), lin(['#E9DCCF', '#F8EEDF'])) +
    rows
      .slice(0, 5)
      .map((y, row) => {
        const count = [4, 4, 3, 3, 2][row];
        const high = rows[row + 1] - y;
        return Array.from({ length: count + 1 }, (_, i) => {
          const x = ((i - (row % 2 ? 0.5 : 0)) * W) / count;
          return (
            fill(box(x, y, W / count, high, 0), ['#FFFFFF', '#F3D9C9', '#E6D3DC'][(i % count) % 3], 0.26) +
            line(`M${x} ${y}v${high}`, '#D3BFAE', 2.4, 0.6)
          );
        }).join('');
      })
      .join('') +
    line(rows.map((y) => `M0 ${y}H${W}`).join(''), '#D3BFAE', 2.4, 0.6) +
    fill(box(0, 500, W, 22, 0), '#8A5F6A', 0.16) +
    fill(box(0, 706, W, 30, 0), lin(['#FFFDF6', '#D9CBC8'])) +
    line(`M0 707V735M${W / 2} 707V735`, '#CDBBB6', 2)
  );
};

/** Wet cobbles and the rails. */
const cobbles = () => {
  let y = 734;
  const stones = Array.from({ length: 13 }, (_, row) => {
    const [high, count] = [20 + row * 1.5, row < 5 ? 6 : 5];
    const markup = Array.from({ length: count + 1 }, (_, i) => {
      const x = ((i - (row % 2 ? 0.5 : 0)) * W) / count;
      const tint = ['#D3CFE6', '#C6C1DC', '#DEDAEC', '#CCC8E0'][((i % count) + row) % 4];
      return fill(box(x + 2, y + 2, W / count - 4, high - 4, 7), lin([mix(tint, '#FFFFFF', 0.22), tint]), 0.5);
    }).join('');
    y += high;
    return markup;
  }).join('');
  return (
    fill(box(0, 732, W, 388, 0), lin(['#C3BCD8', '#B5AECE'])) +
    stones +
    fill(
      box(0, 734, W, 26, 0),
      lin([
        ['#6A4A78', 0.34],
        ['#6A4A78', 0],
      ]),
    ) +
    [880, 1010]
      .map((rail) => line(`M-9 ${rail}H${W + 9}`, '#7F7A9E', 13) + line(`M-9 ${rail - 3}H${W + 9}`, '#E6E9F8', 4))
      .join('')
  );
};

/** The park on the other side: its hedge keeps the view from ending in stones. */
const park = () => {
  // what crosses the edge is drawn again at the other one
  const across = (x: number, draw: (x: number) => string) => draw(x) + draw(x < W / 2 ? x + W : x - W);
  const heads = Array.from({ length: 17 }, (_, i) =>
    across((i * 0.618 * W) % W, (x) =>
      flower(
        (['cosmos', 'daisy', 'poppy', 'hydrangea', 'marigold'] as const)[i % 5],
        x,
        1208 + i * 4,
        12 + (i % 3) * 2.4,
      ),
    ),
  ).join('');
  const lawn = Array.from({ length: 26 }, (_, i) => {
    const [x, y] = [18 + ((i * 0.618) % 1) * (W - 36), 1322 + i * 12];
    return i % 4
      ? blade(x - 4, y, 17, -22, '#B5E39A') + blade(x + 4, y, 15, 24, '#7CCB7E') + blade(x, y + 1, 19, 2, '#8FD694')
      : flower(i % 8 ? 'daisy' : 'poppy', x, y - 6, 8) + blade(x + 5, y + 4, 11, 60, '#6FC46C', 0.6);
  }).join('');
  const hedge = Array.from({ length: 4 }, (_, i) =>
    across(i * (W / 4) + 14, (x) => bush([[x, 1206 + (i % 2) * 5, 36, 25]], ['#57B36A', '#64BD68'][i % 2], i + 2)),
  );
  return (
    fill(box(0, 1116, W, 24, 0), lin(['#FFFDF6', '#D9CBC8'])) +
    fill(box(0, 1138, W, 52, 0), lin(['#F8EEDF', '#EBDCCB'])) +
    line(`M0 1138V1190M${W / 2} 1138V1190`, '#D3BFAE', 2.4, 0.7) +
    fill(box(0, 1186, W, 460, 0), lin(['#6FC46C', '#A4DC8C', '#8FD07F'])) +
    hedge.join('') +
    heads +
    lawn
  );
};

/** Wet stones mirror the house. */
const mirrors = () =>
  (
    [
      [-520, '#F3C9B4'],
      [-260, '#BFE3C4'],
      [10, '#FFD3DF'],
      [250, '#BFE3C4'],
      [480, '#FFE9B8'],
      [880, '#F9B4C8'],
    ] as const
  )
    .map(([x, colour]) => glow(x, 830, 130, colour, 0.6, 94))
    .join('');

const puddle = (r: number) =>
  fill(oval(0, 0, r, r * 0.17), lin(['#A9DDF5', '#E3F5FC']), 0.9) +
  line(
    `M${-r * 0.6} ${-r * 0.03}q${r * 0.3} ${-r * 0.06} ${r * 0.6} 0M${r * 0.1} ${r * 0.06}h${r * 0.4}`,
    '#FFFFFF',
    3,
    0.8,
  );
const petalsOnStone = () => {
  const next = random(9);
  return Array.from({ length: 13 }, () =>
    at(
      -190 + next() * 380,
      -120 + next() * 240,
      fill('M0 0q7 -7 14 0q-7 6 -14 0Z', '#FF9FBE'),
      1 + next() * 0.5,
      next() * 180,
    ),
  ).join('');
};

// ---- what stands on the pavement ----

/** A lamp whose post carries two baskets. */
const lamp = () =>
  ground(60) +
  rod('M0 0V-262', '#5E9A86', 8) +
  slab(0, 0, 30, 14, '#5E9A86', 4) +
  rod('M-40 -186Q-40 -204 0 -204Q40 -204 40 -186', '#5E9A86', 4.5) +
  pair((side) =>
    at(
      side * 40,
      -164,
      at(0, 0, bunch('geranium', { w: 60, h: 30, r: 10, count: 7, leaves: 8, seed: side + 4 })) +
        trailing(44, 30, 6) +
        body('M-22 0H22Q18 20 0 21Q-18 20 -22 0Z', '#C99762'),
    ),
  ) +
  glow(0, -284, 46, '#FFF0B8', 0.8) +
  body('M-17 -302H17L12 -262H-12Z', '#FFF6D2') +
  body('M-23 -300Q-14 -322 0 -326Q14 -322 23 -300Z', '#5E9A86') +
  stud(0, -328, 4, '#F2C14E');

/** The stop: a sign, a bench, and somebody's forgotten umbrella. */
const tramStop = () =>
  ground(190) +
  rod('M-78 0V-170', '#5E9A86', 6) +
  ball(-78, -178, 25, '#FFFDF4') +
  line(oval(-78, -178, 20), '#E8606A', 4) +
  at(
    -78,
    -178,
    body(box(-11, -8, 22, 14, 4), '#E8606A') +
      [-5, 5].map((x) => fill(box(x - 3.4, -5, 6.8, 5, 1), '#FFF3DE') + stud(x, 7, 2, '#6E6690')).join(''),
  ) +
  at(
    -78,
    -132,
    body(box(-24, -11, 48, 22, 5), '#FFFDF4') + text(0, 0, '花店站', { size: 12.5, colour: '#8A5A4A', weight: 900 }),
  ) +
  pair((side) => rod(`M${18 + side * 52} 0V-34M${18 + side * 52} -36L${18 + side * 55} -72`, '#5E9A86', 5)) +
  [-66, -52].map((y) => slab(18, y, 128, 11, '#E2A46C', 4)).join('') +
  slab(18, -30, 134, 11, '#EDB883', 4) +
  at(
    58,
    -36,
    line('M-4 0L20 -52', '#C99B62', 3) +
      body('M-1 -4Q-6 -24 12 -46L20 -43Q18 -20 6 -2Z', '#FFC64A') +
      line('M20 -52q3 -8 9 -4', '#8A5A4A', 3),
  );

/** It carries a garden round the town before breakfast. */
const flowerBike = () => {
  const wheel = (x: number) =>
    line(oval(x, -27, 25), '#6E6690', 5) +
    line(oval(x, -27, 21.5), '#FFFDF4', 2.4) +
    line(
      [0, 45, 90, 135]
        .map((a) => {
          const r = (a * Math.PI) / 180;
          return `M${x - Math.cos(r) * 21} ${-27 - Math.sin(r) * 21}L${x + Math.cos(r) * 21} ${-27 + Math.sin(r) * 21}`;
        })
        .join(''),
      '#D6D2EA',
      1.4,
    ) +
    stud(x, -27, 4, '#F2C14E');
  return (
    ground(150) +
    wheel(-42) +
    wheel(44) +
    rod('M-42 -27L-22 -66L24 -64L4 -27ZM-22 -66L4 -27M44 -27L26 -78M26 -78L22 -88Q32 -92 38 -86', '#6FC4A4', 5.4) +
    rod('M-26 -76L-22 -66', '#6FC4A4', 5) +
    slab(-27, -74, 27, 8, '#B9764A', 4) +
    at(46, -62, at(0, -22, bunch('tulip', { w: 52, h: 42, r: 8.5, count: 6, leaves: 7 })) + vessel.basket(38, 26)) +
    at(
      -50,
      -54,
      at(0, -14, bunch('daisy', { w: 46, h: 28, r: 7, count: 7, leaves: 7 })) + slab(0, 0, 38, 17, '#EDBE82', 3),
    )
  );
};

/** Letters for the flower shop come with the wrong names and the right stamps. */
const letterbox = () =>
  ground(66) +
  slab(0, 0, 46, 12, '#3F8F7A', 4) +
  body('M-21 -10V-78Q-21 -98 0 -98Q21 -98 21 -78V-10Z', '#57B39A', {
    inside: fill(box(-24, -30, 48, 4, 0), '#FFF3C9'),
  }) +
  slab(0, -74, 50, 8, '#6FC4AC', 4) +
  fill(box(-13, -66, 26, 6, 3), '#2F6E60') +
  at(
    3,
    -64,
    body(box(-10, -11, 20, 13, 2), '#FFFDF4') +
      line('M-9 -10L0 -3L9 -10', '#E3C9B2', 1.4) +
      fill(heart(0, -4, 3), '#E8476A'),
    1,
    9,
  ) +
  text(0, -44, '邮', { size: 15, colour: '#FFF6D8', weight: 900 });

/** It waits for the fishmonger's tram. */
const cat = () =>
  ground(50) +
  line('M16 -6Q36 -4 34 -22Q32 -30 26 -27', '#E8934A', 7) +
  body('M-16 0Q-20 -30 -4 -40H8Q22 -24 18 0Z', '#F7B36E') +
  fill(oval(0, -12, 9, 11), '#FFF3E2') +
  fill('M-15 -44L-14 -61L-3 -53ZM13 -44L12 -61L2 -53Z', '#E8934A') +
  ball(-1, -44, 15, '#F7B36E', 13) +
  pair(
    (side) =>
      fill(oval(-1 + side * 6, -45, 2, 2.8), '#4A2E3C') +
      line(`M${-1 + side * 10} -40h${side * 9}`, '#FFF9F0', 1.2) +
      ball(side * 7, -3, 6, '#FFF3E2', 4),
  ) +
  fill(oval(-1, -40, 2, 1.4), '#E8607A');

/** The town on its hills, pale with distance: the terrace looks over it. Its foot lies on 0,0. */
const skyline = () => {
  const next = random(41);
  const house = (x: number, y: number, i: number) => {
    const [w, h] = [34 + next() * 22, 38 + next() * 34];
    const wall = ['#FFE9DC', '#FFF4DC', '#EAF3E4', '#F3E9F8'][i % 4];
    const roof = ['#F3C0B4', '#BBDAC6', '#C8CDEB', '#F4D3A8'][(i * 3) % 4];
    return (
      fill(box(x - w / 2, y - h, w, h + 24, 2), wall) +
      fill(`M${x - w / 2 - 5} ${y - h}L${x} ${y - h - 22 - next() * 14}L${x + w / 2 + 5} ${y - h}Z`, roof) +
      [-0.22, 0.22].map((at) => fill(box(x + at * w - 4, y - h + 12, 8, 12, 4), '#CFE6F2')).join('')
    );
  };
  const row = (count: number, left: number, right: number, y: (share: number) => number) =>
    Array.from({ length: count }, (_, i) => {
      const share = (i + 0.5) / count;
      return house(left + (right - left) * share, y(share), i);
    }).join('');
  const balloon = (x: number, y: number, colour: string, size: number) =>
    at(
      x,
      y,
      fill('M-34 -8C-38 -58 38 -58 34 -8C30 14 14 26 8 36H-8C-14 26 -30 14 -34 -8Z', mix(colour, '#FFFFFF', 0.25)) +
        fill('M-13 -8C-14 -56 14 -56 13 -8C12 14 6 26 3 36H-3C-6 26 -12 14 -13 -8Z', '#FFFDF4', 0.8) +
        line('M-7 36L-5 48M7 36L5 48', '#C9A68A', 1.6) +
        fill(box(-7, 48, 14, 10, 3), '#D9B28C'),
      size,
    );
  return (
    fill(oval(-150, 40, 330, 190), lin(['#D3EBDD', '#C2E2CF'])) +
    row(7, -350, 60, (share) => -92 - Math.sin(share * Math.PI) * 46) +
    fill(oval(210, 60, 300, 170), lin(['#C9E8C9', '#AFDDB4'])) +
    row(6, 30, 400, (share) => -44 - Math.sin(share * Math.PI) * 50) +
    fill(oval(-60, 90, 420, 130), lin(['#BBE3B4', '#9FD6A2'])) +
    balloon(-70, -360, '#FF9FB6', 1.25) +
    balloon(150, -270, '#FFC88A', 0.8)
  );
};

const building = (x: number, w: number, h: number, colour: string, roof: string, seed: number): Part => ({
  view: [x - 18, 406 - h, w + 36, h + 96],
  draw: () => neighbour(x, w, h, colour, roof, seed),
});
const thing = (view: Box, draw: () => string): Part => ({ view, draw });
/** So wide as its drawing, which begins at x 0. */
const tile = (top: number, high: number, draw: () => string) =>
  thing([-W / 2, top, W, high], () => at(-W / 2, 0, draw()));

/** Every picture of the street. Tiles, clouds, puddles and things have an origin of their own, the others lie in place. */
export const STREET: Record<StreetPart, Part> = {
  sky: thing([-EXTENT.x, -EXTENT.above, EXTENT.x * 2, EXTENT.above + 530], sky),
  cloud: thing([-112, -82, 224, 118], () => cloud(0, 0, 1)),
  skyline: thing([-480, -450, 990, 460], skyline),
  neighbour1: building(-1150, 250, 700, '#FFDCC8', '#E8A493', 3),
  neighbour2: building(-900, 220, 560, '#D8EDD3', '#8FBFA6', 7),
  neighbour3: building(1010, 210, 760, '#FFEBC0', '#E9B077', 5),
  neighbour4: building(700, 250, 430, '#DCE6F8', '#9FB2DC', 9),
  plumtree: thing([690, -240, 450, 790], plumTree),
  pavement: tile(500, 236, pavement),
  cobbles: tile(732, 388, cobbles),
  park: tile(1114, EXTENT.below - 1114, park),
  mirrors: thing([-660, 736, 1680, 190], mirrors),
  puddle: thing([-122, -24, 244, 48], () => puddle(120)),
  petals: thing([-210, -140, 420, 280], petalsOnStone),
  tram: thing([-236, -272, 476, 300], tram),
  lamp: thing([-80, -340, 160, 360], lamp),
  stop: thing([-120, -215, 240, 235], tramStop),
  letterbox: thing([-40, -106, 80, 122], letterbox),
  bike: thing([-90, -130, 180, 150], flowerBike),
  cat: thing([-40, -70, 90, 90], cat),
};
