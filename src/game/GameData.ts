import { AdsManager } from '../common/AdsManager';
import { copConfig, draws, type ServedConfig } from '../common/CopConfig';
import { secondsSince } from '../common/gameClock';
import { LocalStorgeManager } from '../common/LocalStorgeManager';
import { system } from '../engine';
import { GamePersonData } from './DataMgr/GamePersonData';
import { PageMgr } from './UI/PageMgr';

const idsFrom = (first: number, count: number) => Array.from({ length: count }, (_, index) => String(first + index));

/** The remote configuration, and the draws that it decides: adverts, features and extra pages. */
export class GameData {
  private static instance?: GameData;

  isSupportRecordShare = false;
  readonly copData = copConfig;
  readonly nowVersion = 'v1.0.3';
  isShowbanner = false;
  /** Advert ids by slot; slots count from 1. */
  readonly BannerID = idsFrom(52001, 25);
  readonly InterstitialID = idsFrom(55001, 4);
  /** Waits for the answer to a gift code. */
  cdkconfirmCB?: (answer: unknown) => void;

  static get Instance() {
    this.instance ??= new GameData();
    return this.instance;
  }

  Init(served: ServedConfig) {
    console.debug('InitGameData', served);
    console.debug('StarTest', served.StarTest);
    this.copData.read(served);
    this.copData.isShowVideoBtn &&= this.isSupportRecordShare;
    console.debug('InitEnd', this.copData);
  }

  GetCopConfig() {
    return this.copData;
  }

  SetUUID(userId: string | undefined, channelId: string | undefined) {
    this.copData.UserID = userId;
    this.copData.copChannelId = channelId;
  }

  SetisSupportRecordShare(isSupported: boolean) {
    this.copData.isShowVideoBtn &&= isSupported;
    this.isSupportRecordShare = isSupported;
  }

  GetSupportShare() {
    return this.isSupportRecordShare;
  }

  /** The first banner stays until it is hidden, whatever slot asks next. */
  ShowBanner(slot: number) {
    if (!GamePersonData.Instance.isInitEnd || this.isShowbanner) return;
    if (!draws(this.copData.BannerPoint[slot - 1])) return;
    AdsManager.Instance?.showBanner(this.BannerID[slot - 1]);
    this.isShowbanner = true;
  }

  HideBanner() {
    if (this.isShowbanner) AdsManager.Instance?.hideBanner();
    this.isShowbanner = false;
  }

  ShowInterstitialAD(slot: number) {
    if (!GamePersonData.Instance.isInitEnd) return;
    const last = LocalStorgeManager.Instance.GetInt('InterstitialADTime') ?? 0;
    if (!(secondsSince(last) > this.copData.InterstitialTime)) return;
    if (!draws(this.copData.InterstitialPoint[slot - 1])) return;
    AdsManager.Instance?.showInterstitialAD(this.InterstitialID[slot - 1]);
    LocalStorgeManager.Instance.SaveInt('InterstitialADTime', system.now());
  }

  /** Whether a feature is on this time. */
  GetisShowReward(gate: number) {
    return this.copData.isRewardOn(gate);
  }

  /** Perhaps opens the box with an extra award; tells whether it did. */
  ShowGetPage(awardKind: string, amount: number) {
    if (!draws(this.copData.gxhdPr)) return false;
    PageMgr.Instance.ShowGetBox(awardKind, amount);
    return true;
  }

  SetcdkConfirmCB(callback: (answer: unknown) => void) {
    this.cdkconfirmCB = callback;
  }

  ExcuteconfirmCB(answer: unknown) {
    console.debug('CDKData', answer);
    const callback = this.cdkconfirmCB;
    this.cdkconfirmCB = undefined;
    callback?.(answer);
  }
}
