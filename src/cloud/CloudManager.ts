import { AudioManager } from '../common/AudioManager';
import { downloads } from '../common/downloads';
import { gameClock } from '../common/gameClock';
import { KXInterface } from '../common/KXInterface';
import { LocalStorgeManager } from '../common/LocalStorgeManager';
import { Component, director, events, type Node, PAGE_HIDDEN, PAGE_SHOWN, system } from '../engine';
import { SaveMgr } from './SaveMgr';

const SECONDS_BETWEEN_COPIES = 5;

/** Seconds for which files may fail to come before the player is told. */
const DOWNLOAD_LIMIT = 6;

/** The last millisecond that a date can hold. */
const LAST_DATE = 8.64e15;

/**
 * The game clock, and when progress goes to the cloud. The clock takes the server's time and counts on from there
 * while the game runs; until the server has answered, nothing can be touched.
 */
export class CloudManager extends Component {
  static Instance: CloudManager;
  /** The player's id with the platform, if the platform has told it. */
  static uuid?: string;

  /** Off: the game clock is the device clock. */
  syncCloudTime = true;
  /** Covers the screen while the server's time is awaited. */
  block!: Node;
  /** Offers to ask the host again. */
  reconnectBox!: Node;

  /** Seconds without an answer after which the reconnect box opens. */
  connectLimit = 6;
  /** The server's time at the last answer, in milliseconds. */
  systemTime?: number;
  /** Milliseconds that the game has run since. */
  offsetTime = 0;
  /** Seconds for which an answer has been missing. */
  syncTime = 0;
  /** Seconds for which files that the player waits for have been failing. */
  private downloadTime = 0;
  /** The clock stands still. */
  _isSyncingTime = false;
  /** The cloud copy has been restored, or there is none to wait for. */
  _isgetCloudData = false;
  _canUseCloud = false;

  get IsSyncingTime() {
    return this._isSyncingTime;
  }

  onLoad() {
    CloudManager.Instance = this;
    gameClock.getDate = () => this.getDate();
    director.keep(this.node);
    this.listen(PAGE_SHOWN, () => {
      console.debug('===========================>从后台返回');
      this.synchronise(true);
    });
    this.listen(PAGE_HIDDEN, () => {
      console.debug('===========================>进入后台');
      this.keepCopy();
      this._isSyncingTime = true;
    });
    this.listen('onGot_serverTime', this.onServerTime);
    LocalStorgeManager.Instance.SaveInt('GetPageStartTime', system.now());
    SaveMgr.Instance.Init();
    this.schedule(this.keepCopy, SECONDS_BETWEEN_COPIES);
    this.synchronise(false);
  }

  update(seconds: number) {
    const isAnswered = !this._isSyncingTime && this._isgetCloudData;
    if (isAnswered) this.offsetTime += seconds * 1000;
    else this.syncTime += seconds;
    this.downloadTime = downloads.areFailing ? this.downloadTime + seconds : 0;
    this.reconnectBox.active =
      (!isAnswered && this.syncTime >= this.connectLimit) || this.downloadTime >= DOWNLOAD_LIMIT;
  }

  getDate() {
    if (!this.syncCloudTime || this.systemTime === undefined) return new Date(system.now());
    return new Date(this.systemTime + this.offsetTime);
  }

  /** Sends the cloud copy now if the host takes one, but never before its own copy has been restored. */
  SaveData() {
    if (this._canUseCloud && this._isgetCloudData) SaveMgr.Instance.SaveData();
  }

  /** The host has told whether it has cloud storage. */
  SetCanCloud(canUse: boolean) {
    console.debug('SetCanUse', canUse);
    this._canUseCloud = canUse;
    if (canUse) {
      KXInterface.getUserCloudStorage();
      return;
    }
    this._isgetCloudData = true;
    this.reconnectBox.active = false;
    this.connectLimit = 3;
  }

  onClick_reconnectBtn() {
    AudioManager.Instance.playSound('button');
    this.downloadTime = 0;
    this.reconnectBox.active = false;
    this.synchronise(true);
    if (!this._isgetCloudData && this._canUseCloud) KXInterface.getUserCloudStorage();
  }

  /** Also when the page is hidden: it may not come back, and the next start takes its progress from the copy. */
  private keepCopy() {
    if (!this._isSyncingTime) this.SaveData();
  }

  private synchronise(isForced: boolean) {
    console.debug('[CloudMgr]开始同步系统时间');
    if (this._isSyncingTime && !isForced) return;
    if (!this.syncCloudTime) return this.onServerTime(system.now());
    this._isSyncingTime = true;
    this.syncTime = 0;
    this.node.toTop();
    this.block.active = true;
    KXInterface.SendMsgToSdk(JSON.stringify({ cmd: '/c/checkTimeChange', data: {} }));
  }

  private onServerTime(time: unknown) {
    // Anything else is no answer: the game goes on waiting and offers to ask again.
    if (!(typeof time === 'number' && time > 0 && time <= LAST_DATE)) return;
    console.debug('[CloudMgr]同步系统时间成功', time);
    this.systemTime = time;
    this.offsetTime = 0;
    this._isSyncingTime = false;
    this.block.active = false;
    // An open reconnect box stays while the cloud copy is still missing.
    if (this._isgetCloudData || !this.reconnectBox.active) {
      this.syncTime = 0;
      this.reconnectBox.active = false;
    }
    events.emit('onSync_time');
  }
}
