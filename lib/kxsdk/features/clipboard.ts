/*
 * Turns the game's requests to read or write the clipboard into `CMD_SDK_` commands on the same
 * bus, for a platform listener to take. The result comes back through a callback and goes to the
 * game with `sdk.response`. Whether the platform has a clipboard is asked when the game sends its
 * version, and `channelInfo` then carries the flag to the game.
 */
import type { KXEvent } from '../bus';
import { KXConst } from '../const';
import { KXModuleBase } from '../hub/modules';
import type { Sdk } from '../sdk';
import { textOf } from '../tools/text';

/** The clipboard of the platform, which the channel module reaches. */
class KXClipboardManager {
  constructor(private readonly sdk: Sdk) {}

  getClipboardData(finishCallback: (text: string | null) => void) {
    // A false `dispatch` means that no listener took the command, so the callback has to be called
    // here; otherwise the game would get no answer.
    if (!this.sdk.bus.dispatch(KXConst.CMD_SDK_GET_CLIPBOARD_DATA, { finishCallback })) finishCallback(null);
  }

  setClipboardData(data: string, finishCallback: (isDone: boolean) => void) {
    if (!this.sdk.bus.dispatch(KXConst.CMD_SDK_SET_CLIPBOARD_DATA, { data, finishCallback })) finishCallback(false);
  }

  isSupport() {
    // The strict comparison turns a missing answer, or one such as 1, into false.
    return this.sdk.bus.dispatchWithReturn(KXConst.CMD_SDK_IS_SUPPORT_CLIPBOARD, {}) === true;
  }
}

/** Lets the game use the clipboard. */
export class KXModuleClipboard extends KXModuleBase {
  readonly className = 'KXModuleClipboard';
  private readonly clipboard = new KXClipboardManager(this.sdk);

  override init() {
    super.init();
    const { bus, channelInfo, log } = this.sdk;
    bus.addListener(KXConst.CMD_SET_CLIPBOARD_DATA, 1, (event) => this.onCmdSetClipboardData(event));
    bus.addListener(KXConst.CMD_GET_CLIPBOARD_DATA, 1, (event) => this.onCmdGetClipboardData(event));
    // Before the hub answers with the channel information.
    bus.addListener(KXConst.CMD_SET_VERSION, 1, () => {
      channelInfo.isSupportClipboardData = this.clipboard.isSupport();
      log.log('KXModuleClipboard isSupportClipboardData', channelInfo.isSupportClipboardData);
    });
  }

  private onCmdSetClipboardData(event: KXEvent) {
    event.stopImmediatePropagation();
    const { clipboardData, userData } = event.data;
    // The platform gets text, while the answer returns the game's own `clipboardData` and
    // `userData`.
    this.clipboard.setClipboardData(textOf(clipboardData), (isDone) => {
      const outcome = isDone ? { code: 1, msg: '保存成功' } : { code: 0, msg: '保存失败' };
      this.sdk.response(KXConst.CMD_SET_CLIPBOARD_DATA_RESULT, { ...outcome, clipboardData, userData });
    });
  }

  private onCmdGetClipboardData(event: KXEvent) {
    event.stopImmediatePropagation();
    const { userData } = event.data;
    this.clipboard.getClipboardData((text) => {
      // Empty text counts as a failure just like null: '' gives code 0 and `clipboardData` null.
      const outcome = text ? { code: 1, msg: '获取成功' } : { code: 0, msg: '获取失败' };
      this.sdk.response(KXConst.CMD_GET_CLIPBOARD_DATA_RESULT, { ...outcome, clipboardData: text || null, userData });
    });
  }
}
