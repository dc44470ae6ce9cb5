import { rename, writeFile } from 'node:fs/promises';
import { createCanvas, GlobalFonts, loadImage } from '@napi-rs/canvas';
import sharp from 'sharp';
import type { Box } from '../../art/kit/picture';
import { type Pixels, spreadColours, trim } from './pixels';

export interface RenderJob {
  /** Where the picture goes; its frame goes beside it. */
  file: string;
  document: string;
  trimmed: boolean;
  fonts: string[];
}

const knownFonts = new Set<string>();

async function render({ document, fonts }: RenderJob): Promise<Pixels> {
  for (const font of fonts) {
    if (!knownFonts.has(font)) GlobalFonts.registerFromPath(font);
    knownFonts.add(font);
  }
  const image = await loadImage(Buffer.from(document));
  const { width, height } = image;
  const canvas = createCanvas(width, height).getContext('2d');
  canvas.drawImage(image, 0, 0);
  const { data } = canvas.getImageData(0, 0, width, height);
  return { data: Buffer.from(data.buffer), width, height };
}

/** Writes a picture and its frame. Returns false when nothing of it can be seen. */
export async function renderPicture(job: RenderJob): Promise<boolean> {
  const picture = await render(job);
  const frame = job.trimmed ? trim(picture) : ([0, 0, picture.width, picture.height] as Box);
  if (!frame) return false;
  spreadColours(picture);
  const [left, top, width, height] = frame;
  const unfinished = `${job.file}.${process.pid}`;
  await sharp(picture.data, { raw: { width: picture.width, height: picture.height, channels: 4 } })
    .extract({ left, top, width, height })
    .png({ compressionLevel: 1 })
    .toFile(unfinished);
  // Another build may read or write the same picture; the frame comes last and tells that the picture is there.
  await rename(unfinished, job.file);
  await writeFile(unfinished, JSON.stringify(frame));
  await rename(unfinished, `${job.file}.json`);
  return true;
}
