import type { BoxCollider } from './BoxCollider';
import { director } from './director';
import type { Point } from './geometry';

const all = new Set<BoxCollider>();
/** For each box those later in the set that it is touching. */
let contacts = new Map<BoxCollider, Set<BoxCollider>>();

/** @internal Finds boxes that begin to touch, once a frame: never in the middle of the code that moves or shows them. */
export const colliders = {
  add(box: BoxCollider) {
    all.add(box);
  },

  remove(box: BoxCollider) {
    all.delete(box);
  },
};

/** Mostly nothing is there that a box could meet. */
function canAnyMeet() {
  let first: BoxCollider | undefined;
  for (const box of all) {
    if (!box.canMeet) continue;
    first ??= box;
    if (box.group !== first.group) return true;
  }
  return false;
}

director.onStep(() => {
  const before = contacts;
  if (!before.size && !canAnyMeet()) return;
  contacts = new Map();
  const present = [...all].filter((box) => box.canMeet);
  const boxes = present.map((box) => ({ box, corners: box.corners }));
  const begun: [BoxCollider, BoxCollider][] = [];
  boxes.forEach((one, i) => {
    const met = boxes
      .slice(i + 1)
      .filter((other) => one.box.group !== other.box.group && overlap(one.corners, other.corners));
    if (!met.length) return;
    contacts.set(one.box, new Set(met.map(({ box }) => box)));
    for (const { box } of met) if (!before.get(one.box)?.has(box)) begun.push([one.box, box]);
  });
  for (const [one, other] of begun) {
    one.node.events.emit('contact', other);
    other.node.events.emit('contact', one);
  }
});

/** @internal Two boxes are apart if their shadows on one of the sides' directions are apart. */
export function overlap(a: Point[], b: Point[]) {
  return [a, b].every((box) =>
    [box[1], box[3]].every((corner) => {
      const direction = { x: corner.x - box[0].x, y: corner.y - box[0].y };
      const shadow = (points: Point[]) => points.map((point) => point.x * direction.x + point.y * direction.y);
      const [first, second] = [shadow(a), shadow(b)];
      return Math.max(...first) >= Math.min(...second) && Math.max(...second) >= Math.min(...first);
    }),
  );
}
