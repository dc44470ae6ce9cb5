const told = new Set<string>();

/** Tells the developer about something that is missing, once, and lets the game go on. */
export function warnOnce(text: string) {
  if (told.has(text)) return;
  told.add(text);
  console.warn(text);
}
