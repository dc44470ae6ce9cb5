import {
  BoxCollider,
  component,
  type Node,
  type NodeProps,
  node,
  type ParticleEffect,
  Particles,
  Sprite,
} from '../../engine';
import { FunTrigger } from '../../game/story1/FunTrigger';
import { DragItem } from '../../tools/DragItem';
import { overlay } from './figure';

export const art = (name: string) => `s1_tool_${name}`;
export const HIDDEN = { active: false };
/** On the table, before her. */
export const LAID_OUT = { x: 40, y: -330, ...HIDDEN };

/** A tool that the player takes from the table to her face. */
export const tool = (name: string, file = name, ...parts: Node[]): Node =>
  node(
    name,
    LAID_OUT,
    component(Sprite, { picture: art(file), pinned: true }),
    component(DragItem, { canDrag: true }),
    component(FunTrigger),
    component(BoxCollider, { group: 'tools' }),
    ...parts,
  );

/** Something that the game shows and moves by itself. */
export const prop = (name: string, props: NodeProps, ...parts: Node[]): Node =>
  node(name, { ...props, ...HIDDEN }, component(Sprite, { picture: art(name), pinned: true }), ...parts);

/** Pictures that are numbered from 1, each at its place. */
export const several = (
  name: string,
  file: (n: number) => string,
  places: readonly (readonly [x: number, y: number])[],
  ...more: ParticleEffect[]
): Node =>
  node(
    name,
    {},
    ...places.map(([x, y], i) => {
      const made = overlay(`${i + 1}`, art(file(i + 1)), { x, y, ...HIDDEN });
      for (const effect of more) made.add(stream('more', effect));
      return made;
    }),
  );

/** Particles that come for as long as their node is there. */
export const stream = (name: string, effect: ParticleEffect, props: NodeProps = {}): Node =>
  node(name, props, component(Particles, { effect }));

/** Soap bubbles that rise from foam. */
export const bubbles: ParticleEffect = {
  pictures: ['bit_bubble'],
  rate: 3,
  life: [1, 2],
  area: [170, 110],
  speed: [10, 50],
  direction: [60, 120],
  gravity: -60,
  size: [0.25, 0.8],
  fadeIn: 0.2,
};

export const waterDrops: ParticleEffect = {
  pictures: ['bit_drop'],
  rate: 55,
  life: [0.35, 0.6],
  area: [60, 60],
  speed: [500, 900],
  direction: [200, 235],
  gravity: 500,
  size: [0.25, 0.6],
  angle: [-60, -30],
};

export const warmAir: ParticleEffect = {
  pictures: [art('wind')],
  rate: 7,
  life: [0.5, 0.8],
  area: [10, 50],
  speed: [150, 320],
  direction: [170, 190],
  size: [0.6, 0.9],
  endSize: 1.5,
  fadeIn: 0.3,
  fadeOut: 0.6,
};

/** What scissors and razor leave. */
export const snippets: ParticleEffect = {
  pictures: ['bit_curl'],
  colours: [0x6b4a3a, 0x8a6450],
  rate: 14,
  life: [0.7, 1.2],
  area: [90, 60],
  speed: [20, 120],
  gravity: 500,
  size: [0.35, 0.8],
  angle: [0, 360],
  spin: [-200, 200],
};

/** Powder and colour that glitter in the air around a brush. */
export const powder = (colour: number): ParticleEffect => ({
  pictures: ['bit_sparkle', 'bit_dot'],
  colours: [colour, 0xffffff],
  rate: 16,
  life: [0.4, 0.9],
  area: [60, 50],
  speed: [10, 60],
  gravity: 60,
  size: [0.1, 0.35],
  fadeIn: 0.2,
});
