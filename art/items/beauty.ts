/** Dressing tables, make-up and hair things. */
import { at, bow, box, dots, fill, heart, lin, line, oval, pair, ramp, WHITE } from '../kit';
import { ball, body, type Drawing, form, glass, P, rod, slab, streak, stud, thing, tub } from './parts';

/**
 * Paints make-up, dressing tables, hair tools and jewellery as SVG text. Small pieces such as a
 * brush, a lipstick, a pan of colour or a scent bottle are drawn once around their own origin and
 * then placed, scaled and coloured by the larger pictures. The list entries are functions, called
 * when a picture is wanted, and later pieces cover earlier ones. The mirror gradient here is made
 * once on loading and shared by the mirrors of the tables and the opened cases; it runs from white
 * at the upper left to pale blue at the lower right.
 */
const pane = lin([WHITE, '#A9DDF5'], [0, 0, 1, 1]);
/** A soft brush with its hair upwards. */
const softBrush = (x: number, y: number, turn: number, scale: number, hair = P.pink, stem = P.dark) =>
  at(
    x,
    y,
    slab(0, 44, 11, 46, stem, 5) +
      slab(0, 0, 15, 16, P.gold, 2) +
      body('M-7 -14Q-22 -34 -10 -44Q0 -50 10 -44Q22 -34 7 -14Z', hair),
    scale,
    turn,
  );
/**
 * Drawn upwards from 0, so `foot` is the surface that it stands on, and scaling keeps it standing
 * there. Each part starts 1 inside the one below: the case ends at -12, the gold ring begins at
 * -11. The tip slants from -26 to -30, so at scale 0.66 the whole is about 20 high. `colour` tints
 * only the stick.
 */
const lipstick = (x: number, foot: number, colour: string, scale = 1) =>
  at(
    x,
    foot,
    slab(0, 0, 11, 12, P.dark, 2) +
      slab(0, -11, 9, 7, P.gold, 1) +
      form(
        [
          [-4, -26],
          [4, -30],
          [4, -17],
          [-4, -17],
        ],
        colour,
        1.5,
      ),
    scale,
  );
/**
 * Looks sunken because the coloured disc is smaller than the dark one and sits a little lower. For
 * r = 6 the dark rim is 1.32 wide at the top and only 0.12 at the bottom. All offsets are parts of
 * r, so the look holds at any size.
 */
const pan = (x: number, y: number, r: number, colour: string) =>
  fill(oval(x, y, r), ramp(colour).deep) +
  fill(oval(x, y + r * 0.1, r * 0.88), colour) +
  fill(oval(x - r * 0.25, y - r * 0.25, r * 0.3), WHITE, 0.5);
/** A small scent bottle on its foot. */
const flask = (x: number, foot: number, colour: string) =>
  ball(x, foot - 6, 6, colour) + slab(x, foot - 10, 4, 5, P.gold, 1);

/**
 * What stands on a table has its foot at the upper edge of the table top, the foot of that slab
 * less its height: 8 - 8 = 0, 12 - 9 = 3 and 13 - 9 = 4. Move a top and its bottles and lipsticks
 * must move too. In the silver case s < 0 picks the tray with pans, and dx is not mirrored, so
 * colours run from left to right in both. `thing` gives back a function; the clutch bag calls it
 * at once to add its clasp.
 */
export const drop5: Drawing[] = [
  thing('mirror'),
  // fluffy blusher brush
  () => softBrush(0, 2, 36, 1),
  // clutch bag
  () => thing('clutch-bag', { tone: '#1F9A8F' })() + ball(0, 2, 9, P.gold) + fill(heart(0, 2, 5), WHITE),
  // pink zip pouch
  () =>
    softBrush(20, -18, 20, 0.62, P.coral) +
    softBrush(2, -20, -4, 0.55, P.lilac, P.violet) +
    slab(0, 42, 88, 54, P.pink, 16, { inside: dots('M-60 -30H60V60H-60Z', WHITE, 16, 3.2, 0.95) }) +
    line('M-38 -4H38', P.gold, 6) +
    line('M-38 -4H38', P.brass, 6, 0.7, 'stroke-dasharray="0.1 5"') +
    rod('M34 -2L40 12', P.gold, 5),
  // silver beauty case opened to two trays
  () =>
    tub(0, -44, -12, 76, 84, P.silver, 5) +
    fill('M-32 -38H32L35 -16H-35Z', pane) +
    pair(
      (s) =>
        slab(s * 24, 9, 46, 16, P.silver, 4) +
        [-12, 0, 12]
          .map((dx, i) =>
            s < 0
              ? pan(s * 24 + dx, -7, 6, [P.coral, P.pink, P.violet][i])
              : lipstick(s * 24 + dx, 0, [P.red, P.coral, P.violet][i], 0.66),
          )
          .join('') +
        slab(s * 24, 10, 46, 10, P.silver, 3),
    ) +
    slab(0, 42, 88, 32, P.steel, 6) +
    line('M-36 24H36', WHITE, 3, 0.5) +
    slab(0, 27, 18, 13, P.gold, 3) +
    rod('M-10 36H10', P.dark, 5),
  // white table
  () =>
    pair((s) => slab(s * 32, 43, 7, 34, P.white, 2)) +
    ball(0, -19, 25, P.gold) +
    fill(oval(0, -19, 20), pane) +
    line('M-9 -29L-2 -35', WHITE, 4) +
    slab(0, 24, 84, 20, P.white, 5) +
    slab(0, 20, 48, 13, P.rose, 3) +
    stud(0, 13, 3.5) +
    slab(0, 8, 92, 8, P.rose, 4) +
    flask(31, 0, P.coral) +
    lipstick(-32, 0, P.red, 0.6),
  // pink table
  () =>
    slab(0, 3, 76, 50, P.pink, 8) +
    fill(box(-27, -37, 54, 35, 4), pane) +
    line('M-18 -20L-6 -31', WHITE, 4.5) +
    [-32, -16, 0, 16, 32].map((x) => ball(x, -42, 4.6, P.lemon)).join('') +
    pair((s) => [-30, -17, -4].map((y) => ball(s * 33, y, 4.6, P.lemon)).join('')) +
    pair(
      (s) =>
        slab(s * 28, 43, 30, 33, P.pink, 4) +
        [22, 34].map((y) => slab(s * 28, y + 4, 23, 9, P.rose, 2) + stud(s * 28, y, 2.4)).join(''),
    ) +
    slab(0, 12, 94, 9, P.coral, 4) +
    flask(-20, 3, P.violet) +
    lipstick(20, 3, P.red, 0.5),
  // gold and lilac table
  () =>
    pair(
      (s) =>
        form(
          [
            [s * 17, -38],
            [s * 42, -30],
            [s * 42, 4],
            [s * 17, 4],
          ],
          P.gold,
          5,
        ) + fill(`M${s * 21} -31L${s * 37} -26V0H${s * 21}Z`, pane),
    ) +
    body('M-20 4V-28Q-18 -46 0 -46Q18 -46 20 -28V4Z', P.gold) +
    fill('M-14 2V-27Q-12 -39 0 -39Q12 -39 14 -27V2Z', pane) +
    fill(heart(0, -44, 5), P.red) +
    pair(
      (s) =>
        slab(s * 32, 43, 26, 34, P.lilac, 4) +
        [21, 33].map((y) => slab(s * 32, y + 4, 20, 9, '#DCC9FB', 2) + stud(s * 32, y, 2.4)).join(''),
    ) +
    slab(0, 13, 98, 9, P.gold, 4) +
    rod('M-9 42L-6 30M9 42L6 30', P.gold, 4) +
    slab(0, 34, 30, 11, P.coral, 5) +
    slab(-34, 4, 8, 11, P.sky, 2) +
    ball(-38, -10, 4.5, P.coral) +
    ball(-30, -10, 4.5, P.pink) +
    ball(-34, -14, 4.5, P.red) +
    flask(33, 4, P.violet),
];

/**
 * Drawn upright and turned about its middle, so two of them with opposite turns cross at 0,0. The
 * tips come after the stick and reach inwards to 25, which hides its ends at 32.
 */
const bud = (turn: number) =>
  at(0, 0, rod('M0 -32V32', P.sky, 6) + ball(0, -36, 8, P.white, 11) + ball(0, 36, 8, P.white, 11), 1, turn);

/**
 * Where a list of places and a list of colours share the index i, both need the same length, or a
 * colour would be undefined. The palette counts four to a row: i = 5 gives column 1 and row 1, so
 * x = -10.5 and y = 38. In the violet case the sticks and brushes come before the lower half,
 * whose front covers their feet. The pencil is drawn upright and only then enlarged and tilted.
 */
export const sdrop10: Drawing[] = [
  // two crossed cotton buds
  () => bud(-36) + bud(36),
  // round pink powder puff
  () =>
    Array.from({ length: 14 }, (_, i) => {
      // An angle in radians, a fourteenth of a turn for each tuft. Dividing by the same number as
      // the length keeps the spacing even, and an even number lets the two colours alternate
      // across the place where the ring closes.
      const a = (i / 14) * 2 * Math.PI;
      // Neighbours are about 15 apart but 22 wide, so they overlap into a closed fringe. The big
      // ball of radius 35 follows and leaves only the outer 10 of them to be seen, as they reach
      // out to 45.
      return ball(Math.cos(a) * 34, Math.sin(a) * 34, 11, i % 2 ? P.rose : '#FFD6E0');
    }).join('') +
    ball(0, 0, 35, P.rose) +
    body('M-38 10Q0 -8 38 10L36 24Q0 6 -36 24Z', P.coral) +
    bow(0, 8, 0.95, P.coral),
  // brown eyebrow pencil
  () =>
    at(
      0,
      0,
      slab(0, 16, 13, 46, '#8E5435', 2) +
        tub(0, 15, 36, 13, 2, '#EBC08E', 1) +
        form(
          [
            [-2.4, 29],
            [2.4, 29],
            [0, 38],
          ],
          '#4E2A22',
          0.5,
        ) +
        slab(0, -28, 14, 10, P.gold, 2) +
        form(
          [
            [-7, -48],
            [7, -45],
            [5, -36],
            [-5, -36],
          ],
          '#4E2A22',
          2,
        ),
      1.22,
      40,
    ),
  thing('lipstick'),
  // nail polish
  () =>
    slab(0, -2, 22, 46, P.dark, 6) +
    streak(-5, -40, 24, 3.5, 0.5) +
    ball(0, 18, 31, '#C546D0', 25) +
    slab(0, -3, 25, 8, P.gold, 2) +
    fill(oval(-13, 9, 7, 9), WHITE, 0.8),
  // open round compact
  () =>
    ball(0, -18, 32, P.gold, 28) +
    fill(oval(0, -18, 26, 22), pane) +
    line('M-12 -20L0 -32', WHITE, 4.5) +
    slab(0, 14, 20, 8, P.brass, 3) +
    ball(0, 25, 38, P.gold, 19) +
    fill(oval(0, 22, 31, 13), lin(['#FF9A94', '#F76A78'])) +
    fill(heart(0, 22, 9), '#FFB9B0'),
  // square glass bottle of beige foundation
  () =>
    rod('M4 -36H-10', P.dark, 7) +
    slab(0, -14, 15, 24, P.dark, 4) +
    slab(0, -8, 32, 11, P.dark, 4) +
    glass(box(-26, -10, 52, 54, 8), fill(box(-21, -4, 42, 43, 5), lin(['#F6CFA8', '#E0A67A']))) +
    line('M-10 16H10M-6 24H6', WHITE, 4, 0.9) +
    streak(-19, -2, 26, 4),
  // open palette
  () =>
    tub(0, -42, -6, 84, 84, P.dark, 5) +
    fill(box(-36, -37, 72, 27, 3), pane) +
    line('M-26 -18L-12 -33', WHITE, 4.5) +
    slab(0, 42, 92, 46, P.dark, 6) +
    [P.coral, P.orange, P.yellow, P.leaf, P.mint, P.sky, P.violet, P.pink]
      .map((c, i) => slab(-31.5 + (i % 4) * 21, 18 + Math.floor(i / 4) * 20, 18, 17, c, 3))
      .join(''),
  // opened violet case
  () =>
    tub(0, -46, -8, 80, 88, P.violet, 6) +
    fill('M-34 -40H34L37 -12H-37Z', pane) +
    slab(0, 6, 90, 17, '#7A4FC0', 3) +
    [-34, -22, -10].map((x, i) => lipstick(x, 4, [P.red, P.coral, P.pink][i], 0.75)).join('') +
    [6, 18, 30].map((x, i) => softBrush(x, -2, i * 6 - 4, 0.36, [P.pink, P.coral, P.lemon][i])).join('') +
    slab(0, 43, 94, 41, P.violet, 6) +
    slab(0, 37, 82, 30, '#5D3AA0', 3) +
    [P.coral, P.orange, P.yellow, P.mint, P.sky, P.pink].map((c, i) => pan(-31 + i * 12.4, 15, 5.4, c)).join('') +
    [P.red, P.lilac, P.rose].map((c, i) => slab(-26 + i * 26, 34, 23, 11, c, 2.5)).join('') +
    slab(0, 43, 94, 5, P.gold, 2),
];

/**
 * Tools are mostly drawn upright at 0,0 and tilted as a whole at the end, so their inner numbers
 * stay simple. The two arms with gold plates are the same shape turned by -62 and -24 about 26,26,
 * which opens them by 38 degrees; the dark ball covers that hinge. On the curling iron the strands
 * follow the barrel and the clamp, since they have to wrap around both.
 */
export const sdrop11: Drawing[] = [
  // violet velvet scrunchie
  () =>
    Array.from({ length: 12 }, (_, i) => {
      // Twelve equal steps around the ring. The count is even, so violet and dark folds still
      // alternate where the last one meets the first.
      const a = (i / 12) * 2 * Math.PI;
      // Each fold is wider than high, 14 against 10.5, and has to lie along the ring. `at` is
      // given degrees, so the angle is converted, and the added 90 turns the long side across the
      // radius. At i = 0 the fold sits on the far right and stands upright; at i = 3 it is at the
      // bottom and lies flat. Without the turn all of them would lie flat.
      return at(
        Math.cos(a) * 31,
        Math.sin(a) * 29,
        ball(0, 0, 14, i % 2 ? '#8451CC' : P.violet, 10.5),
        1,
        (a * 180) / Math.PI + 90,
      );
    }).join(''),
  thing('hair-pick', { tone: '#E8723A' }),
  thing('ribbon'),
  // three green curlers
  () =>
    [
      [-20, -14, 0],
      [22, -14, 0],
      [0, 21, 0],
    ]
      .map(
        ([x, y]) =>
          slab(x, y + 20, 38, 40, P.leaf, 8) +
          [-12, -4, 4, 12]
            .map((dy) => line(`M${x - 14} ${y + dy}h28`, '#3E8F33', 3, 0.65, 'stroke-dasharray="0.1 6"'))
            .join('') +
          ball(x, y - 17, 18, P.green, 6) +
          fill(oval(x, y - 17, 11, 3), '#2A6A35'),
      )
      .join(''),
  // tall gold spray can
  () =>
    slab(-10, 43, 42, 66, P.gold, 8) +
    body('M-31 -20Q-30 -32 -10 -32Q10 -32 11 -20Z', P.silver) +
    slab(-10, -30, 14, 11, P.white, 3) +
    slab(-10, 30, 42, 28, P.coral, 1) +
    line('M-22 16q6 -7 12 0t12 0', WHITE, 4) +
    streak(-24, -14, 10, 4) +
    slab(31, 43, 28, 34, P.coral, 6) +
    streak(24, 16, 18, 3),
  // pink hair dryer
  () =>
    [-12, 0, 12].map((y) => line(`M-46 ${-16 + y * 1.2}q5 -5 9 0t9 0`, '#86D2EE', 4)).join('') +
    at(
      14,
      0,
      rod('M4 2L12 42', P.coral, 15) +
        form(
          [
            [-40, -28],
            [-16, -30],
            [-16, -2],
            [-40, -4],
          ],
          P.dark,
          3,
        ) +
        ball(8, -16, 25, P.pink) +
        slab(-8, -1, 26, 30, P.pink, 5) +
        ball(10, -16, 12, P.coral) +
        line('M5 -20H15M4 -15H16M6 -10H14', WHITE, 2, 0.8),
    ),
  // black
  () =>
    [
      [-34, -34],
      [-22, -42],
      [-40, -20],
    ]
      .map(([x, y]) => line(`M${x} ${y}q5 -4 3 -9`, '#F58A7A', 3.6))
      .join('') +
    at(
      2,
      2,
      at(26, 26, slab(0, -2, 15, 66, P.dark, 6) + slab(0, -34, 11, 30, P.gold, 3), 1, -62) +
        at(26, 26, slab(0, -2, 15, 66, P.coral, 6) + slab(0, -34, 11, 30, P.gold, 3), 1, -24) +
        ball(27, 27, 10, P.dark),
    ),
  // turquoise curling iron
  () =>
    at(
      0,
      0,
      rod('M0 22V44', P.mint, 15) +
        slab(0, 26, 20, 12, P.dark, 4) +
        rod('M0 14V-42', P.silver, 11) +
        rod('M10 16Q16 4 8 -6', P.mint, 6) +
        [-32, -20, -8, 4].map((y) => rod(`M-13 ${y + 5}Q0 ${y + 11} 13 ${y - 3}`, '#C9713E', 9)).join('') +
        rod('M13 -35Q22 -44 26 -34', '#C9713E', 6),
      1,
      32,
    ),
  // salon chair
  () =>
    rod('M-30 -8V40', P.steel, 6) +
    slab(0, 44, 50, 7, P.dark, 3) +
    rod('M4 40V26', P.steel, 8) +
    slab(-18, 28, 15, 40, P.coral, 6) +
    slab(6, 30, 52, 15, P.coral, 6) +
    rod('M14 6H34', P.dark, 6) +
    rod('M30 8V18', P.steel, 4) +
    rod('M-30 -8Q-30 -20 -16 -20', P.steel, 6) +
    body('M-26 -8Q-28 -46 8 -46Q42 -46 42 -8Q8 0 -26 -8Z', P.mint) +
    fill('M-24 -9Q8 0 40 -9Q8 -14 -24 -9Z', ramp(P.mint).ink) +
    line('M-12 -26Q-4 -38 8 -38', WHITE, 4.5, 0.7) +
    stud(28, -24, 4),
];

/**
 * The body is laid down in the middle colour, then the white top, the light left facet and the
 * dark right one are set on it. What stays bare between the two facets shows `colour`, so the
 * three tones should go from bright to dark. Both facets end at 0,15, just inside the tip at 16.
 */
const gem = (x: number, y: number, s: number, light: string, colour: string, dark: string) =>
  at(
    x,
    y,
    form(
      [
        [-8, -12],
        [8, -12],
        [14, 0],
        [0, 16],
        [-14, 0],
      ],
      colour,
      1.5,
    ) +
      fill('M-7 -11H7L5 0H-5Z', WHITE, 0.75) +
      fill('M-5 0H-13L0 15Z', light) +
      fill('M5 0H13L0 15Z', dark),
    s,
  );

/**
 * The earrings are moved to their sides but not mirrored, so both hooks bend to the right and both
 * highlights sit on the left. In the shell the pearl comes after both halves, or the lower one
 * would cover it. The gem of the necklace is 14 * 0.72, about 10, to either side, which leaves a
 * gold rim on the ball of radius 14.
 */
export const sdrop17: Drawing[] = [
  // pearl
  () =>
    body('M0 -10Q-40 -50 -44 -18Q-46 6 0 12Q46 6 44 -18Q40 -50 0 -10Z', P.rose, {
      inside: line('M0 8L-34 -30M0 8L-16 -36M0 8L34 -30M0 8L16 -36M0 8V-20', P.coral, 2.4, 0.5),
    }) +
    body('M-46 14Q0 -4 46 14Q36 43 0 43Q-36 43 -46 14Z', P.pink, {
      inside: line('M0 44L-36 14M0 44L-16 10M0 44L36 14M0 44L16 10', P.coral, 2.4, 0.5),
    }) +
    ball(0, 4, 16, '#FFF7FF') +
    fill(oval(-5, -2, 5, 4), WHITE) +
    line('M-11 9Q-4 18 8 13', P.lilac, 3, 0.8),
  // pair of gold drop earrings
  () =>
    pair((s) =>
      at(
        s * 22,
        0,
        rod('M0 -22V-36Q0 -44 8 -42', P.gold, 4) +
          ball(0, -18, 8, P.gold) +
          body('M0 -8Q22 18 16 32Q8 42 0 42Q-8 42 -16 32Q-22 18 0 -8Z', P.gold) +
          body('M0 6Q12 22 9 29Q5 35 0 35Q-5 35 -9 29Q-12 22 0 6Z', '#28C3C9') +
          fill(oval(-3, 24, 2.4, 4), WHITE, 0.9),
      ),
    ),
  thing('ring'),
  // bracelet of coloured beads
  () =>
    Array.from({ length: 13 }, (_, i) => {
      // The added quarter turn puts the first bead at the bottom, because y grows downwards; from
      // there the beads run clockwise.
      const a = (i / 13) * 2 * Math.PI + Math.PI / 2;
      // The lowest bead is at -6 + 31 = 25, exactly where the gold ball and the heart are hung, so
      // a change to the ring must move them as well. Five colours repeat over 13 beads: the last
      // one gets index 2 and differs from the first. With 11 beads the last would get index 0, and
      // two coral beads would touch.
      return ball(Math.cos(a) * 36, -6 + Math.sin(a) * 31, 8.8, [P.coral, P.sky, P.yellow, P.lilac, P.mint][i % 5]);
    }).join('') +
    ball(0, 25, 5, P.gold) +
    body(heart(0, 36, 11), P.red),
  thing('watch'),
  // gold necklace
  () =>
    body('M-8 -46H8Q10 -24 24 -18Q42 -8 40 20Q30 36 0 36Q-30 36 -40 20Q-42 -8 -24 -18Q-10 -24 -8 -46Z', '#6B3FA6') +
    slab(0, 44, 50, 10, P.walnut, 4) +
    line('M-22 -16Q-18 10 0 12Q18 10 22 -16', P.gold, 5, 1, 'stroke-dasharray="0.1 6"') +
    ball(0, 18, 14, P.gold) +
    gem(0, 17, 0.72, '#5BE39A', '#1FB574', '#0F8A58'),
  thing('crown'),
];
