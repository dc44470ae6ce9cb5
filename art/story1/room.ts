import { at, type Box, type Picture, THEMES } from '../kit';
import { bed, duvet, footboard, pillows, wornBed } from '../room/bed';
import { carpet } from '../room/carpets';
import { curtains } from '../room/curtains';
import { computer, desk, deskLamp } from '../room/deskThings';
import { door } from '../room/doors';
import { floorHole, floorTile } from '../room/floors';
import { eyeAt, type Piece, type Style } from '../room/form';
import { roomLight } from '../room/light';
import { bigTeddy, guitar, monstera } from '../room/plants';
import { boxes, broom, dirt, dustpan, HEAPS, hammer, smoke, wornTable } from '../room/rubbish';
import { armchair, chair } from '../room/seats';
import { wallCabinet } from '../room/stores';
import { pictures, wallDecor } from '../room/wallArt';
import { bareBricks, friezePanel, wallPanel } from '../room/walls';
import { window, windowHole } from '../room/windows';
import { FLOOR_LINE, PANEL, SPOTS, TILE, WINDOW } from './roomLayout';

const OPTIONS: Style[] = [1, 2, 3];
/** The room is zoomed to at most 1.25, but phones have more pixels than units. */
const SHARP = 1.3;
const WORN = THEMES[0];

const around = (width: number, height: number): Box => [-width / 2, -height / 2, width, height];
const picture = (name: string, view: Box, draw: () => string, density = SHARP): Picture => ({
  name,
  view,
  draw,
  density,
});
/** The same thing for all three options. */
const options = (name: string, view: Box, draw: (style: Style) => string, density = SHARP) =>
  OPTIONS.map((style) => picture(`${name}_${style}`, view, () => draw(style), density));

/** A drawing of a piece at its place in the room, around the picture's origin. */
function placed(spot: keyof typeof SPOTS, piece: Piece, style: Style): string {
  const { x, foot, middle } = SPOTS[spot];
  const eye = eyeAt(x, foot - FLOOR_LINE);
  return at(0, middle, piece(style, THEMES[style], eye), eye.scale);
}
const furniture = (name: string, spot: keyof typeof SPOTS, piece: Piece) =>
  options(name, around(560, 760), (style) => placed(spot, piece, style));
const worn = (name: string, spot: keyof typeof SPOTS, piece: Piece) =>
  picture(name, around(560, 760), () => placed(spot, piece, 0), 1.2);

const tileView = around(TILE.width, TILE.height);
const panelView = around(PANEL.width, PANEL.height);
/** The frieze's decoration hangs down over the panel below. */
const friezeView: Box = [-PANEL.width / 2, -PANEL.friezeHeight / 2, PANEL.width, PANEL.friezeHeight + 90];

const shell: Picture[] = [
  ...options('room1_fur1', tileView, (style) => floorTile(style, THEMES[style], TILE.width, TILE.height)),
  ...OPTIONS.flatMap((style) => {
    const theme = THEMES[style];
    const name = `room1_fur2_${style}`;
    return [
      picture(name, around(260, 460), () => door(style, theme)),
      picture(`${name}_1`, panelView, () => wallPanel(style, theme, PANEL.width, PANEL.height), 1),
      picture(`${name}_2`, around(300, 380), () => wallDecor(style, theme)),
      picture(`${name}_3`, friezeView, () => friezePanel(style, theme, PANEL.width, PANEL.friezeHeight), 0.8),
    ];
  }),
  ...OPTIONS.flatMap((style) =>
    OPTIONS.map((wall) =>
      picture(`room1_fur3_${style}_${wall}`, around(400, 420), () => window(style, THEMES[wall]), 1.2),
    ),
  ),
];

const curtainsAtRod = (style: Style) => at(0, -125, curtains(style, THEMES[style]), 0.82);
const ornaments: Piece = (style, theme, eye) => [monstera, monstera, bigTeddy, guitar][style](style, theme, eye);

const chosen: Picture[] = [
  ...options('room1_fur4', around(560, 760), curtainsAtRod, 1.2),
  ...furniture('room1_fur5', 'bed', bed),
  picture('room1_fur5_3_2', around(560, 760), () => placed('bed', footboard, 3)),
  ...furniture('room1_fur6', 'bed', duvet),
  ...furniture('room1_fur7', 'bed', pillows),
  ...options('room1_fur8', around(640, 300), (style) => carpet(style, THEMES[style]), 1.2),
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
const EXTENT = { width: PANEL.width * 8, above: PANEL.height + PANEL.friezeHeight, below: 1250 };
const light: Picture = {
  name: 'room1_light',
  view: [-EXTENT.width / 2, -FLOOR_LINE - EXTENT.above, EXTENT.width, EXTENT.above + EXTENT.below],
  draw: () => at(0, -FLOOR_LINE, roomLight(EXTENT.width, EXTENT.above, EXTENT.below, WINDOW.x)),
  density: 0.25,
  alone: true,
};

const before: Picture[] = [
  light,
  picture('room1_old_bricks', around(300, 280), () => bareBricks(WORN), 1),
  picture('room1_old_floor', tileView, () => floorTile(0, WORN, TILE.width, TILE.height)),
  picture('room1_old_wall', panelView, () => wallPanel(0, WORN, PANEL.width, PANEL.height), 1),
  picture('room1_old_frieze', friezeView, () => friezePanel(0, WORN, PANEL.width, PANEL.friezeHeight), 0.6),
  picture('room1_old_hole', around(240, 140), () => floorHole(WORN), 1),
  picture('room1_old_rug', around(640, 300), () => carpet(0, WORN), 1),
  picture('room1_old_frames', around(300, 260), () => at(0, 0, pictures(0, WORN), 0.85), 1.2),
  picture('room1_old_shelf', around(320, 280), () => wallCabinet(0, WORN), 1.2),
  picture('room1_old_clock', around(240, 240), () => wallDecor(0, WORN), 1.2),
  picture('room1_old_door', around(260, 460), () => door(0, WORN), 1),
  picture('room1_old_window', around(400, 420), () => window(0, WORN), 1.2),
  picture('room1_trash14', around(400, 420), () => windowHole(WORN), 1.2),
  picture('room1_old_curtain', around(560, 760), () => curtainsAtRod(0), 1),
  worn('room1_old_bed', 'bed', (_, theme, eye) => wornBed(theme, eye)),
  worn('room1_old_table', 'oldTable', wornTable),
  worn('room1_old_boxes', 'boxes', boxes),
  ...HEAPS.map((heap, i) => picture(`room1_trash${i + 5}`, around(320, 280), () => at(0, 40, heap()))),
];

const tools: Picture[] = [
  picture('room1_broom', [-70, -60, 140, 270], () => broom(THEMES[1])),
  picture('room1_dustpan', around(280, 140), () => dustpan(THEMES[1])),
  picture('room1_dirt1', around(120, 100), () => dirt(1)),
  picture('room1_dirt2', around(120, 100), () => dirt(2)),
  picture('room1_hammer', [-170, -80, 200, 160], () => hammer(THEMES[1])),
  picture('room1_smoke', around(340, 280), smoke, 1),
];

export const roomPictures: Picture[] = [...shell, ...chosen, ...before, ...tools];
