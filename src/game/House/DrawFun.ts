import { Component, type Frame, type Node, type NodeTouchEvent, PaintedMask, type Point, Sprite } from '../../engine';

export enum DrawType {
  /** Painting brings the upper picture. */
  Draw = 1,
  /** Painting wipes it away. */
  Mop = 2,
}

/** A picture to be scratched free or wiped away with the finger. Its children are "mask" with "spTop", and "spBottom". */
export class DrawFun extends Component {
  radius = 5;
  drawType = DrawType.Draw;
  canDraw = false;
  private mask!: PaintedMask;
  private spTop!: Node;
  private lineWidth = 0;
  private lastPoint?: Point;

  onLoad() {
    this.mask = this.node.find('mask')!.getComponent(PaintedMask)!;
    this.spTop = this.node.find('mask/spTop')!;
    this.lineWidth = 2 * this.radius;
    this.resetRect();
    this.setDrawType(this.drawType);
    if (this.canDraw) this.bindTouch();
  }

  onDestroy() {
    this.offTouch();
  }

  setDrawType(type: DrawType) {
    this.drawType = type;
    this.mask.isInverted = type === DrawType.Mop;
    this.clearDraw();
  }

  setRadius(radius: number) {
    if (radius > 0) this.radius = radius;
  }

  fullDraw() {
    this.mask.paintAll();
  }

  clearDraw() {
    this.mask.clear();
  }

  setTopSp(frame: Frame) {
    this.spTop.getComponent(Sprite)!.frame = frame;
    this.resetRect();
  }

  setBottomSp(frame: Frame) {
    this.node.find('spBottom')!.getComponent(Sprite)!.frame = frame;
  }

  /** The upper picture's size is that of the whole. */
  resetRect() {
    const { width, height } = this.spTop;
    this.node.setSize(width, height);
    this.mask.node.setSize(width, height);
  }

  bindTouch() {
    const { events } = this.node;
    events.on('touchstart', this.onTouchBegin, this);
    events.on('touchmove', this.onTouchMoved, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchCancel, this);
  }

  offTouch() {
    const { events } = this.node;
    events.off('touchstart', this.onTouchBegin, this);
    events.off('touchmove', this.onTouchMoved, this);
    events.off('touchend', this.onTouchEnd, this);
    events.off('touchcancel', this.onTouchCancel, this);
  }

  onTouchBegin({ finger }: NodeTouchEvent) {
    this.addCircle(this.node.toLocal(finger));
  }

  onTouchMoved(event: NodeTouchEvent) {
    this.onTouchBegin(event);
  }

  onTouchEnd(event: NodeTouchEvent) {
    this.onTouchBegin(event);
    this.lastPoint = undefined;
  }

  onTouchCancel(event: NodeTouchEvent) {
    this.onTouchEnd(event);
  }

  /** A dot, joined to the one before. */
  addCircle(point: Point) {
    this.mask.addCircle(point, this.radius);
    if (this.lastPoint) this.addLine(this.lastPoint, point);
    this.lastPoint = point;
  }

  addLine(from: Point, to: Point) {
    this.mask.addLine(from, to, this.lineWidth);
  }
}
