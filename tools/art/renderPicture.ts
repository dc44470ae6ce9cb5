import { rename, writeFile } from 'node:fs/promises';
import { createCanvas, GlobalFonts, loadImage } from '@napi-rs/canvas';
import sharp from 'sharp';
import type { Box } from '../../art/kit/picture';
import { fontFile, WEIGHTS } from '../fonts/fontFiles';
import type { Drawing } from './drawPicture';
import { type Pixels, spreadColours, trim } from './pixels';
import { pictureFile } from './renderPictures';

let hasFonts = false;

const MARK = '#FF00FF';

/**
 * The renderer stops without a word in a drawing of some hundred thousand shapes. So a mark is drawn last, in a row below
 * the picture: where it is missing, so are others.
 */
const marked = (document: string, width: number, height: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height + 1}">` +
  `${document}<path d="M0 ${height}h${width}v1h-${width}Z" fill="${MARK}"/></svg>`;

async function render(document: string, width: number, height: number): Promise<Pixels> {
  if (!hasFonts && document.includes('<text')) {
    for (const weight of WEIGHTS) GlobalFonts.registerFromPath(fontFile(weight));
    hasFonts = true;
  }
  const image = await loadImage(Buffer.from(marked(document, width, height)));
  const canvas = createCanvas(width, height + 1).getContext('2d');
  canvas.drawImage(image, 0, 0);
  const [red, green, blue] = canvas.getImageData(0, height, 1, 1).data;
  if (red !== 255 || green !== 0 || blue !== 255)
    throw new Error('it has too many shapes, and the last ones are missing');
  const { data } = canvas.getImageData(0, 0, width, height);
  return { data: Buffer.from(data.buffer), width, height };
}

/** Writes a drawing's picture and its frame into the cache. */
export async function renderPicture(drawing: Drawing): Promise<void> {
  const { name, document, slice, density } = drawing;
  const [width, height] = drawing.view.slice(2).map((length) => Math.round(length * density));
  const picture = await render(document, width, height).catch((error: Error) => {
    throw new Error(`Picture "${name}" can't be rendered: ${error.message}`);
  });
  const frame = slice ? ([0, 0, picture.width, picture.height] as Box) : trim(picture);
  if (!frame) throw new Error(`Picture "${name}" is empty: nothing of it lies in its view`);
  spreadColours(picture);
  const [left, top, wide, high] = frame;
  const file = pictureFile(drawing);
  const unfinished = `${file}.${process.pid}`;
  await sharp(picture.data, { raw: { width: picture.width, height: picture.height, channels: 4 } })
    .extract({ left, top, width: wide, height: high })
    .png({ compressionLevel: 1 })
    .toFile(unfinished);
  // Another build may read or write the same picture; the frame comes last and tells that the picture is there.
  await rename(unfinished, file);
  await writeFile(unfinished, JSON.stringify(frame));
  await rename(unfinished, `${file}.json`);
}
