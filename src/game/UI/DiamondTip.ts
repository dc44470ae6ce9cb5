import { Component, events, type Node, tween } from '../../engine';
import { Tools } from '../../tools/Tools';

/** Explains the daily missions in two steps, over their open box. */
export class DiamondTip extends Component {
  /** The explanation that comes first. */
  boxNode!: Node;
  arrowNode!: Node;
  /** All else is dimmed. */
  light!: Node;
  tip1!: Node;
  tip2!: Node;
  /** Over the first mission. */
  clickBox!: Node;
  closeNode!: Node;
  private target?: Node;
  private area?: Node;

  onLoad() {
    this.listen('dailyMission_guide2', (target: Node) => this.scheduleOnce(() => this.showSecondStep(target), 0.1));
  }

  start() {
    const { arrowNode } = this;
    const tap = tween(arrowNode).to(0.3, { squeeze: 0.85 }, 'sineInOut').to(0.3, { squeeze: 1 }, 'sineInOut');
    tween(arrowNode).forever(tap).start();
  }

  /** The box may still be popping up. */
  update() {
    const { target, area, light, arrowNode, clickBox } = this;
    if (!target?.isLive || !area) return;
    Tools.lieOver(light, area, 1.06);
    Tools.lieOver(clickBox, area);
    const { x, y } = Tools.convertNodeToNode(target, this.node);
    arrowNode.setPosition(x, y);
  }

  ShowTip(missionBox?: Node) {
    this.scheduleOnce(() => {
      const rows = [...(missionBox?.walk() ?? [])].find(({ name }) => name === 'svContent');
      const icon = rows?.find('1/missionIcon');
      // Nothing to explain, and nothing that would lead on from here.
      if (!icon) return this.node.destroy();
      this.tip1.active = true;
      this.boxNode.active = false;
      this.pointAt(icon, icon.parent!);
    }, 0.5);
  }

  CheckClick() {
    events.emit('dailyMission_guide1');
    for (const part of [this.boxNode, this.arrowNode, this.clickBox, this.tip1]) part.active = false;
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

  /** Lights up `area` and points into its `target`. */
  private pointAt(target: Node, area = target) {
    this.target = target;
    this.area = area;
    this.arrowNode.active = this.light.active = true;
    this.update();
  }
}
