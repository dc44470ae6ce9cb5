/*
 * Shows one friend's letter and leads from it to the dress-up. ShowPage stores the friend and
 * fills in texts, picture and paper, then RefreshPage works out the price, the tick and the reward
 * note from the list of dressed friends. A press on the button works the price out anew, and the
 * letter is destroyed once the dress-up page has been asked for.
 */
import { BIManager } from '../../common/BIManager';
import { Component, type Label, type Node } from '../../engine';
import { pressed } from '../common/pressed';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { LockData } from '../DataMgr/LockData';
import { DRESS_UP_VIDEO, type DressUpBtn } from './DressUpBtn';
import type { FriendPicture } from './FriendPicture';
import type { LetterPaper } from './LetterPaper';
import { greet, letterTexts } from './letterTexts';

/** A letter friend asks for a makeover herself. */
export class FirstLetterUI extends Component {
  paper!: LetterPaper;
  salutation!: Label;
  nameLabel!: Label;
  infoLabel!: Label;
  mainTex!: FriendPicture;
  changeBtn!: DressUpBtn;
  tickNode!: Node;
  /** Tells what the player's first makeover of a friend brings. */
  flNode!: Node;

  private choosePersonID = 1;
  private readonly changePersonArray = GamePersonData.Instance.GetChangePersonReward();
  private readonly nameArray = letterTexts('friend');
  private readonly infoArray = letterTexts('own');

  start() {
    greet(this.salutation);
  }

  ShowPage(friend = 1) {
    this.choosePersonID = friend;
    this.nameLabel.text = this.nameArray[friend - 1];
    this.infoLabel.text = this.infoArray[friend - 1];
    this.mainTex.show(friend);
    this.paper.unfold(friend);
    // Has to follow the storing of the friend: price and tick are both looked up by
    // choosePersonID.
    this.RefreshPage();
  }

  RefreshPage() {
    this.changeBtn.showPrice(this.costsVideo);
    this.flNode.active = !this.changePersonArray.length;
    if (this.costsVideo) BIManager.Instance.BIVideoEvent(DRESS_UP_VIDEO);
    this.tickNode.active = this.changePersonArray.includes(this.choosePersonID);
  }

  ChangeBtnClick() {
    pressed('43061');
    this.changeBtn.open(this.choosePersonID, this.costsVideo, () => this.node.destroy());
  }

  CloseBtnClick() {
    this.node.destroy();
  }

  /** Only the player's very first dress-up is free, and one that was paid but not finished. */
  private get costsVideo() {
    // With nobody dressed yet, friend 3 is free; once friend 2 is in the list, friend 3 costs a
    // video unless already paid.
    return this.changePersonArray.length > 0 && !LockData.Instance.isMakeoverPaid(this.choosePersonID);
  }
}
