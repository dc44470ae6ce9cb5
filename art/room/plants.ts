import {
  at,
  blur,
  bow,
  box,
  cane,
  clay,
  crack,
  curve,
  deep,
  dots,
  fill,
  heart,
  knob,
  leaf,
  line,
  mix,
  oval,
  pair,
  poly,
  stand,
  type Theme,
} from '../kit';
import { form, type Piece } from './form';

function pot(style: number, theme: Theme): string {
  const { cloth, pop, pop2, wood, metal } = theme;
  const d = [
    poly(
      [
        [-44, -84],
        [44, -84],
        [34, 0],
        [-34, 0],
      ],
      10,
    ),
    poly(
      [
        [-46, -88],
        [46, -88],
        [38, 0],
        [-38, 0],
      ],
      16,
    ),
    curve([
      [-46, -88],
      [46, -88],
      [52, -50],
      [32, 0],
      [-32, 0],
      [-52, -50],
    ]),
    curve([
      [-42, -92],
      [42, -92],
      [58, -46],
      [40, 0],
      [-40, 0],
      [-58, -46],
    ]),
  ][style];
  const colour = [pop2, '#FFFDF6', pop, '#F2C88E'][style];
  const art = [
    '',
    fill('M-70 -40H70V10H-70Z', cloth),
    dots(d, '#FFFFFF', 28, 4),
    cane(d, wood) + line('M-70 -56H70M-70 -30H70', pop2, 8),
  ][style];
  return (
    blur(fill(oval(0, -84, 46, 10), '#3A4A3A'), 4, 0.35) +
    form(d, colour, 9, art) +
    form(box(-50, -96, 100, 19, 9), [colour, colour, metal, wood][style], 4)
  );
}

/** A plant with large notched leaves, 230 wide and 300 high. */
export const monstera: Piece = (_, theme, eye) => {
  const green = theme.leaf;
  const leaves = [
    [-78, 1],
    [78, 1],
    [-50, 0.95],
    [52, 0.95],
    [-24, 1.1],
    [26, 1.12],
    [0, 1.25],
    [-98, 0.8],
    [98, 0.8],
  ].map(([turn, reach], i) => {
    const angle = (turn * Math.PI) / 180;
    const [x, y] = [Math.sin(angle) * 96 * reach, -90 - Math.cos(angle * 0.8) * 108 * reach];
    const blade = 'M0 12C-44 6 -50 -40 -30 -62L-20 -46L-16 -74Q0 -88 16 -74L20 -46L30 -62C50 -40 44 6 0 12Z';
    const veins = line('M0 8V-66M0 -10L-24 -34M0 -10L24 -34', '#E9FFD9', 2.6, 0.6);
    return (
      line(`M0 -84Q${x * 0.25} ${y * 0.9} ${x} ${y}`, deep(green, 0.5), 5) +
      at(x, y, clay(blade, mix(green, i % 2 ? '#2FAE8B' : '#8FDC8F', 0.35), { depth: 6 }) + veins, 0.92, turn * 0.85)
    );
  });
  return eye.ground(80, 30, 0.36) + leaves.join('') + pot(1, theme);
};

/** A teddy bear as tall as a child, with a balloon. */
export const bigTeddy: Piece = (_, { pop, pop2, cloth }, eye) => {
  const [fur, light] = ['#E8B184', '#FFE6CB'];
  const ball = (x: number, y: number, rx: number, ry: number, colour: string, depth: number, inside = '', turn = 0) =>
    at(x, y, clay(oval(0, 0, rx, ry), colour, { depth, inside, line: 0.35 }), 1, turn);
  const balloon =
    line('M-58 -70Q-40 -150 -62 -214', '#FFFFFF', 3) +
    form(heart(-64, -256, 42), pop2, 9) +
    fill(oval(-82, -276, 9, 6), '#FFFFFF', 0.85);
  const ears = pair((m) => ball(m * 40, -194, 20, 20, fur, 6, fill(oval(0, 2, 11), light)));
  const face =
    ball(0, -156, 56, 49, fur, 12) +
    ball(0, -140, 25, 19, light, 5) +
    pair(
      (m) =>
        fill(oval(m * 23, -163, 5.5, 6.5), '#4A2E3C') +
        fill(oval(m * 23 - 2, -165.5, 2), '#FFFFFF') +
        fill(oval(m * 36, -146, 9, 6), '#FF9DB0', 0.6),
    ) +
    fill(oval(0, -149, 8, 5.5), '#4A2E3C') +
    line('M0 -144v6M0 -138q-6 6 -11 1M0 -138q6 6 11 1', '#4A2E3C', 2.6);
  const feet = pair((m) =>
    ball(m * 42, -20, 27, 25, fur, 8, fill(oval(0, 3, 15, 14), light) + fill(heart(0, 3, 7), cloth)),
  );
  const arms = pair((m) => ball(m * 55, -82, 18, 33, fur, 7, '', m * -24));
  return (
    eye.ground(130, 44, 0.36) +
    balloon +
    ears +
    ball(0, -62, 52, 56, fur, 13, fill(oval(0, 6, 31, 36), light, 0.8)) +
    arms +
    feet +
    face +
    bow(0, -106, 0.85, pop)
  );
};

/** A guitar on its stand beside a cactus. */
export const guitar: Piece = (_, theme, eye) => {
  const { wood, wood2, pop, pop2, metal } = theme;
  const body = curve([
    [0, -128],
    [34, -120],
    [40, -94],
    [34, -76],
    [50, -44],
    [38, -10],
    [0, 0],
    [-38, -10],
    [-50, -44],
    [-34, -76],
    [-40, -94],
    [-34, -120],
  ]);
  const neck = form(
    poly(
      [
        [-9, -250],
        [9, -250],
        [11, -110],
        [-11, -110],
      ],
      3,
    ),
    deep(wood, 0.7),
    3,
    [0, 1, 2, 3, 4, 5].map((i) => line(`M-12 ${-236 + i * 20}h24`, metal, 2)).join(''),
  );
  const head =
    form(
      poly(
        [
          [-16, -292],
          [16, -292],
          [11, -246],
          [-11, -246],
        ],
        5,
      ),
      wood,
      4,
    ) + pair((m) => [-282, -268, -254].map((y) => knob(m * 17, y, 4, metal)).join(''));
  const hole = fill(oval(0, -82, 18), deep(wood, 1)) + line(oval(0, -82, 21), pop, 4);
  const strings = [-5, -1.7, 1.7, 5].map((x) => line(`M${x} -250V-34`, '#FFF6E0', 1.3, 0.9)).join('');
  const guitarBody = at(
    0,
    -16,
    neck +
      head +
      form(body, '#F3A64E', 10, line(body, '#C9692F', 12, 0.5) + grain5(wood2)) +
      hole +
      form(box(-20, -38, 40, 9, 3), deep(wood, 0.8), 2) +
      strings,
    1,
    -7,
  );
  const legs =
    pair((m) => line(`M0 -70L${m * 42} 0`, deep(wood, 0.5), 8) + line(`M-1 -70L${m * 42 - 1} 0`, wood, 5)) +
    line('M-30 -20H30', wood, 7);
  return (
    eye.ground(110, 34, 0.34) +
    legs +
    guitarBody +
    at(
      58,
      6,
      stand('cactus', 0, -34, 78) +
        form(
          poly(
            [
              [-24, -40],
              [24, -40],
              [18, 0],
              [-18, 0],
            ],
            8,
          ),
          pop2,
          5,
          line('M-30 -22H30', '#FFF0D2', 6),
        ),
    )
  );
};
const grain5 = (colour: string) =>
  [-24, -8, 8, 24].map((x) => line(`M${x} -126q6 60 -2 124`, deep(colour, 0.6), 2, 0.25)).join('');

/** A plant that nobody has watered. */
export const witheredPlant: Piece = (_, theme, eye) => {
  const dry = '#A88A55';
  const stems = [
    [-46, 20],
    [38, -24],
    [8, 50],
  ].map(
    ([x, drop]) =>
      line(`M0 -80Q${x * 0.2} -160 ${x} ${drop - 176}`, '#8C7A55', 6) +
      leaf(x, drop - 176, 56, x > 0 ? 150 : 210, mix(theme.leaf, dry, 0.5)) +
      leaf(x * 0.7, drop * 0.5 - 146, 44, x > 0 ? 120 : 236, theme.leaf),
  );
  return (
    eye.ground(80, 30, 0.34) +
    stems.join('') +
    pot(0, theme) +
    crack(-18, -76, 0.8) +
    leaf(-56, -4, 38, 100, dry) +
    leaf(62, 0, 32, 70, '#9A8558')
  );
};
