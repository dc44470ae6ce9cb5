import { KXAdvManager } from './adv/manager';
import { KXModuleKxsdkDemo } from './channel/demo';
import { KXModuleCdk } from './features/cdk';
import { KXModuleClipboard } from './features/clipboard';
import { KXModuleDefault } from './features/time';
import { KXModuleUserData } from './features/userData';
import type { Parts } from './hub/parts';
import { KXModuleMegadata } from './statis/gameCommands';
import { KXStatisManager } from './statis/manager';
import { KXModuleCheckerManager } from './ui/checker';

/** What the SDK is made of. */
export const parts: Parts = {
  modules: (sdk) => [
    new KXModuleCdk(sdk),
    new KXModuleMegadata(sdk),
    new KXModuleUserData(sdk),
    new KXModuleClipboard(sdk),
    new KXModuleDefault(sdk),
    new KXModuleKxsdkDemo(sdk),
  ],
  advManager: (sdk) => new KXAdvManager(sdk),
  statisManager: (sdk) => new KXStatisManager(sdk),
  moduleCheckerManager: (sdk) => new KXModuleCheckerManager(sdk),
};
