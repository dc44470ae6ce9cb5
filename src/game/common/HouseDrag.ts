import { Component, clamp, distance, type Point } from '../../engine';
import { DragFun } from '../../tools/DragFun';

/** The room fills a square of this side at the full scale. */
const ROOM_SIZE = 750;
/** So many times the way that is left, each second. */
const RETURN_SPEED = 10;

const mix = (from: number, to: number, share: number) => from + (to - from) * share;

/** Zooms a room with two fingers or the wheel, and lets it be dragged the further the larger it is. */
export class HouseDrag extends Component {
  /** On the room that is zoomed. */
  HouseNode!: DragFun;
  minScale = 0.66;
  maxScale = 1.25;
  /** At this scale the room cannot be dragged at all. */
  baseScale = 0.5;
  /** The room was zoomed where no drag would reach: it glides back. */
  private isReturning = false;

  onLoad() {
    this.listen('onCanHouseDrag', this.SetHouse);
    this.node.events.on('wheel', this.onWheel, this);
    // The chapters scale the room by themselves as well.
    this.node.events.on('capture:touchmove', this.setLimits, this);
  }

  start() {
    this.HouseNode.twoFingerDragCb = (change) => {
      if (this.HouseNode.canDrag) this.changeMapScale(this.CurrScale + change / 300);
    };
    this.setLimits();
  }

  update(seconds: number) {
    if (!this.isReturning) return;
    const [place, goal] = [this.Position, this.inside(this.Position)];
    const share = Math.min(1, seconds * RETURN_SPEED);
    const isThere = distance(place, goal) < 1;
    const [x, y] = isThere ? [goal.x, goal.y] : [mix(place.x, goal.x, share), mix(place.y, goal.y, share)];
    this.HouseNode.node.setPosition(x, y);
    this.isReturning = !isThere;
  }

  get CurrScale() {
    return this.HouseNode.node.scale;
  }
  set CurrScale(scale: number) {
    this.HouseNode.node.scale = scale;
    this.setLimits();
  }

  get Position(): Point {
    const { x, y } = this.HouseNode.node;
    return { x, y };
  }
  set Position(place: Point) {
    const { x, y } = this.inside(place);
    this.HouseNode.node.setPosition(x, y);
  }

  /**
   * The point of the room that lies on its parent's origin stays there, as far as the limits allow. A view that a task has
   * brought beyond them does not leap: it can only come back.
   */
  changeMapScale(scale: number, pivot = this.Position) {
    const before = this.CurrScale;
    this.isReturning ||= distance(this.Position, this.inside(this.Position)) > 1;
    this.CurrScale = clamp(scale, Math.min(this.minScale, before), Math.max(this.maxScale, before));
    const growth = this.CurrScale / before;
    const place = { x: pivot.x * growth, y: pivot.y * growth };
    if (this.isReturning) this.HouseNode.node.setPosition(place.x, place.y);
    else this.Position = place;
  }

  SetHouse(canDrag: boolean) {
    const drag = this.getComponent(DragFun);
    if (drag) drag.canDrag = canDrag;
  }

  private onWheel({ y }: Point) {
    this.changeMapScale(this.CurrScale + y / 500);
  }

  /** How far the room can be moved to any side at a scale. */
  reachAt(scale: number) {
    return (ROOM_SIZE * (scale - this.baseScale)) / 2;
  }

  /** The nearest place to which the room can be dragged. */
  private inside({ x, y }: Point): Point {
    this.setLimits();
    const { xLimitVal, yLimitVal } = this.HouseNode;
    return { x: clamp(x, ...xLimitVal), y: clamp(y, ...yLimitVal) };
  }

  private setLimits() {
    const reach = this.reachAt(this.CurrScale);
    this.HouseNode.xLimitVal = [-reach, reach];
    this.HouseNode.yLimitVal = [-reach, reach];
  }
}
