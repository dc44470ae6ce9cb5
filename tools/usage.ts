/** Words after a command that it knows. With any other it tells what it can do, and does nothing. */
export function knownWords(isKnown: (word: string) => boolean, usage: string): string[] {
  const words = process.argv.slice(2);
  const unknown = words.filter((word) => !isKnown(word));
  if (!unknown.length) return words;
  const isHelp = unknown.every((word) => word === '--help' || word === '-h');
  console.log(isHelp ? usage : `I don't know "${unknown.join(' ')}".\n${usage}`);
  process.exit(isHelp ? 0 : 1);
}
