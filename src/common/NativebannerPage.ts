import { events, type Sprite } from '../engine';
import { AdsManager } from './AdsManager';
import { type NativeAdvert, NativeAdvertPage } from './NativeAdvertPage';

export class NativebannerPage extends NativeAdvertPage {
  icon!: Sprite;

  ShowBanner(advert: NativeAdvert) {
    this.show(advert, advert.desc, this.icon, advert.icon);
    events.emit('onShowNativeBanner');
  }

  ClickBtn() {
    AdsManager.Instance?.ClickNativeAd();
  }

  CloseBtnClick() {
    AdsManager.Instance?.HideNativeBanner();
    events.emit('onCloseNativeBanner');
  }
}
