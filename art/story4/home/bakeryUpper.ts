/** The bakery's gallery: arched panes, pretzels in the rail, breakfast on a macaron. */
import {
  at,
  bloom,
  blur,
  box,
  clip,
  curve,
  deep,
  fill,
  folds,
  heart,
  knob,
  leaf,
  line,
  num,
  onWall,
  oval,
  pair,
  pale,
  scallop,
  soft,
  star,
  type Theme,
  text,
} from '../../kit';
import { rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { EXTENT } from '../roomLayout';
import { evening, RAIL_START } from './attic';
import { awning, CRUMB, CRUST, croissant, donut, gingham, ICING, loaf, pretzel, ticking } from './bread';
import { COATS, catHead } from './catCorner';

/** Three arched panes like those of an old bakery, over a sill with bread that cools. The frame follows the wall. */
export function archWindow({ trim, wood }: Theme): string {
  const arch = ([x, r, y]: number[], grow: number) => {
    const k = r + grow;
    return `M${x - k} ${118 + grow}V${y}A${k} ${k} 0 0 1 ${x + k} ${y}V${118 + grow}Z`;
  };
  const places = [
    [-94, 40, -44],
    [94, 40, -44],
    [0, 50, -72],
  ];
  const arches = (grow: number) => places.map((place) => arch(place, grow)).join('');
  const panes = arches(0);
  return (
    onWall(arches(15), 8, 12) +
    places.map((place) => form(arch(place, 17), wood, 8)).join('') +
    fill(`M-130 20H130V132H-130Z`, wood) +
    fill(panes, deep(trim, 1)) +
    evening(panes) +
    clip(
      panes,
      blur(line(panes, '#4A3A7E', 12), 5, 0.45) +
        line('M-140 44H140M-94 44V130M94 44V130M0 44V130', deep(trim, 0.9), 9) +
        line('M-140 44H140M-94 44V130M94 44V130M0 44V130', trim, 6.5),
    ) +
    line(panes, trim, 5) +
    onWall(box(-152, 140, 304, 14, 7), 5, 10) +
    loaf(-112, 130, 44) +
    form(box(-156, 130, 312, 20, 9), trim, 5)
  );
}

/** Pretzels under a rolling pin of a handrail. Its foot is at 0. */
export function pretzelRail({ wood, wood2, pop2 }: Theme, gap: readonly [from: number, to: number]): string {
  const parts: [number, number][] = [
    [RAIL_START, gap[0]],
    [gap[1], EXTENT.x],
  ];
  return parts
    .map(([from, to]) => {
      const count = Math.round((to - from) / 78);
      const w = (to - from) / count;
      const posts = Array.from({ length: count + 1 }, (_, i) => form(box(from + i * w - 5, -56, 10, 54, 4), wood2, 3));
      const signs = Array.from({ length: count }, (_, i) => pretzel(num(from + (i + 0.5) * w), -30, 24, 7.5, false));
      return (
        signs.join('') +
        posts.join('') +
        form(box(from, -65, to - from, 16, 8), wood, 5) +
        form(box(from, -6, to - from, 8, 3), wood, 2) +
        [from + 6, ...(to < EXTENT.x ? [to - 6] : [])]
          .map(
            (x) =>
              form(box(x - 9, -64, 18, 66, 5), wood, 4) +
              form(oval(x, -72, 14, 12), '#FFF3DE', 4) +
              knob(x, -84, 6, pop2),
          )
          .join('')
      );
    })
    .join('');
}

/** Short linen curtains with a checked hem, under an awning. */
export function cafeCurtains({ linen, pop2, wood }: Theme): string {
  const panel = (side: -1 | 1) => {
    const [from, to] = side < 0 ? [-188, -104] : [104, 188];
    const cloth = `M${from} -140H${to}V66${scallop(84, 5, 6)}Z`;
    const hem = `M${from - 2} 34H${to + 2}V66${scallop(88, 5, 6)}Z`;
    return (
      onWall(cloth, 5, 8, 0.22) +
      form(cloth, linen, 8, folds(cloth, linen, from, 17) + ticking(cloth, '#F6C9B4')) +
      form(hem, linen, 4, gingham(hem, pop2, 15) + folds(hem, linen, from, 17))
    );
  };
  return pair(panel) + form(box(-196, -176, 392, 14, 6), wood, 4) + awning(0, -168, 376, 40, pop2, 14);
}

/** A cherry pie tells the time; the sign below gives the only answer. */
export function pieClock({ linen, pop2, wood, metal }: Theme): string {
  const [y, r] = [-34, 50];
  const lattice = [-34, -12, 10, 32];
  const fruit = oval(0, y, r - 9);
  const edge = Array.from({ length: 18 }, (_, i) => {
    const a = (i / 18) * Math.PI * 2;
    return form(oval(Math.cos(a) * (r - 2), y + Math.sin(a) * (r - 2), 10.5), '#E9AC62', 3);
  });
  return (
    onWall(oval(0, y, r + 7), 5, 9) +
    edge.join('') +
    form(fruit, '#D93F4E', 6) +
    clip(
      fruit,
      lattice.map((k) => rod(`M${k - 50} ${y + 60}L${k + 50} ${y - 60}`, '#F0BC74', 8)).join('') +
        lattice.map((k) => rod(`M${k + 50} ${y + 60}L${k - 50} ${y - 60}`, '#F5C985', 8)).join(''),
    ) +
    form(oval(0, y, 24), linen, 4) +
    line(`M0 ${y}V${y - 15}M0 ${y}L11 ${y + 6}`, '#7A4530', 4) +
    fill(oval(0, y, 3.4), pop2) +
    line('M-30 24L-34 44M30 24L34 44', metal, 2.6) +
    onWall(box(-50, 42, 100, 46, 9), 4, 7) +
    form(box(-50, 42, 100, 46, 9), wood, 4) +
    form(box(-43, 48, 86, 34, 6), pop2, 3) +
    text(0, 65, '休息中', { size: 22, weight: 900, colour: '#FFF6E6' })
  );
}

/** Photographs on a washing line that climbs with the roof. */
export function peggedPhotos({ wood2, pop, pop2 }: Theme): string {
  const rope = (x: number) => 26 - (x + 92) * 0.46 + Math.sin(((x + 92) / 184) * Math.PI) * 14;
  const hung = (x: number, turn: number, markup: string) =>
    at(x, rope(x), at(0, 0, markup, 1, turn) + form(box(-4, -9, 8, 20, 3), '#E9B069', 2));
  const paper = (w: number, h: number, inside: string, colour = '#FFFDF6') => {
    const photo = box(-w / 2 + 5, 9, w - 10, h - 20, 3);
    return (
      onWall(box(-w / 2, 4, w, h, 4), 3, 6) +
      form(box(-w / 2, 4, w, h, 4), colour, 4) +
      fill(photo, '#FFE0AE') +
      clip(photo, inside)
    );
  };
  const toast = curve([
    [-24, 64, true],
    [-25, 36],
    [-31, 22],
    [-22, 6],
    [0, 8],
    [22, 6],
    [31, 22],
    [25, 36],
    [24, 64, true],
  ]);
  return (
    line(`M-92 ${rope(-92)}Q0 ${num(rope(0) + 10)} 92 ${num(rope(92))}`, '#B5714A', 3) +
    hung(-64, -5, paper(56, 64, at(0, 34, catHead(COATS[1]), 0.46))) +
    hung(
      -8,
      3,
      onWall(toast, 3, 6) +
        form(toast, CRUST, 4) +
        at(0, 7, form(toast, CRUMB, 4), 0.82) +
        at(0, 40, catHead(COATS[0]), 0.36),
    ) +
    hung(
      40,
      -3,
      paper(40, 52, fill('M-30 0H30V70H-30Z', pale(pop2, 0.15)) + fill(heart(0, 26, 10), '#FFFFFF'), wood2),
    ) +
    hung(78, 5, paper(34, 46, fill('M-30 0H30V70H-30Z', pop) + croissant(0, 24, 24))) +
    pair((side) => knob(side * 92, rope(side * 92), 6, pop2))
  );
}

/** A butter biscuit, as large as a rug. */
export function biscuitRug({ pop2 }: Theme): string {
  const shape = (w: number, h: number) => {
    const [columns, rows] = [16, 5];
    const points: [number, number][] = [
      ...Array.from({ length: columns }, (_, i): [number, number] => [-w + (i * 2 * w) / columns, -h]),
      ...Array.from({ length: rows }, (_, i): [number, number] => [w, -h + (i * 2 * h) / rows]),
      ...Array.from({ length: columns }, (_, i): [number, number] => [w - (i * 2 * w) / columns, h]),
      ...Array.from({ length: rows }, (_, i): [number, number] => [-w, h - (i * 2 * h) / rows]),
    ];
    const lean = points.map(([x, y]) => [num(x * (1 + y * 0.0016)), num(y)] as const);
    const arcs = lean.map(([x, y], i) => {
      const [nx, ny] = lean[(i + 1) % lean.length];
      const r = num(Math.hypot(nx - x, ny - y) * 0.56);
      return `A${r} ${r} 0 0 1 ${nx} ${ny}`;
    });
    return `M${lean[0]}${arcs.join('')}Z`;
  };
  const holes = Array.from({ length: 21 }, (_, i) => {
    const [x, y] = [-150 + (i % 7) * 50, -22 + Math.floor(i / 7) * 22];
    return fill(oval(x * (1 + y * 0.0016), y, 4.6, 2.4), '#C98243', 0.8);
  });
  return (
    at(5, 7, blur(fill(shape(184, 36), '#5B3A6E'), 5, 0.36)) +
    form(shape(184, 36), '#EDB266', 6) +
    fill(shape(166, 28), '#FBD596') +
    line(shape(166, 28), pop2, 2.4, 0.7) +
    holes.join('')
  );
}

/** A whisk as tall as she is: apron, cap and bag hang on it. */
export const whiskStand: Piece = (_, { wood, linen, pop2, pop, metal }) => {
  const wire = (w: number) =>
    `M${-w * 0.2} -152C${-w * 1.5} -196 ${-w} -250 0 -252C${w} -250 ${w * 1.5} -196 ${w * 0.2} -152`;
  const apron = curve([
    [-42, -132, true],
    [-14, -132, true],
    [-12, -108],
    [-2, -98, true],
    [-4, -46, true],
    [-32, -42],
    [-60, -46, true],
    [-58, -98, true],
    [-46, -108],
  ]);
  return (
    soft(oval(3, 0, 42, 7), '#5B3A6E', 0.45, 4) +
    form(oval(0, -5, 36, 10), deep(wood, 0.3), 4) +
    form(oval(0, -9, 33, 8), wood, 3) +
    rod(wire(30), '#D5DAF0', 4) +
    rod(wire(17), '#D5DAF0', 4) +
    rod('M0 -152V-250', '#D5DAF0', 4) +
    form(box(-8, -160, 16, 152, 7), wood, 4) +
    form(box(-11, -166, 22, 18, 6), pop2, 3) +
    rod('M0 -140Q-18 -138 -26 -154', metal, 6) +
    rod('M0 -140Q18 -138 26 -154', metal, 6) +
    line('M-40 -130Q-26 -176 -16 -130', linen, 4) +
    form(apron, pop2, 6, line('M-60 -54Q-32 -50 0 -54', linen, 5)) +
    form(box(-46, -92, 32, 26, 6), linen, 3, gingham(box(-46, -92, 32, 26, 6), pop2, 10)) +
    fill(heart(-28, -118, 6), linen) +
    line('M17 -104Q26 -168 37 -104', pop, 4) +
    form(box(9, -108, 38, 32, 9), pop, 5) +
    croissant(28, -93, 25) +
    form('M-30 -226Q-34 -252 -10 -250Q-2 -264 14 -252Q34 -254 30 -226Q0 -216 -30 -226Z', '#FFFFFF', 6) +
    form(box(-27, -230, 54, 14, 5), linen, 3)
  );
};

/** Breakfast on a macaron. */
export const macaronTable: Piece = (_, { linen, pop2, wood, cloth2 }, eye) => {
  const shell = (y: number, h: number) => `M-88 ${y}A88 20 0 0 1 88 ${y}V${y + h}A88 20 0 0 1 -88 ${y + h}Z`;
  const frill = Array.from({ length: 17 }, (_, i) => {
    const a = Math.PI * (i / 16);
    return form(oval(Math.cos(a) * 86, -46 + Math.sin(a) * 20, 9, 6), pale(ICING, 0.2), 2);
  });
  const cup = (x: number, y: number, colour: string) =>
    form(`M${x - 11} ${y - 17}H${x + 11}L${x + 8} ${y}H${x - 8}Z`, colour, 3) +
    fill(oval(x, y - 17, 10.5, 3.6), '#C98A5A');
  return (
    eye.ground(150, 40) +
    pair((side) => form(box(side * 48 - 8, -22, 16, 22, 6), wood, 4)) +
    form(shell(-36, 9), '#F58B8B', 6) +
    form(shell(-43, 6), '#FFF6E2', 4) +
    frill.join('') +
    form(shell(-64, 14), ICING, 8) +
    fill(oval(-34, -74, 26, 4), '#FFFFFF', 0.55) +
    form(oval(-46, -65, 22, 6), linen, 3) +
    cup(-46, -64, cloth2) +
    form(oval(46, -63, 24, 7), linen, 3) +
    croissant(46, -70, 34) +
    fill(star(-46, -71, 3.4), pop2)
  );
};

/** Two iced rings to sit on. */
export const donutSeats = () =>
  [-134, 134]
    .map((x, i) => soft(oval(x + 4, -3, 56, 9), '#5B3A6E', 0.4, 4) + donut(x, -26, 55, i ? '#FFE3A0' : '#F2625E', 0.32))
    .join('');

/** Wheat and poppies in a milk jug. */
export function poppyJug({ pop2, leaf: green, wood2 }: Theme): string {
  const wheat = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      [0, 1, 2, 3]
        .map((i) => pair((side) => at(side * 4, -i * 8, form(oval(0, 0, 3.6, 6.4), '#F2C065', 1.6), 1, side * 22)))
        .join('') + form(oval(0, -33, 3.6, 7), '#F2C065', 1.6),
      1,
      turn,
    );
  const poppy = (x: number, y: number, r: number) =>
    form(oval(x - r * 0.4, y, r * 0.8, r * 0.74), pop2, 3) +
    form(oval(x + r * 0.4, y + 1, r * 0.8, r * 0.74), pop2, 3) +
    form(oval(x, y + r * 0.34, r * 0.78, r * 0.56), pale(pop2, 0.18), 3) +
    fill(oval(x, y, r * 0.3, r * 0.26), '#4A3458') +
    fill(oval(x, y, r * 0.12), '#FFD35C');
  const jug = curve([
    [-17, -36, true],
    [-13, -28],
    [-21, -14],
    [-17, 0, true],
    [17, 0, true],
    [21, -14],
    [13, -28],
    [19, -38, true],
  ]);
  return (
    line(
      'M0 -30Q-8 -50 -20 -60M0 -30Q0 -50 4 -70M0 -30Q14 -44 26 -58M0 -30Q-4 -44 -8 -52M0 -30Q8 -40 14 -48',
      deep(green, 0.3),
      3,
    ) +
    leaf(-4, -32, 26, -64, green) +
    leaf(6, -32, 26, 66, green) +
    wheat(-22, -58, -24) +
    wheat(4, -66, 3) +
    wheat(27, -56, 28) +
    poppy(-11, -54, 14) +
    poppy(15, -48, 12) +
    bloom(-24, -40, 7, '#FFFFFF') +
    rod('M17 -28Q34 -26 19 -8', wood2, 5) +
    form(jug, wood2, 5, gingham('M-30 -14H30V-4H-30Z', pop2, 8))
  );
}
