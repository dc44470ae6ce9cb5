/*
 * Runs rank lists inside the page: by list id, the users by their `uid`. The lists are loaded from
 * storage once, when the answers are made, and from then on the copy in memory counts. Reports and
 * score changes alter that copy and must then call `rank`, which gives new places and saves
 * everything. The three queries only read, so they rely on the places that the last `rank` left.
 */
import { KXConst } from '../const';
import { dictionary, isJsonObject, type JsonObject, parseObject } from '../tools/records';
import { textOf } from '../tools/text';
import type { Answers, Demo } from './demo';
import { CHOICE, outcome } from './demoAnswers';

/**
 * Loading and saving share this key.
 */
const STORED = 'KXModuleKxsdkDemo_rankListData';
const QUESTION = `模拟获取自有排行榜${CHOICE}`;

/**
 * Turns anything that is no array into an empty one, so a query without ids is answered with no
 * entries.
 */
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Rank lists that the page keeps for itself. */
export function rankAnswers({ sdk, _confirm }: Demo): Answers {
  /** By list and user, what the game reported of the user, with his `rank`. */
  const rankListData = dictionary<Record<string, JsonObject>>();
  // What was stored is checked level by level: a list that is no object becomes empty, and a user
  // that is no object is dropped.
  for (const [rankId, users] of Object.entries(parseObject(sdk.storage.getStorage(STORED)))) {
    const valid = Object.entries(isJsonObject(users) ? users : {}).filter(([, user]) => isJsonObject(user));
    rankListData[rankId] = dictionary(Object.fromEntries(valid) as Record<string, JsonObject>);
  }
  sdk.log.log('KXModuleKxsdkDemo.rankListData:', rankListData);

  // For an unknown list this gives an empty object that isn't added to `rankListData`, so a query
  // never creates a list.
  const usersOf = (rankId: unknown) => rankListData[textOf(rankId)] ?? {};

  return {
    [KXConst.CMD_RANKLIST_REPORT_USER_INFO]({ rankId, userInfo, userData = '' }) {
      // `data` is spread last, so a success can replace the game's `userInfo` with the ranked
      // copy.
      const answer = (data: object) =>
        sdk.response(KXConst.CMD_RANKLIST_REPORT_USER_INFO_RESULT, { userData, rankId, userInfo, ...data });
      // A score of the number 0 counts as missing, while the text "0" passes.
      if (!isJsonObject(userInfo) || !userInfo.uid || !userInfo.score || !rankId) {
        answer({ code: 0, msg: 'userInfo uid 或 score 为空 或 rankId 未配置' });
        return;
      }
      if (!_confirm(QUESTION)) {
        answer(outcome(false));
        return;
      }
      // Copied, so that `rank` writes the place into the list's own object and not into the
      // game's.
      const user = { ...userInfo };
      const users = rankListData[textOf(rankId)] ?? dictionary();
      // Has to happen before `rank`, which saves `rankListData`: a new list not yet in there would
      // be missing from storage.
      rankListData[textOf(rankId)] = users;
      // Replaces an earlier report of the same user as a whole. Fields that the new one lacks are
      // gone.
      users[textOf(userInfo.uid)] = user;
      rank(users);
      answer({ ...outcome(true), userInfo: user });
    },

    [KXConst.CMD_RANKLIST_MODIFY_SCORE_BY_ARRAY]({ info, userData = '' }) {
      const answer = (data: object) =>
        sdk.response(KXConst.CMD_RANKLIST_MODIFY_SCORE_BY_ARRAY_RESULT, { ...data, userData, info });
      // This command spells `rankid` in lower case, unlike the others.
      const { rankid, uids, scores } = isJsonObject(info) ? info : {};
      if (!rankid || !Array.isArray(uids) || !Array.isArray(scores)) {
        answer({ code: 0, msg: 'info uids 或 scores 为空 或 rankid 未配置' });
        return;
      }
      if (!_confirm(`模拟自有排行榜${CHOICE}`)) {
        answer(outcome(false));
        return;
      }
      const users = usersOf(rankid);
      for (const [index, uid] of uids.entries()) {
        // Users that the list doesn't have are skipped, and the answer is still a success.
        const user = Object.hasOwn(users, textOf(uid)) ? users[textOf(uid)] : undefined;
        // Scores are added, not replaced: "10" and 5 give "15". If `scores` is shorter than
        // `uids`, the users left over get 0 added.
        if (user) user.score = String(scoreOf(user.score) + scoreOf(scores[index]));
      }
      rank(users);
      answer({ code: 1, msg: '上报成功' });
    },

    [KXConst.CMD_RANKLIST_GET_USER_NUM]({ rankIds: asked, userData = '' }) {
      const rankIds = listOf(asked);
      const isDone = _confirm(QUESTION);
      // Counts go out as texts: a list of three users gives "3", an unknown list "0".
      const counts = rankIds.map((rankId) => [textOf(rankId), String(Object.keys(usersOf(rankId)).length)]);
      const info = isDone ? Object.fromEntries(counts) : {};
      sdk.log.log('KXModuleKxsdkDemo.onCmdGetUserNumInRank:', info);
      sdk.response(KXConst.CMD_RANKLIST_GET_USER_NUM_RESULT, { ...outcome(isDone), userData, rankIds, info });
    },

    [KXConst.CMD_RANKLIST_GET_USER_INFO_BY_ID]({ uid, rankId, isLast = false, userData = '' }) {
      // The empty `userInfo` stands unless `data` brings one, so failures carry an object too.
      const answer = (data: object) =>
        sdk.response(KXConst.CMD_RANKLIST_GET_USER_INFO_BY_ID_RESULT, {
          userData,
          rankId,
          uid,
          isLast,
          userInfo: {},
          ...data,
        });
      if (!uid || !rankId) {
        answer({ code: 0, msg: 'uid 为空 或 rankid 未配置' });
        return;
      }
      const users = usersOf(rankId);
      if (!_confirm(QUESTION)) answer(outcome(false));
      else if (Object.hasOwn(users, textOf(uid))) answer({ ...outcome(true), userInfo: users[textOf(uid)] });
      else answer({ code: 0, msg: '暂无数据' });
    },

    [KXConst.CMD_RANKLIST_GET_USER_INFO_BY_LIST]({ rankId, rangeIds: asked, isLast = false, userData = '' }) {
      const rangeIds = listOf(asked);
      // Compared as texts, so the places 1 and "1" both find the user whose `rank` is "1".
      const places = rangeIds.map(textOf);
      const isDone = _confirm(QUESTION);
      // Places that nobody holds are left out. Asking for 1, 2 and 9 in a list of three gives two
      // users, keyed by their places.
      const wanted = Object.values(usersOf(rankId)).filter((user) => places.includes(textOf(user.rank)));
      const userInfoList = isDone ? Object.fromEntries(wanted.map((user) => [user.rank, user])) : {};
      const data = { ...outcome(isDone), userData, rankId, rangeIds, isLast, userInfoList };
      sdk.response(KXConst.CMD_RANKLIST_GET_USER_INFO_BY_LIST_RESULT, data);
    },
  };

  /** Gives the users of a list their places, and keeps all lists. */
  function rank(users: Record<string, JsonObject>) {
    // Highest score first. Equal scores keep the order they had in the list and still get
    // different places: 50, 80 and 50 become 2, 1 and 3. The sorted array is new but holds the
    // same user objects, so the places written next land in the list.
    const byScore = Object.values(users).sort((one, other) => scoreOf(other.score) - scoreOf(one.score));
    for (const [index, user] of byScore.entries()) user.rank = String(index + 1);
    sdk.storage.setStorage(STORED, JSON.stringify(rankListData));
  }
}

/**
 * Takes the number that a text begins with and gives 0 if there is none, since NaN would upset
 * both the sorting and the sums.
 */
const scoreOf = (value: unknown) => Number.parseFloat(textOf(value)) || 0;
