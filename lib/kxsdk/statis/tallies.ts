import { KXConst } from '../const';
import { wholeNumberOf } from '../tools/numbers';
import { dictionary } from '../tools/records';
import { format, textOf } from '../tools/text';

/** How often each thing was reported, and the sum of its amounts or seconds. */
type Tally = Record<string, { count: number; sum: number }>;

/** Counts what was reported in this run, for the developer panel. Also rows that are then not sent. */
export class KXStatisTallies {
  private readonly pointEventLog = new Map<string, { eventId: number; parameterId: number; count: number }>();
  private readonly commonEventLog: Tally = dictionary();
  private readonly levelStartLog: Tally = dictionary();
  private readonly levelCompletetLog: Tally = dictionary();
  private readonly videoPointLog: Tally = dictionary();
  private readonly buyActionLog: Tally = dictionary();
  private readonly coinChangeLog: Tally = dictionary();

  countPointEvent(eventId: number, parameterId: number) {
    const key = `${eventId}-${parameterId}`;
    const count = (this.pointEventLog.get(key)?.count ?? 0) + 1;
    this.pointEventLog.set(key, { eventId, parameterId, count });
  }

  /** `values` as the game reports them, and after those of a level's end its duration. */
  countUserAction(type: string, values: readonly unknown[]) {
    const [first, second, third, fourth] = values;
    if (type === KXConst.STATIS_TYPE_COMMON_EVENT) add(this.commonEventLog, [first, second]);
    if (type === KXConst.STATIS_TYPE_LEVEL_START_EVENT) add(this.levelStartLog, [first]);
    if (type === KXConst.STATIS_TYPE_LEVEL_COMPLETE_EVENT) add(this.levelCompletetLog, [first, second], values.at(-1));
    if (type === KXConst.STATIS_TYPE_VIDEO_POINT_EVENT) add(this.videoPointLog, [first, second]);
    if (type === KXConst.STATIS_TYPE_BUY_ACTION) add(this.buyActionLog, [first, second, third]);
    if (type === KXConst.STATIS_TYPE_COIN_CHANGE_EVENT) add(this.coinChangeLog, [first, second, fourth], third);
  }

  genPointEventLog() {
    return [...this.pointEventLog.values()]
      .sort((one, other) => one.eventId - other.eventId || one.parameterId - other.parameterId)
      .map(({ eventId, parameterId, count }) => format('%d-%d: %d', eventId, parameterId, count));
  }

  getCommonEventLog = () => lines(this.commonEventLog);
  getLevelStartLog = () => lines(this.levelStartLog);
  getVideoPointLog = () => lines(this.videoPointLog);
  getBuyActionLog = () => lines(this.buyActionLog);
  getLevelCompletetLog = () => lines(this.levelCompletetLog, '%s: %d   时长：%d');
  getCoinChangeLog = () => lines(this.coinChangeLog, '%s  次数：%d   货币数量：%d');
}

function add(tally: Tally, keyValues: readonly unknown[], amount?: unknown) {
  const key = keyValues.map(textOf).join('-');
  const { count, sum } = tally[key] ?? { count: 0, sum: 0 };
  tally[key] = { count: count + 1, sum: sum + wholeNumberOf(amount) };
}

const lines = (tally: Tally, pattern = '%s: %d') =>
  Object.keys(tally)
    .sort()
    .map((key) => format(pattern, key, tally[key]!.count, tally[key]!.sum));
