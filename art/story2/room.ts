import { at, DENSITY, type Picture, type Theme } from '../kit';
import { eyeAt, type Style } from '../room/form';
import type { Home } from '../room/home';
import type { Place } from '../room/layout';
import { around, picture } from '../room/pictures';
import * as before from './home/before';
import * as lab from './home/colourLab';
import * as labThings from './home/labFurniture';
import * as living from './home/living';
import * as loft from './home/loft';
import * as salon from './home/salon';
import * as salonThings from './home/salonFurniture';
import * as studio from './home/studio';
import { HOME_THEMES } from './home/themes';
import { HEAPS, JUNK, LEVELS, PANEL, PLACES, type PlaceName, ROOM, TILE } from './roomLayout';

/** A drawing that stands on 0,0, moved so that the middle of its place is the picture's origin. */
const placed = (place: Place, piece: studio.Piece, style: Style): string => {
  const line = place.foot > LEVELS.gallery ? LEVELS.living : LEVELS.studio;
  const eye = eyeAt(place.x, Math.min(0, place.foot - line));
  const { width, height, enlarged = 1 } = place;
  return at(0, height / 2, piece(HOME_THEMES[style], eye, width / enlarged, height / enlarged), enlarged);
};
/** A piece in the print loft, the salon and the colour lab. */
const furniture = (
  number: number,
  name: PlaceName,
  designs: [studio.Piece, studio.Piece, studio.Piece],
  density?: number,
  place: Place = PLACES[name],
) =>
  designs.map((piece, i) => {
    const style = (i + 1) as Style;
    const view = around(place.width + 60, place.height + 60);
    return picture(`room3_fur${number}_${style}`, view, () => placed(place, piece, style), density);
  });
/** What belongs to the building needs no perspective. */
const flat =
  (draw: (theme: Theme, width: number, height: number) => string): studio.Piece =>
  (theme, _, width, height) =>
    draw(theme, width, height);

/** Hangs from its nail as it likes. */
const crooked =
  (piece: studio.Piece): studio.Piece =>
  (theme, eye, width, height) =>
    at(0, -height, at(0, height, piece(theme, eye, width, height)), 1, 6);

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
const print: Shell = {
  floor: loft.loftFloor,
  studioWall: loft.studioWall,
  livingWall: loft.livingWall,
  roof: loft.loftRoof,
  beam: loft.loftBeam,
  bracket: loft.loftBracket,
  upperWindow: loft.loftSkylight,
  clock: loft.loftClock,
  lamp: loft.loftLamp,
};
const SHELLS: Record<Style, Shell> = {
  0: print,
  1: print,
  2: {
    floor: salon.salonFloor,
    studioWall: salon.salonStudioWall,
    livingWall: salon.salonLivingWall,
    roof: salon.salonRoof,
    beam: salon.salonBeam,
    bracket: salon.salonBracket,
    upperWindow: salon.salonLunette,
    clock: salon.salonClock,
    lamp: salon.salonLamp,
  },
  3: {
    floor: lab.labFloor,
    studioWall: lab.labStudioWall,
    livingWall: lab.labLivingWall,
    roof: lab.labRoof,
    beam: lab.labBeam,
    bracket: lab.labBracket,
    upperWindow: lab.labBubbles,
    clock: lab.labClock,
    lamp: lab.labLamp,
  },
};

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

const outside = picture('room3_next_cover', around(94, 66), living.nextCover);

const light: Picture[] = [
  picture(
    'room3_light',
    [-700, -200, 1700, 1100],
    () =>
      loft.loftLight(-LEVELS.studio, [
        [PLACES.frenchWindow.x, 240],
        [PLACES.window.x, 150],
      ]),
    DENSITY.light,
  ),
  {
    name: 'room3_shade',
    view: [-EXTENT.width / 2, -EXTENT.above, EXTENT.width, EXTENT.above + EXTENT.below],
    draw: () => loft.loftShade(EXTENT.width, EXTENT.above, EXTENT.below, [-LEVELS.living, -LEVELS.studio]),
    density: DENSITY.shade,
    alone: true,
  },
];

const CUSHIONS: [studio.Piece, studio.Piece, studio.Piece] = [
  living.cushions,
  salonThings.cushions,
  labThings.cushions,
];
/** On a card they lie close together. */
export const closeCushions = furniture(20, 'cushions', CUSHIONS, undefined, { ...PLACES.cushions, width: 132 });

export const pieces: Picture[] = [
  furniture(
    3,
    'frenchWindow',
    [flat(loft.frenchWindow), flat(salon.salonFrench), flat(lab.labFrench)],
    DENSITY.largeFurniture,
  ),
  furniture(4, 'window', [flat(loft.loftWindow), flat(salon.salonWindow), flat(lab.labWindow)]),
  furniture(5, 'mannequin', [studio.mannequin, salonThings.mannequin, labThings.mannequin]),
  furniture(6, 'carpet', [studio.carpet, salonThings.carpet, labThings.carpet], DENSITY.largeFurniture),
  furniture(7, 'bookcase', [studio.bookcase, salonThings.bookcase, labThings.bookcase]),
  furniture(8, 'artCorner', [studio.artCorner, salonThings.artCorner, labThings.artCorner]),
  furniture(9, 'table', [studio.table, salonThings.table, labThings.table]),
  furniture(10, 'workplace', [studio.workplace, salonThings.workplace, labThings.workplace]),
  furniture(11, 'plant', [studio.plant, salonThings.plant, labThings.plant]),
  furniture(12, 'picture', [crooked(studio.picture), crooked(salonThings.picture), crooked(labThings.picture)]),
  furniture(13, 'stairs', [studio.stairs, salonThings.stairs, labThings.stairs]),
  furniture(14, 'treadmill', [living.treadmill, salonThings.treadmill, labThings.treadmill]),
  furniture(15, 'drawers', [living.drawers, salonThings.drawers, labThings.drawers]),
  furniture(16, 'photoWall', [living.photoWall, salonThings.photoWall, labThings.photoWall]),
  furniture(17, 'pot', [living.pot, salonThings.pot, labThings.pot]),
  furniture(18, 'television', [living.television, salonThings.television, labThings.television]),
  furniture(19, 'tvBench', [living.tvBench, salonThings.tvBench, labThings.tvBench]),
  furniture(20, 'cushions', CUSHIONS),
  furniture(21, 'diningTable', [living.diningTable, salonThings.diningTable, labThings.diningTable]),
  furniture(22, 'sofa', [living.sofa, salonThings.sofa, labThings.sofa]),
  furniture(23, 'armchair', [living.armchair, salonThings.armchair, labThings.armchair]),
  furniture(24, 'sideTable', [living.sideTable, salonThings.sideTable, labThings.sideTable]),
  furniture(25, 'flowers', [living.flowers, salonThings.flowers, labThings.flowers]),
  furniture(26, 'railing', [living.railing, salonThings.railing, labThings.railing]),
].flat();

const worn = (name: string, place: Place, piece: studio.Piece) =>
  picture(name, around(place.width + 60, place.height + 80), () => placed(place, piece, 0), DENSITY.rubbish);
const old: Picture[] = [
  floor('room3_old_floor', 0),
  panel('room3_old_wall', 'studioWall', PANEL.studio, 0),
  panel('room3_old_wall_1', 'livingWall', PANEL.living, 0),
  panel('room3_old_roof', 'roof', PANEL.roof, 0),
  panel('room3_old_beam', 'beam', PANEL.beam, 0, 24),
  picture('room3_old_sheets', around(1000, 560), before.sheets, DENSITY.rubbish),
  picture('room3_old_board', around(300, 220), before.board, DENSITY.rubbish),
  picture('room3_old_bulb', around(110, 420), before.bulb, DENSITY.rubbish),
  worn('room3_old_french', PLACES.frenchWindow, (theme, _, w, h) => before.oldFrenchWindow(theme, w, h)),
  worn('room3_old_window', PLACES.window, (theme, _, w, h) => before.oldWindow(theme, w, h)),
  worn('room3_old_stairs', PLACES.stairs, before.oldStairs),
  worn('room3_old_railing', PLACES.railing, before.oldRailing),
  worn('room3_trash8', JUNK.oldTable, before.oldTable),
  worn('room3_trash9', JUNK.sundries, before.sundries),
  worn('room3_trash10', JUNK.oldSofa, before.oldSofa),
  worn('room3_trash11', JUNK.oldCarpet, before.oldCarpet),
  worn('room3_trash12', JUNK.oldShelf, before.oldShelf),
  ...HEAPS.map(({ name }, i) => picture(name, around(400, 360), before.PROOFS[i], DENSITY.rubbish)),
];

export const home: Home = {
  sprites: ROOM,
  pictures: [...building, ...light, outside, ...pieces, ...old],
  leaves: ['oldFloor', 'oldStudioWall', 'oldLivingWall', ...Object.keys(JUNK)],
};
