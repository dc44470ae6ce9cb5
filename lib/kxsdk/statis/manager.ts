/*
 * Drives the reporting from the life of the game: start, pause and resume come in over the bus,
 * and a timer sends waiting rows at regular intervals. `init` has to run first, since it sets the
 * ids that rows carry and restores the saved state. The start row can wait for channel modules,
 * and a pause turns the time since the last start or resume into a row of play time.
 */
import { KXConst } from '../const';
import { KXTimer } from '../tools/timer';
import { addPanelSection } from '../ui/section';
import { KXStatisRows } from './rows';
import { statisticsItems } from './section';

/**
 * Both limits are in seconds. A span of exactly 5 isn't reported, one of exactly a day is.
 */
const SHORTEST_ONLINE_TIME = 5;
const LONGEST_ONLINE_TIME = 24 * 60 * 60;

/** The SDK's statistics: what happens becomes rows, and these reach the service. */
export class KXStatisManager extends KXStatisRows {
  private gameLastResumeTime?: number;

  init() {
    const { bus, config, channelInfo } = this.sdk;
    this.channelInfoUuid = channelInfo.uuid;
    this.megadataId = config.text('s_sdk_megadata_server_type_id');
    // Has to follow the setting of the user id above: in a saved test mode it puts the test user's
    // id there, which would otherwise be overwritten.
    this.loadRecord();
    KXTimer.callLoop(this.sdk, config.seconds('i_sdk_megadata_upload_span'), () => this.tryUploadToServer());

    bus.addListener(KXConst.CMD_SDK_ON_GAME_START, KXConst.PRIORITY_NONE, () => this.onCmdSdkOnGameStart());
    bus.addListener(KXConst.CMD_SDK_ON_GAME_PAUSE, KXConst.PRIORITY_NONE, () => this.onCmdSdkOnGamePause());
    bus.addListener(KXConst.CMD_SDK_ON_GAME_RESUME, KXConst.PRIORITY_NONE, () => {
      this.gameLastResumeTime = this.sdk.time();
    });
    bus.addListener(KXConst.CMD_SDK_ON_COP_CHANGED, KXConst.PRIORITY_NONE, () => this.forgetPointEventCategories());
    addPanelSection(bus, 9, () =>
      statisticsItems(this.sdk, this.tallies, {
        mode: () => this.getPostMegadataMode(),
        userId: () => this.postMegadataTestUserId ?? '',
        use: (userId) => {
          // Set before the mode, because `setPostMegadataMode` copies it into the rows' user id
          // and saves both.
          this.postMegadataTestUserId = userId;
          this.setPostMegadataMode(userId ? 1 : 0);
        },
      }),
    );
  }

  /** A channel module that still learns something for the row of the game's start holds it back with a flag. */
  addPreparationFlag(name: string) {
    this.gameStartDataPreparationFlags.addCondition(name);
  }

  removePreparationFlag(name: string) {
    this.gameStartDataPreparationFlags.removeCondition(name);
  }

  getPreparationFlags() {
    return this.gameStartDataPreparationFlags.getConditionMap();
  }

  isReady() {
    return this.gameStartDataPreparationFlags.ok();
  }

  private onCmdSdkOnGameStart() {
    // Taken now, not when the row goes out, so that waiting doesn't shift the reported start.
    this.gameStartTimeFormattedStr = this.now();
    this.gameLastResumeTime = this.sdk.time();
    const report = () => {
      this.reportGameStart();
      this.tryUploadToServer();
    };
    if (this.isReady()) {
      report();
      return;
    }
    this.sdk.log.log('KXStatisManager game start waits for', this.getPreparationFlags());
    KXTimer.callLoop(this.sdk, 1 / 60, (timer) => {
      // After the timeout the row goes out without what is still missing.
      if (!this.isReady() && timer.usedTime < this.sdk.config.seconds('i_game_start_ready_timeout')) return;
      timer.stop();
      report();
    });
  }

  private onCmdSdkOnGamePause() {
    const { log, bus, config } = this.sdk;
    if (this.gameLastResumeTime === undefined) {
      log.warn('KXStatisManager.onCmdSdkOnGamePause the game has not started');
      return;
    }
    const seconds = this.sdk.time() - this.gameLastResumeTime;
    if (seconds <= SHORTEST_ONLINE_TIME || seconds > LONGEST_ONLINE_TIME) return;
    // A second pause without a resume then measures from here and doesn't count the same time
    // twice.
    this.gameLastResumeTime = this.sdk.time();
    this.reportOnlineTime(Math.floor(seconds));
    const eventId = config.text('s_sdk_miniplay_user_play_game_time_event_id');
    bus.dispatch(KXConst.CMD_SDK_CHANNEL_MEGADATA_POST, [eventId, Math.floor(seconds)]);
    this.saveRecord();
  }
}
