import {
  at,
  type Box,
  bloom,
  box,
  clay,
  clip,
  DENSITY,
  fill,
  heart,
  line,
  type Picture,
  poly,
  soft,
  THEMES,
} from '../kit';
import { bed, duvet, footboard, pillows, wornBed } from '../room/bed';
import { carpet } from '../room/carpets';
import { curtains } from '../room/curtains';
import { computer, desk, deskLamp } from '../room/deskThings';
import { floorHole, floorTile } from '../room/floors';
import { eyeAt, type Piece, type Style } from '../room/form';
import type { Home } from '../room/home';
import { roomLight } from '../room/light';
import { pencils, slippers } from '../room/lived';
import { around, picture } from '../room/pictures';
import { bigTeddy, guitar, monstera, witheredPlant } from '../room/plants';
import { boxes, HEAPS, wornTable } from '../room/rubbish';
import { armchair, chair } from '../room/seats';
import { wallCabinet } from '../room/stores';
import { pictures, wallDecor, wallHanging } from '../room/wallArt';
import { bareBricks, friezePanel, wallPanel } from '../room/walls';
import { window, windowHole } from '../room/windows';
import { FLOOR_LINE, PANEL, PLACES, ROOM, TILE, WINDOW } from './roomLayout';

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
/** The frieze's decoration hangs down over the panel below. */
const friezeView: Box = [-PANEL.width / 2, -PANEL.friezeHeight / 2, PANEL.width, PANEL.friezeHeight + 90];

const tile = (name: string, style: Style) =>
  picture(name, tileView, () => floorTile(style, THEMES[style], TILE.width, TILE.height), DENSITY.building);
const panel = (name: string, style: Style) =>
  picture(name, panelView, () => wallPanel(style, THEMES[style], PANEL.width, PANEL.height), DENSITY.building);
const frieze = (name: string, style: Style) =>
  picture(name, friezeView, () => friezePanel(style, THEMES[style], PANEL.width, PANEL.friezeHeight), DENSITY.backdrop);

const shell: Picture[] = OPTIONS.flatMap((style) => [
  tile(`room1_fur1_${style}`, style),
  picture(`room1_fur2_${style}`, around(260, 260), () => wallHanging(style, THEMES[style])),
  panel(`room1_fur2_${style}_1`, style),
  picture(`room1_fur2_${style}_2`, around(300, 380), () => wallDecor(style, THEMES[style])),
  frieze(`room1_fur2_${style}_3`, style),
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
const EXTENT = { width: PANEL.width * 8, above: PANEL.height + PANEL.friezeHeight, below: 1250 };
const light: Picture = {
  name: 'room1_light',
  view: [-EXTENT.width / 2, -FLOOR_LINE - EXTENT.above, EXTENT.width, EXTENT.above + EXTENT.below],
  draw: () => at(0, -FLOOR_LINE, roomLight(EXTENT.width, EXTENT.above, EXTENT.below, WINDOW.x)),
  density: DENSITY.shade,
  alone: true,
};

/** An illustrator draws on the floor: a roll of paper, as long as the picture wants to be. */
function longDrawing(): string {
  const sheet = poly(
    [
      [-300, -46],
      [262, -58],
      [300, 52],
      [-346, 62],
    ],
    8,
  );
  const drawn = (x: number, y: number, markup: string, size: number, angle = 0) =>
    at(x, y, `<g transform="scale(${size} ${size * 0.52})">${at(0, 0, markup, 1, angle)}</g>`);
  const hill = (x: number, wide: number, colour: string) =>
    fill(`M${x - wide} 56Q${x} ${-30} ${x + wide} 56Z`, colour, 0.85);
  return (
    at(6, 12, soft(sheet, '#5B3A5E', 0.3, 7)) +
    fill(sheet, '#FFFDF6') +
    clip(
      sheet,
      hill(-190, 190, '#A9E0C4') +
        hill(60, 220, '#7FCFB4') +
        drawn(-70, -18, bloom(0, 0, 30, '#FFC94A', '#FFE9A6'), 1.3) +
        drawn(-236, 8, bloom(0, 0, 24, '#FF8FA8', '#FFE08A'), 1.1) +
        drawn(-150, 34, bloom(0, 0, 24, '#FFFFFF', '#FFC53D'), 1) +
        drawn(60, 26, bloom(0, 0, 24, '#FF8FA8', '#FFE08A'), 1.2, 20) +
        drawn(160, -14, fill(heart(0, 0, 34), '#F0607E'), 1.2, -8) +
        line('M196 30Q214 12 230 30T262 26', '#4FB9A4', 5, 0.8),
    ) +
    // the rest of the roll
    at(284, -4, soft(box(-6, -56, 46, 124, 20), '#5B3A5E', 0.3, 6)) +
    at(284, -4, clay(box(-22, -62, 46, 124, 22), '#FFF6E4', { depth: 9 })) +
    at(284, -4, line('M2 -52Q14 -46 12 -36', '#D9BFA8', 4, 0.8)) +
    at(214, 88, pencils(['#F0607E', '#35B9A6', '#FFC53D', '#7C6BD6']), 1.7) +
    at(-402, 66, slippers('#F7A8BC'), 1.05, -6)
  );
}

const before: Picture[] = [
  light,
  picture('room1_drawing', around(960, 300), longDrawing, DENSITY.largeFurniture),
  picture('room1_old_bricks', around(300, 280), () => bareBricks(WORN), DENSITY.rubbish),
  tile('room1_old_floor', 0),
  panel('room1_old_wall', 0),
  frieze('room1_old_frieze', 0),
  picture('room1_old_hole', around(240, 140), () => floorHole(WORN), DENSITY.rubbish),
  picture('room1_old_rug', around(640, 300), () => carpet(0, WORN), DENSITY.rubbish),
  picture('room1_old_frames', around(300, 260), () => at(0, 0, pictures(0, WORN), 0.85), DENSITY.rubbish),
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

/** One bed has its foot in front of the duvet. */
export const home: Home = {
  sprites: ROOM,
  pictures: [...shell, ...chosen, ...before],
  leaves: ['oldFloor', 'oldWall', 'oldBed', 'oldTable', 'boxes', 'junk'],
  shows: ({ name }, choice) => (name === 'bedTail' ? (choice(5) === 3 ? 'room1_fur5_3_2' : '') : undefined),
};
