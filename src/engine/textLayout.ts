import { textWidth, type Weight } from './fonts';

/** A stretch of text in one look. */
export interface TextRun {
  text: string;
  size: number;
  weight: Weight;
  colour?: number;
}

export interface TextLine {
  runs: TextRun[];
  width: number;
}

/** What must not be torn apart: a word, or one Chinese letter, with the punctuation that belongs to it. */
const PIECE =
  /[“‘（《「【(]*(?:[\u0021-\u2017\u201a\u201b\u201e-\u202f]+|[^\s])[，。！？、；：…—～”’）》」】)％]*|\s/gu;

/** Breaks a text into lines: at line breaks always, and where a line would be wider than allowed. */
export function layOut(runs: readonly TextRun[], maxWidth = Number.POSITIVE_INFINITY): TextLine[] {
  const lines: TextLine[] = [{ runs: [], width: 0 }];
  for (const run of runs) {
    run.text.split('\n').forEach((paragraph, i) => {
      if (i > 0) lines.push({ runs: [], width: 0 });
      for (const piece of paragraph.match(PIECE) ?? []) addPiece(lines, run, piece, maxWidth);
    });
  }
  return lines;
}

function addPiece(lines: TextLine[], run: TextRun, piece: string, maxWidth: number) {
  const width = textWidth(piece, run.size, run.weight);
  let line = lines[lines.length - 1];
  if (line.width > 0 && line.width + width > maxWidth) {
    // The space at which a line breaks is not shown.
    if (piece.trim() === '') return;
    line = { runs: [], width: 0 };
    lines.push(line);
  }
  const letters = [...piece];
  if (width > maxWidth && letters.length > 1) {
    for (const letter of letters) addPiece(lines, run, letter, maxWidth);
    return;
  }
  const last = line.runs.at(-1);
  if (last && last.colour === run.colour && last.size === run.size && last.weight === run.weight) last.text += piece;
  else line.runs.push({ ...run, text: piece });
  line.width += width;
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
