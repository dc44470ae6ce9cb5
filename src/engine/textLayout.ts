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

/** So many lines look like one picture, and become equally long. More are read like a book, and are filled. */
const BALANCED = 4;

/**
 * Breaks a text into lines: at line breaks always, and where a line would be wider than allowed. The lines of a short
 * paragraph are about equally long and break between words; no long one ends with a single letter on a line of its own.
 * Where there is room below, a paragraph takes a line more rather than tear a word.
 */
export function layOut(
  runs: readonly TextRun[],
  maxWidth = Number.POSITIVE_INFINITY,
  hasRoomBelow = false,
): TextLine[] {
  const paragraphs: Piece[][][] = [[[]]];
  for (const run of runs) {
    run.text.split('\n').forEach((paragraph, i) => {
      if (i > 0) paragraphs.push([[]]);
      for (const piece of paragraph.match(PIECE) ?? []) addPiece(paragraphs.at(-1)!, run, piece, maxWidth);
    });
  }
  return paragraphs
    .flatMap((lines) => balance(lines, maxWidth, hasRoomBelow) ?? joinLastLetter(lines, maxWidth))
    .map(toLine);
}

let words: Intl.Segmenter | undefined;

/** What breaks cost beside uneven lines: inside a word, between words, and at a pause. After a sentence they are free. */
const IN_WORD = 3;
const AT_WORD = 0.16;
const AT_PAUSE = 0.04;
/** Particles and endings: they lean on the word before them, also where the browser takes them for one of their own. */
const LEANING = /^[的了着过吧吗呢啊呀们得地间师室]/;
const PAUSE = /[，、；：…—,;:]\P{L}*$/u;
const SENTENCE = /[。！？.!?]\P{L}*$/u;

/** The same number of lines, broken where it looks best; nothing if there is nothing to choose. */
function balance(lines: readonly Piece[][], maxWidth: number, hasRoomBelow: boolean): Piece[][] | undefined {
  if (lines.length < 2 || lines.length > BALANCED) return undefined;
  const pieces = lines.flat();
  const isWordsStart = startsOfWords(pieces);
  const best = bestWay(pieces, isWordsStart, lines.length, maxWidth);
  if (!hasRoomBelow || !best || best.cost < IN_WORD) return best?.lines;
  const longer = bestWay(pieces, isWordsStart, lines.length + 1, maxWidth);
  return longer && longer.cost < IN_WORD ? longer.lines : best.lines;
}

function bestWay(pieces: readonly Piece[], isWordsStart: readonly boolean[], count: number, maxWidth: number) {
  const ideal = widthOf(pieces) / count;
  const costOf = (line: readonly Piece[], end: number) => {
    const uneven = ((widthOf(line) - ideal) / ideal) ** 2;
    if (end === pieces.length) return uneven;
    const { text } = line.at(-1)!;
    if (SENTENCE.test(text)) return uneven;
    return uneven + (PAUSE.test(text) ? AT_PAUSE : isWordsStart[end] ? AT_WORD : IN_WORD);
  };
  /** By the piece before which they end: the best ways to fill the lines so far. */
  let ways = new Map([[0, { cost: 0, lines: [] as Piece[][] }]]);
  for (let line = 0; line < count; line++) {
    const longer: typeof ways = new Map();
    for (const [start, way] of ways) {
      for (let end = start + 1; end <= pieces.length; end++) {
        const line = trimmed(pieces.slice(start, end), start > 0, end < pieces.length);
        if (widthOf(line) > maxWidth) break;
        if (!line.length) continue;
        const cost = way.cost + costOf(line, end);
        if (cost < (longer.get(end)?.cost ?? Number.POSITIVE_INFINITY))
          longer.set(end, { cost, lines: [...way.lines, line] });
      }
    }
    ways = longer;
  }
  return ways.get(pieces.length);
}

/** For each piece whether a word begins there. */
function startsOfWords(pieces: readonly Piece[]): boolean[] {
  if (!('Segmenter' in Intl)) return pieces.map(() => true);
  // Its dictionary takes a slow phone a while; the first texts have one line.
  words ??= new Intl.Segmenter('zh', { granularity: 'word' });
  const starts = new Set([...words.segment(pieces.map(({ text }) => text).join(''))].map(({ index }) => index));
  let place = 0;
  return pieces.map(({ text }) => {
    const isStart = starts.has(place) && !LEANING.test(text);
    place += text.length;
    return isStart;
  });
}

/** The space at which a line breaks is not shown. */
function trimmed(line: Piece[], atStart: boolean, atEnd: boolean) {
  const isSpace = (piece?: Piece) => piece?.text.trim() === '';
  while (atStart && isSpace(line[0])) line.shift();
  while (atEnd && isSpace(line.at(-1))) line.pop();
  return line;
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
  if (last?.length !== 1 || before.length < 3 || !isLetter(last[0]) || !isLetter(before.at(-1)!)) return lines;
  if (before.at(-1)!.width + last[0].width <= maxWidth) last.unshift(before.pop()!);
  return lines;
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
