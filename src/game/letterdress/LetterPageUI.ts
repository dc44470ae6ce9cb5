/*
 * Shows the letters page by page: the front with its gift, the back with the request and the way
 * to the dress-up. Choosing a tab stores the person, fills in both sides and turns the front up.
 * Taking the gift and finishing a makeover fill in the same texts again, so ticks, dots and price
 * follow the profile's lists. The chosen person is shared state: the price is worked out from it,
 * so it must be set before the texts are.
 */
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { Component, events, type Label, type Node, type ScrollView, type Sprite, Toggle } from '../../engine';
import { pressed } from '../common/pressed';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { LockData } from '../DataMgr/LockData';
import { giveReward } from '../UI/giveReward';
import { TopInfo } from '../UI/TopInfo';
import { DRESS_UP_VIDEO, type DressUpBtn } from './DressUpBtn';
import type { FriendPicture } from './FriendPicture';
import type { LetterPaper } from './LetterPaper';
import { greet, letterTexts } from './letterTexts';

export const DIAMONDS = 30;

/** The letters of former heroines, each with a gift and, overleaf, a request for a friend. */
export class LetterPageUI extends Component {
  /** One tab a person, "1" to "6", and what locks those who have not written yet. */
  personList!: Node;
  LockList!: Node;
  tabs!: ScrollView;
  paper!: LetterPaper;

  // The letter
  pageNode!: Node;
  pageBtns!: Node;
  salutation!: Label;
  nameLabel!: Label;
  letterLabel!: Label;
  mainTexNode!: Sprite;
  getBtn!: Node;
  tick!: Node;
  newNode!: Node;
  /** The gift flies from here. */
  diamondNode!: Node;

  // Overleaf
  page2Node!: Node;
  page2Btns!: Node;
  salutation2!: Label;
  main!: FriendPicture;
  request!: Label;
  signature!: Label;
  tick2!: Node;
  changebtn!: DressUpBtn;

  cChoosePerson = 1;
  // The profile's own lists, which go on growing.
  private readonly personArray = GamePersonData.Instance.GetLetterArray();
  private readonly rewardArray = GamePersonData.Instance.GetLetternReward();
  private readonly changePersonArray = GamePersonData.Instance.GetChangePersonReward();
  private readonly LetterName = letterTexts('name');
  private readonly letterTxt = letterTexts('thanks');
  private readonly ChangeTxt = letterTexts('request');

  onLoad() {
    // A friend who is dressed over this page may cost a video from then on.
    this.listen('onFriendDressed', () => this.SetFriendTxt(this.cChoosePerson));
  }

  start() {
    greet(this.salutation, this.salutation2);
  }

  /** Opens the latest letter. */
  ShowPage() {
    // The last entry counts as the latest letter; with no letters at all, person 1 is chosen.
    this.cChoosePerson = this.personArray.at(-1) ?? 1;
    for (const person of this.personArray) {
      const lock = this.LockList.find(`${person}`);
      if (lock) lock.active = false;
    }
    this.tabs.scrollTo({ x: 0 });
    // The row starts at its beginning, which is left as it is for persons 1 to 4; for 5 or 6 it
    // moves on to the far end.
    if (this.cChoosePerson > 4) this.tabs.scrollTo({ x: 1 }, 0.1);
    this.personList.find(`${this.cChoosePerson}`)?.getComponent(Toggle)?.click();
  }

  MainToggleChange(toggle: Toggle) {
    // Stored first, since the price on the back reads this field. The tabs 1 to 6 press with 43039
    // to 43044.
    this.cChoosePerson = Number(toggle.node.name);
    pressed(`${43038 + this.cChoosePerson}`);
    this.SetLetterTxt(this.cChoosePerson);
    // A tab chosen while the back is up brings the front of the new letter.
    this.showSide(true);
    this.paper.unfold(this.cChoosePerson);
  }

  SetLetterTxt(person: number) {
    // Tick, button and mark all hang on this one list, so a gift shows either as taken or as
    // waiting. Persons count from 1 and the texts from 0: person 3 reads entry 2.
    const isTaken = this.rewardArray.includes(person);
    this.nameLabel.text = this.LetterName[person - 1];
    this.letterLabel.text = this.letterTxt[person - 1];
    this.mainTexNode.picture = `s${person}`;
    this.tick.opacity = isTaken ? 255 : 0;
    this.getBtn.active = !isTaken;
    this.newNode.active = !isTaken;
    this.showDots();
    this.SetFriendTxt(person);
  }

  /**
   * Fills in the back alone, so that a finished makeover can refresh it without touching the
   * front. The person given must be the chosen one, because the price ignores the argument.
   */
  SetFriendTxt(person: number) {
    this.tick2.opacity = this.changePersonArray.includes(person) ? 255 : 0;
    this.changebtn.showPrice(this.costsVideo);
    this.main.show(person);
    this.request.text = this.ChangeTxt[person - 1];
    this.signature.text = this.LetterName[person - 1];
  }

  GetBtnClick() {
    const person = this.cChoosePerson;
    if (this.rewardArray.includes(person)) return;
    pressed('43037');
    AudioManager.Instance.playSound('jem');
    // Entered before the gift is paid out: a second tap then stops at the check above, and the
    // refresh below finds the gift taken.
    GamePersonData.Instance.AddLetterReward(person);
    // The bar counts them when they come.
    const bar = TopInfo.Instance;
    // Must come before the payment, or the bar would count the diamonds ahead of their icons. The
    // arrival releases the same bar that was held.
    bar?.holdBalances(true);
    const flight = { from: this.diamondNode.toWorld(), count: 10, onArrived: () => bar?.holdBalances(false) };
    giveReward({ kind: 'diamond', amount: DIAMONDS }, { reason: '', ...flight });
    this.SetLetterTxt(person);
    events.emit('onRefreshLetterTip');
  }

  NextBtnClick() {
    this.turnOver(false);
    if (this.cChoosePerson !== 1) BIManager.Instance.BIVideoEvent(DRESS_UP_VIDEO);
  }

  LeftBtnClick() {
    this.turnOver(true);
  }

  ChangeBtnClick() {
    pressed('43038');
    this.changebtn.open(this.cChoosePerson, this.costsVideo);
  }

  ReturnBtnClick() {
    pressed('43036');
    this.node.destroy();
  }

  /** Only the first friend's first dress-up is free, and one that was paid but not finished. */
  private get costsVideo() {
    // Person 1 is free until dressed and costs a video afterwards; person 3 costs one even the
    // first time, unless it is already paid. FirstLetterUI differs: there anybody is free while
    // nobody has been dressed.
    const isFree = this.cChoosePerson === 1 && !this.changePersonArray.includes(1);
    return !isFree && !LockData.Instance.isMakeoverPaid(this.cChoosePerson);
  }

  private turnOver(isFront: boolean) {
    pressed('43045');
    this.showSide(isFront);
    this.paper.turn();
  }

  private showSide(isFront: boolean) {
    for (const part of [this.pageNode, this.pageBtns]) part.active = isFront;
    for (const part of [this.page2Node, this.page2Btns]) part.active = !isFront;
  }

  /** Marks the letters whose gifts wait. */
  private showDots() {
    for (const { name, children } of this.personList.children) {
      const person = Number(name);
      const dot = children.find((child) => child.name === 'dot');
      // A dot needs both a letter that has come and a gift not yet taken, so a locked tab stays
      // without one.
      if (dot) dot.active = this.personArray.includes(person) && !this.rewardArray.includes(person);
    }
  }
}
