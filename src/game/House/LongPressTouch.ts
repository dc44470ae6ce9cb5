import { Component } from '../../engine';

/** Runs its handler once when a finger rests on the node for more than a second. */
export class LongPressTouch extends Component {
  event?: () => void;
  private readonly checkTime = 1;
  private clickTime = 0;
  private isClick = false;

  onLoad() {
    const { events } = this.node;
    events.on('touchstart', this.onTouchStart, this);
    events.on('touchmove', this.onTouchMove, this);
    events.on('touchend', this.onTouchEnd, this);
    events.on('touchcancel', this.onTouchEnd, this);
  }

  update(seconds: number) {
    if (!this.isClick) return;
    this.clickTime += seconds;
    if (this.clickTime <= this.checkTime) return;
    this.isClick = false;
    this.event?.();
  }

  private onTouchStart() {
    this.clickTime = 0;
    this.isClick = true;
  }

  private onTouchMove() {
    this.clickTime = 0;
  }

  private onTouchEnd() {
    this.isClick = false;
  }
}
