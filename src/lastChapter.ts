/** The last chapter on show. Players who have finished it stay there. */
export const LAST_CHAPTER = 7;
