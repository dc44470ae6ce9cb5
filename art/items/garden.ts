/** Garden houses, seeds, flowers and perfume. */
import { at, bloom, bow, box, fill, leaf, lin, line, oval, pair, ramp, stripes, WHITE } from '../kit';
import { ball, body, type Drawing, form, glass, P, rod, slab, sparkle, streak, stud, thing, tub, wheel } from './parts';

/**
 * Every measure is a share of w, so a pot keeps its shape at any width. For w 15 and foot 0 the
 * tapered part runs from y -12 to 0 and narrows from 15 to 10.8, with a rim 16.8 wide. The rim
 * comes last in the string, so it paints over the upper edge of the taper.
 */
const pot = (x: number, foot: number, w: number, colour = P.clay) =>
  form(
    [
      [x - w / 2, foot - w * 0.8],
      [x + w / 2, foot - w * 0.8],
      [x + w * 0.36, foot],
      [x - w * 0.36, foot],
    ],
    colour,
    2,
  ) + slab(x, foot - w * 0.62, w * 1.12, w * 0.28, colour, 2);
/** A pot with one flower. */
const potted = (x: number, foot: number, colour: string, scale = 1) =>
  at(
    x,
    foot,
    leaf(0, -10, 14, -40, P.leaf, 0.5) + leaf(0, -10, 14, 40, P.leaf, 0.5) + bloom(0, -22, 9, colour) + pot(0, 0, 15),
    scale,
  );
/**
 * Two side balls come first and the larger top ball covers the join between them. The clump
 * reaches 1.3 r to each side, 1.25 r above y and only 0.7 r below it, so y is not its middle: with
 * r 10 it spans from y - 12.5 to y + 7.
 */
const bush = (x: number, y: number, r: number, colour = P.green) =>
  ball(x - r * 0.6, y, r * 0.7, colour) +
  ball(x + r * 0.6, y, r * 0.7, colour) +
  ball(x, y - r * 0.45, r * 0.8, colour);
/**
 * The fold is a spiral that starts at an absolute point and goes on in relative curves, so it
 * follows x and y. With r 10 at 0,0 it passes (-5, 0), (1, -4.5), (2, 2) and ends at (-1, -1.5),
 * well inside the ball. Its shade is derived from the given colour, and its stroke grows with r,
 * so small roses keep the same look.
 */
const rose = (x: number, y: number, r: number, colour: string) =>
  ball(x, y, r, colour) +
  line(
    `M${x - r * 0.5} ${y}q${r * 0.1} ${-r * 0.6} ${r * 0.6} ${-r * 0.45}q${r * 0.45} ${r * 0.3} ${r * 0.1} ${r * 0.65}q${-r * 0.4} ${r * 0.1} ${-r * 0.3} ${-r * 0.35}`,
    ramp(colour).deep,
    r * 0.2,
    0.8,
  );
/**
 * Shared by the glass house and the conservatory, so a change here alters both. How strongly it
 * covers the plants is set at each use: 0.45 on the glass house and 0.2 on the conservatory walls,
 * with no value given for the dome.
 */
const glazing = lin(['#E8FBFF', '#A5E4E6']);

/**
 * Within an entry the order of the joined strings is the paint order, so whatever must be hidden
 * comes first. The chest shows it: its coloured balls lie between two slabs, and the second covers
 * their lower halves to put them inside the open drawer. Lists made with map need join(''), or
 * commas would land in the markup. The cart awning's lower edge is eight curves of 11, which add
 * up to its width of 88; a new width needs a new step or count.
 */
export const drop2: Drawing[] = [
  // garden gloves
  () => thing('gloves', { tone: '#3FAE5A' })() + at(6, 26, leaf(0, 8, 22, 20, P.lemon, 0.6)),
  // garden trowel
  () =>
    at(
      0,
      0,
      ball(0, 30, 23, P.earth, 12) +
        rod('M0 -44V-20', P.wood, 13) +
        rod('M0 -20V-6', P.steel, 6) +
        body('M-17 -8H17Q18 16 0 36Q-18 16 -17 -8Z', P.silver) +
        line('M0 -2V20', P.steel, 3, 0.7) +
        ball(-10, 34, 10, P.earth, 7) +
        ball(9, 36, 9, P.earth, 7),
      1,
      30,
    ),
  // yellow watering can
  () =>
    at(
      2,
      -7,
      rod('M12 -14Q48 -22 38 22', P.orange, 7) +
        rod('M-8 20L-36 -12', P.yellow, 9) +
        at(-37, -14, tub(0, -4, 6, 24, 16, P.orange, 2), 1, -42) +
        slab(10, 40, 50, 48, P.yellow, 9) +
        slab(10, -5, 42, 8, P.orange, 3) +
        bloom(10, 18, 11, WHITE, P.coral) +
        [
          [-44, 2],
          [-46, 16],
          [-36, 12],
        ]
          .map(([x, y]) => body(`M${x} ${y - 6}q6 8 0 11q-6 -3 0 -11Z`, P.sky))
          .join(''),
    ),
  // tiny wooden chest
  () =>
    pair((s) => slab(s * 30, 43, 10, 8, P.walnut, 2)) +
    slab(0, 38, 80, 74, P.wood, 5) +
    slab(0, -32, 86, 9, P.walnut, 3) +
    [0, 1, 2]
      .flatMap((r) =>
        [-1, 1].map(
          (s) =>
            slab(s * 18, -9 + r * 21, 33, 18, P.oak, 3) +
            fill(box(s * 18 - 8, -22 + r * 21, 16, 6, 1), P.white) +
            stud(s * 18, -12 + r * 21, 2.4),
        ),
      )
      .join('') +
    slab(18, 15, 37, 9, P.oak, 3) +
    [6, 13, 20, 27, 31].map((x, i) => ball(x, 5 - (i % 2) * 3, 4.5, [P.yellow, P.coral, P.leaf][i % 3])).join('') +
    slab(18, 16, 39, 11, P.oak, 3),
  // two-step wooden stand
  () =>
    pair((s) => rod(`M${s * 34} 2L${s * 40} 42`, P.walnut, 6)) +
    potted(-20, 0, P.coral, 1.35) +
    potted(18, 0, P.yellow, 1.35) +
    slab(0, 5, 76, 9, P.oak, 3) +
    potted(-28, 30, P.violet, 1) +
    potted(0, 30, P.white, 1) +
    potted(28, 30, P.sky, 1) +
    slab(0, 37, 94, 9, P.oak, 3),
  // pink flower cart
  () =>
    pair((s) => rod(`M${s * 34} 12V-26`, P.white, 5)) +
    potted(-22, 14, P.yellow, 1.2) +
    potted(0, 14, P.violet, 1.35) +
    potted(22, 14, P.red, 1.2) +
    slab(0, 31, 84, 24, P.pink, 6) +
    line('M-34 19H34', WHITE, 3, 0.7) +
    pair((s) => wheel(s * 26, 35, 9, P.walnut, P.gold)) +
    body('M-44 -22L-34 -44H34L44 -22q-5.5 9 -11 0t-11 0t-11 0t-11 0t-11 0t-11 0t-11 0t-11 0Z', P.white, {
      inside: stripes('M-60 -60H60V0H-60Z', P.coral, 11, 0),
    }),
  // small glass house
  () =>
    bush(-20, 26, 13) +
    bush(16, 28, 14, P.leaf) +
    bloom(-18, 10, 7, P.coral) +
    bloom(16, 12, 7, P.yellow) +
    fill('M-38 -10L0 -42L38 -10V38H-38Z', glazing, 0.45) +
    line('M-38 -10L0 -42L38 -10V38H-38ZM-38 -10H38M-13 -30V38M13 -30V38', P.mint, 5) +
    line('M-38 -10L0 -42L38 -10', '#97ECDF', 2, 0.8) +
    slab(0, 41, 86, 10, P.clay, 3) +
    streak(-29, 0, 14, 3),
  // conservatory with a dome
  () =>
    bush(-30, 26, 11) +
    bush(30, 26, 11) +
    bush(0, 20, 16, P.leaf) +
    [
      [-34, 12],
      [-24, 18],
      [28, 12],
      [37, 20],
      [-6, 2],
      [8, 8],
      [-10, 16],
    ]
      .map(([x, y], i) => rose(x, y, 6, [P.red, P.pink, P.yellow, P.violet][i % 4]))
      .join('') +
    fill('M-44 34V2H44V34Z', glazing, 0.2) +
    fill('M-26 2Q-24 -30 0 -30Q24 -30 26 2Z', glazing) +
    line('M0 -30V2M-45 2H45M-44 2V34M44 2V34M-16 2V34M16 2V34', P.white, 4.5) +
    line('M-26 2Q-24 -30 0 -30Q24 -30 26 2', P.gold, 2.4) +
    slab(0, 5, 96, 6, P.gold, 2) +
    rod('M0 -31V-42', P.gold, 4) +
    ball(0, -43, 5, P.gold) +
    slab(0, 41, 96, 9, P.white, 3) +
    line('M-42 37H42', P.gold, 2.5),
];

/** A striped seed. */
const seed = (x: number, y: number, scale = 1, turn = 0, colour = '#4F3A52') =>
  at(
    x,
    y,
    body('M0 -16Q12 -2 9 8Q0 18 -9 8Q-12 -2 0 -16Z', colour, {
      inside: line('M-5 -6Q-7 4 -3 12M5 -6Q7 4 3 12', P.cream, 2.4),
    }),
    scale,
    turn,
  );
/**
 * Later spots lie on top of earlier ones, so their order matters as well as their place. The index
 * picks the shade: in a heap of five, seeds 1 and 4 are walnut, and the rest pass undefined, which
 * makes seed fall back to its own default colour; null would not do that.
 */
const heap = (spots: [number, number, number][], scale: number) =>
  spots.map(([x, y, turn], i) => seed(x, y, scale, turn, i % 3 === 1 ? P.walnut : undefined)).join('');

/**
 * The saucer and the paper bag are added after their heaps, so they hide the lower seeds and the
 * rest seem to stick out. The bag's folded edge takes seven curves of 10.8 from x 38 to -37.6, and
 * the closing Z bridges the last 0.4.
 */
export const sdrop4: Drawing[] = [
  // striped seed
  () => leaf(2, -26, 24, 28, P.leaf, 0.6) + leaf(0, -26, 18, -38, P.leaf, 0.6) + seed(0, 8, 2.3, 8),
  // little heap of five seeds
  () =>
    at(
      0,
      -9,
      heap(
        [
          [-24, 24, -60],
          [24, 24, 60],
          [0, 28, 90],
          [-12, 0, -24],
          [14, 2, 30],
        ],
        1.5,
      ),
    ),
  // blue saucer full of seeds
  () =>
    heap(
      [
        [-24, 2, -50],
        [22, 2, 50],
        [-8, -8, -20],
        [10, -10, 24],
        [0, 4, 80],
        [0, -22, 4],
      ],
      1.25,
    ) +
    body('M-47 4Q0 18 47 4Q38 36 16 36H-16Q-38 36 -47 4Z', P.blue) +
    slab(0, 41, 36, 7, P.blue, 3) +
    line('M-36 16Q0 26 36 16', WHITE, 3, 0.7),
  // paper bag
  () =>
    heap(
      [
        [-18, -24, -30],
        [2, -30, 10],
        [20, -24, 40],
        [-6, -18, 70],
        [12, -16, -70],
      ],
      1,
    ) +
    tub(0, -18, 42, 68, 76, '#E9B777', 6) +
    body('M-38 -22H38V-8q-5.4 7 -10.8 0t-10.8 0t-10.8 0t-10.8 0t-10.8 0t-10.8 0t-10.8 0Z', P.oak) +
    fill(oval(0, 18, 20), WHITE, 0.85) +
    line('M0 18V32', P.green, 3) +
    bloom(0, 14, 12, P.coral),
  // large glass jar
  () => {
    // The mouth is 56 wide at y -24, the sides stand at x -40 and 40, and the floor is at y 44.
    // The bands below run from -44 to 44 and down to 45, so they count on glass to trim them to
    // this outline.
    const jar = 'M-28 -24Q-40 -18 -40 -4V34Q-40 44 -30 44H30Q40 44 40 34V-4Q40 -18 28 -24Z';
    // Bands stack upward in steps of 14 but are 15 high, so each overlaps the one beneath by 1 and
    // no gap shows. Band 0 covers y 30 to 45 and band 3 covers -12 to 3, which leaves the neck
    // empty. Odd bands shift their seeds 6 to the right, so the rows do not line up.
    const layers = [P.walnut, P.yellow, P.leaf, P.coral]
      .map(
        (c, i) =>
          fill(box(-44, 30 - i * 14, 88, 15, 0), c) +
          [-30, -18, -6, 6, 18, 30]
            .map((x) => fill(oval(x + (i % 2) * 6, 37 - i * 14, 4, 3), ramp(c).deep, 0.7))
            .join(''),
      )
      .join('');
    // The lid follows the glass because it has to cover the open mouth: it is 66 wide over 56. The
    // gold band and the bow come after it, to lie on top of both.
    return (
      glass(jar, layers) +
      streak(-31, -8, 36, 5) +
      slab(0, -23, 66, 19, P.violet, 5) +
      line('M-28 -18H28', P.gold, 7) +
      bow(0, -17, 0.75, P.gold)
    );
  },
];

/**
 * thing gives back a Drawing, so these entries are not called; a trailing () would put a string in
 * the list. The bush ends near y 22 and its pot starts at 11, so the pot is added last to hide the
 * overlap. The arch strokes one path twice, 15 wide in silver and then 11 in white, which leaves a
 * silver edge of 2 on either side; both copies of the path must change together.
 */
export const tdrop1: Drawing[] = [
  thing('seedling', { size: 96 }),
  thing('potted-plant'),
  thing('tulip'),
  thing('hyacinth'),
  // round rose bush
  () =>
    bush(0, 0, 32) +
    [
      [-26, 2],
      [-12, -22],
      [14, -20],
      [26, 4],
      [0, 0],
    ]
      .map(([x, y]) => rose(x, y, 10.5, P.pink))
      .join('') +
    pot(0, 43, 40),
  // white garden arch covered
  () =>
    at(
      0,
      2,
      line('M-34 42V-4Q-34 -38 0 -38Q34 -38 34 -4V42', P.silver, 15) +
        line('M-34 42V-4Q-34 -38 0 -38Q34 -38 34 -4V42', WHITE, 11) +
        line('M-39 30H-29M-39 14H-29M29 30H39M29 14H39', P.silver, 3) +
        [
          [-36, 26],
          [-33, 6],
          [-32, -14],
          [-18, -32],
          [2, -38],
          [22, -31],
          [33, -12],
          [34, 8],
          [36, 28],
        ]
          .map(
            ([x, y], i) =>
              leaf(x, y, 15, i * 50, P.green, 0.5) +
              leaf(x, y, 15, i * 50 + 150, P.leaf, 0.5) +
              rose(x, y, i % 2 ? 8 : 10, i % 2 ? P.pink : P.red),
          )
          .join(''),
      0.92,
    ),
];

/**
 * The shape is drawn around 0,0 with its notch at the top and its point at y 24. Scale and turn
 * are applied to the outline and the pale vein together, so the vein stays in place even at the
 * 0.36 used inside the glass tube.
 */
const petal = (x: number, y: number, turn: number, scale = 1) =>
  at(
    x,
    y,
    body('M0 24Q-26 6 -18 -14Q-10 -24 0 -14Q10 -24 18 -14Q26 6 0 24Z', P.pink) + line('M0 16V-4', WHITE, 2.5, 0.6),
    scale,
    turn,
  );

/**
 * The tube's filling is 32 wide in a tube of 26 and again relies on glass for its edge. On the
 * crystal bottle the facets stop 1 short of the outline at the sides and foot, and the upper row
 * ends at y 12 while the lower starts at 13, so the violet beneath shows as a thin rim and
 * waistline. Neighbouring facets share their corners, at x -12 and 12 on the waist, so move those
 * in pairs.
 */
export const fdrop1: Drawing[] = [
  // three pink rose petals
  () => petal(-20, 16, -34, 1.05) + petal(22, 16, 36, 1.05) + petal(0, -16, 0, 1.15),
  // slim glass tube
  () =>
    at(
      0,
      0,
      glass(box(-13, -28, 26, 74, 13), fill('M-16 -4H16V50H-16Z', lin([P.pink, P.coral]))) +
        streak(-7, -18, 44, 4) +
        slab(0, -26, 20, 18, P.wood, 4) +
        line('M-14 -25H14', WHITE, 4) +
        petal(2, 20, 20, 0.36),
      1,
      24,
    ),
  // brown dropper bottle
  () =>
    rod('M0 -20V-26', P.dark, 8) +
    slab(0, 43, 50, 56, '#A65A26', 10) +
    slab(0, -10, 26, 10, '#A65A26', 2) +
    slab(0, -15, 30, 13, P.dark, 4) +
    ball(0, -36, 8.5, P.dark, 11) +
    slab(0, 35, 38, 32, P.cream, 4) +
    leaf(0, 32, 24, -24, P.green, 0.5) +
    leaf(0, 32, 24, 24, P.leaf, 0.5) +
    streak(-20, -4, 12, 4),
  // round pink bottle
  () =>
    rod('M8 -21Q30 -30 36 -12', P.gold, 3.5) +
    ball(37, -6, 10, P.coral) +
    tub(37, 2, 20, 10, 16, P.gold, 2) +
    line('M33 8V20M37 8V20M41 8V20', P.brass, 1.5) +
    ball(-5, 14, 31, P.pink, 29) +
    fill(oval(-5, 22, 24, 17), P.coral, 0.5) +
    slab(-5, -15, 18, 10, P.gold, 3) +
    slab(-5, -24, 12, 9, P.gold, 3) +
    ball(-5, -37, 7, P.gold) +
    fill(oval(-17, 2, 6, 9), WHITE, 0.85),
  // faceted violet crystal bottle
  () =>
    pair((s) =>
      body(
        `M0 -26Q${s * 8} -50 ${s * 26} -46Q${s * 32} -34 ${s * 20} -28Q${s * 24} -18 ${s * 12} -15Q${s * 4} -18 0 -24Z`,
        P.gold,
      ),
    ) +
    rod('M0 -34V-16', P.brass, 4) +
    slab(0, -10, 20, 8, P.gold, 2) +
    form(
      [
        [-22, -12],
        [22, -12],
        [42, 12],
        [28, 43],
        [-28, 43],
        [-42, 12],
      ],
      P.violet,
      4,
    ) +
    fill('M-22 -11L-12 12L-41 12Z', '#D9C0FF') +
    fill('M-22 -11H22L12 12H-12Z', '#EFE2FF') +
    fill('M22 -11L12 12H41Z', '#B78DF2') +
    fill('M-41 13H-12L-16 42H-28Z', '#B78DF2') +
    fill('M-12 13H12L16 42H-16Z', '#A274E6') +
    fill('M12 13H41L28 42H16Z', '#7A4AC4') +
    sparkle(-8, 2, 9, WHITE),
];
