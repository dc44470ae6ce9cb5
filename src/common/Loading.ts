import type { Node } from '../engine';
import { LoadingScene } from './LoadingScene';
import { ResourceManager } from './ResourceManager';
import { waitingShare } from './waitingShare';

const MARKER_END = 260;

/** The scene between two others: enters the next one as soon as it is there. */
export class Loading extends LoadingScene {
  /** The bar. */
  fillNode!: { share: number };
  /** Runs along the bar. */
  moveNode!: Node;
  /** What the grid game pays. */
  tip!: Node;
  private waited = 0;

  start() {
    const target = ResourceManager.Instance.CurrScene;
    if (!target) return;
    this.tip.active = target === 'gridGame';
    this.loadTarget(() => this.prepareTarget(() => this.enter()));
  }

  update(seconds: number) {
    this.waited += seconds;
    const share = waitingShare(this.waited);
    this.fillNode.share = share;
    this.moveNode.x = MARKER_END * (2 * share - 1);
  }
}
