/** What she comes in, and the three outfits: off on time, weekend, moonlight. Waistlines meet at 432. */
import {
  at,
  box,
  brush,
  clay,
  clip,
  crease,
  curve,
  deep,
  dots,
  fill,
  glow,
  heart,
  knit,
  knob,
  limb,
  line,
  mix,
  oval,
  type Point,
  pair,
  part,
  poly,
  ramp,
  sample,
  soft,
  star,
  sym,
} from '../kit';
import { crescent } from '../kit/plush';
import { inHand } from '../person/bags';
import { hand } from '../person/body';
import { cut, onSide } from '../person/figure';
import { ankle, arm, elbow, GRIP, hip, knee, leg, type Side, wrist } from '../person/measures';
import { points } from '../person/points';
import { creases } from '../person/tops';
import { sleepShorts, sleepTop } from '../person/underwear';
import { who } from './face';

const bare = { who };

export interface Top {
  body(): string;
  /** Down to the elbow. */
  sleeve(side: Side): string;
  /** Below it: the rest of a long sleeve, or what a bare wrist wears. */
  cuff(side: Side): string;
}
export interface Bottom {
  front(): string;
  /** What swings later, under the front. */
  hem(): string;
  /** What turns with a thigh. */
  leg(side: Side): string;
}

interface Sleeve {
  loose: number;
  flare?: number;
  cuff?: string;
  ribs?: boolean;
  to?: number;
}
function longSleeve(side: Side, colour: string, { loose, flare = 0, cuff, ribs = false, to = 0.97 }: Sleeve): string {
  const middle = part(arm(side), 0, to, 8);
  const shape = limb(middle, (t) => loose + t * t * flare, 0.25);
  const folds = [0.34, 0.52, 0.6, 0.82].map((t, i) => {
    const [x, y] = sample(arm(side), 2, t, 1)[0];
    const m = i % 2 ? 1 : -1;
    return crease(
      [
        [x - 20 * m, y - 5],
        [x - 4 * m, y + 4],
        [x + 14 * m, y],
      ],
      colour,
      4.6,
      0.4,
    );
  });
  const end = limb(part(arm(side), to - 0.1, to, 3), loose + flare * 0.9 + 1.5, 0.25, 0.25);
  return (
    clay(shape, colour, { depth: 8, inside: (ribs ? knit(shape, colour) : '') + folds.join('') }) +
    (cuff ? clay(end, cuff, { depth: 4 }) : '')
  );
}
/** A long sleeve in two parts. The arm under it is taken off, so the right one brings its hand; the left hand is there. */
const sleeves = (colour: string, look: Sleeve): Pick<Top, 'sleeve' | 'cuff'> => {
  // as thick as the sleeve there: a larger round would stand out where the arm bends
  const round = arm(1)[3][2] + look.loose + (look.flare ?? 0) * 0.36 + 0.6;
  return {
    sleeve: (side) => cut(longSleeve(side, colour, look), elbow(side), arm(side)[1], round),
    cuff: (side) =>
      (side > 0 ? hand(1, bare) : '') + cut(longSleeve(side, colour, look), elbow(side), arm(side)[4], round),
  };
};

// ---- before ----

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
/** Shoes round 0,0 at the ankle, toe down. */
const shod = (side: Side, drawing: string) => {
  const [x, y] = ankle(side);
  return `<g transform="translate(${x} ${y - 4}) rotate(${side < 0 ? 6 : -9}) scale(${side * 1.22} 1.12)">${drawing}</g>`;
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

/** What the socks leave on her shins, and a plaster from the airport; new shoes make up for both. */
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

// ---- A: off on time ----

const BLUE = '#6C96F0';
/** A watch that shows six o'clock on one wrist, a plaited band on the other. */
const wristThings = (side: Side) => {
  const [x, y] = sample(arm(side), 2, 0.93, 1)[0];
  if (side > 0)
    return [0, 1, 2, 3, 4, 5]
      .map((i) =>
        clay(oval(x - 11 + i * 4.4, y + (i % 2) * 1.6, 3.5, 4.2), i % 2 ? '#F9C64A' : '#E8474E', { depth: 1.4 }),
      )
      .join('');
  return (
    clay(box(x - 14, y - 4.5, 28, 9, 4), '#E8474E', { depth: 2.4 }) +
    clay(oval(x - 1, y, 9.5), '#F9C64A', { depth: 2.4 }) +
    fill(oval(x - 1, y, 6.6), '#FFFDF4') +
    line(`M${x - 1} ${y - 5}V${y + 4}`, '#4A4A86', 1.7)
  );
};
export const catCollar: Top = {
  cuff: wristThings,
  sleeve(side) {
    const shape = curve(onSide('42,286 60,276 84,288 99,318 100,346 84,354 62,350 50,330', side));
    const cuff = curve(onSide('55,342 78,352 101,342 103,354 80,364 54,353', side));
    return (
      clay(shape, BLUE, {
        depth: 9,
        inside: creases(
          `${side * 70},284 ${side * 80},306 ${side * 78},330/${side * 86},300 ${side * 91},318 ${side * 90},338`,
          BLUE,
          4.4,
        ),
      }) + clay(cuff, '#FFF8EC', { depth: 3.4 })
    );
  },
  body() {
    const shape = sym(points('0,296 20,290 40,274! 58,283 67,312 61,350 54,388 45,424 50,448 0,456'));
    // The collar's corners are a cat's ears.
    const collar = (side: Side) =>
      clay(curve(onSide('1,300! 18,291 33,268! 45,273 54,290 64,316! 42,322 24,333 6,322', side)), '#FFF8EC', {
        depth: 4,
      });
    const tie =
      clay(curve(points('-5,322! 5,322! 9,372 0,388! -9,372')), '#F9C64A', { depth: 3.4 }) +
      clay(oval(0, 321, 8.5, 7.5), '#F9C64A', { depth: 3 });
    return (
      clay(shape, BLUE, {
        depth: 9,
        inside:
          soft(oval(-27, 368, 18, 7), ramp(BLUE).deep, 0.32, 5) +
          soft(oval(28, 368, 18, 7), ramp(BLUE).deep, 0.42, 5) +
          glow(-26, 344, 19, '#C9DBFF', 0.7, 16) +
          creases('-50,398 -36,410 -22,424/50,394 36,408 22,422/-14,400 -12,424 -12,446/16,402 14,424 14,446', BLUE),
      }) +
      pair(collar) +
      tie +
      [400, 420, 440].map((y) => knob(0, y, 3.4, '#FFF8EC')).join('')
    );
  },
};
/** Short knickers that are only seen when she dances. */
const knickers = (colour: string, trim: string) => (side: Side) => {
  const j = part(leg(side), 0, 0.15, 4);
  const [x, y, r] = j[3];
  const frill = Array.from({ length: 7 }, (_, i) => oval(x - r + (i * r) / 3, y + 3, 7.4, 6)).join('');
  return clay(frill, trim, { depth: 2.4 }) + clay(limb(j, 2, 0.2, 0.4), colour, { depth: 6, flat: true });
};

const DENIM = '#4365B4';
/** What is sewn on blue stuff. */
const STITCH = '#F7DDA0';
/** Down over the knees, with buttons from top to bottom: no meeting will ever see it. */
export const buttonedSkirt: Bottom = {
  front: () => {
    const shape = sym(points('0,430 45,429 62,476 76,520 92,620 108,740 114,788! 62,800 0,804'));
    const stitch = (path: string, side: Side) =>
      brush(onSide(path, side), 2.6, STITCH, 0.8, { w0: 1, w1: 1, count: 24 });
    // The pockets' corners are a cat's ears.
    const pocket = (side: Side) =>
      clay(
        curve(onSide('34,528! 38,508! 50,520 62,520 74,506! 80,530! 82,572 62,584 42,574', side)),
        mix(DENIM, '#FFFFFF', 0.14),
        { depth: 4 },
      ) + stitch('38,534 41,568 62,577 78,566 77,532', side);
    return (
      clay(shape, DENIM, {
        depth: 10,
        inside:
          glow(-52, 640, 24, '#8FAEF0', 0.5, 110) +
          glow(48, 660, 20, '#8FAEF0', 0.35, 100) +
          creases(
            '-52,600 -66,690 -82,790/-26,620 -32,700 -40,800/52,600 66,690 82,790/28,620 36,700 44,800/-54,462 -40,474 -24,470/54,462 40,474 24,470',
            DENIM,
            7,
            0.5,
          ),
      }) +
      brush(points('-112,776 -62,788 0,792 62,788 112,776'), 2.6, STITCH, 0.8, { w0: 1, w1: 1, count: 40 }) +
      pair((side) => stitch('9,450 10,600 11,790', side) + pocket(side)) +
      clay(sym(points('0,424 45,423 49,446 0,451')), mix(DENIM, '#FFFFFF', 0.14), { depth: 4 }) +
      [437, 482, 530, 580, 632, 686, 740].map((y) => knob(0, y, 5, '#F9C64A')).join('')
    );
  },
  hem: () => {
    const lining = sym(points('0,640 88,650 110,770 108,792! 60,806 0,810'));
    return (
      Array.from({ length: 15 }, (_, i) => {
        const u = (i - 7) / 7;
        return clay(oval(u * 104, 806 - u * u * 13, 9.4, 8), '#FFF8EC', { depth: 2.4 });
      }).join('') + clay(lining, deep(DENIM, 0.8), { depth: 7 })
    );
  },
  leg: knickers('#9DBBF6', '#FFFFFF'),
};
/** Canvas, because she walks home now. */
export const canvasShoe = (side: Side) => {
  const yellow = '#FFC94A';
  return shod(
    side,
    clay(curve(points('-13,-24 0,-27 13,-24 15,10 -15,10')), '#FFF8EC', {
      depth: 4,
      inside: line('M-18 -14H18', BLUE, 3.4),
    }) +
      clay(curve(points('-24,30 0,34 24,30 24,50 14,62 0,65 -14,62 -24,50')), '#FFF8EC', { depth: 4 }) +
      clay(curve(points('-16,-6! -8,2 0,4 8,2 16,-6! 20,16 23,34 17,50 0,55 -17,50 -23,34 -20,16')), yellow, {
        depth: 7,
      }) +
      clay(curve(points('-16,42 -8,35 0,33 8,35 16,42 13,53 0,57 -13,53')), '#FFF8EC', { depth: 4 }) +
      [10, 18, 26].map((y) => line(`M-8 ${y}Q0 ${y + 4} 8 ${y}`, '#FFFFFF', 3.4)).join('') +
      fill(oval(-17, 26, 2.6, 6), '#FFFFFF', 0.6),
  );
};
const handle = (colour: string, half: number, drop = 40) =>
  brush(
    [
      [-half, drop],
      [-half * 0.8, 8],
      [0, -4],
      [half * 0.8, 8],
      [half, drop],
    ],
    6,
    ramp(colour).deep,
    1,
    { w0: 1, w1: 1, count: 20 },
  ) +
  brush(
    [
      [-half - 1, drop],
      [-half * 0.8 - 1, 7],
      [0, -5],
      [half * 0.8 - 1, 7],
    ],
    2.2,
    ramp(colour).light,
    0.9,
    { w0: 1, w1: 1, count: 20 },
  );

export const catBag = () =>
  inHand(
    handle('#E8474E', 24) +
      pair(
        (side) =>
          clay(curve(onSide('12,38 28,14 40,8! 47,34 44,58', side)), '#FFF0D9', { depth: 5 }) +
          clay(curve(onSide('25,34 34,20 39,18! 42,36', side)), '#FFB3B0', { depth: 2 }),
      ) +
      clay(curve(points('0,32 34,36 52,62 50,90 30,108 0,112 -30,108 -50,90 -52,62 -34,36')), '#FFF0D9', { depth: 9 }) +
      pair(
        (side) =>
          line(`M${side * 22 - 8} 68q8 -10 16 0`, '#4A3450', 3.6) +
          glow(side * 33, 82, 10, '#FF8F96', 0.7) +
          line(`M${side * 38} 74l${side * 18} -3M${side * 38} 81l${side * 17} 3`, '#C9A58A', 2),
      ) +
      fill('M-5 77H5L0 83Z', '#E8474E') +
      line('M0 83q-5 7 -11 2M0 83q5 7 11 2', '#4A3450', 2.6),
  );
const bell = () =>
  inHand(
    at(
      0,
      118,
      line('M0 -13V-4', '#E8474E', 3.4) +
        clay(oval(0, 4, 9), '#FFD063', { depth: 3 }) +
        line('M-8 5H8M0 5V12', '#A9701E', 2),
    ),
  );

// ---- B: weekend ----

const TOAST = '#D99B58';
const CRUST = '#A9642F';
export const toastCardigan: Top = {
  ...sleeves(TOAST, { loose: 8, flare: 6, cuff: CRUST, ribs: true, to: 0.98 }),
  body() {
    const tee = sym(points('0,298 20,293 38,276 52,284 56,330 50,420 54,452 0,456'));
    const half = (side: Side) => {
      const front = curve(
        onSide('36,268 56,277 70,302 68,350 66,410 76,500 86,600! 60,612 32,608! 28,520 26,430 30,340 34,300', side),
      );
      const edge = onSide('36,266 42,300 36,350 33,430 35,520 40,608', side);
      return (
        clay(front, TOAST, {
          depth: 10,
          inside: knit(front, TOAST) + creases(`${side * 68},430 ${side * 54},442 ${side * 42},438`, TOAST, 5),
        }) +
        brush(edge, 13, CRUST, 1, { w0: 0.9, w1: 1, count: 22 }) +
        brush(
          edge.map(([x, y]): Point => [x - 2.4, y]),
          4,
          mix(CRUST, '#FFD59A', 0.55),
          0.9,
          { w0: 0.9, w1: 1, count: 22 },
        ) +
        clay(box(side * 60 - 18, 520, 36, 42, 9), mix(TOAST, CRUST, 0.2), {
          depth: 5,
          inside: line(`M${side * 60 - 20} 527H${side * 60 + 20}`, CRUST, 7),
        }) +
        brush(onSide('34,608 60,612 86,600', side), 12, CRUST, 1, { w0: 1, w1: 1 })
      );
    };
    const slice = at(
      0,
      366,
      clay(curve(points('-17,20! -17,0 -22,-10 -14,-22 0,-20 14,-22 22,-10 17,0 17,20!')), TOAST, { depth: 3 }) +
        fill(curve(points('-12,15! -12,0 -15,-9 -10,-16 0,-15 10,-16 15,-9 12,0 12,15!')), '#FFF0CC') +
        fill(heart(0, 0, 7), '#E2504A'),
    );
    return (
      clay(tee, '#FFF8EA', { depth: 7, dark: 0.45 }) +
      brush(points('-36,277 -18,293 0,297 18,293 36,277'), 6, TOAST, 1, { w0: 1, w1: 1 }) +
      slice +
      pair(half)
    );
  },
};
const wholeShorts = () => {
  const cherry = '#E2504A';
  const shape = curve(
    points(
      '-45,430! 0,434 45,430! 58,480 74,540 92,618! 54,630 12,624! 4,580 0,562 -4,580 -12,624! -54,630 -92,618! -74,540 -58,480',
    ),
  );
  return (
    clay(shape, cherry, {
      depth: 10,
      inside:
        creases(
          '-56,470 -62,540 -70,622/-28,470 -34,550 -38,628/56,470 62,540 70,622/28,470 34,550 38,628/2,470 1,520 0,562',
          cherry,
          6.5,
          0.5,
        ) +
        glow(-36, 520, 24, '#FF9A88', 0.55, 60) +
        glow(34, 520, 20, '#FF9A88', 0.4, 56),
    }) +
    clay(sym(points('0,424 45,422 49,446 0,451')), '#FFF3DE', { depth: 4 }) +
    pair((side) => [0, 1].map((i) => knob(side * (13 + i * 16), 437, 4, cherry)).join(''))
  );
};
export const flaredShorts: Bottom = {
  front: () => clip('M-200 380H200V552L0 574L-200 552Z', wholeShorts()),
  /** A tea towel hangs out of the back pocket: there is dough in the kitchen. */
  hem: () => {
    const towel = curve(points('52,462! 82,470! 104,520 112,572 118,604! 100,600 86,610 70,604! 66,540'));
    return (
      fill('M-40 540H40V604H-40Z', '#A3343C') +
      clay(towel, '#FFF3DE', { depth: 6, inside: dots(towel, '#E2504A', 15, 4.4, 0.95) })
    );
  },
  leg: (side) =>
    clip(side < 0 ? 'M-300 380H3V900H-300Z' : 'M-3 380H300V900H-3Z', cut(wholeShorts(), hip(side), knee(side), 62)),
};
export const clog = (side: Side) =>
  shod(
    side,
    clay(curve(points('-14,-16 0,-19 14,-16 16,20 -16,20')), '#E2504A', {
      depth: 4,
      inside: [-9, -3, 3, 9].map((x) => line(`M${x} -20V24`, '#B8353C', 1.8, 0.6)).join(''),
    }) +
      clay(box(-17, -24, 34, 13, 6), '#FFF3DE', { depth: 3 }) +
      clay(curve(points('-24,34 0,30 24,34 25,52 14,64 -12,64 -25,52')), '#8E5530', { depth: 5 }) +
      clay(curve(points('-21,14 -10,8 0,12 10,8 21,14 25,36 20,52 0,57 -20,52 -25,36')), TOAST, { depth: 8 }) +
      [-14, -5, 5, 14].map((x) => knob(x, 53 - Math.abs(x) * 0.16, 2.2, '#FFD063')).join('') +
      fill(oval(-10, 28, 6, 4), '#FFFFFF', 0.6),
  );
export const baguetteBag = () =>
  inHand(
    handle(CRUST, 26, 46) +
      at(
        0,
        70,
        clay(curve(points('-66,2 -54,-20 0,-28 54,-20 66,2 54,22 0,28 -54,22')), '#E0A05A', {
          depth: 10,
          inside: glow(-14, -14, 50, '#FFE0A8', 0.7, 10),
        }) +
          [-38, -13, 12, 37].map((x) => at(x, -3, clay(oval(0, 0, 5.4, 17), '#FFE9BE', { depth: 3 }), 1, 24)).join('') +
          fill(oval(-22, -20, 16, 3), '#FFFFFF', 0.5),
        1,
        -9,
      ),
  );
/** The baker's label on a string. */
const label = () =>
  inHand(
    line('M4 44Q14 60 10 82', CRUST, 2.6) +
      at(
        10,
        98,
        clay('M-13 -16L0 -24L13 -16V18H-13Z', '#FFF3DE', {
          depth: 3,
          inside: line('M-16 -6H16M-16 6H16M-5 -26V22M6 -26V22', '#E2504A', 3.2, 0.7),
        }) + fill(oval(0, -16, 2.6), CRUST),
        1,
        8,
      ),
  );

// ---- C: moonlight ----

const NIGHT = '#3D488F';
const velvet = (x: number, y: number, r: number, ry = r) => glow(x, y, r, '#8E9BF0', 0.6, ry);
export const velvetJacket: Top = {
  ...sleeves(NIGHT, { loose: 5.5, flare: 2, cuff: '#DDE4FA' }),
  body() {
    const under = sym(points('0,306 18,298 36,276 52,286 56,330 50,420 52,446 0,450'));
    const half = (side: Side) => {
      const front = curve(
        onSide('35,268 55,277 67,301 63,346 58,390 54,430 60,462! 34,470 12,448! 8,420 12,380 24,336 32,304', side),
      );
      // A crescent for a collar.
      const lapel = curve(onSide('34,264! 56,272 66,300 58,340 34,374 8,394! 28,356 38,322 39,292', side));
      return (
        clay(front, NIGHT, {
          depth: 9,
          inside:
            velvet(side * 50 - 8, 330, 14, 40) +
            velvet(side * 40 - 8, 430, 18, 14) +
            creases(`${side * 58},396 ${side * 44},408 ${side * 30},412`, NIGHT, 5),
        }) +
        clay(lapel, '#DDE4FA', { depth: 5 }) +
        [
          [48, 420, 5],
          [36, 446, 3.4],
          [54, 446, 2.6],
        ]
          .map(([x, y, r]) => fill(star(side * x, y, r), '#FFE08A'))
          .join('')
      );
    };
    return (
      clay(under, '#EEF1FF', { depth: 7, dark: 0.5, inside: soft(oval(0, 380, 26, 8), '#8E9BD8', 0.4, 5) }) +
      brush(points('-35,277 -18,298 0,304 18,298 35,277'), 5, '#FFFFFF', 1, { w0: 1, w1: 1 }) +
      pair(half) +
      knob(0, 424, 7, '#FFC93C')
    );
  },
};
const silverSkirt = () => {
  const silver = ['#D5DCF6', '#C3CDF0', '#DDE4FA'];
  const tier = (top: number, foot: number, from: number, to: number, colour: string, i: number) => {
    const count = 6 + i * 2;
    const hem = Array.from({ length: count * 2 + 1 }, (_, k): Point => {
      const u = 1 - k / count;
      return [u * to, foot - u * u * 14 + (k % 2 ? 7 : -3)];
    });
    const folds = Array.from({ length: count + 2 }, (_, k) => {
      const u = ((k + 0.5) / (count + 2)) * 2 - 1;
      return (
        crease(
          [
            [u * from, top],
            [u * (from + to) * 0.52, (top + foot) / 2],
            [u * to, foot + 5],
          ],
          colour,
          k % 2 ? 8 : 5,
          0.4,
        ) +
        brush(
          [
            [u * from + 5, top + 12],
            [u * to + 6, foot - 8],
          ],
          4.6,
          '#FFFFFF',
          0.65,
        )
      );
    });
    return clay(curve([[-from, top, true], [from, top, true], ...hem]), colour, { depth: 8, inside: folds.join('') });
  };
  const sparks = (low: 0 | 1) =>
    points(
      [
        '-60,560 -30,520 24,540 58,590 -74,620 -20,610 40,624 20,480 -24,470',
        '-84,664 84,676 -50,690 8,700 66,704 -92,700',
      ][low],
    )
      .map(([x, y], i) => fill(star(x, y, 3 + (i % 3) * 1.3, 4, 0.35, 0.1), i % 3 ? '#FFFFFF' : '#FFE08A'))
      .join('');
  return {
    front:
      tier(520, 644, 62, 97, silver[2], 1) +
      tier(430, 556, 45, 78, silver[0], 0) +
      sparks(0) +
      clay(sym(points('0,426 45,424 48,444 0,449')), NIGHT, { depth: 4 }),
    hem: tier(590, 722, 82, 112, silver[1], 2) + sparks(1),
  };
};
export const silverTiers: Bottom = {
  front: () => silverSkirt().front,
  hem: () => silverSkirt().hem,
  leg: knickers('#8E9BE6', '#E8EDFF'),
};
export const ankleBoot = (side: Side) => {
  const foot = curve(points('-15,2 0,-3 15,2 21,22 24,40 18,55 2,61 -15,55 -23,40 -20,22'));
  const shaft = curve(points('-18,-46! 0,-49 18,-46! 15,-18 17,8 12,18 0,22 -12,18 -17,8 -15,-18'));
  return shod(
    side,
    clay(curve(points('-24,42 0,50 25,42 21,58 3,66 -17,58')), '#DDE4FA', { depth: 3 }) +
      clay(foot, NIGHT, { depth: 8, inside: velvet(-8, 42, 12, 9) + line('M-20 32Q2 24 22 32', '#242B63', 3, 0.5) }) +
      clay(shaft, NIGHT, {
        depth: 8,
        inside: velvet(-8, -20, 7, 24) + creases('-16,-4 0,3 14,-3/-14,10 2,15 14,8', NIGHT, 5, 0.6),
      }) +
      clay(curve(points('-20,-50 0,-55 20,-50 19,-37 0,-41 -19,-37')), '#DDE4FA', { depth: 4 }) +
      clay(curve(points('-17,0 0,6 17,0 17,9 0,15 -17,9')), '#FFC93C', { depth: 2.4 }) +
      at(3, 8, clay(crescent(0, 0, 9), '#FFF3BD', { depth: 2 })),
  );
};
export const moonBag = () =>
  inHand(
    handle('#FFC93C', 22, 42) +
      clay('M18 30A44 44 0 1 0 50 92A42 42 0 0 1 18 30Z', '#FFD864', { depth: 9 }) +
      fill(oval(-24, 60, 5, 15), '#FFFFFF', 0.75) +
      line('M-14 82q7 6 13 0', '#B9772A', 3) +
      line('M-18 66q5 -6 10 0', '#B9772A', 3),
  );
const dangling = () => inHand(line('M20 32L26 52', '#E9B93A', 2.6) + clay(star(28, 64, 13), '#EEF1FF', { depth: 3 }));

export interface Outfit {
  top: Top;
  bottom: Bottom;
  shoe(side: Side): string;
  bag(): string;
  charm(): string;
}
export const OUTFITS: Outfit[] = [
  { top: catCollar, bottom: buttonedSkirt, shoe: canvasShoe, bag: catBag, charm: bell },
  { top: toastCardigan, bottom: flaredShorts, shoe: clog, bag: baguetteBag, charm: label },
  { top: velvetJacket, bottom: silverTiers, shoe: ankleBoot, bag: moonBag, charm: dangling },
];
