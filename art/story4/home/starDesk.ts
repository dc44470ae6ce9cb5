/** Her desk under the stars. What stands has its front foot at 0,0. */
import {
  at,
  box,
  clip,
  curve,
  deep,
  fill,
  glow,
  grain,
  knob,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  pair,
  poly,
  star,
  type Theme,
} from '../../kit';
import { cloud, crescent, rod } from '../../kit/plush';
import { form, type Piece } from '../../room/form';
import { COATS, catHead } from './cats';
import { MOON, NIGHT } from './star';

/** A walnut desk under an open dome; the telescope has found the moon. Screen and lamp have room before it. */
export const desk: Piece = (_, _theme, eye) => {
  const [walnut, brass, night] = ['#9A6446', '#FFC93C', '#4C55B8'];
  const dome = 'M-104 -112V-154A104 106 0 0 1 104 -154V-112Z';
  const slit = 'M-62 -112V-160A66 96 0 0 1 -30 -254A104 106 0 0 1 26 -256A70 100 0 0 0 16 -160V-112Z';
  const ribs = [-84, 48, 82].map((x) => line(`M${x} -112Q${x * 1.02} -206 ${x * 0.34} -262`, '#8F96DE', 4, 0.6));
  const stars = [
    [-40, -206, 5],
    [4, -236, 6],
    [-14, -188, 4],
    [-44, -168, 3.4],
    [-2, -150, 5],
  ].map(([x, y, r]) => fill(star(x, y, r), '#FFF0B0'));
  const tube = at(
    -32,
    -218,
    form(box(-40, -12, 58, 24, 8), brass, 6) +
      form(box(14, -17, 40, 34, 9), mix(brass, '#FFFFFF', 0.3), 6) +
      form(oval(55, 0, 7, 18), '#BFE3FF', 3) +
      form(box(-56, -7, 20, 14, 5), walnut, 3) +
      form(box(-20, -15, 9, 30, 3), '#E2504A', 3),
    1,
    -128,
  );
  const leg = (x: number) => {
    const d = poly(
      [
        [x - 9, -100],
        [x + 9, -100],
        [x * 1.06 + 4, 0],
        [x * 1.06 - 4, 0],
      ],
      3,
    );
    return form(d, walnut, 4, fill(box(x - 20, -14, 50, 16, 0), brass));
  };
  const [l, r] = [eye.back([-110, -112], 60), eye.back([110, -112], 60)];
  const top = poly(
    [
      [...l, 14],
      [...r, 14],
      [113, -104, 8],
      [-113, -104, 8],
    ],
    8,
  );
  return (
    eye.ground(210, 60) +
    eye.far(
      50,
      pair((side) => leg(side * 92)),
    ) +
    form(top, walnut, 5, grain(-110, -160, 220, 56, walnut, 4)) +
    eye.far(
      34,
      onWall(dome, 8, 6) +
        form(dome, '#C3C9F8', 14, ribs.join('')) +
        form(slit, night, 5, stars.join('')) +
        line(slit, brass, 5) +
        tube +
        form(box(-110, -124, 220, 15, 7), brass, 4),
    ) +
    form(box(-115, -112, 230, 30, 9), walnut, 6, [-60, 0, 60].map((x) => fill(star(x, -97, 8), brass)).join('')) +
    leg(-98) +
    leg(98)
  );
};

/** A round screen like a ship's window, a rocket full of pencils and her cocoa. */
export const deskSet = ({ wood, metal, pop2 }: Theme) => {
  const screen = oval(-6, -62, 36);
  const pencil = (x: number, colour: string, turn: number) =>
    at(x, -54, form('M-3 0V-26L0 -34L3 -26V0Z', colour, 2), 1, turn);
  const body = 'M60 -8Q54 -36 62 -56H86Q94 -36 88 -8Z';
  return (
    glow(-6, -62, 70, '#BFD0FF', 0.7) +
    form('M-28 0Q-26 -12 -6 -13Q14 -12 16 0Z', metal, 3) +
    line('M-6 -14V-26', deep(metal, 0.6), 10) +
    form(oval(-6, -62, 45), metal, 6) +
    fill(screen, lin(['#3F4FA8', '#7C83E0', '#D9B6EA'])) +
    clip(
      screen,
      fill(oval(-2, -70, 15), '#FFF3BD') +
        fill(cloud(-22, -44, 46, 20), '#FFFFFF', 0.95) +
        fill(cloud(20, -36, 44, 22), '#E6E4FF', 0.95) +
        fill(star(-26, -76, 4), '#FFFFFF') +
        fill(star(18, -86, 3), '#FFFFFF'),
    ) +
    line('M-31 -76Q-24 -90 -10 -92', '#FFFFFF', 4, 0.7) +
    pencil(66, pop2, -9) +
    pencil(74, '#FFD063', 2) +
    pencil(82, '#7FA8EA', 11) +
    pair((side) => form(`M${74 + side * 11} -26L${74 + side * 26} 0H${74 + side * 10}Z`, pop2, 3)) +
    form(body, '#F4F3FF', 5) +
    form(oval(74, -34, 7.5), '#9FD0FF', 2) +
    line(oval(74, -34, 7.5), metal, 2.6) +
    form('M-92 -27H-64V-8Q-64 0 -78 0Q-92 0 -92 -8Z', NIGHT, 4, fill(star(-78, -13, 7), MOON)) +
    line('M-92 -20q-10 2 -6 10q2 4 7 3', NIGHT, 4) +
    form(oval(-78, -27, 14, 4.4), '#8A5540', 2) +
    fill(oval(-82, -28, 5, 2.4), '#FFFFFF') +
    fill(oval(-74, -27, 4, 2), '#FFFFFF') +
    line('M-70 2H-40', wood, 3, 0.4)
  );
};

/** An egg chair from behind: half a moon that turns on a brass star. */
export const chair: Piece = (_, { metal, pop }, eye) => {
  const shell = curve([
    [-48, -146],
    [0, -140],
    [48, -146],
    [56, -112],
    [44, -70],
    [0, -50],
    [-44, -70],
    [-56, -112],
  ]);
  const rim = oval(0, -146, 49, 16);
  return (
    eye.ground(96, 36) +
    [-42, -18, 18, 42].map((x, i) => rod(`M0 -18L${x} ${i % 3 ? -1 : -8}`, metal, 7)).join('') +
    [-42, -18, 18, 42].map((x, i) => knob(x, i % 3 ? -2 : -9, 4.6, '#6A4A78')).join('') +
    rod('M0 -52V-18', metal, 10) +
    form(
      shell,
      '#DADBFF',
      11,
      fill(star(0, -98, 23, 5, 0.6, 0.4), metal) +
        line(star(0, -98, 29, 5, 0.6, 0.4), '#FFFFFF', 2.4, 0.9, 'stroke-dasharray="5 6"'),
    ) +
    form(rim, '#DADBFF', 4) +
    fill(oval(0, -145, 42, 11.5), deep(NIGHT, 0.5)) +
    clip(oval(0, -145, 42, 11.5), form(oval(2, -134, 38, 15), pop, 5))
  );
};

/** A chart that rolls down, and a month of moons beneath it. */
export function picture({ wood, metal, pop2 }: Theme): string {
  const paper = box(-52, -76, 104, 122, 3);
  const phases = [-48, -24, 0, 24, 48].map((x, i) => {
    const y = 74 + (1 - (x / 48) ** 2) * 9;
    const full = i === 2;
    return (
      onWall(oval(x, y, 11), 2, 4) +
      form(oval(x, y, full ? 14 : 10.5), full ? MOON : NIGHT, 3) +
      (full
        ? ''
        : fill(
            x < 0 ? crescent(x, y, 9) : `M${x - 3} ${y - 9}A9 9 0 1 1 ${x - 3} ${y + 9}A13 13 0 0 0 ${x - 3} ${y - 9}Z`,
            MOON,
          ))
    );
  });
  const rays = Array.from({ length: 12 }, (_, i) => {
    const a = (i / 12) * Math.PI * 2;
    return `M${num(Math.cos(a) * 24)} ${num(-16 + Math.sin(a) * 24)}L${num(Math.cos(a) * 38)} ${num(-16 + Math.sin(a) * 38)}`;
  });
  return (
    line('M-34 -80L0 -94L34 -80', metal, 2.6) +
    knob(0, -94, 5, metal) +
    onWall(paper, 5, 9) +
    form(paper, NIGHT, 4) +
    line(oval(0, -16, 40), metal, 2.4) +
    line(rays.join(''), '#FFFFFF', 2, 0.6) +
    line(oval(0, -16, 24), '#FFFFFF', 1.6, 0.7) +
    at(0, -14, catHead(COATS[0]), 0.32) +
    [
      [-40, -64],
      [40, -64],
      [-40, 32],
      [40, 32],
    ]
      .map(([x, y]) => fill(star(x, y, 5), metal))
      .join('') +
    form(box(-60, -84, 120, 12, 6), wood, 3) +
    form(box(-60, 40, 120, 12, 6), wood, 3) +
    pair((side) => knob(side * 61, -78, 7, pop2) + knob(side * 61, 46, 7, pop2)) +
    line('M-52 72Q0 92 52 72', '#FFFFFF', 2, 0.8) +
    phases.join('')
  );
}
