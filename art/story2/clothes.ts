/** What the editor wears: one sack of a dress for three years, then three headlines. Her arms and legs give the joints. */
import {
  at,
  box,
  brush,
  clay,
  crease,
  curve,
  fill,
  glint,
  type Joint,
  knob,
  limb,
  line,
  mix,
  oval,
  type Point,
  pair,
  pale,
  part,
  patch,
  ramp,
  SKIN,
  sample,
  soft,
  sym,
} from '../kit';
import { onSide } from '../person/figure';
import { arm, GRIP, type Side } from '../person/measures';
import { points } from '../person/points';
import { onFoot } from '../person/shoes';
import { creases } from '../person/tops';
import { newsprint, proof, title } from './print';

const MARIGOLD = '#FFB52E';
const TOMATO = '#EF5A45';
const IVORY = '#FFF8EC';
const PAPER = '#FFFBF2';
const GOLD = '#FFC53D';

export interface Suit {
  body(): string;
  /** The whole sleeve without its hand; none for bare arms. */
  sleeve?(side: Side): string;
  /** What lies over everything: a scarf, a bow. */
  over?(): string;
}

/** Folds that gather at an elbow or a cuff. */
const gathers = (joints: readonly Joint[], shares: number[], colour: string, reach: number) =>
  shares
    .map((share, i) => {
      const [x, y] = sample(joints, 2, share, 1)[0];
      const turn = i % 2 ? 1 : -1;
      return crease(
        [
          [x - reach * turn, y - 5],
          [x - 3 * turn, y + 4],
          [x + reach * 0.7 * turn, y + 1],
        ],
        colour,
        4.4,
        0.42,
      );
    })
    .join('');

// ---- before ----

export const KHAKI = '#B3A57E';

/** A dress without any opinion. */
export const sack = {
  body: () =>
    clay(sym(points('0,300 18,296 32,276 56,282 65,312 62,360 60,410 62,470 64,500 0,506')), '#B9AEB0', {
      depth: 10,
      inside:
        creases('-40,360 -20,374 0,370/44,400 22,412 4,408/-50,440 -24,452 -2,448', '#B9AEB0', 6, 0.36) +
        soft(oval(22, 392, 12, 9), '#8C6A45', 0.4, 2),
    }),
  skirt: () =>
    clay(
      curve(points('-60,440! 60,440! 72,520 80,610 84,716! 40,724 4,718 -34,726 -80,714! -78,610 -70,520')),
      '#B9AEB0',
      {
        depth: 12,
        inside:
          creases(
            '-40,470 -48,580 -52,700/-8,480 -12,590 -10,704/30,470 36,580 42,700/58,500 64,600 66,690',
            '#B9AEB0',
            8,
            0.34,
          ) + line('M-84 702Q0 712 86 702', '#8F8488', 2, 0.6, 'stroke-dasharray="5 5"'),
      },
    ) +
    patch(48, 640, 28, '#C98F7E', 8) +
    brush(points('-60,720 -62,738 -56,748'), 1.8, '#B9AEB0', 1, { w0: 1 }),
};

const redPencil = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    clay(box(-3.4, -30, 6.8, 40, 1), TOMATO, { depth: 2 }) +
      fill('M-3.4 -30H3.4L0 -40Z', '#F3D6AE') +
      fill('M-1.3 -36.4H1.3L0 -40Z', '#4A3A44'),
    1,
    turn,
  );

/** Ten in one pocket, nine in the other, in two rows. */
const redPencils = (side: Side) =>
  Array.from({ length: side < 0 ? 10 : 9 }, (_, i) => {
    const place = (i % 5) - (i < 5 ? 2 : 1.7);
    return redPencil(side * (52 + place * 7.2), i < 5 ? 500 : 521, side * place * 3);
  }).join('');

/** The coat in which mistakes have no chance: nineteen red pencils. */
export const khakiCoat = {
  body(): string {
    const half = (side: Side) => {
      const front = curve(
        onSide(
          '32,268 55,277 68,302 66,350 65,410 72,480 80,560 84,640! 52,650 20,644! 17,560 17,470 16,400 22,336 30,300',
          side,
        ),
      );
      const lapel = curve(onSide('31,264 49,272 61,296 54,318 60,326 36,372 25,330 27,292', side));
      const pocket = curve(onSide('32,520! 70,514! 73,566 52,574 35,568', side));
      return (
        clay(front, KHAKI, {
          depth: 11,
          inside:
            creases(
              onSide('72,380 54,392 34,388', side)
                .map(([x, y]) => `${x},${y}`)
                .join(' '),
              KHAKI,
              6,
              0.36,
            ) +
            creases(
              onSide('82,590 64,600 40,596', side)
                .map(([x, y]) => `${x},${y}`)
                .join(' '),
              KHAKI,
              6,
              0.36,
            ) +
            soft(oval(side * 40, 470, 14, 9), '#6B5A3E', 0.25, 4),
        }) +
        redPencils(side) +
        clay(pocket, mix(KHAKI, '#8F8258', 0.3), { depth: 4 }) +
        clay(lapel, pale(KHAKI, 0.16), { depth: 5 })
      );
    };
    const pinned = at(
      -42,
      398,
      fill(box(-11, -9, 22, 18, 1), '#FFE08A') + line('M-7 -3h13M-7 2h9', '#8A6A3A', 1.6),
      1,
      -8,
    );
    return (
      pair(half) +
      knob(21, 420, 4.6, '#7A6A4E') +
      knob(22, 462, 4.6, '#7A6A4E') +
      brush(points('-21,418 -17,430 -22,438'), 1.6, KHAKI, 1, { w0: 1 }) +
      pinned
    );
  },
  /** Rolled up to the elbow: she has been about to start for three years. */
  sleeve(side: Side): string {
    const j = arm(side);
    const roll = limb(part(j, 0.46, 0.6, 4), 11, 0.25, 0.25);
    const [x, y] = sample(j, 2, 0.53, 1)[0];
    return (
      clay(
        limb(part(j, 0, 0.56, 6), (t) => 7 + t * 5, 0.4),
        KHAKI,
        { depth: 9, inside: gathers(j, [0.22, 0.36], KHAKI, 19) },
      ) +
      clay(roll, pale(KHAKI, 0.22), {
        depth: 6,
        inside: crease(
          [
            [x - 26, y - 5],
            [x, y + 1],
            [x + 26, y - 3],
          ],
          KHAKI,
          4,
          0.6,
        ),
      })
    );
  },
};

/** Every deadline of the week. The seam has given notice. */
export const burstingBag = (): string => {
  const shape = curve(points('-42,40! 0,46 42,40! 52,86 50,128 34,142 0,146 -34,142 -50,128 -52,86'));
  return at(
    GRIP[0],
    GRIP[1],
    brush(
      [
        [-26, 46],
        [-20, 10],
        [0, -4],
        [20, 10],
        [26, 46],
      ],
      6,
      '#6B4E44',
      1,
      { w0: 1, w1: 1, count: 20 },
    ) +
      proof(-26, 30, 38, -22, 2) +
      proof(24, 26, 38, 24, 5) +
      proof(-4, 16, 40, -4, 4) +
      proof(12, 34, 36, 12, 3) +
      clay(shape, '#9A7058', { depth: 10, inside: creases('-46,70 -20,80 4,74/46,112 20,120 -2,114', '#9A7058', 5) }) +
      line('M-30 62Q-34 90 -24 120', '#F1E6D6', 2, 0.8, 'stroke-dasharray="5 4"') +
      at(
        16,
        96,
        clay(curve(points('-9,-14 8,-9 10,14 -7,12')), PAPER, { depth: 2 }) +
          line('M-3 -4l8 2M-3 3l7 2', '#9A8CA0', 1.6),
      ),
  );
};

/** The hat under which this week's scoop hides. */
export const feltHat = (worn = true): string => {
  const brim = curve(points('-138,70! -112,44 -60,34 0,32 60,34 112,44 138,70! 96,88 48,94 0,94 -48,94 -96,88'));
  const crown = curve(points('-82,58 -86,6 -68,-40 -30,-56 -4,-46 22,-58 62,-44 84,4 82,58 0,70'));
  const band = curve(points('-84,36 0,50 84,36 83,60 0,73 -83,60'));
  const felt = '#8F7F6E';
  return (
    (worn ? soft(curve(points('-92,88 0,100 92,88 88,126 40,108 0,106 -40,108 -88,126')), '#5A2A2A', 0.42, 6) : '') +
    clay(brim, felt, { depth: 9, inside: soft(oval(0, 66, 96, 17), '#4A3438', 0.5, 7) }) +
    clay(crown, felt, {
      depth: 13,
      inside: creases('-4,-44 -8,-20 -2,4/-54,-30 -44,-10 -46,14/52,-34 46,-12 50,10', felt, 7, 0.5),
    }) +
    clay(band, '#6B4A52', { depth: 4 }) +
    at(62, 40, line('M0 16L26 -44', '#EF5A45', 7) + line('M26 -44l3 -8', '#F3D6AE', 5.4)) +
    at(-56, 46, fill(box(-14, -13, 28, 24, 1), PAPER) + line('M-9 -6h18M-9 0h13M-9 6h16', '#9A8CA0', 1.7), 1, -10)
  );
};

// ---- on the way ----

/** What was under all that: cream cotton, edged like a corrected page. */
export const vest = () => {
  const shape = sym(
    points('0,330 16,325 27,308 30,278! 43,280! 46,306 58,328 60,352 53,388 45,428 53,468 58,494! 30,499 0,500'),
  );
  const neck = points('-31,279 -27,308 -16,325 0,330 16,325 27,308 31,279');
  const armhole = (side: Side) => onSide('42,281 46,306 58,329', side);
  const edge = (path: Point[], width = 5) => brush(path, width, TOMATO, 1, { w0: 1, w1: 1, count: 24 });
  const mark = (x: number) =>
    clay(
      curve(points(`${x - 6},352 ${x},346 ${x + 6},352 ${x + 5},361 ${x - 3},369! ${x},360 ${x - 6},358`)),
      MARIGOLD,
      {
        depth: 1.6,
      },
    );
  return (
    clay(shape, IVORY, {
      depth: 8,
      dark: 0.42,
      inside:
        soft(oval(-26, 372, 18, 6), '#E2B5A4', 0.4, 5) +
        soft(oval(28, 372, 18, 6), '#E2B5A4', 0.5, 5) +
        creases('-50,408 -32,416 -16,428/52,404 36,416 22,424', '#EBCFC2', 5, 0.6),
    }) +
    edge(neck) +
    pair((side) => edge(armhole(side), 4.4)) +
    mark(-8) +
    mark(8)
  );
};
export const boxers = () => {
  const leg = (side: Side) => onSide('7,610 42,617 80,606', side);
  const shape = curve(
    points('-50,474! 0,478 50,474! 65,505 75,545 80,606! 42,617 7,610! 0,588 -7,610! -42,617 -80,606! -75,545 -65,505'),
  );
  return (
    clay(shape, MARIGOLD, {
      depth: 9,
      inside:
        line('M-62 470V620M-40 470V620M-18 470V620M4 470V620M26 470V620M48 470V620M70 470V620', '#FFF0C4', 4, 0.75) +
        creases('-6,582 -24,574 -46,576/8,582 26,574 48,578', MARIGOLD, 5, 0.5),
    }) +
    clay(sym(points('0,470 50,466 54,482 0,487')), IVORY, { depth: 3 }) +
    pair((side) => brush(leg(side), 5, TOMATO, 1, { w0: 1, w1: 1 }))
  );
};

// ---- the front page ----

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
export interface Skirt {
  upper(): string;
  /** Swings after the rest. */
  hem(): string;
  /** The inside, behind the legs. */
  back(): string;
}

const inside = (half: string, colour: string) =>
  clay(sym(points(half)), ramp(colour).ink, { depth: 9, dark: 0.4, light: 0.1 });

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
        '-41,436! 0,441 41,436! 55,470 70,516 77,580 77,650 73,712! 0,722 -73,712! -77,650 -77,580 -70,516 -55,470',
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
      clay(sym(points('0,438 42,434 48,452 0,458')), pale(INK, 0.12), { depth: 3 }) +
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

// ---- the street ----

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

// ---- the evening ----

export const balloonBlouse = {
  sleeve(side: Side) {
    const j = arm(side);
    const [wx, wy] = sample(j, 2, 0.96, 1)[0];
    const balloon = curve(
      onSide('46,282 66,277 90,296 108,338 124,398 132,446 128,496 110,514 92,512 74,490 65,440 60,392 52,350', side),
    );
    const folds = ['66,292 86,350 98,420 104,500', '82,300 104,366 116,430 114,502', '58,312 76,380 86,440 96,504']
      .map((path) => crease(onSide(path, side), IVORY, 6, 0.55))
      .join('');
    return (
      clay(balloon, IVORY, { depth: 12, inside: folds + soft(oval(side * 92, 380, 9, 40), '#FFFFFF', 0.9, 6) }) +
      clay(box(wx - 15, wy - 11, 30, 19, 6), IVORY, {
        depth: 3.5,
        inside: line(
          `M${wx - 12} ${wy - 7}v12M${wx - 5} ${wy - 7}v12M${wx + 3} ${wy - 7}v12M${wx + 10} ${wy - 7}v12`,
          '#E2BFB4',
          1.6,
          0.6,
        ),
      }) +
      clay(oval(wx - side * 6, wy - 1, 3.4), GOLD, { depth: 1.4 })
    );
  },
  body() {
    const shape = sym(points('0,288 18,284 34,272 54,280 64,304 59,350 52,388 44,424 50,458 0,464'));
    return clay(shape, IVORY, {
      depth: 9,
      dark: 0.45,
      inside:
        soft(oval(-26, 366, 19, 7), '#D9A9A0', 0.35, 5) +
        soft(oval(28, 366, 19, 7), '#D9A9A0', 0.45, 5) +
        creases(
          '-50,400 -32,412 -12,422/50,398 32,410 14,422/-40,290 -34,320 -36,350/40,290 36,320 38,348',
          '#EBCFC2',
          5,
          0.6,
        ) +
        line('M0 300V460', '#E2BFB4', 2, 0.7) +
        [362, 386, 410].map((y) => clay(oval(0, y, 3.6), GOLD, { depth: 1.5 })).join(''),
    });
  },
  over() {
    const loop = (side: Side) => curve(onSide('2,296 16,280 38,278 47,292 40,310 20,312 3,304', side));
    const tail = (side: Side) => curve(onSide('1,302! 12,322 20,352 16,376! 2,370 -4,372! -2,336', side));
    return (
      clay(curve(points('-26,260 0,272 26,260 29,274 0,290 -29,274')), IVORY, { depth: 3.5 }) +
      soft(curve(points('-44,302 0,312 44,302 22,372 -16,376')), '#B56A5A', 0.24, 5) +
      pair((side) =>
        clay(tail(side), IVORY, { depth: 4, inside: crease(onSide('4,306 10,338 8,366', side), '#EBCFC2', 4, 0.6) }),
      ) +
      pair((side) =>
        clay(loop(side), IVORY, { depth: 5, inside: crease(onSide('8,300 22,294 34,294', side), '#EBCFC2', 4, 0.7) }),
      ) +
      clay(oval(0, 301, 9, 10), GOLD, { depth: 3.4 }) +
      fill(oval(-3, 297, 2.6, 2), '#FFFFFF', 0.9)
    );
  },
} satisfies Suit;
const PETALS = [
  { y: 648, long: 150, half: 104, count: 8, colour: '#E2557E' },
  { y: 566, long: 146, half: 94, count: 7, colour: '#F2665A' },
  { y: 492, long: 138, half: 78, count: 6, colour: '#FF8E48' },
  { y: 428, long: 124, half: 52, count: 5, colour: '#FFB838' },
];
function petal(x: number, y: number, w: number, long: number, lean: number, colour: string): string {
  const tone = ramp(colour);
  const d = curve([
    [x - w * 0.3, y],
    [x + w * 0.3, y],
    [x + w * 0.62 + lean * 0.6, y + long * 0.62],
    [x + lean, y + long],
    [x - w * 0.62 + lean * 0.6, y + long * 0.62],
  ]);
  const veins = [-0.3, 0, 0.3].map((k) =>
    brush(
      [
        [x + w * k * 0.5, y + 8],
        [x + w * k * 1.1 + lean * 0.5, y + long * 0.5],
        [x + w * k * 0.6 + lean, y + long * 0.94],
      ],
      4,
      k < 0 ? tone.light : tone.deep,
      0.4,
    ),
  );
  const light = soft(oval(x + lean * 0.7 - w * 0.18, y + long * 0.66, w * 0.14, long * 0.16), '#FFFFFF', 0.45, 4);
  return clay(d, colour, { depth: 8, inside: veins.join('') + light });
}
/** Those in the middle lie on top. */
function petalRow({ y, long, half, count, colour }: (typeof PETALS)[number]): string {
  const middle = (count - 1) / 2;
  const order = Array.from({ length: count }, (_, i) => i).sort((a, b) => Math.abs(b - middle) - Math.abs(a - middle));
  return order
    .map((i) => {
      const u = (i - middle) / middle;
      const tone = i % 2 ? colour : mix(colour, '#FFFFFF', 0.1);
      const w = ((half * 2) / count) * 1.5;
      return petal(u * half * 0.82, y - Math.abs(u) * 4, w, long - Math.abs(u) * 16, u * half * 0.3, tone);
    })
    .join('');
}
/** Petals from marigold at the waist to rose at the hem: the sun goes down as she walks. */
export const petalSkirt: Skirt = {
  back: () => inside('0,600 62,600 72,690 68,742 0,750', '#B93E6E'),
  hem: () =>
    clay(curve(points('-44,470! 44,470! 76,540 98,630 106,720! 0,736 -106,720! -98,630 -76,540')), '#B93E6E', {
      depth: 8,
    }) + PETALS.slice(0, 2).map(petalRow).join(''),
  upper: () =>
    clay(curve(points('-44,428! 44,428! 70,500 82,560! 0,574 -82,560! -70,500')), '#E8703E', { depth: 8 }) +
    PETALS.slice(2).map(petalRow).join('') +
    clay(sym(points('0,421 44,417 46,437 0,443')), GOLD, {
      depth: 4,
      inside: brush(points('-42,423 0,428 42,423'), 2, '#FFFFFF', 0.7),
    }),
};
export const lipstickBag = () =>
  at(
    GRIP[0],
    GRIP[1],
    Array.from({ length: 13 }, (_, i) => {
      const angle = Math.PI * (i / 12);
      return clay(oval(-Math.cos(angle) * 20, 44 - Math.sin(angle) * 46, 3.5), GOLD, { depth: 1.4 });
    }).join('') +
      clay('M-17 76V46Q-16 26 10 20Q18 20 18 30V76Z', '#E23C48', {
        depth: 6,
        inside: fill('M-17 46Q-16 27 12 20Q20 26 6 34T-17 52Z', '#FF8478', 0.8),
      }) +
      clay(box(-21, 66, 42, 18, 4), '#FFE3A0', { depth: 4 }) +
      clay(box(-27, 82, 54, 46, 9), '#57477A', { depth: 7, inside: fill(box(-30, 96, 60, 5, 0), GOLD) }) +
      clay(oval(0, 113, 7), GOLD, { depth: 2.4 }) +
      fill(box(-20, 88, 5, 32, 2.5), '#FFFFFF', 0.4),
  );

// ---- shoes: 0,0 is the ankle, the toe points down ----

export const loafer = (side: Side) =>
  onFoot(
    side,
    clay(curve(points('-13,-4 0,-8 13,-4 14,18 -14,18')), side < 0 ? '#8FA3B5' : '#C9A58E', { depth: 4 }) +
      clay(curve(points('-16,10 -8,20 0,22 8,20 16,10 22,32 19,50 8,57 -6,57 -18,50 -21,32')), '#7D6254', {
        depth: 7,
        inside: soft(oval(8, 48, 7, 4), '#D9C9B6', 0.5, 2),
      }) +
      clay(curve(points('-14,24 0,31 14,24 14,32 0,39 -14,32')), '#94786A', { depth: 3 }),
  );
/** Folded from yesterday's paper while she waits for better ones. */
export const paperSlipper = (side: Side) => {
  const strap = curve(points('-19,17! -12,27 0,31 12,27 19,17! 21,35 14,45 0,49 -14,45 -21,35'));
  return onFoot(
    side,
    clay(strap, PAPER, { depth: 4, inside: newsprint(strap, 15, 8, '#6B5A70', 0.7) }) +
      clay(oval(0, 33, 5.4), MARIGOLD, { depth: 2 }),
  );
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
export const goldSandal = (side: Side) =>
  onFoot(
    side,
    clay(curve(points('-20,40 -16,52 0,58 15,53 20,40 21,50 15,61 0,66 -16,62 -22,51')), GOLD, { depth: 2.6 }) +
      clay(curve(points('-13,-12 0,-8 13,-12 14,-5 0,0 -14,-5')), GOLD, { depth: 3 }) +
      clay(curve(points('-14,8! -8,7! 18,33! 16,41!')), GOLD, { depth: 2.4 }) +
      clay(curve(points('14,8! 8,7! -18,33! -16,41!')), GOLD, { depth: 2.4 }) +
      clay(oval(0, 24, 7.6), '#F2665A', { depth: 3 }) +
      fill(oval(-2, 21.6, 2.2), '#FFFFFF', 0.9),
  );

// ---- what she reads on the way, and walks into doors with ----

/** A finger's tip with a red nail, seen from the front. */
const fingertip = (x: number, y: number, turn: number) =>
  at(x, y, clay(box(-5, -16, 10, 26, 5), SKIN.honey, { depth: 3 }) + fill(oval(0, 5, 3.2, 3.8), TOMATO), 1, turn);

/** A proof that waves over her head; it hangs from the open hand while that rests. */
export const wavedProof = () => {
  const [x, y] = arm(-1)[5];
  return at(x - 2, y + 84, proof(0, 0, 66, 176, 2) + fingertip(-4, -40, 0) + fingertip(7, -41, 4), 1);
};
/** The same before her chest, held by its edge. */
export const readProof = () =>
  at(-34, 372, proof(0, 0, 84, -5, 2), 1) +
  [0, 1, 2, 3].map((i) => fingertip(-70 + i * 0.8, 374 + i * 11, -98)).join('');

/** By option. */
export const SUITS: readonly Suit[] = [frontPage, trench, balloonBlouse];
export const SKIRTS: readonly Skirt[] = [inkSkirt, tulipSkirt, petalSkirt];
export const SHOES = [slingback, highTop, goldSandal] as const;
export const BAGS = [newsClutch, cameraBag, lipstickBag] as const;
