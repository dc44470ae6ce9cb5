import { Component, distance, type NodeTouchEvent } from '../../engine';

/** Tells taps from drags: runs its handler after a short touch that stayed in its place. */
export class NodeTouch extends Component {
  event?: () => void;
  private readonly checkDistance = 30;
  /** Seconds. */
  private readonly checkTime = 0.5;
  private clickTime = 0;
  private isClick = false;

  onLoad() {
    const { events } = this.node;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchCancel, this);
  }

  update(seconds: number) {
    // A few slow frames make no long touch.
    if (this.isClick) this.clickTime += Math.min(seconds, this.checkTime / 5);
  }

  private onTouchStart() {
    this.clickTime = 0;
    this.isClick = true;
  }

  private onTouchEnd({ finger }: NodeTouchEvent) {
    const wasClick = this.isClick && this.clickTime < this.checkTime;
    this.isClick = false;
    if (wasClick && distance(finger.start, finger) < this.checkDistance) this.event?.();
  }

  private onTouchCancel() {
    this.isClick = false;
  }
}
