import {
  arch,
  at,
  bloom,
  blur,
  box,
  chip,
  clip,
  curve,
  deep,
  dust,
  fill,
  glow,
  grain,
  knob,
  leaf,
  lin,
  line,
  mix,
  onWall,
  oval,
  pale,
  poly,
  stand,
  type Theme,
  web,
} from '../kit';
import { form, pick, type Style } from './form';

const FLOWERS: [string[], string[], string[], string[]] = [
  ['#B9AE96', '#C9BFA8', '#A9A58C'],
  ['#FFFFFF', '#FFE27A', '#FF9DB8'],
  ['#FFFFFF', '#FF9DB8', '#C9B0F2'],
  ['#FFFFFF', '#FFD35E', '#F07F63'],
];
const meadow = (style: Style) =>
  Array.from({ length: 22 }, (_, i) => {
    const [x, y] = [-116 + ((i * 53) % 236), 108 + ((i * 29) % 28)];
    return fill(oval(x, y, 2.6), FLOWERS[style][i % 3], 0.95);
  }).join('');
/** Somebody is already out there. */
const kite = (style: Style) =>
  line('M-8 92C-30 30 6 4 -26 -38', '#FFFFFF', 1.6, 0.9) +
  fill('M-26 -66L-8 -48L-26 -24L-42 -52Z', pick(style, '', '#FF8FA6', '#B79CED', '#2FAFA2')) +
  fill('M-26 -66L-26 -24L-42 -52Z', '#FFFFFF', 0.4) +
  line('M-26 -24q8 8 0 14t4 16', pick(style, '', '#FFC53D', '#FF7A9C', '#F07F63'), 3);

/** The garden outside. Every window looks at another time of the year. */
function view(style: Style, pane: string): string {
  const sky = pick(
    style,
    ['#B9B6AE', '#D3CCBC'],
    ['#7FD6F4', '#E4FAF4'],
    ['#FFBCD0', '#FFF3E2'],
    ['#FFB45E', '#FFF0C4'],
  );
  const hill = pick(style, '#A3A58C', '#8FDDA4', '#A9DDB0', '#B8C873');
  const crowns = pick(style, '#8E9878', '#55C48C', '#FF9FBC', '#F08F4E');
  const cloud = (x: number, y: number, scale: number) =>
    at(
      x,
      y,
      fill('M-40 10a16 16 0 0 1 8 -26a26 26 0 0 1 46 -6a18 18 0 0 1 20 32Z', style ? '#FFFFFF' : '#D9D6CA', 0.9),
      scale,
    );
  const tree = (x: number, y: number, r: number) =>
    line(`M${x} ${y}v${r}`, '#A9765A', r / 5) +
    [
      [-0.45, 0.05, 0.6],
      [0.45, 0.05, 0.6],
      [0, -0.5, 0.72],
      [0, 0.1, 0.6],
    ]
      .map(([dx, dy, k], i) => fill(oval(x + dx * r, y + dy * r - r * 0.3, r * k), i < 2 ? deep(crowns, 0.22) : crowns))
      .join('') +
    fill(oval(x - r * 0.2, y - r * 0.95, r * 0.34, r * 0.24), pale(crowns), 0.8);
  return clip(
    pane,
    fill(box(-160, -170, 320, 340, 0), lin(sky)) +
      (style === 3 ? glow(44, -30, 110, '#FFF6C8', 1) + fill(oval(44, -30, 30), '#FFF3B8') : '') +
      cloud(-64, -84, 0.9) +
      cloud(70, -60, 0.65) +
      fill(
        curve([
          [-180, 90],
          [-80, 42],
          [20, 76],
          [110, 36],
          [190, 84],
          [190, 200],
          [-180, 200],
        ]),
        pale(hill, 0.3),
      ) +
      fill(
        curve([
          [-180, 104],
          [-50, 116],
          [50, 88],
          [180, 110],
          [180, 210],
          [-180, 210],
        ]),
        lin([hill, deep(hill, 0.45)]),
      ) +
      // the lake, and the way that leads to it
      fill(oval(26, 92, 74, 11), pick(style, '#B9B6AE', '#C9F3F4', '#E6F2FF', '#FFE9B0')) +
      line('M-8 89h34M30 95h38M-26 96h22', style ? '#FFFFFF' : '#D9D6CA', 2.6, 0.85) +
      fill(
        'M-22 180C-2 140 30 128 14 102H30C52 128 44 142 62 180Z',
        pick(style, '#B5AB93', '#FFF0C8', '#FFF0E4', '#FFE9BE'),
      ) +
      tree(-100, 78, 24) +
      tree(108, 76, 24) +
      tree(-84, 98, 36) +
      tree(-46, 116, 24) +
      tree(92, 100, 40) +
      meadow(style) +
      (style ? kite(style) : '') +
      fill(
        'M-130 -180L-30 -180L-120 100Z',
        lin([
          ['#FFFFFF', 0.5],
          ['#FFFFFF', 0.05],
        ]),
      ) +
      fill(
        'M20 -180H62L-50 180H-96Z',
        lin([
          ['#FFFFFF', 0.34],
          ['#FFFFFF', 0.04],
        ]),
      ),
  );
}

const ROUND = 152;
const frames = (style: Style) =>
  pick(
    style,
    [box(-142, -152, 284, 306, 12), box(-120, -130, 240, 266, 5)],
    [box(-144, -152, 288, 306, 14), box(-122, -130, 244, 266, 6)],
    [arch(-142, -160, 284, 314), arch(-120, -138, 240, 274)],
    [oval(0, 0, ROUND), oval(0, 0, ROUND - 22)],
  );
const BARS = [
  'M0 -130V136M-120 -20H120',
  'M0 -130V136M-122 -38H122M-122 52H122',
  'M-120 -24H120M0 -24V136M0 -24V-138M0 -24L-84 -108M0 -24L84 -108',
  'M-44 -130V130M44 -130V130M-132 0H132',
];

/** A window, about 290 x 310, around its middle. Its frame and flowers follow the theme of the wall around it. */
export function window(style: Style, wall: Theme): string {
  const woody = wall.wood === wall.trim;
  const frame = woody ? wall.wood : wall.trim;
  const [outer, pane] = frames(style);
  const bars =
    line(BARS[style], deep(frame, 0.7), 14) +
    line(BARS[style], frame, 10.5) +
    line(BARS[style], pale(frame, 0.8), 2.6, 0.8);
  const glazing =
    onWall(outer, 8, 12) +
    form(outer, frame, 8) +
    fill(pane, deep(frame, 0.9)) +
    view(style, pane) +
    clip(pane, blur(line(pane, '#6A3350', 14), 5, 0.45) + bars);
  const sill = (half: number, y: number) =>
    onWall(box(-half, y + 10, half * 2, 22, 8), 5, 10) +
    form(box(-half, y, half * 2, 24, 9), woody ? wall.wood2 : frame, 5);
  if (style === 0) return glazing + sill(158, 140) + brokenPane(wall);
  if (style === 1) return glazing + sill(160, 142) + stand('potted-plant', -84, 146, 66) + stand('cactus', 88, 146, 54);
  if (style === 3)
    return (
      glazing +
      sill(124, 128) +
      stand('potted-plant', 78, 131, 70) +
      stand('teapot', -72, 132, 54, 0, { tone: wall.pop })
    );
  const flowers = [-96, -58, -20, 20, 58, 96]
    .map(
      (x, i) =>
        leaf(x, 116, 32, -24 + i * 9, wall.leaf) + bloom(x, 104 - (i % 2) * 11, 20, i % 2 ? wall.pop : wall.pop2),
    )
    .join('');
  return (
    glazing +
    sill(156, 146) +
    flowers +
    form(box(-122, 112, 244, 38, 10), '#FFFFFF', 5, line('M-112 130H112', wall.pop2, 5, 0.7))
  );
}

const CRACKS =
  'M50 -80L20 -130M50 -80L110 -118M50 -80L118 -60M50 -80L70 -24M50 -80L8 -40M50 -80L6 -90M30 -106L66 -112M78 -100L84 -70M68 -48L34 -56';

function brokenPane({ wood, metal }: Theme): string {
  const hole = poly(
    [
      [50, -108],
      [58, -92],
      [82, -98],
      [70, -78],
      [84, -62],
      [62, -64],
      [55, -42],
      [44, -64],
      [24, -58],
      [36, -76],
      [26, -94],
      [44, -90],
    ],
    1,
  );
  const board = (y: number, turn: number) =>
    at(
      0,
      y,
      form(box(-152, -20, 304, 40, 4), wood, 6, grain(-146, -20, 290, 40, wood, 3)) +
        knob(-134, 0, 5, metal) +
        knob(132, 0, 5, metal),
      1,
      turn,
    );
  return (
    clip(
      box(-120, -130, 240, 266, 5),
      line(CRACKS, '#FFFFFF', 3, 0.95) + chip(hole, '#5C6270') + dust(-70, 120, 170, 60) + dust(80, 110, 130, 50),
    ) +
    board(64, -9) +
    web(-118, -128, 92)
  );
}

/** The bare opening in the wall while the window is being replaced. */
export function windowHole({ trim }: Theme): string {
  const rim = poly(
    [
      [-138, -140],
      [-70, -152],
      [10, -144],
      [84, -154],
      [142, -138],
      [136, -60],
      [146, 30],
      [138, 146],
      [50, 140],
      [-40, 150],
      [-136, 142],
      [-144, 50],
      [-134, -40],
    ],
    6,
  );
  const pane = poly(
    [
      [-112, -118],
      [-30, -124],
      [60, -116],
      [114, -122],
      [110, 20],
      [116, 116],
      [10, 112],
      [-114, 118],
      [-108, 10],
    ],
    5,
  );
  const bricks = [];
  for (let row = 0; row < 13; row++)
    for (let i = 0; i < 7; i++) {
      const x = -160 + i * 48 + (row % 2) * 24;
      bricks.push(chip(box(x, -156 + row * 24, 45, 21, 4), mix('#C98A70', '#A98C7A', ((i * row) % 4) / 4)));
    }
  return (
    blur(fill(rim, '#5B3A3A'), 5, 0.35) +
    fill(rim, '#DACDBA') +
    clip(rim, bricks.join('') + blur(line(rim, '#6B4A48', 10), 4, 0.5)) +
    view(1, pane) +
    clip(pane, blur(line(pane, '#4A2A3A', 18), 6, 0.6)) +
    line(rim, pale(trim, 0.4), 4, 0.9)
  );
}
