import { KXAdvManager } from './adv/manager';
import type { MakeChannel } from './channel/base';
import { KXModuleKxsdkDemo } from './channel/demo';
import { KXModuleCdk } from './features/cdk';
import { KXModuleClipboard } from './features/clipboard';
import { KXModuleDefault } from './features/time';
import { KXModuleUserData } from './features/userData';
import type { KXModuleBase } from './hub/modules';
import type { Sdk } from './sdk';
import { KXModuleMegadata } from './statis/gameCommands';
import { KXStatisManager } from './statis/manager';
import { KXModuleCheckerManager } from './ui/checker';

/** The larger parts of the SDK, as the hub makes them. A test can put its own in their place. */
export interface Parts {
  /** The modules, in the order in which they start. */
  modules(sdk: Sdk): KXModuleBase[];
  advManager(sdk: Sdk): KXAdvManager;
  statisManager(sdk: Sdk): KXStatisManager;
  moduleCheckerManager(sdk: Sdk): KXModuleCheckerManager;
}

/** What the SDK is made of in a channel; without one it is the demo. */
export const partsIn = (channel: MakeChannel = (sdk) => new KXModuleKxsdkDemo(sdk)): Parts => ({
  modules: (sdk) => [
    new KXModuleCdk(sdk),
    new KXModuleMegadata(sdk),
    new KXModuleUserData(sdk),
    new KXModuleClipboard(sdk),
    new KXModuleDefault(sdk),
    channel(sdk),
  ],
  advManager: (sdk) => new KXAdvManager(sdk),
  statisManager: (sdk) => new KXStatisManager(sdk),
  moduleCheckerManager: (sdk) => new KXModuleCheckerManager(sdk),
});
