import type { LockRow, Rows } from '../../../tables/types';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { ResourceManager } from '../../common/ResourceManager';
import { GameData } from '../GameData';

/** Stands for "nothing locked": options count from 1. */
const NONE = [0];

/** Jewellery that is locked at first, the same in every chapter. */
const FIRST_LOCKS = {
  EarAD: [5, 6, 9, 10, 11, 13, 17, 18, 19],
  EarGold: [2, 4, 7, 8, 12, 14, 15],
  NecAD: [10, 11, 12, 14, 15, 17, 18, 19],
  NecGold: [2, 4, 5, 6, 8, 9],
};

type JewelleryList = keyof typeof FIRST_LOCKS;

const JEWELLERY_GATE = 14;

/** Which options of the choices are locked, and which of those the player has opened. */
export class LockData {
  private static instance?: LockData;

  private lockJson: Rows<LockRow> = {};
  /** Opened options: chapter, task and option joined by "_", and what has been paid for unfinished makeovers. */
  private lockStr = LocalStorgeManager.Instance.GetStrArray('LockStrArray') ?? [];

  static get Instance() {
    this.instance ??= new LockData();
    return this.instance;
  }

  constructor() {
    ResourceManager.Instance.loadJson<Rows<LockRow>>('Json/LockData.json', (table) => {
      this.lockJson = table;
    });
  }

  /** Creates the instance, which loads the table. */
  Init() {}

  // Choices among three options; the key is chapter and task ("1_16").

  /** What the names of the option pictures begin with. */
  GetUIName(key: string) {
    return this.lockJson[key]?.uiname ?? '';
  }

  /** Options that a video opens. */
  GetLockArray(key: string) {
    return this.stillLocked(key, 'LockID');
  }

  GetGoldArray(key: string) {
    return this.stillLocked(key, 'goldLock');
  }

  GetDiamondArray(key: string) {
    return this.stillLocked(key, 'diamondLock');
  }

  /** Opens an option for good ("1_16_3"). */
  AddLockStr(option: string) {
    if (!this.lockStr.includes(option)) this.saveLockStr([...this.lockStr, option]);
  }

  // Makeovers of letter friends. Somebody who closes the game before the photo goes on with what they had chosen and paid.

  /** Pays the makeover itself, or keeps an option of one of its steps ("3_1") as paid and as the one that is worn. */
  payMakeover(friend: number, option = '') {
    const kept = makeoverOf(friend) + option;
    this.saveLockStr([...this.lockStr.filter((other) => other !== kept), kept]);
  }

  /** Whether the option is paid, or else anything of the makeover. */
  isMakeoverPaid(friend: number, option = '') {
    return this.lockStr.some((paid) => paid.startsWith(makeoverOf(friend) + option));
  }

  /** The option of a step that was chosen last in an unfinished makeover. */
  wornOption(friend: number, step: number) {
    const chosen = this.lockStr.findLast((kept) => kept.startsWith(`${makeoverOf(friend)}${step}_`));
    return chosen && Number(chosen.split('_')[2]);
  }

  /** The friend's next makeover begins with her own clothes and is to be paid anew. */
  finishMakeover(friend: number) {
    this.saveLockStr(this.lockStr.filter((paid) => !paid.startsWith(makeoverOf(friend))));
  }

  // Earrings and necklaces

  GetEarringADLock(chapter: number) {
    return this.jewelleryOnShow(chapter, 'EarAD');
  }

  GetEarringGoldLock(chapter: number) {
    return this.jewelleryOnShow(chapter, 'EarGold');
  }

  GetNeckLaceADLock(chapter: number) {
    return this.jewelleryOnShow(chapter, 'NecAD');
  }

  GetNecklaceGoldLock(chapter: number) {
    return this.jewelleryOnShow(chapter, 'NecGold');
  }

  SetUnLockEarringAD(chapter: number, option: number) {
    this.openJewellery(chapter, 'EarAD', option);
  }

  SetUnLockEarringGoldAD(chapter: number, option: number) {
    this.openJewellery(chapter, 'EarGold', option);
  }

  SetUnLockNecklaceAD(chapter: number, option: number) {
    this.openJewellery(chapter, 'NecAD', option);
  }

  SetUnLockNecklaceGoldAD(chapter: number, option: number) {
    this.openJewellery(chapter, 'NecGold', option);
  }

  private saveLockStr(opened: string[]) {
    this.lockStr = opened;
    LocalStorgeManager.Instance.SaveStrArray('LockStrArray', opened);
  }

  private stillLocked(key: string, column: 'LockID' | 'goldLock' | 'diamondLock') {
    const options = String(this.lockJson[key]?.[column] ?? 0).split(',');
    return orNone(options.filter((option) => !this.lockStr.includes(`${key}_${option}`)).map(Number));
  }

  private jewelleryOnShow(chapter: number, list: JewelleryList) {
    return GameData.Instance.GetisShowReward(JEWELLERY_GATE) ? this.jewellery(chapter, list) : [...NONE];
  }

  private jewellery(chapter: number, list: JewelleryList) {
    const stored = LocalStorgeManager.Instance.GetIntArray(`Story${chapter}${list}`);
    return stored.length ? stored : [...FIRST_LOCKS[list]];
  }

  /** Works on the whole list, whatever is on show: an empty one would read as the first locks again. */
  private openJewellery(chapter: number, list: JewelleryList, option: number) {
    const rest = this.jewellery(chapter, list).filter((locked) => locked !== option);
    LocalStorgeManager.Instance.SaveIntArray(`Story${chapter}${list}`, orNone(rest));
  }
}

const makeoverOf = (friend: number) => `friend${friend}_`;

const orNone = (options: number[]) => (options.length ? options : [...NONE]);
