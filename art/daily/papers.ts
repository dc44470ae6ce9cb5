/**
 * The writers' letter papers and what they scribble below their names. Every paper is 664 x 900 around 0,0 and has the
 * same lay-out: greeting at the top left, nine rows 52 apart, below them the doodle and a photo. Where words stand, all
 * papers are pale, so one ink serves them all.
 */
import {
  at,
  bloom,
  box,
  clay,
  clip,
  curve,
  fill,
  glow,
  heart,
  inner,
  leaf,
  lin,
  line,
  oval,
  type Point,
  pair,
  poly,
  shadow,
  soft,
  star,
  stripes,
  WHITE,
} from '../kit';
import { points } from '../person/points';
import { crayon, sketchPage, teamDoodle } from './post';

const [W, H] = [664, 900];
const [X, Y] = [-W / 2, -H / 2];

const rows = (colour: string, opacity = 0.7, more = '') =>
  Array.from({ length: 9 }, (_, i) => line(`M-295 ${-276 + i * 52}H295`, colour, 2, opacity, more)).join('');

/** Paper of any outline with its shadow; `print` is cut off at its edge. */
const sheet = (d: string, colours: string[], edge: string, print: string) =>
  shadow(d, 12, 10, 0.34) + fill(d, lin(colours)) + clip(d, print + inner(d, -5, -8, 14, edge, 0.4));

const whole = box(X, Y, W, H, 10);

/** An edge of small waves or teeth all round. */
function edged(step: number, depth: number, corner: boolean): string {
  const list: Point[] = [];
  const side = (x: number, y: number, dx: number, dy: number, length: number) => {
    const count = Math.round(length / step) * 2;
    for (let i = 0; i < count; i++) {
      const reach = i % 2 ? depth : 0;
      list.push([x + (dx * length * i) / count - dy * reach, y + (dy * length * i) / count + dx * reach, corner]);
    }
  };
  side(X, Y, 1, 0, W);
  side(-X, Y, 0, 1, H);
  side(-X, -Y, -1, 0, W);
  side(X, -Y, 0, -1, H);
  return curve(list);
}

/** The editor's own magazine. */
const newsprint = () =>
  sheet(
    edged(16, 5, true),
    ['#FFFAEC', '#F9EFD9'],
    '#C9A070',
    fill(box(X, Y, W, 40, 0), '#FFB52E') +
      Array.from({ length: 7 }, (_, i) => fill(star(-264 + i * 88, Y + 21, 10), '#FFF6DC')).join('') +
      line(`M-306 ${Y + 52}H306M-306 ${Y + 59}H306`, '#6A5A64', 2.6, 0.75) +
      rows('#D6C4A8') +
      // what else is in the paper today
      [0, 1, 2, 3].map((i) => line(`M-300 ${392 + i * 10}H${i === 3 ? -120 : -24}`, '#B9A893', 3.4, 0.45)).join('') +
      line('M-8 180V430', '#CDB99C', 2, 0.8) +
      line(oval(262, 420, 44) + oval(264, 421, 38), '#B9784A', 4, 0.26),
  );

/** The voice actress found it on the beach. */
const shellPaper = () => {
  const shell = (x: number, y: number, s: number, colour: string, turn: number) =>
    at(
      x,
      y,
      clay(curve(points('-10,26! -34,2 -30,-20 -12,-32 0,-35 12,-32 30,-20 34,2 10,26!')), colour, {
        depth: 6,
        inside: [-22, -11, 0, 11, 22].map((d) => line(`M0 28L${d * 1.3} -34`, '#FFFFFF', 3, 0.7)).join(''),
      }) + clay(box(-13, 22, 26, 11, 5), colour, { depth: 3 }),
      s,
      turn,
    );
  const wave = (y: number, colour: string, opacity: number) =>
    fill(`M-340 ${y}q42 -26 84 0t84 0t84 0t84 0t84 0t84 0t84 0t84 0V460H-340Z`, colour, opacity);
  return (
    sheet(
      edged(47, -9, false),
      ['#FFFDF6', '#F3FBF8', '#DDF4F4'],
      '#5FB3C4',
      rows('#A9DCE0') +
        wave(360, '#A8E3E6', 0.4) +
        wave(392, '#7FCFDB', 0.45) +
        wave(422, '#4DB3CC', 0.5) +
        [
          [-300, 300, 6],
          [-286, 276, 4],
          [36, 340, 5],
          [48, 318, 3.4],
          [300, 140, 5],
          [292, 118, 3.4],
        ]
          .map(([x, y, r]) => line(oval(x, y, r), '#6CC4D4', 2.4, 0.8))
          .join(''),
    ) +
    shell(-292, -410, 0.95, '#FFB3A0', -24) +
    shell(-240, -428, 0.6, '#FFD9A0', 14) +
    at(
      302,
      416,
      clay(star(0, 0, 36, 5, 0.5, 0.5), '#FF9D7A', { depth: 6 }) +
        fill(
          [0, 72, 144, 216, 288]
            .map((a) => oval(Math.sin((a * Math.PI) / 180) * 15, -Math.cos((a * Math.PI) / 180) * 15, 2.6))
            .join(''),
          '#FFE3C4',
        ),
      1,
      16,
    )
  );
};

/** Form 7b, thanks, private; in duplicate for the cat. */
const officeForm = () => {
  const paw = (x: number, y: number, s: number, turn: number) =>
    at(
      x,
      y,
      fill(
        oval(0, 8, 15, 12) + oval(-17, -7, 6, 8) + oval(-6, -16, 6, 8) + oval(7, -16, 6, 8) + oval(18, -6, 6, 8),
        '#8FB0E3',
        0.75,
      ),
      s,
      turn,
    );
  const tick = (x: number) =>
    line(box(x, Y + 27, 22, 22, 5), '#FFFFFF', 3) + line(`M${x + 4} ${Y + 38}l6 7 13 -18`, '#FFD36B', 5);
  return (
    soft(box(X - 8, Y + 6, W + 22, H + 12, 14), '#6B2F55', 0.3, 10) +
    clay(box(X - 12, Y - 8, W + 24, H + 18, 18), '#C98F62', { depth: 8 }) +
    sheet(
      box(X + 6, Y + 8, W - 12, H - 18, 4),
      ['#FFFFFF', '#F6FAFF'],
      '#8AA6D0',
      fill(box(X, Y, W, 62, 0), lin(['#8FB4EE', '#6F98DE'])) +
        [-292, -256, -220].map(tick).join('') +
        rows('#BCD2F0', 0.9) +
        line('M-306 -392V140M306 -392V186', '#A9C4EA', 3) +
        paw(34, 226, 0.8, 24) +
        paw(66, 190, 0.8, 34) +
        paw(28, 412, 0.9, -20),
    ) +
    clay(box(-92, Y - 26, 184, 44, 14), '#C3CCDD', { depth: 7 }) +
    clay(box(-46, Y - 44, 92, 36, 16), '#E3E9F3', { depth: 6 }) +
    fill(oval(0, Y - 27, 9), '#8C98B4')
  );
};

/** The doctor's pad. One bear stays on duty. */
const prescription = () =>
  sheet(
    whole,
    ['#FFFFFF', '#F8FCF0', '#EEF6E3'],
    '#8FB07A',
    fill(box(X, Y, W, 30, 0), lin(['#F29A6A', '#D9774A'])) +
      line(`M${X} ${Y + 38}H${-X}`, '#C9B8A0', 2, 0.8, 'stroke-dasharray="3 7"') +
      rows('#C6DDB0') +
      fill(box(-312, -392, 7, 580, 3), '#9CC486', 0.8) +
      line('M-300 440H-60l14 -26 16 50 18 -70 16 60 10 -14H300', '#F0808A', 4, 0.6),
  ) +
  at(
    286,
    420,
    clay(box(-64, -20, 128, 40, 20), '#F5C08E', { depth: 5 }) +
      fill(box(-24, -17, 48, 34, 6), '#FFE0BC') +
      fill(oval(-11, -9, 6) + oval(11, -9, 6) + oval(0, 1, 14, 12), '#A8683C') +
      fill(oval(0, 5, 6, 4.4), '#FFE9D0') +
      fill(oval(-5, -2, 1.8) + oval(5, -2, 1.8) + oval(0, 3, 2, 1.5), '#4A2A2A') +
      [-50, -40, 40, 50].map((x) => fill(oval(x, -6, 2) + oval(x, 6, 2), '#C98A52')).join(''),
    0.9,
    -28,
  );

/** Black, with a gold edge, as invitations to great shows are; the light is on the words. */
const blackCard = () => {
  const frame = box(X + 15, Y + 15, W - 30, H - 30, 8);
  const page = poly(
    [
      [X + 28, Y + 66],
      [X + 66, Y + 28],
      [-X - 66, Y + 28],
      [-X - 28, Y + 66],
      [-X - 28, -Y - 66],
      [-X - 66, -Y - 28],
      [X + 66, -Y - 28],
      [X + 28, -Y - 66],
    ],
    5,
  );
  const corner = (x: number, y: number) => fill(star(x, y, 15, 4, 0.3, 0.1), '#FFD978');
  return (
    shadow(whole, 12, 10, 0.4) +
    fill(whole, lin(['#4A3F5E', '#2A2238', '#3A3050'], [0, 0, 1, 1])) +
    clip(
      whole,
      soft(
        poly(
          [
            [-420, -200],
            [-300, -460],
            [-120, -460],
            [-420, 180],
          ],
          0,
        ),
        WHITE,
        0.3,
        20,
      ),
    ) +
    line(frame, '#E9B54A', 3.4) +
    fill(page, lin(['#FFFDF6', '#FBF0DC'])) +
    line(page, '#E9B54A', 5) +
    clip(page, rows('#E6CFA0') + inner(page, 0, 3, 8, '#A8763A', 0.4) + glow(0, -440, 260, '#FFF3C0', 0.8, 90)) +
    pair((side) => corner(side * 296, Y + 36) + corner(side * 296, -Y - 36))
  );
};

/** The florist writes on what the seeds came in. */
const seedPacket = () => {
  const flower = (x: number, y: number, r: number, colour: string, stem: number) =>
    line(`M${x} ${y}Q${x + stem} ${y + 60} ${x + stem * 0.4} 470`, '#6FB070', 5) +
    leaf(x + stem * 0.6, y + 62, 34, stem > 0 ? 40 : -40, '#8CCB86') +
    bloom(x, y, r, colour);
  return sheet(
    edged(20, 6, true),
    ['#FFF9EA', '#FFF6E4', '#FBEFD6'],
    '#C99A62',
    fill(box(X, Y, W, 50, 0), lin(['#7CC68A', '#57B36A'])) +
      stripes(box(X, Y, W, 50, 0), '#FFFFFF', 10, 45, 0.2) +
      line(`M${X} ${Y + 58}H${-X}`, '#57B36A', 3, 1, 'stroke-dasharray="12 8"') +
      rows('#D9CBA0') +
      flower(-304, 330, 19, '#FF9DB0', 8) +
      flower(-272, 392, 15, '#FFC56B', -8) +
      flower(24, 372, 17, '#FFC56B', 8) +
      flower(56, 414, 14, '#C7A8F5', -6) +
      flower(304, 196, 16, '#FF9DB0', -8) +
      [
        [-20, 420],
        [-60, 436],
        [-200, 434],
        [90, 430],
      ]
        .map(([x, y], i) => at(x, y, fill(oval(0, 0, 8, 5), '#9A6A4A', 0.8), 1, i * 50))
        .join(''),
  );
};

/** Susan's own: violet satin, lace, and a kiss that was meant for the mirror. */
const satin = () => {
  const lips = curve(points('-46,0! -26,-20 -9,-24 0,-16 9,-24 26,-20 46,0! 24,24 0,30 -24,24'));
  return (
    shadow(edged(44, -11, false), 12, 10, 0.34) +
    fill(edged(44, -11, false), lin(['#C9A3F2', '#9C72D9', '#B58AE8'], [0, 0, 1, 1])) +
    Array.from({ length: 15 }, (_, i) =>
      fill(oval(X + 22 + i * 44.3, Y + 4, 5) + oval(X + 22 + i * 44.3, -Y - 4, 5), '#F6EBFF'),
    ).join('') +
    Array.from({ length: 20 }, (_, i) =>
      fill(oval(X + 4, Y + 22 + i * 45, 5) + oval(-X - 4, Y + 22 + i * 45, 5), '#F6EBFF'),
    ).join('') +
    sheet(
      box(X + 18, Y + 18, W - 36, H - 36, 26),
      ['#FFFCFF', '#F8F0FF'],
      '#9C72D9',
      rows('#DCC6F5') +
        at(
          30,
          400,
          fill(lips, '#E0457E', 0.72) +
            line('M-44 1Q-16 -5 0 3Q16 -5 44 1', '#FFF3FA', 6) +
            [-28, -14, 12, 27].map((x) => line(`M${x} -16v34`, '#FFF3FA', 1.8, 0.6)).join(''),
          0.9,
          -16,
        ),
    )
  );
};

// ---- doodles: one pencil line after the other, so the game can uncover them from left to right ----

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

/** By writer. */
export const papers: readonly (() => string)[] = [
  () => sketchPage(W, H) + rows('#E9CDB8'),
  newsprint,
  shellPaper,
  officeForm,
  prescription,
  blackCard,
  seedPacket,
  satin,
];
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
/** Of the envelope that lies behind the paper. */
export const ENVELOPES = ['#FF9DB0', '#FFB52E', '#7FCFDB', '#8FB4EE', '#9CC486', '#E9B54A', '#F58AA8', '#FFC95C'];
