import { system } from '../engine';
import { isRecord, readStored } from './StoredRecord';

const isInt = (value: unknown): value is number => Number.isSafeInteger(value);
const isText = (value: unknown): value is string => typeof value === 'string';
const isListOf =
  <T>(isRight: (value: unknown) => value is T) =>
  (value: unknown): value is T[] =>
    Array.isArray(value) && value.every(isRight);
const isDict = (value: unknown): value is Record<string, number> =>
  isRecord(value) && Object.values(value).every(isInt);

/** Reads and writes single values of the player's progress: each key holds one kind, as JSON text. */
export class LocalStorgeManager {
  private static instance?: LocalStorgeManager;

  static get Instance() {
    this.instance ??= new LocalStorgeManager();
    return this.instance;
  }

  GetInt(key: string) {
    return readStored(key, isInt);
  }

  SaveInt(key: string, value: number) {
    save(key, value);
  }

  /** Empty if the key was never saved. */
  GetIntArray(key: string) {
    return readStored(key, isListOf(isInt)) ?? [];
  }

  SaveIntArray(key: string, value: number[]) {
    save(key, value);
  }

  GetStrArray(key: string) {
    return readStored(key, isListOf(isText));
  }

  SaveStrArray(key: string, value: string[]) {
    save(key, value);
  }

  GetDict(key: string) {
    return readStored(key, isDict);
  }

  SaveDict(key: string, value: Record<string, number>) {
    save(key, value);
  }
}

function save(key: string, value: unknown) {
  system.store.setItem(key, JSON.stringify(value));
}
