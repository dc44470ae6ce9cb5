import { CloudManager } from './cloud/CloudManager';
import { SaveMgr } from './cloud/SaveMgr';
import { AdsManager } from './common/AdsManager';
import { type HostMessage, isOne, readMessage, unpack } from './common/hostMessage';
import { KXInterface } from './common/KXInterface';
import { LocalStorgeManager } from './common/LocalStorgeManager';
import { SDKHelper } from './common/SDKHelper';
import { isRecord } from './common/StoredRecord';
import { Component, director, events } from './engine';
import { GameData } from './game/GameData';
import { PageMgr } from './game/UI/PageMgr';
import { register } from './host/Host';
import { miniGame } from './host/miniGames';

type Data = HostMessage['data'];

/** Seconds after a video's good end in which nothing can be touched. */
const REWARD_LOCK = 0.5;

/** Answers that change nothing, by command and code. */
const NOTES: Record<string, Record<string, string>> = {
  '/c/setUserCloudStorageResult': { 1: '保存成功' },
  '/c/closeNativeAdvResult': { 1: '关闭原生Banner广告' },
  '/c/recorderGameVideoResult': { 1: '开始录屏', 4: '停止录屏' },
  '/c/savePicToGalleryResult': { 1: '保存图片成功' },
};

/** Hears everything that the host has to say, in every scene. */
export class SDKFun extends Component {
  /** The host asks by itself whether the player wants to leave. */
  haveThirdExit = false;

  private readonly handlers: Record<string, (data: Data) => void> = {
    '/c/copInfoResult': this.onConfig,
    '/c/channelInfoResult': this.onChannel,
    '/c/getUserCloudStorageResult': this.onCloudCopy,
    '/c/setUserCloudStorageResult': this.onCopyKept,
    '/c/checkTimeChangeResult': this.onTime,
    '/c/rewardAdvResult': this.onVideoResult,
    '/c/openNativeAdvResult': this.onNativeAdvert,
    '/c/installShortcutResult': this.onShortcutInstalled,
    '/c/getShortcutStateResult': ({ state }) => events.emit('onHideDeskBtn', isOne(state)),
    '/c/useCdkey': (data) => GameData.Instance.ExcuteconfirmCB(data),
    '/c/lifeCycle': this.onLifeCycle,
    '/c/exitGame': ({ code }) => isOne(code) && SDKHelper.endGame(),
  };

  onLoad() {
    director.keep(this.node);
    register(this);
    console.debug('[SDKFun] init sdk');
    KXInterface.send('/c/setVersion');
  }

  /** Called by the host with each message. One that cannot be read changes nothing. */
  GetSDKMsg(text: unknown) {
    console.debug('[SDKFun]此处为sdk返回消息:', text);
    if (typeof text !== 'string') return;
    const message = readMessage(text);
    SDKHelper.LogMsg(message?.text ?? unpack(text));
    if (!message) return;
    const { cmd, data } = message;
    if (Object.hasOwn(this.handlers, cmd)) this.handlers[cmd].call(this, data);
    const note = NOTES[cmd]?.[toText(data.code) ?? ''];
    if (note) console.debug(note);
  }

  /** The host may call it to try the way into the game. */
  TestFun(value: unknown) {
    console.log('[SDKFun] test', value);
  }

  private onConfig({ copInfo }: Data) {
    if (!isRecord(copInfo)) return;
    GameData.Instance.Init(copInfo);
    const { ADTest } = copInfo;
    if (AdsManager.Instance) AdsManager.Instance.TestAd = !!ADTest && Number(ADTest) === 0;
    if (GameData.Instance.GetCopConfig().isShowGiftShare) events.emit('onShareLinkSetUp');
  }

  private onChannel({ uuid, copChannelId, isSupportUserCloudStorage, isSupportRecordShare, isThirdExit }: Data) {
    console.debug('GetUUID', uuid, copChannelId);
    GameData.Instance.SetUUID(toText(uuid), toText(copChannelId));
    this.haveThirdExit ||= !!isThirdExit;
    CloudManager.Instance.SetCanCloud(!!isSupportUserCloudStorage);
    GameData.Instance.SetisSupportRecordShare(!!isSupportRecordShare);
    if (!isSupportUserCloudStorage) events.emit('onLoadScene');
  }

  /** The first copy takes the place of the local progress, unless that is newer; the game then begins. */
  private onCloudCopy({ code, data }: Data) {
    const cloud = CloudManager.Instance;
    if (!isOne(code) || cloud._isgetCloudData) return;
    console.debug('初始化服务器数据');
    // No member: the host has no copy yet, and the local progress stays. An empty one was cleared by the player.
    if (typeof data === 'string') SaveMgr.Instance.CheckInit(data);
    else if (isRecord(data)) SaveMgr.Instance.CheckInit(JSON.stringify(data));
    cloud._isgetCloudData = true;
    cloud.reconnectBox.active = false;
    events.emit('onLoadScene');
  }

  /** Hosts without cloud storage also say so. */
  private onCopyKept({ code }: Data) {
    if (isOne(code) && CloudManager.Instance._canUseCloud) SaveMgr.Instance.noteKept();
  }

  private onTime({ serverTime }: Data) {
    events.emit('onGot_serverTime', serverTime);
  }

  private onVideoResult({ code, type }: Data) {
    if (!isOne(code)) return AdsManager.Instance?.excuteVideoFail(type);
    console.debug('/c/rewardAdvResult 视频奖励成功', type);
    PageMgr.Instance.ShowLockNode(REWARD_LOCK);
    // The game may be closed before the lock ends.
    AdsManager.Instance?.excuteVideoCb(type);
  }

  private onNativeAdvert({ code, nativeData }: Data) {
    if (isOne(code) && isRecord(nativeData)) AdsManager.Instance?.ShowNativeBanner(nativeData);
  }

  private onShortcutInstalled({ code }: Data) {
    if (isOne(code)) LocalStorgeManager.Instance.SaveInt('isHavedeskBtn', 1);
    events.emit('onHideDeskBtn', false);
    miniGame()?.toast(isOne(code) ? '添加成功' : '添加失败', 1000);
  }

  private onLifeCycle({ lifeCycle }: Data) {
    if (lifeCycle !== 'onBackPressed') return;
    if (this.haveThirdExit) KXInterface.ExitGame();
    else PageMgr.Instance.ShowExitPage();
  }
}

const toText = (id: unknown) => (typeof id === 'string' || typeof id === 'number' ? String(id) : undefined);
