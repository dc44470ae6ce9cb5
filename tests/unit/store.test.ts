import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BrowserStore } from '../../src/engine';

/** The browser's storage, with room for so many characters. */
let saved: Map<string, string>;
let room: number;

beforeEach(() => {
  saved = new Map([
    ['stars', '9'],
    ['old', 'saved'],
  ]);
  room = 200;
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.stubGlobal('localStorage', {
    get length() {
      return saved.size;
    },
    key: (index: number) => [...saved.keys()][index],
    getItem: (key: string) => saved.get(key) ?? null,
    removeItem: (key: string) => saved.delete(key),
    setItem(key: string, value: string) {
      const next = new Map(saved).set(key, value);
      if ([...next].join('').length > room) throw new Error('full');
      saved = next;
    },
  });
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const texts = (...keys: string[]) => keys.map((key) => saved.get(key));
const moment = () => Promise.resolve();

test('what is written in one go is saved as a whole or not at all, and later with the rest', async () => {
  const store = new BrowserStore();
  store.setItem('stars', '4');
  store.removeItem('old');
  store.setItem('task', 'x'.repeat(200));
  expect(['stars', 'old', 'task'].map((key) => store.getItem(key)?.length)).toEqual([1, undefined, 200]);
  await moment();
  expect([texts('stars', 'old', 'task'), store.trouble]).toEqual([['9', 'saved', undefined], 'full']);
  // Small enough, but the task is not there yet.
  store.setItem('stars', '3');
  await moment();
  expect(texts('stars')).toEqual(['9']);
  room = 500;
  store.setItem('gold', '1');
  await moment();
  expect([texts('stars', 'old', 'gold'), store.trouble]).toEqual([['3', undefined, '1'], undefined]);
  expect(saved.get('task')).toHaveLength(200);
});

test('what found no room is saved by itself once there is some', async () => {
  vi.useFakeTimers();
  const store = new BrowserStore();
  store.setItem('task', 'x'.repeat(200));
  await moment();
  room = 500;
  vi.advanceTimersByTime(10_000);
  vi.useRealTimers();
  expect([saved.get('task')?.length, store.trouble]).toEqual([200, undefined]);
});

test('a picture that finds no room is left out, and others make room for the progress', async () => {
  const store = new BrowserStore();
  store.setItem('PictureOld', 'x'.repeat(80));
  store.setItem('PictureNew', 'x'.repeat(200));
  store.setItem('stars', '3');
  await moment();
  expect([texts('stars', 'PictureNew'), saved.get('PictureOld')?.length]).toEqual([['3', undefined], 80]);
  store.setItem('task', 'x'.repeat(100));
  await moment();
  expect([saved.get('task')?.length, texts('stars', 'PictureOld'), store.trouble]).toEqual([
    100,
    ['3', undefined],
    undefined,
  ]);
});

test('a forbidden storage lasts as long as the page', async () => {
  vi.stubGlobal('localStorage', undefined);
  const store = new BrowserStore();
  store.setItem('task', '1');
  await moment();
  expect([store.getItem('task'), store.getItem('old'), store.trouble]).toEqual(['1', null, 'full']);
});

test('a tab saves nothing more once the game was opened in another one', async () => {
  const older = new BrowserStore();
  older.setItem('stars', '8');
  await moment();
  const newer = new BrowserStore();
  newer.setItem('stars', '20');
  await moment();
  older.setItem('stars', '7');
  await moment();
  expect([texts('stars'), older.trouble, newer.trouble]).toEqual([['20'], 'otherTab', undefined]);
});
