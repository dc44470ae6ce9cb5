/** The first outfit: off on time. */
import {
  at,
  box,
  brush,
  clay,
  curve,
  deep,
  fill,
  glow,
  knob,
  line,
  mix,
  oval,
  pair,
  ramp,
  sample,
  soft,
  sym,
} from '../../kit';
import { inHand } from '../../person/bags';
import { onSide } from '../../person/figure';
import { arm, type Side } from '../../person/measures';
import { points } from '../../person/points';
import { creases, cuffAt, puffed } from '../../person/tops';
import { type Bottom, handle, knickers, shod, type Top } from './parts';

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
    return puffed(side, BLUE, [0, 0.31], 10) + cuffAt(side, 0.31, '#FFF8EC');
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
    const lining = sym(points('0,640 76,650 99,770 99,793! 58,806 0,810'));
    return (
      Array.from({ length: 15 }, (_, i) => {
        const u = (i - 7) / 7;
        return clay(oval(u * 95, 806 - u * u * 11, 9.4, 8), '#FFF8EC', { depth: 2.4 });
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
export const bell = () =>
  inHand(
    at(
      0,
      118,
      line('M0 -13V-4', '#E8474E', 3.4) +
        clay(oval(0, 4, 9), '#FFD063', { depth: 3 }) +
        line('M-8 5H8M0 5V12', '#A9701E', 2),
    ),
  );
