/** The house around the furniture: night, city and garden outside, floors and walls inside, and the cut through it all. */
import {
  at,
  blur,
  clip,
  curve,
  fill,
  glow,
  leaf,
  lin,
  linAt,
  line,
  mix,
  num,
  oval,
  type Point,
  pair,
  pale,
  random,
  rect,
  sample,
  star,
} from '../../kit';
import { form } from '../../room/form';
import { EXTENT, HOME, LOWER, UPPER } from '../roomLayout';
import { bulb, bulbs } from './motifs';

// ---- outside ----

/** Towers with lit windows, their feet at y 0, from x to x + width. */
function towers(x: number, width: number, tall: number, colour: string, seed: number): string {
  const next = random(seed);
  let drawn = '';
  for (let left = x; left < x + width; ) {
    const w = (tall * 0.1 + 40 * (tall / (tall + 200))) * (0.8 + next() * 0.6);
    const h = tall * (0.42 + next() * 0.58);
    const crown = Math.floor(next() * 4);
    const top = [
      rect(left, -h, w, h),
      `M${num(left)} 0V${num(-h)}L${num(left + w * 0.5)} ${num(-h - w * 0.42)}L${num(left + w)} ${num(-h)}V0Z`,
      `M${num(left)} 0V${num(-h)}Q${num(left + w / 2)} ${num(-h - w * 0.8)} ${num(left + w)} ${num(-h)}V0Z`,
      `${rect(left, -h, w, h)}${rect(left + w * 0.22, -h - w * 0.3, w * 0.56, w * 0.3)}`,
    ][crown];
    drawn += fill(top, lin([pale(colour, 0.08), mix(colour, '#8F6BB8', 0.45)]));
    const size = Math.min(tall * 0.021, 7);
    const columns = Math.max(2, Math.floor(w / (size * 3.2)));
    for (let row = 0; row < (h / size) * 0.2; row++)
      for (let column = 0; column < columns; column++)
        if (next() > 0.5)
          drawn += fill(
            rect(left + ((column + 0.3) * w) / columns, -h + (row + 1) * size * 4.4, size * 1.4, size * 2),
            ['#FFE3A0', '#FFC98A', '#FFF3CE'][Math.floor(next() * 3)],
            0.45 + next() * 0.5,
          );
    left += w * (0.92 + next() * 0.3);
  }
  return drawn;
}

const beam = (x: number, y: number, turn: number, long: number, opacity = 0.4) =>
  at(
    x,
    y,
    fill(
      `M-5 0L${num(-long * 0.1)} ${-long}H${num(long * 0.1)}L5 0Z`,
      linAt(
        [
          ['#FFF1C4', opacity],
          ['#FFE3F0', 0],
        ],
        0,
        0,
        0,
        -long,
      ),
    ),
    1,
    turn,
  );

const stars = (x: number, y: number, w: number, h: number, count: number, size: number, seed: number) => {
  const next = random(seed);
  return Array.from({ length: count }, () =>
    fill(oval(x + next() * w, y + next() ** 1.5 * h, size * (0.5 + next())), '#FFF6DC', 0.4 + next() * 0.6),
  ).join('');
};

const SKY = ['#2B2A6B', '#4B3C92', '#8A57A8', '#E48FA4'] as const;

/** The city at night as a window shows it: 0,0 lies a little above the roofs, and the picture reaches one `height` up. */
export const skyline = (width: number, height: number, seed: number) =>
  fill(rect(-width / 2, -height, width, height * 1.6), linAt(SKY, 0, -height, 0, height * 0.4)) +
  stars(-width / 2, -height, width, height * 0.8, 26, height * 0.006, seed) +
  fill(oval(width * 0.2, -height * 0.52, height * 0.1), '#FFF1C9') +
  glow(width * 0.2, -height * 0.52, height * 0.3, '#FFEFC0', 0.5) +
  beam(-width * 0.3, height * 0.3, 18, height * 1.1, 0.55) +
  beam(-width * 0.05, height * 0.3, -16, height * 1.1, 0.45) +
  at(
    0,
    height * 0.42,
    towers(-width * 0.55, width * 1.1, height * 0.62, '#6A4E9E', seed) +
      towers(-width * 0.52, width * 1.1, height * 0.4, '#40347E', seed + 4),
  );

const SHEEN: [string, number][] = [
  ['#FFD9C8', 0.34],
  ['#FFD9C8', 0.05],
];

const CARPET = ['#E0657F', '#B8406E', '#7E2E62'] as const;
/** What falls on the carpet through the door. */
const doorLight = () => glow(86, -LOWER.front + 110, 260, '#FFE9C0', 0.5, 110);

/** How far apart the carpet's edges are, and how large things beside it, from the house (0) to the player (1). */
const beside = (side: number, down: number, away: number) => ({
  x: 86 + side * (182 + away + down * (198 + away)),
  y: -LOWER.front + 40 + down * 1216,
  scale: 0.8 + down * 1.3,
});

/** Golden posts with a velvet rope, for everybody who wants to see her. */
const ropes = (side: -1 | 1) => {
  const posts = [0.078, 0.17, 0.32, 0.51, 0.75, 1.05].map((down) => beside(side, down, 46));
  const slack = posts.slice(1).map((post, i) => {
    const back = posts[i];
    const [from, to] = [back, post].map(({ x, y, scale }) => `${num(x)} ${num(y - 82 * scale)}`);
    const low = `${num((back.x + post.x) / 2)} ${num((back.y + post.y) / 2 - 34 * post.scale)}`;
    const rope = `M${from}Q${low} ${to}`;
    return line(rope, '#7E2452', 13 * post.scale) + line(rope, '#D9487A', 8 * post.scale);
  });
  const standing = posts.map(({ x, y, scale }) =>
    at(
      x,
      y,
      fill(oval(8, 2, 30, 9), '#152B4A', 0.4) +
        form(oval(0, -3, 20, 7), '#D99A35', 4) +
        form(rect(-5, -88, 10, 84), '#EDB84C', 4) +
        form(oval(0, -92, 11), '#FFD778', 5),
      scale,
    ),
  );
  return slack.join('') + standing.join('');
};

/** A lawn in mown stripes, with the warm light of the house on it. */
const lawn = (ground: number) => {
  const { x, y } = EXTENT;
  const stripes = Array.from({ length: 16 }, (_, i) => {
    const [near, far] = [(i - 8) * 330, (i - 8) * 128];
    return i % 2 ? `M${86 + far} ${ground}h128L${86 + near + 330} ${y}h-330Z` : '';
  });
  return (
    fill(rect(-x, ground, x * 2, y - ground), lin(['#3F7C78', '#2F5272'])) +
    fill(stripes.join(''), '#6FB08E', 0.17) +
    pair((side) => glow(86 + side * 470, ground + 130, 420, '#FFDFA0', 0.4, 150)) +
    glow(86, ground + 40, 900, '#FFC9A0', 0.3, 260)
  );
};

/** Everything outside: sky, searchlights, the city, and a garden path that is lit like a runway. */
export function night(): string {
  const { x, y } = EXTENT;
  const ground = -LOWER.front + 40;
  // Clipped, but grown: it ends round beside the ropes, and its foot is as leafy as its top.
  const hedge = (side: -1 | 1) => {
    const across = (away: number) => 86 + side * (300 + away);
    const waves = Array.from({ length: 16 }, (_, i) => i);
    const top: Point[] = waves.map((i) => [across(i * 70), ground + 26 - (i % 2) * 24 - (i % 3) * 7]);
    const foot: Point[] = waves.map((i) => [across(i * 70 + 10), ground + 112 + (i % 2) * 13 + (i % 3) * 5]);
    const d = curve([[across(-40), ground + 74], ...top, ...foot.reverse()]);
    const leaves = Array.from({ length: 28 }, (_, i) =>
      leaf(across(i * 36), ground + 60 + (i % 3) * 20, 26, ((i * 47) % 90) - 45, '#4F9484'),
    );
    const bulbs = Array.from({ length: 16 }, (_, i) => bulb(across(14 + i * 62), ground + 44 + ((i * 5) % 4) * 15, 6));
    return at(0, 13, fill(d, '#152B4A', 0.35)) + form(d, '#3C7A78', 14, leaves.join('')) + bulbs.join('');
  };
  const path = `M-96 ${ground}H268L${470} ${y}H-290Z`;
  const lights = pair((side) =>
    Array.from({ length: 11 }, (_, i) => {
      const down = (i / 10) ** 1.35;
      return bulb(86 + side * (176 + down * 196), ground + 26 + down * 1080, 5 + down * 9);
    }).join(''),
  );
  return (
    fill(rect(-x, -y, x * 2, y + ground), linAt(SKY, 0, -y, 0, ground)) +
    stars(-x, -y, x * 2, 1500, 190, 2.4, 8) +
    beam(-820, 200, 14, 1700) +
    beam(-560, 200, -10, 1700, 0.3) +
    beam(830, 200, -17, 1700) +
    beam(1020, 200, 7, 1700, 0.3) +
    glow(-640, -1130, 210, '#FFEFC0', 0.5) +
    fill(oval(-640, -1130, 62), '#FFF3CF') +
    fill(oval(-660, -1146, 11), '#F3DDB0', 0.7) +
    fill(oval(-620, -1112, 16), '#F3DDB0', 0.6) +
    at(
      0,
      ground,
      towers(-x, x * 2, 900, '#8A62AC', 5) +
        towers(-x, x * 2, 620, '#6A4C9C', 12) +
        towers(-x, x * 2, 360, '#463A86', 3),
    ) +
    lawn(ground) +
    pair(hedge) +
    fill(path, linAt(CARPET, 0, ground, 0, y)) +
    fill(`M20 ${ground}H152L${200} ${y}H-20Z`, linAt(SHEEN, 0, ground, 0, y)) +
    line(`M-96 ${ground}L-290 ${y}M268 ${ground}L470 ${y}`, '#FFDC9A', 11) +
    doorLight() +
    pair(ropes) +
    lights
  );
}

/** The runway comes out of the house: it covers the threshold, and goes on outside in the same light. */
export const threshold = () => {
  const [top, foot] = [-LOWER.front - 46, -LOWER.front + 41];
  const carpet = `M-78 ${top}H250L268 ${foot}H-96Z`;
  return (
    fill(carpet, linAt(['#D9607C', CARPET[0]], 0, top, 0, foot)) +
    fill(`M24 ${top}H148L152 ${foot}H20Z`, SHEEN[0][0], SHEEN[0][1]) +
    clip(carpet, doorLight()) +
    line(`M-78 ${top}L-96 ${foot}M250 ${top}L268 ${foot}`, '#FFDC9A', 10) +
    line(`M-78 ${top}H250`, '#FFDC9A', 5)
  );
};

/** What her guests wear and how their hair shines, in the dark. */
const GUESTS = [
  ['#55408E', '#2E2259'],
  ['#7A4480', '#3C2450'],
  ['#3E4C8C', '#262A5C'],
  ['#8C4A72', '#4A2A48'],
  ['#4A3A80', '#5C3C58'],
] as const;

/** Somebody seen from behind who holds up a phone, with her on it; the feet are out of sight. */
function onlooker(x: number, y: number, size: number, seed: number): string {
  const [cloth, hairColour] = GUESTS[seed % 5];
  const side = seed % 2 ? 1 : -1;
  const hair = [
    oval(0, -4, 33, 36),
    curve([
      [-32, 0],
      [-30, -34],
      [0, -46],
      [30, -34],
      [32, 0],
      [40, 44, true],
      [-40, 44, true],
    ]),
    `${oval(0, -2, 31, 34)}${oval(4, -42, 15)}`,
  ][seed % 3];
  const body = curve([
    [-70, 900, true],
    [-66, 210],
    [-80, 104],
    [-56, 54],
    [0, 38],
    [56, 54],
    [80, 104],
    [66, 210],
    [70, 900, true],
  ]);
  const raised = seed % 4 !== 1;
  return at(
    x,
    y,
    (raised
      ? line(`M${side * 66} 84L${side * 92} 22L${side * 60} -40`, cloth, 24) +
        at(
          side * 52,
          -66,
          fill(rect(-17, -28, 34, 54), '#1B1440') +
            fill(rect(-13, -23, 26, 42), '#FFC4B4') +
            fill(oval(0, -9, 5), '#8F2E62') +
            fill('M-4 -4H4L8 18H-8Z', '#8F2E62'),
          1,
          side * -8,
        )
      : '') +
      fill(body, linAt([pale(cloth, 0.12), cloth, mix(cloth, '#1E1848', 0.7)], 0, 38, 0, 260)) +
      fill(hair, hairColour) +
      line(
        `M${-side * 28} -26Q${-side * 36} 0 ${-side * 28} 22M${-side * 54} 54Q${-side * 76} 72 ${-side * 80} 110`,
        '#FF9FB0',
        5,
        0.6,
      ),
    size,
  );
}

/** From the house to the player each row stands so much nearer. */
const NEARER = 1.16;

/** Everybody who has ever sent that sticker. They leave the runway free, and its edge hides how they stand. */
export const audience = (half: number) => {
  const middle = 87;
  const [ground, foot] = [-LOWER.front + 40, EXTENT.y];
  const rows = Array.from({ length: 7 }, (_, row) => {
    const size = 0.56 * NEARER ** row;
    const y = ground + 110 + 470 * (NEARER ** row - 1);
    const edge = 182 + ((y + 70 * size - ground) / 1216) * 198 + 96 * size;
    return pair((side) =>
      Array.from({ length: Math.ceil((half - edge) / (150 * size)) + 1 }, (_, i) =>
        onlooker(
          middle + side * (edge + (i + (row % 2) * 0.4) * 150 * size),
          y + ((i * 5 + row * 3) % 4) * 9 * size,
          size,
          i * 5 + row * 7 + (side > 0 ? 3 : 0),
        ),
      ).join(''),
    );
  });
  const beyond = `M276 ${ground}L478 ${foot}H${half * 2}V0H276ZM-104 ${ground}L-298 ${foot}H${-half * 2}V0H-104Z`;
  return clip(beyond, rows.join(''));
};

/** The house lights go down: only the runway stays bright. */
export const dusk = (half: number) => fill(rect(-half, -half * 1.7, half * 2, half * 3.4), '#1C1650', 0.62);

/** A spotlight on whoever stands at 0,0, and shade behind, so that pale silk shows before pale walls. */
export const spotlight = () =>
  glow(0, -640, 330, '#8A2F5C', 0.75, 560) +
  blur(
    fill(
      'M-40 -1060H40L190 -30Q0 40 -190 -30Z',
      linAt(
        [
          ['#FFF3CF', 0],
          ['#FFF3CF', 0.5],
        ],
        0,
        -1060,
        0,
        0,
      ),
    ),
    34,
  ) +
  glow(0, 0, 270, '#FFF0C4', 0.9, 62) +
  glow(0, 0, 60, '#FFFFFF', 0.5, 14);

/** The same row of light bulbs when nobody has paid the bill: grey glass, and here and there an empty socket. */
const deadBulbs = (path: readonly Point[], count: number, r = 4) =>
  sample(path, count)
    .map(([x, y], i) =>
      i % 7 === 3
        ? fill(oval(x, y, r * 0.8), '#4A3C62')
        : fill(oval(x, y, r), '#B4A6C4') + fill(oval(x - r * 0.25, y - r * 0.3, r * 0.4), '#E4DAEC', 0.8),
    )
    .join('');

/** The cut through the house: roof, ceilings and walls. A row of light bulbs runs round it like round a mirror. */
export function shell(lit = true): string {
  const { left, right, wall } = HOME;
  const [plaster, gold] = lit ? ['#FFF3E0', '#EDB84C'] : ['#8A7AA4', '#7C6A8C'];
  const row = lit ? bulbs : deadBulbs;
  const width = right - left + wall * 2;
  const floorEdge = (y: number, h: number) =>
    form(rect(left - 4, y, right - left + 8, h), plaster, 6) +
    line(`M${left} ${y + 3}H${right}`, gold, 4) +
    row(
      [
        [left + 26, y + h / 2 + 2],
        [right - 26, y + h / 2 + 2],
      ],
      34,
      4.2,
    );
  const roof = -UPPER.ceiling;
  const foot = -LOWER.front;
  const parapet = curve([
    [left - wall - 12, roof, true],
    [left - wall - 12, roof - 34, true],
    [-250, roof - 34],
    [-130, roof - 48],
    [-50, roof - 104],
    [30, roof - 126],
    [110, roof - 104],
    [190, roof - 48],
    [310, roof - 34],
    [right + wall + 12, roof - 34, true],
    [right + wall + 12, roof, true],
  ]);
  return (
    form(rect(left - wall, roof - 2, wall, foot - roof + 4), plaster, 8) +
    form(rect(right, roof - 2, wall, foot - roof + 4), plaster, 8) +
    pair((side) => {
      const x = side < 0 ? left - wall / 2 : right + wall / 2;
      return row(
        [
          [x, roof + 40],
          [x, foot - 30],
        ],
        34,
        4.2,
      );
    }) +
    floorEdge(-UPPER.front, UPPER.front - LOWER.ceiling) +
    form(parapet, plaster, 9) +
    line(`M${left - wall - 12} ${roof - 5}H${right + wall + 12}`, gold, 7) +
    row(
      [
        [left - 20, roof - 19],
        [-240, roof - 19],
        [-120, roof - 30],
        [-44, roof - 82],
        [30, roof - 106],
        [104, roof - 82],
        [180, roof - 30],
        [300, roof - 19],
        [right + 20, roof - 19],
      ],
      41,
      5,
    ) +
    form(star(30, roof - 54, 30), gold, 7) +
    form(rect(left - wall - 8, foot - 2, width + 16, 42), plaster, 7) +
    line(`M${left - wall - 8} ${foot + 3}H${right + wall + 8}`, gold, 6) +
    row(
      [
        [left, foot + 22],
        [right, foot + 22],
      ],
      31,
      5,
    )
  );
}

// ---- light ----

/** Warm light from above and plum depth in the corners, over floor and wall. */
export function roomLight(width: number, height: number, wallFoot: number, lamp: number, strength = 0.34): string {
  const [left, top, shade] = [-width / 2, -height / 2, '#B4533F'];
  const side = (x: number, way: [number, number, number, number]) =>
    fill(
      rect(x, top, 210, height),
      lin(
        [
          [shade, 0.3],
          [shade, 0],
        ],
        way,
      ),
    );
  return (
    fill(
      rect(left, top, width, 90),
      lin([
        [shade, 0.16],
        [shade, 0],
      ]),
    ) +
    side(left, [0, 0, 1, 0]) +
    side(left + width - 210, [1, 0, 0, 0]) +
    fill(
      rect(left, wallFoot, width, 34),
      lin([
        ['#6A3350', 0.36],
        ['#6A3350', 0],
      ]),
    ) +
    glow(lamp, wallFoot - 90, 420, '#FFE9B0', strength, height * 0.5)
  );
}
