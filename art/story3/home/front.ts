/** The house front in sea foam: white, blue, rope. Pieces stand on 0,0. */
import {
  at,
  bloom,
  box,
  clay,
  clip,
  deep,
  fill,
  glow,
  knob,
  lin,
  line,
  num,
  oval,
  pair,
  poly,
  soft,
  star,
} from '../../kit';
import { afternoon, blade, bush } from '../../room/gardenPlants';
import { windingStairs } from '../../room/windingStairs';
import { PINK, painted, rope, SEA, shell } from './sea';
import { doorstep } from './shell';

/** Five white steps whose risers are painted tiles. */
export function steps(): string {
  const rise = [0, 1, 2, 3, 4].reverse().map((i) => {
    const w = 214 - i * 11;
    const y = -i * 35;
    const tiles = Array.from({ length: 7 }, (_, k) => {
      const { ground, sign, spark } = painted(k + i);
      const [x, size] = [-w / 2 + (k * w) / 7, w / 7];
      const middle = x + size / 2;
      return (
        fill(`M${num(x)} ${y - 23}h${num(size)}v23h${num(-size)}Z`, ground) +
        fill(oval(middle, y - 11, 8.5, 7.4), sign) +
        fill(star(middle, y - 11, 5, 4, 0.4, 0.2), spark)
      );
    }).join('');
    return (
      fill(box(-w / 2, y - 23, w, 24, 2), '#FFFDF4') +
      clip(box(-w / 2, y - 23, w, 24, 2), tiles + fill(`M${-w / 2} ${y - 24}h${w}v8h${-w}Z`, '#6B4468', 0.28)) +
      clay(
        poly([
          [-w / 2 - 4, y - 23, 4],
          [w / 2 + 4, y - 23, 4],
          [w / 2 - 3, y - 37, 3],
          [-w / 2 + 3, y - 37, 3],
        ]),
        '#FFF6EA',
        { depth: 3, line: 0.25, dark: 0.25 },
      )
    );
  });
  return afternoon(220, 12) + rise.join('');
}

/** Bougainvillea that pours over the terrace's edge; it hangs from its upper end, 106 above 0,0. */
export const greenery = () =>
  at(
    0,
    -100,
    at(5, 8, soft(oval(0, 44, 40, 46), '#8A5068', 0.3, 8)) +
      bush(92, 102, '#6FB45A', {
        hanging: true,
        leaf: 14,
        seed: 14,
        shape: (x) => 0.35 + 0.65 * Math.abs(Math.cos(x * 2.6 + 0.5)) * (1 - x * x * 0.5),
        flowers: [PINK, '#F9A0BD', '#E8588C'],
        count: 56,
        size: 7.4,
      }) +
      at(0, 10, bush(112, 28, '#7FBF5E', { leaf: 14, seed: 15, flowers: [PINK, '#F9A0BD'], count: 14, size: 7 })),
  );

/** A lamp of glass and a scallop. */
export const wallLamps = () =>
  glow(0, -48, 84, '#FFCB5A', 0.75) +
  at(0, -60, clay(box(-6, 0, 12, 30, 5), SEA.metal, { depth: 3 })) +
  at(0, -32, shell(40, '#FFF3D6', 7)) +
  glow(0, -56, 26, '#FFFFFF', 0.85) +
  clay(oval(0, -26, 13, 7), SEA.metal, { depth: 3, line: 0.4 }) +
  at(0, -20, line('M0 0V12', SEA.metal, 2.4) + clay(oval(0, 15, 4.4), SEA.spark, { depth: 2 }));

/** The front door: a blue arch under a shell, with a porthole and a seal who may go in first. */
export function door(): string {
  const arch = (w: number, top: number) =>
    `M${-w} 0V${top + w}C${-w} ${top + w * 0.3} ${-w * 0.6} ${top} 0 ${top}C${w * 0.6} ${top} ${w} ${top + w * 0.3} ${w} ${top + w}V0Z`;
  const leaf = arch(62, -292);
  const boards = [-42, -21, 0, 21, 42]
    .map((x) => line(`M${x} 0V-300`, deep(SEA.spark, 1), 3, 0.45) + line(`M${x + 2.4} 0V-300`, '#FFFFFF', 1.6, 0.35))
    .join('');
  const stones = Array.from({ length: 13 }, (_, i) => {
    const a = ((i / 12) * 180 - 90) * (Math.PI / 180);
    return at(
      Math.sin(a) * 74,
      -230 - Math.cos(a) * 74,
      clay(box(-10, -12, 20, 24, 6), i % 3 ? '#FFF6E8' : '#F6D6BC', { depth: 4, line: 0.25 }),
      1,
      (i / 12) * 180 - 90,
    );
  }).join('');
  const jamb = pair((s) =>
    [0, 1, 2, 3, 4, 5, 6]
      .map((i) =>
        clay(box(s * 74 - 12, -34 - i * 31, 24, 30, 6), (i + s) % 3 ? '#FFF6E8' : '#F6D6BC', { depth: 4, line: 0.25 }),
      )
      .join(''),
  );
  const porthole =
    clay(oval(0, -206, 34), SEA.metal, { depth: 5, line: 0.4 }) +
    fill(oval(0, -206, 25), lin(['#FFF0B4', '#F9B36B'])) +
    fill('M-20 -214L2 -230L10 -226L-16 -200Z', '#FFFFFF', 0.6) +
    [0, 60, 120, 180, 240, 300]
      .map((a) =>
        fill(
          oval(Math.cos((a * Math.PI) / 180) * 29.5, -206 + Math.sin((a * Math.PI) / 180) * 29.5, 2.3),
          deep(SEA.metal, 1),
        ),
      )
      .join('');
  const wreath = at(
    0,
    -132,
    [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
      .map((i) =>
        fill(
          blade(Math.cos(i * 0.524) * 17, Math.sin(i * 0.524) * 17, 17, i * 30 + 130),
          i % 2 ? '#6FB45A' : '#94CB6C',
        ),
      )
      .join('') +
      bloom(-11, 13, 8, SEA.partner) +
      bloom(4, 18, 8, '#FFFFFF') +
      bloom(16, 8, 7, PINK),
  );
  const mat = at(
    0,
    9,
    clay(
      poly(
        [
          [-62, -8],
          [62, -8],
          [72, 12],
          [-72, 12],
        ],
        6,
      ),
      '#E9C48E',
      { depth: 3, line: 0.4, inside: line('M-60 4H60', SEA.spark, 4, 0.8) },
    ),
  );
  return (
    at(9, 4, soft(arch(86, -316), '#8A5068', 0.32, 9)) +
    stones +
    jamb +
    fill(arch(64, -296), '#6B4468', 0.7) +
    clay(leaf, SEA.spark, { depth: 8, line: 0.4, inside: boards }) +
    porthole +
    wreath +
    knob(46, -116, 7, SEA.metal) +
    clay(box(-62, -24, 124, 16, 4), SEA.metal, { depth: 3, dark: 0.4 }) +
    at(0, -292, shell(56, '#FFE3D0', 9)) +
    doorstep('#FFF3E4') +
    mat
  );
}

/** Steps of painted wood wind round a mast; their rail is a rope. */
export function spiral(): string {
  const { bars, rail, around } = windingStairs(
    { count: 16, start: -60, turn: 30, rise: 27.8, reach: 80, flat: 0.36 },
    { riser: '#E2F1F6', edge: SEA.spark, tread: lin(['#FFE2B8', '#EDB478'], [0, 0, 1, 0.7]), runner: '#8CCBE2' },
  );
  const banister = (isNear: boolean) =>
    line(bars(50, isNear), isNear ? '#FFFFFF' : '#E5D6DA', 4.4) + rope(rail(52, isNear), 7);
  return (
    afternoon(150, 20) +
    clay(oval(0, -2, 88, 27), '#F3E3CF', { depth: 5, line: 0.3 }) +
    at(
      0,
      -10,
      around(
        clay(box(-8, -490, 16, 494, 6), SEA.spark, { depth: 4, line: 0.35 }) +
          clay(oval(0, -494, 12), SEA.metal, { depth: 4 }),
        banister,
      ),
    )
  );
}
