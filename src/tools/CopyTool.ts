import { wechat } from '../host/miniGames';

export class CopyTool {
  /** Puts a text on the clipboard. The callback runs only if it is really there. */
  static webCopyString(text: string, onDone?: () => void) {
    const platform = wechat();
    if (platform) platform.copyText(text, onDone);
    else navigator.clipboard?.writeText(text).then(onDone, (error) => console.warn('Nothing was copied', error));
  }
}
