/** What carries and surrounds flowers in this shop: vessels, bushes, garlands, trailing leaves, iron and shade. */

import { body, rod, slab } from '../items/parts';
import { at, box, curve, deep, fill, glow, lin, line, mix, num, oval, type Point, ramp, random, sample } from '../kit';
import { type Bunch, blade, bunch, flower, GREENS, type SpeciesName } from './flowers';
import type { Style } from './form';

/** The shade under a thing that stands on 0,0; a gradient, as hundreds of blurs would take minutes to draw. */
export const ground = (w: number, opacity = 0.34) =>
  glow(w * 0.05, 1, w * 0.66, '#4A2334', opacity, Math.min(13, 4 + w * 0.055));

/** White iron, as thin as a line and still round. */
export const iron = (d: string, width = 4, colour = '#FFFDF4') => rod(d, colour, width);

// ---- vessels: the foot on 0,0, the mouth at -h ----

interface Vessel {
  colour?: string;
  band?: string;
}
const flare = (w: number, h: number, foot: number) =>
  `M${num(-w / 2)} ${num(-h)}H${num(w / 2)}L${num(w * foot)} ${num(-h * 0.08)}Q${num(w * foot)} 0 ${num(w * foot - 4)} 0H${num(-w * foot + 4)}Q${num(-w * foot)} 0 ${num(-w * foot)} ${num(-h * 0.08)}Z`;

export const vessel = {
  /** An enamel bucket. */
  bucket: (w: number, h: number, { colour = '#FFFDF6', band = '#57B36A' }: Vessel = {}) =>
    body(flare(w, h, 0.37), colour, {
      inside: fill(box(-w, -h * 0.42, w * 2, h * 0.13, 0), band) + fill(box(-w, -h * 0.24, w * 2, h * 0.04, 0), band),
    }) +
    slab(0, -h * 0.9, w * 1.1, Math.max(4, h * 0.13), band, 3) +
    fill(box(-w * 0.3, -h * 0.78, w * 0.09, h * 0.5, 3), '#FFFFFF', 0.7),
  /** A flower pot of baked earth with a wide rim. */
  clayPot: (w: number, h: number, { colour = '#E08A62' }: Vessel = {}) =>
    body(flare(w * 0.92, h, 0.33), colour) +
    slab(0, -h * 0.74, w * 1.06, h * 0.28, mix(colour, '#FFFFFF', 0.1), 4) +
    fill(box(-w * 0.34, -h * 0.62, w * 0.1, h * 0.42, 3), '#FFFFFF', 0.28),
  /** A tall vase with a narrow neck. */
  vase(w: number, h: number, { colour = '#8FD0A0', band }: Vessel = {}) {
    const d = `M${num(-w * 0.3)} ${num(-h)}C${num(-w * 0.2)} ${num(-h * 0.78)} ${num(-w * 0.52)} ${num(-h * 0.66)} ${num(-w * 0.5)} ${num(-h * 0.4)}C${num(-w * 0.48)} ${num(-h * 0.12)} ${num(-w * 0.3)} 0 ${num(-w * 0.24)} 0H${num(w * 0.24)}C${num(w * 0.3)} 0 ${num(w * 0.48)} ${num(-h * 0.12)} ${num(w * 0.5)} ${num(-h * 0.4)}C${num(w * 0.52)} ${num(-h * 0.66)} ${num(w * 0.2)} ${num(-h * 0.78)} ${num(w * 0.3)} ${num(-h)}Z`;
    return (
      body(d, colour, { inside: band ? fill(box(-w, -h * 0.5, w * 2, h * 0.16, 0), band, 0.9) : '' }) +
      fill(oval(-w * 0.24, -h * 0.45, w * 0.07, h * 0.15), '#FFFFFF', 0.75)
    );
  },
  /** A woven basket. */
  basket(w: number, h: number, { colour = '#EDBE82' }: Vessel = {}) {
    const rows = Array.from(
      { length: Math.max(3, Math.round(h / 7)) },
      (_, i, all = Math.max(3, Math.round(h / 7))) => {
        const y = -h + ((i + 0.5) * h) / all;
        return `M${num(-w / 2)} ${num(y)}q${num(w / 12)} ${i % 2 ? 4 : -4} ${num(w / 6)} 0t${num(w / 6)} 0t${num(w / 6)} 0t${num(w / 6)} 0t${num(w / 6)} 0t${num(w / 6)} 0`;
      },
    ).join('');
    return (
      body(flare(w, h, 0.42), colour, { inside: line(rows, deep(colour, 0.85), 2.2, 0.75) }) +
      slab(0, -h * 0.88, w * 1.06, Math.max(5, h * 0.16), mix(colour, '#FFFFFF', 0.2), 4)
    );
  },
  /** A long box for many plants. */
  trough: (w: number, h: number, { colour = '#FFFDF6', band = '#57B36A' }: Vessel = {}) =>
    body(box(-w / 2, -h, w, h, 5), colour, {
      inside: Array.from({ length: Math.round(w / 24) }, (_, i) =>
        fill(box(-w / 2 + 5 + i * 24, -h + 9, 16, h - 14, 4), band, 0.22),
      ).join(''),
    }) + slab(0, -h + 7, w + 8, 8, band, 3),
};
type VesselName = keyof typeof vessel;

interface Potted extends Bunch {
  in: VesselName;
  /** Width and height of the vessel. */
  pot: readonly [w: number, h: number];
  look?: Vessel;
}
/** Flowers in their vessel, standing on 0,0. The other styles have pots of their own: porcelain, and jam. */
export function potted(name: SpeciesName, { in: kind, pot: [w, h], look, ...flowers }: Potted, style: Style = 1) {
  const seed = (flowers.seed ?? 3) + style - 1;
  const pot = [vessel[kind], vessel[kind], kind === 'vase' ? porcelainVase : porcelain, kind === 'vase' ? jug : jamPot][
    style
  ];
  return ground(w) + at(0, -h + 4, bunch(name, { ...flowers, seed })) + pot(w, h, look);
}

const BLUE = '#3F74B8';
const BERRY = '#D9506B';
const twig = (w: number, h: number) =>
  line(
    `M${num(-w * 0.4)} ${num(-h * 0.2)}Q${num(-w * 0.05)} ${num(-h * 0.3)} ${num(w * 0.34)} ${num(-h * 0.62)}`,
    BLUE,
    Math.max(1.2, w * 0.04),
  ) +
  [
    [-0.2, -0.36],
    [0.08, -0.28],
    [0.2, -0.6],
  ]
    .map(([x, y]) => flower('cosmos', w * x, h * y, Math.min(w, h) * 0.16, mix(BLUE, '#FFFFFF', 0.25)))
    .join('');
const porcelain = (w: number, h: number) =>
  body(
    `M${num(-w * 0.42)} ${num(-h)}H${num(w * 0.42)}Q${num(w * 0.62)} ${num(-h * 0.5)} ${num(w * 0.34)} 0H${num(-w * 0.34)}Q${num(-w * 0.62)} ${num(-h * 0.5)} ${num(-w * 0.42)} ${num(-h)}Z`,
    '#FFFDF8',
    {
      inside: twig(w, h) + fill(box(-w, -h * 0.09, w * 2, h * 0.1, 0), BLUE),
    },
  ) + slab(0, -h * 0.9, w * 0.96, Math.max(4, h * 0.12), BLUE, 3);
const porcelainVase = (w: number, h: number) =>
  vessel.vase(w, h, { colour: '#FFFDF8' }) +
  at(0, -h * 0.12, twig(w * 0.84, h * 0.62)) +
  slab(0, -h * 0.94, w * 0.66, h * 0.08, BLUE, 2);
const spots = (w: number, h: number) =>
  [
    [-0.3, -0.62],
    [0.06, -0.44],
    [0.32, -0.66],
    [-0.24, -0.2],
    [0.26, -0.18],
  ]
    .map(([x, y]) => fill(oval(w * x, h * y, Math.min(w, h) * 0.09), '#FFF6EA'))
    .join('');
const jamPot = (w: number, h: number) =>
  body(box(-w * 0.46, -h, w * 0.92, h, Math.min(w, h) * 0.28), BERRY, { inside: spots(w, h) }) +
  body(
    `M${num(-w * 0.52)} ${num(-h)}H${num(w * 0.52)}L${num(w * 0.56)} ${num(-h * 0.76)}${`q${num(-w * 0.08)} ${num(h * 0.09)} ${num(-w * 0.16)} 0`.repeat(7)}Z`,
    '#FFF3E2',
  );
const jug = (w: number, h: number) =>
  line(
    `M${num(w * 0.36)} ${num(-h * 0.7)}q${num(w * 0.42)} ${num(h * 0.1)} ${num(w * 0.06)} ${num(h * 0.42)}`,
    ramp(BERRY).deep,
    w * 0.11,
  ) +
  vessel.vase(w, h, { colour: BERRY }) +
  at(0, -h * 0.06, spots(w * 0.9, h * 0.8));

// ---- leaves ----

/** A clipped bush of any number of balls; light falls on its upper left. */
export function bush(
  balls: readonly (readonly [x: number, y: number, rx: number, ry?: number])[],
  colour = '#5DB765',
  seed = 5,
): string {
  const tone = ramp(colour);
  const next = random(seed * 77 + 3);
  return balls
    .map(([x, y, rx, ry = rx]) => {
      const tints = ['', '', ''];
      const count = Math.round((rx * ry) / 11) + 16;
      for (let i = 0; i < count; i++) {
        const [angle, reach] = [i * 2.39996, Math.sqrt((i + 0.5) / count) * 0.97];
        const [px, py] = [Math.cos(angle) * reach * rx, Math.sin(angle) * reach * ry];
        const light = -(px / rx + py / ry) * 0.5 + next() * 0.5 - 0.2;
        const [size, turn] = [3.4 + next() * 2.2, next() * 6.3];
        const [dx, dy] = [Math.cos(turn) * size, Math.sin(turn) * size];
        tints[light > 0.25 ? 0 : light > -0.2 ? 1 : 2] +=
          `M${num(x + px - dx)} ${num(y + py - dy)}q${num(dx - dy * 0.7)} ${num(dy + dx * 0.7)} ${num(dx * 2)} ${num(dy * 2)}q${num(-dx + dy * 0.7)} ${num(-dy - dx * 0.7)} ${num(-dx * 2)} ${num(-dy * 2)}Z`;
      }
      return (
        fill(oval(x, y, rx, ry), lin([tone.light, tone.base, tone.deep], [0.1, 0, 0.8, 1])) +
        fill(tints[2], tone.deep, 0.5) +
        fill(tints[1], tone.base) +
        fill(tints[0], tone.light, 0.95)
      );
    })
    .join('');
}

interface Garland {
  /** Length of a leaf. */
  leaf?: number;
  count?: number;
  flowers?: readonly SpeciesName[];
  /** Radius of a flower; one stands at every `each`th leaf. */
  r?: number;
  each?: number;
  colours?: readonly string[];
  greens?: readonly string[];
}
/** Leaves and flowers along a line. */
export function garland(
  path: readonly Point[],
  { leaf = 17, count = 24, flowers = [], r = 9, each = 3, colours, greens = GREENS }: Garland = {},
): string {
  const next = random(count * 13 + leaf);
  const spots = sample(path, count);
  const leaves = spots.map(([x, y], i) => {
    const [ax, ay] = spots[Math.max(0, i - 1)];
    const [bx, by] = spots[Math.min(count - 1, i + 1)];
    const way = (Math.atan2(by - ay, bx - ax) * 180) / Math.PI + 90;
    return [-46, 48]
      .map((turn) =>
        blade(
          x,
          y,
          leaf * (0.8 + next() * 0.45),
          way + turn + next() * 30 - 15,
          greens[(i + (turn > 0 ? 1 : 0)) % greens.length],
          0.62,
        ),
      )
      .join('');
  });
  const heads = flowers.length
    ? spots
        .filter((_, i) => i % each === 1)
        .map(([x, y], i) =>
          flower(
            flowers[i % flowers.length],
            x + next() * 6 - 3,
            y + next() * 6 - 3,
            r * (0.85 + next() * 0.35),
            colours?.[i % colours.length],
            next() * 60,
          ),
        )
    : [];
  return (
    line(`M${spots.map(([x, y]) => `${num(x)} ${num(y)}`).join('L')}`, '#6E9A4E', 2.4) +
    leaves.join('') +
    heads.join('')
  );
}

/** Tendrils with round leaves that hang down from 0,0. */
export const trailing = (w: number, long: number, count = 7, greens: readonly string[] = GREENS) => {
  const next = random(count * 41 + Math.round(long));
  return Array.from({ length: count }, (_, i) => {
    const x = ((i + 0.5) / count - 0.5) * w;
    const reach = long * (0.45 + next() * 0.55);
    const path: Point[] = [
      [x * 0.5, 0],
      [x * 1.05, reach * 0.25],
      [x * 0.95 + next() * 8 - 4, reach],
    ];
    const spots = sample(path, Math.max(4, Math.round(reach / 10)), 0.12, 1);
    return (
      line(`M${spots.map(([px, py]) => `${num(px)} ${num(py)}`).join('L')}`, '#5E9A4E', 1.6) +
      spots
        .map(([px, py], k) =>
          blade(px, py, 12 + next() * 4, (k % 2 ? 120 : 240) + next() * 30 - 15, greens[(i + k) % greens.length], 0.85),
        )
        .join('')
    );
  }).join('');
};

/** A turned vessel on 0,0: its outline as shares of half the width and of the height, from the foot to the mouth. */
export function turned(
  w: number,
  h: number,
  profile: readonly (readonly [x: number, y: number])[],
  colour: string,
  inside = '',
): string {
  const side = (s: number) =>
    profile.map(([x, y], i): Point => [s * x * (w / 2), -y * h, i === 0 || i === profile.length - 1]);
  return body(curve([...side(1), ...side(-1).reverse()]), colour, { inside });
}

/** Flowers over the mouth of any vessel that is `high`, with the shade on the floor. */
export const arranged = (name: SpeciesName, flowers: Bunch, high: number, pot: string, shade = flowers.w * 0.7) =>
  ground(shade, 0.3) + at(0, -high + 4, bunch(name, flowers)) + pot;
