/** The chapter that the page's address asks for. */
export const chapter = Number(new URLSearchParams(location.search).get('chapter') ?? 1);

/** What is stored of a player who has finished so many of its tasks. */
export const reached = (tasks: number) => ({
  data_showOpen: '1',
  StoryID: `${chapter}`,
  [`FinishStoryTask${chapter}`]: JSON.stringify(Array.from({ length: tasks }, (_, i) => i + 1)),
});
