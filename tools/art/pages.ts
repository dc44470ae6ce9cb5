// npm run art:pages: the daily pages as they are meant to look, put together from their pictures. To look at, under sheets.
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { screens } from '../../art/daily/screens';
import { drawPicture } from './drawPicture';
import { pictureFile, renderPictures } from './renderPictures';

const pages = Object.entries(screens).map(([name, draw]) =>
  drawPicture({ name, view: [0, 0, 750, 1334], density: 1, slice: [0, 0, 0, 0], draw }),
);
mkdirSync('sheets', { recursive: true });
await renderPictures(pages);
for (const page of pages) {
  await sharp(pictureFile(page)).jpeg({ quality: 88 }).toFile(`sheets/${page.name}.jpg`);
  console.log(`sheets/${page.name}.jpg`);
}
