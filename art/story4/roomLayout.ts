/**
 * Where everything stands in the attic: a gallery with six steps up to it, a roof that comes down on the left.
 * Origin in the room's middle, y up, design units at scale 1. Pure data, like the other rooms' layouts.
 */

import {
  byTask,
  floorTiles,
  group,
  type Look,
  middleOf,
  near,
  OVERLAP,
  type Place,
  type Plan,
  panels,
  type RoomSprite,
} from '../room/layout';

/** Where the gallery's front wall meets the lower floor. */
export const FLOOR_LINE = -80;
/** The gallery's floor, from its front edge to the gable wall. */
export const GALLERY = { edge: 82, back: 195 };
/** The ridge over the gable wall, and how steeply the roof falls to both sides. */
export const ROOF = { x: 190, y: 850, slope: 0.86 };
/** How far the room reaches from its origin: no screen, pan or zoom shows more. */
export const EXTENT = { x: 880, above: 1480, below: 1480 };

/** What a task puts into the room or takes away. */
const place = (task: number, x: number, foot: number, width: number, height: number): Place => ({
  task,
  x,
  foot,
  width,
  height,
});

export const PLACES = {
  window: place(13, 190, 196, 310, 300),
  stairs: place(16, -226, -196, 176, 350),
  rail: place(17, 0, 44, 1760, 78),
  carpet: place(25, 0, -336, 500, 128),
  bed: place(26, 30, -226, 344, 300),
  bedding: place(27, 30, -226, 344, 150),
  pillow: place(28, 30, -226, 344, 230),
  bedside: place(29, 246, -172, 84, 120),
  ornament: place(30, 246, -62, 90, 130),
  desk: place(31, 396, -168, 224, 290),
  deskSet: place(32, 396, -14, 200, 130),
  picture: place(33, 464, 232, 136, 190),
  chair: place(34, 384, -246, 116, 170),
  cat: place(44, 152, -300, 130, 150),
  climbing: place(45, -424, -178, 230, 500),
  photos: place(46, -95, 338, 190, 180),
  hanger: place(47, -268, 165, 110, 270),
  rug: place(48, 190, 92, 400, 92),
  curtain: place(49, 190, 186, 400, 360),
  table: place(50, 190, 122, 190, 90),
  flower: place(51, 190, 196, 80, 100),
  cushion: place(52, 190, 148, 380, 60),
  rubbish: place(10, -150, -430, 330, 170),
  oldBed: place(11, -10, -206, 320, 190),
  oldTable: place(12, 290, -206, 250, 330),
} satisfies Record<string, Place>;
export type PlaceName = keyof typeof PLACES;

/** What the camera shows for the home's tasks. */
const SIGHTS = [
  near(10, [-135, -205], 1.15, [-380, -330]),
  near(11, [30, 50], 1.1, [-60, 138]),
  near(12, [325, 80], 1.2, [500, -250]),
  near(13, [175, 280], 1.35, [-20, 138]),
  near(14, [10, -105], 1.2, [-60, -250]),
  near(15, [25, 325], 1.1, [-60, 138]),
  near(16, [-205, -40], 1.35, [-60, -250]),
  near(17, [0, 75], 1.2, [-60, 138]),
  near(25, [25, -215], 1.2, [284, -222]),
  near(26, [115, 5], 1.25, [320, -250]),
  near(27, [120, -60], 1.4, [300, -290]),
  near(28, [95, -10], 1.3, [300, -250]),
  near(29, [240, -85], 1.7, [380, -250]),
  near(30, [250, -45], 1.6, [400, -250]),
  near(31, [400, 0], 1.3, [600, -250]),
  near(32, [415, -20], 1.4, [600, -250]),
  near(33, [455, 270], 1.55, [578, 126]),
  near(34, [415, -135], 1.5, [580, -330]),
  near(44, [165, -190], 1.7, [-189, -276]),
  near(45, [-412, -65], 1.25, [-612, -330]),
  near(46, [-20, 300], 1.4, [110, 150]),
  near(47, [-110, 190], 1.4, [80, 150]),
  near(48, [320, 125], 1.15, [568, 126]),
  near(49, [320, 180], 1.15, [568, 126]),
  near(50, [330, 150], 1.2, [568, 126]),
  near(51, [195, 180], 1.75, [-148, -276]),
  near(52, [320, 135], 1.15, [568, 126]),
];

const at = (name: PlaceName) => ({ x: PLACES[name].x, y: middleOf(PLACES[name]) });

// ---- floor and walls ----

export const TILE = { width: 430, height: 198 };

/** Nearer to our eyes than the lower floor, it lies flatter: its lines run together sooner. */
const GALLERY_GROWTH = 1.14;
const galleryFloor = (look: Look): RoomSprite[] => {
  const scale = (GALLERY.back - GALLERY.edge) / TILE.height;
  return Array.from({ length: 8 }, (_, i) => ({
    name: `${i + 31}`,
    ...look,
    lying: { column: i - 3.5, growth: GALLERY_GROWTH },
    x: (i - 3.5) * TILE.width * scale,
    y: (GALLERY.back + GALLERY.edge) / 2,
    scale: scale * OVERLAP,
  }));
};
const floor = (look: Look) => [...galleryFloor(look), ...floorTiles(6, FLOOR_LINE, TILE, look)];

export const PANEL = { width: 266, height: 680 };
/** The gallery's front wall with the beam on top of it. */
export const FRONT = { width: 266, height: GALLERY.edge - FLOOR_LINE + 8 };
const gable = (look: Look) => panels(7, PANEL.width, GALLERY.back + PANEL.height / 2, look);
const front = (look: Look) => panels(7, FRONT.width, FLOOR_LINE + FRONT.height / 2, look);

/** The attic as the player finds it. The list's order is the drawing order: from the gable wall to the front. */
export const ROOM: RoomSprite[] = [
  group('wall', gable({ options: 'room2_fur2_#' })),
  group('floor', floor({ options: 'room2_fur1_#' })),
  group('front', front({ options: 'room2_fur2_#_1' })),
  // what waits under the old floor for the new one, until the carpet comes
  { name: 'moving', picture: 'room2_moving', x: 20, y: -292 },
  { name: 'pastime', picture: 'room2_pastime', x: 0, y: -540 },
  group('oldWall', gable({ picture: 'room2_old_wall' })),
  group('oldFloor', [
    ...floor({ picture: 'room2_old_floor' }),
    { name: 'reserved', picture: 'room2_old_reserved', x: 80, y: -312, scale: 0.75 },
    { name: 'toolbox', picture: 'room2_old_toolbox', x: -70, y: 126 },
  ]),
  group('oldFront', front({ picture: 'room2_old_front' })),
  { name: 'window', picture: 'room2_old_window', options: 'room2_fur3_#_@', ...at('window') },
  { name: 'roof', options: 'room2_fur2_#_2', x: 0, y: 0 },
  { name: 'oldRoof', picture: 'room2_old_roof', x: 0, y: 0 },
  { name: 'notes', picture: 'room2_old_notes', x: 430, y: 300 },
  { name: 'wishes', picture: 'room2_old_wishes', x: -236, y: 292 },
  { name: 'light', picture: 'room2_light', x: 0, y: 0 },
  { name: 'curtain', options: 'room2_fur19_#', ...at('curtain') },
  { name: 'photos', options: 'room2_fur18_#', ...at('photos') },
  { name: 'picture', options: 'room2_fur14_#', ...at('picture') },
  { name: 'rug', options: 'room2_fur20_#', ...at('rug') },
  { name: 'hanger', options: 'room2_fur21_#', ...at('hanger') },
  { name: 'cushion', options: 'room2_fur23_#', ...at('cushion') },
  { name: 'table', options: 'room2_fur22_#', ...at('table') },
  { name: 'flower', options: 'room2_fur24_#', ...at('flower') },
  { name: 'rail', picture: 'room2_old_rail', options: 'room2_fur5_#', ...at('rail') },
  { name: 'carpet', options: 'room2_fur6_#', ...at('carpet') },
  { name: 'stairs', picture: 'room2_old_stairs', options: 'room2_fur4_#', ...at('stairs') },
  { name: 'climbing', options: 'room2_fur17_#', ...at('climbing') },
  { name: 'desk', options: 'room2_fur12_#', ...at('desk') },
  { name: 'deskSet', options: 'room2_fur13_#', ...at('deskSet') },
  { name: 'bedside', options: 'room2_fur10_#', ...at('bedside') },
  { name: 'bed', options: 'room2_fur7_#', ...at('bed') },
  { name: 'pillow', options: 'room2_fur9_#', ...at('pillow') },
  { name: 'mia', picture: 'room2_mia', ...at('bed'), opacity: 0 },
  { name: 'bedding', options: 'room2_fur8_#', ...at('bedding') },
  { name: 'ornament', options: 'room2_fur11_#', ...at('ornament') },
  { name: 'chair', options: 'room2_fur15_#', ...at('chair') },
  { name: 'oldBed', picture: 'room2_trash2', ...at('oldBed') },
  { name: 'oldTable', picture: 'room2_trash3', ...at('oldTable') },
  // The cat stays at home while she is on the final show's stage, which hides what is drawn before her.
  {
    name: 'cat',
    ...at('cat'),
    children: [
      { name: 'tail', options: 'room2_fur16_#_tail', x: 26, y: 11 - PLACES.cat.height / 2 },
      { name: 'body', options: 'room2_fur16_#', x: 0, y: 0 },
      { name: 'lids', options: 'room2_fur16_#_lids', x: 0, y: 0, opacity: 0 },
    ],
  },
  // Her origin is the chest, 690 above the ground at scale 1. She stands between stairs and bed and looks at the moon.
  {
    name: 'person',
    x: -148,
    y: 0,
    scale: 0.4,
  },
  {
    name: 'rubbish',
    picture: 'room2_trash1',
    ...at('rubbish'),
    children: [
      { name: 'plant', picture: 'room2_old_plant', x: -190, y: 236 },
      { name: 'homework', picture: 'room2_old_homework', x: 420, y: 30 },
    ],
  },
  { name: 'evening', picture: 'room2_evening', x: 0, y: 0 },
];

/** What leaves with the makeover. */
export const OLD = [
  'moving',
  'oldWall',
  'oldFloor',
  'oldFront',
  'oldRoof',
  'notes',
  'wishes',
  'oldBed',
  'oldTable',
  'rubbish',
];

export const PLAN: Plan = {
  pieces: { ...byTask(PLACES), 14: ['floor'], 15: ['wall', 'front', 'roof'] },
  sights: SIGHTS,
  // so low that the furniture fills the screen, not the floor before it
  rests: [{ x: 0, y: -150 }],
  drag: { minScale: 0.8, maxScale: 1.25, baseScale: 0.26 },
  reach: { left: EXTENT.x, right: EXTENT.x, above: EXTENT.above, below: EXTENT.below },
};
