/** The florist's hair in the layers that the game shows. What is dyed is drawn almost white, because the game multiplies it
 *  by a colour; silver and gloss lie on a layer of their own, which keeps its colour and so suits every dye. */
import {
  at,
  blur,
  brush,
  clay,
  clip,
  curve,
  define,
  fill,
  flip,
  glow,
  lerp,
  mix,
  oval,
  type Point,
  pair,
  ramp,
  sample,
  soft,
  type Tone,
} from '../kit';
import { headShape } from '../person/face';
import { onSide } from '../person/figure';
import type { Hairstyle } from '../person/hair';
import type { Side } from '../person/measures';
import { points } from '../person/points';
import { CURLS, CURLY, ringlet, ringlets, gloss as shine } from '../person/ringlets';
import { combed, fall, flow, flyaway, type Guides, type Lock, lock, locks, mass, stray } from '../person/strands';
import { blade } from '../room/flowers';
import { who } from './face';

/** Hair that waits for its dye: light enough for pastels, with room for a shine. */
const UNDYED = '#D6CBCA';
const SILVER = '#EFE8EE';
const cast = (outline: string) => clip(headShape(who), at(3, 9, soft(outline, '#A84A36', 0.32, 4.5)));

export interface Styled {
  back(colour?: string): string;
  /** Over the shoulders, behind the head: two parts that swing by themselves. */
  first(colour?: string): string;
  second(colour?: string): string;
  front(colour?: string): string;
  /** Over the front, never dyed: the silver streak, the light on the hair and its shadow on the forehead. */
  undyed(): string;
}

interface Sheen {
  count?: number;
  side?: number;
  colour?: string;
}
/** Bright single strands between two guides, along a share of them: what makes hair look cared for. */
const sheen = ([a, b]: Guides, from: number, to: number, { count = 9, side = 1, colour = '#FFFFFF' }: Sheen = {}) =>
  Array.from({ length: count }, (_, i) => {
    const strand = flip(lerp(points(a), points(b), (i + 0.5) / count) as Point[], side);
    const [t0, t1] = [from + ((i * 5) % 4) * 0.02, to - ((i * 3) % 4) * 0.025];
    return brush(strand, i % 3 ? 1.8 : 3, colour, i % 3 ? 0.32 : 0.42, { t0, t1, w0: 0.1, peak: 0.5, count: 12 });
  }).join('');
/** The light on hair of a colour; undyed hair shines white. */
const shining = (colour: string) => mix(colour, '#FFF4E6', 0.72);

/** The shadow that dyed hair throws; it spares the hair itself, so that it can lie over it. `loose` is drawn in black. */
const castBelow = (hair: string, loose = '') => {
  const mask = define(
    `<mask id="@" maskUnits="userSpaceOnUse" x="-200" y="-100" width="400" height="500">${fill('M-200 -100H200V400H-200Z', '#FFFFFF')}${fill(hair, '#000000')}${loose}</mask>`,
  );
  return `<g mask="url(#${mask})">${cast(hair)}</g>`;
};

/** The same in the three layers of people who act. */
export const worn = ({ back, first, second, front, undyed }: Styled, colour: string): Hairstyle => ({
  back: () => back(colour),
  middle: () => first(colour) + second(colour),
  front: () => front(colour) + undyed(),
});

/** Light that lies across the crown. */
const gloss = (path: string, width = 7) =>
  blur(brush(points(path), width, '#FFFFFF', 0.4, { w0: 0.05, peak: 0.5 }), 2.2);

/** A few fine strands between two guides. */
const streak = (a: string, b: string) =>
  [0.1, 0.3, 0.48, 0.7, 0.92]
    .map((share, i) =>
      brush(
        lerp(points(a), points(b), share) as Point[],
        [2, 3.2, 2.2, 3, 1.6][i],
        SILVER,
        [0.6, 0.85, 0.7, 0.8, 0.5][i],
        { t0: (i % 3) * 0.06, t1: 1 - (i % 2) * 0.14, w0: 0.2, peak: 0.45, count: 18 },
      ),
    )
    .join('');

const OVER_SHOULDER: Guides = ['76,120 84,170 66,214 88,256 78,300', '96,110 114,164 104,212 128,254 100,320'];
/** Locks that fall over one shoulder. */
const wave = (side: Side, colour: string) =>
  locks(
    colour,
    [
      ['90,110 112,170 104,216 130,258 118,304', 36],
      ['76,130 88,176 66,220 82,262 60,304', 32],
      ['84,100 102,166 84,216 108,262 86,326', 48],
    ],
    { side, count: 8, shine: [0.3, 0.52], gloss: 0.9, depth: 7, seed: side + 4 },
  ) +
  sheen(OVER_SHOULDER, 0.3, 0.5, { side, colour: shining(colour) }) +
  sheen(OVER_SHOULDER, 0.66, 0.82, { count: 6, side, colour: shining(colour) });

const SWEEP = curve(
  points(
    '-88,186! -104,196 -112,160 -108,106 -96,62 -70,26 -34,4 8,0 50,12 84,42 104,92 110,150 104,200 90,188! 88,142 74,108 42,84 2,70 -34,50! -54,70 -72,100 -84,140',
  ),
);

/** Waves to the shoulders, swept from a side parting. */
export const shoulderWaves: Styled = {
  back: (colour = UNDYED) =>
    fall(ramp(colour).dark, 122, 322, { wave: 9 }) + soft(oval(0, 250, 60, 46), ramp(colour).ink, 0.5, 10),
  first: (colour = UNDYED) => wave(-1, colour),
  second: (colour = UNDYED) => wave(1, colour),
  front(colour = UNDYED) {
    return (
      stray(colour) +
      mass(
        SWEEP,
        colour,
        flow(['-34,50 4,70 44,86 76,110 92,180', '-26,4 40,2 90,46 110,110 106,190'], colour, {
          count: 12,
          shine: [0.28, 0.54],
          gloss: 1,
          seed: 4,
        }) +
          flow(['-34,50 -54,70 -72,100 -84,140 -90,184', '-26,4 -74,22 -102,70 -112,120 -106,186'], colour, {
            count: 8,
            shine: [0.3, 0.54],
            gloss: 0.95,
          }),
      ) +
      lock(['-32,50 20,64 66,92 84,134 82,176', '-28,34 34,40 86,84 98,134 82,176'], colour, {
        count: 6,
        shine: [0.26, 0.5],
        gloss: 1,
        depth: 6,
        seed: 9,
      }) +
      lock(['-34,50 -62,80 -78,118 -86,170', '-40,38 -78,66 -94,116 -86,170'], colour, {
        count: 4,
        shine: [0.3, 0.55],
        gloss: 0.9,
        depth: 5,
        seed: 6,
      })
    );
  },
  undyed: () =>
    castBelow(SWEEP) +
    sheen(['-34,50 4,70 44,86 76,110 92,180', '-26,4 40,2 90,46 110,110 106,190'], 0.32, 0.52) +
    sheen(['-36,50 -54,70 -72,100 -84,140 -90,184', '-30,6 -74,22 -102,70 -112,120 -106,186'], 0.34, 0.56, {
      count: 7,
    }) +
    gloss('96,70 104,104 106,140', 5) +
    streak('-31,47 24,55 73,88 89,134 84,172', '-30,41 30,47 79,84 94,134 84,172'),
};

const COMBED = curve(
  points(
    '-90,158! -103,140 -107,106 -98,64 -74,28 -38,6 2,0 42,6 78,28 100,66 108,108 103,144 91,160! 86,128 70,96 38,70 -4,56! -38,66 -68,92 -85,126',
  ),
);

/** Two strands twisted round each other along a line, from `width` to `tip` wide. */
const twist = (
  spine: readonly Point[],
  colour: string,
  { width, tip, side = 1 }: { width: number; tip: number; side?: number },
) =>
  spine
    .slice(0, -1)
    .map(([x, y], i) => {
      const [nx, ny] = spine[i + 1];
      const size = (width + ((tip - width) * i) / spine.length) / 20;
      const turn = (Math.atan2(ny - y, nx - x) * 180) / Math.PI - side * 34;
      const hair = [-5, -1.5, 2, 5]
        .map((bend, k) =>
          brush(
            [
              [-12, bend * 0.4],
              [0, bend],
              [12, bend * 0.4],
            ],
            k === 1 ? 2.6 : 1.5,
            k === 1 ? '#FFFFFF' : ramp(colour).deep,
            k === 1 ? 0.8 : 0.55,
          ),
        )
        .join('');
      const tone = mix(colour, i % 2 ? '#FFFFFF' : ramp(colour).dark, 0.24);
      const part = clay('M-15 2C-12 -9 6 -11 15 -2C12 9 -6 11 -15 2Z', tone, { depth: 4, dark: 0.85, inside: hair });
      return at((x + nx) / 2, (y + ny) / 2, part, size, turn);
    })
    .join('');
/** From the outside of her knot to its middle. */
const COIL = Array.from({ length: 24 }, (_, i): Point => {
  const [angle, r] = [-2.2 + 0.62 * i - i * i * 0.002, 27 - i * 1.04];
  return [94 + Math.cos(angle) * r, 224 + Math.sin(angle) * r * 0.94];
});
/** Along her forehead, from the parting to the ears. */
const HAIRLINE = sample(points('3,53 36,60 66,82 84,110 91,142'), 13);

/** Combed back to a low knot behind one ear, with a twist on each side. */
export const lowKnot: Styled = {
  back: (colour = UNDYED) =>
    mass(
      curve(points('0,60 80,70 96,130 92,186 76,216 40,226 0,228 -40,226 -76,216 -92,186 -96,130 -80,70')),
      ramp(colour).deep,
      '',
    ),
  first: (colour = UNDYED) =>
    clay(oval(94, 223, 31, 29), ramp(colour).deep, { depth: 6 }) + twist(COIL, colour, { width: 24, tip: 14 }),
  second: (colour = UNDYED) =>
    lock(['72,196 84,226 74,254 88,282', '86,194 100,226 92,258 88,282'], colour, {
      side: -1,
      count: 3,
      shine: [0.3, 0.55],
      gloss: 0.8,
      depth: 4,
      seed: 3,
    }),
  front(colour = UNDYED) {
    const look = { count: 5, shine: [0.32, 0.56], gloss: 1, dark: 0.62, light: 0.5 } satisfies Lock;
    const sides =
      combed(['-2,56 -42,62 -74,92 -90,128 -94,164', '1,-1 -56,2 -98,44 -111,102 -103,154'], colour, look) +
      combed(['-2,56 42,62 74,92 90,128 94,164', '1,-1 56,2 98,44 111,102 103,154'], colour, { ...look, seed: 6 });
    const wisp = (side: Side) =>
      lock(['84,124 92,152 88,182 96,210', '89,122 101,152 98,184 96,210'], colour, {
        side,
        count: 2,
        gloss: 0.7,
        depth: 3,
        seed: 3,
      });
    return (
      pair(wisp) +
      stray(colour) +
      mass(COMBED, colour, sides) +
      pair((side) => twist(flip(HAIRLINE, side), colour, { width: 23, tip: 14, side }))
    );
  },
  undyed: () =>
    castBelow(COMBED) +
    pair(
      (side) =>
        sheen(['2,40 44,48 78,78 94,126', '2,4 52,8 94,48 108,110'], 0.36, 0.6, { side }) +
        blur(brush(onSide('90,84 74,52 44,28', side), 10, '#FFFFFF', 0.42, { w0: 0.05, peak: 0.5 }), 2.6),
    ) +
    streak('2,40 44,46 78,72 96,124', '2,30 50,36 88,66 102,122') +
    streak('-60,62 -80,88 -92,126', '-66,56 -88,84 -99,124'),
};

/** A slim one has kept its silver. */
const SILVERED = CURLS.slice(-1).map((curl) => ({ ...curl, width: curl.width * 0.55 }));
/** Curls need deeper hollows than smooth hair, or a dye fills them up. */
const springy = (colour: string): Tone => {
  const tone = ramp(colour);
  return { ...tone, deep: mix(tone.deep, tone.ink, 0.8), ink: mix(tone.ink, '#2A1420', 0.4) };
};
/** What curls on one side of her neck. */
const nape = (side: Side, colour: string) =>
  ringlets(
    [
      ringlet('88,130 112,168 112,212', 27, side),
      ringlet('66,140 84,190 74,238', 27, side),
      ringlet('78,130 100,180 94,230', 27, side, -side as Side),
    ],
    springy(ramp(colour).dark),
    0.7,
  );
/** What a mask hides is black. */
const BLACK: Tone = {
  ...ramp('#000000'),
  base: '#000000',
  light: '#000000',
  hi: '#000000',
  deep: '#000000',
  ink: '#000000',
};
/** They bounce when she laughs. */
export const shortCurls: Styled = {
  back: (colour = UNDYED) =>
    mass(
      curve(points('0,30 78,44 108,100 108,160 90,206 56,224 0,220 -56,224 -90,206 -108,160 -108,100 -78,44')),
      ramp(colour).deep,
      '',
    ),
  first: (colour = UNDYED) => nape(-1, colour),
  second: (colour = UNDYED) => nape(1, colour),
  front: (colour = UNDYED) => mass(CURLY, ramp(colour).deep, '') + ringlets(CURLS, springy(colour)),
  undyed: () =>
    castBelow(CURLY, ringlets(CURLS, BLACK)) +
    `<g opacity=".4">${shine(CURLS, '#FFFFFF', 0)}</g>` +
    ringlets(SILVERED, ramp(mix(SILVER, '#8E8399', 0.4))),
};

/** Before: thin and greying, tied with garden twine. The tonic lets it grow in three bursts, `grown` 0 to 3. */
export const thinHair = {
  back: (colour = '#8E766B') =>
    lock(['30,190 76,236 92,300 84,352', '70,180 108,232 116,300 84,352'], ramp(colour).dark, {
      side: -1,
      count: 6,
      shine: [0.3, 0.5],
      gloss: 0.25,
      depth: 7,
      seed: 4,
    }),
  tail: (colour = '#8E766B') =>
    lock(['60,214 74,252 80,292 72,330', '84,208 98,252 98,296 72,330'], colour, {
      side: -1,
      count: 5,
      shine: [0.3, 0.5],
      gloss: 0.3,
      depth: 5,
      seed: 6,
    }) +
    clay(curve(onSide('66,236 94,230 96,240 70,247', -1)), '#C9A66E', { depth: 2.4 }) +
    brush(onSide('72,244 60,262 66,276', -1), 2.6, '#C9A66E', 1, { w0: 1 }),
  front(grown: 0 | 1 | 2 | 3) {
    const colour = mix('#8E766B', '#7E5F52', grown / 3);
    const shape = curve(
      points(
        '-89,164! -98,138 -101,104 -94,64 -72,32 -38,13 0,9 38,13 72,32 94,64 101,104 98,138 89,164! 86,124 74,88 44,58 4,44! -38,56 -72,86 -86,122',
      ),
    );
    const half = (side: number) =>
      flow(
        ['4,44 44,58 74,88 88,126 90,160', '2,9 44,12 88,48 102,104 98,154'],
        colour,
        { count: 8, shine: [0.35, 0.55], gloss: 0.25 + grown * 0.2, seed: side + 4 },
        side,
      );
    const grey = [
      '-60,30 -82,62 -92,110',
      '-34,22 -66,54 -84,104',
      '40,20 72,52 88,104',
      '66,36 86,74 94,120',
      '14,16 54,40 80,86',
    ]
      .map((path) => brush(points(path), 3, '#DCD5D6', 0.75 - grown * 0.15, { w0: 0.2 }))
      .join('');
    const scalp = blur(brush(points('4,46 4,32 2,12'), 9 - grown * 3, '#E8BC9A', 0.9, { w0: 0.8, peak: 0.1 }), 0.8);
    return (
      flyaway(
        '-60,20 -80,4 -94,2/-90,60 -112,48 -122,50/54,18 72,0 88,-4/92,66 112,56 122,60/10,10 18,-10 32,-18/100,120 116,122 122,134',
        colour,
      ) +
      (grown ? cast(shape) : '') +
      mass(shape, colour, half(-1) + half(1) + grey) +
      (grown < 3 ? scalp : '') +
      lock(['72,86 90,120 84,160 94,196', '78,88 98,122 92,162 94,196'], colour, {
        count: 2,
        gloss: 0.2,
        depth: 3,
        seed: 5,
      }) +
      (grown ? sprouts(colour, grown) : '')
    );
  },
};

/** New hair over the forehead: first like cress, then a soft fringe. */
function sprouts(colour: string, grown: number): string {
  const order = [0, 8, 1, 7, 2, 6, 3, 5, 4];
  return order
    .map((i) => {
      const x = -56 + i * 14;
      const top = 34 + Math.abs(x) ** 1.7 * 0.026;
      const long = [0, 16, 36, 66][grown] - Math.abs(x) * 0.1 * grown + ((i * 5) % 4) * 2;
      const lean = (x + 4) * 0.1 * grown;
      const half = 7.5 + grown * 2.4;
      const tip = `${x + lean},${top + 12 + long}`;
      const guide = (dx: number) =>
        `${x * 0.9 + dx * 0.5},${top} ${x + lean * 0.3 + dx},${top + 8 + long * 0.45} ${x + lean * 0.8 + dx * 0.8},${top + 10 + long * 0.8} ${tip}`;
      return lock([guide(-half), guide(half)], colour, {
        count: 4,
        shine: [0.35, 0.62],
        gloss: 0.3 + grown * 0.16,
        depth: 3,
        dark: 0.5 - grown * 0.1,
        light: 0.3,
        seed: i + 2,
      });
    })
    .join('');
}

// ---- on the way ----

const SOAKED = '#5E4A44';

/** Washed: flat, dark and shining. */
export const wetHair = {
  back: (colour = SOAKED) => fall(ramp(colour).dark, 108, 346, { shine: [0.42, 0.58], gloss: 0.9 }),
  front(colour = SOAKED) {
    const shape = curve(
      points(
        '-86,204! -100,210 -106,150 -104,104 -94,62 -72,30 -36,9 0,5 36,9 72,30 94,62 104,104 106,150 100,210 86,204! 90,140 74,96 44,66 8,50! -30,62 -68,92 -88,138',
      ),
    );
    const half = (side: number) =>
      flow(
        ['8,50 44,64 74,94 90,138 90,200', '4,5 46,8 90,48 106,108 102,204'],
        colour,
        { count: 9, shine: [0.26, 0.5], gloss: 1, seed: side + 5 },
        side,
      );
    const stuck = (
      [
        ['4,40 -14,62 -18,84 -30,116', '16,44 6,66 0,88 -30,116'],
        ['20,46 32,64 34,84 46,108', '34,52 46,70 46,88 46,108'],
        ['-24,50 -48,72 -58,92 -74,122', '-10,46 -30,74 -44,96 -74,122'],
      ] as const
    )
      .map((guides, i) => lock(guides, colour, { count: 4, shine: [0.3, 0.6], gloss: 1, depth: 4, seed: i + 2 }))
      .join('');
    return cast(shape) + mass(shape, colour, half(-1) + half(1)) + stuck;
  },
  /** Drops that run down; a layer over the hair. */
  drops: () =>
    soft(curve(points('-78,50 -46,24 -6,16 -6,22 -44,32 -72,58')), '#FFFFFF', 0.6, 1.5) +
    points('-74,74 -50,34 -14,28 26,22 58,44 84,80 98,128 -98,122 -62,98 50,72 14,42 94,168 -96,176 -16,112 40,104')
      .map(([x, y], i) => {
        const r = 2.5 + (i % 4) * 0.8;
        return (
          fill(
            `M${x} ${y - r * 2.2}C${x + r * 0.7} ${y - r * 0.8} ${x + r} ${y - r * 0.2} ${x + r} ${y + r * 0.4}A${r} ${r} 0 0 1 ${x - r} ${y + r * 0.4}C${x - r} ${y - r * 0.2} ${x - r * 0.7} ${y - r * 0.8} ${x} ${y - r * 2.2}Z`,
            '#BFEAFF',
            0.9,
          ) + fill(oval(x - r * 0.3, y, r * 0.34), '#FFFFFF', 0.95)
        );
      })
      .join(''),
};

const NEW = '#8A5F4A';

/** Extensions: long, thick and shining, and still without any style. */
export const longHair = {
  back: (colour = NEW) => fall(ramp(colour).dark, 122, 488),
  front(colour = NEW) {
    const shape = curve(
      points(
        '-84,196! -100,206 -110,160 -108,108 -98,62 -74,26 -38,4 0,-1 38,4 74,26 98,62 108,108 110,160 100,206 84,196! 88,136 72,96 42,70 10,52! -26,66 -66,94 -87,136',
      ),
    );
    const half = (side: number) =>
      flow(
        ['10,52 44,68 74,98 90,140 90,194', '4,-1 50,4 94,48 110,110 104,200'],
        colour,
        { count: 11, shine: [0.26, 0.5], gloss: 1, seed: side + 5 },
        side,
      );
    return (
      cast(shape) +
      mass(shape, colour, half(-1) + half(1)) +
      blur(brush(points('10,52 11,36 8,18 4,2'), 4, ramp(colour).deep, 0.8, { w0: 0.7 }), 0.9)
    );
  },
  /** Long locks on her chest. */
  locks: (colour = NEW) =>
    pair((side) =>
      locks(
        colour,
        [
          ['92,100 106,186 98,262 88,330 80,392', 32],
          ['84,104 92,184 70,256 56,330 44,396', 30],
          ['90,92 100,180 86,260 74,334 62,446', 44],
        ],
        { side, count: 7, shine: [0.34, 0.54], gloss: 0.95, seed: side + 6 },
      ),
    ),
};

/** The withered sprig behind her ear. */
export const deadSprig = () =>
  at(
    -80,
    66,
    brush(points('10,16 -8,-10 -34,-30'), 3.4, '#8A6A45', 1, { w0: 1, w1: 0.4 }) +
      [
        [-10, -12, 200],
        [-20, -20, 20],
        [-32, -28, 250],
        [-2, 0, 150],
      ]
        .map(([x, y, turn]) =>
          at(x, y, clay('M0 0C8 -6 8 -18 0 -25C-8 -18 -8 -6 0 0Z', '#A3935A', { depth: 2.4 }), 0.9, turn),
        )
        .join('') +
      [
        [-26, -32],
        [-8, -4],
      ]
        .map(([x, y]) => clay(oval(x, y, 5, 6), '#A97B6A', { depth: 2 }))
        .join(''),
  );

/** The cap's lower edge, from ear to ear: a sheet mask ends under it. */
export const CAP_EDGE = '97,112 62,98 0,92 -62,98 -97,112';
/** A bathing cap of petals: from the drier to the haircut she looks like a peony about to open. */
export function petalCap(colour = '#FF9DBB'): string {
  const dome = curve(points(`-108,84 -100,34 -62,-8 0,-24 62,-8 100,34 108,84 ${CAP_EDGE}`));
  const petal = (x: number, y: number, w: number, h: number, turn: number, tint: string) =>
    at(
      x,
      y,
      clay(
        `M${-w * 0.5} ${-h * 0.35}C${-w * 0.95} ${h * 0.2} ${-w * 0.7} ${h * 0.78} 0 ${h * 0.8}C${w * 0.7} ${h * 0.78} ${w * 0.95} ${h * 0.2} ${w * 0.5} ${-h * 0.35}Z`,
        tint,
        {
          depth: 5,
          inside:
            glow(-w * 0.2, h * 0.5, w * 0.7, '#FFFFFF', 0.5) +
            brush(
              [
                [0, -h * 0.2],
                [1, h * 0.2],
                [0, h * 0.56],
              ],
              2.2,
              ramp(tint).deep,
              0.32,
            ),
        },
      ),
      1,
      turn,
    );
  const rows = [
    [4, 50, 6, 46],
    [5, 76, 34, 46],
    [6, 92, 66, 44],
  ].map(([count, reach, y, h], row) =>
    // the middle lies on top, so that both halves overlap alike
    Array.from({ length: count }, (_, i) => {
      const along = (i / (count - 1)) * 2 - 1;
      return [Math.abs(along), i, along] as const;
    })
      .sort(([a], [b]) => b - a)
      .map(([, i, along]) =>
        petal(
          along * reach,
          y + along * along * (18 - row * 3) - 10,
          (reach * 2.1) / count + 9,
          h,
          -along * 34,
          mix(colour, (i + row) % 2 ? '#FFFFFF' : '#F4719B', 0.14 + row * 0.08),
        ),
      )
      .join(''),
  );
  const top = [-58, -20, 20, 58]
    .map((turn) => at(0, -14, blade(0, 4, 34, turn * 1.35, turn % 40 ? '#8FD694' : '#6FC77E', 0.6)))
    .join('');
  const cap =
    clay(dome, mix(colour, '#F4719B', 0.3), { depth: 10 }) +
    rows.reverse().join('') +
    top +
    at(0, -22, clay(oval(0, 0, 12, 13), '#FF7FA6', { depth: 4 }) + brush(points('-4,-8 3,-2 -2,6'), 2, '#D9487A', 0.6));
  // flat enough to bloom below the screen's upper bar
  return `${cast(dome)}<g transform="translate(0 15) scale(1 .86)">${cap}</g>`;
}
export const underCap = (colour = NEW) =>
  pair((side) =>
    lock(['74,92 82,122 82,148 80,176', '99,92 99,122 94,150 80,176'], colour, {
      side,
      count: 3,
      gloss: 0.8,
      depth: 3,
      seed: 5,
    }),
  );
