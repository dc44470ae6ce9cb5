/** The cuts of the typeface that the game uses: texts, and titles, buttons and numbers. */
export const WEIGHTS = [700, 900];

/** A whole font. This file holds the Latin letters and digits too. */
export const fontFile = (weight: number) =>
  `node_modules/@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-${weight}-normal.woff`;
