/*
 * Simulates offering other games, jumping to one and being rewarded for it. Opening picks games
 * from `channelInfo.jumpInfo`, and a jump finds its game in the same list by `index`. A rewarded
 * jump gets two answers, one for the jump and one for the reward. Whether a reward was given is
 * marked on the list's own entry, so the picks sent to the game share that mark.
 */
import { KXConst } from '../const';
import { wholeNumberOf } from '../tools/numbers';
import type { JsonObject } from '../tools/records';
import type { Answers, Demo } from './demo';
import { CHOICE, outcome } from './demoAnswers';

/** Simulated jumps to other games. */
export function jumpAnswers({ sdk, _confirm }: Demo): Answers {
  const { channelInfo, config, log, random } = sdk;
  return { [KXConst.CMD_OPEN_JUMP]: openJump, [KXConst.CMD_JUMP_OTHER_GAME]: jumpOtherGame };

  function openJump({ type, count, userData }: JsonObject) {
    if (!channelInfo.isSupportJumpList) {
      log.log('onCmdOpenJump----isSupportJumpList---不支持-');
      sdk.response(KXConst.CMD_OPEN_JUMP_RESULT, { code: 0, msg: 'isSupportJumpList false' });
      return;
    }
    // A count that is missing or not positive means all games, as `drawMany` decides.
    const picks = type === 'single' ? drawOne() : drawMany(wholeNumberOf(count));
    const isDone = _confirm(`模拟打开互推成功${CHOICE}`);
    // A refusal sends an empty list rather than none.
    const jumpInfo = isDone ? picks : [];
    sdk.response(KXConst.CMD_OPEN_JUMP_RESULT, { ...outcome(isDone), type, userData, jumpInfo });
  }

  /** One of the first games, which are the ones that the publisher wants seen. */
  function drawOne() {
    const { length } = channelInfo.jumpInfo;
    // A setting of 0 means the whole list, and the result is at least 1.
    const first = Math.max(config.number('i_sdk_jump_single_random_length') || length, 1);
    // The draw counts from 1 and the list from 0. With a setting of 3 and ten games, a draw of 2
    // gives place 1, the second game.
    const place = random.random(Math.min(first, length)) - 1;
    // Cutting out a piece gives an empty list when there are no games, where an index would give a
    // list holding undefined.
    return channelInfo.jumpInfo.slice(place, place + 1);
  }

  /** So many different games, in the order of the list; all of them for no number. */
  function drawMany(count: number) {
    // A copy, because the loop below removes entries and `channelInfo` must keep its full list.
    const rest = [...channelInfo.jumpInfo];
    const wanted = count > 0 ? Math.min(count, rest.length) : rest.length;
    // Drops random games until enough are gone, which keeps the others in order: with eight games
    // and a count of 3, five are removed.
    while (rest.length > wanted) rest.splice(random.random(rest.length) - 1, 1);
    return rest;
  }

  function jumpOtherGame({ gameIndex, type, userData }: JsonObject) {
    log.log('jumpOtherGame', { gameIndex, type, userData, jumpInfo: channelInfo.jumpInfo });
    const answer = (data: object, cmd: string = KXConst.CMD_JUMP_OTHER_GAME_RESULT) =>
      sdk.response(cmd, { ...data, userData });
    const reward = (data: object) => answer(data, KXConst.CMD_JUMP_OTHER_GAME_REWARD_RESULT);

    // The list may hold its indexes as texts: "3" is found for the number 3. The first match wins.
    const game = channelInfo.jumpInfo.find(({ index }) => index === gameIndex || Number(index) === gameIndex);
    if (!game) {
      answer({ code: 0, msg: 'gameIndex错误，互推游戏未找到' });
      return;
    }
    const isDone = _confirm(`模拟跳转游戏${CHOICE}`);
    answer(outcome(isDone));
    // Other types end with the answer to the jump.
    if (!isDone || type !== 'reward') return;

    if (!_confirm('模拟跳转成功 确定（发奖） 取消（不发奖）'))
      reward({ code: 0, msg: '模拟：跳转未完成，不能发奖', rewards: [] });
    else if (game.bReceived && !config.number('i_sdk_weixin_jump_game_reward_type'))
      reward({ code: 0, msg: '已领取', rewards: [] });
    else {
      // Marked before the answer goes out. A later jump to this game is then told that the reward
      // was received, unless the setting above is nonzero.
      game.bReceived = true;
      reward({ ...outcome(true), rewards: game.rewards });
    }
  }
}
