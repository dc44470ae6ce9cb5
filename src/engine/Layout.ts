import { Component } from './Component';
import type { Node } from './Node';

/**
 * Puts the active children one after the other: in a row from the left, in a column from the top, or in a grid, line
 * under line. It does so before the next picture whenever children have changed, and at once on `apply`.
 */
export class Layout extends Component {
  kind: 'row' | 'column' | 'grid' = 'row';
  spacingX = 0;
  spacingY = 0;
  left = 0;
  right = 0;
  top = 0;
  bottom = 0;
  /** The node grows and shrinks with its content: a row in width, a column or grid in height. */
  fits = false;
  /** Children take the room that they fill on the screen, so that others make way for one that grows. */
  countsScale = false;
  /** Everything that the places depend on, as it was when last looked at. Private to the language: a copy has its own. */
  readonly #seen: unknown[] = [];
  #contentAt = -1;

  update() {
    if (this.node.contentChanges === this.#contentAt) return;
    if (this.look()) this.apply();
    this.#contentAt = this.node.contentChanges;
  }

  apply() {
    const children = this.node.children.filter((child) => child.active);
    if (this.kind === 'row') this.applyRow(children);
    else this.applyLines(this.kind === 'column' ? children.map((child) => [child]) : this.gridLines(children));
    this.look();
  }

  private applyRow(children: Node[]) {
    const { node, left, right } = this;
    if (this.fits) node.width = left + this.rowWidth(children) + right;
    this.placeAcross(children);
  }

  private applyLines(lines: Node[][]) {
    const { node, top, bottom, spacingY } = this;
    const heights = lines.map((line) => Math.max(...line.map((child) => this.heightOf(child))));
    const content = heights.reduce((sum, height) => sum + height + spacingY, lines.length ? -spacingY : 0);
    if (this.fits) node.height = top + content + bottom;
    let y = (1 - node.anchorY) * node.height - top;
    lines.forEach((line, i) => {
      for (const child of line) child.y = y - heights[i] / 2 + (child.anchorY - 0.5) * this.heightOf(child);
      if (this.kind === 'grid') this.placeAcross(line);
      y -= heights[i] + spacingY;
    });
  }

  private placeAcross(line: Node[]) {
    let x = this.left - this.node.anchorX * this.node.width;
    for (const child of line) {
      child.x = x + child.anchorX * this.widthOf(child);
      x += this.widthOf(child) + this.spacingX;
    }
  }

  private gridLines(children: Node[]) {
    const room = this.node.width - this.left - this.right;
    const lines: Node[][] = [];
    for (const child of children) {
      const line = lines.at(-1);
      if (line && this.rowWidth([...line, child]) <= room) line.push(child);
      else lines.push([child]);
    }
    return lines;
  }

  private rowWidth(children: Node[]) {
    return children.reduce(
      (sum, child) => sum + this.widthOf(child) + this.spacingX,
      children.length && -this.spacingX,
    );
  }

  private widthOf(child: Node) {
    return child.width * (this.countsScale ? Math.abs(child.scaleX) : 1);
  }

  private heightOf(child: Node) {
    return child.height * (this.countsScale ? Math.abs(child.scaleY) : 1);
  }

  /** Whether anything has changed that the places depend on. */
  private look() {
    const { node } = this;
    const seen = this.#seen;
    let count = 0;
    let hasChanged = false;
    const see = (part: unknown) => {
      hasChanged ||= seen[count] !== part;
      seen[count++] = part;
    };
    see(this.kind);
    see(this.spacingX);
    see(this.spacingY);
    see(this.left);
    see(this.right);
    see(this.top);
    see(this.bottom);
    see(this.fits);
    see(node.width);
    see(node.height);
    for (const child of node.children) {
      if (!child.active) continue;
      see(child);
      see(this.widthOf(child));
      see(this.heightOf(child));
      see(child.anchorX);
      see(child.anchorY);
    }
    hasChanged ||= seen.length !== count;
    seen.length = count;
    return hasChanged;
  }
}
