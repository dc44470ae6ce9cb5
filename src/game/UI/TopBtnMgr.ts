import { BIManager } from '../../common/BIManager';
import { KXInterface } from '../../common/KXInterface';
import { Component, events, type Label, type Node, Stretch, tween } from '../../engine';
import { wechat } from '../../host/miniGames';
import { DateFormat, Tools } from '../../tools/Tools';
import { CombieGameData } from '../combieGame/CombieGameData';
import type { ShotShow } from '../common/ShotShow';
import { DataManager } from '../DataMgr/DataManager';
import { GamePersonData } from '../DataMgr/GamePersonData';
import { TaskData } from '../DataMgr/TaskData';
import { canDraw, canSpin } from '../daily/dailyChances';
import { GameData } from '../GameData';
import { hasAllFriends, secondsToNextFriend, waitingTime } from '../letterdress/friendChoice';
import { PageMgr } from './PageMgr';

const SECONDS_BETWEEN_LOOKS = 5;
/** A little less than the host would record. */
const LONGEST_RECORDING = 298;
const SHORTEST_RECORDING = 3;

const LEVEL_FOR_SHARING = 5;
const LEVEL_FOR_MISSIONS = 6;
/** Finished tasks of chapter 1 before letter friends can be chosen. */
const TASKS_BEFORE_FRIENDS = 3;

/** The buttons at both sides of a story scene: which of them there are, their red dots and their timers. */
export class TopBtnMgr extends Component {
  settingBtn!: Node;
  /** The daily page. */
  rotBtn!: Node;
  letterBtn!: Node;
  letterTip!: Node;
  rotTip!: Node;
  handbookTip!: Node;
  handBookBtn!: Node;
  photoBtn!: Node;
  /** Holds the button of the daily missions, which has a life of its own. */
  diamondBtn!: Node;
  shotCon!: ShotShow;
  shareBtn!: Node;
  friendBtn!: Node;
  friendTip!: Node;
  /** In a frame that goes with it. */
  friendTimeLabel!: Label;
  privacyBtn!: Node;
  /** Records the screen. */
  videoBtn!: Node;
  deskBtn!: Node;
  shareLabel!: Label;
  videoLabel!: Label;
  signBtn!: Node;
  signTip!: Node;
  /** What hangs under the platform's own menu. */
  groups: Node[] = [];

  private isrecord = false;
  /** Seconds recorded. */
  private videoTime = 0;
  /** The host can put the game on the phone's desktop; it tells so on being asked. */
  private isshowDeskBtn = false;
  private isShowVideoBtn = GamePersonData.Instance.SettingRecordBtn;

  onLoad() {
    this.listen('onShowTaskBtn', this.showBtn);
    this.listen('onShowLetterBtn', this.showLetterBtn);
    this.listen('onShowFriendBtn', this.showFriendBtn);
    this.listen('onRefreshLetterTip', this.RefreshLetterTip);
    this.listen('onRefreshHandTip', this.RefreshHandTip);
    this.listen('onHideDeskBtn', this.RefreshDeskBtn);
    this.listen('onRefreshVideoBtn', this.RefreshVideoBtn);
    this.listen('onRefreshRotBtn', this.RefreshTime);
  }

  start() {
    for (const group of this.groups) {
      const margin = group.getComponent(Stretch)!;
      margin.top = Tools.getWxMenuButtonTop(2);
      margin.apply();
    }
    this.showBtn(!TaskData.Instance.isInterrupted);

    this.RefreshLetterTip();
    this.RefreshHandTip();
    this.RefreshTime();
    this.schedule(this.RefreshTime, SECONDS_BETWEEN_LOOKS);
    KXInterface.getShortcutState();
  }

  onDestroy() {
    if (!this.isrecord) return;
    console.debug('StopRecord');
    KXInterface.StopRecord();
  }

  // Which buttons there are

  /** Shows the buttons that the player may have, or none. */
  showBtn(isShown: boolean) {
    const config = GameData.Instance.GetCopConfig();
    const level = CombieGameData.Instance.getLevel();
    const hasLetters = GamePersonData.Instance.GetLetterArray().length > 0;
    show(this.settingBtn, isShown, 'settingBox');
    show(this.signBtn, isShown, 'signBox');
    show(this.handBookBtn, isShown, 'handbookPage');
    show(this.rotBtn, isShown, 'dailyPage');
    show(this.photoBtn, isShown && config.isShowGiftShare);
    show(this.diamondBtn, isShown && level >= LEVEL_FOR_MISSIONS, 'dailyMissionBox');
    show(this.shareBtn, isShown && canShare(), 'shareBox');
    show(this.letterBtn, isShown && hasLetters, 'letterPage');
    show(this.friendBtn, isShown && canHaveFriends(), 'choosefriend');
    show(this.privacyBtn, isShown && config.ShowPrivacy);
    show(this.videoBtn, isShown && config.isShowVideoBtn && this.isShowVideoBtn);
    show(this.deskBtn, isShown && config.isShowDeskBtn && this.isshowDeskBtn);
  }

  showLetterBtn() {
    show(this.letterBtn, true, 'letterPage');
    this.RefreshLetterTip();
  }

  showFriendBtn() {
    show(this.friendBtn, true, 'choosefriend');
  }

  RefreshDeskBtn(isOffered: boolean) {
    this.isshowDeskBtn = isOffered;
    show(this.deskBtn, isOffered && GameData.Instance.GetCopConfig().isShowDeskBtn);
  }

  RefreshVideoBtn(isWanted: boolean) {
    this.isShowVideoBtn = isWanted;
    GamePersonData.Instance.SettingRecordBtn = isWanted;
    show(this.videoBtn, isWanted && GameData.Instance.GetCopConfig().isShowVideoBtn);
  }

  // Red dots and timers

  RefreshLetterTip() {
    const profile = GamePersonData.Instance;
    this.letterTip.active = profile.GetLetternReward().length < profile.GetLetterArray().length;
  }

  RefreshHandTip() {
    const { cStoryID, MaxLevel } = TaskData.Instance;
    this.handbookTip.active = cStoryID < MaxLevel && TaskData.Instance.CheckShowHandTip(cStoryID);
  }

  RefreshTime() {
    this.signTip.active = !DataManager.Instance.isSignedToday();
    this.rotTip.active = this.signTip.active || canSpin() || canDraw();
    if (canShare()) this.shareLabel.text = this.CalcuteTime(CombieGameData.Instance.getShareRemainSeconds());
    this.refreshFriendTime();
  }

  /** A new letter friend can be chosen a day after the last one, until all have been. */
  private refreshFriendTime() {
    const seconds = secondsToNextFriend();
    this.friendTip.active = !hasAllFriends() && !seconds;
    this.friendTimeLabel.node.parent!.active = !hasAllFriends() && !!seconds;
    if (seconds) this.friendTimeLabel.text = this.CalcuteTime(seconds);
  }

  readonly CalcuteTime = waitingTime;

  // Buttons

  SettingBtnClick() {
    BIManager.Instance.BICommonEvent('43001');
    PageMgr.Instance.ShowSetting();
    KXInterface.getUserCloudStorage();
  }

  HandBookBtnClick() {
    BIManager.Instance.BICommonEvent('43002');
    PageMgr.Instance.ShowHandBookPage(false);
  }

  PhotoBtnClick() {
    BIManager.Instance.BICommonEvent('43003');
    // The icons of the tasks are no part of the view.
    events.emit('onHideIcon', false);
    this.shotCon.showShot();
    events.emit('onHideIcon', true);
  }

  GiftBtnClick() {
    BIManager.Instance.BICommonEvent('43004');
    PageMgr.Instance.ShowSignBox();
  }

  RotBtnClick() {
    BIManager.Instance.BICommonEvent('43005');
    PageMgr.Instance.ShowDailyPage();
  }

  FriendBtnClick() {
    BIManager.Instance.BICommonEvent('43052');
    PageMgr.Instance.ShowChooseFriend();
  }

  LetterBtnClick() {
    PageMgr.Instance.ShowLetterPage();
  }

  ShareBtnCLick() {
    PageMgr.Instance.ShowShareBox();
  }

  /** The game's own page, or the settings of the host. */
  privacyBtnClick() {
    if (GameData.Instance.GetCopConfig().isqqplatform) PageMgr.Instance.ShowPrivacyPage();
    else KXInterface.OpenAdvancedSetting();
  }

  deskBtnClick() {
    KXInterface.installShortcut();
  }

  // Recording the screen

  /** Starts a recording, or ends it and offers to share it. */
  VideoBtnClick() {
    if (!this.isrecord) return this.startRecording();
    const seconds = this.videoTime;
    this.endRecording();
    if (seconds > SHORTEST_RECORDING) PageMgr.Instance.ShowVideoPage(GamePersonData.Instance.tempHeartSprite);
    else PageMgr.Instance.ShowVideoTip();
  }

  private startRecording() {
    this.isrecord = true;
    this.videoTime = 0;
    this.showRecordedTime(true);
    // On this component and not on the node: it goes on while the buttons are hidden.
    this.recording.start();
    KXInterface.StartRecord();
  }

  private endRecording() {
    this.isrecord = false;
    this.recording.stop();
    this.videoTime = 0;
    this.showRecordedTime(false);
    KXInterface.StopRecord();
  }

  private readonly recording = tween<TopBtnMgr>(this).forever(
    tween<TopBtnMgr>(this)
      .wait(1)
      .call(() => {
        this.shotCon.GetShotSprite();
        this.videoTime++;
        this.showRecordedTime(true);
        if (this.videoTime >= LONGEST_RECORDING) this.VideoBtnClick();
      }),
  );

  private showRecordedTime(isShown: boolean) {
    this.videoLabel.text = Tools.toDateFormat(this.videoTime, DateFormat.MS);
    this.videoLabel.node.parent!.active = isShown;
  }
}

/** A button whose page does not exist leads nowhere: it stays hidden. */
function show(button: Node, isShown: boolean, page?: string) {
  button.active = isShown && (!page || PageMgr.Instance.hasPage(page));
}

/** Gifts go by way of WeChat's messages. */
function canShare() {
  const isOffered = GameData.Instance.GetCopConfig().isShowGiftShare && !!wechat();
  return isOffered && CombieGameData.Instance.getLevel() >= LEVEL_FOR_SHARING;
}

function canHaveFriends() {
  const tasks = TaskData.Instance;
  return tasks.cStoryID > 1 || tasks.GetFinishTaskArray(1).length >= TASKS_BEFORE_FRIENDS;
}
