import { guarded } from './system';

// biome-ignore lint/suspicious/noExplicitAny: each event has arguments of its own.
export type Listener = (...args: any[]) => void;

interface Entry {
  listener: Listener;
  owner: unknown;
  once: boolean;
  gone: boolean;
}

/** Synchronous events by name. Listeners run in the order in which they were added. */
export class EventBus {
  private readonly entries = new Map<string, Entry[]>();

  /** The bus passes over listeners whose owner does not hear at the moment. */
  constructor(private readonly hears: (owner: unknown) => boolean = () => true) {}

  /** The owner becomes `this` of the listener and can take back all its listeners at once. */
  on(name: string, listener: Listener, owner?: unknown, once = false) {
    const list = this.entries.get(name) ?? [];
    if (list.some((entry) => entry.listener === listener && entry.owner === owner)) return;
    // A new list, so that one which is just being sent through stays as it is.
    this.entries.set(name, [...list, { listener, owner, once, gone: false }]);
  }

  once(name: string, listener: Listener, owner?: unknown) {
    this.on(name, listener, owner, true);
  }

  off(name: string, listener: Listener, owner?: unknown) {
    this.remove(name, (entry) => entry.listener === listener && entry.owner === owner);
  }

  /** Takes back every listener of the owner. */
  offOwner(owner: unknown) {
    for (const name of this.entries.keys()) this.remove(name, (entry) => entry.owner === owner);
  }

  /** A listener added while the event is sent waits for the next one; a removed one is not called any more. */
  emit(name: string, ...args: unknown[]) {
    this.emitUntil(() => false, name, ...args);
  }

  /** Like `emit`, but asks before each listener whether it is to stop. */
  emitUntil(stopped: () => boolean, name: string, ...args: unknown[]) {
    for (const entry of this.entries.get(name) ?? []) {
      if (stopped()) return;
      if (entry.gone || !this.hears(entry.owner)) continue;
      if (entry.once) this.off(name, entry.listener, entry.owner);
      guarded(() => entry.listener.apply(entry.owner, args));
    }
  }

  /** Whether anybody would hear the event now. */
  has(name: string) {
    return !!this.entries.get(name)?.some((entry) => this.hears(entry.owner));
  }

  private remove(name: string, isGone: (entry: Entry) => boolean) {
    const list = this.entries.get(name);
    if (!list) return;
    const rest = list.filter((entry) => !isGone(entry));
    if (rest.length === list.length) return;
    for (const entry of list) entry.gone ||= isGone(entry);
    if (rest.length) this.entries.set(name, rest);
    else this.entries.delete(name);
  }
}

/** The game's one global bus. */
export const events = new EventBus();
