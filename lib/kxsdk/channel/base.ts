/*
 * Ties the SDK's storage and clipboard commands on the bus to hooks that a platform's subclass
 * supplies. Starting the module registers one listener per command and then settles the player's
 * id, which is read from storage or made and kept there. The id and whether it is new end up in
 * `channelInfo` for the rest of the SDK.
 */
import { KXConst } from '../const';
import { KXModuleBase } from '../hub/modules';
import type { Sdk } from '../sdk';
import { format } from '../tools/text';

export type MakeChannel = (sdk: Sdk) => KXChannelModuleBase;

/** Adapts the SDK to a platform. A channel says here how to reach its storage and its clipboard. */
export abstract class KXChannelModuleBase extends KXModuleBase {
  /** The SDK's own id of the player, the same at each start. */
  protected sdkUserId = '';
  private isNewUser = false;

  protected abstract _hook_getStorage(key: string): string | null;
  /** Null removes the value. */
  protected abstract _hook_setStorage(key: string, value: string | null): void;
  /** The callback may run later; it takes null if there is no text. */
  protected abstract _hook_getClipboardData(callback: (text: string | null) => void): void;
  protected abstract _hook_setClipboardData(text: string, callback: (isDone: boolean) => void): void;
  protected abstract _hook_isSupportClipboard(): boolean;

  override init() {
    super.init();
    const { bus, channelInfo, log } = this.sdk;
    // The answer travels in the event's return value, so the hook must have the text at once; null
    // stands for no value.
    bus.addListener(KXConst.CMD_SDK_GET_STORAGE, KXConst.PRIORITY_NONE, (event) => {
      event.setReturnValue(this._hook_getStorage(event.data.key));
    });
    bus.addListener(KXConst.CMD_SDK_SET_STORAGE, KXConst.PRIORITY_NONE, (event) => {
      this._hook_setStorage(event.data.key, event.data.data);
      event.stopImmediatePropagation();
    });
    // The sender's own `finishCallback` goes straight to the hook, so the text may arrive after
    // the event has ended.
    bus.addListener(KXConst.CMD_SDK_GET_CLIPBOARD_DATA, KXConst.PRIORITY_NONE, (event) => {
      this._hook_getClipboardData(event.data.finishCallback);
      event.stopImmediatePropagation();
    });
    bus.addListener(KXConst.CMD_SDK_SET_CLIPBOARD_DATA, KXConst.PRIORITY_NONE, (event) => {
      this._hook_setClipboardData(event.data.data, event.data.finishCallback);
      event.stopImmediatePropagation();
    });
    bus.addListener(KXConst.CMD_SDK_IS_SUPPORT_CLIPBOARD, KXConst.PRIORITY_NONE, (event) => {
      event.setReturnValue(this._hook_isSupportClipboard());
    });
    // Has to come before the two assignments below, which copy what it sets.
    this.genSdkUserId();
    channelInfo._sdkUserId = this.sdkUserId;
    channelInfo.isNewUser = this.isNewUser;
    log.log('KXChannelModuleBase isNewUser', this.isNewUser);
  }

  private genSdkUserId() {
    const { config, storage, random } = this.sdk;
    const key = format('mUserId_%s', config.text('s_sdk_megadata_game_id'));
    // An empty text counts as no id, just like null, so a new id is then made.
    const stored = storage.getStorage(key);
    this.isNewUser = !stored;
    this.sdkUserId =
      stored ||
      [config.text('s_sdk_cop_game_id'), random.createRandomUserId(), config.text('s_sdk_cop_channel_id')].join('_');
    // Written only when just made. The next start finds it, takes it unchanged and no longer
    // counts the player as new.
    if (this.isNewUser) storage.setStorage(key, this.sdkUserId);
  }
}
