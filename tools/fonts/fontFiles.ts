import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const SOURCE = 'node_modules/@fontsource/noto-sans-sc/files';
const CACHE = '.cache/fonts';

/** The cuts of the typeface. Each comes in two files: Latin letters, and everything else. */
export const WEIGHTS = [700, 900] as const;
export const ALPHABETS = ['latin', 'chinese-simplified'] as const;

export const fontSource = (alphabet: string, weight: number) =>
  `${SOURCE}/noto-sans-sc-${alphabet}-${weight}-normal.woff`;

/** The whole fonts as TTF files, for texts that are part of a picture: the renderer reads no web fonts. */
export async function fontFiles(): Promise<string[]> {
  mkdirSync(CACHE, { recursive: true });
  const files = WEIGHTS.flatMap((weight) =>
    ALPHABETS.map(async (alphabet) => {
      const file = `${CACHE}/${alphabet}-${weight}.ttf`;
      if (existsSync(file)) return file;
      const font = await subsetFont(readFileSync(fontSource(alphabet, weight)), '', {
        keepAllGlyphs: true,
        targetFormat: 'truetype',
      });
      writeFileSync(`${file}.${process.pid}`, font);
      renameSync(`${file}.${process.pid}`, file);
      return file;
    }),
  );
  return Promise.all(files);
}
