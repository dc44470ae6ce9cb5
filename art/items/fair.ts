/** The fairground with its stalls and toys. */
import { at, box, clip, fill, heart, lin, line, oval, pair, stripes, WHITE } from '../kit';
import { ball, body, type Drawing, form, glass, P, rod, slab, thing, tub, wheel } from './parts';

/** A striped awning, `w` wide, whose upper edge is at y. */
const awning = (x: number, y: number, w: number, colour: string, h = 20) => {
  const n = Math.round(w / 11);
  const step = w / n;
  return at(
    x,
    y,
    body(
      `M${-w / 2} ${h * 0.7}L${-w * 0.42} 0H${w * 0.42}L${w / 2} ${h * 0.7}${`q${-step / 2} ${h * 0.7} ${-step} 0`.repeat(n)}Z`,
      P.white,
      {
        inside: Array.from({ length: n }, (_, i) =>
          i % 2
            ? ''
            : fill(
                `M${-w / 2 + i * step} 40V${h * 0.7}L${-w * 0.42 + (i * w * 0.84) / n} -4h${(w * 0.84) / n}L${-w / 2 + (i + 1) * step} ${h * 0.7}V40Z`,
                colour,
              ),
        ).join(''),
      },
    ),
  );
};
const scoop = (x: number, y: number, colour: string, r = 7) => ball(x, y, r, colour);
const cone = (x: number, y: number, scale: number, colour: string) =>
  at(
    x,
    y,
    form(
      [
        [-8, 0],
        [8, 0],
        [0, 22],
      ],
      P.oak,
      1.5,
    ) + scoop(0, -4, colour, 9),
    scale,
  );
const jar = (x: number, foot: number, colour: string) =>
  slab(x, foot, 15, 17, colour, 4) +
  fill(box(x - 7.5, foot - 17, 15, 8, 3), WHITE, 0.55) +
  slab(x, foot - 15, 12, 5, P.red, 1.5);
const burst = (x: number, y: number, colour: string) =>
  [0, 60, 120, 180, 240, 300].map((turn) => at(x, y, line('M0 -4V-9', colour, 2.8), 1, turn)).join('');

export const drop6: Drawing[] = [
  thing('admission-tickets'),
  // string of five coloured pennants
  () =>
    rod('M-46 -26Q0 10 46 -26', P.walnut, 3.5) +
    [
      [-36, -18, P.red],
      [-19, -10, P.yellow],
      [0, -8, P.mint],
      [19, -10, P.violet],
      [36, -18, P.sky],
    ]
      .map(([x, y, c]) =>
        form(
          [
            [+x - 10, +y],
            [+x + 10, +y],
            [+x, +y + 40],
          ],
          c as string,
          2,
        ),
      )
      .join(''),
  thing('umbrella-on-ground', { y: -4 }),
  // empty wooden barrow
  () =>
    at(
      0,
      -9,
      rod('M26 -2L46 -16', P.walnut, 6) +
        tub(-5, -16, 20, 82, 66, P.wood, 4, { inside: line('M-50 -4H50M-50 8H50', P.walnut, 2.5, 0.6) }) +
        slab(-5, -12, 88, 8, P.oak, 3) +
        wheel(-22, 25, 17, P.walnut, P.oak) +
        wheel(18, 25, 17, P.walnut, P.oak),
    ),
  // ice-cream cart
  () =>
    pair((s) => rod(`M${s * 30} 8V-26`, P.white, 5)) +
    cone(0, -13, 0.9, P.pink) +
    awning(0, -46, 90, P.pink, 21) +
    slab(0, 31, 84, 36, P.white, 7) +
    slab(0, 3, 90, 8, P.pink, 4) +
    cone(0, 14, 0.85, P.coral) +
    line('M-34 12H-18M18 12H34M-34 20H-18M18 20H34', P.pink, 4) +
    pair((s) => wheel(s * 27, 34, 9, P.dark, P.pink)),
  // yellow stall
  () =>
    pair((s) => rod(`M${s * 38} 36V-26`, P.brass, 6)) +
    fill(box(-36, -28, 72, 36, 0), lin(['#A4562F', '#C97A40'])) +
    [
      [-25, P.coral],
      [-8, P.sky],
      [9, P.leaf],
      [26, P.violet],
    ]
      .map(([x, c]) => jar(+x, 6, c as string))
      .join('') +
    awning(0, -46, 96, P.yellow, 24) +
    slab(0, 42, 88, 35, P.yellow, 4) +
    slab(0, 12, 96, 9, P.orange, 4) +
    at(0, 27, thing('candy', { size: 30 })()),
  // turquoise food truck
  () =>
    body('M-46 32V-16Q-46 -26 -36 -26H16V32Z', '#2EC4CC') +
    body('M14 32V-18H28Q38 -18 42 -2Q47 2 47 10V32Z', '#7FE3E4') +
    form(
      [
        [22, -12],
        [30, -12],
        [37, 2],
        [22, 2],
      ],
      '#E4FAFF',
      2,
    ) +
    fill(box(-38, -12, 44, 24, 2), lin(['#7A3A2C', '#B0643C'])) +
    ball(-26, 0, 6, P.red) +
    slab(-12, 11, 9, 14, P.yellow, 3) +
    ball(0, 3, 6, P.orange) +
    awning(-16, -24, 54, P.red, 17) +
    slab(-16, 15, 50, 6, P.oak, 2) +
    ball(-16, -36, 8, P.oak) +
    line('M-22 -36q4 -4 6 0t6 0', P.red, 2.6) +
    line('M-40 24H10', WHITE, 3, 0.6) +
    wheel(-26, 34, 10) +
    wheel(28, 34, 10),
  // small round pavilion
  () =>
    pair((s) => rod(`M${s * 36} 34V-16`, P.gold, 5)) +
    rod('M4 -14V10', P.steel, 3) +
    body('M-46 -14Q-34 -36 0 -42Q34 -36 46 -14Z', P.coral) +
    fill('M-16 -14Q-10 -34 0 -42Q10 -34 16 -14Z', P.yellow) +
    [-40, -24, -8, 8, 24, 40].map((x) => ball(x, -12, 5, P.lemon)).join('') +
    ball(0, -43, 4.5, P.gold) +
    slab(0, 43, 92, 12, P.blue, 5) +
    slab(0, 36, 62, 11, P.dark, 5) +
    body('M-30 30V14Q-28 6 -14 8H8Q14 -4 24 2Q32 8 31 30Z', P.violet) +
    ball(-23, 19, 5, P.lemon) +
    rod('M2 4Q8 0 6 10', P.dark, 4) +
    line('M-14 22H20', P.gold, 4),
  thing('circus-tent'),
  // pink castle
  () =>
    line('M-46 34Q-44 -22 -30 -22Q-18 -20 -16 4Q-10 28 4 28M46 34Q44 -14 32 -14Q20 -10 18 12', P.blue, 6) +
    line('M-46 34Q-44 -22 -30 -22Q-18 -20 -16 4M46 34Q44 -14 32 -14Q20 -10 18 12', P.sky, 2.5) +
    burst(-34, -38, P.red) +
    burst(36, -32, P.violet) +
    [
      [-21, 18],
      [21, 18],
      [0, 24],
    ]
      .map(
        ([x, w]) =>
          slab(x, 40, w, x ? 48 : 62, P.pink, 3) +
          form(
            [
              [x - w * 0.62, x ? -6 : -20],
              [x + w * 0.62, x ? -6 : -20],
              [x, x ? -30 : -46],
            ],
            x ? P.violet : P.coral,
            2,
          ),
      )
      .join('') +
    slab(0, 43, 82, 16, P.rose, 4) +
    body('M-9 43V28Q-8 18 0 18Q8 18 9 43Z', P.walnut) +
    fill(heart(0, 4, 6), WHITE) +
    pair((s) => fill(box(s * 21 - 3, 6, 6, 10, 3), P.gold)),
];

const wafer = (x: number, y: number, turn: number) => at(x, y, slab(0, 12, 8, 30, P.oak, 2), 1, turn);
const cherry = (x: number, y: number, r = 6) => line(`M${x} ${y - r}q1 -6 6 -8`, P.green, 2.4) + ball(x, y, r, P.red);

export const sdrop12: Drawing[] = [
  thing('soft-ice-cream'),
  // ice lolly
  () =>
    at(
      0,
      0,
      slab(0, 47, 11, 26, P.oak, 4) +
        clip(
          'M-50 -60H8Q8 -34 18 -34Q20 -24 30 -24V40H-50Z',
          slab(0, 25, 46, 70, P.yellow, 20, {
            inside: fill('M-30 -50H30V-22H-30Z', P.coral) + fill('M-30 1H30V30H-30Z', P.sky),
          }),
        ) +
        line('M-11 -24V12', WHITE, 5, 0.5),
      1,
      22,
    ),
  // cone
  () =>
    form(
      [
        [-22, 2],
        [22, 2],
        [0, 48],
      ],
      P.oak,
      3,
      { inside: line('M-30 0L10 40M-16 -6L20 30M30 0L-10 40M16 -6L-20 30', P.wood, 2.6, 0.8) },
    ) +
    ball(-15, -7, 20, P.pink) +
    ball(15, -9, 20, '#8EE5C6') +
    ball(0, -27, 4, P.walnut) +
    [
      [-22, -14],
      [-10, -18],
      [20, -18],
      [12, -4],
    ]
      .map(([x, y]) => fill(oval(x, y, 2.2), P.walnut))
      .join(''),
  thing('ice-cream'),
  thing('shaved-ice'),
  // long glass boat
  () =>
    at(
      0,
      4,
      body('M-44 -4Q-30 -22 0 -14Q30 -22 44 -4L40 12H-40Z', P.lemon) +
        scoop(-22, -10, P.pink, 15) +
        scoop(22, -10, '#8EE5C6', 15) +
        scoop(0, -16, P.cream, 17) +
        body('M-14 -22Q-10 -36 0 -34Q12 -36 15 -22Q12 -12 8 -18Q2 -10 -3 -18Q-10 -10 -14 -22Z', '#8A4A30') +
        cherry(0, -38) +
        glass('M-48 2H48Q42 28 14 28H-14Q-42 28 -48 2Z', fill('M-50 0H50V20H-50Z', P.lemon, 0.5)) +
        slab(0, 42, 40, 7, P.sky, 3) +
        rod('M0 28V36', P.sky, 7),
      0.96,
    ),
  // tall sundae
  () =>
    at(
      0,
      3,
      wafer(-18, -32, -24) +
        wafer(18, -34, 24) +
        [
          [-14, -4, P.pink],
          [14, -4, '#8EE5C6'],
          [0, -8, P.yellow],
          [-9, -20, P.lilac],
          [9, -20, P.coral],
          [0, -32, P.cream],
        ]
          .map(([x, y, c]) => scoop(+x, +y, c as string, 11.5))
          .join('') +
        cherry(0, -44, 5) +
        glass('M-28 -4H28L16 30H-16Z', fill('M-30 6H30V16H-30Z', P.coral) + fill('M-30 16H30V32H-30Z', P.lilac)) +
        rod('M0 31V39', P.sky, 6) +
        slab(0, 44, 40, 6, P.sky, 3) +
        burst(29, -40, P.orange),
      0.92,
    ),
];

const macaron = (x: number, y: number, colour: string) =>
  slab(x, y + 5, 17, 5, colour, 2.5) + slab(x, y + 1.5, 15, 3, P.cream, 1) + slab(x, y, 17, 6, colour, 3);
const MACARONS = [P.pink, P.lemon, '#8EE5C6', P.lilac];

export const tdrop4: Drawing[] = [
  thing('custard', { size: 110, y: -15 }),
  thing('doughnut', { size: 94 }),
  thing('waffle', { size: 108, y: -10 }),
  thing('pancakes'),
  // berry pie
  () =>
    thing('pie', { size: 102 })() +
    [
      [-20, -8, P.red],
      [0, -16, P.violet],
      [20, -8, P.red],
      [-8, 2, P.blue],
      [11, 2, P.violet],
    ]
      .map(([x, y, c]) => ball(+x, +y, 9, c as string))
      .join('') +
    at(
      2,
      -24,
      form(
        [
          [0, 0],
          [9, -8],
          [16, 0],
          [8, 4],
        ],
        P.green,
        2,
      ),
    ),
  // cone-shaped tower of pastel macarons
  () =>
    [0, 1, 2, 3, 4]
      .flatMap((row) =>
        Array.from({ length: 5 - row }, (_, i) =>
          macaron((i - (4 - row) / 2) * 17, 30 - row * 14.5, MACARONS[(i + row) % 4]),
        ),
      )
      .join('') + slab(0, 44, 92, 9, P.gold, 4),
  // three-tier gold stand
  () =>
    rod('M0 40V-40', P.gold, 5) +
    ball(0, -42, 6, P.gold) +
    [
      [-18, 40],
      [6, 62],
      [32, 88],
    ]
      .map(
        ([y, w], row) =>
          Array.from({ length: row + 2 }, (_, i) => {
            const x = (i - (row + 1) / 2) * 20;
            return slab(x, y, 14, 9, MACARONS[(i + row) % 4], 2) + ball(x, y - 10, 4.5, i % 2 ? P.coral : P.red);
          }).join('') + slab(0, y + 5, w, 6, P.gold, 3),
      )
      .join('') +
    slab(0, 45, 36, 6, P.gold, 3),
];

const sweets = (spots: [number, number][], r: number) =>
  spots.map(([x, y], i) => ball(x, y, r, [P.red, P.yellow, P.sky, P.leaf, P.violet, P.orange][i % 6])).join('');

export const sdrop13: Drawing[] = [
  thing('candy'),
  thing('lollipop'),
  thing('chocolate-bar'),
  thing('dango'),
  thing('popcorn'),
  // cotton candy
  () =>
    form(
      [
        [-7, 8],
        [7, 8],
        [0, 49],
      ],
      P.white,
      2,
      { inside: stripes('M-20 0H20V60H-20Z', P.coral, 4, 30) },
    ) +
    [
      [-22, 0, 17, P.pink],
      [22, 0, 17, '#8FD6FA'],
      [0, 6, 18, P.lilac],
      [-17, -18, 17, P.pink],
      [17, -18, 17, '#8FD6FA'],
      [0, -30, 17, P.rose],
      [0, -10, 18, P.rose],
    ]
      .map(([x, y, r, c]) => ball(+x, +y, +r, c as string))
      .join('') +
    line('M-20 -6Q-8 -18 4 -8', WHITE, 3.5, 0.7),
  // round glass jar of sweets
  () =>
    glass(
      oval(0, 8, 42, 36),
      sweets(
        [
          [-26, 28],
          [-8, 34],
          [10, 34],
          [27, 27],
          [-32, 12],
          [-16, 18],
          [1, 18],
          [18, 16],
          [33, 10],
          [-22, 2],
          [-6, 4],
          [10, 2],
          [25, 0],
        ],
        9.5,
      ),
    ) +
    slab(0, -18, 52, 16, P.red, 6) +
    ball(0, -37, 7, P.red) +
    line('M-18 -28H8', WHITE, 3.5, 0.6) +
    line('M-33 -4Q-30 -14 -22 -18', WHITE, 4.5, 0.9),
  // red gumball machine
  () =>
    slab(0, 44, 46, 8, P.dark, 4) +
    slab(0, 38, 26, 14, P.red, 3) +
    glass(
      oval(0, -15, 31, 29),
      sweets(
        [
          [-18, 2],
          [-4, 7],
          [10, 5],
          [21, -1],
          [-22, -12],
          [-9, -6],
          [4, -8],
          [16, -13],
          [-13, -20],
          [1, -22],
        ],
        7.6,
      ),
    ) +
    tub(0, 8, 30, 50, 40, P.red, 4) +
    slab(0, -38, 32, 9, P.red, 4) +
    ball(0, 18, 7.5, P.silver) +
    line('M-4 18H4', P.dark, 2.6) +
    line('M-22 -20Q-20 -32 -10 -37', WHITE, 4, 0.9),
];

export const sdrop15: Drawing[] = [
  thing('yo-yo'),
  thing('balloon'),
  thing('kite'),
  thing('teddy-bear'),
  thing('carousel-horse'),
  thing('ferris-wheel'),
];
