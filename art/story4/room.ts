import { at, type Box, DENSITY, type Picture, THEMES, type Theme } from '../kit';
import { eyeAt, type Piece, type Style } from '../room/form';
import type { Home } from '../room/home';
import { alone, around, picture } from '../room/pictures';
import { witheredPlant } from '../room/plants';
import * as attic from './home/attic';
import * as bakery from './home/bakeryLower';
import * as cafe from './home/bakeryUpper';
import * as bed from './home/bedCorner';
import * as junk from './home/before';
import * as cat from './home/catCorner';
import * as gallery from './home/gallery';
import * as shells from './home/shells';
import * as stars from './home/starLower';
import * as night from './home/starUpper';
import { HOME_THEMES } from './home/themes';
import { EXTENT, FLOOR_LINE, FRONT, GALLERY, OLD, PANEL, PLACES, type PlaceName, ROOM, TILE } from './roomLayout';

/** How far a piece's picture may reach over its place: shadows, lamplight and long leaves. */
const BLEED = 130;
const viewOf = (place: PlaceName) => around(PLACES[place].width + BLEED, PLACES[place].height + BLEED);

/** The eye for a place. On the gallery the depth is counted from the gable wall. */
function eyeOn(place: PlaceName) {
  const { x, foot } = PLACES[place];
  return eyeAt(x, foot - (foot > GALLERY.edge ? GALLERY.back : FLOOR_LINE));
}
/** A piece of furniture in its place. */
const furniture = (name: string, place: PlaceName, piece: Piece, style: Style, density?: number) =>
  picture(
    name,
    viewOf(place),
    () => {
      const eye = eyeOn(place);
      return at(0, PLACES[place].height / 2, piece(style, HOME_THEMES[style], eye), eye.scale);
    },
    density,
  );
/** A thing that stands or hangs flat: drawn from its foot up, or round its middle. */
const flat = (
  name: string,
  place: PlaceName,
  draw: (theme: Theme) => string,
  style: Style,
  fromFoot = false,
  density?: number,
) =>
  picture(name, viewOf(place), () => at(0, fromFoot ? PLACES[place].height / 2 : 0, draw(HOME_THEMES[style])), density);

/** Where the stairs arrive. */
const GAP = [PLACES.stairs.x - 58, PLACES.stairs.x + 58] as const;
const whole: Box = [-EXTENT.x, -EXTENT.above, EXTENT.x * 2, EXTENT.above + EXTENT.below];
const upper: Box = [-EXTENT.x, -EXTENT.above, EXTENT.x * 2, EXTENT.above + 60];
const tileView = around(TILE.width, TILE.height);
const panelView = around(PANEL.width, PANEL.height);
const frontView = around(FRONT.width, FRONT.height);

const tiles = [attic.oakTile, attic.oakTile, shells.basketTile, shells.starTile];
const panels = [junk.oldGable, attic.gablePanel, shells.wheatPanel, shells.starPanel];
const fronts = [junk.oldFront, attic.frontPanel, shells.tiledFront, shells.phaseFront];
/** Floor, walls and roof, and the window in the colours of each wall. */
const shell: Picture[] = ([1, 2, 3] as const).flatMap((k) => [
  picture(`room2_fur1_${k}`, tileView, () => tiles[k](HOME_THEMES[k], TILE.width, TILE.height), DENSITY.building),
  picture(`room2_fur2_${k}`, panelView, () => panels[k](HOME_THEMES[k], PANEL.width, PANEL.height), DENSITY.building),
  picture(`room2_fur2_${k}_1`, frontView, () => fronts[k](HOME_THEMES[k], FRONT.width, FRONT.height), DENSITY.building),
  alone(`room2_fur2_${k}_2`, upper, () => attic.roof(HOME_THEMES[k], attic.LAMPS[k - 1]), DENSITY.backdrop),
  ...[attic.cloudWindow, cafe.archWindow, night.sunsetWindow].map((draw, i) =>
    flat(`room2_fur3_${i + 1}_${k}`, 'window', draw, k, false, DENSITY.largeFurniture),
  ),
]);

const clouds: Picture[] = [
  flat('room2_fur4_1', 'stairs', attic.cloudStairs, 1, true),
  flat('room2_fur5_1', 'rail', (theme) => attic.cloudRail(theme, GAP), 1, true, DENSITY.largeFurniture),
  flat('room2_fur6_1', 'carpet', gallery.cloudCarpet, 1, false, DENSITY.largeFurniture),
  furniture('room2_fur7_1', 'bed', bed.cloudBed, 1, DENSITY.largeFurniture),
  furniture('room2_fur8_1', 'bedding', bed.woolCover, 1),
  furniture('room2_fur9_1', 'pillow', bed.cloudPillows, 1),
  furniture('room2_fur10_1', 'bedside', bed.bedside, 1),
  flat('room2_fur11_1', 'ornament', bed.moonLamp, 1, true),
  furniture('room2_fur12_1', 'desk', bed.oakDesk, 1),
  flat('room2_fur13_1', 'deskSet', bed.deskSet, 1, true),
  flat('room2_fur14_1', 'picture', gallery.skyPicture, 1),
  furniture('room2_fur15_1', 'chair', bed.cloudChair, 1),
  furniture('room2_fur17_1', 'climbing', cat.cloudTree, 1, DENSITY.largeFurniture),
  flat('room2_fur18_1', 'photos', cat.photoWall, 1),
  flat('room2_fur19_1', 'curtain', gallery.cloudCurtains, 1, false, DENSITY.largeFurniture),
  flat('room2_fur20_1', 'rug', (theme) => gallery.ringRug(theme, 184, 41), 1),
  furniture('room2_fur21_1', 'hanger', gallery.coatTree, 1),
  furniture('room2_fur22_1', 'table', gallery.lowTable, 1),
  flat('room2_fur23_1', 'cushion', gallery.seatCushions, 1, true),
  flat('room2_fur24_1', 'flower', gallery.tulips, 1, true),
];

const breadShop: Picture[] = [
  flat('room2_fur4_2', 'stairs', (theme) => bakery.shelfStairs(theme, attic.RISE), 2, true),
  flat('room2_fur5_2', 'rail', (theme) => cafe.pretzelRail(theme, GAP), 2, true, DENSITY.largeFurniture),
  flat('room2_fur6_2', 'carpet', bakery.picnicCarpet, 2, false, DENSITY.largeFurniture),
  furniture('room2_fur7_2', 'bed', bed.toastBed, 2, DENSITY.largeFurniture),
  furniture('room2_fur8_2', 'bedding', bakery.jamCover, 2),
  furniture('room2_fur9_2', 'pillow', bakery.bakedPillows, 2),
  furniture('room2_fur10_2', 'bedside', bakery.ovenTable, 2),
  flat('room2_fur11_2', 'ornament', bakery.cupcakeLamp, 2, true),
  furniture('room2_fur12_2', 'desk', bakery.stallDesk, 2),
  flat('room2_fur13_2', 'deskSet', bakery.bakerySet, 2, true),
  flat('room2_fur14_2', 'picture', cafe.pieClock, 2),
  furniture('room2_fur15_2', 'chair', bakery.pretzelChair, 2),
  furniture('room2_fur17_2', 'climbing', bakery.cakeTower, 2, DENSITY.largeFurniture),
  flat('room2_fur18_2', 'photos', cafe.peggedPhotos, 2),
  flat('room2_fur19_2', 'curtain', cafe.cafeCurtains, 2, false, DENSITY.largeFurniture),
  flat('room2_fur20_2', 'rug', cafe.biscuitRug, 2),
  furniture('room2_fur21_2', 'hanger', cafe.whiskStand, 2),
  furniture('room2_fur22_2', 'table', cafe.macaronTable, 2),
  flat('room2_fur23_2', 'cushion', cafe.donutSeats, 2, true),
  flat('room2_fur24_2', 'flower', cafe.poppyJug, 2, true),
];

const starMap: Picture[] = [
  flat('room2_fur4_3', 'stairs', (theme) => stars.spiralStairs(theme, attic.RISE), 3, true),
  flat('room2_fur6_3', 'carpet', stars.sunCarpet, 3, false, DENSITY.largeFurniture),
  furniture('room2_fur7_3', 'bed', stars.saturnBed, 3, DENSITY.largeFurniture),
  furniture('room2_fur8_3', 'bedding', stars.starQuilt, 3),
  furniture('room2_fur9_3', 'pillow', stars.planetPillows, 3),
  furniture('room2_fur10_3', 'bedside', stars.globeTable, 3),
  flat('room2_fur11_3', 'ornament', stars.orrery, 3, true),
  furniture('room2_fur12_3', 'desk', bed.observatoryDesk, 3),
  flat('room2_fur13_3', 'deskSet', stars.moonScreen, 3, true),
  furniture('room2_fur15_3', 'chair', stars.moonChair, 3),
  flat('room2_fur5_3', 'rail', (theme) => night.orbitRail(theme, GAP), 3, true, DENSITY.largeFurniture),
  flat('room2_fur14_3', 'picture', night.moonChart, 3),
  flat('room2_fur18_3', 'photos', night.starPhotos, 3),
  flat('room2_fur19_3', 'curtain', night.nightCurtain, 3, false, DENSITY.largeFurniture),
  flat('room2_fur20_3', 'rug', night.phaseRug, 3),
  furniture('room2_fur21_3', 'hanger', night.moonLantern, 3),
  furniture('room2_fur22_3', 'table', night.ringTable, 3),
  flat('room2_fur23_3', 'cushion', night.starSeats, 3, true),
  flat('room2_fur24_3', 'flower', night.nightGarden, 3, true),
  furniture('room2_fur17_3', 'climbing', stars.catRocket, 3, DENSITY.largeFurniture),
];

const cats = cat.cats.flatMap(({ body, tail, lids }, i) => [
  flat(`room2_fur16_${i + 1}`, 'cat', () => body, (i + 1) as Style, true),
  flat(`room2_fur16_${i + 1}_lids`, 'cat', () => lids, (i + 1) as Style, true),
  picture(`room2_fur16_${i + 1}_tail`, around(180, 200), () => tail),
]);

const before: Picture[] = [
  picture(
    'room2_old_floor',
    tileView,
    () => attic.oakTile(HOME_THEMES[0], TILE.width, TILE.height, true),
    DENSITY.building,
  ),
  picture(
    'room2_old_wall',
    panelView,
    () => junk.oldGable(HOME_THEMES[0], PANEL.width, PANEL.height),
    DENSITY.building,
  ),
  picture(
    'room2_old_front',
    frontView,
    () => junk.oldFront(HOME_THEMES[0], FRONT.width, FRONT.height),
    DENSITY.building,
  ),
  alone('room2_old_roof', upper, () => attic.roof(HOME_THEMES[0]) + junk.bareBulb(-20, -540, 122), DENSITY.oldRoom),
  flat('room2_old_window', 'window', junk.oldWindow, 0, false, DENSITY.rubbish),
  flat('room2_old_stairs', 'stairs', junk.oldStairs, 0, true, DENSITY.rubbish),
  flat('room2_old_rail', 'rail', () => junk.oldRail(GAP), 0, true, DENSITY.rubbish),
  picture('room2_old_wishes', around(260, 200), () => junk.wishes(), DENSITY.rubbish),
  picture(
    'room2_old_plant',
    around(300, 340),
    () => at(0, 130, witheredPlant(0, THEMES[0], eyeAt(-340, -100)), 0.95),
    DENSITY.rubbish,
  ),
  picture('room2_old_homework', around(360, 260), () => at(0, 90, junk.homework()), DENSITY.rubbish),
  picture('room2_old_notes', around(320, 260), () => junk.stickyNotes(), DENSITY.rubbish),
  flat('room2_trash1', 'rubbish', junk.nightlyHeap, 0, true, DENSITY.rubbish),
  furniture('room2_trash2', 'oldBed', junk.campBed, 0, DENSITY.rubbish),
  flat('room2_mia', 'bed', bed.sleepingMia, 0, true),
  furniture('room2_trash3', 'oldTable', junk.noodleTable, 0, DENSITY.rubbish),
];

const light: Picture[] = [
  picture('room2_light', whole, attic.moonlight, DENSITY.shade),
  picture('room2_evening', whole, attic.blueHour, DENSITY.shade),
];

export const home: Home = {
  sprites: ROOM,
  pictures: [...shell, ...clouds, ...breadShop, ...starMap, ...cats, ...before, ...light],
  leaves: OLD,
};
