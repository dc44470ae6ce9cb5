import { CloudManager } from '../../cloud/CloudManager';
import { SaveMgr } from '../../cloud/SaveMgr';
import { AudioManager } from '../../common/AudioManager';
import { type Button, type Label, type Node, Sprite } from '../../engine';
import { wechat } from '../../host/miniGames';
import { DateFormat, Tools } from '../../tools/Tools';
import { CombieConfData } from '../combieGame/CombieConfData';
import { CombieGameData } from '../combieGame/CombieGameData';
import { type ShareItemInfo, ShareItemType } from '../combieGame/ShareItemInfo';
import type { Reward } from '../DataMgr/rewards';
import { giveReward } from '../UI/giveReward';
import { PageMgr } from '../UI/PageMgr';
import { PopUpPage } from '../UI/PopUpPage';

/** What a friend's message holds. */
export interface FriendShare {
  shareFriendId: string;
  shareItem: ShareItemInfo[];
  /** The gift that the friend has taken. */
  selfShareId?: string;
}

/** A gift on show. */
export interface ShareSlot {
  icon: Node;
  name: Label;
  count: Label;
  info: Node;
  /** Shown while the gift is chosen. */
  mark: Node;
}

const ENERGY_ICON_SIZE = 0.7;

/**
 * Gifts that WeChat's players take and pass on: everybody takes one of six and shares the rest with friends. A program
 * of WeChat's own, to which this box sends messages, keeps who has taken what. The box stays for the whole run.
 */
export class ShareBox extends PopUpPage {
  /** Named "1" to "6". */
  items: ShareSlot[] = [];
  diamondBtn!: Node;
  remainCounter!: Label;

  private chooseId = 0;
  private getDiamondMode = false;
  private isSelf = true;
  private selfShareId = '';
  private shareItems: (ShareItemInfo | undefined)[] = [];
  /** WeChat is to confirm a friend's gift. */
  private isAwaited = false;

  onLoad() {
    wechat()?.onFriendDataChange(() => {
      console.debug('onInteractiveStorageModified');
      if (!this.getDiamondMode && this.isAwaited) this.getAward();
    });
  }

  /** `showShare` opens the window each time. */
  override start() {}

  update() {
    const rest = CombieGameData.Instance.getShareRemainSeconds(() => this.renew());
    const text = `${Tools.toDateFormat(rest, DateFormat.HMS)}后刷新`;
    if (this.remainCounter.text !== text) this.remainCounter.text = text;
  }

  /** Shows the player's own gifts, or a friend's. */
  showShare(friend?: FriendShare) {
    const record = CombieGameData.Instance;
    const ownId = CloudManager.uuid;
    record.getShareRemainSeconds();
    this.isSelf = !friend;
    this.isAwaited = false;
    this.shareItems = friend?.shareItem ?? record.getShareItems();
    this.selfShareId = friend ? (friend.selfShareId ?? '') : String(record.getSelfShareId() || '');
    this.diamondBtn.active = !friend && !record.isGotShareDiamond();
    this.choose(0);
    this.refreshItemIcons();
    super.start();
    this.tellWechat('showShare', {
      openId: friend ? friend.shareFriendId : ownId,
      isSelf: this.isSelf,
      selfId: ownId,
      selfShareId: this.selfShareId,
    });
  }

  refreshItemIcons() {
    this.items.forEach((slot, i) => {
      const item = this.shareItems[i];
      if (!item) return;
      slot.icon.getComponent(Sprite)!.picture = pictureOf(item);
      slot.icon.scale = item.type === ShareItemType.Energy ? ENERGY_ICON_SIZE : 1;
      slot.name.text = nameOf(item);
      slot.count.text = `×${item.count}`;
      slot.info.active = item.type === ShareItemType.CombieItem && PageMgr.Instance.hasPage('combieInfoBox');
    });
  }

  onClick_item({ data }: Button) {
    AudioManager.Instance.playSound('button');
    this.choose(Number(data));
    this.tellWechat('chooseItem', { itemId: this.chooseId });
  }

  /** Takes the chosen gift. Who has taken one of his own shares the rest. */
  onClick_btn() {
    AudioManager.Instance.playSound('button');
    const record = CombieGameData.Instance;
    if (!this.isSelf) {
      this.getDiamondMode = false;
      this.isAwaited = true;
      this.tellWechat('clickBtn');
    } else if (record.getSelfShareId()) this.share();
    else if (this.chooseId) {
      record.setSelfShareId(this.chooseId);
      SaveMgr.Instance.SaveData();
      this.getAward();
      this.tellWechat('clickBtn');
    }
  }

  onClick_diamondBtn() {
    this.getDiamondMode = true;
    this.tellWechat('getDiamond');
  }

  onClick_itemInfo({ data }: Button) {
    const item = this.shareItems[Number(data) - 1];
    if (item?.type === ShareItemType.CombieItem) PageMgr.Instance.ShowCombieInfoBox(item.id, true);
  }

  onClick_close() {
    this.shrink(() => {
      this.node.active = false;
    });
  }

  /** Pays the chosen gift; each choice pays once. */
  getAward() {
    const item = this.shareItems[this.chooseId - 1];
    const place = this.items[this.chooseId - 1]?.icon.toWorld();
    this.choose(0);
    this.isAwaited = false;
    if (!item) return;
    giveReward(rewardOf(item), { from: place });
  }

  private choose(slot: number) {
    this.chooseId = slot;
    this.items.forEach(({ mark }, i) => {
      mark.active = i + 1 === slot;
    });
  }

  /** New gifts have come while the box is open. */
  private renew() {
    if (!this.isSelf) return;
    this.shareItems = CombieGameData.Instance.getShareItems();
    this.refreshItemIcons();
  }

  private share() {
    const gifts = JSON.stringify(CombieGameData.Instance.getShareItems());
    const taken = CombieGameData.Instance.getSelfShareId();
    const query = `share_open_id=${CloudManager.uuid}&shareItem=${gifts}&selfShareId=${taken}`;
    wechat()?.share({ title: 'testShare', query });
  }

  private tellWechat(event: string, more: object = {}) {
    wechat()?.postToFriendData({ event, ...more });
  }
}

function rewardOf({ type, id, count: amount }: ShareItemInfo): Reward {
  if (type === ShareItemType.CombieItem) return { kind: 'item', id, amount };
  return { kind: type === ShareItemType.Gold ? 'gold' : 'energy', amount };
}

function pictureOf({ id, type }: ShareItemInfo) {
  if (type === ShareItemType.Energy) return 'icon_energy';
  return type === ShareItemType.Gold ? 'drop9_lv4' : id;
}

function nameOf({ id, type }: ShareItemInfo) {
  if (type === ShareItemType.Energy) return '体力';
  if (type === ShareItemType.Gold) return '金币';
  const items = CombieConfData.Instance;
  return items.getVarietyName(items.getCombieVariety(id)) ?? '';
}
