/** Clothes that take every measure from the build that wears them. Sleeves carry the whole arm with its hand. */

import {
  at,
  box,
  brush,
  clay,
  clip,
  crease,
  curve,
  deep,
  fill,
  type Joint,
  knob,
  lerp,
  limb,
  limbSides,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  part,
  ramp,
  sample,
  soft,
  sym,
  tile,
} from '../kit';
import type { Sleeve } from '../person/actor';
import { loosen, onSide } from '../person/figure';
import { lowerOf, type PosedArm, upperOf } from '../person/gestures';
import { ankle, knee, leg, type Side } from '../person/measures';
import { points } from '../person/points';
import { underwear } from '../person/underwear';
import { who } from './face';

/** He sticks one on every child who was brave, and one on himself. */
export const bearPlaster = (x: number, y: number, turn = -14, scale = 1) =>
  at(
    x,
    y,
    soft(box(-18, -6, 38, 15, 7), '#5A3040', 0.3, 1.6) +
      clay(box(-19, -7.5, 38, 15, 7.5), '#FFC9A6', {
        depth: 2.4,
        inside: [-14, -10, 10, 14].map((px) => fill(oval(px, -2, 0.9) + oval(px, 2.4, 0.9), '#D98E70', 0.8)).join(''),
      }) +
      pair((s) => clay(oval(s * 5.4, -5.4, 3), '#B9764A', { depth: 1 })) +
      clay(oval(0, 0, 7.6, 6.8), '#C98857', { depth: 1.8 }) +
      fill(oval(0, 2.4, 3.6, 2.6), '#FFE9D2') +
      fill(oval(0, 1.4, 1.2, 0.9), '#4A2A2C') +
      pair((s) => fill(oval(s * 3, -1.2, 0.95), '#4A2A2C')),
    scale,
    turn,
  );

/** Fine ribs along a band. */
const ribbing = (x: number, y: number, w: number, h: number, colour: string, step = 5.4) =>
  line(
    Array.from({ length: Math.floor(w / step) + 1 }, (_, i) => `M${num(x + i * step)} ${y}v${h}`).join(''),
    ramp(colour).deep,
    1.8,
    0.45,
  );
export const wrinkles = (paths: string, colour: string, width = 5, opacity = 0.38) =>
  paths
    .split('/')
    .map((path) => crease(points(path), colour, width, opacity))
    .join('');

// ---- sleeves ----

/** A line across a limb, sagging towards the hand: a fold in the cloth. */
function fold(joints: readonly Joint[], t: number, way: number): Point[] {
  const [[ax, ay], [x, y], [bx, by]] = [t - 0.08, t, t + 0.08].map((at) => sample(joints, 2, at, 1)[0]);
  const long = Math.hypot(bx - ax, by - ay) || 1;
  const [ux, uy] = [(bx - ax) / long, (by - ay) / long];
  const place = (over: number, down: number): Point => [
    x - uy * over * way + ux * down,
    y + ux * over * way + uy * down,
  ];
  return [place(26, -8), place(6, 4), place(-13, 1)];
}
export const foldsOf = (joints: readonly Joint[], colour: string, places: readonly number[]) =>
  places.map((t, i) => crease(fold(joints, t, i % 2 ? 1 : -1), colour, 5.4, 0.36)).join('');

const spine = (joints: readonly Joint[]) => joints.map(([x, y]): Point => [x, y]);

/** Ribs that run along a limb. */
function ribsAlong(joints: readonly Joint[], colour: string, count = 7): string {
  const [one, other] = limbSides(joints, 8);
  return Array.from({ length: count }, (_, i) => {
    const rib = lerp(one, other, (i + 0.5) / count);
    return line(`M${rib.map(([x, y]) => `${num(x)} ${num(y)}`).join('L')}`, ramp(colour).deep, 1.8, 0.45);
  }).join('');
}

interface Rolled {
  ease?: number;
  /** The inside of the cloth, which the roll shows. */
  lining?: string;
  /** What runs along the sleeve. */
  inside?(joints: readonly Joint[]): string;
  ribbed?: boolean;
}

/** Rolled up above the elbow, as doctors wear them: the forearm bends freely. */
function rolledUp(arm: PosedArm, colour: string, { ease = 6, lining = colour, inside, ribbed }: Rolled = {}): string {
  const joints = upperOf(arm);
  const tube = part(joints, 0, 0.86, 5);
  const roll = (from: number, to: number, grow: number) => {
    const band = part(joints, from, to, 3);
    return clay(limb(band, grow, 0.4, 0.4), lining, { depth: 4.5, inside: ribbed ? ribsAlong(band, lining) : '' });
  };
  const [x, y] = joints[3];
  return (
    soft(oval(x, y, 21, 9), '#5A2C30', 0.34, 3.4) +
    clay(
      limb(tube, (t) => ease + t * 3, 0.3),
      colour,
      { depth: 9, inside: (inside?.(joints) ?? '') + foldsOf(joints, colour, [0.44, 0.56, 0.68]) },
    ) +
    roll(0.76, 0.96, ease + 3.5) +
    roll(0.66, 0.82, ease + 5.5)
  );
}

/** Something round the wrist. */
function wristband(arm: PosedArm, colour: string, dial = ''): string {
  const band = part(lowerOf(arm), 0.74, 0.88, 3);
  const [x, y] = band[1];
  return (
    soft(limb(band, 1.5), '#5A2C30', 0.3, 2.5) + clay(limb(band, 1.6, 0.3, 0.3), colour, { depth: 3 }) + at(x, y, dial)
  );
}
const dial = (rim: string, face: string, hands: string) =>
  clay(oval(0, 0, 11.5), rim, { depth: 2.4 }) + fill(oval(0, 0, 8), face) + line('M0 -5V0L4 2.4', hands, 1.9);

// ---- tops ----

/** What one top consists of. What lies below the elbow is drawn over the hand. */
export interface ManTop {
  body(): string;
  sleeve(arm: PosedArm): Sleeve;
  collar(): string;
  /** Behind the neck. */
  behind(): string;
}

const JUMPER = '0,304 34,300 50,282 78,293 94,322 92,372 87,424 84,476 86,526 84,552! 40,557 0,558';

/** A cable along a line of x: two strands that wind round each other. */
const cable = (x: number, top: number, foot: number, colour: string, w = 9) => {
  const tone = ramp(colour);
  return Array.from({ length: Math.ceil((foot - top) / 21) }, (_, i) => {
    const y = top + i * 21;
    const strand = (s: number) =>
      brush(
        [
          [x - s * w, y - 2],
          [x - s * w * 0.7, y + 7],
          [x + s * w * 0.7, y + 15],
          [x + s * w, y + 25],
        ],
        8.5,
        tone.light,
        1,
        { w0: 0.5, w1: 0.5 },
      );
    const shade = (s: number) =>
      brush(
        [
          [x - s * w + 2, y],
          [x - s * w * 0.7 + 3, y + 9],
          [x + s * w * 0.7 + 3, y + 17],
          [x + s * w + 2, y + 26],
        ],
        9.5,
        tone.deep,
        0.4,
        { w0: 0.5, w1: 0.5 },
      );
    return shade(-1) + strand(-1) + shade(1) + strand(1);
  }).join('');
};

/** A knitted scarf, thrown over once; its ends hang beside the bear plaster. */
const scarf = (colour = '#E2603A', stripe = '#FFF0D6') => {
  const tone = ramp(colour);
  const knit = tile('M-80 260H100V470H-80Z', 7, 7, line('M0.6 1.6L3.5 4.6L6.4 1.6', tone.deep, 1.3), 0.4);
  const end = (shape: string, x: number, foot: number, turn: number) => {
    const fringe = Array.from({ length: 7 }, (_, i) => `M${x - 16 + i * 5.4} ${foot - 4}l${turn} 15`).join('');
    const bands = [20, 34].map((up) => line(`M${x - 40} ${foot - up}q40 5 80 0`, stripe, 6)).join('');
    return (
      line(fringe, tone.deep, 4) +
      line(fringe, tone.light, 2.2) +
      clay(curve(points(shape)), colour, { depth: 6, inside: knit + bands })
    );
  };
  return (
    soft(curve(points('-56,306 0,334 70,312 88,420 60,470 12,466 8,340 -40,332')), '#6A3A34', 0.26, 6) +
    end('34,304! 62,298! 74,360 80,416! 46,421! 42,360', 62, 418, 1) +
    end('4,308! 42,304! 48,380 50,456! 12,458! 10,380', 31, 457, -1) +
    clay(
      curve(points('-50,272 -30,286 0,291 30,286 50,272 63,288 58,310 30,325 0,329 -30,325 -58,310 -63,288')),
      colour,
      {
        depth: 8,
        inside: knit + wrinkles('-52,292 -20,308 20,310/10,316 36,308 56,290', colour, 5, 0.5),
      },
    )
  );
};

/** An oatmeal roll-neck with cables, as warm as soup. */
export const rollNeck = (colour = '#EEDCBE'): ManTop => ({
  behind: () => clay(box(-39, 252, 78, 42, 14), deep(colour, 0.45), { depth: 4 }),
  body: () => {
    const shape = sym(points(JUMPER));
    const rows = tile('M-120 260H120V600H-120Z', 9, 8, line('M0.8 2L4.5 5.4L8.2 2', ramp(colour).deep, 1.5), 0.3);
    return (
      clay(shape, colour, {
        depth: 11,
        inside:
          rows +
          [-46, 0, 46]
            .map((x) => soft(box(x - 15, 270, 30, 258, 6), ramp(colour).dark, 0.35, 3) + cable(x, 286, 520, colour))
            .join('') +
          wrinkles('-92,360 -72,380 -60,378/92,352 76,372 64,372/-88,468 -72,482 -62,480', colour, 6),
      }) +
      clay(sym(points('0,530 86,526 87,552 84,560 40,564 0,565')), colour, {
        depth: 5,
        inside: ribbing(-90, 520, 180, 50, colour),
      }) +
      bearPlaster(-58, 338)
    );
  },
  sleeve: (arm) => ({
    upper: rolledUp(arm, colour, {
      ease: 7,
      ribbed: true,
      inside: (joints) =>
        brush(spine(joints), 15, ramp(colour).dark, 0.35, { w0: 1, w1: 1 }) +
        brush(spine(joints), 9, ramp(colour).light, 0.8, { w0: 1, w1: 1 }),
    }),
    lower: arm.side > 0 ? wristband(arm, '#A5623C', dial('#E9B54D', '#FFF9EA', '#6E4430')) : '',
  }),
  collar: () => {
    const fold = curve(
      points('-41,258 -22,268 0,271 22,268 41,258 47,272 45,292 26,303 0,306 -26,303 -45,292 -47,272'),
    );
    return (
      soft(curve(points('-48,290 0,306 48,290 46,308 0,318 -46,308')), ramp(colour).ink, 0.35, 4) +
      clay(fold, colour, { depth: 6, inside: ribbing(-50, 250, 100, 60, colour, 6) }) +
      scarf()
    );
  },
});

/** A navy fisherman's jumper; two brass buttons on the shoulder. */
export const seaJumper = (colour = '#3B6594'): ManTop => ({
  behind: () => clay(curve(points('-40,276 0,262 40,276 38,296 0,300 -38,296')), deep(colour, 0.8), { depth: 3 }),
  body: () => {
    const shape = sym(points(JUMPER));
    const tone = ramp(colour);
    const ladder = Array.from({ length: 5 }, (_, i) =>
      line(`M-100 ${318 + i * 13}H100`, i % 2 ? tone.deep : tone.light, i % 2 ? 3 : 4, 0.5),
    ).join('');
    const diamonds = tile(
      'M-120 384H120V416H-120Z',
      24,
      32,
      fill('M12 2L22 16L12 30L2 16Z', '#F4E6CF', 0.92) + fill('M12 9L17 16L12 23L7 16Z', colour),
      1,
    );
    return (
      clay(shape, colour, {
        depth: 11,
        inside:
          tile('M-120 420H120V600H-120Z', 9, 40, line('M4.5 0V40', tone.deep, 2), 0.35) +
          ladder +
          diamonds +
          line('M-120 381H120M-120 419H120', '#F4E6CF', 3, 0.9) +
          wrinkles('-92,468 -70,484 -54,480/92,460 74,478 60,476/-92,352 -76,368 -64,366', colour, 6, 0.45),
      }) +
      clay(sym(points('0,530 86,526 87,552 84,560 40,564 0,565')), colour, {
        depth: 5,
        inside: ribbing(-90, 520, 180, 50, colour),
      }) +
      pair((s) => (s > 0 ? [0, 1].map((i) => knob(56 + i * 13, 297 + i * 7, 4.6, '#E9B54D')).join('') : '')) +
      bearPlaster(-52, 350)
    );
  },
  sleeve: (arm) => ({
    upper: rolledUp(arm, colour, { lining: mix(colour, '#BFD8EA', 0.34), ribbed: true }),
    lower: arm.side > 0 ? wristband(arm, '#D9604F', dial('#DCE7EE', '#2F5D86', '#FFFFFF')) : '',
  }),
  collar: () =>
    clay(curve(points('-35,278 -24,290 0,297 24,290 35,278 39,282 26,299 0,307 -26,299 -39,282')), '#FBF2E2', {
      depth: 2,
    }) +
    clay(curve(points('-38,281 -26,296 0,304 26,296 38,281 47,286 33,306 0,317 -33,306 -47,286')), colour, {
      depth: 4,
      inside: ribbing(-50, 270, 100, 50, colour),
    }),
});

const beads = ([x, y]: Joint) =>
  ['#4FA3C9', '#E2604F', '#7C9156', '#FFFFFF', '#C98FD0']
    .map((colour, i) => clay(oval(x - 13 + i * 6.5, y + (i % 4 ? 1.4 : 0), 3.8), colour, { depth: 1.3 }))
    .join('');

/** A moss corduroy jacket over a striped shirt. */
export const cordJacket = (colour = '#7C9156', stripe = '#C9694A'): ManTop => {
  const cord = (x: number, w: number) =>
    tile(
      `M${x} 240H${x + w}V620H${x}Z`,
      6,
      40,
      line('M1.5 0V40', ramp(colour).deep, 2) + line('M4 0V40', ramp(colour).light, 1.6),
      0.42,
    );
  return {
    behind: () =>
      clay(curve(points('-46,280 -30,264 0,258 30,264 46,280 40,300 -40,300')), deep(colour, 0.6), { depth: 4 }),
    body: () => {
      const shirt = sym(points('0,300 24,296 40,284 58,290 62,350 58,460 58,548 0,550'));
      const bands = tile('M-90 250H90V580H-90Z', 60, 19, fill('M0 0H60V7.4H0Z', stripe), 0.9);
      const front = (side: Side) => {
        const half = curve(
          onSide('40,278 52,280 80,293 95,322 92,380 86,440 87,500 90,566! 32,571! 27,500 28,420 34,350 42,306', side),
        );
        const lapel = curve(onSide('36,272! 50,276 64,292! 60,312! 66,320! 50,372 31,412! 30,360 34,310', side));
        const pocket = curve(onSide('44,484! 80,480! 82,498 62,503 44,500', side));
        return (
          soft(curve(onSide('30,300 22,420 22,560 40,560 44,300', side)), '#6A3A34', 0.35, 5) +
          clay(half, colour, {
            depth: 10,
            inside:
              cord(-110, 220) +
              wrinkles(
                `${side * 92},372 ${side * 74},390 ${side * 58},388/${side * 90},452 ${side * 72},464 ${side * 56},460`,
                colour,
                6,
              ),
          }) +
          clay(pocket, colour, { depth: 3 }) +
          clay(lapel, mix(colour, ramp(colour).light, 0.5), { depth: 5, inside: cord(-110, 220) })
        );
      };
      return (
        clay(shirt, '#FFF3E0', { depth: 7, inside: bands }) +
        clay(curve(points('-36,280 -24,294 0,301 24,294 36,280 41,284 27,303 0,311 -27,303 -41,284')), stripe, {
          depth: 3,
        }) +
        pair(front) +
        [438, 486, 532].map((y) => knob(-36, y, 5, '#8A5A36')).join('')
      );
    },
    sleeve: (arm) => ({
      upper: rolledUp(arm, colour, {
        ease: 7.5,
        lining: mix(colour, '#FFF0C8', 0.42),
        inside: (joints) => ribsAlong(joints, colour, 9),
      }),
      // a patient made it
      lower: arm.side > 0 ? wristband(arm, '#F0B43C') + at(0, 0, beads(part(lowerOf(arm), 0.78, 0.84, 3)[1])) : '',
    }),
    collar: () => bearPlaster(-66, 430, -8),
  };
};

/** Between two outfits. */
export const vest = () => underwear(who).top() + bearPlaster(44, 372, 10);

/** One leg of his shorts, cut from them. */
export const shortLeg = (side: Side, shorts: string) =>
  clip(side < 0 ? 'M-120 590H0V700H-120Z' : 'M0 590H120V700H0Z', shorts);

// ---- trousers ----

/** Legs end at the ankle. Trousers of full length fall farther, on the shoe. */
const dropOf = (length: number) => (length < 1 ? 0 : 17);

/** Waist and both legs as one outline, so no seam shows at the hip. */
function trouserShape(grow: (along: number) => number, length = 1, waist = 470, crotch = 630): string {
  const { torso, legs } = who.frame;
  const hipWidth = torso[9][0] + 5;
  const edges = (side: Side) => {
    const joints = part(legs[side], 0, 0.985 * length, 8).map((joint, i) =>
      i < 3 ? joint : loosen([joint], side, 2, 11)[0],
    );
    const [a, b] = limbSides(joints, grow);
    return (a[0][0] - b[0][0]) * side > 0 ? [a, b] : [b, a];
  };
  const foot = (edge: Point[]) =>
    edge.map(([x, y], i): Point => (i === edge.length - 1 ? [x, y + dropOf(length), true] : [x, y]));
  const [rightOut, rightIn] = edges(1);
  const [leftOut, leftIn] = edges(-1);
  const wide = torso[8][0] + 4;
  return curve([
    [-wide, waist, true],
    [wide, waist, true],
    [hipWidth - 3, waist + 50],
    ...foot(rightOut.slice(1)),
    ...foot(rightIn.slice(2)).reverse(),
    [3, crotch, true],
    ...foot(leftIn.slice(2)),
    ...foot(leftOut.slice(1)).reverse(),
    [3 - hipWidth, waist + 50],
  ]);
}

interface Trousers {
  loose?: number;
  wide?: number;
  /** Sharp folds down the front. */
  pressed?: boolean;
  seam?: string;
  belt?: string;
  turnUp?: string;
  /** 1 reaches the shoe. */
  length?: number;
  inside?: string;
}
export function trousers(
  colour: string,
  { loose = 4, wide = 7, pressed, seam, belt, turnUp, length = 1, inside = '' }: Trousers = {},
): string {
  const shape = trouserShape((t) => loose + t * t * wide, length);
  const tone = ramp(colour);
  const legs = pair((side) => {
    const joints = leg(side, who);
    const spot = (t: number) => sample(joints, 2, t, 1)[0];
    const [kx, ky] = knee(side, who);
    const folds = [0.42, 0.5, 0.86, 0.94].map((t, i) => {
      const [x, y] = spot(t);
      const way = (i % 2 ? 1 : -1) * side;
      return crease(
        [
          [x + way * 36, y - 8],
          [x + way * 10, y + 5],
          [x - way * 12, y + 3],
        ],
        colour,
        6.5,
        0.34,
      );
    });
    const press = pressed
      ? brush(
          [[side * 30, 500], [side * 38, 620], ...part(joints, 0.35, 0.98, 5).map(([x, y]): Point => [x, y])],
          4,
          tone.light,
          0.85,
          { w0: 0.5, w1: 0.7 },
        ) +
        brush(
          [
            [side * 30 + 4, 500],
            [side * 38 + 4, 620],
            ...part(joints, 0.35, 0.98, 5).map(([x, y]): Point => [x + 4, y]),
          ],
          4,
          tone.deep,
          0.35,
          { w0: 0.5, w1: 0.7 },
        ) +
        crease(
          [
            [side * 20, 488],
            [side * 24, 530],
            [side * 30, 566],
          ],
          colour,
          6,
          0.5,
        )
      : '';
    const foot = spot(0.97 * length);
    const cuff = turnUp
      ? clay(box(foot[0] - 25 - wide, foot[1] - 14 + dropOf(length), 50 + wide * 2, 23, 6), turnUp, { depth: 4 })
      : '';
    const stitch = seam
      ? line(`M${side * 20} 486Q${side * 28} 520 ${side * 72} 526`, seam, 1.8, 0.9, 'stroke-dasharray="5 3"')
      : line(`M${side * 44} 486L${side * 68} 532`, tone.deep, 2.4, 0.6);
    return soft(oval(kx - 5, ky - 30, 13, 76), tone.light, 0.5, 9) + press + folds.join('') + stitch + cuff;
  });
  const fly =
    line('M1 486V560Q0 590 -8 598', seam ?? tone.deep, 2, 0.7) + brush(points('2,560 3,600 3,634'), 4, tone.deep, 0.5);
  const band = sym(points('0,466 66,464 68,486 0,490'));
  const buckle = belt
    ? clay(band, belt, { depth: 4 }) + line(box(-11, 467, 22, 20, 4), '#E9B54D', 4) + line('M-2 477H8', '#E9B54D', 3)
    : clay(band, colour, { depth: 4 }) + knob(0, 477, 4.4, seam ? '#C98A4B' : tone.deep);
  return clay(shape, colour, { depth: 12, inside: legs + fly + inside }) + buckle;
}

/** Wide, with sharp folds. */
export const pleated = () => trousers('#A9744A', { loose: 8, wide: 15, pressed: true, belt: '#6E4430' });
/** Slim, and short enough to walk along the beach. */
export const chinos = () =>
  trousers('#FBF3E4', { loose: 2, wide: 3, belt: '#C98A57', turnUp: '#EFE0C6', length: 0.96 });
export const darkJeans = () => trousers('#43587F', { loose: 4, wide: 7, seam: '#E0A35E', turnUp: '#8FA5C6' });

// ---- shoes ----

/** Drawn round the ankle, the toe down. */
function shoe(side: Side, drawing: string): string {
  const [x, y] = ankle(side, who);
  const size = who.frame.foot;
  return `<g transform="translate(${x} ${y - 5}) rotate(${side < 0 ? 6 : -9}) scale(${side * size} ${num(size * 0.87)})">${drawing}</g>`;
}
const SOLE = '-17,46 0,52 17,46 20,54 8,61 -8,61 -20,54';

/** Suede with a strap and a small coin in it. */
export const loafer = (side: Side, colour = '#B07A4C') =>
  shoe(
    side,
    clay(curve(points('-13,-10 0,-14 13,-10 14,10 -14,10')), '#FFF0DA', { depth: 3 }) +
      clay(curve(points(SOLE)), '#6E4430', { depth: 2 }) +
      clay(curve(points('-16,-2 -9,8 0,10 9,8 16,-2 20,22 20,42 11,55 -9,55 -20,42 -19,22')), colour, {
        depth: 6,
        inside: line('M-14 36Q-13 22 0 22Q13 22 14 36', ramp(colour).deep, 2, 0.75),
      }) +
      // the saddle, with its slit for a penny
      clay(curve(points('-17,15 0,20 17,15 18,27 0,32 -18,27')), deep(colour, 0.25), { depth: 2 }) +
      line('M-6 25.5Q0 27.5 6 25.5', ramp(colour).ink, 2.6),
  );

/** Deck shoes with white laces. */
export const deckShoe = (side: Side, colour = '#3B6594') =>
  shoe(
    side,
    clay(curve(points('-13,-12 0,-16 13,-12 13,8 -13,8')), who.skin, { depth: 3, flat: true }) +
      clay(curve(points('-20,38 0,46 20,38 22,52 10,61 -10,61 -22,52')), '#FFFDF6', { depth: 3 }) +
      clay(curve(points('-16,-2 -9,6 0,8 9,6 16,-2 20,20 20,40 11,52 -9,52 -20,40 -19,20')), colour, { depth: 6 }) +
      clay(curve(points('-10,12 10,12 13,32 0,40 -13,32')), mix(colour, '#FFFFFF', 0.18), { depth: 2.4 }) +
      [14, 21, 28].map((y) => line(`M-11 ${y}Q0 ${y + 4} 11 ${y}`, '#FFF6E6', 3.2)).join('') +
      line('M-3 12q-10 -9 -12 1q4 5 12 -1M3 12q10 -9 12 1q-4 5 -12 -1', '#FFF6E6', 2.6),
  );

/** Ankle boots with elastic sides. */
export const ankleBoot = (side: Side, colour = '#8A4F38') =>
  shoe(
    side,
    clay(curve(points(SOLE)), '#3F2A2A', { depth: 2 }) +
      clay(curve(points('-15,-26! 0,-22 15,-26! 16,0 20,22 20,42 11,55 -9,55 -20,42 -19,22 -16,0')), colour, {
        depth: 7,
        inside:
          pair((s) =>
            fill(curve(points('10,-26 18,-26 18,8 12,6').map(([x, y]): Point => [x * s, y])), '#4A3038', 0.85),
          ) +
          crease(points('-12,10 0,16 12,10'), colour, 4, 0.6) +
          crease(points('-13,18 0,24 13,17'), colour, 4, 0.5),
      }) +
      soft(oval(-6, 40, 6, 4), '#FFFFFF', 0.55, 1.6),
  );

/** Clogs from the ward; one has lost its friend's colour. */
export const clog = (side: Side) => {
  const colour = side < 0 ? '#8FA6A0' : '#B79C96';
  const holes = points('-8,30 0,27 8,30 -5,38 5,38')
    .map(([x, y]) => fill(oval(x, y, 2.3, 1.8), '#4F4A55', 0.8))
    .join('');
  const sock = clay(curve(points('-14,-14 0,-18 14,-14 15,18 -15,18')), side < 0 ? '#E9D9C4' : '#C9B3CB', {
    depth: 3,
    inside: line('M-16 -4H16M-16 5H16', '#FFFFFF', 3, 0.7),
  });
  return shoe(
    side,
    sock +
      clay(curve(points('-22,42 0,50 22,42 23,54 10,62 -10,62 -23,54')), deep(colour, 0.7), { depth: 2 }) +
      clay(curve(points('-18,12 -8,16 0,17 8,16 18,12 23,30 22,46 11,56 -10,56 -22,46 -23,30')), colour, {
        depth: 7,
        inside: holes,
      }),
  );
};

/** It has been full since four in the morning; then it was empty. */
export const mug = (turn = 0) =>
  at(
    0,
    0,
    line('M4 -20Q-18 -24 -17 -4Q-16 14 4 10', '#B9503F', 9) +
      line('M4 -20Q-18 -24 -17 -4Q-16 14 4 10', '#E2705A', 5) +
      clay(curve(points('0,-32! 46,-32! 44,14 38,24 8,24 2,14')), '#E2705A', {
        depth: 7,
        inside: line('M-4 -12H50', '#FFF3E0', 5),
      }) +
      clay(curve(points('0,-32 10,-37 36,-37 46,-32 36,-27 10,-27')), '#FFF3E0', { depth: 2 }) +
      clay(curve(points('6,-32 14,-34.6 32,-34.6 40,-32 32,-29.6 14,-29.6')), '#6E4030', { depth: 1.5 }) +
      clay(curve(points('18,4 26,-1 34,4 33,12 26,15 19,12')), '#FFF3E0', { depth: 1.4 }),
    1,
    turn,
  );
