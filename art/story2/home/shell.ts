/**
 * The loft itself in the first style: white brick, pale planks and black steel, with noon light from the tall window.
 */
import {
  at,
  box,
  clip,
  deep,
  fill,
  glow,
  knob,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  pale,
  random,
  rect,
  soft,
  type Theme,
} from '../../kit';
import { form } from '../../room/form';
import { city, doorMark, sheen } from './view';

/** Where the boards of each row end, as shares of the tile. */
const JOINTS = [0.18, 0.66, 0.4, 0.9];

/** A tile of long boards. What leaves on the right comes in on the left. */
export function floor({ floor }: Theme, width: number, height: number, worn = false): string {
  const tall = height / JOINTS.length;
  const tones = worn ? ['#B39B83', '#97816D', '#A8907A', '#9F8871'] : ['#FBE0B6', '#F3D2A2', '#F8DAAC', '#EFCB99'];
  const board = (row: number, shift: number) => {
    const [x, y, w] = [(JOINTS[row] - 0.5) * width + shift, (row / JOINTS.length - 0.5) * height, width];
    const colour = mix(floor, tones[row], 0.75);
    const vein = (dy: number, start: number, bend: number) =>
      line(
        `M${num(x + w * start)} ${num(y + tall * dy)}q${num(w * 0.1)} ${bend} ${num(w * 0.2)} 0t${num(w * 0.16)} 0`,
        deep(colour, 0.8),
        1.8,
        0.3,
      );
    const nail = (nx: number) => fill(oval(nx, y + tall / 2, 3.2), '#5B4A48', 0.6);
    return (
      fill(rect(x, y, w, tall), lin([pale(colour, 0.25), colour])) +
      vein(0.3, 0.08 + row * 0.05, -5) +
      vein(0.68, 0.5 - row * 0.06, 5) +
      line(`M${num(x + 3)} ${num(y + 3)}H${num(x + w - 3)}`, '#FFFFFF', 2, worn ? 0.18 : 0.5) +
      line(`M${num(x)} ${num(y + 1)}V${num(y + tall)}`, deep(colour, 1), 2.4, 0.6) +
      line(`M${num(x)} ${num(y + tall - 0.8)}H${num(x + w)}`, deep(colour, 1), 2.2, 0.55) +
      (worn ? nail(x + 12) + nail(x + w - 12) : '')
    );
  };
  return JOINTS.map((_, row) => board(row, 0) + board(row, -width)).join('');
}

/** Painted bricks: only some show their edges, so the wall stays calm behind the furniture. */
function bricks(left: number, top: number, w: number, h: number, colour: string, seed: number, worn = false): string {
  const next = random(seed);
  const [wide, tall] = [w / 7, 23];
  const rows = Math.ceil(h / tall);
  let markup = '';
  for (let row = 0; row < rows; row++)
    for (let i = 0; i < 8; i++) {
      const chance = next();
      if (chance < (worn ? 0.46 : 0.42)) continue;
      const x = left + (i - (row % 2) / 2) * wide;
      if (x < left || x + wide > left + w) continue; // bricks across the seam stay plain
      const y = top + row * tall;
      const d = box(x + 1.5, y + 1.5, wide - 3, tall - 3, 4);
      markup +=
        fill(d, chance > 0.82 ? mix(colour, worn ? '#A88E76' : '#FFDFAE', 0.42) : pale(colour, 0.5), 0.62) +
        line(`M${num(x + 4)} ${num(y + tall - 2)}h${num(wide - 8)}`, deep(colour, 1), 1.8, 0.5) +
        line(`M${num(x + 5)} ${num(y + 2.6)}h${num(wide - 12)}`, '#FFFFFF', 1.6, worn ? 0.3 : 0.9);
    }
  return markup;
}

/** One panel of the studio's wall, around its middle. The gallery above throws its shade on it. */
export function studioWall({ wall, wood2, metal }: Theme, width: number, height: number, worn = false): string {
  const [left, top, w] = [-width / 2 - 1, -height / 2, width + 2];
  const foot = height / 2;
  return (
    fill(rect(left, top - 1, w, height + 2), lin([deep(wall, 0.35), [wall, 1, 0.3], pale(wall, 0.2)])) +
    bricks(-width / 2, top + 4, width, height - 26, wall, 11, worn) +
    fill(
      rect(left, top, w, 92),
      lin([
        ['#7A4A5E', 0.34],
        ['#7A4A5E', 0.12, 0.5],
        ['#7A4A5E', 0],
      ]),
    ) +
    fill(rect(left, foot - 22, w, 23), lin([pale(wood2, 0.5), wood2, deep(wood2, 0.5)])) +
    line(`M${left} ${foot - 21}h${w}`, '#FFFFFF', 2, 0.9) +
    (worn ? '' : line(`M${left} ${foot - 25}h${w}`, metal, 2.4, 0.8))
  );
}

/** Painted boards as high as a table, with a shelf's edge on them. */
function wainscot(left: number, foot: number, w: number, colour: string, edge: string): string {
  const [tall, count] = [128, 9];
  const joints = Array.from({ length: count }, (_, i) => {
    const x = left + 1 + (i * (w - 2)) / count;
    return (
      line(`M${num(x)} ${foot - tall}V${foot}`, deep(colour, 0.8), 2.6, 0.5) +
      line(`M${num(x + 3)} ${foot - tall}V${foot}`, '#FFFFFF', 2, 0.4)
    );
  });
  return (
    fill(rect(left, foot - tall, w, tall), lin([deep(colour, 0.25), [colour, 1, 0.2], pale(colour, 0.12)])) +
    joints.join('') +
    fill(rect(left, foot - tall, w, 9), deep(colour, 1), 0.28) +
    fill(rect(left, foot - tall - 11, w, 13), lin([pale(edge, 0.5), edge])) +
    line(`M${left} ${foot - tall - 10}h${w}`, '#FFFFFF', 2, 0.9)
  );
}

/** One panel of the gallery's wall, around its middle. */
export function livingWall(theme: Theme, width: number, height: number, worn = false): string {
  const { wall, wood2, metal, cloth, pop2 } = theme;
  const [left, top, w] = [-width / 2 - 1, -height / 2, width + 2];
  const foot = height / 2;
  return (
    fill(rect(left, top - 1, w, height + 2), lin([pale(wall, 0.35), wall])) +
    bricks(-width / 2, top + 6, width, height - 30, wall, 5, worn) +
    (worn ? '' : wainscot(left, foot, w, mix(wall, pop2, 0.46), wood2)) +
    fill(rect(left, foot - 20, w, 21), lin([pale(wood2, 0.5), wood2, deep(wood2, 0.5)])) +
    line(`M${left} ${foot - 19}h${w}`, '#FFFFFF', 2, 0.9) +
    (worn ? '' : line(`M${left} ${foot - 23}h${w}`, metal, 2.4, 0.8) + fill(rect(left, top + 40, w, 5), cloth, 0.85))
  );
}

/** The roof: boards between steel beams, with a row of round lamps along its lower edge. */
export function roof({ wall, wood, metal, glow: lamp }: Theme, width: number, height: number, worn = false): string {
  const [left, top, w, foot] = [-width / 2 - 1, -height / 2, width + 2, height / 2];
  const wooden = worn ? mix(wood, wall, 0.6) : mix(wood, '#FFF3DC', 0.62);
  const boards = Array.from({ length: 5 }, (_, i) => {
    const x = -width / 2 + (i * width) / 5;
    return (
      line(`M${num(x)} ${top}V${foot}`, deep(wooden, 0.9), 3, 0.4) +
      line(`M${num(x + 3)} ${top}V${foot}`, '#FFFFFF', 2.4, 0.55)
    );
  }).join('');
  const beam = (y: number) =>
    fill(rect(left, y + 20, w, 16), '#7A4A5E', 0.16) +
    fill(rect(left, y, w, 24), lin([pale(metal, 0.25), metal, deep(metal, 0.8)])) +
    line(`M${left} ${y + 3}h${w}`, '#FFFFFF', 2, 0.35);
  const bulbs = worn
    ? ''
    : line(`M${left} ${foot - 8}q${num(w / 4)} 30 ${num(w / 2)} 0t${num(w / 2)} 0`, metal, 2.6, 0.8) +
      [-0.375, -0.125, 0.125, 0.375]
        .map((k) => {
          const [x, y] = [k * width, foot + (k < -0.25 || (k > 0 && k < 0.25) ? 5 : -18)];
          return k < -0.25 || (k > 0 && k < 0.25)
            ? ''
            : glow(x, y + 14, 34, lamp, 0.8) + fill(oval(x, y + 14, 8), '#FFFBE8');
        })
        .join('');
  return (
    fill(rect(left, top - 1, w, height + 2), lin([deep(wooden, 0.5), wooden])) +
    boards +
    beam(top + 220) +
    beam(foot - 34) +
    bulbs
  );
}

/** The gallery's front edge, around its middle: a steel beam with the boards' ends on it. */
export function beam({ wood, metal, cloth }: Theme, width: number, height: number, worn = false): string {
  const [left, top, w, foot] = [-width / 2 - 1, -height / 2, width + 2, height / 2];
  const rivets = Array.from({ length: 6 }, (_, i) =>
    knob(-width / 2 + ((i + 0.5) * width) / 6, foot - 13, 3.2, pale(metal, 0.3)),
  );
  return (
    soft(rect(left + 2, foot - 4, w - 4, 14), '#5B2F4A', 0.4, 5) +
    fill(rect(left, top, w, 14), lin([pale(wood, 0.55), wood, deep(wood, 0.6)])) +
    fill(rect(left, top + 13, w, height - 13), lin([pale(metal, 0.22), metal, deep(metal, 0.7)])) +
    line(`M${left} ${top + 16}h${w}`, worn ? '#D8C9B6' : cloth, 3, worn ? 0.4 : 1) +
    line(`M${left} ${foot - 1.5}h${w}`, '#FFFFFF', 1.5, 0.25) +
    rivets.join('')
  );
}

/** An iron bracket under the beam, around its middle; 40 high. */
export const bracket = ({ metal }: Theme) =>
  line('M-15 -18V20M-15 -14H18', deep(metal, 0.5), 9) +
  line('M-15 -18V20M-15 -14H18', metal, 6.5) +
  line('M-15 16Q10 10 16 -13', metal, 5) +
  line('M-17 -14V16', '#FFFFFF', 1.6, 0.4);

const panes = (x: number, y: number, w: number, h: number, columns: number, rows: number) =>
  Array.from({ length: columns - 1 }, (_, i) => `M${num(x + (w * (i + 1)) / columns)} ${y}v${h}`).join('') +
  Array.from({ length: rows - 1 }, (_, i) => `M${x} ${num(y + (h * (i + 1)) / rows)}h${w}`).join('');

/** Steel doors as tall as the studio, drawn from their foot up; linen hangs at both sides. */
export function frenchWindow({ metal, linen, cloth }: Theme, width: number, height: number): string {
  const [x, y, w, h] = [-width / 2 + 20, -height + 16, width - 40, height - 22];
  const frame = box(x - 7, y - 7, w + 14, h + 13, 5);
  const bars = panes(x, y, w, h, 2, 4);
  const handle = (side: number) =>
    line(`M${side * 8} ${num(y + h * 0.62)}v34`, cloth, 5) +
    line(`M${side * 8 - 1} ${num(y + h * 0.62)}v30`, '#FFFFFF', 1.6, 0.8);
  const curtain = (side: -1 | 1) => {
    const at0 = side * (width / 2 - 2);
    const inner = side * (width / 2 - 36);
    const d = `M${at0} ${y - 6}L${inner} ${y - 6}Q${num(inner + side * 4)} ${num(y + h * 0.45)} ${num(inner + side * 12)} ${num(y + h * 0.6)}Q${num(inner + side * 2)} ${num(y + h * 0.8)} ${num(inner + side * 6)} -2L${at0} -2Z`;
    const folds = [0.2, 0.42, 0.64, 0.84].map((k) => {
      const fx = at0 + (inner - at0) * k;
      return line(
        `M${num(fx)} ${y}Q${num(fx + side * 2)} ${num(y + h * 0.5)} ${num(fx + side * k * 9)} ${num(y + h * 0.6)}T${num(fx)} -4`,
        deep(linen, 1),
        3.4,
        0.5,
      );
    });
    const tie = `M${at0} ${num(y + h * 0.58)}L${num(inner + side * 8)} ${num(y + h * 0.57)}v11L${at0} ${num(y + h * 0.63)}Z`;
    return form(d, linen, 7, folds.join('')) + form(tie, cloth, 3);
  };
  return (
    onWall(frame, 6, 8, 0.22) +
    form(frame, metal, 5) +
    clip(
      rect(x, y, w, h),
      city(x, y, w, h) +
        sheen(x, y, w, h) +
        doorMark +
        at(2.5, 3, line(bars, '#7A4A5E', 6, 0.25)) +
        line(bars, metal, 4) +
        line(`M0 ${y}v${h}`, metal, 9) +
        line(`M-3 ${y}v${h}`, '#FFFFFF', 1.6, 0.4),
    ) +
    handle(-1) +
    handle(1) +
    line(`M${-width / 2 - 3} ${y - 10}H${width / 2 + 3}`, cloth, 7) +
    line(`M${-width / 2 - 3} ${y - 12}H${width / 2 + 3}`, '#FFFFFF', 2, 0.7) +
    knob(-width / 2 - 4, y - 10, 6, cloth) +
    knob(width / 2 + 4, y - 10, 6, cloth) +
    curtain(-1) +
    curtain(1)
  );
}

/** The smaller window by the stairs, around its foot. On its sill the scissors are in flower. */
export function window(
  { metal, wood, cloth, leaf: green, pop, glow: lamp }: Theme,
  width: number,
  height: number,
): string {
  const [x, y, w, h] = [-width / 2 + 10, -height + 6, width - 20, height - 34];
  const frame = box(x - 7, y - 7, w + 14, h + 14, 5);
  const bars = panes(x, y, w, h, 3, 3);
  const pot = (px: number, colour: string, plant: string) =>
    at(px, -24, plant + form('M-14 -20H14L10 0H-10Z', colour, 3.5) + form(box(-16, -24, 32, 8, 3), colour, 2));
  const herb = [-30, -12, 8, 28]
    .map((turn) =>
      at(0, -20, fill('M0 0C9 -9 9 -24 0 -34C-9 -24 -9 -9 0 0Z', mix(green, '#FFFFFF', turn > 0 ? 0.18 : 0)), 1, turn),
    )
    .join('');
  return (
    onWall(frame, 6, 9, 0.22) +
    form(frame, metal, 5) +
    clip(
      rect(x, y, w, h),
      city(x, y - h * 0.1, w * 1.3, h * 1.1, { billboard: false }) + sheen(x, y, w, h) + line(bars, metal, 5),
    ) +
    onWall(box(-width / 2, -26, width, 20, 5), 4, 8, 0.24) +
    form(box(-width / 2, -28, width, 18, 6), wood, 4) +
    pot(-w * 0.3, cloth, herb) +
    pot(w * 0.3, pop, at(0, 0, herb, 0.86)) +
    glow(-20, y + 20, 40, lamp, 0.2)
  );
}

/** A round clock of the newsroom: it is always five minutes to the deadline. Around its middle. */
export function clock({ metal, linen, cloth, pop }: Theme): string {
  const marks = Array.from({ length: 12 }, (_, i) =>
    at(0, 0, line('M0 -41v7', i % 3 ? metal : pop, i % 3 ? 3 : 5.5), 1, i * 30),
  ).join('');
  return (
    onWall(oval(0, 0, 56), 6, 9, 0.26) +
    form(oval(0, 0, 56), metal, 6) +
    form(oval(0, 0, 47), linen, 5) +
    marks +
    line('M0 0L-3 -24', metal, 6) +
    line('M0 6L-17 -32', metal, 4) +
    line('M0 10L14 -32', pop, 2) +
    knob(0, 0, 5, cloth)
  );
}

/** A lamp like a reporter's hat, on a long wire. Around the middle of its shade. */
export const lamp = ({ metal, cloth, glow: lamp }: Theme) =>
  line('M0 -190V-30', metal, 3) +
  glow(0, 34, 96, lamp, 0.6, 60) +
  form(
    'M-54 24Q-50 -8 -18 -16Q-14 -32 0 -32Q14 -32 18 -16Q50 -8 54 24Q0 34 -54 24Z',
    cloth,
    7,
    line('M-16 -14Q0 -8 16 -14', metal, 4),
  ) +
  fill(oval(0, 26, 46, 6), '#FFFBE0') +
  line('M-38 4Q-30 -8 -18 -10', '#FFFFFF', 3, 0.7);

/** The window over the sofa, up under the roof. Around its middle, 300 x 190. */
export function upperWindow({ metal }: Theme): string {
  const [x, y, w, h] = [-138, -86, 276, 172];
  const bars = panes(x, y, w, h, 3, 2);
  const sky =
    fill(rect(x, y, w, h), lin(['#86D3F6', '#CDEFFB', '#F4FBF6'])) +
    glow(x + 40, y + 24, 80, '#FFF6C8', 1) +
    fill(oval(x + 40, y + 24, 19), '#FFF0A8') +
    [
      [30, 30, 0.9],
      [-96, 66, 0.6],
      [104, -30, 0.5],
    ]
      .map(([cx, cy, k]) =>
        at(cx, cy, fill('M-40 10a16 16 0 0 1 8 -26a26 26 0 0 1 46 -6a18 18 0 0 1 20 32Z', '#FFFFFF', 0.95), k),
      )
      .join('') +
    line('M60 -40q5 -7 10 0q5 -7 10 0M86 -24q4 -5 8 0q4 -5 8 0', '#7A8FB0', 2.4, 0.8);
  const frame = box(x - 8, y - 8, w + 16, h + 16, 6);
  return (
    onWall(frame, 6, 9, 0.22) +
    form(frame, metal, 5) +
    clip(rect(x, y, w, h), sky + sheen(x, y, w, h) + at(2, 3, line(bars, '#7A4A5E', 5, 0.2)) + line(bars, metal, 4.5))
  );
}
