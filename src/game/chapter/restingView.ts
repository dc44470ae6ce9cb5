import { CHEST } from '../../../art/room/layout';
import { clamp, distance, type Point, type Size } from '../../engine';
import { type CentredBox, hidden } from '../UI/freeSpot';
import { iconOver, nearestInSight, roomInSight } from './iconPlaces';

/** How the home lies before the player. */
export interface View extends Point {
  scale: number;
}

interface Home<Stand extends View> {
  screen: Size;
  /** What the icons of the next tasks hang over, the first task's before the others. */
  things: readonly Point[];
  /** Where who lives there can stand, the usual place first; none while nobody is at home. */
  stands: readonly Stand[];
  /** How the home lies if nothing speaks against it. */
  rest: View;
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
  body: 3,
  /** The screen's edge goes through her. */
  cut: 1,
  /** Nothing of her is in the picture: better than a head above a button. */
  gone: 0.5,
  /** She has to leave her usual place. */
  elsewhere: 0.15,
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

/**
 * What lies over the home: the columns at both sides with some air under them, and the ways to tasks, changes, merge game
 * and puzzle, the last one with its bubble.
 */
function buttonsOn({ width, height }: Size): CentredBox[] {
  const [edge, top, foot] = [width / 2, height / 2, -height / 2];
  return [
    { x: -edge + 74, y: top - 448, width: 124, height: 644 },
    { x: edge - 74, y: top - 386, width: 124, height: 520 },
    { x: -edge + 124, y: foot + 126, width: 196, height: 200 },
    { x: edge - 124, y: foot + 126, width: 196, height: 200 },
    { x: edge - 124, y: foot + 310, width: 150, height: 150 },
    { x: edge - 241, y: foot + 328, width: 84, height: 60 },
    { x: 32, y: foot + 84, width: 220, height: 124 },
  ];
}

/**
 * The view between two tasks, and which place she takes: it shows the icons of the next ones, and who lives there whole and
 * free of all buttons. She leaves her usual place where both don't fit. The room gets smaller for icons that lie far apart.
 */
export function restingView<Stand extends View>(home: Home<Stand>): { view: View; stand?: Stand } {
  const [usual, ...others] = home.stands;
  let best = { stand: usual, ...search(home, usual) };
  for (const stand of others) {
    if (best.hers <= COST.elsewhere) break;
    const found = search(home, stand, COST.elsewhere, best.cost);
    if (found.cost < best.cost) best = { stand, ...found };
  }
  return best;
}

/**
 * The best view with her at one place, and what it costs: in all, and for how she is seen. Only what costs less than the
 * best view so far is looked at closely.
 */
function search(
  { screen, things, rest, minScale, reachAt }: Home<View>,
  person?: View,
  forPlace = 0,
  least = Number.POSITIVE_INFINITY,
) {
  const buttons = buttonsOn(screen);
  const largest = things.length ? clamp(scaleFor(things, screen), minScale, 1) : rest.scale;
  const smallest = Math.min(largest, Math.max(minScale, SMALLEST));
  const behindIcons = person ? COST.head * shareBehind(things.map(iconOver), partOf(person, HEAD)) : 0;
  const best = { view: { ...rest, scale: largest }, cost: least, hers: 0 };
  const compare = (view: View) => {
    let cost = forPlace + behindIcons + Math.hypot(view.x - rest.x, view.y - rest.y) * COST.way;
    cost += (largest - view.scale) * COST.stepBack;
    const seen = ({ x, y }: Point) => ({ x: x * view.scale + view.x, y: y * view.scale + view.y });
    for (let i = 0; i < things.length && cost < best.cost; i++) {
      const place = seen(things[i]);
      cost += distance(place, nearestInSight(place, view.scale, screen)) * (i ? COST.icon : COST.firstIcon);
    }
    if (cost >= best.cost) return;
    const hers = person ? costOfHer({ ...seen(person), scale: person.scale * view.scale }, screen, buttons) : 0;
    cost += hers;
    if (cost < best.cost) Object.assign(best, { view, cost, hers: hers + behindIcons });
  };
  for (let step = 0; step <= SCALES; step++) {
    const scale = largest - ((largest - smallest) * step) / SCALES;
    const [across, up] = [rest.x, rest.y].map((value) => placesAround(value, reachAt(scale)));
    for (const x of across) for (const y of up) compare({ x, y, scale });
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

const partOf = ({ x, y, scale }: View, part: typeof HEAD): CentredBox => ({
  x,
  y: y + part.y * scale,
  width: part.width * scale,
  height: part.height * scale,
});

const shareBehind = (things: readonly CentredBox[], area: CentredBox) =>
  things.reduce((sum, thing) => sum + hidden(thing, area), 0) / (area.width * area.height);

function costOfHer(her: View, screen: Size, buttons: readonly CentredBox[]) {
  const whole = { x: 0, y: 0, ...screen };
  const middle = { ...whole, width: screen.width - 2 * EDGE };
  const [head, body] = [partOf(her, HEAD), partOf(her, BODY)];
  const [headSeen, bodySeen] = [head, body].map((part) => shareBehind([whole], part));
  if (!headSeen && !bodySeen) return COST.gone;
  const lostOf = (part: CentredBox) => 1 - shareBehind([middle], part) + shareBehind(buttons, part);
  const isCut = Math.min(headSeen, bodySeen) < 0.999;
  return COST.head * lostOf(head) + COST.body * lostOf(body) + (isCut ? COST.cut : 0);
}
