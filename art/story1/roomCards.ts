/** The option panel's pictures: each option's own drawing on a card. */

import { type Box, type CardPicture, card, THEMES } from '../kit';
import { carpet } from '../room/carpets';
import { home, OPTIONS } from './room';

const GROUNDS = ['', '#BFEFE4', '#FFD3DF', '#FFDFAE'];
/** The part of each drawing that its card shows, by the furniture's number. */
const PARTS: Record<number, Box> = {
  1: [-188, -99, 215, 198],
  2: [-133, 70, 266, 266],
  3: [-172, -170, 344, 344],
  4: [-225, -138, 450, 480],
  5: [-215, -335, 430, 465],
  6: [-212, -180, 424, 270],
  7: [-172, -300, 344, 140],
  8: [-262, -205, 524, 410],
  9: [-128, -238, 256, 360],
  10: [-102, -80, 204, 160],
  11: [-116, -96, 232, 200],
  12: [-142, -120, 284, 224],
  13: [-62, -80, 124, 134],
  14: [-80, -72, 160, 136],
  15: [-66, -180, 132, 246],
  16: [-100, -200, 200, 315],
};

export const roomCards: CardPicture[] = Object.entries(PARTS).flatMap(([furniture, part]) =>
  OPTIONS.map((style) => {
    const prefix = `room1_fur${furniture}_${style}`;
    const source = { 2: `${prefix}_1`, 3: `${prefix}_${style}` }[furniture] ?? prefix;
    const shown = home.pictures.filter(({ name }) => name === source || (furniture === '5' && name === `${prefix}_2`));
    const draw = () =>
      furniture === '8' ? carpet(style, THEMES[style], 0.8) : shown.map((own) => own.draw()).join('');
    return card(`ui_${prefix}`, part, draw, { colour: GROUNDS[style], full: furniture === '1' || furniture === '2' });
  }),
);
