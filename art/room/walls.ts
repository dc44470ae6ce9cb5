import {
  at,
  bloom,
  blur,
  bow,
  box,
  chip,
  clip,
  curve,
  deep,
  fill,
  glow,
  heart,
  knob,
  lin,
  line,
  mix,
  num,
  onWall,
  oval,
  pale,
  poly,
  rect,
  scallop,
  type Theme,
  tile,
} from '../kit';
import { form, pick, type Style } from './form';

const WAINSCOT = 172;

/** Papers repeat three or four times over a panel, so panels join without a seam. */
function paper(style: Style, { wall, wall2, pop }: Theme, area: string, width: number): string {
  const wide = width / (style === 2 ? 4 : 3);
  if (style === 0)
    return tile(
      area,
      wide,
      70,
      fill(rect(0, 0, wide / 2, 70), pale(wall, 0.25), 0.6) + bloom(wide * 0.75, 34, 10, wall2, wall),
      0.8,
    );
  if (style === 1) {
    const sprig = (x: number, y: number, turn: number) =>
      at(
        x,
        y,
        fill('M0 0C14 -6 16 -20 12 -28C2 -24 -4 -12 0 0Z', '#FFFFFF', 0.85) +
          fill('M0 0C-12 -4 -18 -12 -18 -22C-8 -20 0 -12 0 0Z', '#FFFFFF', 0.6) +
          line('M0 0v9', '#FFFFFF', 2.5, 0.7),
        1,
        turn,
      );
    return tile(area, wide, 92, sprig(wide * 0.25, 40, 8) + sprig(wide * 0.75, 84, -8), 0.8);
  }
  if (style === 2)
    return tile(
      area,
      wide,
      104,
      fill(rect(0, 0, wide / 2, 104), pale(wall, 0.42)) +
        fill(heart(wide * 0.75, 26, 9), '#FFFFFF', 0.8) +
        bloom(wide * 0.25, 76, 11, mix(pop, '#FF9DB6', 0.7), '#FFE08A'),
      0.85,
    );
  const sun = (x: number, y: number) =>
    fill(oval(x, y, 4.5), '#FFFFFF') +
    [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => at(x, y, line('M0 -8V-14', '#FFFFFF', 3.4), 1, turn)).join('');
  return tile(area, wide, 90, sun(wide * 0.25, 22) + sun(wide * 0.75, 67), 0.5);
}

/** One panel of the back wall, from the ceiling down to the floor, around its middle. */
export function wallPanel(style: Style, theme: Theme, width: number, height: number): string {
  const { wall, wall2, trim } = theme;
  const [left, top, foot] = [-width / 2 - 2, -height / 2, height / 2];
  const [w, rail] = [width + 4, foot - WAINSCOT];
  const area = rect(left, top - 2, w, height - WAINSCOT + 4);
  let wood = '';
  const boards = style === 1 ? 7 : 2;
  for (let i = 0; i < boards; i++) {
    const x = -width / 2 + (i * width) / boards;
    if (style === 1)
      wood +=
        line(`M${num(x)} ${rail}V${foot}`, deep(wall2, 0.5), 2.5, 0.7) +
        line(`M${num(x + 3)} ${rail}V${foot}`, '#FFFFFF', 2, 0.9);
    else {
      const d = box(x + 10, rail + 30, width / boards - 20, WAINSCOT - 76, style === 2 ? 18 : 6);
      wood +=
        fill(d, pale(wall2, 0.2), 0.6) +
        line(d, deep(wall2, 0.6), 3.5, 0.5) +
        at(2.5, 2.5, line(d, pale(wall2, 0.8), 2.5, 0.9));
    }
  }
  const strip = (y: number, h: number) =>
    fill(rect(left, y, w, h), lin([pale(trim, 0.7), trim, deep(trim, 0.4)])) +
    line(`M${left} ${y + 2}h${w}`, '#FFFFFF', 2.5, 0.9) +
    line(`M${left} ${y + h}h${w}`, deep(trim, 0.9), 2, 0.5);
  return (
    fill(area, lin([pale(wall, 0.2), wall])) +
    paper(style, theme, area, width) +
    // Upwards the pattern fades into a painted sky.
    (style
      ? fill(
          rect(left, top - 2, w, 330),
          lin([
            [pale(wall, 0.35), 1],
            [pale(wall, 0.3), 0.94, 0.66],
            [wall, 0],
          ]),
        )
      : '') +
    fill(rect(left, rail, w, WAINSCOT + 2), lin([pale(wall2, 0.3), deep(wall2, 0.2)])) +
    wood +
    fill(
      rect(left, rail + 12, w, 12),
      lin([
        ['#7A3F5E', 0.3],
        ['#7A3F5E', 0],
      ]),
    ) +
    strip(rail - 8, 20) +
    strip(foot - 30, 32) +
    fill(
      rect(left, top + 20, w, 26),
      lin([
        ['#7A3F5E', 0.26],
        ['#7A3F5E', 0],
      ]),
    ) +
    festoon(style, theme, width, top + 30) +
    strip(top, 22)
  );
}

/** What hangs under the ceiling's moulding, across one panel. */
function festoon(style: Style, { pop, pop2, cloth, metal }: Theme, width: number, top: number): string {
  const [left, w] = [-width / 2 - 2, width + 4];
  const ribs = Array.from({ length: 4 }, (_, i) => -width / 2 + ((i + 0.5) * width) / 4);
  if (style === 0) return '';
  // Small lamps, lit even by day. Those on the panel's edges are shared with its neighbours.
  const lamps = [0, 1, 2, 3, 4]
    .map((i) => {
      const x = -width / 2 + (i * width) / 4;
      const y = top + pick(style, 0, 27 - (x / width) ** 2 * 100, 33, 9);
      return (
        glow(x, y + 8, 40, '#FFE3A0', 0.75) +
        line(`M${num(x)} ${num(y - 8)}v8`, '#B98F7A', 3) +
        chip(oval(x, y + 8, 7.5, 9.5), '#FFDD80', 1) +
        fill(oval(x - 2, y + 5, 3, 4), '#FFFFFF', 0.95)
      );
    })
    .join('');
  if (style === 1)
    return (
      line(`M${left} ${top}Q0 ${top + 40} ${-left} ${top}`, '#FFFFFF', 4) +
      ribs
        .map((x, i) =>
          at(x, top + 20 - (x / width) ** 2 * 62, form('M-21 -4H21L0 42Z', [pop, cloth, pop2, '#FFFBF0'][i], 4)),
        )
        .join('') +
      lamps
    );
  if (style === 2) {
    const lace = `M${left} ${top - 10}h${num(w)}V${top + 10}${scallop(w, 6, 14)}Z`;
    return (
      onWall(lace, 3, 8) +
      form(lace, '#FFFFFF', 4, line(`M${left} ${top + 6}h${num(w)}`, pop2, 4, 0.7)) +
      lamps +
      bow(0, top + 6, 0.9, pop)
    );
  }
  return (
    line(`M${left} ${top}${`q${num(w / 8)} 30 ${num(w / 4)} 0`.repeat(4)}`, '#CFA06C', 3) +
    ribs
      .map(
        (x, i) =>
          form(`M${x - 7} ${top + 16}h14l5 34h-24Z`, [pop, pop2, cloth, pop2][i], 3) + knob(x, top + 16, 7, metal),
      )
      .join('') +
    lamps
  );
}

/** A place where the paper has come off: plaster, some bricks and a curled strip, about 260 x 220. */
export function bareBricks({ wall }: Theme): string {
  const hole = poly(
    [
      [-124, -70],
      [-52, -100],
      [20, -76],
      [96, -88],
      [126, -10],
      [92, 50],
      [30, 40],
      [-24, 82],
      [-62, 22],
      [-112, 10],
      [-98, -34],
    ],
    5,
  );
  const bricks: string[] = [];
  for (let row = 0; row < 8; row++)
    for (let i = 0; i < 6; i++) {
      if ((row * 3 + i * 5) % 7 > 3) continue;
      const x = -130 + i * 50 + (row % 2) * 25;
      bricks.push(chip(box(x, -94 + row * 24, 45, 20, 4), mix('#BC8069', '#A98C7A', ((i * row) % 4) / 4)));
    }
  const curl = curve([
    [-26, 80],
    [32, 40],
    [62, 54],
    [50, 102],
    [24, 128],
    [4, 118],
    [10, 98],
  ]);
  return (
    blur(fill(hole, '#5B3A3A'), 5, 0.35) +
    fill(hole, '#DACDBA') +
    clip(hole, bricks.join('') + blur(line(hole, '#6B4A48', 12), 5, 0.5)) +
    line(hole, '#F1E7D8', 4, 0.9) +
    form(curl, pale(wall, 0.3), 5)
  );
}
