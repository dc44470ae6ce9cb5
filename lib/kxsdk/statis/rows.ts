/*
 * Builds rows whose values have fixed positions and passes them to the queue it extends. Most go
 * through `_report`; the close of an advert and online time skip the queue. Shares, clicks and
 * similar events usually take a detour: they go out on the bus as commands and come back as rows
 * through the module for the game's commands. For these the service address decides at each call
 * between an earlier and a current form.
 */
import { KXConst } from '../const';
import { clampf, wholeNumberOf } from '../tools/numbers';
import { format, formatDate, textOf } from '../tools/text';
import { KXStatisQueue } from './queue';
import { KXStatisTallies } from './tallies';
import { userActionRow } from './userActions';

/** The host of the service's earlier version, which wants common events in another form. */
const EARLIER_SERVICE = 'megadatav6.example.com';

const TITLE_LENGTH = 6;

/** What statistics tell of an advert. */
export interface AdvertReport {
  advId: string;
  advGroupId: string;
  advType: string;
  showAdvType: string;
  tag: unknown;
  /**
   * `reportAdvBranchRequest` writes this and the next field, `reportAdvSuccess` the title. Later
   * reports read them back, so the same object has to accompany an advert from its request to its
   * close.
   */
  statisChannelName: string;
  statisSdkAdvId: string;
  statisNativeAdTitle: string;
}

/** Everything that can be reported, each as the row that the service expects. */
export class KXStatisRows extends KXStatisQueue {
  protected readonly tallies = new KXStatisTallies();
  protected gameStartTimeFormattedStr = '';
  /**
   * Has to be set before the start row goes out; a preparation flag can hold that row back until
   * then.
   */
  private gameStartSourceMsg = '';
  private pointEventCategoryId_2_enabled?: Set<string>;

  /** A channel module tells here how the game was opened. */
  setGameStartSourceMsg(text: string) {
    this.gameStartSourceMsg = text;
  }

  reportGameStart() {
    const { channelInfo, config } = this.sdk;
    // Position alone tells these values apart, so an unknown one leaves an empty text instead of
    // being left out. `_report` turns the values into text within the same array, so a report has
    // to pass an array of its own.
    this._report(this.typeId(KXConst.STATIS_TYPE_BASE_INFO), [
      this.gameStartTimeFormattedStr,
      this.channelInfoUuid,
      '',
      '',
      '',
      config.text('s_game_name'),
      config.text('s_sdk_cop_game_id'),
      channelInfo.appName,
      config.text('s_sdk_cop_channel_id'),
      this.copVersion(),
      channelInfo.osVersionMessage,
      'gameStart',
      '',
      this.sdkVersion(),
      channelInfo.equipmentModel,
      this.gameStartSourceMsg,
      channelInfo.platformVersionMessage,
    ]);
  }

  /**
   * Price and payment type stay empty here, whereas a result without an amount says "0.00".
   */
  reportPayRequest() {
    this.reportPayResult('', '', 'requestPay');
  }

  reportPaySuccess(payType: string, fen = 0) {
    this.reportPayResult(payType, yuan(fen), 'success');
  }

  reportPayCancel(payType: string, fen = 0) {
    this.reportPayResult(payType, yuan(fen), 'cancel');
  }

  reportPayFail(payType: string, fen = 0) {
    this.reportPayResult(payType, yuan(fen), 'failed');
  }

  reportPayResult(payType: string, price: string, result: string) {
    this._report(this.typeId(KXConst.STATIS_TYPE_PAY_INFO), [
      ...this.head(),
      this.sdk.channelInfo.channelName,
      payType,
      price,
      result,
      this.copVersion(),
      this.sdkVersion(),
    ]);
  }

  reportAdvTotalRequest(item: AdvertReport) {
    this.reportAdvInfo(item, 'totalAdvRequest', { hasChannel: false });
  }

  reportAdvBranchRequest(item: AdvertReport, channel: string, sdkAdvId: string) {
    item.statisChannelName = channel;
    item.statisSdkAdvId = sdkAdvId;
    // The explicit empty title keeps out one that the item still holds from an earlier success.
    this.reportAdvInfo(item, 'branchAdvRequest', { title: '' });
  }

  reportAdvSuccess(item: AdvertReport, nativeTitle: string) {
    item.statisNativeAdTitle = nativeTitle;
    this.reportAdvInfo(item, 'success');
  }

  reportAdvClicked(item: AdvertReport) {
    this.reportAdvInfo(item, 'clicked');
  }

  reportAdvPlayStart(item: AdvertReport) {
    this.reportAdvInfo(item, 'playStart');
  }

  reportAdvPlayCompletion(item: AdvertReport) {
    this.reportAdvInfo(item, 'playCompletion');
  }

  reportAdvLoadAdvRequest(item: AdvertReport) {
    this.reportAdvInfo(item, 'loadAdvRequest');
  }

  reportAdvLoadAdvSuccess(item: AdvertReport) {
    this.reportAdvInfo(item, 'loadAdvSuccess');
  }

  reportAdvLoadAdvFailed(item: AdvertReport, error: string) {
    this.reportAdvInfo(item, 'loadAdvFailed', { error });
  }

  reportAdvFail(item: AdvertReport, error: string) {
    this.reportAdvInfo(item, 'failed', { error });
  }

  /**
   * Goes past the queue, so the row is lost if the request fails, isn't checked against the closed
   * types, and keeps values such as `tag` as they are instead of as text.
   */
  reportAdvClose(item: AdvertReport, extra: string) {
    this.reportAdvInfo(item, 'hide', { extra });
  }

  /** Before a channel is asked for the advert (`hasChannel` false), only what the game wants is known. */
  private reportAdvInfo(
    item: AdvertReport,
    result: string,
    { error = '', extra = '', title = item.statisNativeAdTitle, hasChannel = true } = {},
  ) {
    const type = this.typeId(KXConst.STATIS_TYPE_ADV_INFO);
    const row = [
      ...this.head(),
      hasChannel ? item.statisChannelName : '',
      hasChannel ? item.showAdvType : item.advType,
      result,
      error,
      this.copVersion(),
      this.sdkVersion(),
      item.advGroupId,
      item.advId,
      item.tag,
      hasChannel ? textOf(title).slice(0, TITLE_LENGTH) : '',
      hasChannel ? item.statisSdkAdvId : '',
      extra,
    ];
    // The page is often closed right after an advert.
    if (result === 'hide') this.uploadToServerRightNow(type, row);
    else this._report(type, row);
  }

  /** The service knows its own reply. */
  reportCopSuccess(_reply: string) {
    this.reportCopResult('success', '');
  }

  reportCopFail(error: string) {
    this.reportCopResult('filed', error);
  }

  reportCopResult(result: string, error: string) {
    this._report(this.typeId(KXConst.STATIS_TYPE_COP_REQUEST), [
      ...this.head(),
      'coprequest',
      result,
      this.copVersion(),
      this.sdkVersion(),
      error,
      '',
    ]);
  }

  reportUserEvent(values: readonly unknown[]) {
    const { channelName } = this.sdk.channelInfo;
    const row = [...this.head(), ...values, this.copVersion(), this.sdkVersion(), channelName];
    this._report(this.typeId(KXConst.STATIS_TYPE_USER_EVENT), row);
  }

  /** Reports a row of the game: its values without their kind. After those of a level's end comes its duration. */
  reportUserActionEvent(values: readonly unknown[], typeid: string) {
    // "7-12" gives "12"; an id without a hyphen stays whole, since -1 + 1 is 0.
    const type = typeid.slice(typeid.lastIndexOf('-') + 1);
    // Counted before `_report`, so the tallies include rows that it then drops.
    this.tallies.countUserAction(type, values);
    const header = [...this.head(), this.copVersion(), this.sdkVersion(), this.sdk.channelInfo.copChannelId];
    this._report(typeid, userActionRow(type, header, values));
  }

  reportOnlineTime(seconds: number) {
    this.uploadToServerRightNow(this.typeId(KXConst.STATIS_TYPE_ONLINE_TIME), [
      ...this.head(),
      this.gameStartTimeFormattedStr,
      String(seconds),
      this.copVersion(),
      this.sdkVersion(),
    ]);
  }

  reportPointEvent(event: unknown, parameter: unknown) {
    // An event id of 70000 becomes 65535 and so falls into category 65.
    const eventId = clampf(wholeNumberOf(event), 0, 65535);
    const parameterId = clampf(wholeNumberOf(parameter), 0, 65535);
    const { config, channelInfo } = this.sdk;
    // Kept until `forgetPointEventCategories` clears it; a changed setting has no effect before
    // that.
    this.pointEventCategoryId_2_enabled ??= new Set(
      config.text('s_sdk_megadata_point_event_open_category_ids').split(';'),
    );
    // The thousands of the id are its category: 12345 belongs to "12", 999 to "0". It is compared
    // as text because the setting was split into texts.
    if (!this.pointEventCategoryId_2_enabled.has(String(Math.floor(eventId / 1000)))) return;
    this._report(this.typeId(KXConst.STATIS_TYPE_POINT_EVENT), [
      shortUserId(channelInfo._sdkUserId),
      config.text('s_sdk_cop_channel_id'),
      String(eventId),
      String(parameterId),
    ]);
    this.tallies.countPointEvent(eventId, parameterId);
  }

  /** Reads the open categories anew at the next point event. */
  protected forgetPointEventCategories() {
    this.pointEventCategoryId_2_enabled = undefined;
  }

  /** Reports a jump to another game, if that game is one of those that are counted. */
  reportJumpGame(values: readonly [unknown, unknown, unknown, unknown], targetIconId: string) {
    const { config, log } = this.sdk;
    const games = config.text('s_sdk_jump_game_statis_game_indexes').split(';');
    // The part before the first underscore names the game: "12_3" is looked up as "12". The row
    // keeps the whole icon id.
    if (games.includes(targetIconId.split('_')[0]!))
      this._report(config.text('s_sdk_megadata_server_jump_game_type_id'), [...values, targetIconId]);
    else log.log('KXStatisManager.reportJumpGame not counted', targetIconId);
  }

  /**
   * The three share outcomes have one id and differ in the first value: 1 for success, 0 for
   * failure, 2 for `appShare`. The earlier form spells them out, as in "openShare_success_0".
   */
  reportShareSuccess(x: unknown = 0) {
    this.reportCommonEvent('open_share', '100', ['openShare', 'success', x], [1, x]);
  }

  reportShareFail(x: unknown = 0) {
    this.reportCommonEvent('open_share', '100', ['openShare', 'fail', x], [0, x]);
  }

  reportAppShare(x: unknown = 0) {
    this.reportCommonEvent('open_share', '100', ['openShare', 'appShare', x], [2, x]);
  }

  reportShareClick(x: unknown = '') {
    this.reportCommonEvent('click_share', '101', ['clickShare', x], [x, '']);
  }

  reportAddSubcrible(x: unknown = '') {
    this.reportCommonEvent('add_subscrible', '102', ['addSubscrible', x], [x, '']);
  }

  reportSubcribleClick(x: unknown = '') {
    this.reportCommonEvent('click_subscrible', '103', ['clickSubscrible', x], [x, '']);
  }

  reportClickMoreGameIcon(kind: string, x: unknown = '') {
    const [key, id] = {
      single: ['click_more_game_icon_single', '104'],
      reward: ['click_more_game_icon_reward', '105'],
    }[kind] ?? ['click_more_game_icon_list', '106'];
    this.reportClick(key!, id!, x);
  }

  reportClickMoreGameButtonToChannelSystem() {
    this.reportClick('click_more_game_channel_system_button', '108', '');
  }

  /**
   * Without a code the earlier form ends in an empty part, "openCdk_", while the current one
   * carries 0.
   */
  reportOpenCdk(code?: unknown) {
    this.reportCommonEvent('open_cdk', '107', ['openCdk', code ?? ''], [code ?? 0, '']);
  }

  /**
   * Has no earlier form: it is posted as a common event whichever service is set.
   */
  reportToufang(a: unknown, b: unknown) {
    this.postCommonEvent(this.commonEventId('weixin_toufang', '200'), a, b);
  }

  private reportClick(key: string, defaultId: string, x: unknown) {
    const id = this.commonEventId(key, defaultId);
    // As a point event the click has to pass the category check: id "104" is in category "0" and
    // is dropped unless that one is open.
    if (this.isEarlierService()) this.reportPointEvent(id, x);
    else this.postCommonEvent(id, x, '');
  }

  private reportCommonEvent(key: string, defaultId: string, earlierForm: unknown[], [a, b]: [unknown, unknown]) {
    if (this.isEarlierService())
      this.sdk.bus.dispatch(KXConst.CMD_MEGADATA_SERVER, ['commonEvent', earlierForm.map(textOf).join('_')]);
    else this.postCommonEvent(this.commonEventId(key, defaultId), a, b);
  }

  /** Goes the way of the game's own events. */
  private postCommonEvent(id: string, a: unknown, b: unknown) {
    // `onCmdPostMegadata` picks this up: it answers the game, tells the channel `[id, a, b]` and
    // reports these three values. Without that listener the event would reach no row.
    this.sdk.bus.dispatch(KXConst.CMD_POST_MEGADATA, [KXConst.STATIS_USER_ACTION_EVENT_COMMON_EVENT, id, a, b]);
  }

  private commonEventId(key: string, defaultId: string) {
    // With `||` an entry that is empty or 0 also falls back to the default, not just a missing
    // one.
    return textOf(this.sdk.config.table('t_sdk_common_event_ids')[key] || defaultId);
  }

  private isEarlierService() {
    return this.sdk.config.text('s_sdk_megadata_url').includes(EARLIER_SERVICE);
  }

  /** What most rows begin with. */
  private head() {
    return [this.now(), this.channelInfoUuid, ''];
  }

  protected now() {
    // `world.now()` goes straight into `Date`, so it counts milliseconds, unlike the seconds of
    // `sdk.time()`.
    return formatDate(new Date(this.sdk.world.now()), 'yyyy-MM-dd HH:mm:ss');
  }

  private copVersion() {
    return this.sdk.config.text('s_sdk_cop_version');
  }

  private sdkVersion() {
    return this.sdk.config.text('s_sdk_version');
  }
}

/**
 * 1234 gives "12.34".
 */
const yuan = (fen: number) => format('%.2f', fen / 100);

/** Point events name the user by the random part of his id alone. */
function shortUserId(id: string) {
  // The id has to be digits, the random part and digits, joined by underscores. A middle part of
  // 22 characters loses its first two and leaves 20; with another length or shape the whole id is
  // used.
  const middle = /^\d+_(.*)_\d+$/.exec(id)?.[1];
  return middle?.length === 22 ? middle.slice(2) : id;
}
