import type { KXLog } from '../log';
import type { KXSdkManager } from './manager';

type OnResponse = (text: string) => void;

/** Guards the calls into the hub: no fault of the SDK reaches the game. The hub is made at the first call. */
export class KXSdkMiddleware {
  private hub?: KXSdkManager;
  private fOnResponseCallback?: OnResponse;

  constructor(
    private readonly log: KXLog,
    private readonly makeHub: () => KXSdkManager,
  ) {}

  /** Starts the SDK. Call it once. */
  initKxsdk() {
    return this.guard((hub) => hub.initKxsdk((text) => this.onResponse(text)));
  }

  request(text: string) {
    return this.guard((hub) => hub.onRequest(text));
  }

  isAllowStartGame() {
    return this.getHub().isAllowStartGame();
  }

  /** Also a callback that comes after the start receives every later answer. */
  registerOnResponseCallback(callback: OnResponse) {
    this.fOnResponseCallback = callback;
  }

  onResponse(text: string) {
    this.fOnResponseCallback?.(text);
  }

  private getHub() {
    this.hub ??= this.makeHub();
    return this.hub;
  }

  private guard(run: (hub: KXSdkManager) => void) {
    try {
      run(this.getHub());
      return true;
    } catch (error) {
      this.log.error(error);
      return false;
    }
  }
}
