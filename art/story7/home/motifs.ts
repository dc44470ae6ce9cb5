/** What the apothecary (style 2) and the fairy tale (style 3) repeat in every piece. */
import { body, slab, stud } from '../../items/parts';
import { at, box, clip, deep, fill, heart, line, mix, oval, ramp, stripes, text } from '../../kit';
import { petals } from '../../room/flowers';
import { turned } from '../../room/pottedPlants';
import { HOME_THEMES } from './themes';

export const CHINA = {
  honey: HOME_THEMES[2].wood,
  light: HOME_THEMES[2].wood2,
  blue: HOME_THEMES[2].pop,
  brass: HOME_THEMES[2].metal,
  white: '#FFFDF8',
};
export const TALE = {
  oak: HOME_THEMES[3].wood,
  ash: HOME_THEMES[3].wood2,
  berry: HOME_THEMES[3].pop,
  moss: HOME_THEMES[3].pop2,
  cream: '#FFF3E2',
  apricot: '#F2A03C',
};
export const MOSSES = [TALE.moss, '#A9CF72', '#6FA645'];

/** A plum blossom as it is painted on porcelain. */
export const painted = (x: number, y: number, r: number, colour = CHINA.blue) =>
  at(
    x,
    y,
    petals({ count: 5, reach: r, wide: 0.95 }, mix(colour, '#FFFFFF', 0.25), colour) +
      fill(oval(0, 0, r * 0.18), CHINA.white),
  );

type Profile = Parameters<typeof turned>[2];
/** Porcelain of any outline: white with a painted belly, or blue with white blossoms. */
export function china(w: number, h: number, profile: Profile, look: 'white' | 'blue' | 'waves' = 'white') {
  const blue = look === 'blue';
  const ring = (y: number, high: number) => fill(box(-w, -h * y, w * 2, h * high, 0), blue ? CHINA.white : CHINA.blue);
  const r = Math.min(w * 0.24, h * 0.24);
  const waves = Array.from({ length: 21 }, (_, i) => {
    const [x, y] = [
      ((i % 7) - 3) * w * 0.17 + (i > 6 && i < 14 ? w * 0.085 : 0),
      -h * (0.2 + Math.floor(i / 7) * 0.16),
    ];
    return line(
      `M${x - w * 0.085} ${y}a${w * 0.085} ${w * 0.085} 0 0 1 ${w * 0.17} 0M${x - w * 0.04} ${y}a${w * 0.04} ${w * 0.04} 0 0 1 ${w * 0.08} 0`,
      CHINA.blue,
      1.5,
    );
  }).join('');
  const belly =
    look === 'waves'
      ? waves
      : painted(0, -h * 0.45, r, blue ? '#FFFFFF' : CHINA.blue) +
        painted(-w * 0.36, -h * 0.3, r * 0.6, blue ? '#FFFFFF' : CHINA.blue) +
        painted(w * 0.36, -h * 0.56, r * 0.6, blue ? '#FFFFFF' : CHINA.blue);
  return turned(w, h, profile, blue ? CHINA.blue : CHINA.white, belly + ring(0.97, 0.06) + ring(0.09, 0.05));
}

/** Red cloth with white squares, inside any outline. */
export const gingham = (d: string, colour = TALE.berry, size = 5) =>
  stripes(d, colour, size, 0, 0.42) + stripes(d, colour, size, 90, 0.42);

/** Bark on a piece of wood that is `w` wide. */
export const bark = (w: number, h: number, colour = TALE.oak) =>
  Array.from({ length: Math.max(3, Math.round(w / 14)) }, (_, i, all = Math.max(3, Math.round(w / 14))) => {
    const x = -w / 2 + ((i + 0.5) * w) / all;
    return line(`M${x} ${-h + 3}Q${x + (i % 2 ? 4 : -4)} ${-h / 2} ${x} -3`, deep(colour, 0.9), 2, 0.5);
  }).join('');

/** The sawn end of a log. */
export const rings = (x: number, y: number, r: number, ry = r) =>
  body(oval(x, y, r, ry), TALE.ash) +
  line(oval(x, y, r * 0.66, ry * 0.66) + oval(x, y, r * 0.32, ry * 0.32), deep(TALE.ash, 0.9), 1.6, 0.7);

/** A toadstool's dots over a thing that stands on 0,0. */
export const dotted = (w: number, h: number, r = 3, colour = '#FFF6EA') =>
  [
    [-0.34, -0.74],
    [0, -0.6],
    [0.34, -0.76],
    [-0.22, -0.36],
    [0.22, -0.34],
    [0, -0.12],
    [-0.4, -0.1],
    [0.4, -0.1],
  ]
    .map(([x, y]) => fill(oval(w * x, h * y, r), colour, 0.95))
    .join('');

/** A strawberry that hangs from x, y. */
export const strawberry = (x: number, y: number, r: number) =>
  at(
    x,
    y,
    body(
      `M0 ${r * 2.1}C${-r * 0.9} ${r * 1.6} ${-r * 1.3} ${r * 0.2} 0 ${r * 0.15}C${r * 1.3} ${r * 0.2} ${r * 0.9} ${r * 1.6} 0 ${r * 2.1}Z`,
      '#EE4560',
    ) +
      [
        [-0.4, 0.7],
        [0.35, 0.65],
        [0, 1.15],
        [-0.25, 1.5],
        [0.3, 1.4],
      ]
        .map(([dx, dy]) => fill(oval(dx * r, dy * r, r * 0.09, r * 0.15), '#FFE59A'))
        .join('') +
      fill(
        `M0 ${-r * 0.1}L${r * 0.85} ${r * 0.45}L${r * 0.28} ${r * 0.38}L0 ${r * 0.72}L${-r * 0.28} ${r * 0.38}L${-r * 0.85} ${r * 0.45}Z`,
        '#6FA645',
      ),
  );

/** A preserving jar with what is in it; the mouth is at -h. */
export const glassJar = (w: number, h: number, inside = '') => {
  const d = box(-w / 2, -h, w, h, Math.min(9, w * 0.2));
  return (
    fill(d, '#EAF8F8', 0.75) +
    clip(d, inside) +
    line(d, '#A9CDD2', 2.2, 0.85) +
    line(`M${-w * 0.34} ${-h * 0.82}V${-h * 0.3}`, '#FFFFFF', Math.max(2, w * 0.07), 0.85)
  );
};

/** The card that is in every bouquet of hers, for once with her own name. */
export const nameCard = (x: number, y: number, turn: number, ink: string) =>
  at(
    x,
    y,
    slab(0, 14, 31, 28, '#FFFDF8', 3) +
      text(0, -7, '致', { size: 9.5, colour: '#8A5A4A' }) +
      text(0, 4, '南枝', { size: 11, colour: ink, weight: 900 }),
    1,
    turn,
  );

export const tassel = (x: number, y: number, long: number, colour = CHINA.blue) =>
  stud(x, y, 2.6, CHINA.brass) +
  fill(`M${x - 1.6} ${y + 2}h3.2l1.6 ${long}h-6.4Z`, colour) +
  line(`M${x} ${y + 5}v${long - 4}`, ramp(colour).light, 0.9, 0.8);

export const loveDot = (x: number, y: number, r: number, colour = TALE.berry) =>
  fill(heart(x, y, r), colour) + fill(oval(x - r * 0.4, y - r * 0.4, r * 0.2, r * 0.14), '#FFFFFF', 0.8);
