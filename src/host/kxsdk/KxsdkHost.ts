import { browserWorld, install, type KXSDK, type World } from '../../../lib/kxsdk';
import { remoteConfig } from '../../../tables/remoteConfig';
import { bundles, system, tween } from '../../engine';
import type { PlayAdvert } from '../AdvertPage';
import { type Host, receive, tell } from '../Host';
import type { HostSettings } from '../hostSettings';
import { download, leavePage } from '../page';
import { gameEngine } from './gameEngine';
import { PAGE_SERVICES, servedByPage } from './pageServices';

interface Message {
  cmd: string;
  data: Record<string, unknown>;
}

/** Unlike the page's own host, the SDK has interstitials to show. */
const interstitials = { interstitial_point: '100;100;100;100' };

/**
 * Hosts the game through the publisher's SDK, whose demo channel simulates a platform. The channel of a real one, which
 * `install` takes, shows interstitials and videos itself: what `send` and `showVideo` put in their place is for the demo
 * alone.
 */
export class KxsdkHost implements Host {
  private readonly sdk: KXSDK;
  /** Videos that the channel has been asked for. */
  private readonly videos = new Set<unknown>();

  constructor(
    private readonly playAdvert: PlayAdvert,
    { config, servicePort }: HostSettings,
  ) {
    const page = browserWorld(gameEngine());
    // In the game's own store the cloud copy is saved together with the progress that it is of. A tab that may no longer
    // save progress still shares the SDK's records with the others.
    const store = () => (system.store.trouble === 'otherTab' && page.storage) || system.store;
    const storage: World['storage'] = {
      getItem: (key) => store().getItem(key),
      setItem: (key, text) => store().setItem(key, text),
      removeItem: (key) => store().removeItem(key),
    };
    const world = { ...page, storage };
    const serviceAddress = servicePort ? `http://${location.hostname}:${servicePort}` : PAGE_SERVICES;
    this.sdk = install(servicePort ? world : servedByPage(world), {
      serviceAddress,
      config: {
        s_game_name: document.title,
        i_sdk_megadata_mode: 1,
        t_sdk_cop_default_cop: { ...remoteConfig, ...interstitials, ...config },
      },
    });
    this.sdk.initSdk((text) => this.pass(text));
    // Otherwise the first advert would come in pieces.
    this.later(() => bundles.load('_kxsdk_ui'));
  }

  send(text: string) {
    const { cmd, data }: Message = JSON.parse(text);
    if (cmd === '/c/exitGame') {
      // The channel can't.
      this.later(() => tell('exitGame', { code: 1 }));
      return;
    }
    if (cmd === '/c/openAdv') {
      if (data.tag === 'inter') {
        // The one that the SDK draws itself; of any other the channel only says that it was shown.
        this.sdk.sendMsgToSdk(JSON.stringify({ cmd, data: { ...data, tag: 'sdkApply', advId: '1' } }));
        return;
      }
      if (data.tag !== 'banner') this.videos.add(data.advId);
    }
    this.sdk.sendMsgToSdk(text);
  }

  savePicture(canvas: HTMLCanvasElement) {
    download(canvas);
    return true;
  }

  close() {
    leavePage();
  }

  private pass(text: string) {
    const { cmd, data }: Message = JSON.parse(text);
    // The channel says the same of a copy that never was and of a cleared one. Neither may cost local progress.
    const isNoCopy = cmd === '/c/getUserCloudStorageResult' && data.data === '';
    const answer = isNoCopy ? JSON.stringify({ cmd, data: { ...data, data: undefined } }) : text;
    this.later(() => receive(answer));
    if (cmd === '/c/openAdvResult' && this.videos.delete(data.advId)) this.later(() => this.showVideo(data));
  }

  /** The demo only says that a video was opened: the page shows one in its place, and rewards it. */
  private showVideo({ code, advId }: Message['data']) {
    const end = (isSeen: boolean) => tell('rewardAdvResult', { code: isSeen ? 1 : 0, type: advId });
    if (code === 1) this.playAdvert(end);
    else end(false);
  }

  /** The SDK may answer within the game's call; the game expects it in a later frame. */
  private later(run: () => void) {
    tween<KxsdkHost>(this).wait(0).call(run).start();
  }
}
