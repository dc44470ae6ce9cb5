import { director } from './director';
import { Finger } from './Finger';
import type { Point } from './geometry';
import { isOver, nodeAt } from './hitTest';
import type { Node } from './Node';
import { NodeTouchEvent, type TouchEventName } from './NodeTouchEvent';

/** A finger's place in the scene, as a screen, a test or a bot reports it. */
export interface TouchPoint extends Point {
  id: number;
}

const down = new Map<number, Finger>();

/** A second touch within so many seconds and design units of a tap is still part of it, and so are more of them for a while. */
const DOUBLE_TAP = { seconds: 0.45, distance: 40, longest: 1 };
const LONG_FRAME = 0.1;

/** The last tap, while a second one may follow. */
let lastTap: LastTap | undefined;

interface LastTap {
  finger: Finger;
  /** What covered the screen under it, and all pages before it. */
  covers: Node[];
  pages: Set<Node>;
  /** Seconds since then, and since the last touch that was still part of it. */
  age: number;
  rest: number;
}

/**
 * Fingers on the scene. A touch belongs to the topmost node under it that listens to touches (`node.events`):
 * 'touchstart', 'touchmove', then 'touchend', or 'touchcancel' if the finger is lifted outside the node or the
 * touch is taken away. Each event goes from the touched node up to the parents, as far as the first that blocks
 * touches. Before that it is sent downwards under the same name with the prefix 'capture:'.
 *
 * Inactive and transparent nodes are not touched, unless a transparent one blocks touches.
 */
export const touches = {
  start(points: TouchPoint[]) {
    this.cancel(points.map(({ id }) => id));
    for (const { id, x, y } of points) {
      const target = director.scene && nodeAt(director.scene, { x, y });
      if (!target) continue;
      if (lastTap && isEcho(lastTap, { x, y }, target)) {
        lastTap.rest = 0;
        continue;
      }
      const finger = new Finger(id, x, y);
      finger.path = pathFrom(target);
      for (const node of finger.path) if (!node.severalFingers && isFollowing(node)) finger.busy.add(node);
      down.set(id, finger);
      send('touchstart', finger);
    }
  },

  move(points: TouchPoint[]) {
    // A listener may take away the touch that comes next.
    for (const finger of moved(points)) if (down.get(finger.id) === finger) send('touchmove', finger);
  },

  end(points: TouchPoint[]) {
    for (const finger of moved(points)) {
      if (down.get(finger.id) !== finger) continue;
      down.delete(finger.id);
      const covers = finger.path.filter((node) => node.blocksTouches);
      lastTap = { finger, covers, pages: shownPages(), age: 0, rest: 0 };
      send(finger.isKept || isOver(finger.path[0], finger) ? 'touchend' : 'touchcancel', finger);
    }
  },

  /** Ends touches without effect, as when the device uses them for a gesture of its own; without ids all of them. */
  cancel(ids = [...down.keys()]) {
    for (const id of ids) {
      const finger = down.get(id);
      if (finger && down.delete(id)) send('touchcancel', finger);
    }
  },

  /** For listeners to a 'capture:' event: their node takes the touch, and the nodes below it hear 'touchcancel'. */
  takeOver({ finger, node }: NodeTouchEvent) {
    const below = finger.path.slice(0, finger.path.indexOf(node));
    finger.path = pathFrom(node);
    if (below.length) goUp(new NodeTouchEvent('touchcancel', finger, below[0], down), below);
  },

  /** The wheel was turned by so much, up and right being positive. The nearest node that listens hears 'wheel'. */
  wheel(point: Point, x: number, y: number) {
    const target = director.scene && nodeAt(director.scene, point);
    const hearer = target && pathFrom(target).find((node) => node.blocksTouches || node.events.has('wheel'));
    hearer?.events.emit('wheel', { x, y });
  },
};

director.onStep((seconds) => {
  dropLost();
  if (!lastTap) return;
  // During a long frame, such as a page's end may take, fingers wait to be heard.
  const passed = Math.min(seconds, LONG_FRAME);
  lastTap.age += passed;
  lastTap.rest += passed;
  if (lastTap.rest > DOUBLE_TAP.seconds || lastTap.age > DOUBLE_TAP.longest) lastTap = undefined;
});

/**
 * Whether this is the second half of a double tap whose first half has closed or opened a page: it was not meant for what
 * lay under that page, nor for what has come up on it.
 */
function isEcho({ finger, covers, pages }: LastTap, { x, y }: Point, target: Node) {
  if (target.takesEveryTap || Math.hypot(x - finger.x, y - finger.y) >= DOUBLE_TAP.distance) return false;
  return (
    !covers.every((node) => node.isLive) || pathFrom(target).some((node) => node.blocksTouches && !pages.has(node))
  );
}

function shownPages() {
  const pages = new Set<Node>();
  for (const node of director.scene?.walk() ?? []) if (node.blocksTouches && node.isLive) pages.add(node);
  return pages;
}

function pathFrom(node: Node) {
  const path = [node];
  for (let { parent } = node; parent; parent = parent.parent) path.push(parent);
  return path;
}

function isFollowing(node: Node) {
  for (const { path, busy } of down.values()) if (path.includes(node) && !busy.has(node)) return true;
  return false;
}

/** All fingers are in their new places before anybody hears of the first. */
function moved(points: TouchPoint[]) {
  dropLost();
  return points.flatMap((point) => {
    const finger = down.get(point.id);
    finger?.moveTo(point);
    return finger ?? [];
  });
}

/** Ends the touches of nodes that have gone or were switched off. */
function dropLost() {
  for (const finger of down.values()) if (!finger.path[0].isLive) touches.cancel([finger.id]);
}

function send(name: TouchEventName, finger: Finger) {
  // The touched node may have moved to another parent; if it has gone, its former parents are told.
  if (finger.path[0].isLive) finger.path = pathFrom(finger.path[0]);
  const { path } = finger;
  const event = new NodeTouchEvent(name, finger, path[0], down);
  for (const node of [...path].reverse()) {
    emit(event, node, `capture:${name}`);
    // Stopped, or taken over.
    if (event.isStopped || finger.path !== path) return;
  }
  goUp(event, path);
}

function goUp(event: NodeTouchEvent, path: Node[]) {
  for (const node of path) {
    if (!event.finger.busy.has(node)) emit(event, node, event.name);
    if (event.isStopped || node.blocksTouches) return;
  }
}

function emit(event: NodeTouchEvent, node: Node, name: TouchEventName | `capture:${TouchEventName}`) {
  event.node = node;
  node.events.emitUntil(() => event.isStoppedAtOnce, name, event);
}
