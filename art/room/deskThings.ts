import {
  arch,
  at,
  blur,
  bow,
  box,
  cane,
  chip,
  clip,
  curve,
  deep,
  fill,
  folds,
  glow,
  grain,
  heart,
  knob,
  lin,
  line,
  oval,
  pair,
  poly,
  scallop,
  stand,
  type Theme,
} from '../kit';
import { form, type Piece, pick, type Style } from './form';

/** How high a desk's top lies above its front foot, in the middle of its depth. */
const DESK = { width: 262, height: 158, depth: 74 };

/** A writing desk; computer and lamp stand on it as pictures of their own. */
export const desk: Piece = (style, theme, eye) => {
  const { wood, wood2, metal, cloth, cloth2, pop, pop2 } = theme;
  const { width, height, depth } = DESK;
  const half = width / 2;
  const drawer = (x: number, y: number, w: number, h: number, colour: string, inside = '') =>
    fill(box(x - 2, y - 1, w + 4, h + 4, 8), deep(colour, 1), 0.4) +
    form(box(x, y, w, h, 7), colour, 5, inside) +
    knob(x + w / 2, y + h / 2, 6, style === 2 ? metal : pop);
  const leg = (x: number) =>
    form(
      poly(
        [
          [x - 8, -height + 20],
          [x + 8, -height + 20],
          [x + 5, 0],
          [x - 5, 0],
        ],
        3,
      ),
      wood,
      4,
    );
  if (style === 2) {
    const curl = (m: number) =>
      curve([
        [m * 104, -100],
        [m * 124, -100],
        [m * 128, -62],
        [m * 112, -26],
        [m * 122, 0],
        [m * 106, 0],
        [m * 100, -28],
        [m * 110, -64],
      ]);
    const top = curve([
      [-half, -height + 4, true],
      [half, -height + 4, true],
      [half - 2, -height + 50],
      [78, -height + 62],
      [0, -height + 44],
      [-78, -height + 62],
      [2 - half, -height + 50],
    ]);
    const lid = eye.top(-half - 3, -height + 8, width + 6, depth);
    return (
      eye.ground(width, depth, 0.3) +
      eye.far(
        depth - 14,
        pair((m) => form(curl(m), deep(metal, 0.4), 3)),
      ) +
      pair((m) => form(curl(m), metal, 4)) +
      form(top, '#FFF9F6', 6, line(`M${-half} ${-height + 54}q52 14 ${half} -8t${half} 8`, pop2, 3, 0.4)) +
      pair((m) => drawer(m * 66 - 38, -height + 14, 76, 32, cloth2)) +
      form(poly(lid, 9), '#FFF9F6', 5, '', { dark: 0.25 }) +
      line(`M${-half + 4} ${-height + 8}H${half - 4}`, metal, 4) +
      bow(0, -height + 30, 0.55, pop2)
    );
  }
  if (style === 3) {
    const pillar = (m: number) => {
      const d = box(m * 92 - 36, -height + 30, 72, height - 34, [6, 6, 14, 14]);
      const door = arch(m * 92 - 25, -height + 44, 50, height - 62);
      return form(d, wood, 6) + form(door, '#F8DCAE', 5, cane(door, wood)) + knob(m * 74, -58, 6, pop);
    };
    return (
      eye.ground(width, depth) +
      pair(pillar) +
      fill(box(-56, -height + 30, 112, 30, 0), deep(wood, 1), 0.5) +
      drawer(-54, -height + 28, 108, 28, wood2) +
      eye.block(-half, -height, width, 28, depth, wood, {
        radius: 12,
        inside: grain(-half, -height, width, 26, wood, 2),
      })
    );
  }
  return (
    eye.ground(width, depth, 0.3) +
    eye.far(
      depth - 12,
      form(
        poly(
          [
            [-116, -130],
            [-100, -130],
            [-104, 0],
            [-114, 0],
          ],
          3,
        ),
        deep(wood, 0.4),
        3,
      ),
    ) +
    leg(-118) +
    form(box(28, -height + 22, 96, height - 36, 9), wood2, 6) +
    pair((m) => form(box(76 + m * 36 - 6, -16, 12, 16, 3), wood, 3)) +
    drawer(36, -height + 34, 80, 34, cloth) +
    drawer(36, -height + 74, 80, 34, cloth2) +
    drawer(36, -height + 114, 80, 20, pop) +
    eye.block(-half, -height, width, 24, depth, wood, {
      radius: 9,
      inside: grain(-half, -height, width, 22, wood, 2),
    }) +
    stand('notebook', -70, -height - 10, 30)
  );
};

/** A screen with something nice on it, about 120 wide, around the middle of its foot. */
export function computer(style: Style, theme: Theme): string {
  const { wood, wood2, cloth, cloth2, metal, pop, pop2, leaf: green } = theme;
  const shadow = (w: number) => blur(fill(oval(6, 2, w, 9), '#6A3350'), 4, 0.4);
  const screen = (d: string, sky: [string, string], art: string) =>
    fill(d, lin(sky)) + clip(d, art + fill('M-80 -20L10 -130H40L-50 -10Z', '#FFFFFF', 0.28));
  if (style === 2) {
    const lid = box(-62, -92, 124, 86, 12);
    const ears = pair((m) =>
      form(
        poly(
          [
            [m * 52, -86],
            [m * 30, -90],
            [m * 46, -114],
          ],
          6,
        ),
        pop2,
        4,
      ),
    );
    const view = screen(
      box(-52, -83, 104, 68, 7),
      ['#E9DBFF', '#FFE6EF'],
      stand('cat-face', 0, -24, 48) + fill(heart(-34, -66, 8) + heart(36, -58, 6), pop2),
    );
    const keys = poly(
      [
        [-62, -10],
        [62, -10],
        [76, 14],
        [-76, 14],
      ],
      8,
    );
    return (
      shadow(80) +
      ears +
      form(lid, pop2, 5) +
      view +
      form(
        keys,
        '#FFE0E8',
        4,
        [-4, 2, 8].map((y) => line(`M-52 ${y}H52`, '#FFFFFF', 4, 0.95, 'stroke-dasharray="5 6"')).join(''),
      ) +
      fill(heart(0, -9, 3), '#FFFFFF')
    );
  }
  if (style === 3) {
    const body = box(-62, -106, 124, 100, 18);
    const glass = box(-49, -94, 82, 68, 14);
    const sunset =
      fill(oval(-8, -46, 20), '#FFF1C0') +
      fill(
        curve([
          [-60, -40],
          [-20, -52],
          [20, -42],
          [60, -50],
          [60, 0],
          [-60, 0],
        ]),
        pop,
      );
    return (
      shadow(74) +
      form(box(-40, -14, 80, 16, 6), deep(wood, 0.2), 4) +
      form(body, wood2, 9, grain(-60, -104, 120, 96, wood, 5)) +
      screen(glass, ['#F58A5E', '#FFD27E'], sunset) +
      line(glass, deep(wood, 0.8), 4, 0.7) +
      knob(48, -80, 7, pop) +
      knob(48, -58, 7, pop2) +
      [0, 1, 2].map((i) => line(`M42 ${-40 + i * 7}h12`, deep(wood, 0.7), 3)).join('') +
      form(box(-50, 2, 100, 14, 6), '#FFF0D2', 4, line('M-42 7H42M-42 12H42', wood, 3, 0.8, 'stroke-dasharray="4 5"'))
    );
  }
  const hills =
    fill(oval(30, -74, 11), pop) +
    fill(
      curve([
        [-80, -34],
        [-40, -58],
        [-6, -40],
        [34, -56],
        [80, -36],
        [80, 0],
        [-80, 0],
      ]),
      green,
    ) +
    fill(
      curve([
        [-80, -22],
        [-20, -34],
        [40, -24],
        [80, -30],
        [80, 0],
        [-80, 0],
      ]),
      cloth,
    );
  const [colour, sky] = [
    style ? '#FFFDF8' : cloth2,
    style ? (['#A9E6F7', '#FFF7DC'] as [string, string]) : (['#8E8A86', '#A8A39A'] as [string, string]),
  ];
  return (
    shadow(60) +
    form(
      poly(
        [
          [-12, -26],
          [12, -26],
          [18, 0],
          [-18, 0],
        ],
        3,
      ),
      metal,
      3,
    ) +
    form(oval(0, 0, 34, 8), colour, 3) +
    form(box(-74, -112, 148, 94, 12), colour, 6) +
    screen(box(-65, -103, 130, 70, 7), sky, hills) +
    knob(0, -26, 3.5, cloth) +
    form(box(-52, 6, 86, 13, 6), colour, 3, line('M-46 10H28M-46 15H28', cloth, 2.5, 0.8, 'stroke-dasharray="4 4"')) +
    form(oval(50, 12, 9, 7), colour, 3)
  );
}

/** The shade of a lamp, its lower edge at 0,0. */
function lampshade(style: Style, { cloth, cloth2, wood, pop }: Theme, w: number, h: number): string {
  if (style === 2) {
    const d = `M${-w * 0.5} ${-h}H${w * 0.5}Q${w * 0.6} ${-h * 0.35} ${w} 0${scallop(w * 2, 7, 6)}Q${-w * 0.6} ${-h * 0.35} ${-w * 0.5} ${-h}Z`;
    return (
      form(d, cloth, 7, folds(d, cloth, -w, w / 5) + glow(0, -h * 0.3, w, '#FFEFB8', 0.8)) +
      bow(0, -h * 0.9, w / 95, pop)
    );
  }
  if (style === 3) {
    const d = `M${-w} 0C${-w} ${-h * 0.9} ${-w * 0.5} ${-h} 0 ${-h}S${w} ${-h * 0.9} ${w} 0Q0 ${h * 0.16} ${-w} 0Z`;
    return form(d, '#F4C583', 8, glow(0, -h * 0.35, w, '#FFF0A8', 1) + cane(d, wood));
  }
  const d = `M${-w * 0.62} ${-h}H${w * 0.62}L${w} 0Q0 ${h * 0.16} ${-w} 0Z`;
  return (
    form(d, style ? '#FFF6DF' : cloth2, 8, glow(0, -h * 0.3, w, '#FFE28A', style ? 0.8 : 0)) +
    line(`M${-w + 3} -5Q0 ${h * 0.12} ${w - 3} -5`, cloth, 6)
  );
}

/** A lamp for the desk, about 100 high, around its foot. */
export function deskLamp(style: Style, theme: Theme): string {
  const { metal, cloth, pop, pop2, glow: light } = theme;
  const shadow = blur(fill(oval(8, 0, 30, 6), '#6A3350'), 3, 0.4);
  if (style === 1) {
    const head =
      form('M-30 6C-30 -24 -14 -32 0 -32S30 -24 30 6Q0 14 -30 6Z', pop, 6) + form(box(-7, -42, 14, 13, 5), metal, 3);
    return (
      glow(30, -66, 110, light, 0.65) +
      shadow +
      form(oval(0, -4, 27, 9), pop, 4) +
      line('M-4 -8L-20 -62L12 -106', deep(metal, 0.6), 9) +
      line('M-5 -8L-21 -62L11 -106', metal, 5.5) +
      knob(-20, -62, 7, '#FFFDF8') +
      at(26, -88, chip(oval(0, 8, 11), '#FFF3C4') + head, 1, -24)
    );
  }
  const base = pick(
    style,
    oval(0, -28, 18, 28),
    '',
    curve([
      [-8, 0],
      [8, 0],
      [22, -26],
      [9, -46],
      [8, -62],
      [-8, -62],
      [-9, -46],
      [-22, -26],
    ]),
    curve([
      [-16, 0],
      [16, 0],
      [20, -20],
      [11, -42],
      [11, -58],
      [-11, -58],
      [-11, -42],
      [-20, -20],
    ]),
  );
  const colour = pick(style, metal, cloth, '#FFF7F5', pop2);
  return (
    (style ? glow(0, -80, 120, light, 0.6) : '') +
    shadow +
    line('M0 -40V-76', deep(metal, 0.4), 7) +
    form(base, colour, 7, style === 3 ? line('M-24 -14H24M-24 -24H24', '#FFF0D2', 5) : '') +
    form(box(-18, -7, 36, 9, 4), metal, 2) +
    (style === 2 ? chip(heart(0, -26, 9), pop2) : '') +
    at(0, -58, lampshade(style, theme, style === 3 ? 52 : 48, 56), 1, style ? 0 : 14)
  );
}
