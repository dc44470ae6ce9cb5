/** The blocks of 74 x 74 units, drawn around 0,0. Each colour has its own sign, so nobody needs to tell the colours. */
import {
  at,
  box,
  clip,
  fill,
  heart,
  inner,
  lin,
  line,
  oval,
  poly,
  rad,
  shadow,
  soft,
  star,
  TONES,
  type Tone,
  WHITE,
} from '../kit';

const SIDE = 74;
const BODY = box(-SIDE / 2 + 1, -SIDE / 2 + 1, SIDE - 2, SIDE - 2, 17);
const FACE = box(-SIDE / 2 + 1, -SIDE / 2 + 1, SIDE - 2, SIDE - 9, 17);

/** Four petals: the mint block's sign. */
const CLOVER = [
  [-7, -7],
  [7, -7],
  [-7, 7],
  [7, 7],
]
  .map(([x, y]) => oval(x, y, 8.4))
  .join('');
const PLUS = 'M-6 -18H6V-6H18V6H6V18H-6V6H-18V-6H-6Z';
const DROP = 'M0 -19C6 -9 14 -3 14 6A14 14 0 0 1 -14 6C-14 -3 -6 -9 0 -19Z';
const GEM = poly(
  [
    [0, -18],
    [17, 0],
    [0, 18],
    [-17, 0],
  ],
  5,
);

/** Deeper than the interface's lavender, so that it stands apart from the sky also without its hue. */
const VIOLET: Tone = {
  hi: '#E9D9FF',
  light: '#BD95F7',
  base: '#955FE0',
  dark: '#8450CF',
  deep: '#6436AE',
  ink: '#43207F',
};

const COLOURS: { tone: Tone; sign: string }[] = [
  { tone: TONES.coral, sign: heart(0, 0, 16.5) },
  { tone: TONES.gold, sign: star(0, 1, 19) },
  { tone: TONES.mint, sign: CLOVER },
  { tone: TONES.sky, sign: DROP },
  { tone: VIOLET, sign: GEM },
];

/** A soft cushion of satin with a dark lower edge. */
function cushion(tone: Tone): string {
  return (
    fill(BODY, tone.deep) +
    clip(BODY, inner(BODY, 0, -3, 2, tone.ink, 0.55)) +
    fill(FACE, lin([tone.light, tone.base, tone.dark], [0.2, 0, 0.75, 1])) +
    clip(
      FACE,
      fill(oval(-10, -30, 46, 22), WHITE, 0.2) +
        inner(FACE, -2.5, -3, 2.6, tone.deep, 0.55) +
        inner(FACE, 2.2, 2.6, 1.5, tone.hi, 0.95),
    ) +
    line('M-26 -19Q-25 -27 -16 -28', WHITE, 4.4, 0.95) +
    fill(oval(-8, -28.4, 2.2), WHITE, 0.95)
  );
}

/** A sign of sugar that stands out a little. It tells the colour also at half the size. */
const raised = (sign: string, tone: Tone) =>
  at(
    0,
    -3,
    at(0.6, 2.6, fill(sign, tone.ink, 0.5)) +
      line(sign, tone.deep, 2.4, 0.65) +
      fill(sign, lin([WHITE, tone.hi], [0.2, 0, 0.8, 1])) +
      clip(sign, inner(sign, -1.5, -2, 1.6, tone.base, 0.75)),
  );

export function block(colour: number): string {
  const { tone, sign } = COLOURS[colour - 1];
  return cushion(tone) + raised(sign, tone);
}

/** A block that carries something: the thing lies in a cream dish, large enough to read at half the size. */
export function carrying(colour: number, thing: string): string {
  const { tone } = COLOURS[colour - 1];
  const dish = oval(0, -3, 29);
  return (
    cushion(tone) +
    at(0, 1.6, fill(dish, tone.hi)) +
    fill(dish, tone.deep) +
    fill(oval(0, -2, 27.2), rad([WHITE, '#FFF8EC', '#FFE6D6'], 0.42, 0.35, 0.7)) +
    at(0, -3, thing, 0.58)
  );
}

/** Caramel: no colour block and no empty cell looks like it. */
const CARAMEL: Tone = {
  hi: '#FFE6C7',
  light: '#EDB083',
  base: '#CC7F52',
  dark: '#B96C43',
  deep: '#8A4A2E',
  ink: '#5C2C1B',
};

/** The single block of the tool, with a plus. */
export const toolBlock = () => cushion(CARAMEL) + raised(PLUS, CARAMEL);

/** White, to tint: what any block casts on the ground. */
export const ground = () => soft(box(-34, -34, 68, 68, 16), WHITE, 1, 5);

/** Grey stone with a chipped edge: nothing soft about it. */
export function stone(): string {
  const tone: Tone = {
    hi: '#EDE8F4',
    light: '#C9C2D6',
    base: '#A49BB8',
    dark: '#8B81A3',
    deep: '#675C82',
    ink: '#473D61',
  };
  const outline = poly(
    [
      [-35, -22],
      [-22, -35],
      [14, -35],
      [24, -30],
      [35, -20],
      [35, 22],
      [26, 35],
      [-10, 36],
      [-30, 33],
      [-36, 12],
    ],
    5,
  );
  const top = poly(
    [
      [-22, -23],
      [-4, -26],
      [19, -22],
      [24, -4],
      [21, 15],
      [2, 19],
      [-20, 16],
      [-25, -4],
    ],
    4,
  );
  return (
    shadow(outline, 2, 1.5, 0.3) +
    fill(outline, lin([tone.light, tone.base, tone.deep], [0.2, 0, 0.8, 1])) +
    clip(
      outline,
      fill('M-37 -37L-22 -23L-25 -4L-20 16L-37 37Z', tone.light, 0.8) +
        fill('M-37 -37L-22 -23L-4 -26L19 -22L37 -37Z', tone.hi, 0.9) +
        fill('M-37 37L-20 16L2 19L21 15L37 37Z', tone.deep, 0.9),
    ) +
    fill(top, lin([tone.light, tone.base], [0, 0, 1, 1])) +
    line('M8 -23L2 -10L10 -1L5 9M2 -10L-8 -6', tone.ink, 3, 0.75) +
    line('M9.6 -22L4 -10L12 -1', tone.hi, 1.3, 0.8) +
    [
      [-14, -14, 2.6],
      [-13, 8, 3.2],
      [17, 6, 2],
    ]
      .map(([x, y, r]) => fill(oval(x, y, r, r * 0.8), tone.deep, 0.7))
      .join('')
  );
}
