/** Why nothing can be saved: no room or no permission, or the game goes on in another tab. */
export type StoreTrouble = 'full' | 'otherTab';

/** So begin the names under which pictures are kept: they take much room, and go when the player's progress needs it. */
export const PICTURE = 'Picture';

/** Texts that survive a restart. What was written can be read at once. */
export interface KeyValueStore {
  /** Set as long as what is written gets lost with the page. */
  readonly trouble?: StoreTrouble;
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
}

/** What the game takes from the outside world, so that a test or a bot can replace it. */
export interface System {
  store: KeyValueStore;
  /** Uniform in [0, 1). */
  random(): number;
  /** The device clock in milliseconds since 1970. */
  now(): number;
  /** Takes every error that a hook or callback of the game throws. */
  reportError(error: unknown): void;
}

/** A store that lasts as long as the page; tests and bots start from it. */
export class MemoryStore implements KeyValueStore {
  readonly texts = new Map<string, string>();

  getItem(key: string) {
    return this.texts.get(key) ?? null;
  }

  setItem(key: string, value: string) {
    this.texts.set(key, value);
  }

  removeItem(key: string) {
    this.texts.delete(key);
  }
}

export const system: System = {
  store: new MemoryStore(),
  random: Math.random,
  now: Date.now,
  reportError: (error) => console.error(error),
};

/** Replaces parts of the outside world; the rest stays. */
export function useSystem(parts: Partial<System>) {
  Object.assign(system, parts);
}

/** Runs a piece of the game so that its failure is reported and everything beside it goes on. */
export function guarded(run: () => void) {
  try {
    run();
  } catch (error) {
    system.reportError(error);
  }
}
