/*
 * Merges three layers of values into one result: defaults, the service's last answer and a
 * strategy picked by a tester. `init` reads the stored choices, merges once without an answer and
 * then sends the request; each reply is stored and merged again. Every merge updates the channel
 * information and the settings before it announces the change on the bus. While a first request is
 * open a flag holds the channel information back, and a failed request leaves the last merge in
 * force and is repeated after a pause.
 */
import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { clampf } from '../tools/numbers';
import { dictionary, isJsonObject, type JsonObject, parseJson } from '../tools/records';
import { format, textOf } from '../tools/text';
import { KXTimer } from '../tools/timer';
import { addPanelSection } from '../ui/section';
import { copItems } from './copSection';

const FLAG = 'cop';

/** A city or template that the service pretends the player to have; "" or 0 for none. */
export type Simulated = string | number;

/**
 * The remote configuration: asked for at each start, laid over the built-in settings, and told to the game. The service
 * can be asked as if from another city, and a named strategy can be laid over its answer; both are for testers.
 */
export class KXCopManager {
  /** The defaults, over them the service's last answer, and what comes of both and the strategy. */
  localCop: JsonObject = {};
  serverCop: JsonObject = {};
  cop: JsonObject = {};
  copStrategySetting: JsonObject = {};
  simulateCityId: Simulated = '';
  simulateTemplateId: Simulated = '';
  useCopStrategyName = '';

  constructor(private readonly sdk: Sdk) {}

  init() {
    const { log, config, bus } = this.sdk;
    // Must come first: the merge needs the strategy's name, and the request needs the simulated
    // city and template.
    this.loadRecord();
    const defaults = Object.entries(config.table('t_sdk_cop_default_cop'));
    // The defaults are kept as texts and go into the merge as they are; only the service's and the
    // strategy's values pass through `convert`.
    this.localCop = dictionary(Object.fromEntries(defaults.map(([key, value]) => [key, textOf(value)])));
    log.log('KXCopManager-init-localCop:', this.localCop);
    // Puts the defaults in force before any answer, so they also hold when the service is switched
    // off or fails.
    this.processCop();
    this.requestServerCop(false);
    addPanelSection(bus, 10, () => copItems(this.sdk, this));
  }

  /** The first request holds the channel information back; one that repeats it doesn't. */
  requestServerCop(isRetry: boolean) {
    const { config, channelInfo, http, log, statisManager } = this.sdk;
    // Returns before the flag is set, so nothing waits for an answer that won't come.
    if (['', '0'].includes(config.text('s_sdk_cop_game_id'))) {
      log.log('禁用cop');
      return;
    }
    if (!isRetry) channelInfo.addPreparationFlag(FLAG);
    const release = () => {
      if (!isRetry) channelInfo.removePreparationFlag(FLAG);
    };
    const url = this.address();
    log.log('KXCopManager.requestServerCop:', url);
    http.httpGet({
      url,
      success: (text) => {
        // The flag is released only after the reply is merged, so that the channel information can
        // carry the new values. `finally` releases it even if the merge throws; otherwise the
        // information would stay held back.
        try {
          this.takeReply(text);
        } finally {
          release();
        }
      },
      fail: (reason) => {
        log.warn('KXCopManager.requestServerCop http fail!', reason);
        // The start doesn't wait for the repetition: the flag goes at the first failure, and the
        // later request neither sets nor removes it.
        release();
        KXTimer.callLater(this.sdk, KXConst.COP_RETRY_TIME_SEC, () => {
          log.log(format('KXCopManager.requestServerCop 失败后，等待%d秒重新请求cop', KXConst.COP_RETRY_TIME_SEC));
          // A repeated request that fails plans the next one in the same way, with no limit to
          // their number.
          this.requestServerCop(true);
        });
        statisManager.reportCopFail('timeout');
      },
    });
  }

  /** Merges defaults, the service's answer and the chosen strategy, and passes the result on. */
  processCop() {
    const { log, config, channelInfo, bus } = this.sdk;
    // With a default `ad_h5` of "0", a served "1" and a strategy that has "2", the result is "2".
    // Each merge starts again from the defaults, so nothing stays from an earlier answer or
    // strategy.
    const result = dictionary(this.localCop);
    for (const [key, value] of Object.entries(this.serverCop)) result[key] = this.convert(key, value);

    // A served table of strategies replaces the one in the settings as a whole. One that can't be
    // parsed has become an empty text, which `??` lets through, so there are no strategies then.
    const strategies = result.t_sdk_cop_strategy_setting ?? config.get('t_sdk_cop_strategy_setting');
    this.copStrategySetting = isJsonObject(strategies) ? strategies : {};
    // `hasOwn` keeps inherited names such as "constructor" from counting as strategies. An empty
    // or unknown name leaves the result without a third layer.
    const strategy = Object.hasOwn(this.copStrategySetting, this.useCopStrategyName)
      ? this.copStrategySetting[this.useCopStrategyName]
      : undefined;
    if (isJsonObject(strategy)) {
      for (const [key, value] of Object.entries(strategy)) {
        // A strategy's table may already be an object and is then taken as it is; one written as
        // text is parsed by `convert`.
        const isTable = key.startsWith('t_') && typeof value === 'object' && value !== null;
        result[key] = isTable ? value : this.convert(key, value);
      }
      this.setUseStrategyName(this.useCopStrategyName);
    }
    log.log('processCop.copresult cop:', result);

    // The order matters: `copInfo` reads `this.cop`, and listeners to the event must find the
    // settings already updated.
    this.cop = result;
    channelInfo.copInfo = this.copInfo();
    config.updateValueByCop(result);
    bus.dispatch(KXConst.CMD_SDK_ON_COP_CHANGED, {});
  }

  setSimulateCityId(id: Simulated) {
    this.simulateCityId = id;
    this.saveRecord();
    const name = this.sdk.config.table('t_sdk_cop_simulate_city_data')[id];
    this.showInfo('cop', id, format('已开启COP调试模式，模拟城市：%s_%s', id, name));
  }

  setSimulateTemplateId(id: Simulated) {
    this.simulateTemplateId = id;
    this.saveRecord();
    this.showInfo('cop_templateId', id, format('已开启COP调试模式，模板id：%s', id));
  }

  /** Chooses the strategy for the next merge, which then calls `setUseStrategyName`. */
  chooseStrategy(name: string) {
    this.useCopStrategyName = name;
    this.saveRecord();
  }

  setUseStrategyName(name: string) {
    this.chooseStrategy(name);
    this.showInfo('cop_useCopStrategyName', name, format('已选择COP策略，策略名：%s', name));
  }

  get(key: string, otherwise: unknown = null) {
    return this.cop[key] ?? otherwise;
  }

  /** A number, or 0 if the value doesn't begin with one. */
  getNumberValue(key: string, otherwise?: unknown) {
    // `otherwise` stands in only for a missing or null value. A text such as "abc" gives 0, not
    // `otherwise`, while "15px" gives 15.
    return Number.parseFloat(textOf(this.get(key, otherwise))) || 0;
  }

  getNumberValueInRange(key: string, otherwise: unknown, min: number, max: number) {
    return clampf(this.getNumberValue(key, otherwise), min, max);
  }

  getBooleanValue(key: string, otherwise?: unknown) {
    return this.getNumberValue(key, otherwise) === 1;
  }

  private loadRecord() {
    const record = this.sdk.storage.loadRecord('KXCopManager');
    // Anything but a number or a text counts as not set.
    const read = (value: unknown) => (typeof value === 'number' || typeof value === 'string' ? value : '');
    this.useCopStrategyName = String(read(record.useCopStrategyName));
    this.simulateCityId = read(record.simulateCityId);
    this.simulateTemplateId = read(record.simulateTemplateId);
    // Called for the panel's debug lines, but the setters also save the whole record. All three
    // fields must therefore be read before, or the unread ones would be stored empty.
    this.setSimulateCityId(this.simulateCityId);
    this.setSimulateTemplateId(this.simulateTemplateId);
  }

  private saveRecord() {
    const { simulateCityId, simulateTemplateId, useCopStrategyName } = this;
    this.sdk.storage.saveRecord('KXCopManager', { simulateCityId, simulateTemplateId, useCopStrategyName });
  }

  private showInfo(key: string, value: Simulated, text: string) {
    const { moduleCheckerManager } = this.sdk;
    // Both "" and 0 remove the line, as both mean no simulation.
    if (value) moduleCheckerManager.addDebugInfo(key, text);
    else moduleCheckerManager.removeDebugInfo(key);
  }

  private address() {
    const { config, channelInfo, log } = this.sdk;
    // An id with anything but ASCII letters, digits and underscores is left out, so it can't add
    // parameters to the address.
    const user = /^\w+$/.test(channelInfo._sdkUserId) ? channelInfo._sdkUserId : '';
    const address = format(
      '%s?gameid=%d&qudao=%d&version=%d&uid=%s',
      config.text('s_sdk_cop_addr'),
      config.text('s_sdk_cop_game_id'),
      config.text('s_sdk_cop_channel_id'),
      config.text('s_sdk_cop_version'),
      user,
    );
    const [city, template] = [this.simulateCityId, this.simulateTemplateId];
    if (!city && !template) return address;
    log.warn('使用debug模式cop地址');
    // With city 101, `/getdata/?gameid=…` becomes `/getdatadebug?gameid=…` with
    // `&carrierid=0&zoneid=101` at its end. The slash before the question mark goes as well, so
    // the configured address has to end in `getdata/`.
    return [
      address.replace('getdata/', 'getdatadebug'),
      city ? `&carrierid=0&zoneid=${encodeURIComponent(city)}` : '',
      template ? `&templateId=${encodeURIComponent(template)}` : '',
    ].join('');
  }

  /** A reply that isn't JSON counts as an empty one. */
  private takeReply(text: string) {
    const { log, statisManager } = this.sdk;
    let reply: unknown;
    try {
      reply = JSON.parse(text);
    } catch (error) {
      log.error(error);
      statisManager.reportCopFail(error instanceof Error ? error.message : String(error));
    }
    // `JSON.parse` never returns `undefined`, so this holds exactly when parsing succeeded. Valid
    // JSON that isn't an object, such as `5`, is reported as a success but stored as an empty
    // answer.
    if (reply !== undefined) statisManager.reportCopSuccess(text);
    this.serverCop = dictionary(isJsonObject(reply) ? reply : {});
    log.log('copJsonData', this.serverCop);
    this.processCop();
    this.triggerCopInfoResult();
  }

  triggerCopInfoResult() {
    const { channelInfo, config } = this.sdk;
    // Read after the merge, so a served number takes precedence over the built-in value.
    const height = config.get('i_sdk_adv_reference_banner_height');
    this.sdk.response(KXConst.CMD_COP_INFO_RESULT, {
      copInfo: channelInfo.copInfo,
      referenceBannerHeight: typeof height === 'number' ? height : KXConst.DEFAULT_REFERANCE_BANNER_HEIGHT,
    });
  }

  private copInfo() {
    const { config } = this.sdk;
    // The three ids stand after the spread so that values of the same name in the merge can't
    // replace them.
    return JSON.stringify({
      ...this.cop,
      cop_game_id: config.text('s_sdk_cop_game_id') || 'unknown',
      cop_channel_id: config.text('s_sdk_cop_channel_id') || 'unknown',
      cop_version: config.text('s_sdk_cop_version') || 'unknown',
    });
  }

  /** Served values are texts; the first letter of the key tells what they stand for. */
  private convert(key: string, value: unknown) {
    if (key.startsWith('i_')) {
      // "15" becomes 15, but a text without a number, such as "white", is kept as it is.
      const number = Number.parseFloat(textOf(value));
      return Number.isFinite(number) ? number : value;
    }
    // A table that can't be parsed is logged and becomes an empty text, so one bad value doesn't
    // stop the merge.
    if (key.startsWith('t_') && value !== null && ['string', 'object'].includes(typeof value)) {
      const table = parseJson(value);
      if (table === undefined) this.sdk.log.log('processCop error --key:', key, ' val:', value);
      return table ?? '';
    }
    return value;
  }
}
