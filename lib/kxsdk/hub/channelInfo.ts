/*
 * Holds the state of the channel as plain fields and turns it into the two messages that the game
 * gets. Preparation flags hold the larger message back: whoever still has to fill in a field adds
 * a flag and removes it when done, and the hub polls `isReady`. Before that message is built, the
 * remote settings are applied to the fields, so building it also changes this object. The
 * developer panel shows the same data, masked.
 */
import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { maskSetting } from '../tools/mask';
import type { JsonObject } from '../tools/records';
import { format } from '../tools/text';
import { KXWaitTool } from '../tools/waits';
import { label, labelArea, newLine } from '../ui/items';
import { addPanelSection } from '../ui/section';

/** A game that the player can jump to. */
export interface JumpEntry {
  /**
   * An entry without an index or an address is not sent to the game. The index is text, so '0' is
   * a valid one and '' is not.
   */
  index: string;
  /**
   * Stays inside the SDK: `jumpsToSend` does not copy it.
   */
  id?: string;
  url?: string;
  bReceived?: boolean;
  rewards?: unknown[];
  appName?: string;
}

/** What the SDK knows of the channel that it runs in. The channel module fills it; the game is told of it. */
export class KXChannelInfo {
  /** The merged remote configuration as JSON text. */
  copInfo = '{}';
  /** Products by payment id. */
  payInfo: JsonObject = {};
  jumpInfo: JumpEntry[] = [];

  /**
   * Goes out with the base data, not with `toResponseData`. The device and system messages below
   * and `_sdkUserId` are in neither message.
   */
  channelName = 'default';
  appName = '';
  appIdOrPkgName = '';
  gameLanguage = '';
  equipmentModel = '';
  platformVersionMessage = '';
  osVersionMessage = '';
  sdcardPath = '';
  packageVersion = '';
  kxsdkVersion = '';
  copChannelId = '';
  cdkChannelId = '';
  cardType = 0;
  findMinigamesImageUrl = '';
  referenceBannerHeight: number = KXConst.DEFAULT_REFERANCE_BANNER_HEIGHT;

  uuid = '';
  channelUserId = '';
  /** The SDK's own id of the player. */
  _sdkUserId = '';
  isNewUser = true;
  loginDays = 0;

  isThirdExit = false;
  isAbout = false;
  isMoreGame = false;
  isKXMoreGame = false;
  isPayEnabled = false;
  isShareEnabled = false;
  isUseSdkRank = false;
  isShowUrlAdIcon = false;
  is4399Watermark = false;
  isJumpLeisureEnabled = false;
  isSupportRecordShare = false;
  isSupportClipboardData = false;
  isSupportInstallShortcut = false;
  isSupportFindMinigames = false;
  isSupportRecommendationBtn = false;
  isSupportJumpList = false;
  isSupportPasterAdv = false;
  isSupportChannelMoreGameBox = false;
  isSupportChannelBlockAd = false;
  isSupportSubscribe = false;
  isSupportGridAd = false;
  isSupportVideoRank = false;
  isSupportFavoriteGuide = false;
  isSupportFollowOfficialAccount = false;
  isSupportContentSecurityCheck = false;
  /**
   * Starts open, unlike the other support flags, so the vibration setting can close it without any
   * module having set it.
   */
  isSupportVibrate = true;
  isSupportOpenUrl = false;
  isSupportJumpInfoVideoType = false;
  isSupportUserCloudStorage = false;

  private readonly waits = new KXWaitTool();

  constructor(private readonly sdk: Pick<Sdk, 'bus' | 'log' | 'config'>) {
    // The items are built by a callback when the panel asks for them, so they show the values of
    // that moment and not those at construction.
    addPanelSection(sdk.bus, KXConst.PRIORITY_NONE, () => this.panelItems());
  }

  /** Nothing holds the information back any more. */
  isReady() {
    return this.waits.ok();
  }

  getPreparationFlags() {
    // The hub logs these names when the wait runs out, to show who held the information back.
    return this.waits.getConditionMap();
  }

  addPreparationFlag(name: string) {
    // Pair it with `removePreparationFlag` under the same name, on failure paths too. A flag that
    // stays makes the hub wait for the full `i_channel_info_timeout` before it answers the game.
    this.waits.addCondition(name);
  }

  removePreparationFlag(name: string) {
    this.waits.removeCondition(name);
  }

  /** What the game may know before everything is ready. */
  toBaseChannelInfoData() {
    const { config } = this.sdk;
    const ageLevelInfo = config.text('s_sdk_age_level_info');
    // The switches differ in what a missing or odd setting does: the licence and the start by
    // touch need exactly 1, while the age level shows for anything but 0. The licence text marks
    // its line breaks with a slash and an n, which become real ones here. `ageLevelInfo` is left
    // out altogether when its setting is empty, so the game may find no such field.
    return {
      gameName: config.text('s_game_name'),
      gameLanguage: this.gameLanguage,
      channelName: this.channelName,
      appName: this.appName,
      isShowLicenceInfo: config.number('i_sdk_licence_info_mode') === 1,
      licenceInfo: config.text('s_sdk_licence_info').replaceAll('/n', '\n'),
      isShowAgeLevelInfo: config.number('i_sdk_age_level_info_mode') !== 0,
      isStartGameByTouch: config.number('i_sdk_start_game_by_touch') === 1,
      ...(ageLevelInfo && { ageLevelInfo }),
    };
  }

  toResponseData() {
    // Must come before the object is built, since it changes fields that are copied below.
    this.applySettings();
    // The names are what the game reads, so renaming one here breaks the game. `appName` goes out
    // in lower case here, but unchanged in the base data.
    return {
      copInfo: this.copInfo,
      cardType: this.cardType,
      isThirdExit: this.isThirdExit,
      isAbout: this.isAbout,
      payInfo: this.payInfo,
      isMoreGame: this.isMoreGame,
      isKXMoreGame: this.isKXMoreGame,
      uuid: this.uuid,
      sdcardPath: this.sdcardPath,
      packageVersion: this.packageVersion,
      copChannelId: this.copChannelId,
      kxsdkVersion: this.kxsdkVersion,
      isShowUrlAdIcon: this.isShowUrlAdIcon,
      cdkChannelId: this.cdkChannelId,
      isPayEnabled: this.isPayEnabled,
      isShareEnabled: this.isShareEnabled,
      isUseSdkRank: this.isUseSdkRank,
      isSupportRecordShare: this.isSupportRecordShare,
      isSupportInstallShortcut: this.isSupportInstallShortcut,
      isSupportClipboardData: this.isSupportClipboardData,
      isSupportFindMinigames: this.isSupportFindMinigames,
      findMinigamesImageUrl: this.findMinigamesImageUrl,
      isSupportRecommendationBtn: this.isSupportRecommendationBtn,
      isSupportJumpList: this.isSupportJumpList,
      is4399Watermark: this.is4399Watermark,
      appName: this.appName.toLowerCase(),
      jumpInfo: this.jumpsToSend(),
      channelUserId: this.channelUserId,
      referenceBannerHeight: this.referenceBannerHeight,
      isNewUser: this.isNewUser,
      loginDays: this.loginDays,
      isSupportPasterAdv: this.isSupportPasterAdv,
      gameLanguage: this.gameLanguage,
      isSupportChannelMoreGameBox: this.isSupportChannelMoreGameBox,
      isSupportChannelBlockAd: this.isSupportChannelBlockAd,
      isSupportSubscribe: this.isSupportSubscribe,
      isSupportGridAd: this.isSupportGridAd,
      isSupportVideoRank: this.isSupportVideoRank,
      isSupportFavoriteGuide: this.isSupportFavoriteGuide,
      isSupportFollowOfficialAccount: this.isSupportFollowOfficialAccount,
      customerServiceInfo: this.sdk.config.get('t_customer_service_info'),
      appIdOrPkgName: this.appIdOrPkgName,
      isSupportContentSecurityCheck: this.isSupportContentSecurityCheck,
      isJumpLeisureEnabled: this.isJumpLeisureEnabled,
      isSupportVibrate: this.isSupportVibrate,
      isSupportOpenUrl: this.isSupportOpenUrl,
      isSupportJumpInfoVideoType: this.isSupportJumpInfoVideoType,
      isSupportUserCloudStorage: this.isSupportUserCloudStorage,
    };
  }

  /** What a setting has once closed stays closed, also when a later configuration opens the setting. */
  private applySettings() {
    const { config } = this.sdk;
    const height = config.get('i_sdk_adv_reference_banner_height');
    // A height given as text, such as '120', is ignored and the earlier height stays. The number 0
    // is accepted.
    if (typeof height === 'number') this.referenceBannerHeight = height;

    // With `&&=` a setting can close a flag but not open it: a false flag stays false and its
    // setting is not even read. For example, a true flag with the setting 0 becomes false, and a
    // later 1 leaves it false.
    this.isJumpLeisureEnabled &&= config.number('i_sdk_moreWonderful_mode') !== 0;
    this.isSupportInstallShortcut &&= config.number('i_sdk_installShortcut_mode') !== 0;
    this.isSupportRecommendationBtn &&= config.number('i_sdk_moregame_mode') !== 0;
    this.isSupportJumpList &&= config.number('i_sdk_jumplist_mode') !== 0;
    this.isSupportVibrate &&= config.number('i_sdk_phone_vibrate') !== 0;
    this.isSupportOpenUrl &&= config.number('i_sdk_support_open_url') !== 0;
    this.isSupportRecordShare &&= config.number('i_sdk_support_record_share') !== 0;
  }

  private jumpsToSend() {
    // `flatMap` lets a bad entry vanish by returning an empty list, so one faulty entry does not
    // cost the game the others.
    return this.jumpInfo.flatMap((entry) => {
      if (!entry.index || !entry.url) {
        this.sdk.log.warn('KXChannelInfo.toResponseData jump data error!', entry);
        return [];
      }
      // The defaults fill in fields that are undefined, so the game finds all five; a null would
      // pass through.
      const { index, url, rewards = [], bReceived = false, appName = '' } = entry;
      return [{ index, url, rewards, bReceived, appName }];
    });
  }

  private panelItems() {
    // Goes through `toResponseData`, so opening the panel applies the settings as well. The lines
    // are sorted by name, and a value is masked before it becomes text, giving lines such as
    // `[loginDays] = [3]`.
    const lines = Object.entries(this.toResponseData())
      .sort(([one], [other]) => (one < other ? -1 : 1))
      .map(([name, value]) => format('[%s] = [%s]\n', name, JSON.stringify(maskSetting(name, value))));
    return [newLine, label('渠道信息:'), newLine, labelArea(lines.join('')), newLine];
  }
}
