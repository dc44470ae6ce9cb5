/** A finished piece of sound. Without a buffer it runs in silence. */
export interface SoundClip {
  /** Seconds. */
  duration: number;
  buffer?: AudioBuffer;
}

/** Makes sounds heard. */
export interface Speaker {
  play(clip: SoundClip, isLooping: boolean, volume: number, from: number, speed: number): Voice;
}

/** One sound in the air. */
export interface Voice {
  setVolume(volume: number): void;
  stop(): void;
}

export interface SoundOptions {
  /** 0 to 1. */
  volume?: number;
  loop?: boolean;
  /** Played twice as fast it is an octave higher. */
  speed?: number;
  /** Called when the sound has run to its end, not when it was stopped. */
  onEnd?: () => void;
}

/** A clip that is being played. Its time runs with the game's, whether there is a speaker or not. */
export class Sound {
  isOver = false;
  readonly loop: boolean;
  private position = 0;
  private voice?: Voice;
  /** @internal */
  isPaused = false;
  /** A share of its volume. */
  private level = 1;
  /** Where that share is on its way to, and the seconds until then. */
  private fading?: { to: number; seconds: number };

  /** @internal Made by `audio`. */
  constructor(
    /** @internal */
    readonly clip: SoundClip,
    private readonly options: SoundOptions,
    private channelVolume: number,
  ) {
    this.loop = options.loop ?? false;
  }

  stop() {
    this.isOver = true;
    this.silence();
  }

  /** @internal Dies away, and ends. */
  fadeOut(seconds: number) {
    this.fading = { to: 0, seconds };
  }

  /** @internal Comes to another volume little by little. */
  glideTo(channelVolume: number, seconds: number) {
    if (channelVolume) this.level *= this.channelVolume / channelVolume;
    this.channelVolume = channelVolume;
    this.fading = { to: 1, seconds };
  }

  /** @internal */
  setChannelVolume(volume: number) {
    this.channelVolume = volume;
    this.voice?.setVolume(this.volume);
  }

  /** @internal */
  playOn(speaker: Speaker | undefined) {
    if (!this.isPaused && !this.isOver)
      this.voice ??= speaker?.play(this.clip, this.loop, this.volume, this.position, this.speed);
  }

  /** @internal Goes on there, and no longer where it was heard before. */
  moveTo(speaker: Speaker) {
    this.silence();
    this.playOn(speaker);
  }

  /** @internal */
  pause() {
    this.isPaused = true;
    this.silence();
  }

  /** @internal */
  resume(speaker: Speaker | undefined) {
    this.isPaused = false;
    this.playOn(speaker);
  }

  /** @internal Says whether the sound ended by itself. */
  step(seconds: number) {
    if (this.fading) this.fade(this.fading, seconds);
    if (this.isPaused || this.isOver) return;
    this.position += seconds * this.speed;
    if (this.loop) this.position %= this.clip.duration;
    else if (this.position >= this.clip.duration) {
      this.isOver = true;
      this.options.onEnd?.();
    }
  }

  private fade({ to, seconds }: { to: number; seconds: number }, passed: number) {
    const share = Math.min(1, passed / seconds);
    this.level += (to - this.level) * share;
    this.fading = share < 1 ? { to, seconds: seconds - passed } : undefined;
    this.voice?.setVolume(this.volume);
    if (!this.fading && !to) this.stop();
  }

  private get speed() {
    return this.options.speed ?? 1;
  }

  private get volume() {
    return this.channelVolume * (this.options.volume ?? 1) * this.level;
  }

  private silence() {
    this.voice?.stop();
    this.voice = undefined;
  }
}
