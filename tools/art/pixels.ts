import type { Box } from '../../art/kit/picture';

/** Pictures as red, green, blue, alpha bytes. */
export interface Pixels {
  data: Buffer;
  width: number;
  height: number;
}

/** The box that holds everything visible with a border of one transparent pixel; nothing for an empty picture. */
export function trim({ data, width, height }: Pixels): Box | undefined {
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3] < 2) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  }
  if (right < 0) return undefined;
  [left, top] = [Math.max(0, left - 1), Math.max(0, top - 1)];
  return [left, top, Math.min(width, right + 2) - left, Math.min(height, bottom + 2) - top];
}

/** Copies a picture to x, y of a page and continues its edge pixels by `border` on all sides. */
export function place(page: Pixels, picture: Pixels, x: number, y: number, border: number): void {
  const { data, width, height } = picture;
  for (let row = -border; row < height + border; row++) {
    if (y + row < 0 || y + row >= page.height) continue;
    const from = Math.max(0, Math.min(height - 1, row)) * width * 4;
    const to = ((y + row) * page.width + x) * 4;
    data.copy(page.data, to, from, from + width * 4);
    for (let i = 1; i <= border; i++) {
      if (x - i >= 0) data.copy(page.data, to - i * 4, from, from + 4);
      if (x + width + i <= page.width)
        data.copy(page.data, to + (width + i - 1) * 4, from + (width - 1) * 4, from + width * 4);
    }
  }
}

/** Lets colours run a few pixels into transparent surroundings. Compression would else draw a dark seam into soft edges. */
export function spreadColours({ data, width, height }: Pixels, steps = 8): void {
  const pixels = new Uint32Array(data.buffer, data.byteOffset, width * height);
  // Outside the picture a pixel is undefined, never 0.
  const blanks = (i: number) => {
    const x = i % width;
    return [x > 0 ? i - 1 : i, x < width - 1 ? i + 1 : i, i - width, i + width].filter((near) => pixels[near] === 0);
  };
  let edge: number[] = [];
  for (let i = 0; i < pixels.length; i++) {
    if (pixels[i] === 0) continue;
    const inside = pixels[i - 1] !== 0 && pixels[i + 1] !== 0 && pixels[i - width] !== 0 && pixels[i + width] !== 0;
    if (!inside) edge.push(i);
  }
  for (let step = 0; step < steps; step++) {
    const reached: number[] = [];
    for (const i of edge) {
      for (const near of blanks(i)) {
        pixels[near] = pixels[i] & 0xffffff || 1; // alpha stays 0; black becomes almost black, to count as filled
        reached.push(near);
      }
    }
    edge = reached;
  }
}
