import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Device, newRun } from '../newRun';

let device: Device;

beforeEach(() => {
  device = new Device();
  for (const method of ['debug', 'warn'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

const saveManager = async () => (await import('../../src/cloud/SaveMgr')).SaveMgr.Instance;
/** What the host was given to keep. */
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
  const changedAt = String(device.now);

  device = new Device();
  device.store.setItem('GoldNum', '99');
  device.store.setItem('isFirst1017', '1');
  await newRun(device);
  (await saveManager()).CheckInit(copy);
  device.texts.delete('GetPageStartTime');
  const marks = { progressTime: changedAt, progressOwner: '' };
  expect(Object.fromEntries(device.texts)).toEqual({ ...progress, ...marks, isFirst1017: '1' });
});

describe('a start', () => {
  /** Starts the game on a device with what the cloud holds, and tells the gold that the player then has. */
  async function open(on: Device, copy: string, player = 'player') {
    device = on;
    await newRun(device);
    const { copConfig } = await import('../../src/common/CopConfig');
    copConfig.UserID = player;
    const manager = await saveManager();
    manager.CheckInit(copy);
    return {
      gold: device.texts.get('GoldNum'),
      /** Wins so much that there is this; the host is given a copy. */
      save(gold: number, isRefused = false) {
        device.store.setItem('GoldNum', String(gold));
        manager.SaveData();
        if (!isRefused) manager.noteKept();
        return copies().at(-1)!;
      },
      clear: () => manager.clear(),
    };
  }

  test('goes on from the newer progress, whatever the clocks of the devices say', async () => {
    const [a, b] = [new Device(), new Device()];
    b.now -= 3600_000;
    const first = (await open(a, '')).save(110);
    // Closed before the next copy.
    a.store.setItem('GoldNum', '410');
    const again = await open(a, first);
    expect(again.gold).toBe('410');
    // Refused, and again closed.
    again.save(420);
    expect((await open(a, first)).gold).toBe('420');

    const onB = await open(b, first);
    expect(onB.gold).toBe('110');
    expect((await open(b, onB.save(90))).gold).toBe('90');
    const copy = (await open(a, first)).save(430);
    expect((await open(b, copy)).gold).toBe('430');
    const last = (await open(b, copy)).save(5);
    expect((await open(a, last)).gold).toBe('5');
  });

  test.each([
    ['without a time', '{"GoldNum":"5"}', '5'],
    ['without progress', '{}', '42'],
    ['with nothing that the game knows', '{"progressTime":"9999999999999","x":"1"}', '42'],
    ['that the player has cleared', '', undefined],
    // The device has lost its own progress since.
    ['as old as the last change', 'own', '42'],
  ])('treats a copy %s as it should', async (_, copy, gold) => {
    const own = (await open(device, '')).save(42);
    if (copy === 'own') device.texts.delete('GoldNum');
    expect((await open(device, copy === 'own' ? own : copy)).gold).toBe(gold);
  });

  test.each([
    ['an empty copy', ''],
    ['a copy without a time', '{"GoldNum":"5"}'],
  ])('goes on from what was won after %s as long as the host takes no other', async (_, copy) => {
    (await open(device, copy)).save(42, true);
    const again = await open(device, copy);
    expect(again.gold).toBe('42');
    again.save(43);
    // Since then another device has given the host this one.
    expect((await open(device, copy)).gold).toBe(copy ? '5' : undefined);
  });

  test('does not wait for the final show that another player has left open on the device', async () => {
    device.texts.set('StoryID', '2').set('ShowOwed', '1');
    await open(device, '{"StoryID":"1","FinishStoryTask1":"[1]"}', 'guest');
    const { TaskData } = await import('../../src/game/DataMgr/TaskData');
    expect(TaskData.Instance.isInterrupted).toBe(false);
  });

  test('stays cleared where the host has refused to forget, also on the other device', async () => {
    const [a, b] = [new Device(), new Device()];
    a.now += 3600_000;
    const old = (await open(a, '')).save(42);
    await open(b, old);
    // Its clock was ahead.
    a.now -= 7200_000;
    (await open(a, old)).clear();
    const cleared = await open(a, old);
    expect(cleared.gold).toBeUndefined();
    // An empty copy would say nothing of that to the other device.
    (await saveManager()).SaveData();
    expect(copies()).toHaveLength(1);
    expect((await open(b, cleared.save(1))).gold).toBe('1');
  });

  test('takes what another device has won since the progress was cleared, although its clock is behind', async () => {
    const [a, b] = [new Device(), new Device()];
    b.now -= 3600_000;
    (await open(a, '')).save(42);
    (await open(a, '')).clear();
    await open(a, '');
    const copy = (await open(b, '')).save(7);
    expect((await open(a, copy)).gold).toBe('7');
  });

  test("of another player on the device takes that one's copy", async () => {
    const other = (await open(new Device(), '', 'other')).save(7);
    const shared = new Device();
    shared.now += 1000;
    const own = (await open(shared, '')).save(42);
    expect((await open(shared, other, 'other')).gold).toBe('7');
    expect((await open(shared, own)).gold).toBe('42');
  });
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
  device.store.setItem('GoldNum', '1');
  director.step(30);
  cloud.SaveData();
  expect(copies()).toEqual([]);
  cloud._isgetCloudData = true;
  director.step(5);
  expect(copies()).toHaveLength(1);

  ResourceManager.readFile = () => Promise.reject(new Error('offline'));
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { SaveMgr } = await import('../../src/cloud/SaveMgr');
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
  expect(copies().map((copy) => JSON.parse(copy))).toMatchObject([{ GoldNum: '8' }]);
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
