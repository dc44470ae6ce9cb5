import { beforeEach, expect, test, vi } from 'vitest';
import { Device, newRun } from '../newRun';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

const saveManager = async () => (await import('../../src/game/SaveMgr')).SaveMgr.Instance;
const copies = () => device.sent.filter(({ cmd }) => cmd === '/c/setUserCloudStorage').map(({ data }) => data.data);

test('progress moves to another device through the cloud', async () => {
  const progress = {
    FinishStoryTask1: '[1,3,2]',
    LockStrArray: '["1_16_3"]',
    CombieGame_data: '{"startCount":7,"name":"a\\"b\\\\c"}',
    PersonName: '小"x"\\',
  };
  for (const [key, text] of Object.entries(progress)) device.store.setItem(key, text);
  device.store.setItem('saveTime', '5');
  await newRun(device);
  (await saveManager()).SaveData();
  const [copy] = copies();

  device = new Device();
  device.store.setItem('GoldNum', '99');
  device.store.setItem('isFirst1017', '1');
  await newRun(device);
  (await saveManager()).CheckInit(copy);
  device.texts.delete('GetPageStartTime');
  expect(Object.fromEntries(device.texts)).toEqual({ ...progress, isFirst1017: '1' });
});

test.each(['{"GoldNum":"5"', '[]', 'null', '7', '{"GoldNum":5}', '{"StoryID":null}'])(
  'the unreadable copy %s changes no progress and is kept',
  async (copy) => {
    device.store.setItem('GoldNum', '42');
    await newRun(device);
    (await saveManager()).CheckInit(copy);
    expect(device.texts.get('GoldNum')).toBe('42');
    expect(device.texts.get('CloudCopy_unreadable')).toBe(copy);
  },
);

test('records that a host has unpacked become texts again, and an empty copy clears the progress', async () => {
  await newRun(device);
  const manager = await saveManager();
  manager.CheckInit('{"CombieGame_data":{"startCount":7}}');
  expect(device.texts.get('CombieGame_data')).toBe('{"startCount":7}');
  manager.CheckInit('');
  expect(device.texts.has('CombieGame_data')).toBe(false);
});

test("no copy goes out before the host's own copy is restored or while the list of keys is missing", async () => {
  const { cloud, director, ResourceManager } = await newRun(device);
  cloud.SetCanCloud(true);
  director.step(30);
  cloud.SaveData();
  expect(copies()).toEqual([]);
  cloud._isgetCloudData = true;
  director.step(5);
  expect(copies()).toHaveLength(1);

  ResourceManager.readFile = () => Promise.reject(new Error('offline'));
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { SaveMgr } = await import('../../src/game/SaveMgr');
  const fresh = new (await import('../../src/common/ResourceManager')).ResourceManager();
  vi.spyOn(ResourceManager, 'Instance', 'get').mockReturnValue(fresh);
  new SaveMgr().SaveData();
  expect(copies()).toHaveLength(1);
});

test('progress of the last seconds goes to the cloud when the page is hidden', async () => {
  const { cloud, events, PAGE_HIDDEN } = await newRun(device);
  Object.assign(cloud, { _canUseCloud: true, _isgetCloudData: true });
  device.store.setItem('GoldNum', '8');
  events.emit(PAGE_HIDDEN);
  expect(copies()).toEqual(['{"GoldNum":"8"}']);
});

test('the clock follows the server, and stands still in the background', async () => {
  const { cloud, director, events, PAGE_HIDDEN, PAGE_SHOWN } = await newRun(device, { syncCloudTime: true });
  cloud.SetCanCloud(false);
  events.emit('onGot_serverTime', 1_000_000);
  director.step(2);
  expect(cloud.getDate().getTime()).toBe(1_002_000);
  events.emit(PAGE_HIDDEN);
  director.step(3600);
  expect(cloud.getDate().getTime()).toBe(1_002_000);
  events.emit(PAGE_SHOWN);
  expect(cloud.block.active).toBe(true);
  events.emit('onGot_serverTime', 5_000_000);
  expect([cloud.getDate().getTime(), cloud.block.active, cloud.IsSyncingTime]).toEqual([5_000_000, false, false]);
});

test('the reconnect box opens as long as any answer is missing', async () => {
  const { cloud, director, events } = await newRun(device, { syncCloudTime: true });
  const isOpen = () => cloud.reconnectBox.active;
  director.step(5.9);
  expect(isOpen()).toBe(false);
  for (const noAnswer of [undefined, Number.NaN, 0, -1, '5']) events.emit('onGot_serverTime', noAnswer);
  director.step(0.1);
  expect(isOpen()).toBe(true);
  // That there is no cloud to wait for does not bring the time.
  cloud.SetCanCloud(false);
  director.step(0.1);
  expect(isOpen()).toBe(true);
  cloud.onClick_reconnectBtn();
  director.step(2.9);
  expect(isOpen()).toBe(false);
  director.step(0.1);
  expect(isOpen()).toBe(true);
  events.emit('onGot_serverTime', 5);
  director.step(10);
  expect(isOpen()).toBe(false);
});

test('the time alone does not close the box while the cloud copy is missing', async () => {
  const { cloud, director, events } = await newRun(device, { syncCloudTime: true });
  cloud.SetCanCloud(true);
  director.step(6);
  events.emit('onGot_serverTime', 5);
  director.step(0.1);
  expect(cloud.reconnectBox.active).toBe(true);
});

test('while the first answer is awaited the whole screen is blocked', async () => {
  const { director, screen } = await newRun(device);
  const { CloudManager } = await import('../../src/cloud/CloudManager');
  const { start } = await import('../../src/scenes/start');
  const scene = start();
  director.run(scene);
  const { block } = CloudManager.Instance;
  expect(block.isLive).toBe(true);
  expect([block.width, block.height]).toEqual([screen.size.width, screen.size.height]);
});
