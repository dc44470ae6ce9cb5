import { Component, type Node } from '../engine';
import { Tools } from './Tools';

/** Lets a dialog box pop up when it opens and shrink away when it closes. Its own node is the whole dialog. */
export class BoxModel extends Component {
  /** The panel that moves. */
  box!: Node;
  /** Takes the touches while it does. */
  foreBg?: Node;
  /** Waits for the player's answer. While it shrinks away it takes no other. */
  isOpen = false;

  popBox(onDone?: () => void) {
    this.isOpen = true;
    this.node.active = true;
    Tools.popBox(this.node, this.box, this.foreBg, onDone);
  }

  shrikBox(onDone?: () => void) {
    this.isOpen = false;
    Tools.shrikBox(this.node, this.box, this.foreBg, () => {
      // What is not seen need not be drawn.
      this.node.active = false;
      onDone?.();
    });
  }
}
