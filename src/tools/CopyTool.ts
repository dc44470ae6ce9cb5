import { wechat } from '../host/miniGames';
import { copyText } from '../host/page';
import { Tools } from './Tools';

export class CopyTool {
  /** Puts a text on the clipboard. The callback runs only if it is really there; otherwise the player is told. */
  static async webCopyString(text: string, onDone?: () => void) {
    const platform = wechat();
    if (platform) platform.copyText(text, onDone);
    else if (await copyText(text)) onDone?.();
    else Tools.showMessage('没能复制，请手动记下');
  }
}
