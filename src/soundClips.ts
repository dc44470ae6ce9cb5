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
  let worker: Worker | undefined;
  const ready = new Map<string, SoundClip>();
  const waiting = new Map<string, Done[]>();

  const hear = (name: string, rendered: RenderedClip | null) => {
    const clip = rendered ? toSoundClip(rendered) : undefined;
    if (clip) ready.set(name, clip);
    if (ready.size > kept) ready.delete(ready.keys().next().value!);
    const hearers = waiting.get(name) ?? [];
    waiting.delete(name);
    for (const done of hearers) done(clip);
  };

  const start = () => {
    const started = new Worker(new URL('../sound/worker.ts', import.meta.url), { type: 'module' });
    started.addEventListener('message', ({ data }: MessageEvent<RenderedMessage>) => hear(data.name, data.clip));
    started.addEventListener('error', () => {
      // Its file has not come: the next sound tries anew.
      worker = undefined;
      for (const name of [...waiting.keys()]) hear(name, null);
    });
    return started;
  };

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
    worker ??= start();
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
