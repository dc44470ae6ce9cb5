import { system } from '../engine';

/** The clock of everything that the game stores or waits for. `CloudManager` sets it by the server. */
export const gameClock = {
  getDate: () => new Date(system.now()),
};

/** Seconds since a stored time of the device's clock. A time that lies ahead, since that was set back, counts as 0. */
export function secondsSince(time: number) {
  const now = system.now();
  return (now - (time > now ? 0 : time)) / 1000;
}

/**
 * A stored time at which something began. Where the clock has been set back since, it lies ahead: then it begins now,
 * and is stored so, or the player would wait for days.
 */
export function pastTime(time: number, restart: (now: number) => void) {
  const now = gameClock.getDate().getTime();
  if (time <= now) return time;
  restart(now);
  return now;
}
