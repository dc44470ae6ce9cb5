import { CloudManager } from '../../cloud/CloudManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { Component, type Label, type Node } from '../../engine';
import { DailyMissionData, MISSIONS } from '../daily/DailyMissionData';
import { PageMgr } from '../UI/PageMgr';
import { CombieGameData } from './CombieGameData';

const FIRST_LEVEL = 5;

/** Opens the day's missions, and tells how many are done; after the last one, when new ones come. */
export class CombieDailyMissionBtn extends Component {
  counter!: Label;
  /** An item that a mission asks for is there. */
  tip!: Node;
  btn!: Node;

  onLoad() {
    this.listen('refresh_dailyMission', this.refreshDailyMission);
    this.listen('new_dailyMissions', this.refreshDailyMission);
    this.listen('combie_upgrade', this.refreshBtn);
  }

  start() {
    this.refreshDailyMission();
    this.refreshBtn();
  }

  update() {
    if (CloudManager.Instance.IsSyncingTime) return;
    const missions = DailyMissionData.Instance;
    missions.lookAtDay();
    if (!missions.isDiamondAwardGot()) return;
    const text = missions.getRemainText();
    if (this.counter.text !== text) this.counter.text = text;
    this.tip.active = false;
  }

  refreshBtn() {
    this.btn.active = CombieGameData.Instance.getLevel() >= FIRST_LEVEL;
  }

  refreshDailyMission() {
    const missions = DailyMissionData.Instance;
    if (missions.isDiamondAwardGot()) return;
    this.counter.text = `${missions.countGot()}/${MISSIONS.length}`;
    this.tip.active = MISSIONS.some((mission) => missions.isMissionReady(mission));
  }

  onClick_btn() {
    AudioManager.Instance.playSound('button');
    PageMgr.Instance.ShowDailyMission();
    BIManager.Instance.BICommonEvent('42017');
  }
}
