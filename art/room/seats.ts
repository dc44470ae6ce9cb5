import {
  at,
  blur,
  bow,
  box,
  cane,
  crack,
  curve,
  deep,
  dust,
  fill,
  fluff,
  folds,
  heart,
  knob,
  line,
  oval,
  pair,
  pale,
  patch,
  poly,
  puff,
  scallop,
  stain,
  tile,
} from '../kit';
import { form, type Piece, pick, type XY } from './form';

/** A deep armchair, about 210 wide and 260 high, with one cushion. */
export const armchair: Piece = (style, theme, eye) => {
  const { wood, wood2, metal, cloth, pop, pop2 } = theme;
  const [depth, seat] = [60, -84];
  const colour = pick(style, pop2, pop, pop, pop);
  const shell = pick(
    style,
    box(-82, -216, 164, 190, 40),
    box(-84, -226, 168, 200, 62),
    curve([
      [0, -20],
      [-84, -40],
      [-106, -130],
      [-94, -206],
      [-50, -246],
      [0, -258],
      [50, -246],
      [94, -206],
      [106, -130],
      [84, -40],
    ]),
    curve([
      [-70, -20],
      [-106, -120],
      [-102, -204],
      [-60, -258],
      [0, -274],
      [60, -258],
      [102, -204],
      [106, -120],
      [70, -20],
    ]),
  );
  const flutes = [-72, -44, -15, 15, 44, 72].map(
    (x) =>
      line(`M${x * 0.3} -70Q${x * 0.9} -150 ${x * 1.25} -252`, deep(colour, 0.9), 5, 0.38) +
      line(`M${x * 0.3 + 4} -70Q${x * 0.9 + 4} -150 ${x * 1.25 + 4} -252`, '#FFFFFF', 2.5, 0.5),
  );
  const rays = [-80, -52, -26, 0, 26, 52, 80].map((x) =>
    line(`M0 -110L${x * 1.8} ${-330 + Math.abs(x) * 0.7}`, deep(wood, 0.25), 5, 0.8),
  );
  const back = pick(
    style,
    () => form(shell, colour, 13),
    () => form(shell, colour, 13) + pair((m) => knob(m * 32, -170, 6, deep(colour, 0.3))),
    () => form(shell, colour, 13, flutes.join('')),
    () =>
      form(shell, wood2, 12, cane(shell, deep(wood, 0.3)) + rays.join('')) +
      line(shell, wood, 9) +
      form(
        curve([
          [-56, -70],
          [-66, -130],
          [-50, -180],
          [0, -198],
          [50, -180],
          [66, -130],
          [56, -70],
        ]),
        colour,
        12,
      ),
  )();
  const behind = (x: number): XY => eye.back([x, seat - 4], depth - 14);
  const cushion = poly(
    [behind(-80), behind(80), [86, seat + 4, 26], [84, seat + 48], [-84, seat + 48], [-86, seat + 4, 26]],
    14,
  );
  const arms = pair((m) => {
    if (style === 3)
      return form(
        curve([
          [m * 78, -20],
          [m * 80, -120],
          [m * 96, -142],
          [m * 114, -122],
          [m * 106, -20],
        ]),
        wood,
        7,
      );
    const arm =
      style === 2
        ? curve([
            [m * 76, -18],
            [m * 74, -96],
            [m * 70, -122],
            [m * 84, -144],
            [m * 108, -142],
            [m * 120, -120],
            [m * 112, -96],
            [m * 108, -18],
          ])
        : box(m * 92 - 22, -136, 44, 116, [22, 22, 13, 13]);
    return form(arm, colour, 10) + line(`M${m * 92 - 11} -118q2 -8 9 -9`, '#FFFFFF', 4, 0.7);
  });
  const skirt =
    style === 2
      ? form(
          `M-90 -40H90V-12${scallop(180, 7, 7)}Z`,
          pale(colour, 0.5),
          4,
          folds('M-100 -50H100V20H-100Z', pale(colour, 0.5), -90, 9),
        )
      : '';
  return (
    eye.ground(196, depth, 0.36) +
    pair((m) =>
      form(
        poly(
          [
            [m * 74 - 9, -40],
            [m * 74 + 9, -40],
            [m * 84 + 5, 0],
            [m * 84 - 5, 0],
          ],
          3,
        ),
        style === 2 ? metal : wood,
        4,
      ),
    ) +
    eye.far(depth, back) +
    form(box(-84, seat + 34, 168, 34, 10), style === 3 ? wood : deep(colour, 0.25), 5) +
    skirt +
    form(cushion, pale(colour, style === 2 ? 0.3 : 0.12), 10, blur(line(`M-66 ${seat + 7}H66`, '#FFFFFF', 7), 3, 0.5)) +
    looseCushion(
      pick(style, pop, '#FFFBF0', pop2, pop2),
      pick(
        style,
        '',
        tile(box(-50, -50, 100, 100, 0), 18, 18, fill('M0 0H8V18H0Z', cloth), 0.8),
        fill(heart(0, 2, 17), '#FFFFFF', 0.85),
        line('M-50 -12H50M-50 12H50', '#FFF0D2', 6),
      ),
    ) +
    arms +
    (style === 0
      ? patch(-34, -190, 44, pop, -10) +
        fluff(50, seat - 4, 1) +
        stain(-20, -60, 26) +
        dust(0, -240, 120, 18) +
        crack(-94, -110, 0.7)
      : '')
  );
};

const looseCushion = (colour: string, inside: string) =>
  at(
    6,
    -126,
    blur(fill(puff(-34, -28, 74, 66), '#5A2F50'), 5, 0.35) + form(puff(-38, -34, 76, 68, 6), colour, 9, inside),
    1,
    -7,
  );

/** A chair that looks at us, about 120 wide and 170 high. */
export const chair: Piece = (style, theme, eye) => {
  const { wood, wood2, metal, cloth, cloth2, pop, pop2 } = theme;
  const [depth, seat] = [40, -74];
  const frame = style === 2 ? metal : wood;
  const leg = (x: number, y: number, colour: string) =>
    form(
      poly(
        [
          [x * 0.86 - 6, seat + y],
          [x * 0.86 + 6, seat + y],
          [x + 5, y],
          [x - 4, y],
        ],
        2,
      ),
      colour,
      3,
    );
  const legs =
    eye.far(
      depth,
      pair((m) => leg(m * 42, 0, deep(frame, 0.45))),
    ) + pair((m) => leg(m * 48, 0, frame));
  const pad = (colour: string, inside = '') => {
    const ring = oval(0, seat - 6, 56, 24);
    return at(0, 9, form(ring, deep(frame, 0.2), 4)) + form(ring, colour, 8, inside);
  };
  if (style === 2) {
    const back =
      form(heart(0, -142, 52), pop2, 10, line(heart(0, -142, 38), '#FFFFFF', 3, 0.7)) + knob(0, -146, 5, metal);
    const skirt = `M-55 ${seat - 4}H55L60 ${seat + 26}${scallop(120, 7, 7)}Z`;
    return (
      eye.ground(104, 36) +
      legs +
      eye.far(depth, pair((m) => line(`M${m * 30} -70L${m * 22} -118`, metal, 8)) + back) +
      form(skirt, cloth2, 5, folds(skirt, cloth2, -60, 9)) +
      form(oval(0, seat - 6, 57, 23), pop2, 9) +
      bow(0, seat + 12, 0.55, pop)
    );
  }
  if (style === 3) {
    const hoop = oval(0, -130, 54, 52);
    const back = form(hoop, wood, 6) + form(oval(0, -130, 43, 41), '#F5D3A0', 6, cane(oval(0, -130, 43, 41), wood));
    const rings = line(oval(0, seat - 6, 37, 15), '#FFF0D2', 5) + line(oval(0, seat - 6, 18, 7), '#FFF0D2', 4);
    return (
      eye.ground(104, 36) +
      legs +
      eye.far(depth, pair((m) => line(`M${m * 34} -66L${m * 34} -96`, wood, 9)) + back) +
      pad(pop, rings)
    );
  }
  const rest = box(-56, -166, 112, 52, [24, 24, 14, 14]);
  const bars = eye.far(
    depth,
    pair((m) => line(`M${m * 38} -66L${m * 42} -130`, wood, 9)) +
      form(rest, style ? cloth : wood2, 9) +
      (style ? line('M-36 -150H20', '#FFFFFF', 4, 0.6) : crack(6, -160, 0.5)),
  );
  return (
    eye.ground(104, 36) +
    legs +
    bars +
    pad(
      style ? '#FFFBF0' : cloth,
      style ? tile(oval(0, seat - 6, 56, 24), 18, 18, fill('M0 0H8V18H0Z', pop), 0.7) : patch(10, seat - 6, 30, pop2),
    )
  );
};
