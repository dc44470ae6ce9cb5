import { Component, events, type Node, stopTweens, tween } from '../../engine';
import { Tools } from '../../tools/Tools';

/** Explains the daily missions in two steps, over their open box. */
export class DiamondTip extends Component {
  /** The explanation that comes first. */
  boxNode!: Node;
  arrowNode!: Node;
  tip1!: Node;
  tip2!: Node;
  /** Over the first mission. */
  clickBox!: Node;
  closeNode!: Node;

  onLoad() {
    this.listen('dailyMission_guide2', (target: Node) => this.scheduleOnce(() => this.showSecondStep(target), 0.1));
  }

  ShowTip(missionBox?: Node) {
    this.scheduleOnce(() => {
      const rows = [...(missionBox?.walk() ?? [])].find(({ name }) => name === 'svContent');
      const icon = rows?.find('1/missionIcon');
      // Nothing to explain, and nothing that would lead on from here.
      if (!icon) return this.node.destroy();
      this.tip1.active = true;
      this.boxNode.active = false;
      this.pointAt(icon);
      this.clickBox.y = this.arrowNode.y;
    }, 0.5);
  }

  CheckClick() {
    events.emit('dailyMission_guide1');
    for (const part of [this.boxNode, this.arrowNode, this.clickBox, this.tip1]) part.active = false;
    stopTweens(this.arrowNode);
  }

  CloseBtnClick() {
    this.node.destroy();
  }

  private showSecondStep(target: Node) {
    console.debug('NodeName', target.name);
    this.tip2.active = true;
    this.pointAt(target);
    this.closeNode.active = true;
  }

  private pointAt(target: Node) {
    const { arrowNode } = this;
    const { x, y } = Tools.convertNodeToNode(target, this.node);
    stopTweens(arrowNode);
    arrowNode.setPosition(x, y);
    arrowNode.active = true;
    const bob = tween(arrowNode)
      .to(0.25, { y: y + 20 })
      .to(0.25, { y });
    tween(arrowNode).forever(bob).start();
  }
}
