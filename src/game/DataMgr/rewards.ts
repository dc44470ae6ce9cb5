import { BIManager, MoneyType } from '../../common/BIManager';
import { CombieGameData } from '../combieGame/CombieGameData';
import { enterInfinityMode } from '../combieGame/rules/energy';
import { GridGameData } from '../gridGame/GridGameData';
import { GoldData } from './GoldData';

/** Unlimited energy is counted in seconds, unlimited hearts in minutes; `ex` is merge experience. */
export type Balance = 'gold' | 'diamond' | 'star' | 'energy' | 'ex' | 'heart' | 'unlimitedEnergy' | 'unlimitedHearts';

/** What a player can win. */
export type Reward =
  | { kind: Balance; amount: number }
  /** Merge items; they wait to be put on the board. */
  | { kind: 'item'; id: string; amount: number }
  /** Tools and props of the grid puzzle, by the number that `GridGameData` gives them. */
  | { kind: 'tool' | 'prop'; id: number; amount: number };

/** Where gold and diamonds come from, as a number in statistics; some sources are reported without one. */
export type Reason = number | '';

/** Adds a reward to what the player has. Gold and diamonds with a reason are reported to statistics. */
export function payReward(reward: Reward, reason?: Reason) {
  const { kind, amount } = reward;
  const [money, merge, grid] = [GoldData.Instance, CombieGameData.Instance, GridGameData.Instance];
  if (kind === 'gold') money.SetGoldNum(amount);
  if (kind === 'diamond') money.SetDiamondNum(amount);
  if (kind === 'star') merge.setStarCount(amount);
  if (kind === 'energy') merge.setEnergy(amount);
  if (kind === 'ex') merge.setEx(amount);
  if (kind === 'heart') grid.setHeartCount(amount);
  if (kind === 'unlimitedEnergy') enterInfinityMode(amount);
  if (kind === 'unlimitedHearts') grid.enterInfinityMode(amount);
  if (kind === 'item') for (let i = 0; i < amount; i++) merge.addLevelAward(reward.id);
  if (kind === 'tool') grid.setToolCount(reward.id, amount);
  if (kind === 'prop') grid.setPropCount(reward.id, amount);
  if (reason === undefined || (kind !== 'gold' && kind !== 'diamond')) return;
  const currency = kind === 'gold' ? MoneyType.Gold : MoneyType.Diamond;
  BIManager.Instance.BICoinData(currency, ['1', String(amount), String(reason), '0']);
}
