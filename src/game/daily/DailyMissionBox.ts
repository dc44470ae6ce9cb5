import { CloudManager } from '../../cloud/CloudManager';
import { AdsManager } from '../../common/AdsManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { assign, Button, director, events, type Label, type Node, type Sprite, stopTweens, tween } from '../../engine';
import { flyReward } from '../UI/giveReward';
import { PageMgr } from '../UI/PageMgr';
import { PopUpPage } from '../UI/PopUpPage';
import { CHEST, DailyMissionData, MISSIONS } from './DailyMissionData';

const VIDEO = '50012';
/** The first missions are counted one by one, and the chest after them. */
const COUNTED = 3;
const CHEST_EVENT = '31004';

/** One mission: its node bears its number. */
export interface MissionRow {
  node: Node;
  /** What it is written on. */
  slip: Sprite;
  missionIcon: Sprite;
  awardIcon: Sprite;
  /** The item is there, or was. */
  check: Node;
  awardBtn: Node;
  lockBtn: Node;
  /** Stands in the buttons' place when the mission is done. */
  doneMark: Node;
}

/** The day's missions. What can be exchanged stands first. */
export class DailyMissionBox extends PopUpPage {
  timeCounter!: Label;
  progressSpt!: { share: number };
  progressTxt!: Label;
  awardDiamonBtn!: Node;
  /** Takes the button's place when the chest has been taken. */
  takenMark!: Node;
  /** Offers other missions, as long as one is open. */
  refreshOffer!: Node;
  /** The chest for all six; its child "done" tells that it has been taken. */
  diamond!: Node;
  svContent!: Node;
  rows: MissionRow[] = [];
  /** Where the first row stands, the second and so on. */
  places: { x: number; y: number }[] = [];

  onLoad() {
    this.listen('dailyMission_guide1', this.onDailyMissionGuide1);
    this.listen('new_dailyMissions', this.showNewDay);
  }

  override start() {
    super.start();
    BIManager.Instance.BIVideoEvent(VIDEO, '1');
    this.refreshMissions(true);
    this.svContent.children.forEach((row, i) => void assign(row, this.places[i]));
    this.refreshProgress();
    const missions = DailyMissionData.Instance;
    this.progressSpt.share = missions.countGot() / MISSIONS.length;
  }

  private showNewDay() {
    this.showNewMissions();
    this.refreshProgress();
  }

  update() {
    if (CloudManager.Instance.IsSyncingTime) return;
    DailyMissionData.Instance.lookAtDay();
    const text = DailyMissionData.Instance.getRemainText();
    if (this.timeCounter.text !== text) this.timeCounter.text = text;
  }

  onDestroy() {
    PageMgr.Instance.isGuideDailyMission = false;
  }

  /** In this order what can be exchanged gathers at the top. */
  private refreshMissions(hasNewIcons = false) {
    for (const mission of MISSIONS) this.refreshMission(mission, hasNewIcons);
  }

  /** Shows how far a mission is, and puts its row where it belongs. */
  refreshMission(mission: number, hasNewIcons = false) {
    const missions = DailyMissionData.Instance;
    const row = this.rows[mission - 1];
    if (hasNewIcons) {
      row.missionIcon.picture = missions.getMissionItem(mission);
      row.awardIcon.picture = missions.getAwardItem(mission);
    }
    const isGot = missions.isMissionGot(mission);
    const isReady = missions.isMissionReady(mission);
    row.slip.picture = `order_${isGot ? 'done' : isReady ? 'ready' : 'open'}`;
    for (const { node } of [row.missionIcon, row.awardIcon]) node.opacity = isGot ? 110 : 255;
    row.check.active = this.isMissionFeat(mission);
    row.awardBtn.active = isReady;
    row.lockBtn.active = !row.check.active;
    row.doneMark.active = isGot;
    row.node.siblingIndex = isReady ? 0 : mission - 1;
  }

  /** Done, or the item is there. */
  isMissionFeat(mission: number) {
    const missions = DailyMissionData.Instance;
    return missions.isMissionGot(mission) || missions.isMissionReady(mission);
  }

  refreshProgress() {
    const missions = DailyMissionData.Instance;
    const count = missions.countGot();
    this.progressTxt.text = `${count}/${MISSIONS.length}`;
    tween(this.progressSpt)
      .to(0.5, { share: count / MISSIONS.length }, 'quadOut')
      .start();
    const isTaken = missions.isDiamondAwardGot();
    this.awardDiamonBtn.getComponent(Button)!.interactable = count === MISSIONS.length && !isTaken;
    this.refreshOffer.active = count < MISSIONS.length;
    this.showChest(isTaken);
  }

  onClick_award({ data }: Button) {
    AudioManager.Instance.playSound('button');
    BIManager.Instance.BICommonEvent('42058');
    const mission = Number(data);
    const isPaid = DailyMissionData.Instance.exchange(mission);
    this.refreshMissions();
    if (!isPaid) return;
    const row = this.rows[mission - 1];
    this.fly(DailyMissionData.Instance.getAwardItem(mission), row.awardIcon.node);
    stampOn(row.doneMark);
    this.scheduleOnce(this.moveRows, 0.6);
    this.refreshProgress();
    events.emit('refresh_dailyMission');
    if (mission <= COUNTED) BIManager.Instance.BICommonEvent(31000 + mission);
  }

  onClick_diamondAward() {
    AudioManager.Instance.playSound('button');
    BIManager.Instance.BICommonEvent('42059');
    if (!DailyMissionData.Instance.takeChest()) return;
    this.fly(CHEST, this.diamond);
    this.showChest(true);
    stampOn(this.takenMark);
    events.emit('refresh_dailyMission');
    BIManager.Instance.BICommonEvent(CHEST_EVENT);
  }

  /** Other missions in the place of those that are still open, for a video. */
  onClick_refresh() {
    AudioManager.Instance.playSound('button');
    BIManager.Instance.BICommonEvent('42060');
    AdsManager.Instance!.playAd(VIDEO, () => {
      DailyMissionData.Instance.buildMissionItems(true);
      events.emit('refresh_dailyMission');
      // The player may have closed the box meanwhile, and opened it again.
      director.scene?.findComponent(DailyMissionBox)?.showNewMissions();
    });
  }

  private showChest(isTaken: boolean) {
    this.diamond.find('done')!.active = isTaken;
    this.awardDiamonBtn.active = !isTaken;
    this.takenMark.active = isTaken;
  }

  private showNewMissions() {
    this.refreshMissions(true);
    this.moveRows();
  }

  onClick_missionInfo({ data }: Button) {
    PageMgr.Instance.ShowCombieInfoBox(DailyMissionData.Instance.getMissionItem(Number(data)), true);
    BIManager.Instance.BICommonEvent('42062');
  }

  onClick_awardInfo({ data }: Button) {
    PageMgr.Instance.ShowCombieInfoBox(DailyMissionData.Instance.getAwardItem(Number(data)), true);
    BIManager.Instance.BICommonEvent('42063');
  }

  onClick_close() {
    this.shrink();
    BIManager.Instance.BICommonEvent('42061');
  }

  /** The guide goes on to the chest. */
  onDailyMissionGuide1() {
    events.emit('dailyMission_guide2', this.diamond);
  }

  private fly(id: string, source: Node) {
    AudioManager.Instance.playSound('gift');
    flyReward({ kind: 'item', id, amount: 1 }, { from: source.toWorld() });
  }

  private moveRows() {
    this.svContent.children.forEach((row, i) => {
      stopTweens(row);
      tween(row).to(0.35, this.places[i], 'quadInOut').start();
    });
  }
}

function stampOn(mark: Node) {
  assign(mark, { scale: 2.2, opacity: 0 });
  tween(mark).to(0.25, { scale: 1, opacity: 255 }, 'cubicIn').start();
}
