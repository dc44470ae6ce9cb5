import { component, type Node, node, type ParticleEffect, Particles } from '../../engine';
import { TONE_INK, text } from '../kit';

/** A burst that ends by itself. The first effect must be the one that lasts longest. */
const burst = (name: string, ...[longest, ...others]: ParticleEffect[]): Node =>
  node(
    name,
    {},
    component(Particles, { effect: longest, removesNode: true }),
    ...others.map((effect) => node('more', {}, component(Particles, { effect }))),
  );

const WARM = [0xffe08a, 0xfff3c4, 0xffb3c7];
const PARTY = [0xff7fa6, 0xffc84a, 0x5fdccb, 0xa37beb, 0xffffff];

/** A ring of light that opens quickly. */
const ring = (size: number, colour = 0xffffff): ParticleEffect => ({
  pictures: ['bit_ring'],
  colours: [colour],
  burst: 1,
  life: 0.45,
  size: size * 0.25,
  endSize: 5,
  fadeOut: 0.8,
  isGlowing: true,
});

const flash = (size: number, colour = 0xfff3c4): ParticleEffect => ({
  pictures: ['bit_glow'],
  colours: [colour],
  burst: 1,
  life: 0.5,
  size,
  endSize: 2.5,
  fadeIn: 0.2,
  fadeOut: 0.8,
  isGlowing: true,
});

const sparkles = (count: number, area: readonly [number, number], colours = WARM): ParticleEffect => ({
  pictures: ['bit_sparkle'],
  colours,
  burst: Math.round(count / 2),
  rate: count,
  duration: 0.5,
  life: [0.5, 1.1],
  area,
  speed: [20, 90],
  size: [0.25, 0.75],
  endSize: 0.2,
  spin: [-90, 90],
  fadeIn: 0.25,
  isGlowing: true,
});

const thrown = (pictures: string[], count: number, more: Partial<ParticleEffect> = {}): ParticleEffect => ({
  pictures,
  burst: count,
  life: [0.8, 1.5],
  area: [60, 40],
  speed: [260, 560],
  direction: [35, 145],
  gravity: 900,
  drag: 0.5,
  size: [0.4, 0.9],
  angle: [0, 360],
  spin: [-300, 300],
  fadeOut: 0.3,
  ...more,
});

const dust: ParticleEffect = {
  pictures: ['bit_puff'],
  burst: 9,
  life: [0.5, 0.9],
  area: [120, 60],
  speed: [60, 170],
  drag: 0.8,
  size: [0.7, 1.3],
  endSize: 1.7,
  spin: [-40, 40],
  fadeOut: 0.8,
};

/** The effects by the names under which they are asked for; those of the chapters have numbers. */
export const bursts: Record<string, () => Node> = {
  /** Something in the room is done. */
  part1: () => burst('part1', thrown(['bit_star'], 10), dust, ring(1.6), sparkles(18, [260, 180])),
  /** Her face or hair has changed. */
  part2: () =>
    burst(
      'part2',
      thrown(['bit_heart', 'bit_petal'], 12, { gravity: -30, speed: [80, 240], direction: [0, 360], drag: 0.7 }),
      flash(2, 0xffb9d0),
      sparkles(44, [460, 460], [0xffffff, 0xffc9dc, 0xfff3c4]),
    ),
  /** New clothes. */
  part3: () =>
    burst(
      'part3',
      thrown(['bit_strip', 'bit_curl'], 30, { colours: PARTY, life: [1, 1.9], gravity: 600 }),
      flash(2.2),
      ring(2),
      sparkles(26, [280, 260]),
    ),
  /** Old clothes are gone. */
  part4: () =>
    burst('part4', thrown(['bit_star', 'bit_heart'], 12), { ...dust, area: [180, 120], burst: 14 }, ring(1.8)),
  /** Jewellery. */
  part5: () =>
    burst('part5', sparkles(34, [130, 130], [0xffe08a, 0xffffff, 0xffc84a]), flash(1.8, 0xffe08a), ring(1, 0xffe08a)),
  /** The room comes to life. */
  part6: () =>
    burst(
      'part6',
      thrown(['bit_leaf', 'bit_petal', 'bit_star'], 16, { gravity: 420, life: [1, 1.8] }),
      flash(2.2),
      ring(1.8),
      sparkles(26, [260, 220]),
    ),
  /** A new level of the merge game, which stands in the middle. */
  levelup: () => {
    const made = burst(
      'levelup',
      thrown(['bit_strip', 'bit_curl', 'bit_dot'], 60, { colours: PARTY, life: [1.4, 2.6], speed: [420, 980] }),
      thrown(['bit_star'], 14, { life: [1, 1.8], speed: [300, 700], size: [0.6, 1.2] }),
      flash(3),
      ring(2.6, 0xffe08a),
      sparkles(40, [420, 300]),
    );
    made.add(text('level', '', { size: 150, weight: 900, outlined: TONE_INK.coral }));
    return made;
  },
};
