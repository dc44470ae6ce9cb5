import { assign, audio, Component, director, easings, type Label, type Node, tween } from '../engine';

/** Asks for a video. The callback tells whether it was seen to its end. */
export type PlayAdvert = (onEnd: (isSeen: boolean) => void) => void;

const SECONDS = 4;
/** How long the opened gift is seen. */
const FLOURISH = 0.9;
/** How long the prizes fly out of it. */
const FLIGHT = 0.45;
/** Seconds in which the beams turn round once. */
const TURN = 14;

/**
 * A few seconds that stand for a video: a gift that opens at the end. It pays in that moment, and the game rests until
 * the page has gone, or nobody would see what it shows of the reward. Closed before, the video was not seen.
 */
export class AdvertPage extends Component {
  onEnd!: (isSeen: boolean) => void;
  /** Shows the seconds that are left. */
  countdown!: Label;
  bar!: { share: number };
  beams!: Node;
  gift!: Node;
  openGift!: Node;
  /** Fly out of the gift to where they stand. */
  prizes!: Node[];
  private places: { x: number; y: number; scale: number }[] = [];
  private passed = 0;

  onLoad() {
    // The scene may change meanwhile; that must not take the advert and its answer away.
    director.keep(this.node);
    audio.pauseMusic();
    this.openGift.active = false;
    this.places = this.prizes.map(({ x, y, scale }) => ({ x, y, scale }));
    for (const prize of this.prizes) prize.active = false;
  }

  update(seconds: number) {
    this.passed += seconds;
    this.countdown.text = String(Math.max(0, Math.ceil(SECONDS - this.passed)));
    this.bar.share = this.passed / SECONDS;
    this.beams.angle -= (360 / TURN) * seconds;
    const opened = this.passed - SECONDS;
    if (opened < 0) return;
    if (this.gift.active) this.open();
    this.flyOut(Math.min(1, opened / FLIGHT));
    director.pace = 0;
    if (opened >= FLOURISH) this.leave();
  }

  close() {
    this.leave();
    if (this.gift.active) this.onEnd(false);
  }

  private open() {
    this.gift.active = false;
    this.openGift.active = true;
    for (const prize of this.prizes) prize.active = true;
    this.onEnd(true);
    // The game may hear of it later in this frame. What it lets fly then waits under the page, and so does another scene.
    const rise = tween(this.node).call(() => this.node.toTop());
    tween(this.node).forever(rise).start();
  }

  /** By hand, since tweens rest with the game. */
  private flyOut(progress: number) {
    const share = easings.backOut(progress);
    this.prizes.forEach((prize, i) => {
      const { x, y, scale } = this.places[i];
      assign(prize, { x: x * share, y: y * share, scale: 0.3 + (scale - 0.3) * share });
    });
  }

  private leave() {
    this.node.destroy();
    audio.resumeMusic();
  }
}
