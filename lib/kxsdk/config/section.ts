/*
 * Adds panel rows for viewing the settings, changing the debug mode, printing to a console in the
 * local network, and reading the recorded messages between game and SDK. Texts that can change are
 * functions, used both for the first layout and for renewing a label after a change. The handlers
 * ask for the panel's manager when they run and pass the chosen row's value on to the settings,
 * the log or the console.
 */
import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { maskSetting } from '../tools/mask';
import { isJsonObject, parseJson } from '../tools/records';
import { format } from '../tools/text';
import { button, inputBox, label, newLine } from '../ui/items';
import { addPanelSection } from '../ui/section';

const LONGEST_LINE = 64;
const PIECE_LENGTH = 40;

/**
 * The position in the list is the mode that gets set, so the order must match the numbers in the
 * texts.
 */
const debugModes = ['0: 全关', '1: warn + error', '2: log + warn + error', '3: 开启各模块的DEBUG + log + warn + error'];

/** The developer panel's section with the settings, the log and its switches. */
export function addConfigSection(sdk: Sdk) {
  const { bus, config, log, storage } = sdk;
  const debugModeText = () => format('i_sdk_debug_mode=[%s]', config.get('i_sdk_debug_mode'));
  const logText = () => `SDK log 开关：(${log.allowConsole ? '已开启' : '已关闭'})`;

  addPanelSection(bus, KXConst.PRIORITY_NONE, () => [
    newLine,
    label('cConfig:'),
    button('显示cConfig', showConfig),
    newLine,
    label(debugModeText(), 'labelDebugMode'),
    button('切换调试模式', chooseDebugMode),
    newLine,
    label('局域网调试：', 'labelSocketDebugMode'),
    inputBox('console_lan_id', storage.getStorage('console_lan_id') ?? ''),
    button('切换局域网调试模式', chooseLanConsole),
    newLine,
    label(logText(), 'SDK_LOG_MODE'),
    button('切换状态', () => {
      // Changes only the running log; nothing is stored here.
      log.allowConsole = !log.allowConsole;
      sdk.moduleCheckerManager.setItemText('SDK_LOG_MODE', logText());
    }),
    newLine,
    label('显示sdk通信记录:'),
    button('查看...', showCommunication),
    newLine,
  ]);

  function showConfig() {
    const { moduleCheckerManager: checker } = sdk;
    const rows = Object.keys(config.getConfig())
      .sort()
      .map((key) => {
        // Masked before both uses, so the short row and the full text in the dialog show the same
        // masked content.
        const content = JSON.stringify(maskSetting(key, config.get(key)));
        const line = format('[%s] = [%s]\n', key, content);
        // The length includes the line break. A line of 64 or more is cut to 62 characters and two
        // dots, 64 in all, and loses its break.
        const text = line.length >= LONGEST_LINE ? `${line.slice(0, LONGEST_LINE - 2)}..` : line;
        return { text, value: { key, content } };
      });
    checker.showPickerDialog('cConfig', rows, ({ key, content }) => checker.alertPrompt(key, content, '关闭'), true);
  }

  function chooseDebugMode() {
    const { moduleCheckerManager: checker } = sdk;
    const rows = debugModes.map((text, value) => ({ text, value }));
    checker.showPickerDialog('选择调试模式', rows, (mode) => {
      // The mode is set before the console methods are called and before the label is renewed,
      // which reads it back from the settings.
      config.setDebugMode(mode);
      sdk.console._hack_console_print_method();
      checker.setItemText('labelDebugMode', debugModeText());
    });
  }

  function chooseLanConsole() {
    const { moduleCheckerManager: checker } = sdk;
    // Read once when the dialog opens, so the address shown in the row is also the one stored.
    const host = checker.getItemText('console_lan_id') ?? '';
    const rows = [
      { text: '关闭调试', value: false },
      { text: `开启调试: ${host}`, value: true },
    ];
    checker.showPickerDialog('选择调试模式', rows, (isOn) => {
      // Switching off stores `null` in place of the address.
      storage.setStorage('console_lan_id', isOn ? host : null);
      if (isOn) sdk.console._start_console_print_LAN();
      else sdk.console._close_console_print_LAN();
    });
  }

  function showCommunication() {
    const { moduleCheckerManager: checker } = sdk;
    // Entries that aren't JSON objects are dropped, but the others keep their place in the record
    // as number: if entry 1 of three is broken, the rows are 0 and 2.
    const rows = sdk.getSdkCommunicationLog().flatMap((text, index) => {
      const message = parseJson(text);
      if (!isJsonObject(message)) return [];
      log.log(index, text, message);
      return [{ text: format('%d: %s', index, message.cmd), value: text }];
    });
    // Shows the whole message, split by a piece length of 40, since the row itself has only its
    // number and `cmd`.
    const show = (text: string) => checker.showBigTextWithPickerDialog('详情', text, PIECE_LENGTH);
    checker.showPickerDialog('sdk通信记录（最近100条）', rows, show, true);
  }
}
