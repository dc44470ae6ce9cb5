import { at, bloom, blur, box, clay, curve, fill, lin, line, oval, pair, poly, random, WHITE } from '../../kit';
import { points } from '../../person/points';
import { crown, FLOOR, ground, sky, W } from './parts';

/** The university on the day when hats fly. */
export function campus(h: number): string {
  const foot = h - FLOOR;
  const pane = (x: number, y: number) =>
    fill(box(x - 20, y, 40, 66, 20), '#FFFDF6') +
    fill(box(x - 14, y + 6, 28, 56, 14), lin(['#A8DDF0', '#E6F8FC'])) +
    line(`M${x} ${y + 6}V${y + 62}M${x - 14} ${y + 34}H${x + 14}`, '#FFFDF6', 3.4);
  const cap = (x: number, y: number, s: number, turn: number) =>
    at(
      x,
      y,
      clay(curve(points('-24,2! 24,2! 22,26 0,34 -22,26')), '#33407E', { depth: 5 }) +
        clay(
          poly(
            [
              [-52, 0],
              [0, -22],
              [52, 0],
              [0, 22],
            ],
            3,
          ),
          '#4A5AA8',
          { depth: 5 },
        ) +
        line('M0 0Q34 4 40 34', '#FFC53D', 4) +
        clay(box(34, 32, 12, 20, 4), '#FFC53D', { depth: 2.4 }),
      s,
      turn,
    );
  const next = random(17);
  return (
    sky(h, ['#6FC0F0', '#B9E4F8', '#FFF0E3']) +
    [
      [130, 210, 1.2],
      [560, 170, 0.9],
      [660, 330, 0.8],
    ]
      .map(([x, y, s]) =>
        at(x, y, blur(fill(oval(-40, 6, 40, 17) + oval(10, -4, 46, 25) + oval(56, 8, 36, 15), WHITE), 2.4, 0.9), s),
      )
      .join('') +
    blur(
      clay(box(70, 470, 610, 390, 4), '#E98F76', { depth: 14 }) +
        clay(
          poly(
            [
              [50, 476],
              [110, 400],
              [640, 400],
              [700, 476],
            ],
            4,
          ),
          '#5F78B0',
          { depth: 9 },
        ) +
        clay(box(300, 270, 150, 590, 4), '#F2A488', { depth: 14 }) +
        clay(
          poly(
            [
              [282, 276],
              [375, 150],
              [468, 276],
            ],
            4,
          ),
          '#5F78B0',
          { depth: 10 },
        ) +
        line('M375 152V112', '#FFC53D', 5) +
        fill('M377 112l40 12 -40 14z', '#FF6F8B') +
        clay(oval(375, 340, 46), '#FFFDF6', { depth: 7 }) +
        line('M375 340V310M375 340L396 352', '#4A3F66', 6) +
        [0, 90, 180, 270].map((a) => at(375, 340, fill(oval(0, -36, 4), '#E0527A'), 1, a)).join('') +
        [120, 190, 256, 494, 560, 630].map((x) => pane(x, 510) + pane(x, 620)).join('') +
        pane(375, 420) +
        // Wide and pale, or it would be seen as bits between the legs of whoever stands before it.
        fill(box(312, 620, 126, 240, 60), '#FFF3E0') +
        fill(box(322, 630, 106, 230, 50), '#F5BFA0'),
      1.2,
    ) +
    pair((side) => {
      const x = 375 + side * 330;
      return (
        clay(
          curve(
            points(
              `${x - 16},${foot + 26}! ${x - 9},640 ${x - 12},540! ${x + 12},540! ${x + 9},640 ${x + 18},${foot + 26}!`,
            ),
          ),
          '#A8705E',
          { depth: 6 },
        ) +
        crown(x, 500, 140, '#FFB3C8', side + 5) +
        Array.from({ length: 16 }, () =>
          bloom(x + (next() - 0.5) * 220, 500 + (next() - 0.5) * 150, 11, '#FFE6EE'),
        ).join('')
      );
    }) +
    ground(h, ['#A6DB8A', '#83CB82', '#6FBF7C']) +
    fill(
      poly(
        [
          [318, foot],
          [432, foot],
          [640, h + 10],
          [110, h + 10],
        ],
        0,
      ),
      lin(['#FFEFD6', '#F7DDBB']),
    ) +
    [30, 76, 140].map((y) => line(`M${318 - y * 0.83} ${foot + y}H${432 + y * 0.83}`, '#DDB88E', 4, 0.6)).join('') +
    pair((side) =>
      [0, 1, 2, 3, 4]
        .map((i) => bloom(375 + side * (100 + i * 42), foot + 26 + i * 44, 13 + i * 2, i % 2 ? '#FFFDF6' : '#FFD36B'))
        .join(''),
    ) +
    cap(196, 330, 0.8, -24) +
    cap(562, 296, 0.95, 20) +
    cap(486, 214, 0.6, -12) +
    cap(262, 230, 0.56, 30) +
    Array.from({ length: 36 }, () =>
      at(next() * W, 120 + next() * 760, fill(oval(0, 0, 7, 4), '#FF9DB8', 0.9), 1, next() * 180),
    ).join('')
  );
}
