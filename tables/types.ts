/**
 * The forms of the content tables as the game reads them. In the configuration tables a list is a text of values
 * joined by ",", a matrix joins such lists by ";", and "-" stands for an absent value.
 */

/** One task of a chapter, keyed by its number. */
export interface TaskRow {
  type: number;
  info: string;
  picname: string;
  price: number;
  /** How many tasks are offered together when this one is the lowest unfinished. */
  showNum: number;
  talkNum: number;
  /** 0 no lines, 1 lines before the step, 2 lines after it. */
  talkTime: number;
  /** 0 the outfit, 1 the room, 2 the face. */
  changeType: number;
  rewards1: 'star1';
  rewards2: SecondReward;
}

export type SecondReward = 'gold' | 'diamand' | 'power' | 'heart';

/** One line of dialogue, keyed by task and line number ("3_1"). The first "x" stands for the heroine's name. */
export interface TalkRow {
  type: string;
  txt: string;
  show: string;
  hide: string;
  name: string;
  /** 1 the speaker stands on the left, 2 on the right. */
  namebox: 1 | 2;
  /** At home the view shows what this task has changed, if it isn't the line's own task; 0 for the person. A talk's first line tells. */
  about?: number;
}

/** Which options of a choice are locked at first, keyed by chapter and task ("1_16"). */
export interface LockRow {
  typeID: string;
  uiname: string;
  LockID: number | string;
  goldLock: number;
  goldPrice: number;
  diamondLock: number;
  diamondPrice: number;
}

/** What a former heroine and her friend write. */
export interface LetterRow {
  name: string;
  thanks: string;
  /** Asks for help for the friend. */
  request: string;
  friend: string;
  /** The friend's own first letter. */
  own: string;
}

export interface SaveKeyRow {
  Key: string;
}

export type Rows<Row> = Record<string, Row>;

/** The named tables of "config/GameJsonCfg". */
export interface GameConfig {
  activityMission: Rows<{ missionCount: number; awardType: number; award: number }>;
  blockGameLevel: Rows<{ ids: string; count: string }>;
  combieExtend: Rows<{
    exMinLevel: number;
    bubbleLevels_low: string;
    bubbleLevels: string;
    cd: number;
    bubbleAward: string;
    props: string;
  }>;
  combieInitData: Rows<Record<`vol${1 | 2 | 3 | 4 | 5 | 6 | 7}`, string>>;
  combieItem: Rows<{
    type: number;
    cd: number | '-';
    produceCount: number | '-';
    maxCount: number | '-';
    accDiamond: number | '-';
    price: number;
    missionDiamond: number;
    unlockGold: number;
    turnId: string;
    produceArr: string;
    propArr: number | string;
    name: string;
  }>;
  combieLevelInfo: Rows<{ ex: number; award: string }>;
  combieMission: Rows<{ target: string }>;
  combieShareItem: Rows<{ count: number; id: string; type: number }>;
  combieStore: Rows<{ prop: number; gold: number; diamond: number }>;
  combineType: Rows<{ str: string }>;
  dailyMission: Rows<{ name: string }>;
  gridIntro: Rows<{ intro: string }>;
  levelInfo: Rows<{
    activity: number;
    type: number;
    target: string;
    count: string;
    random: string;
    guide: string;
  }>;
  lottery: Rows<{ type: number; count: number; property: number; items: string }>;
  storagePrice: Rows<{ price: number }>;
  varietyName: Rows<{ name: string }>;
}
