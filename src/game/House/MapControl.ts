import {
  assign,
  Component,
  clamp,
  distance,
  type Node,
  type NodeTouchEvent,
  type Point,
  stopTweens,
  tween,
} from '../../engine';

/** Pans and zooms a map that always covers this node. */
export class MapControl extends Component {
  /** A child of this node. */
  map!: Node;
  defaultScaling = 1.1;
  minScale = 1;
  maxScale = 3;
  /** A finger that travels no further taps. */
  moveOffset = 2;
  /** Units that the wheel turns for a map ten times as large. */
  increaseRate = 10000;
  /** 1 keeps the map under two fingers; less is slower. */
  fingerIncreaseRate = 1;
  /** Gets the place of a tap in the scene. */
  singleTouchCb?: (point: Point) => void;
  moveCb?: () => void;
  /** The map glides, and touches do nothing. */
  locked = false;
  private isStrict = false;
  private isMoving = false;
  /** Between two fingers at their last move; 0 while there are not two. */
  private spread = 0;

  onLoad() {
    this.map.scale = this.defaultScaling;
    this.node.severalFingers = true;
    const { events } = this.node;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchmove', this.onTouchMove, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchEnd, this);
    events.on('wheel', this.onWheel, this);
  }

  update() {
    if (this.locked) this.moveCb?.();
  }

  /** Glides to a place, or as near as the map's edges allow. A new glide takes the place of one that still runs. */
  MoveToTarget(position: Point, scale = this.map.scale, onArrived?: () => void) {
    const { map } = this;
    this.locked = true;
    stopTweens(map);
    this.smoothOperate(map, map, scale);
    tween(map)
      .to(0.5, this.covering(position, map))
      .call(() => {
        this.locked = false;
        this.moveCb?.();
        onArrived?.();
      })
      .start();
  }

  /** Moves the target in the directions in which it still covers the container. */
  dealMove(way: Point, target: Node, container: Node) {
    const gaps = this.calculateEdge(target, container, { x: target.x + way.x, y: target.y + way.y });
    if (gaps.left <= 0 && gaps.right <= 0) target.x += way.x;
    if (gaps.top <= 0 && gaps.bottom <= 0) target.y += way.y;
    this.moveCb?.();
  }

  /** Places a target whose scale has changed. */
  dealScalePos(position: Point, target: Node) {
    assign(target, this.covering(position, target));
    this.moveCb?.();
  }

  dealSelect(point: Point) {
    console.debug(`click map on (${point.x}, ${point.y})`);
    this.singleTouchCb?.(point);
  }

  setStrictPattern(isStrict: boolean) {
    this.isStrict = isStrict;
  }

  getStrictPattern() {
    return this.isStrict;
  }

  smoothOperate(target: Node, { x, y }: Point, scale: number) {
    target.scale = scale;
    target.setPosition(x, y);
  }

  /** How much of the container each side of the target would leave uncovered at a place; below 0 it reaches beyond. */
  calculateEdge(target: Node, container: Node, { x, y }: Point) {
    const [width, height] = [target.width * target.scaleX, target.height * target.scaleY];
    const left = x - target.anchorX * width + container.anchorX * container.width;
    const bottom = y - target.anchorY * height + container.anchorY * container.height;
    return { left, right: container.width - left - width, bottom, top: container.height - bottom - height };
  }

  private covering(position: Point, target: Node): Point {
    const { left, right, top, bottom } = this.calculateEdge(target, this.node, position);
    return {
      x: position.x - Math.max(0, left) + Math.max(0, right),
      y: position.y + Math.max(0, top) - Math.max(0, bottom),
    };
  }

  /** What lies under the given point of the scene stays there, as far as the edges allow. */
  private zoom(growth: number, point: Point) {
    const { map } = this;
    const before = map.scale;
    const middle = this.node.toLocal(point);
    this.smoothOperate(map, map, clamp(before * growth, this.minScale, this.maxScale));
    const grown = map.scale / before;
    this.dealScalePos({ x: middle.x + (map.x - middle.x) * grown, y: middle.y + (map.y - middle.y) * grown }, map);
  }

  private onTouchStart({ fingers }: NodeTouchEvent) {
    this.spread = 0;
    this.isMoving = fingers.length > 1;
  }

  private onTouchMove({ finger, fingers }: NodeTouchEvent) {
    if (this.locked) return;
    if (fingers.length === 2) {
      const [a, b] = fingers;
      const spread = distance(a, b);
      if (this.spread)
        this.zoom((spread / this.spread) ** this.fingerIncreaseRate, { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
      this.spread = spread;
    } else if (fingers.length === 1 && (this.isMoving || distance(finger.start, finger) > this.moveOffset)) {
      this.isMoving = true;
      const [from, to] = [this.node.toLocal(finger.previous), this.node.toLocal(finger)];
      this.dealMove({ x: to.x - from.x, y: to.y - from.y }, this.map, this.node);
    }
  }

  private onTouchEnd({ name, finger, fingers }: NodeTouchEvent) {
    this.spread = 0;
    if (name === 'touchend' && !fingers.length && !this.isMoving && !this.locked)
      this.dealSelect({ x: finger.x, y: finger.y });
  }

  private onWheel({ y }: Point) {
    if (!this.locked) this.zoom(10 ** (y / this.increaseRate), this.node.toWorld());
  }
}
