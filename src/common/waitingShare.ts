/** Seconds after which a bar is half full. */
const HALF = 2;

/** How full a bar is that nobody can time: it goes on for as long as the wait lasts and never reaches its end. */
export const waitingShare = (seconds: number) => seconds / (seconds + HALF);
