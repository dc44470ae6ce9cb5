/** The tiles of the daily challenge: 90 wide, 100 high with the edge on which they stand. Drawn around 0,0. */

import { butterfly, heel, lipstick, perfume, strawberry } from '../gridGame/things';
import {
  at,
  bow,
  box,
  chip,
  clip,
  emoji,
  fill,
  glow,
  inner,
  lin,
  line,
  oval,
  pair,
  rad,
  shadow,
  TONES,
  WHITE,
} from '../kit';
import { glyph } from '../ui/glyphs';

const FOOT = 10;
const BODY = box(-44, -49, 88, 98, 19);
const FACE = box(-44, -49, 88, 98 - FOOT, 19);

/** An ivory tile with a lid of rose. It is whole without a picture, so that the game can turn and shade it. */
export const tile = () =>
  shadow(BODY, 3, 2.5, 0.4, '#5A2358') +
  fill(BODY, lin(['#F58FB0', '#D95F8E'])) +
  clip(BODY, inner(BODY, 0, -3, 1.6, '#9C2F66', 0.6)) +
  fill(FACE, '#F6D9C8') +
  fill(box(-44, -49, 88, 85, 19), lin([WHITE, '#FFF7EA', '#FFEBD6'], [0.2, 0, 0.7, 1])) +
  clip(FACE, inner(box(-44, -49, 88, 85, 19), 2, 2.5, 1.4, WHITE, 1)) +
  line(box(-37, -42, 74, 71, 13), '#F7CFC4', 2, 0.8) +
  line('M-34 -30Q-33 -39 -24 -40', WHITE, 4, 0.95);

const daisy = () => {
  const petals = Array.from({ length: 10 }, (_, i) => at(0, 0, chip(oval(0, -29, 10, 18), WHITE, 2.4), 1, i * 36)).join(
    '',
  );
  return (
    petals +
    fill(oval(0, 0, 17), '#E58A1F') +
    fill(oval(-0.5, -1, 15.5), rad(['#FFE883', '#FFC02F'], 0.4, 0.35, 0.7)) +
    fill(oval(-5, -6, 4, 3), WHITE, 0.8)
  );
};
const gift = () =>
  at(
    0,
    8,
    fill(box(-36, -16, 72, 54, 8), lin(['#57CFC0', '#22A89B'], [0.2, 0, 0.8, 1])) +
      fill(box(-41, -24, 82, 20, 7), lin(['#8AE8DC', '#36C4B4'])) +
      fill('M-8 -24H8V38H-8Z', lin(['#FFDC66', '#F5A623'])) +
      line('M-34 -18H-16', WHITE, 4, 0.8) +
      bow(0, -29, 0.86, '#FFC02F'),
  );

/** The pictures by number; there is no fifth one. No two share both their outline and their lightness. */
export const faces: Record<number, () => string> = {
  1: () => emoji('teddy-bear', 92),
  2: () => emoji('watermelon', 94),
  3: lipstick,
  4: gift,
  6: heel,
  7: () => emoji('crown', 96),
  8: () => emoji('four-leaf-clover', 96),
  9: butterfly,
  10: () => at(0, 2, strawberry(0, 0, 1.75)),
  11: daisy,
  12: () => emoji('umbrella', 96),
  13: () => emoji('cupcake', 96),
  14: () => at(0, 3, perfume(2, true), 0.92),
  15: () => emoji('cat-face', 92),
};

/** The tray of seven places of 90. */
export function tray(): string {
  const [w, h, t] = [664, 138, TONES.coral];
  const [x, y] = [-w / 2, -h / 2];
  const well = box(-321, -54, 642, 108, 25);
  return (
    shadow(box(x + 4, y + 4, w - 8, h - 4, 38), 7, 6, 0.35) +
    fill(box(x, y, w, h, 38), t.ink) +
    fill(box(x, y, w, h - 8, 38), lin([t.light, t.base])) +
    line(box(x + 3, y + 3, w - 6, h - 14, 35), lin([WHITE, [t.hi, 0.35]]), 4) +
    fill(well, lin(['#8E3F78', '#B45C92'])) +
    clip(well, inner(well, 0, 6, 5, '#4F1D52', 0.65)) +
    Array.from({ length: 7 }, (_, i) => {
      const place = box(-312 + i * 90, -45, 84, 90, 18);
      return fill(place, WHITE, 0.13) + line(place, WHITE, 2, 0.22);
    }).join('')
  );
}

/** A tile on a button: in colour, as the button is white. */
const lemonTile =
  shadow(BODY, 3, 2.5, 0.4, '#5A2358') +
  fill(BODY, '#C8501F') +
  fill(box(-38, -43, 76, 74, 14), lin(['#FFE27A', '#FFB52E'])) +
  line('M-26 -24Q-25 -31 -16 -32', WHITE, 7, 0.95);
const small = (x: number, y: number, turn = 0, scale = 0.42) => at(x, y, lemonTile, scale, turn);
const arrow = (d: string, tip: string) =>
  line(d, WHITE, 15) + line(tip, WHITE, 15) + line(d, TONES.mint.deep, 8) + line(tip, TONES.mint.deep, 8);
/** Three tiles leave the tray; the last tile goes back; the tiles change their pictures. */
export const signs = {
  out: () =>
    small(-25, 18, -10) + small(25, 18, 10) + small(0, 14, 0, 0.48) + arrow('M0 -2V-36', 'M-13 -25L0 -38L13 -25'),
  withdraw: () => small(14, 10, 8, 0.66) + arrow('M22 -20Q-6 -44 -32 -12', 'M-34 -30L-33 -11L-14 -13'),
  refresh: () =>
    small(0, 0, 0, 0.5) +
    arrow('M-36 -8A37 37 0 0 1 26 -27', 'M26 -43V-26H9') +
    arrow('M36 8A37 37 0 0 1 -26 27', 'M-26 43V26H-9'),
};

export function toolButton(): string {
  const t = TONES.lavender;
  const d = box(-74, -58, 148, 116, 36);
  return (
    shadow(d, 6, 5, 0.35) +
    fill(d, t.ink) +
    fill(box(-74, -58, 148, 107, 36), lin([t.light, t.base])) +
    line(box(-71, -55, 142, 101, 33), lin([WHITE, [t.hi, 0.2]]), 4) +
    fill(box(-60, -45, 120, 80, 24), lin(['#FFFFFF', '#F1E6FF'])) +
    pair((s) => fill(oval(s * 64, 42, 2.4), WHITE, 0.6))
  );
}
/** The mark of the second use. */
export const videoMark = () =>
  fill(oval(0, 0, 20), WHITE) +
  fill(oval(0, 0, 17), lin([TONES.coral.light, TONES.coral.deep])) +
  at(1, 0, glyph.play(WHITE), 0.55);

const GRASS = 140;

/** A lawn, for the widest and the highest screen. */
export const lawn = () =>
  fill('M-510 -910H510V910H-510Z', lin(['#8FE3C4', '#63CFA6', '#4FBF9A'])) +
  Array.from({ length: GRASS }, (_, i) => {
    const [x, y] = [((i * 137) % 1000) - 500, ((i * 271) % 1800) - 900];
    return line(`M${x} ${y}l-4 -13M${x} ${y}l5 -12`, '#3FA983', 4, 0.35);
  }).join('');

const CLOTH = { width: 704, height: 980 };

/** The cloth on which the tiles lie. */
export function cloth(): string {
  const { width, height } = CLOTH;
  const [x, y] = [-width / 2, -height / 2];
  const whole = box(x, y, width, height, 70);
  const lace = Array.from({ length: 15 }, (_, i) => -336 + i * 48);
  const stripes = (count: number, draw: (at: number) => string) =>
    Array.from({ length: count }, (_, i) => fill(draw(i * 96), '#FFB9CE', 0.28)).join('');
  return (
    shadow(whole, 14, 12, 0.4, '#12604F') +
    lace.map((at) => fill(oval(at, y, 25) + oval(at, -y, 25), '#FFF8F0')).join('') +
    fill(whole, lin(['#FFF4F1', '#FFE3EA'])) +
    clip(
      whole,
      stripes(8, (at) => `M${x + at} ${y}h48v${height}h-48Z`) +
        stripes(11, (at) => `M${x} ${y + at}h${width}v48h-${width}Z`),
    ) +
    line(box(x + 16, y + 16, width - 32, height - 32, 56), WHITE, 5, 0.95, 'stroke-dasharray="2 13"') +
    glow(-60, -120, 330, WHITE, 0.7)
  );
}

/** Lights up around the tray when it is nearly full. */
export const alarm = () =>
  fill(box(-321, -54, 642, 108, 25), '#FF2448', 0.5) +
  line(box(-336, -73, 672, 142, 42), '#FF3B5C', 26, 0.22) +
  line(box(-334, -71, 668, 138, 40), '#FF2448', 15, 0.75) +
  line(box(-332, -69, 664, 134, 38), '#FFF1A8', 6);
