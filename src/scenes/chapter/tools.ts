import {
  BoxCollider,
  component,
  findFrame,
  type Node,
  type NodeProps,
  node,
  type ParticleEffect,
  Particles,
  Sprite,
} from '../../engine';
import { FunTrigger } from '../../game/chapter/care/FunTrigger';
import { DragItem } from '../../tools/DragItem';
import { overlay } from './figure';

const HIDDEN = { active: false };
/** On the table, midway between what always stands there. */
const LAID_OUT = { x: 4, y: -300, ...HIDDEN };

/** How far to the right of its hold the middle of a picture lies. */
function middleOf(picture: string) {
  const frame = findFrame(picture);
  return frame ? frame.drawnArea.x + frame.drawnArea.width / 2 - frame.origin.x : 0;
}

/** A tool that the player takes from the table to her face. */
export const tool = (name: string, picture: string, ...parts: Node[]): Node =>
  node(
    name,
    { ...LAID_OUT, x: LAID_OUT.x - middleOf(picture) },
    component(Sprite, { picture, pinned: true }),
    component(DragItem, { canDrag: true }),
    component(FunTrigger),
    component(BoxCollider, { group: 'tools' }),
    ...parts,
  );

/** Something that the game takes from the table, or shows at a place, by itself. */
export const prop = (name: string, picture: string, props: NodeProps = LAID_OUT, ...parts: Node[]): Node =>
  node(name, { ...props, ...HIDDEN }, component(Sprite, { picture, pinned: true }), ...parts);

/** Things that are numbered from 1. A tool puts them down where it works, unless they have places. */
export const several = (
  name: string,
  pictures: readonly string[],
  places: readonly (readonly [x: number, y: number])[] = [],
  ...more: ParticleEffect[]
): Node =>
  node(
    name,
    {},
    ...pictures.map((picture, i) => {
      const [x, y] = places[i] ?? [0, 0];
      const made = overlay(`${i + 1}`, picture, { x, y, ...HIDDEN });
      for (const effect of more) made.add(stream('more', effect));
      return made;
    }),
  );

/** Particles that come for as long as their node is there. */
export const stream = (name: string, effect: ParticleEffect, props: NodeProps = {}): Node =>
  node(name, props, component(Particles, { effect }));
