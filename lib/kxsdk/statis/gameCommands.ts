/*
 * Turns two bus commands of the game into statistics rows. Both handlers first answer the game
 * through `take`, then act on the row's kind, opening or closing a level where it asks for that,
 * and hand the values to the statistics manager. They share one table of start times with the
 * handlers for pause and resume, so a level's play is counted in pieces without the breaks between
 * them. Channel modules hear of some of these events through a command of their own.
 */
import type { KXEvent } from '../bus';
import { KXConst } from '../const';
import { KXModuleBase } from '../hub/modules';
import { dictionary } from '../tools/records';
import { format, textOf } from '../tools/text';

/**
 * In seconds. `duration` gives "0" for a longer span.
 */
const LONGEST_LEVEL = 10_000;

/** The type of row that each kind of the game's rows becomes. */
const types: Record<string, string> = dictionary({
  [KXConst.STATIS_USER_ACTION_EVENT_LEVEL_START]: KXConst.STATIS_TYPE_LEVEL_START_EVENT,
  [KXConst.STATIS_USER_ACTION_EVENT_LEVEL_COMPLETE]: KXConst.STATIS_TYPE_LEVEL_COMPLETE_EVENT,
  [KXConst.STATIS_USER_ACTION_EVENT_COIN_CHANGE]: KXConst.STATIS_TYPE_COIN_CHANGE_EVENT,
  [KXConst.STATIS_USER_ACTION_EVENT_ITEM_BUY]: KXConst.STATIS_TYPE_ITEM_BUY,
  [KXConst.STATIS_USER_ACTION_EVENT_BUY_ACTION]: KXConst.STATIS_TYPE_BUY_ACTION,
  [KXConst.STATIS_USER_ACTION_EVENT_COMMON_EVENT]: KXConst.STATIS_TYPE_COMMON_EVENT,
  [KXConst.STATIS_USER_ACTION_EVENT_VIDEO_POINT_EVENT]: KXConst.STATIS_TYPE_VIDEO_POINT_EVENT,
});

/** Takes the rows that the game reports, and measures how long its levels last. */
export class KXModuleMegadata extends KXModuleBase {
  readonly className = 'KXModuleMegadata';
  /** When the current period of each open level began. */
  private gameLevelStartMsgList = dictionary<number>();

  override init() {
    super.init();
    const { bus } = this.sdk;
    bus.addListener(KXConst.CMD_MEGADATA_SERVER, 1, (event) => this.onCmdMegadataServer(event));
    bus.addListener(KXConst.CMD_POST_MEGADATA, 1, (event) => this.onCmdPostMegadata(event));
    bus.addListener(KXConst.CMD_SDK_ON_GAME_RESUME, KXConst.PRIORITY_NONE, () => this.onCmdSdkOnGameResume());
    bus.addListener(KXConst.CMD_SDK_ON_GAME_PAUSE, KXConst.PRIORITY_NONE, () => this.onCmdSdkOnGamePause());
  }

  private onCmdPostMegadata(event: KXEvent<unknown>) {
    // The answer goes out before the kind is looked up, so a row of an unknown kind is still
    // acknowledged with code 1 and then dropped.
    const [kind, ...values] = this.take(event, KXConst.CMD_POST_MEGADATA_RESULT);
    const type = types[textOf(kind)];
    if (!type) return;
    const level = textOf(values[0]);
    if (kind === KXConst.STATIS_USER_ACTION_EVENT_LEVEL_START) this.openLevel(level);
    if (kind === KXConst.STATIS_USER_ACTION_EVENT_LEVEL_COMPLETE) {
      // The duration has to come last, as in the pause rows. `values` is a new array from the
      // destructuring above, so the event's data stay unchanged.
      values.push(this.closeLevel(level));
      this.tellChannel([kind, level]);
    }
    // The channel gets a copy, so a listener that changes it can't change the row reported below.
    if (kind === KXConst.STATIS_USER_ACTION_EVENT_COMMON_EVENT) this.tellChannel([...values]);
    if (kind === KXConst.STATIS_USER_ACTION_EVENT_VIDEO_POINT_EVENT) this.tellChannel(['videoPointShow', values[0]]);
    this.report(values, type);
  }

  /** The earlier form of the game's rows, which a service of today no longer takes. */
  private onCmdMegadataServer(event: KXEvent<unknown>) {
    const { config, log, statisManager } = this.sdk;
    // Copied because `take` returns the event's own array, which the push below would otherwise
    // lengthen for the sender too.
    const row = [...this.take(event, KXConst.CMD_MEGADATA_SERVER_RESULT)];
    const url = statisManager.getPostMegadataMode() ? 's_sdk_megadata_test_url' : 's_sdk_megadata_url';
    if (/megadatav7/i.test(config.text(url))) {
      log.warn('应用确定使用v7版本统计，/c/megadataServer接口数据不再进行上报');
      return;
    }
    if (!row.length) return;
    const [kind, first, second] = row;
    if (kind === KXConst.STATIS_USER_EVENT_POINT_EVENT) {
      statisManager.reportPointEvent(first, second);
      return;
    }
    if (kind === KXConst.STATIS_USER_EVENT_GAME_LEVEL_START) this.openLevel(textOf(first));
    if (kind === KXConst.STATIS_USER_EVENT_GAME_LEVEL_COMPLETE) row.push(this.closeLevel(textOf(first)));
    // Unlike in `onCmdPostMegadata`, the kind stays in the row as its first value.
    statisManager.reportUserEvent(row);
  }

  private onCmdSdkOnGameResume() {
    // Starts a new period, so the break isn't counted. A level opened at 100 s, paused at 160,
    // resumed at 300 and completed at 330 gives "60" with the pause and "30" with its end.
    for (const level of Object.keys(this.gameLevelStartMsgList)) this.openLevel(level);
  }

  /** The player may not come back: what he has played so far is reported, and the level stays open. */
  private onCmdSdkOnGamePause() {
    for (const level of Object.keys(this.gameLevelStartMsgList)) {
      const row = [level, '2', 'pause', '0', '0', '0', '0', '0', '0', this.duration(level)];
      this.report(row, KXConst.STATIS_TYPE_LEVEL_COMPLETE_EVENT);
    }
  }

  /** Answers the game and returns its row; an empty one if it sent anything else. */
  private take(event: KXEvent<unknown>, result: string): readonly unknown[] {
    event.stopImmediatePropagation();
    const row = Array.isArray(event.data) ? event.data : [];
    this.sdk.response(result, row.length ? { code: 1, message: '上报成功' } : { code: 0, message: '数据异常' });
    return row;
  }

  private openLevel(level: string) {
    this.gameLevelStartMsgList[level] = this.sdk.time();
  }

  private closeLevel(level: string) {
    const duration = this.duration(level);
    delete this.gameLevelStartMsgList[level];
    return duration;
  }

  /** Whole seconds as text; "0" if they can't be told. */
  private duration(level: string) {
    // A level that isn't open gives NaN, which fails both comparisons and so ends as "0", as does
    // the negative span after a clock was set back. 59.9 becomes "59".
    const seconds = this.sdk.time() - (this.gameLevelStartMsgList[level] ?? Number.NaN);
    return seconds >= 0 && seconds <= LONGEST_LEVEL ? String(Math.floor(seconds)) : '0';
  }

  private report(values: readonly unknown[], type: string) {
    const serverType = this.sdk.config.text('s_sdk_megadata_server_type_id');
    this.sdk.statisManager.reportUserActionEvent(values, format('%s-%s', serverType, type));
  }

  private tellChannel(values: readonly unknown[]) {
    this.sdk.bus.dispatch(KXConst.CMD_SDK_CHANNEL_MEGADATA_POST, values);
  }
}
