import type { KXConfig } from '../config/config';
import { isJsonObject } from './records';

/** Whether a recording of this kind is as long as the settings want it, and what to tell the player if not. */
export function recordVideoTimeLimit(config: KXConfig, kind: unknown, seconds: number) {
  const limits = config.table('t_sdk_record_duration_limit_object');
  const name = typeof kind === 'string' || typeof kind === 'number' ? String(kind) : '';
  const own = Object.hasOwn(limits, name) ? limits[name] : undefined;
  const limit = [own, limits['*']].find(isJsonObject) ?? {};
  const [min, max] = [Number(limit.min) || 0, Number(limit.max) || 10000];
  if (min > seconds) return { isConform: false, msg: `录屏时间少于${min}秒` };
  if (max < seconds) return { isConform: false, msg: `录屏时间大于${max}秒` };
  return { isConform: true, msg: '' };
}
