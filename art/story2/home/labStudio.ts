/** Where she cuts and sews in the colour lab: round, glossy, and sorted. */
import {
  at,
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
  oval,
  type Point,
  pale,
  poly,
  rect,
  soft,
  sym,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { CORAL, GREEN, MARIGOLD, NIGHT, SNOW, SWATCHES, TEAL, VIOLET } from './lab';
import { type Piece, rod } from './motifs';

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
