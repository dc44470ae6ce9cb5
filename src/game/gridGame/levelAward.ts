import { GamePersonData } from '../DataMgr/GamePersonData';
import { payReward, type Reward } from '../DataMgr/rewards';
import { countApples, currentMission } from './appleMissions';
import { GridGameData } from './GridGameData';
import { GridGameInfo } from './GridGameInfo';

const GOLD = 30;
const DIAMONDS = 4;
const PLAIN = 19;
const BY_VIDEO = 18;

/** What a won level pays, times the factor of the award wheel. */
export const awardOf = (factor = 1) => ({ gold: Math.ceil(GOLD * factor), diamond: Math.ceil(DIAMONDS * factor) });

/** Notes a won level, so that its award and apples are not lost if the player goes before taking them. */
export const noteWin = (level: number, apples = 0) => GridGameData.Instance.setWonLevel(level, apples);

/** Pays for the won level and moves on to the next. Does nothing when that has been done. */
export function takeAward(factor?: number): Reward[] | undefined {
  const level = GridGameData.Instance.getWonLevel();
  if (!level) return undefined;
  noteWin(0);
  GamePersonData.Instance.SetGameLevel(level + 1);
  GridGameInfo.Instance.setLevel(level + 1);
  const { gold, diamond } = awardOf(factor);
  const rewards: Reward[] = [
    { kind: 'gold', amount: gold },
    { kind: 'diamond', amount: diamond },
  ];
  for (const reward of rewards) payReward(reward, factor ? BY_VIDEO : PLAIN);
  return rewards;
}

/** Pays what was left lying when the player went, and tells whether there was something. */
export function takeLeftAward() {
  const won = GridGameData.Instance.getWonLevel();
  // A level that was skipped since has no award.
  if (won && won !== GamePersonData.Instance.GetGameLevel()) noteWin(0);
  const [apples, mission] = [GridGameData.Instance.getWonApples(), currentMission()];
  if (apples && mission) countApples(apples, mission);
  return !!takeAward();
}
