import { mkdirSync } from 'node:fs';
import sharp from 'sharp';

interface Strip {
  /** The size of a frame, and how many stand in a row. */
  width: number;
  height: number;
  columns: number;
}

/** Puts frames of one size on a sheet, row by row. */
export async function saveStrip(name: string, frames: (Buffer | string)[], { width, height, columns }: Strip) {
  const file = `sheets/${name}.jpg`;
  const place = (i: number) => ({ left: (i % columns) * width, top: Math.floor(i / columns) * height });
  const size = { width: width * Math.min(columns, frames.length), height: height * Math.ceil(frames.length / columns) };
  mkdirSync('sheets', { recursive: true });
  await sharp({ create: { ...size, channels: 3, background: '#FFFFFF' } })
    .composite(frames.map((input, i) => ({ input, ...place(i) })))
    .jpeg({ quality: 88 })
    .toFile(file);
  console.log(file);
}
