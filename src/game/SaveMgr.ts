import type { SaveKeyRow } from '../../tables/types';
import { ResourceManager } from '../common/ResourceManager';
import { isRecord, setAside } from '../common/StoredRecord';
import { system } from '../engine';
import { KXInterface } from './KXInterface';
import { LocalStorgeManager } from './LocalStorgeManager';

/** Copies the player's progress to the host's cloud storage and back. */
export class SaveMgr {
  private static instance?: SaveMgr;
  private keys: string[] = [];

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
   * Sends all progress now. Without the list nothing goes out: an empty copy would replace the player's. Nor does an old
   * one while the player goes on in another tab.
   */
  SaveData() {
    if (!this.KeysNum || system.store.trouble === 'otherTab') return;
    const copy: Record<string, string> = {};
    for (const key of this.keys) {
      const text = system.store.getItem(key);
      if (text) copy[key] = text;
    }
    LocalStorgeManager.Instance.SaveInt('saveTime', system.now());
    KXInterface.setUserCloudStorage(JSON.stringify(copy));
  }

  ClearKey() {
    for (const key of this.keys) system.store.removeItem(key);
  }

  /** Puts a copy in the place of the local progress. One that cannot be read is set aside and changes nothing. */
  CheckInit(copy: string) {
    console.debug('ServerStr', copy);
    const texts = copy ? textsOf(copy) : {};
    if (!texts) return setAside('CloudCopy', copy);
    this.ClearKey();
    for (const [key, text] of Object.entries(texts)) system.store.setItem(key, text);
  }
}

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
