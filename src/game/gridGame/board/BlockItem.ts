import {
  assign,
  Component,
  type Node,
  type NodeTouchEvent,
  node,
  type Point,
  Sprite,
  stopTweens,
  system,
  tween,
} from '../../../engine';
import { GirdType } from '../rules/kinds';
import type { Ready } from '../rules/Round';
import { FlashGrid } from './FlashGrid';
import { createBlock } from './GridItem';
import { cellsOf, gridWid, PITCH, span } from './places';

/** How large a block is while it waits. */
export const RESTING = 0.5;
/** So much larger than its cell a special item is while it waits: else a small phone would not tell what it is. */
const CARRIED = 1.75;
/** A block in the hand stands above the finger, however high it is. */
const LIFT = { least: 100, clear: 60 };
/** What a guide lights around a waiting block: easy to hit, however small the block is. */
const FRAME = { margin: 28, least: 112 };
/** The shadow of a cell: in the hand it is far below the block. */
const SHADOW = { x: 20, y: -20 };
const NEAR = { scale: 1, opacity: 100, anchorX: 0.5, anchorY: 0.5 };
const FAR = { scale: 0.7, opacity: 30, anchorX: 0, anchorY: 1 };
/** They fly to each cell of a new block. */
const SPARKS = { count: 3, least: 10, most: 15, opacity: 150, wait: 0.2, seconds: 0.5 };
const UNFIT = { grey: 0.55, opacity: 220 };

/** How far a block floats above the finger that holds it. */
export const liftOf = ({ shape }: Ready) => Math.max(LIFT.least, span(shape.mat.length) / 2 + LIFT.clear);

/** Hears what the finger does with a block. */
export interface BlockHolder {
  /** Whether the block may be taken now. */
  takeBlock(block: BlockItem): boolean;
  moveBlock(block: BlockItem): void;
  /** The finger has let go; `isTaken` when the device took it for a gesture of its own. */
  dropBlock(block: BlockItem, isTaken: boolean): void;
}

/** One of the three places below the board, with the block that waits there. */
export class BlockItem extends Component {
  slot = 0;
  holder!: BlockHolder;
  /** Through which blocks travel above everything. Blocks have their full size there at scale 1. */
  front!: Node;
  /** Lies under each cell. */
  shadowPref!: () => Node;
  /** The cells of the block. They leave the place when the finger takes them. */
  content = node('content', { scale: RESTING });
  /** Stands around the waiting block, for guides. */
  readonly frame = node('frame');
  ready?: Ready;
  private shadows = node('shadows');
  /** The cell with the special item. */
  private carrier?: Node;
  private held?: { finger: number; from: Point };
  private at: Point = { x: 0, y: 0 };
  private lifted = 0;

  onLoad() {
    this.node.add(this.content);
    this.node.add(this.frame);
    const { events } = this.node;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchmove', this.onTouchMove, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchCancel, this);
  }

  /** Shows the block that waits here, or nothing. New ones light up cell by cell. */
  show(ready?: Ready, isNew = false) {
    this.ready = ready;
    this.release();
    this.settle();
    this.content.destroyChildren();
    this.carrier = undefined;
    if (!ready) return;
    this.shadows = this.content.add(node('shadows'));
    const { mat: rows } = ready.shape;
    const [width, height] = [rows[0].length, rows.length].map((cells) =>
      Math.max(FRAME.least, span(cells) * RESTING + 2 * FRAME.margin),
    );
    this.frame.setSize(width, height);
    cellsOf(rows).forEach((place, index) => {
      const isMixed = index === ready.mixCoord;
      const cell = createBlock(GirdType.Normal, isMixed ? ready.mixId! : ready.blockColor, ready.blockColor);
      const holder = this.content.add(node('cell', place, cell));
      if (isMixed) this.carrier = assign(holder, { scale: CARRIED });
      const shadow = this.shadows.add(this.shadowPref());
      assign(shadow, { ...NEAR, x: place.x + SHADOW.x, y: place.y + SHADOW.y });
      if (isNew) this.appear(cell, shadow, index);
    });
    // It lies over its neighbours.
    if (this.carrier) this.content.add(this.carrier);
  }

  /** Greys the block while it fits nowhere. */
  setFits(fits: boolean) {
    this.content.opacity = fits ? 255 : UNFIT.opacity;
    for (const cell of this.content.walk()) {
      const sprite = cell.getComponent(Sprite);
      if (sprite) sprite.grey = fits ? 0 : UNFIT.grey;
    }
  }

  /** The middle of the block's upper left cell in a node's space. */
  cornerIn(space: Node): Point {
    const { mat: rows } = this.ready!.shape;
    const corner = { x: ((1 - rows[0].length) / 2) * PITCH, y: ((rows.length - 1) / 2) * PITCH };
    return space.toLocal(this.content.toWorld(corner));
  }

  /** Returns to its place, at once or in so many seconds. */
  blockBack(seconds = 0) {
    this.release();
    if (!seconds) return this.settle();
    const home = this.front.toLocal(this.node.toWorld());
    tween(this.content)
      .to(seconds, { ...home, scale: RESTING }, 'quadOut')
      .call(() => this.settle())
      .start();
    this.sizeCarrier(CARRIED, seconds);
    this.castShadows(NEAR, seconds);
  }

  private settle() {
    const { content } = this;
    stopTweens(content);
    if (content.parent !== this.node) this.node.add(content);
    content.setPosition(0, 0);
    content.scale = RESTING;
    this.sizeCarrier(CARRIED);
    this.castShadows(NEAR);
  }

  private sizeCarrier(scale: number, seconds = 0) {
    if (this.carrier) tween(this.carrier).to(seconds, { scale }, 'quadOut').start();
  }

  private castShadows(look: typeof NEAR, seconds = 0) {
    for (const shadow of this.shadows.children) tween(shadow).to(seconds, look).start();
  }

  private release() {
    this.held = undefined;
  }

  private appear(cell: Node, shadow: Node, index: number) {
    for (const part of [cell, shadow]) {
      part.scale = 0;
      tween(part)
        .wait(0.05 * index)
        .to(0.22, { scale: 1 }, 'backOut')
        .start();
    }
    for (const part of cell.walk()) {
      if (!part.getComponent(Sprite)) continue;
      const light = part.getComponent(FlashGrid) ?? part.addComponent(FlashGrid);
      light.Rate = 0;
      tween(part)
        .wait(0.1 * index)
        .call(() => light.flash(0.5, 0, 1))
        .start();
    }
    for (let i = 0; i < SPARKS.count; i++) this.sendSpark(cell.parent!);
  }

  /** A spark flies from the middle of the place to a cell. */
  private sendSpark({ x, y }: Node) {
    const spark = this.node.add(this.shadowPref());
    spark.getComponent(Sprite)!.flash = 1;
    spark.colour = 0xffffff;
    spark.opacity = 0;
    spark.scale = (SPARKS.least + (SPARKS.most - SPARKS.least) * system.random()) / gridWid;
    const aside = () => (system.random() < 0.5 ? -1 : 1) * (gridWid / 4) * (1 + 0.1 * system.random());
    tween(spark)
      .wait(SPARKS.wait)
      .to(0, { opacity: SPARKS.opacity })
      .to(SPARKS.seconds, { x: x * RESTING + aside(), y: y * RESTING + aside() }, 'quadOut')
      .call(() => spark.destroy())
      .start();
  }

  private onTouchStart({ finger }: NodeTouchEvent) {
    if (!this.ready || this.held || !this.holder.takeBlock(this)) return;
    finger.isKept = true;
    const { content, front } = this;
    stopTweens(content);
    // Seen in the very next frame, before the block has moved much.
    for (const cell of content.walk()) cell.getComponent(FlashGrid)?.flash(0.16, 0.9, 1);
    const place = front.toLocal(content.toWorld());
    front.add(content).setPosition(place.x, place.y);
    const at = front.toLocal(finger);
    this.held = { finger: finger.id, from: { x: place.x - at.x, y: place.y - at.y } };
    this.at = at;
    this.lift = 0;
    tween<BlockItem>(this)
      .to(0.1, { lift: liftOf(this.ready) }, 'quadOut')
      .start();
    tween(content).to(0.1, { scale: 1 }, 'quadOut').start();
    this.sizeCarrier(1, 0.1);
    this.castShadows(FAR, 0.1);
  }

  /** How far the block has risen above the finger. */
  get lift() {
    return this.lifted;
  }
  set lift(lift: number) {
    this.lifted = lift;
    this.follow();
  }

  private onTouchMove({ finger }: NodeTouchEvent) {
    if (this.held?.finger !== finger.id) return;
    this.at = this.front.toLocal(finger);
    this.follow();
  }

  private follow() {
    if (!this.held) return;
    const { from } = this.held;
    this.content.setPosition(this.at.x + from.x, this.at.y + from.y + this.lifted);
    this.holder.moveBlock(this);
  }

  private onTouchEnd(event: NodeTouchEvent) {
    // A quick finger may have gone on since it was last heard of.
    this.onTouchMove(event);
    if (this.held?.finger === event.finger.id) this.holder.dropBlock(this, false);
  }

  private onTouchCancel({ finger }: NodeTouchEvent) {
    if (this.held?.finger === finger.id) this.holder.dropBlock(this, true);
  }
}
