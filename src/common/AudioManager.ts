import type { SoundName, TuneName } from '../../sound';
import { audio, Button, type Sound } from '../engine';
import { StoredRecord } from './StoredRecord';

export type { SoundName };

const MOST_PLAYS = 5;
/** Knocks that are heard hundreds of times a day: each is a little higher or lower than the one before. */
const VARIED = new Set<SoundName>(['button', 'drop']);
const VARIATIONS = [1, 1.03, 0.985, 1.015, 0.97];

/** Plays music and sounds by name. */
export class AudioManager {
  private static instance?: AudioManager;

  /** 1 on, 0 off. */
  private readonly record = new StoredRecord('data_audioMgr', { bgSwitch: 1, soundSwitch: 1 });
  /** How often each sound is playing at the moment, with those that are about to begin. */
  private readonly soundCount = new Map<SoundName, number>();
  /** Repeating sounds by name; without a sound while the clip is on its way. */
  private readonly soundLoopDic = new Map<SoundName, { sound?: Sound }>();
  /** Counts what was asked for, heard or not. */
  private soundsAsked = 0;
  private bgVol = 1;
  private bgName = '';

  static get Instance() {
    this.instance ??= new AudioManager();
    return this.instance;
  }

  constructor() {
    this.applySwitches();
  }

  /** Lets every button be heard: a press that plays no sound of its own gets the usual one. */
  soundButtons() {
    Button.press = (react) => {
      const before = this.soundsAsked;
      react();
      if (this.soundsAsked === before) this.playSound('button');
    };
  }

  /** Makes a piece of music ready that is wanted soon: it takes a phone several seconds. */
  prepareBg(name: TuneName) {
    audio.getClip(name, () => {});
  }

  /** Repeats a piece of music until the next one. */
  playBg(name: TuneName, volume = 0.3) {
    this.bgVol = volume;
    this.bgName = name;
    audio.getClip(name, (clip) => {
      if (!clip) return console.warn(`[AudioMgr]未找到资源music/${name}`);
      // Music takes a moment to arrive: meanwhile another piece may have been asked for.
      if (this.bgName === name) audio.playMusic(clip, this.getBgSwitch() ? this.bgVol : 0);
    });
  }

  /** Plays a sound, a few times at once at most. One that repeats goes on alone until `stopSound`. */
  playSound(name: SoundName, loop = false, volume = 1, speed = 1) {
    this.soundsAsked++;
    const count = this.soundCount.get(name) ?? 0;
    if (this.soundLoopDic.has(name) || count >= MOST_PLAYS) return;
    const entry: { sound?: Sound } = {};
    if (loop) this.soundLoopDic.set(name, entry);
    else this.soundCount.set(name, count + 1);
    const variation = VARIED.has(name) ? VARIATIONS[this.soundsAsked % VARIATIONS.length] : 1;
    const onEnd = () => this.soundCount.set(name, this.soundCount.get(name)! - 1);
    audio.getClip(name, (clip) => {
      if (!clip) {
        console.warn(`[AudioMgr]未找到资源music/${name}`);
        if (loop) this.soundLoopDic.delete(name);
        else onEnd();
      } else if (!loop) {
        audio.playEffect(clip, { volume, speed: speed * variation, onEnd });
      } else if (this.soundLoopDic.get(name) === entry) {
        // Not stopped before it could begin.
        entry.sound = audio.playEffect(clip, { volume, loop });
      }
    });
  }

  /** Ends a repeating sound. */
  stopSound(name: SoundName) {
    this.soundLoopDic.get(name)?.sound?.stop();
    this.soundLoopDic.delete(name);
  }

  getBgSwitch() {
    return this.record.data.bgSwitch === 1;
  }

  setBgSwitch(isOn: boolean) {
    this.record.data.bgSwitch = isOn ? 1 : 0;
    this.record.save();
    this.applySwitches();
    return isOn;
  }

  getSoundSwitch() {
    return this.record.data.soundSwitch === 1;
  }

  setSoundSwitch(isOn: boolean) {
    this.record.data.soundSwitch = isOn ? 1 : 0;
    this.record.save();
    this.applySwitches();
    return isOn;
  }

  pauseBg() {
    audio.pauseMusic();
  }

  resumeBg() {
    audio.resumeMusic();
  }

  stopBg() {
    this.bgName = '';
    audio.stopMusic();
  }

  private applySwitches() {
    audio.musicVolume = this.getBgSwitch() ? this.bgVol : 0;
    audio.effectsVolume = this.getSoundSwitch() ? 1 : 0;
  }
}
