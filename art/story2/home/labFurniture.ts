/** What stands in the colour lab: round, glossy, and sorted. Drawn like the first style's pieces. */
import {
  at,
  bloom,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
  knob,
  leaf,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  poly,
  rect,
  soft,
  sym,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { title } from '../print';
import { SWATCHES } from './colourLab';
import { fashionWeek, friend, plumCard } from './living';
import { type Piece, rod } from './studio';

const [CORAL, MARIGOLD, GREEN, TEAL, VIOLET] = SWATCHES;
const NIGHT = '#35587A';
const SNOW = '#FCFFFD';

/** Paint that runs down from a straight edge: `w` wide, from 0,0 to the right. */
const drips = (w: number, drops: number[]) => {
  const step = w / drops.length;
  return `M0 0H${w}${[...drops]
    .reverse()
    .map(
      (long) =>
        `V${long}a${num(step * 0.3)} ${num(step * 0.3)} 0 0 1 ${num(-step * 0.6)} 0V${num(Math.min(...drops) * 0.4)}h${num(-step * 0.4)}`,
    )
    .join('')}Z`;
};

/** A dress that is poured, not sewn. */
export const mannequin: Piece = ({ linen, metal, cloth }) => {
  const bust = sym(points('0,-268 11,-268 13,-252 30,-244 44,-234 45,-214 38,-192 29,-170 27,-156 33,-138 0,-130'));
  const gown = curve(
    points(
      '-43,-226! -22,-220 0,-208! 22,-220 43,-226! 38,-192 28,-162 40,-126 50,-88 46,-66 38,-64 34,-80 26,-82 22,-56 12,-54 8,-76 -2,-76 -6,-46 -17,-45 -20,-74 -30,-76 -36,-60 -46,-62 -50,-88 -40,-126 -28,-162 -38,-192',
    ),
  );
  return (
    soft(oval(6, -6, 46, 13), '#2F4A5E', 0.36, 5) +
    rod('M0 -134V-12', metal, 7) +
    form('M-36 -8Q-36 -16 0 -16Q36 -16 36 -8Q36 0 0 0Q-36 0 -36 -8Z', cloth, 4) +
    form(bust, linen, 9) +
    form(
      gown,
      CORAL,
      9,
      fill(rect(-60, -170, 120, 30), MARIGOLD) +
        fill(rect(-60, -142, 120, 28), GREEN) +
        fill(rect(-60, -116, 120, 26), TEAL) +
        fill(rect(-60, -92, 120, 60), VIOLET) +
        soft(oval(-18, -150, 6, 60), '#FFFFFF', 0.5, 5),
    ) +
    fill(oval(12, -34, 4, 5.4), VIOLET) +
    form(oval(0, -270, 11, 5.5), cloth, 3) +
    knob(0, -278, 6.5, MARIGOLD)
  );
};

/** Somebody dropped a pot of every colour, and it was the best idea of the week. */
export const carpet: Piece = (_, __, width, height) => {
  const k = width / 478;
  const puddle = (list: string, colour: string) => {
    const d = curve(points(list).map(([x, y]): Point => [x * k, (y * height) / 180]));
    return at(3, 5, soft(d, '#3E5A66', 0.28, 5)) + form(d, colour, 6);
  };
  return (
    puddle(
      '-232,-92 -214,-148 -150,-164 -90,-150 -40,-172 40,-176 96,-156 160,-168 220,-138 234,-88 214,-44 150,-34 110,-8 30,-2 -40,-14 -100,-4 -170,-20 -214,-46',
      TEAL,
    ) +
    puddle(
      '-206,-92 -190,-136 -140,-150 -84,-136 -36,-156 40,-160 92,-142 154,-152 200,-128 208,-88 190,-54 140,-46 100,-22 28,-16 -40,-28 -98,-18 -160,-34 -192,-56',
      SNOW,
    ) +
    puddle('-156,-98 -140,-126 -106,-128 -84,-112 -56,-116 -44,-96 -62,-78 -90,-82 -116,-66 -146,-74', MARIGOLD) +
    puddle('12,-120 36,-140 76,-136 92,-116 126,-118 136,-98 112,-84 84,-92 54,-82 22,-94', CORAL) +
    puddle('-8,-52 12,-68 46,-64 60,-48 44,-34 8,-34', VIOLET) +
    puddle('142,-70 158,-84 180,-78 178,-62 158,-56', GREEN) +
    glint(-130, -116, 0.8, -10) +
    glint(44, -128, 0.8, -10)
  );
};

/** The bench, on two tubes of paint. */
export const table: Piece = ({ linen, metal, cloth }, eye, width) => {
  const [half, top] = [width / 2, -118];
  const board = poly(
    [[-half, top], [half, top], [...eye.back([half - 6, top], 40)], [...eye.back([-half + 6, top], 40)]],
    22,
  );
  const tube = (x: number, colour: string) =>
    at(
      x,
      0,
      form(
        poly(
          [
            [-30, -104],
            [30, -104],
            [25, -18],
            [-25, -18],
          ],
          8,
        ),
        colour,
        8,
        fill(
          poly(
            [
              [-40, -82],
              [40, -82],
              [40, -50],
              [-40, -50],
            ],
            0,
          ),
          SNOW,
          0.95,
        ) + line('M-16 -70H16M-16 -61H6', colour, 3.6),
      ) + form(box(-11, -20, 22, 20, 5), linen, 4, line('M-6 -16V-2M0 -16V-2M6 -16V-2', deep(linen, 1), 1.8, 0.6)),
    );
  const drawer = (i: number) =>
    form(box(-66 + i * 27, top + 20, 24, 24, 7), SWATCHES[i], 3.5) + fill(oval(-54 + i * 27, top + 32, 4), SNOW);
  return (
    eye.ground(width - 20, 56, 0.34) +
    tube(-half + 52, CORAL) +
    tube(half - 52, TEAL) +
    form(box(-73, top + 10, 146, 39, 12), linen, 4) +
    [0, 1, 2, 3, 4].map(drawer).join('') +
    fill(
      rect(-half + 12, top + 14, width - 24, 9),
      lin([
        ['#35587A', 0.24],
        ['#35587A', 0],
      ]),
    ) +
    form(board, SNOW, 5, line(`M${-half + 26} ${top - 30}H${half - 90}`, cloth, 2.4, 0.3)) +
    form(box(-half - 2, top, width + 4, 17, 9), cloth, 5) +
    at(
      half - 62,
      top - 20,
      `<g transform="scale(1 .5)">${form(oval(0, 0, 27), linen, 3)}${SWATCHES.map((colour, i) => fill(oval(Math.cos(i * 1.257) * 16, Math.sin(i * 1.257) * 16, 6.4), colour)).join('')}</g>`,
    ) +
    fill(oval(-half + 20, top + 8, 3), metal)
  );
};

/** Here lipsticks are born. */
export const workplace: Piece = ({ cloth, linen, pop, glow: lamp }) => {
  const tube = (x: number, colour: string, level: number) =>
    at(
      x,
      0,
      fill(box(-5.5, -48, 11, 42, 5.5), '#FFFFFF', 0.75) +
        fill(`M-5.5 ${-48 + level}H5.5V-11A5.5 5.5 0 0 1 -5.5 -11Z`, colour) +
        line(box(-5.5, -48, 11, 42, 5.5), '#8FBAC2', 1.8) +
        fill(box(-3.4, -42, 2.4, 26, 1.2), '#FFFFFF', 0.9),
    );
  const rack =
    SWATCHES.map((colour, i) => tube(-32 + i * 16, colour, [12, 20, 8, 16, 22][i])).join('') +
    form(box(-43, -31, 86, 8, 4), linen, 2.5) +
    form(box(-43, -9, 86, 10, 4), linen, 3);
  const scope =
    form('M-26 0Q-24 -11 0 -11H20Q26 -11 26 0Z', cloth, 4) +
    form(curve(points('14,-8! 26,-24 26,-48 12,-64! 4,-58 14,-46 14,-26 4,-12!')), cloth, 5) +
    at(
      4,
      -54,
      form(box(-8, -34, 16, 46, 5), SNOW, 4) +
        form(box(-6, -42, 12, 10, 3), NIGHT, 2) +
        form(box(-5, 10, 10, 9, 3), pop, 2),
      1,
      -24,
    ) +
    form(box(-20, -20, 34, 5, 2.5), linen, 2) +
    fill(oval(-4, -22, 6, 2.6), CORAL);
  const light =
    form(oval(0, -3, 15, 5), linen, 2) +
    rod('M0 -4V-58', cloth, 4.5) +
    fill(oval(0, -68, 36), lamp, 0.4) +
    form(oval(0, -72, 20), '#FFF3C8', 6) +
    fill(oval(-7, -79, 5, 4), '#FFFFFF', 0.9);
  return at(-76, 0, light) + at(-22, 0, scope) + at(50, 0, rack);
};

/** It drinks from a flask and grows in spheres. */
export const plant: Piece = ({ leaf: green, metal }, eye) => {
  const ball = (x: number, y: number, r: number, colour: string) => {
    const leaves = Array.from({ length: Math.round(r * 0.9) }, (_, i) => {
      const [angle, reach] = [i * 2.4, r * 0.92 * Math.sqrt((i + 0.5) / (r * 0.9))];
      return leaf(
        x + Math.cos(angle) * reach,
        y + Math.sin(angle) * reach + 6,
        r * 0.42,
        angle * 57.3 + 90,
        i % 3 ? colour : pale(colour, 0.25),
        0.5,
      );
    });
    return (
      fill(oval(x, y, r), deep(colour, 0.9)) +
      leaves.reverse().join('') +
      soft(oval(x - r * 0.3, y - r * 0.4, r * 0.36, r * 0.26), '#FFFFFF', 0.4, 5)
    );
  };
  const flask = curve(points('-11,-96! -11,-70 -34,-34 -43,-12 -34,0 34,0 43,-12 34,-34 11,-70 11,-96!'));
  const fresh = mix(green, TEAL, 0.2);
  return (
    eye.ground(80, 44, 0.3) +
    line('M0 -20Q-4 -110 -4 -150M-2 -110Q26 -130 34 -158M-3 -100Q-26 -116 -38 -140', deep(green, 0.5), 6) +
    ball(36, -168, 28, green) +
    ball(-42, -152, 26, fresh) +
    ball(-2, -218, 44, mix(green, '#FFFFFF', 0.08)) +
    fill(flask, '#E9FBFA', 0.62) +
    clip(
      flask,
      fill(rect(-60, -34, 120, 60), '#7FD3D6', 0.75) +
        fill(oval(0, -34, 37, 5), '#C9F3F0', 0.9) +
        line('M0 -34Q-8 -18 -16 -10M0 -34Q8 -20 18 -12M0 -34Q2 -20 0 -8', '#FFFFFF', 2.4, 0.8),
    ) +
    line(flask, '#8FC4CC', 3) +
    fill(curve(points('-24,-34 -18,-44 -16,-42 -30,-14 -34,-14')), '#FFFFFF', 0.9) +
    form(box(-15, -102, 30, 9, 4.5), metal, 2.5)
  );
};

/** A face in five colours: she recognised herself at once. */
export const picture: Piece = ({ linen, cloth }, _, width, height) => {
  const [x, y] = [-width / 2, -height];
  const sheet = rect(x + 8, y + 8, width - 16, height - 16);
  const face =
    fill(sheet, '#E9F6F2') +
    fill(rect(x, y, width / 2, height), MARIGOLD) +
    fill(oval(0, -72, 33), NIGHT) +
    fill('M0 -106A33 34 0 0 1 0 -38Z', VIOLET) +
    fill(oval(0, -60, 18, 23), CORAL) +
    fill('M0 -83A18 23 0 0 1 0 -37Z', '#F7B39C') +
    fill('M-27 0Q-22 -26 0 -26V0Z', TEAL) +
    fill('M27 0Q22 -26 0 -26V0Z', GREEN) +
    fill(rect(-6, -41, 6, 18), CORAL) +
    fill(rect(0, -41, 6, 18), '#F7B39C') +
    line('M-11 -64h6M6 -64h6', NIGHT, 3) +
    fill(curve(points('-7,-49 0,-52 7,-49 0,-43')), '#D9304A');
  return (
    onWall(box(x, y, width, height, 12), 6, 8, 0.28) +
    form(box(x, y, width, height, 12), linen, 5) +
    clip(sheet, face + fill(`M${x} ${y}h50L${x} ${y + 90}Z`, '#FFFFFF', 0.18)) +
    line(box(x + 3, y + 3, width - 6, height - 6, 10), cloth, 2.4, 0.8)
  );
};

/** The lab's easel paints by itself when nobody looks. */
export const artCorner: Piece = ({ linen, cloth, metal, wood }) => {
  const canvas = box(-54, -196, 96, 104, 10);
  const tin = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      form('M-14 -22V-2Q0 4 14 -2V-22Z', linen, 4, fill(rect(-16, -14, 32, 9), colour)) +
        form(oval(0, -22, 14, 4.6), colour, 2) +
        fill('M6 -20V-9a3.4 3.4 0 0 0 6.8 0V-20Z', colour) +
        line('M-14 -20Q0 -48 14 -20', metal, 1.8),
    );
  const rings = [38, 29, 20, 11].map((r, i) => fill(oval(-6, -146, r), [TEAL, MARIGOLD, CORAL, SNOW][i])).join('');
  return (
    soft(oval(0, -6, 60, 13), '#2F4A5E', 0.34, 6) +
    at(
      -6,
      0,
      line('M0 -210L-38 -4M0 -210L34 -4M0 -210L4 -10', deep(wood, 0.8), 10) +
        line('M0 -210L-38 -4M0 -210L34 -4', wood, 7.4) +
        line('M-2 -206L-39 -6', '#FFFFFF', 1.8, 0.5),
    ) +
    onWall(canvas, 4, 5, 0.2) +
    form(canvas, SNOW, 4, rings + line('M-6 -108V-96M10 -116V-102M-24 -114V-104', TEAL, 6)) +
    form(box(-60, -92, 108, 10, 5), cloth, 4) +
    form(oval(-6, -206, 10), CORAL, 4) +
    at(42, 0, tin(0, -44, VIOLET) + tin(-12, 0, CORAL) + tin(16, -2, MARIGOLD))
  );
};

const TINTS = [
  [CORAL, '不脸红'],
  ['#F58A4C', '日出六点'],
  [MARIGOLD, '头条黄'],
  ['#D6C24E', '柠檬脾气'],
  [GREEN, '春季号'],
  ['#5DB98A', '薄荷假期'],
  [TEAL, '截稿夜'],
  ['#4A93B8', '周一蓝'],
  ['#5E86CE', '牛仔'],
  [VIOLET, '晚霞尾'],
  ['#A07CC6', '旧口红'],
  ['#C979B0', '初恋'],
  ['#E8688A', '心跳'],
] as const;

/** Thirteen swatches with names that no customer understands. */
export const stairs: Piece = ({ cloth, linen }, eye, width, height) => {
  const full = height - 8;
  const shares = TINTS.map((_, i) => 1.2 - (i / (TINTS.length - 1)) * 0.4);
  const sum = shares.reduce((a, b) => a + b, 0);
  const half = (y: number) => (width / 2 - 12) * (1 + (y / height) * 0.13);
  let y = 0;
  const steps = TINTS.map(([colour, words], i) => {
    const rise = (shares[i] / sum) * full;
    const [foot, front] = [y, rise * 0.7];
    y -= rise;
    const [w, up] = [half(foot), half(y)];
    const tread = poly(
      [
        [-w, foot - front + 2],
        [w, foot - front + 2],
        [up, y + 1],
        [-up, y + 1],
      ],
      6,
    );
    const label = rect(-w - 4, foot - front * 0.56, w * 2 + 8, front);
    return (
      fill(tread, lin([deep(linen, 1), SNOW])) +
      form(box(-w, foot - front, w * 2, front, 8), colour, 4, fill(label, SNOW)) +
      title(-w + 8 + words.length * front * 0.24, foot - front * 0.27, words, front * 0.46, NIGHT) +
      fill(box(w - 24, foot - front * 0.33, 15, front * 0.14, 2), colour)
    );
  });
  const rail = (side: number) => {
    const [x1, x2, top] = [side * (half(0) + 9), side * (half(-full) + 9), -full];
    const path = `M${num(x1)} -2V-52Q${num(x1)} -62 ${num(x1 + (x2 - x1) * 0.06)} -76L${num(x2)} ${num(top - 44)}`;
    return (
      line(path, deep(cloth, 0.9), 11) +
      line(path, cloth, 8.5) +
      at(-1.6, 0, line(path, '#FFFFFF', 2, 0.6)) +
      [0.25, 0.5, 0.75]
        .map(
          (k, i) =>
            line(`M${num(x1 + (x2 - x1) * k)} ${num(top * k)}v-46`, linen, 5) +
            knob(x1 + (x2 - x1) * k, top * k - 24, 6, SWATCHES[i]),
        )
        .join('')
    );
  };
  const shade = `M${num(-half(0) + 6)} 0L${num(-half(-full) + 6)} ${-full}H${num(half(-full) + 26)}L${num(half(0) + 26)} 6Z`;
  return (
    eye.ground(width - 16, 60, 0.34) + soft(shade, '#35587A', 0.26, 7) + steps.reverse().join('') + rail(-1) + rail(1)
  );
};

/** Six pills, one for each mood. */
export const drawers: Piece = ({ linen, metal, cloth }, eye, width) => {
  const half = width / 2 - 2;
  const bay = (i: number) => {
    const y = -104 + i * 16.6;
    return (
      form(box(-half + 7, y, (half - 7) * 2, 14, 7), [CORAL, MARIGOLD, GREEN, TEAL, VIOLET][i], 3) +
      fill(box(-8, y + 5, 16, 4, 2), SNOW)
    );
  };
  return (
    eye.ground(width - 16, 28, 0.32) +
    pair((side) => rod(`M${side * (half - 14)} -20V-2`, metal, 5)) +
    form(box(-half, -112, half * 2, 98, 22), linen, 7) +
    [0, 1, 2, 3, 4].map(bay).join('') +
    at(
      -14,
      -111,
      fill(box(-10, -23, 20, 22, 5), '#E9FBFA', 0.9) +
        fill(box(-10, -13, 20, 12, 4), CORAL) +
        line(box(-10, -23, 20, 22, 5), '#8FBAC2', 1.8) +
        form(box(-7, -28, 14, 7, 3), cloth, 2),
    ) +
    at(17, -111, form(oval(0, -10, 11), MARIGOLD, 4) + glint(-3, -14, 0.3))
  );
};

/** The belt comes in all colours and at no speed. */
export const treadmill: Piece = ({ linen, metal, cloth }, eye, width, height) => {
  const half = width / 2;
  const belt = poly(
    [
      [-half + 4, -10],
      [half - 8, -10],
      [half - 20, -40],
      [-half + 18, -40],
    ],
    10,
  );
  const coat = curve(
    points('-30,-142! -16,-150 4,-149 18,-141! 32,-116 37,-76 33,-46! 10,-40 -10,-42 -36,-48! -38,-84 -34,-116'),
  );
  return (
    eye.ground(width - 12, 46, 0.32) +
    form(box(-half + 2, -15, width - 8, 14, 7), cloth, 4) +
    form(
      belt,
      NIGHT,
      4,
      SWATCHES.map((colour, i) => fill(rect(-half, -38 + i * 6.2, width, 4), colour, 0.95)).join(''),
    ) +
    pair((side) => rod(`M${side * (half - 16)} -16V${-height + 44}`, linen, 7)) +
    form(oval(2, -height + 30, half - 16, 19), linen, 6) +
    form(oval(24, -height + 29, 14, 11), cloth, 3) +
    line(`M15 ${-height + 30}l5 -5l4 8l5 -10l5 6`, '#FFFFFF', 1.8) +
    at(
      -20,
      -14,
      soft(coat, '#35587A', 0.3, 5) +
        form(
          coat,
          CORAL,
          8,
          fill(rect(-60, -100, 120, 20), SNOW) +
            fill(rect(-60, -74, 120, 20), MARIGOLD) +
            line('M-6 -146Q-2 -96 -8 -44', deep(CORAL, 1), 3, 0.5),
        ) +
        form(curve(points('-24,-148! -6,-155 14,-148! 6,-132 -4,-127 -16,-132')), pale(CORAL, 0.35), 4) +
        [-114, -90, -64].map((y) => knob(3, y, 3.6, TEAL)).join('') +
        at(
          30,
          -92,
          line('M0 -8V2', metal, 1.5) + form(box(-9, 1, 19, 13, 4), SNOW, 2) + title(0.5, 7.5, '明天', 7.6, '#F0503A'),
          1,
          8,
        ),
      0.88,
    )
  );
};

/** Friends, arranged like a molecule. */
export const photoWall: Piece = ({ linen, metal }, _, width, height) => {
  const [left, top] = [-width / 2, -height];
  const ground = (colour: string) => fill(rect(-60, -60, 120, 120), colour);
  const lens = fill(oval(0, 0, 17), NIGHT) + fill(oval(0, 0, 11), '#6FC7CC') + fill(oval(-4, -4, 3.4), '#FFFFFF');
  const cat =
    fill(oval(0, 16, 19, 17), NIGHT) +
    fill(oval(0, -6, 13, 12), NIGHT) +
    fill('M-13 -8L-12 -22L-3 -16ZM13 -8L12 -22L3 -16Z', NIGHT) +
    fill(oval(-5, -7, 2.6), MARIGOLD) +
    fill(oval(5, -7, 2.6), MARIGOLD);
  const list = [
    [
      74,
      84,
      50,
      CORAL,
      ground('#FFE3C9') +
        at(0, -2, friend('#D3935F', '#5A3A34', TEAL)) +
        fill(rect(-50, 19, 100, 40), NIGHT) +
        title(0, 27.5, '晚晴专栏', 11.5),
    ],
    [160, 40, 32, MARIGOLD, ground('#D9F0EC') + at(0, 2, cat, 0.86)],
    [196, 110, 31, TEAL, ground('#FFE9B8') + at(0, -4, friend('#FFD6BE', '#C8552E', CORAL), 0.72)],
    [136, 142, 27, VIOLET, ground('#E9F6F2') + lens],
    [34, 150, 25, GREEN, ground('#F6D9E6') + at(0, -4, friend('#F0B68E', '#4A3C58', '#B79CED'), 0.6)],
  ] as const;
  const bonds = [
    [0, 1],
    [1, 2],
    [2, 3],
    [0, 3],
    [0, 4],
  ].map(([a, b]) => `M${left + list[a][0]} ${top + list[a][1]}L${left + list[b][0]} ${top + list[b][1]}`);
  return (
    at(4, 6, line(bonds.join(''), '#35587A', 9, 0.16)) +
    line(bonds.join(''), deep(linen, 1), 9) +
    line(bonds.join(''), metal, 6) +
    list
      .map(([x, y, r, colour, art]) =>
        at(
          left + x,
          top + y,
          onWall(oval(0, 0, r), 5, 7, 0.26) +
            form(oval(0, 0, r), colour, 5) +
            fill(oval(0, 0, r - 6), SNOW) +
            clip(oval(0, 0, r - 7), art + fill(`M${-r} ${-r}h${r}L${-r} ${r * 0.6}Z`, '#FFFFFF', 0.22)),
        ),
      )
      .join('')
  );
};

/** Tulips of glass for a plant of felt: nobody has ever watered it. */
export const pot: Piece = ({ leaf: green, linen, metal, cloth }, eye, width, height) => {
  const paddle = (x: number, y: number, w: number, h: number, turn: number, colour: string) => {
    const d = oval(0, -h / 2, w / 2, h / 2);
    const spots = Array.from({ length: 9 }, (_, i) =>
      fill(oval(((i * 13) % 25) - 12, -h * (0.16 + ((i * 7) % 10) * 0.075), 2), '#FFFFFF', 0.85),
    ).join('');
    return at(x, y, form(d, colour, 7, spots), 1, turn);
  };
  const tall = height - 84;
  const flower = (x: number, y: number) => bloom(x, y, 11, CORAL, MARIGOLD);
  return (
    eye.ground(width - 54, 34, 0.32) +
    rod('M-22 -36L-31 -1M22 -36L31 -1M0 -26V0', metal, 4.5) +
    paddle(0, -66, 46, tall * 0.62, 0, green) +
    paddle(-14, -72 - tall * 0.34, 32, tall * 0.4, -42, mix(green, '#FFFFFF', 0.14)) +
    paddle(15, -72 - tall * 0.42, 30, tall * 0.36, 46, mix(green, TEAL, 0.25)) +
    paddle(2, -58 - tall * 0.6, 38, tall * 0.42, 6, mix(green, '#FFFFFF', 0.1)) +
    flower(6, -62 - tall) +
    flower(-41, -96 - tall * 0.58) +
    form(
      curve(points('-34,-72! 34,-72! 32,-40 18,-20 0,-15 -18,-20 -32,-40')),
      linen,
      7,
      fill(rect(-40, -58, 80, 9), CORAL) + fill(rect(-40, -46, 80, 9), MARIGOLD) + fill(rect(-40, -34, 80, 9), cloth),
    ) +
    form(box(-37, -78, 74, 11, 5.5), linen, 3)
  );
};

/** A bubble with good reception. */
export const television: Piece = (theme, _, width, height) => {
  const { cloth, linen } = theme;
  const half = width / 2;
  const [x, y, w, h] = [-half + 14, -height + 14, width - 28, height - 40];
  return (
    form('M-34 0Q-30 -9 -8 -10V-20H8V-10Q30 -9 34 0Z', linen, 3) +
    form(box(-half, -height + 2, width, height - 18, 46), cloth, 9) +
    line(box(x - 4, y - 4, w + 8, h + 8, [37, 37, 17, 17]), linen, 4) +
    clip(
      box(x, y, w, h, [33, 33, 14, 14]),
      fashionWeek(theme, x, y, w, h) + fill(oval(x + 34, y + 16, 22, 8), '#FFFFFF', 0.4),
    ) +
    [CORAL, MARIGOLD, GREEN].map((colour, i) => knob(-12 + i * 12, -21, 3.6, colour)).join('')
  );
};

/** A capsule of records, sorted by how they feel. */
export const tvBench: Piece = ({ linen, metal, cloth }, eye, width) => {
  const half = width / 2;
  return (
    eye.ground(width - 30, 34, 0.32) +
    pair((side) => rod(`M${side * (half - 46)} -22L${side * (half - 38)} -1`, metal, 5)) +
    form(box(-half, -84, width, 66, 33), linen, 8) +
    [-68, -34, 0, 34, 68]
      .map(
        (x, i) =>
          form(oval(x, -51, 15.5), SWATCHES[i], 4) +
          fill(oval(x, -51, 5.4), SNOW) +
          line(`M${x - 9} -56q4 -6 9 -6`, '#FFFFFF', 2, 0.7),
      )
      .join('') +
    line(box(-half + 5, -79, width - 10, 56, 28), cloth, 2.6, 0.8)
  );
};

/** Three drops that fell softly. */
export const cushions: Piece = ({ linen }, _, width) => {
  const drop = (x: number, colour: string, turn: number, inside = '') => {
    const d = curve(points('0,-66! 10,-48 29,-28 22,-4 0,2 -22,-4 -29,-28 -10,-48'));
    return at(
      x,
      0,
      at(4, 6, soft(d, '#35587A', 0.32, 4)) +
        form(d, colour, 9, inside) +
        fill(oval(-11, -26, 4.4, 8), '#FFFFFF', 0.75),
      1,
      turn,
    );
  };
  const ball = oval(2, -26, 27);
  return (
    drop(width * -0.32, MARIGOLD, -9) +
    drop(width * 0.35, VIOLET, 10) +
    at(4, 6, soft(ball, '#35587A', 0.3, 4)) +
    form(ball, linen, 9, fill(rect(-30, -36, 64, 9), CORAL) + fill(rect(-30, -24, 64, 9), TEAL))
  );
};

/** A mushroom for meetings; the macarons are samples. */
export const diningTable: Piece = ({ linen, cloth }, eye, width) => {
  const half = width / 2;
  const chair = (side: number, colour: string) =>
    at(
      side * (half - 25),
      0,
      form('M-5 -44H5L17 -3Q0 3 -17 -3Z', linen, 4) +
        form(curve(points('-24,-56! -27,-92 -14,-112 14,-112 27,-92 24,-56! 0,-48')), linen, 6) +
        form(curve(points('-17,-60! -19,-88 -10,-102 10,-102 19,-88 17,-60! 0,-55')), colour, 5) +
        form(oval(0, -50, 25, 10), colour, 5),
    );
  const macaron = (x: number, y: number, colour: string) =>
    at(
      x,
      y,
      fill(oval(0, 0, 8, 4.6), deep(colour, 0.4)) +
        fill(rect(-7, -4, 14, 3), SNOW) +
        form(oval(0, -6, 8, 4.6), colour, 2),
    );
  const glass = (x: number, colour: string) =>
    at(
      x,
      -80,
      fill('M-7 -20H7L5 0H-5Z', '#FFFFFF', 0.8) +
        fill('M-6.3 -14H6.3L5 0H-5Z', colour) +
        line('M2 -18l6 -12', CORAL, 2.4),
    );
  return (
    eye.ground(width - 30, 46, 0.32) +
    chair(-1, CORAL) +
    chair(1, MARIGOLD) +
    form(curve(points('-7,-74! 7,-74! 9,-34 32,-4 0,3 -32,-4 -9,-34')), linen, 5) +
    soft(oval(0, -60, 52, 8), '#35587A', 0.26, 5) +
    form(`M${-half + 29} -79v6A${half - 29} 18 0 0 0 ${half - 29} -73v-6Z`, cloth, 3) +
    form(oval(0, -79, half - 29, 18), SNOW, 5) +
    macaron(-10, -80, VIOLET) +
    macaron(9, -80, GREEN) +
    macaron(0, -88, CORAL) +
    glass(-36, TEAL) +
    glass(38, MARIGOLD)
  );
};

/** A lid for her thoughts. */
export const armchair: Piece = ({ linen, metal, cloth }, eye, _, height) => {
  const [y, r] = [-height + 64, 63];
  const hollow = oval(-3, y + 5, 48, 49);
  return (
    eye.ground(80, 40, 0.34) +
    form('M-9 -40H9L34 -5Q0 4 -34 -5Z', metal, 4) +
    form(oval(0, y, r, r), linen, 12) +
    form(hollow, deep(CORAL, 0.35), 8) +
    clip(
      hollow,
      form(oval(-3, y - 4, 47, 44), CORAL, 8, soft(oval(-14, y - 28, 20, 9), '#FFFFFF', 0.4, 6)) +
        form(box(-52, y + 22, 98, 40, 17), MARIGOLD, 9) +
        at(-6, y + 10, form(oval(0, 0, 19, 17), cloth, 6) + line('M-12 -4Q0 4 12 -4', SNOW, 3)),
    ) +
    line(hollow, SNOW, 4) +
    glint(-46, y - 34, 0.9, -48)
  );
};

/** A tin of "headline yellow", size XXL. */
export const sideTable: Piece = ({ linen, metal }, eye, width, height) => {
  const half = width / 2 - 5;
  const top = -height + 13;
  const body = `M${-half} ${top}V-9Q0 9 ${half} -9V${top}Z`;
  const run = at(-half, top, fill(drips(half * 2, [22, 34, 16, 28, 40, 20]), MARIGOLD));
  return (
    eye.ground(width - 22, 30, 0.34) +
    line(`M${-half} ${top + 12}Q${-half - 10} -4 0 -2`, metal, 3) +
    form(body, linen, 7, at(0, 14, title(0, -24, '头条黄', 15, NIGHT)) + run) +
    form(oval(0, top, half + 2, 12), metal, 4) +
    form(oval(0, top - 1, half - 4, 9), MARIGOLD, 3) +
    fill(oval(-14, top - 4, 11, 2.4), '#FFFFFF', 0.6)
  );
};

/** Tulips in test tubes. All results positive. */
export const flowers: Piece = ({ leaf: green, wood }) => {
  const tulip = (x: number, h: number, colour: string, turn: number) =>
    at(
      x,
      -10,
      line(`M0 0V${-h}`, deep(green, 0.3), 3) +
        leaf(0, -24, 28, turn > 0 ? 24 : -24, green) +
        at(
          0,
          -h,
          form(
            curve(points('-11,-4! -13,-18 -8,-25! -4,-18 0,-27! 4,-18 8,-25! 13,-18 11,-4! 0,3')),
            colour,
            4,
            line('M0 0V-20', deep(colour, 1), 2, 0.4),
          ),
        ),
      1,
      turn,
    );
  const tube = (x: number) =>
    fill(box(x - 7, -44, 14, 40, 7), '#E9FBFA', 0.72) +
    fill(`M${x - 7} -26H${x + 7}V-11A7 7 0 0 1 ${x - 7} -11Z`, '#7FD3D6', 0.7) +
    line(box(x - 7, -44, 14, 40, 7), '#8FC4CC', 2) +
    fill(box(x - 4, -38, 2.6, 24, 1.3), '#FFFFFF', 0.9);
  return (
    tulip(-22, 54, CORAL, -7) +
    tulip(0, 66, MARIGOLD, 1) +
    tulip(22, 52, VIOLET, 8) +
    [-22, 0, 22].map(tube).join('') +
    form(box(-35, -30, 70, 8, 4), wood, 2.5) +
    form(box(-35, -8, 70, 9, 4), wood, 3) +
    plumCard(17, -19)
  );
};

/** Glass between white tubes; the beads count the days until the launch. */
export const railing: Piece = ({ linen, cloth }, _, width, height) => {
  const half = width / 2;
  const pane = box(-half + 9, -height + 14, width - 14, height - 20, 9);
  return (
    fill(pane, '#CFF1F2', 0.3) +
    line(pane, '#FFFFFF', 2.6, 0.85) +
    fill(
      poly(
        [
          [-half + 30, -height + 15],
          [-half + 50, -height + 15],
          [-half + 28, -7],
          [-half + 12, -7],
        ],
        1,
      ),
      '#FFFFFF',
      0.28,
    ) +
    line(`M${-half + 8} -28H${half + 4}`, linen, 3) +
    SWATCHES.map((colour, i) => knob(-half + 32 + i * 22, -28, 6, colour)).join('') +
    rod(`M${-half + 3} 0V${-height + 8}`, linen, 6) +
    line(`M${-half} ${-height + 6}H${half}`, deep(cloth, 0.9), 10) +
    line(`M${-half} ${-height + 6}H${half}`, cloth, 7.5) +
    line(`M${-half} ${-height + 4}H${half}`, '#FFFFFF', 1.8, 0.7)
  );
};

/** Three pebbles that the paint has polished. */
export const sofa: Piece = ({ cloth, linen, metal }, eye, width, height) => {
  const half = width / 2;
  const pebble = (list: string, colour: string) => form(curve(points(list)), colour, 13);
  return (
    eye.ground(width - 40, 50, 0.36) +
    pair((side) => rod(`M${side * (half - 44)} -18L${side * (half - 36)} -1`, metal, 6)) +
    pebble(
      `${-half + 8},-62 ${-half + 12},-112 ${-half + 46},${-height + 12} -54,${-height + 2} -6,${-height + 24} 6,-96 0,-50 -70,-34`,
      mix(cloth, '#FFFFFF', 0.06),
    ) +
    pebble(
      `${half - 8},-58 ${half - 12},-98 ${half - 44},${-height + 34} 52,${-height + 26} 4,${-height + 44} -22,-92 0,-50 70,-34`,
      mix(cloth, '#9FE0DC', 0.42),
    ) +
    soft(oval(0, -70, half - 34, 12), deep(cloth, 1), 0.5, 7) +
    pebble(
      `${-half + 2},-44 ${-half + 18},-66 -60,-72 0,-68 60,-72 ${half - 18},-66 ${half - 2},-44 ${half - 22},-18 60,-11 -60,-11 ${-half + 22},-18`,
      cloth,
    ) +
    soft(oval(-30, -61, 70, 4), '#FFFFFF', 0.6, 3) +
    line(`M${-half + 16} -32Q0 -14 ${half - 16} -32`, linen, 3, 0.9)
  );
};

/** The lab's bookcase: a paint-maker's swatch fan. The books have to match. */
export const bookcase: Piece = ({ linen, metal, pop }, eye, width, height) => {
  const long = height - 30;
  const blade = (colour: string, i: number) => {
    const turn = (i - 2) * 6.1;
    const d = `M-13 -6L-20 ${-long + 20}Q-20 ${-long} 0 ${-long}Q20 ${-long} 20 ${-long + 20}L13 -6Z`;
    const niches = [0, 1, 2, 3].map((row) => {
      const foot = -68 - row * 49;
      const half = 10.5 + row * 1.4;
      const hole = box(-half, foot - 37, half * 2, 37, 3);
      const tints = [deep(colour, 0.25), pale(colour, 0.2), pale(colour, 0.55), colour];
      const books = [0, 1, 2].map((b) => {
        const [w, h] = [(half * 2) / 3 - 0.6, 25 + ((b * 5 + row * 3 + i * 4) % 9)];
        return form(
          box(-half + b * (w + 0.6), foot - h, w, h, 1.5),
          tints[(b + row) % 4],
          1.6,
          fill(rect(-half + b * (w + 0.6), foot - h + 5, w, 2.5), '#FFFFFF', 0.7),
        );
      });
      return (
        fill(hole, lin([deep(colour, 1), deep(colour, 0.7)])) +
        clip(hole, books.join('') + fill(rect(-half, foot - 37, half * 2, 6), '#3A2A4E', 0.25)) +
        line(`M${num(-half - 2)} ${foot + 1}h${num(half * 2 + 4)}`, '#FFFFFF', 2.4, 0.85)
      );
    });
    const label = form(box(-12, -long + 10, 24, 13, 4), '#FFFDF8', 2) + line(`M-7 ${-long + 16.5}h14`, colour, 2.4);
    return at(0, -24, soft(d, '#3E5A66', 0.28, 5) + form(d, colour, 5, niches.join('')) + label, 1, turn);
  };
  return (
    eye.ground(width - 40, 36, 0.34) +
    [0, 4, 1, 3, 2].map((i) => blade(SWATCHES[i], i)).join('') +
    form(
      poly(
        [
          [-46, -30],
          [46, -30],
          [54, 0],
          [-54, 0],
        ],
        10,
      ),
      linen,
      6,
    ) +
    line('M-40 -9H40', pop, 4) +
    form(oval(0, -34, 13), metal, 4) +
    knob(0, -34, 6, pop)
  );
};
