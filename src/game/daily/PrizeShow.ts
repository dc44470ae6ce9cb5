import { AudioManager } from '../../common/AudioManager';
import { assign, Component, type Label, type Node, type Point, type Sprite, tween } from '../../engine';
import type { Reward } from '../DataMgr/rewards';
import { tipTxt } from '../gridGame/tipTxt';

/** Seconds for which a prize stays; one whose use has to be told stays longer. */
const [GLANCE, READ] = [0.9, 2];

/** Seconds for which it swells where it was won. */
const SWELL = 0.45;

/** The names of the grid puzzle's tools. */
const tools: Record<number, string> = { 1: '锤子', 2: '炸弹' };

/** Holds a prize up before the player's eyes, large and by name, before it flies to its place. */
export class PrizeShow extends Component {
  /** Darkens what lies behind. */
  veil!: Node;
  prize!: Node;
  icon!: Sprite;
  amount!: Label;
  /** Tells what a tool is. */
  about!: Node;
  title!: Label;
  use!: Label;

  /** Brings the picture from a point of the scene. `onSeen` gets the point where it is then. */
  show(picture: string, reward: Reward, from: Point, onSeen: (place: Point) => void) {
    const { about, node, prize, veil } = this;
    const isTool = reward.kind === 'tool';
    const stay = isTool ? READ : GLANCE;
    this.icon.picture = picture;
    this.amount.text = `×${reward.amount}`;
    about.active = isTool;
    if (reward.kind === 'tool') {
      this.title.text = tools[reward.id];
      this.use.text = `在“消除”关卡里用：\n${tipTxt[reward.id]}`;
    }
    node.active = true;
    AudioManager.Instance.playSound('gift');
    veil.opacity = 0;
    assign(prize, { ...node.toLocal(from), scale: 0.55, opacity: 255 });
    tween(prize)
      .to(SWELL, { scale: 0.75 }, 'backOut')
      .to(0.45, { x: 0, y: 0, scale: 1 }, 'backOut')
      .wait(stay)
      .call(() => onSeen(prize.toWorld()))
      .to(0.2, { scale: 0.5, opacity: 0 }, 'quadIn')
      .call(() => {
        node.active = false;
      })
      .start();
    tween(veil)
      .wait(SWELL)
      .to(0.3, { opacity: 215 })
      .wait(0.15 + stay)
      .to(0.2, { opacity: 0 })
      .start();
  }
}
