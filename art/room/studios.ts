/** Where people are made over: the wardrobe behind the whole figure, and the mirror and table of the close-up. */
import {
  at,
  bloom,
  box,
  chip,
  clay,
  DENSITY,
  fade,
  fill,
  folds,
  glow,
  lin,
  line,
  oval,
  type Picture,
  pair,
  poly,
  scallop,
  soft,
  stand,
  star,
  TONES,
  WHITE,
} from '../kit';

/** Larger than any screen. */
const WIDTH = 1010;
const HEIGHT = 1810;
const [LEFT, TOP] = [-WIDTH / 2, -HEIGHT / 2];
const area = (from: number, to: number) => box(LEFT, from, WIDTH, to - from, 0);

const stripes = (from: number, to: number, opacity: number) =>
  fill(Array.from({ length: 13 }, (_, i) => `M${LEFT + i * 80} ${from}h40V${to}h-40Z`).join(''), WHITE, opacity);

/** Things far behind the person are pale, so that she stands out. */
const far = (markup: string) => fade(0.72, markup);

// ---- the wardrobe ----

const FLOOR = 300;

/** A garment on its hanger, from the rail down. */
function garment(x: number, colour: string, length: number, flare: number): string {
  const cloth = poly([
    [-22, 44, 14],
    [22, 44, 14],
    [34, 96, 14],
    [34 + flare, length, 10],
    [-34 - flare, length, 10],
    [-34, 96, 14],
  ]);
  return at(
    x,
    -250,
    line('M0 4Q12 -8 0 -14M0 4V18L-26 46M0 18L26 46', '#C98F5E', 5) +
      clay(cloth, colour, { depth: 7, inside: folds(cloth, colour, -60, 17) }),
  );
}

const rack = () =>
  line('M-150 -250H170', '#F2B84B', 12) +
  line('M-150 -254H170', '#FFE3A0', 4) +
  garment(-108, '#8FDCCB', 330, 8) +
  garment(-38, '#FF9DB2', 390, 26) +
  garment(30, '#FFF4E4', 300, 4) +
  garment(98, '#B49BEF', 400, 30);

const shelf = (y: number, things: string) =>
  at(0, y, things + chip(box(-130, 0, 300, 20, 8), '#E9B684') + soft(box(-120, 22, 280, 12, 6), '#A0604E', 0.25, 6));

function wardrobe(): string {
  const arch = 'M-232 300V-330A232 232 0 0 1 232 -330V300Z';
  const boards = Array.from({ length: 11 }, (_, i) => `M${(i - 5) * 95} ${FLOOR}L${(i - 5) * 230} ${-TOP}`).join('');
  const valance = `M${LEFT} ${TOP - 20}H${-LEFT}V${TOP + 300}${scallop(WIDTH, 7, 46)}Z`;
  return (
    fill(area(TOP, FLOOR), lin(['#FFC7D2', '#FFE3E4', '#FFEFE6'])) +
    stripes(TOP, FLOOR, 0.24) +
    clay(arch, '#FFD98A', { depth: 10 }) +
    at(0, 8, fill(arch, lin(['#FFF3F0', '#FFFDF8', '#FFEDE6']), 1), 0.93) +
    fill('M-120 -500L-20 -548L-190 180L-212 180V-250Z', WHITE, 0.55) +
    glow(0, -150, 300, '#FFFFFF', 0.7, 430) +
    fill(area(FLOOR - 24, FLOOR), lin(['#FFFDF9', '#F3D5C4'])) +
    fill(area(FLOOR, -TOP), lin(['#F6C9A4', '#FBDDBF'])) +
    line(boards, '#D79B76', 4, 0.35) +
    soft(oval(0, 432, 330, 80), '#9A5A5E', 0.3, 14) +
    clay(oval(0, 417, 330, 82), '#FFB3C6', { depth: 8 }) +
    line(oval(0, 414, 292, 66), WHITE, 6, 0.85, 'stroke-dasharray="2 16"') +
    clay(valance, TONES.coral, { depth: 9, inside: folds(valance, '#FF7597', LEFT, 29) })
  );
}

const shelves = () =>
  shelf(-300, stand('womans-hat', -60, 2, 96) + stand('handbag', 56, 2, 92)) +
  shelf(-120, stand('high-heeled-shoe', -62, 2, 84) + stand('shopping-bags', 52, 2, 98)) +
  shelf(60, stand('clutch-bag', -56, 2, 84) + stand('ballet-shoes', 56, 2, 88)) +
  shelf(240, stand('bouquet', -60, 2, 100) + stand('womans-boot', 52, 2, 96));

// ---- the mirror and the table before it ----

const BULBS = 16;

function mirror(): string {
  const [y, r] = [-110, 420];
  const bulbs = Array.from({ length: BULBS }, (_, i) => {
    const turn = ((i + 0.5) / BULBS) * 2 * Math.PI;
    const [bx, by] = [Math.cos(turn) * (r - 26), y + Math.sin(turn) * (r - 26)];
    return glow(bx, by, 62, '#FFF1B8', 0.85) + fill(oval(bx, by, 17), '#FFFDF0');
  });
  const stars = [
    [-440, -560],
    [430, -620],
    [-420, 420],
    [440, 380],
    [-300, -700],
    [330, -760],
  ].map(([x, sy], i) => fill(star(x, sy, 12 + (i % 3) * 5), WHITE, 0.6));
  return (
    fill(area(TOP, -TOP), lin(['#C9B2F7', '#E2D2FB', '#FFE0EA'])) +
    stripes(TOP, -TOP, 0.16) +
    stars.join('') +
    soft(oval(0, y + 16, r + 8), '#6A4A9E', 0.3, 16) +
    clay(oval(0, y, r), '#FFC9D8', { depth: 12 }) +
    fill(oval(0, y, r - 54), lin(['#F4ECFF', '#FFFFFF', '#FFEFF3'])) +
    fill('M-250 -320L-120 -420L-330 120L-354 20Z', WHITE, 0.7) +
    bulbs.join('')
  );
}

/** The table's edge is at 0; it reaches down below the screen. */
function table(): string {
  const top = box(LEFT - 30, 0, WIDTH + 60, 520, 30);
  const cloth = `M-240 -2H240L290 470H-290Z`;
  return (
    soft(box(LEFT, -14, WIDTH, 40, 0), '#5B3A7E', 0.28, 14) +
    clay(top, '#FFF1E6', { depth: 10 }) +
    fill(cloth, lin(['#FFD3DF', '#FFC0D0'])) +
    line('M-222 14H222', WHITE, 5, 0.8, 'stroke-dasharray="2 14"') +
    // beyond the edges of phones, which would cut them
    pair((side) => bloom(side * 400, 96, 16, '#FFFFFF'))
  );
}

/** What stands on it, around the same origin. */
function tableThings(): string {
  const cup = (x: number, colour: string, things: string) =>
    at(
      x,
      106,
      things + clay('M-46 -92H46L38 8Q0 22 -38 8Z', colour, { depth: 8 }) + line('M-43 -66H43', WHITE, 6, 0.6),
    );
  return (
    // so near to the middle that tall phones show them too
    cup(
      -236,
      '#B49BEF',
      at(-18, -130, line('M0 0V60', '#F2A93B', 12) + clay(oval(0, -16, 17, 30), '#FF9DB2')) +
        at(20, -112, line('M0 0V50', '#33B5A5', 12) + clay(oval(0, -14, 14, 26), '#7A4534')),
    ) + stand('lotion-bottle', 240, 114, 150)
  );
}

const WALL_THINGS = DENSITY.furniture;
const around = (width: number, height: number): Picture['view'] => [-width / 2, -height / 2, width, height];

/** The places in which all chapters care for faces and choose clothes. */
export const studioPictures: Picture[] = [
  { name: 'studio_wardrobe', view: around(1000, 1800), draw: wardrobe, density: DENSITY.backdrop, alone: true },
  // Fine things at its walls, for which the ground's few pixels would not do.
  { name: 'studio_rack', view: [-580, -260, 360, 460], draw: () => far(at(-400, 20, rack())), density: WALL_THINGS },
  { name: 'studio_shelves', view: [250, -420, 330, 710], draw: () => far(at(392, 0, shelves())), density: WALL_THINGS },
  { name: 'studio_mirror', view: around(1000, 1800), draw: mirror, density: DENSITY.backdrop, alone: true },
  { name: 'studio_table', view: [-530, -120, 1060, 600], draw: table, density: DENSITY.building },
  { name: 'studio_things', view: [-310, -90, 620, 230], draw: tableThings, density: DENSITY.building },
];
