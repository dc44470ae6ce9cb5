/*
 * Saves and loads the player's data over HTTP, under the player's `uuid`. Both commands go the
 * same way: the listener stops the event, sends a request to a configured address, lets
 * `readReply` judge the reply and answers the game with a code of 1 or 0 and a message.
 */
import type { KXEvent } from '../bus';
import { KXConst } from '../const';
import { KXModuleBase } from '../hub/modules';
import { isJsonObject, parseJson } from '../tools/records';

/** Keeps the player's data on a server. Switched off: so far channel modules do it. */
export class KXModuleUserData extends KXModuleBase {
  readonly className = 'KXModuleUserData';

  override init() {
    super.init();
    const { bus } = this.sdk;
    bus.addListener(KXConst.CMD_SAVE_USER_DATA, KXConst.PRIORITY_DISABLE, (event) => this.onCmdSaveUserData(event));
    bus.addListener(KXConst.CMD_GET_USER_DATA, KXConst.PRIORITY_DISABLE, (event) => this.onCmdGetUserData(event));
  }

  private onCmdSaveUserData(event: KXEvent) {
    event.stopImmediatePropagation();
    const { channelInfo, config, http, log } = this.sdk;
    if (!channelInfo.uuid) {
      log.log('KXModuleUserData.onCmdSaveUserData userId not found!');
      return;
    }
    const answer = (code: number, msg: string) => this.sdk.response(KXConst.CMD_SAVE_USER_DATA_RESULT, { code, msg });
    http.httpPost({
      url: config.text('s_sdk_user_data_save_url'),
      postData: { userId: channelInfo.uuid, data: event.data.userData },
      // The arrival of a reply is not enough for success: the code inside it decides.
      success: (text) => (readReply(text) ? answer(1, '存档成功') : answer(0, '存档失败')),
      fail: () => answer(0, '存档超时'),
    });
  }

  private onCmdGetUserData(event: KXEvent) {
    event.stopImmediatePropagation();
    const { channelInfo, config, http } = this.sdk;
    const answer = (code: number, msg: string, userData: unknown) =>
      this.sdk.response(KXConst.CMD_GET_USER_DATA_RESULT, { code, userData, msg });
    // The configured address must not have a query of its own, since the `?` is added here.
    // Encoding keeps an id such as `a&b` in one parameter, as `a%26b`.
    http.httpGet({
      url: `${config.text('s_sdk_user_data_get_url')}?userId=${encodeURIComponent(channelInfo.uuid)}`,
      success: (text) => {
        const reply = readReply(text);
        // The stored data goes to the game as it came, without a check of its shape; failures send
        // an empty object instead.
        if (reply) answer(1, '模拟成功', reply.data);
        else answer(0, '读取存档失败', {});
      },
      fail: () => answer(0, '读取存档超时', {}),
    });
  }
}

/** The service's reply if it tells of success, which is the code 0. */
function readReply(text: string) {
  const reply = parseJson(text);
  // The code may be a number or text: 0 and '0' both succeed, while 1 gives undefined.
  return isJsonObject(reply) && (reply.code === 0 || reply.code === '0') ? reply : undefined;
}
