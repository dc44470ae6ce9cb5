import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

export const FONT_CACHE = '.cache/fonts';

/** The cuts of the typeface that the game uses: texts, and titles, buttons and numbers. */
export const WEIGHTS = [700, 900];

/** This file holds the Latin letters and digits too. */
export const readFont = (weight: number) =>
  readFileSync(`node_modules/@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-${weight}-normal.woff`);

/** The whole fonts as TTF files, for texts that are part of a picture: the renderer reads no web fonts. */
export async function fontFiles(): Promise<string[]> {
  mkdirSync(FONT_CACHE, { recursive: true });
  const files = WEIGHTS.map(async (weight) => {
    const file = `${FONT_CACHE}/${weight}.ttf`;
    if (existsSync(file)) return file;
    const font = await subsetFont(readFont(weight), '', { keepAllGlyphs: true, targetFormat: 'truetype' });
    writeFileSync(`${file}.${process.pid}`, font);
    renameSync(`${file}.${process.pid}`, file);
    return file;
  });
  return Promise.all(files);
}
