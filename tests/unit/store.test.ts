import { afterEach, expect, test, vi } from 'vitest';
import { BrowserStore } from '../../src/engine';

afterEach(() => vi.unstubAllGlobals());

test('a full or forbidden storage is reported once, and the texts last as long as the page', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const saved = new Map([['old', 'saved']]);
  let room = 1;
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => saved.get(key) ?? null,
    removeItem: (key: string) => saved.delete(key),
    setItem(key: string, value: string) {
      if (--room < 0) throw new Error('full');
      saved.set(key, value);
    },
  });
  const store = new BrowserStore();
  for (const key of ['fits', 'old', 'new']) store.setItem(key, 'text');
  expect(['fits', 'old', 'new'].map((key) => store.getItem(key))).toEqual(['text', 'text', 'text']);
  expect([...saved]).toEqual([
    ['old', 'saved'],
    ['fits', 'text'],
  ]);
  store.removeItem('old');
  expect(store.getItem('old')).toBeNull();
  room = 1;
  store.setItem('new', 'later');
  expect(saved.get('new')).toBe('later');
  vi.stubGlobal('localStorage', undefined);
  expect(store.getItem('fits')).toBeNull();
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});
