/** Floors and walls: the wardrobe's are light, the cinema's dark, and each style has a pattern of its own. */
import {
  at,
  box,
  clip,
  deep,
  fill,
  glow,
  lin,
  linAt,
  line,
  mix,
  num,
  oval,
  pair,
  pale,
  random,
  rect,
  scallop,
  soft,
  star,
  type Theme,
} from '../../kit';
import { form, type Style } from '../../room/form';
import { bulb, neon } from './motifs';

const [PINK, AQUA] = ['#FF7F9A', '#6FD8F2'];

// ---- floors ----

/** Lines on a floor run to one point far above the back wall, as all furniture does. */
const VANISH = 1760;
/** A piece of floor: `from` and `to` are places on the back edge, `top` and `foot` the distance from there. */
const slab = (depth: number, [a, b]: readonly [number, number], top: number, foot: number, slant = 0) => {
  const spot = (x: number, y: number) => `${num(x * (1 + y / VANISH))} ${num(y - depth / 2)}`;
  return `M${spot(a, top)}L${spot(b, top + slant)}L${spot(b, foot + slant)}L${spot(a, foot)}Z`;
};

const planks = (width: number, depth: number, { floor, wood }: Theme, seed: number) => {
  const next = random(seed);
  return Array.from({ length: 20 }, (_, i) => {
    const [a, b] = [i / 20 - 0.5, (i + 1) / 20 - 0.5].map((share) => share * width * 1.02);
    const colour = mix(floor, i % 2 ? wood : '#FFF2DA', next() * 0.34);
    const joint = next() * depth;
    return (
      fill(slab(depth, [a, b], 0, depth), colour) + line(slab(depth, [a, b], joint, depth), deep(floor, 0.9), 2, 0.36)
    );
  }).join('');
};

/** Chequered marble; its rows grow towards us. */
const marble = (width: number, depth: number, metal: string) =>
  Array.from({ length: 14 }, (_, column) =>
    Array.from({ length: 5 }, (_, row) => {
      const [a, b] = [column / 14 - 0.5, (column + 1) / 14 - 0.5].map((share) => share * width * 1.02);
      const [top, foot] = [row, row + 1].map((n) => depth * (n / 5) ** 1.15);
      const dark = (row + column) % 2 === 1;
      const tile = slab(depth, [a, b], top, foot);
      const [x, y] = [((a + b) / 2) * (1 + top / VANISH), top - depth / 2];
      return (
        fill(tile, dark ? lin(['#8FC0B0', '#74AC9B']) : lin(['#FFFFFF', '#F3F6EF'])) +
        clip(
          tile,
          line(
            `M${num(x - 34)} ${num(y + 6)}q26 ${12 + row * 3} 40 ${16 + row * 5}t30 ${14 + row * 4}`,
            dark ? '#D4EDE2' : '#C3DACF',
            2,
            0.6,
          ),
        ) +
        line(tile, '#5F9888', 1.4, 0.3) +
        (dark || column === 0
          ? ''
          : fill(`M${num(a * (1 + top / VANISH))} ${num(y - 6)}l9 6l-9 6l-9 -6Z`, metal, row ? 0.9 : 0))
      );
    }).join(''),
  ).join('');

/** Walnut in zigzag. */
const chevrons = (width: number, depth: number, { floor }: Theme) =>
  Array.from({ length: 16 }, (_, column) => {
    const [a, b] = [column / 16 - 0.5, (column + 1) / 16 - 0.5].map((share) => share * width * 1.02);
    const slant = column % 2 ? -34 : 34;
    const next = random(column + 5);
    return Array.from({ length: 15 }, (_, row) => {
      const top = row * 27 - 40 + (column % 2 ? 34 : 0);
      const piece = slab(depth, [a, b], top, top + 27, slant);
      return (
        fill(piece, mix(floor, next() > 0.5 ? '#F3BE8C' : '#A8633E', next() * 0.3)) +
        line(piece, deep(floor, 0.9), 1.5, 0.32)
      );
    }).join('');
  }).join('');

/** The wardrobe's floor, around its middle. */
export function lowerFloor(style: Style, theme: Theme, width: number, depth: number): string {
  const { floor, metal } = theme;
  const all = rect(-width / 2 - 2, -depth / 2 - 2, width + 4, depth + 4);
  const cover = [
    planks(width, depth, theme, 3),
    planks(width, depth, theme, 4),
    marble(width, depth, metal),
    chevrons(width, depth, theme),
  ][style];
  const shine = Array.from({ length: 6 }, (_, i) =>
    soft(oval(-width / 2 + 110 + i * 200, -depth / 2 + 74, 62, 30), '#FFFDF0', [0.12, 0.5, 0.4, 0.26][style], 16),
  );
  const inlay = `M${-width / 2} ${-depth / 2 + 26}H${width / 2}M${-width / 2} ${depth / 2 - 26}H${width / 2}`;
  return fill(all, floor) + clip(all, cover + (style ? line(inlay, metal, 4, 0.8) : '') + shine.join(''));
}

/** The colours of the cinema's dark walls and its carpet, by style. */
const DARK = ['#7C6B74', '#7C3558', '#1C6152', '#34397F'];

/** The cinema's carpet: confetti, fans or a whole bowling alley of squiggles. */
export function upperFloor(style: Style, { metal }: Theme, width: number, depth: number): string {
  const all = rect(-width / 2 - 2, -depth / 2 - 2, width + 4, depth + 4);
  const base = ['#8E7F92', '#9C4562', '#17705F', '#4A52AE'][style];
  const next = random(21);
  const flat = (x: number, y: number, markup: string) => at(x, y, `<g transform="scale(1 .5)">${markup}</g>`);
  const scattered = (count: number, thing: (i: number) => string) =>
    Array.from({ length: count }, (_, i) => flat((next() - 0.5) * width, (next() - 0.5) * depth, thing(i))).join('');
  const confetti = () =>
    scattered(130, (i) =>
      fill(i % 3 ? oval(0, 0, 3.2, 1.8) : star(0, 0, 7), [metal, '#FFE3B8', '#FFB3A2'][i % 3], 0.75),
    );
  const fans = () =>
    Array.from({ length: 5 }, (_, row) =>
      Array.from({ length: 21 }, (_, i) => {
        const size = 58 * (1 + (row * 24) / VANISH);
        const x = (i - 10 + (row % 2) / 2) * size;
        return flat(
          x,
          -depth / 2 + row * 27 + 4,
          [27, 18, 9]
            .map((r) => line(`M${-r} 44A${r} ${r} 0 0 1 ${r} 44`, r === 18 ? '#5FC8A8' : metal, 2.4, 0.7))
            .join(''),
        );
      }).join(''),
    ).join('');
  const alley = () =>
    scattered(70, (i) => {
      const colour = [PINK, AQUA, metal, '#FFF3D0'][i % 4];
      return [
        line('M-16 0q5 -12 11 0t11 0t11 0', colour, 4),
        fill(star(0, 0, 11), colour),
        line(oval(0, 0, 8), colour, 4),
        fill(oval(0, 0, 4), colour),
      ][(i * 7) % 4];
    });
  return fill(all, lin([deep(base, 0.4), base])) + clip(all, [confetti, confetti, fans, alley][style]());
}

// ---- the wardrobe's walls ----

type Panel = (theme: Theme, width: number, height: number) => string;

/** Framed fields, as in a dressing room of the old opera. */
const framed: Panel = ({ wall, wall2, metal }, width, height) => {
  const [left, top] = [-width / 2, -height / 2];
  const frame = (x: number, y: number, w: number, h: number) => {
    const d = box(x, y, w, h, 12);
    return (
      fill(d, lin([pale(wall2, 0.3), wall2])) +
      line(d, deep(wall, 0.7), 3, 0.5) +
      at(1.6, 1.8, line(d, '#FFFFFF', 2, 0.9)) +
      line(box(x + 8, y + 8, w - 16, h - 16, 7), metal, 1.8, 0.65)
    );
  };
  return frame(left + 14, top + 46, width - 28, height - 158) + frame(left + 14, top + height - 98, width - 28, 68);
};

/** Paper full of small fans over fluted mint. */
const fanned: Panel = ({ wall, metal }, width, height) => {
  const [left, top, cell] = [-width / 2, -height / 2, width / 4];
  const field = rect(left - 1, top, width + 2, height - 98);
  const rows = Math.ceil((height - 98) / 24) + 1;
  const fans = Array.from({ length: rows }, (_, row) =>
    Array.from({ length: 6 }, (_, i) => {
      const [x, y] = [left + (i - (row % 2) / 2) * cell, top + row * 24];
      const r = cell / 2;
      const d = `M${num(x - r)} ${y}A${r} ${r} 0 0 1 ${num(x + r)} ${y}Z`;
      return (
        fill(d, lin([pale(wall, 0.75), mix(wall, '#A8D8C0', 0.42)])) +
        line(`M${num(x - r)} ${y}A${r} ${r} 0 0 1 ${num(x + r)} ${y}`, metal, 1.5, 0.62) +
        line(`M${num(x - r * 0.56)} ${y}A${r * 0.56} ${r * 0.56} 0 0 1 ${num(x + r * 0.56)} ${y}`, '#FFFFFF', 2.4, 0.85)
      );
    }).join(''),
  );
  const flutes = Array.from({ length: 10 }, (_, i) =>
    fill(
      rect(left + (i * width) / 10, top + height - 92, width / 10 + 0.4, 74),
      lin([deep(wall, 0.55), '#FFFFFF', mix(wall, '#9CD2BA', 0.6)], [0, 0, 1, 0]),
    ),
  );
  return (
    clip(field, fans.join('')) +
    flutes.join('') +
    fill(rect(left - 1, top + height - 100, width + 2, 10), lin(['#FFFFFF', '#CFE4D6'])) +
    line(`M${left - 1} ${top + height - 90}h${width + 2}`, metal, 3)
  );
};

/** Ice-blue satin, buttoned like a diner's bench, over walnut with a line of light. */
const quilted: Panel = ({ wood, metal }, width, height) => {
  const [left, top, cell] = [-width / 2, -height / 2, width / 3];
  const field = rect(left - 1, top, width + 2, height - 96);
  const high = cell * 0.78;
  const cushions = Array.from({ length: 12 }, (_, row) =>
    Array.from({ length: 4 }, (_, i) => {
      const [x, y] = [left + (i + (row % 2 ? 0.5 : 0)) * cell, top + (row * high) / 2];
      const d = `M${num(x)} ${num(y - high / 2)}L${num(x + cell / 2)} ${num(y)}L${num(x)} ${num(y + high / 2)}L${num(x - cell / 2)} ${num(y)}Z`;
      return (
        fill(d, lin(['#F4F7FF', '#CBD6FA', '#A3B3F0'], [0.2, 0, 0.8, 1])) +
        line(d, '#9AA8DC', 1.6, 0.45) +
        fill(oval(x, y + high / 2, 3), metal) +
        fill(oval(x - 0.8, y + high / 2 - 1, 1.2), '#FFFFFF')
      );
    }).join(''),
  );
  const board = Array.from(
    { length: 5 },
    (_, i) =>
      fill(rect(left + (i * width) / 5, top + height - 90, width / 5 + 0.4, 72), lin([pale(wood, 0.3), wood])) +
      line(`M${num(left + (i * width) / 5)} ${top + height - 88}v70`, deep(wood, 0.8), 2.4, 0.55),
  );
  return (
    clip(field, cushions.join('')) +
    board.join('') +
    fill(rect(left - 1, top + height - 98, width + 2, 11), lin([pale(wood, 0.6), wood])) +
    neon(`M${left - 14} ${top + height - 76}h${width + 28}`, PINK, 3)
  );
};

/** One panel of the wardrobe's wall, around its middle. */
export function lowerWall(style: Style, theme: Theme, width: number, height: number): string {
  const { wall, wall2, metal } = theme;
  const [left, top] = [-width / 2, -height / 2];
  return (
    fill(rect(left - 1, top, width + 2, height), lin([pale(wall, 0.25), wall])) +
    [framed, framed, fanned, quilted][style](theme, width, height) +
    fill(rect(left - 1, top + height - 20, width + 2, 20), lin(['#FFFFFF', deep(wall2, 0.35)])) +
    line(`M${left - 1} ${top + height - 20}h${width + 2}`, metal, 2.5, 0.8)
  );
}

/** The rail of lights under the wardrobe's ceiling, to lie over the panel. */
export const lowerCornice = ({ trim, metal }: Theme, width: number, height: number) => {
  const [left, top] = [-width / 2, -height / 2];
  return (
    fill(rect(left - 1, top, width + 2, 26), lin(['#FFFFFF', trim, deep(trim, 0.5)])) +
    line(`M${left - 1} ${top + 26}h${width + 2}`, metal, 3) +
    [0.1, 0.3, 0.5, 0.7, 0.9].map((k) => bulb(left + width * k, top + 13, 4)).join('')
  );
};

// ---- the cinema's walls ----

/** Velvet in soft channels. */
const channels = (dark: string, width: number, height: number) =>
  Array.from({ length: 5 }, (_, i) =>
    fill(
      rect(-width / 2 + (i * width) / 5, -height / 2, width / 5 + 0.5, height - 84),
      lin([deep(dark, 0.5), pale(dark, 0.17), dark, deep(dark, 0.6)], [0, 0, 1, 0]),
    ),
  ).join('');

/** Lacquer with golden fans, one as wide as the panel's half. */
const lacquer = (dark: string, width: number, height: number) => {
  const [left, top, cell] = [-width / 2, -height / 2, width / 2];
  const field = rect(left - 1, top, width + 2, height - 84);
  const fans = Array.from({ length: 14 }, (_, row) =>
    Array.from({ length: 4 }, (_, i) => {
      const [x, y, r] = [left + (i - (row % 2) / 2) * cell, top + row * 30 + 20, cell / 2];
      const ring = (k: number) => `M${num(x - r * k)} ${y}A${num(r * k)} ${num(r * k)} 0 0 1 ${num(x + r * k)} ${y}`;
      return (
        fill(`${ring(1)}Z`, lin([pale(dark, 0.14), deep(dark, 0.45)])) +
        line(ring(1), '#E2B45A', 2, 0.55) +
        line(ring(0.78), '#4FA88E', 1.6, 0.6) +
        [-54, -27, 0, 27, 54]
          .map((turn) => at(x, y, line(`M0 -10V${num(-r * 0.66)}`, '#E2B45A', 1.5, 0.3), 1, turn))
          .join('')
      );
    }).join(''),
  );
  return fill(field, dark) + clip(field, fans.join(''));
};

/** The open sky over a drive-in, with the town at its foot. */
const openSky = (dark: string, width: number, height: number) => {
  const [left, top, foot] = [-width / 2, -height / 2, height / 2 - 84];
  const next = random(31);
  const stars = Array.from({ length: 30 }, (_, i) => {
    const x = left + ((i % 5) + 0.2 + next() * 0.6) * (width / 5);
    const y = top + 56 + (Math.floor(i / 5) + next() * 0.8) * ((height - 250) / 6);
    return i % 7
      ? fill(oval(x, y, 0.9 + next() * 1.2), '#FFF3D0', 0.45 + next() * 0.5)
      : fill(star(x, y, 3.4 + next() * 3, 4, 0.34), '#FFE9B0', 0.9);
  });
  const houses = [
    [0, 34, 62],
    [30, 30, 96],
    [58, 40, 48],
    [94, 26, 82],
    [118, 38, 58],
    [152, 38, 104],
  ];
  const town = houses.map(
    ([x, w, h], i) =>
      fill(rect(left + x, foot - h, w + 1, h), lin([['#5560C0', '#4A54B4', '#606CCB'][i % 3], '#3F4798'])) +
      Array.from({ length: Math.floor(h / 15) }, (_, k) =>
        fill(rect(left + x + 7 + ((k + i) % 2) * 11, foot - h + 9 + k * 14, 5, 6), '#FFDf9A'.toUpperCase(), 0.75),
      ).join(''),
  );
  return (
    fill(rect(left - 1, top, width + 2, height - 84), lin([deep(dark, 0.35), dark, '#6A5FB4'])) +
    stars.join('') +
    town.join('')
  );
};

/** One panel of the cinema's wall. */
export function upperWall(style: Style, { metal, wood }: Theme, width: number, height: number): string {
  const [left, top] = [-width / 2, -height / 2];
  const dark = DARK[style];
  const base = style === 3 ? mix(wood, '#5A3A5E', 0.4) : mix(dark, '#FFC9A0', 0.2);
  return (
    [channels, channels, lacquer, openSky][style](dark, width, height) +
    fill(rect(left - 1, top + height - 84, width + 2, 84), lin([base, deep(style === 3 ? base : dark, 0.3)])) +
    line(`M${left - 1} ${top + height - 84}h${width + 2}`, metal, 5) +
    line(`M${left - 1} ${top + height - 85}h${width + 2}`, '#FFF0C4', 1.6) +
    (style === 3
      ? neon(`M${left - 14} ${top + height - 56}h${width + 28}`, PINK, 3) +
        neon(`M${left - 14} ${top + height - 44}h${width + 28}`, AQUA, 2)
      : line(box(left + 14, top + height - 68, width - 28, 48, 6), metal, 2, 0.7)) +
    line(`M${left - 1} ${top + height - 5}h${width + 2}`, metal, 4, 0.8)
  );
}

/** The wall lamps of the cinema, one a panel, and what hangs along the ceiling. */
export function upperLamps(style: Style, { metal, cloth }: Theme, width: number, height: number): string {
  const [left, top] = [-width / 2, -height / 2];
  const velvet = ['#8A7A8E', '#C9586A', mix(cloth, DARK[2], 0.3), cloth][style];
  const swag = (x: number) => {
    const d = `M${x} ${top}h${width / 2}q${-width / 8} 52 ${-width / 4} 52t${-width / 4} -52Z`;
    const creases = [18, 32, 44].map((drop) =>
      line(`M${x + 4} ${top}q${width / 4 - 4} ${drop * 1.9} ${width / 2 - 8} 0`, deep(velvet, 1), 2.5, 0.4),
    );
    return (
      form(d, velvet, 5, creases.join('')) +
      line(`M${x} ${top}q${width / 8} 53 ${width / 4} 53t${width / 4} -53`, metal, 3)
    );
  };
  /** Velvet cut in steps, with a tassel at each point. */
  const steps = (x: number) => {
    const u = width / 12;
    const d = `M${x} ${top}h${u * 6}v14h${-u}v12h${-u}v14h${-u * 2}v-14h${-u}v-12h${-u}Z`;
    return (
      form(d, velvet, 5) +
      line(`M${x} ${top + 14}h${u}v12h${u}v14h${u * 2}v-14h${u}v-12h${u}`, metal, 3) +
      line(`M${x + u * 3} ${top + 40}v12`, metal, 4) +
      fill(oval(x + u * 3, top + 42, 4), '#FFE9A8')
    );
  };
  /** The awning of the snack bar. */
  const awning = () => {
    const cell = width / 6;
    return Array.from({ length: 6 }, (_, i) => {
      const x = left + i * cell;
      return form(`M${num(x)} ${top}h${num(cell)}v30${scallop(cell, 1, 11)}Z`, i % 2 ? '#FFF6E8' : velvet, 4);
    }).join('');
  };
  const cone = fill(
    'M-14 -20L-62 -150H62L14 -20Z',
    linAt(
      [
        ['#FFDF9A', 0.62],
        ['#FFDF9A', 0],
      ],
      0,
      -20,
      0,
      -150,
    ),
  );
  const shell = form(
    'M-15 0Q-13 -24 0 -30Q13 -24 15 0Q0 7 -15 0Z',
    metal,
    4,
    [-7, 0, 7].map((x) => line(`M${x * 0.3} 2L${x * 1.3} -26`, deep(metal, 0.8), 1.8, 0.6)).join(''),
  );
  const torch =
    form('M-12 -26H12L7 -4H-7Z', '#FFF6DC', 3) +
    pair((side) => form(`M${side * 13} -30h${side * 6}l${side * -7} 30h${side * -6}Z`, metal, 2)) +
    form(box(-9, -4, 18, 12, 3), metal, 3) +
    line('M0 8v14', metal, 4);
  const sign = neon(star(0, -14, 22), '#FFC766', 4) + neon(star(0, -14, 11), PINK, 2.6);
  const lamp = [shell, shell, torch, sign][style];
  const above = [swag, swag, steps][style];
  return (
    // over everybody's head, not on it
    at(0, height * -0.13, (style === 3 ? '' : cone) + glow(0, -16, 46, '#FFE3A0', 0.7) + lamp) +
    (above ? above(left) + above(0) : awning())
  );
}
