import { at, type Box, box, clay, DENSITY, oval, type Picture, soft, text } from '../kit';
import type { Home } from '../room/home';
import { alone, around, picture } from '../room/pictures';
import { audience } from './home/audience';
import * as beforeGarden from './home/beforeGarden';
import * as beforeHouse from './home/beforeHouse';
import * as beforeTerrace from './home/beforeTerrace';
import * as deck from './home/deck';
import * as dining from './home/dining';
import * as farmDeck from './home/farmDeck';
import * as farmDining from './home/farmDining';
import * as farmFront from './home/farmFront';
import * as farmGarden from './home/farmGarden';
import * as farmPool from './home/farmPool';
import * as floors from './home/floors';
import * as front from './home/front';
import * as garden from './home/garden';
import * as groveDeck from './home/groveDeck';
import * as groveDining from './home/groveDining';
import * as groveFront from './home/groveFront';
import * as groveGarden from './home/groveGarden';
import * as grovePool from './home/grovePool';
import * as pool from './home/pool';
import * as shell from './home/shell';
import { HOME_THEMES, type Style } from './home/themes';
import * as view from './home/view';
import { EXTENT, JUNK, type JunkName, PANEL, PLACES, type Place, type PlaceName, ROOM, TILE } from './roomLayout';

/** Sky, sea and ground fill any screen. */
const SCREEN: Box = [EXTENT.left, -EXTENT.top, EXTENT.right - EXTENT.left, EXTENT.top - EXTENT.bottom];

/** It has waited three years for the water. */
const withDuck = (pool: () => string) => () => pool() + at(-92, -78, beforeTerrace.duck(), 0.8);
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

/** The pieces of each home, drawn on their own foot. Every part of the home draws them under their places' names. */
export const HOME_PIECES: Record<Style, Record<PlaceName, () => string>> = {
  1: {
    ...front,
    ...garden,
    ...deck,
    ...pool,
    ...dining,
    flowers: withSign(dining.flowers),
    pool: withDuck(pool.pool),
  },
  2: {
    ...farmFront,
    ...farmGarden,
    ...farmDeck,
    ...farmPool,
    ...farmDining,
    flowers: withSign(farmDining.flowers),
    pool: withDuck(farmPool.pool),
  },
  3: {
    ...groveFront,
    ...groveGarden,
    ...groveDeck,
    ...grovePool,
    ...groveDining,
    flowers: withSign(groveDining.flowers),
    pool: withDuck(grovePool.pool),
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

/** The part of its width on which a piece stands; the others hang, lie or bring their own shadow. */
const FOOTING: Partial<Record<PlaceName, number>> = {
  terraceLamp: 0.3,
  rocks: 0.95,
  waterside: 0.8,
  flowers: 0.9,
  grill: 0.7,
  cabana: 0.96,
  chairs: 0.96,
  bigPot: 0.66,
  flowerStand: 0.95,
  spiral: 0.8,
  steps: 1,
  pots: 0.9,
  sofa: 0.9,
  otherSofa: 0.9,
  teaTable: 0.8,
  lounger: 0.9,
  vignette: 0.8,
  flowerBed: 0.84,
  fence: 0.96,
  gardenLamp: 0.3,
};
/** Thrown to the right and towards us: the sun stands low behind the house. */
function thrown(name: PlaceName): string {
  const w = PLACES[name].width * (FOOTING[name] ?? 0);
  if (!w) return '';
  return (
    soft(oval(w * 0.1 + 6, 7, w * 0.53, 7 + w * 0.045), '#5E3558', 0.34, 6) +
    soft(oval(3, 0, w * 0.49, 4 + w * 0.016), '#4A2334', 0.5, 2.5)
  );
}

/** From this width on a piece is large. */
const LARGE = 200;
/** A piece stands on 0,0; its picture's origin lies in the middle, where the game bounces it. */
const furniture = (name: PlaceName, style: Style): Picture => {
  // It has to fill its picture, as every tile of a floor.
  const isTile = name === 'poolTiles';
  const { furniture: number, part, width: w, height: h, size }: Place = PLACES[name];
  return picture(
    `room5_fur${number}_${style}${part ? `_${part}` : ''}`,
    isTile ? around(w, h) : around(w + 190, h + 190),
    () => at(0, h / 2, thrown(name) + HOME_PIECES[style][name](), size),
    w < LARGE ? DENSITY.furniture : DENSITY.largeFurniture,
  );
};

const finished: Picture[] = [
  alone('room5_view', SCREEN, view.view, DENSITY.backdrop),
  alone('room5_lawn', SCREEN, view.lawn, DENSITY.backdrop),
  picture('room5_light', SCREEN, view.light, DENSITY.shade),
  picture('room5_foot', around(EXTENT.right - EXTENT.left, 60), view.footShade, DENSITY.shade),
  picture('room5_dapples', around(EXTENT.right - EXTENT.left, 340), view.dapples, DENSITY.light),
  picture('room5_borders', [EXTENT.left, -220, EXTENT.right - EXTENT.left, 420], view.borders, DENSITY.backdrop),
  picture('room5_audience', [-460, -190, 920, 250], audience),
  picture('room5_deckEdge', [-330, -170, 220, 340], shell.deckEdge),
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
  oldVine: beforeTerrace.oldVine,
  oldPond: beforeTerrace.oldPond,
  oldPots: beforeTerrace.oldPots,
  shelf: beforeGarden.shelf,
  pergola: beforeGarden.pergola,
  bench: beforeGarden.bench,
  mower: beforeGarden.mower,
  oldPlants: beforeGarden.oldPlants,
  leaves: beforeGarden.leaves,
};
const worn = (name: string, { width: w, height: h }: Place, draw: () => string) =>
  picture(`room5_old_${name}`, around(w + 190, h + 190), () => at(0, h / 2, draw()), DENSITY.rubbish);

const before: Picture[] = [
  ...(Object.entries(junk) as [JunkName, () => string][]).map(([name, draw]) => worn(name, JUNK[name], draw)),
  picture('room5_awning', around(300, 160), farmFront.awning),
  picture('room5_eaves', around(300, 140), groveFront.eaves),
  worn('door', PLACES.door, beforeHouse.oldDoor),
  worn('steps', PLACES.steps, beforeHouse.oldSteps),
  picture('room5_old_terrace', SCREEN, beforeTerrace.oldTerrace, DENSITY.oldRoom),
  alone('room5_old_ground', SCREEN, beforeHouse.oldGround, DENSITY.oldRoom),
  picture('room5_old_wall', SCREEN, beforeHouse.oldWall, DENSITY.oldRoom),
];

/** Awning and eaves belong to one wall each. */
const ONLY: Record<string, number> = { wall2: 2, wallcorner: 3 };
export const home: Home = {
  sprites: ROOM,
  pictures: [...finished, ...before],
  leaves: ['hidesecondFloor', 'hidewall', 'oldGround', ...Object.keys(JUNK)],
  shows: ({ name, picture }, choice) => (name in ONLY ? (choice(4) === ONLY[name] ? picture : '') : undefined),
  old: [-800, -EXTENT.top, 1660, EXTENT.top + 900],
};
