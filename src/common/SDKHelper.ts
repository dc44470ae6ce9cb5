/** The way out of the game to whoever hosts it. */
export class SDKHelper {
  /** Set at start; without a host every command is lost. */
  static host?: { send(text: string): void };

  static sendMsgToSdk(text: string) {
    SDKHelper.host?.send(text);
  }
}
