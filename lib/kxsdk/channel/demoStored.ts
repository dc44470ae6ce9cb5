import { KXConst } from '../const';
import { answerTimeCheck } from '../features/time';
import { textOf } from '../tools/text';
import { KXTimer } from '../tools/timer';
import type { Answers, Demo } from './demo';

const STORED = 'cloudStorage_key';

/** Commands that a game may send before it knows its channel: their answers don't wait. */
export function storedAnswers({ sdk }: Demo): Answers {
  const { storage, random } = sdk;
  return {
    [KXConst.CMD_SET_USER_CLOUD_STORAGE]({ data, userData = '' }) {
      storage.setStorage(STORED, textOf(data ?? ''));
      sdk.response(KXConst.CMD_SET_USER_CLOUD_STORAGE_RESULT, { code: 1, msg: '设置成功', userData }, true);
    },

    [KXConst.CMD_GET_USER_CLOUD_STORAGE]({ userData = '' }) {
      const data = storage.getStorage(STORED) ?? '';
      // As long as a real platform takes.
      KXTimer.callLater(sdk, random.random(200, 2000) / 1000, () => {
        sdk.response(KXConst.CMD_GET_USER_CLOUD_STORAGE_RESULT, { code: 1, msg: '获取成功', userData, data }, true);
      });
    },

    [KXConst.CMD_CHECK_TIME_CHANGE]: () => answerTimeCheck(sdk, false),
  };
}
