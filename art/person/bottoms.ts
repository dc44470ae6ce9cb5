import {
  at,
  bloom,
  brush,
  C,
  clay,
  clip,
  crease,
  curve,
  fill,
  flip,
  limb,
  limbSides,
  mix,
  num,
  oval,
  type Point,
  pair,
  part,
  patch,
  ramp,
  random,
  SKIN,
  sample,
  soft,
  sym,
} from '../kit';
import { loosen } from './figure';
import { heroine, hip, leg, type Side } from './measures';
import { points } from './points';
import { creases, ribs } from './tops';

/**
 * Trousers are one outline, waist and both legs, so there is no seam at the hip. `waist` is the upper edge's end on the
 * viewer's right.
 */
function trousers(grow: (along: number) => number, waist: Point, crotch = 606): string {
  const edges = (side: Side) => {
    const j = part(leg(side), 0, 0.985, 8).map((joint, i) => (i < 3 ? joint : loosen([joint], side, 3, 10)[0]));
    const [a, b] = limbSides(j, grow);
    return (a[0][0] - b[0][0]) * side > 0 ? [a, b] : [b, a];
  };
  const foot = (edge: Point[]) => edge.map(([x, y], i): Point => (i === edge.length - 1 ? [x, y, true] : [x, y]));
  const [rightOut, rightIn] = edges(1);
  const [leftOut, leftIn] = edges(-1);
  const [x, y] = waist;
  const side: Point[] = y < 472 ? [[55, 472]] : [];
  return curve([
    [-x, y, true],
    [x, y, true],
    ...side,
    [67, 515],
    ...foot(rightOut.slice(1)),
    ...foot(rightIn.slice(2)).reverse(),
    [4, crotch, true],
    ...foot(leftIn.slice(2)),
    ...foot(leftOut.slice(1)).reverse(),
    [-67, 515],
    ...flip(side, -1),
  ]);
}

/** How far thighs and shins of trousers overlap at the knee: enough to bend, too little for a seam to jump. */
const OVERLAP = 8;

/** The parts of a pair of trousers, cut from one drawing: hips, thighs and shins each follow their own bone. */
export function trouserParts(whole: string, who = heroine) {
  const [left, right] = [leg(-1, who), leg(1, who)];
  const [top, bend, end] = [hip(1, who)[1], right[3][1], right[7][1]];
  // the legs part halfway between them, where each has its own cloth
  const between = (joint: number) => num((left[joint][0] + right[joint][0]) / 2);
  const half = (side: Side) =>
    `M4 ${top - 160}V${top + 66}L${between(3)} ${bend}L${between(7)} ${end}V1200H${side * 300}V${top - 160}Z`;
  const edge = who.frame.torso[10][0] - 6;
  return {
    // has its whole width down to where the thighs turn, where nothing moves aside, and ends within them
    hips: clip(
      `M-200 ${top - 160}H200V${top}H${edge}Q40 ${top + 34} 4 ${top + 74}Q-40 ${top + 34} ${-edge} ${top}H-200Z`,
      whole,
    ),
    thigh: (side: Side) => clip(half(side), clip(`M-300 ${top - 10}H300V${bend + OVERLAP}H-300Z`, whole)),
    shin: (side: Side) => clip(half(side), clip(`M-300 ${bend - OVERLAP}H300V1200H-300Z`, whole)),
  };
}

/** Jeans with more holes than she bought them with. */
export function tornJeans(colour = '#8FA2BF'): string {
  const loose = (t: number) => 9 + t * 12;
  const folds = pair((side) =>
    [0.4, 0.5, 0.78, 0.88, 0.95]
      .map((t, i) => {
        const [x, y] = sample(leg(side), 2, t, 1)[0];
        const k = i % 2 ? 1 : -1;
        return crease(
          [
            [x + k * 34, y - 8],
            [x + k * 10, y + 5],
            [x - k * 12, y + 3],
          ],
          colour,
          7,
          0.4,
        );
      })
      .join(''),
  );
  const hole = (x: number, y: number, w: number, h: number) => {
    const shape = curve(
      points(
        `${x - w},${y} ${x - w * 0.5},${y - h} ${x + w * 0.5},${y - h * 0.8} ${x + w},${y + h * 0.1} ${x + w * 0.4},${y + h} ${x - w * 0.5},${y + h * 0.8}`,
      ),
    );
    const threads = [-0.45, 0, 0.45]
      .map((k) =>
        brush(
          [
            [x - w, y + h * k],
            [x, y + h * k + 2.4],
            [x + w, y + h * k - 1],
          ],
          1.7,
          '#F2F4F8',
          0.95,
          { w0: 1, w1: 1 },
        ),
      )
      .join('');
    return (
      fill(shape, SKIN.peach.base, 1, 'stroke="#EDF1F7" stroke-width="4.5" stroke-dasharray="3 1.6"') +
      clip(
        shape,
        soft(oval(x + 4, y + h * 0.6, w, h * 0.5), SKIN.peach.deep, 0.5, 3) +
          soft(oval(x, y - h, w, h * 0.4), '#4C5B7A', 0.5, 2) +
          threads,
      )
    );
  };
  const hem = pair((side) => {
    const [x, y] = sample(leg(side), 2, 0.985, 1)[0];
    return ribs(x - 34, y - 4, 72, 9, '#FFFFFF', 4);
  });
  const seams =
    brush(points('1,452 2,520 4,604'), 1.8, '#D7C9A6', 0.9, { w0: 1, w1: 1 }) +
    pair((side) =>
      brush(
        points('22,456 32,484 66,494').map(([x, y]): Point => [x * side, y]),
        1.7,
        '#D7C9A6',
        0.9,
        { w0: 1, w1: 1 },
      ),
    );
  return (
    // low enough to end under the camisole's hem
    clay(trousers(loose, [54, 480]), colour, {
      depth: 11,
      inside:
        soft(oval(-32, 690, 15, 70), '#C5D2E6', 0.5, 9) +
        soft(oval(42, 690, 15, 70), '#C5D2E6', 0.45, 9) +
        folds +
        seams +
        hem +
        hole(-27, 752, 19, 14) +
        hole(47, 668, 13, 9) +
        soft(oval(48, 858, 12, 8), '#6E6350', 0.4, 2.4),
    }) +
    patch(42, 772, 34, '#D59A9F', 8) +
    patch(-30, 646, 24, '#C9B27E', -8)
  );
}

/** Soft shorts for the time between two outfits. */
export const shorts = (colour = '#F3C9D6') => {
  const shape = curve(
    points('-48,468! 0,474 48,468! 65,505 71,545 75,600! 40,610 6,604! 0,584 -6,604! -40,610 -75,600! -71,545 -65,505'),
  );
  return (
    clay(shape, colour, {
      depth: 9,
      inside: creases('-6,580 -24,572 -44,574/8,580 26,572 46,576/-62,520 -50,534 -34,536', colour, 5, 0.4),
    }) +
    clay(sym(points('0,467 46,465 50,477 0,482')), C.cream, { depth: 3, inside: ribs(-50, 460, 100, 24, '#EBC7B4') }) +
    brush(points('-4,478 -9,492 -7,504'), 2.4, C.cream, 1, { w0: 1, w1: 0.8 }) +
    brush(points('4,478 10,490 9,500'), 2.4, C.cream, 1, { w0: 1, w1: 0.8 })
  );
};

/** A pleated skirt and the lace that peeps out under it. */
export const pleated = {
  skirt(colour = C.cream, trim = C.coral): string {
    const count = 9;
    const foot = (i: number) => 642 - Math.abs(i - count / 2) ** 2 * 1.5;
    const edge = (i: number): Point[] => [
      [-44 + (88 * i) / count, 428, true],
      [(-44 + (88 * i) / count) * 1.75, 500],
      [-116 + (232 * i) / count, foot(i), true],
    ];
    const pleat = (i: number) => {
      const [a, b] = [edge(i), edge(i + 1)];
      a[2] = [a[2][0] - 2, a[2][1], true];
      b[2] = [b[2][0] + 3, b[2][1], true];
      const band = (up: number, width: number) =>
        brush(
          [
            [a[2][0] - 4, a[2][1] + up],
            [(a[2][0] + b[2][0]) / 2, (a[2][1] + b[2][1]) / 2 + up + 5],
            [b[2][0] + 4, b[2][1] + up],
          ],
          width,
          trim,
          0.95,
          { w0: 1, w1: 1 },
        );
      return clay(curve([...a, [(a[2][0] + b[2][0]) / 2, (a[2][1] + b[2][1]) / 2 + 6], ...[...b].reverse()]), colour, {
        depth: 7,
        dark: 0.5,
        inside: band(-30, 6) + band(-17, 3),
      });
    };
    return (
      Array.from({ length: count }, (_, i) => pleat(i)).join('') +
      clay(sym(points('0,424 43,424 46,440 0,446')), trim, { depth: 4 })
    );
  },
  lace(colour = '#FFFFFF'): string {
    const hem: Point[] = Array.from({ length: 19 }, (_, i) => {
      const u = 1 - i / 9;
      return [u * 108, 655 - u * u * 28 + (i % 2 ? 6 : -1)];
    });
    const holes = hem.filter((_, i) => i % 2).map(([x, y]) => fill(oval(x, y - 7, 2), C.rose, 0.9));
    return clay(curve([[-70, 540], [70, 540], ...hem]), colour, { depth: 4, dark: 0.35, inside: holes.join('') });
  },
};

/** Wide jeans with turn-ups and daisies. */
export function wideJeans(colour = '#7EA9EA'): string {
  const wide = (t: number) => 4 + t * t * 17;
  const stitch = { w0: 1, w1: 1 };
  const legs = pair((side) => {
    const j = leg(side);
    const seam = part(j, 0.1, 1, 7).map(([x, y, r], i): Point => [x + side * (r * 0.62 + i * 2.2), y]);
    return (
      soft(oval(j[2][0] - 5, 690, 11, 62), '#CFE2FF', 0.55, 8) +
      crease(
        [
          [j[1][0] + side * 34, 596],
          [j[1][0] + side * 14, 606],
          [j[1][0] - side * 8, 604],
        ],
        colour,
        5,
      ) +
      crease(
        [
          [j[3][0] - 27, 772],
          [j[3][0] - 8, 781],
          [j[3][0] + 12, 776],
        ],
        colour,
        5,
      ) +
      crease(
        [
          [j[3][0] + 28, 800],
          [j[3][0] + 14, 806],
          [j[3][0] - 4, 803],
        ],
        colour,
        4,
      ) +
      brush(seam, 1.5, '#FFE9B8', 0.85, stitch)
    );
  });
  const pocket = (side: Side) =>
    brush(
      points('23,456 34,482 64,492').map(([x, y]): Point => [x * side, y]),
      3,
      ramp(colour).deep,
      0.6,
      stitch,
    ) +
    brush(
      points('20,456 31,486 66,497').map(([x, y]): Point => [x * side, y]),
      1.4,
      '#FFE9B8',
      0.9,
      stitch,
    );
  const fly =
    brush(points('1,458 2,520 4,604'), 1.6, '#FFE9B8', 0.9, stitch) +
    brush(points('15,458 15,505 2,534'), 1.4, '#FFE9B8', 0.9, stitch);
  const daisies =
    // on the thigh's own cloth, below the seam that opens in a step
    bloom(54, 590, 10, '#FFFFFF') +
    bloom(39, 610, 7, '#FFFFFF') +
    bloom(60, 618, 6, '#FFD7E0') +
    bloom(-46, 900, 10, '#FFFFFF') +
    bloom(-30, 884, 7, '#FFD7E0') +
    bloom(-52, 878, 6, '#FFFFFF');
  const turnUp = pair((side) =>
    clay(
      limb(
        part(leg(side), 0.93, 0.995, 3).map(([x, y]) => [x + side * 3, y, 36.5]),
        0,
        0.12,
        0.12,
      ),
      mix(colour, '#FFFFFF', 0.55),
      { depth: 4 },
    ),
  );
  return (
    clay(trousers(wide, [46, 438]), colour, {
      depth: 12,
      inside: legs + fly + pair(pocket) + crease(points('4,590 5,640 4,700'), colour, 8, 0.5) + daisies,
    }) +
    turnUp +
    clay(sym(points('0,438 46,436 52,454 0,459')), '#C9814A', { depth: 4 }) +
    at(0, 450, clay(oval(0, 0, 11.5, 10.5), C.gold, { depth: 3 }) + clay(oval(0, 0, 6, 5), '#C9814A', { depth: 2 }))
  );
}

/** Tiers of tulle with gold dust. The lower tiers are a part of their own and swing later. */
export const tulle = {
  upper: (colour = '#A98BE8') => tier(430, 655, 43, 106, mix(colour, '#FFFFFF', 0.12), 6) + dust(455, 640, 40, 21),
  lower: (colour = '#A98BE8') =>
    tier(620, 884, 84, 132, mix(colour, '#7A55C8', 0.35), 7) +
    tier(520, 785, 64, 123, mix(colour, '#8E68D8', 0.12), 7) +
    dust(650, 870, 60, 9),
};

function tier(top: number, foot: number, topHalf: number, footHalf: number, colour: string, waves: number): string {
  const hem = Array.from({ length: waves * 2 + 1 }, (_, i): Point => {
    const u = 1 - i / waves;
    return [u * footHalf, foot - u * u * 16 + (i % 2 ? 7 : -4)];
  });
  const side = topHalf + (footHalf - topHalf) * 0.62;
  const middle = (top + foot) / 2;
  const folds = Array.from({ length: waves + 3 }, (_, i) => {
    const u = ((i + 0.5) / (waves + 3)) * 2 - 1;
    const half = (topHalf + footHalf) * 0.54;
    return (
      crease(
        [
          [u * topHalf, top],
          [u * half, middle],
          [u * footHalf * 1.02, foot + 6],
        ],
        colour,
        i % 2 ? 9 : 5,
        0.32,
      ) +
      brush(
        [
          [u * topHalf + 5, top + 30],
          [u * half + 7, middle],
          [u * footHalf + 8, foot - 6],
        ],
        5,
        '#FFFFFF',
        0.28,
      )
    );
  }).join('');
  return clay(curve([[-topHalf, top, true], [topHalf, top, true], [side, middle], ...hem, [-side, middle]]), colour, {
    depth: 10,
    inside: folds,
  });
}

function dust(top: number, foot: number, count: number, seed: number): string {
  const next = random(seed);
  return Array.from({ length: count }, () => {
    const down = next() ** 1.2;
    const half = 34 + ((top + (foot - top) * down - 430) / 450) * 84;
    return fill(
      oval((next() * 2 - 1) * half, top + (foot - top) * down, 0.9 + next() * 1.7),
      next() > 0.45 ? '#FFE08A' : '#FFFFFF',
      0.95,
    );
  }).join('');
}
