import { system } from '../engine';

/** The clock of everything that the game stores or waits for. `CloudManager` sets it by the server. */
export const gameClock = {
  getDate: () => new Date(system.now()),
};
