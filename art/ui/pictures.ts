import { DENSITY, type Picture } from '../kit';
import { BLEED } from './bleed';

/** A picture around 0,0. */
export const around = (
  name: string,
  w: number,
  h: number,
  draw: () => string,
  density: number = DENSITY.sign,
): Picture => ({
  name,
  view: [-w / 2, -h / 2, w, h],
  draw,
  density,
});

/** A care tool as a hand holds it over a face. Chapters have some of their own; the others belong to all. */
export const tool =
  (chapter?: number) =>
  (name: string, w: number, h: number, draw: () => string, density: number = DENSITY.careTool): Picture =>
    around(`${chapter ? `s${chapter}_` : ''}tool_${name}`, w, h, draw, density);

/** A picture that stretches between its corners; `corner` is how far a corner reaches into the box. */
export function sliced(
  name: string,
  w: number,
  h: number,
  corner: [x: number, y: number],
  draw: () => string,
): Picture {
  const [x, y] = [corner[0] + BLEED, corner[1] + BLEED];
  return { ...around(name, w + 2 * BLEED, h + 2 * BLEED, draw, DENSITY.surface), slice: [x, y, x, y] };
}
