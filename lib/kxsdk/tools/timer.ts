import type { Sdk } from '../sdk';

type Callback = (timer: KXTimer) => void;

/** Calls back again and again, counted in seconds. */
export class KXTimer {
  private intervalId: unknown;
  private ticks = 0;
  private beginTime = -1;
  private secondsUsed = 0;

  /** With a negative `repeatCount` it ends only when it is stopped. */
  constructor(
    private readonly sdk: Pick<Sdk, 'world' | 'log'>,
    readonly span: number,
    private readonly repeatCount: number,
    private readonly callback: Callback,
  ) {}

  /** Calls back once. */
  static callLater(sdk: Pick<Sdk, 'world' | 'log'>, span: number, callback: Callback) {
    new KXTimer(sdk, span, 1, callback).start();
  }

  /** Calls back until the callback stops the timer that it is given. */
  static callLoop(sdk: Pick<Sdk, 'world' | 'log'>, span: number, callback: Callback) {
    new KXTimer(sdk, span, -1, callback).start();
  }

  get count() {
    return this.ticks;
  }

  /** Seconds from the last start to the latest call. */
  get usedTime() {
    return this.secondsUsed;
  }

  isRunning() {
    return this.intervalId !== undefined;
  }

  start() {
    this.stop();
    this.beginTime = this.sdk.world.now() / 1000;
    this.ticks = 0;
    this.intervalId = this.sdk.world.setInterval(() => this.onSpan(), this.span * 1000);
    return this;
  }

  stop() {
    if (this.isRunning()) this.sdk.world.clearInterval(this.intervalId);
    this.intervalId = undefined;
    return this;
  }

  private onSpan() {
    this.ticks += 1;
    this.secondsUsed = this.sdk.world.now() / 1000 - this.beginTime;
    try {
      this.callback(this);
    } catch (error) {
      this.sdk.log.warn('警告] KXTimer._onSpan callback has error', error);
    }
    if (this.repeatCount >= 0 && this.ticks >= this.repeatCount) this.stop();
  }
}
