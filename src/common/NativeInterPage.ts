import type { Sprite } from '../engine';
import { AdsManager } from './AdsManager';
import { type NativeAdvert, NativeAdvertPage } from './NativeAdvertPage';

export class NativeInterPage extends NativeAdvertPage {
  adTex!: Sprite;

  ShowInter({ title, adSource, url }: NativeAdvert) {
    this.show(title, adSource, this.adTex, url);
  }

  ClickBtn() {
    AdsManager.Instance?.ClickNativeInterAd();
    AdsManager.Instance?.HideNativeInter();
  }

  CloseBtnClick() {
    AdsManager.Instance?.HideNativeInter();
  }
}
