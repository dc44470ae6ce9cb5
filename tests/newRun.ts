import { readFile } from 'node:fs/promises';
import { beforeAll, vi } from 'vitest';
import type { KeyValueStore } from '../src/engine';

/** What survives from one run of the game to the next, and the device that it runs on. */
export class Device {
  readonly texts = new Map<string, string>();
  readonly store: KeyValueStore = {
    getItem: (key) => this.texts.get(key) ?? null,
    setItem: (key, text) => void this.texts.set(key, text),
    removeItem: (key) => void this.texts.delete(key),
  };
  now = new Date(2024, 4, 20, 12).getTime();
  /** What every draw gives, from 0 to just below 1. */
  random = 0;
  /** Commands that went to the host. */
  sent: { cmd: string; data: Record<string, string> }[] = [];
}

// The first import compiles the game, which takes long on a busy machine. No test should pay for that with its own time.
beforeAll(() => import('../src/launch'));

/** Starts the game's state afresh, as a reload of the page does, with all tables and without a screen. */
export async function newRun(device: Device, { syncCloudTime = false } = {}) {
  vi.resetModules();
  const engine = await import('../src/engine');
  const { component, director, node } = engine;
  engine.useSystem({ store: device.store, now: () => device.now, random: () => device.random });
  const { SDKHelper } = await import('../src/common/SDKHelper');
  SDKHelper.host = { send: (text) => device.sent.push(JSON.parse(text)) };
  const { ResourceManager } = await import('../src/common/ResourceManager');
  ResourceManager.readFile = (path) => readFile(`generated/${path}`, 'utf8');
  await ResourceManager.Instance.loadTables();
  const { CloudManager } = await import('../src/cloud/CloudManager');
  const [block, reconnectBox] = [node('block', { active: false }), node('reconnectBox', { active: false })];
  const service = node(
    'cloud',
    {},
    component(CloudManager, { syncCloudTime, block, reconnectBox }),
    block,
    reconnectBox,
  );
  director.run(node('start', {}, service));
  return { ...engine, ResourceManager, cloud: CloudManager.Instance };
}
