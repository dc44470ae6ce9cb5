/** All pictures of the home: its shell, the chosen pieces, what was there before, and the option panel's cards. */

import { at, type Box, DENSITY, type Picture } from '../kit';
import { eyeAt, type Style } from '../room/form';
import type { Home } from '../room/home';
import { alone, around, picture } from '../room/pictures';
import * as bathroom from './home/bathroomBefore';
import * as before from './home/before';
import * as house from './home/building';
import * as cinema from './home/cinema';
import * as emeraldCinema from './home/emeraldCinema';
import * as emeraldHall from './home/emeraldHall';
import * as emeraldWardrobe from './home/emeraldWardrobe';
import * as hall from './home/hall';
import * as midnightCinema from './home/midnightCinema';
import * as midnightHall from './home/midnightHall';
import * as midnightWardrobe from './home/midnightWardrobe';
import type { Furniture } from './home/motifs';
import { HOME_THEMES } from './home/themes';
import * as walls from './home/walls';
import * as wardrobe from './home/wardrobe';
import { EXTENT, HOME, JUNK, LOWER, PANEL, PLACES, type PlaceName, ROOM, UPPER } from './roomLayout';

/** Room round a piece for its shadow and its light. */
const MARGIN = 70;
/** A piece at its place, with the picture's origin in the middle of its box. */
function placed(name: string, place: PlaceName, piece: Furniture, style: Style, density?: number): Picture {
  const { x, foot, width, height, lifted } = PLACES[place] as (typeof PLACES)['sofa'] & { lifted?: boolean };
  const wall = foot >= UPPER.front ? UPPER.line : LOWER.line;
  const eye = eyeAt(x, lifted ? 0 : foot - wall);
  return picture(
    name,
    around(width + MARGIN * 2, height + MARGIN * 2),
    () => at(0, height / 2, piece(HOME_THEMES[style], eye), eye.scale),
    density,
  );
}

// ---- the shell ----

export const WIDTH = HOME.right - HOME.left;
export const lower = { floor: LOWER.line - LOWER.front, wall: LOWER.ceiling - LOWER.line };
export const upper = { floor: UPPER.line - UPPER.front, wall: UPPER.ceiling - UPPER.line };
export const STYLES: Style[] = [1, 2, 3];

const EDGE = 60;
/** Where the floor between the storeys ends: each storey's lights go on with its own new wall. */
const BETWEEN = -LOWER.ceiling - 24;
const lowerShell = {
  name: 'room6_old_lowerShell',
  view: [HOME.left - EDGE, BETWEEN, WIDTH + EDGE * 2, -LOWER.front + EDGE - BETWEEN] satisfies Box,
};
const upperShell = {
  name: 'room6_old_upperShell',
  view: [HOME.left - EDGE, -UPPER.ceiling - 150, WIDTH + EDGE * 2, BETWEEN + UPPER.ceiling + 151] satisfies Box,
};
/** As far to each side as any screen shows the final show. */
const AUDIENCE = 1000;
const shell: Picture[] = [
  alone('room6_night', around(EXTENT.x * 2, EXTENT.y * 2), house.night, 0.5),
  alone(
    'room6_shell',
    [HOME.left - 60, -UPPER.ceiling - 150, WIDTH + 120, UPPER.ceiling - LOWER.front + 210],
    () => house.shell(),
    0.8,
  ),
  picture(
    'room6_old_marks',
    [HOME.left, -UPPER.ceiling, WIDTH, UPPER.ceiling - UPPER.line],
    before.marks,
    DENSITY.backdrop,
  ),
  picture('room6_threshold', [-110, -LOWER.front - 56, 392, 104], house.threshold),
  alone('room6_audience', [-AUDIENCE, -LOWER.front + 60, AUDIENCE * 2, 1150], () => house.audience(AUDIENCE), 0.5),
  picture('room6_dusk', around(120, 200), () => house.dusk(70), DENSITY.light),
  picture('room6_spotlight', [-340, -1210, 680, 1290], house.spotlight, DENSITY.light),
  ...[lowerShell, upperShell].map(({ name, view }) => picture(name, view, () => house.shell(false), DENSITY.backdrop)),
  picture(
    'room6_lowerLight',
    around(WIDTH, lower.floor + lower.wall),
    () => house.roomLight(WIDTH, lower.floor + lower.wall, lower.wall - (lower.floor + lower.wall) / 2, 60),
    DENSITY.shade,
  ),
  picture(
    'room6_upperLight',
    around(WIDTH, upper.floor + upper.wall),
    () => house.roomLight(WIDTH, upper.floor + upper.wall, upper.wall - (upper.floor + upper.wall) / 2, 120, 0.16),
    DENSITY.shade,
  ),
  ...STYLES.flatMap((style) => {
    const theme = HOME_THEMES[style];
    const panel = (name: string, { wall }: typeof lower, draw: (width: number, height: number) => string) =>
      picture(name, around(PANEL.width, wall), () => draw(PANEL.width, wall), DENSITY.building);
    return [
      picture(
        `room6_fur2_${style}`,
        around(WIDTH, lower.floor),
        () => walls.lowerFloor(style, theme, WIDTH, lower.floor),
        DENSITY.building,
      ),
      picture(
        `room6_fur20_${style}`,
        around(WIDTH, upper.floor),
        () => walls.upperFloor(style, theme, WIDTH, upper.floor),
        DENSITY.building,
      ),
      panel(`room6_fur3_${style}`, lower, (w, h) => walls.lowerWall(style, theme, w, h)),
      panel(`room6_fur3_${style}_1`, lower, (w, h) => walls.lowerCornice(theme, w, h)),
      panel(`room6_fur21_${style}`, upper, (w, h) => walls.upperWall(style, theme, w, h)),
      panel(`room6_fur21_${style}_1`, upper, (w, h) => walls.upperLamps(style, theme, w, h)),
    ];
  }),
];

// ---- the pieces ----

type Below = keyof (typeof BELOW)[number];
type Above = keyof typeof cinema & keyof typeof emeraldCinema & keyof typeof midnightCinema;
const BELOW = [
  { ...hall, ...wardrobe },
  { ...emeraldHall, ...emeraldWardrobe },
  { ...midnightHall, ...midnightWardrobe },
];
const ABOVE = [cinema, emeraldCinema, midnightCinema];

/** Each piece by its furniture number, with its place and the name of its drawing in every style. */
const WARDROBE: [furniture: number, place: PlaceName, piece: Below][] = [
  [1, 'stairs', 'stairs'],
  [4, 'window', 'frenchWindow'],
  [5, 'dressingTable', 'dressingTable'],
  [6, 'wardrobe', 'wardrobe'],
  [7, 'shoeCase', 'shoeCase'],
  [8, 'carpet', 'carpet'],
  [9, 'bagCase', 'bagCase'],
  [10, 'displayCase', 'displayCase'],
  [11, 'flowers', 'flowers'],
  [12, 'sofa', 'sofa'],
  [13, 'curtain', 'curtain'],
  [14, 'ornament', 'ornament'],
  [15, 'table', 'table'],
  [16, 'mirror', 'mirror'],
  [17, 'cosmetics', 'cosmetics'],
  [18, 'chair', 'chair'],
  [19, 'pot', 'pot'],
];
const CINEMA: [furniture: number, place: PlaceName, piece: Above][] = [
  [22, 'screen', 'screen'],
  [23, 'spotlight', 'spotlight'],
  [24, 'bench', 'bench'],
  [25, 'speaker1', 'speaker'],
  [26, 'rockingChair', 'rockingChair'],
  [27, 'poster', 'poster'],
  [28, 'sideTable', 'sideTable'],
  [29, 'recordPlayer', 'recordPlayer'],
  [30, 'fridge', 'fridge'],
  [31, 'sofa1', 'sofa'],
  [32, 'teaTable', 'teaTable'],
  [33, 'projector', 'projector'],
];
interface Choice {
  furniture: number;
  place: PlaceName;
  style: Style;
  picture: Picture;
}
const choice = (furniture: number, place: PlaceName, style: Style, piece: Furniture): Choice => ({
  furniture,
  place,
  style,
  picture: placed(`room6_fur${furniture}_${style}`, place, piece, style),
});
export const choices = STYLES.flatMap((style) => [
  ...WARDROBE.map(([furniture, place, piece]) => choice(furniture, place, style, BELOW[style - 1][piece])),
  ...CINEMA.map(([furniture, place, piece]) => choice(furniture, place, style, ABOVE[style - 1][piece])),
]);
const chosen = choices.map(({ picture }) => picture);

// ---- what was there before ----

const WORN = HOME_THEMES[0];
const OLD: [name: string, place: PlaceName, piece: Furniture][] = [
  ['window', 'window', before.window],
  ['stairs', 'stairs', before.stairs],
  ['sofa', 'oldSofa', before.sofa],
  ['lamp', 'oldLamp', before.lamp],
  ['carpet', 'oldCarpet', before.carpet],
  ['rack', 'oldRack', before.rack],
  ['mirror', 'oldMirror', before.mirror],
  ['wardrobe', 'oldWardrobe', before.wardrobe],
  ['bathMirror', 'bathMirror', bathroom.bathMirror],
  ['washstand', 'washstand', bathroom.washstand],
  ['pipe', 'pipe', bathroom.pipe],
  ['toilet', 'toilet', bathroom.toilet],
  ['tub', 'tub', bathroom.tub],
  ['bathCase', 'bathCase', bathroom.bathCase],
];
const old: Picture[] = [
  ...OLD.map(([name, place, piece]) => placed(`room6_old_${name}`, place, piece, 0, DENSITY.rubbish)),
  picture('room6_old_peel', around(120, 170), () => before.peel(WORN), DENSITY.rubbish),
  picture('room6_wrench', around(260, 260), bathroom.wrench),
  picture('room6_old_leak', around(200, 220), bathroom.leak, DENSITY.rubbish),
  picture('room6_old_floor', around(WIDTH, lower.floor), () => before.floor(WORN, WIDTH, lower.floor), DENSITY.rubbish),
  picture(
    'room6_old_wall',
    around(PANEL.width, lower.wall),
    () => before.wall(WORN, PANEL.width, lower.wall),
    DENSITY.rubbish,
  ),
  picture(
    'room6_old_tiles',
    around(WIDTH, upper.floor),
    () => bathroom.bathFloor(WORN, WIDTH, upper.floor),
    DENSITY.rubbish,
  ),
  picture(
    'room6_old_bathWall',
    around(PANEL.width, upper.wall),
    () => bathroom.bathWall(WORN, PANEL.width, upper.wall),
    DENSITY.rubbish,
  ),
];

const extras: Picture[] = [
  picture('room6_fur211', around(320, 320), cinema.marqueeStar),
  picture('room6_fur212', around(320, 320), cinema.wallFan),
  picture('room6_fur24_things', around(260, 180), () => at(0, PLACES.bench.height / 2, cinema.benchThings())),
];

/** What comes with one option of a choice only. */
const ONLY: Record<string, [furniture: number, option: number]> = {
  room6_fur211: [21, 1],
  room6_fur212: [21, 2],
  things: [24, 1],
};
export const home: Home = {
  sprites: ROOM,
  pictures: [...shell, ...extras, ...chosen, ...old],
  leaves: [...JUNK, 'oldFloor', 'hideWall', 'hideFloor2', 'hidewall2'],
  shows({ name, picture }, choice) {
    if (!(name in ONLY)) return undefined;
    const [furniture, option] = ONLY[name];
    return choice(furniture) === option ? picture : '';
  },
};
