/** The worlds by day. */
import {
  at,
  blur,
  box,
  clip,
  curve,
  fade,
  fill,
  glow,
  heart,
  lin,
  line,
  mix,
  oval,
  type Point,
  pair,
  random,
  rect,
  soft,
  WHITE,
} from '../../kit';
import { cloud, crown, FOOT, ground, LEFT, many, RIGHT, rays, sky, WIDTH } from './scenery';

// ---- the illustrator's park, on a fresh morning ----

export function park(): string {
  const [dark, base, light] = ['#4DB496', '#6CCFA6', '#B9F0C0'];
  const next = random(31);
  const flowers = many(46, () => {
    const y = 150 + next() * 170;
    const x = (next() < 0.5 ? -1 : 1) * (90 + (y - 150) * 0.35 + next() * 130);
    return fill(oval(x, y, 3 + (y - 150) / 40), ['#FFFFFF', '#FFE27A', '#FF9DB8', '#FFC9D8'][Math.floor(next() * 4)]);
  });
  const birch = (x: number, w: number, top: number, foot: number) =>
    fill(rect(x, top, w, foot - top), lin(['#FFFFFF', '#F4F7EE', '#B9CDBE'], [0, 0, 1, 0])) +
    many(7, (i) => line(`M${x + (i % 2 ? 2 : w * 0.5)} ${top + 40 + i * 52}h${w * 0.36}`, '#6E8A80', 4, 0.7));
  // Somebody has begun to paint the lake.
  const easel = at(
    -158,
    196,
    line('M-30 76L-6 -92M34 76L8 -92M0 -60L4 84', '#B9794A', 8) +
      fill(box(-48, -96, 98, 106, 4), '#FFFDF6') +
      clip(
        box(-42, -90, 86, 94, 2),
        fill(rect(-42, -90, 86, 50), lin(['#9FE6EE', '#F2FBE4'])) +
          fill(rect(-42, -42, 86, 50), '#79D2B4') +
          fill(oval(20, -62, 11), '#FFD45E') +
          fill(oval(0, -26, 44, 9), '#BDF0F2') +
          line('M-34 -8L-4 -18L10 -6', '#FF8FA8', 6),
      ) +
      line('M-46 12H50', '#9A6038', 8),
  );
  return (
    sky('#8FE0EC', '#C9F5EE', '#F6FFE6', '#E9FBDD') +
    glow(120, -250, 330, '#FFFBD2', 1) +
    fill(oval(120, -250, 44), '#FFFEF0') +
    cloud(-96, -330, 0.8) +
    cloud(60, -400, 0.5) +
    blur(
      many(9, (i) => fill(oval(LEFT + i * 66, 10 - (i % 3) * 22, 60, 74), i % 2 ? '#B5E8CF' : '#9FDEC6')),
      5,
    ) +
    many(7, (i) => crown(LEFT + 10 + i * 82, 50 + (i % 2) * 10, 46, ['#6CC7A4', '#8EDDB4', '#CFF5CC'], 3 + i)) +
    ground(
      [
        [LEFT - 20, 84],
        [0, 74],
        [RIGHT + 20, 84],
      ],
      lin(['#BFF0B8', '#7FD59A', '#57BE8C']),
    ) +
    // The lake, with the sun's way over it.
    fill(oval(10, 122, 190, 30), lin(['#D8FBF6', '#8EDDE8'])) +
    many(9, (i) => line(`M${70 - (i % 3) * 22} ${102 + i * 5}h${34 + (i % 4) * 16}`, WHITE, 3, 0.85)) +
    fill('M-14 150C60 190 -90 220 -80 340H120C96 236 66 200 26 150Z', lin(['#FFF6DA', '#F6DDB0'])) +
    flowers +
    easel +
    birch(176, 26, -420, 250) +
    birch(148, 15, -380, 190) +
    crown(196, -390, 120, [dark, base, light], 11) +
    crown(140, -440, 70, [dark, base, light], 12) +
    crown(-196, -400, 120, [dark, '#58C39C', light], 13) +
    rays(160, -330, '#FFFDE0', 0.34, 18, 34, 50)
  );
}

// ---- the editor's quarter, in white noon ----

export function city(): string {
  const tower = (x: number, top: number, w: number, light: string, shade: string, floors: number) =>
    fill(rect(x, top, w * 0.68, FOOT - top), light) +
    fill(rect(x + w * 0.68, top, w * 0.32, FOOT - top), shade) +
    many(floors, (i) => {
      const y = top + 22 + i * 30;
      return (
        fill(rect(x + 8, y, w * 0.68 - 14, 15), lin(['#A9E1F2', '#E4F8FB'], [0, 0, 1, 1])) +
        fill(rect(x + w * 0.68 + 4, y, w * 0.32 - 8, 15), '#8FC4DA')
      );
    });
  // The tower's whole side is this month's cover.
  const cover = at(
    -150,
    -196,
    fill(rect(-64, -142, 128, 250), '#FF5C80') +
      fill(
        rect(-64, -142, 128, 250),
        lin(
          [
            ['#FFFFFF', 0.35],
            ['#FFFFFF', 0],
          ],
          [0, 0, 1, 1],
        ),
      ) +
      fill(rect(-54, -130, 108, 26), WHITE) +
      many(4, (i) => fill(rect(-48 + i * 26, -124, 18, 14), '#3A2B4E')) +
      fill('M-64 108V70C-44 34 -22 34 -12 24V-4H20V24C34 34 54 38 64 70V108Z', '#FFE0CF') +
      fill(oval(3, -36, 37, 47), '#FFE9DC') +
      fill(
        'M-46 10C-66 -104 66 -122 50 12C40 -8 42 -34 32 -56C8 -44 -20 -46 -30 -62C-34 -34 -34 -10 -46 10Z',
        '#3A2B4E',
      ) +
      line('M-20 -36q9 8 18 0M12 -36q9 8 18 0', '#3A2B4E', 4) +
      fill('M-8 -13Q0 -20 5 -16Q10 -20 18 -13Q5 2 -8 -13Z', '#F23C68') +
      fill(rect(-54, 76, 46, 7), WHITE) +
      fill(rect(-54, 88, 30, 7), WHITE),
  );
  const lipstick = at(
    156,
    -250,
    soft(box(-46, -96, 96, 200, 10), '#5A7C9C', 0.3, 8) +
      fill(box(-50, -104, 100, 204, 8), '#FFF3C9') +
      line(box(-50, -104, 100, 204, 8), WHITE, 8) +
      fill('M-17 4V-62Q-6 -84 17 -78V4Z', lin(['#FF86A0', '#E62E5E'], [0, 0, 1, 0])) +
      fill(rect(-22, 0, 44, 26), lin(['#FFF3BD', '#E9A73A'], [0, 0, 1, 0])) +
      fill(rect(-27, 24, 54, 54), lin(['#5A4A72', '#2F2344'], [0, 0, 1, 0])),
  );
  const tree = (x: number, y: number, r: number) =>
    line(`M${x} ${y + r}V${y}`, '#B58A6A', r * 0.16) + crown(x, y, r, ['#6FBE94', '#92D9A6', '#D7F5C4'], 40 + x);
  return (
    sky('#A6DEF7', '#DDF5FD', '#FFFFFF', '#FFFDF2') +
    glow(0, -420, 300, WHITE, 1) +
    cloud(20, -250, 0.7) +
    cloud(-40, -110, 0.5) +
    blur(
      many(8, (i) => fill(rect(LEFT + i * 66, -120 + ((i * 67) % 130), 56, 460), i % 2 ? '#D6EAF3' : '#E6F3F8')),
      2,
    ) +
    tower(-110, -40, 76, '#FBFEFF', '#CFE3EE', 9) +
    tower(48, -84, 74, '#FFFFFF', '#D3E4EF', 10) +
    tower(-262, -420, 176, '#FFFFFF', '#C4DBE9', 22) +
    cover +
    tower(106, -120, 170, '#FDFDFD', '#C9DEEA', 13) +
    line('M140 -130V-160M200 -130V-160', '#7E93A8', 7) +
    lipstick +
    // A crossing in the sun.
    fill(`M-60 176H60L210 ${FOOT}H-210Z`, lin(['#D9E4EC', '#B9C8D6'])) +
    fill(`M${LEFT} 176H-60L-210 ${FOOT}H${LEFT}Z`, lin(['#FFF8EA', '#F3E4D2'])) +
    fill(`M${RIGHT} 176H60L210 ${FOOT}H${RIGHT}Z`, lin(['#FFF8EA', '#EBDCCB'])) +
    many(6, (i) => fill(`M${-84 + i * 30} 226h16L${(-84 + i * 30 + 16) * 1.28} 268H${(-84 + i * 30) * 1.28}Z`, WHITE)) +
    tree(-112, 132, 30) +
    tree(118, 132, 30) +
    tree(-186, 150, 48) +
    tree(190, 150, 48) +
    // A taxi waits, as always before the deadline.
    at(
      -160,
      232,
      soft(oval(0, 30, 62, 9), '#4A5A78', 0.4, 5) +
        fill('M-60 26V2Q-56 -8 -40 -8L-24 -32H22L40 -8Q58 -6 60 6V26Z', lin(['#FFD95E', '#F7B32B'])) +
        fill('M-32 -8L-20 -26H-2V-8ZM4 -8V-26H19L31 -8Z', '#CDEFFB') +
        fill(box(-11, -43, 22, 10, 3), WHITE) +
        pair((s) => fill(oval(s * 34, 26, 13), '#463A5C') + fill(oval(s * 34, 26, 6), '#DCE4EE')),
    )
  );
}

// ---- the voice actress's coast, on a golden afternoon ----

export function coast(): string {
  const next = random(77);
  const sparkle = many(70, () => {
    const depth = next() ** 1.6;
    const y = 36 + depth * 190;
    const width = 6 + depth * 34;
    return line(
      `M${-70 + (next() - 0.5) * (50 + depth * 210)} ${y}h${width}`,
      '#FFF9D8',
      2 + depth * 3,
      0.5 + next() * 0.5,
    );
  });
  const boat = (x: number, y: number, scale: number) =>
    at(
      x,
      y,
      fill('M-2 -66L-2 -6H-36Z', '#FFFDF2') +
        fill('M4 -54L34 -6H4Z', '#FF9C86') +
        fill('M-38 0H38L26 14H-26Z', '#9C5A5E'),
      scale,
    );
  const gull = (x: number, y: number, w: number) =>
    line(`M${x - w} ${y}q${w * 0.6} ${-w * 0.6} ${w} 0q${w * 0.4} ${-w * 0.6} ${w} 0`, WHITE, w / 6);
  const lighthouse = at(
    158,
    40,
    glow(0, -336, 130, '#FFF6B4', 1) +
      soft('M0 -344L-420 -420V-270Z', '#FFFBD6', 0.5, 8) +
      clip(
        'M-33 60L-22 -300H22L33 60Z',
        fill(rect(-40, -310, 80, 380), '#FFF8EE') +
          many(4, (i) => fill(rect(-40, -256 + i * 88, 80, 44), '#FF6F6B')) +
          fill(
            rect(-40, -310, 80, 380),
            lin(
              [
                ['#FFF6D0', 0.5],
                ['#FFFFFF', 0],
                ['#8A3A66', 0.42],
              ],
              [0, 0, 1, 0],
            ),
          ),
      ) +
      fill(box(-9, -206, 18, 26, 9), '#6A4668') +
      fill(box(-9, -30, 18, 30, 9), '#6A4668') +
      fill(box(-36, -312, 72, 14, 5), '#8C4A5E') +
      fill(rect(-17, -356, 34, 44), lin(['#FFFCE0', '#FFD968'])) +
      line('M0 -356V-312M-17 -334H17', '#8C4A5E', 3) +
      fill('M-27 -354Q-18 -386 0 -390Q18 -386 27 -354Z', '#E65660') +
      fill(oval(0, -394, 5), '#FFD968'),
  );
  const grass = many(44, (i) => {
    const x = LEFT + 6 + i * 12;
    const foot = 300 + (i % 3) * 8;
    const length = 34 + next() * 42 + Math.abs(x) * 0.16;
    return fill(
      `M${x - 5} ${foot}Q${x} ${foot - length * 0.6} ${x + 14} ${foot - length}Q${x + 8} ${foot - length * 0.4} ${x + 6} ${foot}Z`,
      i % 2 ? '#C9A04A' : '#8FA65A',
    );
  });
  return (
    sky('#FFC36E', '#FFDD8E', '#FFF0B8', '#FFF8D8') +
    glow(-70, -60, 380, '#FFFCE0', 1) +
    fill(oval(-70, -60, 56), '#FFFFF2') +
    cloud(-140, -360, 0.85, '#FFF6DE', '#FFB98E') +
    cloud(30, -440, 0.6, '#FFF6DE', '#FFB98E') +
    cloud(20, -210, 0.42, '#FFF9E8', '#FFCB9A') +
    fill(rect(LEFT, 30, WIDTH, 240), lin(['#FFE2A0', '#6FD0CB', '#36A9BB'])) +
    sparkle +
    boat(-162, 62, 0.8) +
    boat(66, 44, 0.4) +
    gull(-120, -240, 20) +
    gull(-60, -296, 14) +
    gull(70, -330, 12) +
    fill(
      curve([
        [66, 132, true],
        [96, 92],
        [140, 74],
        [RIGHT + 20, 66],
        [RIGHT + 20, 240],
        [110, 230, true],
      ]),
      lin(['#C9C76A', '#B98A5E', '#8E5E5C']),
    ) +
    lighthouse +
    // Foam and sand
    ground(
      [
        [LEFT - 20, 214],
        [-120, 226],
        [10, 210],
        [120, 232],
        [RIGHT + 20, 214],
      ],
      '#FFFDF0',
    ) +
    ground(
      [
        [LEFT - 20, 226],
        [-120, 240],
        [10, 222],
        [120, 246],
        [RIGHT + 20, 228],
      ],
      lin(['#FFE7B0', '#F4C583']),
    ) +
    grass
  );
}

// ---- the florist's street, at noon after rain ----

export function street(): string {
  const next = random(64);
  /** A row of houses that runs away from us, on the side `s`. */
  const row = (s: -1 | 1, colours: readonly string[]) =>
    colours
      .map((colour, i) => {
        const [near, far] = [262 - i * 56, 262 - (i + 1) * 56];
        const [top, foot] = [(x: number) => 40 - x * 1.35 - (i % 2) * 20, (x: number) => 130 + x * 0.55];
        const window = (a: number, b: number, y: number) => {
          const [x1, x2] = [near + (far - near) * a, near + (far - near) * b];
          const rise = (x: number, k: number) => top(x) + (foot(x) - top(x)) * k;
          return fill(
            `M${s * x1} ${rise(x1, y)}L${s * x2} ${rise(x2, y)}V${rise(x2, y + 0.13)}L${s * x1} ${rise(x1, y + 0.13)}Z`,
            lin(['#CFF2FF', '#8FC9E6']),
          );
        };
        const wall = `M${s * near} ${top(near)}L${s * far} ${top(far)}V${foot(far)}L${s * near} ${foot(near)}Z`;
        const awning = `M${s * near} ${foot(near) - 92 + i * 16}L${s * far} ${foot(far) - 76 + i * 14}L${s * (far - 14)} ${foot(far) - 52 + i * 10}L${s * (near - 14)} ${foot(near) - 62 + i * 12}Z`;
        return (
          fill(wall, lin([mix(colour, WHITE, 0.25), colour])) +
          [0.1, 0.32, 0.54].map((y) => window(0.16, 0.42, y) + window(0.58, 0.84, y)).join('') +
          line(`M${s * near} ${top(near)}L${s * far} ${top(far)}`, WHITE, 8 - i) +
          fill(awning, ['#FF7F96', '#43BBA9', '#FFC04A', '#A98BE8'][i])
        );
      })
      .reverse()
      .join('');
  const tram = at(
    42,
    138,
    soft(oval(0, 62, 52, 8), '#3F5A78', 0.45, 4) +
      line('M0 -66L14 -96M0 -66L-14 -96', '#5A6A84', 3) +
      fill(box(-42, -66, 84, 126, [18, 18, 8, 8]), lin(['#FFF8E6', '#F7E6C9'])) +
      fill(rect(-42, 2, 84, 44), lin(['#46C9B4', '#2A9E95'])) +
      fill(box(-33, -40, 66, 38, 7), lin(['#BDEBFA', '#6FB4D4'])) +
      fill(box(-20, -59, 40, 14, 4), '#3D4A6E') +
      fill(heart(0, -52, 5), '#FFD96A') +
      pair((s) => glow(s * 26, 24, 17, '#FFF6C0', 1) + fill(oval(s * 26, 24, 7), '#FFFDE8')) +
      fill(box(-40, 46, 80, 12, 4), '#4A5576'),
  );
  const blossom = (x: number, y: number, r: number) =>
    many(5, (i) => {
      const turn = (i / 5) * 2 * Math.PI;
      return fill(
        oval(x + Math.cos(turn) * r * 0.62, y + Math.sin(turn) * r * 0.62, r * 0.52),
        i % 2 ? '#FFB3CB' : '#FFD0DF',
      );
    }) + fill(oval(x, y, r * 0.3), '#F0567E');
  const branches: Point[][] = [
    [
      [LEFT, -250],
      [-190, -330],
      [-110, -392],
      [-10, -440],
    ],
    [
      [LEFT, -190],
      [-200, -270],
      [-168, -420],
      [-150, -520],
    ],
    [
      [-190, -322],
      [-140, -310],
      [-92, -330],
    ],
    [
      [LEFT, -190],
      [-196, -196],
      [-150, -230],
    ],
  ];
  const plum =
    branches.map((points, i) => line(curve(points, false), '#7A4A5C', 15 - i * 3)).join('') +
    branches
      .map((points) =>
        many(17, () => {
          const along = next() * (points.length - 1);
          const i = Math.min(points.length - 2, Math.floor(along));
          const [a, b] = [points[i], points[i + 1]];
          const place = (k: 0 | 1) => a[k] + (b[k] - a[k]) * (along - i) + (next() - 0.5) * 42;
          return blossom(place(0), place(1), 9 + next() * 8);
        }),
      )
      .join('');
  return (
    sky('#6FC3EE', '#B4E6F8', '#F2FCFA', '#FFFBEA') +
    glow(90, -330, 260, '#FFFDE4', 1) +
    fade(0.5, rainbow()) +
    cloud(120, -330, 0.9, WHITE, '#B4CCE0') +
    cloud(-30, -210, 0.6, WHITE, '#B4CCE0') +
    fill(`M-44 150H44L250 ${FOOT}H-250Z`, lin(['#C3D6E4', '#8FA9C4'])) +
    row(-1, ['#FFD9A8', '#F9B8B0', '#CFE8C4', '#F7E1B4']) +
    row(1, ['#BFE4DE', '#FFE6B0', '#F6BFC9', '#D9D0F2']) +
    fill(`M-262 274L-38 150H-24L-150 ${FOOT}H-262ZM262 274L38 150H24L150 ${FOOT}H262Z`, lin(['#F1E6DC', '#D8C8C4'])) +
    // Puddles keep a piece of sky.
    fill(oval(-62, 250, 62, 13) + oval(76, 286, 60, 12) + oval(-8, 212, 26, 6), lin(['#E6FAFF', '#8FD6F4'])) +
    line(`M24 196L10 ${FOOT}M64 196L106 ${FOOT}`, '#6A7F9E', 5) +
    line(`M26 196L13 ${FOOT}M66 196L109 ${FOOT}`, WHITE, 2, 0.8) +
    line('M-260 -180Q40 -40 260 -200', '#5A6A84', 2, 0.6) +
    tram +
    plum +
    many(22, () => at(LEFT + next() * WIDTH, -260 + next() * 540, fill(oval(0, 0, 6, 3.6), '#FFB3CB'), 1, next() * 180))
  );
}

const rainbow = () =>
  ['#FF9AA8', '#FFCF8A', '#FFF3A0', '#A8E8B4', '#9CD4F6', '#C6B4F2']
    .map((colour, i) =>
      line(`M-330 120A330 ${330} 0 0 1 330 120`, colour, 13, 1, `transform="scale(${1 - i * 0.038})"`),
    )
    .join('');
