import { vi } from 'vitest';
import { builtInConfig } from '../../../lib/kxsdk/config/builtin';
import { KXSdkManager } from '../../../lib/kxsdk/hub/manager';
import { KXLog } from '../../../lib/kxsdk/log';
import type { Parts } from '../../../lib/kxsdk/parts';
import type { JsonObject } from '../../../lib/kxsdk/tools/records';
import type { World } from '../../../lib/kxsdk/world';

/** A part whose every method can be asked what it was called with. */
export const spyPart = <Part extends object>() =>
  new Proxy({} as Record<string, unknown>, {
    get: (methods, name: string) => {
      methods[name] ??= vi.fn();
      return methods[name];
    },
  }) as Part;

/**
 * A world without network, whose console is silent and can be asked. Its clock and timers are those of Node: tests that
 * wait use `vi.useFakeTimers()` and `vi.advanceTimersByTimeAsync()`.
 */
export function testWorld(changes: Partial<World> = {}): World {
  const stored = new Map<string, string>();
  return {
    now: () => Date.now(),
    random: () => Math.random(),
    setInterval: (run, milliseconds) => setInterval(run, milliseconds),
    clearInterval: (handle) => clearInterval(handle as NodeJS.Timeout),
    fetch: vi.fn(async () => {
      throw new Error('no network');
    }),
    console: { info: vi.fn(), log: vi.fn(), warn: vi.fn(), error: vi.fn() },
    storage: {
      getItem: (key) => stored.get(key) ?? null,
      setItem: (key, value) => stored.set(key, value),
      removeItem: (key) => stored.delete(key),
    },
    confirm: vi.fn(() => true),
    alert: vi.fn(),
    saveFile: vi.fn(),
    runtimes: { test: true },
    ...changes,
  };
}

interface Setup {
  world?: Partial<World>;
  parts?: Partial<Parts>;
  /** In place of built-in settings. The remote configuration is off unless it is switched on here. */
  config?: JsonObject;
}

/** An SDK in a world of its own. Nothing has started; parts that aren't handed in are spies. */
export function testSdk({ world, parts, config }: Setup = {}) {
  const itsWorld = testWorld(world);
  const makers: Parts = {
    modules: () => [],
    advManager: () => spyPart(),
    statisManager: () => spyPart(),
    moduleCheckerManager: () => spyPart(),
    ...parts,
  };
  const settings = { ...builtInConfig('https://service.test'), s_sdk_cop_game_id: '0', ...config };
  return new KXSdkManager(itsWorld, makers, new KXLog(itsWorld), settings);
}

/** The messages that the SDK sends from now on, when it is started with the callback. */
export function answers() {
  const received: { cmd: string; data: JsonObject }[] = [];
  return { received, callback: (text: string) => void received.push(JSON.parse(text)) };
}
