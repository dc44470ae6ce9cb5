import { mkdirSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';
import { icon } from '../../art/start/icon';
import { drawPicture } from './drawPicture';
import { pictureFile, renderPictures } from './renderPictures';

const FOLDER = 'generated/app';
/** Pixels: an iPhone's home screen, then what other phones ask for. */
const SIZES = [180, 192, 512];

/** Makes what a phone needs to put the game on its home screen, from where it runs without the browser's bars. */
export async function writeIcons(): Promise<void> {
  const drawing = drawPicture(icon);
  await renderPictures([drawing]);
  mkdirSync(FOLDER, { recursive: true });
  for (const size of SIZES)
    await sharp(pictureFile(drawing)).resize(size).removeAlpha().toFile(`${FOLDER}/${size}.png`);
  const manifest = {
    name: '心愿焕新屋',
    lang: 'zh-CN',
    start_url: '..',
    display: 'standalone',
    background_color: '#f7d3dc',
    theme_color: '#ffd9e2',
    icons: SIZES.map((size) => ({
      src: `${size}.png`,
      sizes: `${size}x${size}`,
      type: 'image/png',
      purpose: 'any maskable',
    })),
  };
  writeFileSync(`${FOLDER}/manifest.json`, JSON.stringify(manifest));
}
