import type { MakeChannel } from './channel/base';
import { builtInConfig } from './config/builtin';
import { KXNativeControllerHtml5 } from './hub/facade';
import { KXSdkManager } from './hub/manager';
import { KXSdkMiddleware } from './hub/middleware';
import { KXLog } from './log';
import { partsIn } from './parts';
import { KXBase64 } from './tools/base64';
import type { JsonObject } from './tools/records';
import type { World } from './world';

export type { AdvError } from './adv/errorRules';
export { KXAdvNativeObjectBase, KXAdvObjectBase } from './adv/objectBase';
export { browserWorld } from './browserWorld';
export type { KXEvent } from './bus';
export { KXChannelModuleBase, type MakeChannel } from './channel/base';
export { KXConst } from './const';
export type { KXSDK } from './global';
export type { Sdk } from './sdk';
export type { JsonObject } from './tools/records';
export type { Engine, World } from './world';

export interface Deployment {
  /** Where the services are, for example "https://games.example.com". Without it nothing is sent. */
  serviceAddress?: string;
  /** Settings in place of the built-in ones: the game's ids, credentials of channels, single addresses. */
  config?: JsonObject;
  /** Makes what connects the SDK to its platform. Without it a demo simulates one. */
  channel?: MakeChannel;
}

/**
 * Publishes the SDK to the page as the globals `KXSDK`, `KXSdkMiddleware` and `KXLog`, and returns the first. It starts
 * nothing: that is for the host to do, with `KXSDK.initSdk(callback)`.
 */
export function install(world: World, { serviceAddress, config, channel }: Deployment = {}, page: object = globalThis) {
  const log = new KXLog(world);
  const middleware = new KXSdkMiddleware(log, () => new KXSdkManager(world, partsIn(channel), log, cConfig));
  const KXSDK = new KXNativeControllerHtml5(world, log, middleware);

  // The settings go the way that deployments pack them, so that a fault of the coding shows at each start.
  const packed = KXBase64.encode(JSON.stringify({ ...builtInConfig(serviceAddress), ...config }));
  log.log('cConfig压缩测试');
  const cConfig: JsonObject = JSON.parse(KXBase64.decode(packed));
  log.log('cConfig解压缩测试');

  Object.assign(page, { KXLog: { console: log }, KXSdkMiddleware: middleware, KXSDK });
  return KXSDK;
}
