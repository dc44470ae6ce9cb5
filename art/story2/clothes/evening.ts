/** The third outfit: a skirt like a sunset for the evening. */
import { at, box, brush, clay, crease, curve, fill, line, mix, oval, pair, ramp, sample, soft, sym } from '../../kit';
import { onSide } from '../../person/figure';
import { arm, GRIP, type Side } from '../../person/measures';
import { points } from '../../person/points';
import { onFoot } from '../../person/shoes';
import { creases } from '../../person/tops';
import { GOLD, IVORY, inside, type Skirt, type Suit } from './parts';

export const balloonBlouse = {
  sleeve(side: Side) {
    const j = arm(side);
    const [wx, wy] = sample(j, 2, 0.96, 1)[0];
    const balloon = curve(
      onSide('46,282 66,277 90,296 108,338 124,398 132,446 128,496 110,514 92,512 74,490 65,440 60,392 52,350', side),
    );
    const folds = ['66,292 86,350 98,420 104,500', '82,300 104,366 116,430 114,502', '58,312 76,380 86,440 96,504']
      .map((path) => crease(onSide(path, side), IVORY, 6, 0.55))
      .join('');
    return (
      clay(balloon, IVORY, { depth: 12, inside: folds + soft(oval(side * 92, 380, 9, 40), '#FFFFFF', 0.9, 6) }) +
      clay(box(wx - 15, wy - 11, 30, 19, 6), IVORY, {
        depth: 3.5,
        inside: line(
          `M${wx - 12} ${wy - 7}v12M${wx - 5} ${wy - 7}v12M${wx + 3} ${wy - 7}v12M${wx + 10} ${wy - 7}v12`,
          '#E2BFB4',
          1.6,
          0.6,
        ),
      }) +
      clay(oval(wx - side * 6, wy - 1, 3.4), GOLD, { depth: 1.4 })
    );
  },
  body() {
    const shape = sym(points('0,288 18,284 34,272 54,280 64,304 59,350 52,388 44,424 50,458 0,464'));
    return clay(shape, IVORY, {
      depth: 9,
      dark: 0.45,
      inside:
        soft(oval(-26, 366, 19, 7), '#D9A9A0', 0.35, 5) +
        soft(oval(28, 366, 19, 7), '#D9A9A0', 0.45, 5) +
        creases(
          '-50,400 -32,412 -12,422/50,398 32,410 14,422/-40,290 -34,320 -36,350/40,290 36,320 38,348',
          '#EBCFC2',
          5,
          0.6,
        ) +
        line('M0 300V460', '#E2BFB4', 2, 0.7) +
        [362, 386, 410].map((y) => clay(oval(0, y, 3.6), GOLD, { depth: 1.5 })).join(''),
    });
  },
  over() {
    const loop = (side: Side) => curve(onSide('2,296 16,280 38,278 47,292 40,310 20,312 3,304', side));
    const tail = (side: Side) => curve(onSide('1,302! 12,322 20,352 16,376! 2,370 -4,372! -2,336', side));
    return (
      clay(curve(points('-26,260 0,272 26,260 29,274 0,290 -29,274')), IVORY, { depth: 3.5 }) +
      soft(curve(points('-44,302 0,312 44,302 22,372 -16,376')), '#B56A5A', 0.24, 5) +
      pair((side) =>
        clay(tail(side), IVORY, { depth: 4, inside: crease(onSide('4,306 10,338 8,366', side), '#EBCFC2', 4, 0.6) }),
      ) +
      pair((side) =>
        clay(loop(side), IVORY, { depth: 5, inside: crease(onSide('8,300 22,294 34,294', side), '#EBCFC2', 4, 0.7) }),
      ) +
      // without a jewel: every pendant hangs right here
      clay(oval(0, 301, 10, 11), IVORY, {
        depth: 3.4,
        inside: crease(points('-4,294 0,302 -3,310'), '#EBCFC2', 3, 0.7),
      })
    );
  },
} satisfies Suit;
/** `fan` is how far they spread below, as a share of the row's half width. The waist is narrow: it lies under every top. */
const PETALS = [
  { y: 648, long: 150, half: 104, fan: 0.3, count: 8, colour: '#E2557E' },
  { y: 566, long: 146, half: 94, fan: 0.3, count: 7, colour: '#F2665A' },
  { y: 492, long: 138, half: 78, fan: 0.3, count: 6, colour: '#FF8E48' },
  { y: 437, long: 115, half: 43, fan: 0.8, count: 5, colour: '#FFB838' },
];
function petal(x: number, y: number, w: number, long: number, lean: number, colour: string): string {
  const tone = ramp(colour);
  const d = curve([
    [x - w * 0.3, y],
    [x + w * 0.3, y],
    [x + w * 0.62 + lean * 0.6, y + long * 0.62],
    [x + lean, y + long],
    [x - w * 0.62 + lean * 0.6, y + long * 0.62],
  ]);
  const veins = [-0.3, 0, 0.3].map((k) =>
    brush(
      [
        [x + w * k * 0.5, y + 8],
        [x + w * k * 1.1 + lean * 0.5, y + long * 0.5],
        [x + w * k * 0.6 + lean, y + long * 0.94],
      ],
      4,
      k < 0 ? tone.light : tone.deep,
      0.4,
    ),
  );
  const light = soft(oval(x + lean * 0.7 - w * 0.18, y + long * 0.66, w * 0.14, long * 0.16), '#FFFFFF', 0.45, 4);
  return clay(d, colour, { depth: 8, inside: veins.join('') + light });
}
/** Those in the middle lie on top. */
function petalRow({ y, long, half, fan, count, colour }: (typeof PETALS)[number]): string {
  const middle = (count - 1) / 2;
  const order = Array.from({ length: count }, (_, i) => i).sort((a, b) => Math.abs(b - middle) - Math.abs(a - middle));
  return order
    .map((i) => {
      const u = (i - middle) / middle;
      const tone = i % 2 ? colour : mix(colour, '#FFFFFF', 0.1);
      const w = ((half * 2) / count) * 1.5;
      return petal(u * half * 0.82, y - Math.abs(u) * 4, w, long - Math.abs(u) * 16, u * half * fan, tone);
    })
    .join('');
}
/** Petals from marigold at the waist to rose at the hem: the sun goes down as she walks. */
export const petalSkirt: Skirt = {
  back: () => inside('0,600 62,600 72,690 68,742 0,750', '#B93E6E'),
  hem: () =>
    clay(curve(points('-44,470! 44,470! 76,540 98,630 106,720! 0,736 -106,720! -98,630 -76,540')), '#B93E6E', {
      depth: 8,
    }) + PETALS.slice(0, 2).map(petalRow).join(''),
  upper: () =>
    clay(curve(points('-36,438! 36,438! 64,500 82,560! 0,574 -82,560! -64,500')), '#E8703E', { depth: 8 }) +
    PETALS.slice(2).map(petalRow).join('') +
    clay(sym(points('0,425 38,421 40,439 0,445')), GOLD, {
      depth: 4,
      inside: brush(points('-36,427 0,432 36,427'), 2, '#FFFFFF', 0.7),
    }),
};
export const lipstickBag = () =>
  at(
    GRIP[0],
    GRIP[1],
    Array.from({ length: 13 }, (_, i) => {
      const angle = Math.PI * (i / 12);
      return clay(oval(-Math.cos(angle) * 20, 44 - Math.sin(angle) * 46, 3.5), GOLD, { depth: 1.4 });
    }).join('') +
      clay('M-17 76V46Q-16 26 10 20Q18 20 18 30V76Z', '#E23C48', {
        depth: 6,
        inside: fill('M-17 46Q-16 27 12 20Q20 26 6 34T-17 52Z', '#FF8478', 0.8),
      }) +
      clay(box(-21, 66, 42, 18, 4), '#FFE3A0', { depth: 4 }) +
      clay(box(-27, 82, 54, 46, 9), '#57477A', { depth: 7, inside: fill(box(-30, 96, 60, 5, 0), GOLD) }) +
      clay(oval(0, 113, 7), GOLD, { depth: 2.4 }) +
      fill(box(-20, 88, 5, 32, 2.5), '#FFFFFF', 0.4),
  );

export const goldSandal = (side: Side) =>
  onFoot(
    side,
    clay(curve(points('-20,40 -16,52 0,58 15,53 20,40 21,50 15,61 0,66 -16,62 -22,51')), GOLD, { depth: 2.6 }) +
      clay(curve(points('-13,-12 0,-8 13,-12 14,-5 0,0 -14,-5')), GOLD, { depth: 3 }) +
      clay(curve(points('-14,8! -8,7! 18,33! 16,41!')), GOLD, { depth: 2.4 }) +
      clay(curve(points('14,8! 8,7! -18,33! -16,41!')), GOLD, { depth: 2.4 }) +
      clay(oval(0, 24, 7.6), '#F2665A', { depth: 3 }) +
      fill(oval(-2, 21.6, 2.2), '#FFFFFF', 0.9),
  );
