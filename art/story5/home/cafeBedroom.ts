/** Style 3, the gallery: copper tubes, warm checks, and a gramophone for the last guest. */
import {
  arch,
  at,
  box,
  clip,
  curve,
  deep,
  fill,
  glow,
  grain,
  heart,
  knob,
  line,
  mix,
  num,
  onWall,
  oval,
  pair,
  pale,
  poly,
  puff,
  soft,
  stand,
  type Theme,
  tile,
} from '../../kit';
import { form, type Piece } from '../../room/form';
import { child, firstDrawing, paper } from './bedroom';
import { cover, leg, MATTRESS, mattress, pillow } from './joinery';

const tube = (d: string, colour: string, width = 9) =>
  line(d, deep(colour, 0.8), width) + line(d, colour, width * 0.74) + line(d, pale(colour, 0.7), width * 0.2, 0.9);

/** A bed bent from copper pipe by somebody who knew espresso machines. */
export const copperBed: Piece = (_, { metal, linen, wood, cloth }, eye) => {
  const { left, width, depth } = MATTRESS;
  const right = left + width;
  // Bars instead of a board: the wall shows through, and in the middle a heart of pipe.
  const bars = [-104, -78, -52, 52, 78, 104].map((x) =>
    tube(`M${x} -40V${-104 - (1 - (x / 120) ** 2) * 34}`, metal, 6),
  );
  const board =
    bars.join('') +
    tube(`M${left} -104Q-60 -112 -34 -136T0 -158T34 -136T${right} -104`, metal, 9) +
    tube(`M${left} -66H${right}`, metal, 7) +
    tube(
      'M0 -70C-16 -84 -36 -96 -30 -114C-25 -128 -6 -126 0 -110C6 -126 25 -128 30 -114C36 -96 16 -84 0 -70Z',
      cloth,
      8,
    ) +
    [left, right].map((x) => tube(`M${x} -10V-142`, metal, 11) + knob(x, -150, 12, metal)).join('') +
    knob(0, -162, 8, metal);
  const end = (x: number, high: number) => {
    const [bx, by] = eye.back([x, -high], depth);
    const [fx, fy] = eye.back([x, -10], depth);
    return (
      tube(
        `M${fx} ${fy}L${num(bx)} ${num(by)}Q${num(bx - 2)} ${num(by - 20)} ${num((bx + x) / 2)} ${num((by - high) / 2 - 16)}T${x} ${-high + 4}V0`,
        metal,
        9,
      ) +
      [0.25, 0.5, 0.75]
        .map((k) => {
          const [px, py] = eye.back([x, -high], depth * k);
          return tube(`M${num(px)} ${num(py - 6)}V${num(py + high - 44)}`, metal, 5);
        })
        .join('') +
      knob(x, -high, 8, metal) +
      form(oval(x, 0, 7, 4), wood, 2)
    );
  };
  return (
    eye.ground(width + 40, depth, 0.36) +
    eye.far(depth + 4, board) +
    eye.block(left - 8, -36, width + 18, 15, depth, wood, { radius: 6, inside: grain(left, -34, width, 12, wood, 3) }) +
    mattress(eye, linen) +
    end(left - 12, 92)
  );
};

/** Bolster, bean, and a pillow that smells of vanilla. */
export const beanPillows: Piece = (_, { linen, cloth, pop2, pop }, eye) => {
  const [bx, by] = eye.back([MATTRESS.left + 78, MATTRESS.top], 20);
  return (
    pillow(eye, 44, 62, linen, 74, line('M-30 -30H30V0H-30Z', pop, 2.6, 0.7)) +
    pillow(eye, 40, 28, pop2, 58, line('M-20 -30V8M-6 -32V8M8 -32V8M22 -30V8', pale(pop2, 0.6), 3, 0.8)) +
    at(
      bx,
      by - 10,
      soft(oval(4, 8, 30, 17), '#5A2F3A', 0.34, 4) +
        form(oval(0, 0, 31, 20), mix(cloth, '#7A4030', 0.4), 8) +
        line('M-27 2Q-12 -12 0 0T27 -3', '#5E2E26', 4.4) +
        fill(oval(-12, -11, 8, 3), '#FFFFFF', 0.4),
      1,
      -14,
    )
  );
};

/** A chequered blanket, fringed, heavy as a good Sunday. */
export const checkBlanket: Piece = (_, { cloth, linen, pop2, pop }, eye) => {
  const { left, width, depth, top } = MATTRESS;
  const [start, right] = [left + 112, left + width + 4];
  const shape = cover(eye, start, [
    [right + 4, -22],
    [right - 40, -17],
    [right - 84, -22],
    [start + 20, -17],
    [start - 4, -23],
  ]);
  const back = (x: number, d: number) => eye.back([x, top - 9], d);
  const along = [0, 1, 2, 3, 4].map((i) => {
    const x = start + 12 + i * 32;
    const [bx, by] = back(x, depth + 4);
    return line(`M${num(bx)} ${num(by)}L${x} ${top}V-10`, i % 2 ? linen : pop2, i % 2 ? 12 : 5, i % 2 ? 0.55 : 0.85);
  });
  const across = [0, 24, 48, 74].map((d, i) => {
    const [a, b] = [back(start - 14, d), back(right + 14, d)];
    return line(
      `M${num(a[0])} ${num(a[1])}L${num(b[0])} ${num(b[1])}`,
      i % 2 ? pop2 : linen,
      i % 2 ? 4 : 9,
      i % 2 ? 0.85 : 0.5,
    );
  });
  const fringe = Array.from({ length: 27 }, (_, i) => `M${start + i * 6} -21v10`).join('');
  const fold = poly(
    [
      [...back(start - 8, depth + 1), 7],
      [...back(start + 18, depth + 3), 7],
      [start + 18, top - 4, 7],
      [start + 17, -25, 6],
      [start - 15, -25, 6],
      [start - 15, top - 4, 7],
    ],
    7,
  );
  return (
    line(fringe, cloth, 3) +
    form(
      shape,
      cloth,
      11,
      along.join('') + across.join('') + line(`M${start - 10} -42H${right + 10}`, linen, 8, 0.45),
    ) +
    form(fold, pop, 6, line(`M${start + 4} -20V${top}L${back(start + 6, depth).join(' ')}`, pale(pop, 0.5), 3, 0.7))
  );
};

/** The café's cupboard with a round head. On it sits a gramophone that knows one waltz. */
export const archCase: Piece = (_, { wood, wood2, cloth, pop, linen, metal, pop2 }, eye) => {
  const [w, h, d] = [142, 232, 34];
  const colours = [cloth, linen, pop, pop2, '#F3D6B8', deep(cloth, 0.5), pale(pop, 0.4)];
  const books = (x: number, foot: number, count: number, seed: number) =>
    Array.from({ length: count }, (_, i) => {
      const bh = 33 + ((i * 7 + seed * 3) % 5) * 3.4;
      const colour = colours[(i * 3 + seed) % colours.length];
      return (
        form(box(x + i * 11, foot - bh, 10.4, bh, 2), colour, 2) +
        line(`M${x + i * 11 + 3} ${foot - bh + 8}h4.4`, '#FFF3DE', 2.4)
      );
    }).join('');
  const inner = arch(-w / 2 + 12, -h + 14, w - 24, 166, 50);
  const shelf = (y: number) =>
    fill(box(-w / 2 + 8, y, w - 16, 7, 0), wood2) + fill(box(-w / 2 + 8, y + 7, w - 16, 7, 0), '#4A2024', 0.3);
  const gramophone =
    form(box(-30, -24, 54, 24, 4), wood2, 4, fill(box(-18, -17, 30, 10, 4), pale(wood2, 0.5))) +
    form(oval(-3, -26, 25, 6), '#4A3A44', 2) +
    fill(oval(-3, -26, 7, 2), cloth) +
    line('M18 -24Q32 -36 20 -46', metal, 6) +
    form(
      curve([
        [16, -44, true],
        [2, -54],
        [-30, -50],
        [-44, -66],
        [-30, -92],
        [-4, -92],
        [12, -74],
        [25, -48, true],
      ]),
      metal,
      7,
      line('M20 -46Q-8 -60 -40 -64M20 -46Q0 -70 -26 -90M20 -46Q8 -74 -2 -92', deep(metal, 0.8), 2.4, 0.6),
    ) +
    at(0, 0, form(oval(-34, -72, 11, 24), deep(metal, 0.6), 3), 1, 8);
  return (
    eye.ground(w, d, 0.34) +
    form(arch(-w / 2 + eye.back([0, 0], d)[0], -h - d + 4, w, h, 58), deep(wood, 0.55), 5) +
    eye.far(18, at(4, -h + 4, gramophone)) +
    form(arch(-w / 2, -h, w, h, 58), wood, 8, grain(-w / 2, -h, w, h, wood, 7)) +
    fill(inner, mix(wood, '#4A2024', 0.55)) +
    clip(
      inner,
      stand('hot-beverage', -20, -174, 34) +
        form(box(8, -204, 30, 30, 4), pop, 3, fill(heart(23, -189, 8), linen)) +
        shelf(-174) +
        books(-58, -122, 6, 2) +
        stand('ambulance', 32, -122, 40) +
        shelf(-122) +
        books(-58, -70, 11, 5),
    ) +
    line(inner, metal, 3) +
    form(box(-w / 2 - 4, -70, w + 8, 10, 4), wood2, 3) +
    pair((s) => form(box(s * 31 - 26, -54, 52, 42, 5), cloth, 4) + knob(s * 10, -33, 4.4, metal))
  );
};

/** A sack of beans: to sit on, to smell, never to grind. */
export const beanSack: Piece = (_, { linen, cloth, pop }, eye) => {
  const sack = curve([
    [-46, 0],
    [-54, -22],
    [-42, -46],
    [-14, -52],
    [22, -52],
    [44, -44],
    [54, -20],
    [44, 0],
    [0, 4],
  ]);
  const jute = mix(linen, '#D9A56C', 0.5);
  return (
    eye.ground(100, 42, 0.34) +
    form(
      sack,
      jute,
      9,
      tile(sack, 6, 6, line('M0 0H6M0 0V6', deep(jute, 0.8), 1.2), 0.4) + fill('M-80 -10H80V-4H-80Z', cloth, 0.8),
    ) +
    fill(oval(0, -27, 13, 10), mix(cloth, '#7A4030', 0.4)) +
    line('M-12 -26q6 -7 12 0t12 -1', jute, 3) +
    line('M-40 -46Q0 -60 42 -46', pale(jute, 0.4), 5) +
    at(4, -54, form(puff(-30, -12, 60, 15, 3), pop, 4))
  );
};

/** A round table that has heard every first date of the quarter; now it hears him sleep. */
export const bistroTable: Piece = (_, { metal, linen, pop, cloth }, eye) => {
  const iron = mix(pop, '#3F4A4E', 0.5);
  return (
    eye.ground(80, 44, 0.34) +
    leg(0, -30, -4, iron, 5) +
    pair((s) => line(`M0 -18Q${s * 10} -20 ${s * 20} -6T${s * 36} 0`, iron, 7)) +
    line('M0 -14V5', iron, 7) +
    form(box(-5, -80, 10, 56, 4), iron, 3) +
    fill(oval(0, -50, 7, 5), metal) +
    form(oval(0, -36, 27, 7), iron, 3) +
    form(box(-17, -47, 34, 8, 2), cloth, 2) +
    form(box(-14, -54, 30, 8, 2), linen, 2) +
    form(oval(0, -80, 46, 14), metal, 4) +
    form(oval(0, -85, 44, 13), '#FFF1E4', 4, line('M-30 -86q16 6 26 1t26 4', '#D9AF9C', 2, 0.6))
  );
};

/** Stained glass like a tulip that has swallowed the evening sun; around its foot's middle. */
export const glassLamp = ({ metal, cloth, pop, pop2, glow: light }: Theme) => {
  const shade = curve([
    [-7, -72, true],
    [7, -72, true],
    [24, -62],
    [34, -36, true],
    [17, -30],
    [0, -35],
    [-17, -30],
    [-34, -36, true],
    [-24, -62],
  ]);
  const panes = [-30, -18, -6, 6, 18].map((x, i) =>
    fill(
      `M${x * 0.24} -74L${x * 1.1} -26H${(x + 12) * 1.1}L${(x + 12) * 0.24} -74Z`,
      [cloth, pop2, pale(pop, 0.2), pop2, cloth][i],
      0.75,
    ),
  );
  return (
    glow(0, -40, 92, light, 0.8) +
    soft(oval(2, 0, 18, 4), '#5A2A24', 0.4, 2) +
    form('M-17 0Q-14 -8 -5 -9V-34H5V-9Q14 -8 17 0Z', metal, 4) +
    form(
      shade,
      '#FFE3A0',
      4,
      panes.join('') +
        glow(0, -40, 30, '#FFF9DC', 0.9) +
        line('M-2 -74L-20 -28M2 -74L20 -28M0 -74V-28M-34 -48Q0 -58 34 -48', '#7A4A3A', 2),
    ) +
    knob(0, -75, 4, metal) +
    line('M12 -30V-17', metal, 1.8) +
    fill(oval(12, -15, 2.6), metal)
  );
};

/** Gilded ovals and round frames, as over a bar where everybody is family. */
export const ovalPhotos = ({ metal, wood, cloth, pop, linen, pop2 }: Theme) => {
  const oval2 = (x: number, y: number, rx: number, ry: number, colour: string, inside: string) =>
    at(
      x,
      y,
      onWall(oval(0, 0, rx, ry), 4, 6) +
        form(oval(0, 0, rx, ry), colour, 4) +
        clip(oval(0, 0, rx - 6, ry - 6), inside) +
        line(oval(0, 0, rx - 6, ry - 6), deep(colour, 0.6), 1.6, 0.7),
    );
  const crest = form(
    curve([
      [-34, -49],
      [-16, -56],
      [0, -68],
      [16, -56],
      [34, -49],
      [0, -46],
    ]),
    metal,
    3,
  );
  return (
    oval2(-90, -24, 27, 31, metal, paper(pale(pop, 0.5)) + child(0, 8, '#FFFFFF', '#54393A', 1.25)) +
    oval2(-94, 36, 25, 22, wood, paper('#FFF1D6') + fill(heart(0, 0, 11), '#EE6A5C')) +
    oval2(92, -30, 25, 22, wood, paper(pale(pop2, 0.4)) + stand('teddy-bear', 0, 16, 34)) +
    oval2(
      90,
      30,
      28,
      31,
      metal,
      paper(pale(cloth, 0.6)) + child(-9, 8, pop, '#A94F31', 1) + child(10, 10, '#F7C25E', '#3F3348', 0.9),
    ) +
    crest +
    onWall(box(-62, -53, 124, 106, 16), 4, 6) +
    crest +
    form(box(-62, -53, 124, 106, 16), metal, 5) +
    clip(box(-54, -45, 108, 90, 10), firstDrawing(pop)) +
    line(box(-54, -45, 108, 90, 10), deep(metal, 0.6), 2, 0.7) +
    fill(oval(0, -58, 3), linen)
  );
};

/** A clock like a cup seen from above. It is always coffee time; around the middle. */
export const cupClock = ({ linen, metal, cloth, wood }: Theme) => {
  const hours = Array.from({ length: 12 }, (_, i) =>
    at(0, 0, fill(oval(0, -30, i % 3 ? 1.8 : 3.2, i % 3 ? 1.8 : 4.4), '#FFF3DE'), 1, i * 30),
  ).join('');
  return (
    onWall(oval(0, 0, 56), 5, 8) +
    form(oval(0, 0, 56), linen, 5) +
    line(oval(0, 0, 50), cloth, 2.6) +
    line('M38 -22Q62 -42 66 -22Q66 -6 44 -6', linen, 9) +
    soft(oval(3, 5, 42), '#5A2A24', 0.4, 4) +
    form(oval(0, 0, 42), linen, 6) +
    form(oval(0, 0, 37), '#A5684A', 5) +
    fill(heart(0, 1, 19), '#F3D2AE') +
    line(heart(0, 1, 12), '#C58C66', 2.4) +
    hours +
    line('M0 0L-11 -17', wood, 5) +
    line('M0 0L17 -12', wood, 3.6) +
    knob(0, 0, 4, metal)
  );
};

/** Wrought-iron scrolls with a copper rail. */
export const scrollRail = ({ pop, metal }: Theme, width: number) => {
  const iron = mix(pop, '#3F4A4E', 0.5);
  const count = 4;
  const w = width / count;
  const scroll =
    'M0 -30C-5 -52 -16 -50 -15 -40Q-13 -34 -8 -38M0 -30C5 -52 16 -50 15 -40Q13 -34 8 -38M0 -30C-5 -8 -16 -10 -15 -20Q-13 -26 -8 -22M0 -30C5 -8 16 -10 15 -20Q13 -26 8 -22';
  return (
    Array.from({ length: count }, (_, i) => {
      const x = -width / 2 + w * (i + 0.5);
      return at(x, 0, line(scroll, iron, 3.4) + knob(0, -30, 4, metal)) + line(`M${num(x - w / 2)} -4V-56`, iron, 4.4);
    }).join('') +
    line(`M${-width / 2 - 4} -5H${width / 2 + 4}`, iron, 6) +
    form(box(-width / 2 - 4, -63, width + 8, 9, 5), metal, 3) +
    form(box(-width / 2 - 4, -60, 8, 60, 3), iron, 3) +
    knob(-width / 2, -67, 7, metal)
  );
};
