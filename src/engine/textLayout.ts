import { textWidth, type Weight } from './fonts';

/** A stretch of text in one look. */
export interface TextRun {
  text: string;
  size: number;
  weight: Weight;
  colour?: number;
  /** What a finger on it does. */
  onPress?: () => void;
}

export interface TextLine {
  runs: TextRun[];
  width: number;
}

/** What must not be torn apart: a word, or one Chinese letter, with the punctuation that belongs to it. */
const PIECE =
  /[“‘（《「【(]*(?:[\u0021-\u2017\u201a\u201b\u201e-\u202f]+|[^\s])[，。！？、；：…—～”’）》」】)％]*|\s/gu;

/** A piece of a line that is still being laid out. */
interface Piece extends TextRun {
  width: number;
}

/**
 * Breaks a text into lines: at line breaks always, and where a line would be wider than allowed. No paragraph ends with
 * a single letter on a line of its own.
 */
export function layOut(runs: readonly TextRun[], maxWidth = Number.POSITIVE_INFINITY): TextLine[] {
  const paragraphs: Piece[][][] = [[[]]];
  for (const run of runs) {
    run.text.split('\n').forEach((paragraph, i) => {
      if (i > 0) paragraphs.push([[]]);
      for (const piece of paragraph.match(PIECE) ?? []) addPiece(paragraphs.at(-1)!, run, piece, maxWidth);
    });
  }
  for (const lines of paragraphs) joinLastLetter(lines, maxWidth);
  return paragraphs.flat().map(toLine);
}

function addPiece(lines: Piece[][], run: TextRun, text: string, maxWidth: number) {
  const width = textWidth(text, run.size, run.weight);
  const taken = widthOf(lines.at(-1)!);
  if (taken > 0 && taken + width > maxWidth) {
    // The space at which a line breaks is not shown.
    if (text.trim() === '') return;
    lines.push([]);
  }
  const letters = [...text];
  if (width > maxWidth && letters.length > 1) for (const letter of letters) addPiece(lines, run, letter, maxWidth);
  else lines.at(-1)!.push({ ...run, text, width });
}

/** The letter before it comes down too, if it leaves company behind. */
function joinLastLetter(lines: Piece[][], maxWidth: number) {
  const [before, last] = lines.slice(-2);
  if (last?.length !== 1 || before.length < 3 || !isLetter(last[0]) || !isLetter(before.at(-1)!)) return;
  if (before.at(-1)!.width + last[0].width <= maxWidth) last.unshift(before.pop()!);
}

/** A Chinese letter, perhaps with punctuation; words of other scripts may stand alone. */
const isLetter = ({ text }: Piece) => /^\P{L}*\p{Script=Han}\P{L}*$/u.test(text);

const widthOf = (pieces: readonly Piece[]) => pieces.reduce((sum, { width }) => sum + width, 0);

const LOOK = ['colour', 'size', 'weight', 'onPress'] as const;

/** Neighbours of one look become one run. */
function toLine(pieces: readonly Piece[]): TextLine {
  const runs: TextRun[] = [];
  for (const { width: _, ...piece } of pieces) {
    const last = runs.at(-1);
    if (last && LOOK.every((part) => last[part] === piece[part])) last.text += piece.text;
    else runs.push(piece);
  }
  return { runs, width: widthOf(pieces) };
}

/** The beginning of a text that is already laid out: so many letters, each where it stands in the whole. */
export function firstLetters(lines: readonly TextLine[], count: number): TextLine[] {
  let left = count;
  return lines.map(({ runs, width }) => ({
    width,
    runs: runs.flatMap((run) => {
      const letters = [...run.text].slice(0, left);
      left -= letters.length;
      return letters.length ? { ...run, text: letters.join('') } : [];
    }),
  }));
}

export const widest = (lines: readonly TextLine[]) => Math.max(0, ...lines.map((line) => line.width));

/** The share by which a text must shrink to stand in a box, at most 1. */
export function shrinkToFit(runs: readonly TextRun[], lineHeight: number, width: number, height: number) {
  // A twentieth less each time: smaller letters also break into fewer lines.
  for (let scale = 1; scale > 0.3; scale *= 0.95) {
    const lines = layOut(scaled(runs, scale), width);
    if (lines.length * lineHeight * scale <= height && widest(lines) <= width) return scale;
  }
  return 0.3;
}

export const scaled = (runs: readonly TextRun[], scale: number) =>
  runs.map((run) => ({ ...run, size: run.size * scale }));
