import { KXConst } from '../const';
import { KXModuleBase } from '../hub/modules';
import { isJsonObject, type JsonObject, parseJson } from '../tools/records';
import { textOf } from '../tools/text';

/** Redeems gift codes. */
export class KXModuleCdk extends KXModuleBase {
  readonly className = 'KXModuleCdk';

  override init() {
    super.init();
    this.sdk.bus.addListener(KXConst.CMD_USE_CDKEY, 1, (event) => {
      event.stopImmediatePropagation();
      const { userId, cdkStr, channelId } = event.data;
      this.requestUseCdk(userId, cdkStr, channelId);
    });
  }

  private requestUseCdk(userId: unknown, cdkStr: unknown, channelId: unknown) {
    const { config, http, log } = this.sdk;
    const query = new URLSearchParams({
      userId: textOf(userId),
      cdkStr: textOf(cdkStr),
      appId: config.text('s_sdk_cdk_app_id'),
      channelId: textOf(channelId),
    });
    const fail = (reason: string) => {
      log.warn('KXModuleCdk.requestUseCdk fail', reason);
      this.answer(0, { code: 0, message: '请求超时' });
    };
    http.httpGet({
      // Blanks too are percent-encoded, not written as "+".
      url: `${config.text('s_sdk_cdk_url')}?${query.toString().replaceAll('+', '%20')}`,
      success: (text) => {
        const reply = readReply(text);
        if (!reply) fail(`no JSON: ${text}`);
        else if (reply.code === '1') this.answer('1', { code: 1, data: reply.data, message: '兑换成功' });
        else this.answer(reply.code, { code: 0, data: [], message: reply.data });
      },
      fail,
    });
  }

  private answer(code: unknown, data: object) {
    this.sdk.statisManager.reportOpenCdk(code);
    this.sdk.response(KXConst.CMD_USE_CDKEY_RESULT, data);
  }
}

/** The outcome, "1" for success, with the goods or the reason. */
function readReply(text: string) {
  const reply = parseReply(text);
  if (!reply) return undefined;
  // The service reports success as the text "0", and its list of goods is often a text itself.
  const code = reply.code === '0' ? '1' : textOf(reply.code);
  const said = reply.message ?? reply.data;
  const list = parseJson(said);
  return { code, data: Array.isArray(list) ? list : said };
}

function parseReply(text: string): JsonObject | undefined {
  // A list between quotation marks breaks the reply unless its own marks are escaped.
  const unquoted = text.replace('"[', '[').replace(']"', ']');
  return [text, unquoted].map(parseJson).find(isJsonObject);
}
