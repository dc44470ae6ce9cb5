import { events, type Sprite } from '../engine';
import { AdsManager } from './AdsManager';
import { type NativeAdvert, NativeAdvertPage } from './NativeAdvertPage';

export class NativebannerPage extends NativeAdvertPage {
  icon!: Sprite;

  ShowBanner({ title, desc, icon }: NativeAdvert) {
    this.show(title, desc, this.icon, icon);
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
