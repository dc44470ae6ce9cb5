import { AudioManager } from '../../common/AudioManager';
import { assign, Component, type Label, type Node, type Point, type Sprite, stopTweens, tween } from '../../engine';
import type { EffectPool } from '../common/EffectPool';

/** Seconds in which the prize wants to get out. */
const TREMBLE = 0.35;

/** A capsule with a prize in it: it shakes and pops open. */
export class PrizeCapsule extends Component {
  /** The capsule's halves; both show its whole picture in part. */
  upper!: Sprite;
  lower!: Sprite;
  icon!: Sprite;
  count!: Label;
  /** What fades in when it opens. */
  inside: Node[] = [];
  /** Where it comes from, in its parent's space. */
  source: Point & { scale: number } = { x: 0, y: 0, scale: 1 };
  /** Fly from it when it opens. */
  sparks!: EffectPool;
  private home = { x: 0, y: 0, scale: 1 };

  onLoad() {
    const { x, y, scale } = this.node;
    this.home = { x, y, scale };
  }

  fill(capsule: string, icon: string, count: string) {
    for (const half of [this.upper, this.lower]) {
      half.picture = capsule;
      stopTweens(half.node);
      assign(half.node, { x: 0, y: 0, angle: 0, opacity: 255 });
    }
    for (const part of this.inside) {
      stopTweens(part);
      part.opacity = 0;
    }
    this.icon.picture = icon;
    this.count.text = count;
  }

  /** Opens in its place after `delay` seconds; the prize is to be seen 0.3 seconds later. It sets out after `wait`. */
  openAfter(delay: number, onSeen: () => void, wait = 0) {
    const { node, home, source } = this;
    assign(node, { ...source, scale: source.scale * home.scale });
    tween(node).wait(wait).to(0.45, home, 'backOut').start();
    tween(node)
      .wait(delay - TREMBLE)
      .drive(TREMBLE, (share) => {
        node.angle = 9 * Math.sin(share * 25) * share;
      })
      .call(() => {
        node.angle = 0;
        this.open();
      })
      .wait(0.3)
      .call(onSeen)
      .start();
  }

  private open() {
    AudioManager.Instance.playSound('pop');
    this.sparks.play(this.home);
    tween(this.upper.node).to(0.45, { x: 50, y: 110, angle: -70, opacity: 0 }, 'quadOut').start();
    tween(this.lower.node).to(0.45, { x: -30, y: -70, angle: 35, opacity: 0 }, 'quadOut').start();
    for (const part of this.inside) {
      const { scale } = part;
      part.scale = 0.4 * scale;
      tween(part).to(0.3, { opacity: 255, scale }, 'backOut').start();
    }
  }
}
