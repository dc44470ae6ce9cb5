/** Style 2, the gallery: at last a bed that carries him away. */
import {
  at,
  blur,
  box,
  clip,
  curve,
  deep,
  fill,
  glow,
  grain,
  heart,
  knob,
  linAt,
  line,
  mix,
  num,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  poly,
  soft,
  stand,
  star,
  type Theme,
} from '../../kit';
import { form, type Piece } from '../../room/form';
import { child, firstDrawing, paper } from './bedroom';
import { cover, MATTRESS, mattress, pillow } from './joinery';
import { buoy, rope } from './shipLiving';

/** A bed was ordered, a boat was built. It sleeps better than any bed. */
export const boatBed: Piece = (_, { wood, wood2, linen, cloth, metal, pop, pop2 }, eye) => {
  const { left, width, depth } = MATTRESS;
  const right = left + width;
  const farSide = eye.far(
    depth + 4,
    form(
      curve([
        [left - 30, -118, true],
        [left + 40, -88],
        [0, -80],
        [right - 40, -88],
        [right + 26, -120, true],
        [right + 10, -40, true],
        [left - 10, -40, true],
      ]),
      wood2,
      6,
      line(`M${left - 20} -66Q0 -54 ${right + 20} -66`, deep(wood2, 0.9), 2.4, 0.6),
    ),
  );
  const sails = eye.far(
    depth + 8,
    form(box(-38, -186, 8, 150, 4), wood, 3) +
      form(
        curve([
          [-28, -180, true],
          [30, -150],
          [62, -98],
          [66, -76, true],
          [10, -74],
          [-28, -78, true],
        ]),
        '#FFFDF6',
        8,
        fill('M-40 -128H90V-114H-40Z', pop) + fill(star(-4, -96, 11), pop2),
      ) +
      form(
        curve([
          [-40, -172, true],
          [-60, -126],
          [-92, -78, true],
          [-40, -78, true],
        ]),
        pale(pop2, 0.3),
        6,
      ) +
      form('M-34 -190L-58 -183L-34 -174Z', pop, 2),
  );
  const hull = curve([
    [left - 30, -112, true],
    [left - 4, -62],
    [left + 50, -40],
    [0, -34],
    [right - 50, -40],
    [right + 2, -64],
    [right + 26, -116, true],
    [right + 20, -50],
    [right - 4, -8],
    [right - 40, 0],
    [0, 2],
    [left + 40, 0],
    [left + 2, -8],
    [left - 24, -50],
  ]);
  const edge: Point[] = [
    [left - 30, -114],
    [left - 4, -63],
    [left + 50, -41],
    [0, -35],
    [right - 50, -41],
    [right + 2, -65],
    [right + 26, -118],
  ];
  return (
    eye.ground(width + 20, depth, 0.38) +
    sails +
    farSide +
    mattress(eye, linen) +
    form(
      hull,
      '#FFFDF6',
      8,
      fill(`M-200 -14Q0 -8 200 -14V10H-200Z`, cloth) +
        line(`M${left - 30} -50Q0 -4 ${right + 30} -50`, deep('#DCE8EE', 0.9), 2.4, 0.8),
    ) +
    line(curve(edge, false), deep(wood, 0.6), 11) +
    line(curve(edge, false), wood, 8) +
    line(curve(edge, false), pale(wood, 0.6), 2, 0.7) +
    [-84, 0, 84].map((x) => knob(x, -22, 6, metal)).join('') +
    buoy(right + 2, -40, 15, pop)
  );
};

/** A striped one, a white one, and the catch of the day. */
export const fishPillows: Piece = (_, { linen, cloth, pop2, pop }, eye) => {
  const [px, py] = eye.back([MATTRESS.left + 74, MATTRESS.top], 18);
  const fish = curve([
    [-34, 0],
    [-18, -17],
    [6, -16],
    [20, -4],
    [36, -17],
    [34, 0],
    [37, 16],
    [20, 5],
    [6, 15],
    [-18, 16],
  ]);
  return (
    pillow(eye, 46, 62, '#FFFFFF', 74, [-24, -8, 8, 24].map((x) => line(`M${x} -46V12`, cloth, 6)).join('')) +
    pillow(eye, 40, 30, linen, 60, line('M-20 -22q6 -6 12 0t12 0t12 0M-20 -10q6 -6 12 0t12 0t12 0', pop2, 3.4)) +
    at(
      px,
      py - 8,
      soft(fish, '#2A3A64', 0.3, 4) +
        form(fish, pop, 7, [-2, 8].map((x) => line(`M${x} -16q7 16 0 32`, pale(pop, 0.6), 3)).join('')) +
        fill(oval(-20, -4, 5), '#FFFFFF') +
        fill(oval(-20.6, -4, 2.6), '#24324E') +
        line('M-31 5q5 4 9 1', '#9A2F34', 2),
      1,
      -10,
    )
  );
};

/** The sea, slightly quilted. */
export const seaCover: Piece = (_, { cloth, pop2, linen, pop }, eye) => {
  const { left, width, depth, top } = MATTRESS;
  const [start, right] = [left + 108, left + width + 4];
  const hem = Array.from(
    { length: 9 },
    (_, i): Point => [right + 2 - i * ((right - start + 4) / 8), i % 2 ? -15 : -27],
  );
  const shape = cover(eye, start, hem);
  const back = (x: number, d: number) => eye.back([x, top - 9], d);
  const wave = (d: number, colour: string, thick: number, opacity = 1) => {
    const [ax, ay] = back(start - 14, d);
    const [bx] = back(right + 14, d);
    const step = (bx - ax) / 8;
    return line(`M${num(ax)} ${num(ay)}${`q${num(step / 2)} -9 ${num(step)} 0`.repeat(8)}`, colour, thick, opacity);
  };
  const [sx, sy] = back(start + 94, 50);
  const fold = curve([
    [...back(start - 8, depth + 1)] as [number, number],
    [...back(start + 20, depth + 3)] as [number, number],
    [start + 26, top - 22],
    [start + 17, top - 2],
    [start + 24, -40],
    [start + 16, -24],
    [start - 14, -24],
    [start - 15, top - 4],
  ]);
  return (
    form(
      shape,
      cloth,
      11,
      wave(76, pop2, 5, 0.85) +
        wave(54, '#FFFFFF', 3, 0.6) +
        wave(30, pop2, 6, 0.85) +
        wave(6, '#FFFFFF', 3.4, 0.75) +
        line(`M${start - 20} -40${'q11 -9 22 0'.repeat(9)}`, pop2, 7, 0.9) +
        line(`M${start - 20} -27${'q11 -9 22 0'.repeat(9)}`, '#FFFFFF', 4, 0.8),
    ) +
    at(sx, sy, fill('M-15 0H15L9 9H-9Z', pop) + fill('M-1 -3V-25L13 -3ZM-3 -3V-19L-12 -3Z', '#FFFFFF')) +
    form(fold, linen, 6, line(`M${start + 4} -20V${top}L${back(start + 5, depth).join(' ')}`, pop, 3.4, 0.8))
  );
};

/** A dinghy on end. It has sworn never to go to sea again, and reads instead. */
export const boatCase: Piece = (_, { wood, wood2, cloth, pop, linen, pop2, metal }, eye) => {
  const outline = (inset: number) =>
    curve([
      [0, -302 + inset * 1.9, true],
      [44 - inset * 0.6, -252 + inset * 0.4],
      [70 - inset, -168],
      [72 - inset, -96],
      [60 - inset, -4 - inset, true],
      [-60 + inset, -4 - inset, true],
      [-72 + inset, -96],
      [-70 + inset, -168],
      [-44 + inset * 0.6, -252 + inset * 0.4],
    ]);
  const colours = [cloth, pop, linen, pop2, '#FFD873', '#FFFFFF', pale(cloth, 0.35)];
  const books = (x: number, foot: number, count: number, seed: number) =>
    Array.from({ length: count }, (_, i) => {
      const bh = 34 + ((i * 7 + seed * 3) % 5) * 3.6;
      return (
        form(box(x + i * 11, foot - bh, 10.4, bh, 2), colours[(i * 3 + seed) % colours.length], 2) +
        line(`M${x + i * 11 + 3} ${foot - bh + 8}h4.4`, '#FFFFFF', 2.2, 0.9)
      );
    }).join('');
  const shelf = (y: number) => fill(box(-80, y, 160, 8, 0), wood2) + fill(box(-80, y + 8, 160, 7, 0), '#24324E', 0.3);
  return (
    eye.ground(126, 34, 0.34) +
    eye.far(34, form(outline(0), deep(cloth, 0.5), 5)) +
    eye.far(16, form(outline(0), deep(cloth, 0.3), 5)) +
    form(outline(0), cloth, 7) +
    form(outline(5), '#FFFDF6', 5) +
    fill(outline(13), mix(wood, '#6A4A44', 0.35)) +
    clip(
      outline(13),
      stand('spiral-shell', 0, -218, 34) +
        shelf(-218) +
        stand('ambulance', -20, -156, 42) +
        books(12, -156, 4, 3) +
        shelf(-156) +
        books(-56, -92, 7, 2) +
        form(box(26, -116, 26, 24, 3), pop2, 3, fill(heart(39, -104, 8), '#FFFFFF')) +
        shelf(-92) +
        books(-52, -18, 5, 5) +
        stand('teddy-bear', 28, -17, 42),
    ) +
    line(outline(13), deep(wood, 0.5), 2) +
    form(box(-66, -16, 132, 16, 5), wood, 4, grain(-60, -14, 120, 10, wood, 2)) +
    knob(0, -282, 5, metal)
  );
};

/** A life ring to read in, with a whale that guards the page. */
export const ringCushion: Piece = (_, { pop, linen, cloth }, eye) => {
  const [rx, ry, y] = [50, 20, -22];
  const wedges = [0, 1, 2, 3].map((i) => {
    const a = ((i * 90 + 22) * Math.PI) / 180;
    const b = a + 0.78;
    return fill(
      `M0 ${y}L${num(Math.cos(a) * 90)} ${num(y + Math.sin(a) * 36)}L${num(Math.cos(b) * 90)} ${num(y + Math.sin(b) * 36)}Z`,
      pop,
    );
  });
  return (
    eye.ground(96, 42, 0.34) +
    form(oval(0, y + 12, rx, ry), deep(linen, 0.3), 6, at(0, 12, wedges.join(''))) +
    form(oval(0, y, rx, ry), linen, 8, wedges.join('')) +
    fill(oval(0, y - 2, rx * 0.42, ry * 0.36), mix(cloth, '#24324E', 0.3)) +
    blur(line(`M-40 ${y - 6}Q-20 ${y - 17} 10 ${y - 16}`, '#FFFFFF', 5), 2, 0.8) +
    stand('spouting-whale', 2, y - 1, 50)
  );
};

/** A rum barrel that now holds cough syrup. */
export const barrel: Piece = (_, { wood, wood2, metal, pop2 }, eye) => {
  const body = curve([
    [-36, -82, true],
    [36, -82, true],
    [45, -42],
    [35, 0, true],
    [-35, 0, true],
    [-45, -42],
  ]);
  const hoop = (y: number, half: number) =>
    line(`M${-half} ${y}Q0 ${y + 12} ${half} ${y}`, deep(metal, 0.6), 9) +
    line(`M${-half} ${y - 1}Q0 ${y + 11} ${half} ${y - 1}`, metal, 6);
  return (
    eye.ground(80, 44, 0.36) +
    form(
      body,
      wood,
      8,
      [-28, -14, 0, 14, 28]
        .map((x) => line(`M${x * 0.86} -84Q${x * 1.24} -42 ${x * 0.86} 4`, deep(wood, 0.9), 2.4, 0.6))
        .join(''),
    ) +
    hoop(-66, 39) +
    hoop(-20, 40) +
    form(oval(0, -42, 11), wood2, 3) +
    line('M-5 -42H5M0 -47V-37', '#E8604F', 4) +
    form(oval(0, -84, 42, 13), wood2, 5, line('M-40 -84H40M-36 -78H36M-36 -90H36', deep(wood2, 0.8), 1.8, 0.5)) +
    form(box(-32, -94, 18, 8, 2), pop2, 2)
  );
};

/** A lighthouse for one sailor; around its foot's middle. */
export const lighthouseLamp = ({ pop, cloth, glow: light, metal }: Theme) => {
  const tower = poly(
    [
      [-10, -48, 2],
      [10, -48, 2],
      [16, -4, 3],
      [-16, -4, 3],
    ],
    2,
  );
  return (
    glow(0, -58, 92, light, 0.85) +
    pair((s) =>
      fill(
        `M0 -59L${s * 84} -78V-40Z`,
        linAt(
          [
            ['#FFF6C8', 0.75],
            ['#FFF6C8', 0],
          ],
          0,
          0,
          s * 84,
          0,
        ),
      ),
    ) +
    soft(oval(2, 0, 20, 4), '#2A3A64', 0.4, 2) +
    form(
      curve([
        [-22, 1],
        [-18, -6],
        [0, -9],
        [18, -6],
        [22, 1],
      ]),
      '#9FB4C0',
      2,
    ) +
    form(tower, '#FFFDF6', 4, fill('M-30 -40H30V-30H-30ZM-30 -20H30V-10H-30Z', pop)) +
    form(box(-15, -52, 30, 6, 2), cloth, 2) +
    form(box(-9, -68, 18, 17, 3), '#FFF2A8', 3, glow(0, -59, 11, '#FFFFFF', 1)) +
    line('M-9 -68V-52M0 -68V-52M9 -68V-52', metal, 1.8) +
    form('M-13 -68Q-8 -80 0 -80T13 -68Z', pop, 3) +
    knob(0, -82, 2.6, metal)
  );
};

/** Pictures on a line, as sailors dry their shirts. */
export const ropePhotos = ({ pop, pop2, cloth, wood, linen, metal }: Theme) => {
  const sheet = (x: number, y: number, w: number, h: number, inside: string, turn: number) =>
    at(
      x,
      y,
      onWall(box(-w / 2, 0, w, h, 3), 4, 6) +
        form(box(-w / 2, 0, w, h, 3), '#FFFFFF', 2) +
        clip(box(-w / 2 + 5, 5, w - 10, h - 15, 2), at(0, h / 2 - 3, inside)) +
        [-1, 1].map((s) => form(box(s * w * 0.28 - 3, -8, 6, 15, 2), wood, 2)).join(''),
      1,
      turn,
    );
  return (
    rope('M-118 -52Q-90 -40 -58 -51M58 -51Q90 -40 118 -52', 4.6) +
    knob(-118, -54, 5, metal) +
    knob(118, -54, 5, metal) +
    rope('M-116 18Q-90 26 -60 12M60 12Q90 26 116 18', 4) +
    sheet(-92, -42, 54, 50, paper(pale(pop2, 0.4)) + child(0, 5, '#FFFFFF', '#54393A', 1.1), 3) +
    sheet(-88, 24, 46, 42, paper('#FFF1D6') + fill(heart(0, 0, 11), '#EE6A5C'), -3) +
    sheet(92, -42, 54, 50, paper(pale(cloth, 0.7)) + stand('teddy-bear', 0, 18, 36), -3) +
    sheet(
      88,
      24,
      48,
      42,
      paper(pale(pop, 0.7)) + child(-8, 5, cloth, '#F0BC4E', 0.8) + child(9, 5, '#FFFFFF', '#A94F31', 0.85),
      4,
    ) +
    onWall(box(-62, -53, 124, 106, 22), 4, 6) +
    form(box(-62, -53, 124, 106, 22), cloth, 5) +
    line(box(-57, -48, 114, 96, 18), linen, 2.4, 0.9) +
    clip(box(-54, -45, 108, 90, 14), firstDrawing(pop)) +
    [-1, 1].map((s) => knob(s * 50, -41, 4, metal) + knob(s * 50, 41, 4, metal)).join('')
  );
};

/** A helm with the sea in its middle, around the middle. */
export const helmPicture = ({ wood, wood2, metal, cloth, pop, pop2 }: Theme) => {
  const grips = Array.from({ length: 8 }, (_, i) =>
    at(0, 0, form(box(-4, -62, 8, 20, 4), wood2, 2.6) + form(oval(0, -60, 5.4, 6), wood2, 2), 1, i * 45 + 22.5),
  ).join('');
  return (
    onWall(oval(0, 0, 54), 5, 8) +
    grips +
    form(oval(0, 0, 49), wood, 6) +
    line(oval(0, 0, 43), metal, 3) +
    clip(
      oval(0, 0, 38),
      fill(box(-40, -40, 80, 80, 0), '#BFE6F2') +
        fill(oval(20, -18, 9), '#FFE08A') +
        fill(oval(-22, -22, 12, 4) + oval(-14, -26, 9, 5), '#FFFFFF') +
        fill('M-2 -25V10H23Q18 -12 -2 -25ZM-5 -18V10H-22Q-18 -6 -5 -18Z', '#FFFFFF') +
        fill('M-2 -8H19V-1H-2Z', pop) +
        fill('M-25 12H25L16 23H-16Z', wood) +
        fill(`M-50 20${'q8 -7 16 0'.repeat(7)}V60H-50Z`, cloth) +
        fill(`M-44 29${'q8 -7 16 0'.repeat(7)}V60H-50Z`, pop2),
    ) +
    line(oval(0, 0, 38), deep(wood, 0.8), 2, 0.7) +
    line('M-30 -20Q-20 -36 0 -37', '#FFFFFF', 3, 0.7)
  );
};

/** White posts, brass caps and a net that has caught many a slipper. */
export const netRail = ({ metal, cloth }: Theme, width: number) => {
  const [count, top, foot] = [9, -52, -6];
  const w = width / count;
  const net = Array.from({ length: count }, (_, i) => {
    const x = -width / 2 + i * w;
    return `M${num(x)} ${top}L${num(x + w)} ${foot}M${num(x + w)} ${top}L${num(x)} ${foot}`;
  }).join('');
  const knots = Array.from({ length: count }, (_, i) =>
    fill(oval(-width / 2 + w * (i + 0.5), (top + foot) / 2, 3.4), '#F3E2C2'),
  ).join('');
  const post = (x: number) =>
    form(box(x - 5, -62, 10, 62, 4), '#FFFFFF', 3, fill(box(x - 8, -18, 16, 9, 0), cloth)) + knob(x, -66, 7, metal);
  return (
    line(net, '#B98E5E', 4) +
    line(net, '#F3E2C2', 2.4) +
    knots +
    rope(`M${-width / 2 - 4} -6H${width / 2 + 4}`, 6) +
    rope(`M${-width / 2 - 4} -56H${width / 2 + 4}`, 9) +
    post(-width / 2) +
    post(0)
  );
};
