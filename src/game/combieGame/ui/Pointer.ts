import { Component, type Node, type Point, stopTweens, tween } from '../../../engine';
import { Tools } from '../../../tools/Tools';
import { PageMgr } from '../../UI/PageMgr';

const AWAY = 50;

/** A finger that points at something for a while, without keeping the player from anything. */
export class Pointer extends Component {
  icon!: Node;
  private target?: Node;

  onLoad() {
    this.listen('onLeaveScene', this.hide);
  }

  /** Taps a node for so many seconds. */
  point(target: Node, seconds = 2) {
    this.target = target;
    this.show(seconds);
    const { icon } = this;
    const tap = tween(icon).to(0.3, { x: 0, y: 0 }, 'quadInOut').to(0.3, { x: AWAY, y: -AWAY }, 'quadInOut');
    const round = tween(icon)
      .call(() => this.follow())
      .repeat(2, tap);
    icon.setPosition(AWAY, -AWAY);
    tween(icon).forever(round).start();
  }

  /** Goes from one place to another, twice. Points are those of the finger's parent. */
  drag(from: Point, to: Point) {
    this.target = undefined;
    const { node, icon } = this;
    this.show(2.6);
    icon.setPosition(0, 0);
    const way = tween(node)
      .call(() => node.setPosition(from.x, from.y))
      .to(1, { ...to }, 'quadInOut')
      .wait(0.3);
    tween(node).repeat(2, way).start();
  }

  /** It goes when a page opens over what it points at. */
  update() {
    if (PageMgr.Instance.isCovered(this.target)) this.hide();
  }

  private show(seconds: number) {
    const { node, icon } = this;
    stopTweens(node);
    stopTweens(icon);
    node.active = true;
    this.follow();
    this.unschedule(this.hide);
    this.scheduleOnce(this.hide, seconds);
  }

  /** The target may move, or go. */
  private follow() {
    const { node, target } = this;
    if (!target?.isValid) return;
    const { x, y } = Tools.convertNodeToNode(target, node.parent!);
    node.setPosition(x, y);
  }

  private hide() {
    this.node.active = false;
  }
}
