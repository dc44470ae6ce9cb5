/*
 * Answers the commands that take one question or none, mostly from a table of questions and
 * functions. For each entry `simulatedAnswers` makes a handler that asks through `_confirm`,
 * passes the decision to the entry's function and sends what it returns as the result. A few
 * commands get a fixed answer, and some merely show a message. What has to last between commands
 * goes into the demo object or the SDK's storage. The other makers of answers share `CHOICE` and
 * `outcome`.
 */
import { KXConst } from '../const';
import type { JsonObject } from '../tools/records';
import { textOf } from '../tools/text';
import type { Answers, Demo } from './demo';

/** Ends most questions: what the dialog's two buttons mean. */
export const CHOICE = ' 确定（成功） 取消（失败）';

/**
 * Makes a new object at each call, so a caller may change or extend it without touching another
 * answer.
 */
export const outcome = (isDone: boolean) => (isDone ? { code: 1, msg: '模拟成功' } : { code: 0, msg: '模拟失败' });
/**
 * For answers that bring their own message or none: true gives code 1, false gives code 0.
 */
const code = (isDone: boolean) => ({ code: Number(isDone) });

/** Every simulated answer: what it asks, and what it then says. `userData` goes back to the game as it came. */
type Simulated = [question: string, answer: (isDone: boolean, request: JsonObject, demo: Demo) => JsonObject];

/**
 * A missing `userData` becomes an empty text. The default replaces only undefined, so null goes
 * back as null.
 */
const ofAdvert = (isDone: boolean, { advId, userData = '' }: JsonObject) => ({ ...outcome(isDone), advId, userData });
/**
 * Without a default, unlike `ofAdvert`: if the request has no `userData`, the answer's is
 * undefined.
 */
const echoed = (isDone: boolean, { userData }: JsonObject) => ({ ...outcome(isDone), userData });
/**
 * The code of a successful recording answer depends on its action: "pause" gives 2, and an action
 * not listed gives 0. A failure keeps code 0 from `outcome`. The keys are typed as unknown because
 * the action comes unchecked from the game.
 */
const recorder = new Map<unknown, number>(Object.entries({ start: 1, pause: 2, resume: 3, stop: 4 }));
/**
 * Saving and loading the user's data must use the same key, or a save would never be found again.
 */
const STORED = 'KXModuleKxsdkDemo.userData';

/**
 * By command, the question and the maker of its answer. Plain functions such as `code` and
 * `outcome` fit in as they are, since they ignore the further arguments. The handlers are built
 * from this table, so a new command of this kind needs just an entry here.
 */
const simulated: Record<string, Simulated> = {
  [KXConst.CMD_OPEN_SHARE]: [`模拟分享${CHOICE}`, (isDone, { userData = '' }) => ({ ...outcome(isDone), userData })],
  [KXConst.CMD_CLICK_NATIVE_ADV]: [`模拟原生广告点击${CHOICE}`, ofAdvert],
  [KXConst.CMD_CLOSE_ADV]: [`模拟关闭广告${CHOICE}`, ofAdvert],
  [KXConst.CMD_CLOSE_NATIVE_ADV]: [`模拟关闭原生广告${CHOICE}`, ofAdvert],
  [KXConst.CMD_USER_LOGIN]: [`模拟用户登录${CHOICE}`, (isDone, { userData = '' }) => ({ ...code(isDone), userData })],
  [KXConst.CMD_USER_LOGIN_REPORT]: [
    `模拟用户数据上报${CHOICE}`,
    (isDone, { userData = '' }) => ({ ...code(isDone), userData }),
  ],
  [KXConst.CMD_USER_IS_LOGIN]: ['模拟用户登录状态 确定（已登录） 取消（未登录）', code],
  [KXConst.CMD_LOGIN_OUT]: ['模拟用户登出 确定（已登录） 取消（未登录）', code],
  [KXConst.CMD_SAVE_RANK_DATA]: [`模拟上传排行榜数据${CHOICE}`, outcome],
  [KXConst.CMD_GET_RANK_DATA]: [
    `模拟获取排行榜${CHOICE}`,
    (isDone, { rankType }, { samples }) => {
      // A failure still carries a list, though an empty one, so a game can walk through it in both
      // cases.
      if (!isDone) return { code: 0, msg: '模拟空白', list: {} };
      // Places count from 1 and each row is sent as JSON text: two rows give a list with the keys
      // 1 and 2.
      const rows = samples.rankRows.map((row, index) => [index + 1, JSON.stringify(row)]);
      return { ...outcome(true), rankType, list: Object.fromEntries(rows) };
    },
  ],
  [KXConst.CMD_JUMP_TO_VIDEO_VIEW]: [
    `模拟获取排行榜${CHOICE}`,
    (isDone, { userData = '' }) => ({ ...code(isDone), msg: isDone ? '跳转视频成功' : '跳转视频失败', userData }),
  ],
  [KXConst.CMD_RECORDER_GAME_VIDEO]: [
    `模拟录屏行为${CHOICE}`,
    (isDone, { action, type }) => ({
      ...outcome(isDone),
      ...(isDone && { code: recorder.get(action) ?? 0 }),
      action,
      type,
    }),
  ],
  [KXConst.CMD_SHARE_GAME_VIDEO]: [`模拟分享视频${CHOICE}`, echoed],
  [KXConst.CMD_SAVE_USER_DATA]: [
    `模拟用户存档${CHOICE}`,
    (isDone, { userData }, { sdk }) => {
      // A refusal leaves the earlier save in place. Missing data is saved as an empty text, which
      // loading gives back as the same empty text.
      if (isDone) sdk.storage.setStorage(STORED, textOf(userData ?? ''));
      return outcome(isDone);
    },
  ],
  [KXConst.CMD_GET_USER_DATA]: [
    `模拟获取用户存档${CHOICE}`,
    (isDone, _, { sdk }) => ({
      ...outcome(isDone),
      userData: (isDone && sdk.storage.getStorage(STORED)) || '',
    }),
  ],
  [KXConst.CMD_ADD_GAME_TO_MY_FAVORITE]: [`模拟添加到收藏${CHOICE}`, echoed],
  [KXConst.CMD_INSTALL_SHORTCUT]: [`模拟添加快捷键图标${CHOICE}`, echoed],
  [KXConst.CMD_SET_CLIPBOARD_DATA]: [
    `模拟设置剪切板内容${CHOICE}`,
    (isDone, { clipboardData, userData }, demo) => {
      // The same field that the channel's clipboard hooks use, so a text set by this command can
      // be read through them too.
      if (isDone) demo.clipboardData = textOf(clipboardData);
      return { ...outcome(isDone), clipboardData, userData };
    },
  ],
  [KXConst.CMD_GET_CLIPBOARD_DATA]: [
    `模拟获取剪切板内容${CHOICE}`,
    (isDone, { userData }, { clipboardData }) => ({
      ...outcome(isDone),
      clipboardData: isDone ? clipboardData : '',
      userData,
    }),
  ],
  [KXConst.CMD_FOLLOW_OFFICIAL_ACCOUNT]: [
    `模拟关注抖音号${CHOICE}`,
    (isDone, { type = 1, userData }) => ({ ...outcome(isDone), type, userData }),
  ],
  [KXConst.CMD_JUMP_LEISURE_SUBJECT]: [
    `模拟更多精彩打开${CHOICE}`,
    (isDone, { userData }) => ({ ...code(isDone), msg: isDone ? '打开盒子广告成功' : '打开盒子广告失败', userData }),
  ],
  [KXConst.CMD_PHONE_VIBRATE]: [
    `模拟手机振动功能打开${CHOICE}`,
    (isDone, { type, intensity, userData }) => ({
      ...code(isDone),
      msg: isDone ? 'success' : 'fail',
      type,
      intensity,
      userData,
    }),
  ],
  [KXConst.CMD_OPEN_URL]: [
    `模拟跳转页面下载应用功能打开${CHOICE}`,
    (isDone, { url, userData }) => ({ ...code(isDone), msg: isDone ? 'success' : 'fail', url, userData }),
  ],
  [KXConst.CMD_USE_CDKEY]: [
    `模拟使用cdk${CHOICE}`,
    (isDone) => ({
      ...code(isDone),
      message: outcome(isDone).msg,
      ...(isDone && { data: [{ goodsid: 2, count: 100 }] }),
    }),
  ],
};

/** Answers that don't have the name of their request and "Result". */
const answerNames: Record<string, string> = {
  [KXConst.CMD_OPEN_SHARE]: KXConst.CMD_SHARE_RESULT,
  [KXConst.CMD_USE_CDKEY]: KXConst.CMD_USE_CDKEY_RESULT,
};

/** Commands that only a message box answers, with the names that it calls them. */
const unsupported = {
  [KXConst.CMD_OPEN_MORE_GAME]: 'openMoreGame',
  [KXConst.CMD_OPEN_KX_MORE_GAME]: 'openKxMoreGame',
  [KXConst.CMD_OPEN_JF]: 'openJf',
  [KXConst.CMD_CALL_PHONE]: 'CallPhone',
  [KXConst.CMD_KX_WEB_VIEW]: 'KxWebView',
  [KXConst.CMD_EXIT_GAME]: 'ExitGame',
};

/** The commands that need one question at most. */
export function simulatedAnswers(demo: Demo): Answers {
  // The demo is kept whole rather than taken apart, because `clipboardData` and `debugMode` change
  // and must be read and set on the object itself.
  const { sdk } = demo;
  const answers: Answers = {
    // Asks nothing and gives the same state each time.
    [KXConst.CMD_GET_SHORTCUT_STATE]: () =>
      sdk.response(KXConst.CMD_GET_SHORTCUT_STATE_RESULT, { state: 1, bHasPrompt: true }),
    [KXConst.CMD_GET_FOLLOW_OFFICIAL_ACCOUNT_STATE]: ({ type = 1, userData }) =>
      sdk.response(KXConst.CMD_GET_FOLLOW_OFFICIAL_ACCOUNT_STATE_RESULT, {
        code: 1,
        type,
        msg: '成功',
        state: 2,
        userData,
      }),
    // Counts from the next question on. The game gets no answer to this command.
    [KXConst.CMD_SET_KXSDKDEMO_DEBUG_MODE]: ({ debugMode }) => {
      demo.debugMode = debugMode;
    },
    // The module for the game's statistics answers these.
    [KXConst.CMD_MEGADATA_SERVER]: () => {},
    // Being listed keeps the command in the demo's log. `passedOn` names it as well, so it still
    // reaches the next listener.
    [KXConst.CMD_POST_MEGADATA]: () => {},
    [KXConst.CMD_OPEN_ADVANCED_SETTING]: () => {
      const documents = sdk.config.get('t_sdk_privacyPolicy_dataArray');
      sdk.moduleCheckerManager.alertPrivacy('温馨提示', documents, ['返回'], []);
    },
  };
  for (const [cmd, [question, answer]] of Object.entries(simulated))
    answers[cmd] = (request) => {
      // The answer's function does its work, such as saving, before the response goes out, so a
      // game that reads at once finds the new value.
      const data = answer(demo._confirm(question), request, demo);
      // A command without an entry in `answerNames` is answered under its own name with "Result"
      // added.
      sdk.response(answerNames[cmd] ?? `${cmd}Result`, data);
    };
  for (const [cmd, name] of Object.entries(unsupported))
    answers[cmd] = () => sdk.world.alert(`h5 kxsdkv6 暂不支持${name}`);
  return answers;
}
