/** The loft in the third style, a laboratory for colours: aqua plaster, terrazzo, round windows and teal lacquer. */
import {
  at,
  box,
  clip,
  curve,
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
  poly,
  random,
  rect,
  type Theme,
} from '../../kit';
import { points } from '../../person/points';
import { form } from '../../room/form';
import { CORAL, GREEN, MARIGOLD, SWATCHES } from './lab';
import { city, doorMark, sheen } from './view';

/** Four slabs of terrazzo between brass strips. */
export function floor({ floor }: Theme, width: number, height: number): string {
  const next = random(77);
  const [w, h] = [width / 2, height / 2];
  const slabs = [0, 1, 2, 3].map((i) => {
    const [x, y] = [(i % 2 ? 0 : -w) + 1, (i > 1 ? 0 : -h) + 1];
    const colour = mix(floor, i % 3 ? '#FFFFFF' : '#DDEBE4', 0.35);
    const chips = Array.from({ length: 46 }, () => {
      const [cx, cy, r] = [x + 12 + next() * (w - 26), y + 9 + next() * (h - 20), 2.4 + next() * next() * 8];
      const corners = [0, 1, 2, 3, 4].map((k): [number, number] => {
        const [angle, reach] = [k * 1.257 + next(), r * (0.7 + next() * 0.5)];
        return [cx + Math.cos(angle) * reach, cy + Math.sin(angle) * reach * 0.7];
      });
      const tint = next();
      return fill(
        poly(corners, r * 0.3),
        tint > 0.55 ? mix(SWATCHES[Math.floor(next() * 5)], '#FFFFFF', 0.34) : '#C9C4BC',
        0.85,
      );
    }).join('');
    return (
      fill(rect(x, y, w - 2, h - 2), lin([pale(colour, 0.5), colour])) +
      chips +
      line(`M${num(x + 4)} ${num(y + 3)}h${num(w - 10)}`, '#FFFFFF', 2.4, 0.7)
    );
  });
  const brass = `M${-w} ${-h}H${w}M${-w} 0H${w}M${-w} ${-h}V${h}M0 ${-h}V${h}`;
  return (
    fill(rect(-w - 1, -h - 1, width + 2, height + 2), '#D9B36A') + slabs.join('') + line(brass, '#E2C07C', 2.6, 0.9)
  );
}

/** Hand-smoothed plaster with a wave of lacquer along the floor. */
function plaster(
  { wall, cloth, metal }: Theme,
  width: number,
  height: number,
  crest: number,
  coats: string[] = [],
): string {
  const [left, top, w, foot] = [-width / 2 - 1, -height / 2, width + 2, height / 2];
  const strokes = [
    [-110, 0.2, 70],
    [20, 0.34, 90],
    [-60, 0.56, 100],
    [70, 0.7, 60],
  ]
    .map(([x, k, l]) => line(`M${x} ${num(top + height * k)}q${l / 2} -16 ${l} -3`, '#FFFFFF', 9, 0.28))
    .join('');
  const wave = (high: number) =>
    `M${left} ${foot - high}q${num(w / 4)} -26 ${num(w / 2)} 0t${num(w / 2)} 0V${foot}H${left}Z`;
  return (
    fill(rect(left, top - 1, w, height + 2), lin([pale(wall, 0.4), wall])) +
    strokes +
    coats.map((colour, i) => fill(wave(crest + 30 * (coats.length - i)), mix(colour, '#FFFFFF', 0.46))).join('') +
    fill(wave(crest), lin([mix(cloth, wall, 0.28), mix(cloth, wall, 0.12)])) +
    line(`M${left} ${foot - crest}q${num(w / 4)} -26 ${num(w / 2)} 0t${num(w / 2)} 0`, '#FFFFFF', 5, 0.9) +
    line(`M${left} ${foot - crest + 11}q${num(w / 4)} -26 ${num(w / 2)} 0t${num(w / 2)} 0`, '#FFB52E', 4, 0.95) +
    fill(rect(left, foot - 14, w, 15), lin(['#FFFFFF', deep('#FFFFFF', 0.5)])) +
    line(`M${left} ${foot - 15}h${w}`, metal, 1.6, 0.6)
  );
}

export const studioWall = (theme: Theme, width: number, height: number) =>
  plaster(theme, width, height, 92) +
  fill(
    rect(-width / 2 - 1, -height / 2, width + 2, 88),
    lin([
      ['#3E5A7E', 0.3],
      ['#3E5A7E', 0],
    ]),
  );

/** On the gallery's wall every coat of paint shows above the next. */
export const livingWall = (theme: Theme, width: number, height: number) =>
  plaster(theme, width, height, 84, [CORAL, MARIGOLD, GREEN]);

/** Pipes in which the colours come to the gallery. */
export function roof({ wall, linen }: Theme, width: number, height: number): string {
  const [left, top, w, foot] = [-width / 2 - 1, -height / 2, width + 2, height / 2];
  const pipe = (y: number, colour: string) =>
    line(`M${left} ${y + 5}h${w}`, '#3E5A7E', 12, 0.16) +
    line(`M${left} ${y}h${w}`, deep(colour, 1), 13) +
    line(`M${left} ${y - 0.6}h${w}`, colour, 10) +
    line(`M${left} ${y - 3}h${w}`, '#FFFFFF', 2.6, 0.6) +
    [-0.25, 0.25].map((k) => form(box(k * width - 8, y - 9, 16, 18, 4), linen, 3)).join('');
  return (
    fill(rect(left, top - 1, w, height + 2), lin([mix(wall, '#8FC9D0', 0.4), pale(wall, 0.5)])) +
    Array.from({ length: 4 }, (_, i) =>
      line(`M${num(-width / 2 + (i * width) / 4)} ${top}V${foot - 86}`, '#FFFFFF', 4, 0.45),
    ).join('') +
    pipe(foot - 66, SWATCHES[0]) +
    pipe(foot - 44, SWATCHES[1]) +
    pipe(foot - 22, SWATCHES[3])
  );
}

export function beam({ linen, cloth }: Theme, width: number, height: number): string {
  const [left, top, w, foot] = [-width / 2 - 1, -height / 2, width + 2, height / 2];
  const dots = Array.from({ length: 10 }, (_, i) => {
    const x = -width / 2 + ((i + 0.5) * width) / 10;
    return form(oval(x, foot - 13, 7.6), SWATCHES[i % 5], 2.6);
  }).join('');
  return (
    fill(rect(left, top, w, height), lin(['#FFFFFF', linen, deep(linen, 0.8)])) +
    fill(rect(left, top, w, 12), lin([pale(cloth, 0.2), cloth])) +
    line(`M${left} ${foot - 1}h${w}`, deep(linen, 1), 2, 0.6) +
    dots
  );
}

export const bracket = ({ linen, cloth }: Theme) =>
  form('M-17 -20H19Q19 18 -17 20Z', cloth, 5) + form(oval(-5, -7, 6.5), linen, 2.5);

/** A glass door in the shape of a capsule. */
export function frenchWindow({ linen, cloth, pop, metal }: Theme, width: number, height: number): string {
  const [x, y, w, h] = [-width / 2 + 18, -height + 16, width - 36, height - 20];
  const [outer, glass] = [
    box(x - 10, y - 10, w + 20, h + 14, [112, 112, 12, 12]),
    box(x + 2, y + 2, w - 4, h - 4, [102, 102, 4, 4]),
  ];
  const bars = `M0 ${y}v${h}M${x} ${num(y + h * 0.6)}h${w}`;
  const tints = [SWATCHES[0], SWATCHES[1], SWATCHES[3]]
    .map((colour, i) => fill(oval(x + w * 0.13 + i * 18, y + h * 0.8 - i * 9, 22), colour, 0.3))
    .join('');
  return (
    onWall(outer, 6, 8, 0.2) +
    form(outer, cloth, 7) +
    line(box(x - 4, y - 4, w + 8, h + 6, [106, 106, 8, 8]), linen, 3.4) +
    clip(
      glass,
      city(x, y, w, h) + tints + sheen(x, y, w, h) + doorMark + line(bars, deep(linen, 1), 9) + line(bars, linen, 6.4),
    ) +
    [-1, 1].map((side) => form(box(side * 15 - 4, -h * 0.46, 8, 44, 4), side < 0 ? pop : SWATCHES[0], 2.5)).join('') +
    line(glass, metal, 2)
  );
}

/** A porthole over a shelf of coloured drops. */
export function window({ linen, cloth, wood }: Theme, width: number, height: number): string {
  const r = width / 2 - 12;
  const y = -height + r + 6;
  const flask = (x: number, colour: string, k: number) =>
    at(
      x,
      -25,
      fill('M-4 -30V-18L-14 -4Q-15 0 -10 0H10Q15 0 14 -4L4 -18V-30Z', '#FFFFFF', 0.8) +
        fill('M-9 -11L-14 -4Q-15 0 -10 0H10Q15 0 14 -4L9 -11Z', colour) +
        line('M-4 -30V-18L-14 -4Q-15 0 -10 0H10Q15 0 14 -4L4 -18V-30M-7 -30H7', '#9FC6CC', 2) +
        fill(oval(-5, -6, 2), '#FFFFFF', 0.9),
      k,
    );
  return (
    onWall(oval(0, y, r + 9), 6, 9, 0.22) +
    form(oval(0, y, r + 9), cloth, 7) +
    line(oval(0, y, r + 2), linen, 3.4) +
    clip(
      oval(0, y, r - 1),
      city(-r, y - r, r * 2.4, r * 2.1, { billboard: false }) +
        sheen(-r, y - r, r * 2, r * 2) +
        line(`M0 ${y - r}v${r * 2}`, linen, 6),
    ) +
    [0, 45, 90, 135, 180, 225, 270, 315].map((turn) => at(0, y, knob(0, -r - 5, 2.8, linen), 1, turn)).join('') +
    flask(-52, SWATCHES[0], 1) +
    flask(-18, SWATCHES[1], 0.84) +
    flask(18, SWATCHES[2], 0.92) +
    flask(52, SWATCHES[4], 1) +
    form(box(-width / 2 + 4, -26, width - 8, 14, 7), wood, 4)
  );
}

/** Three round windows like drops, around their middle. */
export function upperWindow({ linen, cloth }: Theme): string {
  const bubble = (x: number, y: number, r: number, cloud: string) =>
    at(
      x,
      y,
      onWall(oval(0, 0, r + 9), 6, 9, 0.22) +
        form(oval(0, 0, r + 9), cloth, 6) +
        line(oval(0, 0, r + 2), linen, 3) +
        clip(
          oval(0, 0, r),
          fill(rect(-r, -r, r * 2, r * 2), lin(['#86D3F6', '#D3F1FB', '#F7FBF4'])) +
            cloud +
            sheen(-r, -r, r * 2, r * 2),
        ),
    );
  const cloud = fill('M-40 10a16 16 0 0 1 8 -26a26 26 0 0 1 46 -6a18 18 0 0 1 20 32Z', '#FFFFFF', 0.95);
  return (
    bubble(
      -66,
      4,
      68,
      glow(-20, -20, 46, '#FFF6C8', 1) + fill(oval(-20, -20, 16), '#FFF0A8') + at(24, 26, cloud, 0.7),
    ) +
    bubble(52, -30, 40, at(0, 10, cloud, 0.6)) +
    bubble(82, 50, 28, at(0, 6, cloud, 0.36))
  );
}

/** The hours as a painter sees them, around its middle. */
export function clock({ linen }: Theme): string {
  const wheel = [...SWATCHES, '#C77FC0'].flatMap((colour) => [colour, mix(colour, '#FFFFFF', 0.35)]);
  const sector = (colour: string, i: number) => {
    const place = (angle: number) => `${num(Math.sin(angle) * 52)} ${num(-Math.cos(angle) * 52)}`;
    return fill(`M0 0L${place((i * Math.PI) / 6)}A52 52 0 0 1 ${place(((i + 1) * Math.PI) / 6)}Z`, colour);
  };
  return (
    onWall(oval(0, 0, 58), 6, 9, 0.26) +
    form(oval(0, 0, 58), linen, 5) +
    wheel.map(sector).join('') +
    form(oval(0, 0, 30), linen, 5) +
    line('M0 0L-3 -19', '#3E5A7E', 6) +
    line('M0 4L-14 -26', '#3E5A7E', 4) +
    knob(0, 0, 5, SWATCHES[0])
  );
}

/** A drop of light that never falls, around its middle. */
export const lamp = ({ cloth, glow: lamp, linen }: Theme) => {
  const drop = curve(points('0,-52! 16,-22 38,6 30,38 0,50 -30,38 -38,6 -16,-22'));
  return (
    line('M0 -190V-46', cloth, 3.6) +
    glow(0, 10, 100, lamp, 0.75) +
    form(drop, '#FFF3C8', 8, fill(oval(-13, 6, 7, 13), '#FFFFFF', 0.9)) +
    form(curve(points('0,-54! 12,-30 15,-24 0,-19 -15,-24 -12,-30')), cloth, 3) +
    line(oval(0, 24, 40, 8), linen, 4)
  );
};
