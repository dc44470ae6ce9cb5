/** What the model wears: the robe in which she has lived, silk under it, and three OUTFITS for a last walk to the runway's
 *  end. Each is drawn whole and cut at waist and elbow, so that its pieces fit in rest and leave no gap in motion. */
import {
  at,
  brush,
  type Colour,
  clay,
  crease,
  curve,
  deep,
  dots,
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
  ramp,
  random,
  type Skin,
  soft,
  star,
  sym,
} from '../kit';
import { foot, hand, wholeArm } from '../person/body';
import { cut, onSide } from '../person/figure';
import { arm, elbow, heroine, type Side, wrist } from '../person/measures';
import { points } from '../person/points';
import { onFoot } from '../person/shoes';
import { who } from './face';

/** The colour of her nails, which no outfit has to fear. */
export const NAILS = '#E8736C';
const bare = { who, nails: NAILS };

/** One outfit in the pieces that move by themselves. */
export interface Outfit {
  top(): string;
  /** Over the top: a collar. */
  over?(): string;
  upperSleeve(side: Side): string;
  lowerSleeve(side: Side): string;
  skirt(): string;
  /** Under the skirt's hem, before the legs. */
  hem(): string;
  /** Behind the legs: a train, tails. */
  back?(): string;
  /** With the foot in it, or empty. */
  shoe(side: Side, isWorn?: boolean): string;
  /** Bares the shoulders, which then must lie over the arms that come with it. */
  strapless?: boolean;
}

// ---- cuts ----

const WAIST = [...heroine.frame.waist] as [number, number];
/** Both halves keep a round piece of the waist, on which they turn. */
const aboveWaist = (drawing: string, round = 46) => cut(drawing, WAIST, [0, 0], round);
const belowWaist = (drawing: string, round = 46) => cut(drawing, WAIST, [0, 900], round);
const aboveElbow = (side: Side, drawing: string, round = 13) => cut(drawing, elbow(side), arm(side)[1], round);
const belowElbow = (side: Side, drawing: string, round = 13) => cut(drawing, elbow(side), arm(side)[4], round);

// ---- cloth ----

const fold = (path: string, colour: string, width = 5, opacity = 0.45) =>
  path
    .split('/')
    .map((one) => crease(points(one), colour, width, opacity))
    .join('');
const shine = (path: string, width: number, colour = '#FFFFFF', opacity = 0.5) =>
  path
    .split('/')
    .map((one) => brush(points(one), width, colour, opacity, { peak: 0.45 }))
    .join('');
const even = { w0: 1, w1: 1 };
/** Sequins that catch single lights. */
function sequins(
  x: number,
  y: number,
  w: number,
  h: number,
  count: number,
  seed: number,
  colours = ['#FFFFFF', '#FFE9A8'],
) {
  const next = random(seed);
  return Array.from({ length: count }, (_, i) => {
    const [px, py, r] = [x + next() * w, y + next() * h, 0.8 + next() * 1.5];
    return i % 9
      ? fill(oval(px, py, r), colours[i % colours.length], 0.85)
      : fill(star(px, py, r * 3.4), '#FFFFFF', 0.95);
  }).join('');
}
const worn = (side: Side, drawing: string) => onFoot(side, drawing, 1.2);
/** A sleeve over the whole arm, down to the wrist. */
const longSleeve = (side: Side, colour: Colour, grow: (along: number) => number, inside = '') => {
  const joints: Joint[] = part(arm(side), 0, 0.97, 8);
  return clay(limb(joints, grow, 0.25, 0.7), colour, { depth: 7, dark: 0.5, light: 0.5, inside });
};

// ---- before ----

export const ROBE = '#E8B7BC';
const BELT = deep(ROBE, 0.55);

const robeShape = sym(
  points('0,312 30,282 50,276 66,292 72,330 68,380 64,426 78,500 96,600 104,700 106,764 60,772 0,768'),
);
const wholeRobe = () =>
  clay(robeShape, ROBE, {
    depth: 12,
    inside:
      dots(robeShape, pale(ROBE, 0.6), 13, 1.7, 0.6) +
      fold('-60,470 -74,600 -80,760/-26,470 -34,600 -36,764/10,468 16,600 10,764/58,560 70,660 74,760', ROBE, 9, 0.4) +
      brush(points('6,440 14,560 12,768'), 5, deep(ROBE, 0.9), 0.6, even) +
      soft(oval(-34, 640, 20, 13), '#B98A5E', 0.35, 4),
  });
const robeSleeve = (side: Side) => {
  const [x, y] = wrist(side);
  const cuff: Joint[] = part(arm(side), 0.84, 1, 3);
  return (
    longSleeve(
      side,
      ROBE,
      (along) => 8 + along * 7,
      fold(
        `${side * 56},352 ${side * 78},362 ${side * 96},356/${side * 66},410 ${side * 88},424 ${side * 108},416/${side * 78},466 ${side * 98},476 ${side * 116},468`,
        ROBE,
        8,
        0.28,
      ),
    ) +
    clay(limb(cuff, 15, 0.2, 0.2), pale(ROBE, 0.45), {
      depth: 5,
      inside: soft(oval(x, y + 8, 30, 6), '#A85A6A', 0.35, 3),
    })
  );
};

/** A hotel robe. The hotel still asks for it. */
export const robe: Outfit = {
  top: () => aboveWaist(wholeRobe(), 64),
  over() {
    const collar = (side: Side) =>
      clay(
        curve(onSide('26,258! 46,262 58,276 52,322 30,376 2,424! -16,414! 8,372 24,322 22,288', side)),
        pale(ROBE, 0.5),
        { depth: 7, inside: brush(onSide('40,276 40,318 22,366 0,408', side), 3, deep(ROBE, 0.8), 0.4) },
      );
    const crest = at(
      44,
      362,
      clay(oval(0, 0, 12, 13), '#FFF6EA', { depth: 2.4 }) + clay(star(0, 0, 7), '#D7A24A', { depth: 1.6 }),
    );
    return (
      collar(1) +
      collar(-1) +
      crest +
      clay(curve(points('-66,416 0,427 66,416 69,441 0,451 -69,441')), BELT, { depth: 5 })
    );
  },
  upperSleeve: (side) => aboveElbow(side, robeSleeve(side), 27),
  lowerSleeve: (side) => belowElbow(side, robeSleeve(side), 27),
  skirt() {
    const pocket = clay(curve(points('30,492! 74,492! 78,546 56,552 32,546')), pale(ROBE, 0.2), { depth: 5 });
    const tissue = clay(curve(points('42,494! 40,474 52,480 60,466 66,494!')), '#FFFFFF', { depth: 2.4 });
    return (
      belowWaist(wholeRobe(), 64) +
      tissue +
      pocket +
      clay(curve(points('-6,444 -26,500 -34,596 -16,598 -8,506 6,446')), BELT, { depth: 4 }) +
      clay(curve(points('4,444 26,486 34,530 48,524 36,470 14,438')), BELT, { depth: 4 }) +
      clay(oval(1, 440, 13, 13), BELT, { depth: 5 })
    );
  },
  /** The lining, longer than the robe since the last wash. */
  hem: () =>
    clay(curve(points('-84,680! 84,680! 97,776! 50,784 0,785 -50,784 -97,776!')), deep(ROBE, 0.45), {
      depth: 5,
      inside: fold('-50,690 -56,786/10,690 10,786/46,690 52,786', ROBE, 8, 0.5),
    }),
  /** Hotel slippers; one is on its last thread. */
  shoe: (side, isWorn = true) =>
    (isWorn
      ? foot(side, bare)
      : worn(side, clay(curve(points('-17,0 0,-6 17,0 22,22 0,40 -22,22')), '#DCC7B4', { depth: 4 }))) +
    worn(
      side,
      clay(curve(points('-19,18 -8,12 8,12 19,18 24,38 19,54 0,60 -19,54 -24,38')), '#FFF4E6', {
        depth: 6,
        inside: side < 0 ? '' : soft(oval(6, 46, 8, 5), '#B98A5E', 0.4, 2),
      }) +
        clay(star(0, 36, 8), '#D7A24A', { depth: 1.6 }) +
        (side < 0 ? brush(points('20,46 28,52 25,60 32,64'), 1.8, '#D7A24A', 1, even) : ''),
    ),
};

// ---- silk ----

const SILK = '#BFC3F1';
const lace = (path: string) =>
  line(path, '#FFF7EE', 5) + line(path, '#9C95DA', 1.3, 0.8, 'stroke-dasharray="0.1 5"') + line(path, '#FFFFFF', 1.6);

/** A slip from better days, cut off at the hips. */
export const silk = {
  top: () =>
    pair((side) => brush(onSide('35,270 37,296 38,322', side), 3, '#A49DE0', 1, even)) +
    clay(
      curve(
        points(
          '-40,316! -24,326 0,346 24,326 40,316! 56,338 56,362 50,392 44,430 50,462! 24,469 0,471 -24,469 -50,462! -44,430 -50,392 -56,362 -56,338',
        ),
      ),
      SILK,
      {
        depth: 9,
        inside:
          fold('-48,380 -24,396 4,392/46,404 26,416 2,412/-40,440 -16,452 14,448', SILK, 6, 0.35) +
          shine('-38,350 -36,400 -32,450/-8,360 -6,420 -6,456', 7, '#FFFDF4', 0.6),
      },
    ) +
    lace('M-40 317Q-22 326 0 346Q22 326 40 317') +
    lace('M-49 460Q0 472 49 460'),
  shorts: () =>
    clay(
      curve(
        points(
          '-50,452! 0,458 50,452! 67,500 73,548 78,588! 42,596 6,588! 1,566 -6,588! -42,596 -78,588! -73,548 -67,500',
        ),
      ),
      mix(SILK, '#A9A4E8', 0.4),
      {
        depth: 10,
        inside:
          fold('-6,560 -26,548 -50,550/8,562 30,550 54,552/0,470 -2,520 1,566', SILK, 6, 0.5) +
          shine('-56,480 -62,530 -62,580/26,480 36,530 38,580', 7, '#FFFDF4', 0.55),
      },
    ) +
    lace('M-78 588Q-42 602 -6 589') +
    lace('M78 588Q42 602 6 589'),
};

// ---- champagne ----

/** Darker than her hair, which lies on it. */
const CHAMPAGNE = '#F8D8A4';
/** Shade in champagne is rose, not brown. */
const ROSE_GOLD = '#D98258';
const GOLD = '#E9AE3E';
/**
 * Satin as cool as her crystal shoes: in the dress's colour it looked like wood. A glove is a hand in another skin, under a
 * smooth sleeve: rings would look like joints.
 */
const SATIN = '#F4F6FF';
const GLOVE = { ...ramp(SATIN), dark: '#CBD3F0', deep: '#9AA6D2' };
const glove: Skin = { ...GLOVE, blush: SATIN };

const glovedArm = (side: Side) => {
  const joints: Joint[] = part(arm(side), 0.2, 0.97, 8);
  const along = (aside: number) => joints.map(([x, y]): Point => [x + aside, y]);
  const satin = clay(
    limb(joints, (at) => 3.4 - at * 1.6, 0.3, 0.7),
    GLOVE,
    {
      depth: 7,
      inside: brush(along(-4), 5, '#FFFFFF', 0.9, { peak: 0.5 }) + brush(along(7), 3, GLOVE.deep, 0.35, { peak: 0.4 }),
    },
  );
  return wholeArm(side, bare) + satin + hand(side, { who, skin: glove, nails: SATIN });
};
/** Light that gathers towards the hem. */
function stardust(x: number, y: number, w: number, h: number, count: number, seed: number) {
  const next = random(seed);
  return Array.from({ length: count }, (_, i) => {
    const [px, py, r] = [x + next() * w, y + h * next() ** 0.45, 0.8 + next() * 1.5];
    return i % 11 ? fill(oval(px, py, r), i % 3 ? '#FFFFFF' : '#F2B84B', 0.9) : fill(star(px, py, r * 3.2), '#FFFFFF');
  }).join('');
}

/** Wrapped over one hip, narrow at the knee, and then it falls: on one side to the floor, on the other the long leg has a
 *  way out. */
const wholeColumn = () =>
  clay(
    curve(
      points(
        '-47,334! -40,314 -21,309 0,328 21,309 40,314 47,334! 58,352 52,386 44,430 54,474 71,520 75,572 62,640 41,740 29,860 35,992! 12,1014 -12,1004 -36,1024 -60,1010 -88,1028 -122,1018! -92,950 -68,870 -58,790 -66,690 -76,590 -72,520 -55,474 -44,430 -52,386 -58,352',
      ),
    ),
    { ...ramp(CHAMPAGNE), dark: '#E8AE72', deep: '#C27C50' },
    {
      depth: 14,
      inside:
        fold('-30,330 -18,380 -12,424/30,330 18,380 12,424/0,334 0,380 0,426', ROSE_GOLD, 4, 0.4) +
        shine('-44,342 -36,380 -32,420', 7, '#FFFFFF', 0.8) +
        // gathered under the star on her hip, and let go below the knee
        fold('62,560 10,610 -40,640 -70,650/62,566 14,660 -30,730 -60,770', ROSE_GOLD, 8, 0.26) +
        fold(
          '62,572 22,690 -20,830 -62,1020/60,590 28,720 0,860 -14,1004/-52,800 -62,900 -92,1020',
          ROSE_GOLD,
          10,
          0.34,
        ) +
        // broad light on the curve of the hip, and a narrow one on every fold that falls
        soft(curve(points('-50,500 -30,520 -34,600 -46,680 -60,660 -66,580')), '#FFF6DF', 0.75, 8) +
        shine('56,560 6,634 -44,690/58,580 12,720 -30,850 -74,1004/54,620 22,760 0,880 -34,1012', 9, '#FFFFFF', 0.75) +
        shine('44,480 -6,530 -58,576/52,660 30,780 16,900 10,1000/-50,840 -70,930 -102,1010', 5, '#FFFFFF', 0.7) +
        stardust(-112, 740, 140, 280, 210, 4),
    },
  );

const column: Outfit = {
  strapless: true,
  top: () =>
    aboveWaist(wholeColumn()) +
    line('M-47 334Q-40 310 -21 309Q-8 311 0 328Q8 311 21 309Q40 310 47 334', GOLD, 2.6) +
    clay(curve(points('-45,419! 0,428 45,419! 47,437! 0,447 -47,437!')), GOLD, { depth: 4 }) +
    clay(star(-28, 433, 14), GOLD, { depth: 4 }) +
    clay(oval(-28, 433, 5), '#FFFBEA', { depth: 2 }),
  upperSleeve: (side) => aboveElbow(side, glovedArm(side)),
  lowerSleeve: (side) => belowElbow(side, glovedArm(side)),
  skirt: () =>
    belowWaist(wholeColumn()) +
    brush(points('69,590 58,645 40,742 28,862 34,990'), 4.4, GOLD, 1, { w0: 0.2, w1: 1, peak: 0.8 }) +
    clay(star(62, 566, 12), GOLD, { depth: 3.4 }) +
    clay(oval(62, 566, 4), '#FFFBEA', { depth: 1.6 }),
  /** A flounce that runs down the slit. */
  hem: () =>
    clay(
      curve(
        points(
          '40,640! 51,690 46,732 48,774 40,814 42,860 36,902 40,946 36,974 42,1004! 4,1006 -38,998! -24,880 10,760',
        ),
      ),
      '#FCE6C2',
      {
        depth: 5,
        inside: [700, 780, 868, 950]
          .map((y, i) =>
            brush(points(`${28 - i * 7},${y - 14} ${40 - i * 5},${y + 2} ${51 - i * 5},${y + 12}`), 3, ROSE_GOLD, 0.22),
          )
          .join(''),
      },
    ),
  back: () =>
    clay(
      curve(
        points(
          '-60,560! 64,560! 80,720 92,860 122,960 178,1008 214,1040 176,1058 110,1050 60,1062 0,1048 -60,1050 -100,1030 -80,940 -70,860 -70,700',
        ),
      ),
      '#F0C68C',
      {
        depth: 13,
        inside:
          fold(
            '20,600 48,800 70,930 150,1060/-10,600 6,800 16,930 40,1060/-34,600 -50,860 -70,1050/48,600 74,800 96,920 196,1046',
            '#C77848',
            10,
            0.42,
          ) +
          shine(
            '36,640 60,840 96,980 130,1044/64,640 84,850 130,980 190,1030/4,700 20,920 36,1046',
            8,
            '#FFF6E4',
            0.7,
          ) +
          stardust(-90, 900, 290, 160, 150, 12),
      },
    ),
  /** Crystal, cut like a stone. */
  shoe(side, isWorn = true) {
    const shape = curve(points('-17,16! -11,29 0,34 11,29 17,16! 22,34 18,50 7,63 0,67 -7,63 -18,50 -22,34'));
    const facets = 'M-17 18L-8 46L-20 40M-8 46L0 66L8 46L0 34L-8 46M8 46L20 40M17 18L8 46M-8 46L-14 54M8 46L14 54';
    return (
      (isWorn
        ? foot(side, bare)
        : worn(side, clay(curve(points('-15,0 0,-5 15,0 18,20 0,36 -18,20')), '#F3C9D2', { depth: 4 }))) +
      worn(
        side,
        clay(shape, '#B7DDF4', {
          depth: 5,
          light: 1,
          inside:
            fill('M-22 34L-8 46L-17 16Z', '#FFFFFF', 0.75) +
            fill('M0 34L8 46L0 66L-8 46Z', '#EAF7FF', 0.9) +
            fill('M8 46L18 50L7 64Z', '#86BEE4', 0.7) +
            line(facets, '#FFFFFF', 1.5, 0.95),
        }) +
          clay(curve(points('-14,-7! 0,-2 14,-7! 15,0! 0,6 -15,0!')), '#CFEAF8', { depth: 2 }) +
          clay(star(0, 0, 7.4), '#FFFFFF', { depth: 2 }) +
          glint(-8, 40, 0.34) +
          glint(7, 56, 0.22),
      )
    );
  },
};

// ---- emerald ----

const EMERALD = '#1FA37F';
/** Feathers along a hem from its left end over its middle, tips down. */
function feathers(
  path: readonly [end: Point, middle: Point],
  count: number,
  long: number,
  colour: string,
  seed: number,
): string {
  const next = random(seed);
  const span = (path[1][0] - path[0][0]) * 2;
  return Array.from({ length: count }, (_, i) => {
    const k = (i + 0.5) / count;
    const x = path[0][0] + span * k;
    const y = path[0][1] + (path[1][1] - path[0][1]) * Math.sin(k * Math.PI);
    const l = long * (0.8 + next() * 0.4);
    const lean = (k - 0.5) * 52 + (next() - 0.5) * 16;
    const tone = mix(colour, i % 2 ? '#BFF3DC' : '#0F7A62', next() * 0.34);
    return at(
      x,
      y,
      clay(`M0 -6C9 ${l * 0.3} 9 ${l * 0.74} 0 ${l}C-9 ${l * 0.74} -9 ${l * 0.3} 0 -6Z`, tone, {
        depth: 3,
        dark: 0.35,
        inside: line(`M0 0V${l * 0.82}`, pale(tone, 0.6), 1.3, 0.7),
      }),
      1,
      -lean,
    );
  }).join('');
}
const hemOf = (x: number, y: number, drop: number): [Point, Point] => [
  [-x, y],
  [0, y + drop],
];

const wholeSlip = () => {
  const cowl = (drop: number) =>
    brush(
      points(`-37,322 -20,${334 + drop * 0.6} 0,${350 + drop} 20,${334 + drop * 0.6} 37,322`),
      4.4,
      '#0F6E55',
      0.5,
      { w0: 0.1, w1: 0.1 },
    );
  return clay(
    curve(
      points(
        '-41,316! -26,328 0,352 26,328 41,316! 56,338 56,362 50,390 44,430 54,474 70,522 74,576 68,654 66,726 84,784 112,828! 56,846 0,850 -56,846 -112,828! -84,784 -66,726 -68,654 -74,576 -70,522 -54,474 -44,430 -50,390 -56,362 -56,338',
      ),
    ),
    EMERALD,
    {
      depth: 13,
      inside:
        cowl(0) +
        cowl(13) +
        cowl(27) +
        shine('-24,338 0,360 24,338/-22,350 0,374 22,350', 4, '#C6FBE6', 0.7) +
        soft(curve(points('-54,500 -32,516 -34,590 -44,670 -58,650 -66,580')), '#A9F2D6', 0.55, 8) +
        shine('-44,346 -39,386 -36,420', 7, '#A9F2D6', 0.6) +
        fold(
          '-44,440 -10,500 30,620 40,720 62,830/-50,500 -30,620 -18,730 -16,840/50,500 56,640 60,740 96,826/-62,600 -52,720 -76,830',
          EMERALD,
          8,
          0.5,
        ) +
        shine('-30,460 -4,540 26,690 30,830/-58,560 -46,700 -44,836/40,480 58,560 62,700', 8, '#A9F2D6', 0.6),
    },
  );
};

/** Gold round an arm, from and to such shares of its length. */
const rings = (side: Side, ...places: [from: number, to: number][]) =>
  places.map(([from, to]) => clay(limb(part(arm(side), from, to, 3), 2.4, 0.2, 0.2), GOLD, { depth: 2.6 })).join('');

export const slip: Outfit = {
  top: () =>
    pair((side) => brush(onSide('35,270 38,296 40,320', side), 3, GOLD, 1, even)) +
    aboveWaist(wholeSlip()) +
    clay(curve(points('-44,424! 0,433 44,424! 46,435 0,445 -46,435')), GOLD, { depth: 2.8 }),
  /** Long hair hides the shoulders: whatever is worn here has to look finished without them. */
  upperSleeve: (side) => rings(side, [0.31, 0.35], [0.375, 0.39]),
  /** Gold round the wrist: one broad cuff, and three rings on the other arm. */
  lowerSleeve: (side) =>
    side < 0
      ? rings(side, [0.84, 0.95]) +
        at(-101, 505, clay(oval(0, 0, 5, 7), '#2DB58E', { depth: 2 }) + fill(oval(-1.4, -2.4, 1.4), '#FFFFFF'))
      : rings(side, [0.8, 0.83], [0.86, 0.89], [0.92, 0.95]),
  skirt: () => belowWaist(wholeSlip()) + feathers(hemOf(113, 808, 22), 26, 42, mix(EMERALD, '#6FD8B4', 0.3), 9),
  hem: () => feathers(hemOf(105, 824, 20), 22, 62, EMERALD, 3),
  /** The inside of the skirt, seen between the legs when they stride. */
  back: () =>
    clay(curve(points('-62,560! 62,560! 64,730 106,838! 0,852 -106,838! -64,730')), deep(EMERALD, 0.8), {
      depth: 8,
      inside: fold('-40,600 -52,840/0,600 0,846/40,600 52,840', EMERALD, 9, 0.6),
    }) + feathers(hemOf(98, 828, 10), 17, 48, deep(EMERALD, 0.6), 17),
  /** Flat, and made for walking on. */
  shoe: (side) =>
    worn(side, clay(curve(points('-14,6 0,0 14,6 20,34 16,54 0,62 -15,56 -19,34')), deep(GOLD, 0.4), { depth: 3 })) +
    foot(side, bare) +
    worn(
      side,
      clay(curve(points('-17,34 -2,26 17,30 18,37 0,34 -16,42')), GOLD, { depth: 2.6 }) +
        clay(curve(points('-16,24 2,30 18,44 16,50 -2,38 -18,31')), GOLD, { depth: 2.6 }) +
        clay(curve(points('-12,-6 0,-2 12,-6 13,0 0,5 -13,0')), GOLD, { depth: 2.4 }) +
        at(
          0,
          32,
          [-50, -20, 10, 40]
            .map((turn) =>
              at(0, 0, clay('M0 2C-5 -3 -4 -11 0 -14C4 -11 5 -3 0 2Z', '#2DB58E', { depth: 1.6 }), 1, turn),
            )
            .join(''),
        ) +
        clay(oval(0, 32, 3.6), '#FFF3D0', { depth: 1.2 }),
    ),
};

// ---- midnight ----

const MIDNIGHT = '#39418A';
const CORAL = '#FF7A6B';
const SATIN_BLUE = '#5560B4';
const MOONLIGHT = '#9AA6F0';

/** One side of the coat: closed to the hip, then it opens and sweeps back to the calf. */
const PANEL =
  '-10,420! 46,430 58,474 80,540 98,610 112,690 124,776 136,862! 118,812 92,740 66,668 40,600 16,548 -10,512!';
const bodiceShape = curve(
  points(
    '-34,268! -57,277 -69,299 -63,346 -53,390 -46,430! -47,440 0,449 47,440 46,430! 53,390 63,346 69,299 57,277 34,268! 26,330 4,412! -26,330',
  ),
);
const bodice = () =>
  clay(bodiceShape, MIDNIGHT, {
    depth: 11,
    inside:
      fold('-58,352 -44,384 -40,428/58,352 44,384 40,428', MIDNIGHT, 6, 0.5) +
      shine('-46,380 -40,404 -38,424', 6, MOONLIGHT, 0.5),
  });
const panel = (side: Side) =>
  clay(curve(onSide(PANEL, side)), MIDNIGHT, {
    depth: 10,
    inside:
      brush(onSide('30,446 54,560 84,680 126,850', side), 13, '#232A66', 0.55, { w0: 0.1, w1: 0.9, peak: 0.8 }) +
      brush(onSide('14,446 30,540 62,640 106,770', side), 10, '#232A66', 0.45, { w0: 0.1, w1: 0.7, peak: 0.7 }) +
      brush(onSide('40,450 66,560 96,690 126,820', side), 8, MOONLIGHT, 0.5, { w0: 0.1, w1: 0.6, peak: 0.7 }) +
      brush(onSide('20,450 42,550 76,660 112,776', side), 5, MOONLIGHT, 0.5, { w0: 0.1, w1: 0.6, peak: 0.7 }) +
      stardust(side < 0 ? -136 : 16, 500, 120, 350, 190, side + 12),
  }) + brush(onSide('-10,512 16,548 40,600 66,668 92,740 118,812 135,860', side), 3.4, GOLD, 1, even);
const jacketSleeve = (side: Side) =>
  hand(side, bare) +
  longSleeve(
    side,
    MIDNIGHT,
    (along) => 5.5 + along * 2,
    // nothing crosses the elbow: bent, it would break there
    shine(
      `${side * 62 - 7},326 ${side * 76 - 7},366 ${side * 86 - 7},404/${side * 100 - 7},458 ${side * 102 - 7},480 ${side * 102 - 7},504`,
      5,
      MOONLIGHT,
      0.55,
    ),
  ) +
  clay(limb(part(arm(side), 0.88, 0.99, 3), 9, 0.15, 0.15), CORAL, { depth: 3.5 }) +
  [0.8, 0.86]
    .map((t) => {
      const [[x, y]] = part(arm(side), t, 1, 2);
      return knob(x + side * 9, y - 4, 2.6, GOLD);
    })
    .join('');

/** A coat that is a dress: tailored above, and below a night that opens over its lining. */
const coatDress: Outfit = {
  top() {
    const shirt = curve(points('-32,282! 0,300 32,282! 30,340 0,420 -30,340'));
    const lapel = (side: Side) =>
      clay(curve(onSide('32,264! 50,272 55,292! 45,300! 60,312! 40,358 4,416! 10,360 24,308', side)), SATIN_BLUE, {
        depth: 4,
        inside: brush(onSide('36,276 32,330 12,390', side), 4, '#D5DAFF', 0.7),
      });
    return (
      clay(shirt, '#FFF8F0', { depth: 5 }) +
      aboveWaist(bodice(), 48) +
      lapel(1) +
      lapel(-1) +
      clay(curve(points('-52,350! -47,336! -42,344! -36,334! -33,350!')), CORAL, { depth: 2 }) +
      line('M-54 351H-32', '#232A66', 3) +
      clay(curve(points('-46,420! 0,429 46,420! 48,439! 0,449 -48,439!')), SATIN_BLUE, { depth: 4 }) +
      clay(star(0, 434, 16), GOLD, { depth: 4 }) +
      clay(oval(0, 434, 5), '#FFFBEA', { depth: 2 })
    );
  },
  upperSleeve: (side) => aboveElbow(side, jacketSleeve(side), 19),
  lowerSleeve: (side) => belowElbow(side, jacketSleeve(side), 19),
  skirt: () =>
    belowWaist(panel(1) + panel(-1), 48) +
    [462, 490].map((y) => knob(-22, y, 4.6, GOLD) + knob(20, y, 4.6, GOLD)).join(''),
  /** A pleated slip as light as the shirt, in the coat's shade. */
  hem() {
    const pleats = [-66, -44, -22, 0, 22, 44, 66];
    return clay(curve(points('-58,480! 58,480! 78,580 94,664! 48,676 0,679 -48,676 -94,664!')), '#FFF3E6', {
      depth: 6,
      inside:
        pleats
          .map((x) => brush(points(`${x * 0.6},500 ${x * 0.9},590 ${x * 1.1},682`), 5, '#E39C8C', 0.42, even))
          .join('') +
        line('M-96 653Q0 678 96 653', CORAL, 7) +
        soft(curve(points('-100,480 100,480 110,690 78,690 40,600 0,548 -40,600 -78,690 -110,690')), '#6B3F7E', 0.4, 7),
    });
  },
  /** The lining, whole behind both legs. */
  back: () =>
    clay(
      curve(
        points(
          '-62,540! 62,540! 96,640 118,760 137,866! 112,896 84,884 54,912 24,896 0,914 -24,896 -54,912 -84,884 -112,896 -137,866! -118,760 -96,640',
        ),
      ),
      CORAL,
      {
        depth: 11,
        inside:
          fold(
            '-20,600 -40,760 -56,914/20,600 40,760 56,914/0,600 0,760 0,914/-50,600 -82,760 -112,900/50,600 82,760 112,900',
            CORAL,
            13,
            0.5,
          ) +
          shine(
            '-14,680 -20,800 -26,896/16,680 22,800 26,896/-50,690 -70,800 -84,884/50,690 70,800 84,884',
            9,
            '#FFC2AE',
            0.6,
          ) +
          soft(oval(0, 650, 110, 90), '#A52B50', 0.6, 24),
      },
    ),
  /** In these nobody stumbles. */
  shoe: (side) =>
    worn(
      side,
      clay(curve(points('-15,-6 0,-10 15,-6 20,20 25,38 22,54 0,59 -22,54 -25,38 -20,20')), '#7E8CE8', {
        depth: 6,
        inside:
          sequins(-24, 0, 48, 50, 60, 3, ['#FFFFFF', '#C9D6FF', '#FFC3D6']) +
          fill('M-30 48H30V62H-30Z', '#FFFDF8') +
          fill('M-30 45.5H30V48.5H-30Z', CORAL),
      }) +
        clay(curve(points('-9,-6 9,-6 11,18 7,28 -7,28 -11,18')), '#EEF1FF', { depth: 3 }) +
        [4, 11, 18].map((y) => brush(points(`-11,${y} 0,${y + 3} 11,${y}`), 3.4, CORAL, 1, even)).join('') +
        clay(star(0, 37, 6.5), '#F2BE55', { depth: 1.8 }),
    ),
};

export const OUTFITS = [column, slip, coatDress] as const;
