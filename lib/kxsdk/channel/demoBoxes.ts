/*
 * Marks with boxes the places where a platform would draw over the game, and answers the commands
 * that open and close them. `moduleCheckerManager` knows a box by its key, so closing must build
 * the same key as opening did. Keys come from a letter and the type, from a channel's name and a
 * number, or are fixed texts. Commands that ask first touch the boxes according to the answer, and
 * the masks of a channel need no question.
 */
import { KXConst } from '../const';
import { isJsonObject } from '../tools/records';
import { textOf } from '../tools/text';
import type { ReferenceBox } from '../ui/renderer';
import type { Answers, Demo } from './demo';
import { CHOICE, outcome } from './demoAnswers';

/**
 * In the table below x and y run from 0 to 1, as parts of the screen. Each also serves as the
 * point of the box itself that is put there, so the order of the four matters to `masksOf`.
 */
type Mask = [x: number, y: number, width: number, height: number];

/** What each platform draws over the corners and edges of a game. */
const masks: Record<string, Mask[]> = {
  headline: [[0.97, 0.97, 140, 70]],
  weixin: [[0.97, 0.97, 140, 70]],
  kuaishou: [
    [0.97, 0.97, 140, 70],
    [0.05, 0.97, 70, 70],
  ],
  oppo: [
    [0.8, 0.98, 60, 60],
    [0.97, 0.98, 60, 60],
  ],
  vivo: [
    [0.97, 0.97, 140, 70],
    [0, 0.5, 60, 60],
    [1, 0.5, 60, 60],
  ],
};

/**
 * Both opening and closing a grid ask this.
 */
const GRID_QUESTION = `模拟打开格子广告${CHOICE}`;

/**
 * Reads a number from a style that the game sent unchecked. "12px" gives 12. A missing field, a
 * text such as "auto" or a style that is no object gives 0.
 */
const numberIn = (style: unknown, name: string) => {
  const value = isJsonObject(style) ? Number.parseFloat(textOf(style[name])) : 0;
  return Number.isFinite(value) ? value : 0;
};

/** Commands for things that a platform draws over the game. Boxes mark their places. */
export function boxAnswers({ sdk, samples, _confirm }: Demo): Answers {
  // Holds the `channelInfo` object, not its flags, so a flag changed later counts at the next
  // command.
  const { moduleCheckerManager: checker, channelInfo, log } = sdk;
  // Closing names no type, so the keys of the opened boxes are remembered here. A type opened
  // twice is kept once.
  const openedRecommandReferenceRectKeys = new Set<string>();

  /** With its top left corner at the place that the game names. */
  const showAt = (key: string, style: unknown, width: number, height: number) =>
    checker.showReferenceRect(key, numberIn(style, 'x'), numberIn(style, 'y'), width, height, 0, 1);
  // Used by two commands, and the user's data goes out under the same result command for both.
  const tellUserInfo = (userData: unknown) =>
    sdk.response(KXConst.CMD_GET_USER_INFO_MSG_RESULT, { ...outcome(true), userData, userInfo: samples.userInfo });

  return {
    [KXConst.CMD_OPEN_RECOMMENDATION]({ typeId = 0, style }) {
      const answer = (data: object) => sdk.response(KXConst.CMD_OPEN_RECOMMENDATION_RESULT, data);
      // Checked before the question, so an unsupported channel gets its refusal without a dialog.
      if (!channelInfo.isSupportRecommendationBtn) {
        log.log('openRecommendation----isSupportRecommendationBtn---不支持-');
        answer({ code: 0, msg: '交叉推荐不支持' });
        return;
      }
      const isDone = _confirm(`模拟开启交叉推荐${CHOICE}`);
      answer(outcome(isDone));
      if (!isDone) return;
      // Without a type the key is "R0".
      const key = `R${textOf(typeId)}`;
      // The point is the box's middle, as the two 0.5 below say. A left of 100 and a top of 50
      // give the point 128, 78.
      const [x, y] = [numberIn(style, 'left') + 28, numberIn(style, 'top') + 28];
      checker.showReferenceRectFromViewPoint(key, x, y, 80, 80, 0.5, 0.5);
      openedRecommandReferenceRectKeys.add(key);
    },

    [KXConst.CMD_CLOSE_RECOMMENDATION]() {
      const isDone = _confirm(`模拟关闭交叉推荐${CHOICE}`);
      sdk.response(KXConst.CMD_CLOSE_RECOMMENDATION_RESULT, outcome(isDone));
      // Hides the boxes of every type opened so far, not just the latest.
      if (isDone) for (const key of openedRecommandReferenceRectKeys) checker.hideReferenceRect(key);
    },

    [KXConst.CMD_GET_USER_INFO_MSG]({ userData = '', style }) {
      if (_confirm(`模拟微信授权？${CHOICE}`)) tellUserInfo(userData);
      else sdk.response(KXConst.CMD_GET_USER_INFO_MSG_RESULT, { ...outcome(false), userData });
      showAt('getUserInfoMsg', style, 100, 100);
    },

    [KXConst.CMD_OPEN_USERINFO_ACCREDIT_BUTTON]({ userData = '', style }) {
      const answer = (code: number, msg: string) =>
        sdk.response(KXConst.CMD_OPEN_USERINFO_ACCREDIT_BUTTON_RESULT, { code, msg, userData });
      // A refusal ends here with code 0: no box appears and no user data follows.
      if (!_confirm(`模拟创建微信用户信息授权按钮？${CHOICE}`)) {
        answer(0, '用户已授权');
        return;
      }
      showAt('AccreditButton', style, 100, 100);
      answer(1, '创建用户信息授权按钮成功');
      // The second answer to one request: the game first hears that the button exists, then gets
      // the user's data as if it had been pressed.
      tellUserInfo(userData);
    },

    [KXConst.CMD_CLOSE_USERINFO_ACCREDIT_BUTTON]() {
      const data = { code: 1, msg: '关闭用户信息授权按钮成功' };
      sdk.response(KXConst.CMD_CLOSE_USERINFO_ACCREDIT_BUTTON_RESULT, data);
      // Must be the key that the opening command used.
      checker.hideReferenceRect('AccreditButton');
    },

    [KXConst.CMD_OPEN_GRID_AD]({ type = '', style, userData }) {
      const isDone = _confirm(GRID_QUESTION);
      sdk.response(KXConst.CMD_OPEN_GRID_AD_RESULT, { ...outcome(isDone), userData, type });
      if (isDone) showGrid(textOf(type), style);
    },

    [KXConst.CMD_CLOSE_GRID_AD]({ type = '', userData }) {
      const isDone = _confirm(GRID_QUESTION);
      sdk.response(KXConst.CMD_CLOSE_GRID_AD_RESULT, { ...outcome(isDone), userData, type });
      // A close without a type looks for the key "G", the same that an open without a type used.
      if (isDone) checker.hideReferenceRect(`G${textOf(type)}`);
    },

    [KXConst.CMD_SHOW_CHANNEL_MASK]({ channel = 'all' }) {
      for (const box of masksOf(channel, 'onCmdShowChannelMask')) {
        // Hidden first, so that showing a mask twice starts from a clean place for its key.
        checker.hideReferenceRect(box[0]);
        checker.showReferenceRect(...box);
      }
    },

    [KXConst.CMD_CLOSE_CHANNEL_MASK]({ channel = 'all' }) {
      for (const [key] of masksOf(channel, 'onCmdCloseChannelMask')) checker.hideReferenceRect(key);
    },
  };

  // Only "table" takes its size from the style. Other types have a width of 80 and a height of 240
  // if the name begins with "list", else 120.
  function showGrid(type: string, style: unknown) {
    const key = `G${type}`;
    if (type !== 'table') {
      showAt(key, style, 80, type.startsWith('list') ? 240 : 120);
      return;
    }
    // A field that is missing from the style comes out as 0. The cast holds because four names
    // give four numbers.
    const [x, y, width, height] = ['x', 'y', 'width', 'height'].map((name) => numberIn(style, name)) as Mask;
    checker.showReferenceRectFromScale(key, x, y, width, height, 0, 1);
  }

  // Builds the boxes for one channel or for "all". Keys are the name and the mask's index, so
  // "oppo" gives "oppo0" and "oppo1" for showing and closing alike. An x of 0 puts left edge on
  // left edge, and an x of 1 right edge on right edge.
  function masksOf(channel: unknown, handler: string): ReferenceBox[] {
    const name = textOf(channel);
    // An unknown name leaves an empty list, so nothing is drawn or hidden and the lookup in
    // `masks` below can't miss.
    const channels = name === 'all' ? Object.keys(masks) : Object.keys(masks).filter((one) => one === name);
    log.log(`kxsdkDemo ${handler} channel ${channels.length ? '' : '错误'}:`, name);
    // A mask hangs by the point of itself that lies where its place lies on the screen.
    return channels.flatMap((one) =>
      masks[one]!.map(([x, y, width, height], index): ReferenceBox => [`${one}${index}`, x, y, width, height, x, y]),
    );
  }
}
