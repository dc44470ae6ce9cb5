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

/** A tool's picture; a chapter's own tools have its number before their name. */
export const art = (name: string, chapter?: number) => `${chapter ? `s${chapter}_` : ''}tool_${name}`;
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
export const prop = (name: string, props: NodeProps, file = name, ...parts: Node[]): Node =>
  node(name, { ...props, ...HIDDEN }, component(Sprite, { picture: art(file), pinned: true }), ...parts);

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

/** Water on its way from the shower: it flies to the lower left. */
export const waterStreaks: ParticleEffect = {
  pictures: [art('streak')],
  rate: 60,
  life: [0.19, 0.24],
  area: [70, 70],
  speed: [820, 1000],
  direction: [207, 217],
  size: [0.6, 1.1],
  angle: [210, 214],
  fadeIn: 0.15,
  fadeOut: 0.2,
};

/** What springs off where the water lands. */
export const splashes: ParticleEffect = {
  pictures: ['bit_drop', 'bit_dot'],
  colours: [0xffffff, 0xc9f0ff],
  rate: 46,
  life: [0.3, 0.6],
  area: [190, 60],
  speed: [60, 260],
  direction: [30, 150],
  gravity: 700,
  size: [0.1, 0.42],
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
