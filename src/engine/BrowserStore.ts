import { type KeyValueStore, PICTURE, type StoreTrouble, system } from './system';

/** The player may have made room meanwhile. */
const MILLISECONDS_TO_RETRY = 4000;

/** Names the tab that was opened last: only that one may save. */
const OWNER = 'data_openTab';

/**
 * The browser's storage. What is written in one go, such as a price and what it buys, is saved together as soon as that
 * is done, or not at all: then it waits here and is tried again as a whole. Pictures are kept only where there is room.
 */
export class BrowserStore implements KeyValueStore {
  trouble?: StoreTrouble;
  /** Texts that are still to be saved; null for those that are to go. */
  private readonly unsaved = new Map<string, string | null>();
  private isSaving = false;
  private retry?: ReturnType<typeof setTimeout>;
  /** Always of the same length, so that it finds room even in a full storage. */
  private readonly tab = `${system.now()}-${system.random().toFixed(9)}`;

  constructor() {
    attempt(() => localStorage.setItem(OWNER, this.tab));
    // Otherwise browsers may clear it when the player has stayed away for a week.
    attempt(() => navigator.storage.persist().catch(() => {}));
    // Other tabs tell what they write. One that slept meanwhile looks when it wakes.
    for (const event of ['storage', 'pageshow']) globalThis.addEventListener?.(event, () => this.checkOwner());
  }

  getItem(key: string) {
    const text = this.unsaved.get(key);
    return text === undefined ? (attempt(() => localStorage.getItem(key)) ?? null) : text;
  }

  setItem(key: string, value: string) {
    if (key.startsWith(PICTURE)) this.keepPicture(key, value);
    else this.change(key, value);
  }

  removeItem(key: string) {
    this.change(key, null);
  }

  private keepPicture(key: string, picture: string) {
    this.checkOwner();
    if (this.trouble) return;
    try {
      localStorage.setItem(key, picture);
    } catch (error) {
      console.warn('There is no room for a picture:', error);
      // The one before shows what is no longer so.
      attempt(() => localStorage.removeItem(key));
    }
  }

  private change(key: string, text: string | null) {
    this.unsaved.set(key, text);
    if (this.isSaving) return;
    this.isSaving = true;
    queueMicrotask(() => {
      this.isSaving = false;
      this.save();
    });
  }

  private save() {
    this.checkOwner();
    if (this.trouble === 'otherTab') return;
    const saved: [key: string, before: string | null][] = [];
    try {
      for (const [key, text] of this.unsaved) {
        saved.push([key, localStorage.getItem(key)]);
        put(key, text);
      }
      this.unsaved.clear();
      this.trouble = undefined;
    } catch (error) {
      // Backwards, there is room for each of them.
      attempt(() => {
        for (const [key, before] of saved.reverse()) put(key, before);
      });
      if (attempt(dropPictures)) {
        this.save();
        return;
      }
      if (!this.trouble) console.warn('Progress cannot be saved in this browser:', error);
      this.trouble = 'full';
      clearTimeout(this.retry);
      this.retry = setTimeout(() => this.save(), MILLISECONDS_TO_RETRY);
    }
  }

  private checkOwner() {
    const owner = attempt(() => localStorage.getItem(OWNER));
    if (owner && owner !== this.tab) this.trouble = 'otherTab';
  }
}

/** Makes room. Says whether there were any. */
function dropPictures() {
  const keys = Array.from({ length: localStorage.length }, (_, i) => localStorage.key(i)!);
  const pictures = keys.filter((key) => key.startsWith(PICTURE));
  for (const key of pictures) localStorage.removeItem(key);
  return pictures.length > 0;
}

function put(key: string, text: string | null) {
  if (text === null) localStorage.removeItem(key);
  else localStorage.setItem(key, text);
}

/** Where the browser forbids its storage, even looking at it throws. */
function attempt<T>(access: () => T): T | undefined {
  try {
    return access();
  } catch {
    return undefined;
  }
}
