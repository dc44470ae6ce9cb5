import { createHash } from 'node:crypto';
import { bundles } from '../../art/bundles';
import type { Box, Picture, PictureBundle } from '../../art/kit/picture';
import { svg } from '../../art/kit/svg';

/** Raise it when the renderer changes, so that cached pictures are made again. */
const RENDERER = 4;
/** Keeps a picture sharp that is shown at one design unit per drawing unit. */
const DENSITY = 1.5;

/** A picture that is drawn; its pixels lie in the cache. */
export interface Drawn {
  name: string;
  view: Box;
  density: number;
  slice?: Picture['slice'];
  alone: boolean;
  /** Names the content: equal keys mean equal pixels. */
  key: string;
}

/** A picture as SVG text. */
export interface Drawing extends Drawn {
  document: string;
}

export const hash = (content: string | Buffer) => createHash('md5').update(content).digest('hex');

function drawn(name: string, draw: () => string): string {
  try {
    return draw();
  } catch (error) {
    throw new Error(`Picture "${name}" can't be drawn`, { cause: error });
  }
}

export function drawPicture({ name, view, density = DENSITY, slice, alone = false, draw }: Picture): Drawing {
  // Whole pixels: otherwise the last row and column would be cut through.
  const [x, y, w, h] = view;
  const whole: Box = [x, y, Math.ceil(w * density - 1e-6) / density, Math.ceil(h * density - 1e-6) / density];
  const document = svg(drawn(name, draw), whole, density);
  const key = hash([RENDERER, slice ? 'whole' : 'trimmed', document].join());
  return { name, view: whole, density, slice, alone, document, key };
}

export async function loadBundle(name: string): Promise<PictureBundle> {
  const load = bundles[name];
  if (!load) throw new Error(`There is no bundle "${name}" in art/bundles.ts`);
  const { bundle } = await load();
  if (bundle.name !== name)
    throw new Error(`art/bundles.ts lists "${name}", but the bundle calls itself "${bundle.name}"`);
  return bundle;
}
