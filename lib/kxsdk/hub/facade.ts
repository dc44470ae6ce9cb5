import type { KXLog } from '../log';
import { KXTimer } from '../tools/timer';
import type { World } from '../world';
import type { KXSdkMiddleware } from './middleware';

type GameCallback = (text: string) => void;

/** What the host page or the game calls: the global `KXSDK`. */
export class KXNativeControllerHtml5 {
  private fOnGameCallback?: GameCallback;
  private mCallback?: GameCallback;

  constructor(
    private readonly world: World,
    private readonly log: KXLog,
    private readonly middleware: KXSdkMiddleware,
  ) {}

  /** Names the callback that takes the answers. `initKxsdk` starts the SDK. */
  init(callback: GameCallback) {
    if (!this.isEnabled(true)) {
      this.log.warn('KXNativeControllerHtml5.init !isEnabled()');
      return;
    }
    this.fOnGameCallback = callback;
    this.forwardAnswers();
  }

  /** Whether the page runs in a runtime that the SDK serves. */
  isEnabled(isVerbose = false) {
    const runtimes = Object.entries(this.world.runtimes);
    if (isVerbose) {
      this.log.log('KXNativeControllerHtml5.isEnabled');
      for (const [name, isHere] of runtimes) this.log.log(name, isHere);
    }
    return runtimes.some(([, isHere]) => isHere);
  }

  initKxsdk() {
    return JSON.stringify({ ret: this.middleware.initKxsdk() });
  }

  /** Takes a command as JSON text of `cmd` and `data`. */
  sendMsgToSdk(text: string) {
    return JSON.stringify({ ret: this.middleware.request(text) });
  }

  sendMsgToGame(text: string) {
    for (const callback of [this.fOnGameCallback, this.mCallback]) if (typeof callback === 'function') callback(text);
  }

  isAllowStartGame() {
    return this.middleware.isAllowStartGame();
  }

  /** Names the callback that takes the answers, and starts the SDK. */
  initSdk(callback: GameCallback) {
    if (typeof callback !== 'function') {
      this.log.error('initSdk error: callback must be a Function');
      return;
    }
    this.mCallback = callback;
    this.forwardAnswers();
    this.middleware.initKxsdk();
  }

  /** Starts the SDK for a host engine, which is told under its callback id of the start and of every answer. */
  InitSdk(callbackId: unknown) {
    this.log.log(`kxsdk-InitSdk:${callbackId}`);
    const tell = (type: string, content: object) => {
      this.SendMsgToGame(JSON.stringify({ callbackId, type, res: JSON.stringify(content) }), 'InitCallback');
    };
    this.middleware.registerOnResponseCallback((response) => tell('response', { response }));
    this.middleware.initKxsdk();
    KXTimer.callLoop({ world: this.world, log: this.log }, 0.1, (timer) => {
      if (!this.isAllowStartGame()) return;
      timer.stop();
      tell('init', { bSuccess: true });
    });
  }

  SendMsgToSdk(text: string) {
    this.log.log('kxsdk-sendMsgToSdk:', text);
    this.middleware.request(text);
  }

  SendMsgToGame(text: string, method: string, object = 'KXSdkHandler') {
    this.log.log('kxsdk-sendMsgToGame:', text);
    if (this.world.hostEngine) this.world.hostEngine.send(object, method, text);
    else this.log.error('kxsdk-sendMsgToGame: no host engine, the message is lost');
  }

  // A host engine may call these; pages have no files.
  ReadFile() {}
  WriteFile() {}
  DeleteFile() {}

  private forwardAnswers() {
    this.middleware.registerOnResponseCallback((text) => this.sendMsgToGame(text));
  }
}
