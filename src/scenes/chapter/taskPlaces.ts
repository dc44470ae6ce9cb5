import type { Plan, RoomSprite } from '../../../art/room/layout';
import type { Point } from '../../engine';
import { iconOf, pictureOf, tasksOf, viewOf } from '../../game/chapter/chapterTasks';
import { RemouldType } from '../../game/chapter/RemouldType';
import { seenNear } from './closeUp';

export type Places = Record<number, Point>;

const at = (x: number, y: number): Point => ({ x, y });

/** What is worn, held or done, by the icons of the tasks: every chapter's person stands in the same place. */
const ON_PERSON: Record<string, Point> = {
  friendg: at(-190, 60),
  friendb: at(-190, 60),
  Photo: at(-190, 60),
  oldbag: at(110, -60),
  hu: at(190, 30),
  wq: at(0, 100),
  oldsuit: at(0, 120),
  oldunder: at(0, -160),
  oldshoes: at(0, -390),
  trunk: at(130, -240),
  socks: at(0, -330),
  coat: at(0, 120),
  suit: at(-60, 120),
  under: at(60, -130),
  skirt: at(60, -100),
  shoesg: at(0, -390),
  shoesb: at(0, -390),
  bag: at(150, 20),
  accessories: at(-190, 400),
  earrings: at(190, 270),
  necklace: at(-170, 190),
  glasses: at(-190, 320),
};

/** No further aside than 170 and no higher than 300: there the screen's buttons begin. */
const ON_FACE: Record<string, Point> = {
  oldaccessories: at(-110, 300),
  accessories: at(-110, 300),
  hat: at(0, 300),
  breed: at(0, 300),
  shampoo: at(0, 300),
  drier: at(0, 300),
  hair: at(0, 300),
  hairj: at(-170, 210),
  hairr: at(170, 250),
  scissors: at(170, 250),
  oldglasses: at(0, 140),
  glasses: at(0, 140),
  ice: at(170, 210),
  patch: at(-170, 90),
  facial: at(-170, 90),
  remove: at(170, 30),
  removal: at(-170, -90),
  mask: at(170, 30),
  foundation: at(170, 30),
  concealer: at(-170, 90),
  eyelashx: at(-170, 210),
  eyebrow: at(-170, 210),
  eye: at(-170, 30),
  shadow: at(170, 30),
  eyeliner: at(170, -140),
  eyelash: at(-170, 130),
  blush: at(170, 30),
  rouge: at(0, -180),
  razorg: at(0, -180),
  razorn: at(0, -180),
  // eye shadow and eyeliner, whose icons the table mistakes
  '6_44': at(170, 30),
  '6_45': at(170, -140),
};
/** Anything else is done at one of her sides. */
const BESIDE = [at(-170, 90), at(170, 30)];

/** Where the tasks' things are on the person, in the view of each task. */
export function placesOnPerson(chapter: number): Places {
  const places: Places = {};
  for (const task of tasksOf(chapter)) {
    const view = viewOf(chapter, task);
    if (view === RemouldType.House) continue;
    const known = view === RemouldType.MakeUP ? ON_FACE : ON_PERSON;
    const [own, icon] = [pictureOf, iconOf].map((name) => known[name(chapter, task).replace('ui_', '')]);
    const place = own ?? icon ?? BESIDE[task % 2];
    places[task] = view === RemouldType.MakeUP ? seenNear(place) : place;
  }
  return places;
}

/** Icons in a room keep this distance, so that each can be pressed. */
const APART = 118;
/** So high over a person's place is the middle of the face, which they leave free. */
const FACE = 180;
/** So high over its place is the middle of an icon. */
const MIDDLE = 70;

/** Where the tasks' things are in the room: on the largest piece of each, or where the lay-out says otherwise. */
export function placesInRoom(
  { pieces }: Plan,
  sprites: readonly RoomSprite[],
  others: Places = {},
  apart = APART,
): Places {
  const places: Places = {};
  for (const [task, [name]] of Object.entries(pieces)) {
    const { x, y } = others[Number(task)] ?? sprites.find((sprite) => sprite.name === name)!;
    places[Number(task)] = at(x, y);
  }
  const person = sprites.find(({ name }) => name === 'person');
  spread(Object.values(places), apart, person && at(person.x, person.y + FACE * (person.scale ?? 1) - MIDDLE));
  return places;
}

/** Pushes places that lie too near to each other apart, a little at a time, and away from one that stays. */
function spread(places: Point[], apart: number, still?: Point) {
  /** How far `b` has to go from `a`. */
  const push = (a: Point, b: Point) => {
    const [x, y] = [b.x - a.x || 1, b.y - a.y];
    const share = Math.max(0, apart / Math.hypot(x, y) - 1);
    return { x: x * share, y: y * share };
  };
  for (let round = 0; round < 60; round++)
    for (const [i, a] of places.entries()) {
      for (const b of places.slice(i + 1)) {
        const { x, y } = push(a, b);
        a.x -= x / 2;
        a.y -= y / 2;
        b.x += x / 2;
        b.y += y / 2;
      }
      if (!still) continue;
      const { x, y } = push(still, a);
      a.x += x;
      a.y += y;
    }
}
