import {
  arch,
  at,
  bloom,
  blur,
  bow,
  box,
  chip,
  clip,
  crack,
  curve,
  dust,
  fill,
  folds,
  heart,
  knob,
  leaf,
  line,
  onWall,
  oval,
  poly,
  stain,
  stand,
  type Theme,
  web,
} from '../kit';
import { form, type Style } from './form';

function framed(d: string, paper: string, colour: string, art: string): string {
  const shade = blur(line(paper, '#6A3350', 7), 3, 0.4);
  return (
    onWall(d, 8, 9, 0.3) +
    form(d, colour, 6) +
    fill(paper, '#FFFBF2') +
    clip(paper, art + shade + fill('M-200 -60L-60 -200L0 -200L-200 0Z', '#FFFFFF', 0.25))
  );
}
const square = (x: number, y: number, w: number, h: number, colour: string, art: string, turn = 0) =>
  at(
    x,
    y,
    framed(box(-w / 2, -h / 2, w, h, 7), box(-w / 2 + 10, -h / 2 + 10, w - 20, h - 20, 3), colour, art),
    1,
    turn,
  );
const ground = (colour: string) => fill('M-80 -90H80V90H-80Z', colour);

/** A group of pictures, about 220 x 190, around its middle. */
export function pictures(style: Style, { wood, wood2, metal, cloth, pop, pop2, leaf: green }: Theme): string {
  if (style === 0)
    return (
      square(-52, 4, 104, 136, wood, ground('#CDC2AE') + crack(-24, -56), -14) +
      square(66, -36, 80, 80, metal, ground('#B8AFA4') + stain(0, 6, 26), 9) +
      line('M30 52h70v64h-70Z', '#8E8274', 3, 0.4) +
      web(-108, -66, 60)
    );
  if (style === 1)
    return (
      square(
        -58,
        0,
        104,
        156,
        wood,
        leaf(0, 56, 62, -34, green) + leaf(0, 56, 62, 34, cloth) + leaf(0, 56, 96, 0, green),
      ) +
      square(
        56,
        -38,
        92,
        80,
        cloth,
        ground('#FFF0CE') +
          fill(oval(12, -6, 16), pop) +
          fill(
            curve([
              [-60, 20],
              [-18, -4],
              [14, 20],
              [60, 8],
              [60, 60],
              [-60, 60],
            ]),
            cloth,
          ),
      ) +
      square(56, 46, 92, 68, pop, ground('#FFE3E6') + stand('black-cat', 0, 25, 48))
    );
  if (style === 2) {
    const round = (x: number, y: number, rx: number, ry: number, colour: string, art: string) => {
      const pearls = Array.from({ length: 14 }, (_, i) =>
        chip(oval(Math.cos(i * 0.4488) * rx, Math.sin(i * 0.4488) * ry, 8.5), colour),
      );
      return at(
        x,
        y,
        onWall(oval(0, 0, rx, ry), 8, 9, 0.3) +
          pearls.join('') +
          framed(oval(0, 0, rx, ry), oval(0, 0, rx - 12, ry - 12), colour, art),
      );
    };
    return (
      round(-54, 6, 56, 74, metal, ground('#FFE1E8') + stand('tulip', 0, 44, 84)) +
      round(58, -40, 42, 42, pop, ground('#F3EAFF') + chip(heart(0, 0, 18), pop2)) +
      round(58, 54, 42, 36, metal, ground('#FFF3D6') + stand('cat-face', 0, 20, 40)) +
      bow(-54, -72, 0.7, pop2)
    );
  }
  const rainbow = [46, 34, 22, 10]
    .map((r, i) => fill(arch(-r, 56 - r * 2.2, r * 2, r * 2.2), [pop2, cloth, pop, '#FFF0D2'][i]))
    .join('');
  const arched = framed(arch(-56, -80, 112, 160), arch(-45, -69, 90, 138), wood, ground('#FFF0D2') + rainbow);
  return (
    at(-58, 0, arched) +
    square(
      60,
      -40,
      96,
      82,
      wood2,
      ground('#FFD998') +
        fill(oval(0, 4, 22), pop2) +
        fill('M-60 12H60V60H-60Z', pop) +
        line('M-20 20H20M-12 28H12', '#FFE7B8', 3),
    ) +
    square(60, 50, 96, 70, wood, leaf(-16, 28, 48, -20, green) + leaf(14, 28, 52, 18, pop))
  );
}

/** A clock, a wreath of flowers or a woven hanging, about 190 x 230, around its middle. */
export function wallDecor(style: Style, theme: Theme): string {
  const { wood, metal, cloth, pop, pop2, leaf: green } = theme;
  const hours = (colour: string, strong: string) =>
    Array.from({ length: 12 }, (_, i) =>
      at(0, 0, line('M0 -46v4', i % 3 ? colour : strong, i % 3 ? 4 : 7), 1, i * 30),
    ).join('');
  if (style === 0) {
    const face =
      form(oval(0, 0, 72), wood, 8) +
      form(oval(0, 0, 56), '#D9CFBD', 5) +
      hours('#8B7A72', '#6B5A55') +
      line('M0 0L-18 26M0 0L8 38', '#6B5A55', 6);
    return (
      onWall(oval(0, 0, 70), 8, 10) +
      at(0, 0, face + crack(-8, -50, 0.9) + dust(0, -62, 90, 18), 1, -12) +
      web(-70, -40, 80, -20)
    );
  }
  if (style === 1) {
    const leaves = Array.from({ length: 16 }, (_, i) =>
      at(0, 0, leaf(0, -64, 38, i % 2 ? 32 : -32, i % 2 ? green : cloth), 1, i * 22.5),
    );
    const hands = line('M0 0L-20 -18', '#5A3A5E', 7) + line('M0 0L16 -32', '#5A3A5E', 5) + knob(0, 0, 6, pop);
    return (
      onWall(oval(0, 0, 76), 8, 12) +
      leaves.join('') +
      form(oval(0, 0, 72), wood, 7) +
      form(oval(0, 0, 58), '#FFFDF6', 5) +
      hours(cloth, pop2) +
      hands
    );
  }
  if (style === 2) {
    const along = (count: number) =>
      Array.from({ length: count }, (_, i) => {
        const t = (i / count) * Math.PI * 2;
        return [
          83 * Math.sin(t) ** 3,
          -5.2 * (13 * Math.cos(t) - 5 * Math.cos(2 * t) - 2 * Math.cos(3 * t) - Math.cos(4 * t)),
        ];
      });
    const leaves = along(26).map(([x, y], i) => leaf(x, y, 30, i * 40, green));
    const flowers = along(22).map(([x, y], i) =>
      bloom(x, y, 17 + (i % 3) * 3, [pop2, '#FFFFFF', pop, '#FFB3C6'][i % 4]),
    );
    return leaves.join('') + flowers.join('') + bow(0, 88, 1.1, pop2);
  }
  const body = 'M-80 -78H80V30L0 104L-80 30Z';
  const knots: string[] = [];
  for (let row = 0; row < 5; row++)
    for (let i = 0; i < 8; i++) {
      const [x, y] = [-70 + i * 20 + (row % 2) * 10, -58 + row * 20];
      if (x < 76)
        knots.push(
          chip(
            poly(
              [
                [x, y - 9],
                [x + 9, y],
                [x, y + 9],
                [x - 9, y],
              ],
              2,
            ),
            '#FFF3DC',
          ),
        );
    }
  const fringe = Array.from({ length: 9 }, (_, i) => {
    const [x, colour] = [-76 + i * 19, [pop2, pop, cloth][i % 3]];
    const y = 102 - Math.abs(x) * 0.95;
    return knob(x, y, 6, colour) + form(`M${x - 5} ${y + 4}h10l3 28h-16Z`, colour, 3);
  });
  return (
    onWall(body, 10, 12) +
    line('M-88 -84L0 -128L88 -84', '#F6DDB0', 4) +
    form(body, '#FFEBCB', 4, folds(body, '#FFEBCB', -80, 5)) +
    knots.join('') +
    fringe.join('') +
    form(box(-98, -92, 196, 17, 8), wood, 4) +
    knob(0, -128, 7, metal)
  );
}

/** Something small for a narrow piece of wall, about 120 x 180, around its middle: pegs, a mirror or a hanging plant. */
export function wallHanging(style: Style, { wood, metal, cloth, pop, pop2, leaf: green }: Theme): string {
  if (style === 1) {
    const rail = box(-66, -66, 132, 22, 10);
    const pegs = [-44, 0, 44].map((x) => knob(x, -54, 8, pop));
    return (
      onWall(rail, 6, 9) +
      form(rail, wood, 5) +
      pegs.join('') +
      stand('womans-hat', -36, 12, 72) +
      stand('handbag', 38, 28, 74, 0, { tone: cloth })
    );
  }
  if (style === 2) {
    const glass = oval(0, 4, 42, 54);
    const shine = fill('M-60 40L10 -70H30L-50 60Z', '#FFFFFF', 0.6) + fill('M-10 60L50 -40H58L4 64Z', '#FFFFFF', 0.5);
    return (
      onWall(oval(0, 4, 54, 66), 7, 10) +
      form(oval(0, 4, 56, 68), metal, 7) +
      fill(glass, '#CFEFF6') +
      clip(glass, shine + blur(line(glass, '#5A4A7E', 8), 4, 0.35)) +
      bow(0, -68, 0.9, pop2) +
      bloom(-38, 52, 16, pop) +
      bloom(-18, 64, 13, '#FFFFFF') +
      leaf(-54, 62, 24, -60, green)
    );
  }
  const trail = [-34, -20, 0, 20, 34].map((x, i) =>
    [0, 1, 2]
      .map((k) => leaf(x * (1 + k * 0.22), 22 + k * 17 - Math.abs(x) * 0.3, 27, (i + k) % 2 ? 140 : 215, green))
      .join(''),
  );
  const pot = 'M-38 2H38Q38 46 0 48Q-38 46 -38 2Z';
  return (
    onWall(pot, 8, 10) +
    line('M0 -88L-36 4M0 -88L36 4M0 -88V4', wood, 4) +
    knob(0, -88, 8, wood) +
    [-26, -9, 9, 26].map((x) => leaf(x, 6, 42, x * 1.4, green)).join('') +
    form(pot, pop2, 7, line('M-50 18H50', '#FFF0D2', 5)) +
    trail.join('')
  );
}
