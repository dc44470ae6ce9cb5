import { director } from './director';
import { Sound, type SoundClip, type SoundOptions, type Speaker } from './Sound';
import { guarded } from './system';

/** Gives a clip by its name: at once if it can, later otherwise, and nothing if there is none of that name. */
export type ClipSource = (name: string, done: (clip?: SoundClip) => void) => void;

/** Seconds in which one piece of music gives way to the next. */
const CROSSING = 0.9;

let effects: Sound[] = [];
/** The last piece is the one that plays; those before it are dying away. */
let music: Sound[] = [];
let effectsVolume = 1;
let musicVolume = 1;
let speaker: Speaker | undefined;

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
    const before = music.at(-1);
    if (before?.clip === clip && !before.isPaused) {
      this.musicVolume = volume;
      return;
    }
    const piece = new Sound(clip, { loop: true }, volume);
    if (before) {
      before.fadeOut(CROSSING);
      piece.fadeIn(CROSSING);
    }
    musicVolume = volume;
    music.push(piece);
    piece.playOn(speaker);
  },

  pauseMusic() {
    for (const piece of music) piece.pause();
  },

  resumeMusic() {
    for (const piece of music) piece.resume(speaker);
  },

  stopMusic() {
    for (const piece of music) piece.stop();
    music = [];
  },

  /** Of the piece that is playing. */
  get musicVolume() {
    return musicVolume;
  },
  set musicVolume(volume: number) {
    musicVolume = volume;
    for (const piece of music) piece.setChannelVolume(volume);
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
    for (const piece of music) piece.moveTo(speaker);
  },
};

director.onStep((seconds) => {
  for (const piece of music) piece.step(seconds);
  if (music.some((piece) => piece.isOver)) music = music.filter((piece) => !piece.isOver);
  if (!effects.length) return;
  for (const sound of effects) guarded(() => sound.step(seconds));
  effects = effects.filter((sound) => !sound.isOver);
});
