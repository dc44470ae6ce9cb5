import { AudioManager } from '../../common/AudioManager';
import { Component, type Label, type Node, tween } from '../../engine';
import { pressed } from '../common/pressed';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { GameData } from '../GameData';
import { PageMgr } from '../UI/PageMgr';
import { FriendPicture } from './FriendPicture';
import { FRIENDS, hasAllFriends, secondsToNextFriend, waitingTime } from './friendChoice';

const SECONDS_BETWEEN_LOOKS = 20;
/** Seconds for each half of a turn. */
const HALF_TURN = 0.4;
/** In the middle of the front row. */
const FIRST_SEAT = 6;
/** Seconds for a look at the friend before the letter opens. */
const SEEN = 0.7;

/** The lucky audience: once a day one of them may turn round and ask for a makeover. */
export class ChoosefriendUI extends Component {
  /** By friend, "1" to "8": the seats from behind, what turns them, and the friends' faces. */
  coverNode!: Node;
  rewardNode!: Node;
  chooseNode!: Node;
  /** Takes the touches while a seat turns. */
  lockNode!: Node;
  hand!: Node;
  timeLabel!: Label;
  tip1Label!: Node;
  tip2Label!: Node;
  tip3Label!: Node;
  /** Shines on whoever turns round. */
  spotlight!: Node;

  private readonly friendArray = GamePersonData.Instance.GetFriendArray();

  onLoad() {
    this.listen('onFriendDressed', this.invite);
  }

  start() {
    const profile = GamePersonData.Instance;
    // Who has been dressed already needs no seat to turn.
    if (!this.friendArray.length)
      for (const friend of new Set(profile.GetChangePersonReward())) profile.AddFriendPerson(friend);
    for (let friend = 1; friend <= FRIENDS; friend++)
      this.partOf(this.chooseNode, friend).getComponent(FriendPicture)!.show(friend);
    this.RefreshPage();
    const tap = tween(this.hand).to(0.45, { squeeze: 0.88 }, 'sineInOut').to(0.45, { squeeze: 1 }, 'sineInOut');
    tween(this.hand).forever(tap).start();
  }

  /** The hand points at a friend who still waits for the makeover, or at the first seat of all that can be turned. */
  private invite() {
    const dressed = GamePersonData.Instance.GetChangePersonReward();
    const waiting = this.friendArray.find((friend) => !dressed.includes(friend));
    this.hand.active = !!waiting || !this.friendArray.length;
    const { x, y } = this.partOf(this.chooseNode, waiting ?? FIRST_SEAT);
    this.hand.setPosition(x, y);
  }

  RefreshPage() {
    for (let friend = 1; friend <= FRIENDS; friend++) {
      const isChosen = this.friendArray.includes(friend);
      this.partOf(this.chooseNode, friend).active = isChosen;
      this.partOf(this.coverNode, friend).active = !isChosen;
      this.partOf(this.rewardNode, friend).active = !isChosen;
    }
    this.invite();
    this.RefreshTxt();
    this.schedule(this.RefreshTxt, SECONDS_BETWEEN_LOOKS);
  }

  /** Whether a seat can be turned, or when. */
  RefreshTxt() {
    // Its turn ends with a look, and would rest if the seats were hidden now.
    if (this.lockNode.active) return;
    const seconds = secondsToNextFriend();
    const isComplete = hasAllFriends();
    const canTurn = !isComplete && !seconds;
    this.coverNode.active = canTurn;
    this.rewardNode.active = canTurn;
    this.tip1Label.active = canTurn;
    this.tip2Label.active = isComplete;
    this.tip3Label.active = !isComplete && !canTurn;
    this.timeLabel.text = this.CalcuteTime(seconds);
  }

  readonly CalcuteTime = waitingTime;

  rewardBtnClick(friend: number) {
    if (this.isBusy) return;
    const [cover, face] = [this.partOf(this.coverNode, friend), this.partOf(this.chooseNode, friend)];
    const profile = GamePersonData.Instance;
    profile.AddFriendPerson(friend);
    profile.SetChooseFriendTime();
    this.hand.active = false;
    this.lockNode.active = true;
    this.spotlight.x = cover.x;
    this.spotlight.y = cover.y;
    tween(this.spotlight).to(HALF_TURN, { opacity: 255 }).start();
    AudioManager.Instance.playSound('fly');
    tween(cover)
      .to(HALF_TURN, { scaleX: 0 }, 'quadIn')
      .call(() => {
        face.active = true;
        face.scaleX = 0;
        AudioManager.Instance.playSound('change');
        // The lights go down over everybody else.
        tween(this.coverNode).to(HALF_TURN, { opacity: 0 }).start();
        tween(face)
          .to(HALF_TURN, { scaleX: 1 }, 'backOut')
          .wait(SEEN)
          .call(() => this.meet(friend))
          .start();
      })
      .start();
  }

  chooseBtnClick(friend: number) {
    if (this.isBusy) return;
    pressed(`${43052 + friend}`);
    PageMgr.Instance.ShowFirstLetter(friend);
    GameData.Instance.HideBanner();
  }

  CloseBtnClick() {
    this.node.destroy();
  }

  /** A second finger may already be down when a seat turns or a letter opens. */
  private get isBusy() {
    return this.lockNode.active || PageMgr.Instance.isCovered(this.node);
  }

  private meet(friend: number) {
    this.lockNode.active = false;
    this.spotlight.opacity = 0;
    this.coverNode.opacity = 255;
    this.RefreshPage();
    GameData.Instance.HideBanner();
    PageMgr.Instance.ShowFirstLetter(friend);
  }

  private partOf(layer: Node, friend: number) {
    return layer.find(`${friend}`)!;
  }
}
