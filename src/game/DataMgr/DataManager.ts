import { gameClock } from '../../common/gameClock';
import { StoredRecord } from '../../common/StoredRecord';
import { Tools } from '../../tools/Tools';
import { CombieGameData } from '../combieGame/CombieGameData';
import { DailyMissionData } from '../daily/DailyMissionData';
import { GamePersonData } from './GamePersonData';

/** The sign-in box pays so many days, then begins anew. */
const SIGN_IN_DAYS = 8;

const newPlayer = (now: number) => ({
  gold: 0,
  firstLogin: now,
  lastLogin: now,
  /** 0 when no sign-in counts. */
  lastSignIn: 0,
  signDays: 0,
  /** 1 where the day's plain or doubled reward has been taken. */
  signGetArr: [0, 0],
  sharedId: [] as number[],
  shareSelfAwardId: 0,
  /** 1 when the player counts as past the first guides. */
  guideEnd: 0,
  /** Empty in records from before there were versions. */
  guideVersion: '',
});

type PlayerData = ReturnType<typeof newPlayer>;

interface UnlockData {
  /** Flags with numbers of their own. */
  sign_id: Record<string, Record<number, 1>>;
  sign_data: Record<string, 1>;
}

/** The player's days (logins, sign-ins) and one-time flags. There is nothing to ask before `init`. */
export class DataManager {
  private static instance?: DataManager;

  /** The hour at which a day begins. */
  readonly refreshSignHour = 0;
  readonly guideVersionStr = '1.0.0';
  isInitOver = false;
  private player!: StoredRecord<PlayerData>;
  private unlocks!: StoredRecord<UnlockData>;

  static get Instance() {
    this.instance ??= new DataManager();
    return this.instance;
  }

  get playerData() {
    return this.player.data;
  }

  get unlockData() {
    return this.unlocks.data;
  }

  /** Loads both records and begins a new day if one has come since the last start. Needs the game clock. */
  init() {
    console.debug('[DataMgr]=================>初始化数据');
    const now = gameClock.getDate();
    this.player = new StoredRecord('data_playerdata', newPlayer(now.getTime()));
    this.checkGuides();
    this.checkSignIn();
    this.unlocks = new StoredRecord<UnlockData>('data_unlockdata', { sign_id: {}, sign_data: {} });
    const days = this.daysSince(this.playerData.lastLogin);
    console.debug(`[DataMgr][登陆]距离上次登陆时间间隔 ${days} 天`);
    if (days >= 1) {
      console.debug('[DataMgr][登陆]登陆时间跨越一天，重置每日数据');
      DailyMissionData.Instance.lookAtDay();
      this.playerData.signGetArr = [0, 0];
    }
    this.playerData.lastLogin = now.getTime();
    this.isInitOver = true;
    this.player.save();
    console.debug('[DataMgr]=================>初始化数据完成');
  }

  // Sign-in

  isSignedToday() {
    const { lastSignIn } = this.playerData;
    return lastSignIn !== 0 && Tools.isDayUsed(new Date(lastSignIn), gameClock.getDate(), this.refreshSignHour);
  }

  /** The days of this cycle. The next one begins on the day after the last one ended; missed days lose nothing. */
  getSignDays() {
    const { signDays } = this.playerData;
    return signDays >= SIGN_IN_DAYS && !this.isSignedToday() ? 0 : signDays;
  }

  signIn() {
    this.playerData.signDays = this.getSignDays() + 1;
    this.playerData.lastSignIn = gameClock.getDate().getTime();
    this.player.save();
    return this.playerData.signDays;
  }

  gotSignItem(reward: 1 | 2) {
    return this.playerData.signGetArr[reward - 1] === 1;
  }

  setSignItemGot(reward: 1 | 2) {
    this.playerData.signGetArr[reward - 1] = 1;
    this.player.save();
  }

  /** Days since the last sign-in; more than a cycle if there is none. */
  getSignSpan() {
    const { lastSignIn } = this.playerData;
    const days = lastSignIn === 0 ? SIGN_IN_DAYS : this.daysSince(lastSignIn);
    console.debug(`[DataMgr]获取签到间隔天数 ${days}`);
    return days;
  }

  // One-time flags

  isGuide(name: string) {
    return this.isUnlocked(`guide_${name}`);
  }

  setGuide(name: string) {
    this.setUnlockState(`guide_${name}`);
  }

  isGuideEnd() {
    return this.playerData.guideEnd === 1;
  }

  isUnlocked(key: string, number?: number) {
    const { sign_id, sign_data } = this.unlockData;
    return (number === undefined ? sign_data[key] : sign_id[key]?.[number]) === 1;
  }

  setUnlockState(key: string, numbers?: number | number[]) {
    const { sign_id, sign_data } = this.unlockData;
    if (numbers === undefined) {
      sign_data[key] = 1;
    } else {
      sign_id[key] ??= {};
      for (const number of [numbers].flat()) sign_id[key][number] = 1;
    }
    this.unlocks.save();
  }

  // The player's record of itself

  getPlayerFirstLogin() {
    return new Date(this.playerData.firstLogin);
  }

  isNewPlayer() {
    return this.playerData.firstLogin === this.playerData.lastLogin;
  }

  getPlayerGold() {
    return this.playerData.gold;
  }

  addPlayerGold(amount: number) {
    this.playerData.gold += amount;
    this.player.save();
    return this.playerData.gold;
  }

  consumeGold(amount: number, onPaid?: () => void, onShort?: () => void) {
    if (this.playerData.gold >= amount) {
      this.addPlayerGold(-amount);
      onPaid?.();
    } else {
      onShort?.();
    }
    return this.playerData.gold;
  }

  // Whole days: where the clocks were changed in between, a day has 23 or 25 hours.
  private daysSince(time: number) {
    return Math.round(Tools.getDateSpan(new Date(time), gameClock.getDate(), this.refreshSignHour));
  }

  /** Players from before the guides had versions do not get them again. */
  private checkGuides() {
    const { playerData, player } = this;
    const isOld = !player.isNew && playerData.guideVersion !== this.guideVersionStr;
    playerData.guideVersion = this.guideVersionStr;
    const hasPlayed = CombieGameData.Instance.getGuideProgress() > 0 || GamePersonData.Instance.isInit;
    if (!isOld || playerData.guideEnd === 1 || !hasPlayed) return;
    playerData.guideEnd = 1;
    GamePersonData.Instance.SetInitStory1();
    GamePersonData.Instance.SetisInit();
  }

  private checkSignIn() {
    const { playerData } = this;
    // A damaged record; no day is between two others.
    playerData.signDays = Math.max(0, Math.floor(playerData.signDays));
    if (playerData.signDays === 0 || this.getSignDays() > 0) return;
    console.debug('[DataMgr]签到满七天重置');
    // The day itself stays taken, should the clock come back to it.
    playerData.signDays = 0;
  }
}
