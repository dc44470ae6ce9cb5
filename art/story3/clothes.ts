/** Her clothes, on the canvas that all people share. */
import {
  at,
  blur,
  bow,
  brush,
  clay,
  clip,
  crease,
  curve,
  deep,
  define,
  dots,
  fill,
  glow,
  heart,
  type Joint,
  limb,
  linAt,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  pale,
  part,
  patch,
  ramp,
  sample,
  soft,
  star,
  sym,
  tile,
} from '../kit';
import { inHand } from '../person/bags';
import * as body from '../person/body';
import { cut, onSide } from '../person/figure';
import { ankle, arm, elbow, GRIP, type Side, wrist } from '../person/measures';
import { points } from '../person/points';
import { onFoot } from '../person/shoes';
import { creases, ribs } from '../person/tops';
import { sleepShorts, sleepTop } from '../person/underwear';
import { blade, fruit } from '../room/gardenPlants';
import { who } from './face';
import { seal } from './seal';

const SEA = '#4DA6C9';
const LEMON = '#FFD84A';
const JADE = '#4DB08A';
export const GREY = '#A9A3B5';

/** One outfit in the layers of the wardrobe. */
export interface Dress {
  /** Behind the legs. */
  lining(): string;
  skirt(): string;
  body(): string;
  /** Each piece turns with its own half of the arm. */
  upperSleeve(side: Side): string;
  lowerSleeve(side: Side): string;
  /** Over the upper sleeve. */
  shoulder(side: Side): string;
}

/** A bare foot that fades into the leg above it, so that no edge shows round the ankle. */
export function bareFoot(side: Side, look: body.Bare = { who }): string {
  const [x, y] = ankle(side);
  const paint = linAt(['#000000', '#FFFFFF'], 0, y - 14, 0, y + 5);
  const mask = define(
    `<mask id="@" maskUnits="userSpaceOnUse" x="${x - 60}" y="${y - 40}" width="120" height="140">${fill(`M${x - 60} ${y - 40}h120v140h-120Z`, paint)}</mask>`,
  );
  return `<g mask="url(#${mask})">${body.foot(side, look)}</g>`;
}

/** Long soft folds: shade, and a little light beside it. */
const hemFolds = (list: string, colour: string, width = 8, opacity = 0.34) => {
  const paths = list.split('/').map(points);
  const strokes = (dx: number, own: string) =>
    paths
      .map((path) =>
        brush(
          path.map(([x, y]): Point => [x + dx, y]),
          width,
          own,
          1,
          { w0: 0.1, w1: 0.9, peak: 0.85 },
        ),
      )
      .join('');
  return blur(strokes(0, colour), 2.6, opacity) + blur(strokes(-width * 0.9, '#FFFFFF'), 2.4, opacity * 0.7);
};

// ---- before ----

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

/** Something round the wrist, with one jewel. */
function bangle(side: Side, colour: string, jewel: string, width = 8): string {
  const [x, y] = wrist(side);
  return at(
    x - side * 0.5,
    y - 20,
    clay(curve(points(`-13,${-width / 2} 0,1 13,${-width / 2} 14,${width / 2} 0,${width} -14,${width / 2}`)), colour, {
      depth: 2.6,
    }) + clay(oval(side * -4, 3, 5.4, 5), jewel, { depth: 2 }),
    1,
    side * 2,
  );
}

// ---- A: sea foam ----

export const sailor: Dress = {
  lining: () =>
    clay(curve(points('-106,688 -70,722 -36,710 0,724 36,710 70,722 106,688 80,620 -80,620')), '#CFE4EE', { depth: 6 }),
  skirt() {
    const shape = curve(
      points(
        '-44,330! 44,330! 66,430 94,560 112,690! 84,704 56,694 28,708 0,698 -28,708 -56,694 -84,704 -112,690! -94,560 -66,430',
      ),
    );
    const wave = Array.from({ length: 12 }, (_, i) => `q${i ? 10 : 10} -13 20 0`).join('');
    return (
      clay(curve(points('-104,684 -70,716 -36,704 0,718 36,704 70,716 104,684 80,660 -80,660')), '#E3F3F8', {
        depth: 5,
      }) +
      clay(shape, '#FFFDF8', {
        depth: 14,
        dark: 0.42,
        inside:
          hemFolds(
            '-20,360 -38,520 -54,700/18,360 34,520 46,700/-4,380 -8,540 -6,700/40,380 66,540 88,690/-40,390 -68,540 -92,690',
            '#DDB4B8',
            10,
            0.5,
          ) +
          line(`M-122 650${wave}`, SEA, 7) +
          line(`M-122 666${wave}`, SEA, 4, 0.7),
      }) +
      pair((s) =>
        at(
          s * 56,
          560,
          clay(curve(points('-23,-20! 23,-20! 21,14 0,22 -21,14')), '#FFFDF8', {
            depth: 4,
            inside: line('M-24 -13H24', SEA, 4),
          }) + (s > 0 ? at(0, 3, seal({ flippers: false }), 0.19) : fill(heart(0, 3, 7), '#FF9B8A')),
          1,
          s * -7,
        ),
      )
    );
  },
  upperSleeve: (side) => {
    const puff = curve(onSide('42,286 62,274 90,286 108,322 112,362 96,380 68,376 50,346', side));
    return (
      clay(puff, '#FFFDF8', {
        depth: 10,
        inside: ['60,286 70,316 74,366', '78,284 90,320 94,366']
          .map((p) => crease(onSide(p, side), '#FFEFE6', 6, 0.35))
          .join(''),
      }) + clay(curve(onSide('62,368 82,380 104,368 108,380 84,392 60,380', side)), SEA, { depth: 3 })
    );
  },
  /** A bracelet of rope with a shell. */
  lowerSleeve: (side) => bangle(side, '#E9C48E', '#FFB7A0'),
  /** She is the captain of her seal. */
  shoulder: (side) =>
    at(
      side * 84,
      326,
      [0, 1].map((i) => line(`M-9 ${i * 8}L0 ${6 + i * 8}L9 ${i * 8}`, i ? '#FF8E7C' : SEA, 4)).join(''),
      1,
      side * -14,
    ),
  body() {
    const yoke = sym(points('0,296 26,290 44,276 60,284 64,310 60,350 50,366 0,374'));
    const collar = curve(
      points(
        '-46,268 -30,290 0,338 30,290 46,268 64,284 74,312 66,350! 34,358 6,352! 0,344 -6,352! -34,358 -66,350! -74,312 -64,284',
      ),
    );
    const trim = (k: number) =>
      line(
        `M${-66 + k} ${342 - k * 0.6}Q-36 ${351 - k} ${-9 - k * 0.2} ${344 - k}M${66 - k} ${342 - k * 0.6}Q36 ${351 - k} ${9 + k * 0.2} ${344 - k}`,
        '#FFFFFF',
        2.8,
        0.95,
      );
    return (
      clay(yoke, '#FFFDF8', { depth: 8 }) +
      at(0, 5, soft(collar, '#8A4A6E', 0.3, 4)) +
      clay(collar, SEA, { depth: 6, inside: trim(0) + trim(7) }) +
      bow(0, 352, 0.95, '#FF8E7C') +
      clay(star(0, 352, 7, 5, 0.55, 0.4), '#FFE9A8', { depth: 2 })
    );
  },
};

/** Clear jelly with a glimmer inside. */
export const jellySandal = (side: Side) =>
  onFoot(side, clay(curve(points('-14,6 0,0 14,6 21,34 17,54 0,62 -16,56 -20,34')), '#FF9D8C', { depth: 3 })) +
  bareFoot(side, { who, nails: '#FF8E7C' }) +
  onFoot(
    side,
    `<g opacity=".88">${clay(curve(points('-19,30 -6,18 8,18 19,30 19,46 8,40 0,50 -8,40 -19,46')), '#FFA797', {
      depth: 4,
      inside: [
        [-10, 32],
        [2, 28],
        [12, 36],
      ]
        .map(([x, y]) => fill(oval(x, y, 4.4, 3.4), '#FFE0D6', 0.8))
        .join(''),
    })}${clay(curve(points('-12,-8 0,-4 12,-8 13,0 0,5 -13,0')), '#FFA797', { depth: 3 })}${clay('M-3 0L3 0L3.6 22L-3.6 22Z', '#FFA797', { depth: 2 })}</g>` +
      [
        [-8, 26],
        [7, 34],
        [0, 22],
      ]
        .map(([x, y]) => fill(star(x, y, 2.8, 4, 0.35, 0.1), '#FFFFFF'))
        .join(''),
  );

/** A net full of the beach. */
export const netBag = () => {
  const shape = curve(points('-22,36 0,40 22,36 42,70 38,104 0,118 -38,104 -42,70'));
  const mesh = Array.from(
    { length: 13 },
    (_, i) => `M${-60 + i * 12} 30L${-10 + i * 12} 130M${60 - i * 12} 30L${10 - i * 12} 130`,
  ).join('');
  return inHand(
    line('M-20 40Q-16 2 0 -4Q16 2 20 40', '#D9A868', 5) +
      fill(shape, '#E6F4F6', 0.55) +
      clip(
        shape,
        at(
          -15,
          92,
          clay(
            curve([
              [0, 14, true],
              [-20, -6],
              [-12, -22],
              [0, -25],
              [12, -22],
              [20, -6],
            ]),
            '#FFB9A2',
            { depth: 4, inside: line('M0 12L-10 -22M0 12L0 -24M0 12L10 -22', '#D97F6C', 1.8, 0.6) },
          ),
        ) +
          at(17, 88, clay(star(0, 0, 20, 5, 0.5, 0.4), '#FFC95C', { depth: 4 })) +
          clay(oval(0, 64, 13, 11), '#BFE3EE', { depth: 4 }) +
          line(mesh, '#C99352', 2.4),
      ) +
      line(shape, '#D9A868', 4.4) +
      line('M-23 38Q0 46 23 38', '#E9C48E', 6),
  );
};

// ---- B: lemon ----

const lemonPrint = (list: string) =>
  points(list)
    .map(([x, y], i) =>
      at(
        x,
        y,
        fill(blade(3, -8, 17, 52, 0.4) + blade(-2, -8, 14, -46, 0.4), '#7DB659') +
          clay(
            curve([
              [-14, 0],
              [-8, -8],
              [4, -9],
              [11, -4],
              [16, 0],
              [11, 5],
              [3, 9],
              [-8, 8],
            ]),
            '#FFD02E',
            { depth: 2.6 },
          ) +
          fill(oval(-4, -4, 3, 1.7), '#FFFFFF', 0.75),
        1.02,
        i * 47,
      ),
    )
    .join('');

export const lemonDress: Dress = {
  lining: () => clay(curve(points('-108,650 -60,690 0,682 60,690 108,650 70,600 -70,600')), '#F3B93A', { depth: 5 }),
  skirt() {
    const shape = curve(
      points(
        '-44,424! 44,424! 78,500 112,590 130,668! 104,686 76,672 48,690 18,676 -12,690 -42,676 -72,690 -100,674 -130,668! -112,590 -78,500',
      ),
    );
    return clay(shape, '#FFF6D8', {
      depth: 14,
      dark: 0.42,
      inside:
        hemFolds(
          '-26,440 -58,560 -76,690/-8,440 -20,560 -18,690/12,440 28,560 36,690/30,440 70,560 94,680',
          '#E9B65C',
          11,
          0.45,
        ) +
        lemonPrint('-64,540 -16,500 42,520 88,606 -100,628 -44,610 14,586 58,648 -10,656') +
        line('M-134 664Q-100 682 -72 684T-12 684T48 684T130 662', LEMON, 7),
    });
  },
  /** A frill that lies on the arm. */
  upperSleeve: (side) =>
    clay(
      curve(onSide('40,270 56,268 76,286 92,322 98,352 90,348 84,358 76,346 68,354 62,338 54,340 50,316', side)),
      LEMON,
      {
        depth: 6,
        inside: ['54,276 70,306 86,348', '50,284 62,312 72,344']
          .map((path) => crease(onSide(path, side), LEMON, 4))
          .join(''),
      },
    ),
  lowerSleeve: (side) => bangle(side, '#8CC26A', '#FFFFFF', 7),
  shoulder: (side) => bow(side * 47, 275, 0.52, '#8CC26A'),
  body() {
    const shape = curve(
      points(
        '-40,316! -20,326 0,330 20,326 40,316! 60,326 57,350 50,386 43,426 44,434 0,440 -44,434 -43,426 -50,386 -57,350 -60,326',
      ),
    );
    const shirring = Array.from({ length: 8 }, (_, i) =>
      line(`M-62 ${346 + i * 11}${'q5 -4 10 0'.repeat(13)}`, '#E9A92E', 2, 0.55),
    ).join('');
    return (
      pair((s) => brush(onSide('42,270 43,294 42,320', s), 10, LEMON, 1, { w0: 1, w1: 1 })) +
      clay(shape, LEMON, { depth: 8, inside: shirring + glow(-24, 350, 22, '#FFF6C8', 0.7, 14) }) +
      clay(
        curve(
          points(
            '-43,312 -22,324 0,328 22,324 43,312 50,326 36,336 24,332 12,341 0,337 -12,341 -24,332 -36,336 -50,326',
          ),
        ),
        '#FFF6D8',
        { depth: 3 },
      ) +
      clay(curve(points('-45,420 0,428 45,420 47,436 0,445 -47,436')), '#FFFDF4', { depth: 3 }) +
      at(0, 0, bow(-24, 434, 0.7, '#8CC26A'))
    );
  },
};

/** Rope soles and ribbons. */
export const espadrille = (side: Side) => {
  const [x, y] = ankle(side);
  const ribbon = (dy: number, turn: number) =>
    at(x, y + dy, clay(curve(points('-15,-4 0,1 15,-4 15,4 0,9 -15,4')), LEMON, { depth: 2 }), 1, turn);
  return (
    bareFoot(side, { who }) +
    ribbon(-58, 9) +
    ribbon(-42, -11) +
    ribbon(-26, 9) +
    at(x + side * 11, y - 62, bow(0, 0, 0.36, LEMON)) +
    onFoot(
      side,
      clay(curve(points('-14,10 -9,20 0,22 9,20 14,10 22,32 20,52 0,58 -20,52 -22,32')), '#FFF6D8', {
        depth: 5,
        inside: at(
          0,
          35,
          clay(
            curve([
              [-11, 0],
              [-6, -7],
              [6, -7],
              [12, 0],
              [6, 7],
              [-6, 7],
            ]),
            LEMON,
            { depth: 2 },
          ),
        ),
      }) +
        clay(curve(points('-23,42 -18,54 0,60 18,54 23,42 24,55 14,67 0,69 -14,67 -24,55')), '#D9A868', {
          depth: 3,
          inside: Array.from({ length: 11 }, (_, i) => line(`M${-25 + i * 5} 40l5 32`, '#FFEBC0', 1.8, 0.8)).join(''),
        }),
    )
  );
};
export const lemonBasket = () =>
  inHand(
    line('M-34 56Q-30 -2 0 -4Q30 -2 34 56', '#C48A48', 7) +
      line('M-34 56Q-30 -2 0 -4Q30 -2 34 56', '#F0CB8C', 2.4) +
      at(-17, 50, fruit(0, 0, 15, LEMON)) +
      at(16, 48, fruit(0, 0, 16, '#FFCB2E')) +
      at(0, 40, fruit(0, 0, 13, '#FFE06A')) +
      fill(blade(-28, 52, 28, -50, 0.4) + blade(28, 52, 28, 56, 0.4), '#7DB659') +
      clay(curve(points('-42,54! 0,60 42,54! 36,92 28,106 0,110 -28,106 -36,92')), '#E9BC78', {
        depth: 7,
        inside: Array.from({ length: 5 }, (_, r) =>
          line(`M-50 ${64 + r * 10}${'q5 -7 10 0'.repeat(10)}`, r % 2 ? '#C48A48' : '#FFE9BC', 3.6, 0.75),
        ).join(''),
      }) +
      line('M-42 56Q0 64 42 56', '#F6D79E', 6),
  );

// ---- C: dragon king ----

const scales = (x: number, y: number, w: number, h: number, size: number) =>
  Array.from({ length: Math.ceil(h / size) }, (_, r) => {
    const d = `M${num(x - (r % 2) * size * 0.6)} ${num(y + r * size * 0.86)}${`q${num(size * 0.6)} ${num(size * 1.1)} ${num(size * 1.2)} 0`.repeat(Math.ceil(w / size / 1.2) + 1)}`;
    return at(0, 2, line(d, deep(JADE, 1), 2.4, 0.55)) + line(d, '#C9F5D6', 2, 0.8);
  }).join('');

export const dragon: Dress = {
  lining: () =>
    clay(curve(points('-70,640 -96,790 -50,820 0,790 44,760 90,700 60,600 -60,600')), '#F26A5B', {
      depth: 9,
      inside: creases('-50,640 -62,730 -60,820/-10,640 -16,720 -14,810/30,640 36,700 44,770', '#F26A5B', 10, 0.6),
    }),
  skirt() {
    const shape = curve(
      points(
        '-44,424! 44,424! 70,490 86,560 100,628! 84,650 66,636 58,668 34,652 24,694 -4,676 -16,726 -44,706 -58,764 -84,738 -104,780! -100,660 -80,510',
      ),
    );
    const foam = 'M100 628Q90 652 66 636Q62 668 34 652Q28 696 -4 676Q-12 728 -44 706Q-54 766 -84 738Q-94 770 -104 780';
    return (
      clay(shape, JADE, {
        depth: 13,
        inside:
          scales(-130, 440, 250, 340, 25) +
          hemFolds('-20,440 -44,580 -66,740/6,440 4,560 -2,680/26,440 48,540 62,640', '#1F7A62', 11, 0.4) +
          glow(-50, 520, 60, '#D6FFE2', 0.4, 90),
      }) +
      line(foam, '#FFFFFF', 9) +
      line(foam, '#BFEFE6', 3.4, 0.9) +
      points('-92,764 -52,734 -12,704 28,672 62,650')
        .map(([x, y]) => clay(oval(x, y + 8, 5), '#FFFDF8', { depth: 1.8 }))
        .join('')
    );
  },
  /** The viewer's left arm is a breaking wave, the other one wears armour. */
  upperSleeve(side) {
    if (side > 0)
      return at(
        69,
        338,
        clay(curve(points('-19,-12 0,-6 19,-15 21,3 0,12 -19,6')), '#F2B544', {
          depth: 3.4,
          inside: line('M-22 -2Q0 6 22 -6', '#FFF0B8', 2.2, 0.9),
        }) + clay(oval(0, 2, 6.4), '#F26A5B', { depth: 2.2 }),
        1,
        -12,
      );
    const cloth = part(arm(side), 0, 0.72, 7);
    return cut(
      clay(limb(cloth, 8), JADE, { depth: 8, inside: scales(-150, 270, 120, 230, 19) }),
      elbow(side),
      arm(side)[1],
      22,
    );
  },
  /** The hand belongs to the sleeve, which hides the rest of the arm. */
  lowerSleeve(side) {
    if (side > 0) return bangle(side, '#F2B544', '#FFFDF8', 12);
    const bell = curve(
      points(
        '-108,418 -84,418 -74,452 -66,496 -62,522! -74,534 -84,522 -96,540 -108,524 -122,538 -140,516! -128,484 -116,452',
      ),
    );
    const foam = 'M-62 520Q-74 540 -84 522Q-96 546 -108 524Q-122 544 -140 514';
    return (
      body.hand(side, { who, nails: '#F2B544' }) +
      at(0, 5, soft(curve(points('-122,500 -80,500 -84,528 -112,528')), '#B4515F', 0.35, 4)) +
      clay(bell, JADE, {
        depth: 9,
        inside: scales(-170, 410, 130, 150, 19) + brush(points('-100,426 -104,470 -114,512'), 7, '#D6FFE2', 0.45),
      }) +
      line(foam, '#FFFFFF', 8) +
      line(foam, '#BFEFE6', 3) +
      points('-146,508 -134,536 -58,516')
        .map(([x, y], i) => clay(oval(x, y, 5 - i * 0.7), '#E6FBF6', { depth: 1.6 }))
        .join('')
    );
  },
  /** Scales that stand up like a wave. */
  shoulder: (side) =>
    side < 0
      ? ['-50,276 -74,272 -92,296 -84,308 -66,298 -52,300', '-56,292 -78,292 -95,318 -87,330 -70,318 -58,318']
          .reverse()
          .map((path) => clay(curve(points(path)), '#6FCBA2', { depth: 4 }))
          .join('')
      : clay(curve(points('38,276! 50,268 66,276 78,292 80,314 70,306 64,318 56,306 46,314 42,296')), '#FFB9A2', {
          depth: 4,
          inside: line('M38 276L44 310M40 274L58 308M42 272L72 308M46 270L80 300', '#E07F6C', 2, 0.6),
        }) + clay(oval(41, 275, 5), '#FFFDF8', { depth: 1.8 }),
  body() {
    const shape = curve(
      points(
        '-62,282! -44,270 -30,292 0,322 30,322 52,312! 60,326 57,350 50,386 43,428 44,436 0,442 -44,436 -43,428 -50,386 -58,350',
      ),
    );
    const collar = points('-56,274 -34,296 0,324 30,325 54,313');
    return (
      clay(shape, JADE, { depth: 9, inside: scales(-80, 300, 160, 140, 17) + glow(-26, 348, 26, '#D6FFE2', 0.5, 16) }) +
      brush(collar, 9, '#F2B544', 1, { w0: 0.8, w1: 0.8 }) +
      brush(
        collar.map(([x, y]): Point => [x, y - 2]),
        2.2,
        '#FFF0B8',
        0.9,
      ) +
      clay(curve(points('-46,422 0,430 46,422 48,442 0,452 -48,442')), '#F26A5B', {
        depth: 4,
        inside: line('M-50 436Q0 446 50 436', '#FFC0A8', 2.4, 0.8),
      }) +
      clay(oval(0, 438, 12, 12), '#F2B544', { depth: 4 }) +
      clay(oval(0, 438, 7), '#FFFDF8', { depth: 3 })
    );
  },
};

/** Coral that has grown round the foot. */
export const coralSandal = (side: Side) =>
  onFoot(side, clay(curve(points('-14,6 0,0 14,6 20,34 16,53 0,61 -15,55 -19,34')), '#D9493F', { depth: 3 })) +
  bareFoot(side, { who, nails: '#F2B544' }) +
  onFoot(
    side,
    ['M-18 40Q-4 34 2 20Q6 8 12 -4', 'M18 38Q8 32 2 20', 'M-12 6Q-4 12 2 20', 'M2 20Q-6 26 -14 24', 'M6 10L15 12']
      .map((d) => line(d, '#D9493F', 7.5) + line(d, '#F57A68', 5))
      .join('') +
      line('M-13 -8Q0 -2 13 -8', '#F57A68', 6) +
      clay(oval(2, 20, 5), '#FFFDF8', { depth: 1.8 }),
  );
export const conchBag = () => {
  const shell = curve([
    [-40, 64],
    [-30, 42],
    [-6, 36],
    [20, 40],
    [40, 56],
    [48, 78],
    [34, 98],
    [8, 108],
    [-14, 118],
    [-24, 106],
    [-34, 90],
  ]);
  return inHand(
    line('M-26 46Q-18 -2 0 -4Q18 -2 26 46', '#F2B544', 3) +
      Array.from({ length: 13 }, (_, i) => {
        const [x, y] = sample(
          [
            [-26, 46],
            [-16, 8],
            [0, -4],
            [16, 8],
            [26, 46],
          ],
          13,
        )[i];
        return clay(oval(x, y, 4), '#FFFDF8', { depth: 1.5 });
      }).join('') +
      [
        [-22, 42, -24],
        [2, 34, -2],
        [26, 42, 24],
      ]
        .map(([x, y, t]) => at(x, y, clay('M-8 6Q0 -20 8 6Z', '#FFC9A8', { depth: 2.6 }), 1, t))
        .join('') +
      clay(shell, '#FFD9BE', {
        depth: 8,
        inside: line('M-34 52Q0 66 42 60M-36 66Q4 84 46 78M-32 84Q0 98 32 96', '#EE9E82', 4, 0.6),
      }) +
      clay(
        curve([
          [-18, 72],
          [6, 66],
          [26, 76],
          [16, 94],
          [-8, 104],
          [-16, 92],
        ]),
        '#F57A68',
        { depth: 5 },
      ) +
      fill(
        curve([
          [-8, 80],
          [8, 76],
          [16, 82],
          [6, 92],
          [-6, 96],
        ]),
        pale('#F57A68', 0.4),
      ),
  );
};
