import {
  at,
  bloom,
  blur,
  bow,
  box,
  cane,
  crack,
  curve,
  deep,
  dots,
  dust,
  type Eye,
  fill,
  fluff,
  grain,
  heart,
  knit,
  knob,
  lin,
  line,
  onWall,
  oval,
  pair,
  patch,
  poly,
  puff,
  scallop,
  stain,
  type Theme,
  tile,
  web,
} from '../kit';
import { form, type Piece, pick, type Style, type XY } from './form';

/** All beds share one mattress, so every cover and every pillow fits every bed: 360 wide, its top 104 above the floor. */
const BED_DEPTH = 208;
const TOP = -104;

const woodOf = (style: Style, { wood, metal }: Theme) => (style === 2 ? metal : wood);

function headboard(style: Style, theme: Theme): string {
  const { metal, wood, wood2, cloth, cloth2, pop } = theme;
  if (style === 2) {
    const crown = (w: number, h: number) =>
      curve([
        [-w, 0],
        [-w - 2, -h * 0.6],
        [-w * 0.92, -h * 0.77],
        [-w * 0.62, -h * 0.8],
        [-w * 0.36, -h * 0.93],
        [0, -h],
        [w * 0.36, -h * 0.93],
        [w * 0.62, -h * 0.8],
        [w * 0.92, -h * 0.77],
        [w + 2, -h * 0.6],
        [w, 0],
      ]);
    const tufts: string[] = [];
    for (let row = 0; row < 3; row++)
      for (let i = -3; i <= 3; i++) {
        const [x, y] = [i * 50 + (row % 2) * 25, -124 - row * 34];
        tufts.push(
          line(`M${x} ${y}l25 -34M${x} ${y}l-25 -34`, deep(cloth2, 0.8), 3, 0.4) +
            line(`M${x + 2} ${y + 4}l25 -34`, '#FFFFFF', 2, 0.7) +
            knob(x, y, 5, cloth),
        );
      }
    return (
      onWall(crown(192, 244), 14, 6) +
      form(crown(192, 244), metal, 7) +
      form(crown(172, 222), cloth2, 11, tufts.join('')) +
      bow(0, -232, 0.95, pop)
    );
  }
  if (style === 3) {
    const arched = (w: number, h: number) => `M${-w} 0V${-h * 0.52}A${w} ${h * 0.48} 0 0 1 ${w} ${-h * 0.52}V0Z`;
    const rays = [-140, -112, -84, -56, -28, 0, 28, 56, 84, 112, 140].map((x) =>
      line(`M0 -90L${x * 2.4} ${-262 + Math.abs(x) * 0.6}`, deep(wood, 0.2), 6, 0.85),
    );
    const weave = cane(arched(166, 212), wood) + rays.join('') + form(oval(0, -92, 58, 52), wood2, 5);
    return (
      onWall(arched(190, 238), 14, 6) + form(arched(190, 238), wood, 8) + form(arched(166, 212), '#F5D3A0', 8, weave)
    );
  }
  const board = box(-190, -206, 380, 206, [34, 34, 4, 4]);
  return (
    onWall(board, 14, 6) +
    form(board, wood, 8, grain(-180, -196, 360, 100, wood, 5)) +
    pair((m) => form(box(m * 88 - 80, -184, 160, 120, 22), cloth2, 10))
  );
}

/** The frame with its mattress, without cover and pillows. */
export const bed: Piece = (style, theme, eye) => {
  const wood = woodOf(style, theme);
  const back = (x: number, d: number) => eye.back([x, TOP], d);
  const sheet = poly(
    [
      [...back(-174, BED_DEPTH), 20],
      [...back(174, BED_DEPTH), 20],
      [180, TOP + 8],
      [178, -50],
      [-178, -50],
      [-180, TOP + 8],
    ],
    20,
  );
  const seams = [-90, 0, 90].map((x) =>
    line(`M${back(x, BED_DEPTH)}L${x * 1.02} ${TOP + 8}V-50`, deep(theme.linen, 0.9), 3, 0.35),
  );
  const bend = blur(line(`M-168 ${TOP + 8}H168`, '#FFFFFF', 7), 3, 0.8);
  return (
    eye.ground(384, BED_DEPTH) +
    eye.far(BED_DEPTH, headboard(style, theme)) +
    pair((m) => form(box(m * 158 - 11, -34, 22, 34, 7), wood, 4)) +
    eye.block(-184, -66, 368, 42, BED_DEPTH - 14, wood, { radius: 10 }) +
    form(sheet, theme.linen, 8, seams.join('') + shadeOfEdge(theme.linen) + bend)
  );
};

/** The low woven end that stands in front of the cover. */
export const footboard: Piece = (_, { wood, wood2 }) => {
  const outer = 'M-196 0V-62Q-192 -88 -160 -92Q0 -122 160 -92Q192 -88 196 -62V0H168V-18H-168V0Z';
  const inner = 'M-174 -30V-60Q-170 -70 -150 -74Q0 -100 150 -74Q170 -70 174 -60V-30Z';
  const posts = pair((m) => form(box(m * 184 - 13, -90, 26, 92, 9), wood, 6) + knob(m * 184, -94, 14, wood2));
  return form(outer, wood, 7) + form(inner, '#F5D3A0', 6, cane(inner, wood)) + posts;
};

/** Cloth darkens where it bends over the front edge. */
const shadeOfEdge = (colour: string) =>
  fill(
    `M-210 ${TOP}H210V10H-210Z`,
    lin([
      [deep(colour, 1), 0, 0],
      [deep(colour, 1), 0.42, 0.3],
      [deep(colour, 1), 0.6, 1],
    ]),
  );

function pattern(style: Style, { cloth, pop, pop2 }: Theme, colour: string, eye: Eye): string {
  const at3 = (x: number, d: number) => eye.back([x, TOP], d);
  if (style === 2) {
    const flowers = [
      [-130, 96],
      [-60, 60],
      [20, 104],
      [90, 66],
      [150, 104],
      [-140, 30],
      [-10, 24],
      [140, 22],
    ].map(([x, d], i) => bloom(...at3(x, d), 16, i % 2 ? pop2 : '#FFFFFF'));
    const hem = [-150, -90, -30, 30, 90, 150].map((x, i) => bloom(x, -70, 13, i % 2 ? '#FFFFFF' : pop2));
    return flowers.join('') + hem.join('') + line('M-200 -44H200', '#FFFFFF', 7, 0.9);
  }
  if (style === 3) {
    const bands = [118, 100, 50, 32].map((d, i) =>
      line(`M${at3(-194, d)}L${at3(194, d)}`, [pop2, pop, cloth, pop2][i], [9, 5, 12, 5][i]),
    );
    const diamonds = Array.from({ length: 12 }, (_, i) =>
      fill(
        poly(
          [
            [-176 + i * 32, -90],
            [-164 + i * 32, -79],
            [-176 + i * 32, -68],
            [-188 + i * 32, -79],
          ],
          1,
        ),
        pop2,
      ),
    );
    return bands.join('') + line('M-196 -58H196', pop, 12) + diamonds.join('');
  }
  const seams = [-3, -2, -1, 0, 1, 2, 3].map(
    (i) => `M${at3(i * 50, 140)}L${at3(i * 51, 14)}Q${i * 52} ${TOP + 4} ${i * 52} -84V-20`,
  );
  const across = [102, 66, 30].map((d) => `M${at3(-190, d)}L${at3(190, d)}`);
  return [...seams, ...across, 'M-192 -64H192']
    .map((d) => line(d, deep(colour, 0.8), 3, 0.28) + at(2, 2, line(d, '#FFFFFF', 1.6, 0.4)))
    .join('');
}

/** The duvet cover: it lies on the front two thirds of the mattress and hangs over its end. */
export const duvet: Piece = (style, theme, eye) => {
  const { cloth, cloth2, linen, pop, pop2 } = theme;
  const colour = pick(style, cloth, cloth, '#D9C8FA', cloth2);
  const p = (x: number, y: number, d: number) => eye.back([x, y], d);
  const hem =
    style === 2
      ? `L188 -40${scallop(376, 9, 11)}`
      : 'Q186 -30 150 -32Q90 -24 40 -33T-70 -30T-160 -32Q-188 -30 -188 -44';
  const quilt = `M${p(-184, TOP - 6, 140)}Q${p(0, TOP - 20, 144)} ${p(184, TOP - 6, 140)}L${p(190, TOP, 36)}Q194 ${TOP + 4} 192 -84L188 -44${hem}L-192 -84Q-194 ${TOP + 4} ${p(-190, TOP, 36)}Z`;
  const wrinkles = [-120, -40, 70, 140].map((x, i) =>
    line(`M${x} -90Q${x + 6} -66 ${x - 4 + i * 3} -44`, deep(colour, 0.9), 5, 0.2),
  );
  const bend = blur(line(`M-180 ${TOP}Q0 ${TOP + 6} 180 ${TOP}`, '#FFFFFF', 9), 4, 0.5);
  const turned = poly(
    [[...p(-186, TOP - 10, 160)], [...p(186, TOP - 10, 160)], [...p(189, TOP - 4, 120)], [...p(-189, TOP - 4, 120)]],
    14,
  );
  const turnedTrim = style === 2 ? line(`M${p(-190, TOP - 4, 128)}L${p(190, TOP - 4, 128)}`, pop2, 4, 0.6) : '';
  const fringe =
    style === 3
      ? Array.from({ length: 18 }, (_, i) =>
          form(`M${-178 + i * 20.4} -36h8l3 22h-14Z`, [pop2, pop, cloth][i % 3], 2),
        ).join('')
      : '';
  return (
    fringe +
    form(quilt, colour, 10, pattern(style, theme, colour, eye) + shadeOfEdge(colour) + bend + wrinkles.join('')) +
    form(turned, style === 3 ? cloth : linen, 6, turnedTrim) +
    (style === 1 ? throwOver(p, pop) : '') +
    (style === 0
      ? patch(-90, -74, 62, pop2, -8) +
        patch(104, -122, 54, pop, 14) +
        fluff(26, -62, 1.1) +
        stain(-20, -132, 40) +
        dust(60, -150, 240, 34)
      : '')
  );
};

function throwOver(p: (x: number, y: number, d: number) => XY, colour: string): string {
  const d = poly([p(30, TOP - 4, 78), p(194, TOP - 4, 78), [197, -98], [192, -14], [40, -18], [34, -98]], 9);
  const fringe = Array.from({ length: 15 }, (_, i) => line(`M${46 + i * 10} -16v14`, colour, 4));
  return (
    at(3, 7, blur(fill(d, '#3D4F6B'), 5, 0.25)) +
    form(d, colour, 7, knit(d, colour) + shadeOfEdge(colour)) +
    fringe.join('')
  );
}

/** Two large pillows and the small cushions in front of them. */
export const pillows: Piece = (style, theme, eye) => {
  const { linen, cloth, cloth2, pop, pop2 } = theme;
  const large = pair((m) => {
    const d = puff(m * 84 - 78, -194, 156, 100, 8);
    const frill = style === 2 ? line(d, '#FFFFFF', 13) + line(d, pop2, 2.5, 0.5) : '';
    const band =
      style === 3 ? line(`M${m * 84 + m * 44} -190v110`, pop, 7) + line(`M${m * 84 + m * 58} -190v110`, pop2, 4) : '';
    return at(4, 9, blur(fill(d, '#7A3F5E'), 6, 0.3)) + frill + form(d, style === 2 ? cloth2 : linen, 12, band);
  });
  const cushion = (x: number, y: number, w: number, h: number, colour: string, inside = '', turn = 0) => {
    const d = puff(-w / 2, -h / 2, w, h, 6);
    return at(x, y, at(4, 6, blur(fill(d, '#7A3F5E'), 5, 0.3)) + form(d, colour, 9, inside), 1, turn);
  };
  const area = box(-70, -60, 140, 120, 0);
  const small = pick(
    style,
    () => cushion(-62, -128, 96, 74, pop2, '', -8) + cushion(66, -124, 92, 70, pop, stain(0, 0, 26), 10),
    () =>
      cushion(-66, -130, 100, 76, pop, knit(area, pop), -4) +
      cushion(60, -130, 100, 76, cloth2, tile(area, 20, 20, fill('M0 0H9V20H0Z', cloth), 0.7), 5) +
      form(oval(-2, -118, 32, 29), pop2, 8),
    () =>
      cushion(-74, -128, 92, 72, pop, dots(area, '#FFFFFF', 22, 3.5), -8) +
      cushion(76, -128, 92, 72, '#FFFFFF', bloom(0, 0, 24, pop2), 8) +
      at(3, 6, blur(fill(heart(0, -122, 42), '#7A3F5E'), 5, 0.3)) +
      form(heart(0, -126, 42), pop2, 9),
    () => {
      const roll = box(-88, -138, 176, 46, 23);
      const tassel = (m: number) =>
        form(`M${m * 88} -122l${m * 24} -9v28l${m * -24} -9Z`, pop, 3) + knob(m * 88, -115, 8, theme.metal);
      return (
        cushion(
          0,
          -150,
          84,
          66,
          pop2,
          [30, 21, 12].map((r, i) => fill(oval(0, 22, r), ['#FFF0D2', cloth, pop][i])).join(''),
        ) +
        pair(tassel) +
        at(3, 7, blur(fill(roll, '#7A3F5E'), 5, 0.3)) +
        form(
          roll,
          cloth,
          9,
          [-52, -26, 0, 26, 52].map((x) => line(`M${x} -150v70`, x % 52 ? '#FFF0D2' : pop, 7)).join(''),
        )
      );
    },
  )();
  return eye.far(BED_DEPTH - 34, large) + eye.far(BED_DEPTH - 46, at(0, -14, small));
};

/** The bed that has to go: everything of it is worn out. */
export const wornBed = (theme: Theme, eye: Eye) =>
  bed(0, theme, eye) +
  eye.far(BED_DEPTH, crack(60, -206, 0.9) + web(-188, -196, 80, -10)) +
  pillows(0, theme, eye) +
  duvet(0, theme, eye) +
  line('M-186 -20L-150 -6', deep(theme.wood, 0.5), 6);
