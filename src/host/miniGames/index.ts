import { ByteGame } from './ByteGame';
import { HuaweiGame } from './HuaweiGame';
import { KuaishouGame } from './KuaishouGame';
import { MiniGame } from './MiniGame';
import { WechatGame } from './WechatGame';

export type { ByteRecorder } from './ByteGame';
export type { KuaishouRecorder, KuaishouVideo } from './KuaishouGame';

/** Where each platform keeps its calls. Some offer WeChat's name beside their own, so that comes last. */
interface Platforms {
  tt?: ByteGame['calls'];
  ks?: KuaishouGame['calls'];
  hbs?: HuaweiGame['calls'];
  /** OPPO and vivo. */
  qg?: MiniGame['calls'];
  wx?: WechatGame['calls'];
}

const platforms = globalThis as Platforms;

/** The platform for small games that the game runs on; nothing in a browser or in the native app. */
export function miniGame(): MiniGame | undefined {
  const { tt, ks, hbs, qg, wx } = platforms;
  if (tt) return new ByteGame(tt);
  if (ks) return new KuaishouGame(ks);
  if (hbs) return new HuaweiGame(hbs);
  if (qg) return new MiniGame(qg);
  return wx && new WechatGame(wx);
}

function only<Kind>(kind: abstract new (...args: never[]) => Kind) {
  return () => {
    const running = miniGame();
    return running instanceof kind ? running : undefined;
  };
}

export const wechat = only(WechatGame);
export const byteDance = only(ByteGame);
export const kuaishou = only(KuaishouGame);
