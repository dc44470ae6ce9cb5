/** The star map's gallery: round window, orbits for a rail, and a table like a planet. */
import {
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  dots,
  fill,
  folds,
  glow,
  heart,
  knob,
  leaf,
  lin,
  line,
  num,
  onWall,
  oval,
  pair,
  pale,
  poly,
  soft,
  star,
  type Theme,
} from '../../kit';
import { crescent, rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { EXTENT } from '../roomLayout';
import { evening, RAIL_START } from './attic';
import { COATS, catHead } from './catCorner';
import { MOON, NIGHT } from './starLower';

/** A round window: its bars are the rays of a sun that has just set. The ring follows the wall. */
export function sunsetWindow({ trim, wood, metal, pop2 }: Theme): string {
  const pane = oval(0, 0, 122);
  const rays = [-150, -122, -58, -30].map((angle) => {
    const a = (angle * Math.PI) / 180;
    return `M${num(Math.cos(a) * 46)} ${num(122 + Math.sin(a) * 46)}L${num(Math.cos(a) * 260)} ${num(122 + Math.sin(a) * 260)}`;
  });
  const bars = `${rays.join('')}M-46 122A46 46 0 0 1 46 122`;
  const studs = Array.from({ length: 12 }, (_, i) => {
    const a = (i / 12) * Math.PI * 2;
    return form(star(Math.cos(a) * 135, Math.sin(a) * 135, i % 3 ? 6 : 9), i % 3 ? pale(metal, 0.3) : pop2, 2);
  });
  return (
    onWall(oval(0, 0, 149), 8, 12) +
    form(oval(0, 0, 149), wood, 6) +
    form(oval(0, 0, 143), trim, 7) +
    studs.join('') +
    fill(pane, deep(trim, 1)) +
    evening(pane) +
    clip(pane, blur(line(pane, '#4A3A7E', 12), 5, 0.45) + line(bars, deep(trim, 0.9), 11) + line(bars, trim, 8)) +
    line(pane, metal, 5)
  );
}

/** Orbits and sickles between brass posts. Its foot is at 0. */
export function orbitRail({ wood, metal }: Theme, gap: readonly [from: number, to: number]): string {
  const parts: [number, number][] = [
    [RAIL_START, gap[0]],
    [gap[1], EXTENT.x],
  ];
  return parts
    .map(([from, to]) => {
      const count = Math.round((to - from) / 62);
      const w = (to - from) / count;
      const posts = Array.from({ length: count + 1 }, (_, i) => rod(`M${num(from + i * w)} -4V-54`, metal, 6));
      const signs = Array.from({ length: count }, (_, i) => {
        const x = num(from + (i + 0.5) * w);
        return (
          rod(oval(x, -30, 19), metal, 4.6) +
          (i % 2 ? fill(crescent(x - 1, -30, 11), MOON) : fill(star(x, -30, 11), '#FFFFFF'))
        );
      });
      return (
        signs.join('') +
        posts.join('') +
        form(box(from, -63, to - from, 13, 6), wood, 4) +
        form(box(from, -6, to - from, 8, 3), wood, 2) +
        [from + 5, ...(to < EXTENT.x ? [to - 5] : [])]
          .map((x) => form(box(x - 8, -64, 16, 66, 5), wood, 4) + knob(x, -72, 11, MOON))
          .join('')
      );
    })
    .join('');
}

/** One night-blue curtain, drawn aside like that of a theatre; a chain of stars hangs where the other would be. */
export function nightCurtain({ wood, metal, pop2 }: Theme): string {
  const drape = 'M-190 -156H14C0 -104 -72 -30 -140 34C-128 84 -124 122 -120 168H-192Z';
  const lining = 'M14 -156C0 -104 -72 -30 -140 34L-152 24C-96 -24 -28 -100 -14 -156Z';
  const slim = 'M150 -156H192V168H156Q162 20 150 -156Z';
  const stars = (d: string, x: number, y: number) => {
    const places = [
      [0, 0, 8],
      [48, 22, 6],
      [16, 52, 5],
      [96, -8, 7],
      [78, 44, 4],
      [130, 12, 5],
      [4, 176, 8],
      [38, 214, 5],
      [12, 250, 7],
      [50, 262, 5],
    ];
    return clip(d, places.map(([px, py, r]) => fill(star(x + px, y + py, r), MOON)).join(''));
  };
  const chain = [48, 74, 100].map((x, i) => {
    const end = [-74, -34, -6][i];
    return (
      line(`M${x} -156V${end}`, '#FFF6D8', 2) +
      (i % 2 ? form(crescent(x, end + 10, 12), MOON, 3) : form(star(x, end + 10, 12), metal, 3))
    );
  });
  return (
    chain.join('') +
    onWall(drape, 5, 8, 0.2) +
    form(drape, NIGHT, 9, folds(drape, NIGHT, -200, 26)) +
    stars(drape, -168, -118) +
    form(lining, MOON, 4) +
    onWall(slim, 4, 8, 0.2) +
    form(slim, NIGHT, 6, folds(slim, NIGHT, 148, 17)) +
    stars(slim, 168, -126) +
    stars(slim, 172, -40) +
    rod('M-192 30Q-164 48 -132 34', metal, 8) +
    form(star(-132, 36, 14), pop2, 4) +
    line('M-134 50v22M-128 50v18', metal, 4) +
    form(box(-196, -171, 392, 13, 6), wood, 4) +
    pair((side) => form(star(side * 198, -165, 17, 5, 0.6, 0.4), metal, 4))
  );
}

/** A chart that rolls down, and a month of moons beneath it. */
export function moonChart({ wood, metal, pop2 }: Theme): string {
  const paper = box(-52, -76, 104, 122, 3);
  const phases = [-48, -24, 0, 24, 48].map((x, i) => {
    const y = 74 + (1 - (x / 48) ** 2) * 9;
    const full = i === 2;
    return (
      onWall(oval(x, y, 11), 2, 4) +
      form(oval(x, y, full ? 14 : 10.5), full ? MOON : NIGHT, 3) +
      (full
        ? ''
        : fill(
            x < 0 ? crescent(x, y, 9) : `M${x - 3} ${y - 9}A9 9 0 1 1 ${x - 3} ${y + 9}A13 13 0 0 0 ${x - 3} ${y - 9}Z`,
            MOON,
          ))
    );
  });
  const rays = Array.from({ length: 12 }, (_, i) => {
    const a = (i / 12) * Math.PI * 2;
    return `M${num(Math.cos(a) * 24)} ${num(-16 + Math.sin(a) * 24)}L${num(Math.cos(a) * 38)} ${num(-16 + Math.sin(a) * 38)}`;
  });
  return (
    line('M-34 -80L0 -94L34 -80', metal, 2.6) +
    knob(0, -94, 5, metal) +
    onWall(paper, 5, 9) +
    form(paper, NIGHT, 4) +
    line(oval(0, -16, 40), metal, 2.4) +
    line(rays.join(''), '#FFFFFF', 2, 0.6) +
    line(oval(0, -16, 24), '#FFFFFF', 1.6, 0.7) +
    at(0, -14, catHead(COATS[0]), 0.32) +
    [
      [-40, -64],
      [40, -64],
      [-40, 32],
      [40, 32],
    ]
      .map(([x, y]) => fill(star(x, y, 5), metal))
      .join('') +
    form(box(-60, -84, 120, 12, 6), wood, 3) +
    form(box(-60, 40, 120, 12, 6), wood, 3) +
    pair((side) => knob(side * 61, -78, 7, pop2) + knob(side * 61, 46, 7, pop2)) +
    line('M-52 72Q0 92 52 72', '#FFFFFF', 2, 0.8) +
    phases.join('')
  );
}

/** The photographs are stars of one constellation, which climbs with the roof. */
export function starPhotos({ wood, metal, pop2 }: Theme): string {
  const places = [
    [-66, 50, 31],
    [-14, 12, 24],
    [22, 60, 27],
    [66, -20, 34],
    [76, 46, 18],
  ];
  const photo = (i: number, inside: string, colour: string) => {
    const [x, y, r] = places[i];
    return at(
      x,
      y,
      onWall(oval(0, 0, r), 4, 6) +
        form(oval(0, 0, r), colour, 4) +
        fill(oval(0, 0, r - 6), '#B9C6FF') +
        clip(oval(0, 0, r - 6), inside),
    );
  };
  const way = `M${[0, 1, 3, 4, 2, 1].map((i) => places[i].slice(0, 2)).join('L')}`;
  return (
    line(way, '#FFFFFF', 3, 0.95) +
    [
      [-42, 32],
      [26, -4],
      [48, 54],
    ]
      .map(([x, y]) => form(star(x, y, 8), metal, 2))
      .join('') +
    photo(0, at(0, 7, catHead(COATS[2]), 0.46), metal) +
    photo(1, fill(oval(0, 0, 30), NIGHT) + fill(crescent(0, 0, 11), MOON), wood) +
    photo(2, at(0, 6, catHead(COATS[0]), 0.38), '#E4E2FF') +
    photo(3, at(0, 8, catHead(COATS[1]), 0.5), metal) +
    photo(4, fill(oval(0, 0, 30), '#FFF3DE') + fill(heart(0, 0, 8), pop2), pop2)
  );
}

/** A night sky to walk on, with pointed ends. */
export function phaseRug({ metal, linen }: Theme): string {
  const shape = (k: number) =>
    poly([
      [-196 + k * 1.5, 0, 6],
      [-150 + k * 0.6, -36 + k * 0.6, 6],
      [150 - k * 0.6, -36 + k * 0.6, 6],
      [196 - k * 1.5, 0, 6],
      [164 - k * 0.6, 42 - k * 0.6, 6],
      [-164 + k * 0.6, 42 - k * 0.6, 6],
    ]);
  const moons = [-132, -66, 0, 66, 132].map(
    (x, i) =>
      `<g transform="translate(${x} 16) scale(1 .42)">${i === 2 ? fill(oval(0, 0, 26), MOON) : fill(crescent(0, 0, 22), i % 2 ? MOON : linen)}</g>`,
  );
  return (
    at(5, 6, blur(fill(shape(0), '#4A2F66'), 5, 0.35)) +
    form(shape(0), metal, 5) +
    fill(shape(10), '#757DE0') +
    line(shape(18), '#FFFFFF', 2.4, 0.8, 'stroke-dasharray="8 6"') +
    moons.join('')
  );
}

/** A street lamp that has caught the moon; her velvet coat and scarf hang from its hooks. */
export const moonLantern: Piece = (_, { metal, pop2, glow: lamp }) => {
  const coat = curve([
    [-10, -176, true],
    [-34, -168],
    [-48, -128],
    [-54, -62, true],
    [-28, -56],
    [-2, -62, true],
    [-4, -120],
  ]);
  const scarf = box(10, -150, 17, 80, [8, 8, 2, 2]);
  return (
    soft(oval(3, 0, 42, 7), '#4A2F66', 0.45, 4) +
    form('M-34 0Q-32 -12 -10 -15H10Q32 -12 34 0Z', metal, 4) +
    rod('M0 -12V-214Q0 -250 26 -250Q46 -250 46 -230', metal, 9) +
    glow(46, -200, 66, lamp, 0.95) +
    form('M36 -230H56L50 -222H42Z', '#6A4A78', 2) +
    form(oval(46, -202, 21), MOON, 6) +
    [
      [39, -207, 4],
      [53, -198, 5],
      [45, -191, 3],
    ]
      .map(([x, y, r]) => fill(oval(x, y, r), '#F2CF6C', 0.7))
      .join('') +
    rod('M0 -186Q-18 -184 -22 -198', metal, 6) +
    rod('M0 -156Q18 -154 22 -168', metal, 6) +
    form(coat, NIGHT, 8, line('M-26 -160L-28 -58', deep(NIGHT, 1), 2.4, 0.6)) +
    form('M-14 -178L-34 -170L-38 -146L-24 -152Z', '#E4E2FF', 3) +
    [-128, -108, -88].map((y) => knob(-21, y, 3.4, metal)).join('') +
    form(scarf, pop2, 4, [-132, -112, -92].map((y) => line(`M4 ${y}H34`, '#FFFFFF', 5, 0.85)).join('')) +
    line('M13 -70v9M19 -70v9M25 -70v9', pop2, 3.2)
  );
};

/** A planet that carries its ring as a table top. */
export const ringTable: Piece = (_, { wood, metal, pop2, pop }, eye) => {
  const top = oval(0, -64, 92, 20);
  const mug = (x: number, y: number, colour: string) =>
    form(`M${x - 11} ${y - 17}H${x + 11}L${x + 8} ${y}H${x - 8}Z`, colour, 3) +
    fill(oval(x, y - 17, 10.5, 3.6), '#7E4E3A') +
    fill(star(x, y - 8, 4), MOON);
  const ball = 'M-50 -56Q-46 0 0 0Q46 0 50 -56Z';
  return (
    eye.ground(96, 40) +
    form(
      ball,
      pop,
      9,
      line('M-60 -38Q0 -22 60 -38', '#FFF0B8', 8, 0.9) + line('M-50 -14Q0 0 50 -14', '#F0A83E', 7, 0.6),
    ) +
    at(0, 8, form(top, metal, 4)) +
    form(top, wood, 6, line(oval(0, -64, 70, 13.5), metal, 2.6, 0.9) + line(oval(0, -64, 52, 9), metal, 1.6, 0.6)) +
    form(oval(-48, -65, 21, 6), '#E4E2FF', 3) +
    mug(-48, -64, NIGHT) +
    form(oval(48, -63, 21, 6), '#E4E2FF', 3) +
    mug(48, -62, pop2)
  );
};

/** Two thick stars to sit on. */
export function starSeats({ pop2 }: Theme): string {
  const seat = (x: number, colour: string, face: string) => {
    const flat = (y: number, markup: string) => `<g transform="translate(${x} ${y}) scale(1 .38)">${markup}</g>`;
    const shape = star(0, 0, 60, 5, 0.66, 0.5);
    const side = Array.from({ length: 7 }, (_, i) =>
      flat(-16 - i * 2.4, fill(shape, i < 3 ? deep(colour, 1) : deep(colour, 0.55))),
    );
    return (
      soft(oval(x + 4, -4, 56, 9), '#4A2F66', 0.4, 4) +
      side.join('') +
      flat(
        -34,
        fill(shape, lin([pale(colour, 0.55), colour])) +
          line(star(0, 0, 47, 5, 0.66, 0.5), '#FFFFFF', 3.6, 0.85, 'stroke-dasharray="8 7"'),
      ) +
      at(x, -34, face)
    );
  };
  return (
    seat(
      -134,
      '#FFCF55',
      pair((side) => fill(oval(side * 9, -2, 2.6, 3), '#7A4A58')) + line('M-4 3q4 4 8 0', '#7A4A58', 2.4),
    ) + seat(134, '#8A91F2', pair((side) => line(`M${side * 9 - 4} -2q4 4 8 0`, '#3D3A7A', 2.4)) + knob(0, 6, 2, pop2))
  );
}

/** Flowers that open at night, under glass. */
export function nightGarden({ wood, leaf: green, glow: lamp }: Theme): string {
  const dome = 'M-32 -8V-58A32 36 0 0 1 32 -58V-8Z';
  const bell = (x: number, y: number, r: number, turn: number) =>
    at(
      x,
      y,
      glow(0, 0, r * 2.4, lamp, 0.85) +
        form(star(0, 0, r, 5, 0.55, 0.5), '#FFFFFF', 2.4) +
        fill(oval(0, 0, r * 0.28), '#FFC93C'),
      1,
      turn,
    );
  return (
    form(dome, '#C6D6FF', 5, dots(dome, '#FFFFFF', 22, 1.4, 0.6)) +
    clip(
      dome,
      line('M0 -8Q-4 -30 -13 -44M0 -8Q4 -36 4 -66M0 -8Q10 -24 17 -38', deep(green, 0.4), 3.4) +
        leaf(-3, -10, 24, -60, green) +
        leaf(3, -10, 24, 60, green) +
        leaf(0, -12, 20, 20, green) +
        bell(-14, -48, 11, 12) +
        bell(5, -70, 13, -8) +
        bell(18, -40, 10, 20),
    ) +
    line('M-24 -22V-56Q-24 -74 -12 -84', '#FFFFFF', 4.5, 0.9) +
    line(dome, '#FFFFFF', 2.4, 0.8) +
    knob(0, -98, 5.5, '#FFC93C') +
    form(box(-38, -12, 76, 13, 6), wood, 4)
  );
}
