import { Component, type Label, type Node } from '../../engine';
import type { PortraitSprite } from './portraits';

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
  after!: PortraitSprite;
  /** What only the current chapter has, and what only finished ones have. */
  current!: Node;
  finish!: Node;

  /** Uncovers the chapter. */
  show(finished: number, total: number, isCurrent: boolean) {
    this.Lock.active = false;
    this.ctask.text = `${finished}/${total}`;
    this.fill.share = finished / total;
    this.current.active = this.before.active = isCurrent;
    this.finish.active = this.after.node.active = !isCurrent;
  }
}
