import { at, DENSITY, type Picture, type Theme } from '../kit';
import { eyeAt, type Style } from '../room/form';
import type { Home } from '../room/home';
import type { Place } from '../room/layout';
import { clothBasket, magazines, openBook, pageHeart, sittingRug, wool } from '../room/lived';
import { around, picture } from '../room/pictures';
import * as beforeFurniture from './home/beforeFurniture';
import * as beforeHouse from './home/beforeHouse';
import * as beforePaper from './home/beforePaper';
import * as gallery from './home/gallery';
import * as labGallery from './home/labGallery';
import * as labLibrary from './home/labLibrary';
import * as labLiving from './home/labLiving';
import * as labShell from './home/labShell';
import * as labStudio from './home/labStudio';
import * as library from './home/library';
import * as living from './home/living';
import type { Piece } from './home/motifs';
import * as salonGallery from './home/salonGallery';
import * as salonLibrary from './home/salonLibrary';
import * as salonLiving from './home/salonLiving';
import * as salonShell from './home/salonShell';
import * as salonStudio from './home/salonStudio';
import * as shell from './home/shell';
import * as studio from './home/studio';
import { HOME_THEMES } from './home/themes';
import * as view from './home/view';
import { HEAPS, JUNK, LEVELS, PANEL, PLACES, type PlaceName, ROOM, TILE } from './roomLayout';

/** A drawing that stands on 0,0, moved so that the middle of its place is the picture's origin. */
const placed = (place: Place, piece: Piece, style: Style): string => {
  const line = place.foot > LEVELS.gallery ? LEVELS.living : LEVELS.studio;
  const eye = eyeAt(place.x, Math.min(0, place.foot - line));
  const { width, height, enlarged = 1 } = place;
  return at(0, height / 2, piece(HOME_THEMES[style], eye, width / enlarged, height / enlarged), enlarged);
};
/** What belongs to the building needs no perspective. */
const flat =
  (draw: (theme: Theme, width: number, height: number) => string): Piece =>
  (theme, _, width, height) =>
    draw(theme, width, height);

/** Hangs from its nail as it likes. */
const crooked =
  (piece: Piece): Piece =>
  (theme, eye, width, height) =>
    at(0, -height, at(0, height, piece(theme, eye, width, height)), 1, 6);

/** What stands in the print loft, the salon and the colour lab, by its place's name. */
const PIECES: Record<PlaceName, Piece>[] = [
  {
    ...studio,
    ...library,
    ...living,
    ...gallery,
    picture: crooked(library.picture),
    frenchWindow: flat(shell.frenchWindow),
    window: flat(shell.window),
  },
  {
    ...salonStudio,
    ...salonLibrary,
    ...salonLiving,
    ...salonGallery,
    picture: crooked(salonLibrary.picture),
    frenchWindow: flat(salonShell.frenchWindow),
    window: flat(salonShell.window),
  },
  {
    ...labStudio,
    ...labLibrary,
    ...labLiving,
    ...labGallery,
    picture: crooked(labLibrary.picture),
    frenchWindow: flat(labShell.frenchWindow),
    window: flat(labShell.window),
  },
];
/** A piece in each of the three styles. */
const furniture = (number: number, name: PlaceName, density?: number, place: Place = PLACES[name]) =>
  PIECES.map((own, i) => {
    const style = (i + 1) as Style;
    const view = around(place.width + 60, place.height + 60);
    return picture(`room3_fur${number}_${style}`, view, () => placed(place, own[name], style), density);
  });

/** The building itself, which a choice changes as a whole. */
interface Shell {
  floor(theme: Theme, width: number, height: number, worn?: boolean): string;
  studioWall: Shell['floor'];
  livingWall: Shell['floor'];
  roof: Shell['floor'];
  beam: Shell['floor'];
  bracket(theme: Theme): string;
  upperWindow(theme: Theme): string;
  clock(theme: Theme): string;
  lamp(theme: Theme): string;
}
const SHELLS: Record<Style, Shell> = { 0: shell, 1: shell, 2: salonShell, 3: labShell };

const { width } = PANEL;
const floor = (name: string, style: Style) =>
  picture(
    name,
    around(TILE.width, TILE.height),
    () => SHELLS[style].floor(HOME_THEMES[style], TILE.width, TILE.height, style === 0),
    DENSITY.building,
  );
/** A part of the wall. Lamps and shadows may hang `over` its lower edge. */
const panel = (
  name: string,
  part: 'studioWall' | 'livingWall' | 'roof' | 'beam',
  height: number,
  style: Style,
  over = 0,
) =>
  picture(
    name,
    [-width / 2, -height / 2, width, height + over],
    () => SHELLS[style][part](HOME_THEMES[style], width, height, style === 0),
    part === 'roof' ? DENSITY.backdrop : DENSITY.building,
  );

/** How far the home reaches: no screen shape, pan or zoom shows more. */
const EXTENT = { width: PANEL.width * 7, above: LEVELS.roof + PANEL.roof, below: 1640 };

export const building = ([1, 2, 3] as const).flatMap((style) => {
  const [own, theme, wall] = [SHELLS[style], HOME_THEMES[style], `room3_fur2_${style}`];
  return [
    floor(`room3_fur1_${style}`, style),
    panel(wall, 'studioWall', PANEL.studio, style),
    panel(`${wall}_1`, 'livingWall', PANEL.living, style),
    panel(`${wall}_3`, 'roof', PANEL.roof, style, 60),
    panel(`${wall}_4`, 'beam', PANEL.beam, style, 24),
    picture(`${wall}_5`, around(330, 230), () => own.upperWindow(theme)),
    picture(`${wall}_6`, around(60, 60), () => own.bracket(theme)),
    picture(`${wall}_7`, around(160, 190), () => own.clock(theme)),
    picture(`${wall}_8`, around(240, 420), () => own.lamp(theme)),
  ];
});

const outside = picture('room3_next_cover', around(94, 66), view.nextCover);

/** She works where she has room: also on the floor. */
const lived: Picture[] = [
  picture('room3_rug', around(820, 240), () => sittingRug(760, '#F2B233', '#F7E6CC'), DENSITY.largeFurniture),
  picture(
    'room3_pastime',
    [-430, -200, 860, 320],
    () =>
      at(-240, 6, clothBasket(['#F2B233', '#E8523F', '#FFF3DC', '#2B8A94']), 1.25) +
      at(-128, 50, wool('#E8523F'), 0.6) +
      at(236, 4, magazines(['#2B8A94', '#E8523F', '#F2B233'], '#FFFDF6'), 1.15) +
      at(126, 44, openBook('#E8523F', pageHeart('#E8523F'))),
    DENSITY.largeFurniture,
  ),
];

const light: Picture[] = [
  picture(
    'room3_light',
    [-700, -200, 1700, 1100],
    () =>
      view.light(-LEVELS.studio, [
        [PLACES.frenchWindow.x, 240],
        [PLACES.window.x, 150],
      ]),
    DENSITY.light,
  ),
  {
    name: 'room3_shade',
    view: [-EXTENT.width / 2, -EXTENT.above, EXTENT.width, EXTENT.above + EXTENT.below],
    draw: () => view.shade(EXTENT.width, EXTENT.above, EXTENT.below, [-LEVELS.living, -LEVELS.studio]),
    density: DENSITY.shade,
    alone: true,
  },
];

/** On a card they lie close together. */
export const closeCushions = furniture(20, 'cushions', undefined, { ...PLACES.cushions, width: 132 });

export const pieces: Picture[] = [
  furniture(3, 'frenchWindow', DENSITY.largeFurniture),
  furniture(4, 'window'),
  furniture(5, 'mannequin'),
  furniture(6, 'carpet', DENSITY.largeFurniture),
  furniture(7, 'bookcase'),
  furniture(8, 'artCorner'),
  furniture(9, 'table'),
  furniture(10, 'workplace'),
  furniture(11, 'plant'),
  furniture(12, 'picture'),
  furniture(13, 'stairs'),
  furniture(14, 'treadmill'),
  furniture(15, 'drawers'),
  furniture(16, 'photoWall'),
  furniture(17, 'pot'),
  furniture(18, 'television'),
  furniture(19, 'tvBench'),
  furniture(20, 'cushions'),
  furniture(21, 'diningTable'),
  furniture(22, 'sofa'),
  furniture(23, 'armchair'),
  furniture(24, 'sideTable'),
  furniture(25, 'flowers'),
  furniture(26, 'railing'),
].flat();

const worn = (name: string, place: Place, piece: Piece) =>
  picture(name, around(place.width + 60, place.height + 80), () => placed(place, piece, 0), DENSITY.rubbish);
const old: Picture[] = [
  floor('room3_old_floor', 0),
  panel('room3_old_wall', 'studioWall', PANEL.studio, 0),
  panel('room3_old_wall_1', 'livingWall', PANEL.living, 0),
  panel('room3_old_roof', 'roof', PANEL.roof, 0),
  panel('room3_old_beam', 'beam', PANEL.beam, 0, 24),
  picture('room3_old_sheets', around(1000, 560), beforePaper.sheets, DENSITY.rubbish),
  picture('room3_old_board', around(300, 220), beforePaper.board, DENSITY.rubbish),
  picture('room3_old_bulb', around(110, 420), beforeHouse.bulb, DENSITY.rubbish),
  worn('room3_old_french', PLACES.frenchWindow, flat(beforeHouse.oldFrenchWindow)),
  worn('room3_old_window', PLACES.window, flat(beforeHouse.oldWindow)),
  worn('room3_old_stairs', PLACES.stairs, beforeHouse.oldStairs),
  worn('room3_old_railing', PLACES.railing, beforeHouse.oldRailing),
  worn('room3_trash8', JUNK.oldTable, beforeFurniture.oldTable),
  worn('room3_trash9', JUNK.sundries, beforeFurniture.sundries),
  worn('room3_trash10', JUNK.oldSofa, beforeFurniture.oldSofa),
  worn('room3_trash11', JUNK.oldCarpet, beforeFurniture.oldCarpet),
  worn('room3_trash12', JUNK.oldShelf, beforeFurniture.oldShelf),
  ...HEAPS.map(({ name }, i) => picture(name, around(400, 360), beforePaper.PROOFS[i], DENSITY.rubbish)),
];

export const home: Home = {
  sprites: ROOM,
  pictures: [...building, ...lived, ...light, outside, ...pieces, ...old],
  leaves: ['oldFloor', 'oldStudioWall', 'oldLivingWall', ...Object.keys(JUNK)],
};
