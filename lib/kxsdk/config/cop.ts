import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { settingLine } from '../tools/mask';
import { clampf } from '../tools/numbers';
import { dictionary, isJsonObject, type JsonObject, parseJson } from '../tools/records';
import { format, textOf } from '../tools/text';
import { KXTimer } from '../tools/timer';
import { button, inputBox, label, labelArea, newLine, type PanelItem } from '../ui/items';
import { addPanelSection } from '../ui/section';

const FLAG = 'cop';
const NEXT_START = '策略将在下次启动游戏时生效';

/** A city or template that the service pretends the player to have; "" for none. */
type Simulated = string | number;
const isSet = (value: Simulated) => value !== '' && value !== 0;

/**
 * The remote configuration: asked for at each start, laid over the built-in settings, and told to the game. The service
 * can be asked as if from another city, and a named strategy can be laid over its answer; both are for testers.
 */
export class KXCopManager {
  private localCop: JsonObject = {};
  private serverCop: JsonObject = {};
  private cop: JsonObject = {};
  private copStrategySetting: JsonObject = {};
  private simulateCityId: Simulated = '';
  private simulateTemplateId: Simulated = '';
  private useCopStrategyName = '';

  constructor(private readonly sdk: Sdk) {}

  init() {
    const { log, config, bus } = this.sdk;
    this.loadRecord();
    const defaults = Object.entries(config.table('t_sdk_cop_default_cop'));
    this.localCop = dictionary(Object.fromEntries(defaults.map(([key, value]) => [key, textOf(value)])));
    log.log('KXCopManager-init-localCop:', this.localCop);
    this.processCop();
    this.requestServerCop(false);
    addPanelSection(bus, 10, () => this.panelItems());
  }

  /** The first request holds the channel information back; one that repeats it doesn't. */
  requestServerCop(isRetry: boolean) {
    const { config, channelInfo, http, log, statisManager } = this.sdk;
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
        try {
          this.takeReply(text);
        } finally {
          release();
        }
      },
      fail: (reason) => {
        log.warn('KXCopManager.requestServerCop http fail!', reason);
        release();
        KXTimer.callLater(this.sdk, KXConst.COP_RETRY_TIME_SEC, () => {
          log.log(format('KXCopManager.requestServerCop 失败后，等待%d秒重新请求cop', KXConst.COP_RETRY_TIME_SEC));
          this.requestServerCop(true);
        });
        statisManager.reportCopFail('timeout');
      },
    });
  }

  /** Merges defaults, the service's answer and the chosen strategy, and passes the result on. */
  processCop() {
    const { log, config, channelInfo, bus } = this.sdk;
    const result = dictionary(this.localCop);
    for (const [key, value] of Object.entries(this.serverCop)) result[key] = this.convert(key, value);

    const strategies = result.t_sdk_cop_strategy_setting ?? config.get('t_sdk_cop_strategy_setting');
    this.copStrategySetting = isJsonObject(strategies) ? strategies : {};
    const strategy = Object.hasOwn(this.copStrategySetting, this.useCopStrategyName)
      ? this.copStrategySetting[this.useCopStrategyName]
      : undefined;
    if (isJsonObject(strategy)) {
      for (const [key, value] of Object.entries(strategy)) {
        const isTable = key.startsWith('t_') && typeof value === 'object' && value !== null;
        result[key] = isTable ? value : this.convert(key, value);
      }
      this.setUseStrategyName(this.useCopStrategyName);
    }
    log.log('processCop.copresult cop:', result);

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

  setUseStrategyName(name: string) {
    this.useCopStrategyName = name;
    this.saveRecord();
    this.showInfo('cop_useCopStrategyName', name, format('已选择COP策略，策略名：%s', name));
  }

  get(key: string, otherwise: unknown = null) {
    return this.cop[key] ?? otherwise;
  }

  /** A number, or 0 if the value doesn't begin with one. */
  getNumberValue(key: string, otherwise?: unknown) {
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
    const read = (value: unknown) => (typeof value === 'number' || typeof value === 'string' ? value : '');
    this.useCopStrategyName = String(read(record.useCopStrategyName));
    this.simulateCityId = read(record.simulateCityId);
    this.simulateTemplateId = read(record.simulateTemplateId);
    this.setSimulateCityId(this.simulateCityId);
    this.setSimulateTemplateId(this.simulateTemplateId);
  }

  private saveRecord() {
    const { simulateCityId, simulateTemplateId, useCopStrategyName } = this;
    this.sdk.storage.saveRecord('KXCopManager', { simulateCityId, simulateTemplateId, useCopStrategyName });
  }

  private showInfo(key: string, value: Simulated, text: string) {
    const { moduleCheckerManager } = this.sdk;
    if (isSet(value)) moduleCheckerManager.addDebugInfo(key, text);
    else moduleCheckerManager.removeDebugInfo(key);
  }

  private address() {
    const { config, channelInfo, log } = this.sdk;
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
    if (!isSet(city) && !isSet(template)) return address;
    log.warn('使用debug模式cop地址');
    return [
      address.replace('getdata/', 'getdatadebug'),
      isSet(city) ? `&carrierid=0&zoneid=${encodeURIComponent(city)}` : '',
      isSet(template) ? `&templateId=${encodeURIComponent(template)}` : '',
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
    if (reply !== undefined) statisManager.reportCopSuccess(text);
    this.serverCop = dictionary(isJsonObject(reply) ? reply : {});
    log.log('copJsonData', this.serverCop);
    this.processCop();
    this.triggerCopInfoResult();
  }

  triggerCopInfoResult() {
    const { channelInfo, config } = this.sdk;
    const height = config.get('i_sdk_adv_reference_banner_height');
    this.sdk.response(KXConst.CMD_COP_INFO_RESULT, {
      copInfo: channelInfo.copInfo,
      referenceBannerHeight: typeof height === 'number' ? height : KXConst.DEFAULT_REFERANCE_BANNER_HEIGHT,
    });
  }

  private copInfo() {
    const { config } = this.sdk;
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
      const number = Number.parseFloat(textOf(value));
      return Number.isFinite(number) ? number : value;
    }
    if (key.startsWith('t_') && value !== null && ['string', 'object'].includes(typeof value)) {
      const table = parseJson(value);
      if (table === undefined) this.sdk.log.log('processCop error --key:', key, ' val:', value);
      return table ?? '';
    }
    return value;
  }

  private panelItems(): PanelItem[] {
    const { moduleCheckerManager: checker } = this.sdk;
    const show = (title: string, getCop: () => JsonObject) =>
      button(title, () => {
        const cop = getCop();
        const lines = Object.keys(cop)
          .sort()
          .map((key) => settingLine(key, cop[key]));
        checker.setItemText('labelCop', `${title}：\n${lines.join('')}`);
      });
    return [
      newLine,
      label('Cop模块信息:'),
      newLine,
      label('Cop策略选择:'),
      label(`(${this.useCopStrategyName || '已关闭'})`, 'labelUseCopStrategyName'),
      button('策略选择', () => this.chooseStrategy()),
      newLine,
      label('cop调试模式 模板id：'),
      label(this.templateState(), 'labelCopTemplate'),
      inputBox('inputCopTemplate'),
      button('切换开关', () => this.switchTemplate()),
      newLine,
      label('cop调试模式 城市id：'),
      label(this.cityLine(this.simulateCityId), 'labelCopCity'),
      button('选择城市..', () => this.chooseCity(15)),
      button('重新请求cop', () => this.requestAgain()),
      newLine,
      label('查看cop：'),
      show('默认cop', () => this.localCop),
      show('远程cop', () => this.serverCop),
      show('生效cop', () => this.cop),
      newLine,
      labelArea('<<这里显示cop信息>>', 'labelCop'),
      newLine,
    ];
  }

  private chooseStrategy() {
    const { moduleCheckerManager: checker } = this.sdk;
    const names = Object.keys(this.copStrategySetting).map((name) => ({ text: name, value: name }));
    checker.showPickerDialog('选择策略', [{ text: '关闭', value: '' }, ...names], (name) => {
      // Its line over the game appears when the strategy takes effect.
      this.useCopStrategyName = name;
      this.saveRecord();
      checker.setItemText('labelUseCopStrategyName', name || '已关闭');
      checker.showMsgTip(`${name ? '已打开' : '已关闭'}cop 策略，将在下次启动游戏时生效`);
    });
  }

  private templateState() {
    return isSet(this.simulateTemplateId) ? format('%s(已开启) ', this.simulateTemplateId) : '已关闭 ';
  }

  private switchTemplate() {
    const { moduleCheckerManager: checker } = this.sdk;
    const isOn = isSet(this.simulateTemplateId);
    const id = isOn ? '' : checker.getItemText('inputCopTemplate');
    if (!isOn && !id) {
      checker.showMsgTip('请先设置 模板id');
      return;
    }
    this.setSimulateTemplateId(id ?? '');
    checker.setItemText('labelCopTemplate', this.templateState());
    checker.showMsgTip(`已开启cop调试模式，${NEXT_START}`);
  }

  private cityLine(id: Simulated) {
    const name = id === '' ? '关闭城市模拟' : this.sdk.config.table('t_sdk_cop_simulate_city_data')[id];
    return format('%s_%s', id, name);
  }

  private chooseCity(count: number) {
    const { moduleCheckerManager: checker, config } = this.sdk;
    const ids = Object.keys(config.table('t_sdk_cop_simulate_city_data'))
      .filter((id) => /^\d+$/.test(id))
      .map(Number)
      .sort((one, other) => one - other);
    const all: Simulated[] = ['', ...ids];
    const rows = all.slice(0, count).map((id) => ({ text: this.cityLine(id), value: id }));
    if (count < Number.POSITIVE_INFINITY) rows.push({ text: '加载其他城市...', value: 'more' });
    checker.showPickerDialog('选择需要模拟的城市：', rows, (id) => {
      if (id === 'more') {
        this.chooseCity(Number.POSITIVE_INFINITY);
        return;
      }
      checker.setItemText('labelCopCity', this.cityLine(id));
      this.setSimulateCityId(id);
      checker.showMsgTip(isSet(id) ? `已开启cop调试模式，${NEXT_START}` : 'cop调试模式已关闭');
    });
  }

  private requestAgain() {
    const { moduleCheckerManager: checker } = this.sdk;
    const warning = '重新请求cop不能保证所有功能生效，仅供查看cop使用。切换cop城市模拟后，请重新启动游戏测试功能';
    checker.alertPrompt('温馨提示', warning, '知道了', () => {
      checker.showMsgTip('已重新请求cop，不能保证所有功能生效');
      this.requestServerCop(false);
    });
  }
}
