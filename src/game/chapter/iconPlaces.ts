import { clamp, distance, type Point, type Size } from '../../engine';
import type { CentredBox } from '../UI/freeSpot';

/** Half as wide as an icon, and its height over its place. */
const ICON = { half: 56, height: 136 };
/** What buttons and currency bar take of the screen's sides, top and foot. */
const MARGIN = { side: 138, top: 130, foot: 230 };
/** The way to the block puzzle stands in the right corner, with its bubble. */
const CORNER = { width: 286, height: 396 };
/** Icons stand so far from each other, beside or above. */
const APART = 114;
/** An icon that gives way can come too near to a third one. */
const ROUNDS = 4;

/** What an icon at full size covers over its thing. */
export const iconOver = ({ x, y }: Point): CentredBox => ({
  x,
  y: y + ICON.height / 2,
  width: 2 * ICON.half,
  height: ICON.height,
});

/** How much of the screen there is for icons at full size, from place to place. */
export const roomInSight = ({ width, height }: Size): Size => ({
  width: width - 2 * (MARGIN.side + ICON.half),
  height: height - MARGIN.top - MARGIN.foot - ICON.height,
});

/** The nearest place at which an icon of this size is seen whole and can be pressed. */
export function nearestInSight({ x, y }: Point, scale: number, { width, height }: Size): Point {
  const half = ICON.half * scale;
  const across = width / 2 - MARGIN.side - half;
  const top = height / 2 - MARGIN.top - ICON.height * scale;
  const foot = MARGIN.foot - height / 2;
  const [besideCorner, overCorner] = [width / 2 - CORNER.width - half, CORNER.height - height / 2];
  const place = { x: clamp(x, -across, across), y: clamp(y, foot, top) };
  if (place.x <= besideCorner || place.y >= overCorner) return place;
  const isBeside = place.x - besideCorner < overCorner - place.y;
  return isBeside ? { x: besideCorner, y: place.y } : { x: place.x, y: overCorner };
}

/** Where the icons of some things stand: over each thing, or as near as they are in sight, beside one another. */
export function placesInSight(things: readonly Point[], scale: number, screen: Size): Point[] {
  const places = things.map((thing) => nearestInSight(thing, scale, screen));
  const giveWay = (one: number, other: number) => {
    const [place, { x, y }] = [places[one], places[other]];
    const [across, up] = [place.x - x, place.y - y];
    const step = APART * scale;
    if (Math.max(Math.abs(across), Math.abs(up)) >= step) return;
    const aside = { x: x + (across < 0 ? -step : step), y: place.y };
    // At the same place they part towards the middle.
    const above = { x: place.x, y: y + (up < 0 || (!up && y > 0) ? -step : step) };
    places[one] = nearestInSight(Math.abs(across) > Math.abs(up) ? aside : above, scale, screen);
  };
  // An icon over its thing moves only where one that waits can't.
  const isOverThing = (i: number) => distance(places[i], things[i]) < 1;
  const order = [...places.keys()].sort((a, b) => Number(isOverThing(a)) - Number(isOverThing(b)));
  for (let round = 0; round < ROUNDS; round++)
    for (const one of order) for (const other of order) if (one !== other) giveWay(one, other);
  return places;
}
