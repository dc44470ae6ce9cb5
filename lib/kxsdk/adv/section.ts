import { format, formatDate } from '../tools/text';
import { label, newLine } from '../ui/items';
import { type AdvTypes, limitedTypes } from './types';

/** The developer panel's section with the pauses and limits of each advert type. */
export function advertItems(types: AdvTypes) {
  const pauses = limitedTypes.map((type) => {
    const cd = types.getAdvTypeCd(type);
    const last = types.lastTriggerTime(type);
    const cdText = cd > 0 ? format('CD%d秒', cd / 1000) : '未配置CD';
    const lastText = last === undefined ? '未触发' : formatDate(new Date(last * 1000), '触发时间：HH:mm:ss');
    return format('%s: %s %s', type, cdText, lastText);
  });
  const limits = limitedTypes.map((type) => {
    const limit = types.getAdvTypeDailyLimit(type);
    const count = types.openedToday(type);
    const limitText = limit > 0 ? format('日限制%d次', limit) : '未配置次数限制';
    return format('%s: %s %s', type, limitText, count > 0 ? format('今日已触发%d次', count) : '未触发');
  });
  const lines = ['广告cd限制:', ...pauses, '广告次数限制:', ...limits];
  return [newLine, ...lines.flatMap((line) => [label(line), newLine])];
}
