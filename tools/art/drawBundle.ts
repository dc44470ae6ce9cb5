import { createHash } from 'node:crypto';
import { setImmediate } from 'node:timers/promises';
import { bundles } from '../../art/bundles';
import type { Box, Picture, PictureBundle } from '../../art/kit/picture';
import { svg } from '../../art/kit/svg';

/** Raise it when the renderer changes, so that cached pictures are made again. */
const RENDERER = 3;
/** Keeps a picture sharp that is shown at one design unit per drawing unit. */
const DENSITY = 1.5;

/** A picture as SVG text, not yet rendered. */
export interface Drawing {
  name: string;
  view: Box;
  density: number;
  slice?: Picture['slice'];
  alone: boolean;
  document: string;
  /** Names the content: equal keys mean equal pixels. */
  key: string;
}

export const hash = (content: string | Buffer) => createHash('md5').update(content).digest('hex');

export function drawPicture({ name, view, density = DENSITY, slice, alone = false, draw }: Picture): Drawing {
  // Whole pixels: otherwise the last row and column would be cut through.
  const [x, y, w, h] = view;
  const whole: Box = [x, y, Math.ceil(w * density - 1e-6) / density, Math.ceil(h * density - 1e-6) / density];
  const document = svg(draw(), whole, density);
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

/** Draws a bundle's pictures, or only those whose names start with one of the prefixes. */
export async function drawBundle(name: string, prefixes: string[] = []): Promise<Drawing[]> {
  const { pictures } = await loadBundle(name);
  const chosen = pictures.filter(
    (picture) => prefixes.length === 0 || prefixes.some((prefix) => picture.name.startsWith(prefix)),
  );
  const drawings: Drawing[] = [];
  for (const picture of chosen) {
    try {
      drawings.push(drawPicture(picture));
    } catch (error) {
      throw new Error(`Picture "${picture.name}" of bundle "${name}" can't be drawn`, { cause: error });
    }
    // Meanwhile the workers get on with what was drawn before.
    await setImmediate();
  }
  return drawings;
}
