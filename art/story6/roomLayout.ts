import { group, type Look, middleOf, near, type Plan, panels, type RoomSprite, range } from '../room/layout';

/** What the camera shows for the home's tasks. */
const SIGHTS = [
  near(4, [-35, -75], 1.35, [130, -370]),
  near(5, [105, 125], 1.35, [50, -270]),
  near(6, [70, -120], 1.25, [-130, -370]),
  near(7, [275, 20], 1.35, [130, -370]),
  near(8, [-35, 70], 1.25, [70, -370]),
  near(9, [-210, 170], 1.2, [-450, -270]),
  near(10, [225, -10], 1.3, [30, -270]),
  near(11, [40, -165], 1.2, [-190, -270]),
  near(12, [65, 15], 1.1, [-190, -270]),
  near(16, [-320, -55], 1.45, [-170, -270]),
  near(17, [-190, -65], 1.6, [-30, -270]),
  near(18, [-345, -175], 1.6, [-190, -370]),
  near(19, [65, -190], 1.35, [270, -370]),
  near(20, [25, -50], 1.55, [-90, -270]),
  near(21, [-250, -185], 1.75, [-150, -370]),
  near(22, [-70, -175], 1.55, [100, -370]),
  near(23, [-60, -155], 1.45, [106, -370]),
  near(24, [490, -155], 1.55, [310, -370]),
  near(25, [175, -20], 1.35, [350, -270]),
  near(26, [320, -180], 1.75, [210, -370]),
  near(27, [325, -110], 1.3, [210, -370]),
  near(28, [315, -150], 1.5, [210, -370]),
  near(29, [245, -185], 1.7, [130, -370]),
  near(30, [315, -165], 1.6, [150, -370]),
  near(36, [60, 555], 1.7, [-70, 312]),
  near(37, [60, 365], 1.55, [-70, 294]),
  near(38, [60, 405], 1.45, [-70, 294]),
  near(39, [200, 340], 1.5, [50, 294]),
  near(40, [310, 330], 1.3, [130, 294]),
  near(41, [410, 425], 1.35, [330, 294]),
  near(50, [395, 110], 1.15, [310, 294]),
  near(51, [100, 155], 1.2, [-130, 294]),
  near(52, [120, 350], 1.1, [-150, 294]),
  near(53, [-80, 445], 1.45, [-210, 294]),
  near(54, [-160, 270], 1.55, [-295, 294]),
  near(55, [-55, 260], 1.65, [104, 294]),
  near(56, [-55, 365], 1.7, [104, 294]),
  near(57, [380, 315], 1.55, [270, 294]),
  near(58, [270, 170], 1.1, [530, 294]),
  near(59, [320, 215], 1.4, [510, 294]),
  near(60, [350, 480], 1.4, [530, 294]),
  near(61, [255, 385], 1.05, [530, 294]),
  near(62, [255, 450], 1.05, [530, 294]),
  near(63, [280, 290], 1.2, [510, 294]),
  near(64, [270, 305], 1.05, [530, 294]),
];

// ---- the building ----

/** The two storeys: where the back wall meets the floor, the floor's front edge, the ceiling. */
export const LOWER = { line: -80, front: -404, ceiling: 262 };
export const UPPER = { line: 395, front: 285, ceiling: 830 };
/** Its roof has a star on top, and is high enough for the currencies to lie before it. */
export const HOME = { left: -522, right: 618, wall: 34, roof: 130 };
export const PANEL = { width: 190, count: 6 };
const MIDDLE = (HOME.left + HOME.right) / 2;
/** Sky and garden reach this far from the origin to every side. */
export const EXTENT = { x: 1180, y: 1660 };

// ---- the pieces ----

/** The box that a piece fills on the screen; `foot` is its lower edge, where a standing piece touches the floor. */
interface Place {
  x: number;
  foot: number;
  width: number;
  height: number;
  /** Hangs on the wall or stands on another piece: it takes no perspective of its own from the floor. */
  lifted?: boolean;
}
export type PlaceName = keyof typeof PLACES;

const place = (x: number, foot: number, width: number, height: number): Place => ({ x, foot, width, height });
const lifted = (x: number, foot: number, width: number, height: number): Place => ({
  ...place(x, foot, width, height),
  lifted: true,
});

export const PLACES = {
  // the wardrobe
  window: lifted(172, -84, 176, 296),
  curtain: lifted(172, -92, 236, 330),
  stairs: place(470, -112, 210, 366),
  wardrobe: place(-354, -88, 200, 290),
  dressingTable: place(-194, -92, 136, 226),
  bagCase: place(-86, -86, 84, 226),
  displayCase: place(8, -86, 92, 256),
  shoeCase: place(-398, -206, 150, 122),
  flowers: place(-272, -190, 74, 124),
  sofa: place(-124, -218, 178, 112),
  carpet: lifted(40, -344, 330, 214),
  ornament: place(534, -226, 92, 158),
  table: place(312, -156, 84, 78),
  cosmetics: lifted(312, -92, 70, 50),
  mirror: lifted(327, 16, 70, 128),
  chair: place(214, -232, 84, 124),
  pot: place(382, -234, 76, 126),
  // the cinema
  screen: lifted(170, 556, 356, 214),
  spotlight: lifted(170, 776, 440, 56),
  poster: lifted(-78, 566, 100, 142),
  bench: place(170, 382, 214, 70),
  speaker1: place(42, 378, 54, 168),
  speaker2: place(310, 378, 54, 168),
  rockingChair: place(-164, 334, 122, 150),
  sideTable: place(-40, 352, 72, 74),
  recordPlayer: lifted(-40, 422, 78, 66),
  fridge: place(398, 374, 96, 182),
  sofa1: place(62, 296, 156, 100),
  sofa2: place(288, 296, 156, 100),
  teaTable: place(175, 304, 62, 56),
  projector: lifted(420, 664, 96, 110),
  // the old home
  oldSofa: place(-70, -214, 206, 138),
  oldLamp: lifted(70, 96, 92, 166),
  oldCarpet: lifted(70, -350, 300, 120),
  oldRack: place(264, -150, 150, 214),
  oldMirror: place(-74, -92, 104, 236),
  oldWardrobe: place(-268, -96, 226, 320),
  bathMirror: lifted(33, 560, 112, 142),
  washstand: place(33, 376, 124, 148),
  pipe: lifted(33, 376, 84, 150),
  toilet: place(150, 346, 96, 134),
  tub: place(300, 318, 236, 152),
  bathCase: place(446, 380, 104, 234),
} satisfies Record<string, Place>;

/** What each task shows or clears; some pieces come in pairs. */
const PIECES: Record<number, readonly string[]> = {
  4: ['oldSofa'],
  5: ['oldLamp'],
  6: ['oldCarpet'],
  7: ['oldRack'],
  8: ['oldMirror'],
  9: ['oldWardrobe'],
  10: ['window'],
  11: ['floorParent'],
  12: ['fur30Parent', 'fur31Parent'],
  16: ['wardrobe'],
  17: ['dressingTable'],
  18: ['shoeCase'],
  19: ['carpet'],
  20: ['displayCase'],
  21: ['flowers'],
  22: ['sofa'],
  23: ['bagCase'],
  24: ['ornament'],
  25: ['curtain'],
  26: ['table'],
  27: ['mirror'],
  28: ['cosmetics'],
  29: ['chair'],
  30: ['pot'],
  36: ['bathMirror'],
  37: ['washstand'],
  38: ['pipe'],
  39: ['toilet'],
  40: ['tub'],
  41: ['bathCase'],
  50: ['stairs'],
  51: ['secondFloorParent'],
  52: ['fur210Parent', 'fur211Parent'],
  53: ['poster'],
  54: ['rockingChair'],
  55: ['sideTable'],
  56: ['recordPlayer'],
  57: ['fridge'],
  58: ['sofa1', 'room6_fur31_2'],
  59: ['teaTable'],
  60: ['projector'],
  61: ['screen'],
  62: ['spotlight'],
  63: ['bench'],
  64: ['speaker1', 'room6_fur25_12'],
};

/** A piece's picture has its origin in the middle of its box, so that it grows and jumps evenly. */
const at = (name: PlaceName) => ({ x: PLACES[name].x, y: middleOf(PLACES[name]) });
const chosen = (name: PlaceName, furniture: number, more: Partial<RoomSprite> = {}): RoomSprite => ({
  name,
  options: `room6_fur${furniture}_#`,
  ...at(name),
  ...more,
});
const old = (name: PlaceName, picture: string, more: Partial<RoomSprite> = {}): RoomSprite => ({
  name,
  picture: `room6_old_${picture}`,
  ...at(name),
  ...more,
});

const wall = ({ line, ceiling }: { line: number; ceiling: number }, look: Look) =>
  panels(PANEL.count, PANEL.width, (line + ceiling) / 2, look, { left: HOME.left });
const floor = ({ line, front }: { line: number; front: number }, look: Look): RoomSprite[] => [
  { name: '1', ...look, x: MIDDLE, y: (line + front) / 2 },
];

/** Where she stands while the home around her changes: upstairs as soon as there is a cinema. */
export const DOWNSTAIRS = { x: 120, y: -47, scale: 0.3 };
export const UPSTAIRS = { x: 486, y: 490, scale: 0.28 };

/** The home as the player finds it; the list's order is the drawing order. */
export const ROOM: RoomSprite[] = [
  { name: 'night', picture: 'room6_night', x: 0, y: 0 },
  // floors, walls, and round them the house, cut open
  group('secondFloorParent', floor(UPPER, { options: 'room6_fur20_#' })),
  group('fur210Parent', wall(UPPER, { options: 'room6_fur21_#' })),
  group('fur211Parent', wall(UPPER, { options: 'room6_fur21_#_1' })),
  group('floorParent', floor(LOWER, { options: 'room6_fur2_#' })),
  group('fur30Parent', wall(LOWER, { options: 'room6_fur3_#' })),
  group('fur31Parent', wall(LOWER, { options: 'room6_fur3_#_1' })),
  { name: 'room6_fur211', picture: 'room6_fur211', x: -332, y: 648, active: false },
  { name: 'room6_fur212', picture: 'room6_fur212', x: -332, y: 648, active: false },
  { name: 'shell', picture: 'room6_shell', x: 0, y: 0 },
  // what covers them before the makeover; each storey's row of bulbs goes on with its own new wall
  group('hideFloor2', floor(UPPER, { picture: 'room6_old_tiles' })),
  group('hidewall2', [
    ...wall(UPPER, { picture: 'room6_old_bathWall' }),
    { name: 'marks', picture: 'room6_old_marks', x: 0, y: 0 },
    { name: 'dark', picture: 'room6_old_upperShell', x: 0, y: 0 },
  ]),
  group('oldFloor', floor(LOWER, { picture: 'room6_old_floor' })),
  group('hideWall', [
    ...wall(LOWER, { picture: 'room6_old_wall' }),
    { name: 'peel1', picture: 'room6_old_peel', x: -470, y: 160 },
    { name: 'peel2', picture: 'room6_old_peel', x: -176, y: 190, scale: 0.8, angle: 180 },
    { name: 'dark', picture: 'room6_old_lowerShell', x: 0, y: 0 },
  ]),
  { name: 'upperLight', picture: 'room6_upperLight', x: MIDDLE, y: (UPPER.front + UPPER.ceiling) / 2 },
  { name: 'lowerLight', picture: 'room6_lowerLight', x: MIDDLE, y: (LOWER.front + LOWER.ceiling) / 2 },
  // upstairs
  chosen('spotlight', 23),
  chosen('poster', 27),
  chosen('screen', 22),
  chosen('projector', 33),
  chosen('bench', 24, { children: [{ name: 'things', picture: 'room6_fur24_things', x: 0, y: 0, active: false }] }),
  chosen('speaker1', 25),
  chosen('speaker2', 25, { name: 'room6_fur25_12' }),
  chosen('fridge', 30),
  chosen('sideTable', 28),
  chosen('recordPlayer', 29),
  chosen('rockingChair', 26),
  chosen('sofa1', 31),
  chosen('sofa2', 31, { name: 'room6_fur31_2' }),
  // between the seats, where both can reach it
  chosen('teaTable', 32, { scale: 1.35 }),
  old('pipe', 'pipe', { children: [{ name: 'part', picture: 'room6_old_leak', x: 0, y: 0, opacity: 0 }] }),
  old('bathMirror', 'bathMirror'),
  old('washstand', 'washstand'),
  old('bathCase', 'bathCase'),
  old('toilet', 'toilet'),
  old('tub', 'tub'),
  // downstairs
  chosen('window', 4, { picture: 'room6_old_window' }),
  chosen('curtain', 13),
  chosen('stairs', 1, { picture: 'room6_old_stairs' }),
  chosen('mirror', 16),
  chosen('wardrobe', 6),
  chosen('dressingTable', 5),
  chosen('bagCase', 9),
  chosen('displayCase', 10),
  chosen('carpet', 8),
  chosen('table', 15),
  chosen('cosmetics', 17),
  chosen('ornament', 14),
  chosen('flowers', 11),
  chosen('shoeCase', 7),
  chosen('sofa', 12),
  chosen('pot', 19),
  chosen('chair', 18),
  old('oldMirror', 'mirror'),
  old('oldWardrobe', 'wardrobe'),
  old('oldLamp', 'lamp'),
  old('oldRack', 'rack'),
  old('oldCarpet', 'carpet'),
  old('oldSofa', 'sofa'),
  // for the final show
  { name: 'dusk', picture: 'room6_dusk', x: 0, y: LOWER.front - 40 + 2000, scale: 20, opacity: 0 },
  {
    name: 'runway',
    x: 0,
    y: 0,
    opacity: 0,
    children: [
      { name: 'threshold', picture: 'room6_threshold', x: 0, y: 0 },
      { name: 'audience', picture: 'room6_audience', x: 0, y: 0 },
    ],
  },
  // Her origin is the chest, 690 above the ground at scale 1.
  {
    name: 'person',
    ...DOWNSTAIRS,
    children: [{ name: 'spotlight', picture: 'room6_spotlight', x: 0, y: -688, opacity: 0 }],
  },
  { name: 'gj1', picture: 'room6_wrench', x: PLACES.pipe.x + 70, y: middleOf(PLACES.pipe) - 40, active: false },
];

/** The twelve things that taps clear away, in the order of their tasks. */
export const JUNK: PlaceName[] = [
  'oldSofa',
  'oldLamp',
  'oldCarpet',
  'oldRack',
  'oldMirror',
  'oldWardrobe',
  'bathMirror',
  'washstand',
  'pipe',
  'toilet',
  'tub',
  'bathCase',
];

export const PLAN: Plan = {
  pieces: PIECES,
  sights: SIGHTS,
  // upstairs, and downstairs so low that the street fills nothing
  rests: [
    { tasks: [...range(36, 41), ...range(51, 65)], x: -170, y: -400 },
    { x: 0, y: -120 },
  ],
  drag: { minScale: 0.8, maxScale: 1.25, baseScale: -0.3 },
  reach: { left: EXTENT.x, right: EXTENT.x, above: EXTENT.y, below: EXTENT.y },
  walls: { left: HOME.wall - HOME.left, right: HOME.right + HOME.wall, above: UPPER.ceiling + HOME.roof },
};
