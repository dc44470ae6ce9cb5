import {
  broomAt,
  ceilingTiles,
  floorTiles,
  group,
  type Look,
  near,
  type Plan,
  panels,
  type RoomSprite,
} from '../room/layout';

/** A place in the room: `foot` is the height where the piece touches the floor (or its own shelf), `middle` how far above it the picture's origin lies. */
interface Place {
  x: number;
  foot: number;
  middle: number;
}

/** Where the back wall meets the floor. */
export const FLOOR_LINE = -105;

export const PLACES = {
  bed: { x: 150, foot: -340, middle: 110 },
  armchair: { x: 488, foot: -325, middle: 110 },
  desk: { x: -335, foot: -182, middle: 100 },
  chair: { x: -318, foot: -262, middle: 60 },
  ornament: { x: -562, foot: -178, middle: 110 },
  oldTable: { x: 478, foot: -330, middle: 70 },
  boxes: { x: -350, foot: -240, middle: 80 },
} satisfies Record<string, Place>;

/** Where the origin of a standing piece's picture lies. */
const at = (place: keyof typeof PLACES) => ({ x: PLACES[place].x, y: PLACES[place].foot + PLACES[place].middle });

// ---- the floor: five rows of five equal tiles, each row larger than the one behind it ----

export const TILE = { width: 430, height: 198 };

// ---- the wall: eight panels, and the ceiling over them ----

export const PANEL = { width: 266, height: 715 };
const CEILING_LINE = FLOOR_LINE + PANEL.height;
/** Its lines meet nearer than those of the floor, so that it shows although one looks down into the room. */
const CEILING = { rows: 3, vanish: 800 };
/** How far the ceiling reaches up: beyond any screen's top. */
export const CEILING_HEIGHT = CEILING.vanish * ((1 + TILE.height / CEILING.vanish) ** CEILING.rows - 1);

const wall = (first: number, look: Look) => panels(8, PANEL.width, FLOOR_LINE + PANEL.height / 2, look, { first });
const ceiling = (look: Look) => group('ceiling', ceilingTiles(CEILING.rows, CEILING_LINE, TILE, look, CEILING.vanish));

export const WINDOW = { x: 168, y: 305 };
const JUNK = { x: -60, y: -430 };
const DESK_TOP = 30;

/** The room as a new player finds it. */
export const ROOM: RoomSprite[] = [
  group('floor', floorTiles(5, FLOOR_LINE, TILE, { options: 'room1_fur1_#' })),
  group('wall', [
    ceiling({ options: 'room1_fur2_#_3' }),
    ...wall(2, { options: 'room1_fur2_#_1' }),
    { name: 'mural', picture: 'room1_mural', x: 0, y: 445 },
    { name: 'balloon', picture: 'room1_balloon', x: -768, y: 350 },
    { name: 'boat', picture: 'room1_boat', x: 728, y: 330 },
    { name: 'canvases', picture: 'room1_canvases', x: -166, y: -106 },
    { name: 'ledge', picture: 'room1_ledge', x: 525, y: 92 },
    { name: '1', options: 'room1_fur2_#', x: -562, y: 240 },
    { name: '18', options: 'room1_fur2_#_2', x: 522, y: 300 },
  ]),
  { name: 'drawing', picture: 'room1_drawing', x: -60, y: -630 },
  group('oldFloor', [
    ...floorTiles(5, FLOOR_LINE, TILE, { picture: 'room1_old_floor' }),
    { name: 'hole1', picture: 'room1_old_hole', x: -250, y: -560 },
    { name: 'hole2', picture: 'room1_old_hole', x: 420, y: -520, scale: 0.8 },
    { name: 'rug', picture: 'room1_old_rug', x: -40, y: -430 },
  ]),
  group('oldWall', [
    ceiling({ picture: 'room1_old_ceiling' }),
    ...wall(1, { picture: 'room1_old_wall' }),
    { name: 'bricks1', picture: 'room1_old_bricks', x: -110, y: 420 },
    { name: 'bricks2', picture: 'room1_old_bricks', x: 560, y: 150, scale: 0.8, angle: 180 },
    { name: 'frames', picture: 'room1_old_frames', x: -135, y: 225 },
    { name: 'shelf', picture: 'room1_old_shelf', x: -350, y: 235 },
    { name: 'clock', picture: 'room1_old_clock', x: 500, y: 350 },
  ]),
  { name: 'light', picture: 'room1_light', x: 0, y: 0 },
  { name: 'window', picture: 'room1_old_window', options: 'room1_fur3_#_@', ...WINDOW },
  { name: 'curtain', picture: 'room1_old_curtain', options: 'room1_fur4_#', x: WINDOW.x, y: 350 },
  { name: 'painting', options: 'room1_fur10_#', x: -135, y: 250 },
  { name: 'cabinet', options: 'room1_fur11_#', x: -350, y: 260 },
  { name: 'carpet', options: 'room1_fur8_#', x: -50, y: -432 },
  { name: 'ornament', options: 'room1_fur16_#', ...at('ornament') },
  { name: 'desk', options: 'room1_fur12_#', ...at('desk') },
  { name: 'computer', options: 'room1_fur14_#', x: -325, y: DESK_TOP + 45 },
  { name: 'lamp', options: 'room1_fur13_#', x: -425, y: DESK_TOP + 45 },
  { name: 'chair', options: 'room1_fur15_#', ...at('chair') },
  { name: 'bed', options: 'room1_fur5_#', ...at('bed') },
  { name: 'pillow', options: 'room1_fur7_#', ...at('bed') },
  { name: 'duvet', options: 'room1_fur6_#', ...at('bed') },
  { name: 'bedTail', ...at('bed') },
  { name: 'armchair', options: 'room1_fur9_#', ...at('armchair') },
  { name: 'oldBed', picture: 'room1_old_bed', ...at('bed') },
  {
    name: 'boxes',
    picture: 'room1_old_boxes',
    ...at('boxes'),
    children: [{ name: 'plant', picture: 'room1_old_plant', x: -205, y: 75 }],
  },
  { name: 'oldTable', picture: 'room1_old_table', ...at('oldTable') },
  // They come in with the new window.
  { name: 'sunbeams', ...WINDOW },
  // Her origin is the chest, 690 above the ground at scale 1.
  {
    name: 'person',
    x: -88,
    y: -73,
    scale: 0.4,
  },
  {
    name: 'junk',
    ...JUNK,
    children: [
      { name: 'room1_trash5', picture: 'room1_trash5', x: -200, y: 20, scale: 1.25 },
      { name: 'room1_trash6', picture: 'room1_trash6', x: 190, y: -50, scale: 1.25 },
      { name: 'room1_trash8', picture: 'room1_trash8', x: 30, y: 55, scale: 1.2 },
      { name: 'room1_trash7', picture: 'room1_trash7', x: -20, y: -45, scale: 1.25 },
      // where the dustpan with all of it vanishes
      { name: 'swept', x: 230, y: -30 },
    ],
  },
  broomAt(JUNK.x - 150, JUNK.y - 10),
  { name: 'harmer', picture: 'hammer', x: 60, y: 230, angle: -90, opacity: 0 },
];

/** What the camera shows for the home's tasks. */
const SIGHTS = [
  near(6, [-40, -270], 1.1, [-140, -350]),
  near(7, [-465, -30], 1.1, [-700, -350]),
  near(8, [110, -5], 1.1, [-140, -350]),
  near(9, [485, -150], 1.25, [700, -350]),
  near(14, [195, 250], 1.35, [650, -350]),
  near(15, [0, -240], 1.05),
  near(16, [35, -25], 0.95),
  near(17, [140, -30], 1.05, [-120, -350]),
  near(27, [215, -95], 1.1, [460, -350]),
  near(28, [80, -145], 1.15, [-140, -350]),
  near(29, [85, -75], 1.15, [-140, -350]),
  near(30, [-25, -395], 1.2, [-240, -350]),
  near(31, [470, -140], 1.2, [700, -350]),
  near(40, [-40, -10], 1, [-280, -350]),
  near(41, [-250, -45], 1, [-500, -350]),
  near(42, [-315, -150], 1.2, [-540, -350]),
  near(43, [-240, -165], 1.45, [-140, -390]),
  near(44, [-250, -95], 1.3, [-140, -350]),
  near(45, [-390, -75], 1.2, [-600, -350]),
  near(46, [-468, -80], 1, [-738, -350]),
];

export const PLAN: Plan = {
  pieces: {
    6: ['junk'],
    7: ['boxes'],
    8: ['oldBed'],
    9: ['oldTable'],
    14: ['window'],
    15: ['floor'],
    16: ['wall'],
    17: ['curtain'],
    27: ['bed'],
    28: ['duvet'],
    29: ['pillow'],
    30: ['carpet'],
    31: ['armchair'],
    40: ['painting'],
    41: ['cabinet'],
    42: ['desk'],
    43: ['chair'],
    44: ['computer'],
    45: ['lamp'],
    46: ['ornament'],
  },
  sights: SIGHTS,
  // before the bed, so far in front that no cushion looks like her hair
  stands: [[80, -435]],
  drag: { minScale: 0.8, maxScale: 1.25, baseScale: 0.12 },
  reach: { left: PANEL.width * 4, right: PANEL.width * 4, above: CEILING_LINE + CEILING_HEIGHT, below: 1355 },
};
