import { KXAdvManager } from './adv/manager';
import { KXModuleKxsdkDemo } from './channel/demo';
import { KXModuleCdk } from './features/cdk';
import { KXModuleClipboard } from './features/clipboard';
import { KXModuleDefault } from './features/time';
import { KXModuleUserData } from './features/userData';
import type { Parts } from './hub/parts';
import { KXModuleMegadata } from './statis/gameCommands';
import { KXStatisManager } from './statis/manager';

/** Stands in the place of a part that is still to come: takes every call and does nothing. */
const toCome = <Part extends object>() => new Proxy({}, { get: () => () => undefined }) as Part;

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
  moduleCheckerManager: () => toCome(),
};
