import { ActivityAwardType, ActivityData } from '../DataMgr/ActivityData';
import { ConfigManager } from '../DataMgr/ConfigManager';
import { payReward, type Reward } from '../DataMgr/rewards';
import { GridGameData } from './GridGameData';

const REASON = 20;
const HAMMER = 1;
const BOW = 2;

export interface AppleMission {
  missionCount: number;
  awardType: ActivityAwardType;
  award: number;
}

/** The mission that apples count for now; none when all are done. */
export function currentMission(): AppleMission | undefined {
  const { Instance } = ActivityData;
  return Instance.missionOver() ? undefined : ConfigManager.Instance.getActivityMission(Instance.getMissionId());
}

/** Whether this level's apples count for missions. */
export const hasApples = (level: number) => ConfigManager.Instance.getGridLevelInfo(level)?.activity === 1;

export function rewardOf({ awardType, award: amount }: AppleMission): Reward {
  switch (awardType) {
    case ActivityAwardType.infinite:
      return { kind: 'unlimitedHearts', amount };
    case ActivityAwardType.diamand:
      return { kind: 'diamond', amount };
    case ActivityAwardType.gold:
      return { kind: 'gold', amount };
    case ActivityAwardType.bomb:
      return { kind: 'tool', id: BOW, amount };
    case ActivityAwardType.hammer:
      return { kind: 'tool', id: HAMMER, amount };
  }
}

/**
 * Counts a level's apples for the mission and tells whether that completed it. One level completes one mission at most;
 * what is left over counts for the next. The award is paid at once, but a time without limits waits for `payMinutesDue`.
 */
export function countApples(apples: number, mission: AppleMission) {
  const activity = ActivityData.Instance;
  if (activity.setAppleCount(apples) < mission.missionCount) return false;
  activity.setAppleCount(-mission.missionCount);
  activity.addMissionId();
  const reward = rewardOf(mission);
  const record = GridGameData.Instance;
  if (reward.kind === 'unlimitedHearts') record.setMinutesDue(record.getMinutesDue() + reward.amount);
  else payReward(reward, REASON);
  return true;
}

/** Begins the time of unlimited hearts that was won. */
export function payMinutesDue() {
  const amount = GridGameData.Instance.getMinutesDue();
  if (!amount) return;
  GridGameData.Instance.setMinutesDue(0);
  payReward({ kind: 'unlimitedHearts', amount });
}
