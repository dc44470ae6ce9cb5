import { type KeyValueStore, MemoryStore } from './system';

/**
 * The browser's storage. Where that is full or forbidden, it says so once and keeps the texts until the page closes.
 */
export class BrowserStore implements KeyValueStore {
  private readonly unsaved = new MemoryStore();
  private hasWarned = false;

  getItem(key: string) {
    return this.unsaved.getItem(key) ?? this.attempt(() => localStorage.getItem(key)) ?? null;
  }

  setItem(key: string, value: string) {
    this.unsaved.setItem(key, value);
    this.attempt(() => {
      localStorage.setItem(key, value);
      this.unsaved.removeItem(key);
    });
  }

  removeItem(key: string) {
    this.unsaved.removeItem(key);
    this.attempt(() => localStorage.removeItem(key));
  }

  private attempt<T>(access: () => T): T | undefined {
    try {
      return access();
    } catch (error) {
      if (!this.hasWarned) console.warn('Progress cannot be saved in this browser:', error);
      this.hasWarned = true;
      return undefined;
    }
  }
}
