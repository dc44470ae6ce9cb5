/** What she comes in, and what she sleeps in, when she sleeps. */
import {
  at,
  box,
  clay,
  curve,
  deep,
  fill,
  glow,
  heart,
  knob,
  limb,
  line,
  mix,
  oval,
  pair,
  part,
  poly,
  sample,
  soft,
  sym,
} from '../../kit';
import { hand } from '../../person/body';
import { onSide } from '../../person/figure';
import { ankle, GRIP, leg, type Side, wrist } from '../../person/measures';
import { points } from '../../person/points';
import { creases } from '../../person/tops';
import { sleepShorts, sleepTop } from '../../person/underwear';
import { who } from '../face';
import { bare, longSleeve, shod } from './parts';

const SUIT = '#8A89AA';
const BADGE = '#7F97BE';
export const officeSuit = {
  colour: SUIT,
  shirt: '#E9E4E6',
  sleeve: (side: Side) => longSleeve(side, SUIT, { loose: 7, flare: 3, cuff: '#E9E4E6', to: 0.58 }),
  body() {
    const shirt = sym(points('0,300 18,294 35,272 52,284 56,330 50,420 0,426'));
    const half = (side: Side) =>
      clay(
        curve(
          onSide('33,268 54,277 67,300 64,348 60,396 66,450 76,500! 50,507 16,504! 10,452 12,402 22,350 30,310', side),
        ),
        SUIT,
        {
          depth: 9,
          inside: creases(
            `${side * 66},340 ${side * 48},354 ${side * 34},348/${side * 64},400 ${side * 46},412 ${side * 24},406/${side * 74},470 ${side * 50},482 ${side * 26},474`,
            SUIT,
            6,
          ),
        },
      ) +
      clay(
        curve(onSide('33,266! 52,270 60,294! 50,300! 54,310 34,350 14,402! 20,346 27,300', side)),
        mix(SUIT, '#FFFFFF', 0.2),
        { depth: 4 },
      ) +
      clay(
        poly(
          onSide('34,440 62,437 63,447 35,451', side).map(([x, y]) => [x, y] as const),
          3,
        ),
        deep(SUIT, 0.8),
        { depth: 2 },
      );
    return (
      clay(shirt, '#E9E4E6', { depth: 6, dark: 0.4 }) +
      pair((side) => clay(curve(onSide('2,300! 20,292 33,268! 43,280 30,316! 9,314', side)), '#F4F0F0', { depth: 3 })) +
      pair(half) +
      knob(-3, 452, 4.4, '#6B687E')
    );
  },
  /** The name badge stays on, even in her sleep. */
  badge: () =>
    line('M-27 282L-4 384L27 284', BADGE, 5) +
    clay(box(-22, 382, 38, 48, 5), '#FFFDFB', {
      depth: 3,
      inside:
        fill('M-30 380H30V394H-30Z', BADGE) +
        fill(oval(-10, 408, 7), '#E7B79A') +
        line('M2 404H11M2 411H11M-16 421H10', '#A9A0B6', 2.4),
    }),
};
/** A pencil skirt that has sat through nine meetings. */
export const officeSkirt = () => {
  const colour = '#757498';
  const shape = sym(points('0,428 44,428 56,470 70,520 70,590 64,668! 30,672 0,673'));
  return clay(shape, colour, {
    depth: 10,
    inside:
      creases(
        '-66,530 -40,542 -12,536/64,548 40,560 14,552/-30,576 0,586 34,578/-60,608 -34,616 -10,612',
        colour,
        6,
        0.45,
      ) + line('M4 600L8 674', deep(colour, 1), 3, 0.7),
  });
};

/** These two normally work in different departments. */
export const oddSock = (side: Side) => {
  const long = part(leg(side), side < 0 ? 0.68 : 0.83, 1, 6);
  const colour = side < 0 ? '#E98A7E' : '#8FBF9A';
  const shape = limb(long, 3, 0.6, 0.2);
  const art =
    side < 0
      ? [0, 1, 2, 3, 4].map((i) => line(`M-70 ${870 + i * 24}H10`, '#FFF3DF', 8)).join('')
      : points('42,908 60,920 46,938 62,954 50,974')
          .map(([x, y]) => fill(oval(x, y, 4.6), '#FFF3BD'))
          .join('');
  const [x, y, r] = long[0];
  return (
    clay(shape, colour, { depth: 5, inside: art, edge: limb([...long, [ankle(side)[0], 1060, 12]], 3, 0.6, 0.2) }) +
    clay(box(x - r - 5, y - 5, r * 2 + 10, 12, 5), mix(colour, '#FFFFFF', 0.35), { depth: 3 })
  );
};

/** What of a sock shows inside the shoe. */
export const sockFoot = (side: Side) =>
  shod(
    side,
    clay(curve(points('-13,-14 13,-14 18,20 16,42 -16,42 -18,20')), side < 0 ? '#E98A7E' : '#8FBF9A', { depth: 4 }),
  );
export const officeShoe = (side: Side) =>
  shod(
    side,
    clay(curve(points('-17,14 -9,27 0,30 9,27 17,14! 22,36 17,52 2,59 -15,52 -21,36')), '#5E5566', {
      depth: 6,
      inside: soft(oval(6, 48, 9, 4), '#A89CA0', 0.7, 2),
    }) +
      fill(oval(-9, 40, 5, 3), '#FFFFFF', 0.4) +
      (side > 0
        ? at(12, 52, clay(box(-6, -4, 14, 8, 3), '#F0C8A8', { depth: 2 }) + fill(oval(1, 0, 1.6), '#C98A72'))
        : ''),
  );

/** What the socks leave on her shins, and a plaster from the airport; both go with her other marks. */
export const shinMark = (side: Side, isRested: boolean) => {
  const on = (t: number) => sample(leg(side), 2, t, 1)[0];
  if (isRested) {
    const [x, y] = on(0.78);
    return glow(x - 5, y, 6, who.skin.hi, 0.7, 34);
  }
  const marks = [0, 7, 14].map((dy) => {
    const [x, y] = on(side < 0 ? 0.7 : 0.85);
    const half = side < 0 ? 17 : 12;
    return line(`M${x - half} ${y + dy + 2}Q${x} ${y + dy + 8} ${x + half} ${y + dy + 2}`, '#E0726E', 2.2, 0.5);
  });
  const [x, y] = on(0.6);
  const plaster = at(
    x - 2,
    y + 14,
    clay(box(-15, -5.5, 30, 11, 5.5), '#FFD9A8', { depth: 2.4 }) +
      fill(box(-6, -5.5, 12, 11, 1), '#FFEBCB') +
      fill(heart(0, 0.5, 4), '#F0646A'),
    1,
    -24,
  );
  return marks.join('') + (side > 0 ? plaster : '');
};

export const phone = () =>
  clay(box(-14, -27, 28, 54, 6), '#4A5C9E', { depth: 3 }) +
  fill(box(-11, -23, 22, 43, 3), '#DCEBFF') +
  fill(box(-8, -19, 16, 8, 3), '#FF8A86') +
  fill(box(-8, -8, 12, 6, 3), '#8FB6F6') +
  fill(box(-4, 1, 12, 6, 3), '#FF8A86') +
  fill(oval(9, -23, 6.5), '#F0353F') +
  fill(oval(7.4, -25, 2), '#FFFFFF', 0.8);
export const phoneHand = () => {
  const [x, y] = wrist(-1);
  return at(x - 1, y + 30, phone()) + hand(-1, bare, 'closed');
};

/** What she sleeps in, when she sleeps: a top with a cat that already does. */
export const nightTop = () => {
  const blue = '#8FB3F4';
  const cat =
    pair((side) => fill(curve(onSide('6,374 20,358! 25,380', side)), blue)) +
    clay(oval(0, 390, 27, 19), blue, { depth: 4 }) +
    pair((side) => line(`M${side * 12 - 5} 389q5 5 10 0`, '#3F5AA0', 2.4)) +
    fill('M-3 394H3L0 397.5Z', '#F0646A') +
    at(29, 362, line('M-4 -4H4L-4 4H4', blue, 2.6)) +
    at(41, 348, line('M-3 -3H3L-3 3H3', blue, 2.2));
  return sleepTop('#FFF4E2', blue, cat);
};
export const nightShorts = () => {
  const clouds = points('-44,520 30,500 50,556 -24,568 -10,480')
    .map(([x, y]) => fill(oval(x - 7, y, 7, 5) + oval(x + 7, y, 8, 5) + oval(x, y - 4, 8, 7), '#FFFFFF', 0.9))
    .join('');
  return sleepShorts('#A9C6FA', clouds);
};

/** The suitcase arrives first, everywhere. */
export function suitcase(handle = GRIP[1]): string {
  const [x, colour] = [GRIP[0] + 34, '#C4675F'];
  const shell = box(x - 48, 724, 96, 284, 20);
  const sticker = (dx: number, y: number, turn: number, markup: string) => at(x + dx, y, markup, 1, turn);
  return (
    soft(oval(x + 8, 1034, 62, 9), '#4A2F66', 0.4, 5) +
    line(`M${x - 20} 730V${handle}H${x + 18}V730`, '#8E93A8', 8) +
    line(`M${x - 22} 730V${handle - 1}H${x + 14}`, '#DDE1EC', 2.6) +
    pair((side) => clay(oval(x + side * 32, 1020, 11, 14), '#5A5068', { depth: 4 })) +
    clay(shell, colour, {
      depth: 13,
      inside: [-28, -10, 8, 26]
        .map(
          (dx) =>
            line(`M${x + dx} 730V1010`, deep(colour, 0.9), 4, 0.55) +
            line(`M${x + dx + 5} 730V1010`, '#FFFFFF', 2, 0.3),
        )
        .join(''),
    }) +
    sticker(
      -16,
      790,
      -10,
      clay(box(-22, -15, 44, 30, 5), '#F2DC86', { depth: 2.5 }) + line('M-12 -4H12M-12 5H5', '#8A6A4A', 3),
    ) +
    sticker(18, 858, 12, clay(oval(0, 0, 21), '#BBD0EE', { depth: 3 }) + line('M-9 3L-3 9L10 -7', '#4F6AA8', 4)) +
    sticker(
      -12,
      934,
      6,
      clay(heart(0, 0, 17), '#F3B8B4', { depth: 3 }) + line('M-4 -12L4 -3L-5 4L3 12', '#8D5A62', 2.6),
    )
  );
}
