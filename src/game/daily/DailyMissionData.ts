import { gameClock, pastTime } from '../../common/gameClock';
import { StoredRecord } from '../../common/StoredRecord';
import { events } from '../../engine';
import { DateFormat, Tools } from '../../tools/Tools';
import { CombieConfData } from '../combieGame/CombieConfData';
import { CombieGameData } from '../combieGame/CombieGameData';

/** Missions count from 1. */
export const MISSIONS = [1, 2, 3, 4, 5, 6];

const giftBox = (number: number) => `boxdrop${number}_lv1`;
/** Paid once a day, when all missions are done. */
export const CHEST = giftBox(10);

/** How often a gift box is drawn, by its number. */
const BOX_WEIGHTS: Record<number, number> = {
  ...{ 1: 0.09, 2: 0.1, 3: 0.09, 4: 0.09, 5: 0.09, 6: 0.08 },
  ...{ 7: 0.1, 8: 0.09, 9: 0.11, 11: 0.08, 12: 0.08 },
};
const FIRST_AWARDS = [4, 4, 4, 9, 2, 9].map(giftBox);

interface DailyMissionSaveRecord {
  /** When the missions were last made anew, in milliseconds of the game clock. */
  lastDateTime: number;
  /** 1 once the awards of the first day have been given out. */
  firstMission: number;
  diamondAwardGot: number;
  /** What each mission asks for, what it pays, and 1 where it is done. */
  missionArr: string[];
  awardArr: string[];
  awardGotArr: number[];
}

const newRecord = (): DailyMissionSaveRecord => ({
  lastDateTime: 0,
  firstMission: 0,
  diamondAwardGot: 0,
  missionArr: MISSIONS.map(() => ''),
  awardArr: MISSIONS.map(() => ''),
  awardGotArr: MISSIONS.map(() => 0),
});

/** The day's missions: each wants an item of the merge game and pays a gift box for its board. */
export class DailyMissionData {
  private static instance?: DailyMissionData;

  readonly DATA_SIGN = 'data_dailyMission';
  private record!: StoredRecord<DailyMissionSaveRecord>;

  static get Instance() {
    if (!this.instance) {
      this.instance = new DailyMissionData();
      this.instance.initData();
    }
    return this.instance;
  }

  initData() {
    this.record = new StoredRecord(this.DATA_SIGN, newRecord());
    const { missionArr, awardArr } = this.data;
    if (this.record.isNew) this.buildData();
    else if ([...missionArr, ...awardArr].includes('')) this.buildMissionItems();
  }

  saveData() {
    this.record.save();
  }

  get data() {
    return this.record.data;
  }

  getLastDateTime() {
    return this.data.lastDateTime;
  }

  /** Whoever shows the missions asks for this first: the game may stay open overnight. */
  lookAtDay() {
    const last = pastTime(this.getLastDateTime(), (now) => {
      this.data.lastDateTime = now;
      this.saveData();
    });
    if (Tools.getDateSpan(new Date(last), gameClock.getDate(), 0) <= 0) return;
    this.buildData();
    events.emit('new_dailyMissions');
  }

  /** Begins a new day. */
  buildData() {
    const { data } = this;
    data.lastDateTime = gameClock.getDate().getTime();
    data.diamondAwardGot = 0;
    data.awardGotArr = MISSIONS.map(() => 0);
    this.buildMissionItems();
  }

  /** Draws other items and awards than there are now. A refresh leaves the missions that are done as they are. */
  buildMissionItems(isRefresh = false) {
    const { data } = this;
    const items = CombieConfData.Instance.getDailyMissionArr().filter((id) => !data.missionArr.includes(id));
    const weights = items.map(() => 1);
    const drawn = Tools.randomArrFromProperty(weights, MISSIONS.length).map((index) => items[index]);
    // Where too few are left, a mission stays.
    const renew = (list: string[], news: string[]) =>
      list.map((old, i) => (isRefresh && data.awardGotArr[i] ? old : (news[i] ?? old)));
    data.missionArr = renew(data.missionArr, drawn);
    data.awardArr = data.firstMission ? renew(data.awardArr, drawAwards(data.awardArr)) : FIRST_AWARDS;
    data.firstMission = 1;
    this.saveData();
  }

  getMissionItem(mission: number) {
    return this.data.missionArr[mission - 1];
  }

  getAwardItem(mission: number) {
    return this.data.awardArr[mission - 1];
  }

  isMissionGot(mission: number) {
    return this.data.awardGotArr[mission - 1] === 1;
  }

  /** The item is there, on the board or in storage. */
  isMissionReady(mission: number) {
    return !this.isMissionGot(mission) && CombieGameData.Instance.checkItemById(this.getMissionItem(mission));
  }

  countGot() {
    return MISSIONS.filter((mission) => this.isMissionGot(mission)).length;
  }

  /** Trades the item for the award. Tells whether that was possible. */
  exchange(mission: number) {
    if (!this.isMissionReady(mission)) return false;
    CombieGameData.Instance.deleteItemById(this.getMissionItem(mission));
    CombieGameData.Instance.addLevelAward(this.getAwardItem(mission));
    this.setMissionGot(mission);
    return true;
  }

  setMissionGot(mission: number) {
    this.data.awardGotArr[mission - 1] = 1;
    this.saveData();
  }

  isDiamondAwardGot() {
    return this.data.diamondAwardGot === 1;
  }

  /** Pays the chest, once a day. Tells whether it did. */
  takeChest() {
    if (this.isDiamondAwardGot() || this.countGot() < MISSIONS.length) return false;
    this.setDiamondAwardGot();
    CombieGameData.Instance.addLevelAward(CHEST);
    return true;
  }

  setDiamondAwardGot() {
    this.data.diamondAwardGot = 1;
    this.saveData();
  }

  /** Hours and minutes until midnight. */
  getRemainText() {
    const now = gameClock.getDate();
    return Tools.toDateFormat((24 * 60 - now.getHours() * 60 - now.getMinutes()) * 60, DateFormat.HM);
  }
}

/** Twice three boxes; a box may be in both. */
function drawAwards(current: string[]) {
  const numbers = Object.keys(BOX_WEIGHTS)
    .map(Number)
    .filter((number) => !current.includes(giftBox(number)));
  const weights = numbers.map((number) => BOX_WEIGHTS[number]);
  const half = MISSIONS.length / 2;
  const drawn = [half, half].flatMap((count) => Tools.randomArrFromProperty(weights, count));
  return drawn.map((index) => giftBox(numbers[index]));
}
