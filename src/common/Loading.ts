import { type Node, tween } from '../engine';
import { Tools } from '../tools/Tools';
import { downloads } from './downloads';
import { LoadingScene } from './LoadingScene';
import { ResourceManager } from './ResourceManager';
import { waitingShare } from './waitingShare';

const MARKER_END = 260;
/** Seconds after which the bar comes, over the scene before. Many changes take no longer, and nobody notices a wait. */
const PATIENCE = 0.5;
/** Seconds after which the scene before gives way to the title's room: only downloads take so long. */
const LONG_WAIT = 4;
const REVEAL = 0.25;
/** Seconds without a network after which the player is back where everything is there: sooner than the host gives up. */
const OFFLINE = 4;
/** Seconds after which something may be wrong with the game's files. Sooner, the way out would only frighten. */
const DOUBT = 8;

/** The scene between two others: enters the next one as soon as it is there. */
export class Loading extends LoadingScene {
  /** The bar. */
  fillNode!: { share: number };
  /** Runs along the bar. */
  moveNode!: Node;
  /** What the grid game pays. */
  tip!: Node;
  /** The bar with all that belongs to it. */
  progress!: Node;
  /** The scene before, as it looked last. It lies over the room. */
  before?: Node;
  /** The title's room, for long waits. */
  room!: Node;
  /** The way out for a game that does not load. */
  foot!: Node;
  private waited = 0;
  private offline = 0;

  start() {
    const target = ResourceManager.Instance.CurrScene;
    if (!target) return;
    this.tip.active = target === 'gridGame';
    if (this.before) {
      this.room.active = false;
      this.progress.opacity = 0;
      tween(this.progress).wait(PATIENCE).to(REVEAL, { opacity: 255 }).start();
      this.scheduleOnce(this.reveal, LONG_WAIT);
    }
    this.scheduleOnce(this.offerWayOut, DOUBT);
    this.loadTarget(() => this.prepareTarget(() => this.enter()));
  }

  update(seconds: number) {
    this.waited += seconds;
    const share = waitingShare(this.waited);
    this.fillNode.share = share;
    this.moveNode.x = MARKER_END * (2 * share - 1);
    this.offline = downloads.areFailing ? this.offline + seconds : 0;
    if (this.offline > OFFLINE) this.goBack();
  }

  private goBack() {
    const { wayBack } = ResourceManager.Instance;
    if (wayBack) ResourceManager.Instance.loadScene(wayBack, () => Tools.showMessage('网络断开了，连上以后再去吧！'));
  }

  private reveal() {
    this.room.active = true;
    tween(this.before!).to(REVEAL, { opacity: 0 }).start();
  }

  private offerWayOut() {
    this.foot.active = true;
  }
}
