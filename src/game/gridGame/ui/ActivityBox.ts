import { Component, type Label } from '../../../engine';
import type { BoxModel } from '../../../tools/BoxModel';
import { pressed } from '../../common/pressed';
import { ActivityData } from '../../DataMgr/ActivityData';
import { currentMission, hasApples } from '../appleMissions';

/** Announces a run of levels with apples before its first one. */
export class ActivityBox extends Component {
  box!: BoxModel;
  introTxt!: Label;
  progress!: { share: number };
  progressTxt!: Label;
  /** Opens the start box of the level that was announced. */
  showStartBox!: (level: number) => void;
  private level = 0;

  /** Opens if a run begins with this level, and tells whether it did; then the start box comes after it. */
  showActivityBox(level: number) {
    const mission = currentMission();
    if (!mission || level <= 1 || !hasApples(level) || hasApples(level - 1)) return false;
    this.level = level;
    let last = level + 1;
    while (hasApples(last) && hasApples(last + 1)) last++;
    const held = ActivityData.Instance.getAppleCount();
    this.introTxt.text = `<color=#C86234>在关卡<color=#de2f3c>${level}</c>到关卡<color=#de2f3c>${last}</c>之间收集苹果来获得奖励。</c>`;
    this.progressTxt.text = `${held}/${mission.missionCount}`;
    this.progress.share = held / mission.missionCount;
    this.box.popBox();
    return true;
  }

  onClick_activityBox() {
    pressed();
    this.box.shrikBox(() => this.showStartBox(this.level));
  }
}
