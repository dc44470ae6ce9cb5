import type { Plan } from '../../../art/room/layout';
import { Component, clamp, type Point } from '../../engine';
import { DragFun } from '../../tools/DragFun';

/** The room fills a square of this side at the full scale. */
const ROOM_SIZE = 750;

/** Zooms a room with two fingers or the wheel, and lets it be dragged the further the larger it is. */
export class HouseDrag extends Component {
  /** On the room that is zoomed. */
  HouseNode!: DragFun;
  minScale = 0.66;
  maxScale = 1.25;
  /** At this scale the room cannot be dragged at all. */
  baseScale = 0.5;
  /** Where the room rests while tasks come next. */
  rests: Plan['rests'];
  /** The zoom that was last set here; the chapters scale the room by themselves as well. */
  private currScale = 1;

  onLoad() {
    this.listen('onCanHouseDrag', this.SetHouse);
    this.node.events.on('wheel', this.onWheel, this);
  }

  start() {
    this.HouseNode.twoFingerDragCb = (change) => {
      if (this.HouseNode.canDrag) this.changeMapScale(this.currScale + change / 300);
    };
    this.currScale = 1;
    this.setLimits();
  }

  get CurrScale() {
    return this.currScale;
  }
  set CurrScale(scale: number) {
    this.currScale = scale;
    this.HouseNode.node.scale = scale;
    this.setLimits();
  }

  get Position(): Point {
    const { x, y } = this.HouseNode.node;
    return { x, y };
  }
  set Position({ x, y }: Point) {
    this.setLimits();
    const { node, xLimitVal, yLimitVal } = this.HouseNode;
    node.setPosition(clamp(x, ...xLimitVal), clamp(y, ...yLimitVal));
  }

  /** The point of the room that lies on its parent's origin stays there, as far as the limits allow. */
  changeMapScale(scale: number, pivot = this.Position) {
    const before = this.HouseNode.node.scale;
    this.CurrScale = clamp(scale, this.minScale, this.maxScale);
    const growth = this.currScale / before;
    this.Position = { x: pivot.x * growth, y: pivot.y * growth };
  }

  SetHouse(canDrag: boolean) {
    const drag = this.getComponent(DragFun);
    if (drag) drag.canDrag = canDrag;
  }

  private onWheel({ y }: Point) {
    this.changeMapScale(this.currScale + y / 500);
  }

  /** Where the room rests while a task comes next. */
  restFor(next: number): Point {
    const { x, y } = this.rests?.find(({ tasks }) => !tasks || tasks.includes(next)) ?? { x: 0, y: 0 };
    return { x, y };
  }

  /** How far the room can be moved to any side at a scale. */
  reachAt(scale: number) {
    return (ROOM_SIZE * (scale - this.baseScale)) / 2;
  }

  private setLimits() {
    const reach = this.reachAt(this.currScale);
    this.HouseNode.xLimitVal = [-reach, reach];
    this.HouseNode.yLimitVal = [-reach, reach];
  }
}
