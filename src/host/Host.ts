/** Whoever hosts the game: the native app around the page, or the page itself. Both sides exchange only texts. */
export interface Host {
  /** Takes a command of the game. If there is an answer, it comes later and on its own, through `receive`. */
  send(text: string): void;
  /** Hears how the game has read each answer. */
  hear?(text: string): void;
  /** Keeps a picture for the player. Tells whether it could. */
  savePicture?(canvas: HTMLCanvasElement): boolean;
  /** Ends the game. */
  close?(): void;
}

/** Where hosts find the game: a native one calls this object from outside the page. */
interface Receiver {
  GetSDKMsg(text: string): void;
}

const page = globalThis as { SDKFun?: Receiver };

/** Makes the game known to its host. */
export function register(receiver: Receiver) {
  page.SDKFun = receiver;
}

/** Hands the game a message of its host. */
export function receive(text: string) {
  page.SDKFun?.GetSDKMsg(text);
}

/** Hands the game a message by its name without "/c/". */
export function tell(name: string, data: Record<string, unknown>) {
  receive(JSON.stringify({ cmd: `/c/${name}`, data }));
}
