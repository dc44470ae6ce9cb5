/**
 * What the writers draw under their letters: one pencil line after the other, so the game can uncover them from left
 * to right.
 */
import { fill, heart, line, oval, star } from '../kit';
import { crayon, teamDoodle } from './post';

const eyesAndSmile = (x: number, y: number, colour: string, w = 9) =>
  fill(oval(x - w, y, 2.6) + oval(x + w, y, 2.6), colour) +
  line(`M${x - w * 0.7} ${y + 7}q${w * 0.7} 7 ${w * 1.4} 0`, colour, 3);

/** She walks into a glass door, which says sorry. */
const glassDoor = () =>
  crayon('M-104 84V-84H-20V84M-112 84H112', '#4D9CC6') +
  crayon('M-90 -50l24 -20M-90 -24l50 -42', '#9AD3EA', 3) +
  crayon(oval(-32, 4, 4), '#4D9CC6', 3) +
  crayon(oval(40, -34, 21, 22), '#E8523F') +
  crayon('M20 -44q-12 -22 8 -22q4 -14 18 -8q16 -4 16 12q12 10 0 22', '#7A4A2E') +
  crayon(`${oval(32, -34, 7)}${oval(49, -34, 7)}M39 -34h3`, '#5A3A5E', 3) +
  line('M34 -20q7 5 14 0', '#E8523F', 3) +
  crayon('M40 -12l-18 56h38zM30 44v38M50 44v38M34 6l-26 -12M46 6l26 12', '#FFB52E') +
  crayon('M70 8h24v30h-24zM75 16h14M75 23h14M75 30h8', '#8A7A8E', 2.6) +
  [
    [-4, -58, 9],
    [10, -80, 7],
    [-8, -28, 6],
  ]
    .map(([x, y, r]) => crayon(star(x, y, r), '#FFC53D', 3))
    .join('');

/** The seal has moved into the swim ring for good. */
const sealInRing = () =>
  crayon('M-34 14Q-44 -64 0 -68Q44 -64 34 14', '#6F8FB0') +
  fill(oval(-13, -36, 3.6) + oval(13, -36, 3.6) + oval(0, -25, 5, 3.6), '#4A5F80') +
  line('M0 -22v5M-9 -16q5 5 9 0q5 5 9 0M-18 -22l-22 -5M-18 -18l-21 3M18 -22l22 -5M18 -18l21 3', '#6F8FB0', 2.6) +
  crayon('M-32 -4q-26 -8 -36 -28M32 -4q26 -8 36 -28', '#6F8FB0') +
  crayon(`${oval(0, 26, 78, 26)}M-40 16Q0 32 40 16`, '#F0637A') +
  crayon('M-62 12l-8 26M-30 34l-4 17M30 34l4 17M62 12l8 26', '#F0637A', 7) +
  crayon(
    'M-120 62q15 -13 30 0t30 0t30 0t30 0t30 0t30 0t30 0t30 0M-90 82q15 -13 30 0t30 0t30 0t30 0t30 0t30 0',
    '#3FA9C9',
  ) +
  crayon('M-22 -74l4 -20 12 12 8 -18 8 18 12 -12 2 20', '#E2A02A');

/** The cat has been promoted and chairs the meeting. */
const catBoss = () =>
  crayon('M-50 68V-20Q-50 -88 0 -88Q50 -88 50 -20V68', '#8FA9D6') +
  crayon('M-28 -14Q-34 -52 -26 -66L-12 -52H12L26 -66Q34 -52 28 -14Q14 2 0 2Q-14 2 -28 -14z', '#E2882A') +
  eyesAndSmile(0, -30, '#6A4A3E') +
  line('M-20 -24l-22 -4M-20 -19l-21 4M20 -24l22 -4M20 -19l21 4', '#E2882A', 2.4) +
  crayon('M-24 0Q-34 24 -30 40M24 0Q34 24 30 40', '#E2882A') +
  crayon('M0 4l-7 9 7 24 7 -24z', '#E0527A', 3.4) +
  crayon('M-112 42H112M-100 42V86M100 42V86', '#A8704A', 5) +
  crayon('M-88 40V22h26v18M-62 26q12 2 0 11M-80 14q-5 -7 0 -13M-70 14q-5 -7 0 -13', '#4D9CC6', 3) +
  crayon('M62 40l6 -24h32l-6 24M74 25h16', '#7A8AA8', 3);

/** One small patient still says grandfather. */
const bearAndDoctor = () =>
  crayon(oval(-44, -34, 23, 24), '#4F86B8') +
  crayon('M-66 -40q2 -24 24 -24t21 22q-18 0 -26 -10q-6 10 -19 12', '#4A3F56') +
  eyesAndSmile(-44, -32, '#4A3F56') +
  crayon('M-44 -10L-72 52h56zM-56 52v30M-32 52v30M-36 10L-2 20M-56 10l-26 16', '#5FAE9C') +
  crayon('M-52 -8q0 26 10 26t10 -20M-42 18v10', '#8A7A8E', 3) +
  crayon(oval(34, 12, 17), '#E2882A') +
  crayon('M20 2q4 -16 14 -14t14 12M34 -14l-4 -9 11 3', '#7A4A2E', 3.4) +
  eyesAndSmile(34, 13, '#7A4A2E', 6) +
  crayon('M34 30l-15 30h30zM28 60v22M40 60v22M28 40L0 22M42 40l22 4', '#F0637A') +
  crayon(`${oval(82, 38, 13, 12)}${oval(72, 25, 5)}${oval(92, 25, 5)}${oval(82, 64, 15, 16)}`, '#A8683C', 3.4) +
  fill(oval(78, 37, 2) + oval(87, 37, 2) + oval(82, 42, 2.6, 2), '#5A3A2E') +
  crayon(heart(6, -36, 9), '#F0637A', 3) +
  crayon('M-110 86H112', '#9CC486');

/** This time to the end. */
const runway = () =>
  crayon('M-28 -60L-88 84H96L28 -60z', '#E0A93B') +
  crayon(oval(0, -50, 14, 15), '#8A5FA0', 3.4) +
  crayon('M-14 -54Q-10 -72 4 -68Q20 -62 15 -30M-14 -52q-4 12 -1 24', '#C9A23A', 3.4) +
  eyesAndSmile(0, -50, '#8A5FA0', 5) +
  crayon(
    'M0 -34Q-16 -12 -8 4Q-18 40 -34 62Q0 72 36 60Q16 34 8 4Q16 -12 0 -34M-9 -22L-28 -2 -12 8M9 -22l22 -10 6 -20',
    '#E0527A',
  ) +
  crayon('M-8 66l-4 14h10M12 66l6 13h9', '#8A5FA0', 3) +
  [-1, 1]
    .flatMap((s) =>
      [0, 1, 2].map((i) =>
        crayon(star(s * (62 + i * 22), -44 + i * 44, 9 + i * 1.5), i % 2 ? '#F0637A' : '#FFC53D', 3),
      ),
    )
    .join('');

/** The cactus was startled, and flowered. */
const cactus = () =>
  crayon('M-34 34Q-44 -66 0 -68Q44 -66 34 34', '#4FA866') +
  crayon(
    'M-37 -4Q-78 0 -72 -38Q-58 -48 -54 -24Q-52 -18 -38 -20M37 6Q76 8 72 -30Q58 -38 54 -16Q52 -10 38 -12',
    '#4FA866',
  ) +
  line('M-20 -52l-7 -6M20 -52l7 -6M-24 12l-8 3M24 16l8 3M0 16v8M-14 -2l-3 7M16 -4l3 7', '#4FA866', 2.6) +
  line('M-20 -28q7 -8 13 0M7 -28q7 -8 13 0', '#3F6A4A', 3.4) +
  crayon('M-14 -14H14Q10 8 0 8Q-10 8 -14 -14z', '#E0527A', 3.4) +
  crayon('M-48 34H48L36 86H-36z', '#D9774A') +
  crayon(
    [0, 72, 144, 216, 288]
      .map((a) => oval(Math.sin((a * Math.PI) / 180) * 12, -80 - Math.cos((a * Math.PI) / 180) * 12, 8))
      .join(''),
    '#F0637A',
    3.2,
  ) +
  fill(oval(0, -80, 5), '#FFC53D') +
  crayon('M-96 -64l-14 -10M-92 -84l-6 -14M96 -64l14 -10M92 -84l6 -14', '#FFB52E', 4);

/** For a friend. */
const handMirror = () =>
  crayon(oval(0, -30, 54, 58), '#8766CB', 5) +
  crayon(oval(0, -30, 43, 47), '#C7A8F5', 3) +
  crayon('M-9 28L-12 86Q0 96 12 86L9 28', '#8766CB', 5) +
  line('M-24 -38q8 -8 15 0M-26 -44l-6 -5M-18 -47l-3 -7', '#5A3A7E', 3.6) +
  fill(oval(17, -37, 4), '#5A3A7E') +
  crayon('M-15 -12Q-6 -20 0 -15Q6 -20 15 -12Q0 4 -15 -12z', '#E0357A', 3.4) +
  crayon('M-30 -94l4 -16 14 11 12 -18 12 18 14 -11 4 16z', '#E2A02A') +
  [
    [-88, -50, 9],
    [84, -66, 11],
    [92, 4, 8],
    [-84, 16, 7],
  ]
    .map(([x, y, r]) => crayon(star(x, y, r, 4, 0.35, 0.1), '#E2A02A', 3))
    .join('');

export const doodles: readonly (() => string)[] = [
  teamDoodle,
  glassDoor,
  sealInRing,
  catBoss,
  bearAndDoctor,
  runway,
  cactus,
  handMirror,
];
/** In so many pieces the game draws a doodle. */
export const DOODLE_LINES = 6;
/** A drawing in pieces of as many marks each, in the order in which they were drawn. */
export function inTurn(markup: string, count: number): string[] {
  const marks: string[] = [];
  let depth = 0;
  for (const [tag, end, closed] of markup.matchAll(/<(\/?)[^>]*?(\/?)>/g)) {
    if (depth === 0) marks.push('');
    marks[marks.length - 1] += tag;
    if (!closed) depth += end ? -1 : 1;
  }
  return Array.from({ length: count }, (_, i) =>
    marks.slice(Math.round((i * marks.length) / count), Math.round(((i + 1) * marks.length) / count)).join(''),
  );
}
