import type { Host } from './Host';
import { leavePage } from './page';

/** What the native app lays into its page. */
interface Activity {
  SendMsgToSdk(text: string): void;
  ReveieveMsg(text: string): void;
}

/** The app around the page. It answers by calling `SDKFun.GetSDKMsg` in the page. */
export class NativeHost implements Host {
  /** The app's own methods, if the page runs inside one. */
  static find() {
    const { GameActivity } = globalThis as { GameActivity?: Activity };
    return typeof GameActivity?.SendMsgToSdk === 'function' ? new NativeHost(GameActivity) : undefined;
  }

  constructor(private readonly activity: Activity) {}

  send(text: string) {
    this.activity.SendMsgToSdk(text);
  }

  hear(text: string) {
    this.activity.ReveieveMsg(text);
  }

  close() {
    leavePage();
  }
}
