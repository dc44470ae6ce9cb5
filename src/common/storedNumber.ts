import { system } from '../engine';

/** A number stored as its plain decimal text; 0 if there is none, and never less. */
export const readNumber = (key: string) => Math.max(0, Number(system.store.getItem(key)) || 0);

export const saveNumber = (key: string, value: number) => system.store.setItem(key, String(value));
