/** Tools and hardware. */
import { at, box, fill, line, oval, pair, ramp, WHITE } from '../kit';
import { ball, body, type Drawing, form, P, rod, slab, stud, thing, tub } from './parts';

/** A toothed disc. */
const blade = (x: number, y: number, r: number, teeth = 16) => {
  const points = Array.from({ length: teeth }, (_, i) => {
    const [a, b] = [(i / teeth) * 2 * Math.PI, ((i + 0.75) / teeth) * 2 * Math.PI];
    return [
      [x + Math.cos(a) * r, y + Math.sin(a) * r, 0.5],
      [x + Math.cos(b) * r * 0.84, y + Math.sin(b) * r * 0.84, 0.5],
    ] as const;
  }).flat();
  return form(points, P.silver) + line(oval(x, y, r * 0.55), P.steel, 2, 0.7);
};
const puff = (x: number, y: number, r: number) => ball(x, y, r, '#F3E1CB');

export const sdrop1: Drawing[] = [
  thing('screwdriver'),
  // spanner
  () =>
    at(
      0,
      0,
      rod('M0 42V-12', P.sky, 17) +
        line('M0 34V6', WHITE, 4, 0.6) +
        fill('M-7 -4H7L9 -14H-9Z', P.silver) +
        body('M-21 -28Q-22 -44 -9 -48V-32Q0 -25 9 -32V-48Q22 -44 21 -28Q18 -10 0 -10Q-18 -10 -21 -28Z', P.steel),
      1,
      38,
    ),
  thing('hammer'),
  // pliers
  () =>
    at(
      5,
      -3,
      at(
        0,
        0,
        pair((s) => rod(`M${s * 5} -5Q${s * 26} 14 ${s * 17} 43`, P.red, 14)) +
          pair((s) =>
            body(`M${s * 12} 0L${s * 15} -22Q${s * 13} -40 ${s * 3} -46L${s * 2} -14L${s * -8} 2Z`, P.steel),
          ) +
          pair((s) => line(`M${s * 3.5} -40V-20`, P.dark, 2.5, 0.5, 'stroke-dasharray="1 4"')) +
          stud(0, -3, 8, P.silver),
        1,
        24,
      ),
      0.9,
    ),
  // yellow tape measure
  () =>
    tub(28, 27, 38, 36, 36, '#FFF3C4', 1) +
    line('M20 28V33M28 28V35M36 28V33', P.red, 2) +
    slab(45, 42, 5, 18, P.steel, 1) +
    body('M-44 38V-8Q-44 -40 -10 -40Q24 -40 24 -8V38Z', P.yellow) +
    ball(-10, -6, 22, P.dark) +
    ball(-10, -6, 15, P.yellow) +
    slab(-10, 34, 40, 7, P.dark, 2),
  thing('carpentry-saw'),
  // wooden plane
  () =>
    body('M-14 -27Q-22 -47 2 -46Q26 -44 18 -25Q10 -15 6 -26Q9 -35 1 -35Q-8 -35 -4 -26Z', P.oak) +
    slab(0, 32, 92, 38, P.wood, 7) +
    line('M-38 10H-4M-34 20H30', P.walnut, 2, 0.4) +
    ball(-32, -10, 9, P.walnut) +
    slab(-32, 0, 9, 9, P.walnut, 2) +
    rod('M20 -4Q42 -24 44 -2', P.walnut, 10) +
    form(
      [
        [2, -24],
        [12, -22],
        [0, 6],
        [-9, 4],
      ],
      P.silver,
      2,
    ) +
    slab(0, 38, 94, 7, P.steel, 2),
  thing('axe', { size: 110 }),
  // vice
  () =>
    slab(0, 44, 70, 12, P.dark, 4) +
    slab(0, 34, 30, 20, '#3B6FD1', 3) +
    form(
      [
        [-44, -12],
        [-4, -12],
        [-4, 18],
        [-30, 18],
      ],
      P.blue,
      5,
    ) +
    form(
      [
        [10, -12],
        [26, -12],
        [30, 18],
        [10, 18],
      ],
      P.blue,
      4,
    ) +
    slab(-8, -8, 12, 20, P.silver, 2) +
    slab(13, -8, 12, 20, P.silver, 2) +
    slab(2, -13, 9, 24, P.wood, 1) +
    rod('M28 4H42', P.steel, 7) +
    rod('M42 -12V20', P.silver, 5) +
    stud(42, -13, 4.5, P.red) +
    stud(42, 20, 4.5, P.red),
  // open yellow stepladder
  () =>
    rod('M18 -34L38 42', P.steel, 6) +
    rod('M-2 -34L16 34', P.steel, 5) +
    rod('M-10 -38L-38 42', P.yellow, 8) +
    rod('M12 -38L6 42', P.yellow, 8) +
    [-16, 4, 24]
      .map((y, i) =>
        form(
          [
            [-22 - i * 6.5, y - 4],
            [10 - i * 1.5, y - 4],
            [9 - i * 1.5, y + 4],
            [-25 - i * 6.5, y + 4],
          ],
          P.orange,
          1.5,
        ),
      )
      .join('') +
    slab(2, -32, 40, 12, P.red, 4),
  // round green sander
  () =>
    puff(-34, 32, 11) +
    puff(35, 33, 10) +
    puff(-22, 37, 9) +
    puff(24, 38, 8) +
    ball(0, 28, 36, P.walnut, 9) +
    ball(0, 24, 34, P.dark, 9) +
    slab(0, 24, 54, 38, P.green, 16) +
    slab(0, -6, 66, 26, '#7FD98A', 13) +
    rod('M28 -22Q44 -26 42 -44', P.dark, 5) +
    slab(0, 14, 26, 9, P.yellow, 4) +
    line('M-20 -25H8', WHITE, 4, 0.6),
  // blue jigsaw cutting a board
  () =>
    slab(0, 34, 94, 13, P.oak, 3) +
    line('M2 22V34', P.earth, 3) +
    form(
      [
        [-4, 8],
        [5, 8],
        [5, 44],
        [1, 48],
      ],
      P.silver,
      1,
    ) +
    line('M5 20l3 3l-3 3l3 3l-3 3l3 3l-3 3', P.steel, 2) +
    slab(-2, 22, 66, 7, P.steel, 2) +
    body('M-34 16V-6Q-36 -36 -8 -38H16Q42 -38 42 -12V0H24V-10Q24 -20 14 -20H-2Q-10 -20 -9 -8L-6 16Z', P.blue) +
    slab(-15, 16, 36, 24, P.blue, 5) +
    slab(-15, 10, 24, 8, P.yellow, 3) +
    line('M-12 -29H14', WHITE, 4, 0.5),
  // red circular saw
  () =>
    blade(-8, 12, 34, 18) +
    stud(-8, 12, 6, P.dark) +
    body('M-46 8Q-44 -30 -8 -30Q24 -28 30 8Z', P.red) +
    line('M-34 -4Q-28 -20 -8 -21', WHITE, 4, 0.55) +
    rod('M6 -26Q14 -46 32 -38Q46 -30 38 0', P.dark, 10) +
    slab(22, 12, 38, 16, P.dark, 5) +
    slab(0, 14, 92, 6, P.steel, 2) +
    stud(-8, -6, 5, P.yellow),
  // orange cordless drill
  () =>
    rod('M-46 -18H-28', P.silver, 4.5) +
    line('M-44 -20l3 4M-39 -20l3 4M-34 -20l3 4', P.dark, 1.6) +
    form(
      [
        [-32, -26],
        [-16, -32],
        [-16, -4],
        [-32, -10],
      ],
      P.gold,
      3,
    ) +
    form(
      [
        [2, -6],
        [26, -6],
        [34, 30],
        [12, 30],
      ],
      P.dark,
      5,
    ) +
    slab(22, 43, 42, 17, P.orange, 5) +
    slab(10, 2, 60, 40, P.orange, 12) +
    slab(20, -7, 30, 14, P.dark, 5) +
    line('M-10 -31H18', WHITE, 4.5, 0.6) +
    rod('M0 4Q2 14 7 14', P.red, 6) +
    fill(box(12, 31, 20, 5, 2), P.yellow),
];

const nail = (turn: number, x = 0) =>
  at(
    x,
    0,
    form(
      [
        [-4, -30],
        [4, -30],
        [4, 32],
        [0, 46],
        [-4, 32],
      ],
      P.steel,
      1,
    ) + slab(0, -29, 20, 8, P.silver, 3),
    1,
    turn,
  );
const link = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    line(box(-12, -19, 24, 38, 12), ramp(P.gold).deep, 10) +
      line(box(-12, -19, 24, 38, 12), P.gold, 7) +
      line('M-12 -8V6', '#FFF3B8', 2.5),
    1,
    turn,
  );

export const sdrop2: Drawing[] = [
  // three steel nails
  () => nail(-38, 0) + nail(38, 0) + nail(0, 0),
  thing('nut-and-bolt', { tone: '#5C74C0' }),
  thing('hook', { tone: '#C2183A' }),
  // cogwheel
  () =>
    at(
      0,
      0,
      [0, 45, 90, 135].map((turn) => at(0, 0, slab(0, 46, 24, 92, P.copper, 6), 1, turn)).join('') +
        ball(0, 0, 34, P.copper) +
        ball(0, 0, 20, P.gold) +
        fill(oval(0, 0, 9), ramp(P.copper).ink),
    ),
  // chain
  () => link(-23, 24, 45) + link(23, -24, 45) + link(0, 0, 45),
  thing('old-key'),
  thing('locked-with-key'),
];
