import type { SaveKeyRow } from '../../tables/types';
import { copConfig } from '../common/CopConfig';
import { gameClock } from '../common/gameClock';
import { KXInterface } from '../common/KXInterface';
import { LocalStorgeManager } from '../common/LocalStorgeManager';
import { ResourceManager } from '../common/ResourceManager';
import { isRecord, setAside } from '../common/StoredRecord';
import { system } from '../engine';

/**
 * When the progress last changed: stands in every copy, and on the device beside what it is a copy of. It only ever
 * rises from one copy to the next, whatever the clocks of the player's devices say.
 */
const CHANGED = 'progressTime';
/** Whose progress the device holds: another player's time says nothing about it. */
const OWNER = 'progressOwner';
/**
 * A copy without a time from which this device has gone on, until the host keeps a newer one. The empty one stands for
 * progress that was cleared.
 */
const BASE = 'progressBase';
/**
 * What no copy tells: which opening the player has seen, and what is still to be played. It goes with its progress:
 * another one would wait for a final show that it has not earned.
 */
const UNCOPIED = ['OpeningSeen', 'ShowOwed', 'ChoiceOwed'];

/** Copies the player's progress to the host's cloud storage and back. */
export class SaveMgr {
  private static instance?: SaveMgr;
  private keys: string[] = [];
  /** The progress of the last copy. */
  private copied?: string;

  static get Instance() {
    this.instance ??= new SaveMgr();
    return this.instance;
  }

  constructor() {
    ResourceManager.Instance.loadJson<SaveKeyRow[]>('Json/SaveKey', (rows) => {
      this.keys = rows.map(({ Key }) => Key);
    });
  }

  /** How many keys the copy covers; 0 until the list has loaded. */
  get KeysNum() {
    return this.keys.length;
  }

  /** Creates the instance, which loads the list of keys. */
  Init() {}

  /**
   * Sends all progress now. Where there is none, or the list is missing, nothing goes out: an empty copy would replace
   * the player's. Nor does an old one while the player goes on in another tab.
   */
  SaveData() {
    if (!this.hasProgress || system.store.trouble === 'otherTab') return;
    const copy = this.texts();
    const progress = JSON.stringify(copy);
    if (progress !== this.copied) this.noteChange();
    this.copied = progress;
    LocalStorgeManager.Instance.SaveInt('saveTime', system.now());
    KXInterface.setUserCloudStorage(JSON.stringify({ ...copy, [CHANGED]: String(this.changedAt) }));
  }

  /** The progress on the device, by key. */
  private texts() {
    const texts: Record<string, string> = {};
    for (const key of this.keys) {
      const text = system.store.getItem(key);
      if (text) texts[key] = text;
    }
    return texts;
  }

  private get hasProgress() {
    return this.keys.some((key) => system.store.getItem(key));
  }

  private get isOwn() {
    return system.store.getItem(OWNER) === player();
  }

  /** 0 where there is no progress and none was cleared, or no time is known. */
  private get changedAt() {
    const isKnown = this.isOwn && (this.hasProgress || system.store.getItem(BASE) === '');
    return (isKnown && LocalStorgeManager.Instance.GetInt(CHANGED)) || 0;
  }

  private noteChange() {
    LocalStorgeManager.Instance.SaveInt(CHANGED, Math.max(gameClock.getDate().getTime(), this.changedAt + 1));
    system.store.setItem(OWNER, player());
  }

  /** The host has taken a copy. Whatever else it holds from now on is newer than that. */
  noteKept() {
    system.store.removeItem(BASE);
  }

  /** Forgets the progress. Its time stays, so that a copy that the host still holds does not bring it back. */
  clear() {
    if (!this.isOwn) system.store.removeItem(CHANGED);
    system.store.setItem(OWNER, player());
    this.ClearKey();
    system.store.setItem(BASE, '');
  }

  ClearKey() {
    for (const key of [...this.keys, ...UNCOPIED]) system.store.removeItem(key);
  }

  /**
   * Puts a copy in the place of the local progress; an empty one was cleared by the player. One that the device has
   * gone on from is older: the host could not save, or the game was closed before the next copy. One that cannot be read
   * is set aside.
   */
  CheckInit(copy: string) {
    console.debug('ServerStr', copy);
    if (this.isOwn && this.hasProgress && copy === system.store.getItem(BASE)) return;
    const texts = copy ? textsOf(copy) : {};
    if (!texts) return setAside('CloudCopy', copy);
    const holdsProgress = this.keys.some((key) => texts[key]);
    const changedAt = Number(texts[CHANGED]);
    if (copy && (!holdsProgress || changedAt <= this.changedAt)) return;
    this.ClearKey();
    system.store.removeItem(CHANGED);
    for (const [key, text] of Object.entries(texts)) system.store.setItem(key, text);
    system.store.setItem(OWNER, player());
    if (changedAt) system.store.removeItem(BASE);
    else system.store.setItem(BASE, copy);
  }
}

const player = () => copConfig.UserID ?? '';

/** The stored texts by key. Some hosts unpack a record that was saved as a text; it becomes a text again. */
function textsOf(copy: string) {
  try {
    const values: unknown = JSON.parse(copy);
    if (!isRecord(values)) return undefined;
    const texts: Record<string, string> = {};
    for (const [key, value] of Object.entries(values)) {
      if (typeof value !== 'string' && !isRecord(value)) return undefined;
      texts[key] = typeof value === 'string' ? value : JSON.stringify(value);
    }
    return texts;
  } catch {
    return undefined;
  }
}
