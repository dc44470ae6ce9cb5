/** The florist's house as pictures, and as one drawing. */

import { at, type Box, DENSITY } from '../kit';
import type { Style } from '../room/form';
import type { Home } from '../room/home';
import { around, picture } from '../room/pictures';
import { ground } from '../room/pottedPlants';
import * as china from './home/apothecary';
import * as chinaWork from './home/apothecaryWorkshop';
import * as rest from './home/bedroom';
import * as junk from './home/before';
import * as tale from './home/fairyTale';
import * as taleWork from './home/fairyTaleWorkshop';
import * as grand from './home/grandPieces';
import { laughter, TEAMS } from './home/guests';
import * as shell from './home/house';
import * as other from './home/otherStyles';
import * as rails from './home/rails';
import * as front from './home/shop';
import { STREET } from './home/street';
import { HOME_THEMES } from './home/themes';
import * as work from './home/workshop';
import { HEAPS, JUNK, type JunkName, PART, PLACES, type PlaceName, ROOM, type StreetPart } from './roomLayout';

/** These are put together from several sprites. */
type InParts = 'rail' | 'bedroomRail' | 'planters';
/** Each piece in the styles 1 to 3. A drawing stands on 0,0. */
export type Drawing = () => string;
export const DRAWINGS: Record<Exclude<PlaceName, InParts>, Drawing[]> = {
  window: [rest.leafWindow, grand.latticeWindow, grand.acornWindow],
  vine: [rest.flowerVine, china.plumBranch, tale.berryBunting],
  pothos: [rest.pothos, china.pearlBowl, tale.hangingCup],
  hanger: [rest.hanger, china.robeStand, tale.coatTree],
  rug: [rest.braidedRug, china.cloudRug, tale.leafRug],
  bed: [rest.bedFrame, grand.moonBed, grand.nestBed],
  pillow: [rest.leafPillows, grand.moonPillows, grand.berryPillows],
  bedding: [rest.meadowQuilt, grand.waveQuilt, grand.patchQuilt],
  bedside: [rest.bedsideStool, china.letterChest, tale.hiveTable],
  bedsideFlower: [rest.bedsideFlower, china.nightCamellia, tale.nightTeapot],
  daisies: [rest.daisyBox, china.daisyCups, tale.daisyLog],
  eustoma: [rest.eustoma, china.gourdEustoma, tale.rainBoot],
  hyacinths: [rest.hyacinths, china.bulbGlasses, tale.acornHyacinths],
  washstand: [rest.brickBasin, grand.porcelainBasin, rest.giantCan],
  steps: [rest.flowerSteps, china.drawerSteps, tale.stumpSteps],
  terraceRug: [rest.terraceRug, china.fanMat, tale.berryMat],
  flowerWall: [work.roseArch, other.moonGate, other.hollowOak],
  stairs: [work.spiralStairs, grand.drawerStairs, grand.toadstoolStairs].map(
    (draw) => () => draw(PLACES.stairs.height),
  ),
  windowScene: [work.windowScene, chinaWork.moonShelf, taleWork.wrenHouse],
  ironRack: [work.ironRack, chinaWork.curioShelf, taleWork.crateTower],
  gypsophila: [work.gypsophila, chinaWork.teaCloud, taleWork.mugCloud],
  corner: [work.cornerFlowers, chinaWork.cornerStand, taleWork.churnDelphinium],
  woodRack: [work.woodRack, chinaWork.moonLadder, taleWork.seedlingHouse],
  succulents: [work.succulents, chinaWork.teaBowlSucculents, taleWork.snails],
  baskets: [work.hangingBaskets, chinaWork.bowlTower, taleWork.umbrellas],
  driedFlowers: [work.driedFlowers, chinaWork.dryingSieve, taleWork.orangeWreath],
  chandelier: [work.chandelier, other.gourdLamps, other.toadstoolLamps],
  sunnyCorner: [work.birdBath, chinaWork.pineAndFish, taleWork.windmill],
  flowerTable: [work.flowerTable, chinaWork.scholarTable, taleWork.picnicTable],
  hydrangeas: [work.hydrangeaBowl, chinaWork.hydrangeaTureen, taleWork.jamPan],
  lavender: [work.lavenderBasket, chinaWork.brushPots, taleWork.honeyPot],
  bigPot: [work.fiddleTree, chinaWork.bambooPot, taleWork.beanstalk],
  carpet: [work.petalRug, other.plumCarpet, other.mossCarpet],
  chair: [work.gardenChair, chinaWork.moonChair, taleWork.toadChair],
  sculpture: [work.topiaryHare, chinaWork.elephant, taleWork.hedgehog],
  sunflowers: [work.sunflowers, chinaWork.riceWineSunflowers, taleWork.churnSunflowers],
  rocks: [work.stoneGarden, chinaWork.tinyMountains, taleWork.toadstoolVillage],
  meadow: [work.meadow, chinaWork.lotusBowl, taleWork.strawberryBed],
  tulips: [work.tulips, chinaWork.tulipTower, taleWork.tulipTeapot],
  orchid: [work.orchid, chinaWork.grassOrchid, taleWork.orchidBell],
  fence: [work.picketFence, china.bambooFence, tale.willowFence].map((draw) => () => draw(PLACES.fence.width)),
  showcase: [front.birdcage, grand.moonCabinet, grand.jamJar],
  counter: [front.greenCounter, front.seedCounter, grand.logCounter],
  computer: [front.till, china.abacusTill, tale.berryTill],
  ornament: [front.bouquet, china.hatBox, tale.cakeTin],
  roses: [front.roseVase, china.moonFlask, tale.roseJam],
  lilies: [front.lilies, china.beakerLilies, tale.canLilies],
  armchair: [front.leafChair, other.scholarChair, other.berryChair],
  roundTable: [front.bistroTable, other.drumTable, other.stumpTable],
  tableFlower: [front.teaFlower, china.lidBowl, tale.cupcake],
  doorPlants: [front.doorTrees, china.doorPine, tale.appleDoor],
  pot: [front.kumquat, china.cascadePlum, tale.berryTower],
  railFlowers: [front.railBoxes, china.railBowls, tale.logBoxes],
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
};

/** Flowers, leaves and shadows reach further than their place; the build trims what stays empty. */
const ROOM_AROUND = 150;
const pieces = (Object.entries(DRAWINGS) as [PlaceName, Drawing[]][]).flatMap(([name, styles]) => {
  const { furniture, width: w, height: h } = PLACES[name];
  return styles.map((draw, i) =>
    picture(`room7_fur${furniture}_${i + 1}`, around(w + ROOM_AROUND, h + ROOM_AROUND), () =>
      at(0, h / 2, draw(), GRAND[name]),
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
    part(`room7_fur1_${style}_1`, around(150, 90), () => shell.stairwell(style, theme)),
    part(`room7_fur1_${style}_2`, size(PART.bedroomFloor), () => shell.tiledFloor(style, theme, PART.bedroomFloor)),
    part(`room7_fur2_${style}`, size(PART.woodFloor), () => shell.planks(style, theme, PART.woodFloor)),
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
  park: DENSITY.backdrop,
};
const lights = (Object.keys(shell.LIGHTS) as (keyof typeof shell.LIGHTS)[]).map((room) => {
  const { left, right, front, ceiling } = shell.LIGHTS[room];
  const view: Box = [left, -ceiling, right - left, ceiling - front];
  return picture(`room7_light_${room}`, view, () => shell.roomGlow(room), DENSITY.shade);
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
  picture('room7_crates', around(260, 260), front.flowerCrates),
  picture('room7_stool', around(120, 160), front.gardenStool),
];

const junkDrawings: Record<Exclude<JunkName, 'heap'>, () => string> = {
  oldTable: junk.oldTable,
  oldPlants: junk.oldPlants,
  oldBoxes: junk.oldBoxes,
  oldStairs: () => junk.oldStairs(JUNK.oldStairs.height),
  upstairsHeap: junk.upstairsHeap,
  oldBed: junk.oldBed,
};
const old = (name: string, view: Box, draw: () => string) => picture(`room7_${name}`, view, draw, DENSITY.rubbish);
const before = [
  old('old_wall1', size(PART.workshopWall), () => shell.workshopWall(0, HOME_THEMES[0])),
  old('old_wall2', around(440, 280), () => shell.shopWall(0, HOME_THEMES[0])),
  old('old_wall3', size(PART.bedroomWall), () => shell.bedroomWall(0, HOME_THEMES[0])),
  old('old_floor1', size(PART.workshopFloor), () => shell.tiledFloor(0, HOME_THEMES[0], PART.workshopFloor)),
  old('old_floor2', size(PART.woodFloor), () => shell.planks(0, HOME_THEMES[0], PART.woodFloor)),
  old('old_floor3', size(PART.terraceFloor), () => shell.terraceFloor(0, HOME_THEMES[0])),
  old('old_floor4', size(PART.bedroomFloor), () => shell.planks(0, HOME_THEMES[0], PART.bedroomFloor)),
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
  old: { part: around(1280, 2260) },
};
