import { CloudManager } from '../../cloud/CloudManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { Component, type Label, type Node } from '../../engine';
import { DailyMissionData } from '../common/DailyMissionData';
import { PageMgr } from '../UI/PageMgr';
import { CombieGameData } from './CombieGameData';

const FIRST_LEVEL = 5;
export const MISSIONS = [1, 2, 3, 4, 5, 6];

/** Opens the day's missions, and tells how many are done; after the last one, when new ones come. */
export class CombieDailyMissionBtn extends Component {
  counter!: Label;
  /** An item that a mission asks for is there. */
  tip!: Node;
  btn!: Node;

  onLoad() {
    this.listen('refresh_dailyMission', this.refreshDailyMission);
    this.listen('combie_upgrade', this.refreshBtn);
  }

  start() {
    this.refreshDailyMission();
    this.refreshBtn();
  }

  update() {
    if (CloudManager.Instance.IsSyncingTime || !DailyMissionData.Instance?.isDiamondAwardGot()) return;
    const now = CloudManager.Instance.getDate();
    // At a full hour this reads 60 minutes.
    const text = [23 - now.getHours(), 60 - now.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');
    if (this.counter.text !== text) this.counter.text = text;
    this.tip.active = false;
  }

  refreshBtn() {
    this.btn.active = CombieGameData.Instance.getLevel() >= FIRST_LEVEL;
  }

  refreshDailyMission() {
    const missions = DailyMissionData.Instance;
    if (!missions || missions.isDiamondAwardGot()) return;
    const open = MISSIONS.filter((mission) => !missions.isMissionGot(mission));
    this.counter.text = `${MISSIONS.length - open.length}/${MISSIONS.length}`;
    this.tip.active = open.some((mission) => CombieGameData.Instance.checkItemById(missions.getMissionItem(mission)));
  }

  onClick_btn() {
    AudioManager.Instance.playSound('button');
    PageMgr.Instance.ShowDailyMission();
    BIManager.Instance.BICommonEvent('42017');
  }
}
