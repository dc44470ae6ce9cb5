import { mix, pale } from './colour';
import { DENSITY } from './density';
import { at, clip, fill, glow, lin, line, shadow } from './paint';
import type { Box, Picture } from './picture';
import { box } from './shapes';

const SIZE = 120;
const EDGE = SIZE / 2 - 4;
const FACE = box(-EDGE, -EDGE, EDGE * 2, EDGE * 2, 20);

export interface Card {
  /** The ground's colour. */
  colour?: string;
  /** The drawing fills the card to its edge: wallpaper, a face. */
  full?: boolean;
  /** Free space round the thing, in units of the card. */
  room?: number;
}

/** A card that can tell what it shows, for other pictures of the same thing. */
export interface CardPicture extends Picture {
  part: Box;
  thing(): string;
}

/** The picture of an option: its own drawing on a card of 120 units. `part` is the piece of the drawing to show. */
export function card(
  name: string,
  part: Box,
  draw: () => string,
  { colour = '#FFD3DF', full = false, room = 9 }: Card = {},
): CardPicture {
  const [x, y, w, h] = part;
  const space = (EDGE - (full ? 0 : room)) * 2;
  const scale = full ? Math.max(space / w, space / h) : Math.min(space / w, space / h);
  return {
    name,
    part,
    thing: draw,
    view: [-SIZE / 2, -SIZE / 2, SIZE, SIZE],
    density: DENSITY.card,
    draw: () =>
      shadow(FACE, 3, 2, 0.22) +
      fill(FACE, lin([pale(colour, 0.85), colour], [0.2, 0, 0.8, 1])) +
      clip(
        FACE,
        (full ? '' : glow(0, -4, EDGE, '#FFFFFF', 0.85)) +
          at(-(x + w / 2) * scale, -(y + h / 2) * scale, draw(), scale),
      ) +
      line(FACE, '#FFFFFF', 4.5) +
      line(box(-EDGE - 2, -EDGE - 2, EDGE * 2 + 4, EDGE * 2 + 4, 22), mix(colour, '#C98BA6', 0.45), 1, 0.7),
  };
}
