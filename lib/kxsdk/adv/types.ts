import type { Sdk } from '../sdk';
import { isOneDay } from '../tools/calendar';
import { dictionary, isJsonObject } from '../tools/records';

const CLASS_NAME = 'KXAdvManager';

/** Adverts have an older and a newer type name where these two differ. */
const newNames = new Map([
  ['interstitial', 'inter'],
  ['embedded', 'embed'],
  ['fullscreen', 'interVideo'],
]);
const oldNames = new Map([...newNames].map(([old, name]) => [name, old]));

/** The types that settings can limit, by their older names. */
export const limitedTypes = ['interstitial', 'banner', 'embedded', 'video', 'url', 'paster'];

/** Which types have been shown how often and when, and what the settings allow. */
export class AdvTypes {
  /** Seconds, of this run only. */
  private readonly advTypeLastTriggerTimeLog = dictionary<number>();
  private advTypeDailyCountLog = dictionary<number>();
  private advTypeDailyRefreshTime = 0;

  constructor(private readonly sdk: Pick<Sdk, 'log' | 'config' | 'storage' | 'time'>) {}

  loadRecord() {
    const record = this.sdk.storage.loadRecord(CLASS_NAME);
    const counts = isJsonObject(record.advTypeDailyCountLog) ? Object.entries(record.advTypeDailyCountLog) : [];
    for (const [type, count] of counts) if (typeof count === 'number') this.advTypeDailyCountLog[type] = count;
    this.advTypeDailyRefreshTime = Number(record.advTypeDailyRefreshTime) || 0;
    this.tryDailyRefresh();
  }

  /** A run that passes midnight stays one day. */
  private tryDailyRefresh() {
    const now = this.sdk.time();
    if (isOneDay(this.advTypeDailyRefreshTime, now)) return;
    this.sdk.log.log('KXAdvManager-tryDailyRefresh 进行日常刷新');
    this.advTypeDailyCountLog = dictionary();
    this.advTypeDailyRefreshTime = now;
    this.saveRecord();
  }

  private saveRecord() {
    const { advTypeDailyCountLog, advTypeDailyRefreshTime } = this;
    const record = this.sdk.storage.loadRecord(CLASS_NAME);
    this.sdk.storage.saveRecord(CLASS_NAME, { ...record, advTypeDailyCountLog, advTypeDailyRefreshTime });
  }

  /** Notes that an advert of this type has been shown. */
  countOpen(type: string) {
    this.advTypeLastTriggerTimeLog[type] = this.sdk.time();
    this.advTypeDailyCountLog[type] = this.openedToday(type) + 1;
    this.saveRecord();
  }

  openedToday(type: string) {
    return this.advTypeDailyCountLog[type] ?? 0;
  }

  /** Seconds of the SDK's clock; nothing if none has been shown in this run. */
  lastTriggerTime(type: string): number | undefined {
    return this.advTypeLastTriggerTimeLog[type];
  }

  getNewAdvTypeByOld(name?: string) {
    return newNames.get(name ?? '') ?? name ?? '';
  }

  geOldAdvTypeByNew(name?: string) {
    return oldNames.get(name ?? '') ?? name ?? '';
  }

  /** Adverts a day; 0 for any number. Knows the types by their older names, the two operations below by their newer. */
  getAdvTypeDailyLimit(type: string) {
    return limitedTypes.includes(type) ? this.setting(`i_sdk_adv_type_${type}_daily_limit`) : 0;
  }

  /** Milliseconds from one advert of the type to the next. */
  getAdvTypeCd(type: string) {
    return this.isNewName(type) ? this.setting(`i_sdk_adv_type_${this.geOldAdvTypeByNew(type)}_cd`) : 0;
  }

  /** Milliseconds from the start of the SDK to the first advert of the type. */
  getLaunchCdByType(type: string) {
    return this.isNewName(type) ? this.setting(`i_sdk_adv_${type}_launch_cd`) : 0;
  }

  private isNewName(type: string) {
    return limitedTypes.some((old) => this.getNewAdvTypeByOld(old) === type);
  }

  private setting(key: string) {
    const value = this.sdk.config.get(key);
    return typeof value === 'number' ? value : 0;
  }
}
