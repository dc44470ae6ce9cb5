import { gameClock, pastTime } from '../../common/gameClock';
import { StoredRecord } from '../../common/StoredRecord';
import { events } from '../../engine';
import { TopInfoType } from '../UI/TopInfoType';

const newPlayer = () => ({
  heartCount: 0,
  /** 1 once the player has ever been given hearts. */
  gridUnlock: 0,
  /** Props chosen at a level's start: row blast, column blast, colour bomb. */
  propCountArr: [3, 3, 3],
  /** Tools used in a level: hammer, bow, single block, new blocks. */
  toolCountArr: [3, 3, 3, 3],
  /** Unlimited hearts: their start in milliseconds of the game clock and their length in seconds; 0 for none. */
  lastInfinityDate: 0,
  infinityTime: 0,
  toolUnlock: [1, 0, 0, 0],
  /** A level that is won and whose award was not taken yet; 0 for none. */
  wonLevel: 0,
  /** Its apples that no mission has counted yet. */
  wonApples: 0,
  /** Minutes of unlimited hearts that are won and have not begun. */
  minutesDue: 0,
  /** What the start of a level has taken that is not over yet: hearts, and pieces of each prop. */
  startHearts: 0,
  startProps: [0, 0, 0],
});

/** The grid puzzle's saved state. Props and tools count from 1. */
export class GridGameData {
  private static instance?: GridGameData;

  private readonly record = new StoredRecord('GridGame_data', newPlayer());

  static get Instance() {
    if (!this.instance) {
      this.instance = new GridGameData();
      // The game was closed during a level.
      this.instance.returnStart();
    }
    return this.instance;
  }

  constructor() {
    if (this.record.isNew) this.record.save();
  }

  getHeartCount() {
    return this.record.data.heartCount;
  }

  /** Adds hearts, or takes them if there are enough. Returns what there would be, also if nothing was taken. */
  setHeartCount(delta: number) {
    const { data } = this.record;
    const count = data.heartCount + delta;
    if (count < 0) return count;
    data.heartCount = count;
    if (delta > 0) data.gridUnlock = 1;
    this.record.save();
    events.emit('onBalanceChange', TopInfoType.Heart);
    return count;
  }

  /** Takes a heart for a start, if there is one. It comes back unless the level is won, lost or given up. */
  takeStartHeart() {
    const { data } = this.record;
    if (data.heartCount < 1) return false;
    data.startHearts = 1;
    this.setHeartCount(-1);
    return true;
  }

  /** Notes the props with which a level begins, for the same reason. */
  noteStartProps(areTaken: boolean[]) {
    this.record.data.startProps = areTaken.map(Number);
    this.record.save();
  }

  /** The level is lost or given up, or all has come back. */
  endStart() {
    this.record.data.startHearts = 0;
    this.noteStartProps([false, false, false]);
  }

  /** Gives back what a start has taken whose level never came to an end. */
  returnStart() {
    const { startHearts, startProps } = this.record.data;
    if (!startHearts && !startProps.some((pieces) => pieces)) return;
    this.endStart();
    startProps.forEach((pieces, i) => {
      if (pieces) this.setPropCount(i + 1, pieces);
    });
    if (startHearts) this.setHeartCount(startHearts);
  }

  isGridGameUnlock() {
    return this.record.data.gridUnlock === 1;
  }

  getPropCount(prop: number) {
    return this.record.data.propCountArr[prop - 1];
  }

  setPropCount(prop: number, delta: number) {
    return this.change(this.record.data.propCountArr, prop, delta);
  }

  getToolCount(tool: number) {
    return this.record.data.toolCountArr[tool - 1];
  }

  setToolCount(tool: number, delta: number) {
    return this.change(this.record.data.toolCountArr, tool, delta);
  }

  isToolUnlock(tool: number) {
    return this.record.data.toolUnlock[tool - 1] === 1;
  }

  setToolUnlock(tool: number) {
    this.record.data.toolUnlock[tool - 1] = 1;
    this.record.save();
  }

  getInfinityDate() {
    return pastTime(this.record.data.lastInfinityDate, (now) => this.setInfinityDate(now));
  }

  setInfinityDate(time: number) {
    this.record.data.lastInfinityDate = time;
    this.record.save();
  }

  getInfinityTime() {
    return this.record.data.infinityTime;
  }

  setInfinityTime(seconds: number) {
    this.record.data.infinityTime = seconds;
    this.record.save();
  }

  /** Starts a time of unlimited hearts, or lengthens the running one. */
  enterInfinityMode(minutes: number) {
    const now = gameClock.getDate().getTime();
    const length = this.getInfinityTime();
    const isRunning = length > 0 && this.getInfinityDate() + length * 1000 > now;
    if (!isRunning) this.setInfinityDate(now);
    this.setInfinityTime((isRunning ? length : 0) + minutes * 60);
  }

  getWonLevel() {
    return this.record.data.wonLevel;
  }

  getWonApples() {
    return this.record.data.wonApples;
  }

  setWonLevel(level: number, apples: number) {
    this.record.data.wonLevel = level;
    this.record.data.wonApples = apples;
    this.endStart();
  }

  getMinutesDue() {
    return this.record.data.minutesDue;
  }

  setMinutesDue(minutes: number) {
    this.record.data.minutesDue = minutes;
    this.record.save();
  }

  /** Like the hearts: a count never falls below 0. */
  private change(counts: number[], number: number, delta: number) {
    const count = counts[number - 1] + delta;
    if (count < 0) return count;
    counts[number - 1] = count;
    this.record.save();
    return count;
  }
}
