import { payReward } from '../../DataMgr/rewards';
import { CombieConfData } from '../CombieConfData';
import { CombieGameData } from '../CombieGameData';
import { now } from './board';
import { Reason, spendDiamonds, spendGold } from './money';

const DAY = 24 * 60 * 60 * 1000;

/** How often an offer and a daily item can be had in a period. */
export const PURCHASES = 5;
export const REFRESH_PRICE = 15;

/** The rows that pay diamonds for videos: one video each, then for 10 and for 20 videos together. */
export const videoRows = [
  { videos: 2, diamonds: 10 },
  { videos: 10, diamonds: 110 },
  { videos: 20, diamonds: 260 },
];

/** The first is free, once a day; the others cost a video each. */
export const dailyGoods = ['box4_lv1', 'box3_lv1', 'box5_lv1', 'box6_lv1'];

/** Milliseconds until new offers and new daily goods come; 0 or less when they are due. */
export const offersLeft = () => CombieGameData.Instance.getLastStoreItemDate() + DAY - now();
export const dailyGoodsLeft = () => CombieGameData.Instance.getLastStoreDailyDate() + DAY - now();

/** Renews what is due. Tells which of the two it was. */
export function renewShop() {
  const record = CombieGameData.Instance;
  const renewed = { offers: offersLeft() <= 0, dailyGoods: dailyGoodsLeft() <= 0 };
  if (renewed.offers) record.refreshStoreItems();
  if (renewed.dailyGoods) record.refreshStoreDailyItems();
  return renewed;
}

/** An offer from 1 to 6, and how often it can still be bought. */
export function offer(number: number) {
  const record = CombieGameData.Instance;
  const item = CombieConfData.Instance.getStoreItem(record.getStoreItemId(number) ?? -1);
  return item && { ...item, left: PURCHASES - record.getStoreItemBuyCount(number) };
}

/** Buys an offer; its item waits for a place on the board. */
export function buyOffer(number: number): 'bought' | 'soldOut' | 'noGold' | 'noDiamonds' {
  const record = CombieGameData.Instance;
  const item = offer(number);
  if (!item || item.left <= 0) return 'soldOut';
  if (item.gold > 0) {
    if (!spendGold(item.gold, Reason.OfferForGold)) return 'noGold';
  } else if (!spendDiamonds(item.diamond, Reason.OfferForDiamonds)) return 'noDiamonds';
  record.setStoreItemBuyCount(number, record.getStoreItemBuyCount(number) + 1);
  record.addLevelAward(item.id);
  return 'bought';
}

/** New offers for diamonds. For a video, `refreshStoreItems` of the record does the same. */
export function buyNewOffers() {
  if (!spendDiamonds(REFRESH_PRICE, Reason.NewOffers)) return false;
  CombieGameData.Instance.refreshStoreItems();
  return true;
}

/** How often a daily item, from 1 to 4, can still be had. The last one comes when the free one has been taken. */
export function dailyItemLeft(number: number) {
  const record = CombieGameData.Instance;
  if (number === 4 && !record.getStoreDailyBuyCount(1)) return 0;
  return (number === 1 ? 1 : PURCHASES) - record.getStoreDailyBuyCount(number);
}

/** Takes a daily item, after its video if it costs one. */
export function takeDailyItem(number: number) {
  const record = CombieGameData.Instance;
  if (dailyItemLeft(number) <= 0) return false;
  record.setStoreDailyBuyCount(number, record.getStoreDailyBuyCount(number) + 1);
  record.addLevelAward(dailyGoods[number - 1]);
  return true;
}

/** A video of the first row has been watched; it counts toward the other two. */
export function payVideo() {
  const record = CombieGameData.Instance;
  for (const row of [2, 3]) {
    const count = Math.min(record.getStoreDiamondVideoCount(row) + 1, videoRows[row - 1].videos);
    record.setStoreDiamondVideoCount(row, count);
  }
  record.setLastVideoDiamondTime(now());
  payReward({ kind: 'diamond', amount: videoRows[0].diamonds }, Reason.ShopVideo);
}

/** Pays row 2 or 3 if enough videos are counted. They are used up for both rows. */
export function claimVideos(row: 2 | 3) {
  const record = CombieGameData.Instance;
  const { videos, diamonds } = videoRows[row - 1];
  if (record.getStoreDiamondVideoCount(row) < videos) return false;
  for (const each of [2, 3])
    record.setStoreDiamondVideoCount(each, Math.max(0, record.getStoreDiamondVideoCount(each) - videos));
  payReward({ kind: 'diamond', amount: diamonds }, Reason.ShopVideos);
  return true;
}
