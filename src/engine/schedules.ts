import type { Component } from './Component';
import { guarded } from './system';

export interface Schedule {
  owner: Component;
  callback: () => void;
  interval: number;
  times: number;
  waited: number;
}

let entries: Schedule[] = [];

/** All schedules of all components, advanced by the frame. They rest while their node is inactive. */
export const schedules = {
  add(entry: Schedule) {
    this.remove((old) => old.owner === entry.owner && old.callback === entry.callback);
    entries.push(entry);
  },

  remove(isGone: (entry: Schedule) => boolean) {
    for (const entry of entries) if (isGone(entry)) entry.times = 0;
  },

  step(seconds: number) {
    // Schedules added meanwhile wait for the next frame.
    const count = entries.length;
    let isAnyOver = false;
    for (let i = 0; i < count; i++) {
      const entry = entries[i];
      if (!entry.times || !entry.owner.isValid) isAnyOver = true;
      if (!entry.times || !entry.owner.isValid || !entry.owner.node.isLive) continue;
      entry.waited += seconds;
      if (entry.waited < entry.interval) continue;
      // A long frame calls once and does not catch up.
      entry.waited = entry.interval ? entry.waited % entry.interval : 0;
      entry.times--;
      guarded(() => entry.callback.call(entry.owner));
    }
    // What has ended in this very frame goes with the next.
    if (isAnyOver) entries = entries.filter(({ times, owner }) => times > 0 && owner.isValid);
  },
};
