import { KXConst } from '../const';
import type { Sdk } from '../sdk';
import { button, inputBox, label, newLine, type PanelItem } from '../ui/items';
import type { KXStatisTallies } from './tallies';

interface TestMode {
  mode(): 0 | 1;
  userId(): string;
  /** Turns the test mode on for a user, or off with null. */
  use(userId: string | null): void;
}

/** The developer panel's section: the test mode, messages to the game, and what has been counted. */
export function statisticsItems(sdk: Sdk, tallies: KXStatisTallies, test: TestMode): PanelItem[] {
  const { moduleCheckerManager: checker } = sdk;
  const modeText = () => `当前数据上传模式:${test.mode() ? '测试模式' : '正式模式'}`;

  const chooseMode = () => {
    const userId = checker.getItemText('labelPostTestModeUserId') ?? '';
    const rows = [
      { text: `测试模式 ( 用户id:${userId})`, value: 1 },
      { text: '正式模式', value: 0 },
    ];
    checker.showPickerDialog('切换数据上传模式:', rows, (mode) => {
      if (mode && !userId) {
        checker.alertPrompt('提示', '请设置测试用户id', '好的');
        return;
      }
      test.use(mode ? userId : null);
      checker.showMsgTip(mode ? '已开启测试模式' : '测试模式已关闭');
      checker.setItemText('labelPostDataMode', modeText());
    });
  };

  const tell = (text: string, cmd: string, data = {}) => button(text, () => sdk.response(cmd, data));
  const tally = (name: string, title: string, getLines: () => string[]) => {
    const show = () => {
      const rows = getLines().map((line) => ({ text: line, value: line }));
      checker.showPickerDialog(title, rows, () => {}, true);
    };
    return [newLine, label(name), newLine, button('点击查看..', show)];
  };

  return [
    newLine,
    label(modeText(), 'labelPostDataMode'),
    button('切换数据上传模式..', chooseMode),
    newLine,
    label('测试用户id'),
    inputBox('labelPostTestModeUserId', test.userId()),
    newLine,
    label('清理游戏存档:'),
    newLine,
    tell('清理游戏存档', KXConst.CMD_CLEAN_UP_GAME_ARCHIVE),
    newLine,
    label('跳过新手引导:'),
    newLine,
    tell('跳过新手引导', KXConst.CMD_JUMP_NEW_USER_GUIDE),
    newLine,
    label('是否显示客户端打点信息界面开关:'),
    newLine,
    tell('打开', KXConst.CMD_SHOW_POINT_DEBUG_INFO, { state: 1 }),
    tell('关闭', KXConst.CMD_SHOW_POINT_DEBUG_INFO, { state: 0 }),
    ...tally('打点统计记录:', '打点统计记录(事件id-状态：次数)：', () => tallies.genPointEventLog()),
    ...tally('自定义统计记录:', '自定义统计记录(事件id-状态：次数)：', tallies.getCommonEventLog),
    ...tally('关卡开始统计记录:', '关卡开始统计记录(关卡名：次数):', tallies.getLevelStartLog),
    ...tally('关卡结束统计记录:', '关卡结束统计记录(关卡名-结果-次数):', tallies.getLevelCompletetLog),
    ...tally('视频埋点转化统计记录:', '视频埋点转化统计记录(视频点-状态：次数)', tallies.getVideoPointLog),
    ...tally('内购行为统计记录:', '内购行为统计记录(弹出理由-商品名-结果)', tallies.getBuyActionLog),
    ...tally('货币统计记录:', '货币统计记录(货币名称-变化类型-变化原因)', tallies.getCoinChangeLog),
  ];
}
