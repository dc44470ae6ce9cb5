/**
 * A florist's stock from a few small functions. `petals` draws any open flower, `cup` one that stands half closed,
 * `spike` and `dome` heads of many florets. `SPECIES` names what grows in the shop; `bunch` lets it stand in a vessel.
 */
import { at, brush, deep, fill, lift, lin, line, mix, num, oval, type Point, pale, radAt, ramp, random } from '../kit';

type Tip = 'round' | 'point' | 'heart';

interface Ring {
  count: number;
  /** From the middle to the tips. */
  reach: number;
  /** A petal's width as a share of its length. */
  wide?: number;
  tip?: Tip;
  turn?: number;
}

/** All petals of one ring as a single path. */
function ring({ count, reach, wide = 0.5, tip = 'round', turn = 0 }: Ring): string {
  const half = reach * wide * 0.5;
  const outline: [number, number][] = {
    round: [
      [half * 0.9, -reach * 0.3],
      [half * 1.5, -reach],
      [0, -reach],
      [-half * 1.5, -reach],
      [-half * 0.9, -reach * 0.3],
    ],
    point: [
      [half * 1.5, -reach * 0.35],
      [half * 0.9, -reach * 0.75],
      [0, -reach],
      [-half * 0.9, -reach * 0.75],
      [-half * 1.5, -reach * 0.35],
    ],
    heart: [
      [half * 0.8, -reach * 0.3],
      [half * 2.1, -reach * 1.12],
      [0, -reach * 0.88],
      [-half * 2.1, -reach * 1.12],
      [-half * 0.8, -reach * 0.3],
    ],
  }[tip] as [number, number][];
  return Array.from({ length: count }, (_, i) => {
    const angle = ((i / count) * 360 + turn) * (Math.PI / 180);
    const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
    const [a, b, end, c, d] = outline.map(([x, y]) => `${num(x * cos - y * sin)} ${num(x * sin + y * cos)}`);
    return `M0 0C${a} ${b} ${end}C${c} ${d} 0 0Z`;
  }).join('');
}

/** One ring of petals: dark at the heart, light at the tips, each petal with a thin edge of its own. */
export function petals(look: Ring, colour: string, heart = ramp(colour).deep): string {
  const tone = ramp(colour);
  const paint = radAt(
    [
      [heart, 1, 0],
      [colour, 1, 0.42],
      [tone.light, 1, 1],
    ],
    0,
    0,
    look.reach,
    -look.reach * 0.2,
    -look.reach * 0.25,
  );
  return fill(
    ring(look),
    paint,
    1,
    `stroke="${tone.deep}" stroke-opacity=".42" stroke-width="${num(look.reach * 0.05)}"`,
  );
}

/** Several rings inside each other, the outer one first: roses, peonies and everything else that is full. */
const full = (r: number, colour: string, counts: readonly number[], wide: number, tip: Tip = 'round') =>
  counts
    .map((count, i) => {
      const share = 1 - i / (counts.length + 0.35);
      const tone = mix(colour, i % 2 ? pale(colour, 0.75) : lift(colour, -0.04, 1.2), 0.1 + i * 0.1);
      return petals({ count, reach: r * share, wide, tip, turn: i * 37 }, tone);
    })
    .join('') + fill(oval(0, 0, r * 0.1), deep(colour, 1), 0.7);

/** A flower seen from the side: petals that close to a cup. The stem ends at 0,0. */
function cup(r: number, colour: string, spread = 0.62): string {
  const tone = ramp(colour);
  const [w, h] = [r * spread, r * 1.5];
  const side = (s: number) =>
    `M0 0C${num(s * w * 1.5)} ${num(-h * 0.06)} ${num(s * w * 1.35)} ${num(-h * 0.7)} ${num(s * w * 0.95)} ${num(-h)}C${num(s * w * 0.3)} ${num(-h * 0.8)} 0 ${num(-h * 0.5)} 0 0Z`;
  const middle = `M0 0C${num(w * 0.95)} ${num(-h * 0.1)} ${num(w * 0.8)} ${num(-h * 0.7)} 0 ${num(-h * 1.02)}C${num(-w * 0.8)} ${num(-h * 0.7)} ${num(-w * 0.95)} ${num(-h * 0.1)} 0 0Z`;
  const edge = `stroke="${tone.deep}" stroke-opacity=".4" stroke-width="${num(r * 0.05)}"`;
  return (
    fill(`M${num(-w * 0.6)} ${num(-h * 0.5)}L0 ${num(-h * 0.96)}L${num(w * 0.6)} ${num(-h * 0.5)}Z`, tone.deep) +
    fill(side(1), lin([tone.base, tone.dark]), 1, edge) +
    fill(side(-1), lin([tone.light, tone.base]), 1, edge) +
    fill(middle, lin([tone.hi, tone.base, tone.dark]), 1, edge)
  );
}

/** A candle of florets, `r` wide and up to `long` high, that stands on 0,0. */
function spike(r: number, long: number, colour: string, floret: (size: number, tint: string) => string): string {
  const next = random(Math.round(r * 31 + long));
  const rows = Math.max(4, Math.round(long / (r * 0.42)));
  return Array.from({ length: rows }, (_, row) => {
    const up = row / (rows - 1);
    const width = r * (1 - up * 0.75) * (up < 0.12 ? 0.8 : 1);
    return [-0.72, 0.72, -0.25, 0.25]
      .map((side) => {
        const tint =
          side < 0
            ? mix(colour, pale(colour), 0.25 + next() * 0.25)
            : mix(colour, ramp(colour).deep, 0.1 + next() * 0.3);
        return at(
          side * width,
          -up * long - (Math.abs(side) < 0.5 ? r * 0.2 : 0),
          floret(r * (0.52 - up * 0.22), tint),
        );
      })
      .join('');
  }).join('');
}

/** A ball of florets. */
function dome(r: number, colour: string, floret: (size: number, tint: string) => string, size = 0.3): string {
  const next = random(Math.round(r * 17));
  const spots = Array.from({ length: 26 }, (_, i) => {
    const [angle, reach] = [i * 2.39996, Math.sqrt((i + 0.4) / 26) * r * 0.86];
    return [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.88] as const;
  }).reverse();
  return (
    fill(oval(0, r * 0.04, r * 0.92, r * 0.82), mix(colour, ramp(colour).deep, 0.6)) +
    spots
      .map(([x, y]) => {
        const shade = (x + y) / (r * 1.7) + next() * 0.25;
        return at(
          x,
          y,
          floret(
            r * size,
            shade > 0 ? mix(colour, ramp(colour).deep, shade * 0.75) : mix(colour, '#FFFFFF', -shade * 0.85),
          ),
          1,
          next() * 90,
        );
      })
      .join('')
  );
}

/** A rose: petals wound round each other. */
function bud(r: number, colour: string): string {
  const tone = ramp(colour);
  const wound = [0, 1, 2, 3, 4].map((i) => {
    const size = r * (0.7 - i * 0.12);
    const d = `M${num(-size)} ${num(-size * 0.15)}C${num(-size * 0.9)} ${num(size * 1.15)} ${num(size * 0.9)} ${num(size * 1.15)} ${num(size)} ${num(-size * 0.15)}C${num(size * 0.5)} ${num(size * 0.5)} ${num(-size * 0.5)} ${num(size * 0.5)} ${num(-size)} ${num(-size * 0.15)}Z`;
    return at(
      0,
      -r * 0.04,
      fill(
        d,
        i % 2 ? tone.base : tone.light,
        1,
        `stroke="${tone.deep}" stroke-opacity=".45" stroke-width="${num(r * 0.045)}"`,
      ),
      1,
      i * 137 - 20,
    );
  });
  return (
    petals({ count: 5, reach: r, wide: 1.1, turn: 20 }, colour) +
    fill(oval(0, 0, r * 0.68), tone.dark) +
    wound.join('') +
    fill(oval(0, -r * 0.04, r * 0.14), tone.deep)
  );
}

const eye = (r: number, colour: string) =>
  fill(oval(0, 0, r), ramp(colour).deep) +
  fill(oval(-r * 0.08, -r * 0.12, r * 0.8), colour) +
  fill(oval(-r * 0.28, -r * 0.34, r * 0.3, r * 0.24), ramp(colour).hi, 0.9);

const floret = (count: number) => (size: number, tint: string) =>
  fill(ring({ count, reach: size, wide: 0.95 }), tint) + fill(oval(0, 0, size * 0.2), '#FFF6C8', 0.9);

/** A moth orchid's blossom. */
const moth = (r: number, colour: string) =>
  petals({ count: 3, reach: r, wide: 0.62 }, mix(colour, '#FFFFFF', 0.3), colour) +
  petals({ count: 2, reach: r * 1.02, wide: 1.15, turn: 90 }, colour, mix(colour, '#D0427E', 0.4)) +
  at(
    0,
    r * 0.12,
    fill(ring({ count: 3, reach: r * 0.42, wide: 0.7, turn: 180 }), '#D83C7C') + eye(r * 0.13, '#FFC94A'),
  );

interface Species {
  /** A head of radius r around 0,0, or upwards from 0,0 if it `stands`. */
  head(r: number, colour: string): string;
  colours: readonly string[];
  /** It grows out of its stem's end and leans with it. */
  stands?: boolean;
  /** How a leaf looks: width as a share of its length. */
  leaf?: number;
}

export const SPECIES = {
  rose: { head: bud, colours: ['#F2557E', '#FF8FA9', '#E23F62'] },
  peony: { head: (r, c) => full(r, c, [9, 8, 7, 5], 0.72, 'heart'), colours: ['#FF9DBB', '#FFC3D4', '#F4719B'] },
  ranunculus: { head: (r, c) => full(r, c, [9, 8, 7, 6, 5], 0.75), colours: ['#FFB562', '#FF8C5A', '#FFD98A'] },
  eustoma: { head: (r, c) => full(r, c, [6, 5, 4], 0.92), colours: ['#C9B2F4', '#EFE6FF', '#A98BE4'], leaf: 0.5 },
  camellia: {
    head: (r, c) => full(r, c, [7, 6, 5], 0.9) + eye(r * 0.2, '#FFCF4D'),
    colours: ['#FFFBF2', '#FFE3E6'],
    leaf: 0.55,
  },
  daisy: {
    head: (r, c) => petals({ count: 13, reach: r, wide: 0.36 }, c, '#F3E3CC') + eye(r * 0.3, '#FFC233'),
    colours: ['#FFFDF7'],
  },
  cosmos: {
    head: (r, c) => petals({ count: 8, reach: r, wide: 0.62, tip: 'heart' }, c) + eye(r * 0.22, '#FFD04D'),
    colours: ['#F77FB0', '#FFFFFF', '#D94F92'],
    leaf: 0.16,
  },
  pansy: {
    head: (r, c) => petals({ count: 5, reach: r, wide: 1.05, turn: 36 }, c, '#4B2C74') + eye(r * 0.15, '#FFD04D'),
    colours: ['#8A63D2', '#FFC83D', '#5C7FE0'],
    leaf: 0.6,
  },
  geranium: { head: (r, c) => dome(r, c, floret(5), 0.36), colours: ['#F0486A', '#FF7E9B'], leaf: 0.75 },
  poppy: {
    head: (r, c) => petals({ count: 4, reach: r, wide: 1.3 }, c, '#5B2440') + eye(r * 0.2, '#7A9A4E'),
    colours: ['#FF6B4F', '#FF8E5E'],
    leaf: 0.22,
  },
  sunflower: {
    head: (r, c) =>
      petals({ count: 15, reach: r, wide: 0.34, tip: 'point' }, mix(c, '#F0902A', 0.35)) +
      petals({ count: 15, reach: r * 0.93, wide: 0.34, tip: 'point', turn: 12 }, c) +
      eye(r * 0.43, '#8A4B2A') +
      Array.from({ length: 16 }, (_, i) => {
        const [angle, reach] = [i * 2.4, Math.sqrt(i / 16) * r * 0.35];
        return fill(oval(Math.cos(angle) * reach, Math.sin(angle) * reach, r * 0.03), '#F0A548');
      }).join(''),
    colours: ['#FFC62E', '#FFD550'],
    leaf: 0.5,
  },
  marigold: { head: (r, c) => full(r, c, [12, 11, 9, 6], 0.5, 'heart'), colours: ['#FFA62B', '#FF8A2E', '#FFC441'] },
  lily: {
    head: (r, c) =>
      petals({ count: 6, reach: r, wide: 0.46, tip: 'point', turn: 14 }, c, '#F7B7C9') +
      [0, 70, 140, 215, 290]
        .map((turn) =>
          at(
            0,
            0,
            line(`M0 0L0 ${num(-r * 0.46)}`, '#BFD98A', r * 0.045) +
              fill(oval(0, -r * 0.48, r * 0.09, r * 0.05), '#D9782E'),
            1,
            turn,
          ),
        )
        .join(''),
    colours: ['#FFFDF8', '#FFF0F3'],
    leaf: 0.2,
  },
  tulip: { head: (r, c) => cup(r, c), colours: ['#FF6F8E', '#FFB24A', '#FFF3DC', '#E2497A'], stands: true, leaf: 0.24 },
  lavender: {
    head: (r, c) => spike(r, r * 4.4, c, (s, t) => fill(oval(0, 0, s * 0.8, s), t)),
    colours: ['#9F7BE2', '#B395EE'],
    stands: true,
    leaf: 0.12,
  },
  hyacinth: {
    head: (r, c) => spike(r, r * 2.5, c, floret(5)),
    colours: ['#6E8FF0', '#F58DB6', '#FFFFFF'],
    stands: true,
    leaf: 0.2,
  },
  delphinium: {
    head: (r, c) => spike(r, r * 4, c, floret(5)),
    colours: ['#5E86E4', '#8FA9F2'],
    stands: true,
    leaf: 0.3,
  },
  hydrangea: { head: (r, c) => dome(r, c, floret(4)), colours: ['#86A8F4', '#B3A0F0', '#F2A3CB'], leaf: 0.66 },
  gypsophila: {
    head: (r, c) => dome(r, c, (s, t) => fill(oval(0, 0, s * 0.7), mix(t, '#FFFFFF', 0.6)), 0.24),
    colours: ['#FFFFFF', '#FFF1F4'],
    leaf: 0.14,
  },
  orchid: { head: moth, colours: ['#F48FC0', '#FFE9F3'], leaf: 0.4 },
} satisfies Record<string, Species>;
export type SpeciesName = keyof typeof SPECIES;

export const flower = (name: SpeciesName, x: number, y: number, r: number, colour?: string, turn = 0) => {
  const species: Species = SPECIES[name];
  return at(x, y, species.head(r, colour ?? species.colours[0]), 1, turn);
};

/** A smooth leaf with a light middle line that grows up from 0,0. */
export const blade = (x: number, y: number, long: number, turn: number, colour: string, wide = 0.4) => {
  const w = long * wide * 0.72;
  const d = `M0 0C${num(w)} ${num(-long * 0.25)} ${num(w)} ${num(-long * 0.7)} 0 ${num(-long)}C${num(-w)} ${num(-long * 0.7)} ${num(-w)} ${num(-long * 0.25)} 0 0Z`;
  const tone = ramp(colour);
  return at(
    x,
    y,
    fill(d, lin([tone.light, tone.base, tone.dark], [0, 0, 1, 0.6])) +
      line(`M0 ${num(-long * 0.08)}V${num(-long * 0.8)}`, tone.hi, Math.max(0.8, long * 0.03), 0.55),
    1,
    turn,
  );
};

export const GREENS = ['#4FAE62', '#6CC26A', '#3F9A63', '#8ACD6A'];

export interface Bunch {
  /** Width and height over the vessel's mouth. */
  w: number;
  h: number;
  /** Radius of a head. */
  r: number;
  count?: number;
  colours?: readonly string[];
  greens?: readonly string[];
  /** How many leaves peep out between the heads. */
  leaves?: number;
  seed?: number;
}

/** Flowers that stand in a vessel whose mouth is at 0,0: high ones behind, low ones in front, all leaning outwards. */
export function bunch(
  name: SpeciesName,
  { w, h, r, count = 7, colours, greens = GREENS, leaves = 9, seed = 3 }: Bunch,
): string {
  const species: Species = SPECIES[name];
  const tints = colours ?? species.colours;
  const next = random(seed * 131 + 7);
  const long = species.stands ? r * 1.5 : r * 0.5;
  // Arcs like the layers of a bouquet: the outer one stands behind, the inner ones fill the front.
  const arcs =
    count < 4
      ? [count]
      : count < 9
        ? [Math.ceil(count * 0.6), Math.floor(count * 0.4)]
        : [0.45, 0.33, 0.22].map((share) => Math.round(count * share));
  const heads = arcs.flatMap((amount, arc) =>
    Array.from({ length: amount }, (_, i) => {
      const along = amount > 1 ? (i / (amount - 1)) * 2 - 1 : 0;
      const angle = along * (1.15 - arc * 0.12) + (next() - 0.5) * 0.12;
      const reach = 1 - arc * (arcs.length > 2 ? 0.33 : 0.42);
      return {
        x: Math.sin(angle) * (w / 2 - r * 0.9) * 1.08 * reach,
        y: -(h - long) * (0.3 + 0.7 * Math.cos(angle) * reach) + (next() - 0.5) * r * 0.4,
        tint: tints[(i * 2 + arc + seed) % tints.length],
        size: r * (0.9 + next() * 0.2),
      };
    }).sort((a, b) => a.y - b.y),
  );
  const stems = heads
    .map(({ x, y }) =>
      brush(
        [
          [x * 0.12, 2],
          [x * 0.5, y * 0.5],
          [x, y],
        ] as Point[],
        Math.max(1.6, r * 0.16),
        greens[0],
        1,
        { w0: 1, w1: 0.8, count: 6 },
      ),
    )
    .join('');
  const foliage = Array.from({ length: leaves }, (_, i) => {
    const across = leaves > 1 ? (i / (leaves - 1)) * 2 - 1 : 0;
    const long = h * (0.5 + next() * 0.28) * (1 - Math.abs(across) * 0.2);
    return blade(
      across * w * 0.1,
      2,
      long,
      across * 58 + next() * 10 - 5,
      greens[i % greens.length],
      species.leaf ?? 0.4,
    );
  }).join('');
  const lean = (x: number) => (x / w) * (species.stands ? 46 : 24);
  const [back, front] = [heads.slice(0, arcs[0]), heads.slice(arcs[0])];
  const draw = (list: typeof heads) =>
    list.map(({ x, y, tint, size }) => at(x, y, species.head(size, tint), 1, lean(x))).join('');
  const collar = Array.from({ length: Math.ceil(leaves / 2) }, (_, i, all = Math.ceil(leaves / 2)) => {
    const across = all > 1 ? (i / (all - 1)) * 2 - 1 : 0;
    return blade(
      across * w * 0.12,
      3,
      h * 0.3,
      across * 78 + next() * 12 - 6,
      greens[(i + 1) % greens.length],
      (species.leaf ?? 0.4) * 1.1,
    );
  }).join('');
  return stems + foliage + draw(back) + collar + draw(front);
}
