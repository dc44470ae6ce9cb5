/** Where the day begins: a vanity on which the compact, the cat and the house stand small. Letters and theatre tickets
 *  are tucked into the frame of its mirror. */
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
  star,
  WHITE,
} from '../kit';
import { actor } from '../person/actor';
import { points } from '../person/points';
import { team } from '../person/team';
import { DAYS, flowerBox, house, houseWindow, SHUTTERS } from './advent';
import { bell, capsule, machineBack, machineBody, machineGlass } from './capsules';
import { compactLid, compactRim, puff, wheelPans } from './wheel';

/** Where the things stand on the vanity, 750 x 1334; their drawings have 0,0 between their feet. */
export const PLACES = { wheel: [140, 1036], capsules: [375, 1058], signIn: [610, 1036] } as const;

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

export function vanity(): string {
  const glass = oval(375, 430, 236, 262);
  const reflection = at(
    386,
    400,
    at(0, -190, actor(team.mia, { eyes: 'happy', mouth: 'laugh', arms: ['wave', 'hip'], tilt: 4 })),
    0.98,
  );
  return (
    fill(box(0, 0, 750, 1060, 0), lin(['#E7CDF7', '#F9D3E4', '#FFE3DC'])) +
    Array.from({ length: 10 }, (_, i) => fill(box(i * 80 + 10, 0, 36, 1060, 0), WHITE, 0.24)).join('') +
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
    fill(glass, rad(['#FFFDF8', '#F6E9FF', '#CFE3FA'], 0.4, 0.3, 0.85)) +
    clip(
      glass,
      reflection +
        fill('M120 560L420 120H500L160 700ZM540 120H566L220 720H180Z', WHITE, 0.26) +
        inner(glass, 4, 8, 12, '#A678C0', 0.5),
    ) +
    Array.from({ length: 22 }, (_, i) => {
      const a = ((i + 0.5) / 22) * Math.PI * 2;
      const [x, y] = [375 + Math.cos(a) * 261, 430 + Math.sin(a) * 287];
      return glow(x, y, 24, '#FFF6C0', 0.9) + fill(oval(x, y, 8), '#FFFEF4');
    }).join('') +
    // the table
    fill(box(0, 1060, 750, 280, 0), lin(['#FFDCE2', '#F9B9C8'])) +
    soft(box(-10, 1078, 770, 34, 0), '#B0527A', 0.45, 10) +
    clay(curve(points('-20,968! 770,968! 790,1086! -40,1086!')), '#FFEDE6', {
      depth: 10,
      inside: grain(0, 978, 750, 90, '#F5C9C4', 3),
    }) +
    fill(box(-10, 1078, 770, 16, 0), lin(['#FFE9A8', '#E9AE44'])) +
    drawers() +
    fill(box(0, 1276, 750, 70, 0), lin(['#F5A9BC', '#E58AA8'])) +
    line('M0 1276H750', '#FFE3E6', 6) +
    Object.values(PLACES)
      .map(([x, y]) => soft(oval(x, y, 104, 17), '#9A4F78', 0.42, 8))
      .join('') +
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

/** The page's own thing, small. */
export const miniatures = {
  wheel: () =>
    at(
      0,
      0,
      at(0, -720, compactLid(256)) +
        fill(box(-105, -584, 210, 34, 12), lin(['#FFF0B8', '#F3BE4E', '#C9822A'])) +
        at(0, -340, compactRim(336) + wheelPans(336 * 0.865) + puff(70)),
      0.335,
    ),
  capsules: () =>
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
    at(
      0,
      0,
      at(
        0,
        -930,
        house() +
          DAYS.map(([x, y], i) =>
            at(x, y, houseWindow(i < 4 ? 'lit' : 'closed', SHUTTERS[i % 3]) + (i < 4 ? flowerBox(i) : ''), 1.14),
          ).join(''),
      ),
      0.3,
    ),
  /** An envelope under the mirror's frame. */
  letters: () =>
    at(
      0,
      0,
      shadow(box(-66, -46, 132, 92, 10), 6, 5, 0.3) +
        clay(box(-66, -46, 132, 92, 10), '#FFF6EC', { depth: 6 }) +
        fill(curve(points('-64,-42! 64,-42! 8,16 -8,16')), lin(['#FFFDF8', '#FFDDE2'])) +
        line('M-62 -42L-8 14Q0 20 8 14L62 -42', '#F5A9BC', 4) +
        clay(oval(0, 14, 19), '#F0507E', { depth: 5 }) +
        fill(heart(0, 15, 9), '#FFD9E3'),
      1,
      -9,
    ),
  /** Two tickets for the show. */
  friends: () => {
    const ticket = curve(
      points('-70,-36! 70,-36! 70,-12! 60,-8 60,8 70,12! 70,36! -70,36! -70,12! -60,8 -60,-8 -70,-12!'),
    );
    return (
      at(6, -10, shadow(ticket, 5, 4, 0.3) + clay(ticket, '#A98BE8', { depth: 5 }), 1, 16) +
      at(
        0,
        4,
        shadow(ticket, 5, 4, 0.3) +
          clay(ticket, '#FFC95C', { depth: 5 }) +
          line('M36 -30V30', '#FFF6DC', 4, 1, 'stroke-dasharray="7 6"') +
          fill(star(-12, 0, 23), '#FFFDF0') +
          fill(star(51, 0, 8), '#FFFDF0'),
        1,
        6,
      )
    );
  },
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
