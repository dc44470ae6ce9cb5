import type { KXAdvManager } from './adv/manager';
import type { KXEventDispatcher } from './bus';
import type { KXConfig } from './config/config';
import type { KXCopManager } from './config/cop';
import type { KXChannelInfo } from './hub/channelInfo';
import type { KXSdkModuleLoader } from './hub/modules';
import type { KXLog } from './log';
import type { KXStatisManager } from './statis/manager';
import type { KXConsoleFilter } from './tools/console';
import type { KXHttp } from './tools/http';
import type { KXRandom } from './tools/random';
import type { KXStorageManager } from './tools/storage';
import type { KXModuleCheckerManager } from './ui/checker';
import type { World } from './world';

/** What every part of the SDK is given: the world outside, the tools, and the other parts. */
export interface Sdk {
  readonly world: World;
  readonly log: KXLog;
  readonly bus: KXEventDispatcher;
  readonly config: KXConfig;
  readonly storage: KXStorageManager;
  readonly http: KXHttp;
  readonly random: KXRandom;
  readonly console: KXConsoleFilter;

  readonly loader: KXSdkModuleLoader;
  readonly channelInfo: KXChannelInfo;
  readonly copManager: KXCopManager;
  readonly advManager: KXAdvManager;
  readonly statisManager: KXStatisManager;
  readonly moduleCheckerManager: KXModuleCheckerManager;

  /** Whether the game may start. */
  bAllowStartGame: boolean;

  /** The SDK's clock: seconds since 1970, with a fraction. */
  time(): number;
  /** Sends the game an answer, or keeps it until the channel information has gone out. `force` sends it at once. */
  response(cmd: string, data: object, force?: boolean): void;
  /** The last texts that the game and the SDK sent each other, oldest first. */
  getSdkCommunicationLog(): readonly string[];
}
