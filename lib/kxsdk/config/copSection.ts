/*
 * Lays out the panel rows for looking at the remote configuration and for choosing a strategy, a
 * template or a city to simulate. The choices go to the manager, which stores them, and the
 * handlers then renew the labels by their ids. None of these choices sends a request; that happens
 * at the next start or through the button for asking again.
 */
import type { Sdk } from '../sdk';
import { settingLine } from '../tools/mask';
import type { JsonObject } from '../tools/records';
import { format } from '../tools/text';
import { button, inputBox, label, labelArea, newLine, type PanelItem } from '../ui/items';
import type { KXCopManager, Simulated } from './cop';

const NEXT_START = '策略将在下次启动游戏时生效';

/** The developer panel's section with the remote configuration, its strategies and what the service pretends. */
export function copItems({ config, moduleCheckerManager: checker }: Sdk, cop: KXCopManager): PanelItem[] {
  // Takes a function, not the table, because the manager replaces its tables with each answer; the
  // press then shows the current one.
  const show = (title: string, settings: () => JsonObject) =>
    button(title, () => {
      const lines = Object.entries(settings())
        .sort(([one], [other]) => (one < other ? -1 : 1))
        .map(([key, value]) => settingLine(key, value));
      checker.setItemText('labelCop', `${title}：\n${lines.join('')}`);
    });
  return [
    newLine,
    label('Cop模块信息:'),
    newLine,
    label('Cop策略选择:'),
    label(`(${cop.useCopStrategyName || '已关闭'})`, 'labelUseCopStrategyName'),
    button('策略选择', chooseStrategy),
    newLine,
    label('cop调试模式 模板id：'),
    label(templateState(), 'labelCopTemplate'),
    inputBox('inputCopTemplate'),
    button('切换开关', switchTemplate),
    newLine,
    label('cop调试模式 城市id：'),
    label(cityLine(cop.simulateCityId), 'labelCopCity'),
    button('选择城市..', () => chooseCity(15)),
    button('重新请求cop', requestAgain),
    newLine,
    label('查看cop：'),
    show('默认cop', () => cop.localCop),
    show('远程cop', () => cop.serverCop),
    show('生效cop', () => cop.cop),
    newLine,
    labelArea('<<这里显示cop信息>>', 'labelCop'),
    newLine,
  ];

  function chooseStrategy() {
    // The names come from the last merge, so strategies from the service are listed once its
    // answer is in.
    const names = Object.keys(cop.copStrategySetting).map((name) => ({ text: name, value: name }));
    checker.showPickerDialog('选择策略', [{ text: '关闭', value: '' }, ...names], (name) => {
      // Only stores the name. A merge later in the same run, such as after asking again, would
      // already apply it.
      cop.chooseStrategy(name);
      checker.setItemText('labelUseCopStrategyName', name || '已关闭');
      checker.showMsgTip(`${name ? '已打开' : '已关闭'}cop 策略，将在下次启动游戏时生效`);
    });
  }

  function templateState() {
    return cop.simulateTemplateId ? format('%s(已开启) ', cop.simulateTemplateId) : '已关闭 ';
  }

  function switchTemplate() {
    const isOn = cop.simulateTemplateId;
    // One button does both: a simulation that is on is ended with an empty id, otherwise the id is
    // taken from the input box.
    const id = isOn ? '' : checker.getItemText('inputCopTemplate');
    if (!isOn && !id) {
      checker.showMsgTip('请先设置 模板id');
      return;
    }
    cop.setSimulateTemplateId(id ?? '');
    checker.setItemText('labelCopTemplate', templateState());
    checker.showMsgTip(`已开启cop调试模式，${NEXT_START}`);
  }

  function cityLine(id: Simulated) {
    return format('%s_%s', id, id === '' ? '关闭城市模拟' : config.table('t_sdk_cop_simulate_city_data')[id]);
  }

  function chooseCity(count: number) {
    // Names that aren't whole numbers are dropped. The rest are sorted as numbers, because as
    // texts "1001" would come before "201".
    const ids = Object.keys(config.table('t_sdk_cop_simulate_city_data'))
      .filter((id) => /^\d+$/.test(id))
      .map(Number)
      .sort((one, other) => one - other);
    const all: Simulated[] = ['', ...ids];
    // With a count of 15 the list has the row for switching off, up to 14 cities and the row for
    // more. That last row opens the dialog again with an infinite count, for which `slice` returns
    // everything.
    const rows = all.slice(0, count).map((id) => ({ text: cityLine(id), value: id }));
    if (count < Number.POSITIVE_INFINITY) rows.push({ text: '加载其他城市...', value: 'more' });
    checker.showPickerDialog('选择需要模拟的城市：', rows, (id) => {
      if (id === 'more') {
        chooseCity(Number.POSITIVE_INFINITY);
        return;
      }
      checker.setItemText('labelCopCity', cityLine(id));
      cop.setSimulateCityId(id);
      // City 0 is treated like the empty choice here, as it is in the manager.
      checker.showMsgTip(id ? `已开启cop调试模式，${NEXT_START}` : 'cop调试模式已关闭');
    });
  }

  function requestAgain() {
    const warning = '重新请求cop不能保证所有功能生效，仅供查看cop使用。切换cop城市模拟后，请重新启动游戏测试功能';
    checker.alertPrompt('温馨提示', warning, '知道了', () => {
      checker.showMsgTip('已重新请求cop，不能保证所有功能生效');
      // Counts as a first request, so it holds the channel information back until the answer or a
      // failure. The address is built anew and includes the city and template chosen by now.
      cop.requestServerCop(false);
    });
  }
}
