import { Component, type Node } from '../../engine';
import type { GridUI } from './GridUI';
import { openLevel } from './rules/levels';
import type { Round } from './rules/Round';

/** The board of the block puzzle with the blocks and tools below it. */
export class GridGame extends Component {
  gridUI!: GridUI;
  /** The board's ground. */
  box!: Node;
  /** The level that is being played. */
  round!: Round;

  /** Lays a level and begins it. */
  initLevel(level: number) {
    this.round = openLevel(level);
    const { score, targets } = this.round.goal;
    this.gridUI.initLevel(level, score ?? targets!);
  }

  /** Lays the props that the player has chosen for this level (`GridGameInfo`). */
  initProps() {}

  /** Introduces a tool or an item, the first time that a level has it. */
  guideFunc() {}

  /** The first lessons, from this step on, in place of a level. They end with level 1. */
  firstGuideFunc(_step: number) {}

  skipFirstGuide() {}

  /** The player goes on after a loss, with three single blocks. */
  onRestart() {}

  /** Puts an armed tool away. */
  cancelTool() {}

  /** Shows a tool's count, or its lock. */
  refreshTool(_tool: number) {}

  /** The upper edge of the board in the space of this component. */
  getBoxTop() {
    return this.node.toLocal(this.box.toWorld({ x: 0, y: this.box.height / 2 })).y;
  }
}
