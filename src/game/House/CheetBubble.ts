import { Component, type Label, type Node } from '../../engine';

export enum BubbleSide {
  Left = 0,
  Right = 1,
}

/** A chat bubble as large as its text, at one edge of its parent. */
export class CheetBubble extends Component {
  txt!: Label;
  /** The ground. */
  icon!: Node;
  maxWidth = 550;
  /** From the parent's edge. */
  padding = 30;

  setTxt(text: string, side = BubbleSide.Right) {
    const { txt, node, padding } = this;
    txt.fit = 'free';
    txt.text = text;
    if (txt.node.width > this.maxWidth) {
      txt.fit = 'wrap';
      txt.node.width = this.maxWidth;
    }
    const [width, height] = [txt.node.width + 40, txt.node.height + 75];
    this.icon.setSize(width, height);
    node.setSize(width, height);
    const edge = node.parent!.width / 2 - padding - width / 2;
    node.x = side === BubbleSide.Left ? -edge : edge;
    if (side === BubbleSide.Right) return;
    // The ground's tip points to the left, and the text stays readable.
    node.scaleX = -1;
    txt.node.scaleX = -1;
  }
}
