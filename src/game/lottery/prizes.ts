import { system } from '../../engine';
import { Tools } from '../../tools/Tools';
import { ConfigManager } from '../DataMgr/ConfigManager';
import { payReward, type Reward } from '../DataMgr/rewards';
import { LotteryType } from './LotteryConf';
import { LotteryData, type LotteryItem, SLOTS } from './LotteryData';

const balances = {
  [LotteryType.Gold]: 'gold',
  [LotteryType.Diamond]: 'diamond',
  [LotteryType.Star]: 'star',
  [LotteryType.Energy]: 'energy',
} as const;

/** A merge item comes once, whatever its count. */
export const rewardOf = ({ type, count, id }: LotteryItem): Reward =>
  type === LotteryType.CombieItem ? { kind: 'item', id: id!, amount: 1 } : { kind: balances[type], amount: count };

/** Chooses the next prizes by their weights. */
export function choosePrizes() {
  const candidates = ConfigManager.Instance.getLotteryConfs().flatMap(({ type, count, property, items }) => {
    const ids = type === LotteryType.CombieItem ? (items ?? []) : [undefined];
    return ids.map((id) => ({ prize: { type, count, id }, weight: property / ids.length }));
  });
  const weights = candidates.map(({ weight }) => weight);
  const record = LotteryData.Instance;
  record.setItems(Tools.randomArrFromProperty(weights, SLOTS).map((index) => candidates[index].prize));
  record.setGotIds([]);
  record.setLastTime();
}

/** The slots that have not been drawn. */
export function slotsLeft() {
  const record = LotteryData.Instance;
  return record.getItems().flatMap((_, i) => (record.isItemGot(i + 1) ? [] : [i + 1]));
}

/** Pays a prize. */
export const getItemAward = (item: LotteryItem) => payReward(rewardOf(item));

/** Draws one prize, or all that are left, and pays at once. Returns the slots. */
export function draw(isAll: boolean) {
  const left = slotsLeft();
  const drawn = isAll ? left : [left[Math.floor(system.random() * left.length)]];
  for (const slot of drawn) {
    getItemAward(LotteryData.Instance.getItems()[slot - 1]);
    LotteryData.Instance.setItemGot(slot);
  }
  return drawn;
}
