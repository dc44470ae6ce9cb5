/** The bed under the clouds and what belongs to it. What stands has its front foot at 0,0. */
import {
  at,
  blur,
  box,
  clip,
  deep,
  fill,
  glow,
  knit,
  knob,
  line,
  mix,
  onWall,
  oval,
  pair,
  poly,
  puff,
  soft,
  star,
  type Theme,
} from '../../kit';
import { cloud, PUFF, SKY, scallopedOval } from '../../kit/plush';
import { actor } from '../../person/actor';
import { team } from '../../person/team';
import { form, type Piece } from '../../room/form';
import { BED, bedFrame, HEAD, shadeDown } from './motifs';

/** The large carpet: one thick cloud with the moon on it. */
export function carpet({ wall, pop, linen }: Theme): string {
  const edge = (inset: number) => scallopedOval(226 - inset, 50 - inset * 0.5, 18);
  const star5 = (x: number, y: number, r: number) =>
    `<g transform="translate(${x} ${y}) scale(1 .46)">${fill(star(0, 0, r), pop)}</g>`;
  const moon = `<g transform="scale(1 .46)">${fill('M14 -62A64 64 0 1 0 62 18A56 56 0 0 1 14 -62Z', pop)}</g>`;
  return (
    at(6, 9, blur(fill(edge(0), '#5B3A6E'), 7, 0.36)) +
    form(edge(0), linen, 8) +
    fill(edge(17), mix(wall, '#7FA8EA', 0.4)) +
    line(edge(17), '#FFFFFF', 3, 0.7) +
    moon +
    star5(-128, -8, 17) +
    star5(-92, 18, 10) +
    star5(118, 10, 15) +
    star5(96, -18, 9) +
    star5(152, -10, 8)
  );
}

export const bed: Piece = (_, theme, eye) => {
  const { wall, pop, wood } = theme;
  const back = cloud(0, -6, 372, 222);
  const inner = cloud(0, -22, 318, 180);
  const tufts = [
    [-84, -84],
    [-28, -112],
    [34, -108],
    [88, -78],
    [0, -62],
  ].map(([x, y]) => soft(oval(x + 2, y + 4, 11, 8), deep(wall, 1), 0.5, 3) + knob(x, y, 5, pop));
  return (
    eye.ground(340, BED.depth) +
    eye.far(BED.depth, at(0, HEAD, onWall(back, 10, 4) + form(back, wood, 8) + form(inner, SKY, 15, tufts.join('')))) +
    bedFrame(theme, eye)
  );
};

/** The knitted cover: it lies on the right two thirds and hangs over the front. */
export const bedding: Piece = (_, theme, eye) => {
  const { pop, pop2, linen } = theme;
  const { half, depth, top } = BED;
  const p = (x: number, d: number) => eye.back([x, top - 7], d);
  const hem = [148, 120, 92, 64, 36, 8, -20].map((x, i) => `Q${x + 14} ${i % 2 ? -27 : -21} ${x} -25`).join('');
  const d = `M${p(-46, depth - 16)}L${p(half - 4, depth - 16)}Q${half + 7} ${top - 8} ${half + 5} ${top + 22}L${half + 2} -34${hem}L-48 -34L-50 ${top + 10}Z`;
  const seams = [0, 44, 88, 132].map(
    (x) =>
      line(`M${p(x, depth)}L${x} ${top + 8}V-20`, deep(pop, 0.9), 3, 0.3) +
      line(`M${x + 4} ${top + 10}V-22`, '#FFFFFF', 2, 0.4),
  );
  const moons = [22, 110].map((x) => fill(cloud(x, -48, 42, 19), '#FFFFFF', 0.92));
  const fold = poly(
    [[...p(-50, depth - 12)], [...p(-14, depth - 12)], [-14, top - 2], [-16, -38], [-56, -38], [-58, top + 4]],
    12,
  );
  const tassels = Array.from({ length: 12 }, (_, i) => line(`M${-8 + i * 15} -26v13`, i % 4 ? pop : pop2, 4.4));
  return (
    tassels.join('') +
    form(
      d,
      pop,
      10,
      knit(d, pop) +
        seams.join('') +
        shadeDown(pop, top + 8, -14) +
        moons.join('') +
        blur(line(`M-40 ${top + 4}H160`, '#FFFFFF', 9), 4, 0.55),
    ) +
    form(
      fold,
      linen,
      7,
      [-46, -38].map((x) => line(`M${x + 6} ${top - 40}L${x} ${top + 4}V-36`, pop2, 2.6, 0.7)).join(''),
    )
  );
};

export const pillow: Piece = (_, { linen, pop, pop2, cloth }, eye) => {
  const thrown = (d: string) => at(4, 8, blur(fill(d, '#5B4A8A'), 5, 0.28));
  const large = puff(-152, -176, 118, 80, 8);
  const star5 = star(-26, -128, 43, 5, 0.62, 0.5);
  const puffCloud = cloud(78, -112, 132, 74);
  return eye.far(
    BED.depth * 0.55,
    thrown(puffCloud) +
      form(
        puffCloud,
        PUFF,
        10,
        fill(oval(64, -146, 4, 5), cloth) + fill(oval(90, -146, 4, 5), cloth) + line('M71 -138q6 7 12 0', cloth, 3),
      ) +
      thrown(large) +
      form(large, linen, 11, line('M-54 -180v96', pop2, 4, 0.7) + line('M-62 -180v96', pop2, 2, 0.6)) +
      thrown(star5) +
      form(star5, pop, 9, line(star(-26, -128, 34, 5, 0.62, 0.5), '#FFFFFF', 2.6, 0.8, 'stroke-dasharray="6 6"')),
  );
};

/** Mia only wanted to try the bed. The rest of her is under the cover. */
export const sleepingMia = () =>
  soft(oval(-98, -112, 50, 12), '#5B4A8A', 0.4, 6) +
  clip(
    'M-260 -300H-44V20H-260Z',
    at(-54, -130, at(0, -236, actor(team.mia, { eyes: 'closed', mouth: 'smile' })), 0.34, -80),
  );

/** A round table with a drawer, as high as the mattress. */
export const bedside: Piece = (_, { wood, wood2, pop2 }, eye) =>
  eye.ground(70, 40) +
  pair((side) =>
    form(
      poly(
        [
          [side * 22 - 6, -46],
          [side * 22 + 6, -46],
          [side * 32 + 4, 0],
          [side * 32 - 4, 0],
        ],
        3,
      ),
      wood,
      4,
    ),
  ) +
  form(box(-36, -96, 72, 56, [10, 10, 20, 20]), wood2, 7, line('M-30 -68H30', deep(wood2, 0.9), 2.5, 0.5)) +
  knob(0, -55, 5, pop2) +
  knob(0, -81, 5, pop2) +
  at(0, 7, form(oval(0, -108, 43, 15), deep(wood, 0.4), 3)) +
  form(oval(0, -108, 43, 15), wood, 5);

/** The moon on a stand. */
export const ornament = ({ wood, pop2, glow: lamp }: Theme) => {
  const crescent = 'M12 -112A38 38 0 1 0 34 -50A33 33 0 0 1 12 -112Z';
  return (
    glow(4, -74, 84, lamp, 0.95) +
    form('M-24 0Q-22 -12 0 -13Q22 -12 24 0Z', pop2, 4) +
    line('M0 -12V-36', wood, 6) +
    form(crescent, '#FFE58F', 8) +
    fill(oval(-16, -82, 5, 12), '#FFFFFF', 0.85) +
    line('M20 -98V-82', pop2, 2) +
    form(star(20, -74, 10), '#FFF6CF', 3)
  );
};
