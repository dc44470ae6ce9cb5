import type { RenderedClip } from '../sound';
import type { RenderedMessage } from '../sound/worker';
import type { ClipSource, SoundClip } from './engine';

type Done = (clip?: SoundClip) => void;

/** Tunes take up to 20 MB each, so only the latest stay; all effects together are smaller than one. */
const KEPT_TUNES = 2;
const isTune = (name: string) => name.startsWith('bgm_');

/**
 * Renders clips when they are first asked for, off the page's own thread. Tunes take a second or more and have a
 * worker of their own, so that a button never waits for one.
 */
export function renderedClips(): ClipSource {
  const effects = clipsOf(Number.POSITIVE_INFINITY);
  const tunes = clipsOf(KEPT_TUNES);
  return (name, done) => (isTune(name) ? tunes : effects)(name, done);
}

function clipsOf(kept: number): ClipSource {
  const worker = new Worker(new URL('../sound/worker.ts', import.meta.url), { type: 'module' });
  const ready = new Map<string, SoundClip>();
  const waiting = new Map<string, Done[]>();

  worker.addEventListener('message', ({ data }: MessageEvent<RenderedMessage>) => {
    const clip = data.clip ? toSoundClip(data.clip) : undefined;
    if (clip) ready.set(data.name, clip);
    if (ready.size > kept) ready.delete(ready.keys().next().value!);
    const hearers = waiting.get(data.name) ?? [];
    waiting.delete(data.name);
    for (const done of hearers) done(clip);
  });

  return (name, done) => {
    const clip = ready.get(name);
    if (clip) {
      // Back to the end of the line of those that are dropped.
      ready.delete(name);
      ready.set(name, clip);
      return done(clip);
    }
    const hearers = waiting.get(name);
    if (hearers) return void hearers.push(done);
    waiting.set(name, [done]);
    worker.postMessage(name);
  };
}

function toSoundClip({ channels, sampleRate }: RenderedClip): SoundClip {
  const buffer = new AudioBuffer({ length: channels[0].length, numberOfChannels: channels.length, sampleRate });
  channels.forEach((samples, channel) => {
    buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, channel);
  });
  return { duration: buffer.duration, buffer };
}
