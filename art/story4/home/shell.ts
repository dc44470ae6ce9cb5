/** The attic itself: white oak under painted clouds, the roof, and rolled-up clouds that lead up to the gallery. */
import {
  at,
  blur,
  box,
  chip,
  clip,
  curve,
  deep,
  fill,
  glow,
  lin,
  linAt,
  line,
  mix,
  num,
  onWall,
  oval,
  type Point,
  pair,
  pale,
  poly,
  random,
  rect,
  soft,
  star,
  type Theme,
} from '../../kit';
import { cloud, PUFF, rod } from '../../kit/plush';
import { form } from '../../room/form';
import { EXTENT, ROOF } from '../roomLayout';
import { RAILS, RISE } from './motifs';
import { evening } from './view';

/** What the evening makes of white. */
const DUSK = '#7F88DE';

/** Boards of white oak; a tile joins its neighbours at the sides and ends above and below with whole boards. */
export function floor({ floor }: Theme, width: number, height: number, worn = false): string {
  const [rows, next] = [5, random(17)];
  const tones = worn
    ? ['#BD9F86', '#957665', '#AE8F78', '#9C7D6C', '#A68872']
    : ['#FFF0D6', '#EBC595', '#FBE2BC', '#F1D0A2', '#F7DBB2'];
  let markup = fill(rect(-width / 2 - 2, -height / 2 - 1, width + 4, height + 2), deep(floor, 0.75));
  for (let i = 0; i < rows; i++) {
    const [y, h] = [(i / rows - 0.5) * height, height / rows];
    const split = width * [0.3, 0.72, 0.12, 0.55, 0.9][i];
    const boards: [number, number][] = [
      [split, width * 0.58],
      [split + width * 0.58, width * 0.42],
    ];
    boards.forEach(([left, w], k) => {
      const colour = mix(floor, tones[(i * 2 + k * 3) % 5], 0.6);
      const grains = [0.28, 0.66].map((share) => [share, next() * 0.4, 0.25 + next() * 0.3]);
      for (const shift of [0, -width]) {
        const x = left + shift - width / 2;
        markup +=
          fill(box(x + 1, y + 0.8, w - 2, h - 1.6, 3), lin([pale(colour, 0.25), colour])) +
          line(`M${num(x + 5)} ${num(y + 2.4)}h${num(w - 10)}`, '#FFFFFF', 1.8, worn ? 0.25 : 0.55) +
          grains
            .map(([down, from, long]) =>
              line(
                `M${num(x + w * from + 8)} ${num(y + h * down)}q${num(w * long * 0.5)} ${k ? 5 : -5} ${num(w * long)} 0`,
                deep(colour, 0.8),
                1.7,
                0.3,
              ),
            )
            .join('');
      }
    });
  }
  return markup;
}

/** One panel of the gable wall: painted clouds over a low panelling. */
export function gable({ wall, trim }: Theme, width: number, height: number): string {
  const [left, top, foot] = [-width / 2 - 1, -height / 2, height / 2];
  const drift = (x: number, y: number, w: number, opacity: number) =>
    fill(cloud(x, y, w, w * 0.42), '#FFFFFF', opacity);
  const sky = [0, 1, 2, 3].map((i) => {
    const y = foot - 110 - i * 142;
    return (
      drift(-width * 0.26, y, 64, 0.5) +
      drift(width * 0.25, y - 70, 46, 0.4) +
      fill(star(width * 0.02, y - 54, 6, 5), '#FFE9A8', 0.9) +
      fill(oval(-width * 0.4, y - 70, 3), '#FFFFFF', 0.8) +
      fill(oval(width * 0.4, y + 6, 3), '#FFFFFF', 0.8)
    );
  });
  return (
    fill(
      rect(left, top, width + 2, height),
      lin([mix(wall, '#5B69D6', 0.86), mix(wall, '#5F70DC', 0.5), mix(wall, '#7F97EA', 0.12)]),
    ) +
    sky.join('') +
    fill(rect(left, foot - 26, width + 2, 26), lin([pale(trim, 0.8), trim, deep(trim, 0.5)])) +
    line(`M${left} ${foot - 25}h${width + 2}`, '#FFFFFF', 2.5)
  );
}

/** The gallery's front: slim boards under an oak beam that throws warm light down. */
export function front({ wall2, wood, glow: lamp }: Theme, width: number, height: number): string {
  const [left, top, foot] = [-width / 2 - 1, -height / 2, height / 2];
  const boards = Array.from({ length: 7 }, (_, i) => {
    const x = num(-width / 2 + (i * width) / 7);
    return (
      line(`M${x} ${top}V${foot}`, mix(wall2, DUSK, 0.6), 2.6, 0.6) +
      line(`M${x + 3} ${top}V${foot}`, '#FFFFFF', 2, 0.9)
    );
  });
  return (
    fill(rect(left, top, width + 2, height), lin([pale(wall2, 0.4), wall2, mix(wall2, DUSK, 0.22)])) +
    boards.join('') +
    fill(
      rect(left, top + 30, width + 2, 84),
      lin([
        [lamp, 0.95],
        [lamp, 0.3],
        [lamp, 0],
      ]),
    ) +
    fill(rect(left, foot - 22, width + 2, 22), lin(['#FFFFFF', wall2, deep(wall2, 0.6)])) +
    fill(rect(left, top, width + 2, 32), lin([pale(wood, 0.6), wood, deep(wood, 0.55)])) +
    line(`M${left} ${top + 2}h${width + 2}`, '#FFFFFF', 3, 0.75) +
    line(`M${left} ${top + 20}q${width / 4} -5 ${width / 2} 0t${width / 2 + 2} 0`, deep(wood, 0.8), 2, 0.3)
  );
}

/** The beam on top of the gallery's front, the lamplight under it and the skirting: the same for all. */
export const underBeam = ({ wood, trim, glow: lamp }: Theme, width: number, height: number) => {
  const [left, top, foot] = [-width / 2 - 1, -height / 2, height / 2];
  return (
    fill(
      rect(left, top + 30, width + 2, 76),
      lin([
        [lamp, 0.85],
        [lamp, 0.25],
        [lamp, 0],
      ]),
    ) +
    fill(rect(left, foot - 22, width + 2, 22), lin(['#FFFFFF', trim, deep(trim, 0.6)])) +
    fill(rect(left, top, width + 2, 32), lin([pale(wood, 0.6), wood, deep(wood, 0.55)])) +
    line(`M${left} ${top + 2}h${width + 2}`, '#FFFFFF', 3, 0.75)
  );
};

/** What hangs from the chain under the roof: a bulb, a baker's lamp, a star. Each around its middle. */
export const LAMPS = [
  () => chip(oval(0, 0, 9, 11), '#FFE08A', 1) + fill(oval(-2, -3, 4, 5), '#FFFFFF', 0.95),
  () =>
    chip(oval(0, 5, 7), '#FFE9A0', 1) +
    chip('M-14 4Q-12 -10 0 -11Q12 -10 14 4Z', '#E2504A', 1) +
    line('M-8 -1Q-6 -6 -1 -7', '#FFFFFF', 2, 0.8),
  () => chip(star(0, 0, 14, 5, 0.58, 0.4), '#FFE08A', 1) + fill(oval(-3, -4, 3, 2.4), '#FFFFFF', 0.95),
];

/** The roof: white boards between oak rafters on both sides of the ridge, with a chain of lamps along the gable if `lit` draws them. */
export function roof({ wall2, wood, glow: lamp }: Theme, lit?: () => string): string {
  const { x: ridge, y: peak, slope } = ROOF;
  const [far, top] = [EXTENT.x + 20, -EXTENT.above - 20];
  const along = (x: number, up = 0): [number, number] => [x, -(peak + up - Math.abs(x - ridge) * slope)];
  const plane = (side: -1 | 1) => {
    const end = side * far;
    const area = `M${ridge} ${-peak}L${along(end).map(num)}L${end} ${top}L${ridge} ${top}Z`;
    const boards = Array.from({ length: 38 }, (_, i) => {
      const [x, y] = along(ridge + side * i * 34);
      return line(`M${num(x)} ${num(y)}l${side * 620} -1400`, mix(wall2, DUSK, 0.9), 3, 0.4);
    });
    const rafters = Array.from({ length: 8 }, (_, i) => {
      const up = i * 196;
      const [x2, y2] = along(end + side * 60, up);
      const straight = `M${ridge} ${-(peak + up)}L${x2} ${num(y2)}`;
      return (
        at(0, 14, blur(line(straight, '#5B4A8A', 34), 9, 0.28, [-far, top, far * 2, 2400])) +
        line(straight, deep(wood, 0.6), 34) +
        at(0, -4, line(straight, wood, 26)) +
        at(0, -12, line(straight, pale(wood, 0.7), 5, 0.8))
      );
    });
    const shade = linAt(
      side < 0
        ? [wall2, mix(wall2, DUSK, 0.34), mix(wall2, DUSK, 0.6)]
        : [mix(wall2, DUSK, 0.12), mix(wall2, DUSK, 0.46), mix(wall2, DUSK, 0.66)],
      ridge,
      -peak,
      ridge + side * Math.sin(Math.atan(slope)) * 700,
      -peak - 700,
    );
    return clip(area, fill(area, shade) + boards.join('') + rafters.join(''));
  };
  const beam = box(ridge - 24, top, 48, -top - peak + 30, 8);
  const chain = pair((side) =>
    Array.from({ length: 13 }, (_, i) => {
      const [x, y] = along(ridge + side * (58 + i * 66));
      const drop = 26 + (i % 2) * 8;
      return lit
        ? glow(x, y + drop + 10, 58, '#FFDCD6', 0.6) +
            glow(x, y + drop + 10, 22, lamp, 0.8) +
            line(`M${num(x)} ${num(y + 8)}v${drop - 8}`, deep(wood, 0.8), 2.4) +
            at(x, y + drop + 8, lit())
        : '';
    }).join(''),
  );
  const gable = `M${ridge} ${-peak + 20}L${along(-far)}M${ridge} ${-peak + 20}L${along(far)}`;
  return (
    at(6, 26, blur(line(gable, '#5B4A8A', 26), 14, 0.3, [-far, -peak - 60, far * 2, 1200])) +
    plane(-1) +
    plane(1) +
    form(beam, wood, 8) +
    chain
  );
}

const STEPS = 6;

/** The stairs lead away from us: each step is narrower and lies higher than the one before. */
const STEP = { up: RISE / STEPS, rise: 29, half: (i: number) => 84 - i * 5 };

/** Where the steps' edges lie: front below, front above and back above. */
export function stepShape(i: number) {
  const [half, next, y] = [STEP.half(i), STEP.half(i + 1), -i * STEP.up];
  return {
    y,
    half,
    riser: poly(
      [
        [-half + 3, y],
        [half - 3, y],
        [half - 4, y - STEP.rise],
        [-half + 4, y - STEP.rise],
      ],
      1,
    ),
    tread: poly(
      [
        [-half, y - STEP.rise + 7, 6],
        [half, y - STEP.rise + 7, 6],
        [half - 1, y - STEP.rise, 3],
        [next, y - STEP.up, 1],
        [-next, y - STEP.up, 1],
        [-half + 1, y - STEP.rise, 3],
      ],
      2,
    ),
  };
}

/** Rolled-up clouds for steps, between two handrails; they lead away from us and grow small. Their foot is at 0. */
export function stairs({ wood, wood2, pop, cloth }: Theme): string {
  const count = 9;
  const rises = Array.from({ length: count }, (_, i) => 1.4 - i * 0.09);
  const unit = RISE / rises.reduce((a, b) => a + b, 0);
  const footOf = (i: number) => -unit * rises.slice(0, i).reduce((a, b) => a + b, 0);
  const half = (i: number) => 50 + 22 * (1 - i / count) + 12 * (1 - i / count) ** 4;
  const step = (i: number) => {
    const [w, up, foot, next] = [half(i), half(i + 1), footOf(i), footOf(i + 1)];
    const front = foot + (next - foot) * (0.52 + i * 0.02);
    const puffs = 5;
    const lobe = (w * 2) / puffs;
    const roll = `M${num(-w)} ${num(front)}Q0 ${num(front + 9)} ${num(w)} ${num(front)}Q${num(w + 7)} ${num((front + foot) / 2)} ${num(w)} ${num(foot - 3)}${`q${num(-lobe / 2)} 17 ${num(-lobe)} 0`.repeat(puffs)}Q${num(-w - 7)} ${num((front + foot) / 2)} ${num(-w)} ${num(front)}Z`;
    const top = `M${num(-up)} ${num(next)}H${num(up)}L${num(w)} ${num(front)}Q0 ${num(front + 9)} ${num(-w)} ${num(front)}Z`;
    const isBlue = i % 2 === 0;
    return (
      at(0, 6, soft(roll, '#4A4F9A', 0.35, 4)) +
      fill(top, lin(isBlue ? ['#8FA9E2', '#CFDFFF', '#E4EDFF'] : ['#B4BFE6', '#F1F4FF', '#FFFFFF'])) +
      form(roll, isBlue ? mix(cloth, '#FFFFFF', 0.34) : PUFF, 7) +
      at(0, (front + foot) / 2 + 3, fill(star(0, 0, w * 0.13, 5, 0.6, 0.4), isBlue ? '#FFFDF4' : pop))
    );
  };
  const rail = (side: number) => {
    const place = (i: number): [number, number] => [side * (half(i) + 2), footOf(i) - 4];
    const tall = (i: number) => 58 - i * 2;
    const hand = curve(
      Array.from({ length: count + 1 }, (_, i): Point => [place(i)[0], place(i)[1] - tall(i)]),
      false,
    );
    const posts = Array.from({ length: count }, (_, i) => {
      const [x, y] = place(i + 1);
      return `M${num(x)} ${num(y)}v${num(-tall(i + 1))}`;
    });
    const [x, y] = place(0);
    return (
      rod(posts.join(''), wood2, 4.5) +
      rod(hand, wood, 9) +
      form(box(x - 8, y - 60, 16, 66, 6), wood, 5) +
      at(x, y - 66, form('M-17 6Q-24 -4 -14 -9Q-11 -20 0 -19Q11 -20 14 -9Q24 -4 17 6Q0 11 -17 6Z', PUFF, 5))
    );
  };
  return (
    soft(oval(6, 0, 94, 17), '#5B3A6E', 0.42, 7) +
    soft(`M${-half(0)} 0L-46 ${-RISE}H70L${half(0) + 20} 6Z`, '#5B3A6E', 0.24, 8) +
    Array.from({ length: count }, (_, i) => step(i)).join('') +
    rail(-1) +
    rail(1)
  );
}

/** A see-through rail along the gallery, open where the stairs arrive. Its foot is at 0. */
export function rail({ wood, wood2 }: Theme): string {
  return RAILS.map(([from, to]) => {
    const count = Math.round((to - from) / 44);
    const bars = Array.from({ length: count - 1 }, (_, i) => {
      const x = num(from + ((i + 1) * (to - from)) / count);
      return line(`M${x + 2} -2V-54`, deep(wood2, 1), 6, 0.5) + line(`M${x} -2V-54`, wood2, 5);
    });
    const post = (x: number) => form(box(x - 8, -66, 16, 68, 5), wood, 4) + form(cloud(x, -62, 36, 19), PUFF, 4);
    return (
      bars.join('') +
      form(box(from, -62, to - from, 13, 6), wood, 4) +
      form(box(from, -5, to - from, 8, 3), wood, 2) +
      post(from + 6) +
      (to < EXTENT.x ? post(to - 6) : '')
    );
  }).join('');
}

/** A wide window whose upper edge is a cloud, around its middle; the frame follows the wall. */
export function window(wall: Theme): string {
  const outline = (w: number, h: number, foot: number) =>
    `M${-w} ${foot}V${-h * 0.42}A${w * 0.42} ${w * 0.42} 0 0 1 ${-w * 0.56} ${-h * 0.78}A${w * 0.6} ${w * 0.56} 0 0 1 ${w * 0.52} ${-h * 0.82}A${w * 0.42} ${w * 0.44} 0 0 1 ${w} ${-h * 0.42}V${foot}Z`;
  const [outer, pane] = [outline(148, 148, 136), outline(128, 128, 118)];
  const { trim, wood } = wall;
  const bars = 'M-44 -150V130M44 -150V130M-140 26H140';
  return (
    onWall(outer, 8, 12) +
    form(outer, trim, 9) +
    fill(pane, deep(trim, 1)) +
    evening(pane) +
    clip(
      pane,
      blur(line(pane, '#4A3A7E', 12), 5, 0.45) +
        line(bars, deep(trim, 0.9), 12) +
        line(bars, trim, 9) +
        line(bars, '#FFFFFF', 2.4, 0.9),
    ) +
    onWall(box(-152, 140, 304, 14, 7), 5, 10) +
    form(box(-156, 130, 312, 20, 9), wood, 5)
  );
}
