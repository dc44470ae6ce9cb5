import { audio } from './audio';
import { events } from './EventBus';
import type { SoundClip, Speaker, Voice } from './Sound';
import { PAGE_HIDDEN, PAGE_SHOWN } from './screen';

/** Seconds in which a volume changes, so that it does not click. */
const FADE = 0.03;

/** Milliseconds after which a clock that has not moved stands still. */
const STANDSTILL = 500;

/** Plays through the browser. It rests while the page is hidden. */
class BrowserSpeaker implements Speaker {
  private readonly context = new AudioContext();
  /** What the sound's clock showed, and since when. */
  private clock?: { time: number; since: number };

  constructor() {
    events.on(PAGE_HIDDEN, this.followPage, this);
    events.on(PAGE_SHOWN, this.followPage, this);
  }

  /** Phones also stop the sound for a call; the next touch brings it back. */
  followPage() {
    const change = document.hidden ? this.context.suspend() : this.context.resume().then(() => this.lookAtClock());
    change.catch(() => {});
  }

  /** After a call or a lock, an iPhone's sound can claim to run and never be heard again. */
  isDead() {
    this.lookAtClock();
    return this.clock !== undefined && performance.now() - this.clock.since > STANDSTILL;
  }

  private lookAtClock() {
    const { state, currentTime: time } = this.context;
    if (state !== 'running' || document.hidden) this.clock = undefined;
    else if (this.clock?.time !== time) this.clock = { time, since: performance.now() };
  }

  close() {
    events.off(PAGE_HIDDEN, this.followPage, this);
    events.off(PAGE_SHOWN, this.followPage, this);
    this.context.close().catch(() => {});
  }

  play({ buffer }: SoundClip, isLooping: boolean, volume: number, from: number, speed: number): Voice {
    const { context } = this;
    const gain = new GainNode(context, { gain: volume });
    const source = new AudioBufferSourceNode(context, { buffer, loop: isLooping, playbackRate: speed });
    source.connect(gain).connect(context.destination);
    source.start(0, from);
    return {
      setVolume: (next) => gain.gain.setTargetAtTime(next, context.currentTime, FADE),
      stop() {
        gain.gain.setTargetAtTime(0, context.currentTime, FADE);
        source.stop(context.currentTime + FADE * 5);
      },
    };
  }
}

/** Browsers allow sound only after the player has done something on the page. */
export function playSoundsFromFirstTouch() {
  let speaker: BrowserSpeaker | undefined;
  const wake = (event: Event) => {
    // A finger that comes down may still become a scroll; it counts when it is lifted.
    if (event instanceof PointerEvent && event.type === 'pointerdown' && event.pointerType !== 'mouse') return;
    if (speaker && !speaker.isDead()) return speaker.followPage();
    const dead = speaker;
    speaker = new BrowserSpeaker();
    audio.connect(speaker);
    dead?.close();
  };
  for (const name of ['pointerdown', 'pointerup', 'keydown']) addEventListener(name, wake, { capture: true });
}
