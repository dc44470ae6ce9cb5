import { audio, Component, director, touches } from '../engine';
// biome-ignore lint/style/noRestrictedImports: a video can set one of the player's one-time flags.
import { DataManager } from '../game/DataMgr/DataManager';
import { gameSdk } from '../host/gameSdk';
import { type KuaishouVideo, kuaishou, miniGame } from '../host/miniGames';
import { Tools } from '../tools/Tools';
import { AudioManager } from './AudioManager';
import { BIManager } from './BIManager';
import { copConfig } from './CopConfig';
import { KXInterface, userData } from './KXInterface';
import type { NativeAdvert } from './NativeAdvertPage';
import type { NativebannerPage } from './NativebannerPage';
import type { NativeInterPage } from './NativeInterPage';
import { PlatForms, PlatformTool } from './PlatformTool';

type Callback = () => void;

/** Waits for the result of a video. */
interface Waiting {
  seen: Callback;
  failed: Callback;
}

const BANNER_PLACE = { x: 0, y: 0, width: 1, height: 0.2 };

/** Asks for adverts, in the way of the platform. Lives in the launch scene's services. */
export class AdsManager extends Component {
  static Instance?: AdsManager;

  /** The platforms' ids for the game's videos. */
  oppoAd = '';
  vivoAd = '';
  huaweiAd = '';
  ksAd = '';
  nativebanner?: NativebannerPage;
  nativeInter?: NativeInterPage;
  /** Every video is granted at once. */
  TestAd = false;
  /** A banner is wanted at the moment. */
  isShowBanner = false;

  /** Who waits for videos, by placement, in the order in which they were asked for. Nobody, where one has ended. */
  private readonly videos = new Map<string, Waiting | undefined>();
  private videoAd?: KuaishouVideo;
  private ClickRewardPoint = true;
  private videoSign = '';
  private bannerId?: string;
  private interID?: string;

  /** The placement of the last video. */
  get VideoId() {
    return this.videoSign;
  }

  onLoad() {
    AdsManager.Instance = this;
    director.keep(this.node);
  }

  start() {
    console.debug('初始化广告');
    if (PlatformTool.isOppo || PlatformTool.isVivo || PlatformTool.isHuawei) gameSdk()?.init();
    if (!PlatformTool.isKs) return;
    this.videoAd = kuaishou()?.createVideo(this.ksAd);
    this.videoAd?.onClose((result) => this.endVideo(!result || result.isEnded));
  }

  // Rewarded videos

  /** Plays a video and calls one of the callbacks: for the reward, or when there is none. */
  playAd(placement = 'video', onSeen?: Callback, onFailed?: Callback, onNotReady?: Callback) {
    console.debug('开始观看视频', placement);
    // Another finger may still be on the button that takes the reward without a video.
    touches.cancel();
    this.reportRequest(placement);
    this.videoSign = placement;
    let isPaid = false;
    const seen = () => {
      // Should the platform answer twice.
      if (isPaid) return;
      isPaid = true;
      console.debug('观看视频完毕');
      if (PlatformTool.isVivo) audio.resumeMusic();
      onSeen?.();
    };
    const failed = () => {
      if (PlatformTool.isVivo) audio.resumeMusic();
      onFailed?.();
    };
    const notReady = () => {
      if (PlatformTool.isVivo) audio.resumeMusic();
      if (!PlatformTool.isByte) miniGame()?.toast('视频未准备好', 2000);
      onNotReady?.();
    };
    if (this.TestAd) {
      seen();
      this.onVideoShow();
      return;
    }
    switch (PlatformTool.Platform) {
      case PlatForms.Wechat:
        this.await(placement, { seen, failed });
        return KXInterface.send('/c/openAdv', { advId: placement, tag: placement, userData });
      case PlatForms.Ks:
        return this.playKuaishouVideo(placement, { seen, failed }, notReady);
      case PlatForms.Byte:
        return playLibraryVideo(null, seen, failed, notReady);
      case PlatForms.Oppo:
        return playLibraryVideo(this.oppoAd, seen, failed, notReady);
      case PlatForms.Huawei:
        return playLibraryVideo(this.huaweiAd, seen, failed, notReady);
      case PlatForms.Vivo:
        audio.pauseMusic();
        return playLibraryVideo(this.vivoAd, seen, failed, notReady);
      default:
        return seen();
    }
  }

  /** The host's video was seen to its end. */
  excuteVideoCb(placement?: unknown) {
    this.endVideo(true, placement);
    // The advert may have taken the device's sound.
    const sounds = AudioManager.Instance;
    sounds.setBgSwitch(sounds.getBgSwitch());
    sounds.setSoundSwitch(sounds.getSoundSwitch());
  }

  /** The host had no video or it was closed. */
  excuteVideoFail(placement?: unknown) {
    if (this.videos.get(this.ended(placement))) Tools.showMessage('播放视频失败');
    this.endVideo(false, placement);
  }

  /** Plays a video for a one-time flag. */
  videoUnlock(key: string, onDone?: Callback, value?: number) {
    this.playAd('', () => {
      DataManager.Instance.setUnlockState(key, value);
      onDone?.();
    });
  }

  // Banners and interstitials, which only a host shows

  showBanner(advertId: string) {
    if (!PlatformTool.isWechat) return;
    this.bannerId = advertId;
    this.isShowBanner = true;
    KXInterface.send('/c/openAdv', { advId: advertId, tag: 'banner', userData, layout: BANNER_PLACE });
  }

  hideBanner() {
    if (!PlatformTool.isWechat) return;
    this.isShowBanner = false;
    if (copConfig.isNativeBanner) this.HideNativeBanner();
    else KXInterface.send('/c/closeAdv', { advId: this.bannerId, userData });
  }

  showInterstitialAD(advertId: string) {
    if (!PlatformTool.isWechat) return;
    this.interID = advertId;
    KXInterface.send('/c/openAdv', { advId: advertId, tag: 'inter', userData });
  }

  GetBannerID() {
    return this.bannerId;
  }

  // Adverts that the host sends as data and the game draws

  /** One that comes after the banner was hidden is dropped. */
  ShowNativeBanner(advert: NativeAdvert) {
    if (this.isShowBanner) this.nativebanner?.ShowBanner(advert);
  }

  HideNativeBanner() {
    this.nativebanner?.hide();
    KXInterface.send('/c/closeNativeAdv', { advId: this.bannerId, nativeType: 'banner', userData });
  }

  ClickNativeAd() {
    KXInterface.send('/c/clickNativeAdv', { advId: this.bannerId, nativeType: 'banner', userData });
  }

  ShowNativeInter(advert: NativeAdvert) {
    this.nativeInter?.ShowInter(advert);
  }

  HideNativeInter() {
    this.nativeInter?.hide();
    KXInterface.send('/c/closeNativeAdv', { advId: this.interID, nativeType: 'Inter', userData });
  }

  ClickNativeInterAd() {
    KXInterface.send('/c/clickNativeAdv', { advId: this.interID, nativeType: 'inter', userData });
  }

  // Rows of statistics

  onVideoShow() {
    BIManager.Instance.BIVideoEvent(this.videoSign);
  }

  onVideoClick() {
    BIManager.Instance.BIVideoEvent(this.videoSign, '2');
  }

  onBannerShow() {
    if (this.bannerId) BIManager.Instance.BIVideoEvent(this.bannerId);
  }

  onInterstitialADShow() {
    if (this.interID) BIManager.Instance.BIVideoEvent(this.interID);
  }

  /** At most once a second, however often a button is pressed. */
  private reportRequest(placement: string) {
    if (!this.ClickRewardPoint) return;
    BIManager.Instance.BIVideoEvent(placement, '2');
    this.ClickRewardPoint = false;
    this.scheduleOnce(() => {
      this.ClickRewardPoint = true;
    }, 1);
  }

  /** A new video takes the place of one for the same placement that still waits for its result. */
  private await(placement: string, waiting: Waiting) {
    this.videos.delete(placement);
    this.videos.set(placement, waiting);
  }

  /** Some hosts don't tell by its placement which video has ended: then it is the last one. */
  private ended(placement: unknown) {
    if (typeof placement === 'string' && this.videos.has(placement)) return placement;
    return [...this.videos].findLast(([, waiting]) => waiting)?.[0] ?? '';
  }

  /** Whoever waits is forgotten before being told, and may ask for the next video. */
  private endVideo(isSeen: boolean, told?: unknown) {
    const placement = this.ended(told);
    const waiting = this.videos.get(placement);
    this.videos.set(placement, undefined);
    if (isSeen) waiting?.seen();
    else waiting?.failed();
  }

  private playKuaishouVideo(placement: string, waiting: Waiting, notReady: Callback) {
    if (!this.videoAd) return notReady();
    this.await(placement, waiting);
    this.videoAd.show({
      success: () => console.debug('激励视频播放成功'),
      fail: (error) => console.warn('激励视频播放失败: ' + JSON.stringify(error)),
    });
  }
}

function playLibraryVideo(unitId: string | null, seen: Callback, failed: Callback, notReady: Callback) {
  const library = gameSdk();
  if (library) library.showVideoAd(seen, failed, notReady, unitId);
  else notReady();
}
