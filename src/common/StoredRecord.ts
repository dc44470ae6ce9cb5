import { system } from '../engine';

/**
 * The value stored under a key, or nothing if there is none of the right kind. A text that cannot be used is copied
 * to a second key, so that the next save does not destroy it.
 */
export function readStored<T>(key: string, isRight: (value: unknown) => value is T): T | undefined {
  const text = system.store.getItem(key);
  if (!text) return undefined;
  try {
    const value: unknown = JSON.parse(text, finite);
    if (isRight(value)) return value;
  } catch {
    // Treated like a text of another kind.
  }
  setAside(key, text);
  return undefined;
}

/** A text can hold a number that is too large to be one. It is read as JSON writes it: as none. */
const finite = (_key: string, value: unknown) => (typeof value === 'number' && !Number.isFinite(value) ? null : value);

/** Keeps an unreadable text under a second key. If even that fails, the game goes on without it. */
export function setAside(key: string, text: string) {
  console.warn(`The stored ${key} cannot be read; its text is kept as ${key}_unreadable`);
  try {
    system.store.setItem(`${key}_unreadable`, text);
  } catch (error) {
    system.reportError(error);
  }
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * A feature's saved state: one JSON text under one key, saved whole after every change. Fields that the stored text
 * lacks start with their first values; fields that this version does not know are kept.
 */
export class StoredRecord<T extends object> {
  readonly data: T;
  /** Nothing usable was stored. */
  readonly isNew: boolean;

  constructor(
    readonly key: string,
    /** The record of a new player. */
    first: T,
  ) {
    const stored = readStored(key, isRecord);
    this.isNew = !stored;
    this.data = { ...first, ...stored };
    const fields = Object.keys(first) as (keyof T)[];
    const wrong = fields.filter((field) => !isAlike(this.data[field], first[field]));
    if (wrong.length) setAside(key, system.store.getItem(key)!);
    for (const field of fields) this.data[field] = wrong.includes(field) ? first[field] : notNegative(this.data[field]);
  }

  save() {
    system.store.setItem(this.key, JSON.stringify(this.data));
  }
}

/**
 * Whether a stored value can stand where the first one stood. An empty first value takes anything; a list that begins
 * with something in it never has less.
 */
function isAlike(value: unknown, first: unknown): boolean {
  if (first === undefined || first === null) return true;
  if (Array.isArray(first)) return Array.isArray(value) && first.every((each, i) => isAlike(value[i], each));
  return typeof value === typeof first && value !== null && !Array.isArray(value);
}

/** Everything that is counted begins at 0; below it the player could neither spend nor earn any more. */
function notNegative<V>(value: V): V {
  if (Array.isArray(value)) return value.map(notNegative) as V;
  return typeof value === 'number' ? (Math.max(0, value) as V) : value;
}
