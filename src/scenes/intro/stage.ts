import {
  Animation,
  type Clip,
  type ClipTracks,
  component,
  type Node,
  node,
  type ParticleEffect,
  Particles,
} from '../../engine';
import { EasingType, RepeatType, Tweener, TweenType } from '../../tools/Tweener';
import { picture } from '../kit';

/** What the intro's pages are put together from. Their pictures are drawn around the middle of the page. */

/** Where people stand. */
const FLOOR = -400;

/** A part that turns and grows around a point of the page. */
export const part = (name: string, x = 0, y = 0): Node =>
  node(name, { x, y }, picture('picture', `open${name}`, { x: -x, y: -y }));

/** Somebody who stands on the floor and breathes. */
export function person(name: string, floor = FLOOR): Node {
  const made = part(name, 0, floor);
  made.find('picture')!.addComponent(Tweener, {
    tweenType: TweenType.YMove,
    repeatType: RepeatType.Yoyo,
    easing: EasingType.sineIn,
    startVal: -floor,
    endVal: 5 - floor,
    duaring: 1.1,
    repeatCount: -1,
  });
  return made;
}

export const effect = (name: string, data: ParticleEffect, x = 0, y = 0): Node =>
  node(name, { x, y }, component(Particles, { effect: data }));

/** One of the seven pages. Its background comes slowly nearer while the parts move. */
export function page(number: number, duration: number, moves: Record<string, ClipTracks>, ...parts: Node[]): Node {
  const back = `${number}_back`;
  const nearer: ClipTracks = {
    scale: [
      [0, 1],
      [duration, 1.07, 'sineInOut'],
    ],
  };
  const play: Clip = { duration, nodes: { [back]: nearer, ...moves } };
  return node(String(number), {}, component(Animation, { clips: { play } }), part(back), ...parts);
}
