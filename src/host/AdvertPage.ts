import { assign, audio, Component, director, type Label, type Node, tween } from '../engine';

/** Asks for a video. The callback tells whether it was seen to its end. */
export type PlayAdvert = (onEnd: (isSeen: boolean) => void) => void;

const SECONDS = 4;
/** How long the opened gift is seen. */
const FLOURISH = 0.9;

/** A few seconds that stand for a video: a gift that opens at the end. Closed before, the video was not seen. */
export class AdvertPage extends Component {
  onEnd!: (isSeen: boolean) => void;
  /** Shows the seconds that are left. */
  countdown!: Label;
  bar!: { share: number };
  gift!: Node;
  openGift!: Node;
  /** Fly out of the gift to where they stand. */
  prizes!: Node[];
  private passed = 0;

  onLoad() {
    // The scene may change meanwhile; that must not take the advert and its answer away.
    director.keep(this.node);
    audio.pauseMusic();
    this.openGift.active = false;
    for (const prize of this.prizes) prize.active = false;
  }

  update(seconds: number) {
    this.passed += seconds;
    this.countdown.text = String(Math.max(0, Math.ceil(SECONDS - this.passed)));
    this.bar.share = this.passed / SECONDS;
    if (this.passed >= SECONDS && this.gift.active) this.open();
    if (this.passed >= SECONDS + FLOURISH) this.end();
  }

  close() {
    this.end();
  }

  private open() {
    this.gift.active = false;
    this.openGift.active = true;
    for (const prize of this.prizes) {
      const { x, y, scale } = prize;
      assign(prize, { x: 0, y: 0, scale: 0.3, active: true });
      tween(prize).to(0.45, { x, y, scale }, 'backOut').start();
    }
  }

  private end() {
    this.node.destroy();
    audio.resumeMusic();
    this.onEnd(this.passed >= SECONDS);
  }
}
