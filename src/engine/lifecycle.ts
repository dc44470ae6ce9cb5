import type { Component } from './Component';
import { events } from './EventBus';
import type { Node } from './Node';
import { guarded, system } from './system';

let waiting: Component[] = [];
let updating: Component[] = [];
/** Some of those may have ended since the last frame. */
let hasEnded = false;

/** Brings components to life in the order that the game relies on. */
export const lifecycle = {
  /** @internal The root of the running scene; only what hangs under it is live. */
  root: null as Node | null,

  /** Called when a node was moved, switched or given a component: loads what has become live under it. */
  refresh(node: Node) {
    const live = node.active && (node === this.root || !!node.parent?.isLive);
    if (!live && !node.isLive) return;
    const fresh: Component[] = [];
    spread(node, live, fresh);
    // All nodes are live before the first load hook runs, so that hooks find their neighbours.
    for (const component of fresh) load(component);
  },

  /** Runs the start hooks that are due, then the frame of every live component. */
  step(seconds: number) {
    for (let i = 0; i < waiting.length; i++) {
      const component = waiting[i];
      if (component.stage !== 'loaded') continue;
      if (!component.node.isLive) {
        // Switched off before its first frame: starts when it comes back.
        component.stage = 'new';
        continue;
      }
      component.stage = 'started';
      guarded(() => component.start?.());
      if (component.update && component.isValid) updating.push(component);
    }
    if (waiting.length) waiting = [];
    if (hasEnded) updating = updating.filter((component) => component.isValid);
    hasEnded = false;
    for (const component of updating) {
      if (!component.isValid || !component.enabled || !component.node.isLive) continue;
      // As `guarded` does, without a new function for each component in each frame.
      try {
        component.update!(seconds);
      } catch (error) {
        system.reportError(error);
      }
    }
  },

  /** Ends one component. */
  end(component: Component) {
    if (component.stage === 'destroyed') return;
    const wasLoaded = component.settings !== undefined;
    component.stage = 'destroyed';
    hasEnded = true;
    if (wasLoaded) guarded(() => component.onDestroy?.());
    component.unscheduleAll();
    events.offOwner(component);
  },
};

function spread(node: Node, live: boolean, fresh: Component[]) {
  node.isLive = live;
  if (live) for (const component of node.components) if (component.stage === 'new') fresh.push(component);
  for (const child of node.children) spread(child, live && child.active, fresh);
}

function load(component: Component) {
  if (component.stage !== 'new') return;
  component.stage = 'loaded';
  waiting.push(component);
  if (component.settings) return;
  component.settings = settingsOf(component);
  guarded(() => component.onLoad?.());
}

const ENGINE_FIELDS = new Set(['node', 'stage', 'settings']);

/** Lists and plain records are copied, so that later changes to them stay out of the settings. */
export function settingsOf(component: Component) {
  const settings: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(component)) if (!ENGINE_FIELDS.has(name)) settings[name] = copied(value);
  return settings;
}

function copied(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copied);
  if (value && Object.getPrototypeOf(value) === Object.prototype)
    return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, copied(inner)]));
  return value;
}
