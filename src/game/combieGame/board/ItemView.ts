import { BIManager } from '../../../common/BIManager';
import { Component, distance, type Node, type Point, type Sprite, stopTweens, tween } from '../../../engine';
import { CombieConfData, CombieProduceType } from '../CombieConfData';
import { type Cell, type CombieItemInfo, CombieItemType } from '../CombieItemInfo';
import { isClosed } from '../rules/itemActions';
import { clockOf } from '../rules/producing';
import { CELL, getPosByPosId } from './places';

/** Opens a bubble at once. */
export const BUBBLE_VIDEO = '50015';

const LIFTED = 1.14;
/** Under a cobweb an item is faded, but can still be told. */
const LOCKED = { grey: 0.6, opacity: 200 };
/** A running clock shows at least this much of its ring, and moves on in steps. */
const LEAST_SHARE = 0.05;
const SHARE_STEPS = 100;

/**
 * Shows the item of one cell, or nothing. There are as many views as cells; when items change places, so do their
 * views. A view that is away, in a flight or under the finger, belongs to its cell all the same.
 */
export class ItemView extends Component {
  icon!: Sprite;
  /** A cobweb lies over the item, and dust on its cell. */
  web!: Node;
  dust!: Node;
  bubble!: Node;
  /** Marks what gives items at a tap. */
  produceEff!: Node;
  counter!: Node;
  counterFill!: Sprite;
  openLock!: Node;
  /** An order, or a mission of the day, wants the item. */
  missionCheck!: Node;
  dailyCheck!: Node;
  /** Lies behind an item that would merge with the one in the player's hand. */
  glow!: Node;
  /** What an item in the player's hand throws on the board. */
  shadow!: Node;
  /** Where the views stand, and the layer above the scene through which they travel. */
  items!: Node;
  front!: Node;
  cell = 0;
  item?: CombieItemInfo;
  isAway = false;
  private onArrival?: () => void;

  get home() {
    return getPosByPosId(this.cell);
  }

  /** Takes over another cell without moving. */
  moveTo(cell: number) {
    this.cell = cell;
    this.node.name = String(cell);
  }

  /** Shows an item standing in its cell. */
  show(item: Cell) {
    this.settle();
    this.item = item ?? undefined;
    this.node.active = !!item;
    if (!item) return;
    const isLocked = item.type === CombieItemType.Lock;
    this.icon.picture = item.id;
    this.icon.grey = isLocked ? LOCKED.grey : 0;
    this.icon.node.opacity = isLocked ? LOCKED.opacity : 255;
    this.icon.node.scale = item.type === CombieItemType.Bubble ? 0.66 : 1;
    this.web.active = this.dust.active = isLocked;
    this.bubble.active = item.type === CombieItemType.Bubble;
    if (this.bubble.active) BIManager.Instance.BIVideoEvent(BUBBLE_VIDEO);
    this.glow.active = false;
    this.missionCheck.active = false;
    this.dailyCheck.active = false;
    this.refresh();
  }

  /** Brings clock and marks up to date. */
  refresh() {
    const { item } = this;
    if (!item) return;
    const clock = clockOf(item);
    this.counter.active = !!clock;
    if (clock) {
      const fill = -Math.max(LEAST_SHARE, Math.round(clock.share * SHARE_STEPS) / SHARE_STEPS);
      if (this.counterFill.fillRange !== fill) this.counterFill.fillRange = fill;
    }
    this.openLock.active = isClosed(item);
    this.produceEff.active = !clock && !this.openLock.active && givesItems(item);
  }

  // Movements. A new one ends the one before.

  /** Ends all movements: the item stands in its cell. */
  settle() {
    const { node, items, onArrival } = this;
    stopTweens(node);
    node.scale = 1;
    node.angle = 0;
    const { x, y } = this.home;
    node.setPosition(x, y);
    if (node.parent !== items) items.add(node);
    this.shadow.active = false;
    this.isAway = false;
    this.onArrival = undefined;
    onArrival?.();
  }

  /** Leaves the board's layer, so that nothing lies above it. */
  private leave() {
    stopTweens(this.node);
    this.isAway = true;
    if (this.node.parent === this.front) this.node.toTop();
    else this.front.add(this.node);
  }

  /** The finger takes the item up. */
  lift() {
    this.settle();
    this.leave();
    this.shadow.active = true;
    tween(this.node).to(0.09, { scale: LIFTED }, 'quadOut').start();
    // Seen in the very next frame, before the item has moved.
    this.icon.flash = 0.4;
    tween<Sprite>(this.icon).to(0.16, { flash: 0 }).start();
  }

  /** Slides back, or on, to its cell. */
  goHome(onArrival?: () => void) {
    this.leave();
    this.onArrival = onArrival;
    tween(this.node)
      .to(0.2, { ...this.home, scale: 1 }, 'quadOut')
      .call(() => this.settle())
      .start();
  }

  /** Appears in its cell. */
  pop(seconds = 0.2) {
    const { node } = this;
    node.scale = 0;
    tween(node)
      .to(seconds, { scale: 1.2 }, 'quadOut')
      .to(seconds / 2, { scale: 1 }, 'quadInOut')
      .start();
  }

  /** Wobbles in its cell after a tap. */
  click() {
    const { node } = this;
    const { scale } = node;
    this.settle();
    node.scale = scale;
    tween(node)
      .to(0.1, { scale: 1.2 }, 'quadOut')
      .to(0.15, { scale: 0.9 }, 'quadOut')
      .to(0.2, { scale: 1.15 }, 'quadOut')
      .to(0.3, { scale: 0.95 }, 'quadOut')
      .to(0.4, { scale: 1.1 }, 'quadOut')
      .to(0.5, { scale: 1 }, 'quadOut')
      .start();
  }

  /** Has nothing to give now: sinks down with a sigh. */
  sag() {
    this.settle();
    const { node } = this;
    const { y } = this.home;
    tween(node)
      .to(0.18, { scaleX: 1.1, scaleY: 0.78, y: y - 10 }, 'quadOut')
      .wait(0.12)
      .to(0.35, { scaleX: 1, scaleY: 1, y }, 'quadInOut')
      .start();
  }

  /** Has no room around it: knocks against its neighbours. */
  shake() {
    this.settle();
    const { node } = this;
    const { x } = this.home;
    const sway = tween(node)
      .to(0.05, { x: x + 7 })
      .to(0.05, { x: x - 7 });
    tween(node).repeat(3, sway).to(0.05, { x }).start();
  }

  /** Draws attention, leaning by so much. */
  pulse(lean: Point = { x: 0, y: 0 }) {
    const { node, home } = this;
    const near = { x: home.x + lean.x, y: home.y + lean.y };
    tween(node)
      .to(0.15, { scale: 1.25, ...near }, 'quadInOut')
      .to(0.25, { scale: 1, ...home }, 'quadInOut')
      .to(0.4, { scale: 1.2, ...near }, 'quadInOut')
      .to(0.5, { scale: 1, ...home }, 'quadInOut')
      .start();
  }

  /**
   * Hops from a point of the board into its cell: an arc to the near edge, then a small step to the middle. `onLanded`
   * is told the moment it comes down; `onArrival` when it stands, or is taken up before.
   */
  flyFrom(from: Point, onLanded?: () => void, onArrival?: () => void) {
    const { node, home } = this;
    const edge = { x: home.x + nearEdge(from.x - home.x), y: home.y + nearEdge(from.y - home.y) };
    const hasStep = distance(edge, home) > 5;
    const seconds = Math.max(0.5, (distance(from, home) / 3000) ** 0.2);
    const height = hasStep ? 150 : 100;
    this.leave();
    this.onArrival = onArrival;
    node.scale = 0;
    node.setPosition(from.x, from.y);
    const flight = tween(node).together(
      tween(node).drive(seconds, (t) => {
        const arc = height * 4 * t * (1 - t);
        node.setPosition(from.x + (edge.x - from.x) * t, from.y + (edge.y - from.y) * t + arc);
      }),
      tween(node)
        .to(seconds / 2, { scale: 1.6 }, 'quadOut')
        .to(seconds / 2, { scale: 0.4 }, 'quadIn'),
    );
    if (hasStep) flight.to(0.3, { ...home, scale: 1.2 }, 'quadOut');
    flight
      .call(() => onLanded?.())
      .to(0.2, { scale: hasStep ? 0.9 : 1.1 }, 'quadOut')
      .to(0.2, { scale: 1 }, 'quadIn')
      .call(() => this.settle())
      .start();
  }
}

/** From more than a cell away an item lands half a cell before its place. */
const nearEdge = (way: number) => (Math.abs(way) > CELL ? (Math.sign(way) * CELL) / 2 : 0);

const { Produce, OnceProduce, TurnProduce, OpenProduce } = CombieProduceType;
const GIVING = [Produce, OnceProduce, TurnProduce, OpenProduce];

/** Whether a tap takes something out, once no clock runs. */
function givesItems({ id, type, produceCount }: CombieItemInfo) {
  const row = CombieConfData.Instance.getCombieConfInfo(id);
  return !!row && type === CombieItemType.Normal && produceCount > 0 && GIVING.includes(row.type);
}
