/** The option panel's pictures: each option's own drawing on a card. */

import { type Box, type CardPicture, card } from '../kit';
import { building, pieces } from './room';

const GROUNDS = ['', '#FFE3A8', '#FFD3CB', '#C3ECE6'];
/** The part of a tile and of a panel that their cards show. */
const SAMPLES: [name: string, picture: string, part: Box][] = [
  ['fur1', 'fur1_#', [-96, -96, 192, 192]],
  ['fur2', 'fur2_#_1', [-130, -35, 260, 260]],
];
const drawn = new Map([...building, ...pieces].map((one) => [one.name, one]));
export const roomCards: CardPicture[] = ([1, 2, 3] as const).flatMap((style) => [
  ...SAMPLES.map(([name, source, part]) => {
    const own = drawn.get(`room3_${source.replace('#', `${style}`)}`);
    return card(`ui_room3_${name}_${style}`, part, () => own?.draw() ?? '', { full: true });
  }),
  ...pieces
    .filter(({ name }) => name.endsWith(`_${style}`))
    .map(({ name, view: [x, y, w, h], draw }) => {
      // of the stairs the first steps say enough
      const part: Box = name.includes('fur13') ? [-90, h / 2 - 206, 180, 180] : [x + 30, y + 30, w - 60, h - 60];
      return card(`ui_${name}`, part, draw, { colour: GROUNDS[style] });
    }),
]);
