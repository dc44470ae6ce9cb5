import { Component, type Frame, type Label, type Node, releaseCapture, type Sprite } from '../../engine';
import { PORTRAIT } from './portraits';

/** A chapter in the handbook's list. Until it is reached, its lock covers it. */
export class HandbookEntry extends Component {
  Lock!: Node;
  /** Marks a reward that can be claimed. */
  tip!: Node;
  fill!: { share: number };
  /** Finished tasks of all tasks. */
  ctask!: Label;
  /** The person as they came, and after the makeover. */
  before!: Node;
  after!: Sprite;
  /** What only the current chapter has, and what only finished ones have. */
  current!: Node;
  finish!: Node;
  private portrait?: Frame;

  onDestroy() {
    if (this.portrait) releaseCapture(this.portrait);
  }

  /** Uncovers the chapter. */
  show(finished: number, total: number, isCurrent: boolean) {
    this.Lock.active = false;
    this.ctask.text = `${finished}/${total}`;
    this.fill.share = finished / total;
    this.current.active = this.before.active = isCurrent;
    this.finish.active = this.after.node.active = !isCurrent;
  }

  /** Shows a portrait of the person as the player has dressed them, in the place of the usual one. */
  async hang(portrait: Promise<Frame>) {
    const { node } = this.after;
    node.opacity = 0;
    try {
      const frame = await portrait;
      if (!this.isValid) return;
      this.portrait = this.after.frame = frame;
      node.scale = PORTRAIT.width / frame.width;
    } catch (error) {
      console.warn('A portrait cannot be shown', error);
    }
    node.opacity = 255;
  }
}
