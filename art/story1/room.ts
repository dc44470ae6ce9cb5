import { at, type Box, DENSITY, type Picture, THEMES } from '../kit';
import { bed, duvet, footboard, pillows, wornBed } from '../room/bed';
import { carpet } from '../room/carpets';
import { ceilingTile } from '../room/ceilings';
import { curtains } from '../room/curtains';
import { computer, desk, deskLamp } from '../room/deskThings';
import { floorHole, floorTile } from '../room/floors';
import { eyeAt, type Piece, type Style } from '../room/form';
import type { Choice, Home } from '../room/home';
import { roomLight, sunbeams } from '../room/light';
import { around, picture } from '../room/pictures';
import { bigTeddy, guitar, monstera, witheredPlant } from '../room/plants';
import { boxes, HEAPS, wornTable } from '../room/rubbish';
import { armchair, chair } from '../room/seats';
import { wallCabinet } from '../room/stores';
import { pictures, wallDecor, wallHanging } from '../room/wallArt';
import { bareBricks, wallPanel } from '../room/walls';
import { window, windowHole } from '../room/windows';
import { canvases, floorOfPaper, ledge } from './atelier';
import { balloon, idea, mural, paperBoat } from './mural';
import { CEILING_HEIGHT, FLOOR_LINE, PANEL, PLACES, ROOM, TILE, WINDOW } from './roomLayout';

export const OPTIONS: Style[] = [1, 2, 3];
const WORN = THEMES[0];

/** The same thing for all three options. */
const options = (name: string, view: Box, draw: (style: Style) => string, density: number = DENSITY.furniture) =>
  OPTIONS.map((style) => picture(`${name}_${style}`, view, () => draw(style), density));

/** A drawing of a piece at its place in the room, around the picture's origin. */
function placed(place: keyof typeof PLACES, piece: Piece, style: Style): string {
  const { x, foot, middle } = PLACES[place];
  const eye = eyeAt(x, foot - FLOOR_LINE);
  return at(0, middle, piece(style, THEMES[style], eye), eye.scale);
}
const furniture = (name: string, place: keyof typeof PLACES, piece: Piece, density: number = DENSITY.furniture) =>
  options(name, around(560, 760), (style) => placed(place, piece, style), density);
const worn = (name: string, place: keyof typeof PLACES, piece: Piece) =>
  picture(name, around(560, 760), () => placed(place, piece, 0), DENSITY.rubbish);

const tileView = around(TILE.width, TILE.height);
const panelView = around(PANEL.width, PANEL.height);

const tile = (name: string, style: Style) =>
  picture(name, tileView, () => floorTile(style, THEMES[style], TILE.width, TILE.height), DENSITY.building);
const panel = (name: string, style: Style) =>
  picture(name, panelView, () => wallPanel(style, THEMES[style], PANEL.width, PANEL.height), DENSITY.building);
const ceiling = (name: string, style: Style) =>
  picture(name, tileView, () => ceilingTile(style, THEMES[style], TILE.width, TILE.height), DENSITY.building);

const shell: Picture[] = OPTIONS.flatMap((style) => [
  tile(`room1_fur1_${style}`, style),
  picture(`room1_fur2_${style}`, around(260, 260), () => wallHanging(style, THEMES[style])),
  panel(`room1_fur2_${style}_1`, style),
  picture(`room1_fur2_${style}_2`, around(300, 380), () => wallDecor(style, THEMES[style])),
  ceiling(`room1_fur2_${style}_3`, style),
  ...OPTIONS.map((wall) =>
    picture(`room1_fur3_${style}_${wall}`, around(400, 420), () => window(style, THEMES[wall]), DENSITY.largeFurniture),
  ),
]);

const curtainsAtRod = (style: Style) => at(0, -125, curtains(style, THEMES[style]), 0.82);
const ornaments: Piece = (style, theme, eye) => [monstera, monstera, bigTeddy, guitar][style](style, theme, eye);

const chosen: Picture[] = [
  ...options('room1_fur4', around(560, 760), curtainsAtRod, DENSITY.largeFurniture),
  ...furniture('room1_fur5', 'bed', bed, DENSITY.largeFurniture),
  picture('room1_fur5_3_2', around(560, 760), () => placed('bed', footboard, 3)),
  ...furniture('room1_fur6', 'bed', duvet, DENSITY.largeFurniture),
  ...furniture('room1_fur7', 'bed', pillows),
  ...options('room1_fur8', around(640, 300), (style) => carpet(style, THEMES[style]), DENSITY.largeFurniture),
  ...furniture('room1_fur9', 'armchair', armchair),
  ...options('room1_fur10', around(300, 260), (style) => at(0, 0, pictures(style, THEMES[style]), 0.85)),
  ...options('room1_fur11', around(320, 280), (style) => wallCabinet(style, THEMES[style])),
  ...furniture('room1_fur12', 'desk', desk),
  ...options('room1_fur13', around(300, 300), (style) => at(0, 45, deskLamp(style, THEMES[style]))),
  ...options('room1_fur14', around(300, 260), (style) => at(0, 45, computer(style, THEMES[style]))),
  ...furniture('room1_fur15', 'chair', chair),
  ...furniture('room1_fur16', 'ornament', ornaments),
];

/** How far the room reaches: no screen shape, pan or zoom shows more. */
const EXTENT = { width: PANEL.width * 8, above: PANEL.height + CEILING_HEIGHT, below: 1250 };
const light: Picture = {
  name: 'room1_light',
  view: [-EXTENT.width / 2, -FLOOR_LINE - EXTENT.above, EXTENT.width, EXTENT.above + EXTENT.below],
  draw: () => at(0, -FLOOR_LINE, roomLight(EXTENT.width, PANEL.height, EXTENT.above, EXTENT.below, WINDOW.x)),
  density: DENSITY.shade,
  alone: true,
};

/** Hers in every style. */
const own: Picture[] = [
  picture('room1_sunbeams', [-620, -140, 820, 800], sunbeams, DENSITY.shade),
  picture('room1_mural', around(1280, 300), mural, DENSITY.backdrop),
  picture('room1_balloon', [-110, -130, 220, 290], balloon, DENSITY.backdrop),
  picture('room1_boat', [-100, -90, 200, 170], paperBoat, DENSITY.backdrop),
  picture('room1_canvases', [-100, -160, 200, 180], canvases),
  picture('room1_ledge', [-130, -120, 260, 150], ledge),
  picture('room1_drawing', around(1200, 320), floorOfPaper, DENSITY.largeFurniture),
];

const before: Picture[] = [
  light,
  picture('room1_old_bricks', around(300, 280), () => bareBricks(WORN), DENSITY.rubbish),
  tile('room1_old_floor', 0),
  panel('room1_old_wall', 0),
  ceiling('room1_old_ceiling', 0),
  picture('room1_old_hole', around(240, 140), () => floorHole(WORN), DENSITY.rubbish),
  picture('room1_old_rug', around(640, 300), () => carpet(0, WORN), DENSITY.rubbish),
  picture(
    'room1_old_frames',
    around(300, 260),
    () => at(0, 0, pictures(0, WORN) + at(-52, 4, idea(), 1, -14), 0.85),
    DENSITY.rubbish,
  ),
  picture('room1_old_shelf', around(320, 280), () => wallCabinet(0, WORN), DENSITY.rubbish),
  picture('room1_old_clock', around(240, 240), () => wallDecor(0, WORN), DENSITY.rubbish),
  picture('room1_old_window', around(400, 420), () => window(0, WORN), DENSITY.rubbish),
  picture('room1_trash14', around(400, 420), () => windowHole(WORN), DENSITY.rubbish),
  picture('room1_old_curtain', around(560, 760), () => curtainsAtRod(0), DENSITY.rubbish),
  worn('room1_old_bed', 'bed', (_, theme, eye) => wornBed(theme, eye)),
  worn('room1_old_table', 'oldTable', wornTable),
  worn('room1_old_boxes', 'boxes', boxes),
  worn('room1_old_plant', 'ornament', witheredPlant),
  ...HEAPS.map((heap, i) => picture(`room1_trash${i + 5}`, around(320, 280), () => at(0, 40, heap()))),
];

/** What the game itself shows once something else has been chosen. */
const FOLLOWING: Record<string, (choice: Choice) => string> = {
  sunbeams: () => 'room1_sunbeams',
  // One bed has its foot in front of the duvet.
  bedTail: (choice) => (choice(5) === 3 ? 'room1_fur5_3_2' : ''),
};

export const home: Home = {
  sprites: ROOM,
  pictures: [...shell, ...own, ...chosen, ...before],
  leaves: ['oldFloor', 'oldWall', 'oldBed', 'oldTable', 'boxes', 'junk'],
  shows: ({ name }, choice) => FOLLOWING[name]?.(choice),
};
