import { expect, test } from 'vitest';
import { AudioManager } from '../../src/common/AudioManager';
import { audio, Button, component, director, node } from '../../src/engine';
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
