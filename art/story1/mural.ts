/** The picture book that she has always wanted to make. Now its whale flies over her own wall. */
import { at, box, clip, curve, deep, fill, heart, lin, line, mix, oval, type Point, random, star, WHITE } from '../kit';

const SEA = '#86B4DE';
export const PENCIL = '#5F6FA8';

const puff = (x: number, y: number, scale: number, opacity = 0.75) =>
  at(
    x,
    y,
    fill('M-62 14a20 20 0 0 1 4 -38a30 30 0 0 1 54 -14a24 24 0 0 1 42 12a20 20 0 0 1 22 40Z', WHITE, opacity) +
      line('M-44 -8q12 -12 26 -4M2 -22q16 -8 26 6', '#B9C4E6', 3, 0.45),
    scale,
  );

/** With two plaits, and so deep in her book that she doesn't see how high she is. */
const reader = () =>
  line('M-9 -34Q-20 -28 -17 -14M9 -34Q19 -28 16 -14', '#8A5A48', 6) +
  fill('M-13 2Q-16 -24 0 -26Q16 -24 13 2Z', '#FF8FA8') +
  line('M-6 2V12M6 2V12', '#FFE0CF', 5) +
  fill(oval(0, -37, 12, 12.5), '#FFE3D3') +
  fill('M-14 -35C-16 -56 16 -56 14 -35C10 -44 -2 -46 -6 -42C-8 -40 -12 -40 -14 -35Z', '#8A5A48') +
  line('M-6 -35q2.5 2 5 0M3 -35q2.5 2 5 0', '#5A3A4E', 1.8) +
  fill(oval(-7, -31, 2.6, 1.8) + oval(8, -31, 2.6, 1.8), '#FF9DB2', 0.8) +
  fill('M-15 -12L-1 -9L0 3L-14 0Z', '#FFC94A') +
  fill('M15 -12L1 -9L0 3L14 0Z', '#FFDB7A');

/** Her house has come along. */
export const cottage = () =>
  fill(box(-17, -30, 34, 32, 2), '#FFF8E8') +
  fill('M-23 -28L0 -52L23 -28Z', '#F2788C') +
  fill('M9 -42v-13h7v20Z', '#D9667C') +
  fill(box(-11, -22, 10, 10, 2), '#FFD45E') +
  fill('M3 2V-14Q8 -20 13 -14V2Z', '#9A7058') +
  line('M13 -58q-6 -7 1 -12t0 -12', WHITE, 4, 0.85);

export const tree = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    line('M0 4V-22', '#9A7058', 5) + fill(oval(0, -34, 16, 19), colour) + line('M-6 -38q6 -8 12 -2', WHITE, 2.6, 0.6),
    size,
  );

const BODY = curve([
  [-112, 4],
  [-70, -30],
  [10, -50],
  [100, -44],
  [150, -8],
  [146, 30],
  [92, 56],
  [0, 54],
  [-70, 32],
  [-112, 14],
]);
const TAIL = curve([
  [-96, 12],
  [-126, -8],
  [-134, -42],
  [-170, -62],
  [-186, -46],
  [-160, -22],
  [-190, -8],
  [-188, 10],
  [-150, 8],
  [-116, 26],
]);
const FIN = 'M28 30C20 62 -8 84 -34 82C-30 62 -20 42 -2 30Z';

/** As it looks before she dares to take the brush. */
export const whaleInPencil = (width = 4) =>
  line(TAIL + BODY + FIN, PENCIL, width, 0.6) +
  line('M-30 46Q50 34 150 32M20 64Q70 54 120 54', PENCIL, width * 0.75, 0.45) +
  fill(oval(104, 0, width * 1.5), PENCIL);

/** The first idea, for which there was never time. */
export const idea = () =>
  at(4, 14, whaleInPencil(13), 0.22, -12) +
  line('M16 -44a13 13 0 1 0 12 18a11 11 0 0 1 -12 -18Z', PENCIL, 2.4, 0.6) +
  line(star(-20, -22, 6) + star(-6, -40, 4), PENCIL, 2, 0.55);

/** About 330 long and 130 high, around its middle; it swims to the right. */
export function whale(): string {
  const belly: Point[] = [
    [-60, 42],
    [40, 26],
    [110, 22],
    [170, 16],
    [150, 70],
    [0, 80],
  ];
  const next = random(5);
  const strokes = Array.from({ length: 16 }, () => {
    const [x, y, w] = [-90 + next() * 190, -38 + next() * 46, 22 + next() * 34];
    return line(`M${x} ${y}q${w / 2} -5 ${w} 0`, next() > 0.5 ? WHITE : deep(SEA, 0.6), 4, 0.2);
  });
  return (
    fill(TAIL, lin([mix(SEA, WHITE, 0.2), deep(SEA, 0.3)])) +
    fill(BODY, lin([mix(SEA, WHITE, 0.34), SEA, deep(SEA, 0.35)])) +
    clip(
      BODY,
      strokes.join('') +
        fill(curve(belly), '#FFFDF4') +
        line('M-30 46Q50 34 150 32M-10 56Q60 44 140 44M20 64Q70 54 120 54', SEA, 3, 0.6),
    ) +
    line(BODY, PENCIL, 2.6, 0.4) +
    fill(FIN, deep(SEA, 0.25)) +
    line('M14 38C6 56 -8 68 -22 72', WHITE, 3, 0.4) +
    fill(oval(104, 0, 6.5, 8), '#43406E') +
    fill(oval(106, -3, 2.4), WHITE) +
    fill(oval(92, 14, 11, 6), '#FF9DB2', 0.75) +
    line('M146 16Q128 24 114 18', PENCIL, 3.4, 0.8)
  );
}

/** The whale with all who live on it. */
export const flight = () =>
  tree(-52, -34, 0.8, '#7CCBA2') +
  at(-18, -40, cottage(), 0.95) +
  tree(14, -46, 0.62, '#A6DDAE') +
  whale() +
  at(52, -54, reader(), 0.95);

/** Around the middle between the window's top and the ceiling; the left half has the room for it. */
export function mural(): string {
  const next = random(11);
  // It blows stars, and they drift over the window to the moon.
  const trail = Array.from({ length: 22 }, (_, i) => {
    const share = i / 21;
    const x = -168 + share * 700;
    const y = -64 - Math.sin(share * Math.PI) * 14 + (next() - 0.5) * 30;
    return fill(star(x, y, 5 + next() * 6, 5, 0.56, 0.35), i % 3 ? '#FFE08A' : WHITE, 0.95);
  });
  const moon = at(
    562,
    -46,
    fill('M14 -44A46 46 0 1 0 34 30A38 38 0 1 1 14 -44Z', '#FFE08A') +
      line('M-18 -18Q-26 2 -12 22', WHITE, 4, 0.7) +
      line('M-12 4q5 5 10 0', '#C98A4A', 2.6),
    0.86,
  );
  return (
    puff(-530, 34, 1.25) +
    puff(-380, 62, 0.9, 0.6) +
    puff(-96, 44, 0.85, 0.6) +
    puff(470, 0, 0.8, 0.7) +
    puff(560, 34, 0.95, 0.7) +
    trail.join('') +
    moon +
    at(-262, 10, flight(), 0.98, -5) +
    // A paper plane brings the mail.
    at(
      -520,
      -42,
      fill('M-34 4L34 -18L4 18L-4 6Z', '#FFFDF6') +
        fill('M34 -18L-4 6L-8 22Z', '#E6D9E8') +
        fill(heart(2, -1, 5), '#F2788C'),
      1,
    ) +
    line('M-640 -8C-612 -34 -590 0 -566 -34', WHITE, 3, 0.8, 'stroke-dasharray="8 8"')
  );
}

/** Two more who are on their way to the moon, for the corners of the room. */
export function balloon(): string {
  const hull = curve([
    [0, -118],
    [62, -92],
    [76, -38],
    [44, 18],
    [16, 50],
    [-16, 50],
    [-44, 18],
    [-76, -38],
    [-62, -92],
  ]);
  const stripe = (half: number, colour: string) =>
    fill(
      `M0 -120C${half * 1.3} -100 ${half * 1.3} 0 ${half * 0.3} 52H${-half * 0.3}C${-half * 1.3} 0 ${-half * 1.3} -100 0 -120Z`,
      colour,
    );
  return (
    puff(-44, 96, 0.7, 0.65) +
    fill(hull, '#F2788C') +
    clip(
      hull,
      stripe(64, '#FFF6E2') +
        stripe(44, '#FFCB5C') +
        stripe(20, '#FFF6E2') +
        line('M-70 -60Q0 -34 70 -60', PENCIL, 3, 0.25) +
        line('M-50 -84Q-62 -50 -44 -10', WHITE, 7, 0.5),
    ) +
    line(hull, PENCIL, 2.6, 0.35) +
    line('M-15 50L-17 86M15 50L17 86', '#9A7058', 2.6) +
    // The fox looks where the whale has gone.
    fill('M-13 88L-16 62L-6 70H6L16 62L13 88Z', '#F08F4E') +
    fill('M-9 88Q0 74 9 88Z', '#FFF6E2') +
    fill(oval(-5, 77, 1.8) + oval(6, 77, 1.8), '#43406E') +
    fill(box(-22, 86, 44, 30, [4, 4, 10, 10]), '#D9A768') +
    line('M-21 95H21M-19 105H19', '#A9764A', 2.6, 0.6) +
    puff(40, 128, 0.6, 0.8)
  );
}

export const paperBoat = () =>
  [-52, -8, 40].map((x, i) => fill(star(x, -66 + (i % 2) * 18, 8, 5, 0.56, 0.35), i % 2 ? WHITE : '#FFE08A')).join('') +
  fill('M-4 14L6 -46L34 14Z', '#FFFDF6') +
  fill('M6 -46L34 14H14Z', '#DCD5EC') +
  // A bear at the helm.
  fill(oval(-28, -19, 5) + oval(-10, -19, 5) + oval(-19, -8, 14, 13), '#B9805A') +
  fill(oval(-18, -3, 6, 4.5), '#F3DCC0') +
  fill(oval(-24, -10, 1.8) + oval(-13, -10, 1.8), '#43406E') +
  fill('M-66 2L-30 14H30L66 2L40 44H-40Z', '#8FBEE8') +
  fill('M-66 2L-30 14L-40 44Z', '#6F9FD2') +
  fill('M66 2L30 14L40 44Z', '#B5D6F4') +
  puff(-30, 64, 0.85, 0.95) +
  puff(40, 68, 0.6, 0.95);
