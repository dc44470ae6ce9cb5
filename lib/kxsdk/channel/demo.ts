/*
 * Plays the part of a platform by listening for the SDK's commands and answering them itself.
 * Starting it sets up the base channel, holds back the game outside the editor, fills in
 * `channelInfo` and then registers the tables of answers. Answers that need a decision get it from
 * `_confirm`, whose mode a command can change while the game runs. The clipboard text is shared
 * between the hooks here and the simulated clipboard commands.
 */
import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import type { JsonObject } from '../tools/records';
import { KXTimer } from '../tools/timer';
import { KXChannelModuleBase } from './base';
import { advertAnswers } from './demoAdverts';
import { simulatedAnswers } from './demoAnswers';
import { boxAnswers } from './demoBoxes';
import { jumpAnswers } from './demoJump';
import { rankAnswers } from './demoRank';
import { storedAnswers } from './demoStored';
import { KXResLogTracer } from './resLog';
import { payInfo, samples } from './samples';

/** By command, what the demo does with it. */
export type Answers = Record<string, (request: JsonObject) => void>;

/** What the demo's answers use of it. */
export interface Demo {
  readonly sdk: Sdk;
  readonly samples: ReturnType<typeof samples>;
  /** Whether the simulated action succeeds. */
  readonly _confirm: (question: string) => boolean;
  /** The text that the simulated clipboard holds. */
  clipboardData: string;
  /**
   * Left unknown because a command sets it from its request unchecked. Any value but the two modes
   * below makes the demo ask.
   */
  debugMode: unknown;
}

// How the demo decides. In any other mode it asks the developer.
const DEBUG_MODE_RANDOM = 2;
const DEBUG_MODE_PASS = 3;

/** Above every other listener, but for these. */
const PRIORITY = 2;
const priorities: Record<string, number> = {
  [KXConst.CMD_OPEN_USERINFO_ACCREDIT_BUTTON]: 1,
  [KXConst.CMD_CLOSE_USERINFO_ACCREDIT_BUTTON]: 1,
  [KXConst.CMD_GET_SHORTCUT_STATE]: KXConst.PRIORITY_NONE,
};
/** Commands that go on to the next listener. */
const passedOn: readonly string[] = [
  KXConst.CMD_MEGADATA_SERVER,
  KXConst.CMD_POST_MEGADATA,
  KXConst.CMD_PHONE_VIBRATE,
  KXConst.CMD_OPEN_URL,
  KXConst.CMD_OPEN_ADVANCED_SETTING,
  KXConst.CMD_CLOSE_USERINFO_ACCREDIT_BUTTON,
];

/** The channel of a plain browser: simulates a platform, so that a game can be developed without one. */
export class KXModuleKxsdkDemo extends KXChannelModuleBase implements Demo {
  readonly className = 'KXModuleKxsdkDemo';
  clipboardData = '';
  debugMode: unknown = DEBUG_MODE_PASS;
  readonly samples;
  /** Keeps the values where the browser offers no storage. */
  private readonly userRecord = new Map<string, string>();

  constructor(override readonly sdk: Sdk) {
    super(sdk);
    // Made here rather than in `init`, so that the answers and `fillChannelInfo` find it ready.
    this.samples = samples(sdk);
  }

  override loadSubModules() {
    return [new KXResLogTracer(this.sdk)];
  }

  override init() {
    // Goes first because it sets `sdkUserId`, which `fillChannelInfo` copies into `uuid`.
    super.init();
    const { world, log } = this.sdk;
    // Outside the editor the game may not start until the question below is answered with yes. In
    // pass mode, the default, that happens by itself after the three seconds.
    if (!world.engine?.isEditor) {
      log.log('KXModuleKxsdkDemo 禁用bAllowStartGame');
      this.sdk.bAllowStartGame = false;
      KXTimer.callLater(this.sdk, 3, () => this.triggerAllowStartGameConfrim());
    }
    this.fillChannelInfo();
    // Each maker runs once, so what it keeps in its closure, such as the rank lists, lives as long
    // as the listeners.
    for (const answers of [simulatedAnswers, advertAnswers, jumpAnswers, boxAnswers, rankAnswers, storedAnswers])
      this.listen(answers(this));
  }

  /**
   * An arrow function held in a field, so that the makers of answers can take it out of the demo
   * and call it on its own.
   */
  readonly _confirm = (question: string) => {
    if (this.debugMode === DEBUG_MODE_PASS) return true;
    // A draw of 50 or more succeeds, 49 or less fails.
    if (this.debugMode === DEBUG_MODE_RANDOM) return this.sdk.random.random(100) >= 50;
    return this.sdk.world.confirm(question);
  };

  protected _hook_getStorage(key: string) {
    const { storage } = this.sdk.world;
    // The map gives undefined for an unknown key, which becomes the null that the base class
    // promises.
    return storage ? storage.getItem(key) : (this.userRecord.get(key) ?? null);
  }

  protected _hook_setStorage(key: string, value: string | null) {
    const { storage } = this.sdk.world;
    // Only null removes. An empty text is stored like any other value. Removal clears both places,
    // while a value goes to just one of them.
    if (value === null) {
      storage?.removeItem(key);
      this.userRecord.delete(key);
    } else if (storage) storage.setItem(key, value);
    else this.userRecord.set(key, value);
  }

  protected _hook_getClipboardData(callback: (text: string) => void) {
    // Runs before this method returns, so a caller must be ready for the text at once.
    callback(this.clipboardData);
  }

  protected _hook_setClipboardData(text: string, callback: (isDone: boolean) => void) {
    this.clipboardData = text;
    callback(true);
  }

  protected _hook_isSupportClipboard() {
    return true;
  }

  private listen(answers: Answers) {
    // A command without an entry in `priorities` is heard at `PRIORITY`.
    for (const [cmd, answer] of Object.entries(answers))
      this.sdk.bus.addListener(cmd, priorities[cmd] ?? PRIORITY, (event) => {
        this.sdk.log.log(`KXModuleKxsdkDemo.${handlerName(cmd)} cmd已捕获`);
        // Settled before the answer runs, so an answer that throws can't let the command through
        // to later listeners.
        if (!passedOn.includes(cmd)) event.stopImmediatePropagation();
        answer(event.data);
      });
  }

  /**
   * Asks again one second after each refusal. The next question is planned only once this one is
   * answered, so two never overlap.
   */
  private triggerAllowStartGameConfrim() {
    if (this._confirm('是否允许启动游戏？')) {
      this.sdk.log.log('KXModuleKxsdkDemo 启用bAllowStartGame');
      this.sdk.bAllowStartGame = true;
    } else KXTimer.callLater(this.sdk, 1, () => this.triggerAllowStartGameConfrim());
  }

  private fillChannelInfo() {
    const { channelInfo, config, random } = this.sdk;
    // Only mode 1 draws between two folders: a draw of 0 gives "jump_games", anything else
    // "jump_games2". Other modes use "jump_games" without a draw.
    const hasTwoFolders = config.number('i_sdk_jump_game_resource_mode') === 1;
    // Overwrites just the fields named here and leaves the rest of `channelInfo` as it was.
    // `payInfo` is cloned, so that changes to it don't reach the shared sample, and `satisfies`
    // makes a misspelt field a type error.
    Object.assign(channelInfo, {
      channelName: 'kxsdkdemo',
      appName: 'kxsdkdemo',
      uuid: this.sdkUserId,
      copChannelId: config.text('s_sdk_cop_channel_id'),
      isSupportRecordShare: true,
      isShareEnabled: true,
      isPayEnabled: true,
      isUseSdkRank: false,
      isSupportInstallShortcut: true,
      isSupportFollowOfficialAccount: true,
      isShowUrlAdIcon: true,
      isSupportFindMinigames: true,
      findMinigamesImageUrl: this.samples.findMe,
      isSupportRecommendationBtn: true,
      isSupportJumpList: true,
      isSupportUserCloudStorage: true,
      referenceBannerHeight: 110,
      is4399Watermark: config.number('i_sdk_sdkdemo_show_4399_water') === 1,
      payInfo: structuredClone(payInfo),
      jumpInfo: this.samples.jumpInfo(hasTwoFolders && random.random(0, 1) ? 'jump_games2' : 'jump_games'),
    } satisfies Partial<typeof channelInfo>);
  }
}

/** "/c/openPay" is taken by "onCmdOpenPay". */
const handlerName = (cmd: string) => cmd.replace(/^\/c\/(.)/, (_, first: string) => `onCmd${first.toUpperCase()}`);
