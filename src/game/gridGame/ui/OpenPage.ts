import { AudioManager } from '../../../common/AudioManager';
import { Component, type Node, type Sprite, tween } from '../../../engine';
import { Hurry } from '../../common/Hurry';
import type { Goal } from '../rules/Round';
import type { GoalPanel } from './GoalPanel';

/** A stroke of paint with the brush at its front. */
export interface Stroke {
  paint: Sprite;
  brush: Node;
}

/** How far the strokes part, and the targets rise towards their bar. */
const PARTED = 170;
const RISE = 320;

/** The curtain before a level: two strokes of paint with the targets on them. */
export class OpenPage extends Component {
  goal!: GoalPanel;
  strokes!: Stroke[];

  /** `onFull` runs when the curtain has been seen and fades away, `onDone` when it has gone. */
  show(goal: Goal, reached: number, onFull: () => void, onDone?: () => void) {
    const { node } = this;
    AudioManager.Instance.playSound('brush');
    node.active = true;
    node.getComponent(Hurry)!.begin();
    this.goal.setGoal(goal, reached);
    this.goal.node.opacity = 0;
    this.goal.appear(0.5);
    tween(this.goal.node).wait(0.5).to(0.3, { opacity: 255 }).start();
    this.part(0);
    this.paint(0);
    tween(node)
      .drive(1, (share) => this.paint(share), 'quadInOut')
      .wait(1)
      .call(onFull)
      .drive(0.3, (share) => this.part(share), 'quadIn')
      .call(() => {
        node.active = false;
        onDone?.();
      })
      .start();
  }

  private paint(share: number) {
    for (const { paint, brush } of this.strokes) {
      const { width } = paint.node;
      paint.fillRange = share;
      brush.x = width * (share - 0.5);
      brush.y = 26 * Math.sin(share * 16);
      // Having done its work it leaves.
      brush.opacity = 255 * Math.min(1, (1 - share) * 8);
    }
  }

  private part(share: number) {
    this.node.opacity = 255 * (1 - share);
    this.goal.node.y = RISE * share;
    this.strokes.forEach(({ paint }, i) => {
      paint.node.y = (i ? -PARTED : PARTED) * share;
    });
  }
}
