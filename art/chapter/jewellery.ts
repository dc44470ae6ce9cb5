/** Earrings and necklaces with their cards: every chapter's person can wear all of them. */
import { type Box, card, DENSITY, type Picture } from '../kit';
import { onHead, onNeck } from '../person/canvas';
import { earring, earringCount, necklace, necklaceCount } from '../person/jewellery';
import { lobe } from '../person/measures';

const GROUNDS = ['#FFD3DF', '#C3F0E5', '#E2D3FA'];
const numbers = (count: number) => Array.from({ length: count }, (_, i) => i + 1);

/** Chokers sit higher than pendants. */
const necklacePart = (option: number): Box =>
  [2, 4, 12, 13].includes(option) ? [-30, 246, 60, 60] : [-34, 262, 68, 68];

export const jewelleryPictures: Picture[] = [
  ...numbers(earringCount).flatMap((option) => [
    onHead(`earringl_${option}`, () => earring(-1, option), DENSITY.head),
    onHead(`earringr_${option}`, () => earring(1, option), DENSITY.head),
    card(`ui_earring_${option}`, [lobe(1)[0] - 16, lobe(1)[1] - 3, 32, 32], () => earring(1, option), {
      colour: GROUNDS[option % 3],
    }),
  ]),
  ...numbers(necklaceCount).flatMap((option) => [
    onNeck(`necklace_${option}`, () => necklace(option), DENSITY.head),
    card(`ui_necklace_${option}`, necklacePart(option), () => necklace(option), { colour: GROUNDS[option % 3] }),
  ]),
];
