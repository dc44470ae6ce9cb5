import { INK } from './palette';

export interface TextStyle {
  size?: number;
  colour?: string;
  weight?: 700 | 900;
  anchor?: 'start' | 'middle' | 'end';
  outline?: string;
  outlineWidth?: number;
}

/** A text centred on y. Words that the game shows are its own texts: draw only what belongs to an object. */
export function text(
  x: number,
  y: number,
  words: string,
  { size = 28, colour = INK, weight = 700, anchor = 'middle', outline, outlineWidth = size * 0.2 }: TextStyle = {},
): string {
  const safe = words.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  // The family name of the lighter cut: the heaviest would clog small words.
  const layer = (fill: string, stroke: number, dy = 0) =>
    `<text x="${x}" y="${y + size * 0.365 + dy}" font-family="Noto Sans SC Thin" font-weight="${weight}" font-size="${size}" text-anchor="${anchor}" fill="${fill}" stroke="${fill}" stroke-width="${stroke}" stroke-linejoin="round">${safe}</text>`;
  // A thin stroke in the text's own colour makes the letters rounder and friendlier.
  return (outline ? layer(outline, outlineWidth, size * 0.05) : '') + layer(colour, size * 0.025);
}
