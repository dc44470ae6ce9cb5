import { beforeEach, expect, test, vi } from 'vitest';
import { habits, playStory } from './playStory';

beforeEach(() => {
  for (const method of ['debug', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

test.each([1, 2, 3])('an ordinary player earns the first chapter in one to three days (seed %i)', async (seed) => {
  const [chapter] = await playStory(habits.casual, seed, 1);
  expect(chapter.stars).toBe(106);
  expect(chapter.days).toBeGreaterThan(1);
  expect(chapter.days).toBeLessThan(3);
});

test('whoever taps just anything is slow, but soon earns a star again', async () => {
  const chapters = await playStory(habits.careless, 2, 2);
  expect(chapters).toHaveLength(2);
  for (const { vainVisits } of chapters) expect(vainVisits).toBeLessThan(5);
});
