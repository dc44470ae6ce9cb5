import { expect, test, vi } from 'vitest';
import { habits, playStory } from './playStory';

test.each([1, 2, 3])('an ordinary player earns the first chapter in one to three days (seed %i)', async (seed) => {
  for (const method of ['debug', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  const [chapter] = await playStory(habits.casual, seed, 1);
  expect(chapter.stars).toBe(106);
  expect(chapter.days).toBeGreaterThan(1);
  expect(chapter.days).toBeLessThan(3);
});
