import { renameSync } from 'node:fs';
import { basename } from 'node:path';
import sharp from 'sharp';
import { inAvif } from '../../src/engine/manifest';
import { type Pixels, place } from './pixels';

export interface PageJob {
  file: string;
  /** Where it stands until it is finished. */
  workbench: string;
  pictures: { file: string; x: number; y: number }[];
  /** How far each picture's edge runs on. */
  border: number;
}

async function readPicture(file: string): Promise<Pixels> {
  const { data, info } = await sharp(file).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  return { data, width: info.width, height: info.height };
}

/** Puts pictures together to a page and writes it in both forms. */
export async function writePage({ file, workbench, pictures, border }: PageJob): Promise<void> {
  const placed = await Promise.all(pictures.map(async (spot) => ({ ...spot, pixels: await readPicture(spot.file) })));
  const width = Math.max(...placed.map(({ x, pixels }) => x + pixels.width));
  const height = Math.max(...placed.map(({ y, pixels }) => y + pixels.height));
  const page = { data: Buffer.alloc(width * height * 4), width, height };
  for (const { pixels, x, y } of placed) place(page, pixels, x, y, border);
  const image = sharp(page.data, { raw: { width, height, channels: 4 } });
  const forms = {
    // The next effort takes two thirds longer for files 5 % smaller.
    [inAvif(file)]: image.clone().avif({ quality: 60, effort: 1 }),
    // The page counts as written when this one is there, so it comes last.
    [file]: image.clone().webp({ quality: 90, alphaQuality: 100, smartSubsample: true, effort: 2 }),
  };
  for (const [path, form] of Object.entries(forms)) {
    const unfinished = `${workbench}/${basename(path)}.${process.pid}`;
    await form.toFile(unfinished);
    renameSync(unfinished, path);
  }
}
