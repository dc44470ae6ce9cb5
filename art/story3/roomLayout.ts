/**
 * Where everything stands in the hillside garden. Origin in the view's middle while it rests, y up, design units at
 * scale 1. The house's roof is the upper terrace: one front wall carries the pool, so both levels read as one place.
 * Pure data: the running game builds its nodes from it, the pictures take their sizes from it.
 */

import { byTask, group, near, OVERLAP, type Plan, type RoomSprite } from '../room/layout';

/** Where the front wall meets the ground, and the edge of the terrace on top of it. */
export const GROUND_LINE = -135;
export const TERRACE = 240;
/** The terrace ends here; the hillside and the sea lie behind it. */
export const TERRACE_END = 482;
export const HORIZON = 612;

/** How far the pictures reach: no screen shape, pan or zoom shows more. */
export const EXTENT = { left: -1120, right: 1120, top: 1350, bottom: -1350 };

/** What the camera shows for the home's tasks. */
const SIGHTS = [
  near(5, [-345, -210], 1.1, [-600, -340]),
  near(6, [75, -65], 1.15, [-160, -250]),
  near(7, [-15, -180], 1.4, [-200, -340]),
  near(8, [280, -200], 1.5, [120, -340]),
  near(9, [90, 100], 1.15),
  near(10, [-435, 5], 1.35, [-600, -340]),
  near(14, [0, -310], 1.2, [-100, -250]),
  near(15, [350, 15], 1.2, [120, -250]),
  near(16, [0, -145], 1.1, [-100, -250]),
  near(17, [390, -155], 1.45, [220, -250]),
  near(18, [205, -40], 1.5, [40, -250]),
  near(19, [215, -140], 1.65, [60, -340]),
  near(20, [100, 30], 1.05, [-100, -300]),
  near(21, [396, -70], 1.15, [395, -340]),
  near(22, [150, -265], 1.4, [-20, -340]),
  near(23, [0, -255], 1.6, [-160, -340]),
  near(29, [-255, -15], 1.3, [-460, -250]),
  near(30, [285, -270], 1.5, [420, -300]),
  near(31, [-355, -270], 1.2),
  near(32, [-440, -240], 1.3, [-600, -250]),
  near(33, [-450, -380], 1.3, [-600, -340]),
  near(34, [-450, -390], 1.3, [-600, -340]),
  near(35, [-385, -135], 1.5, [-520, -250]),
  near(36, [-425, -185], 1.5, [-326, -344]),
  near(37, [-400, -230], 1.8, [-326, -344]),
  near(38, [-425, -175], 1.55, [-326, -344]),
  near(39, [-405, -205], 1.65, [-326, -344]),
  near(40, [-270, -220], 1.55, [-120, -250]),
  near(50, [60, -30], 1.25),
  near(51, [25, 345], 1.25, [-205, 312]),
  near(52, [270, 315], 1.35, [160, 312]),
  near(53, [360, 390], 1.2, [580, 312]),
  near(54, [0, 235], 1.2, [-220, 312]),
  near(55, [0, 310], 1.1, [-240, 312]),
  near(56, [25, 215], 1.15, [-200, 312]),
  near(57, [175, 195], 1.1, [420, 312]),
  near(58, [185, 320], 1.45, [360, 312]),
  near(59, [-230, 295], 1.35, [-420, 312]),
  near(60, [60, 180], 0.9, [360, 312]),
  near(61, [195, 430], 1.55, [360, 312]),
  near(62, [440, 325], 1.5, [606, 312]),
  near(63, [466, 250], 1.2, [686, 312]),
  near(64, [500, 330], 1.5, [666, 312]),
  near(65, [526, 410], 1.6, [686, 312]),
  near(66, [75, 365], 1.6, [-357, -246]),
  near(67, [476, 295], 1.15, [706, 312]),
  near(68, [305, 390], 1.7, [-109, -246]),
  near(69, [-35, 360], 1.75, [-440, -246]),
];

/** A piece's place: the middle of its foot and its size. `more` are further copies of the same picture. */
export interface Place {
  task: number;
  /** The number in the picture's name; junk has names of its own. */
  furniture?: number;
  /** For a choice that changes two pieces. */
  part?: 1 | 2;
  /** How large the drawing stands here, where its own size doesn't fit. */
  size?: number;
  x: number;
  foot: number;
  width: number;
  height: number;
  more?: readonly (readonly [x: number, foot: number])[];
}

const row = (from: number, step: number, count: number, foot: number) =>
  Array.from({ length: count }, (_, i) => [from + step * i, foot] as const);

/** The stair arrives in the gap of the railing. */
const RAILINGS = [...row(-1140, 130, 8, TERRACE), ...row(290, 130, 7, TERRACE)];
const HEDGES = [...row(-1200, 240, 5, 474), ...row(240, 240, 5, 474)];

/** From the back to the front: the list's order is the drawing order. */
export const PLACES = {
  // the upper terrace
  hedge: { task: 55, furniture: 25, x: 0, foot: 474, width: 250, height: 62, more: HEDGES },
  // lies around the pool, under all that stands there
  poolTiles: { task: 57, furniture: 26, x: 100, foot: 344, width: 102, height: 32 },
  terraceLamp: { task: 61, furniture: 31, x: 214, foot: 452, width: 90, height: 250 },
  waterside: { task: 69, furniture: 38, x: -62, foot: 444, width: 110, height: 92 },
  flowers: { task: 65, furniture: 30, x: 546, foot: 422, width: 136, height: 130 },
  grill: { task: 68, furniture: 37, x: 296, foot: 425, width: 126, height: 150, size: 0.92 },
  pool: { task: 56, furniture: 28, x: 68, foot: 300, width: 410, height: 146 },
  // their spring runs into it
  rocks: { task: 66, furniture: 32, x: 92, foot: 428, width: 180, height: 112 },
  swimRing: { task: 58, furniture: 29, x: 148, foot: 338, width: 110, height: 84 },
  cabana: { task: 59, furniture: 27, x: -236, foot: 288, width: 216, height: 290 },
  parasol: { task: 67, furniture: 33, x: 458, foot: 318, width: 310, height: 340 },
  chairs: { task: 63, furniture: 35, x: 458, foot: 286, width: 290, height: 132 },
  table: { task: 62, furniture: 34, x: 458, foot: 274, width: 176, height: 96 },
  tableFlowers: { task: 64, furniture: 36, x: 458, foot: 356, width: 84, height: 84, size: 1.15 },
  railing: {
    task: 60,
    furniture: 39,
    x: -100,
    foot: TERRACE,
    width: 134,
    height: 54,
    more: [[160, TERRACE], ...RAILINGS],
  },
  // the house front
  greenery: { task: 20, furniture: 8, x: -66, foot: 150, width: 96, height: 106, more: [[206, 150]] },
  // beside the window, not at her ear
  wallLamps: { task: 21, furniture: 9, x: 206, foot: 44, width: 54, height: 92, more: [[586, 44]] },
  door: { task: 29, furniture: 12, x: -276, foot: -142, width: 172, height: 356 },
  bigPot: { task: 35, furniture: 18, x: -386, foot: -158, width: 96, height: 240, size: 0.92 },
  flowerStand: { task: 18, furniture: 6, x: 162, foot: -150, width: 112, height: 190 },
  spiral: { task: 50, furniture: 13, x: 34, foot: -172, width: 162, height: 438, size: 0.92 },
  steps: { task: 17, furniture: 5, x: 396, foot: -244, width: 214, height: 176 },
  pots: { task: 19, furniture: 7, x: 246, foot: -180, width: 120, height: 120 },
  // the sitting place on the deck
  rug: { task: 32, furniture: 17, x: -464, foot: -300, width: 282, height: 98, size: 0.94 },
  sofa: { task: 36, furniture: 19, part: 1, x: -506, foot: -196, width: 214, height: 118, size: 0.92 },
  cushions: { task: 38, furniture: 21, x: -506, foot: -157, width: 168, height: 67, size: 0.88 },
  otherSofa: { task: 36, furniture: 19, part: 2, x: -574, foot: -262, width: 66, height: 50 },
  teaTable: { task: 37, furniture: 20, x: -462, foot: -294, width: 124, height: 68, size: 0.92 },
  teaFlowers: { task: 39, furniture: 22, x: -458, foot: -240, width: 58, height: 68, size: 1.2 },
  lounger: { task: 40, furniture: 23, x: -278, foot: -306, width: 148, height: 130, size: 0.94 },
  // the garden in front
  vignette: { task: 23, furniture: 11, x: 4, foot: -338, width: 136, height: 130 },
  flowerBed: { task: 22, furniture: 10, x: 152, foot: -352, width: 196, height: 122 },
  // low, at the deck's front: what the neighbours bring is handed over it
  fence: {
    task: 33,
    furniture: 14,
    x: -380,
    foot: -466,
    width: 226,
    height: 162,
    size: 0.72,
    more: [
      [-542, -466],
      [-704, -466],
      [-866, -466],
      [-1028, -466],
    ],
  },
  fenceFlowers: {
    task: 34,
    furniture: 15,
    x: -380,
    foot: -404,
    width: 222,
    height: 96,
    size: 0.68,
    more: [
      [-542, -404],
      [-704, -404],
      [-866, -404],
      [-1028, -404],
    ],
  },
  // low, so that it hangs over nobody's head
  gardenLamp: { task: 30, furniture: 16, x: 266, foot: -452, width: 85, height: 262, size: 0.65 },
} satisfies Record<string, Place>;
export type PlaceName = keyof typeof PLACES;

/** What the makeover removes, also from the back to the front. */
export const JUNK = {
  oldVine: { task: 53, x: 372, foot: 330, width: 250, height: 270 },
  oldPond: { task: 51, x: 68, foot: 276, width: 400, height: 130 },
  oldPots: { task: 52, x: 300, foot: 266, width: 170, height: 120 },
  shelf: { task: 10, x: -456, foot: -150, width: 190, height: 250 },
  pergola: { task: 9, x: 96, foot: -168, width: 330, height: 330 },
  bench: { task: 6, x: 104, foot: -262, width: 230, height: 130 },
  mower: { task: 8, x: 268, foot: -352, width: 160, height: 150 },
  oldPlants: { task: 7, x: -52, foot: -330, width: 150, height: 130 },
  leaves: { task: 5, x: -282, foot: -352, width: 300, height: 160 },
} satisfies Record<string, Place>;
export type JunkName = keyof typeof JUNK;

/** She stands here, between door and stairs. Her origin is the chest, 690 above the ground at scale 1. */
const SHE: RoomSprite = {
  name: 'person',
  x: -134,
  y: 16,
  scale: 0.38,
};

// ---- floors and walls ----

export const PANEL = { width: 270, height: TERRACE - GROUND_LINE };
export const TILE = { width: 240, height: 116 };
/** Where the garden's lines would meet: lower than the sea's, so that its rows flatten clearly on their short way. */
const GARDEN_HORIZON = GROUND_LINE + 540;
/** The deck lies left of this line, which starts at the wall. */
const DECK_EDGE = -180;
/** Where it has got to, this high in the garden. */
export const deckEdge = (y: number) => (DECK_EDGE * (GARDEN_HORIZON - y)) / (GARDEN_HORIZON - GROUND_LINE);

interface Floor {
  back: number;
  /** The depth of the row at the back. */
  depth: number;
  rows: number;
  columns: number;
  /** The left edge at the back; in the middle, if left out. */
  left?: number;
  /** The width of a tile at the back. */
  width?: number;
  tile?: { width: number; height: number };
  /** Where all lines of the floor would meet. */
  horizon?: number;
}
/** Rows of tiles, all equally deep: the farther, the flatter and narrower. */
const lying = (
  options: string,
  { back, depth, rows, columns, horizon = GARDEN_HORIZON, tile = TILE, ...floor }: Floor,
): RoomSprite[] => {
  const { width = tile.width, left = (-columns * width) / 2 } = floor;
  const far = horizon - back;
  const lineOf = (row: number) => far / (1 - (row * depth) / (far + depth));
  return Array.from({ length: columns * rows }, (_, i) => {
    const [row, column] = [Math.floor(i / columns), left / width + (i % columns) + 0.5];
    const [edge, next] = [lineOf(row), lineOf(row + 1)];
    return {
      name: `${i}`,
      options,
      lying: { column, growth: next / edge },
      x: (column * width * edge) / far,
      y: horizon - (edge + next) / 2,
      scale: ((width / tile.width) * edge * OVERLAP) / far,
      scaleY: ((next - edge) * OVERLAP) / tile.height,
    };
  });
};
/** The tile in the middle carries the name at which the component looks for its particles. */
const tiles = (options: string, floor: Floor) => {
  const made = lying(options, floor);
  const middle = made.slice(0, floor.columns).reduce((a, b) => (Math.abs(b.x) < Math.abs(a.x) ? b : a));
  return made.map((tile) => (tile === middle ? { ...tile, name: 'room5_fur1_0' } : tile));
};
/** The middle of what grows along the deck. */
export const DECK_PLANTS = -366;
/** Its lines run together farther away than the garden's: so its things needn't shrink. */
const ROOF_HORIZON = TERRACE_END + 400;
const TERRACE_FLOOR: Floor = { back: TERRACE_END, depth: 57, rows: 3, columns: 12, width: 200, horizon: ROOF_HORIZON };
const GROUND: Floor = { back: GROUND_LINE, depth: TILE.height, rows: 3, columns: 10 };

/** What stands in a chosen piece's place at first. */
const FIRST: Partial<Record<string, string>> = { door: 'room5_old_door', steps: 'room5_old_steps' };

const node = (name: string, { x, foot, height, furniture, part, more }: Place): RoomSprite => {
  const options = furniture ? `room5_fur${furniture}_#${part ? `_${part}` : ''}` : undefined;
  const y = foot + height / 2;
  if (!more) return { name, ...(options ? { options, picture: FIRST[name] } : { picture: `room5_old_${name}` }), x, y };
  const copies = [[x, foot] as const, ...more];
  return {
    name,
    x,
    y,
    children: copies.map(([cx, cfoot], i) => ({ name: `${i + 1}`, options, x: cx - x, y: cfoot - foot })),
  };
};
/** The pool's surround lies on the terrace as the terrace's own tiles do. */
const poolTiles = (): RoomSprite => {
  const own = node('poolTiles', PLACES.poolTiles);
  const floor = { back: 458, depth: 26, rows: 6, columns: 6, left: -156, width: 78, tile: PLACES.poolTiles };
  const children = lying(own.options ?? '', { ...floor, horizon: ROOF_HORIZON });
  return {
    ...own,
    options: undefined,
    children: children.map((tile) => ({ ...tile, x: tile.x - own.x, y: tile.y - own.y })),
  };
};
const nodes = (names: readonly PlaceName[]) =>
  names.map((name) => (name === 'poolTiles' ? poolTiles() : node(name, PLACES[name])));
const junk = (names: readonly JunkName[]) => names.map((name) => node(name, JUNK[name]));

const names = Object.keys(PLACES) as PlaceName[];
const until = (name: PlaceName) => names.indexOf(name) + 1;
const wallMiddle = (TERRACE + GROUND_LINE) / 2;

export const ROOM: RoomSprite[] = [
  { name: 'view', picture: 'room5_view', x: 0, y: 0 },
  group('secondFloor', tiles('room5_fur24_#', TERRACE_FLOOR)),
  { name: 'roofShade', picture: 'room5_foot', x: 0, y: TERRACE_END - 30 },
  { name: 'hidesecondFloor', picture: 'room5_old_terrace', x: 0, y: 0 },
  ...junk(['oldVine', 'oldPond', 'oldPots']),
  ...nodes(names.slice(0, until('railing'))),
  group(
    'walls',
    Array.from({ length: 9 }, (_, i) => ({
      name: `${i + 1}`,
      options: 'room5_fur4_#',
      x: (i - 4) * PANEL.width,
      y: wallMiddle,
      scale: OVERLAP,
    })),
  ),
  group(
    'windows',
    [-776, -520, 396, 720].map((x, i) => ({ name: `${i + 1}`, options: 'room5_fur4_#_1', x, y: wallMiddle })),
  ),
  // each belongs to one choice of the walls only
  { name: 'wall2', picture: 'room5_awning', x: 396, y: 192, active: false },
  { name: 'wallcorner', picture: 'room5_eaves', x: 396, y: 200, active: false },
  { name: 'hidewall', picture: 'room5_old_wall', x: 0, y: wallMiddle },
  // it lies everywhere until path and deck are built on it
  group('ground', tiles('room5_fur1_#', GROUND)),
  // along the whole house: the deck is built over its left end
  group('path', tiles('room5_fur2_#', { ...GROUND, rows: 1 })),
  group('deck', [
    ...tiles('room5_fur3_#', { ...GROUND, columns: 4, left: DECK_EDGE - TILE.width * 4 }),
    // what grows along it
    { name: 'edge', options: 'room5_deckEdge', x: 0, y: DECK_PLANTS },
  ]),
  { name: 'wallShade', picture: 'room5_foot', x: 0, y: GROUND_LINE - 30 },
  { name: 'treeShade', picture: 'room5_dapples', x: 0, y: GROUND_LINE - 170 },
  // it comes with the new walls and grows before them
  { name: 'borders', options: 'room5_borders', x: 0, y: 0 },
  { name: 'lawn', options: 'room5_lawn', x: 0, y: 0 },
  { name: 'oldGround', picture: 'room5_old_ground', x: 0, y: 0 },
  ...nodes(names.slice(until('railing'), until('door'))),
  ...junk(['shelf', 'pergola']),
  ...nodes(names.slice(until('door'))),
  // Before everything that the makeover leaves, as on the stage of her final show.
  SHE,
  ...junk(['bench', 'mower', 'oldPlants', 'leaves']),
  // when the garden is ready for them
  { name: 'audience', picture: 'room5_audience', x: -90, y: -650, scale: 1.2, opacity: 0 },
  { name: 'light', picture: 'room5_light', x: 0, y: 0 },
];

export const PLAN: Plan = {
  pieces: {
    ...byTask({ ...PLACES, ...JUNK }),
    14: ['ground', 'lawn'],
    15: ['walls', 'windows', 'borders'],
    16: ['path'],
    31: ['deck'],
    54: ['secondFloor'],
  },
  sights: SIGHTS,
  // so low that the furniture fills the screen, not the floor before it
  rests: [{ x: 0, y: -120 }],
  // right of the steps at the front door, whose icon hangs over them
  stands: [[505, -300]],
  drag: { minScale: 0.8, maxScale: 1.25, baseScale: 0.16 },
  reach: { left: -EXTENT.left, right: EXTENT.right, above: EXTENT.top, below: -EXTENT.bottom },
};
