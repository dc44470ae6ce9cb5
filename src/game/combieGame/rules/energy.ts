import { CombieGameData, maxEnergy } from '../CombieGameData';
import { now } from './board';

/** Seconds in which one comes back. */
export const addEnergyTime = 180;

/** Credits the energy that has grown back; a period begun counts on. Returns how much there was. */
export function regenerateEnergy() {
  const record = CombieGameData.Instance;
  const energy = record.getEnergy();
  const since = energy < maxEnergy && record.getEnergyTime();
  if (!since) return 0;
  const periods = Math.floor((now() - since) / 1000 / addEnergyTime);
  const grown = Math.min(periods, maxEnergy - energy);
  if (grown <= 0) return 0;
  record.setEnergy(grown);
  record.setEnergyTime(since + grown * addEnergyTime * 1000);
  return grown;
}

/** Seconds of unlimited energy that are left. */
export function unlimitedEnergyLeft() {
  const record = CombieGameData.Instance;
  const end = record.getInfinityDate() + record.getInfinityTime() * 1000;
  return Math.max(0, (end - now()) / 1000);
}

/** Starts a time of unlimited energy, or lengthens the running one. */
export function enterInfinityMode(seconds: number) {
  const record = CombieGameData.Instance;
  if (unlimitedEnergyLeft() > 0) return record.setInfinityTime(record.getInfinityTime() + seconds);
  record.setInfinityDate(now());
  record.setInfinityTime(seconds);
}
