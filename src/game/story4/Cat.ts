import { Component } from '../../engine';

const BLINK_SECONDS = 0.16;
/** Seconds from one blink to the next. Every third one is slow: that is how a cat says that it likes you. */
const BETWEEN = 3.4;

/** The cat on the carpet: it breathes, blinks, and moves its tail. */
export class Cat extends Component {
  // Private to the language, so that a copy has its own.
  #time = 0;

  update(seconds: number) {
    this.#time += seconds;
    if (!this.node.isSeen) return;
    const time = this.#time;
    const [tail, body, lids] = this.node.children;
    // It swings for a while, then rests.
    tail.angle = 11 * Math.sin(time * 2.3) * Math.max(0, Math.sin(time * 0.55)) - 3;
    for (const part of [body, lids]) part.scaleY = 1 + 0.008 * Math.sin(time * 1.9);
    const isSlow = Math.floor(time / BETWEEN) % 3 === 2;
    lids.opacity = time % BETWEEN < BLINK_SECONDS * (isSlow ? 5 : 1) ? 255 : 0;
  }
}
