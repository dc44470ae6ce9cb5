import { Component, type NodeTouchEvent, type Point } from '../../../engine';
import type { BlockGame } from '../BlockGame';
import type { TileView } from './TileView';

/** So far a finger may slip and still means the tile on which it came down. */
const SLIP = 45;

/** A tile under a finger. */
export interface Press {
  view: TileView;
  isFree: boolean;
  take: () => void;
}

/** Fingers on the tiles: several may tap at the same time. */
export class TileTouch extends Component {
  game!: BlockGame;
  private readonly presses = new Map<number, Press>();

  onLoad() {
    const { events } = this.node;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchCancel, this);
  }

  private onTouchStart({ finger }: NodeTouchEvent) {
    const press = this.game.tileUnder(finger);
    if (!press) return;
    this.presses.set(finger.id, press);
    if (press.isFree) press.view.press();
  }

  private onTouchEnd({ finger }: NodeTouchEvent) {
    const press = this.forget(finger.id);
    if (!press) return;
    if (isNear(finger, finger.start)) press.take();
    else press.view.release();
  }

  private onTouchCancel({ finger }: NodeTouchEvent) {
    this.forget(finger.id)?.view.release();
  }

  private forget(finger: number) {
    const press = this.presses.get(finger);
    this.presses.delete(finger);
    return press?.view.isValid ? press : undefined;
  }
}

const isNear = (a: Point, b: Point) => Math.abs(a.x - b.x) <= SLIP && Math.abs(a.y - b.y) <= SLIP;
