/** The second outfit: a trench coat for the street. */
import { at, box, brush, clay, curve, fill, knob, limb, line, mix, oval, pair, part, ramp, soft, sym } from '../../kit';
import { onSide } from '../../person/figure';
import { arm, GRIP, type Side } from '../../person/measures';
import { points } from '../../person/points';
import { onFoot } from '../../person/shoes';
import { creases } from '../../person/tops';
import { GOLD, gathers, IVORY, inside, MARIGOLD, PAPER, type Skirt, type Suit, TOMATO } from './parts';

const TRENCH = TOMATO;
export const trench = {
  sleeve(side: Side) {
    const j = arm(side);
    const cuff = part(j, 0.8, 0.9, 3);
    return (
      clay(
        limb(part(j, 0, 0.95, 7), (t) => 6 + t * 4, 0.45),
        TRENCH,
        { depth: 9, inside: gathers(j, [0.36, 0.5, 0.6, 0.72], TRENCH, 17) },
      ) +
      clay(limb(cuff, 10.5, 0.2, 0.2), mix(TRENCH, '#B23A34', 0.28), { depth: 3 }) +
      clay(oval(cuff[1][0] - side * 4, cuff[1][1], 4.6), GOLD, { depth: 1.6 })
    );
  },
  body() {
    const tee = sym(points('0,292 18,288 34,274 52,284 54,360 46,420 48,450 0,454'));
    const half = (side: Side) =>
      clay(
        curve(
          onSide(
            '32,268 55,276 66,300 62,350 56,396 50,424 60,470! 30,478 -14,476! -14,430 -12,380 4,336 24,300',
            side,
          ),
        ),
        TRENCH,
        {
          depth: 10,
          inside: creases(
            onSide('62,352 44,366 24,364', side)
              .map(([x, y]) => `${x},${y}`)
              .join(' '),
            TRENCH,
            5,
          ),
        },
      );
    const lapel = (side: Side) =>
      clay(
        curve(onSide('30,262 50,270 62,294 52,312 60,322 18,368 8,350 24,300', side)),
        mix(TRENCH, '#FFFFFF', 0.14),
        { depth: 5 },
      );
    const flap = clay(curve(points('-60,296! -34,330 -22,352 -30,360 -52,352 -62,326')), mix(TRENCH, '#B23A34', 0.14), {
      depth: 4,
    });
    const belt = sym(points('0,424 48,419 50,440 0,446'));
    return (
      clay(tee, '#FFFFFF', {
        depth: 6,
        inside: line('M-60 312H60M-60 328H60M-60 344H60M-60 360H60', '#2FA3A4', 5, 0.9),
      }) +
      half(1) +
      half(-1) +
      flap +
      pair(lapel) +
      [382, 404, 462].map((y) => pair((side) => knob(side * 17 + 3, y, 4.4, GOLD))).join('') +
      clay(belt, mix(TRENCH, '#A82F30', 0.34), { depth: 3.5 }) +
      clay(curve(points('14,425! 44,421 53,432 44,445 14,444!')), mix(TRENCH, '#A82F30', 0.22), { depth: 3 }) +
      line(box(-1, 421, 22, 24, 5), GOLD, 4.4)
    );
  },
} satisfies Suit;
/** A denim skirt that closes like a tulip, over a petticoat of lace. */
const DENIM = '#6E9BDD';
export const tulipSkirt: Skirt = {
  back: () => inside('0,560 70,560 72,610 66,656 0,660', DENIM),
  hem() {
    const scallops = Array.from({ length: 9 }, (_, i) => oval(-72 + i * 18, 674 - Math.abs(i - 4) * 1.6, 11.4, 9));
    const lace = curve(points('-70,590! 70,590! 78,630 76,670! 0,676 -76,670! -78,630'));
    return (
      scallops.map((d) => clay(d, IVORY, { depth: 2.5 })).join('') +
      clay(lace, IVORY, { depth: 5, inside: soft('M-80 640H80V662H-80Z', '#7A5A86', 0.35, 5) }) +
      fill(
        Array.from({ length: 9 }, (_, i) => oval(-72 + i * 18, 674 - Math.abs(i - 4) * 1.6, 2.4)).join(''),
        '#F0A79A',
      )
    );
  },
  upper: () => {
    const denim = DENIM;
    const under = curve(
      points('-43,432! 43,432! 61,494 82,560 82,626 72,660! 10,650 -72,658! -82,626 -82,560 -61,494'),
    );
    const petal = (side: Side) =>
      curve(onSide('43,430! 54,468 80,540 86,606 75,662! 34,668 0,640 -16,590 -26,520 -36,430!', side));
    const stitched = (side: Side) =>
      brush(onSide('69,656 34,660 4,634 -11,588 -21,520 -30,440', side), 1.8, '#FFE3A8', 0.95, {
        w0: 1,
        w1: 1,
        count: 20,
      });
    const petalOf = (side: Side, colour: string) =>
      clay(petal(side), colour, {
        depth: 10,
        inside:
          soft(oval(side * 42, 560, 14, 58), '#C9DFFF', 0.6, 9) +
          creases(
            onSide('40,440 56,520 62,610', side)
              .map(([x, y]) => `${x},${y}`)
              .join(' '),
            colour,
            6,
            0.4,
          ) +
          creases(
            onSide('10,440 18,520 28,600', side)
              .map(([x, y]) => `${x},${y}`)
              .join(' '),
            colour,
            5,
            0.36,
          ) +
          stitched(side),
      });
    return (
      clay(under, ramp(denim).deep, { depth: 6 }) +
      petalOf(-1, mix(denim, '#4F7CC4', 0.2)) +
      soft(curve(points('0,440 24,520 14,590 -2,640 -14,640 0,580')), '#2F4F8A', 0.28, 5) +
      petalOf(1, denim) +
      clay(sym(points('0,430 39,427 42,444 0,449')), denim, {
        depth: 3,
        inside: line('M-40 431Q0 437 40 431M-42 441Q0 447 42 441', '#FFE3A8', 1.5, 0.9),
      }) +
      knob(0, 439, 5, GOLD)
    );
  },
};
export const cameraBag = () =>
  at(
    GRIP[0],
    GRIP[1],
    brush(
      [
        [-32, 50],
        [-26, 8],
        [0, -5],
        [26, 8],
        [32, 50],
      ],
      5.5,
      '#57477A',
      1,
      { w0: 1, w1: 1, count: 20 },
    ) +
      clay(box(-16, 36, 26, 16, 5), '#FFFDF8', { depth: 3 }) +
      clay(box(18, 40, 16, 10, 4), TOMATO, { depth: 2.5 }) +
      clay(box(-42, 46, 84, 58, 13), MARIGOLD, {
        depth: 8,
        inside: fill(box(-50, 60, 100, 27, 0), PAPER) + fill(oval(30, 54, 3.6), TOMATO),
      }) +
      clay(oval(0, 75, 24), '#57477A', { depth: 5 }) +
      clay(oval(0, 75, 16.5), '#6FC7CC', { depth: 5 }) +
      fill(oval(0, 75, 8), '#34507E') +
      fill(oval(-6, 68, 5, 3.6), '#FFFFFF', 0.9) +
      fill(oval(6, 82, 2.4), '#FFFFFF', 0.7),
  );

export const highTop = (side: Side) =>
  onFoot(
    side,
    clay(curve(points('-16,-26 0,-30 16,-26 18,0 22,24 25,42 20,55 0,59 -20,55 -25,42 -22,24 -18,0')), '#FFFFFF', {
      depth: 7,
      dark: 0.45,
      inside:
        fill('M-30 47L30 47L30 62L-30 62Z', '#F2665A') +
        fill('M-30 44L30 44L30 47.5L-30 47.5Z', '#FFD9CF') +
        fill(oval(20, -8, 6), '#2FA3A4'),
    }) +
      clay(curve(points('-9,-24 9,-24 11,16 7,28 -7,28 -11,16')), '#FFF0E6', { depth: 3 }) +
      [-18, -9, 0, 9, 18]
        .map((y) =>
          brush(
            [
              [-11, y],
              [0, y + 3],
              [11, y],
            ],
            3.4,
            MARIGOLD,
            1,
            { w0: 1, w1: 1 },
          ),
        )
        .join('') +
      clay(curve(points('-17,-30 0,-34 17,-30 17,-22 0,-26 -17,-22')), '#FFFFFF', { depth: 3 }),
  );
