import { Component, type Node } from '../../engine';
import type { GridGame } from './GridGame';

/** Leads through the levels of the block puzzle: everything around the board. */
export class GridUI extends Component {
  gridGame!: GridGame;

  // Called by the board

  /** Shows what a new level asks for: a score, or counts by item. */
  initLevel(_level: number, _target: number | Record<number, number>) {}

  setProgress(_share: number, _score: number) {}

  setTargetCount(_id: number, _count: number) {}

  /** Flies what an item has given to the targets. The node is gone afterwards. */
  getTarget(node: Node, _id: number, onArrived: () => void) {
    node.destroy();
    onArrived();
  }

  /** Slides a line of help in above the board, or away. */
  setTipBox(_isShown: boolean, _text = '') {}

  /** Leaves only a node lit, with a line of help. It ends by a touch on the node or on the close button. */
  guideNode(
    _node: Node,
    _touchOnTarget: boolean,
    _text = '',
    _options: { hideTipAtEnd?: boolean; scale?: number; finger?: boolean } = {},
  ) {}

  /** The button that skips the first lessons. */
  setGuideBtn(_isShown: boolean) {}

  /** The bars above and below the board. */
  setTopBottom(_isShown: boolean) {}

  /** Shows what the level asks for, or what is still missing, before play begins. */
  showOpen(_isFresh: boolean, onDone?: () => void) {
    onDone?.();
  }

  /** No block fits any more. */
  showFailBox() {}

  /** The level is won. */
  showSuccPage() {}

  /** Sells three more of a start prop or a tool. */
  showLackProp(_isProp: boolean, _id: number) {}
}
