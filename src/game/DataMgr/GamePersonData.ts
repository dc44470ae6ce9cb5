import { AudioManager } from '../../common/AudioManager';
import { copConfig } from '../../common/CopConfig';
import { gameClock, pastTime } from '../../common/gameClock';
import { LocalStorgeManager } from '../../common/LocalStorgeManager';
import { type Frame, system } from '../../engine';

const LETTER_FRIENDS_GATE = 32;

const stored = (key: string) => LocalStorgeManager.Instance.GetInt(key);
const storedList = (key: string) => LocalStorgeManager.Instance.GetIntArray(key);
const save = (key: string, value: number) => LocalStorgeManager.Instance.SaveInt(key, value);

/** The player's profile, and a few things that scenes tell each other while the game runs. */
export class GamePersonData {
  private static instance?: GamePersonData;

  /** The heroine's name. */
  PerosnName = system.store.getItem('PersonName') || '奥莉';
  /** The next level of the grid puzzle. */
  gameLevel = Math.max(1, stored('GameLevel') ?? 1);
  /** The first task has been paid. */
  isInit = !!stored('GameInit');
  /** Chapter 1's second task has been paid: its guided start is over. */
  Story1isInit = !!stored('Story1Init');
  Story2isInit = !!stored('Story2Init');
  /** The turntable has been unlocked. */
  isShowRotBtn = !!stored('isFirstRotBtn');
  isShowDiamondTip = !!stored('isShowDiamondTip');
  /** Former heroines whose letter has arrived, and those whose letter has paid its reward. */
  GetLetterPerson = storedList('GetLetterPerson');
  GetLetterReward = storedList('GetLetterReward');
  /** Letter friends who have been dressed, and those who have been chosen. */
  ChangeLetterPerson = storedList('ChangeLetterPerson');
  chooseFriendArray = storedList('chooseFriendArray');
  /** The last choice of a friend, in milliseconds of the game clock. */
  chooseFreindT = stored('choosefriendTime');
  /** The tile challenge: the day of its last refresh, tries left, levels cleared since. */
  RefreshBlockDay = stored('BlockDay') ?? -1;
  BlockTimes = Math.max(0, stored('BlockTimes') ?? 3);
  BlockLevel = Math.max(0, stored('BlockLevel') ?? 0);

  // Only for this run

  /** Confirming a choice finishes a task; otherwise the player is choosing anew. */
  isInTask = true;
  /** Off while the first opening of chapter 1 plays, which no advert may interrupt. */
  isInitEnd = true;
  /** A task that was chosen in another scene and is to be opened in the chapter's. */
  OtherSceneTask = 0;
  isFirstLoading = true;
  /** The picture taken at the end of a chapter. */
  tempHeartSprite?: Frame;
  SettingRecordBtn = true;
  private changeSoundNum: 1 | 2 = 1;

  /** The option locked behind gold by letter friend and step of the dressing; 0 for none. */
  private readonly ChangeGoldLock = [
    [2, 3, 2, 0],
    [2, 3, 3, 0],
    [2, 1, 1, 0],
    [2, 2, 3, 0],
    [2, 2, 3, 0],
    [2, 3, 3, 0],
    [2, 3, 3, 0],
    [2, 3, 3, 0],
  ];
  /** The same behind a video. */
  private readonly ChangeADLock = [
    [3, 2, 3, 0],
    [1, 1, 2, 0],
    [1, 3, 2, 0],
    [3, 3, 2, 0],
    [3, 3, 2, 0],
    [1, 1, 1, 0],
    [1, 1, 1, 0],
    [1, 1, 1, 0],
  ];

  static get Instance() {
    this.instance ??= new GamePersonData();
    return this.instance;
  }

  SavePersonName(name: string) {
    this.PerosnName = name;
    system.store.setItem('PersonName', name);
  }

  SetisInit() {
    this.isInit = true;
    save('GameInit', 1);
  }

  SetInitStory1() {
    this.Story1isInit = true;
    save('Story1Init', 1);
  }

  SetInitStory2() {
    this.Story2isInit = true;
    save('Story2Init', 1);
  }

  SetShowRotBtn() {
    this.isShowRotBtn = true;
    save('isFirstRotBtn', 1);
  }

  SetDiamondTip() {
    this.isShowDiamondTip = true;
    save('isShowDiamondTip', 1);
  }

  GetGameLevel() {
    return this.gameLevel;
  }

  SetGameLevel(level: number) {
    this.gameLevel = level;
    save('GameLevel', level);
  }

  // Letters and letter friends

  AddLetterPerson(person: number) {
    if (!this.GetLetterPerson.includes(person)) this.GetLetterPerson.push(person);
    LocalStorgeManager.Instance.SaveIntArray('GetLetterPerson', this.GetLetterPerson);
  }

  AddLetterReward(person: number) {
    this.GetLetterReward.push(person);
    LocalStorgeManager.Instance.SaveIntArray('GetLetterReward', this.GetLetterReward);
  }

  AddChangeLetterPerson(person: number) {
    this.ChangeLetterPerson.push(person);
    LocalStorgeManager.Instance.SaveIntArray('ChangeLetterPerson', this.ChangeLetterPerson);
  }

  AddFriendPerson(person: number) {
    this.chooseFriendArray.push(person);
    LocalStorgeManager.Instance.SaveIntArray('chooseFriendArray', this.chooseFriendArray);
  }

  GetLetterArray() {
    return this.GetLetterPerson;
  }

  GetLetternReward() {
    return this.GetLetterReward;
  }

  GetChangePersonReward() {
    return this.ChangeLetterPerson;
  }

  GetFriendArray() {
    return this.chooseFriendArray;
  }

  SetChooseFriendTime() {
    this.chooseFreindT = gameClock.getDate().getTime();
    save('choosefriendTime', this.chooseFreindT);
  }

  GetFriendTime() {
    return this.chooseFreindT && pastTime(this.chooseFreindT, () => this.SetChooseFriendTime());
  }

  /** Friends and steps count from 1. */
  CheckGoldLock(friend: number, step: number) {
    return this.lockOnShow(this.ChangeGoldLock, friend, step);
  }

  CheckADLock(friend: number, step: number) {
    return this.lockOnShow(this.ChangeADLock, friend, step);
  }

  // The tile challenge

  GetBlockDay() {
    return this.RefreshBlockDay;
  }

  SetBlockDay(day: number) {
    this.RefreshBlockDay = day;
    save('BlockDay', day);
  }

  GetBlockTimes() {
    return this.BlockTimes;
  }

  AddBlockTimes(amount: number, isReset: boolean) {
    this.BlockTimes = (isReset ? 0 : this.BlockTimes) + amount;
    save('BlockTimes', this.BlockTimes);
  }

  GetBlockLevel() {
    return this.BlockLevel;
  }

  /** Counts a cleared level, or starts again at 0. */
  SetBlockLevel(isReset = false) {
    this.BlockLevel = isReset ? 0 : this.BlockLevel + 1;
    save('BlockLevel', this.BlockLevel);
  }

  /** Two sounds take turns. */
  PlayChangeSound() {
    AudioManager.Instance.playSound(`change${this.changeSoundNum}`);
    this.changeSoundNum = this.changeSoundNum === 1 ? 2 : 1;
  }

  private lockOnShow(locks: number[][], friend: number, step: number) {
    return copConfig.isRewardOn(LETTER_FRIENDS_GATE) ? (locks[friend - 1]?.[step - 1] ?? 0) : 0;
  }
}
