import { CHEST } from '../../../art/room/layout';
import { clamp, distance, type Point, type Size } from '../../engine';
import { type CentredBox, hidden } from '../UI/freeSpot';
import { nearestInSight, roomInSight } from './iconPlaces';

/** How the home lies before the player. */
export interface View extends Point {
  scale: number;
}

interface Home {
  screen: Size;
  /** Where the icons of the next tasks hang, the first task's before the others. */
  icons: readonly Point[];
  /** Who lives there, if at home. */
  person?: View;
  /** Where the home lies if nothing speaks against it. */
  rest: Point;
  minScale: number;
  /** How far the home can be moved to any side at a scale. */
  reachAt(scale: number): number;
}

/** The icons move with the home, and at a smaller scale a thumb would miss them. */
const SMALLEST = 0.75;
/** The places that are compared lie so far apart, at so many scales after the largest. */
const STEP = 20;
const SCALES = 5;

/** What counts how much. A view is the better the less of all this it has. */
const COST = {
  /** For each unit that an icon is away from its thing; the first task's has to be seen there. */
  firstIcon: 1,
  icon: 0.1,
  /** If all of her head, or of her body, is behind buttons or beyond the screen's edge. */
  head: 3,
  body: 1,
  /** Nothing of her is in the picture: better than a head above a button. */
  gone: 0.5,
  /** For each unit of the way from where the home rests. */
  way: 0.0004,
  /** For a home that is shown so much smaller for her sake, as a share of its full size. */
  stepBack: 1,
};

/** Nearer to the screen's sides she would look cut off, on photos even more. */
const EDGE = 60;

/** As seen from the chest, at scale 1. */
const HEAD = { y: 200, width: 250, height: 290 };
const BODY = { y: -CHEST / 2 + 30, width: 220, height: CHEST + 60 };

/** What lies over the home: the columns at both sides, and the ways to tasks, changes, merge game and puzzle. */
function buttonsOn({ width, height }: Size): CentredBox[] {
  const [edge, top, foot] = [width / 2, height / 2, -height / 2];
  return [
    { x: -edge + 74, y: top - 436, width: 124, height: 620 },
    { x: edge - 74, y: top - 374, width: 124, height: 496 },
    { x: -edge + 124, y: foot + 126, width: 196, height: 200 },
    { x: edge - 124, y: foot + 126, width: 196, height: 200 },
    { x: edge - 124, y: foot + 310, width: 150, height: 150 },
    { x: 32, y: foot + 84, width: 220, height: 124 },
  ];
}

/**
 * The view between two tasks: it shows the icons of the next ones, and who lives there either free of all buttons or not
 * at all. The room gets smaller for icons that lie far apart.
 */
export function restingView({ screen, icons, person, rest, minScale, reachAt }: Home): View {
  const buttons = buttonsOn(screen);
  const largest = clamp(scaleFor(icons, screen), minScale, 1);
  const smallest = Math.min(largest, Math.max(minScale, SMALLEST));
  const costOf = (view: View) => {
    const seen = ({ x, y }: Point) => ({ x: x * view.scale + view.x, y: y * view.scale + view.y });
    const lost = icons.map((icon, i) => {
      const place = seen(icon);
      return distance(place, nearestInSight(place, view.scale, screen)) * (i ? COST.icon : COST.firstIcon);
    });
    const way = Math.hypot(view.x - rest.x, view.y - rest.y) * COST.way;
    const stepBack = (largest - view.scale) * COST.stepBack;
    const size = person && person.scale * view.scale;
    const hers = person && size ? costOfHer({ ...seen(person), scale: size }, screen, buttons) : 0;
    return lost.reduce((sum, each) => sum + each, way + stepBack + hers);
  };
  let best = { x: rest.x, y: rest.y, scale: largest };
  let least = Number.POSITIVE_INFINITY;
  for (let step = 0; step <= SCALES; step++) {
    const scale = largest - ((largest - smallest) * step) / SCALES;
    const [across, up] = [rest.x, rest.y].map((value) => placesAround(value, reachAt(scale)));
    for (const x of across)
      for (const y of up) {
        const view = { x, y, scale };
        const cost = costOf(view);
        if (cost < least) [best, least] = [view, cost];
      }
  }
  return best;
}

/** The place itself comes first, so that a home that lies well stays there. */
function placesAround(middle: number, reach: number) {
  const inside = clamp(middle, -reach, reach);
  const steps = Math.floor((2 * reach) / STEP);
  return [inside, ...Array.from({ length: steps + 1 }, (_, i) => i * STEP - reach), reach];
}

/** The largest scale at which there is room for all icons. */
function scaleFor(icons: readonly Point[], screen: Size) {
  const room = roomInSight(screen);
  const span = (axis: 'x' | 'y') => {
    const all = icons.map((icon) => icon[axis]);
    return Math.max(...all) - Math.min(...all) || 1;
  };
  return Math.min(room.width / span('x'), room.height / span('y'));
}

function costOfHer({ x, y, scale }: View, screen: Size, buttons: readonly CentredBox[]) {
  const part = (of: typeof HEAD): CentredBox => ({
    x,
    y: y + of.y * scale,
    width: of.width * scale,
    height: of.height * scale,
  });
  const whole = { x: 0, y: 0, ...screen };
  const middle = { ...whole, width: screen.width - 2 * EDGE };
  const lostOf = (area: CentredBox) => {
    const size = area.width * area.height;
    return buttons.reduce((sum, button) => sum + hidden(button, area), size - hidden(middle, area)) / size;
  };
  const [head, body] = [part(HEAD), part(BODY)];
  if (!hidden(whole, head) && !hidden(whole, body)) return COST.gone;
  return COST.head * lostOf(head) + COST.body * lostOf(body);
}
