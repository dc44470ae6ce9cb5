import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { type JsonObject, parseObject } from './records';
import { format } from './text';

/** The SDK's store. The channel module keeps the values; without one they last as long as the page. */
export class KXStorageManager {
  private readonly cacheStorage = new Map<string, string>();
  /** Keys whose last value no channel could keep. What one still has under them is older. */
  private readonly unkept = new Set<string>();
  /** Stays the same: a remote configuration that names another game must not part records from the next start. */
  private gameId?: string;

  constructor(private readonly sdk: Pick<Sdk, 'bus' | 'log' | 'config'>) {}

  getStorage(key: string): string | null {
    if (this.unkept.has(key)) return this.cacheStorage.get(key) ?? null;
    const stored = this.sdk.bus.dispatchWithReturn(KXConst.CMD_SDK_GET_STORAGE, { key });
    this.sdk.log.debug(format('KXStorageManager.getStorage(%s) => [%s]', key, stored));
    if (stored !== null) this.cacheStorage.set(key, String(stored));
    return this.cacheStorage.get(key) ?? null;
  }

  /** Null removes the value. */
  setStorage(key: string, value: string | null) {
    this.sdk.log.debug(format('KXStorageManager.setStorage(%s, %s)', key, value));
    if (value === null) this.cacheStorage.delete(key);
    else this.cacheStorage.set(key, value);
    if (this.sdk.bus.dispatch(KXConst.CMD_SDK_SET_STORAGE, { key, data: value })) this.unkept.delete(key);
    else {
      this.unkept.add(key);
      this.sdk.log.warn('KXStorageManager.setStorage 未找到实现！');
    }
  }

  /** The saved state of one class: one JSON text for each game. Nothing stored, or nothing readable, is an empty one. */
  loadRecord(className: string): JsonObject {
    return parseObject(this.getStorage(this.recordKey(className)));
  }

  saveRecord(className: string, record: object) {
    this.setStorage(this.recordKey(className), JSON.stringify(record));
  }

  private recordKey(className: string) {
    this.gameId ??= this.sdk.config.text('s_sdk_megadata_game_id');
    return format('%s_record_%d', className, this.gameId);
  }
}
