import { MiniGame, type PlatformCalls } from './MiniGame';

interface HuaweiCalls extends PlatformCalls {
  getSystemInfoSync?(): { statusBarHeight: number };
}

export class HuaweiGame extends MiniGame<HuaweiCalls> {
  /** The platform has no button there, only the phone's status bar. */
  override menuButton() {
    const height = this.calls.getSystemInfoSync?.().statusBarHeight;
    return height === undefined ? undefined : { top: height, bottom: height };
  }
}
