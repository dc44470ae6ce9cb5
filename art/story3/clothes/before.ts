/** What she comes in and sleeps in: everything is too long by a hand. */
import {
  at,
  brush,
  clay,
  curve,
  deep,
  dots,
  fill,
  type Joint,
  limb,
  line,
  mix,
  oval,
  pair,
  patch,
  ramp,
  soft,
  star,
  sym,
  tile,
} from '../../kit';
import { cut, onSide } from '../../person/figure';
import { ankle, arm, elbow, GRIP, type Side, wrist } from '../../person/measures';
import { points } from '../../person/points';
import { creases, ribs } from '../../person/tops';
import { sleepShorts, sleepTop } from '../../person/underwear';
import { who } from '../face';
import { seal } from '../seal';
import { GREY, SEA } from './parts';

/** Her sleeves have swallowed her hands; together they hold the seal. */
export const hoodie = {
  body(): string {
    const shape = sym(points('0,292 28,284 46,272 64,282 78,312 82,372 84,440 92,520 94,584 82,600 0,606'));
    return (
      clay(shape, GREY, {
        depth: 12,
        inside:
          ribs(-96, 578, 192, 30, GREY, 6.5) +
          creases(
            '-78,350 -50,366 -20,360/78,400 50,416 22,410/-86,500 -54,514 -22,508/84,540 56,552 30,548',
            GREY,
            7,
          ) +
          soft(oval(-40, 540, 18, 9), '#8A6A5A', 0.4, 3),
      }) +
      hoodie.pocket() +
      patch(60, 556, 24, '#C59AA8', -8)
    );
  },
  /** Where the seal lives when she needs both hands. */
  pocket: () =>
    clay(curve(points('-36,458! 36,458! 60,530! 54,548 -54,548 -60,530!')), mix(GREY, ramp(GREY).dark, 0.3), {
      depth: 5,
      inside: line('M-34 464H34', '#F2EEF6', 1.8, 0.5, 'stroke-dasharray="5 5"'),
    }),
  /** Over the sleeves. */
  hood(): string {
    const shape = curve(
      points('-58,266 -40,252 -30,284 0,308 30,284 40,252 58,266 78,286 62,318 30,336 0,346 -30,336 -62,318 -78,286'),
    );
    return (
      clay(shape, mix(GREY, ramp(GREY).dark, 0.4), {
        depth: 9,
        inside: creases('-66,290 -44,312 -14,326/66,290 44,312 14,326', GREY, 5),
      }) +
      pair(
        (s) =>
          brush(onSide('22,330 34,340 44,356', s), 3.4, '#F2EEF6', 1, { w0: 1, w1: 1 }) +
          fill(oval(s * 45, 359, 3.4, 4.6), '#F2EEF6'),
      )
    );
  },
  /** Longer than her arms by a hand. */
  wholeSleeve(side: Side): string {
    const [x, y] = wrist(side);
    const joints: Joint[] = [
      ...arm(side).slice(0, 5),
      [x, y, 10],
      [x + side * 2, y + 34, 11],
      [x + side * 3, y + 66, 10],
    ];
    const along = (i: number) => {
      const [px, py] = joints[i];
      return `${px - side * 28},${py - 8} ${px - side * 4},${py + 6} ${px + side * 18},${py}`;
    };
    const cuff = curve([
      [x - side * 23, y + 46],
      [x + side * 26, y + 44],
      [x + side * 29, y + 58],
      [x + side * 25, y + 76],
      [x + side * 2, y + 81],
      [x - side * 19, y + 76],
      [x - side * 24, y + 60],
    ]);
    return (
      clay(
        limb(joints, (t) => 8 + t * 9, 0.7),
        GREY,
        { depth: 9, inside: creases([1, 2, 3, 4, 5].map(along).join('/'), GREY, 6) },
      ) +
      clay(cuff, mix(GREY, ramp(GREY).dark, 0.55), {
        depth: 5,
        inside: ribs(x - 40, y + 40, 80, 44, GREY, 6.5),
      })
    );
  },
  upperSleeve: (side: Side): string => cut(hoodie.wholeSleeve(side), elbow(side), arm(side)[1], 29),
  lowerSleeve: (side: Side): string => cut(hoodie.wholeSleeve(side), elbow(side), arm(side)[4], 29),
  /** Her shield, led by the flipper. */
  seal: () => at(GRIP[0] + 30, GRIP[1] + 74, seal({ worn: true, flippers: true }), 0.82, 24),
};

/** A seal sleeps on her top, too. */
export const nightTop = () =>
  sleepTop(
    '#FFF6E4',
    SEA,
    tile('M-90 330H90V480H-90Z', 180, 26, fill('M0 0H180V9H0Z', '#8CC8DE'), 0.9) +
      at(0, 392, seal({ flippers: false }), 0.46),
  );
export const nightShorts = () =>
  sleepShorts(
    SEA,
    points('-46,520 30,500 52,552 -26,566 -12,478')
      .map(([x, y]) => fill(star(x, y, 8), '#FFE9B8'))
      .join(''),
  );

/** Pyjama trousers with clouds, too long by a hand. */
export function pyjamas(colour = '#B9C4DC'): string {
  const outside = '107,982 95,880 86,760 80,670 73,520 58,478 45,430!';
  const shape = curve([
    ...points('5,612 5,740 7,860 12,984 20,1014 64,1022 104,1013'),
    ...points(outside),
    ...onSide(outside, -1).reverse(),
    ...points('-104,1013 -64,1022 -14,1014 -6,984 1,860 3,740 3,612'),
  ]);
  const clouds = Array.from({ length: 34 }, (_, i) =>
    at(
      -104 + ((i * 61) % 208),
      452 + i * 16.6,
      fill(`${oval(-7, 0, 7, 5)}${oval(0, -4, 8, 7)}${oval(8, 0, 7, 5)}`, '#F4F2FA', 0.85),
    ),
  ).join('');
  const folds = pair((s) =>
    creases(
      `${s * 16},900 ${s * 44},914 ${s * 78},900/${s * 24},960 ${s * 50},976 ${s * 92},960/${s * 14},750 ${s * 40},764 ${s * 70},754/${s * 4},590 ${s * 30},584 ${s * 56},590`,
      colour,
      7,
    ),
  );
  return (
    clay(shape, colour, { depth: 11, inside: clouds + folds + soft(oval(0, 780, 8, 190), deep(colour, 1), 0.5, 5) }) +
    clay(curve(points('-47,424 0,430 47,424 49,440 0,447 -49,440')), mix(colour, ramp(colour).dark, 0.5), {
      depth: 3,
    }) +
    line('M-3 440Q-14 462 -10 480M3 440Q12 458 14 472', '#F4F2FA', 3)
  );
}
/** One sock each: they have never met. */
export const socks = (side: Side) => {
  const [x, y] = ankle(side);
  const colour = side < 0 ? '#D9A0A8' : '#A7B99A';
  return at(
    x + side * 3,
    y - 2,
    clay(
      curve(points('-13,-20 13,-20 17,14 20,40 10,56 -8,57 -18,44 -16,14').map(([px, py]) => [px * side, py])),
      colour,
      {
        depth: 6,
        inside: side < 0 ? line('M-30 10H30M-30 24H30', '#F6E9EC', 5) : dots('M-30 -30H30V70H-30Z', '#F3F0E0', 16, 2.6),
      },
    ) +
      (side > 0
        ? fill(oval(5 * side, 47, 6, 4.6), who.skin.base) + line(oval(5 * side, 47, 6, 4.6), deep(colour, 1), 1.4, 0.7)
        : ''),
    1.12,
  );
};
