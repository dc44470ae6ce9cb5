import { Button, Component } from '../engine';
import { AdsManager } from './AdsManager';
import { copConfig } from './CopConfig';

/** The "查看广告" button on scenes and pages. It is there from the next banner that the game draws until that closes. */
export class OppoADBtn extends Component {
  onLoad() {
    this.listen('onShowNativeBanner', () => this.reveal(copConfig.ShowOppoAD));
    this.listen('onCloseNativeBanner', () => this.reveal(false));
    this.reveal(false);
  }

  onClick_Btn() {
    AdsManager.Instance?.ClickNativeAd();
  }

  private reveal(isShown: boolean) {
    this.node.opacity = isShown ? 255 : 0;
    const button = this.getComponent(Button);
    if (button) button.interactable = isShown;
  }
}
