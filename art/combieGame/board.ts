/** The merge board: its frame and cells, the marks on items, storage and effects. Drawn around 0,0. */
import {
  at,
  box,
  clip,
  fill,
  glint,
  glow,
  heart,
  inner,
  lin,
  line,
  oval,
  rad,
  shadow,
  star,
  TONES,
  type ToneName,
  WHITE,
  web,
} from '../kit';
import { glyph } from '../ui/glyphs';
import { lock } from '../ui/rewards';

/** A wooden tray with a stitched seam and a dark well in which the cells lie. */
export function frame(w: number, h: number): string {
  const [x, y] = [-w / 2, -h / 2];
  const well = box(x + 12, y + 12, w - 24, h - 31, 24);
  return (
    shadow(box(x + 4, y + 4, w - 8, h - 4, 34), 6, 5.5, 0.32) +
    fill(box(x, y, w, h, 34), '#C26B4F') +
    fill(box(x, y, w, h - 9, 34), lin(['#FFC79F', '#F3A077'])) +
    line(
      box(x + 3, y + 3, w - 6, h - 15, 31),
      lin([
        [WHITE, 0.95],
        [WHITE, 0.35, 0.3],
        [WHITE, 0.2],
      ]),
      3.5,
    ) +
    fill(well, '#DDA28A') +
    clip(well, inner(well, 0, 4, 4, '#9A4F44', 0.45))
  );
}

const TILE = box(-47, -47, 94, 94, 17);
/** A cell of 100, with the seam around it. */
export const cell = (top: string, foot: string, shade = '#D99C86') =>
  fill(TILE, lin([top, foot])) +
  clip(TILE, inner(TILE, 0, 2.5, 2.5, shade, 0.35)) +
  line(box(-46, -46, 92, 92, 16), WHITE, 2, 0.75);

/** The cobweb over an item, in two corners so that one still knows the thing. Its place is 10 below the item's middle. */
export const cobweb = () => at(0, -10, clip(TILE, web(-47, -47, 60, 0, 2.4) + web(47, 47, 44, 180, 2.4)));

/** The frame of the chosen cell. */
export const chosen = () => {
  const d = box(-48, -48, 96, 96, 19);
  return line(d, '#C8567A', 11.5, 0.35) + line(d, WHITE, 10) + line(d, TONES.coral.base, 5.5);
};

/** A small disc with a tick: an order, or a mission of the day, wants this item. */
export function tick(tone: ToneName): string {
  const t = TONES[tone];
  return (
    shadow(oval(0, 0, 15), 2, 1.5, 0.35) +
    fill(oval(0, 0, 16), WHITE) +
    fill(oval(0, 0, 13), lin([t.light, t.base, t.deep])) +
    at(0, 0, glyph.check(WHITE), 0.55)
  );
}
/** The mission's tick lies on a star-shaped seal, so that the two are told apart without their colours. */
export const missionTick = () => {
  const seal = star(0, 0, 18, 8, 0.82, 0.4);
  const t = TONES.gold;
  return (
    shadow(seal, 2, 1.5, 0.35) +
    line(seal, WHITE, 5) +
    fill(seal, lin([t.light, t.base, t.deep])) +
    at(0, 0, glyph.check('#8A4309'), 0.55)
  );
};

/** The clock of a producer: a disc, and the pie that the game fills. */
export const clockFace = () =>
  shadow(oval(0, 0, 17), 2, 2, 0.35) +
  fill(oval(0, 0, 18), WHITE) +
  fill(oval(0, 0, 14.5), lin(['#CDB7E6', '#E3D5F2']));
export const clockFill = () => fill(oval(0, 0, 14.5), lin([TONES.mint.light, TONES.mint.base]));

/** The bubble around a gift from a merge. */
export function bubble(): string {
  const d = oval(0, 0, 48);
  return (
    fill(
      d,
      rad(
        [
          [WHITE, 0],
          ['#E6D8FF', 0.18, 0.62],
          ['#9FDCFF', 0.7, 0.9],
          ['#D9A9F5', 0.9],
        ],
        0.5,
        0.5,
        0.5,
      ),
    ) +
    line(oval(0, 0, 46.5), WHITE, 2.4, 0.9) +
    line('M-36 -12Q-32 -30 -15 -37', WHITE, 6, 0.95) +
    fill(oval(-6, -39.5, 3), WHITE) +
    line('M20 35Q31 29 35 18', WHITE, 3.5, 0.7)
  );
}

/** The flash in which a new item appears. */
export const burst = () =>
  glow(0, 0, 78, '#FFE27A', 1) +
  Array.from({ length: 10 }, (_, i) =>
    at(0, 0, fill(i % 2 ? 'M-4 -44L0 -76L4 -44Z' : 'M-6 -44L0 -68L6 -44Z', i % 2 ? WHITE : '#FFD34D', 0.95), 1, i * 36),
  ).join('') +
  Array.from({ length: 5 }, (_, i) =>
    at(
      0,
      0,
      fill(i % 2 ? star(0, -58, 8) : heart(0, -58, 7), i % 2 ? TONES.gold.base : TONES.coral.light),
      1,
      i * 72 + 18,
    ),
  ).join('');

/** The ring of dust around an item that has landed. */
export const landing = () => {
  const puffs = Array.from({ length: 12 }, (_, i) => {
    const angle = (i * Math.PI) / 6;
    return oval(Math.cos(angle) * 44, 6 + Math.sin(angle) * 38, i % 2 ? 11 : 14);
  }).join('');
  return shadow(puffs, 2, 2, 0.25) + fill(puffs, WHITE) + line(oval(0, 6, 38, 32), WHITE, 8);
};

/** The storage under the board: a mint tray with lighter slots. */
export function storageTray(w: number, h: number): string {
  const [x, y] = [-w / 2, -h / 2];
  const t = TONES.mint;
  const d = box(x, y, w, h - 6, 26);
  return (
    shadow(box(x + 3, y + 2, w - 6, h - 2, 26), 5, 5, 0.25) +
    fill(box(x, y, w, h, 26), t.ink) +
    fill(d, lin([t.deep, t.base])) +
    clip(d, inner(d, 0, 4, 4, t.ink, 0.5)) +
    line(box(x + 2, y + 2, w - 4, h - 10, 24), '#BDF5EA', 3.5)
  );
}
export const storageSlot = () =>
  fill(box(-40, -38, 80, 76, 17), WHITE, 0.24) + line(box(-39, -37, 78, 74, 16), WHITE, 2, 0.35);

/** The ground under a thing that an order asks for. */
export function wanted(tone: ToneName): string {
  const t = TONES[tone];
  const d = box(-38, -38, 76, 76, 18);
  return (
    fill(d, rad([WHITE, t.hi, t.light], 0.4, 0.3, 0.95)) +
    clip(d, inner(d, -1, -3, 2.4, t.deep, 0.5)) +
    line(box(-36.5, -36.5, 73, 73, 17), WHITE, 2.5, 0.9)
  );
}
/** The order that comes next. */
export const orderToCome = () => at(0, 4, lock(), 0.8) + glint(-10, 8, 0.3);
