/** The third outfit: the dragon king. */
import {
  at,
  brush,
  clay,
  curve,
  deep,
  fill,
  glow,
  limb,
  line,
  num,
  oval,
  type Point,
  pale,
  part,
  sample,
  soft,
} from '../../kit';
import { inHand } from '../../person/bags';
import * as body from '../../person/body';
import { cut } from '../../person/figure';
import { arm, elbow, type Side } from '../../person/measures';
import { points } from '../../person/points';
import { onFoot } from '../../person/shoes';
import { creases } from '../../person/tops';
import { who } from '../face';
import { bangle, type Dress, hemFolds, JADE } from './parts';

const scales = (x: number, y: number, w: number, h: number, size: number) =>
  Array.from({ length: Math.ceil(h / size) }, (_, r) => {
    const d = `M${num(x - (r % 2) * size * 0.6)} ${num(y + r * size * 0.86)}${`q${num(size * 0.6)} ${num(size * 1.1)} ${num(size * 1.2)} 0`.repeat(Math.ceil(w / size / 1.2) + 1)}`;
    return at(0, 2, line(d, deep(JADE, 1), 2.4, 0.55)) + line(d, '#C9F5D6', 2, 0.8);
  }).join('');

/** It stays on her shoulder when the arm goes up. */
const fin = () =>
  clay(curve(points('38,276! 50,268 66,276 78,292 80,314 70,306 64,318 56,306 46,314 42,296')), '#FFB9A2', {
    depth: 4,
    inside: line('M38 276L44 310M40 274L58 308M42 272L72 308M46 270L80 300', '#E07F6C', 2, 0.6),
  }) + clay(oval(41, 275, 5), '#FFFDF8', { depth: 1.8 });

export const dragon: Dress = {
  /** A second wave: the skirt's back, seen from inside. */
  lining() {
    const foam = points('-116,852! -94,868 -74,842 -50,858 -26,822 0,834 24,794 50,802 74,760 96,764 112,718!');
    const shape = `${curve([[-70, 560, true], [70, 560, true], [98, 640], ...[...foam].reverse(), [-106, 740]])}`;
    return (
      clay(shape, '#F26A5B', {
        depth: 9,
        inside:
          creases(
            '-50,640 -72,750 -86,860/-14,640 -26,740 -34,840/20,640 22,730 22,810/52,640 66,700 84,770',
            '#F26A5B',
            11,
            0.6,
          ) + soft(curve(points('-90,560 90,560 96,640 30,690 -30,740 -96,800')), '#A3284A', 0.5, 14),
      }) +
      line(curve(foam, false), '#FFFFFF', 8) +
      line(curve(foam, false), '#BFEFE6', 3, 0.9)
    );
  },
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
        }),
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
  /** Scales that stand up like a wave; on the bare arm, the bracelet's stone. */
  shoulder: (side) =>
    side < 0
      ? ['-50,276 -74,272 -92,296 -84,308 -66,298 -52,300', '-56,292 -78,292 -95,318 -87,330 -70,318 -58,318']
          .reverse()
          .map((path) => clay(curve(points(path)), '#6FCBA2', { depth: 4 }))
          .join('')
      : clay(oval(69, 340, 6.4), '#F26A5B', { depth: 2.2 }),
  body() {
    const shape = curve(
      points(
        '-62,282! -44,270 -30,292 0,322 30,322 52,312! 60,326 57,350 50,386 43,428 44,436 0,442 -44,436 -43,428 -50,386 -58,350',
      ),
    );
    const collar = points('-56,274 -34,296 0,324 30,325 54,313');
    return (
      clay(shape, JADE, { depth: 9, inside: scales(-80, 300, 160, 140, 17) + glow(-26, 348, 26, '#D6FFE2', 0.5, 16) }) +
      fin() +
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
  body.foot(side, { who, nails: '#F2B544' }) +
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
