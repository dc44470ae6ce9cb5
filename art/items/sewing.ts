/** Sewing boxes, machines and clothes. */
import { at, bloom, box, clip, dots, fill, heart, lin, line, oval, pair, ramp, stripes, WHITE } from '../kit';
import { ball, body, type Drawing, form, P, rod, slab, sparkle, stud, thing, tub } from './parts';

/** A reel of thread on its foot. */
export const reel = (x: number, foot: number, colour: string, scale = 1) =>
  at(
    x,
    foot,
    slab(0, -2, 12, 15, colour, 2) +
      line('M-5 -6H5M-5 -10H5M-5 -14H5', ramp(colour).deep, 1.2, 0.6) +
      slab(0, 0, 17, 4, P.oak, 1.5) +
      slab(0, -16, 17, 4, P.oak, 1.5),
    scale,
  );
const COLOURS = [P.coral, P.yellow, P.mint, P.violet, P.sky, P.orange];
const wicker =
  line('M-50 4H50M-50 14H50M-50 24H50M-50 34H50', P.walnut, 2.5, 0.45) +
  line('M-36 -6V46M-24 -6V46M-12 -6V46M0 -6V46M12 -6V46M24 -6V46M36 -6V46', P.walnut, 2, 0.35);
/** A roll of cloth that lies with its end towards us. */
const clothRoll = (y: number, colour: string, pattern: (d: string) => string) => {
  const d = box(-34, y - 15, 80, 30, 13);
  return body(d, colour, { inside: pattern(d) }) + ball(-31, y, 11, colour, 15) + ball(-31, y, 5, P.oak, 7);
};

export const drop11: Drawing[] = [
  // large coral button
  () =>
    ball(0, 0, 45, P.coral) +
    line(oval(0, 0, 31), ramp(P.coral).deep, 3.5, 0.6) +
    [
      [-10, -10],
      [10, -10],
      [-10, 10],
      [10, 10],
    ]
      .map(([x, y]) => fill(oval(x, y, 5.5), ramp(P.coral).ink) + fill(oval(x, y + 1.2, 4), '#8E2048'))
      .join(''),
  thing('safety-pin', { tone: '#6E63C9' }),
  thing('scissors'),
  // round blue biscuit tin
  () =>
    reel(4, 2, P.yellow, 1.6) +
    body('M-42 4V32Q-42 44 0 44Q42 44 42 32V4Z', P.blue) +
    line('M-40 22Q-38 32 0 32Q38 32 40 22', P.gold, 4) +
    fill(oval(0, 4, 42, 10), ramp(P.blue).ink) +
    reel(4, 10, P.yellow, 1.5) +
    clip('M-50 4H50V60H-50Z', body('M-42 4Q-38 15 0 15Q38 15 42 4V20H-42Z', P.blue)) +
    at(-8, -24, ball(0, 6, 40, P.sky, 12) + ball(0, 1, 40, '#8AD4FB', 12) + bloom(0, 0, 10, WHITE), 1, -20),
  // wicker basket
  () =>
    rod('M-34 0Q-30 -46 0 -46Q30 -46 34 0', P.wood, 7) +
    reel(-19, -4, P.coral, 1.25) +
    reel(1, -6, P.violet, 1.35) +
    reel(21, -4, P.mint, 1.25) +
    tub(0, -4, 41, 88, 72, P.oak, 8, { inside: wicker }) +
    body('M-46 -8H46V3q-4 9 -9.2 0t-9.2 0t-9.2 0t-9.2 0t-9.2 0t-9.2 0t-9.2 0t-9.2 0t-9.2 0t-9.2 0Z', P.rose) +
    [-30, -10, 10, 30].map((x) => bloom(x, -2, 4, P.red)).join(''),
  // box unfolded to three trays
  () =>
    pair((s) => rod(`M${s * 8} 16L${s * 30} -18`, P.brass, 4)) +
    [
      [-25, -20],
      [25, -20],
      [-22, 0],
      [22, 0],
    ]
      .map(
        ([x, y], i) =>
          slab(x, y, 46, 16, i < 2 ? P.oak : P.wood, 3) +
          [-13, 0, 13].map((dx, n) => ball(x + dx, y - 16, 6, COLOURS[(i * 2 + n) % 6])).join('') +
          slab(x, y, 46, 12, i < 2 ? P.oak : P.wood, 3),
      )
      .join('') +
    slab(0, 41, 70, 40, P.walnut, 6) +
    ball(0, 21, 9, P.coral) +
    fill(heart(0, 21, 5), WHITE),
  // small table
  () =>
    [-26, -6, 14]
      .map(
        (x, i) =>
          slab(x, -8, 17, 34, [P.coral, P.yellow, P.violet][i], 6) +
          ball(x, -40, 7.5, [P.coral, P.yellow, P.violet][i], 4) +
          ball(x, -40, 3, P.oak, 1.8),
      )
      .join('') +
    pair((s) => slab(s * 36, 42, 9, 44, P.walnut, 3)) +
    slab(0, 17, 72, 12, P.wood, 3) +
    slab(0, 4, 94, 13, P.oak, 4) +
    tub(-8, -9, 0, 52, 60, P.green, 1.5) +
    line('M-30 -6H14M-33 -3H18', WHITE, 1, 0.7) +
    rod('M26 -3H42', P.yellow, 5) +
    slab(0, 41, 56, 15, P.mint, 4) +
    line('M-10 33H10', WHITE, 3),
  // tailor cabinet with a dress form
  () =>
    rod('M30 4V36', P.gold, 5) +
    slab(30, 41, 28, 6, P.gold, 3) +
    body('M20 -34Q30 -40 40 -34Q46 -18 39 -10Q44 0 46 8H14Q16 0 21 -10Q14 -18 20 -34Z', P.coral) +
    slab(30, -35, 9, 8, P.oak, 3) +
    line('M22 -10H38', P.gold, 3) +
    slab(-16, 41, 60, 78, P.mint, 5) +
    slab(-16, -34, 66, 9, P.gold, 4) +
    [-19, -1]
      .map(
        (y) =>
          fill(box(-41, y - 10, 50, 13, 2), ramp(P.mint).ink) +
          [-33, -21, -9, 3].map((x, i) => reel(x, y + 4, COLOURS[(i + (y > -9 ? 2 : 0)) % 6], 0.7)).join(''),
      )
      .join('') +
    [19, 34].map((y) => slab(-16, y, 48, 12, '#86E5D7', 3) + stud(-16, y - 6, 3)).join('') +
    slab(-16, 42, 64, 6, P.gold, 2),
];

interface Machine {
  colour: string;
  trim: string;
  foot?: string;
}
/** A sewing machine seen from the side, its needle on the left. */
const machine = ({ colour, trim, foot = colour }: Machine) =>
  rod('M-25 8V24', P.silver, 3.5) +
  slab(0, 40, 90, 15, foot, 5) +
  body('M-38 -10Q-40 -30 -20 -30H30Q42 -30 42 -18V27H14V-4H-12V8H-38Z', colour) +
  slab(-25, 13, 13, 8, P.steel, 2) +
  line('M-10 40H30', trim, 3.5, 0);

export const sdrop16: Drawing[] = [
  thing('thread'),
  thing('sewing-needle'),
  thing('yarn', { tone: '#E0508F' }),
  // two rolls of patterned cloth
  () =>
    clothRoll(-18, P.pink, (d) => dots(d, WHITE, 14, 2.6, 0.95)) +
    clothRoll(18, P.yellow, (d) => stripes(d, WHITE, 6, 20, 0.8)),
  // old black sewing machine
  () =>
    at(
      -2,
      2,
      machine({ colour: '#43375C', trim: P.gold, foot: P.walnut }) +
        ball(42, -8, 13, P.gold) +
        ball(42, -8, 7, '#43375C') +
        rod('M42 -8L50 -16', P.gold, 3) +
        line('M-28 -20Q-18 -28 -10 -20T8 -20T26 -20', P.gold, 3) +
        fill(heart(28, 6, 7), P.gold) +
        rod('M4 -30V-42', P.gold, 3) +
        reel(4, -31, P.red, 0.9),
      0.93,
    ),
  // electric sewing machine
  () =>
    form(
      [
        [-48, 22],
        [-6, 20],
        [-2, 34],
        [-44, 44],
      ],
      P.yellow,
      3,
      { inside: dots('M-60 0H10V60H-60Z', WHITE, 10, 1.8, 0.9) },
    ) +
    machine({ colour: P.white, trim: P.pink, foot: P.pink }) +
    ball(42, -10, 8, P.pink, 12) +
    stud(26, -6, 6, P.coral) +
    stud(26, 12, 5, P.mint) +
    line('M-30 -22H10', P.coral, 4) +
    reel(-2, -30, P.coral, 0.95) +
    form(
      [
        [-46, 25],
        [-12, 23],
        [-10, 34],
        [-42, 40],
      ],
      P.yellow,
      3,
    ),
  // large lavender machine
  () =>
    rod('M-32 -30V-40H34', P.steel, 3) +
    COLOURS.slice(0, 4)
      .map((c, i) =>
        form(
          [
            [-26 + i * 17 - 3, -47],
            [-26 + i * 17 + 3, -47],
            [-26 + i * 17 + 8, -28],
            [-26 + i * 17 - 8, -28],
          ],
          c,
          2,
        ),
      )
      .join('') +
    at(0, 3, slab(0, 39, 94, 17, P.lilac, 5) + machine({ colour: P.lilac, trim: P.gold })) +
    slab(27, 16, 24, 26, P.dark, 3) +
    fill(box(17, -8, 20, 16, 2), lin(['#9FF3E4', '#46C8D8'])) +
    fill(heart(27, 0, 5), WHITE) +
    line('M-30 -18H8', P.gold, 4) +
    ball(44, -14, 6, P.gold, 10) +
    [-34, -22, -10, 2].map((x) => stud(x, 35, 3, P.coral)).join(''),
];

export const tdrop6: Drawing[] = [
  thing('socks'),
  thing('scarf'),
  thing('t-shirt', { y: -9 }),
  thing('coat', { y: -6 }),
  // long ruby gown
  () =>
    rod('M0 -38Q0 -48 6 -46M-22 -28L0 -38L22 -28', P.gold, 3.5) +
    body(
      'M-16 -30Q-12 -20 0 -20Q12 -20 16 -30L20 -28Q16 -12 12 -4Q16 14 34 38Q18 48 0 44Q-18 48 -34 38Q-16 14 -12 -4Q-16 -12 -20 -28Z',
      '#D62454',
      { inside: line('M-4 0Q-8 24 -18 46M4 0Q8 24 16 46', '#8E1240', 3, 0.5) },
    ) +
    line('M-12 -4H12', P.gold, 4.5) +
    [
      [-6, 14],
      [5, 20],
      [-14, 30],
      [14, 34],
      [0, 34],
      [-3, -13],
      [7, 7],
      [-23, 38],
      [24, 38],
    ]
      .map(([x, y]) => sparkle(x, y, 4.2, '#FFF0B0'))
      .join(''),
];
