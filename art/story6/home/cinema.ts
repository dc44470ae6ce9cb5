/** The cinema upstairs. Its walls are dark, so every piece brings some light of its own. */
import {
  at,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
  glow,
  type Joint,
  knob,
  limb,
  lin,
  linAt,
  line,
  oval,
  type Point,
  pair,
  pale,
  poly,
  stand,
  star,
  text,
} from '../../kit';
import { form } from '../../room/form';
import { bulb, bulbs, type Furniture } from './motifs';

/** The model in mid-stride, about 150 high, on her feet at 0,0: every screen and poster shows her so. */
export function strider(colour: string): string {
  const shape = (joints: Joint[]) => fill(limb(joints, 0, 0.8, 0.5), colour);
  const train: Point[] = [
    [7, -104],
    [12, -86],
    [7, -58],
    [-4, -40],
    [-28, -14],
    [-66, -3],
    [-78, -8],
    [-52, -26],
    [-26, -62],
    [-12, -88],
    [-7, -104],
  ];
  const hair: Point[] = [
    [9, -150],
    [2, -160],
    [-9, -156],
    [-16, -144],
    [-30, -136],
    [-46, -138],
    [-34, -128],
    [-44, -120],
    [-24, -122],
    [-10, -130],
    [-4, -136],
  ];
  return (
    shape([
      [-4, -84, 9],
      [-7, -46, 6],
      [-27, -17, 3.4],
    ]) +
    fill('M-30 -18L-40 -9L-37 -3L-24 -12Z', colour) +
    shape([
      [4, -84, 9.5],
      [11, -44, 6.2],
      [6, -8, 3.2],
    ]) +
    fill('M2 -10L9 -10L19 -2L19 0H10L6 -4L4 0H2Z', colour) +
    fill(curve(train), colour) +
    fill(
      curve([
        [-12, -124],
        [0, -128],
        [12, -124],
        [8, -106],
        [12, -84],
        [0, -78],
        [-12, -84],
        [-7, -106],
      ]),
      colour,
    ) +
    shape([
      [0, -126, 3.4],
      [1, -138, 3.2],
    ]) +
    fill(oval(2, -146, 8, 10), colour) +
    fill(curve(hair), colour) +
    shape([
      [10, -121, 3.6],
      [26, -104, 3],
      [12, -88, 2.6],
    ]) +
    shape([
      [-10, -121, 3.6],
      [-22, -102, 3],
      [-30, -80, 2.4],
    ])
  );
}

/** The big screen in its small proscenium. */
export const screen: Furniture = ({ metal, trim }) => {
  const outer = box(-174, -206, 348, 202, 24);
  const picture = box(-157, -190, 314, 170, 12);
  const runway = 'M-16 -62H38L86 -16H-64Z';
  return (
    glow(0, -104, 250, '#FFDFA0', 0.4, 170) +
    form(outer, trim, 7) +
    line(box(-164, -197, 328, 184, 17), metal, 4) +
    fill(picture, lin(['#FFC48A', '#FF9E84', '#C25C86'])) +
    clip(
      picture,
      [-52, -26, 0, 26, 52]
        .map((turn) =>
          at(
            10,
            -10,
            fill(
              'M-5 0L-26 -230H26L5 0Z',
              linAt(
                [
                  ['#FFF8D8', 0.75],
                  ['#FFF1C4', 0.1],
                ],
                0,
                0,
                0,
                -220,
              ),
            ),
            1,
            turn,
          ),
        )
        .join('') +
        fill(oval(10, -100, 62), '#FFF3CE', 0.85) +
        fill('M-157 -54H157V-16H-157Z', lin(['#7A3A70', '#4E2A62'])) +
        fill(runway, lin(['#FFE9C0', '#F2A68C'])) +
        pair((side) => [0, 1, 2, 3].map((i) => bulb(11 + side * (31 + i * 13), -58 + i * 12, 2 + i * 0.4)).join('')) +
        [-140, -118, -94, 96, 118, 140]
          .map(
            (x, i) =>
              fill(oval(x, -30 + (i % 2) * 5, 9), '#3A2054') + fill(oval(x, -10 + (i % 2) * 5, 15, 15), '#3A2054'),
          )
          .join('') +
        [-126, 108].map((x) => bulb(x, -44, 2.2)).join('') +
        at(12, -30, strider('#4A2258'), 0.98) +
        fill('M-157 -190H-90L-150 -20H-157Z', '#FFFFFF', 0.12),
    ) +
    bulbs(
      [
        [-165, -30],
        [-165, -180],
        [-148, -198],
        [0, -199],
        [148, -198],
        [165, -180],
        [165, -30],
      ],
      33,
      3,
    ) +
    form(star(0, -208, 17), metal, 5)
  );
};

/** A rail of five small lamps that look down. */
export const spotlight: Furniture = ({ metal, trim }) =>
  form(box(-214, -52, 428, 9, 4), metal, 3) +
  [-176, -88, 0, 88, 176]
    .map((x, i) =>
      at(
        x,
        -42,
        fill(
          'M-10 26L-36 104H36L10 26Z',
          linAt(
            [
              ['#FFEFB8', 0.42],
              ['#FFEFB8', 0],
            ],
            0,
            20,
            0,
            190,
          ),
        ) +
          form(box(-4, -3, 8, 10, 2), metal, 2) +
          form('M-9 5H9L14 27H-14Z', trim, 4) +
          form(oval(0, 28, 14, 4.6), metal, 2) +
          fill(oval(0, 28.6, 10, 3), '#FFFDE6') +
          glow(0, 30, 24, '#FFF3BE', 0.7),
        1,
        (2 - i) * 7,
      ),
    )
    .join('');

/** A framed poster of the film that has not been made yet. */
export const poster: Furniture = ({ metal, trim }) => {
  const sheet = box(-39, -130, 78, 118, 3);
  return (
    glow(0, -76, 92, '#FFDFA0', 0.4, 100) +
    form(box(-48, -139, 96, 136, 9), metal, 5) +
    form(box(-43, -134, 86, 126, 5), trim, 3) +
    fill(sheet, lin(['#2E8F84', '#8ED3B4', '#FFE3A8'])) +
    clip(
      sheet,
      fill(oval(2, -76, 31), '#FFF6D4') +
        at(4, -38, strider('#C8475A'), 0.54) +
        fill('M-39 -38H39V-10H-39Z', '#C8475A') +
        text(0, -24, '灯别关', { size: 17, weight: 900, colour: '#FFF6DC' }) +
        fill('M-39 -130H-8L-36 -12H-39Z', '#FFFFFF', 0.22),
    ) +
    bulbs(
      [
        [-43, -134],
        [43, -134],
      ],
      6,
      2.8,
    ) +
    bulbs(
      [
        [-43, -8],
        [43, -8],
      ],
      6,
      2.8,
    )
  );
};

/** A low cabinet with reeded doors. */
export const bench: Furniture = ({ wood, wood2, metal }, eye) => {
  const door = (x: number) => {
    const d = box(x, -48, 60, 32, 4);
    return form(
      d,
      wood2,
      3,
      Array.from({ length: 9 }, (_, i) => line(`M${x + 4 + i * 6.6} -48V-16`, deep(wood2, 0.9), 2.4, 0.5)).join(''),
    );
  };
  return (
    eye.ground(200, 30, 0.4) +
    pair((side) =>
      form(
        poly(
          [
            [side * 84 - 4, -12],
            [side * 84 + 4, -12],
            [side * 90 + 2, 0],
            [side * 90 - 3, 0],
          ],
          2,
        ),
        metal,
        3,
      ),
    ) +
    eye.block(-102, -56, 204, 46, 28, wood, { radius: 9, lid: wood2 }) +
    [-96, -30, 36].map(door).join('') +
    [-38, 28, 44].map((x) => knob(x, -32, 3, metal)).join('')
  );
};

/** What stands on the cabinet with the first option. */
export const benchThings = () => {
  const stripes = [-14, -2, 10].map((x) => fill(`M${x} -33h6l-4 8h-6Z`, '#FFF6E4'));
  const clapper =
    form(box(-18, -24, 36, 24, 4), '#4A3A66', 4) +
    line('M-12 -14H12M-12 -7H4', '#FFF6E4', 2.2, 0.9) +
    at(0, 0, form(box(-18, -33, 36, 8, 2), '#4A3A66', 2, stripes.join('')), 1, -9);
  const reel =
    form(oval(0, -15, 15), '#EDB84C', 4) +
    [0, 72, 144, 216, 288].map((turn) => at(0, -15, fill(oval(0, -8.4, 3.4), '#6A3C54'), 1, turn)).join('') +
    fill(oval(0, -15, 2.4), '#FFF3D0');
  return at(-66, -62, clapper) + at(68, -61, reel) + stand('trophy', 38, -62, 30);
};

/** A tall loudspeaker with golden cones. */
export const speaker: Furniture = ({ wood, wood2, metal }, eye) => {
  const cone = (y: number, r: number) =>
    form(oval(0, y, r), metal, 4) +
    fill(oval(0, y, r * 0.78), lin(['#5A3450', '#8A5468'])) +
    form(oval(0, y, r * 0.32), '#FFD88A', 3) +
    glint(-r * 0.3, y - r * 0.42, r / 60);
  return (
    eye.ground(48, 26, 0.42) +
    form(box(-23, -162, 46, 160, [23, 23, 6, 6]), wood, 6) +
    form(box(-18, -156, 36, 148, [18, 18, 4, 4]), wood2, 3) +
    cone(-132, 12) +
    cone(-94, 15) +
    cone(-45, 17) +
    form(box(-26, -6, 52, 7, 3), metal, 2)
  );
};

/** A rocking chair with a round velvet back. */
export const rockingChair: Furniture = ({ wood, metal, cloth, pop }, eye) => {
  const beam = (path: string, width: number) =>
    line(path, deep(wood, 0.7), width + 2.6) + line(path, wood, width) + line(path, pale(wood, 0.6), width * 0.28, 0.7);
  const back = oval(0, -98, 44, 47);
  const seat = oval(0, -47, 43, 15);
  return (
    eye.ground(108, 44, 0.4) +
    pair(
      (side) =>
        beam(`M${side * 33} -46L${side * 40} -10`, 6) +
        beam(`M${side * 54} -4Q${side * 46} 4 ${side * 36} -8Q${side * 30} -20 ${side * 27} -34`, 6.5),
    ) +
    eye.far(
      22,
      form(back, wood, 7) +
        form(
          oval(0, -98, 35, 38),
          cloth,
          8,
          [-50, -25, 0, 25, 50]
            .map((turn) => at(0, -66, line('M0 0V-74', deep(cloth, 0.9), 2.4, 0.45), 1, turn))
            .join(''),
        ) +
        form(star(0, -146, 11), metal, 3),
    ) +
    at(0, 7, form(seat, deep(wood, 0.1), 4)) +
    form(seat, pale(cloth, 0.22), 7) +
    pair((side) => beam(`M${side * 37} -92Q${side * 60} -90 ${side * 55} -68L${side * 42} -46`, 6)) +
    at(12, -64, form(box(-20, -17, 38, 34, 9), pop, 6, line('M-22 0H22', '#FFF3D0', 4, 0.8)), 1, 10)
  );
};

/** A drum that became a table. */
export const sideTable: Furniture = ({ metal, wood2, cloth, trim }, eye) => {
  const drum = 'M-31 -62Q0 -50 31 -62V-10Q0 4 -31 -10Z';
  return (
    eye.ground(60, 28, 0.4) +
    form(drum, wood2, 6, line('M-31 -52L-16 -6L0 -50L16 -6L31 -52', cloth, 4)) +
    line('M-31 -54Q0 -42 31 -54M-31 -13Q0 1 31 -13', metal, 5) +
    form(oval(0, -62, 33, 9.5), metal, 3) +
    form(oval(0, -63, 28, 7), trim, 3)
  );
};

/** A gramophone whose horn has opened like a flower. */
export const recordPlayer: Furniture = ({ metal, wood, pop2 }) => {
  const petals = [-80, -50, -20, 10, 40, 70].map((turn) =>
    at(10, -49, form('M0 4C-13 -6 -12 -26 0 -31C12 -26 13 -6 0 4Z', metal, 4), 1, turn - 4),
  );
  return (
    form(box(-31, -19, 62, 19, 5), wood, 4, line('M-28 -8H28', deep(wood, 0.8), 2, 0.5)) +
    form(oval(-6, -21, 25, 6.5), '#4A2A4E', 3) +
    fill(oval(-6, -21.5, 7, 2), pop2) +
    line('M22 -18Q31 -34 16 -44', deep(metal, 0.6), 8) +
    line('M22 -18Q31 -34 16 -44', metal, 5) +
    petals.join('') +
    form(oval(10, -50, 15, 14), deep(metal, 0.35), 5) +
    fill(oval(11, -49, 8, 7.4), '#8A4A3C') +
    stand('musical-note', -22, -46, 17, -14) +
    knob(-22, -10, 2.6, metal)
  );
};

/** A small fridge with a glass door: drinks, ice and cake for a long film. */
export const fridge: Furniture = ({ trim, metal, cloth }, eye) => {
  const glass = box(-33, -146, 66, 108, 16);
  const shelf = (y: number) => form(box(-33, y, 66, 4, 1), '#D9F0FA', 1);
  return (
    eye.ground(88, 34, 0.42) +
    glow(0, -90, 86, '#D8F3FF', 0.28, 100) +
    pair((side) => form(box(side * 30 - 6, -10, 12, 10, 3), metal, 2)) +
    form(box(-45, -176, 90, 170, [30, 30, 14, 14]), cloth, 9) +
    form(box(-38, -152, 76, 120, 20), trim, 4) +
    fill(glass, lin(['#FFFFFF', '#D4F1F7', '#A8DDEB'])) +
    clip(
      glass,
      shelf(-110) +
        shelf(-74) +
        [-19, 0, 19]
          .map((x, i) => stand(['cup-with-straw', 'bottle-with-popping-cork', 'cup-with-straw'][i], x, -109, 29))
          .join('') +
        [-17, 4, 21].map((x, i) => stand(['soft-ice-cream', 'shortcake', 'cherries'][i], x, -73, 25)).join('') +
        stand('lollipop', -17, -38, 25) +
        stand('chocolate-bar', 3, -38, 25) +
        stand('cookie', 21, -38, 21) +
        fill('M-33 -146h18L-30 -38h-6Z', '#FFFFFF', 0.5),
    ) +
    line(glass, metal, 2.6) +
    form(box(31, -112, 7, 40, 3), metal, 3) +
    form(star(0, -163, 8), metal, 2) +
    line('M-34 -158q3 -10 13 -12', '#FFFFFF', 4, 0.7)
  );
};

/** A cinema seat for two, seen from behind: whoever sits here looks at her. */
export const sofa: Furniture = ({ cloth, metal }, eye) => {
  const velvet = '#E2655F';
  const back = curve([
    [-66, -14, true],
    [-72, -50],
    [-66, -76],
    [-40, -85],
    [0, -87],
    [40, -85],
    [66, -76],
    [72, -50],
    [66, -14, true],
  ]);
  const channels = [-48, -29, -10, 10, 29, 48].map(
    (x) =>
      line(`M${x} -16Q${x * 1.12} -50 ${x} -86`, deep(velvet, 1), 3.6, 0.5) +
      line(`M${x + 4} -18Q${x * 1.12 + 4} -50 ${x + 4} -84`, '#FFC0AE', 2, 0.5),
  );
  return (
    eye.ground(146, 46, 0.42) +
    form(box(-56, -103, 112, 30, 12), pale(cloth, 0.25), 6) +
    line('M0 -101V-80', deep(cloth, 0.7), 2.5, 0.6) +
    at(30, -86, stand('popcorn', 0, 0, 30, 8)) +
    pair(
      (side) =>
        form(box(side * 66 - 13, -98, 26, 62, [12, 12, 8, 8]), velvet, 6) +
        line(`M${side * 66 - 6} -90q3 -4 8 -4`, '#FFD0C2', 3, 0.8),
    ) +
    form(back, velvet, 9, channels.join('')) +
    line('M-62 -78Q-40 -88 0 -89Q40 -88 62 -78', metal, 3) +
    form(box(-68, -17, 136, 11, 5), metal, 3) +
    pair((side) => form(box(side * 54 - 5, -8, 10, 8, 2), deep(metal, 0.3), 2))
  );
};

/** A little table for the popcorn. */
export const teaTable: Furniture = ({ metal, trim, wood2 }, eye) =>
  eye.ground(40, 20, 0.42) +
  form('M-5 -28H5L8 -4H-8Z', metal, 3) +
  form(oval(0, -3, 17, 5), metal, 3) +
  at(0, 3, form(oval(0, -29, 29, 8), wood2, 3)) +
  form(oval(0, -30, 29, 8), trim, 3) +
  stand('popcorn', -8, -28, 31) +
  stand('cup-with-straw', 14, -27, 23);

/** The projector hangs from the ceiling; its light finds the screen by itself. */
export const projector: Furniture = ({ metal, wood2, cloth }) => {
  const reel = (x: number, y: number, r: number) =>
    form(oval(x, y, r), metal, 4) +
    [0, 72, 144, 216, 288].map((turn) => at(x, y, fill(oval(0, -r * 0.55, r * 0.22), '#6A3C54'), 1, turn)).join('') +
    fill(oval(x, y, r * 0.16), '#FFF3D0');
  return (
    line('M0 -166V-60', metal, 5) +
    fill(
      'M-48 -32L-112 -58V4L-48 -22Z',
      linAt(
        [
          ['#FFF6D0', 0.6],
          ['#FFF6D0', 0],
        ],
        -48,
        0,
        -205,
        0,
      ),
    ) +
    reel(-16, -72, 19) +
    reel(22, -76, 22) +
    form(box(-32, -52, 68, 42, 11), wood2, 6) +
    form(box(-46, -38, 17, 20, 4), metal, 3) +
    fill(oval(-46, -28, 4, 8.6), '#FFFDE6') +
    glow(-48, -28, 26, '#FFF3BE', 0.9) +
    form(box(-18, -40, 38, 7, 3), cloth, 2) +
    knob(20, -22, 4, metal) +
    knob(6, -22, 4, cloth)
  );
};

/** A star of light bulbs on the first option's wall. */
export function marqueeStar(): string {
  const tips = Array.from({ length: 11 }, (_, i): Point => {
    const [turn, r] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? 35 : 72];
    return [Math.cos(turn) * r, Math.sin(turn) * r];
  });
  const edge = (k: number) =>
    poly(
      tips.slice(0, 10).map(([x, y]) => [x * k, y * k] as const),
      9,
    );
  return (
    glow(0, 0, 150, '#FFCF86', 0.5) +
    form(edge(1.12), '#EDB84C', 8) +
    form(edge(0.94), '#FFF3DC', 5) +
    form(edge(0.6), '#F08E7C', 5) +
    tips
      .slice(0, 10)
      .flatMap(([x, y], i) => {
        const [nx, ny] = tips[i + 1];
        return [0, 0.5].map((k) => bulb((x + (nx - x) * k) * 0.8, (y + (ny - y) * k) * 0.8, 4));
      })
      .join('')
  );
}

/** A fan of golden rays on the second option's wall. */
export const wallFan = () =>
  glow(0, 10, 140, '#FFD98A', 0.4) +
  [-80, -60, -40, -20, 0, 20, 40, 60, 80]
    .map((turn, i) => {
      const long = i % 2 ? 92 : 116;
      const blade = `M0 -22L-15 ${-long + 10}Q0 ${-long - 12} 15 ${-long + 10}Z`;
      return at(0, 62, form(blade, i % 2 ? '#3FB592' : '#F2C766', 5) + bulb(0, -long + 9, 4), 1, turn);
    })
    .join('') +
  form('M-34 66A34 34 0 0 1 34 66Z', '#FFF6E0', 5) +
  form(box(-118, 62, 236, 11, 5), '#E2AE45', 4);
