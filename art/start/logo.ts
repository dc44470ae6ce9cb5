import {
  at,
  bow,
  chip,
  fill,
  glow,
  heart,
  lin,
  line,
  oval,
  soft,
  star,
  TONES,
  type ToneName,
  text,
  WHITE,
} from '../kit';

interface Letter {
  sign: string;
  x: number;
  y: number;
  size: number;
  turn: number;
  tone: ToneName;
  /** Signs of many strokes take the lighter cut, so that all look equally heavy. */
  weight?: 700;
}

/** 心愿焕新屋: a house where wishes are renewed. */
const LETTERS: Letter[] = [
  { sign: '心', x: -92, y: -84, size: 118, turn: -7, tone: 'coral' },
  { sign: '愿', x: 36, y: -92, size: 118, turn: 5, tone: 'gold', weight: 700 },
  { sign: '焕', x: -176, y: 58, size: 158, turn: -5, tone: 'mint' },
  { sign: '新', x: -4, y: 50, size: 166, turn: 2, tone: 'coral' },
  { sign: '屋', x: 172, y: 58, size: 158, turn: 6, tone: 'lavender', weight: 700 },
];

const each = (draw: (letter: Letter) => string) =>
  LETTERS.map((letter) => at(letter.x, letter.y, draw(letter), 1, letter.turn)).join('');
/** One layer of a letter: a thick round stroke makes the font's letters soft and plump. */
const layer = ({ sign, size }: Letter, colour: string, width: number, dy = 0) =>
  text(0, dy, sign, { size, weight: 900, colour, outline: colour, outlineWidth: width });

/** The roof over the first line, with a heart for a window. */
export function roof(): string {
  const d = 'M-196 -112L-36 -206Q-28 -211 -20 -206L140 -112';
  return (
    line(d, WHITE, 44) +
    line(d, TONES.coral.deep, 28) +
    at(0, -3, line(d, TONES.coral.base, 22)) +
    at(-2, -8, line(d, TONES.coral.hi, 5, 0.9, 'stroke-dasharray="12 13"'))
  );
}

const face = (letter: Letter) => {
  const t = TONES[letter.tone];
  const plain = (colour: string, dy = 0) =>
    text(0, dy, letter.sign, { size: letter.size, weight: letter.weight ?? 900, colour });
  return plain(t.ink, 6) + plain(t.deep, 3.5) + plain(lin([t.light, t.base, t.dark]));
};

export const logo = () =>
  soft(oval(0, 30, 300, 130), '#8A2F6A', 0.28, 24) +
  each((letter) => layer(letter, '#8F3A78', 46, 12)) +
  roof() +
  each((letter) => layer(letter, WHITE, 42)) +
  each(face) +
  at(132, -128, bow(0, 0, 1.25, TONES.lavender.base), 1, 14) +
  at(-28, -206, chip(heart(0, 0, 24), TONES.gold.base)) +
  at(-222, -62, chip(heart(0, 0, 20), TONES.coral.base), 1, -16) +
  [
    [226, -66, 24],
    [-268, 36, 15],
    [262, 150, 18],
  ]
    .map(([x, y, r]) => glow(x, y, r * 1.4, WHITE, 0.8) + fill(star(x, y, r, 4, 0.28, 0.1), WHITE))
    .join('');
