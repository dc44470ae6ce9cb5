import { at, type Box, DENSITY, type Picture, THEMES, type Theme } from '../kit';
import { eyeAt, type Piece, type Style } from '../room/form';
import type { Home } from '../room/home';
import { movingIn, openBook, pageStar, pencils, sittingRug, slippers, wool } from '../room/lived';
import { alone, around, picture } from '../room/pictures';
import { witheredPlant } from '../room/plants';
import * as bakeryBed from './home/bakeryBed';
import * as bakeryCatCorner from './home/bakeryCatCorner';
import * as bakeryDesk from './home/bakeryDesk';
import * as bakeryGallery from './home/bakeryGallery';
import * as bakeryShell from './home/bakeryShell';
import * as bed from './home/bed';
import * as beforeHouse from './home/beforeHouse';
import * as beforeThings from './home/beforeThings';
import * as catCorner from './home/catCorner';
import { cats } from './home/cats';
import * as desk from './home/desk';
import * as gallery from './home/gallery';
import * as shell from './home/shell';
import * as starBed from './home/starBed';
import * as starCatCorner from './home/starCatCorner';
import * as starDesk from './home/starDesk';
import * as starGallery from './home/starGallery';
import * as starShell from './home/starShell';
import { HOME_THEMES } from './home/themes';
import * as view from './home/view';
import { EXTENT, FLOOR_LINE, FRONT, GALLERY, OLD, PANEL, PLACES, type PlaceName, ROOM, TILE } from './roomLayout';

/** How far a piece's picture may reach over its place: shadows, lamplight and long leaves. */
const BLEED = 130;
const viewOf = (place: PlaceName) => around(PLACES[place].width + BLEED, PLACES[place].height + BLEED);

/** The eye for a place. On the gallery the depth is counted from the gable wall. */
function eyeOn(place: PlaceName) {
  const { x, foot } = PLACES[place];
  return eyeAt(x, foot - (foot > GALLERY.edge ? GALLERY.back : FLOOR_LINE));
}
/** The bed stays under the gallery's edge, so that nothing up there seems to stand on its head. */
const sizeOf = (place: PlaceName) => (['bed', 'bedding', 'pillow'].includes(place) ? 0.94 : 1);
/** A piece of furniture in its place. */
const standing = (name: string, place: PlaceName, piece: Piece, style: Style, density?: number) =>
  picture(
    name,
    viewOf(place),
    () => {
      const eye = eyeOn(place);
      return at(0, PLACES[place].height / 2, piece(style, HOME_THEMES[style], eye), eye.scale * sizeOf(place));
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

const whole: Box = [-EXTENT.x, -EXTENT.above, EXTENT.x * 2, EXTENT.above + EXTENT.below];
const upper: Box = [-EXTENT.x, -EXTENT.above, EXTENT.x * 2, EXTENT.above + 60];
const tileView = around(TILE.width, TILE.height);
const panelView = around(PANEL.width, PANEL.height);
const frontView = around(FRONT.width, FRONT.height);

/** The homes under clouds, in a bakery and on a star map. Each of their parts draws its pieces under their places' names. */
const HOMES = [
  { ...shell, ...bed, ...desk, ...catCorner, ...gallery },
  { ...bakeryShell, ...bakeryBed, ...bakeryDesk, ...bakeryCatCorner, ...bakeryGallery },
  { ...starShell, ...starBed, ...starDesk, ...starCatCorner, ...starGallery },
];
const STYLES = [1, 2, 3] as const;

/** Floor, walls and roof, and the window in the colours of each wall. */
const building: Picture[] = STYLES.flatMap((k) => {
  const [own, theme] = [HOMES[k - 1], HOME_THEMES[k]];
  return [
    picture(`room2_fur1_${k}`, tileView, () => own.floor(theme, TILE.width, TILE.height), DENSITY.building),
    picture(`room2_fur2_${k}`, panelView, () => own.gable(theme, PANEL.width, PANEL.height), DENSITY.building),
    picture(`room2_fur2_${k}_1`, frontView, () => own.front(theme, FRONT.width, FRONT.height), DENSITY.building),
    alone(`room2_fur2_${k}_2`, upper, () => shell.roof(theme, shell.LAMPS[k - 1]), DENSITY.backdrop),
    ...HOMES.map(({ window }, i) =>
      flat(`room2_fur3_${i + 1}_${k}`, 'window', window, k, false, DENSITY.largeFurniture),
    ),
  ];
});

/** What has depth, by the number in its pictures' names. */
const FURNITURE = {
  7: 'bed',
  8: 'bedding',
  9: 'pillow',
  10: 'bedside',
  12: 'desk',
  15: 'chair',
  17: 'climbing',
  21: 'hanger',
  22: 'table',
} as const;
/** What stands flat on its foot, and what hangs or lies round its middle. */
const ON_FOOT = { 4: 'stairs', 5: 'rail', 11: 'ornament', 13: 'deskSet', 23: 'cushion', 24: 'flower' } as const;
const ROUND_MIDDLE = { 6: 'carpet', 14: 'picture', 18: 'photos', 19: 'curtain', 20: 'rug' } as const;
const LARGE: PlaceName[] = ['rail', 'carpet', 'bed', 'climbing', 'curtain'];
const densityOf = (place: PlaceName) => (LARGE.includes(place) ? DENSITY.largeFurniture : undefined);

const chosen: Picture[] = STYLES.flatMap((k) => {
  const own = HOMES[k - 1];
  const name = (number: string) => `room2_fur${number}_${k}`;
  return [
    ...Object.entries(FURNITURE).map(([i, place]) => standing(name(i), place, own[place], k, densityOf(place))),
    ...Object.entries(ON_FOOT).map(([i, place]) => flat(name(i), place, own[place], k, true, densityOf(place))),
    ...Object.entries(ROUND_MIDDLE).map(([i, place]) => flat(name(i), place, own[place], k, false, densityOf(place))),
  ];
});

const catPictures = cats.flatMap(({ body, tail, lids }, i) => [
  flat(`room2_fur16_${i + 1}`, 'cat', () => body, (i + 1) as Style, true),
  flat(`room2_fur16_${i + 1}_lids`, 'cat', () => lids, (i + 1) as Style, true),
  picture(`room2_fur16_${i + 1}_tail`, around(180, 200), () => tail),
]);

const before: Picture[] = [
  picture(
    'room2_old_floor',
    tileView,
    () => shell.floor(HOME_THEMES[0], TILE.width, TILE.height, true),
    DENSITY.building,
  ),
  picture(
    'room2_old_wall',
    panelView,
    () => beforeHouse.oldGable(HOME_THEMES[0], PANEL.width, PANEL.height),
    DENSITY.building,
  ),
  picture(
    'room2_old_front',
    frontView,
    () => beforeHouse.oldFront(HOME_THEMES[0], FRONT.width, FRONT.height),
    DENSITY.building,
  ),
  alone(
    'room2_old_roof',
    upper,
    () => shell.roof(HOME_THEMES[0]) + beforeHouse.bareBulb(-20, -540, 122),
    DENSITY.oldRoom,
  ),
  flat('room2_old_window', 'window', beforeHouse.oldWindow, 0, false, DENSITY.rubbish),
  flat('room2_old_stairs', 'stairs', beforeHouse.oldStairs, 0, true, DENSITY.rubbish),
  flat('room2_old_rail', 'rail', beforeHouse.oldRail, 0, true, DENSITY.rubbish),
  picture('room2_old_wishes', around(260, 200), beforeThings.wishes, DENSITY.rubbish),
  picture(
    'room2_old_plant',
    around(300, 340),
    () => at(0, 130, witheredPlant(0, THEMES[0], eyeAt(-340, -100)), 0.95),
    DENSITY.rubbish,
  ),
  picture('room2_old_homework', around(360, 260), () => at(0, 90, beforeThings.homework()), DENSITY.rubbish),
  picture('room2_old_notes', around(320, 260), beforeThings.stickyNotes, DENSITY.rubbish),
  picture('room2_old_reserved', around(400, 160), beforeThings.reserved, DENSITY.rubbish),
  picture('room2_old_toolbox', around(280, 180), beforeThings.toolbox, DENSITY.rubbish),
  flat('room2_trash1', 'rubbish', beforeThings.nightlyHeap, 0, true, DENSITY.rubbish),
  standing('room2_trash2', 'oldBed', beforeThings.campBed, 0, DENSITY.rubbish),
  flat('room2_mia', 'bed', bed.sleepingMia, 0, true),
  standing('room2_trash3', 'oldTable', beforeThings.noodleTable, 0, DENSITY.rubbish),
];

const lived: Picture[] = [
  picture('room2_moving', [-230, -200, 520, 260], () => movingIn('给猫的', '#7FA8EA')),
  picture(
    'room2_pastime',
    [-390, -130, 780, 240],
    () =>
      sittingRug(700, '#6F86DC', '#DFE6FC') +
      at(-232, 6, slippers('#F2A7A0'), 1.15) +
      at(-112, 42, wool('#F4C04A'), 0.95) +
      // The right side stays free for her shoes on the last photo.
      at(34, -4, openBook('#7C86D8', pageStar('#F4C04A')), 1.15) +
      at(176, 40, pencils(['#EF7F73', '#F4C04A', '#7FA8EA']), 1.15),
    DENSITY.largeFurniture,
  ),
];

const light: Picture[] = [
  picture('room2_light', whole, view.moonlight, DENSITY.shade),
  picture('room2_evening', whole, view.blueHour, DENSITY.shade),
];

export const home: Home = {
  sprites: ROOM,
  pictures: [...building, ...chosen, ...catPictures, ...before, ...lived, ...light],
  leaves: OLD,
};
