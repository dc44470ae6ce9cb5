const semitones: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

/** Semitone of a note name without octave: "c" is 0, "f#" 6, "bb" 10. */
export function pitchClass(name: string): number {
  const accidental = name[1] === '#' ? 1 : name[1] === 'b' ? -1 : 0;
  return (semitones[name[0].toLowerCase()] + accidental + 12) % 12;
}

/** Key number of a note such as "a4" (69), "f#5" or "bb3". */
export function keyOf(note: string): number {
  const match = /^([a-g])([#b]?)(\d)$/.exec(note);
  if (!match) throw new Error('not a note: ' + note);
  const accidental = match[2] === '#' ? 1 : match[2] === 'b' ? -1 : 0;
  return 12 * (Number(match[3]) + 1) + semitones[match[1]] + accidental;
}

/** Frequency in hertz of a key number. */
export function keyToHz(key: number): number {
  return 440 * 2 ** ((key - 69) / 12);
}

/** Frequency in hertz of a note name; a number is taken as hertz already. */
export function hertz(pitch: string | number): number {
  return typeof pitch === 'number' ? pitch : keyToHz(keyOf(pitch));
}
