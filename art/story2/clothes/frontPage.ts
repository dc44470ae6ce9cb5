/** The first outfit: she wears the front page. */
import { at, box, clay, curve, fill, glint, knob, limb, line, mix, oval, pale, part, ramp, soft, sym } from '../../kit';
import { arm, GRIP, type Side } from '../../person/measures';
import { points } from '../../person/points';
import { onFoot } from '../../person/shoes';
import { creases } from '../../person/tops';
import { newsprint, title } from '../print';
import { GOLD, inside, MARIGOLD, PAPER, type Skirt, type Suit, TOMATO } from './parts';

/** A halter top, and the morning edition round her neck. */
export const frontPage = {
  body() {
    const shape = curve(
      points(
        '-20,268! 0,278 20,268! 31,292 44,314 60,328! 58,352 51,388 44,424 52,458 0,466 -52,458 -44,424 -51,388 -58,352 -60,328! -44,314 -31,292',
      ),
    );
    return clay(shape, MARIGOLD, {
      depth: 9,
      inside:
        soft(oval(-26, 366, 19, 7), ramp(MARIGOLD).deep, 0.32, 5) +
        soft(oval(28, 366, 19, 7), ramp(MARIGOLD).deep, 0.42, 5) +
        creases(
          '-14,282 -26,320 -30,350/-4,284 -8,322 -8,360/8,284 12,322 14,360/17,280 30,318 36,346/-46,404 -28,414 -10,424/48,400 30,412 12,424',
          MARIGOLD,
          5,
          0.42,
        ),
    });
  },
  over() {
    const loop = curve(points('-27,262 -10,272 12,273 28,262 32,274 14,291 -12,291 -32,275'));
    const long = curve(points('-18,282! -34,304 -42,344 -40,392! -20,398 -8,392! -10,344 -4,300'));
    const short = curve(points('-14,284! 2,302 10,334 10,360! -8,364 -20,356! -18,326'));
    const print = (d: string, turn: number) =>
      clay(d, PAPER, { depth: 4, inside: newsprint(d, 20, turn, '#6B5A70', 0.7) });
    return (
      soft(curve(points('-30,304 -2,298 10,352 -10,396 -36,396')), '#A8561E', 0.3, 5) +
      print(long, 6) +
      line('M-38 384L-11 386', TOMATO, 4) +
      print(short, -14) +
      print(loop, 3) +
      clay(oval(-14, 287, 9, 8), PAPER, { depth: 3 })
    );
  },
} satisfies Suit;

/** A pencil skirt in ink, sharpened daily. It ends in a flounce of newsprint: the text goes on below. */
const INK = '#57477A';
export const inkSkirt: Skirt = {
  back: () => inside('0,560 52,560 58,690 60,728 0,734', INK),
  hem() {
    const count = 9;
    const pleats = Array.from({ length: count }, (_, i) => {
      const [from, to] = [i, i + 1].map((k) => (k / count) * 2 - 1);
      const foot = (x: number) => 752 - x * x * 7;
      const d = `M${from * 68} 690H${to * 68}L${to * 88} ${foot(to)}Q${(from + to) * 44} ${foot((from + to) / 2) + 9} ${from * 88} ${foot(from)}Z`;
      const paper = i % 2 ? PAPER : mix(PAPER, '#E9D6C8', 0.5);
      return clay(d, paper, {
        depth: 4,
        inside:
          newsprint(d, 14, (from + to) * -9, '#6B5A70', 0.6) +
          soft('M-70 690H70V717H-70Z', INK, 0.45, 4) +
          line(
            `M${from * 88} ${foot(from) - 4}Q${(from + to) * 44} ${foot((from + to) / 2) + 5} ${to * 88} ${foot(to) - 4}`,
            TOMATO,
            4,
          ),
      });
    });
    return pleats.join('');
  },
  upper: () => {
    const shape = curve(
      points(
        '-34,440! 0,444 34,440! 54,470 70,516 77,580 77,650 73,712! 0,722 -73,712! -77,650 -77,580 -70,516 -54,470',
      ),
    );
    return (
      clay(shape, INK, {
        depth: 12,
        inside:
          creases(
            '-54,500 -30,510 -8,506/60,492 36,504 14,500/-50,630 -36,642 -18,640/56,620 40,632 22,628',
            INK,
            6,
            0.5,
          ) +
          soft(oval(-34, 580, 11, 70), '#A796CC', 0.5, 8) +
          line('M-76 702Q0 714 76 702', '#FFC53D', 3, 0.95),
      }) +
      clay(sym(points('0,440 34,438 44,454 0,460')), pale(INK, 0.12), { depth: 3 }) +
      [-26, -10].map((x) => [478, 502, 526].map((y) => knob(x - (y - 478) * 0.06, y, 5, GOLD)).join('')).join('')
    );
  },
};
export const newsClutch = () => {
  const fold = box(-48, 18, 92, 56, 7);
  const flap = 'M-48 24Q-48 18 -41 18H37Q44 18 44 24L2 54Q-2 57 -6 54Z';
  return at(
    GRIP[0],
    GRIP[1],
    at(
      2,
      0,
      clay(fold, PAPER, { depth: 6, inside: newsprint(fold, 23, 0, '#6B5A70', 0.7) }) +
        soft('M-46 28L-2 60L42 28V40L-2 70L-46 40Z', '#8A5A5E', 0.35, 3) +
        clay(flap, PAPER, {
          depth: 4,
          inside: title(-2, 29, '头版', 15, '#57477A') + line('M-26 41H22', '#9A8CA0', 2.4),
        }) +
        clay(oval(-2, 55, 7), GOLD, { depth: 2.4 }) +
        glint(-4, 53, 0.24),
      1,
      -7,
    ),
  );
};

/** Bare arms wear gold above and the headlines below. */
export const armlet = (side: Side) => {
  const j = part(arm(side), 0.25, 0.31, 3);
  const [x, y] = j[1];
  return (
    clay(limb(j, 2.4, 0.15, 0.15), GOLD, { depth: 3 }) +
    clay(oval(x - side * 2, y, 5), TOMATO, { depth: 2 }) +
    fill(oval(x - side * 2 - 1.4, y - 1.6, 1.5), '#FFFFFF', 0.9)
  );
};
export const bangles = (side: Side) => {
  const ring = (from: number, colour: string, print = false) => {
    const d = limb(part(arm(side), from, from + 0.05, 3), 3.4, 0.2, 0.2);
    return clay(d, colour, { depth: 3, inside: print ? newsprint(d, 11, 6, '#6B5A70', 0.8) : '' });
  };
  return side < 0
    ? ring(0.86, PAPER, true) + ring(0.925, TOMATO)
    : ring(0.84, GOLD) + ring(0.885, MARIGOLD) + ring(0.93, GOLD);
};

export const slingback = (side: Side) =>
  onFoot(
    side,
    clay(curve(points('-15,-1 0,4 15,-1 15,5 0,10 -15,5')), TOMATO, { depth: 2.4 }) +
      clay(oval(12, 3, 3), GOLD, { depth: 1.2 }) +
      clay(curve(points('-18,33 -11,39 0,42 11,39 18,33 22,43 13,57 0,63 -13,57 -22,43')), TOMATO, { depth: 6 }) +
      fill(oval(-13, 43, 3.6, 2), '#FFFFFF', 0.85, 'transform="rotate(-50 -13 43)"') +
      clay(oval(0, 47, 4.6, 3.4), GOLD, { depth: 1.5 }),
  );
