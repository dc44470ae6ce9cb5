/** The workshop in the attic. Board and orders cover its middle, so the things stand above and below. */

import { itemDrawings } from '../items';
import { at, box, chip, clip, fill, glow, lin, line, oval, poly, shadow, soft, THEMES, WHITE } from '../kit';
import { eyeAt } from '../room/form';
import { monstera } from '../room/plants';
import { window } from '../room/windows';

const [, FRESH] = THEMES;
/** Where the table top begins and where its front edge hangs. */
const TABLE = -690;
const EDGE = 700;

const item = (chain: string, level: number, x: number, foot: number, scale: number) =>
  soft(oval(x, foot, 40 * scale, 7 * scale), '#2C7C78', 0.35, 4) +
  at(x, foot - 42 * scale, itemDrawings[chain][level - 1](), scale);

function attic(): string {
  const boards = Array.from({ length: 12 }, (_, i) => `M${-396 + i * 72} -920V${TABLE}`).join('');
  const beam = (s: number) =>
    poly(
      [
        [s * 40, -930],
        [s * 110, -930],
        [s * 400, -700],
        [s * 400, -640],
      ],
      4,
    );
  const roof = (s: number) => `M${s * 80} -930H${s * 400}V-670Z`;
  return (
    fill(`M-380 -920H380V${TABLE}H-380Z`, lin(['#C9F2E8', '#A9E6DA'])) +
    line(boards, '#7FCFC1', 2.5, 0.5) +
    [-1, 1].map((s) => fill(roof(s), lin(['#FFE3CC', '#F7CBAE'])) + chip(beam(s), '#D99B6C')).join('') +
    at(0, -796, window(1, FRESH), 0.5) +
    glow(0, -760, 200, '#FFF6CF', 0.55)
  );
}

/** Coloured lamps on a string. */
function lamps(): string {
  const spots = Array.from({ length: 9 }, (_, i) => {
    const t = i / 8;
    return [-360 + t * 720, -868 + Math.sin(t * Math.PI) * 50] as const;
  });
  const colours = ['#FF9DBD', '#FFD65A', '#B79CED', '#7FD4FF'];
  return (
    line('M-380 -872Q0 -764 380 -872', '#7B5B74', 3, 0.6) +
    spots
      .map(([x, y], i) => glow(x, y + 12, 26, colours[i % 4], 0.5) + chip(oval(x, y + 12, 8, 11), colours[i % 4]))
      .join('')
  );
}

function table(): string {
  const top = `M-380 ${TABLE}H380V${EDGE}H-380Z`;
  const planks = [-440, -280, -120, 40, 200, 360, 520].map((y) => `M-380 ${y}H380`).join('');
  const front = `M-380 ${EDGE}H380V920H-380Z`;
  return (
    fill(top, lin(['#8FE0D2', '#B4F0E5', '#9CE6D9'])) +
    line(planks, '#5FBFB1', 3, 0.45) +
    at(0, 3, line(planks, WHITE, 2, 0.5)) +
    fill(
      `M-380 ${TABLE}H380V${TABLE + 46}H-380Z`,
      lin([
        ['#2F8F86', 0.35],
        ['#2F8F86', 0],
      ]),
    ) +
    fill(`M-380 ${TABLE - 8}H380V${TABLE + 4}H-380Z`, '#DDFBF4') +
    fill(front, lin(['#6FCDBE', '#52B3A6'])) +
    shadow(`M-380 ${EDGE - 12}H380V${EDGE + 6}H-380Z`, 8, 8, 0.3, '#17655F') +
    fill(`M-380 ${EDGE - 14}H380V${EDGE + 8}H-380Z`, lin(['#E4FCF6', '#A8E9DD'])) +
    [-190, 190]
      .map((x) => chip(box(x - 150, EDGE + 40, 300, 130, 18), '#7FD9CB') + chip(oval(x, EDGE + 105, 15), '#FFC53D'))
      .join('')
  );
}

export const backdrop = () =>
  clip(
    'M-375 -900H375V900H-375Z',
    attic() +
      lamps() +
      table() +
      at(312, TABLE + 14, monstera(1, FRESH, eyeAt(0, 0)), 0.42) +
      item('drop11', 5, -300, TABLE + 20, 1.1) +
      item('sdrop16', 5, -180, TABLE + 10, 0.95) +
      item('sdrop3', 5, 190, TABLE + 8, 0.95),
  );
