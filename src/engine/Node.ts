import { Container } from 'pixi.js';
import type { BoxCollider } from './BoxCollider';
import type { Button } from './Button';
import type { Component, ComponentType } from './Component';
import { EventBus } from './EventBus';
import { clamp, type Point } from './geometry';
import { lifecycle } from './lifecycle';
import type { NodeTouchEvent, TouchEventName } from './NodeTouchEvent';

const RADIANS = Math.PI / 180;

/** Counts the moments at which other nodes may have come into sight or gone from it. */
let sight = 0;

/** A component that is disabled or gone hears nothing of any node. */
const hears = (owner: unknown) => {
  const { enabled = true, isValid = true } = (owner ?? {}) as { enabled?: boolean; isValid?: boolean };
  return enabled && isValid;
};

/** What can happen to a node. */
type NodeEvents = Record<TouchEventName | `capture:${TouchEventName}`, [event: NodeTouchEvent]> & {
  click: [button: Button];
  /** The wheel was turned by so much. */
  wheel: [way: Point];
  /** Another node's collider touches this one's. */
  contact: [other: BoxCollider];
};

/** What a node's file may set when it builds the node. */
export type NodeProps = Partial<
  Pick<
    Node,
    | 'x'
    | 'y'
    | 'scale'
    | 'scaleX'
    | 'scaleY'
    | 'angle'
    | 'opacity'
    | 'colour'
    | 'active'
    | 'width'
    | 'height'
    | 'anchorX'
    | 'anchorY'
    | 'blocksTouches'
    | 'severalFingers'
    | 'takesEveryTap'
    | 'isBusy'
  >
>;

/**
 * A place in the tree. Its origin lies in its anchor point, y grows upwards, angles turn counter-clockwise.
 * Opacity (0-255) passes on to the children, colour does not.
 */
export class Node {
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  /** What happens to this node: touches (see `touches`), clicks, contacts. */
  readonly events = new EventBus<NodeEvents>(hears);
  /** @internal What PixiJS draws: first this node's own views, then the children. */
  readonly container = new Container();
  parent: Node | null = null;
  /** Takes touches although it is transparent: input locks and the grounds of boxes. */
  blocksTouches = false;
  /** Hears every finger on it or its children; otherwise it follows one at a time. */
  severalFingers = false;
  /** Every tap means the same here: one that follows quickly isn't taken for the second half of a double tap. */
  takesEveryTap = false;
  /** @internal The children end at this node's edges, for the finger as well; set by a mask. */
  clips = false;
  /** Takes the place of the node's area for touches; the point is in the node's space. */
  touchArea?: (point: Point) => boolean;
  /** In the running scene, with all parents active. */
  isLive = false;
  isValid = true;
  /** @internal Counts what a lay-out may have to answer: children that come, go, move up or grow, and a new own size. */
  contentChanges = 0;
  private isActive = true;
  private tint = 0xffffff;
  private opacityValue = 255;
  private seen = false;
  private seenAt = -1;
  private drawn = true;
  private readonly area = { width: 0, height: 0, anchorX: 0.5, anchorY: 0.5 };
  private readonly views: Container[] = [];
  private scaleXValue = 1;
  private scaleYValue = 1;
  private squeezeValue = 1;

  constructor(public name = '') {}

  // Place

  get x() {
    return this.container.position.x;
  }
  set x(value: number) {
    this.container.position.x = value;
  }
  get y() {
    return -this.container.position.y || 0;
  }
  set y(value: number) {
    this.container.position.y = -value;
  }
  get scaleX() {
    return this.scaleXValue;
  }
  set scaleX(value: number) {
    if (this.parent && value !== this.scaleXValue) this.parent.contentChanges++;
    this.scaleXValue = value;
    this.container.scale.x = value * this.squeezeValue;
  }
  get scaleY() {
    return this.scaleYValue;
  }
  set scaleY(value: number) {
    if (this.parent && value !== this.scaleYValue) this.parent.contentChanges++;
    this.scaleYValue = value;
    this.container.scale.y = value * this.squeezeValue;
  }
  /** Both scales at once; reads the horizontal one. */
  get scale() {
    return this.scaleX;
  }
  set scale(value: number) {
    if (this.parent && (value !== this.scaleXValue || value !== this.scaleYValue)) this.parent.contentChanges++;
    this.scaleXValue = value;
    this.scaleYValue = value;
    this.container.scale.set(value * this.squeezeValue);
  }
  /** @internal A further scale for the eye only: what gives under a finger keeps its own scale and area. */
  get squeeze() {
    return this.squeezeValue;
  }
  set squeeze(value: number) {
    this.squeezeValue = value;
    this.scaleX = this.scaleXValue;
    this.scaleY = this.scaleYValue;
  }
  get angle() {
    return -this.container.rotation / RADIANS || 0;
  }
  set angle(value: number) {
    this.container.rotation = -value * RADIANS;
  }

  setPosition(x: number, y: number) {
    this.container.position.set(x, -y);
  }

  get width() {
    return this.area.width;
  }
  set width(value: number) {
    this.setArea({ width: value });
  }
  get height() {
    return this.area.height;
  }
  set height(value: number) {
    this.setArea({ height: value });
  }
  /** Where the origin lies inside the node's area: 0 is the left edge, 1 the right edge. */
  get anchorX() {
    return this.area.anchorX;
  }
  set anchorX(value: number) {
    this.setArea({ anchorX: value });
  }
  /** 0 is the bottom edge, 1 the top edge. */
  get anchorY() {
    return this.area.anchorY;
  }
  set anchorY(value: number) {
    this.setArea({ anchorY: value });
  }

  setSize(width: number, height: number) {
    this.setArea({ width, height });
  }

  private setArea(area: Partial<Node['area']>) {
    const sides = Object.keys(area) as (keyof Node['area'])[];
    if (sides.every((side) => this.area[side] === area[side])) return;
    Object.assign(this.area, area);
    this.contentChanges++;
    if (this.parent) this.parent.contentChanges++;
    for (const component of this.components) component.redraw?.();
  }

  // Look

  get opacity() {
    return this.opacityValue;
  }
  set opacity(value: number) {
    const opacity = clamp(value, 0, 255);
    if (!opacity !== !this.opacityValue) sight++;
    this.opacityValue = opacity;
    this.container.alpha = this.opacityValue / 255;
    // PixiJS would draw what cannot be seen.
    this.container.renderable = this.drawn && this.opacityValue > 0;
  }
  get colour() {
    return this.tint;
  }
  set colour(value: number) {
    this.tint = value;
    for (const view of this.views) view.tint = value;
  }
  get active() {
    return this.isActive;
  }
  set active(value: boolean) {
    if (value === this.isActive) return;
    this.isActive = value;
    if (this.parent) this.parent.contentChanges++;
    this.container.visible = value;
    lifecycle.refresh(this);
  }
  /** Off: the node goes on as before but is not drawn. For scenes that something covers wholly. */
  get isDrawn() {
    return this.drawn;
  }
  set isDrawn(value: boolean) {
    this.drawn = value;
    this.opacity = this.opacityValue;
  }
  /**
   * Things come and go under this node all the time. What is drawn of them is listed apart, for otherwise all of the scene
   * would be listed anew with each. For a few layers: each one more draws the others in two parts.
   */
  get isBusy() {
    return this.container.isRenderGroup;
  }
  set isBusy(value: boolean) {
    this.container.isRenderGroup = value;
  }

  /** Opacity 0 to 1 as seen, with that of all parents. */
  get shownAlpha() {
    let alpha = 1;
    for (let node: Node | null = this; node && alpha; node = node.parent) alpha *= node.opacityValue / 255;
    return alpha;
  }

  /** Neither this node nor a parent is wholly transparent. Looked up again only after one has changed in that. */
  get isSeen(): boolean {
    if (this.seenAt !== sight) {
      this.seen = this.opacityValue > 0 && (!this.parent || this.parent.isSeen);
      this.seenAt = sight;
    }
    return this.seen;
  }

  /** @internal Puts a renderer's own display object behind the children. */
  addView(view: Container) {
    view.tint = this.tint;
    this.container.addChildAt(view, this.views.length);
    this.views.push(view);
  }

  /** @internal */
  removeView(view: Container) {
    const index = this.views.indexOf(view);
    if (index < 0) return;
    this.views.splice(index, 1);
    view.destroy();
  }

  // Tree

  /** Adds the child above its new siblings, or at the given place among them. Returns the child. */
  add<T extends Node>(child: T, index = this.children.length): T {
    child.detach();
    const place = clamp(index, 0, this.children.length);
    this.children.splice(place, 0, child);
    this.container.addChildAt(child.container, this.views.length + place);
    child.parent = this;
    this.contentChanges++;
    sight++;
    lifecycle.refresh(child);
    return child;
  }

  /** Takes the node out of the tree without ending it. */
  remove() {
    this.detach();
    lifecycle.refresh(this);
  }

  get siblingIndex() {
    return this.parent ? this.parent.children.indexOf(this) : 0;
  }
  set siblingIndex(index: number) {
    const { parent } = this;
    if (!parent || index === this.siblingIndex) return;
    const { children, container, views } = parent;
    children.splice(children.indexOf(this), 1);
    const place = clamp(index, 0, children.length);
    children.splice(place, 0, this);
    parent.contentChanges++;
    container.setChildIndex(this.container, views.length + place);
  }

  /** Draws the node above its siblings. */
  toTop() {
    this.siblingIndex = this.parent ? this.parent.children.length - 1 : 0;
  }

  /** The node at a path of names such as "house/bed", or nothing. */
  find(path: string): Node | undefined {
    let found: Node | undefined = this;
    for (const name of path.split('/')) found = found?.children.find((child) => child.name === name);
    return found;
  }

  /** This node and everything under it, parents first. */
  *walk(): Generator<Node> {
    yield this;
    for (const child of [...this.children]) yield* child.walk();
  }

  /** What `walk` goes through, for where it counts how long that takes. */
  private list(all: Node[]) {
    all.push(this);
    for (const child of this.children) child.list(all);
    return all;
  }

  destroy() {
    if (!this.isValid) return;
    const all = this.list([]);
    this.detach();
    for (const node of all) {
      node.isValid = false;
      node.isLive = false;
    }
    for (const node of all) for (const component of node.components) lifecycle.end(component);
    // Only what was drawn is given back: a late callback may still move the node without harm.
    for (const node of all) for (const view of node.views.splice(0)) view.destroy();
  }

  destroyChildren() {
    for (const child of [...this.children]) child.destroy();
  }

  private detach() {
    if (!this.parent) return;
    const siblings = this.parent.children;
    siblings.splice(siblings.indexOf(this), 1);
    this.parent.container.removeChild(this.container);
    this.parent.contentChanges++;
    this.parent = null;
    sight++;
  }

  // Components

  /** Settings are in place before the load hook runs. */
  addComponent<T extends Component>(type: new () => T, settings: Partial<NoInfer<T>> = {}): T {
    return this.attach(Object.assign(new type(), settings));
  }

  /** @internal */
  attach<T extends Component>(component: T): T {
    component.node = this;
    this.components.push(component);
    component.redraw?.();
    lifecycle.refresh(this);
    return component;
  }

  getComponent<T extends Component>(type: ComponentType<T>): T | undefined {
    for (const component of this.components) if (component instanceof type) return component;
    return undefined;
  }

  /** The first component of the type on this node or under it. */
  findComponent<T extends Component>(type: ComponentType<T>): T | undefined {
    for (const node of this.walk()) {
      const component = node.getComponent(type);
      if (component) return component;
    }
    return undefined;
  }

  // Space

  /** A point of this node's space as seen from the scene's centre. */
  toWorld(point: Point = { x: 0, y: 0 }): Point {
    const turn = this.angle * RADIANS;
    const [x, y] = [point.x * this.scaleX, point.y * this.scaleY];
    const placed = {
      x: this.x + x * Math.cos(turn) - y * Math.sin(turn),
      y: this.y + x * Math.sin(turn) + y * Math.cos(turn),
    };
    return this.parent ? this.parent.toWorld(placed) : placed;
  }

  /** The scene's point in this node's space. */
  toLocal(world: Point): Point {
    return this.fromParent(this.parent ? this.parent.toLocal(world) : world);
  }

  /** A point of the parent's space in this node's space. */
  fromParent(point: Point): Point {
    const turn = -this.angle * RADIANS;
    const [x, y] = [point.x - this.x, point.y - this.y];
    return {
      x: (x * Math.cos(turn) - y * Math.sin(turn)) / (this.scaleX || 1e-6),
      y: (x * Math.sin(turn) + y * Math.cos(turn)) / (this.scaleY || 1e-6),
    };
  }

  /** Whether a point of this node's space lies on its area. */
  contains({ x, y }: Point) {
    const left = -this.anchorX * this.width;
    const bottom = -this.anchorY * this.height;
    return x >= left && x <= left + this.width && y >= bottom && y <= bottom + this.height;
  }
}

/** Writes a tree the way it looks: `node('box', { y: 40 }, component(Sprite, { picture: 'panel' }), node('title'))`. */
export function node(name: string, props: NodeProps = {}, ...content: (Node | Component)[]): Node {
  const made = Object.assign(new Node(name), props);
  for (const part of content) {
    if (part instanceof Node) made.add(part);
    else made.attach(part);
  }
  return made;
}

/** A component with its settings, for `node(...)`. */
export function component<T extends Component>(type: new () => T, settings: Partial<NoInfer<T>> = {}): T {
  return Object.assign(new type(), settings);
}
