/** The camera of the rooms stands high: uprights stay upright, and whatever lies further back shrinks towards one point. */
import { clay } from './clay';
import { deep, pale } from './colour';
import { fill, lin, soft } from './paint';
import { box, num, poly } from './shapes';

type Place = [x: number, y: number];

/** The vanishing point and the line where the back wall meets the floor, in room units. */
export const VANISH: Place = [620, -700];
export const WALL = 1060;
const FAR = WALL - VANISH[1];

/** How large things are whose foot stands at this height of the room: 1 at the back wall. */
export const scaleAt = (foot: number) => (foot - VANISH[1]) / FAR;

export interface Block {
  radius?: number;
  depth?: number;
  lid?: string;
  inside?: string;
}
export type Eye = ReturnType<typeof eye>;

/** Perspective helpers for a piece that stands at x, foot. The piece is drawn around its own front foot, y up is negative. */
export function eye(x: number, foot: number) {
  const scale = scaleAt(foot);
  const vanish: Place = [(VANISH[0] - x) / scale, -FAR];
  /** A point d units further back. */
  const back = ([px, py]: Place, d: number): Place => [
    px + ((vanish[0] - px) * d) / FAR,
    py + ((vanish[1] - py) * d) / FAR,
  ];
  /** A flat drawing d units further back. */
  const far = (d: number, markup: string) => {
    const k = d / FAR;
    return `<g transform="translate(${num(vanish[0] * k)} ${num(vanish[1] * k)}) scale(${(1 - k).toFixed(4)})">${markup}</g>`;
  };
  /** The level surface behind the front edge that starts at left, y. */
  const top = (left: number, y: number, w: number, d: number): Place[] => [
    [left, y],
    [left + w, y],
    back([left + w, y], d),
    back([left, y], d),
  ];
  /** A closed box: the side that faces the room's middle, lid and front. */
  const block = (left: number, y: number, w: number, h: number, d: number, colour: string, look: Block = {}) => {
    const r = look.radius ?? 8;
    const edge = vanish[0] > 0 ? left + w : left;
    const hidden = vanish[0] > 0 ? edge - 8 : edge + 8;
    const side: Place[] = [[hidden, y], back([edge, y], d), back([edge, y + h], d), [hidden, y + h]];
    const lid = poly([
      [left, y + r, 2],
      [left + w, y + r, 2],
      [...back([left + w, y], d), r],
      [...back([left, y], d), r],
    ]);
    return (
      fill(poly(side, 3), lin([deep(colour, 0.55), deep(colour, 0.95)])) +
      clay(lid, pale(look.lid ?? colour, 0.25), { depth: 4, dark: 0.2, line: 0.5 }) +
      clay(box(left, y, w, h, r), colour, { depth: look.depth ?? 7, line: 0.5, inside: look.inside })
    );
  };
  /** The shadow under a footprint of w x d, one wide and soft, one narrow and dark. */
  const ground = (w: number, d: number, opacity = 0.34, left = -w / 2) => {
    const wide = poly([[left + 4, 10], [left + w + 22, 10], back([left + w + 20, 4], d), back([left, 4], d)], 18);
    const near = poly([[left + 2, 3], [left + w + 4, 3], back([left + w, 0], d), back([left, 0], d)], 8);
    return soft(wide, '#62313F', opacity * 0.85, 10) + soft(near, '#4A2334', opacity * 0.85, 3.5);
  };
  return { scale, back, far, top, block, ground };
}
