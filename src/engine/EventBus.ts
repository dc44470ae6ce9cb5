import type { SCENE_CHANGED } from './director';
import type { FONT_LOADED } from './fonts';
import type { Node } from './Node';
import type { PAGE_HIDDEN, PAGE_SHOWN, SCREEN_FILLED, SCREEN_LOST, SCREEN_RESIZED } from './screen';
import { guarded } from './system';

/** Events by name, each with its arguments. */
type EventMap<Events> = { [Name in keyof Events]: unknown[] };

interface Entry {
  // biome-ignore lint/suspicious/noExplicitAny: each event has arguments of its own.
  listener: (...args: any[]) => void;
  owner: unknown;
  once: boolean;
  gone: boolean;
}

/** Synchronous events by name. Listeners run in the order in which they were added. */
export class EventBus<Events extends EventMap<Events>> {
  private readonly entries = new Map<keyof Events, Entry[]>();

  /** The bus passes over listeners whose owner does not hear at the moment. */
  constructor(private readonly hears: (owner: unknown) => boolean = () => true) {}

  /** The owner becomes `this` of the listener and can take back all its listeners at once. */
  on<Name extends keyof Events>(name: Name, listener: (...args: Events[Name]) => void, owner?: unknown, once = false) {
    const list = this.entries.get(name) ?? [];
    if (list.some((entry) => entry.listener === listener && entry.owner === owner)) return;
    // A new list, so that one which is just being sent through stays as it is.
    this.entries.set(name, [...list, { listener, owner, once, gone: false }]);
  }

  once<Name extends keyof Events>(name: Name, listener: (...args: Events[Name]) => void, owner?: unknown) {
    this.on(name, listener, owner, true);
  }

  off<Name extends keyof Events>(name: Name, listener: (...args: Events[Name]) => void, owner?: unknown) {
    this.remove(name, (entry) => entry.listener === listener && entry.owner === owner);
  }

  /** Takes back every listener of the owner. */
  offOwner(owner: unknown) {
    for (const name of this.entries.keys()) this.remove(name, (entry) => entry.owner === owner);
  }

  /** A listener added while the event is sent waits for the next one; a removed one is not called any more. */
  emit<Name extends keyof Events>(name: Name, ...args: Events[Name]) {
    this.emitUntil(() => false, name, ...args);
  }

  /** Like `emit`, but asks before each listener whether it is to stop. */
  emitUntil<Name extends keyof Events>(stopped: () => boolean, name: Name, ...args: Events[Name]) {
    for (const entry of this.entries.get(name) ?? []) {
      if (stopped()) return;
      if (entry.gone || !this.hears(entry.owner)) continue;
      if (entry.once) this.off(name, entry.listener, entry.owner);
      guarded(() => entry.listener.apply(entry.owner, args));
    }
  }

  /** Whether anybody would hear the event now. */
  has(name: keyof Events) {
    return !!this.entries.get(name)?.some((entry) => this.hears(entry.owner));
  }

  private remove(name: keyof Events, isGone: (entry: Entry) => boolean) {
    const list = this.entries.get(name);
    if (!list) return;
    const rest = list.filter((entry) => !isGone(entry));
    if (rest.length === list.length) return;
    for (const entry of list) entry.gone ||= isGone(entry);
    if (rest.length) this.entries.set(name, rest);
    else this.entries.delete(name);
  }
}

/** What can be sent on the global bus. The game adds its own events. */
export interface GlobalEvents {
  [SCENE_CHANGED]: [scene: Node];
  [PAGE_HIDDEN]: [];
  [PAGE_SHOWN]: [];
  [SCREEN_RESIZED]: [];
  [SCREEN_LOST]: [isLost: boolean];
  [SCREEN_FILLED]: [];
  [FONT_LOADED]: [];
}

/** The game's one global bus. */
export const events = new EventBus<GlobalEvents>();
