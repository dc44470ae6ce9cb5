/*
 * Fetches the time from a configured address and tells the game whether the device's clock is
 * further from it than a limit. The module registers the command; `answerTimeCheck` does the work
 * and takes from its caller the verdict for a failed request.
 */
import { KXConst } from '../const';
import { KXModuleBase } from '../hub/modules';
import type { Sdk } from '../sdk';
import { textOf } from '../tools/text';

const DEFAULT_LIMIT = 300_000;

/** Tells the game whether the device's clock is right. */
export class KXModuleDefault extends KXModuleBase {
  readonly className = 'KXModuleDefault';

  override init() {
    super.init();
    this.sdk.bus.addListener(KXConst.CMD_CHECK_TIME_CHANGE, 1, () => answerTimeCheck(this.sdk, true));
  }
}

/** Compares the device's clock with the service's. `isChangedWithoutAnswer` is what the game hears if that fails. */
export function answerTimeCheck(sdk: Sdk, isChangedWithoutAnswer: boolean) {
  const { config, http, world, log } = sdk;
  const number = Number.parseFloat(textOf(config.get('i_sdk_common_checktime_deferenceLimit')));
  // A configured 0 is kept; text that does not start with a number gives the default.
  const timeDeferenceLimit = Number.isNaN(number) ? DEFAULT_LIMIT : number;
  // Forced, so the answer does not wait for the channel information.
  const answer = (bChange: boolean, serverTime: number) =>
    sdk.response(KXConst.CMD_CHECK_TIME_CHANGE_RESULT, { bChange, serverTime, timeDeferenceLimit }, true);
  http.httpGet({
    url: config.text('s_sdk_common_checktime_url'),
    success: (text) => {
      const serverTime = Number.isFinite(Number(text)) ? Number(text) : 0;
      const difference = Math.abs(serverTime - world.now());
      log.log('checkTimeChange', world.now(), serverTime, difference);
      // With a limit of 300000, a difference of 300000 still passes and 300001 counts as a change.
      answer(difference > timeDeferenceLimit, serverTime);
    },
    fail: (reason) => {
      log.warn('checkTimeChange fail', reason);
      answer(isChangedWithoutAnswer, 0);
    },
  });
}
