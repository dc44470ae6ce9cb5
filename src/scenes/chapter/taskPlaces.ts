import type { Plan, RoomSprite } from '../../../art/room/layout';
import type { Point } from '../../engine';
import { areOfferedTogether, iconOf, pictureOf, tasksOf, viewOf } from '../../game/chapter/chapterTasks';
import { RemouldType } from '../../game/chapter/RemouldType';
import { CHIN, iconOnHead, seenNear } from './closeUp';

/** Where a task's thing is. The icon stands on it, or hangs under it. */
export interface Place extends Point {
  isAbove?: boolean;
  /** Where the thing itself is, if the icon may not stand there. */
  thing?: Point;
  /** The same on her head, wherever that leans. */
  onHead?: Point;
}
export type Places = Record<number, Place>;

const at = (x: number, y: number): Point => ({ x, y });

/** What is worn, held or done, by the icons of the tasks: every chapter's person stands in the same place. */
const ON_PERSON: Record<string, Point> = {
  friendg: at(-180, 60),
  friendb: at(-180, 60),
  Photo: at(-180, 60),
  oldbag: at(110, -60),
  hu: at(180, 30),
  wq: at(0, 100),
  oldsuit: at(0, 120),
  oldunder: at(0, -160),
  oldshoes: at(0, -390),
  trunk: at(130, -240),
  socks: at(0, -330),
  coat: at(0, 120),
  suit: at(-60, 120),
  under: at(30, -70),
  skirt: at(60, -100),
  shoesg: at(0, -390),
  shoesb: at(0, -390),
  bag: at(150, -40),
  accessories: at(-180, 400),
  earrings: at(180, 270),
  necklace: at(-170, 190),
  glasses: at(-180, 320),
};

const ON_HEAD: Record<string, Point> = {
  // What is taken off hangs differently in everybody's hair, and on every nose.
  oldaccessories: at(-37, 374),
  '3_11': at(108, 285),
  '5_13': at(0, 131),
  '6_13': at(36, 402),
  '7_12': at(-199, 283),
  accessories: at(-110, 300),
  hat: at(0, 300),
  breed: at(0, 300),
  shampoo: at(0, 300),
  drier: at(0, 300),
  hair: at(0, 300),
  hairj: at(-170, 210),
  hairr: at(170, 250),
  scissors: at(170, 250),
  oldglasses: at(0, 90),
  glasses: at(0, 140),
};
/** Anything else is done at one of her sides. */
const BESIDE = [at(-170, 90), at(170, 30)];

/** Where the tasks' things are on the person, in the view of each task. */
export function placesOnPerson(chapter: number): Places {
  const places: Places = {};
  for (const task of tasksOf(chapter)) {
    const view = viewOf(chapter, task);
    if (view === RemouldType.House) continue;
    const names = [pictureOf, iconOf].map((name) => name(chapter, task).replace('ui_', ''));
    const find = (known: Record<string, Point>) => known[names[0]] ?? known[names[1]];
    if (view === RemouldType.DressUP) places[task] = find(ON_PERSON) ?? BESIDE[task % 2];
    else {
      const onHead = find(ON_HEAD);
      // Under the chin, nothing hides a face that has just been made up.
      const place = onHead ?? CHIN;
      places[task] = { ...iconOnHead(place), isAbove: !onHead, thing: seenNear(place), onHead };
    }
  }
  return places;
}

/** Icons that hang in a room at the same time are so far apart, beside or above each other, that each can be pressed. */
const APART = 118;
/** So high over a person's place is the middle of the face, which they leave free. */
const FACE = 180;
/** So high over its place is the middle of an icon. */
const MIDDLE = 70;

/** Where the tasks' things are in the room: on the largest piece of each, or where the lay-out says otherwise. */
export function placesInRoom(
  chapter: number,
  { pieces }: Plan,
  sprites: readonly RoomSprite[],
  others: Places = {},
): Places {
  const places: Places = {};
  for (const [task, [name]] of Object.entries(pieces)) {
    const { x, y } = others[Number(task)] ?? sprites.find((sprite) => sprite.name === name)!;
    places[Number(task)] = at(x, y);
  }
  const person = sprites.find(({ name }) => name === 'person');
  spread(chapter, places, person && at(person.x, person.y + FACE * (person.scale ?? 1) - MIDDLE));
  return places;
}

/** Pushes places that lie too near to each other apart, a little at a time, and away from one that stays. */
function spread(chapter: number, places: Places, still?: Point) {
  const tasks = Object.keys(places).map(Number);
  const pairs = tasks.flatMap((task) =>
    tasks
      .filter((other) => other > task && areOfferedTogether(chapter, task, other))
      .map((other) => [places[task], places[other]]),
  );
  for (let round = 0; round < 60; round++) {
    for (const [a, b] of pairs) {
      const axis = Math.abs(b.x - a.x) > Math.abs(b.y - a.y) ? 'x' : 'y';
      const way = b[axis] - a[axis];
      const push = (Math.max(0, APART - Math.abs(way)) / 2) * (way < 0 ? -1 : 1);
      a[axis] -= push;
      b[axis] += push;
    }
    if (!still) continue;
    for (const place of Object.values(places)) {
      const [x, y] = [place.x - still.x || 1, place.y - still.y];
      const share = Math.max(0, APART / Math.hypot(x, y) - 1);
      place.x += x * share;
      place.y += y * share;
    }
  }
}
