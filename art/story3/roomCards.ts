/** The option panel's pictures: each option's own drawing on a card. */

import { at, type Box, type CardPicture, card } from '../kit';
import * as shell from './home/shell';
import type { Style } from './home/themes';
import { FLOORS, HOME_PIECES, PIECE_NAMES, STYLES } from './room';
import { PANEL, PLACES, type Place, type PlaceName, TILE } from './roomLayout';

const wallCard = (style: Style) => shell.wall(style) + shell.window(style);

const GROUNDS = { 1: '#BFE3F2', 2: '#FFD9A0', 3: '#C4E8CE' };
/** The part of a piece that tells its options apart, round its foot; the others show whole. */
const DETAILS: Partial<Record<PlaceName, Box>> = {
  hedge: [-62, -82, 124, 104],
  poolTiles: [-51, -66, 102, 66],
  spiral: [-96, -208, 192, 214],
  gardenLamp: [-78, -446, 188, 198],
  door: [-112, -356, 224, 234],
  terraceLamp: [-78, -262, 156, 168],
  railing: [-74, -72, 148, 80],
  cabana: [-126, -298, 252, 306],
  fence: [-100, -142, 200, 150],
  greenery: [-58, -116, 116, 116],
  chairs: [-152, -146, 132, 152],
  sofa: [-122, -140, 244, 176],
  bigPot: [-82, -276, 164, 282],
  pool: [-14, -196, 240, 240],
  fenceFlowers: [-70, -104, 140, 112],
  parasol: [-160, -374, 320, 260],
  cushions: [-98, -84, 196, 92],
};
const FULL: PlaceName[] = ['pool', 'hedge', 'poolTiles', 'spiral', 'gardenLamp', 'door'];
const cardOf = (fur: number, style: Style, part: Box, draw: () => string, full = false) =>
  card(`ui_room5_fur${fur}_${style}`, part, draw, { colour: GROUNDS[style], full });

export const roomCards: CardPicture[] = [
  ...STYLES.flatMap((style) => [
    ...Object.entries(FLOORS).map(([fur, draw]) =>
      cardOf(Number(fur), style, [-58, -TILE.height / 2, TILE.height, TILE.height], draw[style], true),
    ),
    cardOf(4, style, [-PANEL.width / 2, -PANEL.height / 2, PANEL.width, PANEL.height], () => wallCard(style), true),
    ...PIECE_NAMES.filter((name) => name !== 'otherSofa').map((name) => {
      const { furniture = 0, width: w, height: h }: Place = PLACES[name];
      const draw = HOME_PIECES[style][name];
      const shown = {
        poolTiles: () => at(0, -33, draw()) + draw(),
        sofa: () => draw() + at(78, 28, HOME_PIECES[style].otherSofa()),
      }[name as string];
      return cardOf(
        furniture,
        style,
        DETAILS[name] ?? [-w / 2 - 4, -h - 6, w + 8, h + 12],
        shown ?? draw,
        FULL.includes(name),
      );
    }),
  ]),
];
