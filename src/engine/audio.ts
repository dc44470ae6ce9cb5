import { director } from './director';
import { Sound, type SoundClip, type SoundOptions, type Speaker } from './Sound';
import { guarded } from './system';

/** Gives a clip by its name: at once if it can, later otherwise, and nothing if there is none of that name. */
export type ClipSource = (name: string, done: (clip?: SoundClip) => void) => void;

/**
 * Seconds in which a piece of music dies away or comes to another volume. The next one begins only then, with its first
 * beat: two keys and two beats at once would jar.
 */
const FADE = 0.5;

let effects: Sound[] = [];
let music: Sound | undefined;
/** What begins when the piece that plays has died away. */
let next: SoundClip | undefined;
let effectsVolume = 1;
let musicVolume = 1;
let speaker: Speaker | undefined;

function begin(clip: SoundClip) {
  next = undefined;
  music?.stop();
  music = new Sound(clip, { loop: true }, musicVolume);
  music.playOn(speaker);
}

/** Any number of effects and one piece of music. */
export const audio = {
  /** Replaced by the page that can make sounds; tests and bots play a second of silence for each name. */
  getClip: ((_name, done) => done({ duration: 1 })) as ClipSource,

  playEffect(clip: SoundClip, options: SoundOptions = {}): Sound {
    const sound = new Sound(clip, options, effectsVolume);
    sound.playOn(speaker);
    effects.push(sound);
    return sound;
  },

  /** Repeats the clip until another takes its place. One that is playing goes on, at the new volume. */
  playMusic(clip: SoundClip, volume = 1) {
    musicVolume = volume;
    if (!music || music.isPaused) return begin(clip);
    if (clip === next) return;
    next = clip === music.clip ? undefined : clip;
    if (next) music.fadeOut(FADE);
    else music.glideTo(volume, FADE);
  },

  pauseMusic() {
    music?.pause();
  },

  resumeMusic() {
    if (next) begin(next);
    else music?.resume(speaker);
  },

  stopMusic() {
    music?.stop();
    music = next = undefined;
  },

  /** Of the piece that is playing. */
  get musicVolume() {
    return musicVolume;
  },
  set musicVolume(volume: number) {
    musicVolume = volume;
    music?.setChannelVolume(volume);
  },

  /** Of all effects together, beside each one's own. */
  get effectsVolume() {
    return effectsVolume;
  },
  set effectsVolume(volume: number) {
    effectsVolume = volume;
    for (const sound of effects) sound.setChannelVolume(volume);
  },

  /** @internal From now on sounds are heard, also those that are going on. */
  connect(device: Speaker) {
    speaker = device;
    for (const sound of effects) if (sound.loop) sound.moveTo(speaker);
    music?.moveTo(speaker);
  },
};

director.onStep((seconds) => {
  if (!music?.isPaused) music?.step(seconds);
  if (next && music?.isOver) begin(next);
  if (!effects.length) return;
  for (const sound of effects) guarded(() => sound.step(seconds));
  effects = effects.filter((sound) => !sound.isOver);
});
