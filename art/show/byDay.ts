/** The sets of the shows by day. */
import {
  at,
  box,
  chip,
  clip,
  curve,
  fill,
  glow,
  lin,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  ramp,
  random,
  rect,
  soft,
  star,
  stripes,
  text,
  WHITE,
} from '../kit';
import { flower, SPECIES, type SpeciesName } from '../room/flowers';
import { form } from '../room/form';
import { bush } from '../room/gardenPlants';
import { all, boards, HORIZON, haze, lit, world } from './ground';

const many = (count: number, draw: (i: number) => string) => Array.from({ length: count }, (_, i) => draw(i)).join('');

// ---- the illustrator's sketchbook ----

/** A patch of paint with the brush's own edges. */
const painted = () => {
  const next = random(23);
  const side = (from: number, to: number, x: number, way: number): Point[] =>
    Array.from({ length: 15 }, (_, i) => [x + way * (next() * 34), from + ((to - from) * i) / 14]);
  return curve([...side(-560, 800, 322, 1), ...side(800, -560, -322, -1)]);
};

export function sketchbook(): string {
  const paper = '#FFFBEF';
  const patch = painted();
  const strokes = many(9, (i) => {
    const y = -500 + i * 150;
    const side = i % 2 ? 1 : -1;
    return fill(
      `M${side * 300} ${y}q${side * 40} -12 ${side * 74} -4q${side * -18} 8 ${side * -6} 16q${side * -30} 2 ${side * -68} 14Z`,
      ['#7FD9C4', '#FF9DB4', '#FFD46A', '#8FD3F4'][i % 4],
      0.9,
    );
  });
  return (
    all(lin(['#E8B98A', '#F3CFA2'])) +
    soft(rect(-440, -660, 890, 1700), '#7A4A3A', 0.4, 16) +
    fill(box(-446, -676, 892, 1700, 18), paper) +
    many(22, (i) => line(`M-440 ${-560 + i * 66}H440`, '#BFE3EA', 2, 0.5)) +
    clip(patch, world(1, 1.2) + haze('#E9FFF6', 0.45, -60)) +
    line(patch, WHITE, 10, 0.5) +
    strokes +
    // The spiral holds the page.
    many(17, (i) => {
      const x = -424 + i * 53;
      return (
        fill(oval(x, -618, 9), '#C99C78') +
        line(
          `M${x} -618C${x - 22} -650 ${x - 18} -704 ${x + 2} -704C${x + 18} -704 ${x + 16} -670 ${x + 10} -650`,
          '#F7F3FF',
          9,
        ) +
        line(
          `M${x} -618C${x - 22} -650 ${x - 18} -704 ${x + 2} -704C${x + 18} -704 ${x + 16} -670 ${x + 10} -650`,
          '#9B8FB5',
          3,
        )
      );
    }) +
    lit('#FFFBE0')
  );
}

/** A coloured pencil as tall as a column; its tip is at the top. */
export function pencil(colour: string): string {
  const tone = ramp(colour);
  return (
    soft('M-22 -300H40V760H-22Z', '#2F5F58', 0.3, 9) +
    fill('M-34 -250L0 -372L34 -250Z', lin(['#FFE9C8', '#F6CE9C', '#DDA06C'], [0, 0, 1, 0])) +
    fill('M-11 -332L0 -372L11 -332Q0 -324 -11 -332Z', tone.base) +
    fill('M-34 -250q11 -18 22 0q12 -18 24 0q11 -18 22 0V760H-34Z', tone.base) +
    fill('M-34 -246q11 -18 22 0V760H-34Z', tone.light) +
    fill('M12 -246q11 -18 22 0V760H12Z', tone.dark) +
    line('M-24 -220V760', WHITE, 4, 0.55) +
    fill(rect(-34, -120, 68, 12) + rect(-34, -98, 68, 5), '#FFE9A8')
  );
}

/** Painted with a full brush, in one go. */
export const paintedSun = () =>
  many(12, (i) =>
    at(0, 0, fill('M-9 -92Q-14 -122 2 -146Q14 -120 9 -92Z', i % 2 ? '#FFC53D' : '#FF9F4A'), 1, i * 30 + (i % 3) * 3),
  ) +
  fill(oval(0, 0, 80), '#FFCB3F') +
  line('M-4 4c-14 -10 6 -30 24 -14c22 22 -10 52 -40 34c-38 -26 -12 -78 34 -70c46 8 58 64 26 92', '#FFE588', 12, 0.9) +
  line('M-60 -34A70 70 0 0 1 -18 -68', WHITE, 9, 0.7);

export const paintedRainbow = () =>
  ['#FF7F9E', '#FFB04A', '#FFE06A', '#6FD6A8', '#6CC3F2', '#A98BE8']
    .map((colour, i) =>
      line(`M${-190 + i * 20} 90A${190 - i * 20} ${170 - i * 18} 0 0 1 ${190 - i * 20} 60`, colour, 21, 0.85),
    )
    .join('') + many(8, (i) => line(`M${-170 + i * 44} ${-10 - ((i * 31) % 90)}l26 -9`, WHITE, 4, 0.45));

/** Folded from the page's corner. */
export const crane = (colour: string) =>
  fill('M-6 2L-62 -42L12 -14Z', mix(colour, '#5B3A5E', 0.2)) +
  fill('M-4 6L30 -62L24 6Z', mix(colour, WHITE, 0.5)) +
  fill('M-70 12L-14 -16L32 4L8 28Z', colour) +
  fill('M18 8L58 -28L74 -18L62 -18L28 28Z', mix(colour, WHITE, 0.3)) +
  line('M-14 -16L8 28', mix(colour, '#5B3A5E', 0.3), 2, 0.5);

export const paintDrop = () =>
  fill('M0 -26C9 -10 17 -2 17 9A17 17 0 0 1 -17 9C-17 -2 -9 -10 0 -26Z', WHITE) + fill(oval(-6, 9, 4, 6), '#DDD6E6');

// ---- the editor's cover ----

/** The front page of the issue that everybody will want. Her head stands before its name. */
export function cover(): string {
  const ink = '#C3245A';
  return (
    all(lin(['#FFFFFF', '#EAF4FA'])) +
    soft(rect(-406, -900, 820, 1800), '#5A7C9C', 0.35, 12) +
    fill(rect(-400, -900, 800, 1800), lin(['#FF6F98', '#FF9DB4', '#FFD0CE'])) +
    clip(
      rect(-400, -900, 800, 1800),
      `<g opacity=".3">${world(2, 3)}</g>` +
        many(13, (i) => at(0, -60, fill('M-26 0L-90 -1300H90L26 0Z', WHITE, 0.13), 1, i * 28)) +
        fill(`M-400 ${HORIZON + 60}Q0 ${HORIZON - 20} 400 ${HORIZON + 60}V900H-400Z`, '#FFF1EA', 0.75),
    ) +
    haze('#FFF3F0', 0.8) +
    line('M-400 -900V900M400 -900V900', WHITE, 8) +
    text(-222, -452, '焕', { size: 262, weight: 900, colour: WHITE }) +
    text(222, -452, '新', { size: 262, weight: 900, colour: WHITE }) +
    text(-342, -620, '封面人物特辑', { size: 30, weight: 900, colour: ink, anchor: 'start' }) +
    text(342, -620, 'No.2', { size: 34, weight: 900, colour: ink, anchor: 'end' }) +
    lit(WHITE)
  );
}

/** What the issue promises. */
export const coverLines = () =>
  text(-86, -104, '她', { size: 92, weight: 900, colour: '#C3245A', anchor: 'start' }) +
  text(-86, -18, '来了', { size: 60, weight: 900, colour: WHITE, anchor: 'start', outline: '#C3245A' }) +
  line('M-84 34H46', '#C3245A', 5) +
  text(-86, 64, '衣柜认输', { size: 33, weight: 900, colour: '#8E1F4A', anchor: 'start' }) +
  text(-86, 106, '主编点头', { size: 33, weight: 900, colour: '#8E1F4A', anchor: 'start' });

export const coverSticker = () =>
  soft(star(6, 8, 92, 16, 0.86, 0.2), '#8E1F4A', 0.35, 6) +
  fill(star(0, 0, 94, 16, 0.86, 0.2), lin(['#FFE889', '#FFC02F'])) +
  text(0, -18, '独家', { size: 52, weight: 900, colour: '#C3245A' }) +
  text(0, 34, '大片', { size: 40, weight: 900, colour: '#C3245A' });

export const barcode = () => {
  const next = random(41);
  let x = -70;
  let bars = '';
  while (x < 66) {
    const wide = 2 + Math.floor(next() * 3) * 2.4;
    bars += rect(num(x), -44, num(wide), 70);
    x += wide + 3 + next() * 4;
  }
  return (
    soft(rect(-82, -54, 172, 118), '#8E1F4A', 0.3, 6) +
    fill(rect(-86, -58, 172, 118), WHITE) +
    fill(bars, '#3A2B4E') +
    text(0, 40, '8 888888 1', { size: 22, colour: '#3A2B4E' })
  );
};

/** A flashlight that has just gone off. */
export const flash = () =>
  glow(0, 0, 190, WHITE, 1) +
  fill(star(0, 0, 150, 4, 0.12, 0.05), WHITE) +
  at(0, 0, fill(star(0, 0, 92, 4, 0.14, 0.05), WHITE, 0.9), 1, 45) +
  fill(oval(0, 0, 26), WHITE);

/** Torn from last month's issue. */
export const scrap = (seed: number) => {
  const next = random(seed * 91);
  const d = `M${-34 + next() * 8} -22L${20 + next() * 14} ${-28 + next() * 8}L${34 - next() * 8} ${16 + next() * 8}L-8 26L${-30 - next() * 8} 18Z`;
  return (
    chip(d, '#FFFBF2', 1.4) +
    clip(
      d,
      fill(rect(-40, -30, seed === 2 ? 80 : 30, 22), seed === 3 ? '#FF7F9E' : '#4A3A5E', 0.85) +
        many(6, (i) => line(`M${-26 + (i % 2) * 6} ${-4 + i * 6}H30`, '#8A7C94', 2.4, 0.8)),
    )
  );
};

// ---- the voice actress's theatre ----

export function theatre(): string {
  const valance =
    'M-500 -900H500V-598q-50 54 -100 0q-50 54 -100 0q-50 54 -100 0q-50 54 -100 0q-50 54 -100 0q-50 54 -100 0q-50 54 -100 0q-50 54 -100 0q-50 54 -100 0q-50 54 -100 0Z';
  const post = (side: number) =>
    at(
      side * 428,
      0,
      soft('M-44 -900H64V900H-44Z', '#8A4A3A', 0.35, 12) +
        fill('M-54 -900H54V900H-54Z', lin(['#FFF7E2', '#FFE2AE', '#E2A06A'], [0, 0, 1, 0])) +
        clip('M-54 -900H54V900H-54Z', stripes('M-54 -900H54V900H-54Z', '#F07A6A', 42, 35, 0.85)),
    );
  return (
    world(3, 1.6) +
    haze('#FFF3CC', 0.7, -80) +
    boards('#E8AE74', '#BC7A50', 486) +
    pair(post) +
    soft(valance, '#7A3A5E', 0.45, 14) +
    form(valance, '#2FA3B8', 12, stripes(valance, '#F6FBF2', 50, 0, 0.9)) +
    line('M-500 -634H500', '#FFD35E', 10) +
    lit('#FFF6CC')
  );
}

/** A wave of painted cardboard, cut out by hand. White: each row has its own water. */
export function cardWave(): string {
  let crest = 'M-640 0';
  for (let i = 0; i < 8; i++) crest += 'c40 -4 60 -74 104 -76c34 0 40 34 14 40c22 22 42 34 42 36';
  const d = `${crest}V122H-640Z`;
  return (
    soft(d, '#1F4F78', 0.4, 9) +
    fill(d, lin([WHITE, '#E4F2F6', '#B9D8E2'])) +
    clip(
      d,
      line(crest, WHITE, 24) +
        many(16, (i) => line(`M${-630 + i * 82} ${58 + (i % 2) * 34}q20 -20 40 0q20 20 40 0`, WHITE, 7, 0.75)),
    )
  );
}

export const sail = () =>
  line('M0 130V-190', '#8A5A4A', 10) +
  form('M-8 -184L-8 60H-112Z', '#FFFDF2', 8) +
  form('M12 -150L104 60H12Z', '#FF8E7C', 8, stripes('M12 -150L104 60H12Z', '#FFF3E4', 18, 90, 0.8)) +
  form('M-120 78H124L86 142H-86Z', '#C2704F', 9) +
  line('M-108 96H112', '#FFE2B0', 5) +
  chip('M0 -190L46 -172L0 -154Z', '#FFC53D');

/** A footlight. */
export const shell = () => {
  const d =
    'M0 34C-52 30 -62 -10 -48 -26C-40 -48 -20 -46 -16 -50C-6 -60 6 -60 16 -50C20 -46 40 -48 48 -26C62 -10 52 30 0 34Z';
  return (
    glow(0, -34, 84, '#FFF3B0', 0.95) +
    form(d, '#FFB9A8', 6) +
    clip(
      d,
      many(7, (i) => line(`M0 36L${(i - 3) * 20} -60`, '#E8806E', 3, 0.6)),
    ) +
    fill(oval(0, 30, 14, 8), '#FFE2D2')
  );
};

// ---- the florist's arch ----

export function garden(): string {
  return (
    world(7, 2.4) +
    haze('#F2FCFF', 0.8, -40) +
    fill(
      `M-500 ${HORIZON + 30}Q0 ${HORIZON - 14} 500 ${HORIZON + 30}V900H-500Z`,
      lin(['#CFEBD4', '#A9D8C4', '#8CC4BE']),
    ) +
    many(46, (i) => {
      const y = HORIZON + 30 + (i % 9) * 52;
      return fill(
        oval(((i * 173) % 1000) - 500, y, 22 + (i % 9) * 5, 6 + (i % 9) * 1.6),
        i % 2 ? WHITE : '#7FBFB2',
        0.28,
      );
    }) +
    // The bare arch, before it blooms.
    line('M-334 620V150A334 700 0 0 1 334 150V620', '#5A8A5E', 17) +
    line('M-334 620V150A334 700 0 0 1 334 150V620', '#9ED08A', 6) +
    pair((s) => at(s * 334, 640, bush(230, 150, '#5DB765', { seed: 3 + s, leaf: 22 }))) +
    lit(WHITE)
  );
}

const NAMES = Object.keys(SPECIES) as SpeciesName[];
/** Round bunches of what is in season: each has ten kinds of its own. */
export function bouquet(number: number): string {
  const next = random(number * 37);
  const green = bush(190, 100, ['#4FAE62', '#5FBB72'][number % 2], { seed: number, leaf: 20 });
  const heads = many(15, (i) => {
    const [turn, far] = [i * 2.4, Math.sqrt((14.5 - i) / 15) * 78];
    const kinds = NAMES.filter((name) => !('stands' in SPECIES[name]));
    const name = kinds[(i * 3 + number * 5) % kinds.length];
    const { colours } = SPECIES[name];
    return flower(
      name,
      Math.cos(turn) * far,
      Math.sin(turn) * far,
      25 + next() * 11,
      colours[i % colours.length],
      next() * 60,
    );
  });
  return soft(oval(4, 14, 92, 84), '#3F6A5E', 0.35, 10) + at(0, 62, green) + at(0, -62, green, 1, 180) + heads;
}
