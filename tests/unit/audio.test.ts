import { expect, test, vi } from 'vitest';
import { AudioManager } from '../../src/common/AudioManager';
import { audio, Button, component, director, node, playSoundsFromFirstTouch } from '../../src/engine';
import type { Speaker } from '../../src/engine/Sound';
import { tap } from '../press';

test('effects end by the game clock; loops and stopped ones do not report an end', () => {
  const ended: string[] = [];
  const play = (name: string, loop = false) =>
    audio.playEffect({ duration: 1 }, { loop, onEnd: () => ended.push(name) });
  play('short');
  play('stopped').stop();
  const loop = play('loop', true);
  director.step(0.9);
  expect(ended).toEqual([]);
  director.step(0.2);
  director.step(5);
  expect(ended).toEqual(['short']);
  expect(loop.isOver).toBe(false);
  loop.stop();
});

test('a speaker that comes late plays what still goes on, at the volumes of now', () => {
  const heard: Record<string, number> = {};
  const speaker: Speaker = {
    play({ duration }, _loop, volume, from) {
      const name = `${duration} from ${from}`;
      heard[name] = volume;
      return {
        setVolume: (next) => {
          heard[name] = next;
        },
        stop: () => delete heard[name],
      };
    },
  };
  audio.playMusic({ duration: 60 }, 0.5);
  audio.playEffect({ duration: 2 });
  const loop = audio.playEffect({ duration: 3 }, { loop: true, volume: 0.5 });
  director.step(1);
  audio.connect(speaker);
  expect(heard).toEqual({ '60 from 1': 0.5, '3 from 1': 0.5 });
  audio.effectsVolume = 0;
  audio.musicVolume = 0.2;
  expect(heard).toEqual({ '60 from 1': 0.2, '3 from 1': 0 });
  loop.stop();
  audio.playMusic({ duration: 70 }, 1);
  audio.pauseMusic();
  director.step(1);
  audio.resumeMusic();
  expect(heard).toEqual({ '70 from 0': 1 });
  audio.stopMusic();
  expect(heard).toEqual({});
});

test('a piece of music dies away before the next one begins; the same one goes on, and silence is silence at once', () => {
  const heard = new Map<number, number>();
  audio.connect({
    play({ duration }, _loop, volume) {
      heard.set(duration, volume);
      return { setVolume: (next) => heard.set(duration, next), stop: () => heard.delete(duration) };
    },
  });
  const [first, second] = [{ duration: 60 }, { duration: 70 }];
  const after = (seconds: number) => {
    director.step(seconds);
    return [...heard].map(([duration, volume]) => [duration, Number(volume.toFixed(3))]);
  };
  audio.playMusic(first, 0.5);
  expect(heard.get(60)).toBe(0.5);
  audio.playMusic(second, 0.2);
  // The first frame after a pause lasts no time.
  expect(after(0)).toEqual([[60, 0.5]]);
  expect(after(0.25)).toEqual([[60, 0.25]]);
  // The player switches music off and on again in between.
  audio.musicVolume = 0;
  expect([...heard.values()]).toEqual([0]);
  audio.musicVolume = 0.2;
  expect(after(0.25)).toEqual([[70, 0.2]]);
  // Another chapter plays the same music louder.
  audio.playMusic(second, 0.4);
  expect(after(0.25)).toEqual([[70, 0.3]]);
  expect(after(1)).toEqual([[70, 0.4]]);
  // Out of a game and back before its music has begun.
  audio.playMusic(first);
  expect(after(0.25)).toEqual([[70, 0.2]]);
  audio.playMusic(second, 0.4);
  expect(after(0.25)).toEqual([[70, 0.3]]);
  expect(after(1)).toEqual([[70, 0.4]]);
  audio.playMusic(first);
  audio.stopMusic();
  expect(after(1)).toEqual([]);
});

test('every pressed button is heard once, with its own sound if it has one', () => {
  const heard: string[] = [];
  audio.getClip = (name) => void heard.push(name);
  AudioManager.Instance.soundButtons();
  const press = (onClick: () => void) => {
    const button = node('button', { width: 100, height: 100 }, component(Button, { onClick }));
    director.run(node('scene', {}, button));
    director.step(0);
    tap(button);
  };
  press(() => {});
  press(() => AudioManager.Instance.playSound('pop'));
  expect(heard).toEqual(['button', 'pop']);
});

test('a sound whose clock stands still while it claims to run is replaced at a touch, and the music goes on', async () => {
  let now = 0;
  const contexts: FakeContext[] = [];
  class FakeContext {
    state = 'running';
    heard: number[] = [];
    stoodStillAt?: number;
    constructor() {
      contexts.push(this);
    }
    get currentTime() {
      return this.stoodStillAt ?? now;
    }
    async resume() {}
    async close() {
      this.state = 'closed';
    }
  }
  const gain = { setTargetAtTime() {} };
  vi.stubGlobal('AudioContext', FakeContext);
  vi.stubGlobal('GainNode', function GainNode() {
    return { gain, connect() {} };
  });
  vi.stubGlobal('AudioBufferSourceNode', function AudioBufferSourceNode({ heard }: FakeContext) {
    return { connect: (next: object) => next, start: (_: number, from: number) => heard.push(from), stop() {} };
  });
  vi.stubGlobal('document', { hidden: false });
  vi.stubGlobal('PointerEvent', class {});
  vi.spyOn(performance, 'now').mockImplementation(() => now * 1000);
  let touch = () => {};
  vi.stubGlobal('addEventListener', (_: string, listener: () => void) => {
    touch = listener;
  });
  const touchAfter = async (seconds: number) => {
    now += seconds;
    director.step(seconds);
    touch();
    await Promise.resolve();
  };

  audio.playMusic({ duration: 60 });
  playSoundsFromFirstTouch();
  for (const seconds of [1, 1, 0.1, 3]) await touchAfter(seconds);
  expect(contexts.map(({ heard }) => heard)).toEqual([[1]]);
  contexts[0].stoodStillAt = now;
  // Two quick taps tell nothing yet.
  await touchAfter(0.1);
  expect(contexts).toHaveLength(1);
  await touchAfter(1);
  await touchAfter(1);
  expect(contexts.map(({ state }) => state)).toEqual(['closed', 'running']);
  expect(contexts[1].heard[0]).toBeCloseTo(6.2);
  audio.stopMusic();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});
