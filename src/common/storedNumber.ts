import { system } from '../engine';

/** A number stored as its plain decimal text; 0 if there is none or an endless one, and never less. */
export function readNumber(key: string) {
  const value = Number(system.store.getItem(key));
  return Number.isFinite(value) ? Math.max(0, value) : 0;
}

export const saveNumber = (key: string, value: number) => system.store.setItem(key, String(value));
