import { AdsManager } from '../../common/AdsManager';
import { AudioManager } from '../../common/AudioManager';
import { BIManager } from '../../common/BIManager';
import { assign, Component, type Label, type Node, type Tween, tween } from '../../engine';
import { contentOf, earnGift, Gift, payGift } from '../DataMgr/gifts';
import { flyReward } from './giveReward';
import { PageMgr } from './PageMgr';

const VIDEO = '50079';

/**
 * A gift box that hops, opens and pays gold and diamonds, or the double for a video. At a chapter's end it leads on to
 * the heart page.
 */
export class GiftPageUI extends Component {
  /** The last stage, on which the gift of a chapter stands. */
  lastStage!: Node;
  /** Flashes where the box appears. */
  starNode!: Node;
  gift1Node!: Node;
  gift2Node!: Node;
  /** Shine behind the closed and behind the open box. */
  light1Node!: Node;
  light2Node!: Node;
  light3!: Node;
  part1Node!: Node;
  part2Node!: Node;
  titleNode!: Node;
  /** What shows once the box is open; `reward1` and `reward2` are the open boxes of the two kinds. */
  rewardNode!: Node;
  reward1!: Node;
  reward2!: Node;
  /** Fly out of the open box. */
  prizes: Node[] = [];
  goldNode!: Node;
  diamondNode!: Node;
  goldNum!: Label;
  diamondNum!: Label;
  getBtn!: Node;
  ADBtn!: Node;
  private RewardType = Gift.HalfChapter;
  private isClaimed = false;

  ShowPage(kind: Gift) {
    this.RewardType = kind;
    earnGift(kind);
    AudioManager.Instance.playSound('gift');
    const giftbox = kind === Gift.HalfChapter ? this.gift1Node : this.gift2Node;
    const { starNode, light1Node, part1Node, titleNode } = this;
    giftbox.active = true;
    this.lastStage.active = kind === Gift.ChapterEnd;
    starNode.setPosition(giftbox.x, giftbox.y);
    starNode.opacity = 255;
    tween(starNode).to(1.2, { opacity: 0 }).start();
    tween(giftbox)
      .to(1.2, { x: 0, y: 0, scale: 1 }, 'backInOut')
      .call(() => {
        light1Node.opacity = 255;
        part1Node.active = true;
        tween(titleNode).to(0.5, { opacity: 255, y: 280 }, 'backOut').start();
      })
      .repeat(1, hop(giftbox))
      .repeat(1, shake(giftbox, 0.5))
      .repeat(1, hop(giftbox))
      .repeat(1, shake(giftbox, 1))
      .call(() => this.reveal(giftbox))
      .start();
  }

  /** Takes the gift as it is. */
  GetBtnClick() {
    if (this.isClaimed) return;
    BIManager.Instance.BICommonEvent('43034');
    this.claim(1);
  }

  /** Takes the double of it for a video. */
  ADBtnClick() {
    BIManager.Instance.BICommonEvent('43035');
    AdsManager.Instance?.playAd(VIDEO, () => this.claim(2));
  }

  private reveal(giftbox: Node) {
    const [gold, diamonds] = contentOf(this.RewardType);
    this.goldNum.text = `×${gold.amount}`;
    this.diamondNum.text = `×${diamonds.amount}`;
    giftbox.active = false;
    this.light1Node.opacity = 0;
    this.light2Node.opacity = 255;
    this.light3.opacity = 255;
    this.part2Node.active = true;
    this.rewardNode.active = true;
    const openBox = this.RewardType === Gift.HalfChapter ? this.reward1 : this.reward2;
    openBox.active = true;
    spring(openBox);
    // light bursts out of it
    assign(this.starNode, { x: 0, y: 0, scale: 1.4, opacity: 255 });
    tween(this.starNode).to(0.5, { scale: 3.4, opacity: 0 }, 'quadOut').start();
    this.prizes.forEach((prize, i) => {
      flyOut(prize, 0.05 * i);
    });
    this.showButtons(true);
    BIManager.Instance.BIVideoEvent(VIDEO);
  }

  /** Pays first; what flies afterwards only shows it. A video may answer when the gift has been taken already. */
  private claim(times: 1 | 2) {
    if (this.isClaimed) return;
    this.isClaimed = true;
    payGift(this.RewardType, times);
    if (!this.isValid) return;
    this.showButtons(false);
    AudioManager.Instance.playSound('coin');
    AudioManager.Instance.playSound('jem');
    const [gold, diamonds] = contentOf(this.RewardType, times);
    flyReward(gold, { from: this.goldNode.toWorld(), count: 3 });
    flyReward(diamonds, { from: this.diamondNode.toWorld(), count: 3, onArrived: () => this.close() });
  }

  private showButtons(isShown: boolean) {
    this.getBtn.active = isShown;
    this.ADBtn.active = isShown;
  }

  private close() {
    this.node.destroy();
    if (this.RewardType === Gift.ChapterEnd) PageMgr.Instance.ShowHeartPage();
  }
}

/** Up with a squash, and down again with a stretch. */
const hop = (box: Node): Tween<Node> =>
  tween(box)
    .to(0.3, { scaleY: 0.9, y: 60 }, 'quadOut')
    .together(tween(box).to(0.3, { y: 0 }, 'quadIn'), tween(box).to(0.15, { scaleY: 1.1 }).to(0.15, { scaleY: 1 }));

/** Something in it wants to get out. */
const shake = (box: Node, seconds: number): Tween<Node> =>
  tween(box).drive(seconds, (share) => {
    box.angle = 5 * Math.sin(share * seconds * 40) * (1 - share);
  });

/** The lid has flown off: the box is pressed down, and comes to rest. */
function spring(box: Node) {
  assign(box, { scaleX: 1.2, scaleY: 0.8 });
  tween(box).to(0.14, { scaleX: 0.94, scaleY: 1.08 }, 'quadOut').to(0.4, { scaleX: 1, scaleY: 1 }, 'backOut').start();
}

/** From the open box to where the prize hangs, and then it floats. */
function flyOut(prize: Node, delay: number) {
  const { x, y, scale } = prize;
  assign(prize, { x: 0, y: 0, scale: 0 });
  const float = tween(prize).by(1.1, { y: 14 }, 'sineInOut').by(1.1, { y: -14 }, 'sineInOut');
  tween(prize).wait(delay).to(0.5, { x, y, scale }, 'backOut').forever(float).start();
}
