import { events } from './EventBus';
import { lifecycle } from './lifecycle';
import type { Node } from './Node';
import { schedules } from './schedules';
import { stepTweens } from './tween';

const persistent = new Set<Node>();
const stepHooks: ((seconds: number) => void)[] = [];

/** Runs one scene at a time and moves everything forward, one frame step after the other. */
export const director = {
  /** @internal The scene has had its first frame. Before that its start hooks have not run, and it takes no touches. */
  hasBegun: false,

  /** How fast tweens and schedules run. It holds for one frame: a component sets it anew in each of its frames. */
  pace: 1,

  /** The root of the running scene. Its origin is the screen's centre. */
  get scene() {
    return lifecycle.root;
  },

  /**
   * Changes the scene. The old one's destroy hooks run first, then all load hooks of the new one;
   * start hooks follow before the next frame.
   */
  run(scene: Node) {
    const old = lifecycle.root;
    // Kept nodes change their parent without notice: they stay live all the time.
    lifecycle.root = null;
    for (const node of persistent) {
      if (node.isValid) scene.add(node);
      else persistent.delete(node);
    }
    old?.destroy();
    lifecycle.root = scene;
    this.hasBegun = false;
    events.emit(SCENE_CHANGED, scene);
    lifecycle.refresh(scene);
  },

  /** A node that outlives its scene; it must hang directly under the scene's root. */
  keep(node: Node) {
    persistent.add(node);
  },

  /** @internal All of these. */
  get kept() {
    return [...persistent].filter(({ isValid }) => isValid);
  },

  /** The node at a path from the scene's root, such as "Canvas/Game/house". */
  find(path: string) {
    return lifecycle.root?.find(path);
  },

  /** One frame. Seconds are taken as they come, also after a long pause. */
  step(seconds: number) {
    const { scene } = this;
    this.pace = 1;
    lifecycle.step(seconds);
    schedules.step(seconds * this.pace);
    stepTweens(seconds * this.pace);
    for (const hook of stepHooks) hook(seconds);
    // Another scene may have taken its place meanwhile.
    this.hasBegun = this.scene === scene;
  },

  /** @internal For the engine's own parts that move with the frame: skeletons, contacts. */
  onStep(hook: (seconds: number) => void) {
    stepHooks.push(hook);
  },
};

/** Sent when another scene has taken the place of the one before. It is not live yet. */
export const SCENE_CHANGED = 'engine_scene_changed';
