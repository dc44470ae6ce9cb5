import { assign, Component, drawnTop, type Node, stopTweens, tween } from '../../engine';
import type { Place } from './handbookChapters';

/** One of the four pictures that compare a chapter's person and room before and after, with its reward. */
export class HandbookPreview extends Component {
  /** Cuts off what lies in it at the frame's edges. */
  frame!: Node;
  /** Holds the set in front of which somebody stands. */
  set!: Node;
  /** Covers everything until the reward can be had. */
  lock!: Node;
  getBtn!: Node;
  /** Tells what was paid. */
  power!: Node;
  private content?: Node;
  private stillSet?: Node;
  private ownPlace: Place = { x: 0, y: 0, scale: 1 };

  /** Hangs a new picture, or none, in the place of the one before. */
  hang(content?: Node) {
    this.content?.destroy();
    this.content = content;
    this.putBack();
  }

  /** Hangs a set behind the picture. */
  putBehind(stillSet: Node) {
    this.stillSet?.destroy();
    this.stillSet = this.set.add(stillSet);
  }

  place(place: Place) {
    this.ownPlace = place;
    this.putBack();
  }

  /** How high the picture reaches from its own origin. */
  get top() {
    return this.content ? drawnTop(this.content) : 0;
  }

  /** Lends the picture to a larger frame, and what is behind it. */
  lend(frame: Node, place: Place, set: Node) {
    if (!this.content) return false;
    assign(frame.add(this.content), place);
    if (this.stillSet) set.add(this.stillSet);
    return true;
  }

  putBack() {
    if (this.content) assign(this.frame.add(this.content), this.ownPlace);
    if (this.stillSet) this.set.add(this.stillSet);
  }

  flyPower() {
    const { power } = this;
    stopTweens(power);
    assign(power, { x: -45, y: 8, scale: 0.1, opacity: 255 });
    tween(power).to(0.5, { scale: 1 }, 'backOut').to(0.8, { y: 80 }).to(0.5, { y: 116, opacity: 0 }).start();
  }
}
