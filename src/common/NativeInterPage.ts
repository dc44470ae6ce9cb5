import type { Sprite } from '../engine';
import { AdsManager } from './AdsManager';
import { type NativeAdvert, NativeAdvertPage } from './NativeAdvertPage';

export class NativeInterPage extends NativeAdvertPage {
  adTex!: Sprite;

  ShowInter(advert: NativeAdvert) {
    this.show(advert, advert.adSource, this.adTex, advert.url);
  }

  ClickBtn() {
    console.debug('NativeInterstitialADClick');
    AdsManager.Instance?.ClickNativeInterAd();
    AdsManager.Instance?.HideNativeInter();
  }

  CloseBtnClick() {
    AdsManager.Instance?.HideNativeInter();
  }
}
