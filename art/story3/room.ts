import { at, type Box, box, clay, DENSITY, type Picture, text } from '../kit';
import type { Home } from '../room/home';
import { alone, around, picture } from '../room/pictures';
import { audience } from './home/audience';
import * as old from './home/before';
import * as farm from './home/farm';
import * as farmTerrace from './home/farmTerrace';
import * as floors from './home/floors';
import * as grove from './home/grove';
import * as groveTerrace from './home/groveTerrace';
import * as lower from './home/lower';
import * as shell from './home/shell';
import * as signature from './home/signature';
import { HOME_THEMES, type Style } from './home/themes';
import * as upper from './home/upper';
import { EXTENT, JUNK, type JunkName, PANEL, PLACES, type Place, type PlaceName, ROOM, TILE } from './roomLayout';

/** Sky, sea and ground fill any screen. */
const SCREEN: Box = [EXTENT.left, -EXTENT.top, EXTENT.right - EXTENT.left, EXTENT.top - EXTENT.bottom];

/** It has waited three years for the water. */
const withDuck = (pool: () => string) => () => pool() + at(-92, -78, old.duck(), 0.8);
/** A new sign for the neighbours' children. */
const withSign = (flowers: () => string) => () =>
  flowers() +
  at(
    -6,
    -20,
    clay(box(-58, -16, 116, 32, 6), '#FFF6DF', { depth: 3, line: 0.3 }) +
      text(0, 0, '听故事，请进', { size: 17, colour: '#7A5A5C' }),
    1,
    -3,
  );

/** The pieces of each home, drawn on their own foot. */
export const HOME_PIECES: Record<Style, Record<PlaceName, () => string>> = {
  1: {
    hedge: upper.hedge,
    terraceLamp: upper.terraceLamp,
    rocks: upper.rocks,
    flowers: withSign(upper.terraceFlowers),
    waterside: upper.waterside,
    grill: upper.grill,
    poolTiles: upper.poolTile,
    pool: withDuck(upper.pool),
    swimRing: upper.swimRing,
    cabana: upper.cabana,
    parasol: upper.parasol,
    chairs: upper.chairs,
    table: upper.table,
    tableFlowers: upper.tableFlowers,
    railing: upper.railing,
    greenery: lower.greenery,
    wallLamps: lower.wallLamp,
    door: lower.door,
    gardenLamp: lower.gardenLamp,
    fence: lower.fence,
    fenceFlowers: lower.fenceFlowers,
    bigPot: lower.bigPot,
    flowerStand: lower.flowerStand,
    spiral: lower.spiral,
    steps: lower.steps,
    pots: lower.pots,
    rug: lower.rug,
    sofa: lower.sofa,
    otherSofa: lower.pouf,
    cushions: lower.cushions,
    teaTable: lower.teaTable,
    teaFlowers: lower.teaFlowers,
    lounger: lower.lounger,
    vignette: lower.vignette,
    flowerBed: lower.flowerBed,
  },
  2: {
    hedge: farmTerrace.hedge,
    terraceLamp: farmTerrace.terraceLamp,
    rocks: farmTerrace.rocks,
    flowers: withSign(farmTerrace.terraceFlowers),
    waterside: farmTerrace.waterside,
    grill: signature.hedgehogGrill,
    poolTiles: farmTerrace.poolTile,
    pool: withDuck(signature.lemonPool),
    swimRing: signature.sunflowerRing,
    cabana: farmTerrace.cabana,
    parasol: farmTerrace.parasol,
    chairs: farmTerrace.chairs,
    table: farmTerrace.table,
    tableFlowers: farmTerrace.tableFlowers,
    railing: farmTerrace.railing,
    greenery: farm.greenery,
    wallLamps: farm.wallLamp,
    door: signature.farmDoor,
    gardenLamp: farm.gardenLamp,
    fence: farm.fence,
    fenceFlowers: farm.fenceFlowers,
    bigPot: signature.lemonTree,
    flowerStand: farm.flowerStand,
    spiral: farm.spiral,
    steps: farm.steps,
    pots: farm.pots,
    rug: farm.rug,
    sofa: farm.sofa,
    otherSofa: farm.pouf,
    cushions: farm.cushions,
    teaTable: farm.teaTable,
    teaFlowers: farm.teaFlowers,
    lounger: farm.lounger,
    vignette: farm.vignette,
    flowerBed: farm.flowerBed,
  },
  3: {
    hedge: groveTerrace.hedge,
    terraceLamp: groveTerrace.terraceLamp,
    rocks: groveTerrace.rocks,
    flowers: withSign(groveTerrace.terraceFlowers),
    waterside: groveTerrace.waterside,
    grill: groveTerrace.grill,
    poolTiles: groveTerrace.poolTile,
    pool: withDuck(signature.cloudPool),
    swimRing: signature.dragonRing,
    cabana: groveTerrace.cabana,
    parasol: groveTerrace.parasol,
    chairs: groveTerrace.chairs,
    table: groveTerrace.table,
    tableFlowers: groveTerrace.tableFlowers,
    railing: groveTerrace.railing,
    greenery: grove.greenery,
    wallLamps: grove.wallLamp,
    door: signature.moonDoor,
    gardenLamp: grove.gardenLamp,
    fence: grove.fence,
    fenceFlowers: grove.fenceFlowers,
    bigPot: signature.bamboo,
    flowerStand: grove.flowerStand,
    spiral: grove.spiral,
    steps: grove.steps,
    pots: grove.pots,
    rug: grove.rug,
    sofa: grove.sofa,
    otherSofa: grove.drum,
    cushions: grove.cushions,
    teaTable: grove.teaTable,
    teaFlowers: grove.teaFlowers,
    lounger: signature.nest,
    vignette: grove.vignette,
    flowerBed: grove.flowerBed,
  },
};

/** Ground, path, deck and terrace of each home, by the number in their pictures' names. */
export const FLOORS: Record<number, Record<Style, () => string>> = {
  1: { 1: shell.pebbles, 2: floors.wheels, 3: floors.raked },
  2: { 1: () => shell.flagstones(HOME_THEMES[1]), 2: floors.octagons, 3: floors.steppingStones },
  3: { 1: () => shell.planks(HOME_THEMES[1].wood), 2: floors.parquet, 3: floors.mats },
  24: { 1: () => shell.terraceTiles(HOME_THEMES[1]), 2: floors.combs, 3: floors.scales },
};
export const STYLES: Style[] = [1, 2, 3];
export const PIECE_NAMES = Object.keys(PLACES) as PlaceName[];

/** From this width on a piece is large. */
const LARGE = 200;
/** A piece stands on 0,0; its picture's origin lies in the middle, where the game bounces it. */
const furniture = (name: PlaceName, style: Style): Picture => {
  const { furniture: number, part, width: w, height: h, size }: Place = PLACES[name];
  return picture(
    `room5_fur${number}_${style}${part ? `_${part}` : ''}`,
    around(w + 190, h + 190),
    () => at(0, h / 2, HOME_PIECES[style][name](), size),
    w < LARGE ? DENSITY.furniture : DENSITY.largeFurniture,
  );
};

const garden: Picture[] = [
  alone('room5_view', SCREEN, shell.view, DENSITY.backdrop),
  alone('room5_lawn', SCREEN, () => shell.lawn(), DENSITY.backdrop),
  picture('room5_light', SCREEN, shell.light, DENSITY.shade),
  picture('room5_borders', [EXTENT.left, -220, EXTENT.right - EXTENT.left, 420], shell.borders, DENSITY.backdrop),
  picture('room5_audience', [-460, -190, 920, 250], audience),
  picture('room5_deckEdge', around(120, 340), shell.deckEdge),
  ...STYLES.flatMap((style) => [
    ...Object.entries(FLOORS).map(([fur, draw]) =>
      picture(`room5_fur${fur}_${style}`, around(TILE.width, TILE.height), draw[style], DENSITY.building),
    ),
    picture(`room5_fur4_${style}`, around(PANEL.width, PANEL.height), () => shell.wall(style), DENSITY.building),
    picture(`room5_fur4_${style}_1`, around(250, PANEL.height), () => shell.window(style)),
    ...PIECE_NAMES.map((name) => furniture(name, style)),
  ]),
];

const junk: Record<JunkName, () => string> = {
  oldVine: old.oldVine,
  oldPond: old.oldPond,
  oldPots: old.oldPots,
  shelf: old.shelf,
  pergola: old.pergola,
  bench: old.bench,
  mower: old.mower,
  oldPlants: old.oldPlants,
  leaves: old.leaves,
};
const worn = (name: string, { width: w, height: h }: Place, draw: () => string) =>
  picture(`room5_old_${name}`, around(w + 190, h + 190), () => at(0, h / 2, draw()), DENSITY.rubbish);

const before: Picture[] = [
  ...(Object.entries(junk) as [JunkName, () => string][]).map(([name, draw]) => worn(name, JUNK[name], draw)),
  picture('room5_awning', around(300, 160), signature.awning),
  picture('room5_eaves', around(300, 140), signature.eaves),
  worn('door', PLACES.door, old.oldDoor),
  worn('steps', PLACES.steps, old.oldSteps),
  picture('room5_old_terrace', SCREEN, old.oldTerrace, DENSITY.oldRoom),
  alone('room5_old_ground', SCREEN, old.oldGround, DENSITY.oldRoom),
  picture('room5_old_wall', SCREEN, old.oldWall, DENSITY.oldRoom),
];

/** Awning and eaves belong to one wall each. */
const ONLY: Record<string, number> = { wall2: 2, wallcorner: 3 };
export const home: Home = {
  sprites: ROOM,
  pictures: [...garden, ...before],
  leaves: ['hidesecondFloor', 'hidewall', 'oldGround', ...Object.keys(JUNK)],
  shows: ({ name, picture }, choice) => (name in ONLY ? (choice(4) === ONLY[name] ? picture : '') : undefined),
  // The old garden is laid over the new one with the room component's own origin, which rests at these coordinates.
  old: { part: [-800, -EXTENT.top, 1660, EXTENT.top + 900], origin: [-190, -75] },
};
