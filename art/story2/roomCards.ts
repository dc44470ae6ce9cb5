/** The option panel's pictures: each option's own drawing on a card. */

import { at, type Box, type CardPicture, card } from '../kit';
import { building, closeCushions, pieces } from './room';

const GROUNDS = ['', '#FFE3A8', '#FFD3CB', '#C3ECE6'];
/** A tile; and a panel of the wall with the clock that comes with it. */
const SAMPLES: [name: string, part: Box, ...pictures: [name: string, x: number, y: number][]][] = [
  ['fur1', [-96, -96, 192, 192], ['fur1_#', 0, 0]],
  ['fur2', [-125, -17, 250, 250], ['fur2_#_1', 0, 0], ['fur2_#_7', 56, 56]],
];
const drawn = new Map([...building, ...pieces].map((one) => [one.name, one]));
export const roomCards: CardPicture[] = ([1, 2, 3] as const).flatMap((style) => [
  ...SAMPLES.map(([name, part, ...shown]) => {
    const draw = () =>
      shown.map(([own, x, y]) => at(x, y, drawn.get(`room3_${own.replace('#', `${style}`)}`)!.draw())).join('');
    return card(`ui_room3_${name}_${style}`, part, draw, { full: true });
  }),
  ...pieces
    .filter(({ name }) => name.endsWith(`_${style}`))
    .map((piece) => closeCushions.find(({ name }) => name === piece.name) ?? piece)
    .map(({ name, view: [x, y, w, h], draw }) => {
      // of the stairs the first steps say enough
      const part: Box = name.includes('fur13') ? [-90, h / 2 - 206, 180, 180] : [x + 30, y + 30, w - 60, h - 60];
      return card(`ui_${name}`, part, draw, { colour: GROUNDS[style] });
    }),
]);
