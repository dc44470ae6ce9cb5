import { Component, type Node } from '../../engine';

/** Draws what stands lower in a room in front of what stands higher. */
export class Room1Mgr extends Component {
  /** The furniture among which persons walk. */
  refreshNodes: Node[] = [];
  /** The furniture's heights, the highest first. */
  private allPosY: number[] = [];
  /** Odd for furniture, even for persons. */
  private readonly depths = new Map<Node, number>();

  onLoad() {
    this.listen('onrefreshPersonZindex', this.RefreshZIndex);
  }

  start() {
    const furniture = [...this.refreshNodes].sort((a, b) => b.y - a.y);
    this.allPosY = furniture.map(({ y }) => y);
    furniture.forEach((each, i) => {
      this.depths.set(each, 2 * i + 1);
    });
    this.sort();
  }

  /** A person has moved. One who stands lower than all furniture keeps the former depth. */
  RefreshZIndex(person: Node) {
    const next = this.allPosY.findIndex((y) => person.y > y);
    if (person.parent !== this.node || next < 0) return;
    this.depths.set(person, 2 * (next + 1));
    this.sort();
  }

  private sort() {
    const depthOf = (each: Node) => this.depths.get(each) ?? 0;
    const sorted = [...this.node.children].sort((a, b) => depthOf(a) - depthOf(b));
    sorted.forEach((each, i) => {
      each.siblingIndex = i;
    });
  }
}
