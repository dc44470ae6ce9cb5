import { rename, writeFile } from 'node:fs/promises';
import { createCanvas, GlobalFonts, loadImage } from '@napi-rs/canvas';
import sharp from 'sharp';
import type { Box } from '../../art/kit/picture';
import { fontFile, WEIGHTS } from '../fonts/fontFiles';
import type { Drawing } from './drawPicture';
import { type Pixels, spreadColours, trim } from './pixels';
import { pictureFile } from './renderPictures';

let hasFonts = false;

async function render(document: string): Promise<Pixels> {
  if (!hasFonts && document.includes('<text')) {
    for (const weight of WEIGHTS) GlobalFonts.registerFromPath(fontFile(weight));
    hasFonts = true;
  }
  const image = await loadImage(Buffer.from(document));
  const { width, height } = image;
  const canvas = createCanvas(width, height).getContext('2d');
  canvas.drawImage(image, 0, 0);
  const { data } = canvas.getImageData(0, 0, width, height);
  return { data: Buffer.from(data.buffer), width, height };
}

/** Writes a drawing's picture and its frame into the cache. */
export async function renderPicture(drawing: Drawing): Promise<void> {
  const { name, document, slice } = drawing;
  const picture = await render(document).catch((error: Error) => {
    throw new Error(`Picture "${name}" can't be rendered: ${error.message}`);
  });
  const frame = slice ? ([0, 0, picture.width, picture.height] as Box) : trim(picture);
  if (!frame) throw new Error(`Picture "${name}" is empty: nothing of it lies in its view`);
  spreadColours(picture);
  const [left, top, width, height] = frame;
  const file = pictureFile(drawing);
  const unfinished = `${file}.${process.pid}`;
  await sharp(picture.data, { raw: { width: picture.width, height: picture.height, channels: 4 } })
    .extract({ left, top, width, height })
    .png({ compressionLevel: 1 })
    .toFile(unfinished);
  // Another build may read or write the same picture; the frame comes last and tells that the picture is there.
  await rename(unfinished, file);
  await writeFile(unfinished, JSON.stringify(frame));
  await rename(unfinished, `${file}.json`);
}
