/** The florist's house as pictures, and as one drawing. */

import { at, type Box, DENSITY } from '../kit';
import type { Style } from '../room/form';
import type { Home } from '../room/home';
import { around, picture } from '../room/pictures';
import { ground } from '../room/pottedPlants';
import * as apothecaryBedroom from './home/apothecaryBedroom';
import * as apothecaryGarden from './home/apothecaryGarden';
import * as apothecaryShop from './home/apothecaryShop';
import * as apothecaryTerrace from './home/apothecaryTerrace';
import * as apothecaryWorkshop from './home/apothecaryWorkshop';
import * as bedroom from './home/bedroom';
import * as junk from './home/before';
import * as fairyTaleBedroom from './home/fairyTaleBedroom';
import * as fairyTaleGarden from './home/fairyTaleGarden';
import * as fairyTaleShop from './home/fairyTaleShop';
import * as fairyTaleTerrace from './home/fairyTaleTerrace';
import * as fairyTaleWorkshop from './home/fairyTaleWorkshop';
import * as garden from './home/garden';
import { laughter, TEAMS } from './home/guests';
import * as shell from './home/house';
import * as rails from './home/rails';
import * as shop from './home/shop';
import { stairEnds, stairwell, throughFloor } from './home/stairwell';
import { STREET } from './home/street';
import * as terrace from './home/terrace';
import { HOME_THEMES } from './home/themes';
import * as workshop from './home/workshop';
import {
  HEAPS,
  JUNK,
  type JunkName,
  LEVELS,
  PART,
  PLACES,
  type PlaceName,
  ROOM,
  type StreetPart,
  WELL,
} from './roomLayout';

/** These are put together from several sprites. */
type InParts = 'rail' | 'bedroomRail' | 'planters';
/** What the stairs climb, as seen from the street. */
const STOREY = LEVELS.bedroom.front - PLACES.stairs.foot;
/** Each piece in the styles 1 to 3. A drawing stands on 0,0. */
export type Drawing = () => string;
export const DRAWINGS: Record<Exclude<PlaceName, InParts>, Drawing[]> = {
  window: [bedroom.leafWindow, apothecaryBedroom.latticeWindow, fairyTaleBedroom.acornWindow],
  vine: [bedroom.flowerVine, apothecaryBedroom.plumBranch, fairyTaleBedroom.berryBunting],
  pothos: [bedroom.pothos, apothecaryBedroom.pearlBowl, fairyTaleBedroom.hangingCup],
  hanger: [bedroom.hanger, apothecaryBedroom.robeStand, fairyTaleBedroom.coatTree],
  rug: [bedroom.braidedRug, apothecaryBedroom.cloudRug, fairyTaleBedroom.leafRug],
  bed: [bedroom.bedFrame, apothecaryBedroom.moonBed, fairyTaleBedroom.nestBed],
  pillow: [bedroom.leafPillows, apothecaryBedroom.moonPillows, fairyTaleBedroom.berryPillows],
  bedding: [bedroom.meadowQuilt, apothecaryBedroom.waveQuilt, fairyTaleBedroom.patchQuilt],
  bedside: [bedroom.bedsideStool, apothecaryBedroom.letterChest, fairyTaleBedroom.hiveTable],
  bedsideFlower: [bedroom.bedsideFlower, apothecaryBedroom.nightCamellia, fairyTaleBedroom.nightTeapot],
  daisies: [bedroom.daisyBox, apothecaryBedroom.daisyCups, fairyTaleBedroom.daisyLog],
  eustoma: [bedroom.eustoma, apothecaryBedroom.gourdEustoma, fairyTaleBedroom.rainBoot],
  hyacinths: [bedroom.hyacinths, apothecaryBedroom.bulbGlasses, fairyTaleBedroom.acornHyacinths],
  washstand: [terrace.brickBasin, apothecaryTerrace.porcelainBasin, fairyTaleTerrace.giantCan],
  steps: [terrace.flowerSteps, apothecaryTerrace.drawerSteps, fairyTaleTerrace.stumpSteps],
  terraceRug: [terrace.terraceRug, apothecaryTerrace.fanMat, fairyTaleTerrace.berryMat],
  flowerWall: [workshop.roseArch, apothecaryWorkshop.moonGate, fairyTaleWorkshop.hollowOak],
  stairs: [workshop.spiralStairs, apothecaryWorkshop.drawerStairs, fairyTaleWorkshop.toadstoolStairs].map(
    (draw, i) => () => throughFloor(PLACES.stairs, draw(STOREY), stairEnds[i]()),
  ),
  windowScene: [workshop.windowScene, apothecaryWorkshop.moonShelf, fairyTaleWorkshop.wrenHouse],
  ironRack: [workshop.ironRack, apothecaryWorkshop.curioShelf, fairyTaleWorkshop.crateTower],
  gypsophila: [workshop.gypsophila, apothecaryWorkshop.teaCloud, fairyTaleWorkshop.mugCloud],
  corner: [workshop.cornerFlowers, apothecaryWorkshop.cornerStand, fairyTaleWorkshop.churnDelphinium],
  woodRack: [workshop.woodRack, apothecaryWorkshop.moonLadder, fairyTaleWorkshop.seedlingHouse],
  succulents: [workshop.succulents, apothecaryWorkshop.teaBowlSucculents, fairyTaleWorkshop.snails],
  baskets: [workshop.hangingBaskets, apothecaryWorkshop.bowlTower, fairyTaleWorkshop.umbrellas],
  driedFlowers: [workshop.driedFlowers, apothecaryWorkshop.dryingSieve, fairyTaleWorkshop.orangeWreath],
  chandelier: [workshop.chandelier, apothecaryWorkshop.gourdLamps, fairyTaleWorkshop.toadstoolLamps],
  sunnyCorner: [garden.birdBath, apothecaryGarden.pineAndFish, fairyTaleGarden.windmill],
  flowerTable: [workshop.flowerTable, apothecaryWorkshop.scholarTable, fairyTaleWorkshop.picnicTable],
  hydrangeas: [workshop.hydrangeaBowl, apothecaryWorkshop.hydrangeaTureen, fairyTaleWorkshop.jamPan],
  lavender: [workshop.lavenderBasket, apothecaryWorkshop.brushPots, fairyTaleWorkshop.honeyPot],
  bigPot: [garden.fiddleTree, apothecaryGarden.bambooPot, fairyTaleGarden.beanstalk],
  carpet: [garden.petalRug, apothecaryGarden.plumCarpet, fairyTaleGarden.mossCarpet],
  chair: [garden.gardenChair, apothecaryGarden.moonChair, fairyTaleGarden.toadChair],
  sculpture: [garden.topiaryHare, apothecaryGarden.elephant, fairyTaleGarden.hedgehog],
  sunflowers: [garden.sunflowers, apothecaryGarden.riceWineSunflowers, fairyTaleGarden.churnSunflowers],
  rocks: [garden.stoneGarden, apothecaryGarden.tinyMountains, fairyTaleGarden.toadstoolVillage],
  meadow: [garden.meadow, apothecaryGarden.lotusBowl, fairyTaleGarden.strawberryBed],
  tulips: [garden.tulips, apothecaryGarden.tulipTower, fairyTaleGarden.tulipTeapot],
  orchid: [garden.orchid, apothecaryGarden.grassOrchid, fairyTaleGarden.orchidBell],
  fence: [garden.picketFence, apothecaryGarden.bambooFence, fairyTaleGarden.willowFence].map(
    (draw) => () => draw(PLACES.fence.width),
  ),
  showcase: [shop.birdcage, apothecaryShop.moonCabinet, fairyTaleShop.jamJar],
  counter: [shop.greenCounter, apothecaryShop.seedCounter, fairyTaleShop.logCounter],
  computer: [shop.till, apothecaryShop.abacusTill, fairyTaleShop.berryTill],
  ornament: [shop.bouquet, apothecaryShop.hatBox, fairyTaleShop.cakeTin],
  roses: [shop.roseVase, apothecaryShop.moonFlask, fairyTaleShop.roseJam],
  lilies: [shop.lilies, apothecaryShop.beakerLilies, fairyTaleShop.canLilies],
  armchair: [shop.leafChair, apothecaryShop.scholarChair, fairyTaleShop.berryChair],
  roundTable: [shop.bistroTable, apothecaryShop.drumTable, fairyTaleShop.stumpTable],
  tableFlower: [shop.teaFlower, apothecaryShop.lidBowl, fairyTaleShop.cupcake],
  doorPlants: [shop.doorTrees, apothecaryShop.doorPine, fairyTaleShop.appleDoor],
  pot: [shop.kumquat, apothecaryShop.cascadePlum, fairyTaleShop.berryTower],
  railFlowers: [shop.railBoxes, apothecaryShop.railBowls, fairyTaleShop.logBoxes],
};

/** What a room is remembered by is larger than its neighbours. */
const GRAND: Partial<Record<PlaceName, number>> = {
  flowerWall: 1.08,
  carpet: 1.2,
  bigPot: 1.12,
  sculpture: 1.22,
  bed: 1.14,
  pillow: 1.14,
  bedding: 1.14,
  rug: 1.08,
  armchair: 1.14,
  counter: 1.04,
  steps: 1.3,
};

/** Flowers, leaves and shadows reach further than their place; the build trims what stays empty. */
const ROOM_AROUND = 150;
/** Pieces that fill more than this are drawn less finely. */
const LARGE = 20000;
const pieces = (Object.entries(DRAWINGS) as [PlaceName, Drawing[]][]).flatMap(([name, styles]) => {
  const { furniture, width: w, height: h } = PLACES[name];
  const density = w * h < LARGE ? DENSITY.furniture : DENSITY.largeFurniture;
  return styles.map((draw, i) =>
    picture(
      `room7_fur${furniture}_${i + 1}`,
      around(w + ROOM_AROUND, h + ROOM_AROUND),
      () => at(0, h / 2, draw(), GRAND[name]),
      density,
    ),
  );
});
/** Parts stand on their node's place. */
const PART_VIEW: Box = [-110, -130, 220, 180];
const inParts = ([1, 2, 3] as const).flatMap((style) => {
  const part = (name: string, draw: () => string, width = PART_VIEW[2]) =>
    picture(`room7_fur${name}`, [-width / 2, PART_VIEW[1], width, PART_VIEW[3]], draw);
  const { rail, bedroomRail } = PLACES;
  return [
    part(`5_${style}`, () => rails.deckPanel(style, rail.width / 4, rail.height), rail.width / 4),
    part(`5_${style}_1`, () => rails.railPost(style, rail.height)),
    part(`5_${style}_2`, () => rails.railPost(style, rail.height)),
    part(
      `57_${style}`,
      () => rails.railPanel(style, bedroomRail.width / 4, bedroomRail.height - 10),
      bedroomRail.width / 4,
    ),
    part(`57_${style}_1`, () => rails.railPost(style, bedroomRail.height - 10)),
    part(`57_${style}_2`, () => rails.railPost(style, bedroomRail.height - 10)),
    part(`57_${style}_3`, () => ground(bedroomRail.width)),
    part(`57_${style}_4`, () => rails.banisterPot(style)),
    part(`42_${style}`, () => rails.planter(style)),
  ];
});

const size = ({ width, height }: { width: number; height: number }) => around(width, height);
export const STYLES: Style[] = [1, 2, 3];
const building = STYLES.flatMap((style) => {
  const theme = HOME_THEMES[style];
  const part = (name: string, view: Box, draw: () => string) => picture(name, view, draw, DENSITY.building);
  return [
    part(`room7_fur1_${style}`, size(PART.workshopFloor), () => shell.tiledFloor(style, theme, PART.workshopFloor)),
    part(`room7_fur1_${style}_1`, around(150, 90), () => stairwell(style, theme)),
    part(`room7_fur1_${style}_2`, size(PART.bedroomFloor), () => shell.tiledFloor(style, theme, PART.bedroomFloor)),
    part(`room7_fur2_${style}`, size(PART.shopFloor), () => shell.shopFloor(style, theme)),
    part(`room7_fur39_${style}`, size(PART.terraceFloor), () => shell.terraceFloor(style, theme)),
    part(`room7_fur4_${style}`, size(PART.workshopWall), () => shell.workshopWall(style, theme)),
    part(`room7_fur4_${style}_1`, around(440, 280), () => shell.shopWall(style, theme)),
    part(`room7_fur4_${style}_2`, size(PART.bedroomWall), () => shell.bedroomWall(style, theme)),
  ];
});
/** What no task changes. Large pictures without edges and tiles keep it small on the GPU. */
const DENSITIES: Partial<Record<StreetPart, number>> = {
  sky: 0.2,
  plumtree: DENSITY.backdrop,
  mirrors: DENSITY.shade,
  cloud: DENSITY.backdrop,
  skyline: 0.45,
  neighbour1: DENSITY.backdrop,
  neighbour2: DENSITY.backdrop,
  neighbour3: DENSITY.backdrop,
  neighbour4: DENSITY.backdrop,
  tram: DENSITY.backdrop,
  pavement: DENSITY.backdrop,
  cobbles: DENSITY.backdrop,
  petals: DENSITY.backdrop,
  park: DENSITY.backdrop,
};
/** The sun's panes on the floors need a little more than other shades. */
const lights = (Object.keys(shell.LIGHTS) as (keyof typeof shell.LIGHTS)[]).map((room) => {
  const { left, right, front, ceiling } = shell.LIGHTS[room];
  const view: Box = [left, -ceiling, right - left, ceiling - front];
  return picture(`room7_light_${room}`, view, () => shell.roomGlow(room), 0.35);
});
const always = [
  ...lights,
  ...(Object.entries(STREET) as [StreetPart, shell.Part][]).map(([name, { view, draw }]) => ({
    ...picture(`room7_${name}`, view, draw, DENSITIES[name] ?? DENSITY.building),
    alone: name === 'sky',
  })),
  ...Object.entries(shell.HOUSE).map(([name, { view, draw }]) =>
    picture(`room7_${name}`, view, draw, name === 'roof' ? DENSITY.backdrop : DENSITY.building),
  ),
];

/** Hands and hair reach beside them. */
const GUEST_VIEW: Box = [-100, -380, 200, 400];
const guests = [
  ...Object.entries(TEAMS).map(([name, draw]) => picture(`room7_guest_${name}`, GUEST_VIEW, draw)),
  picture('room7_guest_laughter', around(140, 140), laughter),
];

const stands = [
  picture('room7_crates', around(260, 260), shop.flowerCrates),
  picture('room7_stool', around(120, 160), bedroom.gardenStool),
];

const junkDrawings: Record<Exclude<JunkName, 'heap'>, () => string> = {
  oldTable: junk.oldTable,
  oldPlants: junk.oldPlants,
  oldBoxes: junk.oldBoxes,
  oldStairs: () => throughFloor(JUNK.oldStairs, junk.oldStairs(STOREY), junk.ladderEnd()),
  upstairsHeap: junk.upstairsHeap,
  oldBed: junk.oldBed,
};
const old = (name: string, view: Box, draw: () => string) => picture(`room7_${name}`, view, draw, DENSITY.rubbish);
/** Dull walls and floors don't need fine pictures. */
const worn = (name: string, view: Box, draw: () => string) => picture(`room7_${name}`, view, draw, DENSITY.backdrop);
const before = [
  worn('old_wall1', size(PART.workshopWall), () => shell.workshopWall(0, HOME_THEMES[0])),
  worn('old_wall2', around(440, 280), () => shell.shopWall(0, HOME_THEMES[0])),
  worn('old_wall3', size(PART.bedroomWall), () => shell.bedroomWall(0, HOME_THEMES[0])),
  worn('old_floor1', size(PART.workshopFloor), () => shell.tiledFloor(0, HOME_THEMES[0], PART.workshopFloor)),
  worn('old_floor2', size(PART.oldShopFloor), () => shell.boardFloor(0, HOME_THEMES[0], PART.oldShopFloor)),
  worn('old_floor3', size(PART.terraceFloor), () => shell.terraceFloor(0, HOME_THEMES[0])),
  worn(
    'old_floor4',
    size(PART.bedroomFloor),
    () =>
      shell.boardFloor(0, HOME_THEMES[0], PART.bedroomFloor) +
      at(WELL.x - (LEVELS.bedroom.left + LEVELS.bedroom.right) / 2, 0, stairwell(0, HOME_THEMES[0])),
  ),
  old('old_deck', around(620, 240), junk.oldDeck),
  ...Object.entries(junk.TIRED).map(([name, { view, draw }]) =>
    picture(`room7_tired_${name}`, view, draw, DENSITY.backdrop),
  ),
  old('trash1', around(170, 130), junk.notice),
  old('floortrash', around(560, 200), junk.fallenLeaves),
  old('trash5', around(190, 200), junk.leak),
  ...HEAPS.map(({ name }, i) => old(name.replace('room7_', ''), around(170, 130), () => junk.heap(i))),
  ...(Object.keys(junkDrawings) as (keyof typeof junkDrawings)[]).map((name) => {
    const { width: w, height: h } = JUNK[name];
    return old(name, around(w + ROOM_AROUND, h + ROOM_AROUND), () => at(0, h / 2, junkDrawings[name]()));
  }),
];

const tools = [
  picture('room7_broom', [-60, -50, 120, 250], junk.besom),
  picture('room7_dustpan', around(260, 120), junk.dustpan),
  picture('room7_dirt1', around(120, 100), () => junk.sweepings(1)),
  picture('room7_dirt2', around(120, 100), () => junk.sweepings(2)),
  picture('room7_smoke', around(340, 280), junk.puffOfLeaves, DENSITY.rubbish),
];

export const home: Home = {
  sprites: ROOM,
  pictures: [...always, ...building, ...pieces, ...inParts, ...before, ...guests, ...stands, ...tools],
  leaves: [
    ...[
      'oldWalls',
      'oldFloor',
      'oldPlanks',
      'oldTerrace',
      'oldUpperFloor',
      'walltrash',
      'floortrash',
      'room7_trash1',
      'room7_trash5',
    ],
    ...Object.keys(JUNK),
  ],
  old: around(1280, 2260),
};
