/** What a won level and the apple missions show. Awards are drawn in 200 x 200 units around 0,0. */
import { sparkle } from '../items/parts';
import {
  at,
  box,
  clay,
  clip,
  fill,
  inner,
  lin,
  line,
  oval,
  radAt,
  shadow,
  soft,
  TONES,
  type ToneName,
  tile,
  WHITE,
} from '../kit';
import { currency, solid, unlimited } from '../ui/icons';
import { bowBomb, hammer } from './items';
import { apple } from './things';

const ground = (width: number, y = 80) => soft(oval(0, y, width, 9), '#5B2B6E', 0.35, 6);
const gleams = (...places: [x: number, y: number, r: number][]) =>
  places.map(([x, y, r]) => sparkle(x, y, r, '#FFE27A')).join('');

export const awards = {
  big_infinite: () => ground(60) + at(0, -4, currency.heart(), 1.75) + at(34, 50, unlimited(), 1.05),
  big_diamand: () =>
    ground(70) +
    at(-46, 28, currency.diamond(), 0.95, -14) +
    at(48, 32, currency.diamond(), 0.85, 12) +
    at(2, -8, currency.diamond(), 1.4) +
    gleams([-62, -50, 16], [66, -30, 12]),
  big_gold: () =>
    ground(70) +
    at(-44, 34, currency.gold(), 0.95) +
    at(46, 36, currency.gold(), 0.9) +
    at(0, -8, currency.gold(), 1.4) +
    gleams([-62, -46, 14], [64, -36, 16]),
  big_bomb: () => ground(56) + at(0, 0, bowBomb(), 1.65),
  big_hammer: () => ground(56) + at(0, 0, hammer(), 1.65) + gleams([62, 22, 14], [-66, -2, 10]),
};

export const bigApple = () => ground(58, 84) + at(0, 0, apple(), 1.8);

/** The basket in which a mission's apples are collected. */
export function basket(): string {
  const body = 'M-56 -8H56L44 44Q42 52 32 52H-32Q-42 52 -44 44Z';
  const cane = tile(
    body,
    22,
    18,
    fill(box(1, 1, 20, 7, 3), '#F7C88A') +
      fill(box(-10, 10, 20, 7, 3), '#F7C88A') +
      fill(box(12, 10, 20, 7, 3), '#F7C88A'),
  );
  return (
    line('M-42 -8C-40 -74 40 -74 42 -8', '#8E4F2F', 13) +
    line('M-42 -8C-40 -74 40 -74 42 -8', '#E2A05F', 7) +
    at(-24, -14, apple(), 0.5, -12) +
    at(25, -13, apple(), 0.5, 10) +
    at(0, -18, apple(), 0.56) +
    shadow(body, 4, 3, 0.3) +
    line(body, '#8E4F2F', 6) +
    clay(body, '#D98E4E', { depth: 6, inside: cane }) +
    solid(box(-61, -15, 122, 17, 8), 'coral', 3) +
    line('M-50 -7H50', WHITE, 2.5, 0.8, 'stroke-dasharray="7 8"')
  );
}

/** Half a wheel over its hub at 0,0. Angles count clockwise from the top; the pointer reaches 75 to each side. */
const RADIUS = 232;
const HUB = 62;
const place = (angle: number, radius: number) => {
  const turn = (angle * Math.PI) / 180;
  return `${(Math.sin(turn) * radius).toFixed(1)} ${(-Math.cos(turn) * radius).toFixed(1)}`;
};
const sector = (from: number, to: number, outside: number, inside: number) =>
  `M${place(from, outside)}A${outside} ${outside} 0 0 1 ${place(to, outside)}L${place(to, inside)}A${inside} ${inside} 0 0 0 ${place(from, inside)}Z`;

const FIELDS: [from: number, to: number, tone: ToneName][] = [
  [-79, -45, 'sky'],
  [-45, 0, 'mint'],
  [0, 45, 'coral'],
  [45, 79, 'sky'],
];

export function dial(): string {
  const rim = sector(-84, 84, RADIUS + 18, 30);
  const face = sector(-79, 79, RADIUS, HUB);
  const lamps = Array.from({ length: 13 }, (_, i) => {
    const [x, y] = place(-78 + i * 13, RADIUS + 9)
      .split(' ')
      .map(Number);
    return fill(oval(x, y, 5.5), i % 2 ? WHITE : '#FFF0A8') + fill(oval(x, y, 5.5), '#FF9A3D', i % 2 ? 0 : 0.25);
  }).join('');
  return (
    shadow(rim, 7, 6, 0.32) +
    line(rim, TONES.gold.ink, 7) +
    fill(rim, lin([TONES.gold.light, TONES.gold.base, TONES.gold.deep])) +
    FIELDS.map(([from, to, tone]) =>
      fill(
        sector(from, to, RADIUS, HUB),
        radAt([TONES[tone].light, TONES[tone].light, TONES[tone].base], 0, 0, RADIUS),
      ),
    ).join('') +
    clip(face, inner(face, 0, 6, 5, '#6B2F55', 0.45)) +
    FIELDS.slice(1)
      .map(([from]) => line(`M${place(from, HUB)}L${place(from, RADIUS)}`, WHITE, 6))
      .join('') +
    lamps
  );
}

/** The wheel's pointer; it turns around 0,0. */
export function needle(): string {
  const arrow = 'M-13 0L-8 -92H-25Q-32 -93 -27 -100L-5 -132Q0 -139 5 -132L27 -100Q32 -93 25 -92H8L13 0Z';
  return (
    shadow(arrow, 5, 4, 0.35) +
    line(arrow, WHITE, 9) +
    fill(arrow, lin([TONES.lavender.base, TONES.lavender.ink])) +
    line('M-2 -112L-6 -20', WHITE, 4, 0.5) +
    solid(oval(0, 0, 38), 'gold', 6) +
    at(0, 0, line(oval(0, 0, 26), WHITE, 3, 0.75, 'stroke-dasharray="6 6"')) +
    at(0, 1, currency.star(), 0.42)
  );
}
