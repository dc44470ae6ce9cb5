/**
 * Where everything stands in the florist's house. Origin in the scene's middle, y up, design units at scale 1.
 * Pure data, as in chapter 1. The house is open towards the street: the workshop on the left and in the middle, the
 * shop half a storey lower on the right, the terrace on the shop's roof, her bedroom on top. So every task's camera
 * finds its piece in the free part of the screen.
 */

import { broomAt, byTask, group, type Look, near, OVERLAP, type Plan, panels, type RoomSprite } from '../room/layout';

/** A place: `foot` is where the piece stands, or the lower end of what hangs. Width and height are what it may fill. */
interface Place {
  /** The task that fills it. */
  task: number;
  /** The number in its pictures' names. */
  furniture: number;
  x: number;
  foot: number;
  width: number;
  height: number;
}
const place = (task: number, furniture: number, x: number, foot: number, width: number, height: number): Place => ({
  task,
  furniture,
  x,
  foot,
  width,
  height,
});

/** The rooms: left and right wall, the floor's front edge, the line where it meets the wall, the ceiling. */
export const LEVELS = {
  bedroom: { left: -330, right: 290, front: 110, back: 235, ceiling: 560 },
  workshop: { left: -660, right: 290, front: -455, back: -245, ceiling: 85 },
  terrace: { left: 290, right: 690, front: -180, back: -110, ceiling: -110 },
  shop: { left: 290, right: 690, front: -520, back: -430, ceiling: -205 },
  /** Planks on the pavement before the shop; before the makeover there are none. */
  deck: { left: 90, right: 690, front: -700, back: -520, ceiling: -520 },
};
/** The middle of the opening in the bedroom's floor through which the stairs come up. */
export const WELL = { x: 218, y: 172 };
/** How far the scene reaches from the origin: no screen shape, pan or zoom shows more. */
export const EXTENT = { x: 1130, above: 1640, below: 1640 };

/** The ground of the street: equal tiles side by side. */
export const STREET_TILE = { width: 226 };

export const PLACES = {
  // ---- bedroom ----
  window: place(86, 44, 165, 305, 150, 190),
  vine: place(92, 48, -58, 345, 280, 170),
  pothos: place(98, 56, -262, 400, 95, 155),
  hanger: place(95, 53, -288, 165, 78, 215),
  rug: place(97, 55, -75, 112, 300, 56),
  bed: place(87, 45, -75, 150, 220, 190),
  pillow: place(89, 47, -75, 246, 190, 62),
  bedding: place(88, 46, -75, 150, 220, 96),
  bedside: place(91, 52, 75, 168, 64, 62),
  bedsideFlower: place(90, 51, 75, 228, 70, 82),
  daisies: place(93, 49, 165, 312, 110, 52),
  eustoma: place(96, 54, -215, 140, 66, 130),
  hyacinths: place(94, 50, 118, 116, 54, 74),
  bedroomRail: place(99, 57, 214, 110, 146, 62),
  // ---- terrace ----
  planters: place(81, 42, 436, -112, 128, 105),
  washstand: place(79, 40, 538, -132, 116, 168),
  steps: place(82, 43, 358, -160, 114, 96),
  terraceRug: place(80, 41, 430, -176, 130, 42),
  // ---- workshop, from the wall to the street ----
  flowerWall: place(77, 38, 10, -251, 236, 240),
  stairs: place(17, 3, 218, -318, 136, 490),
  windowScene: place(56, 29, -470, -70, 84, 108),
  ironRack: place(54, 27, -386, -262, 104, 190),
  gypsophila: place(58, 31, -386, -74, 92, 84),
  corner: place(49, 22, -476, -268, 78, 130),
  woodRack: place(50, 23, -281, -264, 104, 182),
  succulents: place(51, 24, -281, -172, 92, 44),
  baskets: place(55, 28, -281, -60, 112, 145),
  driedFlowers: place(101, 59, -165, -38, 108, 123),
  chandelier: place(57, 30, 10, 2, 150, 83),
  sunnyCorner: place(102, 60, -594, -330, 110, 190),
  flowerTable: place(74, 35, -150, -300, 166, 84),
  hydrangeas: place(75, 36, -192, -218, 80, 88),
  lavender: place(76, 37, -112, -218, 70, 100),
  bigPot: place(73, 34, 112, -288, 84, 190),
  carpet: place(72, 33, 10, -392, 240, 92),
  chair: place(52, 25, -258, -346, 74, 108),
  sculpture: place(53, 26, -386, -408, 108, 132),
  sunflowers: place(46, 19, -530, -432, 82, 140),
  rocks: place(48, 21, -178, -404, 112, 76),
  meadow: place(47, 20, -66, -424, 104, 60),
  tulips: place(45, 18, 112, -410, 72, 104),
  orchid: place(100, 58, 232, -414, 76, 128),
  fence: place(59, 32, -330, -464, 620, 48),
  // ---- shop and pavement ----
  showcase: place(38, 11, 594, -506, 128, 276),
  counter: place(41, 14, 428, -502, 212, 94),
  computer: place(42, 15, 360, -414, 62, 56),
  ornament: place(40, 13, 430, -414, 64, 92),
  roses: place(39, 12, 498, -414, 68, 82),
  lilies: place(44, 17, 128, -602, 74, 142),
  armchair: place(33, 6, 222, -622, 112, 120),
  roundTable: place(34, 7, 330, -628, 90, 66),
  tableFlower: place(35, 8, 330, -566, 62, 62),
  doorPlants: place(36, 9, 536, -622, 92, 108),
  pot: place(43, 16, 430, -624, 80, 102),
  rail: place(32, 5, 390, -692, 600, 58),
  railFlowers: place(37, 10, 390, -676, 300, 54),
} satisfies Record<string, Place>;
export type PlaceName = keyof typeof PLACES;

/** What the camera shows for the home's tasks. */
const SIGHTS = [
  near(7, [-5, -255], 1.25, [90, -670]),
  near(8, [-145, -120], 1.35, [0, -405]),
  near(9, [75, -165], 1.5, [-40, -405]),
  near(10, [-385, -255], 1.3, [-560, -405]),
  near(11, [195, 5], 1.2, [240, 114]),
  near(17, [200, -100], 1.25, [340, -172]),
  near(18, [395, -545], 1.2, [150, -612]),
  near(19, [-175, -330], 1.1),
  near(20, [-20, 50], 1.05, [-300, 114]),
  near(32, [435, -585], 1.15, [225, -612]),
  near(33, [285, -570], 1.85, [410, -612]),
  near(34, [335, -570], 1.85, [430, -612]),
  near(35, [335, -505], 1.85, [410, -600]),
  near(36, [505, -570], 1.85, [450, -612]),
  near(37, [390, -545], 1.6, [430, -612]),
  near(38, [535, -415], 1.45, [450, -612]),
  near(39, [440, -465], 1.7, [272, -614]),
  near(40, [440, -465], 1.7, [272, -614]),
  near(41, [440, -475], 1.45, [272, -614]),
  near(42, [435, -465], 1.65, [272, -614]),
  near(43, [500, -570], 1.75, [625, -612]),
  near(44, [140, -560], 1.85, [40, -700]),
  near(45, [90, -400], 1.85, [38, -405]),
  near(46, [-530, -375], 1.75, [-440, -405]),
  near(47, [-40, -410], 1.85, [-150, -405]),
  near(48, [-170, -395], 1.85, [-280, -405]),
  near(49, [-475, -215], 1.8, [-380, -385]),
  near(50, [-295, -195], 1.7, [-380, -385]),
  near(51, [-310, -210], 1.85, [-380, -385]),
  near(52, [-300, -310], 1.75, [-380, -405]),
  near(53, [-320, -340], 1.75, [-190, -326]),
  near(54, [-445, -210], 1.65, [-612, -345]),
  near(55, [-280, -90], 1.6, [-180, -300]),
  near(56, [-450, -130], 1.6, [-612, -330]),
  near(57, [10, -70], 1.6, [-62, -312]),
  near(58, [-445, -150], 1.6, [-612, -345]),
  near(59, [-265, -460], 1.05),
  near(72, [35, -385], 1.4),
  near(73, [115, -200], 1.7),
  near(74, [-125, -265], 1.6),
  near(75, [-135, -180], 1.65),
  near(76, [-100, -225], 1.85),
  near(77, [10, -150], 1.5, [10, -328]),
  near(78, [420, -315], 1.3, [340, -172]),
  near(79, [510, -210], 1.6, [420, -172]),
  near(80, [430, -245], 1.7, [340, -172]),
  near(81, [445, -295], 1.25, [340, -172]),
  near(82, [385, -195], 1.85, [448, -172]),
  near(83, [65, 130], 1.35, [-80, 128]),
  near(84, [-80, 150], 1.2, [80, 114]),
  near(85, [-20, 35], 1.1, [-280, 114]),
  near(86, [165, 260], 1.5, [40, 114]),
  near(87, [-40, 80], 1.35, [-240, 114]),
  near(88, [-55, 50], 1.45, [-240, 114]),
  near(89, [-55, 110], 1.5, [-240, 114]),
  near(90, [-35, 110], 1.4, [-240, 114]),
  near(91, [-50, 65], 1.4, [-240, 114]),
  near(92, [-60, 240], 1.3, [-260, 114]),
  near(93, [150, 215], 1.85, [70, 118]),
  near(94, [90, 80], 1.85, [34, 114]),
  near(95, [-235, 130], 1.7, [-205, 114]),
  near(96, [-180, 95], 1.65, [-300, 114]),
  near(97, [-70, 55], 1.4, [-280, 114]),
  near(98, [-210, 260], 1.75, [-138, 118]),
  near(99, [172, 80], 1.7, [48, 114]),
  near(100, [195, -405], 1.5, [20, -385]),
  near(101, [-150, -60], 1.6, [-60, -300]),
  near(102, [-452, -255], 1.75, [-316, -405]),
];

/** What the makeover takes away, by its task. */
export const JUNK = {
  heap: { task: 7, x: -20, foot: -420, width: 250, height: 120 },
  oldTable: { task: 8, x: -175, foot: -320, width: 210, height: 150 },
  oldPlants: { task: 9, x: 95, foot: -345, width: 150, height: 190 },
  oldBoxes: { task: 10, x: -395, foot: -400, width: 230, height: 200 },
  oldStairs: { task: 11, x: 190, foot: -318, width: 170, height: 490 },
  upstairsHeap: { task: 83, x: 75, foot: 122, width: 210, height: 110 },
  oldBed: { task: 84, x: -120, foot: 140, width: 250, height: 170 },
};
export type JunkName = keyof typeof JUNK;

/** The first rubbish lies in four heaps, seen from its middle, and ends in the dustpan beside them. */
export const HEAPS = [
  { name: 'room7_heap2', x: 10, y: -12 },
  { name: 'room7_heap1', x: -72, y: -30 },
  { name: 'room7_heap3', x: 84, y: -34 },
  { name: 'room7_heap4', x: 8, y: -58 },
];
const SWEPT = { x: 190, y: -40 };

/** A piece's node lies in the piece's middle: there it jumps, and there the sparks fly. */
const piece = (name: PlaceName): RoomSprite => {
  const { furniture, x, foot, height: h } = PLACES[name];
  return { name, options: `room7_fur${furniture}_#`, x, y: foot + h / 2 };
};
const junk = (name: JunkName): RoomSprite => {
  const { x, foot, height: h } = JUNK[name];
  return { name, picture: `room7_${name}`, x, y: foot + h / 2 };
};

// ---- floors and walls: equal parts side by side ----

export const PART = {
  workshopWall: { width: 190, height: 330 },
  bedroomWall: { width: 155, height: 325 },
  workshopFloor: { width: 950, height: 210 },
  shopFloor: { width: 600, height: 270 },
  oldShopFloor: { width: 400, height: 90 },
  terraceFloor: { width: 416, height: 70 },
  bedroomFloor: { width: 620, height: 125 },
};
const row = (part: keyof typeof PART, left: number, foot: number, count: number, look: Look, first = 1) =>
  panels(count, PART[part].width, foot + PART[part].height / 2, look, { left, first });
const { bedroom, workshop, terrace, shop, deck } = LEVELS;

// ---- tasks that dress several sprites at once ----

const plantersAt = (x: number, name: string): RoomSprite => ({
  name,
  options: 'room7_fur42_#',
  x,
  y: PLACES.planters.foot,
});
/** Panels side by side, drawn around the middle of their foot. */
const railPanels = (name: PlaceName, count: number, options: string): RoomSprite[] => {
  const { x, foot, width: w } = PLACES[name];
  return Array.from({ length: count }, (_, i) => ({
    name: `${i + 1}`,
    options,
    x: x + ((i + 0.5) / count - 0.5) * w,
    y: foot,
    scale: OVERLAP,
  }));
};
const ends = (name: PlaceName) => [-1, 1].map((side) => PLACES[name].x + (side * PLACES[name].width) / 2);
const deckRail = (): RoomSprite[] => {
  const [left, right] = ends('rail');
  const y = PLACES.rail.foot;
  return [
    group('fur5Parent', railPanels('rail', 4, 'room7_fur5_#')),
    { name: 'fur5other', options: 'room7_fur5_#_2', x: right, y },
    group('fur51Parent', [{ name: '1', options: 'room7_fur5_#_1', x: left, y }]),
  ];
};
const stairwellRail = (): RoomSprite[] => {
  const { x, foot, height: h } = PLACES.bedroomRail;
  const [left, right] = ends('bedroomRail').map((end) => end - x);
  const parts = railPanels('bedroomRail', 4, 'room7_fur57_#').map((part) => ({ ...part, x: part.x - x, y: 0 }));
  return [
    {
      name: 'fur57Other',
      options: 'room7_fur57_#_3',
      x,
      y: foot,
      children: [
        { name: '1', options: 'room7_fur57_#_1', x: left + 4, y: 0 },
        { name: '2', options: 'room7_fur57_#_2', x: right - 4, y: 0 },
        group('3', parts),
      ],
    },
    { name: 'fur574', options: 'room7_fur57_#_4', x: x - 24, y: foot + h - 10 },
  ];
};

// ---- what no task changes ----

const still = (name: string, x = 0, y = 0, scale = 1): RoomSprite => ({ name, picture: `room7_${name}`, x, y, scale });
/** Stone slabs would look like a wall if their joints didn't run together behind the house. */
const ground = (name: string, growth = 0): RoomSprite =>
  group(
    name,
    Array.from({ length: (EXTENT.x * 2) / STREET_TILE.width }, (_, i) => {
      const x = -EXTENT.x + (i + 0.5) * STREET_TILE.width;
      const lying = growth ? { column: x / STREET_TILE.width, growth } : undefined;
      return { name: `${i + 1}`, picture: `room7_${name}`, x, y: 0, scale: OVERLAP, ...(lying && { lying }) };
    }),
  );
const STREET_PARTS = [
  ...[
    'sky',
    'cloud',
    'skyline',
    'neighbour1',
    'neighbour2',
    'neighbour3',
    'neighbour4',
    'plumtree',
    'pavement',
    'cobbles',
  ],
  ...['park', 'mirrors', 'puddle', 'petals', 'tram', 'lamp', 'stop', 'letterbox', 'bike', 'cat'],
] as const;
export type StreetPart = (typeof STREET_PARTS)[number];
const view: RoomSprite[] = [
  still('sky'),
  still('cloud', -720, 620, 1.5),
  still('cloud', 560, 780, 1.3),
  still('cloud', 840, 430, 0.95),
  still('cloud', -430, 1040, 1.2),
  still('cloud', 200, 1180, 1.6),
  still('skyline', 560, -130),
  still('neighbour1'),
  still('neighbour2'),
  still('neighbour3'),
  still('neighbour4'),
  ground('pavement', 1.3),
  still('plumtree'),
  ground('cobbles'),
  ground('park'),
  still('mirrors'),
  still('puddle', -400, -800, 0.8),
  still('puddle', 250, -946),
  still('puddle', 760, -800, 0.7),
  still('petals', -480, -650),
  still('petals', 120, -820, 1.1),
  still('petals', 850, -640),
  still('tram', -650, -1010),
];
/** Carries what the player chooses before its furniture. */
const standIn = (name: string, { x, foot }: Place): RoomSprite => ({ ...still(name, x, foot), opacity: 0 });
/** They stand before the house. */
const kerbside: RoomSprite[] = [
  still('lamp', -800, -650),
  still('stop', -392, -680),
  still('letterbox', -214, -676),
  still('cat', -130, -692),
  still('lamp', 960, -690),
  still('bike', -960, -690),
];

/** The middle of the party in the street, before the shop and its name: what stands on its deck is seen between heads. */
export const PARTY = 485;
/**
 * Who comes to the shop's birthday, from the party's middle, and leaves her the first place in it. All faces are seen, also
 * Anan's when she bows. Their pictures are called only then.
 */
export const GUESTS = {
  wanqing: { x: -205, foot: -862 },
  anan: { x: -103, foot: -842 },
  qinghe: { x: 0, foot: -862 },
  zhixia: { x: 103, foot: -862 },
  jingming: { x: 205, foot: -862 },
  kevin: { x: -208, foot: -962 },
  mia: { x: -106, foot: -968 },
  ruohan: { x: 208, foot: -962 },
  susan: { x: 106, foot: -968 },
};
export type GuestName = keyof typeof GUESTS;
export const GUEST_SIZE = 0.33;

/** From the back to the front. */
const HOUSE_PARTS = [
  ...['glassroof', 'roof', 'wall1', 'wall2', 'wall3', 'wall4', 'wall5', 'plinth', 'bed1', 'bed2', 'bed3', 'bed4'],
  ...['bed5', 'storey1', 'storey2', 'storey3', 'rail', 'door'],
] as const;
export type HousePart = (typeof HOUSE_PARTS)[number];

/** Dead ivy, a patched roof, shutters: all that leaves with the old colour of the walls. */
const TIRED_PARTS = ['roof', 'ivy', 'beds', 'bedroom', 'workshop', 'shutter'] as const;
export type TiredPart = (typeof TIRED_PARTS)[number];

/** The house as a new player finds it. The list's order is the drawing order. */
export const ROOM: RoomSprite[] = [
  group('view', view),
  group(
    'building',
    HOUSE_PARTS.map((name) => still(name)),
  ),
  // what the first choice of wall or floor covers
  group('oldWalls', [
    ...row('workshopWall', workshop.left, workshop.back, 5, { picture: 'room7_old_wall1' }),
    { name: '6', picture: 'room7_old_wall2', x: (shop.left + shop.right) / 2, y: (shop.back + shop.ceiling) / 2 },
    ...row('bedroomWall', bedroom.left, bedroom.back, 4, { picture: 'room7_old_wall3' }, 7),
  ]),
  group('oldFloor', row('workshopFloor', workshop.left, workshop.front, 1, { picture: 'room7_old_floor1' }, 3)),
  group('oldPlanks', [
    ...row('oldShopFloor', shop.left, shop.front, 1, { picture: 'room7_old_floor2' }),
    { name: 'deck', picture: 'room7_old_deck', x: (deck.left + deck.right) / 2, y: (deck.front + deck.back) / 2 },
  ]),
  group('oldTerrace', row('terraceFloor', terrace.left, terrace.front, 1, { picture: 'room7_old_floor3' })),
  group('oldUpperFloor', row('bedroomFloor', bedroom.left, bedroom.front, 1, { picture: 'room7_old_floor4' }, 2)),
  // walls
  group('fur40Parent', row('workshopWall', workshop.left, workshop.back, 5, { options: 'room7_fur4_#' })),
  { name: 'fur401', options: 'room7_fur4_#_1', x: (shop.left + shop.right) / 2, y: (shop.back + shop.ceiling) / 2 },
  group('firstWall', row('bedroomWall', bedroom.left, bedroom.back, 2, { options: 'room7_fur4_#_2' })),
  group('secondwall', row('bedroomWall', bedroom.left + 310, bedroom.back, 2, { options: 'room7_fur4_#_2' })),
  // the closed shop's shutter hides it
  still('light_shop'),
  group(
    'walltrash',
    TIRED_PARTS.map((name) => still(`tired_${name}`)),
  ),
  group('kerbside', kerbside),
  { name: 'room7_trash1', picture: 'room7_trash1', x: -110, y: -60 },
  // floors
  group('fur10Parent', row('workshopFloor', workshop.left, workshop.front, 1, { options: 'room7_fur1_#' }, 3)),
  group('fur20Parent', row('shopFloor', deck.left, deck.front, 1, { options: 'room7_fur2_#' })),
  { name: 'floortrash', picture: 'room7_floortrash', x: -250, y: -350 },
  { name: 'room7_trash5', picture: 'room7_trash5', x: -560, y: -350 },
  group('fur102Parent', row('bedroomFloor', bedroom.left, bedroom.front, 1, { options: 'room7_fur1_#_2' }, 2)),
  { name: 'fur101', options: 'room7_fur1_#_1', ...WELL },
  group('fur39Parent', row('terraceFloor', terrace.left, terrace.front, 1, { options: 'room7_fur39_#' })),
  group('roomLights', [still('light_bedroom'), still('light_workshop')]),
  // bedroom
  piece('window'),
  piece('vine'),
  piece('pothos'),
  piece('rug'),
  piece('hanger'),
  piece('bed'),
  piece('pillow'),
  piece('bedding'),
  piece('daisies'),
  standIn('stool', PLACES.bedside),
  piece('bedside'),
  piece('bedsideFlower'),
  piece('eustoma'),
  piece('hyacinths'),
  junk('oldBed'),
  junk('upstairsHeap'),
  // terrace
  group('fur42Parent', [plantersAt(396, '1'), plantersAt(458, '2')]),
  group('fur42Other', [plantersAt(620, '1'), plantersAt(676, '2')]),
  piece('washstand'),
  piece('terraceRug'),
  piece('steps'),
  // workshop
  piece('windowScene'),
  piece('flowerWall'),
  piece('stairs'),
  ...stairwellRail(),
  piece('ironRack'),
  piece('gypsophila'),
  piece('corner'),
  piece('woodRack'),
  piece('succulents'),
  piece('baskets'),
  piece('driedFlowers'),
  piece('chandelier'),
  piece('flowerTable'),
  piece('hydrangeas'),
  piece('lavender'),
  piece('bigPot'),
  piece('carpet'),
  junk('oldStairs'),
  junk('oldTable'),
  piece('sunnyCorner'),
  piece('chair'),
  piece('sculpture'),
  piece('sunflowers'),
  piece('rocks'),
  piece('tulips'),
  piece('orchid'),
  piece('meadow'),
  junk('oldPlants'),
  junk('oldBoxes'),
  {
    name: 'heap',
    x: JUNK.heap.x,
    y: JUNK.heap.foot + JUNK.heap.height / 2,
    children: [
      ...HEAPS.map((heap) => ({ ...heap, picture: heap.name })),
      // where the dustpan with all of it vanishes
      { name: 'swept', ...SWEPT },
    ],
  },
  piece('fence'),
  // shop and pavement
  standIn('crates', PLACES.counter),
  piece('showcase'),
  piece('counter'),
  piece('computer'),
  piece('ornament'),
  piece('roses'),
  piece('lilies'),
  piece('doorPlants'),
  piece('armchair'),
  piece('roundTable'),
  piece('tableFlower'),
  piece('pot'),
  ...deckRail(),
  piece('railFlowers'),
  group(
    'guests',
    (Object.keys(GUESTS) as GuestName[]).map((name) => ({
      name,
      x: PARTY + GUESTS[name].x,
      y: GUESTS[name].foot,
      active: false,
    })),
  ),
  // Nothing stands before her, so that the final show's stage lies over all of the house.
  // Her origin is the chest, 690 above the ground at scale 1.
  {
    name: 'person',
    x: 10,
    y: -140,
    scale: 0.25,
  },
];

ROOM.push(broomAt(JUNK.heap.x, JUNK.heap.foot + JUNK.heap.height / 2, 'room7_'));

const { rail: _rail, bedroomRail: _bedroomRail, planters: _planters, ...WHOLE } = PLACES;

export const PLAN: Plan = {
  pieces: {
    ...byTask({ ...WHOLE, ...JUNK }),
    // what is put together from several sprites, the largest first
    18: ['fur20Parent'],
    19: ['fur10Parent'],
    20: ['fur40Parent', 'fur401', 'firstWall', 'secondwall'],
    32: ['fur5Parent', 'fur5other', 'fur51Parent'],
    78: ['fur39Parent'],
    81: ['fur42Parent', 'fur42Other'],
    85: ['fur102Parent', 'fur101'],
    99: ['fur57Other', 'fur574'],
  },
  sights: SIGHTS,
  drag: { minScale: 0.8, maxScale: 1.25, baseScale: -0.26 },
  reach: { left: EXTENT.x, right: EXTENT.x, above: EXTENT.above, below: EXTENT.below },
};
