import { AudioManager, type SoundName } from '../../common/AudioManager';
import { type Ease, type Node, tween, type Values } from '../../engine';

/** One piece of a played scene. It calls `next` when it is over: at once, or after its time. */
export type Act<Stage> = (stage: Stage, next: () => void) => void;

/** What acts play on. Waits end silently with its node. */
export interface Stage {
  node: Node;
  /** Holds the things that the acts move, by their names. */
  props: Node;
}

/** Plays acts one after the other; callbacks run at once, so nothing can come between two of them. */
export function play<S>(stage: S, acts: readonly Act<S>[], onEnd?: () => void) {
  const [act, ...rest] = acts;
  if (act) act(stage, () => play(stage, rest, onEnd));
  else onEnd?.();
}

/** Something that takes no time. */
export const now =
  <S>(run: (stage: S) => void): Act<S> =>
  (stage, next) => {
    run(stage);
    next();
  };

/** Starts acts and goes on without waiting for them. */
export const meanwhile = <S>(...acts: Act<S>[]): Act<S> => now((stage) => play(stage, acts));

export const repeat = <S>(times: number, ...acts: Act<S>[]): Act<S>[] =>
  Array.from({ length: times }, () => acts).flat();

export const wait =
  (seconds: number): Act<Stage> =>
  ({ node }, next) =>
    void tween(node).wait(seconds).call(next).start();

/** The prop at a path of names; an empty path is the holder of them all. */
export function prop({ props }: Stage, path: string): Node {
  const found = path ? props.find(path) : props;
  if (!found) throw new Error(`${props.name} has no "${path}"`);
  return found;
}

export const move =
  (path: string, seconds: number, values: Values<Node>, ease: Ease = 'linear'): Act<Stage> =>
  (stage, next) =>
    void tween(prop(stage, path)).to(seconds, values, ease).call(next).start();

export const put = (path: string, values: Partial<Node>) =>
  now<Stage>((stage) => Object.assign(prop(stage, path), values));
export const show = (path: string) => put(path, { active: true, opacity: 255 });
export const hide = (path: string) => put(path, { active: false });

export const sound = (name: SoundName) => now(() => AudioManager.Instance.playSound(name));
/** Repeats a sound until `silence`. */
export const hum = (name: SoundName) => now(() => AudioManager.Instance.playSound(name, true));
export const silence = (name: SoundName) => now(() => AudioManager.Instance.stopSound(name));
