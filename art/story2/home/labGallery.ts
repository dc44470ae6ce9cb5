/** What else stands along the colour lab's gallery. */
import {
  at,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
  knob,
  line,
  onWall,
  oval,
  pair,
  pale,
  poly,
  rect,
  soft,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { title } from '../print';
import { CORAL, GREEN, MARIGOLD, NIGHT, SNOW, SWATCHES, TEAL, VIOLET } from './lab';
import { friend, type Piece, rod } from './motifs';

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
