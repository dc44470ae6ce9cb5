/** The pictures of the doctor's flat: thirty choices in three styles, and what was there before. */

import { at, type Box, DENSITY, type Picture, type Theme } from '../kit';
import { eyeAt, type Piece, type Style } from '../room/form';
import type { Home } from '../room/home';
import { openBook, pageHeart, paperBirds, pencils, sittingRug, toyAmbulance, toyBricks } from '../room/lived';
import { around, picture } from '../room/pictures';
import { smoke } from '../room/rubbish';
import * as bedroom from './home/bedroom';
import * as old from './home/before';
import * as cafe from './home/cafe';
import * as cafeShell from './home/cafeShell';
import * as doors from './home/doors';
import * as kitchen from './home/kitchen';
import * as living from './home/living';
import * as shell from './home/shell';
import * as ship from './home/ship';
import * as shipShell from './home/shipShell';
import { HOME_THEMES } from './home/themes';
import {
  BEAM,
  EXTENT,
  FLOOR_LINE,
  GALLERY,
  OLD,
  PANEL,
  PLACES,
  type PlaceName,
  RAIL,
  ROOM,
  TILE,
  TRASH,
  UNIT,
  WINDOW,
} from './roomLayout';

const [WORN] = HOME_THEMES;

/** A drawing of a piece at its place, around the picture's origin. */
function placed(place: PlaceName, piece: Piece, style: Style): string {
  const { x, foot, middle } = PLACES[place];
  const line = foot > GALLERY.top ? GALLERY.line : FLOOR_LINE;
  const eye = eyeAt(x / UNIT, (foot - line) / UNIT);
  return at(0, middle, piece(style, HOME_THEMES[style], eye), eye.scale * UNIT);
}
/** The choices of one task, in the styles' order. */
const furniture = (number: number, place: PlaceName, ...pieces: Piece[]) =>
  pieces.map((piece, i) =>
    picture(`room4_fur${number}_${i + 1}`, around(520, 620), () => placed(place, piece, (i + 1) as Style)),
  );
/** The same for what hangs or lies flat: drawn at `x`, `y` of its picture. */
const flat = (
  number: number,
  view: Box,
  [y, scale]: readonly [number, number],
  draws: ((theme: Theme) => string)[],
  density: number = DENSITY.furniture,
) =>
  draws.map((draw, i) =>
    picture(`room4_fur${number}_${i + 1}`, view, () => at(0, y, draw(HOME_THEMES[i + 1]), scale), density),
  );
const worn = (name: string, place: PlaceName, piece: Piece) =>
  picture(name, around(520, 620), () => placed(place, piece, 0), DENSITY.rubbish);

/** His little brother was here. */
const lived: Picture[] = [
  picture(
    'room4_toys',
    [-420, -140, 840, 260],
    () =>
      sittingRug(740, '#E39A6C') +
      at(-236, 12, toyAmbulance(), 1.35) +
      at(-104, 44, toyBricks(['#F2B84B', '#6FAF7A', '#E8805F'], '哥哥好'), 0.85) +
      at(210, 12, openBook('#6FAF7A', pageHeart('#E8604F')), 1.25) +
      at(120, 54, pencils(['#E8604F', '#F2B84B', '#5AA7C8', '#6FAF7A']), 1.1),
    DENSITY.largeFurniture,
  ),
];

const LIGHT = { width: -EXTENT.left * 2, height: EXTENT.top * 2 };
const light: Picture = {
  ...picture(
    'room4_light',
    around(LIGHT.width, LIGHT.height),
    () => shell.sunrise(LIGHT.width, LIGHT.height / 2, LIGHT.height / 2, -FLOOR_LINE, WINDOW.x),
    DENSITY.shade,
  ),
  alone: true,
};

const gloom: Picture = {
  ...picture(
    'room4_old_gloom',
    around(LIGHT.width, LIGHT.height),
    () => shell.gloom(LIGHT.width, LIGHT.height, WINDOW),
    DENSITY.shade,
  ),
  alone: true,
};

const lowerView = around(PANEL.width, PANEL.lower);
const upperView = around(PANEL.width, PANEL.upper);
const ceilingView = around(PANEL.width * 2, PANEL.ceiling);
const beamView = around(BEAM.width, 90);
/** Floor, walls, ceiling and beam, which the tasks 18 to 20 change together. */
const shells = [
  {
    floor: shell.crossParquet,
    ceiling: shell.ceilingBoards,
    lower: shell.paperPanel,
    upper: shell.upperPanel,
    beam: shell.galleryBeam,
    rafter: shell.rafter,
    tiles: shell.sageTiles,
  },
  {
    floor: shipShell.deckPlanks,
    ceiling: shipShell.deckhead,
    lower: shipShell.cabinPanel,
    upper: shipShell.cabinUpper,
    beam: shipShell.hullBeam,
    rafter: shipShell.rib,
    tiles: shipShell.seaTiles,
  },
  {
    floor: cafeShell.chequers,
    ceiling: cafeShell.tinCeiling,
    lower: cafeShell.cafePanel,
    upper: cafeShell.cafeUpper,
    beam: cafeShell.awning,
    rafter: cafeShell.tinBeam,
    tiles: cafeShell.scales,
  },
];
/** Where flags hang already, a few under them are enough. */
const BIRDS: [colours: string[], count: number, shortest?: number][] = [
  [['#FFFDF4', '#E8805F', '#8FB57A', '#F4C866'], 7],
  [['#7FB4D6', '#E98A6A', '#5B93BE'], 2, 112],
  [['#FFF8EA', '#C9694A', '#5E9C8C', '#F0C27A'], 7],
];
const building: Picture[] = [
  ...lived,
  light,
  gloom,
  ...shells.flatMap((own, i) => {
    const [style, theme] = [i + 1, HOME_THEMES[i + 1]];
    return [
      picture(`room4_fur1_${style}`, around(TILE.width, TILE.height), () => own.floor(theme), DENSITY.building),
      picture(`room4_fur2_${style}`, ceilingView, () => own.ceiling(theme), DENSITY.backdrop),
      picture(`room4_fur2_${style}_1`, lowerView, () => own.lower(theme), DENSITY.building),
      picture(`room4_fur2_${style}_2`, upperView, () => own.upper(theme), DENSITY.building),
      picture(`room4_fur2_${style}_3`, beamView, () => own.beam(theme, BEAM.width), DENSITY.building),
      picture(`room4_fur2_${style}_4`, ceilingView, () => own.rafter(theme), DENSITY.backdrop),
      picture(`room4_fur2_${style}_6`, [-240, -10, 480, 240], () => paperBirds(...BIRDS[i])),
      picture(`room4_fur3_${style}`, lowerView, () => own.tiles(theme), DENSITY.building),
    ];
  }),
];

/** A door, its threshold on the floor line. */
const doorView: Box = [-84, -doors.HIGH - 34, 168, doors.HIGH + 52];
const railView: Box = [-RAIL.width / 2 - 8, -80, RAIL.width + 16, 88];
const chosen: Picture[] = [
  ...flat(
    4,
    around(340, 430),
    [0, 1],
    [shell.latticeWindow, shipShell.portholes, cafeShell.archWindow],
    DENSITY.largeFurniture,
  ),
  ...flat(5, around(140, 160), [34, 1], [living.bonsai, ship.boatPlanter, cafe.cupGarden]),
  ...furniture(6, 'stairs', living.boxStairs, ship.companionway, cafe.ironStairs),
  ...furniture(7, 'screen', living.craneScreen, ship.sailScreen, cafe.menuScreen),
  ...furniture(8, 'table', kitchen.diningTable, ship.captainsTable, cafe.marbleTable),
  ...flat(9, around(140, 160), [30, 0.72], [kitchen.blossomJug, ship.lighthouseVase, cafe.dahliaPot]),
  ...furniture(10, 'table', kitchen.chairs, ship.portholeChairs, cafe.bentwood),
  ...furniture(11, 'stove', kitchen.soupStove, ship.funnelStove, cafe.coffeeStove),
  ...furniture(12, 'cabinet', kitchen.cabinet, ship.lockers, cafe.barCounter),
  ...furniture(13, 'bin', kitchen.bin, ship.bollard, cafe.milkCan),
  ...furniture(14, 'fridge', kitchen.enamelFridge, ship.portholeFridge, cafe.cakeFridge),
  ...flat(15, around(300, 380), [0, 0.66], [kitchen.paperLamp, ship.shipLantern, cafe.copperLamps]),
  ...flat(16, around(420, 150), [0, 1], [living.leafRug, ship.whaleRug, cafe.bazaarRug], DENSITY.largeFurniture),
  ...furniture(17, 'sofa', living.sofa, ship.dinghySofa, cafe.chesterfield),
  ...furniture(18, 'armchair', living.shellChair, ship.deckchair, cafe.wingChair),
  ...furniture(19, 'coffee', living.treeTable, ship.wheelTable, cafe.caseTable),
  ...furniture(20, 'plant', living.oliveTree, ship.palm, cafe.coffeeTree),
  ...furniture(21, 'bookcase', bedroom.bookcase, ship.boatCase, cafe.archCase),
  ...furniture(22, 'cushion', bedroom.floorCushion, ship.ringCushion, cafe.beanSack),
  ...furniture(23, 'bed', bedroom.platformBed, ship.boatBed, cafe.copperBed),
  ...furniture(24, 'bed', bedroom.quilt, ship.seaCover, cafe.checkBlanket),
  ...furniture(25, 'bed', bedroom.sagePillows, ship.fishPillows, cafe.beanPillows),
  ...furniture(26, 'bedside', bedroom.bedside, ship.barrel, cafe.bistroTable),
  ...flat(27, around(200, 220), [24, 1], [bedroom.foldedLamp, ship.lighthouseLamp, cafe.glassLamp]),
  ...flat(28, around(280, 180), [0, 0.86], [bedroom.photoWall, ship.ropePhotos, cafe.ovalPhotos]),
  ...flat(29, around(170, 170), [0, 1], [bedroom.inkMoon, ship.helmPicture, cafe.cupClock]),
  ...[bedroom.slimRail, ship.netRail, cafe.scrollRail].map((rail, i) =>
    picture(`room4_fur30_${i + 1}`, railView, () => rail(HOME_THEMES[i + 1], RAIL.width)),
  ),
  ...[doors.paperDoor, doors.cabinDoor, doors.cafeDoor].map((door, i) =>
    picture(`room4_fur2_${i + 1}_5`, doorView, () => door(HOME_THEMES[i + 1])),
  ),
];

const before: Picture[] = [
  picture('room4_old_floor', around(TILE.width, TILE.height), () => shell.crossParquet(WORN, true), DENSITY.rubbish),
  picture('room4_old_wall', lowerView, () => shell.oldPanel(WORN), DENSITY.rubbish),
  picture('room4_old_upper', upperView, () => shell.oldUpper(WORN), DENSITY.rubbish),
  picture('room4_old_ceiling', ceilingView, () => shell.oldCeiling(WORN), DENSITY.backdrop),
  picture('room4_old_beam', beamView, () => shell.oldBeam(WORN, BEAM.width), DENSITY.rubbish),
  picture('room4_old_window', around(340, 430), () => shell.papered(WORN), DENSITY.rubbish),
  picture('room4_old_door', doorView, () => doors.wornDoor(WORN), DENSITY.rubbish),
  picture('room4_old_chart', around(130, 220), () => at(0, 0, shell.eyeChart(), 0.72), DENSITY.rubbish),
  picture('room4_old_stain', around(320, 180), shell.damp, DENSITY.softPatch),
  picture('room4_old_crack', around(160, 160), shell.wallCrack, DENSITY.rubbish),
  picture('room4_old_washing', around(420, 180), old.washingLine, DENSITY.rubbish),
  picture('room4_old_cartons', around(300, 260), old.unpacked, DENSITY.rubbish),
  worn('room4_old_ladder', 'ladder', old.splintedLadder),
  picture(
    'room4_old_rail',
    [-RAIL.width / 2 - 14, -70, RAIL.width + 28, 78],
    () => old.gauzeRail(RAIL.width),
    DENSITY.rubbish,
  ),
  picture('room4_trash5', around(320, 220), () => at(0, 12, old.nightHeap()), DENSITY.rubbish),
  worn('room4_trash6', 'oldBed', old.wardBed),
  worn('room4_trash7', 'oldBoxes', old.medicineChairs),
  worn('room4_trash8', 'oldTable', old.spoonTable),
  worn('room4_trash9', 'oldStove', old.deadStove),
  picture('room4_trash10', around(240, 140), () => old.loneShelf(WORN), DENSITY.rubbish),
  worn('room4_trash11', 'drip', old.dripPlant),
  worn('room4_trash12', 'oldCabinet', old.mugCabinet),
  picture('room4_smoke', around(340, 280), smoke, DENSITY.rubbish),
];

export const home: Home = {
  sprites: ROOM,
  pictures: [...building, ...chosen, ...before],
  leaves: [...Object.keys(OLD), ...TRASH],
  shows: ({ name, picture }) => (name === 'light' || name === 'toys' ? picture : undefined),
};
