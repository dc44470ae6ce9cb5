/*
 * Builds made-up adverts, players, rankings and jump games from the settings, and holds two sample
 * goods for payment. The picture addresses are derived from the first find-me address that is set,
 * since all pictures share its server.
 */
import type { JumpEntry } from '../hub/channelInfo';
import type { Sdk } from '../sdk';

/** Where the pictures lie that the services keep for all games. */
const PICTURES = '/h5_games_res/common/';

/** What the demo channel shows in place of real adverts, people and games. */
export function samples({ config }: Pick<Sdk, 'config'>) {
  // The order of the channels decides: the first text that isn't empty wins, and `undefined`
  // remains if there is none.
  const findMe = ['weixin', 'baidu', 'headline_toutiao', 'headline_douyin']
    .map((channel) => config.text(`s_sdk_${channel}_find_me_url`))
    .find(Boolean);
  // The other pictures lie beside this one.
  const server = findMe?.includes(PICTURES) ? findMe.split(PICTURES)[0]! : '';
  // If the find-me address is S + `/h5_games_res/common/find_me/default.png`, then `sample/advert`
  // becomes S + `/h5_games_res/common/sample/advert.png`. Without a server the path begins at the
  // root.
  const picture = (path: string) => `${server}${PICTURES}${path}.png`;

  return {
    findMe: findMe ?? '',
    nativeAdvert: {
      title: '休闲游戏，轻松愉快，还不快来玩？',
      desc: '',
      icon: picture('sample/advert_icon'),
      url: picture('sample/advert'),
      targetTitle: '安装',
      adSource: '模拟广告',
    },
    userInfo: { avatarUrl: picture('sample/avatar'), gender: 1, nickName: '模拟用户' },
    rankRows: [1, 2].map((place) => ({
      headUrl: picture(`sample/head_${place}`),
      nickName: `user_name_${place}`,
      userId: `userid_${place}`,
      score: place === 1 ? 100 : 95,
      videoId: `video_id_${place}`,
      selfFlag: false,
    })),
    jumpInfo: (folder: 'jump_games' | 'jump_games2') =>
      Array.from({ length: 10 }, (_, place): JumpEntry => {
        // Place 0 gives "01" and place 9 gives "10"; the id and the picture's name are both built
        // from it.
        const index = String(place + 1).padStart(2, '0');
        return {
          index,
          id: `game${index}_id`,
          url: picture(`${folder}/${index}`),
          bReceived: false,
          rewards: [[1, 10]],
          appName: '应用名称',
        };
      }),
  };
}

export const payInfo = {
  1: { proName: '少量金币', price: '600', payCode: 1 },
  2: { proName: '大量金币', price: '1800', payCode: 1 },
};
