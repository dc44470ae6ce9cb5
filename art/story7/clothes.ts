/** The florist's clothes on the canvas of all people. Waists meet at 430, skirts end between knee and calf. */

import {
  at,
  bow,
  box,
  brush,
  clay,
  crease,
  curve,
  deep,
  fill,
  flip,
  glow,
  heart,
  type Joint,
  limb,
  line,
  mix,
  oval,
  type Point,
  pair,
  part,
  ramp,
  sample,
  soft,
  sym,
} from '../kit';
import { inHand } from '../person/bags';
import { cut, onSide } from '../person/figure';
import { ankle, arm, elbow, type Side } from '../person/measures';
import { points } from '../person/points';
import { onFoot } from '../person/shoes';
import { creases, ribs } from '../person/tops';
import { blade, bunch, flower, petals } from '../room/flowers';
import { who } from './face';

const CREAM = '#FFF8EC';
const GOLD = '#F0BC48';
const PEONY = '#F78BAA';
const INDIGO = '#3F62A8';
const APRICOT = '#FFB27A';
const MOSS = '#8FAE54';

// ---- tops ----

export interface Top {
  body(): string;
  sleeve?(side: Side): string;
}

/** The pieces of a sleeve above and below the elbow. */
export const upperSleeve = (top: Top, side: Side) => cut(top.sleeve?.(side) ?? '', elbow(side), arm(side)[1], 25);
export const lowerSleeve = (top: Top, side: Side) => cut(top.sleeve?.(side) ?? '', elbow(side), arm(side)[4], 25);

/** The colour of the bathrobe between her old clothes and her new ones. */
export const ROBE = '#BFE3C0';

const BUST = (colour: string) =>
  soft(oval(-25, 366, 19, 8), ramp(colour).deep, 0.28, 5) + soft(oval(27, 366, 19, 8), ramp(colour).deep, 0.38, 5);

/** A top that opens like a peony round her shoulders. */
export const peonyTop: Top = {
  body() {
    const shape = sym(points('0,322 30,308 60,312 58,350 51,386 44,424 50,446 0,452'));
    const petal = (x: number, y: number, w: number, h: number, turn: number, tint: string) =>
      at(
        x,
        y,
        clay(
          `M0 0C${w} ${-h * 0.05} ${w * 1.12} ${-h * 0.85} ${w * 0.28} ${-h}Q0 ${-h * 0.84} ${-w * 0.28} ${-h}C${-w * 1.12} ${-h * 0.85} ${-w} ${-h * 0.05} 0 0Z`,
          tint,
          {
            depth: 4.5,
            inside: brush(
              [
                [0, -4],
                [1, -h * 0.4],
                [0, -h * 0.7],
              ],
              2,
              ramp(tint).deep,
              0.35,
            ),
          },
        ),
        1,
        turn,
      );
    const outer = pair(
      (side) =>
        petal(side * 40, 366, 27, 78, side * 31, mix(PEONY, '#FFFFFF', 0.3)) +
        petal(side * 26, 368, 25, 66, side * 12, PEONY),
    );
    const inner =
      pair(
        (side) =>
          petal(side * 38, 384, 24, 56, side * 40, PEONY) +
          petal(side * 17, 388, 23, 54, side * 12, mix(PEONY, '#FFFFFF', 0.38)),
      ) + petal(0, 392, 22, 50, 0, mix(PEONY, '#FFFFFF', 0.16));
    return (
      clay(shape, PEONY, {
        depth: 8,
        inside: BUST(PEONY) + creases('-38,404 -26,416 -14,428/38,404 26,416 14,428', PEONY),
      }) +
      outer +
      inner +
      clay(sym(points('0,424 45,421 47,438 0,443')), CREAM, { depth: 3 }) +
      at(0, 432, clay(oval(0, 0, 6.5), GOLD, { depth: 2 }) + fill(oval(-1.8, -2, 1.8), '#FFFFFF', 0.9))
    );
  },
};

/** A plum twig in blue thread. */
const stitched = (path: readonly Point[], spots: readonly (readonly [number, number, number])[]) =>
  brush(path, 2.6, INDIGO, 0.9, { w0: 0.8, w1: 0.4 }) +
  spots
    .map(([x, y, r]) =>
      at(
        x,
        y,
        petals({ count: 5, reach: r, wide: 0.95 }, mix(INDIGO, '#9FC0F0', 0.55), INDIGO) +
          fill(oval(0, 0, r * 0.2), GOLD),
      ),
    )
    .join('');

/** A white blouse with wide sleeves and a collar like two leaves. */
export const plumBlouse: Top = {
  sleeve(side) {
    const j = part(arm(side), 0, 0.92, 7);
    const cuff = part(arm(side), 0.87, 0.97, 3);
    const folds = [0.25, 0.45, 0.62, 0.78].map((share) => {
      const [x, y] = sample(j, 2, share, 1)[0];
      return crease(
        [
          [x - side * 21, y - 7],
          [x - side * 3, y + 5],
          [x + side * 17, y],
        ],
        '#F3DCCB',
        5,
        0.7,
      );
    });
    const [wx, wy] = cuff[1];
    return (
      clay(
        limb(j, (t) => 5 + Math.sin(t * 2.6) * 8, 0.7),
        CREAM,
        { depth: 8, dark: 0.42, inside: folds.join('') },
      ) +
      clay(limb(cuff, 5.5, 0.3, 0.3), INDIGO, {
        depth: 3,
        inside: [-9, 0, 9].map((dx) => fill(oval(wx + dx, wy, 2), '#FFFFFF', 0.9)).join(''),
      })
    );
  },
  body() {
    const shape = sym(points('0,300 20,294 38,275 56,283 65,311 59,350 52,388 45,424 52,450 0,455'));
    const collar = pair((side) =>
      clay(curve(onSide('1,306! 14,296 31,272! 47,279 44,304 24,322 8,322', side)), '#FFFFFF', {
        depth: 3,
        inside: brush(onSide('6,316 24,314 39,300 42,284', side), 2.2, INDIGO, 0.85, { w0: 1, w1: 1 }),
      }),
    );
    return (
      clay(shape, CREAM, {
        depth: 8,
        dark: 0.42,
        inside:
          BUST('#F3D9CC') +
          line('M0 320V452', '#E9CDBD', 2.4, 0.8) +
          stitched(points('50,424 38,386 44,346 30,326'), [
            [39, 392, 8],
            [44, 366, 9],
            [36, 344, 7],
            [47, 412, 6],
          ]) +
          stitched(points('-48,426 -40,402 -44,384'), [
            [-42, 398, 7],
            [-46, 416, 5],
          ]),
      }) +
      collar +
      [340, 364, 388, 412].map((y) => clay(oval(0, y, 3.6), INDIGO, { depth: 1.4 })).join('')
    );
  },
};

/** A knitted top, as warm as toast with jam. */
export const apricotKnit: Top = {
  sleeve(side) {
    const j = part(arm(side), 0, 0.4, 5);
    const cuff = part(arm(side), 0.35, 0.43, 3);
    return (
      clay(
        limb(j, (t) => 5 + t * 4, 0.3),
        APRICOT,
        { depth: 8, inside: limbRibs(j) },
      ) + clay(limb(cuff, 8.5, 0.35, 0.35), CREAM, { depth: 3 })
    );
  },
  body() {
    const shape = sym(points('0,296 22,291 38,276 56,282 66,310 60,350 54,388 47,424 54,446 0,451'));
    const berries = [
      [-30, 350],
      [0, 360],
      [30, 350],
      [-15, 384],
      [15, 384],
      [-34, 402],
      [34, 402],
    ]
      .map(
        ([x, y]) =>
          fill(heart(x, y + 1, 6.4), '#D9506B') +
          blade(x, y - 4, 7, -40, MOSS, 0.6) +
          blade(x, y - 4, 7, 40, MOSS, 0.6),
      )
      .join('');
    const cables = [-42, -20, 20, 42]
      .map((x) => Array.from({ length: 12 }, (_, i) => `M${x - 3} ${306 + i * 12}q3 6 6 0`).join(''))
      .join('');
    return (
      clay(shape, APRICOT, {
        depth: 9,
        inside: BUST(APRICOT) + line(cables, ramp(APRICOT).deep, 2, 0.4) + berries + ribs(-56, 436, 112, 18, APRICOT),
      }) +
      clay(curve(points('-40,272 -22,292 0,299 22,292 40,272 46,279 26,303 0,311 -26,303 -46,279')), CREAM, {
        depth: 3.4,
        inside: ribs(-46, 270, 92, 44, '#EBC7B4'),
      })
    );
  },
};
const limbRibs = (j: readonly Joint[]) =>
  j
    .slice(1, 4)
    .map(([x, y]) => line(`M${x - 26} ${y}q26 9 52 0`, ramp(APRICOT).deep, 2, 0.3))
    .join('');

// ---- skirts ----

/** The lower layer swings a little later than the upper one. */
export interface Skirt {
  upper(): string;
  lower(): string;
}

/** Petals of cream silk that lap over each other and end in rosy tips. */
const petalRow = (list: readonly number[], foot: number, tint: string) => {
  const petal = (i: number, foot: number, tint: string) => {
    const [root, tip] = [i * 12.5, i * 33];
    const on = (share: number, across: number): Point => [
      root + (tip - root) * share ** 1.2 + across,
      426 + (foot - 426) * share,
    ];
    const shape = curve([
      [root - 12, 426, true],
      on(0.35, -25),
      on(0.72, -34),
      on(0.9, -19),
      [tip, foot, true],
      on(0.9, 19),
      on(0.72, 34),
      on(0.35, 25),
      [root + 12, 426, true],
    ]);
    const vein = (across: number) =>
      crease([on(0.06, across * 0.3), on(0.5, across), on(0.84, across * 0.6)], tint, 4, 0.4);
    return clay(shape, tint, {
      depth: 7,
      dark: 0.5,
      inside: glow(tip, foot, 62, PEONY, 0.95, 96) + vein(0) + vein(-15) + vein(15),
    });
  };
  return list.map((i) => petal(i, foot - Math.abs(i) * 9, tint)).join('');
};
export const petalSkirt: Skirt = {
  lower: () => petalRow([-2.6, 2.6, -1.3, 1.3, 0], 758, '#FFDDD6') + petalRow([-3, 3, -2, 2, -1, 1], 732, '#FFEDE2'),
  upper: () =>
    petalRow([-2.5, 2.5, -1.5, 1.5, -0.5, 0.5], 690, CREAM) +
    clay(sym(points('0,424 40,422 45,440 0,445')), PEONY, { depth: 4 }),
};

/** An indigo wrap skirt with a border of white stitches. */
export const wrapSkirt: Skirt = {
  lower() {
    const under = curve(points('-41,428! 41,428! 62,480 84,590 98,776! 60,788 0,792 -60,788 -98,776! -84,590 -62,480'));
    return clay(under, mix(INDIGO, '#8FB0F0', 0.42), {
      depth: 9,
      inside:
        creases('30,560 44,660 52,784/44,520 68,640 82,780', INDIGO, 8, 0.4) +
        fill('M-110 768Q0 788 110 762V778Q0 804 -110 784Z', CREAM),
    });
  },
  upper() {
    const over = curve(points('-41,428! 41,428! 60,476 74,560 70,640 44,720 22,786! -40,790 -98,776! -84,590 -62,480'));
    const sprigs = [
      [-66, 724],
      [-34, 738],
      [-2, 730],
      [-74, 650],
      [-46, 668],
      [30, 690],
      [52, 610],
    ]
      .map(([x, y], i) =>
        at(
          x,
          y,
          petals({ count: 5, reach: 11, wide: 0.95 }, '#FFFFFF', '#BFD3F5') +
            fill(oval(0, 0, 2.2), GOLD) +
            blade(8, 10, 13, 110 + i * 20, '#A9C3F0', 0.5),
        ),
      )
      .join('');
    const folds = creases(
      '-30,440 -44,560 -62,760/-8,440 -14,580 -24,770/18,440 24,540 6,700/40,440 56,520 52,600',
      INDIGO,
      8,
      0.42,
    );
    return (
      clay(over, INDIGO, {
        depth: 10,
        inside: folds + sprigs + line('M-100 764Q-40 778 24 774', CREAM, 6),
      }) +
      brush(points('75,540 71,634 44,714 22,782'), 6, CREAM, 1, { w0: 0.3, w1: 1, count: 20 }) +
      clay(sym(points('0,424 40,422 45,441 0,446')), mix(INDIGO, '#FFFFFF', 0.18), { depth: 4 }) +
      bow(46, 470, 0.72, CREAM)
    );
  },
};

/** Moss green with wooden buttons and pockets for everything that grows. */
export const buttonSkirt: Skirt = {
  lower: () =>
    clay(
      curve(
        points(
          '-40,560! 40,560! 84,640 113,722! 100,738 86,726 70,742 54,730 36,746 18,733 0,748 -18,733 -36,746 -54,730 -70,742 -86,726 -100,738 -113,722! -84,640',
        ),
      ),
      CREAM,
      {
        depth: 7,
        dark: 0.42,
        inside: [-90, -70, -52, -35, -18, 0, 18, 35, 52, 70, 90]
          .map((x) => fill(oval(x, 728 - Math.abs(x) * 0.08, 2.6), '#E7C4B0'))
          .join(''),
      },
    ),
  upper() {
    const shape = curve(
      points('-41,428! 41,428! 64,486 88,590 108,700! 56,716 0,720 -56,716 -108,700! -88,590 -64,486'),
    );
    const pocket = (side: Side) =>
      clay(curve(flip(points('24,520! 70,512! 78,572 64,586 34,590 24,576'), side)), mix(MOSS, '#FFFFFF', 0.14), {
        depth: 4,
        inside: line(`M${side * 26} 530L${side * 72} 522`, CREAM, 2, 0.9, 'stroke-dasharray="5 4"'),
      });
    const folds = creases(
      '-24,444 -46,560 -66,706/24,444 46,600 62,706/-40,444 -70,560 -92,690/40,444 70,560 92,690',
      MOSS,
      8,
      0.42,
    );
    return (
      at(
        -52,
        520,
        [-10, 2, 12]
          .map((x, i) =>
            at(
              x,
              0,
              flower((['daisy', 'poppy', 'daisy'] as const)[i], 0, -13 - (i % 2) * 7, 9) +
                line('M0 -4V12', '#5E9A4E', 2),
            ),
          )
          .join(''),
      ) +
      clay(shape, MOSS, {
        depth: 10,
        inside:
          folds +
          fill(box(-11, 420, 22, 310, 0), mix(MOSS, '#FFFFFF', 0.16)) +
          line('M-11 440V718M11 440V718', deep(MOSS, 0.9), 2, 0.5),
      }) +
      at(
        -50,
        516,
        [-12, 4, 16].map((x, i) => flower((['daisy', 'poppy', 'daisy'] as const)[i], x, -7 - (i % 2) * 7, 9)).join(''),
      ) +
      pair(pocket) +
      [466, 514, 562, 610, 658]
        .map(
          (y) =>
            clay(oval(0, y, 6.4), '#C98A52', { depth: 2 }) +
            fill(oval(-2, y, 1), '#6E4526') +
            fill(oval(2, y, 1), '#6E4526'),
        )
        .join('') +
      clay(sym(points('0,424 40,422 45,440 0,445')), mix(MOSS, '#5E7A34', 0.3), { depth: 4 })
    );
  },
};

// ---- shoes: 0,0 is the ankle, the toe points down ----

const worn = (side: Side, drawing: string) => onFoot(side, drawing, 1.22);
/** The toe cap, and behind the foot the inside of the heel. */
const slipper = (colour: string, foot: string, inside: string) =>
  clay(curve(points('-18,26 -17,12 -8,6 8,6 17,12 18,26 0,40')), ramp(colour).deep, { depth: 3 }) +
  soft(oval(0, 20, 12, 8), ramp(colour).ink, 0.5, 3) +
  foot +
  clay(curve(points('-19,22! -14,27 -8,34 0,37 8,34 14,27 19,22! 23,38 20,52 9,60 -7,60 -19,52 -22,38')), colour, {
    depth: 6,
    inside,
  }) +
  fill(oval(-10, 45, 5, 2.8), '#FFFFFF', 0.85, 'transform="rotate(-28 -10 45)"');
/** Satin with ribbons that cross over the ankle. `foot` is what shows in the shoe, drawn round its own 0,0. */
export const satinFlat = (side: Side, foot = '') => {
  const ribbon = (path: string) => brush(points(path), 6, mix(PEONY, '#FFFFFF', 0.22), 1, { w0: 1, w1: 1, count: 12 });
  return worn(
    side,
    slipper(PEONY, foot, '') +
      ribbon('-17,24 -8,8 11,-12') +
      ribbon('17,24 8,8 -11,-12') +
      ribbon('-11.5,-18 0,-13 11.5,-18') +
      bow(0, -14, 0.42, PEONY) +
      clay(oval(0, 42, 5), GOLD, { depth: 1.6 }) +
      fill(oval(-1.6, 40.4, 1.4), '#FFFFFF', 0.9),
  );
};
export const stitchedShoe = (side: Side, foot = '') =>
  worn(
    side,
    slipper(INDIGO, foot, fill('M-30 55H30V64H-30Z', CREAM)) +
      clay(curve(points('-17,8 0,15 17,8 18,15 0,22 -18,15')), INDIGO, { depth: 2.4 }) +
      clay(oval(14, 13, 3.6), CREAM, { depth: 1.4 }) +
      at(1, 46, petals({ count: 5, reach: 9, wide: 0.95 }, '#FFFFFF', '#BFD3F5') + fill(oval(0, 0, 2), GOLD)),
  );
export const rainBoot = (side: Side) => {
  const [x, y] = ankle(side);
  const colour = '#E4506E';
  return at(
    x - side * 1,
    y,
    clay(
      curve(points('-22,-104! 0,-108 22,-104! 21,-40 18,-6 21,24 20,48 8,56 -8,56 -20,48 -21,24 -18,-6 -21,-40')),
      colour,
      {
        depth: 7,
        inside:
          fill('M-30 44H30V60H-30Z', CREAM) +
          fill('M-30 -110H30V-92H-30Z', CREAM) +
          [
            [-10, -70],
            [11, -52],
            [-9, -30],
            [10, -10],
            [-8, 10],
          ]
            .map(([px, py]) => fill(oval(px, py, 4.4), '#FFF3E2', 0.95))
            .join(''),
      },
    ) +
      line('M-14 -84Q-16 -40 -13 -8', '#FFFFFF', 4, 0.7) +
      fill(oval(-9, 30, 4.6, 2.4), '#FFFFFF', 0.9, 'transform="rotate(-24 -9 30)"'),
    1,
    side < 0 ? 4 : -6,
  );
};

// ---- in the hair ----

export const peonyComb = () =>
  at(
    -78,
    66,
    blade(0, 4, 34, -64, '#57B36A', 0.5) +
      blade(2, 2, 32, 34, '#7CCB7E', 0.5) +
      flower('peony', 0, 0, 25, '#F4719B') +
      flower('peony', 25, -21, 15, '#FFC3D4') +
      clay(oval(-21, 16, 5), GOLD, { depth: 2 }),
  );
export const plumTwig = () =>
  at(
    84,
    88,
    brush(points('-6,10 8,-2 32,-36 44,-74'), 6, '#8A5A4A', 1, { w0: 1, w1: 0.3, count: 18 }) +
      brush(points('24,-20 46,-30 60,-48'), 4, '#8A5A4A', 1, { w0: 1, w1: 0.3 }) +
      [
        [34, -50, 14, '#F98CAE'],
        [20, -20, 13, '#FFFFFF'],
        [58, -34, 11, '#FFB3C8'],
        [46, -78, 9, '#F98CAE'],
        [-8, 8, 11, '#FFFFFF'],
      ]
        .map(([x, y, r, colour]) => flower('camellia', x as number, y as number, r as number, colour as string))
        .join(''),
    0.92,
    -14,
  );
export const headscarf = () => {
  const band = curve(
    points('-96,92 -92,64 -70,36 -36,16 0,10 36,16 70,36 92,64 96,92 82,74 58,50 28,37 0,34 -28,37 -58,50 -82,74'),
  );
  const dots = [
    [-78, 62],
    [-54, 38],
    [-26, 24],
    [4, 20],
    [32, 26],
    [58, 40],
    [80, 64],
  ]
    .map(([x, y]) => fill(oval(x, y, 4.2), CREAM))
    .join('');
  return (
    clay(band, '#D9506B', { depth: 5, inside: dots }) +
    at(
      34,
      12,
      bow(0, 0, 1.05, '#D9506B') +
        [
          [-17, -7],
          [17, -6],
        ]
          .map(([x, y]) => fill(oval(x, y, 3), CREAM))
          .join(''),
      1,
      14,
    )
  );
};

// ---- in the hand; what lies behind the hand and what hangs before it ----

export interface Held {
  behind(): string;
  before(): string;
}
export const held = (drawing: string) => inHand(drawing, who.width);
/** The handle is long, so that the hand carries the flowers and doesn't lie among them. */
const HANGS = 34;
const carrier = (half: number, colour: string, width: number) => {
  const [rim, top] = [HANGS + 44, HANGS + 8];
  const d = `M${-half} ${rim}C${-half} ${top - 14} ${-half * 0.7} -2 0 -2C${half * 0.7} -2 ${half} ${top - 14} ${half} ${rim}`;
  return line(d, ramp(colour).deep, width + 2) + line(d, colour, width - 1);
};
export const tulipBasket: Held = {
  behind: () =>
    held(
      carrier(38, '#EDBE82', 5) + at(0, HANGS + 44, bunch('tulip', { w: 104, h: 54, r: 13.5, count: 9, leaves: 11 })),
    ),
  before: () =>
    held(
      at(
        0,
        HANGS,
        clay('M-44 40H44L34 90Q33 96 26 96H-26Q-33 96 -34 90Z', '#EDBE82', {
          depth: 7,
          inside: line(
            'M-50 54q8 6 16 0t16 0t16 0t16 0t16 0t16 0M-50 68q8 -6 16 0t16 0t16 0t16 0t16 0t16 0M-50 82q8 6 16 0t16 0t16 0t16 0t16 0t16 0',
            '#B9793E',
            2.6,
            0.6,
          ),
        }) +
          clay(box(-47, 36, 94, 11, 5), '#F7D6A2', { depth: 3 }) +
          bow(0, 48, 0.6, PEONY),
      ),
    ),
};
export const porcelainPail: Held = {
  behind: () =>
    held(
      carrier(33, GOLD, 4) +
        at(
          0,
          HANGS + 42,
          bunch('hydrangea', {
            w: 92,
            h: 44,
            r: 16.5,
            count: 5,
            leaves: 9,
            colours: ['#7E9BE8', '#FFFFFF', '#A9BEF4'],
          }),
        ),
    ),
  before: () =>
    held(
      at(
        0,
        HANGS,
        clay('M-37 38H37L29 90Q28 96 22 96H-22Q-28 96 -29 90Z', '#FFFDF8', {
          depth: 7,
          inside:
            fill('M-50 44H50V49H-50ZM-50 85H50V90H-50Z', INDIGO) +
            at(
              0,
              67,
              petals({ count: 5, reach: 13, wide: 0.95 }, mix(INDIGO, '#9FC0F0', 0.5), INDIGO) +
                fill(oval(0, 0, 2.6), GOLD) +
                blade(-13, 3, 13, -78, INDIGO) +
                blade(13, 3, 13, 78, INDIGO),
            ),
        }) + clay(box(-39, 34, 78, 7, 3.5), INDIGO, { depth: 2 }),
      ),
    ),
};
/** The fist closes round the paper where it is narrow; the flowers lean away from her arm. */
export const newspaperSunflowers: Held = {
  behind: () =>
    held(
      at(
        0,
        0,
        at(0, -52, bunch('sunflower', { w: 112, h: 84, r: 24, count: 6, leaves: 7 })) +
          clay('M-46 -74Q-20 -56 2 -66Q24 -56 48 -76L13 30Q0 38 -11 30Z', '#F4EDE0', {
            depth: 6,
            inside:
              line('M-30 -46H32M-26 -36H12M-24 -26H28M-20 -16H10M-18 -6H20M-12 4H12', '#A99C94', 2.4, 0.55) +
              line('M-46 -74L-5 30M48 -76L6 30', '#DCCDBB', 2.4, 0.8),
          }),
        1,
        34,
      ),
    ),
  before: () => held(at(-9, 17, bow(0, 0, 0.62, '#D9506B'), 1, 34)),
};
