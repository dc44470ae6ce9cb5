/** Cabinets, toolboxes and lamps. */
import { at, box, fill, lin, line, oval, pair, ramp, star, WHITE } from '../kit';
import { ball, body, type Drawing, form, P, rod, slab, sparkle, streak, stud, thing, tub, wheel } from './parts';

/** A little shirt on a hanger. */
const shirt = (x: number, y: number, colour: string) =>
  line(`M${x} ${y - 5}v3`, P.steel, 1.6) +
  form(
    [
      [x - 6, y],
      [x + 6, y],
      [x + 5, y + 22],
      [x - 5, y + 22],
    ],
    colour,
    3,
  );

/**
 * Cabinets are built from back to front: carcass, dark or lit interior, contents, then doors and
 * knobs. In the display cabinet the contents are placed by hand to end about 1 above their shelf
 * lines at y -13, 8 and 27, so a ball at y 0 with radius 7 stands on the shelf at 8; moving a
 * shelf means moving its goods too. The centre line, streak and knobs come last so that they read
 * as glass doors in front. The wardrobe's two doors end at x 12.5, and the opening with the shirts
 * begins at 15.
 */
export const box1: Drawing[] = [
  // round brass door knob
  () =>
    slab(0, 42, 46, 84, P.brass, 14) +
    slab(0, 35, 32, 70, P.gold, 10) +
    stud(0, -28, 4, P.brass) +
    stud(0, 28, 4, P.brass) +
    ball(0, 0, 25, P.gold) +
    fill(oval(-8, -9, 8, 6), WHITE, 0.9),
  // wooden shelf board
  () =>
    pair((s) => rod(`M${s * 27} -8V26M${s * 27} 22Q${s * 10} 20 ${s * 8} -6`, P.dark, 7)) +
    slab(0, -2, 88, 17, P.wood, 5) +
    line('M-34 -13H6M-8 -8H32', P.walnut, 2, 0.4) +
    slab(-20, -19, 18, 16, P.clay, 4) +
    ball(-20, -38, 9, P.leaf) +
    ball(-28, -33, 6, P.green) +
    ball(-12, -33, 6, P.green),
  // single wooden drawer
  () =>
    tub(0, -24, 2, 76, 88, P.walnut) +
    tub(0, -18, 2, 64, 72, P.earth) +
    slab(0, 36, 90, 40, P.wood, 6) +
    slab(0, 30, 76, 27, P.oak, 4) +
    stud(0, 17, 8),
  // small open cabinet of plain wood
  () =>
    pair((s) => slab(s * 24, 43, 8, 10, P.walnut, 2)) +
    slab(0, 37, 64, 76, P.wood, 5) +
    fill(box(-25, -32, 50, 62, 3), lin([P.earth, P.walnut])) +
    slab(0, 3, 52, 6, P.oak, 2) +
    slab(-12, -3, 8, 20, P.red, 1) +
    slab(-3, -3, 7, 24, P.sky, 1) +
    slab(10, -3, 9, 18, P.yellow, 1) +
    slab(6, 30, 24, 14, P.cream, 3),
  // mint cabinet
  () =>
    pair((s) => slab(s * 28, 43, 8, 12, P.wood, 2)) +
    slab(0, 36, 80, 70, P.mint, 7) +
    slab(0, -31, 86, 9, P.oak, 3) +
    pair((s) => slab(s * 18, 29, 31, 52, '#7FE3D2', 4) + slab(s * 18, 23, 21, 40, P.mint, 3) + stud(s * 6, 4, 4)),
  // tall white display cabinet
  () =>
    slab(0, 42, 66, 86, P.white, 6) +
    slab(0, 42, 72, 10, P.lilac, 3) +
    slab(0, -37, 74, 8, P.lilac, 3) +
    fill(box(-27, -33, 54, 60, 3), lin(['#FFE79A', '#FFC97A'])) +
    [-13, 8, 27].map((y) => line(`M-27 ${y}H27`, WHITE, 3)).join('') +
    ball(-15, -20, 6, P.coral) +
    slab(2, -14, 8, 12, P.sky, 3) +
    ball(16, -19, 5.5, P.violet) +
    slab(-14, 7, 10, 13, P.mint, 3) +
    ball(3, 0, 7, P.yellow) +
    slab(17, 7, 9, 10, P.coral, 2) +
    slab(-12, 26, 16, 9, P.violet, 3) +
    ball(13, 20, 6, P.green) +
    line('M0 -33V27', WHITE, 4) +
    streak(-22, -27, 26) +
    stud(-4, 0, 2.5) +
    stud(4, 0, 2.5),
  // wide rose wardrobe
  () =>
    pair((s) => slab(s * 34, 43, 10, 9, P.gold, 3)) +
    slab(0, 37, 92, 72, P.pink, 6) +
    body('M-48 -32Q-30 -34 -16 -42Q0 -52 16 -42Q30 -34 48 -32V-26H-48Z', P.gold) +
    ball(0, -36, 5, P.red) +
    fill(box(15, -24, 28, 56, 2), lin([P.earth, P.walnut])) +
    shirt(22, -14, P.sky) +
    shirt(33, -14, P.yellow) +
    slab(29, 31, 20, 9, P.mint, 3) +
    slab(-29, 33, 30, 57, P.rose, 4) +
    slab(-1, 33, 27, 57, P.rose, 4) +
    body(oval(-1, 4, 10, 21), P.gold) +
    fill(oval(-1, 4, 7, 17.5), lin([WHITE, '#A9DDF5'], [0, 0, 1, 1])) +
    body(oval(-29, 4, 10, 21), P.gold) +
    fill(oval(-29, 4, 7, 17.5), lin([WHITE, '#A9DDF5'], [0, 0, 1, 1])),
];

/** A clasp on the front of a case. */
const latch = (x: number, y: number, colour = P.silver) =>
  slab(x, y + 7, 10, 14, colour, 3) + line(`M${x - 2} ${y + 2}h4`, ramp(colour).deep, 2);
/**
 * The path climbs rise - 5, rounds a corner of 5, runs w - 10 across and comes down the same way,
 * so its ends are level. With y -14, w 26 and rise 12 it goes from x -13 up to -21, curves to the
 * top at -26, runs 16 across and returns to y -14 at x 13. Keep w above 10 and rise above 5, or
 * the straight parts run backwards. Both callers pass the top edge of their lid as y and draw the
 * lid afterwards, which hides the lower ends.
 */
const grip = (y: number, w: number, colour = P.dark, rise = 13) =>
  rod(`M${-w / 2} ${y}v${-rise + 5}q0 -5 5 -5h${w - 10}q5 0 5 5v${rise - 5}`, colour, 7);

/**
 * The grey tray gets its depth from growing numbers: column spacing goes 20, 22, 24, 26 from the
 * back edge to the front while the wells widen 16, 18, 20, 22, so the gap between wells stays 4
 * throughout. The teal cabinet's drawers step by 12.5 at a height of 10.5, leaving 2 between them,
 * and each handle line uses the same step to stay 5 above its drawer's foot. In the purple case
 * the tools reach below y -1, where the front begins, so the front must be added after them to
 * make them stand inside.
 */
export const drop1: Drawing[] = [
  // steel box latch
  () =>
    slab(0, 42, 52, 46, P.silver, 9) +
    slab(0, 34, 34, 26, P.steel, 5) +
    at(0, -4, rod('M-15 0V-26Q-15 -36 -5 -36H5Q15 -36 15 -26V-14', P.steel, 9), 1, 14) +
    stud(-17, 5, 4, P.steel) +
    stud(17, 5, 4, P.steel) +
    ball(0, 21, 6, P.dark),
  // red plastic carrying handle
  () =>
    rod('M-31 24V-4Q-31 -26 -10 -26H10Q31 -26 31 -4V24', P.red, 18) +
    line('M-10 -26H10', '#B92442', 13, 0.45, 'stroke-dasharray="1 7"') +
    pair((s) => slab(s * 31, 34, 25, 18, P.dark, 6) + stud(s * 31, 25, 5.5, P.silver)),
  // empty grey tray
  () =>
    tub(0, -28, 30, 68, 90, P.steel, 6) +
    [-1, 0, 1]
      .map(
        (i) =>
          form(
            [
              [i * 20 - 8, -22],
              [i * 20 + 8, -22],
              [i * 22 + 9, -2],
              [i * 22 - 9, -2],
            ],
            P.dark,
            3,
          ) +
          form(
            [
              [i * 24 - 10, 3],
              [i * 24 + 10, 3],
              [i * 26 + 11, 24],
              [i * 26 - 11, 24],
            ],
            P.dark,
            3,
          ),
      )
      .join('') +
    slab(0, 37, 90, 10, P.silver, 4),
  // small sky-blue box
  () =>
    grip(-14, 26, '#2C7FC4', 12) +
    slab(0, 36, 66, 52, P.sky, 8) +
    slab(0, 6, 70, 20, '#7ED0FA', 7) +
    latch(0, 5, P.yellow),
  // longer green tin box
  () =>
    grip(-15, 42, P.steel, 16) +
    slab(0, 38, 90, 52, P.green, 5) +
    slab(0, 8, 94, 23, '#7FD98A', 6) +
    line('M-34 24H34', '#2E8B4C', 4, 0.5) +
    pair((s) => latch(s * 24, 7)),
  thing('toolbox'),
  // orange box opened to two stepped trays of small parts
  () =>
    pair((s) => rod(`M${s * 12} 8L${s * 34} -16`, P.steel, 5)) +
    pair(
      (s) =>
        slab(s * 25, -12, 42, 20, P.yellow, 4) +
        fill(box(s * 25 - 17, -29, 34, 6, 2), P.dark) +
        [-10, 0, 10].map((i, n) => ball(s * 25 + i, -30, 4.5, [P.sky, P.coral, P.silver][n])).join(''),
    ) +
    pair((s) => slab(s * 23, 9, 42, 15, '#FFB15E', 4)) +
    slab(0, 42, 88, 35, P.orange, 6) +
    line('M-36 19H36', WHITE, 3, 0.4) +
    latch(0, 16, P.dark),
  // tall yellow and black box on wheels
  () =>
    rod('M-15 -10V-42H15V-10', P.steel, 6) +
    slab(0, -38, 38, 9, P.dark, 4) +
    slab(0, 38, 66, 62, P.dark, 7) +
    slab(0, 14, 70, 25, P.yellow, 6) +
    slab(0, 34, 56, 17, P.yellow, 4) +
    latch(0, 10, P.silver) +
    line('M-20 25H20', P.dark, 4, 0.6) +
    pair((s) => wheel(s * 32, 35, 10)),
  // teal roller cabinet
  () =>
    at(
      -16,
      -27,
      rod('M0 6V-9', P.steel, 6) + fill('M-9 -9Q-9 -19 -4 -20V-12H4V-20Q9 -19 9 -9Q4 -4 0 -4Q-4 -4 -9 -9Z', P.steel),
      1,
      -14,
    ) +
    at(16, -24, rod('M0 4V-9', P.wood, 6) + slab(0, -8, 25, 11, P.red, 3), 1, 10) +
    slab(0, 36, 80, 60, '#199C94', 5) +
    slab(0, -18, 88, 10, P.dark, 4) +
    [0, 1, 2, 3]
      .map((i) => slab(0, -4 + i * 12.5, 70, 10.5, P.mint, 2.5) + line(`M-14 ${-9 + i * 12.5}H14`, WHITE, 3.2))
      .join('') +
    pair((s) => wheel(s * 29, 38, 7)),
  // purple case
  () =>
    tub(0, -34, 2, 74, 88, '#7447BE', 7) +
    fill('M-32 -28H32L36 0H-36Z', lin(['#FFE9A8', '#F7B94A'])) +
    at(-20, -10, rod('M0 12V-12', P.sky, 7) + rod('M0 -12V-18', P.silver, 3), 1, -12) +
    at(-4, -10, rod('M0 12V-13', P.wood, 5) + slab(0, -11, 17, 9, P.steel, 2), 1, 4) +
    at(13, -8, rod('M0 12V-12', P.silver, 6) + ball(0, -13, 6.5, P.silver) + fill(oval(0, -16, 3), '#F7B94A'), 1, 12) +
    at(27, -8, rod('M0 8V-10', P.coral, 6), 1, 14) +
    slab(0, 42, 92, 43, P.violet, 7) +
    pair(
      (s) =>
        body(`M${s * 46} 1H${s * 30}L${s * 46} 17Z`, P.gold) + body(`M${s * 46} 42H${s * 30}L${s * 46} 26Z`, P.gold),
    ) +
    body(star(0, 22, 17), P.gold),
];

/**
 * The desk lamp's light is painted first, so that the base, arm and shade lie over it. The
 * chandelier goes through the same four x values twice, once for the arms and once for the
 * candles; a changed or added arm needs the same edit in both lists, or a candle will float. Arms
 * come before the gold body, which covers the point where they meet.
 */
export const sdrop3: Drawing[] = [
  thing('battery', { size: 96 }),
  thing('electric-plug', { size: 96, tone: '#8E6BD6' }),
  thing('light-bulb'),
  thing('flashlight'),
  // coral desk lamp
  () =>
    fill('M-40 -2L-48 41H8L-6 -2Z', lin(['#FFE27A', '#FFF6D2'])) +
    ball(20, 37, 24, P.coral, 7) +
    rod('M20 32L32 -4L6 -30', P.dark, 6) +
    stud(32, -4, 5) +
    at(-8, -22, body('M-9 -16Q0 -22 9 -16L21 12Q0 20 -21 12Z', P.coral) + fill(oval(0, 13, 18, 5), '#FFF3B0'), 1, 32),
  // gold chandelier
  () =>
    rod('M0 -46V-26', P.gold, 5) +
    [-36, 36, -22, 22].map((x) => rod(`M0 8Q${x * 0.7} 22 ${x} ${Math.abs(x) > 30 ? 2 : 10}`, P.gold, 4.5)).join('') +
    body('M-7 -30H7L12 -14L7 8H-7L-12 -14Z', P.gold) +
    ball(0, 15, 9, P.gold) +
    [-36, 36, -22, 22]
      .map((x) => {
        // The test has to match the one that sets the arm ends, at 2 for the outer arms and 10 for
        // the inner, so that each candle stands 2 above its arm's end. Everything else is measured
        // from this y: on an outer arm the candle fills -12 to 0, the flame -23 to -12 and the
        // crystal 6 to 22, and on an inner arm all of it sits 8 lower. The limit of 30 only has to
        // fall between 22 and 36.
        const y = Math.abs(x) > 30 ? 0 : 8;
        return (
          slab(x, y, 6, 12, P.white, 1.5) +
          fill(`M${x} ${y - 23}q5 7 0 11q-5 -4 0 -11Z`, P.orange) +
          form(
            [
              [x, y + 6],
              [x + 4, y + 13],
              [x, y + 22],
              [x - 4, y + 13],
            ],
            P.sky,
            1,
          )
        );
      })
      .join('') +
    pair((s) => line(`M${s * 9} -24Q${s * 22} -16 ${s * 34} -4`, P.sky, 3, 0.9, 'stroke-dasharray="0.1 5"')) +
    form(
      [
        [0, 22],
        [7, 32],
        [0, 45],
        [-7, 32],
      ],
      P.sky,
      1,
    ) +
    sparkle(0, -14, 5, WHITE),
];
