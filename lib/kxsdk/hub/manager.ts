/*
 * Builds the parts of the SDK and carries messages between them and the game. A command text is
 * parsed and dispatched on the bus; answers come back through `response`, which queues them until
 * the channel information has gone out, unless they are forced. Construction makes the parts, and
 * `initKxsdk` then starts them and registers the hub's own listeners. Two timers poll for
 * readiness: one allows the game to start, the other releases the channel information. Traffic in
 * both directions is kept, masked, in a short log.
 */
import { KXEventDispatcher } from '../bus';
import { builtInConfig } from '../config/builtin';
import { KXConfig } from '../config/config';
import { KXCopManager } from '../config/cop';
import { addConfigSection } from '../config/section';
import { KXConst } from '../const';
import { KXLog } from '../log';
import type { Parts } from '../parts';
import type { Sdk } from '../sdk';
import { KXConsoleFilter } from '../tools/console';
import { KXHttp } from '../tools/http';
import { maskText } from '../tools/mask';
import { KXRandom } from '../tools/random';
import { isJsonObject, type JsonObject } from '../tools/records';
import { KXStorageManager } from '../tools/storage';
import { KXTimer } from '../tools/timer';
import { KXWaitTool } from '../tools/waits';
import type { World } from '../world';
import { KXChannelInfo } from './channelInfo';
import { watchLifeCycle } from './lifeCycle';
import { KXSdkModuleLoader } from './modules';

const LONGEST_LOG = 100;

/** The hub: it owns every part of the SDK, hands the game's commands to them and their answers to the game. */
export class KXSdkManager implements Sdk {
  readonly bus: KXEventDispatcher;
  readonly config: KXConfig;
  readonly storage: KXStorageManager;
  readonly http: KXHttp;
  readonly random: KXRandom;
  readonly console: KXConsoleFilter;
  readonly loader: KXSdkModuleLoader;
  readonly channelInfo: KXChannelInfo;
  readonly copManager;
  readonly advManager;
  readonly statisManager;
  readonly moduleCheckerManager;

  bAllowStartGame = false;
  private bChannelInfoResultResponsed = false;
  private responseCallback?: (text: string) => void;
  /**
   * Answers given before the channel information was sent, in the order in which they came.
   */
  private responsePending: { cmd: string; data: object }[] = [];
  private readonly sdkCommunicationLog: string[] = [];
  /** What the game's start waits for besides the first second. */
  private readonly waits = new KXWaitTool();

  constructor(
    readonly world: World,
    parts: Parts,
    readonly log = new KXLog(world),
    cConfig: JsonObject = builtInConfig(),
  ) {
    // The order of these lines matters. The parts below receive the unfinished hub, so a
    // constructor can use just the fields set above it; `KXChannelInfo`, for one, needs the bus at
    // once.
    this.bus = new KXEventDispatcher(log);
    this.config = new KXConfig(log, cConfig);
    this.storage = new KXStorageManager(this);
    this.http = new KXHttp(this);
    this.random = new KXRandom(this);
    this.console = new KXConsoleFilter(this);
    this.loader = new KXSdkModuleLoader(this, parts.modules);

    // The order of the sections in the developer panel.
    this.channelInfo = new KXChannelInfo(this);
    addConfigSection(this);

    this.copManager = new KXCopManager(this);
    this.advManager = parts.advManager(this);
    this.statisManager = parts.statisManager(this);
    this.moduleCheckerManager = parts.moduleCheckerManager(this);
    this.console._hack_console_print_method();
    this.console._start_console_print_LAN();
  }

  initKxsdk(responseCallback: (text: string) => void) {
    this.log.log('KXSdkManger.init');
    // Set before the modules start, because a forced answer during their `init` is sent at once
    // and would be lost without a callback.
    this.responseCallback = responseCallback;
    this.loader.initAllModules();
    // Now that a channel module answers, its storage may know the host.
    this.console._start_console_print_LAN();
    this.monitorAllowStartGame();
    this.advManager.init();
    this.statisManager.init();
    this.copManager.init();
    this.moduleCheckerManager.init();
    this.bus.addListener(KXConst.CMD_GET_BASE_CHANNEL_INFO, KXConst.PRIORITY_NONE, () => {
      // Forced, since the game may ask for this before the channel information is ready.
      this.response(KXConst.CMD_GET_BASE_CHANNEL_INFO_RESULT, this.channelInfo.toBaseChannelInfoData(), true);
    });
    // Modules listen to the same command with priority 1 to fill in `channelInfo` first, as the
    // clipboard module does. This listener ends the event and answers.
    this.bus.addListener(KXConst.CMD_SET_VERSION, KXConst.PRIORITY_NONE, (event) => {
      event.stopImmediatePropagation();
      this.answerWhenReady();
    });
    // These come after the modules and managers have started, so that the listeners registered
    // there hear them.
    this.bus.dispatch(KXConst.CMD_SDK_INIT_USER_LOGIN, {});
    this.bus.dispatch(KXConst.CMD_SDK_ON_GAME_START, {});
    watchLifeCycle(this);
  }

  /** Hands a command text of the game to whoever serves it. */
  onRequest(text: string) {
    // Recorded before parsing, so that a malformed text shows up in the log too.
    this.recordSdkCommunicationLog(text);
    const message = this.parse(text);
    // Also true for valid JSON that is null, 0, false or an empty text.
    if (!message) {
      this.log.error('请仔细阅读文档,消息必须为json字符串类型');
      return;
    }
    // Other JSON that is no object, such as 5, becomes an empty object and ends in the error about
    // the missing `cmd`.
    const { cmd, data } = isJsonObject(message) ? message : {};
    if (typeof cmd !== 'string' || !cmd) {
      this.log.error('cmd为空,请检查是否按照文档规范配置消息');
      return;
    }
    this.log.log('KXSdkManager.onRequest', cmd, data);
    if (!this.bus.dispatch(cmd, (data || {}) as JsonObject)) this.log.warn(`未检测到[${cmd}]监听器`);
  }

  response(cmd: string, data: object, force = false) {
    this.log.log('KXSdkManager.response', cmd, data);
    if (this.bChannelInfoResultResponsed || force) {
      this.send(cmd, data);
      return;
    }
    this.log.log('  尚未发送/c/channelInfoResult，暂存消息');
    this.responsePending.push({ cmd, data });
  }

  isAllowStartGame() {
    this.log.log('KXSdkManager.isAllowStartGame', this.bAllowStartGame);
    return this.bAllowStartGame;
  }

  time() {
    // `world.now()` counts milliseconds; this gives seconds, so 1500 becomes 1.5.
    return this.world.now() / 1000;
  }

  getSdkCommunicationLog(): readonly string[] {
    // This is the live list and not a copy: it goes on changing as messages pass.
    return this.sdkCommunicationLog;
  }

  /** Reports a user event of these values. */
  uploadMegadata(values: readonly unknown[]) {
    // The values become one text: `['level', 3]` is reported as 'level_3'.
    this.statisManager.reportUserEvent(['commonEvent', values.join('_')]);
  }

  private recordSdkCommunicationLog(text: string) {
    this.sdkCommunicationLog.push(maskText(text));
    // One entry comes in per call, so dropping one is enough: the 101st pushes out the oldest.
    if (this.sdkCommunicationLog.length > LONGEST_LOG) this.sdkCommunicationLog.shift();
  }

  private parse(text: string): unknown {
    try {
      return JSON.parse(text);
    } catch (error) {
      this.log.error(error);
      return undefined;
    }
  }

  private send(cmd: string, data: object) {
    const text = JSON.stringify({ cmd, data });
    try {
      this.responseCallback?.(text);
    } catch (error) {
      // The game's own fault must not cost it the answers that follow.
      this.log.error('KXSdkManager.response callback has exception!', error);
    }
    // Runs after the callback, also when that has thrown. If the game sends a command from inside
    // its callback, that command stands before this answer in the log.
    this.recordSdkCommunicationLog(text);
  }

  private monitorAllowStartGame() {
    this.log.log('KXSdkManager.monitorAllowStartGame isAllowStartGame准备中，开启timer进行监听');
    KXTimer.callLoop(this, 1, (timer) => {
      // Looked at once a second, so the game may start up to a second after the last condition is
      // gone.
      if (!this.waits.ok()) return;
      this.bAllowStartGame = true;
      timer.stop();
    });
  }

  private answerWhenReady() {
    const { channelInfo, config, log } = this;
    if (channelInfo.isReady()) {
      this.sendChannelInfo();
      return;
    }
    log.log('KXSdkManager.onEventSetVersion channelInfo准备中，开启timer进行监听');
    KXTimer.callLoop(this, 1 / 60, (timer) => {
      // Lateness wins over readiness: once the time is up, the information goes out even if flags
      // remain, so a forgotten flag delays the game but does not block it.
      const isLate = timer.usedTime >= config.seconds('i_channel_info_timeout');
      if (!isLate && !channelInfo.isReady()) return;
      // Stopped before sending, so that this wait sends the information once.
      timer.stop();
      if (isLate) {
        const flags = channelInfo.getPreparationFlags().join(',');
        log.log(`等待channelInfo超时！直接触发channelInfoResult。flags:${flags}`);
      } else log.log('channelInfo准备完毕！触发channelInfoResult');
      this.sendChannelInfo();
    });
  }

  /** Sends the channel information and then every answer that waited for it. */
  private sendChannelInfo() {
    // Must be set first, or `response` would put the channel information itself into the queue.
    this.bChannelInfoResultResponsed = true;
    this.response(KXConst.CMD_CHANNEL_INFO_RESULT, this.channelInfo.toResponseData());
    // `splice(0)` empties the queue before the first answer goes out, so a later call does not
    // send them again. An answer that arises during the loop is sent at once and may overtake
    // those still waiting.
    for (const { cmd, data } of this.responsePending.splice(0)) this.response(cmd, data);
  }
}
