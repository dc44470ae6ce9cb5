/** How the pictures of all homes are made. */
import { type Box, DENSITY, type Picture } from '../kit';

export const around = (width: number, height: number): Box => [-width / 2, -height / 2, width, height];

export const picture = (name: string, view: Box, draw: () => string, density: number = DENSITY.furniture): Picture => ({
  name,
  view,
  draw,
  density,
});

/** Large and rarely seen: with a file of its own it takes room on the GPU only while it shows. */
export const alone = (name: string, view: Box, draw: () => string, density: number): Picture => ({
  ...picture(name, view, draw, density),
  alone: true,
});
