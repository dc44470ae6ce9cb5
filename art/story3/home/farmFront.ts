/** The citrus farm's house front. Pieces stand on 0,0. */
import { at, box, clay, curve, deep, fill, glow, knob, lin, line, mix, num, oval, pair, soft } from '../../kit';
import { points } from '../../person/points';
import { afternoon, bush, fruit, group, pot } from '../../room/gardenPlants';
import { windingStairs } from '../../room/windingStairs';
import { CREAM, IRON, LEMON, OLIVE, ORANGE, TERRA } from './farm';
import { doorstep } from './shell';
import { HOME_THEMES } from './themes';

/** Olive planks with a painted runner; a pot waits on either side of every other step. */
export function steps(): string {
  const place = (i: number) => ({ half: 103 - i * 4, y: -i * 35, run: 43 - i * 2 });
  const flight = [4, 3, 2, 1, 0].map((i) => {
    const { half, y, run } = place(i);
    const slices = [-0.62, 0, 0.62]
      .map(
        (k) => fill(oval(k * run, y - 10, 9, 8), CREAM) + fill(oval(k * run, y - 10, 6.4, 5.6), k ? LEMON : '#FFB04A'),
      )
      .join('');
    const tread = (l: number, r: number) => `M${l - 2} ${y - 22}L${l + 4} ${y - 38}H${r - 4}L${r + 2} ${y - 22}Z`;
    return (
      clay(box(-half, y - 24, half * 2, 25, 3), deep(OLIVE, 0.35), {
        depth: 4,
        line: 0.35,
        inside: line(`M${-half + 12} ${y - 14}q24 5 44 0M${half - 52} ${y - 8}q20 -4 38 0`, deep(OLIVE, 1), 2, 0.5),
      }) +
      clay(box(-run, y - 24, run * 2, 25, 0), ORANGE, { depth: 3, inside: slices }) +
      clay(tread(-half - 3, half + 3), '#E3B982', { depth: 4, line: 0.4 }) +
      clay(tread(-run, run), '#FFA75C', {
        depth: 3,
        dark: 0.3,
        inside: line(`M${-run + 4} ${y - 29}H${run - 4}`, CREAM, 3, 0.9),
      })
    );
  });
  const plants = [4, 2, 0].flatMap((i) =>
    ([-1, 1] as const).map((s) => {
      const { half, y } = place(i);
      const flowers = (i + s) % 3 ? ['#FF7A4A', '#FFB23C'] : ['#FFFFFF', '#FFE27A'];
      return at(
        s * (half - 14),
        y - 27,
        at(
          0,
          -17,
          bush(36, 30, i === 2 ? '#8FB84A' : '#7FA83E', { leaf: 10, seed: 402 + i + s, flowers, count: 9, size: 6.4 }),
        ) + pot(26, 21, TERRA),
      );
    }),
  );
  return afternoon(220, 12) + flight.join('') + plants.join('');
}

/** Hanging pots on ropes; the upper end is 106 above 0,0. */
export const greenery = () =>
  at(
    0,
    -104,
    at(6, 12, soft(oval(0, 44, 34, 34), '#8A4A46', 0.28, 8)) +
      line('M-26 40L0 -2L26 40', '#8E6242', 3) +
      clay(oval(0, -2, 5), IRON, { depth: 1.5 }) +
      at(
        0,
        34,
        bush(74, 40, '#7FB04A', {
          leaf: 13,
          seed: 431,
          flowers: ['#FF7A4A', '#FFB23C', '#FFE27A'],
          count: 22,
          size: 8,
        }),
      ) +
      clay(
        curve([
          [-31, 32, true],
          [31, 32, true],
          [24, 56],
          [0, 66],
          [-24, 56],
        ]),
        TERRA,
        { depth: 6, line: 0.35, inside: fill('M-40 38H40V44H-40Z', CREAM, 0.9) },
      ) +
      group(
        [
          -30,
          36,
          bush(26, 58, '#8FB84A', { hanging: true, leaf: 10, seed: 432, flowers: ['#FFB23C'], count: 6, size: 6 }),
        ],
        [
          30,
          36,
          bush(24, 46, '#7FA83E', { hanging: true, leaf: 10, seed: 433, flowers: ['#FF7A4A'], count: 5, size: 6 }),
        ],
      ),
  );

/** A stable lantern. */
export const wallLamps = () =>
  at(
    -10,
    0,
    clay(box(-22, -92, 7, 42, 3), IRON, { depth: 2, line: 0.35 }) +
      line('M-18 -84H10M-18 -66Q-4 -68 0 -82', IRON, 4.4) +
      glow(8, -40, 66, '#FFC24A', 0.85) +
      line('M8 -82V-70', IRON, 2.6) +
      clay('M-8 -60Q8 -80 24 -60Z', ORANGE, { depth: 3, line: 0.35 }) +
      clay('M-9 -60H25L21 -24H-5Z', '#FFE79A', { depth: 4, dark: 0.35 }) +
      glow(8, -42, 15, '#FFFFFF', 0.95) +
      line('M-9 -60L-5 -24M25 -60L21 -24M8 -60V-24M-7 -42H23', ORANGE, 3.4) +
      clay(box(-10, -26, 36, 8, 3), ORANGE, { depth: 2, line: 0.35 }),
  );

const FARM = HOME_THEMES[2];

/** Two orange leaves under a roof of tiles and a lemon bough. */
export function door(): string {
  const leaf = (s: -1 | 1) => {
    const x = s < 0 ? -64 : 1;
    const panel = (y: number, h: number) =>
      clay(box(x + 11, y, 41, h, 5), mix(FARM.spark, '#FFFFFF', 0.12), { depth: 4, line: 0.35 });
    return (
      clay(box(x, -276, 63, 268, [s < 0 ? 30 : 3, s < 0 ? 3 : 30, 3, 3]), FARM.spark, { depth: 6, line: 0.4 }) +
      panel(-96, 74) +
      panel(-170, 62) +
      clay(box(x + 11, -252, 41, 70, [s < 0 ? 18 : 5, s < 0 ? 5 : 18, 5, 5]), '#FFE09A', { depth: 4, line: 0.4 }) +
      line(`M${x + 31} -250v66M${x + 12} -216h39`, FARM.spark, 4) +
      knob(s * 11, -118, 5.5, FARM.metal)
    );
  };
  const tiles = Array.from({ length: 9 }, (_, i) =>
    clay(box(-98 + i * 22, -328, 22, 36, [5, 5, 11, 11]), i % 2 ? '#E58B58' : '#F2A06A', { depth: 5, line: 0.25 }),
  ).join('');
  return (
    at(9, 4, soft(box(-86, -310, 172, 312, 20), '#8A5068', 0.32, 9)) +
    clay(box(-84, -300, 168, 300, [34, 34, 4, 4]), '#FFF3DF', { depth: 6, line: 0.3 }) +
    pair((s) =>
      [0, 1, 2, 3, 4, 5, 6]
        .map((i) => fill(box(s * 74 - 8, -34 - i * 34, 16, 26, 3), i % 2 ? FARM.partner : FARM.spark))
        .join(''),
    ) +
    leaf(-1) +
    leaf(1) +
    soft('M-90 -292H90V-276H-90Z', '#6B3A46', 0.4, 4) +
    tiles +
    at(
      0,
      -300,
      bush(190, 34, FARM.leaf, {
        hanging: true,
        leaf: 17,
        seed: 201,
        shape: (x) => 0.4 + 0.6 * Math.abs(Math.sin(x * 4)),
      }),
    ) +
    group(
      [-62, -274, fruit(0, 0, 11, '#FFD23C')],
      [-20, -286, fruit(0, 0, 10, '#FFDB5A')],
      [30, -276, fruit(0, 0, 11.5, '#FFD23C')],
      [72, -282, fruit(0, 0, 10, '#FFDB5A')],
    ) +
    doorstep('#E9A377')
  );
}

/** Striped shade over the farm's garden door; it hangs from 0,0. */
export const awning = () => {
  const stripes = Array.from({ length: 9 }, (_, i) => {
    const [top, bottom] = [-98 + i * 21.8, -116 + i * 25.8];
    const d = `M${num(top)} -18H${num(top + 21.8)}L${num(bottom + 25.8)} 34q-12.9 17 -25.8 0Z`;
    return clay(d, i % 2 ? '#FFF6E2' : FARM.spark, { depth: 4, line: 0.25, dark: 0.4 });
  });
  return (
    soft('M-104 24H120V62H-96Z', '#8A4A46', 0.35, 8) +
    stripes.join('') +
    clay(box(-102, -26, 204, 11, 5), FARM.wood, { depth: 3, line: 0.4 })
  );
};

/** An old lemon tree with steps round its trunk; whoever climbs may pick one. */
export function spiral(): string {
  const { bars, rail, around } = windingStairs(
    { count: 17, start: -20, turn: 30, rise: 27, reach: 82, flat: 0.36 },
    { riser: '#F0A14E', edge: '#B86A34', tread: lin(['#FFE6B8', '#F0BE7C'], [0, 0, 1, 0.7]) },
  );
  const wood = (d: string, width: number) => line(d, '#8E5A34', width + 2) + line(d, '#CF9558', width);
  const banister = (isNear: boolean) => wood(bars(48, isNear), 4) + wood(rail(50, isNear), isNear ? 7 : 5.4);
  const trunk = curve(points('-30,8 -18,-30 -17,-200 -19,-464 0,-480 19,-464 16,-200 19,-30 32,8 0,12'));
  const bark = line('M-8 -8Q-12 -120 -7 -230T-9 -430M6 -20Q11 -150 4 -260T8 -420', '#8E5A34', 3, 0.5);
  const crown = (x: number, y: number, seed: number) =>
    at(
      x,
      y,
      bush(76, 54, seed % 2 ? '#86B348' : '#6F9E3E', { leaf: 15, seed, flowers: ['#FFFDF6'], count: 7, size: 6 }),
    );
  return (
    afternoon(150, 20) +
    clay(oval(0, 3, 92, 36), '#E9A377', { depth: 5, line: 0.3 }) +
    at(0, -10, around(clay(trunk, '#B98050', { depth: 8, line: 0.35, inside: bark }), banister)) +
    crown(-48, -456, 471) +
    crown(-2, -468, 472) +
    [
      [-78, -474],
      [-46, -488],
      [-18, -468],
      [16, -484],
      [-58, -450],
    ]
      .map(([x, y], i) => fruit(x, y, 10, i % 2 ? '#FFDB5A' : LEMON))
      .join('')
  );
}
