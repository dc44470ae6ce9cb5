import type { PerChapter } from '../../tables/chapterNumbers';

/** What a player would show to friends: twelve moments of each chapter, named as on its film strips. */
export const bestMoments: PerChapter<{ option: number; moments: readonly string[] }> = [
  { option: 1, moments: [] },
  { option: 1, moments: [] },
  { option: 1, moments: [] },
  { option: 1, moments: [] },
  { option: 1, moments: [] },
  { option: 1, moments: [] },
  { option: 1, moments: [] },
];
