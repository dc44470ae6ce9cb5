/** The last chapter on show. Until the next one is built, players who have finished it stay there. */
export const LAST_CHAPTER = 4;
