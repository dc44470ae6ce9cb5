/**
 * Where everything stands in the editor's loft: a studio below, a gallery to live on above.
 * Origin in the home's middle, y up, design units at scale 1. Pure data: the running game builds its nodes from it,
 * the pictures take their sizes from it.
 */

import type { Lying } from '../../src/engine/shapes';
import {
  broomAt,
  byTask,
  group,
  type Look,
  middleOf,
  near,
  OVERLAP,
  type Place,
  type Plan,
  panels,
  type RoomSprite,
  VANISH_HEIGHT,
} from '../room/layout';

/** The heights at which the storeys meet, from the studio's floor up. */
export const LEVELS = {
  /** Where the studio's back wall meets its floor. */
  studio: -110,
  /** The gallery's beam: lower and upper edge. */
  beam: 213,
  gallery: 255,
  /** Where the gallery's back wall meets its floor. */
  living: 430,
  roof: 880,
};

/** Where the billboard is seen through the doors of the studio, from the middle of their foot; y grows downwards. */
export const BILLBOARD = { x: 49, y: -180 };

/** What the camera shows for the home's tasks. */
const SIGHTS = [
  near(7, [215, -160], 0.9, [520, -400]),
  near(8, [345, 40], 1.3, [540, -330]),
  near(9, [-25, 320], 1.2, [180, 326]),
  near(10, [-165, 40], 1.25, [60, -300]),
  near(11, [-210, 0], 1.15),
  near(12, [-380, 100], 1.25, [-540, -300]),
  near(16, [-130, -75], 1.4, [22, -345]),
  near(17, [345, -75], 1.4, [160, -300]),
  near(18, [0, -275], 1.2),
  near(19, [-40, 205], 1, [250, 326]),
  near(26, [-295, -120], 1.5, [-420, -300]),
  near(27, [26, -200], 1.15, [150, -350]),
  near(28, [-10, -200], 1.35, [180, -400]),
  near(29, [-60, -100], 1.5, [136, -320]),
  near(30, [-390, -120], 1.5, [-560, -300]),
  near(31, [25, -80], 1.5, [160, -300]),
  near(32, [230, -190], 1.25, [446, -480]),
  near(33, [440, -175], 1.5, [604, -400]),
  near(34, [350, -140], 1.2, [598, -400]),
  near(44, [300, 340], 1.6, [214, 326]),
  near(45, [400, 335], 1.55, [554, 326]),
  near(46, [45, 245], 1.25, [212, 326]),
  near(47, [-135, 290], 1.4, [-300, 326]),
  near(48, [-245, 315], 1.45, [-372, 326]),
  near(49, [-245, 365], 1.65, [-372, 326]),
  near(50, [-150, 210], 1.1, [-372, 326]),
  near(51, [-450, 295], 1.4, [-640, 326]),
  near(52, [140, 255], 1.2, [204, 326]),
  near(53, [-500, 415], 1.25, [-650, 326]),
  near(54, [-470, 330], 1.1, [-650, 326]),
  near(55, [370, 435], 1.4, [548, 326]),
  near(56, [256, 460], 1.1, [518, 326]),
];

export const PLACES = {
  // the studio, from the wall forwards
  frenchWindow: { task: 16, x: -166, foot: -106, width: 284, height: 300 },
  window: { task: 17, x: 466, foot: -20, width: 176, height: 200 },
  picture: { task: 31, x: 24, foot: 56, width: 88, height: 122 },
  bookcase: { task: 32, x: 138, foot: -132, width: 138, height: 304 },
  stairs: { task: 34, x: 300, foot: -238, width: 164, height: 496 },
  plant: { task: 30, x: -432, foot: -166, width: 150, height: 272 },
  artCorner: { task: 33, x: 448, foot: -226, width: 136, height: 232 },
  carpet: { task: 27, x: -24, foot: -346, width: 478, height: 180 },
  mannequin: { task: 26, x: -318, foot: -222, width: 112, height: 286 },
  table: { task: 28, x: -66, foot: -226, width: 316, height: 160 },
  workplace: { task: 29, x: -112, foot: -92, width: 190, height: 104 },
  // the gallery, from the wall forwards
  photoWall: { task: 56, x: 44, foot: 566, width: 230, height: 184 },
  television: { task: 53, x: -470, foot: 500, width: 190, height: 126 },
  tvBench: { task: 54, x: -470, foot: 400, width: 196, height: 88 },
  pot: { task: 55, x: 236, foot: 386, width: 116, height: 246 },
  drawers: { task: 44, x: 332, foot: 398, width: 86, height: 140 },
  treadmill: { task: 45, x: 430, foot: 366, width: 118, height: 164 },
  sofa: { task: 46, x: 46, foot: 326, width: 268, height: 164 },
  cushions: { task: 52, x: 46, foot: 388, width: 208, height: 74 },
  diningTable: { task: 51, x: -486, foot: 286, width: 184, height: 136 },
  armchair: { task: 47, x: -154, foot: 304, width: 136, height: 162 },
  sideTable: { task: 48, x: -272, foot: 290, width: 108, height: 89, enlarged: 1.17 },
  flowers: { task: 49, x: -272, foot: 361, width: 94, height: 122, enlarged: 1.17 },
  railing: { task: 50, x: 0, foot: 250, width: 150, height: 72 },
} satisfies Record<string, Place>;
export type PlaceName = keyof typeof PLACES;

/** What the makeover removes. */
export const JUNK = {
  proofs: { task: 7, x: 150, foot: -500, width: 580, height: 250 },
  oldTable: { task: 8, x: 340, foot: -262, width: 250, height: 190 },
  sundries: { task: 9, x: -60, foot: 282, width: 320, height: 190 },
  oldSofa: { task: 10, x: -176, foot: -258, width: 290, height: 190 },
  oldCarpet: { task: 11, x: -236, foot: -440, width: 400, height: 140 },
  oldShelf: { task: 12, x: -420, foot: -190, width: 150, height: 330 },
} satisfies Record<string, Place>;

/** The drifts of proofs, seen from the middle of them all. The first one is to be tapped. */
export const HEAPS = [
  { name: 'room3_trash13', x: 10, y: 24 },
  { name: 'room3_trash13_1', x: 214, y: -6 },
  { name: 'room3_trash13_2', x: -214, y: -22 },
  { name: 'room3_trash13_3', x: 66, y: -104 },
];

const at = (place: Place) => ({ x: place.x, y: middleOf(place) });
const piece = (name: PlaceName, number: number, before?: string): RoomSprite => ({
  name,
  options: `room3_fur${number}_#`,
  picture: before,
  ...at(PLACES[name]),
});

// ---- floors: rows of seven tiles ----

export const TILE = { width: 322, height: 192 };

const tileRow = (name: string, y: number, scale: number, flat: number, lying: Omit<Lying, 'column'>, look: Look) => ({
  name,
  x: 0,
  y,
  children: Array.from({ length: 7 }, (_, i) => ({
    name: `${i + 1}`,
    ...look,
    lying: { column: i - 3, ...lying },
    x: (i - 3) * TILE.width * scale,
    y: 0,
    scale: scale * OVERLAP,
    scaleY: scale * OVERLAP * flat,
  })),
});
const studioFloor = (look: Look) =>
  Array.from({ length: 6 }, (_, i) => {
    const growth = 1 + TILE.height / VANISH_HEIGHT;
    const scale = growth ** i;
    const top = LEVELS.studio - VANISH_HEIGHT * (scale - 1);
    return tileRow(`${i + 1}`, top - (TILE.height * scale) / 2, scale, 1, { growth }, look);
  });
/** The gallery lies nearer to the eye's height, so its lines run together sooner. Each of its rows shows a third of the tiles. */
const galleryFloor = (look: Look) => {
  const height = 420;
  const growth = (1 + (LEVELS.living - LEVELS.gallery) / height) ** (1 / 4);
  const flat = (height * (growth - 1)) / TILE.height;
  return Array.from({ length: 4 }, (_, i) => {
    const scale = growth ** i;
    const top = LEVELS.living - height * (scale - 1);
    const part = [(i % 3) / 3, (i % 3) / 3 + 1 / 3] as const;
    return tileRow(`${i + 1}`, top - (TILE.height * scale * flat) / 2, scale, flat, { growth, part }, look);
  });
};

// ---- walls ----

/** Panels of both storeys, and the roof that reaches beyond any screen's top. */
export const PANEL = {
  width: 322,
  studio: LEVELS.beam - LEVELS.studio,
  living: LEVELS.roof - LEVELS.living,
  roof: 760,
  beam: LEVELS.gallery - LEVELS.beam,
};
const wall = (foot: number, height: number, look: Look) => panels(7, PANEL.width, foot + height / 2, look);

/** The railing leaves the stairs free. */
const RAILS = [-1063, -913, -763, -613, -463, -313, -163, -13, 137, 463, 613, 763, 913, 1063];

/** The home as the editor leaves it in the morning. The list's order is the drawing order. */
export const ROOM: RoomSprite[] = [
  group('bottomFloor', studioFloor({ options: 'room3_fur1_#' })),
  group('topFloor', galleryFloor({ options: 'room3_fur1_#' })),
  { name: 'sittingRug', picture: 'room3_rug', x: 0, y: -740 },
  group('studioWall', wall(LEVELS.studio, PANEL.studio, { options: 'room3_fur2_#' })),
  group('livingWall', wall(LEVELS.living, PANEL.living, { options: 'room3_fur2_#_1' })),
  group('roof', wall(LEVELS.roof, PANEL.roof, { options: 'room3_fur2_#_3' })),
  { name: 'skylight', options: 'room3_fur2_#_5', x: -268, y: 742 },
  { name: 'clock', options: 'room3_fur2_#_7', x: 400, y: 676 },
  { name: 'light', picture: 'room3_light', x: 0, y: 0 },
  { name: 'pastime', picture: 'room3_pastime', x: 0, y: -740 },
  // what the makeover covers
  group('oldFloor', [
    ...studioFloor({ picture: 'room3_old_floor' }),
    ...galleryFloor({ picture: 'room3_old_floor' }),
    { name: 'sheets', picture: 'room3_old_sheets', x: -120, y: -640 },
  ]),
  group('oldStudioWall', wall(LEVELS.studio, PANEL.studio, { picture: 'room3_old_wall' })),
  group('oldLivingWall', [
    ...wall(LEVELS.living, PANEL.living, { picture: 'room3_old_wall_1' }),
    ...wall(LEVELS.roof, PANEL.roof, { picture: 'room3_old_roof' }),
    { name: 'board', picture: 'room3_old_board', x: 34, y: 650 },
    { name: 'bulb', picture: 'room3_old_bulb', x: -280, y: 760 },
  ]),
  { name: 'shade', picture: 'room3_shade', x: 0, y: 0 },
  piece('frenchWindow', 3, 'room3_old_french'),
  // on the billboard outside, once her photograph hangs on her own wall
  {
    name: 'nextCover',
    picture: 'room3_next_cover',
    x: PLACES.frenchWindow.x + BILLBOARD.x,
    y: PLACES.frenchWindow.foot - BILLBOARD.y,
    opacity: 0,
  },
  piece('window', 4, 'room3_old_window'),
  piece('picture', 12),
  piece('bookcase', 7),
  group('beam', wall(LEVELS.beam, PANEL.beam, { options: 'room3_fur2_#_4', picture: 'room3_old_beam' })),
  group(
    'brackets',
    [-760, -450, 94, 620, 780].map((x, i) => ({
      name: `${i + 1}`,
      options: 'room3_fur2_#_6',
      x,
      y: LEVELS.beam - 20,
    })),
  ),
  // the gallery
  piece('photoWall', 16),
  { name: 'lamp', options: 'room3_fur2_#_8', x: -508, y: 700 },
  piece('tvBench', 19),
  piece('television', 18),
  piece('pot', 17),
  piece('drawers', 15),
  piece('treadmill', 14),
  piece('sofa', 22),
  piece('cushions', 20),
  piece('diningTable', 21),
  piece('armchair', 23),
  piece('sideTable', 24),
  piece('flowers', 25),
  { name: 'sundries', picture: 'room3_trash9', ...at(JUNK.sundries) },
  {
    name: 'railing',
    x: 0,
    y: middleOf(PLACES.railing),
    children: RAILS.map((x, i) => ({
      name: `${i + 1}`,
      options: 'room3_fur26_#',
      picture: 'room3_old_railing',
      x,
      y: 0,
    })),
  },
  // the studio
  piece('carpet', 6),
  piece('plant', 11),
  piece('artCorner', 8),
  piece('stairs', 13, 'room3_old_stairs'),
  piece('mannequin', 5),
  piece('table', 9),
  piece('workplace', 10),
  { name: 'oldShelf', picture: 'room3_trash12', ...at(JUNK.oldShelf) },
  { name: 'oldCarpet', picture: 'room3_trash11', ...at(JUNK.oldCarpet) },
  { name: 'oldSofa', picture: 'room3_trash10', ...at(JUNK.oldSofa) },
  { name: 'oldTable', picture: 'room3_trash8', ...at(JUNK.oldTable) },
  // Her origin is the chest, 690 above the ground at scale 1.
  {
    name: 'person',
    x: 32,
    y: -182,
    scale: 0.36,
  },
  {
    name: 'proofs',
    ...at(JUNK.proofs),
    children: [
      ...HEAPS.map((heap) => ({ ...heap, picture: heap.name })),
      // where the dustpan with all of it vanishes
      { name: 'swept', x: 250, y: -76 },
    ],
  },
  broomAt(JUNK.proofs.x - 150, middleOf(JUNK.proofs) - 60),
];

export const PLAN: Plan = {
  pieces: {
    ...byTask({ ...PLACES, ...JUNK }),
    18: ['bottomFloor', 'topFloor'],
    19: ['livingWall', 'studioWall', 'roof', 'beam', 'brackets', 'skylight', 'clock', 'lamp'],
  },
  sights: SIGHTS,
  // so low that the furniture fills the screen, not the floor before it
  rests: [{ x: 0, y: -150 }],
  // left of the desk
  stands: [[-165, -430]],
  scale: 0.8,
  drag: { minScale: 0.66, maxScale: 1.25, baseScale: 0.03 },
  reach: { left: TILE.width * 3.5, right: TILE.width * 3.5, above: LEVELS.roof + PANEL.roof, below: 1640 },
};
