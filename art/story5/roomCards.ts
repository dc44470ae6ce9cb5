/** The option panel's pictures: each option's own drawing on a card. */
import { type Box, type CardPicture, card, clip, type Picture, rect } from '../kit';
import { home } from './room';

const GROUNDS = ['', '#DCE7C4', '#CFE3F2', '#F8D3BC'];
/** The part of each drawing that its card shows, by the furniture's number: one for all styles or one for each. */
const PARTS: Record<number, Box | [Box, Box, Box]> = {
  1: [
    [-107, -99, 215, 198],
    [-72, -70, 144, 140],
    [-108, -84, 216, 178],
  ],
  2: [-100, -30, 200, 200],
  3: [
    [-100, -162, 200, 200],
    [-66, -100, 180, 180],
    [-82, -120, 164, 164],
  ],
  4: [
    [-132, -177, 264, 364],
    [-142, -179, 276, 366],
    [-132, -177, 264, 364],
  ],
  5: [
    [-42, -40, 78, 74],
    [-44, -34, 88, 68],
    [-40, -40, 84, 76],
  ],
  6: [-96, -70, 194, 250],
  7: [
    [-102, -110, 204, 210],
    [-92, -102, 174, 202],
    [-82, -100, 164, 202],
  ],
  8: [
    [-124, -124, 246, 184],
    [-124, -120, 246, 142],
    [-122, -132, 244, 158],
  ],
  9: [
    [-32, -64, 74, 96],
    [-36, -62, 72, 92],
    [-42, -60, 86, 90],
  ],
  10: [-94, -42, 86, 122],
  11: [-78, -172, 162, 322],
  12: [
    [-86, -176, 170, 290],
    [-86, -158, 170, 272],
    [-86, -162, 170, 276],
  ],
  13: [
    [-32, -42, 64, 78],
    [-32, -50, 68, 94],
    [-30, -46, 60, 82],
  ],
  14: [
    [-62, -158, 114, 258],
    [-64, -156, 120, 256],
    [-62, -134, 116, 234],
  ],
  15: [
    [-46, 0, 92, 100],
    [-64, 0, 128, 90],
    [-66, 0, 132, 102],
  ],
  16: [
    [-184, -49, 368, 100],
    [-178, -47, 368, 94],
    [-194, -43, 388, 86],
  ],
  17: [
    [-118, -96, 236, 156],
    [-112, -84, 220, 146],
    [-116, -92, 232, 154],
  ],
  18: [
    [-74, -78, 148, 148],
    [-68, -94, 136, 164],
    [-62, -116, 126, 186],
  ],
  19: [
    [-64, -54, 128, 86],
    [-66, -44, 132, 76],
    [-58, -72, 120, 102],
  ],
  20: [
    [-66, -124, 134, 240],
    [-62, -86, 136, 196],
    [-50, -80, 100, 190],
  ],
  21: [
    [-56, -156, 112, 256],
    [-56, -150, 112, 250],
    [-58, -160, 116, 260],
  ],
  22: [
    [-40, -22, 80, 44],
    [-40, -32, 80, 60],
    [-42, -32, 84, 56],
  ],
  23: [
    [-124, -136, 242, 192],
    [-134, -168, 264, 224],
    [-122, -142, 236, 200],
  ],
  24: [
    [-36, -78, 150, 120],
    [-36, -78, 148, 122],
    [-32, -78, 146, 126],
  ],
  25: [
    [-104, -74, 88, 70],
    [-104, -74, 88, 74],
    [-106, -74, 86, 74],
  ],
  26: [
    [-36, -42, 72, 78],
    [-36, -42, 72, 78],
    [-36, -42, 72, 84],
  ],
  27: [
    [-26, -44, 52, 70],
    [-36, -62, 72, 90],
    [-34, -56, 68, 80],
  ],
  28: [
    [-104, -48, 210, 100],
    [-106, -50, 212, 108],
    [-102, -58, 204, 110],
  ],
  29: [
    [-55, -55, 110, 110],
    [-61, -61, 122, 122],
    [-57, -57, 128, 114],
  ],
  30: [-80, -78, 162, 82],
};
const partOf = (part: Box | [Box, Box, Box], style: number) =>
  typeof part[0] === 'number' ? (part as Box) : (part[style - 1] as Box);

/** Carpets lie flat in the room; on their cards we look at them from above. */
const RISE = 2.1;

function cardOf(number: number, style: number, part: Box, own: Picture): CardPicture {
  const name = `ui_room4_fur${number}_${style}`;
  const colour = GROUNDS[style];
  const [x, y, w, h] = part;
  if (number === 16)
    return card(name, [x, y * RISE, w, h * RISE], () => `<g transform="scale(1 ${RISE})">${own.draw()}</g>`, {
      colour,
    });
  // of six chairs one, of a long staircase its foot
  if (number === 10) return card(name, part, () => clip(rect(x, y - 9, w, h + 18), own.draw()), { colour });
  return card(name, part, own.draw, { colour, full: number < 4 });
}

/** One card for each option among the room's pictures. Walls show their lower panel. */
export const roomCards: CardPicture[] = Object.entries(PARTS).flatMap(([key, part]) =>
  [1, 2, 3].flatMap((style) => {
    const number = Number(key);
    const name = `room4_fur${number}_${style}${number === 2 ? '_1' : ''}`;
    const own = home.pictures.find((each) => each.name === name);
    return own ? [cardOf(number, style, partOf(part, style), own)] : [];
  }),
);
