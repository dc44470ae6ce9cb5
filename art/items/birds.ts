/** Trees, bird houses, eggs and birds. */
import { at, bloom, box, clip, fill, heart, leaf, line, oval, pair, ramp, WHITE } from '../kit';
import { ball, body, type Drawing, form, P, rod, slab, sparkle, stud, thing, tub } from './parts';

/**
 * Paints trees, bird houses, nests, eggs and birds as SVG text. One egg outline, about 68 wide and
 * 84 high around 0,0, serves as body and also as cutting edge, so pattern and shell end at the
 * same line. Small painters for egg, nest, bird, foliage and door return text that the list
 * entries nest in one another: eggs go into a nest, stripes into an egg. As later text covers
 * earlier text, the order of the pieces decides what is in front.
 */
const EGG = 'M0 -42Q34 -26 34 10Q32 42 0 42Q-32 42 -34 10Q-34 -26 0 -42Z';
/**
 * `inside` is handed to the body as its pattern, and the white gleam comes afterwards so that no
 * pattern covers it. To turn a plain egg an empty pattern must be passed first, as the nest does.
 */
const egg = (x: number, y: number, scale: number, colour: string, inside = '', turn = 0) =>
  at(x, y, body(EGG, colour, { inside }) + fill(oval(-13, -10, 5, 9), WHITE, 0.75), scale, turn);
/**
 * Each spot is x, y and radius. The balls share one colour and are painted in the order of the
 * list, so the last stands in front; the trees put the middle of the foliage there.
 */
const crown = (spots: [number, number, number][], colour: string) =>
  spots.map(([x, y, r]) => ball(x, y, r, colour)).join('');
/**
 * Looks to the right: tail on the left, beak and eye on the right. The tail comes first so that
 * the belly covers its root. Since x and y are the middle of the belly, scaling does not shift the
 * bird. Its wing takes a lighter tone of the same colour.
 */
const bird = (x: number, y: number, colour: string, scale = 1) =>
  at(
    x,
    y,
    form(
      [
        [-8, 0],
        [-22, -7],
        [-20, 3],
      ],
      colour,
      2,
    ) +
      ball(0, 0, 11, colour, 9) +
      ball(7, -8, 7, colour) +
      form(
        [
          [13, -10],
          [20, -7],
          [13, -5],
        ],
        P.orange,
        1,
      ) +
      fill(oval(9, -9, 1.7), P.dark) +
      fill(oval(-2, 0, 6, 4), ramp(colour).light),
    scale,
  );
/**
 * y is the middle of the light. The string ends at y - 3, inside the ball whose top is at y - 6,
 * so no gap shows.
 */
const lantern = (x: number, y: number) => line(`M${x} ${y - 9}v6`, P.walnut, 1.6) + ball(x, y, 5, P.yellow, 6);

/**
 * Trees go from trunk to foliage to blossoms to bird. The tree house follows the foliage, or the
 * green would cover it, and its ladder starts at 14, the underside of the platform. The sapling
 * ends with a mound of earth, which hides the feet of both stems.
 */
export const drop7: Drawing[] = [
  thing('chestnut'),
  // thin sapling
  () =>
    rod('M18 42V-34', P.oak, 6) +
    rod('M-2 38Q2 8 -4 -18', P.wood, 5) +
    line('M-3 4Q8 0 18 4', P.red, 4) +
    leaf(-4, -14, 32, -4, P.leaf, 0.62) +
    leaf(-2, 2, 26, -64, P.leaf, 0.62) +
    leaf(-2, -4, 23, 52, P.green, 0.62) +
    ball(4, 40, 36, P.earth, 8),
  // round green bush
  () =>
    crown(
      [
        [-26, 18, 20],
        [26, 18, 20],
        [0, 20, 24],
        [-15, -6, 20],
        [15, -6, 20],
        [0, -20, 17],
      ],
      P.green,
    ) +
    [
      [-24, 10],
      [4, -18],
      [22, 6],
      [-4, 14],
      [10, 32],
      [-20, 32],
    ]
      .map(([x, y]) => bloom(x, y, 7.5, WHITE))
      .join(''),
  thing('deciduous-tree'),
  // broad pink blossoming tree
  () =>
    body('M-10 43Q-4 20 -8 -4H8Q4 20 12 43Z', P.walnut) +
    rod('M0 18Q20 14 34 16', P.walnut, 6) +
    crown(
      [
        [-30, -4, 18],
        [30, -8, 18],
        [0, -4, 20],
        [-17, -24, 18],
        [17, -26, 18],
        [0, -32, 14],
      ],
      P.pink,
    ) +
    [
      [-28, -6],
      [-10, -24],
      [10, -6],
      [24, -18],
      [0, -36],
    ]
      .map(([x, y]) => bloom(x, y, 6, WHITE, P.coral))
      .join('') +
    bird(32, 8, P.sky, 0.85),
  // huge tree
  () =>
    body('M-14 43Q-6 16 -12 -8H12Q8 16 16 43Z', P.walnut) +
    crown(
      [
        [-33, -2, 17],
        [33, -2, 17],
        [-24, -22, 18],
        [24, -22, 18],
        [0, -30, 19],
      ],
      P.green,
    ) +
    slab(0, 14, 62, 7, P.oak, 2) +
    slab(0, 8, 40, 27, P.wood, 2) +
    form(
      [
        [-26, -16],
        [0, -36],
        [26, -16],
      ],
      P.red,
      3,
    ) +
    slab(-8, 8, 11, 17, P.walnut, 3) +
    fill(box(4, -10, 11, 10, 2), P.lemon) +
    line('M4 -5H15M9.5 -10V0', P.walnut, 1.6) +
    line('M20 14V42M31 14V42M20 20H31M20 28H31M20 36H31', P.oak, 3.4) +
    lantern(-27, 24) +
    lantern(-38, 20) +
    bird(-30, -18, P.yellow, 0.72),
];

/**
 * `inside` goes between the dark hollow and the front wall, so eggs seem to sit in the nest with
 * their lower ends hidden. The turn of a straw also picks its colour: multiples of four become
 * earth, the others oak. 20 leaves 0 and gives earth, -6 leaves -2 and gives oak, so changing an
 * angle can change the colour.
 */
const nest = (inside = '') =>
  fill(oval(0, 4, 42, 18), P.earth) +
  inside +
  body('M-46 2Q0 30 46 2Q44 40 0 41Q-44 40 -46 2Z', '#B8793F') +
  [
    [-40, 10, 20],
    [-28, 22, 8],
    [-10, 18, -6],
    [8, 26, -14],
    [22, 16, -22],
    [-18, 32, 4],
    [12, 34, -6],
    [32, 10, -40],
  ]
    .map(([x, y, turn]) => at(x, y, line('M-12 0Q0 4 12 -1', turn % 4 ? P.oak : P.earth, 3, 0.85), 1, turn))
    .join('') +
  line('M-44 4L-50 -6M44 4L49 -8M30 24L44 28', '#B8793F', 3.4);
/**
 * The perch hangs from the radius: for y = 2 and r = 10 it starts at 17, below the ring, which
 * ends at 13.5. A larger door thus pushes its perch down.
 */
const roundDoor = (x: number, y: number, r: number) =>
  fill(oval(x, y, r), ramp(P.earth).ink) + line(oval(x, y, r), P.oak, 3) + rod(`M${x} ${y + r + 5}v2`, P.oak, 4);

/**
 * In the castle x also serves as a switch: 0 means the tall middle tower, anything else a low one,
 * with wall, roof and door chosen to match. Shifting the middle tower even slightly would make it
 * low. The wall comes after the towers and covers their feet. The halms of the sheaf are narrowest
 * at y = 6, and the red band lies over that joint.
 */
export const sdrop14: Drawing[] = [
  thing('feather', { tone: '#3F8FE0' }),
  // sheaf of straw
  () =>
    at(
      0,
      0,
      [-16, -8, 0, 8, 16]
        .map(
          (x, i) =>
            rod(`M${x * 0.3} 6Q${x} -20 ${x * 1.5} -44`, i % 2 ? P.yellow : P.gold, 8) +
            rod(`M${x * 0.3} 6Q${x} 24 ${x * 1.3} 42`, i % 2 ? P.yellow : P.gold, 8),
        )
        .join('') + slab(0, 12, 26, 14, P.red, 5),
      0.93,
      24,
    ),
  // empty nest
  () => at(0, -15, nest(), 0.94),
  // small wooden bird house
  () =>
    rod('M0 20V44', P.walnut, 8) +
    slab(0, 28, 54, 46, P.oak, 4, { inside: line('M-9 -20V40M9 -20V40', P.wood, 2, 0.6) }) +
    form(
      [
        [-42, -8],
        [0, -46],
        [42, -8],
        [34, 0],
        [0, -30],
        [-34, 0],
      ],
      P.red,
      3,
    ) +
    form(
      [
        [-26, -9],
        [0, -32],
        [26, -9],
      ],
      P.oak,
      2,
    ) +
    roundDoor(0, 2, 10),
  // blue bird house
  () =>
    rod('M0 30V44', P.walnut, 8) +
    slab(0, 34, 60, 66, P.sky, 4) +
    slab(0, 5, 68, 6, P.white, 2) +
    form(
      [
        [-42, -24],
        [0, -48],
        [42, -24],
        [42, -17],
        [-42, -17],
      ],
      P.blue,
      3,
    ) +
    roundDoor(0, -8, 8) +
    roundDoor(0, 16, 8) +
    slab(0, 38, 74, 7, P.white, 2) +
    pair((s) => fill(heart(s * 20, -8, 4.5), WHITE) + fill(heart(s * 20, 18, 4.5), WHITE)),
  // white bird castle
  () =>
    [
      [-29, 22],
      [29, 22],
      [0, 28],
    ]
      .map(
        ([x, w]) =>
          slab(x, 38, w, x ? 48 : 58, P.white, 3) +
          form(
            [
              [x - w * 0.65, x ? -8 : -18],
              [x + w * 0.65, x ? -8 : -18],
              [x, x ? -32 : -46],
            ],
            P.gold,
            2,
          ) +
          roundDoor(x, x ? 4 : -6, 6),
      )
      .join('') +
    slab(0, 42, 90, 22, P.rose, 3) +
    [-36, -18, 18, 36].map((x) => slab(x, 22, 9, 7, P.rose, 1)).join('') +
    roundDoor(0, 27, 8) +
    bird(38, 14, P.sky, 0.5),
];

/**
 * Eight strokes of 10 lead from -40 to 40, past the widest part of the egg at 34, so the band
 * spans it from side to side. y is the upper edge; the points reach down to y + 9.
 */
const zigzag = (y: number, colour: string) => line(`M-40 ${y}l10 9l10 -9l10 9l10 -9l10 9l10 -9l10 9l10 -9`, colour, 6);
/**
 * Four blades, 16 apart and fanned out: their turns are -24, -8, 8 and 24, the same numbers as
 * their x.
 */
const grass = (y: number) => [-24, -8, 8, 24].map((x, i) => leaf(x, y + 8, 20, i * 16 - 24, P.leaf, 0.4)).join('');

/**
 * The basket is layered as handle, grass, eggs, then the tub, whose front hides the lower ends of
 * the eggs. Speckles take their width from the index, 2, 3 or 4 in turn. The bands of the painted
 * egg are 16 apart, between pink caps that end at -22 and begin at 30.
 */
export const tdrop5: Drawing[] = [
  // pale blue speckled egg
  () =>
    egg(
      0,
      -5,
      0.92,
      '#BDE6F0',
      [
        [-12, -18],
        [10, -8],
        [-18, 6],
        [4, 14],
        [18, 20],
        [-6, 30],
        [14, -26],
        [-2, -2],
      ]
        .map(([x, y], i) => fill(oval(x, y, 2 + (i % 3), 2.4), '#7B6A86', 0.75))
        .join(''),
    ) +
    crown(
      [
        [-24, 38, 10],
        [-8, 41, 11],
        [10, 41, 11],
        [25, 38, 10],
      ],
      P.leaf,
    ),
  // nest with eggs
  () =>
    at(
      0,
      -8,
      nest(
        [
          [-19, -2, -12],
          [19, -2, 12],
          [0, -6, 0],
        ]
          .map(([x, y, turn]) => egg(x, y, 0.52, '#4FC3E8', '', turn))
          .join(''),
      ),
      0.94,
    ),
  // upright egg painted
  () =>
    egg(
      0,
      0,
      1.05,
      P.white,
      fill('M-50 -60H50V-22H-50Z', P.pink) +
        zigzag(-20, P.coral) +
        zigzag(-4, P.yellow) +
        zigzag(12, P.mint) +
        fill('M-50 30H50V60H-50Z', P.pink),
    ),
  // small basket
  () =>
    rod('M-36 6Q-34 -44 0 -44Q34 -44 36 6', P.pink, 6) +
    grass(4) +
    egg(-23, -4, 0.42, P.coral, zigzag(0, P.white), -12) +
    egg(23, -4, 0.42, P.sky, zigzag(0, P.white), 12) +
    egg(-8, -10, 0.44, P.yellow, zigzag(0, P.orange)) +
    egg(9, -6, 0.42, P.violet, zigzag(0, P.lemon), 6) +
    tub(0, 4, 42, 84, 68, P.lilac, 8, {
      inside:
        line('M-50 18H50M-50 28H50', P.violet, 2.5, 0.5) +
        line('M-28 0V46M-14 0V46M0 0V46M14 0V46M28 0V46', P.violet, 2, 0.4),
    }) +
    slab(0, 13, 90, 11, P.violet, 5),
  // egg cut from ice-blue crystal
  () => {
    // Neighbouring facets repeat the same corners, such as -14,-16 or 18,14, and the white edges
    // below use them too. Moving a corner means changing it in each of these places, or a gap
    // opens. The tones darken towards the lower right. Some corners lie at 40, beyond the shell at
    // 34.
    const facets = [
      ['M0 -44L-14 -16L-36 0L-30 -26Z', '#D6F6FF'],
      ['M0 -44L14 -16L-14 -16Z', '#F4FDFF'],
      ['M0 -44L14 -16L36 0L30 -26Z', '#A7E6FB'],
      ['M-14 -16H14L18 14H-18Z', '#BFF0FF'],
      ['M-14 -16L-18 14L-40 12L-36 0Z', '#9BDFF8'],
      ['M14 -16L18 14L40 12L36 0Z', '#6CC6EE'],
      ['M-18 14H18L0 44Z', '#7FD3F5'],
      ['M-18 14L0 44L-40 40L-40 12Z', '#64BDE8'],
      ['M18 14L0 44L40 40L40 12Z', '#4AA4DA'],
    ];
    // The full egg is painted first, then facets and white edges together, cut to the same
    // outline. The cut trims the corners that stick out.
    return at(
      0,
      0,
      body(EGG, P.sky) +
        clip(
          EGG,
          facets.map(([d, c]) => fill(d, c)).join('') +
            line(
              'M0 -44L-14 -16L-36 0M0 -44L14 -16L36 0M-14 -16H14L18 14H-18ZM-18 14L0 44L18 14M-40 12L-18 14M40 12L18 14',
              WHITE,
              1.8,
              0.8,
            ),
        ) +
        sparkle(-8, -2, 11, WHITE),
      1.04,
    );
  },
  // shining gold egg
  () =>
    egg(0, -10, 0.86, P.gold, line('M-40 -4Q0 12 40 -4M-40 8Q0 24 40 8', '#FFF3B8', 3, 0.8)) +
    fill(oval(-12, -24, 7, 11), '#FFF9DC', 0.9) +
    body('M-44 24Q-30 12 0 20Q30 12 44 24Q50 42 38 43Q0 36 -38 43Q-50 42 -44 24Z', P.red) +
    pair((s) => ball(s * 42, 40, 5, P.gold)) +
    sparkle(20, -26, 8, WHITE),
  // green enamel egg
  () => {
    // The net also reaches past the shell and is handed to the lower half as its inside. That half
    // is cut off above y = 2 and painted after the lid and the swan, so the bird seems to sit in
    // it. The gold belt from -1 to 8 covers the cut. The stand is outside the `at` and does not
    // move up with the egg.
    const net = line('M-40 10L0 34L40 10M-40 24L-10 44M40 24L10 44M-20 6L16 40M20 6L-16 40', P.gold, 3);
    return (
      at(
        0,
        -3,
        body('M-32 0Q-30 -44 0 -46Q30 -44 32 0Z', '#158A62', {
          inside: fill('M-26 0Q-24 -38 0 -40Q24 -38 26 0Z', '#0C5E48'),
        }) +
          line('M-32 0Q-30 -44 0 -46Q30 -44 32 0', P.gold, 4) +
          at(0, -11, thing('swan', { size: 38 })()) +
          clip('M-50 2H50V60H-50Z', body(EGG, '#1FA678', { inside: net })) +
          slab(0, 8, 76, 9, P.gold, 4) +
          [-28, -14, 0, 14, 28].map((x) => ball(x, 3.5, 3.6, P.white)).join(''),
      ) +
      slab(0, 45, 40, 8, P.gold, 3) +
      stud(0, 24, 5, P.red)
    );
  },
];

/**
 * The functions that `thing` gives back are stored as they are; the swan in the enamel egg is
 * called on the spot because its text is needed there.
 */
export const fdrop2: Drawing[] = [
  thing('hatching-chick'),
  thing('front-facing-baby-chick'),
  thing('parrot'),
  thing('swan'),
  thing('peacock'),
];
