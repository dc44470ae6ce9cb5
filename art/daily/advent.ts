/** Eight days, eight windows: every sign-in lights one, and a day later somebody lives there. */
import {
  at,
  bloom,
  box,
  clay,
  clip,
  curve,
  fill,
  glow,
  inner,
  leaf,
  lin,
  line,
  oval,
  pair,
  poly,
  ramp,
  shadow,
  soft,
  star,
  WHITE,
} from '../kit';
import { points } from '../person/points';

export const SHUTTERS = ['#3CC7B8', '#FF8FA6', '#A98BE8'];
const FRAME = '#FFFBF2';

/** A window around 0,0. `content` is what stands behind the sill. */
export function houseWindow(state: 'lit' | 'today' | 'closed', colour: string, content = ''): string {
  const [w, h] = [112, 120];
  const hole = curve(points(`${-w / 2},${h / 2}! ${-w / 2},-34 -40,-58 0,-66 40,-58 ${w / 2},-34 ${w / 2},${h / 2}!`));
  const shutter = (s: number, open: boolean) => {
    const d = open
      ? poly(
          [
            [s * 60, -46],
            [s * 86, -56],
            [s * 86, 62],
            [s * 60, 58],
          ],
          3,
        )
      : poly(
          [
            [0, -64],
            [s * 58, -38],
            [s * 58, 60],
            [0, 60],
          ],
          4,
        );
    const slats = [-26, -10, 6, 22, 38]
      .map((y) => (open ? `M${s * 63} ${y}H${s * 83}` : `M${s * 9} ${y}H${s * 49}`))
      .join('');
    return clay(d, colour, {
      depth: 5,
      line: 0.35,
      inside: line(slats, ramp(colour).deep, 4, 0.5) + at(0, -2, line(slats, ramp(colour).hi, 2, 0.6)),
    });
  };
  const lit = state !== 'closed';
  const inside = lit
    ? fill(hole, lin(['#FFF6CE', '#FFD98A'])) +
      clip(hole, glow(0, -10, 70, WHITE, 0.95) + content + inner(hole, 2, 5, 5, '#C9822A', 0.5))
    : fill(hole, '#7A5A9C');
  return (
    (state === 'today'
      ? glow(0, 0, 170, '#FFE36B', 1) + glow(0, 0, 120, '#FFFFFF', 1)
      : lit
        ? glow(0, 0, 112, '#FFE9A0', 0.75)
        : '') +
    shadow(hole, 5, 4, 0.25) +
    line(hole, state === 'today' ? '#D98A1C' : ramp(FRAME).dark, 15) +
    line(hole, state === 'today' ? '#FFC93F' : FRAME, 11) +
    inside +
    (lit
      ? pair((s) => shutter(s, true))
      : pair((s) => shutter(s, false)) + fill(oval(-7, 6, 3.6) + oval(7, 6, 3.6), '#FFE9A8')) +
    clay(box(-68, 56, 136, 15, 6), FRAME, { depth: 4 })
  );
}

/** A flower box under a window that was lit. */
export const flowerBox = (seed: number) =>
  [-44, -22, 0, 22, 44]
    .map(
      (x, i) =>
        leaf(x - 5, 60, 22, -24, '#6CC97A') +
        leaf(x + 5, 60, 22, 24, '#5DBE8C') +
        bloom(x, 46 + ((i + seed) % 2) * 5, 10, ['#FF7A9C', '#FFFFFF', '#FFC53D'][(i + seed) % 3]),
    )
    .join('') + clay(box(-60, 58, 120, 20, 6), '#C9794A', { depth: 5 });

/** The house, 700 wide around 0,0 and 890 high from its ridge at the top. */
export function house(): string {
  const wall = box(-316, 214, 632, 690, 12);
  const tile = (row: number) => {
    const y = 40 + row * 38;
    const half = 62 + row * 56;
    const count = 5 + row * 2;
    return Array.from({ length: count }, (_, i) => {
      const x = -half + ((i + 0.5) * half * 2) / count;
      const w = half / count + 2;
      return clay(
        curve(points(`${x - w},${y - 26}! ${x + w},${y - 26}! ${x + w},${y + 12} ${x},${y + 28} ${x - w},${y + 12}`)),
        (i + row) % 3 ? '#F47C93' : '#FF95A5',
        { depth: 5 },
      );
    }).join('');
  };
  const bricks = [
    [-280, 320],
    [250, 300],
    [-270, 610],
    [262, 640],
    [-20, 450],
    [96, 700],
    [-120, 712],
    [270, 480],
    [-288, 470],
  ]
    .map(
      ([x, y]) => fill(box(x, y, 34, 13, 5), '#F0BFA0', 0.55) + fill(box(x + 18, y + 17, 30, 13, 5), '#F0BFA0', 0.45),
    )
    .join('');
  return (
    soft(box(-330, 240, 660, 690, 30), '#3E1660', 0.4, 18) +
    clay(
      poly(
        [
          [190, 20],
          [250, 20],
          [250, 180],
          [190, 180],
        ],
        6,
      ),
      '#E39A7C',
      { depth: 7, line: 0.3 },
    ) +
    clay(box(180, 8, 80, 24, 7), FRAME, { depth: 5 }) +
    clay(wall, '#FFE2C4', { depth: 16, inside: bricks }) +
    clay(
      poly(
        [
          [0, -8],
          [356, 232],
          [-356, 232],
        ],
        26,
      ),
      '#E8657F',
      { depth: 12 },
    ) +
    clip(
      poly(
        [
          [0, 4],
          [342, 228],
          [-342, 228],
        ],
        20,
      ),
      [0, 1, 2, 3, 4, 5].map(tile).reverse().join(''),
    ) +
    line('M-356 236H356', ramp(FRAME).dark, 24) +
    line('M-354 232H354', FRAME, 18) +
    [464, 684].map((y) => line(`M-316 ${y}H316`, '#F2C4A2', 12, 0.8) + line(`M-316 ${y - 3}H316`, FRAME, 6)).join('')
  );
}

/** The evening behind the house. It reaches past a screen of 750 x 1334 on all sides, for those of other shapes. */
export const evening = () =>
  fill(box(-130, -240, 1010, 1820, 0), lin(['#4A3F9C', '#5B4BA8', '#9A73CE', '#F0A0C0', '#FFD0B0', '#FFD0B0'])) +
  [
    [90, 240],
    [210, 170],
    [600, 230],
    [690, 330],
    [60, 400],
    [520, 190],
    [330, 214],
    [700, 560],
    [46, 640],
    [-60, 300],
    [800, 200],
    [830, 470],
    [150, 20],
    [420, -40],
    [640, 60],
    [270, -130],
    [560, -160],
    [60, -120],
  ]
    .map(([x, y], i) => fill(star(x, y, 6 + (i % 3) * 3, 4, 0.28, 0.1), '#FFF6C8', 0.9))
    .join('') +
  glow(676, 300, 130, '#FFF3C0', 0.7) +
  fill(oval(676, 300, 46), '#FFF6D8') +
  fill('M-130 1130Q60 1030 375 1060T880 1010V1590H-130Z', lin(['#7CC98A', '#4FA877', '#3D8F6C'])) +
  fill('M-130 1250Q200 1180 480 1240T880 1210V1590H-130Z', '#FFFFFF', 0.08);
