/** Gifts, medals and the other things of great moments. Drawn around 0,0. */
import {
  at,
  box,
  chip,
  clay,
  clip,
  dots,
  fill,
  glint,
  glow,
  heart,
  lin,
  line,
  mirror,
  oval,
  pair,
  poly,
  shadow,
  soft,
  star,
  TONES,
  type Tone,
  type ToneName,
  WHITE,
} from '../kit';
import { glyph } from './glyphs';
import { HEART, solid } from './icons';

interface GiftLook {
  tone: ToneName;
  ribbon: ToneName;
}
export const GIFTS: Record<'small' | 'grand', GiftLook> = {
  small: { tone: 'coral', ribbon: 'gold' },
  grand: { tone: 'lavender', ribbon: 'coral' },
};

const BODY = box(-120, -14, 240, 150, 22);

function giftBody({ tone, ribbon }: GiftLook): string {
  return (
    soft(oval(0, 136, 130, 15), '#3A1848', 0.4, 8) +
    clay(BODY, TONES[tone], { depth: 11, inside: dots(BODY, WHITE, 52, 6.5, 0.45) }) +
    clay('M-26 -13H26V135H-26Z', TONES[ribbon], { depth: 6 }) +
    line('M-20 -8V130M20 -8V130', WHITE, 2.5, 0.6, 'stroke-dasharray="8 8"')
  );
}

/** The kit's bow in the interface's own tones, whose shades stay clean at this size. */
function bigBow(x: number, y: number, scale: number, tone: Tone): string {
  const loop = 'M2 -4C10 -18 30 -20 30 -1C30 17 12 13 2 5Z';
  const tail = 'M-2 2Q12 8 19 29L10 26L5 33Q2 14 -4 6Z';
  const side = (draw: string) => draw + mirror(draw);
  const crease = line('M5 -1Q14 -4 20 -2M5 2Q12 4 16 7', tone.deep, 2.2, 0.7);
  return at(
    x,
    y,
    side(clay(tail, tone, { depth: 3, paint: tone.dark })) +
      side(clay(loop, tone, { depth: 4, inside: crease })) +
      clay(box(-7.5, -8, 15, 16, 6), tone, { depth: 3 }),
    scale,
  );
}

function giftLid({ tone, ribbon }: GiftLook): string {
  return (
    clay(box(-138, -64, 276, 58, 19), TONES[tone], { depth: 8 }) +
    clay('M-28 -63H28V-7H-28Z', TONES[ribbon], { depth: 4 }) +
    bigBow(0, -74, 2.7, TONES[ribbon]) +
    line('M-122 -48H-60', WHITE, 6, 0.75)
  );
}

export const giftClosed = (look: GiftLook) =>
  giftBody(look) + soft(box(-122, -8, 244, 16, 6), TONES[look.tone].ink, 0.35, 4) + giftLid(look);

export function giftOpen(look: GiftLook): string {
  const t = TONES[look.tone];
  return (
    at(170, 62, giftLid(look), 0.78, 64) +
    fill('M-120 0L-102 -36H102L120 0Z', lin([t.deep, '#FFC98A'])) +
    glow(0, -14, 118, '#FFF3B0', 1, 44) +
    giftBody(look) +
    clay(box(-127, -17, 254, 32, 13), TONES[look.tone], { depth: 5 }) +
    clay('M-28 -16H28V14H-28Z', TONES[look.ribbon], { depth: 3 })
  );
}

const DIGITS = [
  'M-7 -10L2 -17V17',
  'M-10 -8C-10 -20 11 -20 11 -7C11 3 -9 8 -10 17H12',
  'M-10 -14C-4 -20 11 -19 10 -8C9 -1 1 -1 -1 -1C4 -1 12 1 11 9C10 20 -7 19 -11 12',
];
const SILVER = { hi: '#FFFFFF', light: '#F1ECFA', base: '#CFC6E3', dark: '#BDB1D8', deep: '#9383BC', ink: '#63538C' };
const BRONZE = { hi: '#FFE3C9', light: '#F5B88A', base: '#DE8F5E', dark: '#CC7C4E', deep: '#A4573A', ink: '#6E3326' };

export function medal(place: 1 | 2 | 3): string {
  const tone = [TONES.gold, SILVER, BRONZE][place - 1];
  const ribbon: ToneName = (['coral', 'lavender', 'mint'] as const)[place - 1];
  const disc = oval(0, 12, 35);
  return (
    pair((s) =>
      solid(
        poly(
          [
            [s * 4, -10],
            [s * 16, -48],
            [s * 38, -42],
            [s * 24, 2],
          ],
          3,
        ),
        ribbon,
        3,
      ),
    ) +
    line(disc, tone.deep, 7) +
    clay(disc, tone, { depth: 6 }) +
    line(oval(0, 12, 26), tone.deep, 2.5, 0.7) +
    at(0, 14, line(DIGITS[place - 1], tone.ink, 11)) +
    at(0, 12, line(DIGITS[place - 1], WHITE, 8)) +
    glint(-20, -8, 0.7)
  );
}

export function crown(): string {
  const d =
    'M-42 -20Q-46 -29 -36 -26L-18 -10L-5 -36Q0 -43 5 -36L18 -10L36 -26Q46 -29 42 -20L35 26Q34 32 28 32H-28Q-34 32 -35 26Z';
  return (
    solid(d, 'gold', 6) +
    line('M-29 20H29', TONES.gold.deep, 5, 0.6) +
    pair((s) => chip(oval(s * 40, -25, 7), TONES.coral.base) + chip(oval(s * 18, 6, 5), TONES.mint.base)) +
    chip(oval(0, -39, 8), TONES.coral.base) +
    fill(heart(0, 5, 9), lin([TONES.coral.light, TONES.coral.deep]))
  );
}

export function trophy(): string {
  return (
    pair(
      (s) =>
        line(`M${s * 24} -30C${s * 52} -36 ${s * 48} 2 ${s * 18} 2`, TONES.gold.deep, 12) +
        line(`M${s * 24} -30C${s * 52} -36 ${s * 48} 2 ${s * 18} 2`, TONES.gold.light, 5),
    ) +
    solid(box(-7, 6, 14, 26, 4), 'gold', 3) +
    solid('M-29 -43H29V-14Q27 14 0 14Q-27 14 -29 -14Z', 'gold', 6) +
    solid(box(-24, 28, 48, 16, 6), 'coral', 3) +
    at(0, -16, fill(HEART, lin(['#FFFFFF', '#FFE1B0'])), 0.32) +
    glint(-18, -32, 0.7)
  );
}

/** Soft beams of light that turn behind a reward; white, so that the game can tint them. */
export function beams(r: number, count = 14): string {
  const beam = (i: number) => {
    const [angle, half] = [(i / count) * 2 * Math.PI, i % 2 ? 0.11 : 0.17];
    const end = (a: number) => `${(Math.cos(a) * r).toFixed(1)} ${(Math.sin(a) * r).toFixed(1)}`;
    return `M0 0L${end(angle - half)}L${end(angle + half)}Z`;
  };
  const all = Array.from({ length: count }, (_, i) => beam(i)).join('');
  return clip(all, glow(0, 0, r, WHITE, 0.85));
}

/** The mark of a finished chapter. */
export function doneStamp(): string {
  const t = TONES.coral;
  return at(
    0,
    0,
    line(oval(0, 0, 44), t.deep, 5) +
      line(oval(0, 0, 35), t.deep, 2.5, 0.8, 'stroke-dasharray="5 6"') +
      at(0, 1, line(HEART, t.deep, 7), 0.5) +
      at(0, 0, glyph.check(t.deep), 0.85),
    1,
    -14,
  );
}

export function lock(): string {
  return (
    line('M-18 -8V-20Q-18 -40 0 -40Q18 -40 18 -20V-8', '#7C5AA8', 16) +
    line('M-18 -8V-20Q-18 -40 0 -40Q18 -40 18 -20V-8', '#E6DAF8', 8) +
    solid(box(-33, -10, 66, 52, 15), 'gold', 6) +
    at(0, 15, fill(HEART, TONES.gold.ink), 0.32) +
    glint(-18, 2, 0.6)
  );
}

/** A printed photo's white frame. */
export function photoFrame(w: number, h: number): string {
  const d = box(-w / 2, -h / 2, w, h, 12);
  return (
    shadow(d, 5, 5, 0.25) +
    fill(d, lin([WHITE, '#FFF6EE'])) +
    line(box(-w / 2 + 14, -h / 2 + 14, w - 28, h - 28, 8), '#F0D2C6', 3)
  );
}

/** A strip of paper tape that holds a photo. */
export const tape = (tone: ToneName) => {
  const d = 'M-44 -13L44 -13L41 -6L44 0L41 7L44 13L-44 13L-41 7L-44 0L-41 -6Z';
  return at(
    0,
    0,
    shadow(d, 2, 2, 0.2) + fill(d, TONES[tone].light, 0.92) + clip(d, dots(d, WHITE, 16, 2.4, 0.7)),
    1,
    -8,
  );
};

export const bigStar = (lit: boolean) => {
  const d = star(0, 4, 50);
  return lit ? solid(d, 'gold', 7) + glint(-13, -17, 0.9) : line(d, '#CDB3C9', 7) + clay(d, '#EBDDE8', { depth: 6 });
};
