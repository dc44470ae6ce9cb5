import { CloudManager } from '../../cloud/CloudManager';
import { StoredRecord } from '../../common/StoredRecord';
import { events } from '../../engine';
import { GameData } from '../GameData';

const DAY = 24 * 60 * 60 * 1000;

/** The merge game's saved state, with the stars that every story task costs. */
export class CombieGameData {
  private static instance?: CombieGameData;

  private readonly record = new StoredRecord('CombieGame_data', {
    startCount: GameData.Instance.GetCopConfig().defaultStarNum,
    energyCount: 100,
    /** Since when energy grows back, in milliseconds. */
    energyTime: 0,
    /** Energy bought with diamonds since a noon; its price rises until the next one. */
    diamondEnergyCount: 0,
    diamondEnergyDate: 0,
    guideProgress: 0,
  });

  static get Instance() {
    this.instance ??= new CombieGameData();
    return this.instance;
  }

  getStarCount() {
    return this.record.data.startCount;
  }

  /** Adds stars, or takes them if there are enough. Returns what the count would be, also if nothing was taken. */
  setStarCount(delta: number) {
    const count = this.getStarCount() + delta;
    if (count < 0) return count;
    this.record.data.startCount = count;
    this.record.save();
    return count;
  }

  getEnergy() {
    return this.record.data.energyCount;
  }

  /** Adds energy, or takes it if there is enough. Returns what there would be, also if nothing was taken. */
  setEnergy(delta: number) {
    const { data } = this.record;
    const energy = data.energyCount + delta;
    if (energy >= 0) {
      data.energyCount = energy;
      if (energy === 99 && delta < 0) data.energyTime = CloudManager.Instance.getDate().getTime();
    }
    events.emit('onEnergyChange');
    this.record.save();
    return energy;
  }

  /** In diamonds, for 100 energy. */
  getDiamondEnergyPrice() {
    return 10 * 2 ** this.getDiamondEnergyCount();
  }

  addDiamondEnergyCount() {
    this.record.data.diamondEnergyCount = this.getDiamondEnergyCount() + 1;
    this.record.save();
  }

  private getDiamondEnergyCount() {
    const { data } = this.record;
    const now = CloudManager.Instance.getDate();
    if (!data.diamondEnergyDate || now.getTime() - data.diamondEnergyDate >= DAY) {
      data.diamondEnergyDate = new Date(now).setHours(12, 0, 0, 0);
      data.diamondEnergyCount = 0;
    }
    return data.diamondEnergyCount;
  }

  getGuideProgress() {
    return this.record.data.guideProgress;
  }
}
