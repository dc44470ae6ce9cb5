import type { KXNativeControllerHtml5 } from './hub/facade';
import type { KXSdkMiddleware as Middleware } from './hub/middleware';
import type { KXLog as Log } from './log';

/** What the game and its host page call. */
export type KXSDK = KXNativeControllerHtml5;

/** What `install` publishes to the page. */
declare global {
  var KXSDK: KXNativeControllerHtml5;
  var KXSdkMiddleware: Middleware;
  var KXLog: { console: Log };
}
