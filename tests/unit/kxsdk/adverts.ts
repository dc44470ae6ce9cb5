/*
 * Starts a test SDK with the real advert manager and one platform module whose adverts are driven
 * by hand. A command goes in through `sdk.onRequest`, the advert notes the request, and a test
 * then calls `appear`, `click` or `closeAdv` to report back to the manager. Answers gather in one
 * `received` list, which `ask`, `open` and `take` share. `serve` sets the advert list, at the
 * start or later.
 */
import { KXAdvManager } from '../../../lib/kxsdk/adv/manager';
import { KXAdvNativeObjectBase, KXAdvObjectBase } from '../../../lib/kxsdk/adv/objectBase';
import type { KXEvent } from '../../../lib/kxsdk/bus';
import { KXModuleBase } from '../../../lib/kxsdk/hub/modules';
import type { Sdk } from '../../../lib/kxsdk/sdk';
import type { KXStatisManager } from '../../../lib/kxsdk/statis/manager';
import type { JsonObject } from '../../../lib/kxsdk/tools/records';
import { answers, spyPart, testSdk } from './sdk';

/** An advert that waits for a test to say what becomes of it, unless its `onShow` says so at once. */
export class FakeAdvert extends KXAdvObjectBase {
  readonly className = 'Fake';
  requests: JsonObject[] = [];
  onShow?: (data: JsonObject) => void;
  loads = 0;
  initState: unknown;

  loadAdv() {
    this.loads += 1;
  }

  showAdv(data: JsonObject) {
    this.requests.push(data);
    this.onShow?.(data);
  }

  /** The advert is on screen. */
  appear(msg = 'shown') {
    // The newest request is the one shown, so `showAdv` must have run before. `click` and
    // `closeAdv` pass this same object on.
    this.showData = this.requests.at(-1)!;
    this.isOpened = true;
    this.sdk.advManager.onAdvObjectLifeCycleShow(this.advKey, msg, this.showData);
  }

  click() {
    this.sdk.advManager.onAdvObjectLifeCycleClick(this.advKey, 'clicked', this.showData!);
  }

  closeAdv() {
    this.isOpened = false;
    this.sdk.advManager.onAdvObjectLifeCycleClose(this.advKey, this.showData!);
  }

  getMainClassName() {
    return 'FakeMain';
  }

  receiveInitState(state: unknown) {
    this.initState = state;
  }
}

export class FakeNative extends KXAdvNativeObjectBase {
  readonly className = 'Native';
  heard: string[] = [];
  loadAdv() {}
  showAdv() {}
  closeAdv() {}
  getMainClassName() {
    return '';
  }
  receiveInitState() {}
  clickNativeAdv({ type }: KXEvent) {
    this.heard.push(type);
  }
  closeNativeAdv({ type }: KXEvent) {
    this.heard.push(type);
  }
}

/** Makes adverts whose type is the beginning of their argument: "video1" is a video. */
class FakePlatform extends KXModuleBase {
  readonly className = 'FakePlatform';

  override getSubAdModuleClassName() {
    return ['Fake', 'Native'];
  }

  override getAdMainClassName() {
    return 'FakeMain';
  }

  override createSubAdObj(className: string, arg: string) {
    // This argument lets a test see what the SDK does when an advert cannot be made.
    if (arg === 'broken') throw new Error('no such unit');
    const Advert = className === 'Native' ? FakeNative : FakeAdvert;
    // Class Fake with the argument "video12" gives the type "video" and the key "Fake_video12",
    // under which `advert('video12')` looks it up.
    return new Advert(this.sdk, arg, arg.replace(/\d+$/, ''), `${className}_${arg}`);
  }

  override createMainAdObj() {
    return { initState: 'ready' };
  }
}

const template = (...args: unknown[]) => ({ moduleName: 'Fake', rewardType: 'show', args, rcd: 0 });
/**
 * Puts all tids in one scheme with equal weights: `slot('a', 'b')` has the tids a and b with a
 * weight of 100 each.
 */
const slot = (...tids: unknown[]) => ({
  rcd: 0,
  schemes: [{ tids, tidWeights: tids.map(() => 100), weight: 100 }],
});
export const fixture = { template, slot };

/** A started SDK whose adverts come from a platform made for tests. */
export function adverts(list?: { templates: JsonObject; advSlots: JsonObject }, config: JsonObject = {}) {
  const statis = spyPart<KXStatisManager>();
  const sdk = testSdk({
    parts: {
      modules: (itsSdk: Sdk) => [new FakePlatform(itsSdk)],
      advManager: (itsSdk) => new KXAdvManager(itsSdk),
      statisManager: () => statis,
    },
    config,
  });
  const { received, callback } = answers();
  sdk.initKxsdk(callback);
  sdk.onRequest(JSON.stringify({ cmd: '/c/setVersion' }));

  const serve = (showList: unknown, more: JsonObject = {}) => {
    // Text goes in unchanged, so a test can serve a list that is not valid JSON.
    const text = typeof showList === 'string' ? showList : JSON.stringify(showList);
    sdk.config.updateValueByCop({ o_sdk_adv_show_list: text, ...more });
    sdk.bus.dispatch('/sdk/onCopChanged', {});
  };
  if (list) serve(list);
  // Drops the answers to the start-up, so that a test sees only its own. The array is emptied in
  // place because the callback goes on filling it.
  received.length = 0;

  /** Sends a command and gives the answers that came at once. */
  const ask = (cmd: string, data: JsonObject = {}) => {
    const before = received.length;
    sdk.onRequest(JSON.stringify({ cmd: `/c/${cmd}`, data }));
    // The answers are copied, not taken out, so a later `take` still returns them. `slice(3)`
    // drops the leading "/c/".
    return received.slice(before).map((answer) => [answer.cmd.slice(3), answer.data] as const);
  };
  const open = (advId: string) => ask('openAdv', { advId })[0]?.[1].msg;
  /** The answers since the last call. */
  const take = () => received.splice(0).map((answer) => answer.cmd.slice(3));
  const advert = (arg: string) => sdk.advManager.getAdvObjectByAdvKey(`Fake_${arg}`) as FakeAdvert;
  return { sdk, statis, serve, ask, open, take, advert };
}
