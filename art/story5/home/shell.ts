/** Floor, walls, window and morning light of the doctor's flat: paper and wood. */
import {
  at,
  blur,
  box,
  clip,
  crack,
  curve,
  deep,
  fill,
  glow,
  grain,
  lin,
  linAt,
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
  stain,
  type Theme,
  tile,
  web,
} from '../../kit';
import { form } from '../../room/form';
import { bareBricks } from '../../room/walls';
import { PANEL, TILE } from '../roomLayout';
import { HOME_THEMES } from './themes';

/** Squares of five slats, laid crosswise in turn. Rows of tiles grow towards the front, so nothing crosses their edges. */
export function crossParquet({ floor }: Theme, old = false): string {
  const { width, height } = TILE;
  const [columns, rows] = [4, 2];
  const [w, h] = [width / columns, height / rows];
  const tones = old
    ? ['#9B9692', '#7C797D', '#8F8A8A', '#716F76']
    : ['#FFE9C4', '#E9B784', '#F8D5A4', '#EEC491', '#FBDDB2'];
  const cells: string[] = [];
  for (let row = 0; row < rows; row++)
    for (let i = 0; i < columns; i++) {
      const [x, y] = [-width / 2 + i * w, -height / 2 + row * h];
      const across = (row + i) % 2 === 0;
      for (let k = 0; k < 5; k++) {
        const colour = mix(floor, tones[(i * 3 + row * 2 + k * 2) % tones.length], old ? 0.5 : 0.32);
        const d = across
          ? box(x + 1, y + (k * h) / 5 + 0.8, w - 2, h / 5 - 1.4, 2.5)
          : box(x + (k * w) / 5 + 0.8, y + 1, w / 5 - 1.6, h - 2, 2.5);
        const light = across
          ? `M${num(x + 5)} ${num(y + (k * h) / 5 + 2.4)}h${num(w - 10)}`
          : `M${num(x + (k * w) / 5 + 2.6)} ${num(y + 5)}v${num(h - 10)}`;
        cells.push(fill(d, colour) + line(light, '#FFFFFF', 1.8, old ? 0.12 : 0.3));
      }
    }
  return fill(rect(-width, -height, width * 2, height * 2), deep(floor, old ? 0.9 : 0.4)) + cells.join('');
}

/** Sage-green paper above white boards. */
const sagePaper = ({ wall, cloth }: Theme) => mix(wall, cloth, 0.62);

export function paperPanel(theme: Theme): string {
  const { wall2, trim } = theme;
  const wall = sagePaper(theme);
  const { width, lower: height } = PANEL;
  const [left, top, foot] = [-width / 2 - 2, -height / 2 - 2, height / 2];
  const rail = foot - 104;
  const slats = Array.from({ length: 11 }, (_, i) => {
    const x = -width / 2 + i * (width / 11);
    return (
      fill(rect(x + 1.5, rail, width / 11 - 3, 90), lin([pale(wall2, 0.5), wall2])) +
      line(`M${num(x + 4)} ${rail + 14}V${foot - 20}`, '#FFFFFF', 2, 0.8)
    );
  });
  return (
    fill(rect(left, top, width + 4, height + 4), wall) +
    fibres(left, top, width + 4, height - 104, wall, 3) +
    fill(rect(left, rail, width + 4, 106), deep(wall2, 0.9)) +
    slats.join('') +
    fill(rect(left, rail - 9, width + 4, 15), lin([pale(trim, 0.35), trim, deep(trim, 0.5)])) +
    fill(
      rect(left, rail + 6, width + 4, 9),
      lin([
        ['#6A3A34', 0.3],
        ['#6A3A34', 0],
      ]),
    ) +
    fill(rect(left, foot - 16, width + 4, 18), lin([pale(wall2, 0.4), deep(trim, 0.1)])) +
    line(`M${left} ${foot - 15}h${width + 4}`, '#FFFFFF', 2, 0.7)
  );
}

/** Fine fibres and pressed leaves, as in handmade paper. */
function fibres(x: number, y: number, w: number, h: number, colour: string, seed: number): string {
  const next = random(seed);
  const threads = Array.from({ length: 30 }, () => {
    const [px, py] = [x + 14 + next() * (w - 50), y + 10 + next() * (h - 20)];
    return `M${num(px)} ${num(py)}q${num(next() * 14)} ${num(next() * 10 - 5)} ${num(12 + next() * 14)} ${num(next() * 12 - 6)}`;
  });
  return line(threads.join(''), deep(colour, 0.9), 1.2, 0.22);
}

/** The wall above, strewn with pressed leaves. */
export function upperPanel(theme: Theme): string {
  const { wall2, trim } = theme;
  const wall = sagePaper(theme);
  const { width, upper: height } = PANEL;
  const [left, top] = [-width / 2 - 2, -height / 2 - 2];
  const leafPair = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      fill('M0 0C12 -6 15 -20 10 -31C-1 -26 -6 -12 0 0Z', wall2, 0.85) +
        fill('M0 0C-10 -2 -19 -10 -20 -21C-9 -20 -1 -12 0 0Z', wall2, 0.6),
      1,
      turn,
    );
  return (
    fill(rect(left, top, width + 4, height + 4), lin([pale(wall, 0.35), wall])) +
    fibres(left, top, width + 4, height, wall, 8) +
    [
      [-62, -120, 10],
      [48, -40, -24],
      [-48, 60, 30],
      [60, 140, -6],
    ]
      .map(([x, y, turn]) => leafPair(x, y, turn))
      .join('') +
    fill(rect(left, top, width + 4, 20), lin([pale(trim, 0.3), trim, deep(trim, 0.5)])) +
    fill(
      rect(left, top + 20, width + 4, 16),
      lin([
        ['#6A3A34', 0.26],
        ['#6A3A34', 0],
      ]),
    )
  );
}

/** Boards of the ceiling, two panels wide. */
export function ceilingBoards({ wall2, trim }: Theme): string {
  const [width, height] = [PANEL.width * 2, PANEL.ceiling];
  const left = -width / 2 - 2;
  const lines = Array.from({ length: 9 }, (_, i) => {
    const y = height / 2 - 26 * 1.32 ** i;
    return y > -height / 2
      ? line(`M${left} ${num(y)}h${width + 4}`, deep(wall2, 0.9), 2.6, 0.45) +
          line(`M${left} ${num(y + 3)}h${width + 4}`, '#FFFFFF', 2, 0.7)
      : '';
  });
  return (
    fill(rect(left, -height / 2 - 2, width + 4, height + 4), lin([deep(wall2, 0.5), pale(wall2, 0.2)])) +
    lines.join('') +
    fill(rect(left, height / 2 - 14, width + 4, 16), lin([trim, deep(trim, 0.6)]))
  );
}
/** One rafter that comes towards us. */
export function rafter({ trim }: Theme): string {
  const h = PANEL.ceiling / 2;
  const beam = poly(
    [
      [-11, h - 2, 2],
      [13, h - 2, 2],
      [36, -h, 0],
      [-34, -h, 0],
    ],
    2,
  );
  return (
    soft(
      poly(
        [
          [13, h],
          [24, h],
          [64, -h],
          [30, -h],
        ],
        2,
      ),
      '#6A3A34',
      0.22,
      6,
    ) + form(beam, trim, 6, grain(-20, -h, 40, h * 2, trim, 3))
  );
}

/** The front edge of the gallery, with the ends of its joists. */
export function galleryBeam({ trim, wood }: Theme, width: number): string {
  const joists = Array.from({ length: Math.floor(width / 92) }, (_, i) =>
    form(
      box(-width / 2 + 40 + i * 92, -7, 25, 25, 4),
      deep(trim, 0.18),
      4,
      line(oval(-width / 2 + 52.5 + i * 92, 5.5, 5), deep(trim, 0.9), 1.6, 0.5),
    ),
  );
  return (
    fill(
      rect(-width / 2, 18, width, 30),
      lin([
        ['#5A2F34', 0.36],
        ['#5A2F34', 0],
      ]),
    ) +
    form(box(-width / 2, -20, width, 40, 4), trim, 6, grain(-width / 2, -14, width, 32, trim, 7)) +
    joists.join('') +
    form(box(-width / 2 - 4, -23, width + 8, 13, 5), pale(wood, 0.25), 3)
  );
}

/** Hand-made tiles, no two alike, over the kitchen's work top. */
export function sageTiles(theme: Theme): string {
  const { width, lower: height } = PANEL;
  const next = random(11);
  const [w, h] = [width / 10, 33];
  const foot = height / 2 - 104;
  const tones = ['#A9C37F', '#BBD195', '#97B46C', '#CCDDAC', '#A2BE7A', '#B4CB8C'];
  let markup = '';
  for (let row = 0; row * h < height - 104; row++)
    for (let i = 0; i < 10; i++) {
      const [x, y] = [-width / 2 + i * w, foot - (row + 1) * h];
      const colour = mix(tones[Math.floor(next() * tones.length)], theme.wall2, next() > 0.9 ? 0.75 : 0.08);
      markup +=
        fill(box(x + 1, y + 1, w - 2, h - 2, 3), lin([pale(colour, 0.25), colour, deep(colour, 0.25)], [0, 0, 1, 1])) +
        line(`M${num(x + 5)} ${num(y + 5)}h${num(w * 0.34 + next() * 5)}`, '#FFFFFF', 2, 0.75);
    }
  return (
    paperPanel(theme) +
    fill(rect(-width / 2 - 2, -height / 2 - 2, width + 4, height - 102), '#EFE9D2') +
    markup +
    fill(rect(-width / 2 - 2, foot - 3, width + 4, 9), deep(theme.trim, 0.2))
  );
}

// ---- the window ----

/** The river at sunrise: a bridge, and the first ferry of the day. */
export function riverView(w: number, h: number): string {
  const [left, top] = [-w / 2, -h / 2];
  const water = top + h * 0.56;
  const tower = (x: number, width: number, up: number, colour: string) =>
    fill(box(x, water - up, width, up + 4, [4, 4, 0, 0]), colour) +
    Array.from({ length: Math.floor(up / 15) }, (_, i) =>
      fill(rect(x + 5 + ((i * 7) % Math.max(6, width - 14)), water - up + 8 + i * 13, 3.6, 5), '#FFF3B8', 0.85),
    ).join('');
  const ripples = Array.from({ length: 13 }, (_, i) => {
    const y = water + 10 + i * i * 0.95;
    const half = 12 + i * 3.5;
    return line(
      `M${num(18 - half + (i % 3) * 9)} ${num(y)}h${num(half * 1.7)}`,
      '#FFF6CC',
      2 + i * 0.28,
      0.85 - i * 0.03,
    );
  });
  const span = (x: number, width: number) =>
    `M${x} ${water + 2}Q${x + width / 2} ${water - 36} ${x + width} ${water + 2}Z`;
  const deck = `M${left - 10} ${water - 25}Q0 ${water - 50} ${-left + 10} ${water - 27}V${water + 4}H${left - 10}Z`;
  const bridge = `<g opacity=".96">${fill(`${deck}${[left + 2, left + 68, left + 134, left + 200].map((x) => span(x, 54)).join('')}`, linAt(['#C77B86', '#8E5F86'], 0, water - 46, 0, water), 1, 'fill-rule="evenodd"')}${line(`M${left - 10} ${water - 27}Q0 ${water - 52} ${-left + 10} ${water - 29}`, '#FFD9B0', 3)}</g>`;
  const ferry = at(
    -38,
    water + 45,
    soft(oval(0, 13, 40, 6), '#5A4A78', 0.4, 3) +
      form('M-38 0H40L30 14H-28Z', '#FFFFFF', 3, fill('M-50 7H50V20H-50Z', '#E86A55')) +
      form(box(-24, -14, 46, 15, 4), '#FFFBF0', 2) +
      [-18, -8, 2, 12].map((x) => fill(box(x, -10, 6, 6, 2), '#FFD66B')).join('') +
      form(box(-4, -28, 11, 15, 3), '#E86A55', 2) +
      fill(oval(9, -36, 6, 4) + oval(20, -43, 9, 5.4), '#FFFFFF', 0.75),
  );
  const cloud = (x: number, y: number, k: number, colour: string) =>
    at(x, y, fill('M-42 8Q-44 -4 -28 -5Q-22 -20 -4 -16Q10 -26 22 -12Q40 -13 42 8Z', colour, 0.9), k);
  const gulls = line('M-66 -96q7 -7 12 0q5 -7 12 0M-36 -116q5 -5 9 0q4 -5 9 0', '#8A5F86', 2.2, 0.8);
  return (
    fill(
      rect(left, top, w, h),
      linAt(
        [
          ['#8FC3EC', 1, 0],
          ['#F9C6D0', 1, 0.4],
          ['#FFD08F', 1, 0.74],
          ['#FFE9A8', 1, 1],
        ],
        0,
        top,
        0,
        water,
      ),
    ) +
    glow(34, water - 34, 150, '#FFF4B8', 0.95) +
    cloud(-62, -128, 1, '#FFF1EC') +
    cloud(62, -96, 0.8, '#FFE1D2') +
    cloud(-40, -62, 0.55, '#FFEAD6') +
    fill(oval(34, water - 36, 25), '#FFFBD9') +
    gulls +
    tower(-118, 24, 62, '#C58FA8') +
    tower(-90, 19, 86, '#B581A4') +
    tower(-66, 26, 50, '#D09AA8') +
    tower(70, 22, 72, '#C58FA8') +
    tower(95, 28, 54, '#B581A4') +
    fill(rect(left, water, w, h), linAt(['#FFD2A0', '#F5A9AE', '#B79CD0'], 0, water, 0, -top)) +
    ripples.join('') +
    bridge +
    ferry
  );
}

/** All windows share their size and the height of their sill: a flowerpot stands on it. */
export const WIDE = 236;
export const HIGH = 352;
/** A tall window with a paper lattice, drawn at its size in the room. */
export function latticeWindow({ trim, wood2, wall }: Theme): string {
  const outer = box(-WIDE / 2, -HIGH / 2, WIDE, HIGH, 12);
  const pane = box(-WIDE / 2 + 15, -HIGH / 2 + 15, WIDE - 30, HIGH - 30, 4);
  const lattice = `M0 -160V160M-104 -92H104M-104 70H104`;
  const fine = 'M-70 -160V-92M-35 -160V-92M35 -160V-92M70 -160V-92M-104 -126H104';
  const blind = fill(rect(-104, -162, 208, 70), '#FFF8E4', 0.5);
  const sill = box(-WIDE / 2 - 14, HIGH / 2 - 9, WIDE + 28, 20, 8);
  return (
    onWall(outer, 8, 10) +
    form(outer, trim, 7, grain(-110, -176, 220, 352, trim, 9)) +
    clip(
      pane,
      riverView(WIDE, HIGH) +
        blind +
        fill('M-120 -180H-40L-130 180H-210ZM10 -180H46L-44 180H-80Z', '#FFFFFF', 0.16) +
        blur(line(pane, '#7A3F3E', 12), 4, 0.4),
    ) +
    line(lattice, deep(trim, 0.7), 10) +
    line(lattice, trim, 7.5) +
    line(lattice, pale(trim, 0.6), 1.8, 0.8) +
    line(fine, deep(trim, 0.3), 4) +
    line(fine, pale(trim, 0.3), 1.6, 0.8) +
    onWall(sill, 4, 9) +
    form(sill, mix(wood2, wall, 0.1), 5)
  );
}

// ---- light ----

/** The low sun comes in on the left and lies over everything like honey. Around the room's middle. */
export function sunrise(width: number, above: number, below: number, floor: number, x: number): string {
  const [left, plum] = [-width / 2, '#8A4468'];
  const pane = (px: number, py: number, w: number, h: number) =>
    poly(
      [
        [px, py],
        [px + w, py],
        [px + w + h * 0.62, py + h],
        [px + h * 0.48, py + h],
      ],
      5,
    );
  const patches = [0, 1, 2].flatMap((i) => {
    const [px, py, w, h] = [x + 150 + i * 76, floor + 196 + i * 92, 92 + i * 12, 80 + i * 10];
    return [pane(px, py, w, h), pane(px + w + 16, py, w, h)];
  });
  // one for each half of the window, down to the patches on the floor
  const shafts = [0, 1]
    .map((i) => {
      const [top, foot] = [-420 + i * 46, floor + 300 + i * 70];
      const d = `M${x + 20 + i * 66} ${top}L${x + 78 + i * 66} ${top + 20}L${x + 410 + i * 120} ${foot}H${x + 250 + i * 120}Z`;
      const light: [string, number][] = [
        ['#FFF1BE', 0.75],
        ['#FFE3A0', 0.12],
      ];
      return fill(d, linAt(light, 0, top, 0, foot));
    })
    .join('');
  return (
    glow(x, -230, 620, '#FFD79A', 0.62, 620) +
    glow(x + 20, -180, 300, '#FFB9A0', 0.4, 340) +
    glow(x + 180, floor + 190, 560, '#FFDD9A', 0.42, 250) +
    fill(
      rect(left, -above, width, 560),
      lin([
        [plum, 0.26],
        [plum, 0],
      ]),
    ) +
    fill(
      rect(left, below - 700, width, 700),
      lin([
        [plum, 0],
        ['#8A5048', 0.26],
      ]),
    ) +
    fill(
      rect(left, floor, width, 50),
      lin([
        ['#6A3350', 0.32],
        ['#6A3350', 0],
      ]),
    ) +
    fill(
      rect(left, -above, 460, above + below),
      lin(
        [
          [plum, 0.2],
          [plum, 0],
        ],
        [0, 0, 1, 0],
      ),
    ) +
    fill(
      rect(-left - 620, -above, 620, above + below),
      lin(
        [
          [plum, 0.26],
          [plum, 0],
        ],
        [1, 0, 0, 0],
      ),
    ) +
    blur(shafts, 10, 0.5) +
    blur(patches.map((d) => fill(d, '#FFF8D6')).join(''), 7, 0.72)
  );
}

// ---- before ----

/** Behind papered windows it is always night. Only at the paper's edges one sees that the sun is up. */
export const gloom = (width: number, height: number, { x, y }: { x: number; y: number }) =>
  fill(rect(-width / 2, -height / 2, width, height), '#27335C', 0.22) +
  glow(x, -y, 250, '#FFDFA0', 0.4, 270) +
  fill(
    rect(-width / 2, 100, width, height / 2 - 100),
    lin([
      ['#1F2850', 0],
      ['#1F2850', 0.42],
    ]),
  ) +
  fill(
    rect(-width / 2, -height / 2, width, height / 2 - 300),
    lin([
      ['#1F2850', 0.45],
      ['#1F2850', 0],
    ]),
  );

export const oldPanel = ({ wall, wall2, trim }: Theme) => {
  const { width, lower: height } = PANEL;
  const [left, foot] = [-width / 2 - 2, height / 2];
  return (
    fill(rect(left, -height / 2 - 2, width + 4, height + 4), lin([pale(wall, 0.1), wall])) +
    tile(rect(left, -height / 2, width + 4, height - 80), width / 5, 40, line(`M${width / 10} 0V40`, wall2, 7), 0.3) +
    fill(rect(left, foot - 84, width + 4, 86), lin([pale(wall2, 0.15), wall2])) +
    line(`M${left} ${foot - 84}h${width + 4}`, trim, 8) +
    line(`M-60 ${foot - 60}v40M40 ${foot - 66}v46`, deep(wall2, 0.7), 2, 0.4)
  );
};
export const oldUpper = ({ wall, trim }: Theme) => {
  const { width, upper: height } = PANEL;
  const left = -width / 2 - 2;
  return (
    fill(rect(left, -height / 2 - 2, width + 4, height + 4), lin([deep(wall, 0.25), pale(wall, 0.1)])) +
    fill(rect(left, -height / 2 - 2, width + 4, 16), trim)
  );
};
export const oldCeiling = ({ wall, wall2, trim, wood }: Theme) => {
  const [width, height] = [PANEL.width * 2, PANEL.ceiling];
  return (
    fill(rect(-width / 2 - 2, -height / 2 - 2, width + 4, height + 4), lin([deep(wall2, 0.5), wall])) +
    fill(rect(-width / 2 - 2, height / 2 - 20, width + 4, 22), lin([mix(trim, wood, 0.3), mix(trim, wood, 0.8)]))
  );
};
/** Where the upstairs bath ran over, around 0,0. */
export const damp = () => stain(0, 0, 110, '#7A6A50') + stain(50, 20, 60, '#7A6A50');
export const wallCrack = () => at(0, 0, bareBricks(HOME_THEMES[0]), 0.42) + crack(34, 6, 0.8, -30);

export const oldBeam = ({ wood }: Theme, width: number) =>
  form(box(-width / 2, -20, width, 40, 4), wood, 5, grain(-width / 2, -14, width, 30, wood, 8)) +
  [0.12, 0.3, 0.44].map((k) => web(-width / 2 + width * k, 18, 46)).join('');

/** A small window, papered over so that he can sleep by day. */
export function papered({ trim, wood }: Theme): string {
  const outer = box(-110, -130, 220, 260, 8);
  const pane = box(-94, -114, 188, 228, 4);
  const sheet = (x: number, y: number, w: number, h: number, turn: number, seed: number) => {
    const next = random(seed);
    const lines = Array.from(
      { length: Math.floor(h / 10) - 2 },
      (_, i) => `M${-w / 2 + 9} ${num(-h / 2 + 22 + i * 10)}h${num((w - 20) * (0.6 + next() * 0.4))}`,
    ).join('');
    return at(
      x,
      y,
      soft(box(-w / 2 + 3, -h / 2 + 4, w, h, 2), '#4A3440', 0.3, 3) +
        fill(box(-w / 2, -h / 2, w, h, 2), '#EFE6D2') +
        fill(rect(-w / 2 + 9, -h / 2 + 8, w * 0.5, 7), '#8A7D78') +
        line(lines, '#A99C90', 2.6, 0.8) +
        fill(rect(-13, -h / 2 - 5, 26, 11), '#E3C98A', 0.8),
      1,
      turn,
    );
  };
  return (
    onWall(outer, 6, 9) +
    form(outer, wood, 6) +
    clip(
      pane,
      fill(pane, lin(['#B9B6AE', '#D9CDB4'])) +
        glow(60, 80, 80, '#FFE3A0', 0.8) +
        sheet(-46, -50, 100, 124, -4, 2) +
        sheet(48, -58, 98, 116, 5, 3) +
        sheet(-40, 64, 108, 112, 3, 4) +
        sheet(52, 40, 84, 92, -7, 5),
    ) +
    line('M0 -114V114', deep(trim, 0.3), 9) +
    form(box(-120, 124, 240, 18, 6), wood, 4) +
    web(-96, -112, 70)
  );
}
/** An eye chart; the last line says that he should go to bed. */
export const eyeChart = () => {
  const sizes = [30, 22, 17, 13, 10];
  const letters = (y: number, size: number, count: number) =>
    Array.from({ length: count }, (_, i) =>
      at(
        (i - (count - 1) / 2) * size * 1.35,
        y,
        line(
          `M${size / 2.4} ${-size / 2.6}H${-size / 2.6}V${size / 2.6}H${size / 2.4}M${-size / 2.6} 0H${size / 3}`,
          '#5A4A55',
          size / 5.4,
        ),
        1,
        [0, 90, 180, 270][(i * 3 + count) % 4],
      ),
    ).join('');
  return (
    onWall(box(-48, -74, 96, 148, 3), 5, 7) +
    fill(box(-48, -74, 96, 148, 3), '#F1EADB') +
    sizes.map((size, i) => letters([-48, -16, 10, 31, 48][i], size, i + 1)).join('') +
    fill(
      curve([
        [20, 74],
        [48, 50],
        [48, 74],
      ]),
      '#D8CDB8',
    ) +
    line('M0 -74V-92', '#7A6A66', 3)
  );
};
