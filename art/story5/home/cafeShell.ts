/** Style 3, an old café: chequered floor, plaster over panels of walnut, an awning over the kitchen. */
import {
  arch,
  at,
  blur,
  box,
  clip,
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
  soft,
  type Theme,
} from '../../kit';
import { form } from '../../room/form';
import { PANEL, TILE } from '../roomLayout';
import { HIGH, riverView, WIDE } from './shell';

/** Squares of stone, cream and caramel. Each row grows towards the front, so the squares run to one point. */
export function chequers({ floor, wood2 }: Theme): string {
  const { width, height } = TILE;
  const [columns, rows] = [8, 3];
  const [w, h] = [width / columns, height / rows];
  const next = random(5);
  const cells = Array.from({ length: columns * rows * 2 }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns) * 0.5];
    const [x, y] = [-width / 2 + column * w, -height / 2 + row * h];
    const dark = (column + row * 2) % 2 === 1;
    const colour = mix(dark ? mix(wood2, '#E59A74', 0.5) : pale(floor, 0.45), '#FFF3E0', next() * 0.14);
    return (
      fill(box(x + 0.8, y + 0.7, w - 1.6, h / 2 - 1.4, 2.4), lin([pale(colour, 0.16), colour], [0, 0, 1, 1])) +
      line(`M${num(x + 5)} ${num(y + 3)}h${num(w - 14)}`, '#FFFFFF', 1.6, dark ? 0.28 : 0.6)
    );
  });
  return fill(rect(-width, -height, width * 2, height * 2), deep(wood2, 0.2)) + cells.join('');
}

const SKIRT = 112;

/** Plaster above, raised panels below, and between them a copper rail. */
export function cafePanel({ wall, wood, metal }: Theme): string {
  const { width, lower: height } = PANEL;
  const [left, top, foot] = [-width / 2 - 2, -height / 2 - 2, height / 2];
  const rail = foot - SKIRT;
  const dado = mix(wood, '#C98A5E', 0.35);
  const raised = [0, 1].map((i) => {
    const x = -width / 2 + 11 + (i * width) / 2;
    return (
      form(box(x, rail + 16, width / 2 - 22, 72, 4), deep(dado, 0.35), 3) +
      form(box(x + 8, rail + 24, width / 2 - 38, 56, 4), pale(dado, 0.1), 4, grain(x + 10, rail + 26, 70, 50, dado, 3))
    );
  });
  return (
    fill(rect(left, top, width + 4, height + 4), lin([pale(wall, 0.16), wall])) +
    trowel(left, top, width, height - SKIRT, wall, 4) +
    fill(rect(left, rail, width + 4, SKIRT + 4), dado) +
    raised.join('') +
    fill(rect(left, rail - 8, width + 4, 12), lin([pale(metal, 0.55), metal, deep(metal, 0.7)])) +
    fill(
      rect(left, rail + 4, width + 4, 9),
      lin([
        ['#5A2A24', 0.34],
        ['#5A2A24', 0],
      ]),
    ) +
    fill(rect(left, foot - 14, width + 4, 16), lin([pale(wood, 0.25), deep(wood, 0.4)]))
  );
}

/** Soft strokes of the trowel. */
function trowel(x: number, y: number, w: number, h: number, colour: string, seed: number): string {
  const next = random(seed);
  return blur(
    Array.from({ length: 7 }, (_, i) => {
      const [px, py] = [x + 16 + next() * (w - 90), y + 20 + next() * (h - 40)];
      return line(
        `M${num(px)} ${num(py)}q30 ${num(-16 - next() * 12)} 62 ${num(next() * 8)}`,
        i % 2 ? '#FFFFFF' : deep(colour, 0.8),
        9,
      );
    }).join(''),
    4,
    0.2,
    [x, y, w, h],
  );
}

/** A painted frieze under the ceiling: cups, beans, cups, beans. */
export function cafeUpper({ wall, metal, cloth, pop }: Theme): string {
  const { width, upper: height } = PANEL;
  const [left, top] = [-width / 2 - 2, -height / 2 - 2];
  const bean = (x: number, y: number, turn: number) =>
    at(x, y, fill(oval(0, 0, 8, 11), cloth, 0.62) + line('M1 -9q-6 9 -1 18', pale(wall, 0.4), 2.4), 1, turn);
  const small = (x: number, y: number) =>
    at(
      x,
      y,
      fill('M-15 -8H15Q14 10 5 11H-5Q-14 10 -15 -8Z', pop, 0.6) +
        line('M14 -4q10 0 6 8q-3 3 -8 2', pop, 3, 0.6) +
        line('M-5 -13q-5 -6 0 -11M4 -13q-5 -6 0 -11', pop, 2.4, 0.4),
    );
  return (
    fill(rect(left, top, width + 4, height + 4), lin([pale(wall, 0.42), wall])) +
    trowel(left, top + 110, width, height - 120, wall, 9) +
    fill(rect(left, top + 34, width + 4, 62), pale(wall, 0.7), 0.8) +
    line(`M${left} ${top + 34}h${width + 4}M${left} ${top + 96}h${width + 4}`, metal, 3, 0.8) +
    small(-55, top + 70) +
    small(55, top + 70) +
    bean(-7, top + 66, 28) +
    bean(8, top + 68, -30) +
    bean(-width / 2, top + 67, 20) +
    bean(width / 2, top + 67, 20) +
    fill(rect(left, top, width + 4, 22), lin([pale(metal, 0.7), pale(metal, 0.25), deep(metal, 0.4)])) +
    fill(
      rect(left, top + 22, width + 4, 12),
      lin([
        ['#6A3A34', 0.24],
        ['#6A3A34', 0],
      ]),
    )
  );
}

/** Pressed tin, painted cream. */
export function tinCeiling({ wall2, metal }: Theme): string {
  const [width, height] = [PANEL.width * 2, PANEL.ceiling];
  const left = -width / 2 - 2;
  const rows = [0, 1, 2, 3, 4].map((row) => {
    const [foot, high] = [height / 2 - 26 - 60 * (1.42 ** row - 1) * 2.4, 50 * 1.42 ** row];
    return Array.from({ length: 4 }, (_, i) => {
      const x = -width / 2 + (i * width) / 4;
      return (
        form(box(x + 7, foot - high, width / 4 - 14, high - 8, 8), mix(wall2, '#F6E2C8', 0.5), 3) +
        form(oval(x + width / 8, foot - high / 2 - 4, 26, high * 0.26), wall2, 3) +
        fill(oval(x + width / 8, foot - high / 2 - 4, 8, high * 0.08), pale(metal, 0.5))
      );
    }).join('');
  });
  return (
    fill(rect(left, -height / 2 - 2, width + 4, height + 4), mix(wall2, '#EFD2B0', 0.45)) +
    rows.join('') +
    fill(rect(left, height / 2 - 14, width + 4, 16), lin([pale(metal, 0.3), deep(metal, 0.4)]))
  );
}
/** A beam of dark wood between the tin. */
export function tinBeam({ wood, metal }: Theme): string {
  const h = PANEL.ceiling / 2;
  const beam = poly(
    [
      [-13, h - 2, 2],
      [13, h - 2, 2],
      [40, -h, 0],
      [-40, -h, 0],
    ],
    2,
  );
  return form(beam, wood, 6, grain(-20, -h, 40, h * 2, wood, 3)) + form(box(-18, h - 26, 36, 24, 6), metal, 4);
}

/** The gallery wears a café's awning. */
export function awning({ wood, cloth, linen, metal }: Theme, width: number): string {
  const count = Math.floor(width / 46);
  const w = width / count;
  const tongues = Array.from({ length: count }, (_, i) => {
    const x = -width / 2 + i * w;
    const colour = i % 2 ? linen : cloth;
    return form(`M${num(x)} 6H${num(x + w)}V24Q${num(x + w)} 41 ${num(x + w / 2)} 41T${num(x)} 24Z`, colour, 3);
  });
  return (
    soft(rect(-width / 2, 24, width, 22), '#5A2F34', 0.34, 5) +
    tongues.join('') +
    fill(
      rect(-width / 2, 6, width, 14),
      lin([
        ['#5A2A24', 0.36],
        ['#5A2A24', 0],
      ]),
    ) +
    form(box(-width / 2, -20, width, 29, 4), wood, 6, grain(-width / 2, -14, width, 22, wood, 7)) +
    form(box(-width / 2 - 4, -23, width + 8, 11, 5), metal, 3)
  );
}

/** Glazed scales, deep as bottle glass, over the work top. */
export function scales(theme: Theme): string {
  const { width, lower: height } = PANEL;
  const next = random(17);
  const [w, h] = [width / 8, 23];
  const foot = height / 2 - SKIRT;
  const rows = Math.ceil((height - SKIRT) / h) + 1;
  let markup = '';
  for (let row = 0; row < rows; row++)
    for (let i = -1; i < 9; i++) {
      const x = -width / 2 + i * w + (row % 2 ? w / 2 : 0);
      const y = foot - row * h;
      // the half scales at both edges are one scale
      const tone = row % 2 && (i === -1 || i === 7) ? 0.3 : next();
      const colour = mix(mix(theme.pop, '#7FB8A2', tone * 0.8), '#FFF3DC', tone > 0.9 ? 0.7 : 0.12);
      markup =
        markup +
        fill(
          `M${num(x + 0.8)} ${num(y - h - 8)}H${num(x + w - 0.8)}V${num(y - 9)}Q${num(x + w - 1)} ${num(y + 4)} ${num(x + w / 2)} ${num(y + 5)}Q${num(x + 1)} ${num(y + 4)} ${num(x + 0.8)} ${num(y - 9)}Z`,
          lin([deep(colour, 0.35), pale(colour, 0.2)]),
          1,
          `stroke="#F6E3CC" stroke-width="1.6"`,
        ) +
        line(`M${num(x + 6)} ${num(y - 7)}q2 6 7 7`, '#FFFFFF', 2, 0.7);
    }
  return (
    cafePanel(theme) +
    clip(rect(-width / 2 - 2, -height / 2 - 2, width + 4, height - SKIRT + 2), markup) +
    fill(
      rect(-width / 2 - 2, foot - 7, width + 4, 11),
      lin([pale(theme.metal, 0.5), theme.metal, deep(theme.metal, 0.6)]),
    )
  );
}

/** A café's window with a round head, half a curtain and gilded beans on the glass. */
export function archWindow({ wood, metal, cloth2, wall, cloth, glow: light }: Theme): string {
  const [left, top] = [-WIDE / 2, -HIGH / 2];
  const outer = arch(left, top, WIDE, HIGH, 108);
  const pane = arch(left + 16, top + 16, WIDE - 32, HIGH - 30, 94);
  const spring = top + 112;
  const rays = [-60, -30, 0, 30, 60]
    .map((turn) =>
      at(0, spring, line('M0 -34V-110', wood, 6) + line('M-1 -34V-110', pale(wood, 0.5), 1.6, 0.8), 1, turn),
    )
    .join('');
  const pleats = Array.from({ length: 14 }, (_, i) => {
    const x = -105 + i * 15;
    return fill(
      `M${x} 46H${x + 15.4}V132q-3.8 8 -7.7 8t-7.7 -8Z`,
      lin([pale(cloth2, 0.5), cloth2, deep(cloth2, 0.55)], [0, 0, 1, 0]),
    );
  });
  const curtain =
    pleats.join('') +
    line('M-106 124H106', cloth, 5, 0.8) +
    line('M-106 114H106', cloth, 2, 0.8) +
    line('M-108 46H108', deep(metal, 0.5), 7) +
    line('M-108 45H108', pale(metal, 0.4), 3);
  const sill = box(left - 14, HIGH / 2 - 9, WIDE + 28, 20, 8);
  return (
    onWall(outer, 8, 10) +
    form(outer, wood, 8, grain(left, top, WIDE, HIGH, wood, 9)) +
    clip(
      pane,
      riverView(WIDE, HIGH) +
        glow(0, spring, 120, light, 0.4) +
        fill('M-120 -180H-40L-130 180H-210ZM10 -180H46L-44 180H-80Z', '#FFFFFF', 0.16) +
        rays +
        curtain +
        blur(line(pane, '#5A2A24', 12), 4, 0.4),
    ) +
    line(`M${left + 14} ${spring}H${-left - 14}`, wood, 10) +
    line(`M${left + 14} ${spring - 3}H${-left - 14}`, pale(wood, 0.5), 2, 0.8) +
    line(`M0 ${spring}V166`, wood, 8) +
    line(`M-1.6 ${spring}V166`, pale(wood, 0.5), 1.8, 0.8) +
    form(oval(0, spring, 32), metal, 5) +
    form(oval(0, spring, 21), '#FFE9B8', 3) +
    fill('M-11 -7H11Q10 8 4 9H-4Q-10 8 -11 -7Z', cloth, 1, `transform="translate(-1 ${spring})"`) +
    line(`M10 ${spring - 4}q7 0 4 6q-2 2 -6 1`, cloth, 2.6) +
    onWall(sill, 4, 9) +
    form(sill, mix(wood, wall, 0.08), 5) +
    knob(0, HIGH / 2 - 26, 4, metal)
  );
}
