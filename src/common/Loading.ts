import { type Node, tween } from '../engine';
import { LoadingScene } from './LoadingScene';
import { ResourceManager } from './ResourceManager';
import { waitingShare } from './waitingShare';

const MARKER_END = 260;
/** Seconds for which the scene before stays to be seen. Most changes take no longer, and nobody notices a wait. */
const PATIENCE = 0.5;
const REVEAL = 0.25;

/** The scene between two others: enters the next one as soon as it is there. */
export class Loading extends LoadingScene {
  /** The bar. */
  fillNode!: { share: number };
  /** Runs along the bar. */
  moveNode!: Node;
  /** What the grid game pays. */
  tip!: Node;
  /** The scene before, as it looked last. It lies over what tells of the wait. */
  before?: Node;
  /** What tells of the wait. */
  signs!: Node[];
  private waited = 0;

  start() {
    const target = ResourceManager.Instance.CurrScene;
    if (!target) return;
    this.tip.active = target === 'gridGame';
    if (this.before) {
      this.showSigns(false);
      this.scheduleOnce(this.reveal, PATIENCE);
    }
    this.loadTarget(() => this.prepareTarget(() => this.enter()));
  }

  update(seconds: number) {
    this.waited += seconds;
    const share = waitingShare(this.waited);
    this.fillNode.share = share;
    this.moveNode.x = MARKER_END * (2 * share - 1);
  }

  private reveal() {
    this.showSigns(true);
    tween(this.before!).to(REVEAL, { opacity: 0 }).start();
  }

  private showSigns(isShown: boolean) {
    for (const sign of this.signs) sign.active = isShown;
  }
}
