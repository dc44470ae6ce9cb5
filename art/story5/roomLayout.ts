/**
 * Where everything stands in the doctor's flat. Origin in the room's middle, y up, design units at scale 1.
 * Pure data: the running game builds its nodes from it, the pictures take their perspective from it.
 *
 * Left a living room two storeys high, right the kitchen, above it the gallery where he sleeps.
 */

import {
  floorTiles,
  group,
  type Look,
  near,
  OVERLAP,
  type Plan,
  panels,
  type RoomSprite,
  range,
  VANISH_HEIGHT,
} from '../room/layout';

/** Furniture is drawn in the units of chapter 1 and shown this much smaller: two storeys must fit. */
export const UNIT = 0.75;
/** Where the back wall meets the floor. */
export const FLOOR_LINE = -150;
/** From a floor line to its vanishing point; nearer things are larger by it. */
const VANISH = VANISH_HEIGHT * UNIT;
/** The gallery: its left end, the front beam's lower and upper edge, and the line where its floor meets the wall. */
export const GALLERY = { left: -40, foot: 165, top: 205, line: 315 };
/** Where the walls end and the ceiling begins. */
const CEILING = 640;

/** A place on a floor: `foot` is the height where the piece touches it, `middle` how far above it its picture's origin lies. */
interface Place {
  x: number;
  foot: number;
  middle: number;
}
/** Spots above the gallery's front edge lie on the gallery. */
export const PLACES = {
  stairs: { x: -62, foot: -162, middle: 180 },
  fridge: { x: 388, foot: -162, middle: 100 },
  stove: { x: 92, foot: -160, middle: 150 },
  cabinet: { x: 243, foot: -160, middle: 120 },
  bin: { x: 352, foot: -212, middle: 35 },
  table: { x: 190, foot: -392, middle: 60 },
  screen: { x: -252, foot: -162, middle: 100 },
  sofa: { x: -148, foot: -332, middle: 60 },
  plant: { x: -384, foot: -186, middle: 110 },
  armchair: { x: -300, foot: -350, middle: 70 },
  coffee: { x: -178, foot: -368, middle: 30 },
  bookcase: { x: 18, foot: 300, middle: 100 },
  cushion: { x: 26, foot: 262, middle: 20 },
  bed: { x: 190, foot: 232, middle: 55 },
  bedside: { x: 340, foot: 256, middle: 35 },
  // before
  oldBed: { x: -150, foot: -236, middle: 70 },
  oldBoxes: { x: -262, foot: -318, middle: 40 },
  oldTable: { x: -352, foot: -268, middle: 50 },
  oldStove: { x: 92, foot: -162, middle: 60 },
  oldCabinet: { x: 262, foot: -164, middle: 60 },
  drip: { x: -324, foot: -176, middle: 110 },
  ladder: { x: -70, foot: -166, middle: 190 },
} satisfies Record<string, Place>;
export type PlaceName = keyof typeof PLACES;

/** Where the origin of a standing piece's picture lies. */
const at = (place: PlaceName) => ({ x: PLACES[place].x, y: PLACES[place].foot + PLACES[place].middle });

// ---- floors ----

export const TILE = { width: 430, height: 198 };

const tiles = (look: Look) => floorTiles(5, FLOOR_LINE, TILE, look, VANISH);
/** The gallery's floor is nearer to the height of our eyes: it lies flatter, and its lines run together sooner. */
const upperTiles = (look: Look): RoomSprite[] => {
  const [depth, scale] = [GALLERY.line - GALLERY.top, 0.82];
  const wide = TILE.width * scale;
  const growth = 1 + depth / (VANISH + FLOOR_LINE - GALLERY.line);
  return Array.from({ length: 4 }, (_, i) => ({
    name: `${i + 1}`,
    ...look,
    lying: { column: GALLERY.left / wide + i + 0.5, growth },
    x: GALLERY.left + wide * (i + 0.5),
    y: (GALLERY.line + GALLERY.top) / 2,
    scale: scale * OVERLAP,
    scaleY: (depth / TILE.height) * OVERLAP,
  }));
};

// ---- walls ----

/** Ten panels of each kind stand side by side; the first five of the lower ones belong to the living room, the others to the kitchen. */
export const PANEL = { kitchen: 5, width: 220, lower: 335, upper: 460, ceiling: 720 };
const LEFT = GALLERY.left - PANEL.width * 5;
const lower = (look: Look) => panels(10, PANEL.width, FLOOR_LINE + PANEL.lower / 2, look, { left: LEFT });
const upper = (look: Look) => panels(10, PANEL.width, CEILING - PANEL.upper / 2, look, { left: LEFT });
const ceiling = (look: Look) => panels(5, PANEL.width * 2, CEILING + PANEL.ceiling / 2, look, { left: LEFT });
const rafter: RoomSprite = { name: '1', options: 'room4_fur2_#_4', x: 0, y: 0 };
export const BEAM = { width: 1104, x: GALLERY.left + 552, y: (GALLERY.foot + GALLERY.top) / 2 };

/** How far walls, ceiling and floor reach from the room's middle. */
export const EXTENT = {
  left: LEFT,
  right: LEFT + PANEL.width * 10,
  top: CEILING + PANEL.ceiling,
  below: VANISH * ((1 + TILE.height / VANISH) ** 5 - 1) - FLOOR_LINE,
};

export const WINDOW = { x: -268, y: 250 };
/** The pieces of railing that protect the gallery. They leave room for whoever comes up the stairs. */
export const RAIL = { left: 38, count: 7, width: 158 };
const railing = (look: Look): RoomSprite[] =>
  Array.from({ length: RAIL.count }, (_, i) => ({
    name: `${i + 1}`,
    ...look,
    x: RAIL.left + RAIL.width * (i + 0.5),
    y: GALLERY.top - 4,
  }));

/** The flat as a new player finds it. */
export const ROOM: RoomSprite[] = [
  group('floor', tiles({ options: 'room4_fur1_#' })),
  group('walls', lower({ options: 'room4_fur2_#_1' })),
  group('kitchenWall', lower({ options: 'room4_fur3_#' }).slice(PANEL.kitchen)),
  group('upperWalls', [
    ...upper({ options: 'room4_fur2_#_2' }),
    // from those whom he has mended
    { name: 'birds', options: 'room4_fur2_#_6', x: -276, y: CEILING - 6 },
  ]),
  group(
    'ceiling',
    ceiling({ options: 'room4_fur2_#' }).map((panel) => ({ ...panel, children: [rafter] })),
  ),
  group('oldFloor', tiles({ picture: 'room4_old_floor' })),
  group('oldWall', [
    ...lower({ picture: 'room4_old_wall' }),
    ...upper({ picture: 'room4_old_upper' }),
    ...ceiling({ picture: 'room4_old_ceiling' }),
    { name: 'stain', picture: 'room4_old_stain', x: -420, y: 430 },
    { name: 'crack1', picture: 'room4_old_crack', x: -90, y: 470 },
    { name: 'crack2', picture: 'room4_old_crack', x: 170, y: 70, scale: 0.7, angle: 40 },
    { name: 'crack3', picture: 'room4_old_crack', x: -470, y: 60, scale: 0.8, angle: -30 },
    { name: 'chart', picture: 'room4_old_chart', x: 88, y: 68 },
  ]),
  // The sun comes in with the new window.
  { name: 'light', picture: 'room4_light', x: 0, y: 0, active: false },
  // on the new floor
  { name: 'toys', picture: 'room4_toys', x: 0, y: -600, active: false },
  { name: 'gloom', picture: 'room4_old_gloom', x: 0, y: 0 },
  { name: 'window', picture: 'room4_old_window', options: 'room4_fur4_#', ...WINDOW },
  { name: 'bedroomWindow', picture: 'room4_old_window', options: 'room4_fur4_#', x: 606, y: 470, scale: 0.56 },
  { name: 'door', picture: 'room4_old_door', options: 'room4_fur2_#_5', x: 546, y: FLOOR_LINE },
  { name: 'flowerpot', options: 'room4_fur5_#', x: -326, y: 111 },
  // the kitchen under the gallery
  { name: 'stove', options: 'room4_fur11_#', ...at('stove') },
  { name: 'cabinet', options: 'room4_fur12_#', ...at('cabinet') },
  { name: 'fridge', options: 'room4_fur14_#', ...at('fridge') },
  { name: 'trash12', picture: 'room4_trash12', ...at('oldCabinet') },
  { name: 'trash9', picture: 'room4_trash9', ...at('oldStove') },
  { name: 'trash10', picture: 'room4_trash10', x: 300, y: 62 },
  // the gallery
  group('secondFloor', upperTiles({ picture: 'room4_old_floor', options: 'room4_fur1_#' })),
  { name: 'washing', picture: 'room4_old_washing', x: 150, y: 470 },
  { name: 'cartons', picture: 'room4_old_cartons', x: 220, y: 244 },
  { name: 'photos', options: 'room4_fur28_#', x: 184, y: 496 },
  { name: 'painting', options: 'room4_fur29_#', x: 352, y: 496 },
  { name: 'bookcase', options: 'room4_fur21_#', ...at('bookcase') },
  { name: 'bedside', options: 'room4_fur26_#', ...at('bedside') },
  { name: 'tableLamp', options: 'room4_fur27_#', x: 340, y: 348 },
  { name: 'bed', options: 'room4_fur23_#', ...at('bed') },
  { name: 'pillow', options: 'room4_fur25_#', ...at('bed') },
  { name: 'bedding', options: 'room4_fur24_#', ...at('bed') },
  { name: 'cushion', options: 'room4_fur22_#', ...at('cushion') },
  { name: 'beam', picture: 'room4_old_beam', options: 'room4_fur2_#_3', x: BEAM.x, y: BEAM.y },
  group('oldRailing', railing({ picture: 'room4_old_rail' })),
  group('railing', railing({ options: 'room4_fur30_#' })),
  { name: 'stairs', picture: 'room4_old_ladder', options: 'room4_fur6_#', ...at('stairs') },
  { name: 'lamp', options: 'room4_fur15_#', x: 188, y: 166, scale: 0.85 },
  // the living room
  { name: 'screen', options: 'room4_fur7_#', ...at('screen') },
  { name: 'plant', options: 'room4_fur20_#', ...at('plant') },
  { name: 'carpet', options: 'room4_fur16_#', x: -178, y: -372 },
  { name: 'sofa', options: 'room4_fur17_#', ...at('sofa') },
  { name: 'armchair', options: 'room4_fur18_#', ...at('armchair') },
  { name: 'coffeeTable', options: 'room4_fur19_#', ...at('coffee') },
  { name: 'bin', options: 'room4_fur13_#', ...at('bin') },
  { name: 'table', options: 'room4_fur8_#', ...at('table') },
  { name: 'chairs', options: 'room4_fur10_#', ...at('table') },
  { name: 'flowers', options: 'room4_fur9_#', x: 212, y: -270 },
  // what the makeover removes
  { name: 'trash11', picture: 'room4_trash11', ...at('drip') },
  { name: 'trash6', picture: 'room4_trash6', ...at('oldBed') },
  { name: 'trash8', picture: 'room4_trash8', ...at('oldTable') },
  { name: 'trash7', picture: 'room4_trash7', ...at('oldBoxes') },
  { name: 'trash5', picture: 'room4_trash5', x: 170, y: -310 },
  // His origin is the chest, 690 above the ground at scale 1. The ladder ends beside his hair, and the dining chairs
  // begin before his feet.
  {
    name: 'person',
    x: 16,
    y: -49,
    scale: 0.3,
  },
];

/** The junk of the tasks 5 to 12, in their order. */
export const TRASH = ['trash5', 'trash6', 'trash7', 'trash8', 'trash9', 'trash10', 'trash11', 'trash12'];
/** The 27 pieces of furniture, in the order by which the tasks number them. */
const PIECES = [
  'window',
  'fridge',
  'stove',
  'cabinet',
  'bin',
  'lamp',
  'table',
  'chairs',
  'flowers',
  'carpet',
  'sofa',
  'armchair',
  'coffeeTable',
  'plant',
  'screen',
  'flowerpot',
  'stairs',
  'bookcase',
  'cushion',
  'bed',
  'bedding',
  'pillow',
  'bedside',
  'tableLamp',
  'photos',
  'painting',
  'railing',
];
/** Covers over the new floor and walls, and the task that takes each away. */
export const OLD: Record<string, number> = {
  gloom: 17,
  oldFloor: 18,
  oldWall: 19,
  washing: 19,
  oldRailing: 19,
  cartons: 46,
};

/** What the camera shows for the home's tasks. */
const SIGHTS = [
  near(5, [160, -225], 1.3, [380, -400]),
  near(6, [-140, -35], 1.35, [40, -400]),
  near(7, [-250, -150], 1.3, [-460, -330]),
  near(8, [-295, -90], 1.5, [-468, -330]),
  near(9, [80, -60], 1.6, [-20, -400]),
  near(10, [305, 60], 1.35, [420, -330]),
  near(11, [-280, 30], 1.5, [-440, -330]),
  near(12, [255, -5], 1.35, [100, -400]),
  near(17, [-300, -50], 1.25, [-440, -330]),
  near(18, [-40, -300], 1.2, [-265, -330]),
  near(19, [-15, 10], 0.95, [-320, -330]),
  near(20, [120, -75], 1.2, [-110, -330]),
  near(21, [390, -140], 1.55, [260, -330]),
  near(22, [100, -85], 1.3, [240, -330]),
  near(23, [250, -170], 1.45, [100, -400]),
  near(24, [355, -210], 1.75, [260, -400]),
  near(25, [120, -45], 1.2, [-110, -330]),
  near(26, [155, -275], 1.45, [-20, -420]),
  near(27, [190, -290], 1.35, [-8, -420]),
  near(28, [140, -275], 1.65, [-5, -420]),
  near(36, [-155, -330], 1.15, [-395, -330]),
  near(37, [-115, -225], 1.35, [-308, -330]),
  near(38, [-250, -235], 1.55, [-405, -330]),
  near(39, [-210, -290], 1.4, [-400, -370]),
  near(40, [-325, -130], 1.6, [-486, -330]),
  near(41, [-298, -105], 1.45, [-486, -330]),
  near(42, [-300, -95], 1.4, [-488, -330]),
  near(43, [-55, 95], 1.15, [24, 250]),
  near(46, [5, 245], 1.45, [150, 280]),
  near(47, [15, 250], 1.65, [150, 280]),
  near(48, [195, 205], 1.45, [376, 280]),
  near(49, [210, 200], 1.45, [386, 280]),
  near(50, [195, 190], 1.4, [380, 280]),
  near(51, [325, 230], 1.5, [450, 280]),
  near(52, [320, 225], 1.6, [470, 280]),
  near(53, [235, 315], 1.25, [450, 280]),
  near(54, [340, 335], 1.6, [470, 280]),
  near(55, [250, 150], 1.3, [472, 280]),
];

/** The tasks that change the pieces, in the same order. */
const TASKS = [17, ...range(21, 28), ...range(36, 43), ...range(46, 55)];

export const PLAN: Plan = {
  pieces: Object.fromEntries([
    ...TRASH.map((name, i) => [i + 5, [name]]),
    ...PIECES.map((name, i) => [TASKS[i], [name]]),
    [17, ['window', 'bedroomWindow']],
    [18, ['floor', 'secondFloor']],
    [19, ['walls', 'upperWalls', 'ceiling', 'beam', 'door']],
    [20, ['kitchenWall']],
  ]),
  sights: SIGHTS,
  // so low that the furniture fills the screen, not the floor before it
  rests: [{ x: 0, y: -130 }],
  scale: 0.85,
  drag: { minScale: 0.8, maxScale: 1.25, baseScale: 0.2 },
  reach: { left: -EXTENT.left, right: EXTENT.right, above: EXTENT.top, below: EXTENT.below },
};
