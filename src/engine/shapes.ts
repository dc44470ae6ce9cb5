import type { Rectangle } from 'pixi.js';
import { clamp, type Point } from './geometry';

/** Corners and triangles of a picture that is not shown as one plain rectangle. */
export interface Triangles {
  /** x and y of each corner in the target area, y downwards from its top left corner. */
  positions: number[];
  /** The same corners on the drawn part of the picture, each from 0 to 1. */
  uvs: number[];
  indices: number[];
}

interface Area {
  width: number;
  height: number;
}

/** Keeps the corners of a picture as they are and stretches what lies between them. */
export function slicedShape(picture: Area, drawn: Rectangle, insets: readonly number[], target: Area): Triangles {
  const [left, top, right, bottom] = insets;
  // Corners that do not fit get smaller, but keep their form.
  const shrink = Math.min(1, target.width / (left + right || 1), target.height / (top + bottom || 1));
  const columns = stops([left, picture.width - right, picture.width], drawn.x, drawn.width, target.width, shrink);
  const rows = stops([top, picture.height - bottom, picture.height], drawn.y, drawn.height, target.height, shrink);
  const shape: Triangles = { positions: [], uvs: [], indices: [] };
  for (const [y, v] of rows) {
    for (const [x, u] of columns) {
      shape.positions.push(x, y);
      shape.uvs.push(u, v);
    }
  }
  for (let cell = 0; cell < 9; cell++) {
    const corner = Math.floor(cell / 3) * 4 + (cell % 3);
    shape.indices.push(corner, corner + 1, corner + 5, corner, corner + 5, corner + 4);
  }
  return shape;
}

/** The four lines that cut one axis: their place in the target and on the drawn part of the picture. */
function stops([before, after, size]: number[], start: number, length: number, target: number, shrink: number) {
  const stretch = (target - (before + size - after) * shrink) / (after - before || 1);
  const end = start + length;
  // Empty edges of a picture are not on its page, so the outer lines lie where the drawing begins and ends.
  return [start, Math.max(before, start), Math.min(after, end), end].map((cut) => {
    const corners = Math.min(cut, before) + Math.max(cut - after, 0);
    const middle = clamp(cut - before, 0, after - before);
    return [corners * shrink + middle * stretch, (cut - start) / length];
  });
}

/** How a picture lies on the ground, as a tile of a floor whose other tiles show the same picture. */
export interface Lying {
  /** How many tiles to the right of the point where all lines meet it lies. */
  column: number;
  /** By how much its front edge is longer than the back one. */
  growth: number;
  /** Shows only what lies between two shares of the picture's height. */
  part?: readonly [from: number, to: number];
}

/** More cuts bend the picture less where its triangles meet. */
const LYING_CUTS = [0, 0.25, 0.5, 0.75, 1];

/** A picture without empty edges, seen from far above its back edge. */
export function lyingShape({ width, height }: Area, { column, growth, part: [from, to] = [0, 1] }: Lying): Triangles {
  const shape: Triangles = { positions: [], uvs: [], indices: [] };
  for (const down of LYING_CUTS)
    for (const along of LYING_CUTS) {
      const scale = growth ** down;
      shape.positions.push((column + along - 0.5) * width * scale - (column - 0.5) * width);
      shape.positions.push((height * (scale - 1)) / (growth - 1));
      shape.uvs.push(along, from + (to - from) * down);
    }
  for (let i = 0; i < 20; i++) if (i % 5 < 4) shape.indices.push(i, i + 1, i + 6, i, i + 6, i + 5);
  return shape;
}

/** So many equally high rows of a picture; `pushRows` puts their corners in place. */
export function rowsShape(rows: number): Triangles {
  const shape: Triangles = { positions: Array(4 * (rows + 1)).fill(0), uvs: [], indices: [] };
  for (let row = 0; row <= rows; row++) shape.uvs.push(0, row / rows, 1, row / rows);
  for (let corner = 0; corner < 2 * rows; corner += 2)
    shape.indices.push(corner, corner + 1, corner + 3, corner, corner + 3, corner + 2);
  return shape;
}

/** A picture cut into cells, so that it can bend; `positions` are places in the target area. */
export function gridShape({ x, y, width, height }: Rectangle, cell: number): Triangles {
  const [columns, rows] = [Math.ceil(width / cell), Math.ceil(height / cell)];
  const shape: Triangles = { positions: [], uvs: [], indices: [] };
  for (let row = 0; row <= rows; row++)
    for (let column = 0; column <= columns; column++) {
      const [u, v] = [column / columns, row / rows];
      shape.uvs.push(u, v);
      shape.positions.push(x + u * width, y + v * height);
      if (!row || !column) continue;
      const corner = shape.uvs.length / 2 - 1;
      const above = corner - columns - 1;
      shape.indices.push(above - 1, above, corner, above - 1, corner, corner - 1);
    }
  return shape;
}

/** Pushes the edges of a picture's rows aside, each by the next of the given ways. Runs in every frame. */
export function pushRows(positions: Float32Array, drawn: Rectangle, ways: readonly Point[]) {
  const height = drawn.height / (ways.length - 1);
  for (let i = 0; i < ways.length; i++) {
    positions[4 * i] = drawn.x + ways[i].x;
    positions[4 * i + 2] = positions[4 * i] + drawn.width;
    positions[4 * i + 1] = positions[4 * i + 3] = drawn.y + height * i - ways[i].y;
  }
}

/** The part of a picture from one share of its width (or height) to another. */
export function bandShape(picture: Area, drawn: Rectangle, from: number, to: number, upright: boolean): Triangles {
  const along = (share: number) => {
    const [start, length, size] = upright
      ? [drawn.y, drawn.height, picture.height]
      : [drawn.x, drawn.width, picture.width];
    return clamp((share * size - start) / length, 0, 1);
  };
  // Upright bands grow from the bottom.
  const [a, b] = upright ? [along(1 - to), along(1 - from)] : [along(from), along(to)];
  const uvs = upright ? [0, a, 1, a, 1, b, 0, b] : [a, 0, b, 0, b, 1, a, 1];
  return { uvs, positions: placed(uvs, drawn), indices: [0, 1, 2, 0, 2, 3] };
}

/**
 * The part of a picture between two directions from its centre, in turns of the circle: 0 points right, 0.25 up.
 * It always has the same number of corners, so that a moving ring is cheap to draw.
 */
export function fanShape(picture: Area, drawn: Rectangle, from: number, to: number): Triangles {
  const centre = {
    x: (picture.width / 2 - drawn.x) / drawn.width,
    y: (picture.height / 2 - drawn.y) / drawn.height,
  };
  const corners = [1, 0, 0, 0, 0, 1, 1, 1];
  // Counted on from the first direction.
  const direction = (x: number, y: number) => {
    const turn = Math.atan2((centre.y - y) * drawn.height, (x - centre.x) * drawn.width) / (2 * Math.PI) - from;
    return from + turn - Math.floor(turn);
  };
  const passed: { turn: number; x: number; y: number }[] = [];
  for (let i = 0; i < corners.length; i += 2) {
    const [x, y] = [corners[i], corners[i + 1]];
    const turn = direction(x, y);
    if (turn > from && turn < to) passed.push({ turn, x, y });
  }
  passed.sort((a, b) => a.turn - b.turn);
  const end = edgePoint(centre, drawn, to);
  while (passed.length < 4) passed.push({ turn: to, ...end });
  const uvs = [centre, edgePoint(centre, drawn, from), ...passed, end].flatMap(({ x, y }) => [x, y]);
  const indices = [1, 2, 3, 4, 5].flatMap((corner) => [0, corner, corner + 1]);
  return { uvs, positions: placed(uvs, drawn), indices };
}

/** Where a ray from the centre leaves the drawn part. */
function edgePoint(centre: { x: number; y: number }, drawn: Area, turn: number) {
  const x = Math.cos(turn * 2 * Math.PI) / drawn.width;
  const y = -Math.sin(turn * 2 * Math.PI) / drawn.height;
  const reach = Math.min(
    x > 0 ? (1 - centre.x) / x : x < 0 ? -centre.x / x : Number.POSITIVE_INFINITY,
    y > 0 ? (1 - centre.y) / y : y < 0 ? -centre.y / y : Number.POSITIVE_INFINITY,
  );
  return { x: centre.x + x * reach, y: centre.y + y * reach };
}

/** Corners on the drawn part, as places in the whole picture. */
const placed = (uvs: number[], drawn: Rectangle) =>
  uvs.map((share, i) => (i % 2 ? drawn.y + share * drawn.height : drawn.x + share * drawn.width));
