import { tween } from '../engine';

const SECONDS_BEFORE_RETRY = 3;

/** Asks for something; calls back with an error or without one, then or later. */
type Ask = (done: (error?: unknown) => void) => void;

/** What the player waits for and what has failed to come. */
const missing = new Set<Ask>();

/** What the game cannot do without. */
export const downloads = {
  /** Asks until it comes. Without `onCome` nobody waits for it yet. Returns what to call when nobody waits any more. */
  need(ask: Ask, onCome?: () => void) {
    let isAwaited = !!onCome;
    const attempt = () =>
      ask((error) => {
        if (!error) {
          missing.delete(ask);
          return onCome?.();
        }
        if (isAwaited) missing.add(ask);
        retry.start();
      });
    const retry = tween({}).wait(SECONDS_BEFORE_RETRY).call(attempt);
    attempt();
    return () => {
      isAwaited = false;
      missing.delete(ask);
    };
  },

  /** The player waits for something of which the last attempt has failed. */
  get areFailing() {
    return missing.size > 0;
  },
};
