import {
  Button,
  component,
  type Node,
  type NodeProps,
  node,
  type ParticleEffect,
  Particles,
  Shape,
  Sprite,
} from '../engine';
import { EasingType, RepeatType, Tweener, TweenType } from '../tools/Tweener';
import { Bar, Cover, dim, FULL, hold, picture, RED_INK, stretched, surface, TONE_INK, text } from './kit';

/*
 * What the launch and loading scenes are built from. All of their pictures are in the bundle "start": when they show,
 * nothing else may have been loaded.
 */

const BAR_WIDTH = 520;

const dust: ParticleEffect = {
  pictures: ['start_star'],
  rate: 5,
  life: [2.5, 4.5],
  area: [760, 1100],
  speed: [8, 26],
  direction: [60, 120],
  size: [0.12, 0.42],
  spin: [-30, 30],
  fadeIn: 0.4,
  fadeOut: 0.5,
};

/** The sunny room with the dust that dances in it. */
export const sunnyRoom = (): Node[] => [
  node('backdrop', {}, component(Sprite, { picture: 'start_backdrop' }), component(Cover)),
  node('dust', {}, component(Particles, { effect: dust })),
];

export const logo = (name: string, ...content: Node[]) =>
  hold(picture(name, 'start_logo', {}, ...content), { top: 30 });

/** A progress bar with what lies on it. */
export function startBar(name: string, ...marks: Node[]): Node {
  const fill = stretched('fill', 'start_bar', BAR_WIDTH, 26);
  const made = surface(name, 'start_track', { width: BAR_WIDTH, height: 36 }, fill, ...marks);
  made.addComponent(Bar, { fill });
  return made;
}

/** White letters that can be read on any ground. */
export const brightText = (name: string, content: string, props: NodeProps & { size?: number } = {}) =>
  text(name, content, { size: 30, weight: 900, outlined: TONE_INK.coral, ...props });

export function startButton(name: string, label: string, props: NodeProps, onClick: () => void): Node {
  const made = stretched(name, 'start_button', props.width ?? 300, 100, brightText('label', label, { y: 5, size: 42 }));
  made.addComponent(Button, { onClick });
  const { width: _, ...rest } = props;
  return Object.assign(made, rest);
}

/** A quiet text that is a button. */
const linkButton = (name: string, label: string, props: NodeProps, onClick: () => void): Node =>
  node(
    name,
    { width: 130, height: 88, ...props },
    component(Button, { onClick }),
    text('label', label, { size: 24, weight: 900, colour: RED_INK }),
    node('line', { y: -16, width: 98, height: 3, colour: RED_INK }, component(Shape)),
  );

/** The way out for a player whose game does not load. */
export const clearLine = (props: NodeProps, onClear: () => void): Node =>
  node(
    'clearLine',
    props,
    text('before', '若无法进入游戏，请', { x: -60, size: 24, align: 'right', anchorX: 1 }),
    linkButton('clearBtn', '清除缓存', { x: 8 }, onClear),
    text('after', '重新进入游戏', { x: 76, size: 24, align: 'left', anchorX: 0 }),
  );

/** Texts at the foot of the screen, on light paper. */
export const footPaper = (height: number, ...content: Node[]): Node =>
  hold(
    node(
      'bottom',
      { height },
      hold(node('paper', { colour: 0xfff4ea, opacity: 215 }, component(Shape, { radius: 32 })), FULL),
      ...content,
    ),
    { left: 16, right: 16, bottom: 16 },
  );

/** Lets a node grow and shrink a little, without end. */
export function breathe(made: Node, endVal: number): Node {
  made.addComponent(Tweener, {
    tweenType: TweenType.Scale,
    repeatType: RepeatType.Yoyo,
    easing: EasingType.sineOut,
    startVal: 1,
    endVal,
    duaring: 0.8,
    repeatCount: -1,
  });
  return made;
}

/** A hidden window over everything. */
export const startBox = (name: string, props: NodeProps, ...content: Node[]): Node =>
  hold(
    node(name, { active: false }, dim(), surface('box', 'start_panel', { blocksTouches: true, ...props }, ...content)),
    FULL,
  );
