/** Plays music and sounds by name. */
export abstract class AudioManager {
  static Instance?: AudioManager;

  abstract playSound(name: string, loop?: boolean, volume?: number): void;
}
