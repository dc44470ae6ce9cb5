/** The house that stands open to the street, and the parts of its walls and floors. */

import { ball, body, slab } from '../../items/parts';
import {
  at,
  type Box,
  box,
  clip,
  crack,
  deep,
  dust,
  fill,
  glow,
  heart,
  lin,
  line,
  mix,
  num,
  oval,
  type Point,
  ramp,
  random,
  soft,
  stain,
  type Theme,
  web,
} from '../../kit';
import { blade, flower } from '../../room/flowers';
import type { Style } from '../../room/form';
import { bush, garland, iron, vessel } from '../../room/pottedPlants';
import { type HousePart, LEVELS, PART } from '../roomLayout';
import { bricks } from './motifs';
import { shopSign, valance } from './shop';

const { bedroom, workshop, terrace, shop, deck } = LEVELS;

// ---- the house ----

const STONE = '#F6E6D6';
const BRICK = '#EBAE90';
const ROOF = '#7FBFA4';

/** A wall cut through: old bricks between two white mouldings. */
const cutWall = (x: number, top: number, foot: number, w = 22) =>
  fill(box(x - w / 2, top, w, foot - top, 3), lin([ramp(BRICK).light, BRICK], [0, 0, 1, 0])) +
  clip(box(x - w / 2, top, w, foot - top, 3), bricks(x - w / 2, top, w, foot - top, 12)) +
  line(`M${x - w / 2} ${top}V${foot}M${x + w / 2} ${top}V${foot}`, '#FFFDF4', 4);
const cutFloor = (left: number, right: number, y: number, h: number) =>
  at(0, 6, fill(box(left, y, right - left, h, 4), '#5A3040', 0.2)) +
  body(box(left, y, right - left, h, 5), '#FFFBF0') +
  line(`M${left + 6} ${y + h * 0.55}H${right - 6}`, '#E3C9B2', 2.4);

function roof(): string {
  const [left, right, eaves, ridge] = [
    bedroom.left - 46,
    bedroom.right + 46,
    -bedroom.ceiling - 4,
    -bedroom.ceiling - 196,
  ];
  const shape = `M${left} ${eaves}Q${left + 70} ${eaves - 40} ${left + 128} ${ridge}H${right - 128}Q${right - 70} ${eaves - 40} ${right} ${eaves}Z`;
  const tone = ramp(ROOF);
  const next = random(13);
  const tiles = Array.from({ length: 9 }, (_, row) => {
    const y = ridge + row * 23;
    return Array.from({ length: 25 }, (_, i) => {
      const x = left + (i + (row % 2) / 2) * 30;
      return fill(
        `M${x} ${y}h30v12q0 14 -15 14q-15 0 -15 -14Z`,
        mix(tone.light, tone.base, 0.35 + next() * 0.6),
        1,
        `stroke="${tone.deep}" stroke-opacity=".35" stroke-width="1.6"`,
      );
    }).join('');
  })
    .reverse()
    .join('');
  return (
    // the chimney is a flower pot
    at(170, ridge + 22, vessel.clayPot(62, 86)) +
    [
      [146, -84],
      [176, -100],
      [200, -82],
    ]
      .map(([x, y]) => at(x, ridge + y + 20, fill(oval(0, 0, 26, 20), '#FFFFFF', 0.85)))
      .join('') +
    clip(
      shape,
      fill(shape, tone.base) +
        tiles +
        fill(
          shape,
          lin(
            [
              ['#FFFDF0', 0.42],
              ['#FFFDF0', 0],
              ['#3E6A70', 0.25],
            ],
            [0.1, 0, 0.8, 1],
          ),
        ),
    ) +
    slab(-20, ridge + 7, right - left - 236, 15, '#FFFDF4', 6) +
    slab(-20, eaves + 12, right - left + 12, 20, '#FFFDF4', 8) +
    // a round window for the moon
    at(
      -20,
      (eaves + ridge) / 2 + 4,
      ball(0, 0, 58, '#FFFDF4') +
        fill(oval(0, 0, 45), lin(['#8FD3F5', '#E3F6FB'])) +
        iron('M0 -46V46M-46 0H46', 5) +
        at(
          0,
          48,
          bush(
            [
              [-22, -6, 18, 10],
              [22, -6, 18, 10],
              [0, -8, 18, 10],
            ],
            '#6FC46C',
            4,
          ) + [-28, -10, 9, 27].map((x, i) => flower('geranium', x, -12, 8, i % 2 ? '#FF8FA9' : '#F0486A')).join(''),
        ),
    )
  );
}

/** A lean-to of glass over the workshop's left half. */
function glassRoof(): string {
  const [left, right, low, high] = [
    workshop.left - 28,
    bedroom.left - 8,
    -workshop.ceiling - 4,
    -workshop.ceiling - 128,
  ];
  const shape = `M${left} ${low}L${right} ${high}V${low}Z`;
  const ribs = [0.2, 0.4, 0.6, 0.8]
    .map((k) => `M${left + (right - left) * k} ${low}V${low + (high - low) * k}`)
    .join('');
  return (
    fill(shape, lin(['#E6F8FA', '#C5EBEA']), 0.85) +
    clip(
      shape,
      fill(`M${left + 120} ${low}L${right} ${high - 30}V${high + 30}L${left + 190} ${low}Z`, '#FFFFFF', 0.6),
    ) +
    iron(`${ribs}M${left} ${low}L${right} ${high}`, 6) +
    garland(
      [
        [left + 20, low - 14],
        [left + 110, low - 52],
        [left + 210, low - 84],
      ],
      { leaf: 20, count: 17, flowers: ['rose'], r: 12, each: 3, colours: ['#FFC3D4', '#FF8FA9'] },
    )
  );
}

/** A part that stays the same in every style, drawn in the scene's own place; `view` is the window that holds it. */
export interface Part {
  view: Box;
  draw(): string;
}

const strip = (x: number, top: number, foot: number, w = 22): Part => ({
  view: [x - w / 2 - 3, top, w + 6, foot - top],
  draw: () => cutWall(x, top, foot, w),
});
const storey = (left: number, right: number, y: number, h: number): Part => ({
  view: [left - 4, y - 4, right - left + 8, h + 14],
  draw: () => cutFloor(left, right, y, h),
});

const PLINTH = { left: workshop.left - 26, width: shop.left - workshop.left + 20 };
const plinth = () =>
  soft(box(workshop.left - 30, 515, 800, 22, 8), '#5A3040', 0.25, 7) +
  body(box(PLINTH.left, -workshop.front + 2, PLINTH.width, 70, 6), STONE, {
    inside: bricks(workshop.left - 30, 455, 990, 80, 19),
  }) +
  [-560, -380, -200]
    .map(
      (x) =>
        fill(box(x - 30, 480, 60, 30, 15), '#FFFDF4') +
        fill(box(x - 24, 485, 48, 23, 11), '#6E5A78') +
        line(`M${x - 12} 485V508M${x} 485V508M${x + 12} 485V508`, '#FFFDF4', 3),
    )
    .join('');

/** Middle and half the width of the beds along the workshop's foot. */
export const BEDS = [
  [-640, 60],
  [-470, 44],
  [-290, 50],
  [-100, 62],
  [40, 40],
] as const;
const bed = ([x, w]: readonly [number, number], i: number): Part => ({
  view: [x - w * 1.1 - 8, 478, w * 2.2 + 16, 76],
  draw: () =>
    at(
      x,
      532,
      bush(
        [
          [-w * 0.4, -11, w * 0.5, 14],
          [w * 0.4, -9, w * 0.45, 12],
          [0, -18, w * 0.45, 15],
        ],
        ['#6FC46C', '#57B36A'][i % 2],
        i + 3,
      ) +
        [-0.6, -0.15, 0.3, 0.65]
          .map((k, n) =>
            flower((['hydrangea', 'cosmos', 'daisy', 'geranium'] as const)[(i + n) % 4], w * k, -18 - (n % 2) * 9, 9),
          )
          .join(''),
    ),
});

const terraceRail = () =>
  iron(
    'M300 110V62M355 110V62M410 110V62M465 110V62M520 110V62M575 110V62M630 110V62M696 110V62M300 62H696M300 98H696',
    4,
  );
/** It stands open. */
const terraceDoor = () =>
  at(
    terrace.left + 33,
    134,
    body(box(-18, -205, 36, 205, 4), '#8FCBA6', {
      inside: [-190, -98]
        .map(
          (y) =>
            fill(box(-11, y, 22, 78, 3), '#DDF5F5') +
            fill(`M-11 ${y + 40}L11 ${y + 8}V${y + 22}L-11 ${y + 56}Z`, '#FFFFFF', 0.8),
        )
        .join(''),
    }) + ball(-12, -104, 3.4, '#F2C14E'),
  );

/** Roofs, cut walls, storeys and the plinth: small pictures, as one of the whole house would mostly hold air. */
export const HOUSE: Record<HousePart, Part> = {
  glassroof: { view: [-694, -236, 368, 172], draw: glassRoof },
  roof: { view: [-380, -860, 720, 330], draw: roof },
  wall1: strip(bedroom.left - 10, -bedroom.ceiling, -bedroom.front + 4),
  wall2: strip(bedroom.right + 10, -bedroom.ceiling, -terrace.back),
  wall3: strip(workshop.left - 10, -workshop.ceiling, -workshop.front),
  wall4: strip(shop.right + 10, -shop.ceiling, -shop.front),
  wall5: strip(bedroom.right + 4, -shop.ceiling, -shop.back + 60, 14),
  plinth: { view: [-700, 450, 1000, 92], draw: plinth },
  bed1: bed(BEDS[0], 0),
  bed2: bed(BEDS[1], 1),
  bed3: bed(BEDS[2], 2),
  bed4: bed(BEDS[3], 3),
  bed5: bed(BEDS[4], 4),
  storey1: storey(workshop.left - 24, bedroom.right + 14, -workshop.front - 3, 15),
  storey2: storey(bedroom.left - 28, bedroom.right + 26, -bedroom.front, bedroom.front - workshop.ceiling),
  storey3: storey(shop.left - 6, shop.right + 26, -terrace.front, terrace.front - shop.ceiling),
  rail: { view: [294, 56, 408, 58], draw: terraceRail },
  door: { view: [300, -76, 48, 216], draw: terraceDoor },
};

// ---- walls, around their middle ----

const SPRIGS: Point[] = [
  [-52, -110],
  [18, -84],
  [-20, -36],
  [50, -18],
  [-56, 30],
  [14, 62],
  [54, 104],
  [-34, 108],
];
const sprig = (style: Style, x: number, y: number, { leaf, pop, pop2 }: Theme) =>
  at(
    x,
    y,
    [
      '',
      blade(0, 6, 17, 0, leaf, 0.5) + blade(0, 6, 14, -56, leaf, 0.5) + blade(0, 6, 14, 56, leaf, 0.5),
      line('M-12 12Q-2 2 8 -12', pop, 2.4) +
        [
          [-8, 6],
          [0, -2],
          [7, -10],
        ]
          .map(([a, b]) => flower('cosmos', a, b, 4.6, pop))
          .join(''),
      fill(oval(0, 0, 4), pop) + fill(oval(7, 4, 4), pop) + blade(3, -2, 12, 20, pop2, 0.6),
    ][style],
  );
const ceilingShade = (w: number, h: number, strength = 0.2) =>
  fill(
    box(-w / 2, -h / 2, w, h * 0.3, 0),
    lin([
      ['#7A3F5E', strength],
      ['#7A3F5E', 0],
    ]),
  ) +
  fill(
    box(-w / 2, h / 2 - 16, w, 16, 0),
    lin([
      ['#7A3F5E', 0],
      ['#7A3F5E', 0.16],
    ]),
  );

/** Under glass: each style has another view into the garden. */
export function workshopWall(style: Style, theme: Theme): string {
  const { width: w, height: h } = PART.workshopWall;
  const [left, top] = [-w / 2, -h / 2];
  const sill = h / 2 - 78;
  const pane = [
    `M-80 ${sill}V-120H80V${sill}Z`,
    `M-80 ${sill}V-70Q-80 -142 0 -148Q80 -142 80 -70V${sill}Z`,
    `M-80 ${sill}V-140H80V${sill}Z`,
    `M-76 ${sill}V-60C-76 -110 -34 -118 0 -152C34 -118 76 -110 76 -60V${sill}Z`,
  ][style];
  const garden =
    fill(box(left, top, w, h, 0), style ? lin(['#BFE6F4', '#DDF3F0', '#EFFBE6']) : '#C9CDBF') +
    [
      [-66, 62, 58],
      [20, 80, 66],
      [82, 52, 48],
      [-14, 44, 34],
    ]
      .map(([x, y, r], i) =>
        fill(oval(x, y, r, r * 0.9), style ? ['#C6E8C4', '#D5EECB', '#BDE3C4', '#DFF3D5'][i] : '#B3B79E'),
      )
      .join('') +
    (style ? fill(`M-60 -150H-20L-70 ${sill}H-110Z`, '#FFFFFF', 0.4) : '');
  const below = [
    fill(box(left, sill, w, 80, 0), theme.wall2),
    fill(box(left, sill, w, 80, 0), mix(theme.wall2, '#FFFFFF', 0.32)) + bricks(left, sill, w, 80, 16),
    fill(box(left, sill, w, 80, 0), theme.trim) +
      Array.from({ length: 10 }, (_, i) =>
        at(
          left + 19 * (i % 5) * 2 + 19,
          sill + 24 + Math.floor(i / 5) * 36,
          (i % 2 ? flower('cosmos', 0, 0, 11, mix(theme.pop, theme.trim, 0.6)) : '') +
            line(box(-18, -17, 36, 34, 3), '#DCE6F3', 2),
        ),
      ).join(''),
    fill(box(left, sill, w, 80, 0), theme.wood2) +
      line(`M-57 ${sill}V170M-19 ${sill}V170M19 ${sill}V170M57 ${sill}V170`, theme.wood, 3),
  ][style];
  return (
    fill(box(left, top, w, h, 0), theme.wall) +
    clip(pane, garden) +
    iron(`${pane}M0 ${sill}V-146M-80 -20H80`, 6, theme.trim) +
    below +
    slab(0, sill + 8, w + 80, 13, theme.trim, 0) +
    (style ? '' : dust(0, sill - 4, 150)) +
    ceilingShade(w, h)
  );
}

export function bedroomWall(style: Style, theme: Theme): string {
  const { width: w, height: h } = PART.bedroomWall;
  const rail = h / 2 - 66;
  return (
    fill(box(-w / 2, -h / 2, w, h, 0), lin([theme.wall, mix(theme.wall, '#FFFFFF', 0.35)])) +
    (style ? SPRIGS.map(([x, y]) => at(0, 0, `<g opacity=".2">${sprig(style, x, y, theme)}</g>`)).join('') : '') +
    fill(box(-w / 2, rail, w, 66, 0), theme.trim) +
    [-1, 0, 1, 2]
      .map((i) => line(box(-w / 2 + 8 + (i + 1) * 38.7, rail + 14, 24, 40, 4), mix(theme.trim, theme.wood, 0.3), 2.2))
      .join('') +
    slab(0, rail + 5, w + 80, 9, theme.trim, 0) +
    ceilingShade(w, h)
  );
}

/** The shop's back wall is one piece: shelves with all that a florist sells besides flowers. */
export function shopWall(style: Style, theme: Theme): string {
  const [w, h] = [shop.right - shop.left, shop.ceiling - shop.back];
  const { wood, wood2, trim, pop, pop2, leaf } = theme;
  const jar = (x: number, y: number, colour: string) =>
    slab(x, y, 19, 23, mix(colour, '#FFFFFF', 0.35), 5) + slab(x, y - 22, 15, 6, wood2, 2);
  const shelf = (x: number, y: number, count: number) =>
    Array.from({ length: count }, (_, i) => {
      const px = x - (count - 1) * 14 + i * 28;
      const colour = [pop, pop2, '#FFE2A0', leaf, '#C9B6F5'][(i + Math.round(y)) % 5] ?? pop;
      return i % 3 === 1
        ? at(px, y, vessel.clayPot(20, 15) + blade(0, -12, 18, -28, leaf) + blade(0, -12, 20, 20, leaf))
        : jar(px, y, colour);
    }).join('') + slab(x, y + 7, count * 28 + 16, 7, wood, 2);
  return (
    fill(box(-w / 2, -h / 2, w, h, 0), lin([theme.wall, mix(theme.wall, '#FFFFFF', 0.4)])) +
    Array.from({ length: 10 }, (_, i) =>
      line(`M${-w / 2 + 20 + i * 40} ${-h / 2}V${h / 2}`, mix(theme.wall, wood, 0.22), 2.4, 0.7),
    ).join('') +
    (style
      ? `<g opacity=".86">${shelf(-118, -34, 4)}${shelf(-10, -34, 3)}${shelf(-118, 24, 4)}${shelf(-10, 24, 3)}</g>`
      : at(-110, 0, slab(0, 0, 130, 8, wood, 2), 1, 9) +
        web(-196, -108, 80) +
        crack(60, -90, 1.1) +
        stain(120, 10, 60) +
        stain(-30, 50, 44)) +
    fill(box(-w / 2, h / 2 - 15, w, 15, 0), trim) +
    ceilingShade(w, h, 0.3) +
    at(0, 12 - h / 2, valance(w + 26, style, theme) + at(0, 2, shopSign(style, theme)))
  );
}

// ---- floors, around their middle; what lies further back is smaller ----

interface Size {
  width: number;
  height: number;
}

const backShade = (w: number, h: number, reach = h * 0.22) =>
  fill(
    box(-w / 2, -h / 2, w, reach, 0),
    lin([
      ['#6A3350', 0.26],
      ['#6A3350', 0],
    ]),
  );

/** As it looks when it lies on the floor. */
const flattened = (markup: string, share: number) => `<g transform="scale(1 ${num(share)})">${markup}</g>`;

/** How high above a floor's far edge its lines would meet, in floors. */
const VANISH = 1.9;
const quad = (points: Point[]) => `M${points.map(([x, y]) => `${num(x)} ${num(y)}`).join('L')}Z`;

/** Where a floor's tiles lie, counted from its middle and from the wall; `wide` is their width there. */
function tileGrid(h: number, rows: number, wide: number) {
  const far = VANISH * h;
  const nearer = (row: number) => 1 / (1 - (row / rows) * (1 / (VANISH + 1)));
  const spot = (column: number, row: number): Point => [column * wide * nearer(row), far * (nearer(row) - 1) - h / 2];
  const tile = (column: number, row: number) =>
    quad([spot(column, row), spot(column + 1, row), spot(column + 1, row + 1), spot(column, row + 1)]);
  return { nearer, spot, tile };
}

/** A whole floor of tiles: their lines run together behind the house. Few of them are patterned, so that rooms stay calm. */
export function tiledFloor(style: Style, theme: Theme, { width: w, height: h }: Size): string {
  const rows = h > 150 ? 6 : 4;
  const wide = 52;
  const columns = Math.ceil(w / wide / 2) + 1;
  const { nearer, spot, tile } = tileGrid(h, rows, wide);
  const light = [mix(theme.floor, '#FFFFFF', 0.42), mix(theme.floor, '#FFFFFF', style ? 0.26 : 0)];
  const fields: string[][] = [[], []];
  const inlays: string[] = [];
  const marks: string[] = [];
  for (let row = 0; row < rows; row++)
    for (let column = -columns; column < columns; column++) {
      const odd = Math.abs(column + row) % 2;
      fields[odd].push(tile(column, row));
      if (!style) continue;
      if (row)
        inlays.push(
          quad(
            [
              [0, -0.2],
              [0.2, 0],
              [0, 0.2],
              [-0.2, 0],
            ].map(([x, y]) => spot(column + x, row + y)),
          ),
        );
      if (style === 1 || (column + 40) % 4 || row % 2 === 0) continue;
      const size = nearer(row + 0.5);
      const [x, y] = spot(column + 0.5, row + 0.5);
      const soft = mix(theme.pop, theme.floor, 0.72);
      const mark = style === 2 ? flower('cosmos', 0, 0, 12, soft) : fill(heart(0, 0, 11), soft);
      marks.push(at(x, y, flattened(mark, 0.62), size));
    }
  const joints = [
    ...Array.from({ length: rows }, (_, row) => `M${-w / 2} ${num(spot(0, row)[1])}h${w}`),
    ...Array.from({ length: columns * 2 + 1 }, (_, i) => {
      const [[x1, y1], [x2, y2]] = [spot(i - columns, 0), spot(i - columns, rows)];
      return `M${num(x1)} ${num(y1)}L${num(x2)} ${num(y2)}`;
    }),
  ];
  const face = box(-w / 2, -h / 2, w, h, 0);
  return (
    clip(
      face,
      fields.map((shapes, i) => fill(shapes.join(''), light[i])).join('') +
        line(joints.join(''), mix(theme.floor, theme.wood, 0.35), 1.8, 0.5) +
        fill(inlays.join(''), mix(theme.pop, theme.floor, 0.55), 0.75) +
        marks.join(''),
    ) + backShade(w, h)
  );
}

/** A floor of boards that run away from the eye: across it they would look like a wall. */
export function boardFloor(style: Style, theme: Theme, { width: w, height: h }: Size): string {
  const colour = mix(theme.floor, theme.wood2, style ? 0.55 : 0.2);
  const { light, dark, deep: seam } = ramp(colour);
  const tones = [colour, mix(colour, light, 0.35), mix(colour, dark, 0.22), mix(colour, light, 0.15)];
  const wide = 34;
  const columns = Math.ceil(w / wide / 2) + 1;
  const { nearer, spot } = tileGrid(h, 1, wide);
  const next = random(style + 5);
  const boards = Array.from({ length: columns * 2 }, (_, i) => {
    const column = i - columns;
    // Where one board ends and the next begins, as shares of the floor's depth.
    const ends = [0, 0.16 + next() * 0.3, 0.62 + next() * 0.24, 1];
    return ends.slice(1).map((to, k) => {
      const from = ends[k];
      const corners = [spot(column, from), spot(column + 1, from), spot(column + 1, to), spot(column, to)];
      const [x, y] = spot(column + 0.5, from + (to - from) * 0.55);
      const mark = [
        '',
        '',
        k === 1 && i % 2 ? fill('M-10 0L0 -9L10 0L0 9Z', '#FFFDF4') + fill('M-5 0L0 -4.5L5 0L0 4.5Z', theme.pop) : '',
        (i + k) % 3
          ? ''
          : line(`${oval(0, 0, 4, 8)}${oval(0, 0, 1.4, 3)}M-7 -26q3 14 -1 22M7 26q-3 -12 0 -20`, seam, 1.4, 0.5),
      ][style];
      return (
        fill(
          quad(corners),
          tones[(i * 3 + k * 2 + (i % 5)) % 4],
          1,
          `stroke="${seam}" stroke-opacity=".5" stroke-width="1.6"`,
        ) + (mark && at(x, y, flattened(mark, 0.62), nearer(from)))
      );
    });
  });
  return clip(box(-w / 2, -h / 2, w, h, 0), boards.flat().join('')) + backShade(w, h, 26);
}

/** The shop's boards go on over the pavement; a sill tells where the house ends. */
export function shopFloor(style: Style, theme: Theme): string {
  const { width: w, height: h } = PART.shopFloor;
  const [right, front] = [w / 2, h / 2];
  const door = shop.left - deck.left - right;
  const sill = deck.front - deck.back + front;
  return clip(
    `M${door} ${-front}H${right}V${front}H${-right}V${sill}H${door}Z`,
    boardFloor(style, theme, PART.shopFloor) +
      at(0, sill + front, backShade(w, h, 22)) +
      // its front edge, until a rail stands before it
      fill(box(-right, front - 8, w, 8, 0), deep(theme.wood, 0.4)) +
      fill(box(door, sill - 7, right - door, 7, 0), theme.trim) +
      fill(box(door, sill, right - door, 3, 0), mix(theme.trim, theme.wood, 0.6)),
  );
}

/** Where each room's light falls and what it leaves in the shade: the eye goes to arch, bed and counter first. The sun
 *  draws the panes of the `windows`, given by their middles and half their width, on the floor. */
export const LIGHTS = {
  bedroom: { ...bedroom, x: -75, y: -260, windows: [], half: 0 },
  workshop: { ...workshop, x: 10, y: 150, windows: [-565, -375, -185, 5, 195], half: 74 },
  shop: { ...shop, x: 430, y: 400, windows: [], half: 0 },
};
/** Two rows of two panes that lie on the floor and lean away from the sun. */
const sunOnFloor = (middle: number, half: number, back: number, front: number) => {
  const along = (across: number, down: number) => {
    const wide = 1 + down * 0.22;
    return `${num(middle - down * half * 0.9 + across * half * wide)} ${num(back + (front - back) * down)}`;
  };
  const panes = [-1, 0.08].flatMap((left) =>
    [
      [0.12, 0.42],
      [0.49, 0.86],
    ].map(
      ([top, foot]) =>
        `M${along(left, top)}L${along(left + 0.92, top)}L${along(left + 0.92, foot)}L${along(left, foot)}Z`,
    ),
  );
  return soft(panes.join(''), '#FFFCE6', 0.36, 2.2);
};
export function roomGlow(room: keyof typeof LIGHTS): string {
  const { left, right, front, back, ceiling, x, y, windows, half } = LIGHTS[room];
  const [w, h] = [right - left, ceiling - front];
  const face = box(left, -ceiling, w, h, 0);
  const shade = (way: [number, number, number, number], strength: number, reach: number) =>
    fill(
      face,
      lin(
        [
          ['#8A5A78', strength],
          ['#8A5A78', strength * 0.3, reach / 2],
          ['#8A5A78', 0, reach],
        ],
        way,
      ),
    );
  return (
    shade([0, 0, 1, 0], 0.13, (x - left) / w) +
    shade([1, 0, 0, 0], 0.11, (right - x) / w) +
    shade([0, 0, 0, 1], 0.1, 0.5) +
    clip(
      face,
      glow(x, y, w * 0.36, '#FFF6D2', 0.8, h * 0.6) +
        glow(x, -(front + back) / 2, w * 0.3, '#FFF3C4', 0.45, (back - front) * 0.62) +
        fill(box(left, -back, w, back - front, 0), '#9A6A86', windows.length ? 0.13 : 0) +
        windows.map((middle) => sunOnFloor(middle, half, -back, -front)).join(''),
    )
  );
}

/** Slabs whose lines run away from the eye: upright ones would be a wall. */
export function terraceFloor(style: Style, theme: Theme): string {
  const { width: w, height: h } = PART.terraceFloor;
  const colour = ['#C3AE98', '#F5CDB2', '#E9EFF9', '#E9C79C'][style];
  const [rows, columns] = [3, 5];
  const { nearer, spot, tile } = tileGrid(h, rows, 50);
  const slabs = Array.from({ length: rows * columns * 2 }, (_, i) => {
    const [column, row] = [(i % (columns * 2)) - columns, Math.floor(i / (columns * 2))];
    const tone = mix(colour, '#FFFFFF', (((column + 8) * 3 + row * 2) % 4) * (style ? 0.13 : 0.08));
    const petals = () => {
      const mark = flower('cosmos', 0, 0, 11, mix(theme.pop, colour, 0.3));
      const [x, y] = spot(column + 0.5, row + 0.5);
      return at(x, y, flattened(mark, 0.62), nearer(row + 0.5));
    };
    return fill(tile(column, row), tone) + (style === 2 && (column + row) % 2 ? petals() : '');
  });
  const joints = [
    ...Array.from({ length: rows }, (_, row) => [spot(-columns, row), spot(columns, row)]),
    ...Array.from({ length: columns * 2 + 1 }, (_, i) => [spot(i - columns, 0), spot(i - columns, rows)]),
  ].map(([[x1, y1], [x2, y2]]) => `M${num(x1)} ${num(y1)}L${num(x2)} ${num(y2)}`);
  const [joint, width] = [
    [deep(colour, 0.8), 1.8],
    ['#FFFBF2', 2.6],
    ['#FFFBF2', 2.6],
    ['#A9C878', 3.6],
  ][style] as [string, number];
  const face = box(-w / 2, -h / 2, w, h, 0);
  return clip(face, slabs.join('') + line(joints.join(''), joint, width, 0.85)) + backShade(w, h);
}
