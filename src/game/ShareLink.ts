import { CloudManager } from '../cloud/CloudManager';
import { isRecord } from '../common/StoredRecord';
import { wechat } from '../host/miniGames';
import { CombieConfData } from './combieGame/CombieConfData';
import { CombieGameData } from './combieGame/CombieGameData';
import type { ShareItemInfo } from './combieGame/ShareItemInfo';
import { PageMgr } from './UI/PageMgr';

type Query = Record<string, string | undefined>;

/** The merge level from which on a friend's gifts are shown. */
const LEAST_LEVEL = 5;
/** The server that tells a player's id, without a closing slash. Empty: there is none, and nobody is logged in. */
const LOGIN_SERVER = '';
const GAME_ID = 124;

/** Gifts that come with a friend's message on WeChat. */
export const shareLink = {
  /** Shows what the message holds from which the game was opened. Set up once the host allows such gifts. */
  launchCallback: undefined as (() => void) | undefined,

  setUp() {
    const platform = wechat();
    if (!platform) return;
    const { launch } = platform;
    console.debug('launchInfo ======================>', launch);
    if (launch.query?.share_open_id) shareLink.launchCallback = () => showGifts(launch.query!);
    platform.login((code, reason) => {
      if (!code) return console.warn(`登录失败！${reason ?? ''}`);
      if (!LOGIN_SERVER) return;
      platform.request(`${LOGIN_SERVER}/wxuserlogin`, { gameId: GAME_ID, js_code: code }, (answer) => {
        if (!isRecord(answer) || typeof answer.mess !== 'string') return console.warn('login fail');
        CloudManager.uuid = answer.mess;
      });
    });
    platform.onReturn(({ scene, query }) => {
      console.debug(`[wx]返回到wx  [scene]${scene}`);
      if (query?.share_open_id) showGifts(query);
    });
  },
};

function showGifts({ share_open_id, shareItem, selfShareId }: Query) {
  console.debug('分享信息', share_open_id, shareItem);
  const gifts = readGifts(shareItem);
  if (!gifts || CombieGameData.Instance.getLevel() < LEAST_LEVEL) return;
  PageMgr.Instance.ShowShareBox({ shareFriendId: share_open_id, shareItem: gifts, selfShareId });
}

/** Anybody can write such a message: only gifts that the game itself hands out count. */
function readGifts(text = ''): ShareItemInfo[] | undefined {
  try {
    const gifts: unknown = JSON.parse(text);
    if (!Array.isArray(gifts)) return undefined;
    const known = CombieConfData.Instance.getShareItems();
    const read = gifts.map((gift) =>
      known.find(({ id, type, count }) => gift?.id === id && gift.type === type && gift.count === count),
    );
    return read.every((gift) => gift !== undefined) ? read : undefined;
  } catch {
    return undefined;
  }
}
