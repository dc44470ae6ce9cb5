import { isInter, isTiled, layerSizes, mirrored, readSpots, type Spot } from '../../tables/tiles/layers';
import { figures } from './figures';

const touch = (a: Spot, b: Spot) => Math.abs(a[0] - b[0]) < 10 && Math.abs(a[1] - b[1]) < 10;
const clash = (a: Spot, b: Spot) => mirrored(a).some((one) => mirrored(b).some((other) => touch(one, other)));
const same = (a: Spot, b: Spot) => a[0] === b[0] && a[1] === b[1];

/** The share of a tile that lies on the figure. */
function inside([x, y]: Spot, figure: Spot[]) {
  let hits = 0;
  for (let i = -4.5; i < 5; i++) {
    for (let j = -4.5; j < 5; j++) {
      if (figure.some(([u, v]) => Math.abs(u - x - i) < 5 && Math.abs(v - y - j) < 5)) hits++;
    }
  }
  return hits / 100;
}

/** Spots between those of the figure that don't change its outline. */
function spotsBetween(figure: Spot[]) {
  const whole = figure.flatMap(mirrored);
  const between: Spot[] = [];
  for (let x = 0; x <= 30; x++) {
    for (let y = 0; y <= 65; y++) {
      const spot: Spot = [x, y];
      // It would lie on its own mirror image.
      if (x > 25 && x < 30) continue;
      if (!figure.some((other) => same(other, spot)) && inside(spot, whole) >= 0.98) between.push(spot);
    }
  }
  return between;
}

export interface Plan {
  figure: string;
  /** What lies on the figure: its highest layers, the top one first. */
  top: string[];
  /** How much the lower layers interlock, from 0 to 1. */
  interlock: number;
}

/** Layers for a level, from the bottom: below the given ones the whole figure, then whatever hides beneath it. */
export function compose(level: number, { figure, top, interlock }: Plan, random: () => number): Spot[][] {
  const spots = readSpots(figures[figure]);
  const between = spotsBetween(spots);
  const heights = new Map<Spot, number>([...spots, ...between].map((spot) => [spot, 0]));
  const open = new Set(spots);
  const layers = layerSizes[level]
    .split(' ')
    .reverse()
    .map((size, i) => {
      const count = Number(size.match(/\d+/));
      if (top[i]) {
        const given = readSpots(top[i]);
        for (const spot of open) if (given.some((other) => same(other, spot))) open.delete(spot);
        return given;
      }
      for (let tries = 0; tries < 4000; tries++) {
        const layer = fill(count, size);
        if (!layer) continue;
        for (const spot of layer) {
          heights.set(spot, heights.get(spot)! + 1);
          open.delete(spot);
        }
        return layer;
      }
      throw new Error(`Layer ${size} of level ${level} finds no place`);
    });
  if (open.size) throw new Error(`Level ${level} leaves ${open.size} spots of its figure empty`);
  return layers.reverse();

  function fill(count: number, size: string): Spot[] | undefined {
    const grids = [size.includes('T') && isTiled, size.includes('I') && isInter].filter((grid) => grid !== false);
    const any = size.includes('O');
    const showing = open.size > 0;
    const wanted = (spot: Spot) => {
      const own = spots.includes(spot);
      if (showing) return open.has(spot) ? 10 : own ? 1 : -20;
      return (own ? 1 - interlock : interlock) * 3 - heights.get(spot)! * 0.35;
    };
    const pool = [...spots, ...between]
      .filter((spot) => any || grids.some((grid) => grid(spot)))
      .map((spot) => ({ spot, order: wanted(spot) + random() * 2 }))
      .sort((a, b) => b.order - a.order)
      .map(({ spot }) => spot);
    const layer: Spot[] = [];
    let left = count;
    const add = (spot: Spot) => {
      const tiles = spot[0] === 30 ? 1 : 2;
      if (tiles > left || layer.some((other) => clash(other, spot))) return false;
      layer.push(spot);
      left -= tiles;
      return true;
    };
    // One of each grid first, and one of the middle column where the number is odd.
    if (any) for (const grid of grids) if (!pool.some((spot) => grid(spot) && add(spot))) return;
    if (left % 2 && !pool.some((spot) => spot[0] === 30 && add(spot))) return;
    for (const spot of pool) if (left) add(spot);
    return left ? undefined : layer;
  }
}
