// npm run fonts: cuts the fonts down to the letters that the game's texts use, as generated/fonts/<weight>.woff2.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { fontFile, WEIGHTS } from './fontFiles';

const OUTPUT = 'generated/fonts';
const CACHE = '.cache/fonts';
const STAMP = `${CACHE}/letters.stamp`;

/** Letters that appear in no source text, but in numbers, dates and names that the game puts together. */
const ALWAYS = [
  String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i)),
  '，。！？、；：…—·～×％＋－／（）《》「」【】“”‘’￥',
  '零一二三四五六七八九十百千万亿年月日时分秒天周',
].join('');

function lettersInUse(): string {
  const letters = new Set(ALWAYS);
  for (const folder of ['src', 'tables', 'art']) {
    for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
      if (!/\.(ts|json)$/.test(file)) continue;
      for (const letter of readFileSync(`${folder}/${file}`, 'utf8')) if (letter > '~') letters.add(letter);
    }
  }
  return [...letters].sort().join('');
}

const letters = lettersInUse();
const key = createHash('md5').update(letters).digest('hex');
const files = WEIGHTS.map((weight) => `${OUTPUT}/${weight}.woff2`);
if (!files.every(existsSync) || !existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== key) {
  mkdirSync(OUTPUT, { recursive: true });
  mkdirSync(CACHE, { recursive: true });
  for (const [i, weight] of WEIGHTS.entries()) {
    writeFileSync(files[i], await subsetFont(readFileSync(fontFile(weight)), letters, { targetFormat: 'woff2' }));
  }
  writeFileSync(STAMP, key);
  console.log(`Fonts: ${[...letters].length} letters`);
}
