import {
  assign,
  Component,
  distance,
  type Label,
  type Node,
  type Stretch,
  stopTweens,
  system,
  tween,
} from '../../../engine';
import { curvedPath } from '../../../tools/curvedPath';
import { Tools } from '../../../tools/Tools';
import type { Goal } from '../rules/Round';
import type { GoalPanel } from './GoalPanel';

/** A phone's own menu button may reach so far down before the bar makes room for it. */
const FREE_TOP = 40;
const SHADOW = 30;
/** Of these items something comes out that flies straight away; all others hop first. */
const STRAIGHT = [19, 22, 23, 24, 26, 27, 28];
/** How large a thing lands among the targets. */
const LANDING_SIZE = 0.6;

/** The bar over the board: the level, and what is still missing. */
export class TargetBar extends Component {
  levelTxt!: Label;
  goal!: GoalPanel;
  /** Makes the card under the targets so wide. */
  setWidth!: (width: number) => void;
  /** Holds the bar at the screen's upper edge. */
  margin!: Stretch;

  onLoad() {
    const menu = Tools.getWxMenuButtonTop(2);
    this.node.height += menu > FREE_TOP ? menu - FREE_TOP : menu;
    this.hide();
  }

  setGoal(level: number, goal: Goal) {
    this.levelTxt.text = `第${level}关`;
    this.goal.setGoal(goal);
    this.setWidth(this.goal.width);
  }

  /** It waits above the screen. */
  hide() {
    stopTweens(this.node);
    this.margin.top = -this.node.height - SHADOW;
    this.margin.apply();
  }

  slideIn() {
    const { margin } = this;
    const hidden = margin.top!;
    const move = (share: number) => {
      margin.top = hidden * (1 - share);
      margin.apply();
    };
    tween(this.node).drive(0.3, move, 'quadOut').start();
  }

  /** Flies what an item has given to its place among the targets, through the layer in which this bar lies. */
  fly(flyer: Node, id: number, onArrived: () => void) {
    const layer = this.node.parent!;
    const scale = distance(flyer.toWorld(), flyer.toWorld({ x: 1, y: 0 }));
    assign(flyer, { ...Tools.convertNodeToNode(flyer, layer), scale });
    layer.add(flyer);
    const flight = tween(flyer);
    if (!STRAIGHT.includes(id)) {
      const side = system.random() < 0.5 ? -1 : 1;
      const [x, y] = [side * (30 + 30 * system.random()), 30 + 30 * system.random()];
      flight.by(0.6, { x, y }, 'cubicOut');
    }
    flight
      .call(() => {
        const start = { x: flyer.x, y: flyer.y };
        const end = Tools.convertNodeToNode(this.goal.placeOf(id), layer);
        const bend = {
          x: (start.x + end.x) / 2 + Math.floor(500 * system.random()) - 250,
          y: (start.y + end.y) / 2,
        };
        const path = curvedPath(start, bend, end);
        tween(flyer)
          .together(
            tween(flyer).drive(0.5, (t) => assign(flyer, path(t))),
            tween(flyer).to(0.5, { scale: scale * LANDING_SIZE }, 'cubicIn'),
          )
          .call(() => {
            flyer.destroy();
            onArrived();
          })
          .start();
      })
      .start();
  }
}
