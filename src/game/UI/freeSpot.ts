import { clamp, type Point, type Size } from '../../engine';

/** A part of the screen by its middle and size. */
export type CentredBox = Point & Size;

/**
 * Space around the payment box: under the currency bar, with the close button between, and over the scene's buttons with
 * the video's between.
 */
const MARGIN = { side: 42, top: 150, bottom: 320 };
/** Pressed against the currency bar it looks lost: a place farther down is better, if it hides as little. */
const PRESSED = 2000;
/** At the right, beside the task button, only the video's button is below it. */
const CORNER_BOTTOM = 120;
/** So much of the screen's width the task button takes with its stars. */
const TASK_BUTTON = 280;
/** Between the payment box and the middle of what it is about; the video's button hangs under the box. */
const CLEAR = { under: 140, aside: 14 };
/** So far the video's button hangs out of the box. */
const VIDEO = 84;
/** The box's close button stands out towards a face, and a chin is not to rest on the box. */
const AIR = 56;
/** An icon stands on its place, and is zoomed with it. */
const ICON = { width: 112, height: 136 };

interface Icon extends Point {
  scale?: number;
}

/** How much of a thing a box covers. */
export const hidden = (box: CentredBox, thing: CentredBox) => {
  const shared = (axis: 'x' | 'y', size: 'width' | 'height') =>
    clamp((box[size] + thing[size]) / 2 - Math.abs(box[axis] - thing[axis]), 0, Math.min(box[size], thing[size]));
  return shared('x', 'width') * shared('y', 'height');
};

/**
 * Where the payment box stands: under what it is about, or over it where there is no room. If it hid somebody's face
 * there, it goes where it hides less.
 */
export function freeSpot(screen: Size, box: Size, { scale = 1, ...icon }: Icon, face?: CentredBox): Point {
  const right = (screen.width - box.width) / 2 - MARGIN.side;
  const top = (screen.height - box.height) / 2 - MARGIN.top;
  const onScreen = (x: number, y: number, bottom = MARGIN.bottom): Point => ({
    x: clamp(x, -right, right),
    y: clamp(y, bottom - (screen.height - box.height) / 2, top),
  });
  const under = icon.y - CLEAR.under - box.height / 2;
  const [width, height] = [ICON.width * scale, ICON.height * scale];
  const over = icon.y + height + VIDEO + box.height / 2;
  const isRoom = under >= onScreen(0, under).y;
  const usual = onScreen(icon.x, isRoom ? under : over);
  if (!face) return usual;
  const thing = { x: icon.x, y: icon.y + height / 2, width, height };
  const aside = (box.width + thing.width) / 2 + CLEAR.aside;
  const spots = [
    usual,
    onScreen(icon.x, isRoom ? over : under),
    onScreen(icon.x - aside, thing.y),
    onScreen(icon.x + aside, thing.y),
    onScreen(icon.x, face.y + (face.height + AIR + box.height) / 2 + VIDEO),
    onScreen(-right, over),
    onScreen(right, over),
    onScreen(Math.max(icon.x, TASK_BUTTON + (box.width - screen.width) / 2), under, CORNER_BOTTOM),
    onScreen(right, face.y - (face.height + box.height) / 2, CORNER_BOTTOM),
  ];
  const wide = { ...face, width: face.width + AIR, height: face.height + AIR };
  const costs = spots.map(({ x, y }) => {
    const taken = { x, y: y - VIDEO / 2, width: box.width, height: box.height + VIDEO };
    return hidden(taken, wide) + hidden(taken, thing) + (y < top ? 0 : PRESSED);
  });
  return spots[costs.indexOf(Math.min(...costs))];
}
