/**
 * The writers' letter papers. Every paper is 664 x 900 around 0,0 and has the same lay-out: greeting at the top left, nine
 * rows 52 apart, below them the doodle and a photo. Where words stand, all papers are pale, so one ink serves them all.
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
import { sketchPage } from './post';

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

/** Of the envelope that lies behind the paper. */
export const ENVELOPES = ['#FF9DB0', '#FFB52E', '#7FCFDB', '#8FB4EE', '#9CC486', '#E9B54A', '#F58AA8', '#FFC95C'];
