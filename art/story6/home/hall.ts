/** Windows, stairs and carpet of the walk-in wardrobe, in champagne, mirrors and gold. */

import {
  arch,
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  fill,
  glint,
  glow,
  knob,
  lin,
  line,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  poly,
  sample,
  soft,
  star,
} from '../../kit';
import { form } from '../../room/form';
import { skyline } from './building';
import { bulb, bulbs, type Furniture } from './motifs';

/** Her own runway, from the stairs' foot towards the audience, with lights in its edges. */
export const carpet: Furniture = ({ metal, linen, cloth }) => {
  const edge = (inset: number): Point[] => [
    [-112 + inset * 0.8, -205 + inset * 0.4],
    [112 - inset * 0.8, -205 + inset * 0.4],
    [152 - inset, -8 - inset * 0.4],
    [-152 + inset, -8 - inset * 0.4],
  ];
  const whole = poly(edge(0) as never, 12);
  const middle = poly(edge(30) as never, 8);
  const lights = pair((side) =>
    sample(
      [
        [side * 106, -194],
        [side * 141, -20],
      ],
      9,
    )
      .map(([x, y], i) => bulb(x, y, 2.7 + i * 0.13))
      .join(''),
  );
  const rays = [-70, -35, 0, 35, 70].map((x) => line(`M${x * 0.9} -200L${x * 1.5} -10`, '#FFFFFF', 5, 0.35)).join('');
  return (
    soft(
      poly(
        [
          [-112, -200],
          [116, -200],
          [160, 0],
          [-154, 0],
        ],
        12,
      ),
      '#62313F',
      0.3,
      5,
    ) +
    form(whole, metal, 5) +
    form(poly(edge(8) as never, 9), linen, 5) +
    form(middle, pale(cloth, 0.3), 4, rays) +
    at(
      0,
      -70,
      `<g transform="scale(1 .5)">${form(star(0, 0, 46), metal, 5)}${fill(star(0, 0, 26), '#FFF3D0', 0.9)}</g>`,
    ) +
    lights
  );
};

/** French doors; behind them lie the city and its searchlights. */
export const frenchWindow: Furniture = ({ trim, metal }) => {
  const [outer, pane] = [arch(-86, -292, 172, 292, 72), arch(-74, -280, 148, 274, 62)];
  const bars = 'M0 -282V0M-37 -258V-66M37 -258V-66M-76 -216H76M-76 -142H76M-76 -66H76';
  const panel = (x: number) => form(box(x, -56, 62, 44, 5), trim, 4);
  return (
    onWall(outer, 6, 8) +
    form(outer, trim, 7) +
    clip(
      pane,
      at(0, -110, skyline(200, 200, 3)) +
        fill('M-74 -290h46L-90 -60Z', '#FFFFFF', 0.1) +
        fill('M22 -290h26L-20 -60h-26Z', '#FFFFFF', 0.1) +
        blur(line(pane, '#241A4E', 12), 4, 0.6) +
        line(bars, deep(trim, 0.9), 8) +
        line(bars, trim, 5.6) +
        fill('M-80 -64h160v70h-160Z', trim),
    ) +
    panel(-70) +
    panel(8) +
    pair((side) => line(`M${side * 7} -104v20`, metal, 5)) +
    form(box(-90, -7, 180, 8, 3), trim, 3)
  );
};

/** Velvet drapes under a swagged pelmet; the view stays free. */
export const curtain: Furniture = ({ cloth, metal, linen }) => {
  const drape = (side: -1 | 1) => {
    const outline: Point[] = [
      [side * 112, -306, true],
      [side * 36, -306, true],
      [side * 58, -220],
      [side * 84, -136],
      [side * 88, -112],
      [side * 78, 0, true],
      [side * 116, 0, true],
      [side * 112, -110],
    ];
    const fold = (x: number, foot: number) =>
      `M${side * x} -300Q${side * (x + 16)} -200 ${side * 98} -122Q${side * foot} -70 ${side * foot} -2`;
    const inner = [50, 66, 82, 98].map(
      (x, i) =>
        line(fold(x, 82 + i * 9), deep(cloth, 1), 4, 0.42) + line(fold(x + 6, 86 + i * 9), pale(cloth, 0.6), 2.6, 0.6),
    );
    return (
      form(curve(outline), cloth, 8, inner.join('')) +
      form(
        poly(
          [
            [side * 80, -130],
            [side * 114, -120],
            [side * 114, -108],
            [side * 82, -118],
          ],
          4,
        ),
        metal,
        3,
      ) +
      line(`M${side * 86} -116q${side * 2} 14 0 26`, metal, 4)
    );
  };
  const swag = (x: number) => {
    const d = `M${x - 40} -318H${x + 40}Q${x + 30} -268 ${x} -266Q${x - 30} -268 ${x - 40} -318Z`;
    const creases = [0.35, 0.6, 0.82].map((k) =>
      line(`M${x - 38} -318Q${x} ${-318 + 92 * k} ${x + 38} -318`, deep(linen, 1), 2.4, 0.5),
    );
    return (
      form(d, linen, 5, creases.join('')) +
      line(`M${x - 38} -312Q${x - 28} -266 ${x} -264Q${x + 28} -266 ${x + 38} -312`, metal, 3)
    );
  };
  return (
    at(5, 4, blur(fill('M-112 -306H112L116 0H78L88 -120L36 -290H-36L-88 -120L-78 0H-116Z', '#7A3F5E'), 6, 0.3)) +
    drape(-1) +
    drape(1) +
    swag(-76) +
    swag(76) +
    swag(0) +
    form(box(-118, -326, 236, 13, 6), metal, 4) +
    pair((side) => knob(side * 118, -320, 9, metal))
  );
};

/** Revue stairs in a lit alcove. Whoever comes down here, arrives. */
export const stairs: Furniture = ({ trim, metal, wood2, cloth, wall }) => {
  const alcove = arch(-100, -366, 200, 366, 84);
  const hall = arch(-88, -354, 176, 354, 74);
  const steps = 12;
  const rise = 21.5;
  const half = (i: number) => 92 - i * 3.1;
  const flight = Array.from({ length: steps }, (_, n) => {
    const i = steps - 1 - n;
    const [w, y] = [half(i), -i * rise];
    const runner = w * 0.52;
    const lamps = [-0.86, -0.68, 0.68, 0.86].map((k) => bulb(w * k, y - 8, 2.3)).join('');
    return (
      fill(
        poly(
          [
            [-w, y - rise + 6],
            [w, y - rise + 6],
            [half(i + 1), y - rise - 1],
            [-half(i + 1), y - rise - 1],
          ],
          1,
        ),
        '#FFFDF4',
      ) +
      fill(
        poly(
          [
            [-runner, y - rise + 6],
            [runner, y - rise + 6],
            [half(i + 1) * 0.52, y - rise - 1],
            [-half(i + 1) * 0.52, y - rise - 1],
          ],
          1,
        ),
        pale(cloth, 0.45),
      ) +
      fill(`M${-w} ${y - rise + 6}H${w}V${y}H${-w}Z`, lin([pale(wood2, 0.4), deep(wood2, 0.5)])) +
      fill(`M${-runner} ${y - rise + 6}H${runner}V${y}H${-runner}Z`, lin([cloth, deep(cloth, 0.7)])) +
      line(`M${-w} ${y - rise + 6.5}H${w}`, metal, 2) +
      lamps
    );
  }).join('');
  const rail = (side: -1 | 1) => {
    const foot = (i: number): Point => [side * (half(i) + 1), -i * rise - 2];
    const posts = Array.from({ length: 10 }, (_, i) => {
      const [x, y] = foot(i + 1);
      return line(`M${x} ${y}V${y - 46 + i * 1.4}`, i % 2 ? metal : trim, 3.2 - i * 0.1);
    });
    const hand = `M${side * 95} -64Q${side * 92} -76 ${side * 88} -86L${side * 57} -292`;
    return (
      posts.reverse().join('') +
      line(hand, deep(metal, 0.7), 9) +
      line(hand, metal, 6.4) +
      line(hand, pale(metal, 0.7), 2, 0.9) +
      form(box(side * 94 - 8, -66, 16, 68, 4), trim, 5) +
      form(oval(side * 94, -74, 11), metal, 4) +
      glint(side * 94 - 4, -78, 0.35)
    );
  };
  return (
    onWall(alcove, 5, 6) +
    form(alcove, trim, 7) +
    fill(hall, lin(['#FFF8DC', '#FFE9B6', wall])) +
    clip(hall, glow(0, -310, 110, '#FFFFFF', 1) + flight + blur(line(hall, '#8A4A5A', 14), 5, 0.35)) +
    bulbs(
      [
        [-94, -90],
        [-94, -270],
        [-66, -340],
        [0, -360],
        [66, -340],
        [94, -270],
        [94, -90],
      ],
      23,
      3.6,
    ) +
    fill(`M-100 0H100L106 8H-106Z`, deep(wood2, 0.6)) +
    pair(rail) +
    form(star(0, -364, 18), metal, 5)
  );
};
