import { Component, distance, type Node, type Point, Sprite, stopTweens, type Tween, tween } from '../../../engine';
import { Tools } from '../../../tools/Tools';

/** Units per second. */
const SPEED = 2500;
const LIFTED = 1.12;
const FREE = 0xffffff;
const COVERED = 0xa596b6;

/** Shows one tile, wherever it is. A new way ends the one before, and nobody hears of that one's arrival. */
export class TileView extends Component {
  icon!: Sprite;
  /** Its place in the tray. */
  slot?: number;
  private way?: Tween<Node>;
  private growth?: Tween<Node>;
  private nod?: Tween<Node>;
  private isFree?: boolean;

  set id(id: number) {
    this.icon.picture = `x${id}`;
  }

  /** A tile that can be taken is bright. One that has just become free lights up. */
  shade(isFree: boolean) {
    if (isFree === this.isFree) return;
    const isNews = this.isFree === false;
    this.isFree = isFree;
    this.node.colour = this.icon.node.colour = isFree ? FREE : COVERED;
    if (isFree && isNews) this.light();
  }

  private light(strength = 0.75) {
    const sprites = [this.node.getComponent(Sprite)!, this.icon];
    for (const sprite of sprites) sprite.flash = strength;
    tween(this.node)
      .drive(0.35, (t) => {
        for (const sprite of sprites) sprite.flash = strength * (1 - t);
      })
      .start();
  }

  /** Hangs the tile under another node without moving it. */
  moveUnder(parent: Node) {
    const { x, y } = Tools.convertNodeToNode(this.node, parent);
    parent.add(this.node);
    this.node.setPosition(x, y);
  }

  /** Goes in a straight line to a point of its parent. */
  go(place: Point, seconds: number, onArrival?: () => void) {
    this.stop();
    this.way = tween(this.node)
      .to(seconds, { x: place.x, y: place.y }, 'sineOut')
      .call(() => onArrival?.())
      .start();
  }

  /** Lifts off, flies and comes down in the size that it has there. */
  fly(place: Point, scale: number, onArrival?: () => void) {
    const seconds = distance(this.node, place) / SPEED;
    this.go(place, seconds, onArrival);
    this.grow((node) => node.to(seconds * 0.4, { scale: LIFTED }, 'quadOut').to(seconds * 0.6, { scale }, 'quadIn'));
  }

  /** A new change of size ends the one before, also where that one would have taken longer. */
  private grow(change: (node: Tween<Node>) => Tween<Node>) {
    this.growth?.stop();
    this.growth = change(tween(this.node)).start();
  }

  stop() {
    this.way?.stop();
    this.way = undefined;
  }

  // Answers to the finger

  press() {
    this.light(0.4);
    this.grow((node) => node.to(0.05, { scale: 0.94 }).to(0.12, { scale: 1.08 }, 'quadOut'));
  }

  release() {
    // Another finger may have taken it.
    if (this.slot !== undefined) return;
    this.grow((node) => node.to(0.15, { scale: 1 }, 'quadOut'));
  }

  /** It can't be taken. */
  refuse() {
    this.release();
    // The picture may be turning to another one, and goes on with that.
    this.nod?.stop();
    const nod = tween(this.icon.node).to(0.04, { angle: 7 }).to(0.08, { angle: -7 }).to(0.04, { angle: 0 });
    this.nod = tween(this.icon.node).repeat(2, nod).start();
  }

  // Effects

  /** Settles in the tray. */
  land(scale: number) {
    this.grow((node) =>
      node
        .to(0.05, { scaleX: scale * 1.08, scaleY: scale * 0.9 }, 'quadOut')
        .to(0.14, { scaleX: scale, scaleY: scale }, 'backOut'),
    );
  }

  /** Three of a kind are complete. */
  vanish() {
    this.stop();
    stopTweens(this.node);
    tween(this.node)
      .to(0.1, { scale: 0 })
      .call(() => this.node.destroy())
      .start();
  }

  /** Turns to another picture. */
  changeTo(id: number) {
    const picture = this.icon.node;
    stopTweens(picture);
    picture.angle = 0;
    tween(picture)
      .to(0.15, { scale: 0 }, 'quadIn')
      .call(() => {
        this.id = id;
      })
      .to(0.15, { scale: 1 }, 'backOut')
      .start();
  }
}
