import { clamp, distance, type Point, type Size } from '../../engine';

/** Half as wide as an icon, and its height over its place. */
const ICON = { half: 56, height: 136 };
/** What buttons and currency bar take of the screen's sides, top and foot. */
const MARGIN = { side: 138, top: 130, foot: 230 };
/** The way to the block puzzle stands in the right corner, with its bubble. */
const CORNER = { width: 286, height: 396 };
/** Icons that wait stand so far from each other, and give way to one that comes nearer than that. */
const APART = { beside: 116, least: 98 };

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
  const nearest = things.map((thing) => nearestInSight(thing, scale, screen));
  const isMoved = nearest.map((place, i) => distance(place, things[i]) > 1);
  const places = nearest.filter((_, i) => !isMoved[i]);
  const isFree = (place: Point) => places.every((other) => distance(place, other) >= APART.least * scale);
  return nearest.map((place, i) => {
    if (!isMoved[i]) return place;
    const step = APART.beside * scale;
    const beside = places.flatMap(({ x, y }) =>
      [
        { x: x - step, y },
        { x: x + step, y },
        { x, y: y - step },
        { x, y: y + step },
      ].map((other) => nearestInSight(other, scale, screen)),
    );
    const free = [place, ...beside].filter(isFree);
    const way = (other: Point) => distance(other, place);
    const chosen = free.sort((a, b) => way(a) - way(b))[0] ?? place;
    places.push(chosen);
    return chosen;
  });
}
