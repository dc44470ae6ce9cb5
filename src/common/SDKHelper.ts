import { MemoryStore, useSystem } from '../engine';
import type { Host } from '../host/Host';

/** The way out of the game to whoever hosts it. */
export class SDKHelper {
  /** Set at start; without a host every command is lost. */
  static host?: Host;

  static sendMsgToSdk(text: string) {
    SDKHelper.host?.send(text);
  }

  /** Tells the host how its answer was read. */
  static LogMsg(text: string) {
    SDKHelper.host?.hear?.(text);
  }

  /** Ends the game. What is still saved while it goes down is not kept: progress may just have been cleared. */
  static endGame() {
    useSystem({ store: new MemoryStore() });
    SDKHelper.host?.close?.();
  }
}
