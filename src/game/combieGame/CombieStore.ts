import { CloudManager } from '../../cloud/CloudManager';
import { AdsManager } from '../../common/AdsManager';
import { BIManager, PointType } from '../../common/BIManager';
import {
  type Button,
  events,
  type Label,
  type Node,
  type ScrollView,
  type Sprite,
  stopTweens,
  tween,
} from '../../engine';
import { pressed } from '../common/pressed';
import { GameData } from '../GameData';
import { flyReward } from '../UI/giveReward';
import { PageMgr } from '../UI/PageMgr';
import { PopUpPage } from '../UI/PopUpPage';
import { TopInfo, TopInfoType } from '../UI/TopInfo';
import { CombieGameData } from './CombieGameData';
import {
  buyNewOffers,
  buyOffer,
  claimVideos,
  dailyGoods,
  dailyGoodsLeft,
  dailyItemLeft,
  offer,
  offersLeft,
  payVideo,
  renewShop,
  takeDailyItem,
  videoRows,
} from './rules/shop';
import { floatUp } from './ui/floatUp';

const PAGE = '2012';
const BANNER = 17;
const DIAMOND_VIDEO = '50004';
const OFFERS_VIDEO = '50007';
const GOODS_VIDEO = '50008';
const FLYING_DIAMONDS = 5;

/** Something on sale: its picture, how often it can still be had, and its button. */
export interface Goods {
  node: Node;
  icon: Sprite;
  remainTxt: Label;
  btn: Node;
}

export interface Offer extends Goods {
  price: Label;
  /** The icon beside the price. */
  currency: Sprite;
}

/** Sells merge items and gives diamonds for videos. What is bought waits to be put on the merge board. */
export class CombieStore extends PopUpPage {
  /** Time left for the offers and for the daily goods. */
  storeCounters: Label[] = [];
  storeDiamondItems: { icon: Node; progress: Label; btn: Button }[] = [];
  storeItems: Offer[] = [];
  storeDailyItems: Goods[] = [];
  storeSV!: ScrollView;
  lackDiamond!: Node;

  /** `showStore` opens the window. */
  override start() {}

  onDestroy() {
    BIManager.Instance.BILeveldata(PointType.levelComplete, PAGE, false);
  }

  update() {
    if (CloudManager.Instance.IsSyncingTime) return;
    const renewed = renewShop();
    if (renewed.offers || renewed.dailyGoods) {
      events.emit('set_storeTip', true);
      this.refresh();
    }
    [offersLeft(), dailyGoodsLeft()].forEach((left, i) => {
      const text = countdown(left / 1000);
      if (this.storeCounters[i].text !== text) this.storeCounters[i].text = text;
    });
  }

  showStore() {
    GameData.Instance.ShowBanner(BANNER);
    renewShop();
    this.refresh();
    events.emit('set_storeTip', false);
    super.start();
    this.storeSV.scrollTo({ y: 0 });
    for (const video of [DIAMOND_VIDEO, OFFERS_VIDEO, GOODS_VIDEO]) BIManager.Instance.BIVideoEvent(video);
    BIManager.Instance.BILeveldata(PointType.levelStart, PAGE, false);
    this.storeSV.content.children.forEach((part, i) => {
      stopTweens(part);
      part.scale = 0;
      tween(part)
        .wait(0.1 * i)
        .to(0.3, { scale: 1.1 }, 'quadInOut')
        .to(0.2, { scale: 1 }, 'quadInOut')
        .start();
    });
  }

  // Diamonds for videos. Rows, offers and goods count from 1.

  onClick_storeVideoDiamond({ data }: Button) {
    const row = Number(data);
    pressed(row === 1 ? '42025' : '42026');
    if (row === 1)
      AdsManager.Instance?.playAd(DIAMOND_VIDEO, () => {
        payVideo();
        this.showDiamonds(row);
      });
    else if (claimVideos(row as 2 | 3)) this.showDiamonds(row);
  }

  private showDiamonds(row: number) {
    TopInfo.Instance?.tellIfHidden(`宝石+${videoRows[row - 1].diamonds}`);
    if (!this.isValid) return TopInfo.Instance?.refreshTopInfo(TopInfoType.Diamond);
    const place = this.storeDiamondItems[row - 1].icon.toWorld();
    TopInfo.Instance?.getAward(TopInfoType.Diamond, place, 0.5, FLYING_DIAMONDS);
    this.refresh();
  }

  // Offers

  onClick_storeItem({ data, node }: Button) {
    pressed('42027');
    const number = Number(data);
    const id = offer(number)?.id;
    const result = buyOffer(number);
    if (result === 'noGold') PageMgr.Instance.ShowADGoldPage();
    if (result === 'noDiamonds') this.tellLack(node);
    if (result !== 'bought') return;
    if (number === 1) events.emit('set_storeTip', false);
    for (const type of [TopInfoType.Gold, TopInfoType.Diamond]) TopInfo.Instance?.refreshTopInfo(type);
    flyReward({ kind: 'item', id: id!, amount: 1 }, { from: this.storeItems[number - 1].icon.node.toWorld() });
    this.refresh();
  }

  onClick_storeItemInfo({ data }: Button) {
    pressed('42028');
    const item = offer(Number(data));
    if (item) PageMgr.Instance.ShowCombieInfoBox(item.id, true);
  }

  onClick_videoRefresh() {
    pressed('42031');
    AdsManager.Instance?.playAd(OFFERS_VIDEO, () => {
      CombieGameData.Instance.refreshStoreItems();
      this.showNewOffers();
    });
  }

  onClick_diamondRefresh({ node }: Button) {
    pressed('42032');
    if (!buyNewOffers()) return this.tellLack(node);
    TopInfo.Instance?.refreshTopInfo(TopInfoType.Diamond);
    this.showNewOffers();
  }

  private showNewOffers() {
    events.emit('set_storeTip', true);
    if (this.isValid) this.refresh();
  }

  // Daily goods

  onClick_storeDailyItem({ data }: Button) {
    pressed('42029');
    const number = Number(data);
    if (dailyItemLeft(number) <= 0) return;
    if (number === 1) this.takeDaily(number);
    else AdsManager.Instance?.playAd(GOODS_VIDEO, () => this.takeDaily(number));
  }

  onClick_storeDailyItemInfo({ data }: Button) {
    pressed('42030');
    PageMgr.Instance.ShowCombieInfoBox(dailyGoods[Number(data) - 1], true);
  }

  private takeDaily(number: number) {
    if (!takeDailyItem(number)) return;
    events.emit('refresh_levelAward');
    if (!this.isValid) return;
    const from = this.storeDailyItems[number - 1].icon.node.toWorld();
    flyReward({ kind: 'item', id: dailyGoods[number - 1], amount: 1 }, { from });
    this.refresh();
  }

  onClick_closeStore() {
    BIManager.Instance.BICommonEvent('42024');
    GameData.Instance.HideBanner();
    this.shrink();
  }

  private tellLack(button: Node) {
    floatUp(this.lackDiamond, button.toWorld(), 1.5, { y: 200, opacity: -255 });
  }

  private refresh() {
    this.storeDiamondItems.forEach(({ progress, btn }, i) => {
      const count = CombieGameData.Instance.getStoreDiamondVideoCount(i + 1);
      progress.text = `${count}/${videoRows[i].videos}`;
      btn.interactable = i === 0 || count >= videoRows[i].videos;
    });
    this.storeItems.forEach((shown, i) => {
      const item = offer(i + 1);
      shown.node.active = !!item;
      if (!item) return;
      shown.currency.picture = item.diamond ? 'icon_diamond' : 'icon_gold';
      shown.price.text = item.diamond || item.gold;
      showGoods(shown, item.id, item.left);
    });
    this.storeDailyItems.forEach((shown, i) => {
      const left = dailyItemLeft(i + 1);
      // The free one and the last one share a place.
      if (i === 0 || i === 3) shown.node.active = i === 0 ? left > 0 : dailyItemLeft(1) <= 0;
      showGoods(shown, dailyGoods[i], left);
    });
  }
}

function showGoods({ icon, remainTxt, btn }: Goods, id: string, left: number) {
  icon.picture = id;
  remainTxt.text = `剩余${left}次`;
  btn.active = left > 0;
}

/** Hours and minutes are whole ones that have passed, seconds those begun: the last place may read 60. */
function countdown(seconds: number) {
  const places = [Math.floor(seconds / 3600), Math.floor((seconds / 60) % 60), Math.ceil(seconds % 60)];
  return places.map((place) => String(place).padStart(2, '0')).join(':');
}
