import { AdsManager } from '../../../common/AdsManager';
import { BIManager } from '../../../common/BIManager';
import { assign, Component, type Label, type Node, type Sprite } from '../../../engine';
import type { BoxModel } from '../../../tools/BoxModel';
import { DateFormat, Tools } from '../../../tools/Tools';
import { pressed } from '../../common/pressed';
import { PageMgr } from '../../UI/PageMgr';
import { CombieConfData } from '../CombieConfData';
import type { CombieGame } from '../CombieGame';
import { CombieGameData } from '../CombieGameData';
import { type CombieItemInfo, CombieItemType } from '../CombieItemInfo';
import { board } from '../rules/board';
import { isClosed } from '../rules/itemActions';
import { clockOf } from '../rules/producing';
import { nextLevel } from '../rules/twins';
import { itemText } from './itemText';
import type { MergeGuide } from './MergeGuide';

const SKIP_VIDEO = '50013';
/** A clock that costs more to skip cannot be skipped for a video. */
const DEAREST_VIDEO = 10;
export const TEXT_WIDTH = 420;
/** Beside the buttons that skip a clock there is less room. */
const TEXT_BESIDE_SKIP = 394;
const TEXT_BESIDE_VIDEO = 284;
/** What the player has not made yet is only hinted at. */
const SHADOWED = { colour: 0x2a1433, opacity: 80 };
const SEEN = { colour: 0xffffff, opacity: 255 };
/** Chains that the player is asked about before an item is sold. */
const PRECIOUS = ['drop1', 'drop2', 'drop3', 'drop4', 'drop5', 'drop6', 'drop7', 'box1'];

/** Tells about the selected item and has its buttons. */
export class ItemBar extends Component {
  combieGame!: CombieGame;
  guide!: MergeGuide;
  title!: Label;
  txt!: Label;
  infoBtn!: Node;
  /** The item, on the button that tells more about it, and what two of them make. */
  icon!: Sprite;
  next!: Node;
  nextIcon!: Sprite;
  /** Leads to the banner's advert while no item is selected. */
  advertBtn!: Node;
  soldBtn!: Node;
  /** The price on the sell button, and that in the box which asks. */
  soldPrice!: Label;
  openBtn!: Node;
  unlockBtn!: Node;
  revocationBtn!: Node;
  infoAccBtn!: Node;
  accPrice!: Label;
  videoAccBtn!: Node;
  /** The time left, on its ground. */
  clock!: Node;
  cdCounter!: Label;
  soldBox!: BoxModel;
  boxPrice!: Label;
  boxIcon!: Sprite;

  /** Shows the item of a cell, or asks to choose one. */
  setItemInfo(cell?: number) {
    const item = cell === undefined ? undefined : board()[cell];
    for (const button of this.buttons) button.active = false;
    this.infoBtn.active = !!item;
    this.advertBtn.active = !item;
    this.title.text = '';
    this.txt.text = '点击物品查看详情。';
    this.txt.node.y = item ? -18 : 0;
    if (!item) return this.showClock();
    const conf = CombieConfData.Instance;
    const row = conf.getCombieConfInfo(item.id);
    this.guide.onSelect(item);
    this.title.text = row ? `${row.name}(级别${conf.getCombieLevel(item.id)})` : '';
    this.txt.text = itemText(item);
    this.icon.picture = item.id;
    const isFree = item.type === CombieItemType.Normal;
    this.soldBtn.active = isFree && !!row?.price;
    this.soldPrice.text = this.boxPrice.text = row?.price ?? 0;
    this.boxIcon.picture = item.id;
    this.unlockBtn.active = item.type === CombieItemType.Lock;
    this.openBtn.active = isClosed(item);
    if (this.openBtn.active) this.scheduleOnce(this.pointAtOpen);
    this.showClock(item);
  }

  /** Shows how long the item still takes, and what skips it. */
  showClock(item?: CombieItemInfo) {
    const clock = item && clockOf(item);
    const price = clock?.price;
    const next = item && !clock && item.type !== CombieItemType.Bubble ? nextLevel(item.id) : undefined;
    this.next.active = !!next;
    this.nextIcon.picture = next ?? '';
    assign(this.nextIcon.node, next && CombieGameData.Instance.itemUnlock(next) ? SEEN : SHADOWED);
    this.clock.active = !!clock;
    this.infoAccBtn.active = price !== undefined;
    const hasVideo = price !== undefined && price <= DEAREST_VIDEO && !AdsManager.Instance?.TestAd;
    if (hasVideo && !this.videoAccBtn.active) BIManager.Instance.BIVideoEvent(SKIP_VIDEO);
    this.videoAccBtn.active = hasVideo;
    this.txt.node.width = hasVideo ? TEXT_BESIDE_VIDEO : price === undefined ? TEXT_WIDTH : TEXT_BESIDE_SKIP;
    if (clock) write(this.cdCounter, Tools.toDateFormat(Math.ceil(clock.secondsLeft), DateFormat.HMS));
    if (price !== undefined) write(this.accPrice, String(price));
  }

  /** Offers to undo the sale that has just been made. */
  showRevocation() {
    this.setItemInfo();
    this.revocationBtn.active = true;
    this.txt.text = '卖错了？你可以撤销还原这个物品。';
  }

  // Buttons

  onClick_soldBtn() {
    pressed('42035');
    const item = this.combieGame.getSelectItem();
    if (!item) return;
    if (PRECIOUS.includes(CombieConfData.Instance.getCombieVariety(item.id))) this.soldBox.popBox();
    else this.sell();
  }

  onClick_cancelSold() {
    pressed('42036');
    this.soldBox.shrikBox();
  }

  onClick_confirmSold() {
    pressed('42037');
    this.sell();
    this.soldBox.shrikBox();
  }

  onClick_revocation() {
    pressed('42038');
    this.combieGame.revocation();
  }

  onClick_videoAccBtn() {
    pressed('42039');
    const item = this.combieGame.getSelectItem();
    if (item) AdsManager.Instance?.playAd(SKIP_VIDEO, () => this.combieGame.accItem(item, true));
  }

  onClick_accBtn() {
    pressed('42040');
    const item = this.combieGame.getSelectItem();
    if (item) this.combieGame.accItem(item, false);
  }

  onClick_unlockBtn() {
    pressed('42041');
    this.combieGame.unlockItem();
  }

  onClick_infoBtn() {
    pressed('42042');
    const item = this.combieGame.getSelectItem();
    if (item) PageMgr.Instance.ShowCombieInfoBox(item.id, true);
  }

  onClick_openBtn() {
    pressed('42043');
    this.combieGame.openItem();
  }

  private get buttons() {
    return [this.soldBtn, this.openBtn, this.unlockBtn, this.revocationBtn];
  }

  private sell() {
    if (this.combieGame.soldItem()) this.showRevocation();
  }

  private pointAtOpen() {
    if (this.openBtn.active) this.guide.pointer.point(this.openBtn, 1.2);
  }
}

/** Draws the text only if it has changed. */
function write(label: Label, text: string) {
  if (label.text !== text) label.text = text;
}
