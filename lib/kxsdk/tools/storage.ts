import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { type JsonObject, parseObject } from './records';
import { format } from './text';

/** The SDK's store. The channel module keeps the values; without one they last as long as the page. */
export class KXStorageManager {
  private readonly cacheStorage = new Map<string, string>();

  constructor(private readonly sdk: Pick<Sdk, 'bus' | 'log' | 'config'>) {}

  getStorage(key: string): string | null {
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
    if (!this.sdk.bus.dispatch(KXConst.CMD_SDK_SET_STORAGE, { key, data: value }))
      this.sdk.log.warn('KXStorageManager.setStorage 未找到实现！');
  }

  /** The saved state of one class: one JSON text for each game. Nothing stored, or nothing readable, is an empty one. */
  loadRecord(className: string): JsonObject {
    return parseObject(this.getStorage(this.recordKey(className)));
  }

  saveRecord(className: string, record: object) {
    this.setStorage(this.recordKey(className), JSON.stringify(record));
  }

  private recordKey(className: string) {
    return format('%s_record_%d', className, this.sdk.config.text('s_sdk_megadata_game_id'));
  }
}
