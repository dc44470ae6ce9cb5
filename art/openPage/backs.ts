/** The seven places of the intro, around their middle, as large as the tallest phone shows. People stand on `STAND`. */
import {
  at,
  bloom,
  box,
  chip,
  clay,
  curve,
  fill,
  glow,
  heart,
  lin,
  line,
  oval,
  pair,
  random,
  soft,
  star,
  THEMES,
  TONES,
  WHITE,
} from '../kit';
import { wornBed } from '../room/bed';
import { curtains } from '../room/curtains';
import { eyeAt } from '../room/form';
import { boxes, crate, dirt, rubbishBag, wornTable } from '../room/rubbish';
import { showStage } from '../room/stage';
import { window, windowHole } from '../room/windows';

export const WIDTH = 750;
export const HEIGHT = 1668;
/** Where people stand, below the middle. */
export const STAND = 400;
const [TOP, LEFT] = [-HEIGHT / 2, -WIDTH / 2];
const area = (from: number, to: number) => box(LEFT, from, WIDTH, to - from, 0);
const eye = eyeAt(0, 0);
/** The line where walls meet the floor. */
const FLOOR = 220;

/** The show's studio. */
export const studio = () => showStage(WIDTH + 60, HEIGHT);

/** The old room: nothing in it has seen a friendly hand for years. */
export function oldRoom(): string {
  const [worn] = THEMES;
  const boards = Array.from({ length: 9 }, (_, i) => `M${(i - 4) * 100} ${FLOOR}L${(i - 4) * 210} 840`).join('');
  return (
    fill(area(TOP, FLOOR), lin(['#B8A89A', worn.wall])) +
    fill(Array.from({ length: 10 }, (_, i) => `M${LEFT + i * 80} ${TOP}h38V${FLOOR}h-38Z`).join(''), '#FFFFFF', 0.09) +
    fill(area(FLOOR, -TOP), lin(['#8F7863', '#B3977C'])) +
    line(boards, '#6B5443', 4, 0.45) +
    fill(area(FLOOR - 26, FLOOR), lin(['#CFC0A6', '#9F8C78'])) +
    at(-170, -190, windowHole(worn), 0.95) +
    at(195, 265, wornBed(worn, eye), 0.72) +
    at(-260, 330, boxes(0, worn, eye), 0.9) +
    at(285, 600, rubbishBag(0, 0, 1.1, '#8E97A5')) +
    at(-290, 640, wornTable(0, worn, eye), 0.85) +
    crate(255, 720, 0.9) +
    at(40, 700, dirt(1)) +
    soft(area(TOP - 60, TOP + 240), '#4A3550', 0.5, 60)
  );
}

/** The same room with its walls, floor and window made new, ready for furniture. */
export function newRoom(): string {
  const [, fresh] = THEMES;
  const boards = Array.from({ length: 9 }, (_, i) => `M${(i - 4) * 100} ${FLOOR}L${(i - 4) * 210} 840`).join('');
  const panels = Array.from({ length: 6 }, (_, i) => box(LEFT + 10 + i * 126, FLOOR - 122, 104, 88, 12)).join('');
  return (
    fill(area(TOP, FLOOR), lin(['#A6DDD1', '#D2F1E8'])) +
    fill(Array.from({ length: 10 }, (_, i) => `M${LEFT + i * 80} ${TOP}h38V${FLOOR}h-38Z`).join(''), WHITE, 0.25) +
    fill(area(FLOOR - 150, FLOOR), lin(['#FFFBF6', '#F6EADD'])) +
    line(panels, '#E3CFBC', 4) +
    at(2, 3, line(panels, WHITE, 3)) +
    fill(area(FLOOR, -TOP), lin(['#E9B684', '#F5D0A3'])) +
    line(boards, '#C58A5E', 4, 0.35) +
    at(0, -250, window(1, fresh), 1.3) +
    at(0, -520, curtains(3, THEMES[3]), 1.02) +
    soft('M-160 -300L170 -300L60 760L-360 760Z', '#FFF6CF', 0.4, 22)
  );
}

/** The hall on the evening of the vote: the stage's light over a sea of heads. */
export function hall(): string {
  const next = random(21);
  const lights = Array.from({ length: 60 }, () => {
    const [x, y, r] = [LEFT + next() * WIDTH, TOP + next() * 900, 5 + next() * 15];
    return fill(oval(x, y, r), next() > 0.5 ? '#FFE9A8' : '#FFB8DA', 0.15 + next() * 0.35);
  });
  return (
    fill(area(TOP, -TOP), lin(['#4B2F80', '#8E55B5', '#F08DB5', '#C2589A'])) +
    lights.join('') +
    pair((side) =>
      soft(`M${side * 330} -840L${side * 180} -840L${side * -90} 330L${side * -290} 330Z`, '#FFF3D0', 0.22, 18),
    ) +
    glow(0, -60, 380, '#FFF3D0', 0.75, 520) +
    clay(oval(0, 330, 330, 62), TONES.gold, { depth: 9 }) +
    fill(oval(0, 318, 300, 46), lin(['#FFF9E6', '#FFE3A8']))
  );
}

const HEADS = ['#5A3A44', '#A94F31', '#DB8340', '#7A2F5C', '#653A2C', '#4A3C58', '#C98A58'];
/** A row of people seen from behind, with the hearts that they hold up. */
export function crowd(row: number): string {
  const next = random(row * 31 + 5);
  return Array.from({ length: 6 }, (_, i) => {
    const x = -330 + i * 132 + (row % 2) * 62 - 30;
    const hair = HEADS[(i * 3 + row * 2) % HEADS.length];
    const tone = (['coral', 'mint', 'gold', 'lavender', 'sky'] as const)[(i + row) % 5];
    const up = -128 - next() * 34;
    const sign =
      line(`M36 10V${up + 30}`, '#F9C9A2', 19) +
      at(
        36,
        up,
        line(heart(0, 0, 40), WHITE, 12) + clay(heart(0, 0, 40), i % 3 ? TONES.coral : TONES.gold, { depth: 6 }),
        1,
        -12 + next() * 24,
      );
    const back =
      clay('M-66 330V150Q-66 54 0 54Q66 54 66 150V330Z', TONES[tone], { depth: 9 }) +
      clay(oval(0, 10, 45, 50), hair, { depth: 8 });
    return at(x, 0, (i + row) % 4 === 3 ? back : sign + back);
  }).join('');
}

/** A bright morning over gardens. */
export function garden(): string {
  const cloud = (x: number, y: number, scale: number) =>
    at(
      x,
      y,
      fill(oval(-44, 6, 36, 26) + oval(0, -10, 46, 38) + oval(48, 4, 38, 28) + box(-76, 4, 160, 28, 14), WHITE, 0.92),
      scale,
    );
  const next = random(3);
  const flowers = Array.from({ length: 34 }, () => {
    const [y, side] = [330 + next() * 470, next() > 0.5 ? 1 : -1];
    const x = side * (100 + (y - 250) * 0.33 + next() * 250);
    return bloom(x, y, 9 + next() * 9, ['#FFB3C4', '#FFFFFF', '#CDB7FB', '#FF8FA6'][Math.floor(next() * 4)]);
  });
  const tree = (x: number, y: number, scale: number) =>
    at(
      x,
      y,
      chip(box(-9, -40, 18, 70, 6), '#A9794F') +
        clay(oval(0, -96, 62, 72), '#62C08C', { depth: 10 }) +
        clay(oval(-20, -122, 26, 22), '#8AD9A6', { depth: 5 }),
      scale,
    );
  return (
    fill(area(TOP, -TOP), lin(['#6CC8F5', '#BFEBFA', '#FFF3D6'])) +
    glow(210, -560, 300, '#FFF6C8', 0.95) +
    fill(oval(210, -560, 62), '#FFF3B0') +
    cloud(-200, -600, 1.2) +
    cloud(110, -420, 0.85) +
    cloud(-270, -330, 0.7) +
    clay(
      curve([
        [-480, 170],
        [-220, 60],
        [40, 150],
        [260, 50],
        [480, 170],
        [480, 900, true],
        [-480, 900, true],
      ]),
      '#A5E3B8',
      { depth: 10 },
    ) +
    pair((side) => tree(side * 330, 220, 1.35) + tree(side * 250, 260, 0.9)) +
    clay(
      curve([
        [-480, 290],
        [-180, 240],
        [180, 240],
        [480, 290],
        [480, 900, true],
        [-480, 900, true],
      ]),
      '#7DD0A0',
      { depth: 12 },
    ) +
    clay('M-60 250H60L260 850H-260Z', '#FBE3C6', { depth: 8 }) +
    flowers.join('')
  );
}

/** Two teams, one stage: coral against violet. */
export function duel(): string {
  const next = random(12);
  const stars = Array.from({ length: 30 }, () =>
    fill(star(LEFT + next() * WIDTH, TOP + next() * HEIGHT, 6 + next() * 13), WHITE, 0.14 + next() * 0.25),
  );
  return (
    fill(area(TOP, -TOP), lin(['#FF9FB6', '#FF7597', '#E14B78'])) +
    fill(`M150 ${TOP}H375V${-TOP}H-150Z`, lin(['#8F6FD0', '#6A4AAE', '#4A2F86'])) +
    stars.join('') +
    soft(`M150 ${TOP}L-150 ${-TOP}`, WHITE, 1, 1) +
    line(`M150 ${TOP}L-150 ${-TOP}`, '#FFE9A8', 16) +
    line(`M150 ${TOP}L-150 ${-TOP}`, WHITE, 7) +
    glow(-190, 60, 260, '#FFE3D6', 0.7, 460) +
    glow(190, 60, 260, '#C9B2F7', 0.6, 460) +
    fill(
      area(STAND + 10, -TOP),
      lin([
        ['#4A1F56', 0],
        ['#4A1F56', 0.75],
      ]),
    )
  );
}
