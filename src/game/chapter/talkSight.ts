import { type Plan, type Sight, TALL, withinHome } from '../../../art/room/layout';
import { clamp, findFrame, type Node, type Point, type Size, Sprite } from '../../engine';
import type { TalkInfo } from '../DataMgr/TaskData';

/** A part of a home or of the screen, y up. */
export interface Area {
  left: number;
  right: number;
  foot: number;
  top: number;
}

/** Where somebody's feet stand, and how large the figure is. */
export interface Standing {
  x: number;
  foot: number;
  size: number;
}

/** What people talk about at home, and whoever watches it. */
export interface Topic {
  piece: Area;
  /** Floors and walls are still seen when people stand before them. */
  isBuilding?: boolean;
  watcher?: Standing;
}

export const union = (areas: readonly Area[]): Area => ({
  left: Math.min(...areas.map(({ left }) => left)),
  right: Math.max(...areas.map(({ right }) => right)),
  foot: Math.min(...areas.map(({ foot }) => foot)),
  top: Math.max(...areas.map(({ top }) => top)),
});

/** What is drawn of a node and all that hangs on it, as seen from another node. */
export function drawnAreas(node: Node, space: Node): Area[] {
  if (!node.active || !node.opacity) return [];
  const own = findFrame(node.getComponent(Sprite)?.picture ?? '');
  const inner = node.children.flatMap((child) => drawnAreas(child, space));
  if (!own) return inner;
  const { x, y, width, height } = own.drawnArea;
  const corner = (right: number, down: number) =>
    space.toLocal(node.toWorld({ x: right - own.origin.x, y: own.origin.y - down }));
  const [from, to] = [corner(x, y + height), corner(x + width, y)];
  return [{ left: from.x, right: to.x, foot: from.y, top: to.y }, ...inner];
}

export const isIn = ({ left, right, foot, top }: Area, { x, y }: Point) =>
  x >= left && x <= right && y >= foot && y <= top;

/** Where something will stand, or has stood. */
export const emptyPlace = ({ x, y }: Point): Area => ({ left: x - 90, right: x + 90, foot: y - 90, top: y + 90 });

/** So far around its middle a task's view shows the piece itself. */
const PIECE = { across: 260, below: 300, above: 460 };

/** Of walls, floors and long rails only what the task's view shows. */
export function seenIn({ x, y, scale }: Sight, { left, right, foot, top }: Area): Area {
  const across = (value: number) => clamp(value, (-x - PIECE.across) / scale, (-x + PIECE.across) / scale);
  const up = (value: number) => clamp(value, (-y - PIECE.below) / scale, (-y + PIECE.above) / scale);
  return { left: across(left), right: across(right), foot: up(foot), top: up(top) };
}

/** What the box with their words covers of the screen's foot, and the speakers' heads above it. */
export const TALK_BOX = 350;
const HEADS = 880;
/** What the currencies take at the top. */
export const BAR = 120;
/** Where the speaker on the left ends: one wears her hair long. */
const SPEAKER = { npc1: 60, others: -70 };
/** How near the edges something may come. */
const EDGE = 25;

/** What people leave free of the screen while they talk: the right side, or what is above their heads. */
function freeWhile(lines: readonly TalkInfo[], isFull: boolean, { width, height }: Size): Area {
  const isWide = lines.some(({ showPerson }) => showPerson.startsWith('npc1'));
  return {
    left: isFull ? EDGE - width / 2 : SPEAKER[isWide ? 'npc1' : 'others'],
    right: width / 2 - EDGE,
    foot: (isFull ? HEADS : TALK_BOX) - height / 2,
    top: height / 2 - BAR,
  };
}

/** Nearer than this a home would be a blur. */
export const TALK_NEAREST = 2;

/** The view of a home that shows a piece while people talk, and her beside it, unless she talks herself. */
export function talkSight(
  { piece, isBuilding, watcher }: Topic,
  lines: readonly TalkInfo[],
  plan: Plan,
  size: Size,
): Omit<Sight, 'task'> {
  const isFull = lines.some(({ nameBox, hidePerson }) => nameBox !== 1 || hidePerson);
  const free = freeWhile(lines, isFull, size);
  if (isBuilding) free.foot = TALK_BOX - size.height / 2;
  const her = isFull || !watcher ? undefined : figureAt(watcher, watcher.size);
  const part = her ? union([piece, her]) : piece;
  const across = (free.right - free.left) / (part.right - part.left);
  const up = (free.top - free.foot) / (part.top - part.foot);
  const scale = clamp(Math.min(across, up), plan.scale ?? 1, TALK_NEAREST);
  let x = (free.left + free.right - (part.left + part.right) * scale) / 2;
  let y = (free.foot + free.top - (part.foot + part.top) * scale) / 2;
  // Of what is too large for the screen the part where she stands is seen.
  if (her) {
    x = clamp(x, free.left - her.left * scale, free.right - her.right * scale);
    y = Math.max(y, free.foot - her.foot * scale);
  }
  return { x: withinHome(plan, { x, y, scale }, size).x, y, scale };
}

const HALF_HER_WIDTH = 130;

/** Where a person stands with her feet at a place. */
export const figureAt = ({ x, foot }: { x: number; foot: number }, size: number): Area => ({
  left: x - HALF_HER_WIDTH * size,
  right: x + HALF_HER_WIDTH * size,
  foot,
  top: foot + TALL * size,
});

/** So far beside her middle are her shoes, and so high her knees: rugs and cushions end below them. */
const HALF_STEP = 60;
const KNEE = 250;

/** Whether something stands where her feet would be. */
export const standsAt = ({ x, foot, size }: Standing, { left, right, foot: low, top }: Area) =>
  left < x + HALF_STEP * size && right > x - HALF_STEP * size && low < foot && top > foot + KNEE * size;

/** While people talk she comes so near that a picture has room for both; but not before the piece. */
const SPAN = 330;
const BESIDE = 60;
export const nearTo = ({ left, right }: Area, x: number) =>
  clamp(x, Math.min(left - BESIDE, right - SPAN), Math.max(right + BESIDE, left + SPAN));

/** Farther away, or on another storey, nobody watches anything. */
const NEARBY = { across: 300, up: 150 };

export const canWatch = (one: Area, other: Area) =>
  one.left < other.right + NEARBY.across &&
  one.right > other.left - NEARBY.across &&
  one.foot < other.top + NEARBY.up &&
  one.top > other.foot - NEARBY.up;
