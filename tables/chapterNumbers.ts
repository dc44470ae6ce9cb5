/** The story's chapters. Whatever has something for each of them takes its form from here, so that none is forgotten. */
export const CHAPTERS = [1, 2, 3, 4, 5, 6, 7] as const;
export type ChapterNumber = (typeof CHAPTERS)[number];

/** One thing for each chapter, in their order. */
export type PerChapter<Thing, Chapters extends readonly number[] = typeof CHAPTERS> = {
  [Place in keyof Chapters]: Thing;
};
