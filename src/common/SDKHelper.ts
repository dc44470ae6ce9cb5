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

  /**
   * Ends the game. What it still saves or sends while it goes down is dropped: progress may just have been cleared, and
   * a copy of the empty store must not take the place of the player's in the cloud.
   */
  static endGame() {
    const { host } = SDKHelper;
    SDKHelper.host = undefined;
    useSystem({ store: new MemoryStore() });
    host?.close?.();
  }
}
