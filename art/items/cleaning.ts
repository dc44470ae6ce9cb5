/** Cleaning: carts, tools and what washes. */
import { at, bow, box, clip, fill, lin, line, oval, pair, ramp, stripes, WHITE } from '../kit';
import { ball, body, type Drawing, form, P, rod, slab, sparkle, stud, thing, tub, wheel } from './parts';

/** A spray bottle, about 30 high, on its foot. */
const spray = (x: number, foot: number, colour: string, scale = 1) =>
  at(
    x,
    foot,
    slab(0, 0, 13, 19, colour, 4) + slab(0, -18, 6, 5, WHITE, 1) + tub(-2, -29, -22, 14, 14, P.red, 2),
    scale,
  );
const towel = (x: number, foot: number, w: number, colour: string) => slab(x, foot, w, 8, colour, 3.5);
const bubble = (x: number, y: number, r: number) =>
  fill(oval(x, y, r), lin(['#FFFFFF', '#A6E2F7'])) +
  line(oval(x, y, r), '#79CBEB', 1.4) +
  fill(oval(x - r * 0.3, y - r * 0.35, r * 0.25), WHITE);
const frame = (colour: string, top: number, w = 38) =>
  pair((s) => rod(`M${s * w} ${top}V34`, colour, 5)) + pair((s) => wheel(s * (w - 4), 37, 7));
const tray = (y: number, colour: string, w = 82, h = 10) => slab(0, y, w, h, colour, 4);

export const drop3: Drawing[] = [
  thing('wheel', { size: 94 }),
  // blue apron
  () =>
    line('M-16 -42Q0 -30 16 -42', P.white, 5) +
    rod('M-17 -26Q-20 -46 0 -46Q20 -46 17 -26', '#2F67C8', 4) +
    rod('M-30 0Q-44 6 -42 18M30 0Q44 6 42 18', '#2F67C8', 4) +
    body('M-18 -32H18Q20 -10 34 -4L36 42Q0 48 -36 42L-34 -4Q-20 -10 -18 -32Z', '#5C9AF0') +
    slab(0, 30, 38, 26, P.white, 6) +
    line('M-15 10H15', '#5C9AF0', 2.5, 0.8, 'stroke-dasharray="4 4"'),
  // empty white plastic crate
  () =>
    tub(0, -22, 36, 92, 76, P.white, 7) +
    [-6, 8, 22]
      .map((y, i) => [-2, -1, 0, 1, 2].map((n) => fill(box(n * (15 - i) - 4, y - 3, 8, 8, 2.5), P.lilac)).join(''))
      .join('') +
    slab(0, -16, 96, 13, P.rose, 5),
  // lilac caddy
  () =>
    rod('M0 12V-26M-13 -32H13', '#8B62CC', 8) +
    towel(24, -2, 24, P.yellow) +
    form(
      [
        [14, -6],
        [36, -8],
        [38, 14],
        [12, 14],
      ],
      P.yellow,
      3,
    ) +
    tub(0, 2, 40, 88, 72, P.lilac, 8) +
    slab(0, 10, 92, 12, P.violet, 5) +
    line('M-26 22V32M26 22V32M0 22V32', '#8B62CC', 3, 0.5),
  // one-tier yellow cart
  () =>
    rod('M32 30V-32H44', P.dark, 5) +
    spray(-6, 8, P.sky, 1.25) +
    tray(28, P.yellow, 76, 24) +
    line('M-26 15H24', WHITE, 3.5, 0.6) +
    wheel(-26, 35, 9) +
    wheel(26, 35, 9),
  // two-tier turquoise cart
  () =>
    frame('#1E9FB0', -22) +
    spray(-20, -12, P.coral) +
    spray(-3, -12, P.yellow) +
    towel(20, -12, 24, P.pink) +
    towel(20, -19, 22, P.white) +
    tray(-4, '#3CCFD6', 88, 12) +
    towel(-14, 22, 32, P.lilac) +
    towel(-14, 15, 30, P.white) +
    spray(22, 22, P.green, 0.75) +
    tray(31, '#3CCFD6', 88, 11),
  // two-tier blue cart
  () =>
    rod('M16 20L32 -44', P.oak, 5) +
    at(14, 0, frame('#3161BE', -20, 28)) +
    spray(2, -10, P.green) +
    spray(18, -10, P.red) +
    towel(36, -10, 15, P.white) +
    tray(-3, P.blue, 10, 10) +
    slab(16, -3, 64, 11, P.blue, 4) +
    towel(22, 24, 28, P.yellow) +
    slab(16, 32, 64, 10, P.blue, 4) +
    tub(-28, 4, 42, 36, 28, P.yellow, 5) +
    slab(-28, 10, 40, 9, P.orange, 3) +
    line('M-36 22H-20', WHITE, 3, 0.6),
  // tall cream cart
  () =>
    frame(P.brass, -36, 40) +
    slab(-16, -32, 44, 8, P.sky, 3) +
    towel(-16, -38, 38, P.white) +
    body('M10 -26Q8 -34 24 -34Q42 -34 40 -26L42 28H8Z', P.green) +
    line('M18 -20Q14 4 18 20M32 -20V18', '#2E8B4C', 2.5, 0.4) +
    slab(25, -26, 36, 8, P.brass, 3) +
    slab(-17, -16, 52, 8, P.oak, 3) +
    spray(-31, 6, P.violet, 0.68) +
    spray(-18, 6, P.coral, 0.68) +
    spray(-5, 6, P.sky, 0.68) +
    slab(-17, 12, 52, 8, P.oak, 3) +
    towel(-17, 27, 40, P.pink) +
    towel(-17, 20, 36, P.white) +
    slab(0, 33, 86, 8, P.oak, 3),
  // pink and gold cart
  () =>
    frame(P.gold, -26, 41) +
    body('M-44 -24Q-44 -36 -34 -36H34Q44 -36 44 -24Z', P.gold) +
    spray(-30, -26, P.sky, 0.62) +
    spray(-18, -26, P.violet, 0.62) +
    ball(22, -31, 11, P.gold, 10) +
    slab(22, -26, 26, 5, P.brass, 2) +
    stud(22, -42, 3, P.red) +
    towel(2, -26, 18, P.white) +
    towel(2, -33, 16, P.mint) +
    slab(0, 32, 88, 56, P.pink, 8) +
    [-24, 24].map((x) => slab(x, 26, 38, 42, P.rose, 6)).join('') +
    bow(0, -10, 0.62, P.gold) +
    ball(-24, 8, 10, P.gold) +
    line('M-24 12V4M-28 8H-20', WHITE, 3) +
    stud(13, 6, 3.5) +
    bubble(42, -40, 6) +
    bubble(-44, -42, 5) +
    bubble(36, 6, 5) +
    bubble(28, 14, 7),
];

export const sdrop5: Drawing[] = [
  thing('sponge', { size: 94 }),
  // folded cloth
  () => {
    const d = 'M-40 -16L22 -32Q44 -18 42 24L-16 40Q-40 34 -40 -16Z';
    return (
      body(d, P.sky, { inside: stripes(d, WHITE, 8, 0, 0.5) + stripes(d, WHITE, 8, 90, 0.5) }) +
      body('M-40 -16L22 -32Q34 -26 38 -8L-26 10Q-38 4 -40 -16Z', P.blue, {
        inside: stripes('M-60 -60H60V60H-60Z', WHITE, 8, 0, 0.45) + stripes('M-60 -60H60V60H-60Z', WHITE, 8, 90, 0.45),
      })
    );
  },
  // toothbrush
  () =>
    at(
      0,
      0,
      slab(0, 46, 13, 92, P.mint, 6) +
        [0, 1, 2, 3, 4]
          .map((i) => slab(15, -28 + i * 8, 22 - (i % 2) * 5, 8, i % 2 ? '#EADBC2' : P.white, 2))
          .join('') +
        line('M-2 6V34', WHITE, 3, 0.5),
      1,
      42,
    ),
  thing('plunger'),
  thing('broom'),
  thing('bucket', { size: 96 }),
  // big two-sided brush
  () =>
    at(
      0,
      0,
      rod('M0 44V-4', '#1E9FB0', 13) +
        pair((s) =>
          [-36, -28, -20, -12, -4]
            .map((y) =>
              form(
                [
                  [s * 14, y - 4],
                  [s * 33, y - 6],
                  [s * 33, y + 5],
                  [s * 14, y + 4],
                ],
                P.white,
                1,
              ),
            )
            .join(''),
        ) +
        slab(0, 4, 36, 50, P.mint, 10) +
        ['#FF7597', '#FFC632', '#9A6BE0'].map((c, i) => line(`M-9 ${-34 + i * 11}H9`, c, 5)).join('') +
        stud(0, 38, 3, P.white),
      1,
      32,
    ) + sparkle(-32, -34, 9, P.gold),
  // spin mop standing
  () =>
    rod('M2 6L20 -44', P.pink, 7) +
    [-24, -14, -4, 6, 16]
      .map((x, i) => rod(`M${x * 0.3} -14Q${x * 1.5} -16 ${x * 1.6} 12`, i % 2 ? P.white : P.sky, 11))
      .join('') +
    slab(2, -10, 24, 10, P.dark, 4) +
    tub(0, 2, 42, 84, 68, P.orange, 7) +
    slab(0, 11, 90, 13, P.yellow, 6) +
    slab(0, 46, 34, 9, P.dark, 4) +
    line('M-26 22Q-25 32 -23 36', WHITE, 4, 0.5),
  // red vacuum cleaner
  () =>
    rod('M-8 -16Q-14 -48 -34 -36Q-46 -26 -32 26', P.dark, 7) +
    slab(-32, 42, 30, 9, P.dark, 3) +
    rod('M-32 34V18', P.silver, 7) +
    body('M-12 34Q-14 -10 16 -12Q44 -10 46 34Z', P.red) +
    slab(17, 40, 62, 10, P.dark, 4) +
    wheel(32, 32, 11) +
    ball(6, 12, 9, P.silver) +
    line('M-2 -2Q6 -8 16 -7', WHITE, 4, 0.7) +
    rod('M8 -12Q16 -24 28 -10', P.dark, 5) +
    wheel(-2, 36, 6),
];

export const sdrop6: Drawing[] = [
  thing('soap'),
  thing('lotion-bottle', { tone: '#179488' }),
  // green spray bottle
  () =>
    ball(-36, -26, 8, '#D9F3FB') +
    ball(-42, -36, 5, '#D9F3FB') +
    ball(-27, -36, 6, '#D9F3FB') +
    ball(-42, -14, 4, '#D9F3FB') +
    slab(8, 43, 48, 56, P.green, 12) +
    tub(8, -22, -6, 16, 28, P.green, 3) +
    slab(9, 34, 32, 28, P.white, 5) +
    ball(9, 20, 8, P.leaf) +
    form(
      [
        [-18, -44],
        [24, -44],
        [28, -28],
        [4, -26],
        [-18, -32],
      ],
      P.white,
      4,
    ) +
    rod('M-6 -28Q-4 -16 -10 -12', P.red, 5),
  // orange box of washing powder
  () =>
    tub(-7, -32, 40, 54, 62, P.orange, 4) +
    form(
      [
        [20, -32],
        [32, -26],
        [34, 36],
        [24, 40],
      ],
      '#D9641F',
      2,
    ) +
    form(
      [
        [-34, -32],
        [20, -32],
        [32, -40],
        [-22, -40],
      ],
      P.yellow,
      2,
    ) +
    ball(-7, 4, 21, P.white) +
    line('M-7 4q6 -8 10 0q2 12 -10 12q-15 0 -14 -14q2 -14 16 -13', P.blue, 5) +
    slab(-7, 36, 40, 7, P.yellow, 2) +
    ball(34, 30, 14, P.white, 8) +
    body('M20 30H46Q45 43 33 43Q21 43 20 30Z', P.sky),
  // large violet jug
  () =>
    rod('M18 -12Q42 -14 38 16', P.violet, 10) +
    slab(-4, 43, 66, 58, P.violet, 13) +
    slab(-8, -12, 34, 12, '#7B4FC4', 3) +
    slab(-8, -20, 30, 24, P.yellow, 5) +
    line('M-16 -40V-26M-8 -40V-26M0 -40V-26', P.brass, 2.4, 0.6) +
    slab(-5, 34, 44, 32, P.white, 8) +
    bubble(-14, 20, 8) +
    bubble(2, 24, 6) +
    bubble(0, 11, 4) +
    rod('M31 -2V22', P.lilac, 4),
  // laundry basket
  () =>
    ball(-18, -18, 15, P.pink) +
    ball(16, -20, 17, P.white) +
    ball(0, -28, 14, P.sky) +
    ball(30, -12, 10, P.yellow) +
    tub(0, -12, 42, 84, 68, P.oak, 7, {
      inside:
        line('M-50 0H50M-50 12H50M-50 24H50M-50 36H50', P.walnut, 2.5, 0.45) +
        line('M-30 -14V46M-15 -14V46M0 -14V46M15 -14V46M30 -14V46', P.walnut, 2, 0.35),
    }) +
    slab(0, -4, 92, 12, P.wood, 5) +
    form(
      [
        [-30, -8],
        [-10, -8],
        [-8, 14],
        [-20, 20],
        [-32, 14],
      ],
      P.pink,
      4,
    ),
  // white washing machine
  () => washer(0, 43, 78, 84, P.white, '#5BC8F5'),
  // washer and dryer
  () =>
    at(
      0,
      2,
      towel(-16, -38, 40, P.pink) +
        towel(-16, -45, 34, P.white) +
        slab(24, -38, 14, 9, P.yellow, 3) +
        washer(0, 5, 62, 42, '#8174A8', '#FFC46B') +
        washer(0, 45, 62, 42, '#8174A8', '#5BC8F5'),
      0.93,
    ),
];

/** A machine with a round door; `light` is what one sees in it. */
function washer(x: number, foot: number, w: number, h: number, colour: string, light: string): string {
  const r = Math.min(w * 0.36, h * 0.34);
  const y = foot - h * 0.42;
  const drum = oval(x, y, r * 0.76);
  return (
    slab(x, foot, w, h, colour, 6) +
    slab(x - w * 0.24, foot - h * 0.82, w * 0.36, h * 0.1, P.lilac, 2) +
    stud(x + w * 0.12, foot - h * 0.87, h * 0.045, P.coral) +
    stud(x + w * 0.32, foot - h * 0.87, h * 0.045, P.mint) +
    ball(x, y, r, P.silver) +
    fill(drum, lin(['#F2FCFF', light])) +
    clip(
      drum,
      fill(`M${x - r} ${y}q${r / 2} ${-r * 0.4} ${r} 0t${r} 0v${r}h${-2 * r}Z`, ramp(light).dark, 0.8) +
        bubble(x - r * 0.3, y, r * 0.2) +
        bubble(x + r * 0.1, y - r * 0.15, r * 0.14) +
        bubble(x + r * 0.4, y + r * 0.05, r * 0.17),
    ) +
    line(`M${x - r * 0.5} ${y - r * 0.3}q${r * 0.15} ${-r * 0.3} ${r * 0.4} ${-r * 0.36}`, WHITE, r * 0.12, 0.9)
  );
}
