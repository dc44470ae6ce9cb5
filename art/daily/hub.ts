/** Where the day begins: a vanity on which the compact, the cat and the house stand small. */
import {
  at,
  bloom,
  box,
  clay,
  clip,
  curve,
  fill,
  glow,
  grain,
  heart,
  inner,
  leaf,
  lin,
  line,
  oval,
  pair,
  rad,
  shadow,
  soft,
  WHITE,
} from '../kit';
import { actor } from '../person/actor';
import { points } from '../person/points';
import { team } from '../person/team';
import { house, houseWindow, SHUTTERS } from './advent';
import { bell, capsule, machineBack, machineBody, machineGlass } from './capsules';
import { DAYS, HOUSE_HEIGHT, HOUSE_SCALE, WINDOW_SCALE } from './layout';
import { compactLid, compactRim, puff, wheelPans } from './wheel';

const BALLS = [
  [-140, 90, 14],
  [-50, 136, -30],
  [54, 140, 20],
  [142, 88, 40],
  [-90, 30, -8],
  [20, 40, 8],
  [96, 0, -24],
  [-30, -54, 16],
];

const drawers = () =>
  [
    [28, 220],
    [265, 220],
    [502, 220],
  ]
    .map(([x, w]) => {
      const front = box(x, 1126, w, 130, 22);
      return (
        clay(front, '#FFF6F0', { depth: 8 }) +
        line(box(x + 13, 1139, w - 26, 104, 14), '#F7C6CF', 4) +
        clay(heart(x + w / 2, 1222, 14), '#F3BE4E', { depth: 4 })
      );
    })
    .join('');

/** The mirror's glass around 0,0 with who looks into it. */
export function mirror(): string {
  const glass = oval(0, 0, 236, 262);
  const friend = actor(
    { ...team.mia, brows: 'soft' },
    { eyes: 'happy', mouth: 'laugh', arms: ['wave', 'hip'], tilt: 4 },
  );
  return (
    fill(glass, rad(['#FFFDF8', '#F6E9FF', '#CFE3FA'], 0.4, 0.3, 0.85)) +
    clip(
      glass,
      at(11, -30, at(0, -190, friend), 0.98) +
        fill('M-255 130L45 -310H125L-215 270ZM165 -310H191L-155 290H-195Z', WHITE, 0.26) +
        inner(glass, 4, 8, 12, '#A678C0', 0.5),
    )
  );
}

/** Tall phones show what stands before the vanity. */
const floor = () =>
  fill(box(-130, 1276, 1010, 400, 0), lin(['#C9799A', '#EDA9B4', '#F6C3BE'])) +
  [1330, 1394, 1476, 1578].map((y) => line(`M-130 ${y}H880`, '#C9708F', 4, 0.28)).join('') +
  [
    [90, 1330, 1394],
    [610, 1330, 1394],
    [-40, 1394, 1476],
    [700, 1394, 1476],
  ]
    .map(([x, from, to]) => line(`M${x} ${from}V${to}`, '#C9708F', 4, 0.28))
    .join('') +
  soft(box(-140, 1270, 1030, 50, 0), '#7E3A62', 0.5, 14) +
  pair((side) =>
    at(
      375 + side * 338,
      1270,
      soft(oval(side * -8, 104, 34, 9), '#7E3A62', 0.45, 6) +
        clay(curve(points('-24,0! 24,0! 20,26 12,52 11,84 -11,84 -12,52 -20,26')), '#FFEDE6', { depth: 7 }) +
        clay(box(-13, 80, 26, 20, 6), '#F3BE4E', { depth: 4 }),
    ),
  ) +
  clay(box(-140, 1264, 1030, 22, 0), '#FFDFDC', { depth: 5 }) +
  rug() +
  pouf() +
  slippers();

const rug = () =>
  at(
    375,
    1438,
    soft(oval(0, 10, 300, 74), '#9A4F78', 0.35, 10) +
      Array.from({ length: 44 }, (_, i) => {
        const a = (i / 44) * Math.PI * 2;
        return fill(oval(Math.cos(a) * 290, Math.sin(a) * 66, 17, 12), '#FFF6EC');
      }).join('') +
      clay(oval(0, 0, 288, 66), '#FFF6EC', { depth: 8 }) +
      line(oval(0, 0, 246, 53), '#B9A2F2', 9) +
      line(oval(0, 0, 216, 45), '#FFC2CF', 5),
  );

const pouf = () =>
  at(
    375,
    1440,
    soft(oval(0, 8, 130, 24), '#7E3A62', 0.5, 9) +
      clay(curve(points('-112,-60! 112,-60! 118,-32 106,-4 60,10 0,14 -60,10 -106,-4 -118,-32')), '#8F74DD', {
        depth: 14,
        inside: [-70, -24, 24, 70]
          .map((x) => line(`M${x * 0.9} -56Q${x * 1.15} -24 ${x} 14`, '#6F55BE', 5, 0.5))
          .join(''),
      }) +
      clay(oval(0, -66, 120, 30), '#B9A2F2', { depth: 10 }) +
      soft(oval(-34, -75, 54, 10), WHITE, 0.5, 6) +
      clay(heart(0, -68, 13), '#F3BE4E', { depth: 4 }),
  );

const slippers = () =>
  [
    [168, 1416, -16],
    [226, 1432, 4],
  ]
    .map(([x, y, turn]) =>
      at(
        x,
        y,
        soft(oval(2, 22, 30, 12), '#7E3A62', 0.4, 5) +
          clay(curve(points('0,-36 20,-26 22,0 18,24 0,32 -18,24 -22,0 -20,-26')), '#FFD9DF', { depth: 5 }) +
          soft(oval(0, -14, 13, 15), '#B0527A', 0.5, 3) +
          clay(curve(points('-23,-4! 0,-10 23,-4! 22,18 12,32 0,34 -12,32 -22,18')), '#FF8FA6', { depth: 6 }) +
          clay(oval(0, 4, 9, 8), WHITE, { depth: 3 }),
        1,
        turn,
      ),
    )
    .join('');

/** It reaches past a screen of 750 x 1334 on all sides, for those of other shapes. */
export function vanity(): string {
  return (
    fill(box(-130, -340, 1010, 1400, 0), lin(['#E7CDF7', '#F9D3E4', '#FFE3DC'])) +
    Array.from({ length: 13 }, (_, i) => fill(box(i * 80 - 110, -340, 36, 1400, 0), WHITE, 0.24)).join('') +
    pair((side) =>
      at(
        375 + side * 318,
        700,
        clay(box(-6, -10, 12, 90, 5), '#F3BE4E', { depth: 3 }) +
          glow(0, -46, 120, '#FFF0B0', 0.85) +
          clay(curve(points('-26,-4! 26,-4! 40,-64! -40,-64!')), '#FFF3D0', { depth: 7 }) +
          clay(oval(0, 84, 19, 11), '#F3BE4E', { depth: 3 }),
      ),
    ) +
    shadow(oval(375, 430, 274, 300), 14, 14, 0.3) +
    clay(oval(375, 430, 274, 300), '#FF8FA6', { depth: 14 }) +
    fill(oval(375, 430, 248, 274), lin(['#FFF0B8', '#E9AE44'])) +
    Array.from({ length: 22 }, (_, i) => {
      const a = ((i + 0.5) / 22) * Math.PI * 2;
      const [x, y] = [375 + Math.cos(a) * 261, 430 + Math.sin(a) * 287];
      return glow(x, y, 24, '#FFF6C0', 0.9) + fill(oval(x, y, 8), '#FFFEF4');
    }).join('') +
    // the table
    fill(box(-130, 1060, 1010, 280, 0), lin(['#FFDCE2', '#F9B9C8'])) +
    soft(box(-140, 1078, 1030, 34, 0), '#B0527A', 0.45, 10) +
    clay(curve(points('-140,968! 890,968! 890,1086! -140,1086!')), '#FFEDE6', {
      depth: 10,
      inside: grain(-130, 978, 1010, 90, '#F5C9C4', 3),
    }) +
    fill(box(-140, 1078, 1030, 16, 0), lin(['#FFE9A8', '#E9AE44'])) +
    drawers() +
    floor() +
    brushes() +
    pair((side) =>
      at(
        375 + side * 122,
        992,
        leaf(-4, -26, 40, -30, '#7CC98A') +
          leaf(8, -26, 40, 30, '#8FD69A') +
          bloom(-9, -52, 15, '#FF8FA6') +
          bloom(13, -44, 12, '#FFFDF6') +
          clay(curve(points('-13,-26! 13,-26! 17,-6 10,4 -10,4 -17,-6')), '#A98BE8', { depth: 5 }),
      ),
    )
  );
}

/** Stand where there is room: what the player has yet to reach will hide them. */
const brushes = () =>
  at(
    375,
    1040,
    soft(oval(0, 4, 62, 12), '#9A4F78', 0.42, 8) +
      [
        [-26, -16, '#FF8FA6'],
        [0, 2, '#3CC7B8'],
        [26, 18, '#A98BE8'],
      ]
        .map(([x, turn, colour]) =>
          at(
            x as number,
            -70,
            clay(box(-6, -90, 12, 100, 5), colour as string, { depth: 3 }) +
              clay(box(-9, -104, 18, 20, 4), '#F3BE4E', { depth: 3 }) +
              clay(curve(points('-11,-102! 11,-102! 17,-134 0,-160 -17,-134')), '#FFE3DC', { depth: 4 }),
            1,
            turn as number,
          ),
        )
        .join('') +
      clay(curve(points('-50,-84! 50,-84! 44,2 -44,2')), '#FFF6F0', { depth: 8 }) +
      fill(heart(0, -40, 17), '#FF8FA6'),
  );

const shade = () => soft(oval(0, 0, 104, 17), '#9A4F78', 0.42, 8);

/** The page's own thing, small. */
export const miniatures = {
  wheel: () =>
    shade() +
    at(
      0,
      0,
      at(0, -720, compactLid(256)) +
        fill(box(-105, -584, 210, 34, 12), lin(['#FFF0B8', '#F3BE4E', '#C9822A'])) +
        at(0, -340, compactRim(336) + wheelPans(336 * 0.865) + puff(70)),
      0.335,
    ),
  capsules: () =>
    shade() +
    at(
      0,
      0,
      at(
        0,
        -510,
        machineBack() +
          clip(oval(0, 0, 232), BALLS.map(([x, y, turn], i) => at(x, y, capsule(i + 1, 62), 1, turn)).join('')) +
          machineGlass() +
          at(0, 292, machineBody(), 0.94) +
          at(0, 208, bell(), 1, -10),
      ),
      0.43,
    ),
  signIn: () =>
    shade() +
    at(
      0,
      0,
      at(
        0,
        -HOUSE_HEIGHT,
        house() + DAYS.map(([x, y], i) => at(x, y, houseWindow('closed', SHUTTERS[i % 3]), WINDOW_SCALE)).join(''),
      ),
      HOUSE_SCALE,
    ),
};

/** Behind whatever waits to be opened. */
export const ready = () =>
  glow(0, 0, 160, '#FFD860', 1) +
  glow(0, 0, 100, '#FFFBE0', 0.9) +
  Array.from({ length: 12 }, (_, i) =>
    at(
      0,
      0,
      fill(
        'M-7 -70L-17 -150H17L7 -70Z',
        lin([
          ['#FFC93C', 0],
          ['#FFD860', 0.9],
        ]),
      ),
      1,
      i * 30,
    ),
  ).join('');
