import { BIManager, MoneyType } from '../../../common/BIManager';
import { GoldData } from '../../DataMgr/GoldData';

/** What gold and diamonds are gained and spent for, as statistics number it. */
export enum Reason {
  Sale = 2,
  UndoneSale = 3,
  SkippedClock = 4,
  GoldAward = 5,
  DiamondAward = 6,
  NewItem = 7,
  ShopVideo = 8,
  ShopVideos = 9,
  OfferForGold = 10,
  OfferForDiamonds = 11,
  NewOffers = 12,
  Cobweb = 13,
  StorageSlot = 14,
  /** Props and tools of the block puzzle. */
  GridPieces = 21,
  /** What a letter friend wears. */
  FriendOption = 22,
}

/** Takes the gold if there is enough, and tells whether there was. */
export function spendGold(amount: number, reason: Reason) {
  if (GoldData.Instance.GetGoldNum() < amount) return false;
  GoldData.Instance.SetGoldNum(-amount);
  report(MoneyType.Gold, amount, reason);
  return true;
}

/** Takes the diamonds if there are enough, and tells whether there were. */
export function spendDiamonds(amount: number, reason: Reason) {
  if (GoldData.Instance.GetDiamondNum() < amount) return false;
  GoldData.Instance.SetDiamondNum(-amount);
  report(MoneyType.Diamond, amount, reason);
  return true;
}

function report(money: MoneyType, amount: number, reason: Reason) {
  BIManager.Instance.BICoinData(money, ['0', String(amount), String(reason), '0']);
}
