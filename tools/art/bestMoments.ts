import type { PerChapter } from '../../tables/chapterNumbers';

/** What a player would show to friends: twelve moments of each chapter, named as on its film strips. */
export const bestMoments: PerChapter<{ option: number; moments: readonly string[] }> = [
  {
    option: 1,
    moments: [
      '1-before-1',
      '5-done',
      '12-done',
      '13-after-1',
      '26-after-1',
      '31-choose',
      '36-choose',
      '39-choose',
      '43-done',
      '50-done',
      'show-5',
      'show-8',
    ],
  },
  {
    option: 1,
    moments: [
      'entrance-4',
      '3-after-2',
      '5-done',
      '14-done',
      '20-before-6',
      '25-after-2',
      '34-choose',
      '42-choose',
      '43-done',
      '46-choose',
      '60-choose',
      'show-8',
    ],
  },
  { option: 1, moments: [] },
  { option: 1, moments: [] },
  { option: 1, moments: [] },
  { option: 1, moments: [] },
  { option: 1, moments: [] },
];
