import { describe, expect, test } from 'vitest';
import { clipNames, hasClip, isLoop, renderClip } from '../../sound';
import { tunes } from '../../sound/music';
import { ceiling } from '../../sound/synth/master';

/** Largest step from one sample to the next. */
function largestStep(samples: Float32Array): number {
  let largest = 0;
  for (let i = 1; i < samples.length; i++) largest = Math.max(largest, Math.abs(samples[i] - samples[i - 1]));
  return largest;
}

test('has no clip under a name that every object knows', () => {
  expect(hasClip('toString')).toBe(false);
});

test.each(clipNames)('%s is audible, free of clipping and clicks', (name) => {
  for (const samples of renderClip(name).channels) {
    const peak = samples.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
    expect(peak).toBeGreaterThan(0.1);
    expect(peak).toBeLessThanOrEqual(ceiling);
    expect(samples.every(Number.isFinite)).toBe(true);
    const first = samples[0];
    const last = samples[samples.length - 1];
    if (isLoop(name)) {
      // The way from the end back to the start is like any other step near it.
      const nearSeam = Math.max(largestStep(samples.subarray(-400)), largestStep(samples.subarray(0, 400)));
      expect(Math.abs(first - last)).toBeLessThanOrEqual(nearSeam * 1.2);
    } else {
      expect(Math.max(Math.abs(first), Math.abs(last))).toBeLessThan(0.003);
    }
  }
});

test.each(['bubble', 'bgm_game1'])('%s sounds the same each time', (name) => {
  const [first, second] = [renderClip(name), renderClip(name)].map(({ channels }) => Buffer.from(channels[0].buffer));
  expect(first.equals(second)).toBe(true);
});

describe.each(Object.entries(tunes))('tune %s', (_, tune) => {
  test('has a chord for every bar, and the melody rests on it', () => {
    const steps = tune.bars * tune.meter.steps;
    expect(tune.harmony.reduce((sum, chord) => sum + chord.length, 0)).toBe(steps);
    const onTheBar = tune.melody.filter((note) => note.at % tune.meter.steps === 0);
    const foreign = onTheBar.filter(
      (note) => !tune.harmony.find((chord) => chord.at === note.at)?.classes.includes(note.key % 12),
    );
    expect(foreign).toEqual([]);
    const lastEnd = Math.max(...tune.parts.flatMap((part) => part.notes.map((note) => note.at + note.length)));
    expect(lastEnd).toBeLessThanOrEqual(steps);
  });
});
