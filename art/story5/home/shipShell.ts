/** Style 2, a ship's cabin: deck planks, pale blue boards, a porthole as wide as the sunrise. */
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
  knob,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  pale,
  poly,
  random,
  rect,
  type Theme,
} from '../../kit';
import { form } from '../../room/form';
import { PANEL, TILE } from '../roomLayout';
import { HIGH, riverView, WIDE } from './shell';

/** Long planks with dark seams, as on a deck. */
export function deckPlanks({ floor, wood, metal }: Theme): string {
  const { width, height } = TILE;
  const rows = 7;
  const h = height / rows;
  const next = random(23);
  const seam = mix(wood, '#7A5240', 0.6);
  const planks = Array.from({ length: rows }, (_, row) => {
    const y = -height / 2 + row * h;
    const joint = -width / 2 + width * (0.14 + ((row * 0.37) % 0.72));
    // the plank that leaves on the right comes in again on the left
    const [outer, middle] = [next(), next()].map((k) =>
      mix(floor, ['#F6D6A2', '#DDAE78', '#FBE3B8'][Math.floor(k * 3)], 0.5),
    );
    const nail = (x: number) => fill(oval(x, y + h * 0.3, 1.7) + oval(x, y + h * 0.72, 1.7), deep(metal, 0.8), 0.8);
    return (
      fill(rect(-width / 2 - 2, y, width + 4, h), outer) +
      fill(rect(joint, y, width * 0.58, h), middle) +
      line(`M${num(-width / 2)} ${num(y + 3)}H${num(width / 2)}`, '#FFFFFF', 2, 0.4) +
      grain(joint + 20, y + 4, width * 0.5, h - 8, floor, 2) +
      line(`M${num(joint)} ${num(y)}v${num(h)}M${num(joint + width * 0.58)} ${num(y)}v${num(h)}`, seam, 2.2, 0.75) +
      nail(joint - 7) +
      nail(joint + 7) +
      fill(rect(-width / 2 - 2, y + h - 1.3, width + 4, 2.6), seam, 0.8)
    );
  });
  return planks.join('');
}

const boards = (left: number, top: number, w: number, h: number, step: number, colour: string) =>
  Array.from({ length: Math.ceil(h / step) }, (_, i) => {
    const y = top + i * step;
    return (
      line(`M${left} ${num(y)}h${w}`, deep(colour, 0.9), 2.4, 0.45) +
      line(`M${left} ${num(y + 2.8)}h${w}`, '#FFFFFF', 2.2, 0.85)
    );
  }).join('');

const SKIRT = 104;
/** Boards above, white lockers below, a navy line between them. */
export function cabinPanel({ wall, wall2, cloth, wood }: Theme): string {
  const { width, lower: height } = PANEL;
  const [left, top, foot] = [-width / 2 - 2, -height / 2 - 2, height / 2];
  const rail = foot - SKIRT;
  const slats = Array.from({ length: 8 }, (_, i) => {
    const x = -width / 2 + (i * width) / 8;
    return (
      line(`M${num(x)} ${rail}V${foot}`, deep('#DCE8EE', 0.8), 2.4, 0.6) +
      line(`M${num(x + 3)} ${rail}V${foot}`, '#FFFFFF', 2.4)
    );
  });
  return (
    fill(rect(left, top, width + 4, height + 4), lin([pale(wall, 0.1), wall])) +
    boards(left, top + 8, width + 4, height - SKIRT, 33, wall) +
    fill(rect(left, rail, width + 4, SKIRT + 4), lin([wall2, '#E8F0F2'])) +
    slats.join('') +
    fill(rect(left, rail - 12, width + 4, 9), lin([pale(cloth, 0.2), cloth])) +
    fill(rect(left, rail - 4, width + 4, 10), lin([pale(wood, 0.5), wood, deep(wood, 0.4)])) +
    fill(
      rect(left, rail + 6, width + 4, 9),
      lin([
        ['#3A4A74', 0.26],
        ['#3A4A74', 0],
      ]),
    ) +
    fill(rect(left, foot - 14, width + 4, 16), lin([pale(cloth, 0.14), deep(cloth, 0.2)]))
  );
}

/** Under the ceiling a rope with the flags of the alphabet. They say: sleep. */
export function cabinUpper({ wall, wood, cloth, pop, pop2, metal }: Theme): string {
  const { width, upper: height } = PANEL;
  const [left, top] = [-width / 2 - 2, -height / 2 - 2];
  const sag = (x: number) => top + 40 + 30 * (1 - (x / (width / 2)) ** 2);
  const flag = (x: number, colour: string, inside: string) => {
    const y = sag(x);
    const shape = poly(
      [
        [x - 15, y, 1],
        [x + 15, y, 1],
        [x + 13, y + 31, 2],
        [x - 13, y + 31, 2],
      ],
      1,
    );
    return onWall(shape, 3, 4) + form(shape, colour, 2, at(x, y, inside));
  };
  return (
    fill(rect(left, top, width + 4, height + 4), lin([pale(wall, 0.35), wall])) +
    boards(left, top + 4, width + 4, height, 38, wall) +
    flag(-82, cloth, fill('M-20 10H20V21H-20Z', '#FFFFFF')) +
    flag(-44, '#FFFDF6', fill('M-5 0H5V40H-5ZM-20 11H20V20H-20Z', pop)) +
    flag(-2, '#FFD873', fill('M0 0H20V40H0Z', cloth)) +
    flag(41, pop, fill('M0 6L9 15L0 25L-9 15Z', '#FFFFFF')) +
    flag(82, pop2, fill(oval(0, 15, 7), '#FFFDF6')) +
    line(`M${left} ${top + 40}Q0 ${top + 100} ${-left} ${top + 40}`, deep('#E9D3AC', 0.6), 4.6) +
    line(`M${left} ${top + 39}Q0 ${top + 99} ${-left} ${top + 39}`, '#F3E2C2', 2.8) +
    knob(-width / 2, top + 40, 5, metal) +
    knob(width / 2, top + 40, 5, metal) +
    fill(rect(left, top, width + 4, 21), lin([pale(wood, 0.5), wood, deep(wood, 0.4)])) +
    fill(
      rect(left, top + 21, width + 4, 13),
      lin([
        ['#3A4A74', 0.22],
        ['#3A4A74', 0],
      ]),
    )
  );
}

export function deckhead({ wall2, wall, wood }: Theme): string {
  const [width, height] = [PANEL.width * 2, PANEL.ceiling];
  const left = -width / 2 - 2;
  const planks = Array.from({ length: 12 }, (_, i) => {
    const x = (i - 6) * (width / 12);
    return (
      line(`M${num(x)} ${height / 2}V${-height / 2}`, deep(wall, 0.8), 2.6, 0.5) +
      line(`M${num(x + 3)} ${height / 2}V${-height / 2}`, '#FFFFFF', 2)
    );
  });
  return (
    fill(rect(left, -height / 2 - 2, width + 4, height + 4), lin([mix(wall2, wall, 0.7), wall2])) +
    planks.join('') +
    fill(rect(left, height / 2 - 14, width + 4, 16), lin([wood, deep(wood, 0.5)]))
  );
}
/** A rib of the hull, with its knee on the wall. */
export function rib({ wood, metal }: Theme): string {
  const h = PANEL.ceiling / 2;
  const shape = curve([
    [-15, h, true],
    [-14, h - 120],
    [-40, -h, true],
    [40, -h, true],
    [14, h - 120],
    [15, h, true],
  ]);
  return (
    form(shape, wood, 7, grain(-24, -h, 48, h * 2, wood, 5)) +
    [h - 20, h - 84, h - 160, 60, -60].map((y) => knob(0, y, 5, metal)).join('')
  );
}

/** The gallery is a ship's side: white and navy, brass lights, a rope to hold on to. */
export function hullBeam({ cloth, wall2, metal, wood, glow: light }: Theme, width: number): string {
  const count = Math.floor(width / 92);
  const w = width / count;
  const lights = Array.from({ length: count }, (_, i) => {
    const x = -width / 2 + w * (i + 0.5);
    return form(oval(x, -2, 12), metal, 3) + form(oval(x, -2, 7.6), '#FFF3B8', 2) + glow(x, -2, 26, light, 0.6);
  });
  const swags = Array.from({ length: count }, (_, i) => {
    const x = -width / 2 + w * i;
    const d = `M${num(x)} 16Q${num(x + w / 2)} 48 ${num(x + w)} 16`;
    return (
      line(d, deep('#E9D3AC', 0.8), 7) +
      line(d, '#F3E2C2', 4.4) +
      line(d, deep('#E9D3AC', 0.7), 4, 0.6, 'stroke-dasharray="1 7"') +
      knob(x, 15, 5, metal)
    );
  });
  return (
    fill(
      rect(-width / 2, 18, width, 28),
      lin([
        ['#2A3A64', 0.32],
        ['#2A3A64', 0],
      ]),
    ) +
    form(box(-width / 2, -20, width, 40, 4), cloth, 6, fill(rect(-width / 2, 11, width, 12), wall2)) +
    lights.join('') +
    swags.join('') +
    form(box(-width / 2 - 4, -24, width + 8, 12, 5), wood, 3)
  );
}

/** Hand-painted tiles: what a galley needs to know of the sea. */
export function seaTiles(theme: Theme): string {
  const { width, lower: height } = PANEL;
  const blue = mix(theme.cloth, '#4C8FC4', 0.45);
  const [w, foot] = [width / 5, height / 2 - SKIRT];
  const motifs = [
    line('M0 -11V10M-9 3Q-8 11 0 11T9 3M-5 -6H5', blue, 2.8) + line(oval(0, -12, 2.6), blue, 2),
    fill('M-12 0Q-3 -10 7 0L13 -6V6L7 0Q-3 10 -12 0Z', blue) + fill(oval(-6, -1.4, 1.4), '#FFFFFF'),
    line('M-13 -3q5 -6 9 0t9 0t8 -1M-13 6q5 -6 9 0t9 0t8 -1', blue, 2.8),
    fill('M1 -13V3H12Q9 -8 1 -13ZM-2 -9V3H-10ZM-13 6H13L8 12H-8Z', blue),
    [0, 72, 144, 216, 288].map((turn) => at(0, 0, fill(oval(0, -7, 3, 6.6), blue), 1, turn)).join(''),
  ];
  let markup = '';
  for (let row = 0; row * w < height - SKIRT; row++)
    for (let i = 0; i < 5; i++) {
      const [x, y] = [-width / 2 + i * w, foot - (row + 1) * w];
      const plain = (i + row * 2) % 5 === 2;
      const colour = plain ? mix(theme.pop2, '#FFFFFF', 0.25) : '#FFFEF8';
      markup +=
        fill(box(x + 1, y + 1, w - 2, w - 2, 4), lin([colour, deep(colour, 0.12)], [0, 0, 1, 1])) +
        (plain ? '' : at(x + w / 2, y + w / 2, motifs[(i * 2 + row * 3) % 5])) +
        line(`M${num(x + 6)} ${num(y + 5)}h14`, '#FFFFFF', 2.2, 0.9) +
        (plain
          ? ''
          : fill(
              [
                [x + 3, y + 3, 1, 1],
                [x + w - 3, y + 3, -1, 1],
                [x + 3, y + w - 3, 1, -1],
                [x + w - 3, y + w - 3, -1, -1],
              ]
                .map(([px, py, a, b]) => `M${num(px)} ${num(py)}h${a * 7}q${-a * 7} 0 ${-a * 7} ${b * 7}Z`)
                .join(''),
              blue,
              0.55,
            ));
    }
  return (
    cabinPanel(theme) +
    fill(rect(-width / 2 - 2, -height / 2 - 2, width + 4, height - SKIRT), '#CFE0EA') +
    clip(rect(-width / 2 - 2, -height / 2 - 2, width + 4, height - SKIRT + 2), markup) +
    fill(rect(-width / 2 - 2, foot - 6, width + 4, 11), lin([pale(theme.wood, 0.5), theme.wood]))
  );
}

/** One great porthole over the water, and three small ones below it. */
export function portholes({ wood, metal, cloth, wall2 }: Theme): string {
  const [cy, r] = [-54, 112];
  const rivets = Array.from({ length: 16 }, (_, i) => {
    const a = ((i + 0.5) / 16) * Math.PI * 2;
    const [x, y] = [Math.cos(a) * (r + 1), cy + Math.sin(a) * (r + 1)];
    return fill(oval(x, y, 3.6), deep(metal, 0.9)) + fill(oval(x - 1, y - 1.2, 1.5), '#FFFFFF', 0.95);
  });
  const glass = oval(0, cy, r - 13);
  const base = poly(
    [
      [-104, 40, 16],
      [104, 40, 16],
      [114, 172, 4],
      [-114, 172, 4],
    ],
    10,
  );
  const below = (x: number, inside: string) =>
    form(oval(x, 116, 29), metal, 5) +
    fill(oval(x, 116, 21), lin(['#9ADBE6', '#3F8FC0'])) +
    clip(
      oval(x, 116, 21),
      at(x, 116, inside) + fill(`M${x - 20} 130L${x + 4} 92H${x + 14}L${x - 8} 138Z`, '#FFFFFF', 0.28),
    ) +
    line(oval(x, 116, 21), deep(metal, 0.9), 1.8, 0.7);
  const fish = (x: number, y: number, colour: string, size: number) =>
    at(x, y, fill('M-12 0Q-3 -10 7 0L14 -7V7L7 0Q-3 10 -12 0Z', colour) + fill(oval(-6, -1.6, 1.6), '#2A3A5A'), size);
  const sill = box(-WIDE / 2 - 14, HIGH / 2 - 9, WIDE + 28, 20, 8);
  return (
    onWall(base, 7, 9) +
    onWall(oval(0, cy, r + 12), 8, 10) +
    form(base, wall2, 7, fill('M-200 152H200V180H-200Z', cloth) + line('M-104 70H104', deep('#DCE8EE', 0.8), 2, 0.6)) +
    form(oval(0, cy, r + 12), wood, 7) +
    form(oval(0, cy, r + 6), metal, 8) +
    rivets.join('') +
    clip(
      glass,
      at(0, -52, riverView(WIDE, HIGH)) +
        fill('M-120 60L-10 -180H34L-74 70Z', '#FFFFFF', 0.2) +
        blur(line(glass, '#3A3050', 12), 4, 0.4),
    ) +
    line(glass, deep(metal, 0.9), 2.4, 0.8) +
    form(box(r - 4, cy - 17, 26, 34, 7), metal, 4) +
    form(box(-r - 20, cy - 9, 22, 18, 6), metal, 3) +
    knob(-r - 20, cy, 9, metal) +
    below(-68, fish(0, 3, '#F59A4A', 0.9) + fill(oval(9, -10, 2), '#FFFFFF', 0.9)) +
    below(0, line('M-9 24Q-16 8 -7 -2T-8 -16M8 24Q15 10 7 0', '#5BB08A', 4) + fish(4, -6, '#F0604A', 0.7)) +
    below(68, fish(-3, 6, '#FFD66B', 0.7) + fish(5, -6, '#FFD66B', 0.6) + fill(oval(-10, -10, 2.4), '#FFFFFF', 0.9)) +
    onWall(sill, 4, 9) +
    form(sill, wood, 5, grain(-120, 168, 240, 16, wood, 2))
  );
}
