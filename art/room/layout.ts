/**
 * What the lay-outs of all homes are made of. Their origin lies in the home's middle, y grows upwards, in design units.
 * Pure data: the running game builds its nodes from it, the pictures take their perspective from it.
 */

import type { Lying } from '../../src/engine/shapes';

/** One node of a home. The list's order is the drawing order. */
export interface RoomSprite {
  name: string;
  /** None for groups, and for pieces that the player has not chosen yet. */
  picture?: string;
  /** The pictures that a choice puts here: # is the chosen option, @ the chosen wall (the window goes with it). */
  options?: string;
  x: number;
  y: number;
  scale?: number;
  /** For what lies flatter than it is drawn. */
  scaleY?: number;
  angle?: number;
  /** 0 for what only a scripted moment shows. */
  opacity?: number;
  /** False for what waits for one option of a choice. */
  active?: boolean;
  /** The picture lies on the ground, as one tile of a floor. */
  lying?: Lying;
  children?: RoomSprite[];
}

export type Look = Pick<RoomSprite, 'picture' | 'options'>;

export const group = (name: string, children: RoomSprite[]): RoomSprite => ({ name, x: 0, y: 0, children });

/** Neighbours overlap a little, so that no seam shows while a home is zoomed. */
export const OVERLAP = 1.004;

/** A piece's place: x of its middle, y of its foot (or lower edge on the wall), and the box that all its options fill. */
export interface Place {
  task: number;
  x: number;
  foot: number;
  width: number;
  height: number;
  /** A small thing is drawn so much larger than it would be, so that the player can tell what it is. */
  enlarged?: number;
}
/** A picture's origin is the middle of its place: there sparks fly, and from there it hops. */
export const middleOf = ({ foot, height }: Pick<Place, 'foot' | 'height'>) => foot + height / 2;

/** Equal parts of a wall, side by side from `left` on; their names count from `first`. */
export const panels = (
  count: number,
  width: number,
  y: number,
  look: Look,
  { left = (-count * width) / 2, first = 1 } = {},
): RoomSprite[] =>
  Array.from({ length: count }, (_, i) => ({
    name: `${first + i}`,
    ...look,
    x: left + width * (i + 0.5),
    y,
    scale: OVERLAP,
  }));

/** From a floor's line at the back wall to the vanishing point far above the home; nearer things are larger by it. */
export const VANISH_HEIGHT = 1760;

/** Rows of five equal tiles from the back wall at `line` to the front, each row larger than the one behind it. */
export const floorTiles = (
  rows: number,
  line: number,
  tile: { width: number; height: number },
  look: Look,
  vanish = VANISH_HEIGHT,
): RoomSprite[] =>
  Array.from({ length: rows * 5 }, (_, i) => {
    const growth = 1 + tile.height / vanish;
    const scale = growth ** Math.floor(i / 5);
    const column = (i % 5) - 2;
    return {
      name: `${i + 1}`,
      ...look,
      lying: { column, growth },
      x: column * tile.width * scale,
      y: line - vanish * (scale - 1) - (tile.height * scale) / 2,
      scale: scale * OVERLAP,
    };
  });

/** The same overhead: rows of a ceiling from the back wall at `line` to the front. */
export const ceilingTiles = (
  rows: number,
  line: number,
  tile: { width: number; height: number },
  look: Look,
  vanish: number,
): RoomSprite[] =>
  floorTiles(rows, 0, tile, look, vanish).map(({ y, scale = 1, ...own }) => ({
    ...own,
    y: line - y,
    scale,
    scaleY: -scale,
  }));

/** Where the view of a home moves for a task. */
export interface Sight {
  task: number;
  x: number;
  y: number;
  scale: number;
  /** Where the person's feet stand meanwhile: beside what changes, or out of the picture. */
  person?: { x: number; foot: number };
}

/** The camera near to a place of the home, which comes to the screen's middle; `person` is where she watches from. */
export const near = (task: number, [x, y]: [number, number], scale: number, person?: [number, number]): Sight => ({
  task,
  x: -x * scale,
  y: -y * scale,
  scale,
  ...(person && { person: { x: person[0], foot: person[1] } }),
});

/** People stand with their chest on their node, so high above the ground. */
export const CHEST = 690;
/** From the ground to the highest hair. */
export const TALL = 1140;

/** Numbers from one to another, both included. */
export const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** What a change of a lay-out is held against: `npm run art:plan`. */
export interface Plan {
  /** The sprites that each task clears away or fills. */
  pieces: Readonly<Record<number, readonly string[]>>;
  sights: readonly Sight[];
  /** Where the view rests while one of these tasks comes next, or any other; in the home's middle, if left out. */
  rests?: readonly { tasks?: readonly number[]; x: number; y: number }[];
  /** Where else the person can stand while her own place is out of sight: x and the ground under her feet. */
  stands?: readonly [x: number, foot: number][];
  /** The view's scale when it opens, if it isn't 1. */
  scale?: number;
  /** How the player can pan and zoom. The smaller `baseScale`, the farther reaches a drag. */
  drag: { minScale: number; maxScale: number; baseScale: number };
  /** How far the pictures reach from the home's origin: no screen may show more. */
  reach: Reach;
  /** Where the home itself ends, if streets or sky are around it: what is shown of a piece shows nothing of them. */
  walls?: Partial<Reach>;
}

interface Reach {
  left: number;
  right: number;
  above: number;
  below: number;
}

/** A view moved so far that it shows nothing beyond the home. What is smaller than the screen lies in its middle. */
export function withinHome<View extends Pick<Sight, 'x' | 'y' | 'scale'>>(
  { reach, walls }: Plan,
  view: View,
  screen: { width: number; height: number },
): View {
  const { left, right, above, below } = { ...reach, ...walls };
  const inside = (place: number, size: number, before: number, after: number) => {
    const [least, most] = [size / 2 - after * view.scale, before * view.scale - size / 2];
    return least > most ? (least + most) / 2 : Math.min(most, Math.max(least, place));
  };
  return {
    ...view,
    x: inside(view.x, screen.width, left, right),
    y: inside(view.y, screen.height, below, above),
  };
}

/** The sprites by their tasks, for places that tell their task. */
export function byTask(places: Readonly<Record<string, { task: number }>>): Record<number, string[]> {
  const pieces: Record<number, string[]> = {};
  for (const [name, { task }] of Object.entries(places)) pieces[task] = [...(pieces[task] ?? []), name];
  return pieces;
}

/** Broom, dustpan and sweepings over the first rubbish; they show only while it is swept up. */
export const broomAt = (x: number, y: number, own = ''): RoomSprite => ({
  name: 'besom',
  x,
  y,
  opacity: 0,
  children: [
    {
      name: 'besom1_4',
      picture: `${own}dustpan`,
      x: 60,
      y: 20,
      children: [
        { name: '1', picture: `${own}dirt1`, x: -80, y: -10, opacity: 0 },
        { name: '2', picture: `${own}dirt2`, x: -80, y: -10, opacity: 0 },
      ],
    },
    { name: 'besom', picture: `${own}broom`, x: 30, y: 195 },
  ],
});
