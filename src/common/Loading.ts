import { type Node, tween } from '../engine';
import { LoadingScene } from './LoadingScene';
import { ResourceManager } from './ResourceManager';

const SECONDS = 3;
const MARKER_END = 260;

/** The scene between two others: enters the next one as soon as it is there. */
export class Loading extends LoadingScene {
  /** The bar. */
  fillNode!: { share: number };
  /** Runs along the bar. */
  moveNode!: Node;
  /** What the grid game pays. */
  tip!: Node;

  start() {
    const target = ResourceManager.Instance.CurrScene;
    if (!target) return;
    tween(this.fillNode).to(SECONDS, { share: 1 }).start();
    tween(this.moveNode).to(SECONDS, { x: MARKER_END }).start();
    this.tip.active = target === 'gridGame';
    this.loadTarget(() => this.prepareTarget(() => this.enter()));
  }
}
