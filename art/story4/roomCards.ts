/** The option panel's pictures: each option's own drawing on a card. */

import { at, type Box, type CardPicture, card } from '../kit';
import { TAIL } from './home/cats';
import { home } from './room';
import { PLACES } from './roomLayout';

const GROUNDS = ['', '#CFE0FF', '#FFDDB0', '#CFCBFF'];
/** The part of the drawings that the cards show: one for all three, or one for each. */
const PARTS: Record<number, Box | [Box, Box, Box]> = {
  1: [-215, -99, 215, 198],
  2: [-133, 54, 266, 266],
  3: [-160, -160, 320, 320],
  4: [-96, -195, 192, 380],
  5: [-200, -66, 116, 104],
  6: [-250, -155, 500, 310],
  7: [-190, -190, 380, 350],
  8: [-82, -98, 260, 184],
  9: [-166, -126, 330, 130],
  10: [-58, -80, 116, 150],
  11: [-50, -60, 100, 130],
  12: [
    [-122, -44, 244, 200],
    [-128, -160, 256, 320],
    [-128, -160, 256, 320],
  ],
  13: [-104, -46, 210, 116],
  14: [-70, -100, 140, 200],
  15: [-64, -100, 128, 192],
  16: [-80, -92, 182, 172],
  17: [-122, -240, 244, 500],
  18: [-100, -90, 200, 180],
  19: [-212, -184, 424, 366],
  20: [-206, -120, 412, 240],
  21: [-66, -140, 132, 280],
  22: [-100, -52, 200, 100],
  23: [-200, -46, 136, 90],
  24: [-46, -56, 92, 112],
};
/** Rugs lie flat in the room; on their cards they are seen from above. */
const RUGS = ['6', '20'];
export const roomCards: CardPicture[] = Object.entries(PARTS).flatMap(([piece, part]) =>
  ([1, 2, 3] as const).map((k) => {
    const name = `room2_fur${piece}_${k}`;
    const source = piece === '3' ? `${name}_${k}` : name;
    const own = (wanted: string) => home.pictures.find((one) => one.name === wanted)?.draw() ?? '';
    // The cat's tail moves by itself.
    const tail = piece === '16' ? at(TAIL.x, TAIL.y + PLACES.cat.height / 2, own(`${name}_tail`)) : '';
    const view = typeof part[0] === 'number' ? (part as Box) : (part as Box[])[k - 1];
    const draw = () => tail + own(source);
    return card(
      `ui_${name}`,
      view,
      () => (RUGS.includes(piece) ? `<g transform="scale(1 2.3)">${draw()}</g>` : draw()),
      {
        colour: GROUNDS[k],
        full: piece === '1' || piece === '2',
      },
    );
  }),
);
