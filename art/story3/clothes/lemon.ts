/** The second outfit: lemon. */
import { at, bow, brush, clay, crease, curve, fill, glow, line, oval, pair } from '../../kit';
import { inHand } from '../../person/bags';
import * as body from '../../person/body';
import { onSide } from '../../person/figure';
import { ankle, type Side } from '../../person/measures';
import { points } from '../../person/points';
import { onFoot } from '../../person/shoes';
import { blade, fruit } from '../../room/gardenPlants';
import { who } from '../face';
import { bangle, type Dress, hemFolds, LEMON } from './parts';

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
    body.foot(side, { who }) +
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
