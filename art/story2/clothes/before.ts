/** What the editor comes in, one sack of a dress for three years, and what was under all that. */
import {
  at,
  box,
  brush,
  clay,
  crease,
  curve,
  fill,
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
  SKIN,
  sample,
  soft,
  sym,
} from '../../kit';
import { onSide } from '../../person/figure';
import { arm, GRIP, type Side } from '../../person/measures';
import { points } from '../../person/points';
import { onFoot } from '../../person/shoes';
import { creases } from '../../person/tops';
import { newsprint, proof } from '../print';
import { gathers, IVORY, MARIGOLD, PAPER, TOMATO } from './parts';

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
      curve(
        points('-42,466! 42,466! 54,492 71,528 80,610 84,716! 40,724 4,718 -34,726 -80,714! -78,610 -69,528 -50,492'),
      ),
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
    points(
      '-42,466! 0,468 42,466! 52,488 66,512 75,545 80,606! 42,617 7,610! 0,588 -7,610! -42,617 -80,606! -75,545 -64,512 -50,488',
    ),
  );
  return (
    clay(shape, MARIGOLD, {
      depth: 9,
      inside:
        line('M-62 440V620M-40 440V620M-18 440V620M4 440V620M26 440V620M48 440V620M70 440V620', '#FFF0C4', 4, 0.75) +
        creases('-6,582 -24,574 -46,576/8,582 26,574 48,578', MARIGOLD, 5, 0.5),
    }) +
    clay(sym(points('0,450 42,447 45,459 0,464')), IVORY, { depth: 3 }) +
    pair((side) => brush(leg(side), 5, TOMATO, 1, { w0: 1, w1: 1 }))
  );
};

/** Folded from yesterday's paper while she waits for better ones. */
export const paperSlipper = (side: Side) => {
  const strap = curve(points('-19,17! -12,27 0,31 12,27 19,17! 21,35 14,45 0,49 -14,45 -21,35'));
  return onFoot(
    side,
    clay(strap, PAPER, { depth: 4, inside: newsprint(strap, 15, 8, '#6B5A70', 0.7) }) +
      clay(oval(0, 33, 5.4), MARIGOLD, { depth: 2 }),
  );
};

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
