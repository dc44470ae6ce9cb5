/** The board, the tray of new blocks and the tool bar. Drawn around 0,0. */
import { at, box, clip, fill, glow, heart, inner, lin, line, oval, pair, rad, shadow, TONES, WHITE } from '../kit';

const PITCH = 77;
const HALF = 345;

/** Nine boxes of nine cells; every second box is a little darker, so that a box is seen at once. */
export function board(): string {
  const rim = box(-HALF - 19, -HALF - 19, HALF * 2 + 38, HALF * 2 + 45, 38);
  const face = box(-HALF - 19, -HALF - 19, HALF * 2 + 38, HALF * 2 + 35, 38);
  const field = box(-HALF - 6, -HALF - 6, HALF * 2 + 12, HALF * 2 + 12, 24);
  const cells = Array.from({ length: 81 }, (_, i) => {
    const [x, y] = [i % 9, Math.floor(i / 9)];
    const dark = (Math.floor(x / 3) + Math.floor(y / 3)) % 2 === 0;
    const d = box(-HALF + x * PITCH, -HALF + y * PITCH, 74, 74, 15);
    return (
      fill(d, dark ? '#FFE4D8' : '#FFF5EA') +
      clip(d, inner(d, 0, 3, 2, dark ? '#D98F92' : '#DDA79C', 0.42)) +
      line(box(-HALF + x * PITCH + 1, -HALF + y * PITCH + 1, 72, 72, 14), WHITE, 1.6, 0.7)
    );
  }).join('');
  return (
    shadow(rim, 7, 7, 0.35) +
    fill(rim, '#B2557F') +
    fill(face, lin(['#FFB9CB', '#F48FAE'])) +
    line(box(-HALF - 16, -HALF - 16, HALF * 2 + 32, HALF * 2 + 29, 35), lin([WHITE, ['#FFDDE6', 0.5]]), 4) +
    fill(field, '#D98AA5') +
    clip(field, inner(field, 0, 4, 4, '#8C3E6B', 0.5)) +
    cells
  );
}

/** Lies under the cells where a dragged block would land; white, so that it takes the colour of the block. */
export const landing = () => {
  const d = box(-37, -37, 74, 74, 15);
  return fill(d, WHITE, 0.62) + line(box(-34, -34, 68, 68, 13), WHITE, 6);
};

/** The light of a full line. */
export const lineLight = () =>
  [48, 45, 42, 39, 36]
    .map((r, i) => fill(box(-r, -r, 2 * r, 2 * r, r * 0.6), WHITE, [0.14, 0.2, 0.3, 0.5, 0.8][i]))
    .join('');

/** The shelf for the three new blocks: a padded drawer with three places. */
export function tray(w: number, h: number): string {
  const t = TONES.lavender;
  const [x, y] = [-w / 2, -h / 2];
  const inside = box(x + 12, y + 11, w - 24, h - 30, 26);
  return (
    shadow(box(x + 4, y + 4, w - 8, h - 4, 36), 6, 6, 0.32) +
    fill(box(x, y, w, h, 36), t.ink) +
    fill(box(x, y, w, h - 8, 36), lin([t.light, t.base])) +
    line(box(x + 3, y + 3, w - 6, h - 14, 33), lin([WHITE, [t.hi, 0.3]]), 4) +
    fill(inside, lin(['#F6EEFF', '#E7D8FB'])) +
    clip(inside, inner(inside, 0, 5, 4, t.deep, 0.55)) +
    pair((s) => line(`M${s * 110} ${y + 32}V${-y - 40}`, t.base, 4, 0.5, 'stroke-dasharray="2 11"'))
  );
}

/** The ground of a tool's button. */
export const toolDisc = () => {
  const d = box(-58, -58, 116, 112, 34);
  return (
    shadow(d, 6, 5, 0.32) +
    at(0, 6, fill(d, TONES.gold.deep)) +
    fill(d, lin([WHITE, '#FFF0D2'])) +
    fill(box(-49, -49, 98, 94, 26), rad(['#FFF6D8', '#FFE4A6'], 0.4, 0.3, 0.8)) +
    line(box(-56, -56, 112, 108, 32), WHITE, 4)
  );
};

/** A dressing room with a curtain behind the board: calm in the middle, where the board lies. */
export function backdrop(): string {
  const stripes = Array.from({ length: 13 }, (_, i) => `M${-390 + i * 64} -900h32V900h-32Z`).join('');
  const drape = (s: number) =>
    `<g transform="scale(${s} 1)">${
      fill('M250 -900H390V620Q330 640 332 560Q350 100 300 -300Q270 -620 250 -900Z', lin(['#FF8FB0', '#E86A97'])) +
      line('M290 -900Q300 -500 344 -60Q360 220 350 600M340 -900Q352 -400 372 600', '#C94C80', 7, 0.4)
    }</g>`;
  return (
    fill('M-380 -900H380V900H-380Z', lin(['#D6C0FA', '#EBD9FF', '#FFDCE8'])) +
    fill(stripes, WHITE, 0.16) +
    glow(0, -560, 400, '#FFF6D8', 0.9, 260) +
    pair(drape) +
    fill('M-380 640H380V900H-380Z', lin(['#F3B48E', '#DB8F74'])) +
    fill('M-380 634H380V650H-380Z', '#FFE0C4') +
    line('M-380 720H380M-380 800H380M-120 650L-170 900M120 650L170 900', '#B8694F', 3, 0.35) +
    [-300, -150, 0, 150, 300].map((x, i) => fill(heart(x, -852 + (i % 2) * 18, 12), WHITE, 0.4)).join('') +
    fill(oval(0, 0, 0.1), WHITE)
  );
}
