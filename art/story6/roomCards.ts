/** The option panel's pictures: each option's own drawing on a card. */

import { at, type Box, type CardPicture, card } from '../kit';
import { around } from '../room/pictures';
import * as cinema from './home/cinema';
import { HOME_THEMES } from './home/themes';
import * as walls from './home/walls';
import { choices, lower, STYLES, upper, WIDTH } from './room';
import { PANEL, PLACES } from './roomLayout';

/** Where a card shows something else than the piece's own place. */
const PARTS: Record<string, Box> = {
  room6_fur23_1: [-66, -34, 132, 84],
  room6_fur23_2: [-70, -34, 140, 76],
  room6_fur23_3: [-60, -34, 120, 76],
  room6_fur29_3: [-48, -82, 96, 120],
};
const GROUNDS = ['', '#FFE3B0', '#BFE9D6', '#CDD4FA'];
export const roomCards: CardPicture[] = [
  ...choices.map(({ place, style, picture: { name, draw } }) => {
    const { width, height } = PLACES[place];
    const things = () => (name === 'room6_fur24_1' ? at(0, height / 2, cinema.benchThings()) : '');
    return card(`ui_${name}`, PARTS[name] ?? around(width, height), () => draw() + things(), {
      colour: GROUNDS[style],
    });
  }),
  ...STYLES.flatMap((style) => {
    const theme = HOME_THEMES[style];
    const name = (furniture: number) => `ui_room6_fur${furniture}_${style}`;
    const panel = (draw: () => string) => () => at(-PANEL.width / 2, 0, draw()) + at(PANEL.width / 2, 0, draw());
    const { wall } = lower;
    return [
      card(name(2), around(280, 280), () => walls.lowerFloor(style, theme, WIDTH, lower.floor), { full: true }),
      card(name(20), around(108, 108), () => walls.upperFloor(style, theme, 560, upper.floor), { full: true }),
      card(
        name(3),
        around(wall, wall),
        panel(() => walls.lowerWall(style, theme, PANEL.width, wall) + walls.lowerCornice(theme, PANEL.width, wall)),
        { full: true },
      ),
      card(
        name(21),
        [-PANEL.width * 0.82, -upper.wall / 2, PANEL.width * 1.64, PANEL.width * 1.64],
        panel(
          () =>
            walls.upperWall(style, theme, PANEL.width, upper.wall) +
            walls.upperLamps(style, theme, PANEL.width, upper.wall),
        ),
        { full: true },
      ),
    ];
  }),
];
